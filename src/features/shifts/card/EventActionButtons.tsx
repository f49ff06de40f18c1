/*
 * Draws a button for each action in the rows that `arrangeActions` makes. Icon and colours come
 * from `actionTable`, the marking from the highlighted actions or from the member's own answer. A
 * press hands the action's code to the caller's `run` or else to the runner of `useRunAction`, and
 * the button whose code is running shows that it is loading.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { mixColors } from '@/model/organisation/colors';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Button } from '@/ui/Button';
import { theme } from '@/ui/theme';
import type { ActionCode } from '../commands/ActionCode';
import { actionTable } from '../commands/actionTable';
import { useRunAction } from '../commands/useRunAction';
import { arrangeActions, type EventActionItem } from './arrangeActions';

const { grey, white } = theme.colors;
const { ANSWER_NO, ANSWER_YES } = EventActionCode;

interface Props {
  event: ScheduleEventWithRelations;
  actions: readonly EventActionItem[];
  /** One above the other. */
  vertical?: boolean;
  /** Tints the buttons with the colour of the position. */
  customBackground?: boolean;
  /** The person's choice so far; without it that is their answer to the shift. */
  highlightedActions?: readonly EventActionItem[];
  /**
   * Counts for a standby shift alone, where it makes `arrangeActions` get `onlyStandby`.
   */
  hasPermissionToEdit?: boolean;
  /** For a screen that sees to the press itself, and then tells what is running. */
  run?: (code: ActionCode) => unknown;
  /**
   * Belongs with `run`. While it is undefined the code from the component's own runner is taken.
   */
  runningCode?: ActionCode;
  /**
   * Goes to the component's own runner; a press that `run` handles does not pass it.
   */
  onSuccess?: (actionCode: ActionCode) => void;
  style?: StyleProp<ViewStyle>;
}

/** What the person can do with a shift; a press runs it, with all that it has to ask. */
export function EventActionButtons({
  event,
  actions,
  vertical = false,
  customBackground = false,
  highlightedActions,
  hasPermissionToEdit = false,
  run,
  runningCode,
  onSuccess,
  style,
}: Props) {
  const { t } = useTranslation();
  const member = useCurrentMember();
  // Called even if `run` is given, because hooks have to be called in the same order at every
  // render.
  const own = useRunAction(event, onSuccess);

  // Without a current member there is no answer, and so nothing that it could mark.
  const answer = member && event.getAnswerForMemberId(member._id);
  // A given list replaces the answer altogether, so an empty one marks nothing. Otherwise a
  // refusal marks the no, and an answer that needs approval marks the yes.
  const isMarked = ({ code }: EventActionItem): boolean =>
    highlightedActions
      ? highlightedActions.some((action) => action.code === code)
      : (code === ANSWER_NO && !!answer?.isRefused) ||
        (code === ANSWER_YES && !!answer?.needsApproval);

  function nameOf(action: EventActionItem): string {
    // The wording follows the marking: a marked no reads as declined, and a yes is a question
    // until it is marked, as in 'Interested ?'. The space before the question mark does not break,
    // which keeps the two on one line.
    if (action.code === ANSWER_NO && isMarked(action)) return t('event:text.DECLINED');
    if (action.code === ANSWER_YES && !isMarked(action)) return `${action.actionText}\u00A0?`;
    return action.actionText;
  }

  // The tint starts from white if the shift has no position.
  const background = customBackground
    ? mixColors(event.skill?.getColorToHex() ?? white, grey[200], 80)
    : grey[200];
  const onlyStandby = event.isStandby && hasPermissionToEdit;
  return (
    <View style={[styles.rows, style]}>
      {arrangeActions(actions, { vertical, onlyStandby }).map((row) => (
        <View key={row[0]?.code} style={styles.row}>
          {row.map((action) => {
            // An action without a look in the table still gets its button, with no icon and on the
            // common background.
            const { icon, iconColor, ...look } = actionTable[action.code]?.button ?? {};
            // A fixed fill goes before the one for marked buttons. With either of them the button
            // is primary with a white icon; with none it is tonal.
            const fill = look.fill ?? (isMarked(action) ? look.markedFill : undefined);
            return (
              <Button
                key={action.code}
                color={fill ? 'primary' : 'tonal'}
                icon={icon}
                iconStyle={{ color: fill ? white : iconColor }}
                fullWidth={false}
                loading={action.code === (runningCode ?? own.runningCode)}
                onPress={() => void (run ?? own.run)(action.code)}
                style={[styles.button, { backgroundColor: fill ?? background }]}
              >
                {nameOf(action)}
              </Button>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Those above each other are as wide as the widest.
  rows: { alignSelf: 'center', maxWidth: '100%', gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { flexGrow: 1 },
});
