import { DateTime } from 'luxon';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';

export enum ExpenseStatus {
  PENDING = 'PENDING',
  DECLINED = 'DECLINED',
  APPROVED = 'APPROVED',
  PAID = 'PAID',
}

export type ExpenseType = { _id: string; names: LocalizedNames | null };

/** A file that proves an expense. */
export class ExpenseAttachment {
  fileName!: string;
  fullPath!: string;
}

export class Expense {
  static nested = { attachments: ExpenseAttachment };

  _id!: string;
  memberId!: string;
  typeId!: string;
  /** Only lists bring it. */
  type?: ExpenseType;
  amount!: number;
  day!: number;
  /** 1 is January. */
  month!: number;
  year!: number;
  note?: string;
  status!: ExpenseStatus;
  attachments?: ExpenseAttachment[];

  /** The beginning of its day, which is the same in every zone. */
  get dateTime(): DateTime {
    return DateTime.utc(this.year, this.month, this.day);
  }
}

export const getExpenseTypeName = ({ names }: ExpenseType, language: string): string | undefined =>
  names?.[language] || names?.en;
