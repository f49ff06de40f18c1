/*
 * Pairs each shift filter's numeric code with its names by language.
 */
import { LocalizedEntity } from './LocalizedEntity';

/**
 * Only the first code is written out and the others count up to 15, so an entry inserted in
 * between would renumber those after it.
 */
export enum ConditionCode {
  REGULAR_SHIFTS = 1,
  STANDBY_SHIFTS,
  REPLACEMENTS,
  UNFILLED_SHIFTS,
  ASSIGNMENTS_TO_APPROVE,
  REPLACEMENT_REQUESTS,
  SWAP_REQUESTS,
  REGULAR_SHIFTS_TO_APPROVE,
  REPLACEMENTS_TO_APPROVE,
  SWAPS_TO_APPROVE,
  DRAFTS,
  CANCELLED,
  UNFILLED_SHIFTS_AND_DRAFT,
  AUTO_SCHEDULED,
  OPEN_EVENT_ASSIGNED,
}

/** A condition by which the service filters shifts. */
export class QueryCondition extends LocalizedEntity {
  conditionCode!: ConditionCode;
}
