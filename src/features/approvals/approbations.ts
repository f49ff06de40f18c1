import type { TextKey } from '@/i18n/TextKey';
import type { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { theme } from '@/ui/theme';

/** Availabilities and leave name the same three states differently. */
export type Approbation = ApprovalStatus | LeaveRequestApprobation;

type Look = { name: `${LeaveRequestApprobation}`; icon: string; color: string };

const { good, high, medium } = theme.colors.highlight;

const PENDING: Look = {
  name: 'PENDING',
  icon: 'material-community/timer-sand-empty',
  color: medium,
};
const APPROVED: Look = { name: 'APPROVED', icon: 'material-community/check-circle', color: good };
const DECLINED: Look = { name: 'DECLINED', icon: 'material-community/cancel', color: high };

const looks: Record<string, Look> = {
  needs_approval: PENDING,
  approved: APPROVED,
  refused: DECLINED,
  PENDING,
  APPROVED,
  DECLINED,
} satisfies Record<Approbation, Look>;

/** How a state is drawn and called; a newer service may know more of them than this app. */
export const lookOf = (approbation: Approbation | undefined): Look | undefined =>
  approbation && looks[approbation];

/** In words. Leave, whose states are called like their looks, has its own: in French they differ. */
export function nameState(approbation: Approbation | undefined): TextKey | undefined {
  const name = lookOf(approbation)?.name;
  return name && (name === approbation ? `leaveRequests:nav_${name}` : `availability:${name}`);
}

/** What nobody has decided on looks as if it waited. */
export const getApprobationColor = (approval: { status: Approbation } | undefined): string =>
  lookOf(approval?.status)?.color ?? medium;
