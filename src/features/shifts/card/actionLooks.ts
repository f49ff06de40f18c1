import { theme } from '@/ui/theme';
import type { ActionCode } from '../commands/ActionCode';

const { custom, error, highlight, primary, success } = theme.colors;

type ActionLook = {
  icon?: string;
  iconColor?: string;
  /** Filled with the app's colour: it leads on to something. */
  fill?: string;
  /** Filled while it is the person's answer. */
  markedFill?: string;
};

const check = { icon: 'material/check', iconColor: success[500] };
const close = { icon: 'material-community/close', iconColor: error[700] };
// White on a lighter green could hardly be read.
const accept = { markedFill: success[700] };
const interested = { ...accept, icon: 'custom/raised-hand-circle', iconColor: success[500] };
const refuse = { ...close, markedFill: highlight.high };
const request = { fill: primary[500] };
const answerRequest = { ...request, icon: 'material-community/help-circle-outline' };

const looks: Partial<Record<ActionCode, ActionLook>> = {
  ANSWER_YES: interested,
  ANSWER_SWAP_YES: interested,
  APPROVE_EVENT: { ...accept, ...check },
  CONFIRM_EVENT: { ...accept, ...check },
  ANSWER_YES_AS_MANAGER: { ...request, icon: interested.icon },
  APPROVE_REQUEST: { ...request, icon: check.icon },
  REQUEST_REPLACEMENT: request,
  REQUEST_SWAP: request,
  CREATE_REPLACEMENT_REQUEST: request,
  CREATE_SWAP_REQUEST: request,
  ANSWER_SWAP: answerRequest,
  SWAP_FINAL_CHOICE: answerRequest,
  APPROVE_SWAP_FINAL_CHOICE: answerRequest,
  APPROVE_SWAP_REQUEST: answerRequest,
  ANSWER_NO: refuse,
  DENY_EVENT: refuse,
  DENY_REQUEST: refuse,
  CANCEL_EVENT: refuse,
  ANSWER_SWAP_NO: refuse,
  CANCEL_SWAP_REQUEST: close,
  DISMISS_REQUEST: close,
  APPROVE_SWAP_AS_MANAGER: check,
  ANSWER_SWAP_FINAL_CHOICE: {
    icon: 'material-community/swap-horizontal-circle-outline',
    iconColor: custom.swap.yellow,
  },
};

/** How the button of an action is drawn; without a `fill` it stays in the background. */
export function lookOfAction(code: ActionCode, isMarked: boolean) {
  const { icon, iconColor, fill, markedFill }: ActionLook = looks[code] ?? {};
  return { icon, iconColor, fill: fill ?? (isMarked ? markedFill : undefined) };
}
