import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';

/** The unit of a kind of leave; the value is part of the keys of its texts. */
export enum LeaveRequestBankUnit {
  DAYS = 'days',
  HOURS = 'hours',
  DOLLARS = 'dollars',
}

/** What becomes of the member's shifts during an approved leave. */
export enum LeaveRequestReassignOption {
  CANCEL = 'CANCEL',
  UNCHANGED = 'UNCHANGED',
  OPEN = 'OPEN',
  REPLACEMENT = 'REPLACEMENT',
}

export enum LeaveRequestTypeIcon {
  MONEY = 'MONEY',
  HOSPITAL = 'HOSPITAL',
  WORK = 'WORK',
  COVID = 'COVID',
  EMERGENCY = 'EMERGENCY',
  INJURY = 'INJURY',
  VOLUNTEERING = 'VOLUNTEERING',
  CONSTRUCTION = 'CONSTRUCTION',
}

/** A kind of leave, such as holidays or sick leave. */
export class LeaveRequestType extends LocalizedEntity {
  _id!: string;
  icon?: LeaveRequestTypeIcon;
  /** Absent where there is no bank. */
  bankUnit?: LeaveRequestBankUnit;
  /** A request draws on the bank. */
  paid!: boolean;
  hideBank?: boolean;
  /** A request must give its reason. */
  forceReason?: boolean;
  /** A request must name team, position and location. */
  forceTSL?: boolean;
  defaultReassignOption?: LeaveRequestReassignOption;
}
