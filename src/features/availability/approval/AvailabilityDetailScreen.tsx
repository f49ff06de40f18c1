import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ApprovalBanner } from '@/features/approvals/ApprovalBanner';
import { DecisionBar } from '@/features/approvals/DecisionBar';
import { MemberHead } from '@/features/approvals/MemberHead';
import { RequestNote } from '@/features/approvals/RequestNote';
import { useTranslation } from '@/i18n/useTranslation';
import { isDayAvailability } from '@/model/scheduling/availability/AvailabilityType';
import {
  AvailabilityModalRoute,
  type AvailabilityParams,
  type OfAvailability,
} from '@/routes/availability';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { HeaderMenu } from '@/ui/header/HeaderMenu';
import { IconButton } from '@/ui/IconButton';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import type { ActionSheetOption } from '@/ui/overlay/useActionSheet';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { type AnyAvailability, useAvailability } from '../useAvailability';
import { useAvailabilityEventsToReassign } from '../useAvailabilityEventsToReassign';
import { AvailabilityHistory } from './AvailabilityHistory';
import { AvailabilitySummary } from './AvailabilitySummary';
import { DecisionDialog } from './DecisionDialog';
import { useDecideAvailability } from './useDecideAvailability';
import { useDecisionRights } from './useDecisionRights';
import { WeeklyAvailabilityFacts } from './WeeklyAvailabilityFacts';

/** It lies in two stacks. */
type Props = {
  navigation: ScreenProps<AvailabilityParams, AvailabilityModalRoute.Detail>['navigation'];
  route: { params: OfAvailability };
};

export default function AvailabilityDetailScreen({ navigation, route: { params } }: Props) {
  const { availability, read } = useAvailability(params.availabilityId, params.availabilityType);
  return (
    <Screen>
      {availability ? (
        <AvailabilityDetail
          availability={availability}
          params={params}
          navigation={navigation}
          refresh={read.refresh}
        />
      ) : (
        <NotLoaded {...read} leadsBack />
      )}
    </Screen>
  );
}

interface DetailProps extends Pick<Props, 'navigation'> {
  availability: AnyAvailability;
  params: OfAvailability;
  refresh: () => Promise<void>;
}

/** A weekly availability or an exception, as something that managers decide on. */
function AvailabilityDetail({ availability, params, navigation, refresh }: DetailProps) {
  const { t } = useTranslation();
  const { mayDecide, canDecide, canEdit, canDelete } = useDecisionRights(availability);
  const { eventsToReassign } = useAvailabilityEventsToReassign(
    params.availabilityId,
    params.availabilityType,
  );
  const { decision, ask, dialog } = useDecideAvailability(
    availability,
    (made) => (made === 'delete' ? canDelete : canDecide),
    useCloseScreen(),
  );
  const { approval, isPending, member, memberId, note } = availability;

  /** In a stack of its own, above whichever this screen lies in. */
  const open = (
    about: AvailabilityParams[AvailabilityModalRoute.Manage],
    screen?: AvailabilityModalRoute.Manage,
  ) => {
    // The second of two quick presses finds another screen in front.
    if (navigation.isFocused())
      navigation.dispatch(
        StackActions.push(
          MainNavigatorRoute.Availability,
          screen ? { screen, params: about } : about,
        ),
      );
  };
  const edit: ActionSheetOption = {
    text: t('shared:actions.edit'),
    handler: () => open(params, AvailabilityModalRoute.Manage),
  };
  const remove: ActionSheetOption = {
    text: t('shared:actions.delete'),
    deleteOption: true,
    handler: () => ask('delete'),
  };
  const notes = (
    <>
      <RequestNote title={t('fields.employeeNote')} note={note} />
      <RequestNote isRefusal title={t('fields.managerRefusalNote')} note={approval?.reason} />
    </>
  );
  return (
    <>
      <HeaderMenu options={[...(canEdit ? [edit] : []), ...(canDelete ? [remove] : [])]} />
      {approval && <ApprovalBanner status={approval.status} />}
      <RefreshScrollView onRefresh={refresh} contentContainerStyle={styles.page}>
        <View style={styles.member}>
          <MemberHead member={member} />
          {mayDecide && (
            <IconButton
              icon="custom/visibility"
              label={t('availability:list.title')}
              onPress={() => open({ forMemberId: memberId })}
            />
          )}
        </View>
        <AvailabilitySummary availability={availability} />
        {isPending && eventsToReassign.length > 0 && (
          <AlertBanner variant="outlined">
            <Text weight="bold" color={IMPACT}>
              {t('availability:detail.impactTitle', { count: eventsToReassign.length })}
            </Text>
            <Text size={12}>{t('availability:detail.impactSubtitle')}</Text>
          </AlertBanner>
        )}
        {isDayAvailability(availability) ? (
          <WeeklyAvailabilityFacts availability={availability}>{notes}</WeeklyAvailabilityFacts>
        ) : (
          notes
        )}
        <AvailabilityHistory availability={availability} />
      </RefreshScrollView>
      {canDecide && <DecisionBar onDeny={() => ask('refuse')} onApprove={() => ask('approve')} />}
      <DecisionDialog {...dialog} decision={decision} />
    </>
  );
}

const IMPACT = '#694a28';

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  member: { alignItems: 'center', gap: 4 },
});
