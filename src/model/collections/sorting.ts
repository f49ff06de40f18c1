/**
 * Names the directions, criteria and groupings for lists. The directions are 1 and 2, so
 * DESCENDING is not the -1 that sortData multiplies by.
 */
export enum SortOrder {
  ASCENDING = 1,
  DESCENDING = 2,
}

export enum NameSortingType {
  FIRST_NAME = 'FIRST_NAME',
  LAST_NAME = 'LAST_NAME',
}

export enum SortingType {
  NAME = 'name',
  LAST_NAME = 'lastName',
  SENIORITY = 'seniority',
  WORKING_HOURS = 'workingHours',
  COST = 'cost',
  SCORE = 'score',
  CODE = 'code',
  TYPE = 'type',
  PERSONALIZED = 'personalized',
  PUBLICATION_DATE = 'publicationDate',
}

export enum GroupingType {
  None = 'none',
  Member = 'member',
  Skill = 'skill',
  Team = 'team',
  Location = 'location',
  SubLocation = 'subLocation',
}
