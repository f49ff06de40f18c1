/*
 * Describes the stack in which a shift is edited: the form, and the screens that its fields open.
 * A picker is given the current selection together with a callback, and hands its result back
 * through that callback instead of through a navigation result. Because functions travel as route
 * parameters, this navigation state cannot be serialised and restored.
 */
import type { DateTime } from 'luxon';
import type { Member, SimplifiedMember } from '@/model/organisation/Member';
import type { BudgetsImpactedQuery } from '@/model/scheduling/budget/endpoints';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import type { Task } from '@/model/scheduling/task/Task';

/** The form of a new or changed shift, and what its fields open. */
export enum EventManageModalRoute {
  Manage = 'EventManage',
  ReplacementMember = 'EventManageReplacementMember',
  Invitations = 'EventManageInvitations',
  AssignedMembers = 'EventManageAssignedMembers',
  Tasks = 'EventManageTasks',
  TaskInfo = 'EventManageTaskInfo',
  Budgets = 'EventManageBudgets',
}

/**
 * `selectedMembers` is what was chosen when the screen was opened; route parameters do not follow
 * later changes of the form by themselves.
 */
type MemberSelection<Person> = {
  selectedMembers: Person[];
  onSelectedMembersChange: (members: Person[]) => void;
};
export type InvitedMembersParams = MemberSelection<SimplifiedMember> & {
  invitationOptions?: ShiftOptions;
};
export type AssignedMembersParams = MemberSelection<Member> & {
  assignationOptions?: ShiftOptions;
  multiple: boolean;
};

/**
 * `staffing.ts` reuses the parameter types of the two member pickers, so a change to them reaches
 * the replacement stack, too.
 */
export type EventManageParams = {
  [EventManageModalRoute.Manage]:
    { eventId?: string; initialDate?: DateTime; isReplacement?: boolean } | undefined;
  [EventManageModalRoute.ReplacementMember]: { onSelectedMemberChange: (member: Member) => void };
  [EventManageModalRoute.Invitations]: InvitedMembersParams;
  [EventManageModalRoute.AssignedMembers]: AssignedMembersParams;
  [EventManageModalRoute.Tasks]: {
    selectedTaskIds: string[];
    onSelectedTasksChange: (tasks: Task[]) => void;
  };
  [EventManageModalRoute.TaskInfo]: { taskEntry: Task };
  /** Without a shift that has a team and a position there is nothing to ask. */
  [EventManageModalRoute.Budgets]: {
    request?: BudgetsImpactedQuery;
    /** The shift as it counts already. */
    stored?: BudgetsImpactedQuery;
    isEdited: boolean;
  };
};
