import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { refreshKeys } from '@/http/refreshQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useMember } from '@/model/organisation/members/useMember';
import { AvailabilityModalRoute, type AvailabilityParams } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Heading } from '@/ui/Heading';
import { Icon } from '@/ui/Icon';
import { IconButton } from '@/ui/IconButton';
import { TabBar } from '@/ui/layout/TabBar';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { RowArrow } from '@/ui/RowArrow';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { keysOfAvailability } from '../availabilityKeys';
import { AvailabilityCalendar } from '../calendar/AvailabilityCalendar';
import { AvailabilityDateRangeText } from '../display/AvailabilityDateRangeText';
import { useAvailabilityBanner } from '../useAvailabilityBanner';
import { AvailabilityConstraintsTab } from './AvailabilityConstraintsTab';
import { AvailabilityDatesBottomSheet } from './AvailabilityDatesBottomSheet';
import { AvailabilityTab } from './AvailabilityTab';
import { AvailabilityWarningBanner } from './AvailabilityWarningBanner';
import { useAvailabilityRights } from './useAvailabilityRights';
import { useMemberAvailabilities } from './useMemberAvailabilities';

const { grey, secondary, white } = theme.colors;

type Props = ScreenProps<AvailabilityParams, AvailabilityModalRoute.List>;

/** When a member can work, and what changes soon. */
export function MemberAvailabilityScreen({ navigation, route: { params } }: Props) {
  const viewer = useCurrentMember();
  const memberId = params.forMemberId ?? viewer?._id;
  // Another member's screen starts anew.
  return memberId && <MemberAvailability key={memberId} {...{ memberId, navigation }} />;
}

function MemberAvailability({
  memberId,
  navigation,
}: Pick<Props, 'navigation'> & { memberId: string }) {
  const { t } = useTranslation();
  const { member, read: readMember } = useMember(memberId);
  const { banner } = useAvailabilityBanner({ memberId });
  const { isOwn, canChangeAvailabilities } = useAvailabilityRights(member, banner);
  const { memberAvailability, dayAvailabilities, read, upcomingError, ...dates } =
    useMemberAvailabilities({ memberId });
  const [tab, setTab] = useState<'availability' | 'scheduleConstraints'>('availability');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const count = dayAvailabilities.length;
  // The last of them may begin, or be withdrawn, while the sheet is open.
  if (isSheetOpen && !count) setIsSheetOpen(false);
  const error = read.error ?? readMember.error ?? upcomingError;
  return (
    <Screen backgroundColor={grey[100]}>
      <NavigationOptions
        navigationOptions={{
          title: t(isOwn ? 'availability:list.titleCurrentMember' : 'availability:list.title'),
          headerRight: () => (
            <IconButton
              icon="material-community/plus"
              label={t('availability:addAvailability')}
              color={white}
              disabled={!canChangeAvailabilities}
              onPress={() =>
                navigation.navigate(AvailabilityModalRoute.Manage, {
                  forMemberId: memberId,
                  forMemberTeamIds: member?.teamIds,
                })
              }
            />
          ),
        }}
      />
      {memberAvailability === undefined || !member ? (
        <NotLoaded {...(memberAvailability === undefined ? read : readMember)} leadsBack />
      ) : (
        <>
          <RefreshScrollView onRefresh={() => refreshKeys(keysOfAvailability)}>
            {banner && <AvailabilityWarningBanner banner={banner} member={member} />}
            {count > 0 && (
              <Pressable
                role="button"
                aria-haspopup="dialog"
                onPress={() => setIsSheetOpen(true)}
                style={({ pressed }) => [styles.changes, pressed && styles.pressed]}
              >
                <Icon name="material-community/calendar-clock" size={24} color={secondary[700]} />
                <Text weight="bold" style={styles.text}>
                  {t('availability:list.availabilityChanges', { count })}
                </Text>
                <RowArrow />
              </Pressable>
            )}
            <AvailabilityCalendar memberId={memberId} />
            <View style={styles.title}>
              <Heading aria-level={2} size={18} style={styles.centred}>
                {memberAvailability?.name || t('availability:dateAvailability')}
              </Heading>
              {memberAvailability && (
                <AvailabilityDateRangeText
                  availability={memberAvailability}
                  style={styles.centred}
                />
              )}
            </View>
            <TabBar
              current={tab}
              onPress={setTab}
              tabs={(['availability', 'scheduleConstraints'] as const).map((name) => ({
                name,
                title: t(`availability:list.tabs.${name}`),
              }))}
            />
            {tab === 'availability' ? (
              <AvailabilityTab
                {...{ member, canChangeAvailabilities }}
                {...dates}
                dayAvailabilities={memberAvailability}
              />
            ) : (
              <AvailabilityConstraintsTab availability={memberAvailability} />
            )}
          </RefreshScrollView>
          {error && <StaleNotice error={error} />}
        </>
      )}
      <AvailabilityDatesBottomSheet
        visible={isSheetOpen}
        dayAvailabilities={dayAvailabilities}
        onDismiss={() => setIsSheetOpen(false)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  changes: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: secondary[300],
    backgroundColor: secondary[100],
  },
  pressed: { opacity: 0.7 },
  text: { flex: 1 },
  title: { gap: 4, padding: 16 },
  centred: { textAlign: 'center' },
});
