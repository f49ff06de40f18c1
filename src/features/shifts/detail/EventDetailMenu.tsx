/*
 * Puts the offered actions of a shift in the header, as a menu and, when editing is among them, a
 * separate edit button as well. A choice from the menu passes through one function that either
 * runs the action, replaces it by the swap answer or opens a screen. The parent owns the runner
 * and tells whether something is running, which the menu button shows as loading.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { EventDetailModalRoute } from '@/routes/shifts';
import { IconButton } from '@/ui/IconButton';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { theme } from '@/ui/theme';
import { openInShift } from '../commands/openInShift';
import type { RunAction } from '../commands/useRunAction';

const { ANSWER_NO, ANSWER_SWAP, ANSWER_YES, CREATE_INVITATIONS, DELETE_EVENT, EDIT_EVENT } =
  EventActionCode;
const { white } = theme.colors;

interface Props {
  event: ScheduleEventWithRelations;
  actions: readonly EventAction[];
  run: RunAction;
  isRunning: boolean;
}

/** Everything that can be done with a shift, in the header of its screen. */
export function EventDetailMenu({ event, actions, run, isRunning }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();

  // Most codes go to the runner as they are. With a swap request on the event, yes and no both
  // become ANSWER_SWAP: ANSWER_NO then runs ANSWER_SWAP, while without the request it runs
  // ANSWER_NO itself.
  const choose = (code: EventActionCode) => {
    const isAnswer = code === ANSWER_YES || code === ANSWER_NO;
    // Which of the offered shifts, and who is to be invited, is chosen on a screen.
    if (isAnswer && event.hasSwapRequest) void run(ANSWER_SWAP);
    else if (code === CREATE_INVITATIONS)
      openInShift(navigation, EventDetailModalRoute.InviteMore, { eventId: event._id });
    else void run(code);
  };
  return (
    <View style={styles.row}>
      {actions.some(({ code }) => code === EDIT_EVENT) && (
        <IconButton
          icon="custom/edit"
          label={t('shared:actions.edit')}
          color={white}
          onPress={() => void run(EDIT_EVENT)}
        />
      )}
      <MenuButton
        color={white}
        loading={isRunning}
        options={actions.map(({ actionText, code }) => ({
          text: actionText,
          // Goes through choose and not straight to the runner, or the swap answers and the
          // invitations would skip their detour.
          handler: () => choose(code),
          deleteOption: code === DELETE_EVENT,
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
