import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ChatScreenRoute } from '@/routes/messaging';
import { ChipList } from '@/ui/display/ChipList';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { ChatScreenProps } from '../ChatNavigation';

/** Who made a room, when, and for whom. */
export function ChatRoomInfoScreen({ route }: ChatScreenProps<ChatScreenRoute.RoomInfo>) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const nameOf = useNameOf();
  const { createdByMember, createdAtDateTime, members, teams, skills, locations } =
    route.params.room;
  return (
    <Screen scroll style={styles.screen}>
      {createdByMember && (
        <>
          <MemberAvatar member={createdByMember} size={65} />
          <Text weight="medium" size={16} style={styles.centred}>
            {t('chat:info.createdBy', { memberName: createdByMember.fullName })}
          </Text>
        </>
      )}
      <Text color={theme.colors.grey[700]} style={styles.centred}>
        {t('chat:info.createdAt', { date: formatDateAndTime(createdAtDateTime) })}
      </Text>
      <Section
        title={t('common:tsl.member_plural')}
        data={members}
        renderContent={({ fullName }) => fullName}
      />
      <Section
        title={t('common:tsl.team_plural')}
        data={teams}
        renderContent={nameOf}
        startIcon="custom/person-outline"
      />
      <Section
        title={t('common:tsl.skill_plural')}
        data={skills}
        renderContent={nameOf}
        startIcon="material-community/briefcase-outline"
      />
      <Section
        title={t('common:tsl.location_plural')}
        data={locations}
        renderContent={(location) => location.getName()}
        startIcon="material-community/map-marker-outline"
      />
    </Screen>
  );
}

type SectionProps<Item> = Pick<
  ComponentProps<typeof ChipList<Item>>,
  'renderContent' | 'startIcon'
> & {
  title: string;
  data: readonly Item[] | undefined;
};

function Section<Item>({ title, data, ...chips }: SectionProps<Item>) {
  if (!data?.length) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" weight="medium" color={theme.colors.grey[700]}>
        {title}:
      </Text>
      <ChipList {...chips} data={data} maxShown={6} size="medium" containerStyle={styles.chips} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', padding: 24, gap: 6 },
  centred: { textAlign: 'center' },
  section: { width: '100%', alignItems: 'center', gap: 8, marginTop: 18 },
  chips: { justifyContent: 'center' },
});
