import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScreenProps } from '@/routes/main';
import type { EventDetailModalRoute, EventDetailParams } from '@/routes/shifts';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { StayingOpen } from '@/ui/form/StayingOpen';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { RecurrenceOptionsDialog } from '../commands/RecurrenceOptionsDialog';
import { useAssignEvent } from '../commands/useAssignEvent';
import { MemberAffinityList } from './MemberAffinityList';

/** Gives a shift to somebody, or to somebody else. */
export default function AssignScreen({
  route: { params },
}: ScreenProps<EventDetailParams, EventDetailModalRoute.Assign>) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const [chosen, setChosen] = useState<{ member: Member; warning?: string }>();
  const [isAskingScope, setIsAskingScope] = useState(false);
  const { event, shiftOptions, postAssign, isPosting, isLoading, error, refreshEvent } =
    useAssignEvent(params.eventId, () => {
      setIsAskingScope(false);
      close();
    });
  const action = event?.hasAssignedMember ? 'REASSIGN' : 'ASSIGN';
  const assign = (scope?: RecurrenceRequest) =>
    chosen &&
    postAssign({
      memberId: chosen.member._id,
      scope,
      known: chosen.warning ? [chosen.warning] : [],
    });
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          title: t(`event:recurrence.action.${action}`),
          headerLeft: closeButton(),
        }}
      />
      <HeaderCheck
        label={t(`event:recurrence.action.${action}`)}
        loading={isLoading}
        disabled={!chosen}
        onPress={() => (event?.isRecurrent ? setIsAskingScope(true) : void assign())}
      />
      {isPosting && <StayingOpen />}
      {event && shiftOptions ? (
        <>
          <MemberAffinityList
            multiple={false}
            shiftOptions={shiftOptions}
            selectedMembers={chosen ? [chosen.member] : []}
            onSelectMember={(member, warning) => setChosen({ member, warning })}
          />
          {isLoading && <LoadingOverlay />}
          <RecurrenceOptionsDialog
            event={event}
            visible={isAskingScope}
            recurrenceOptions={{
              action: event.hasOpenShiftRequest
                ? EventActionCode.ASSIGN_V2
                : EventActionCode.REASSIGN,
            }}
            isBusy={isLoading}
            onConfirm={async (scope, _note, isChosen) => {
              const failure = await assign(scope);
              if (failure && !isChosen) setIsAskingScope(false);
            }}
            onDismiss={() => setIsAskingScope(false)}
          />
        </>
      ) : (
        <NotLoaded error={error} refresh={refreshEvent} leadsBack />
      )}
    </Screen>
  );
}
