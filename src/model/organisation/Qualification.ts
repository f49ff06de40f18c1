/*
 * Describes certifications and the categories that group them, linked by categoryId. Both carry
 * names by language as plain data, without a lookup method of their own.
 */
import type { LocalizedNames } from './getLocalizedName';

export enum QualificationStatus {
  ACTIVE = 'ACTIVE',
  DELETED = 'DELETED',
}

/**
 * The same enum under a second name, so a new status applies to categories too.
 */
export { QualificationStatus as QualificationCategoryStatus };

/** A certification that people hold and shifts may require. */
export class Qualification {
  _id!: string;
  names!: LocalizedNames;
  categoryId!: string;
  teamIds!: string[];
  skillIds!: string[];
  locationIds!: string[];
  status!: QualificationStatus;
}

export class QualificationCategory {
  _id!: string;
  names!: LocalizedNames;
  status!: QualificationStatus;
}
