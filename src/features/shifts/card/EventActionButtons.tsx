import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { mixColors } from '@/model/organisation/colors';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Button } from '@/ui/Button';
import { theme } from '@/ui/theme';
import type { ActionCode } from '../commands/ActionCode';
import { useEventCommandContext } from '../commands/EventCommandContext';
import { useScheduleEventCommands } from '../commands/useScheduleEventCommands';
import { lookOfAction } from './actionLooks';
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
  hasPermissionToEdit?: boolean;
  /** Takes the place of the action's own command; the button is busy until it resolves. */
  onPressAction?: (action: EventActionItem) => unknown;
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
  onPressAction,
  onSuccess,
  style,
}: Props) {
  const { t } = useTranslation();
  const member = useCurrentMember();
  const { createCommand } = useScheduleEventCommands();
  const { executeCommand } = useEventCommandContext();
  const [runningCode, setRunningCode] = useState<ActionCode>();

  const answer = member && event.getAnswerForMemberId(member._id);
  const isMarked = ({ code }: EventActionItem): boolean =>
    highlightedActions
      ? highlightedActions.some((action) => action.code === code)
      : (code === ANSWER_NO && !!answer?.isRefused) ||
        (code === ANSWER_YES && !!answer?.needsApproval);

  async function press(action: EventActionItem) {
    if (runningCode) return;
    const end = () => setRunningCode(undefined);
    if (onPressAction) {
      setRunningCode(action.code);
      await onPressAction(action);
      end();
      return;
    }
    const command = createCommand(event, action.code);
    if (!command) return;
    const succeed = () => {
      end();
      onSuccess?.(action.code);
    };
    setRunningCode(action.code);
    await executeCommand(command, succeed, end);
  }

  function nameOf(action: EventActionItem): string {
    if (action.code === ANSWER_NO && isMarked(action)) return t('event:text.DECLINED');
    if (action.code === ANSWER_YES && !isMarked(action)) return `${action.actionText}\u00A0?`;
    return action.actionText;
  }

  const background = customBackground
    ? mixColors(event.skill?.getColorToHex() ?? white, grey[200], 80)
    : grey[200];
  const onlyStandby = event.isStandby && hasPermissionToEdit;
  return (
    <View style={[styles.rows, style]}>
      {arrangeActions(actions, { vertical, onlyStandby }).map((row) => (
        <View key={row[0]?.code} style={styles.row}>
          {row.map((action) => {
            const { fill, icon, iconColor } = lookOfAction(action.code, isMarked(action));
            return (
              <Button
                key={action.code}
                color={fill ? 'primary' : 'tonal'}
                icon={icon}
                iconStyle={{ color: fill ? white : iconColor }}
                fullWidth={false}
                loading={runningCode === action.code}
                onPress={() => void press(action)}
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
