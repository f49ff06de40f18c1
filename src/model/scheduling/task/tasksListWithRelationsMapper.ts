import { type ById, indexById } from '@/model/collections/collections';
import { findTargets } from '@/model/organisation/findTargets';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import { TasksList } from './Task';

/** A list with the teams, positions and locations that it is for. */
export class TasksListWithRelations extends TasksList {
  teams!: SimplifiedTeam[];
  skills!: SimplifiedSkill[];
  locations!: SimplifiedLocation[];
}

export class TasksListWithRelationsMapper {
  mapTasksListsWithRelations(
    lists: readonly TasksList[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
  ): TasksListWithRelations[] {
    const indexes = indexById(teams, skills, locations);
    return lists.map((list) => this.mapTasksListWithRelations(list, ...indexes));
  }

  mapTasksListWithRelations(
    list: TasksList,
    ...indexes: [ById<SimplifiedTeam>, ById<SimplifiedSkill>, ById<SimplifiedLocation>]
  ): TasksListWithRelations {
    const { teams = [], skills = [], locations = [] } = findTargets(list, ...indexes);
    return Object.assign(new TasksListWithRelations(), list, { teams, skills, locations });
  }
}

export const tasksListWithRelationsMapper = new TasksListWithRelationsMapper();
