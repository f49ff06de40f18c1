/** How the filters of a list travel. */
export const filterFields = {
  'forMemberIds?': ['string'],
  'forTeamIds?': ['string'],
  'forSkillIds?': ['string'],
  'forLocationIds?': ['string'],
  'memberTypeIds?': ['string'],
  'forConditionCodes?': ['number'],
  'includeDrafts?': 'boolean',
  'hideDeclinedShifts?': 'boolean',
} as const;

export const periodFields = { fromDate: 'number', toDate: 'number' } as const;
