/** A change that is decided but not in force yet. */
export type MemberFutureChange = { effectiveAt: number };

export type MemberFutureTeams = MemberFutureChange & { memberTeamIds: string[] };
export type MemberFutureSkills = MemberFutureChange & { memberSkillIds: string[] };
export type MemberFutureLocations = MemberFutureChange & { memberLocationIds: string[] };
/** The zone is the one in which the day of the change begins. */
export type MemberFutureType = MemberFutureChange & { memberTypeId: string; timeZone: string };

export type MemberFutureChanges = {
  futureTeams?: MemberFutureTeams;
  futureSkills?: MemberFutureSkills;
  futureLocations?: MemberFutureLocations;
};
