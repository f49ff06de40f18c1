import type { DateTime } from 'luxon';
import type { Member } from '@/model/organisation/Member';
import type { ValidateBudget } from '@/model/scheduling/budget/ValidateBudget';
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

type MemberSelection = {
  selectedMembers: Member[];
  onSelectedMembersChange: (members: Member[]) => void;
};
export type InvitedMembersParams = MemberSelection & { invitationOptions?: ShiftOptions };
export type AssignedMembersParams = MemberSelection & {
  assignationOptions?: ShiftOptions;
  multiple: boolean;
};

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
  [EventManageModalRoute.Budgets]: { teamId: string; skillId: string; budgets: ValidateBudget[] };
};
