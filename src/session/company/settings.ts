/** Most settings travel wrapped. */
export type Setting<T> = { value: T };

/** What a shift or form is about: its settings may differ from the company's. */
export type LocationParameters = { teamId?: string; skillId?: string; locationId?: string };

/** The rights that a company gives its employees team by team. */
export type PermissionSetting =
  | 'emplCanCreateShift'
  | 'emplCanCreateTimeEntry'
  | 'emplCanCreateFromPunchEvent'
  | 'timeEntryApproval';

export type InvitationSettings = {
  invitationRuleId?: Setting<string>;
  imposeRule?: Setting<boolean>;
};
export type PermissionsSettings = { subsApproval?: Setting<boolean> };
export type RecruitmentSettings = { defaultExternalPublish?: Setting<boolean> };
export type PrivacySettings = { hideInvitations?: Setting<boolean> };
export type ClockingSettings = {
  showCurrentPaidAmount?: Setting<boolean>;
  automaticUnpaidBreakAdjustment?: Setting<boolean>;
};
/** Minutes; the hours of work count from midnight. */
export type ScheduleSettings = {
  defaultWorkStartsAtInM?: Setting<number | null>;
  defaultWorkEndsAtInM?: Setting<number | null>;
  defaultPaidBreakDurationInM?: Setting<number | null>;
  defaultUnpaidBreakDurationInM?: Setting<number | null>;
};
export type ChatPrivacySettings = { canCreateChat: boolean; hideChat: boolean };
