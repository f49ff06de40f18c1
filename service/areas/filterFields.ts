import { ConditionCode } from '@/model/organisation/QueryCondition';
import { oneOf } from '../frame/fields';

const conditionCodes = Object.values(ConditionCode).filter((code) => typeof code === 'number');

/** How the filters of a list travel. */
export const filterFields = {
  'forMemberIds?': ['string'],
  'forTeamIds?': ['string'],
  'forSkillIds?': ['string'],
  'forLocationIds?': ['string'],
  'memberTypeIds?': ['string'],
  'forConditionCodes?': [oneOf(...conditionCodes)],
  'includeDrafts?': 'boolean',
  'hideDeclinedShifts?': 'boolean',
} as const;

export const periodFields = { fromDate: 'number', toDate: 'number' } as const;
