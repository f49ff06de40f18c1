/*
 * Describes which modules a company has and whether each is active. GroupModules holds a list with
 * one status per entry, and a caller looks up the entry by its moduleType and then asks isActive.
 */
import type { DateTime } from 'luxon';
import { toDateTime } from '@/model/time/instants';

/** What a company switches on or off as a whole. */
export enum ModuleType {
  EXPENSES = 'expenses',
  TIMESHEETS = 'timesheets',
  TASKS = 'tasks',
  QUALIFICATIONS = 'qualifications',
  RECRUITMENT = 'recruitment',
}

export enum ModuleStatus {
  ACTIVE = 'active',
  INACTIVE = 'inactive',
}

export class GroupModuleInfo {
  moduleType!: ModuleType;
  status!: ModuleStatus;
  isNew!: boolean;
  statusUpdatedAt?: number;

  get isActive(): boolean {
    return this.status === ModuleStatus.ACTIVE;
  }

  get statusUpdatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.statusUpdatedAt);
  }
}

export class GroupModules {
  /**
   * Names the class of the list's entries; a plain object in the list would lack the getters
   * isActive and statusUpdatedAtDateTime.
   */
  static nested = { groupModulesInfo: GroupModuleInfo };

  groupModulesInfo: GroupModuleInfo[] = [];
}
