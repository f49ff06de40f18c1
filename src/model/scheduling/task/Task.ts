import type { DateTime, Duration } from 'luxon';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';
import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';
import { SimplifiedMember } from '@/model/organisation/Member';
import { minutesToDuration, readInstant } from '@/model/time/instants';
import { toMondayFirstDay } from '@/model/time/weekdays';
import { EventClockingEntry } from '../clocking/EventClockingEntry';

export enum TaskStatus {
  ACTIVE = 'ACTIVE',
  DELETED = 'DELETED',
}

export { TaskStatus as TasksListStatus };

/** Something to do during a shift. */
export class Task extends LocalizedEntity {
  _id!: string;
  descriptions?: LocalizedNames;
  attachments?: { name: string; path: string }[];
  expectedDurationInM?: number;
  createdByMemberId?: string;
  createdAt!: number;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  get expectedDurationDuration(): Duration | undefined {
    return minutesToDuration(this.expectedDurationInM);
  }
}

/** A task that goes with a certain shift. */
export class ApplicableTask extends Task {
  /** Absent for a task outside lists. */
  taskListId?: string;
}

/** A task of one shift, and how it went. */
export class TaskEntry extends ApplicableTask {
  eventId!: string;
  taskId!: string;
  completed!: boolean;
  /** Whether completing it asks for the time spent. */
  durationRequired!: boolean;
  durationInM?: number;
  note?: string;

  get durationDuration(): Duration | undefined {
    return minutesToDuration(this.durationInM);
  }
}

/** When the work on a task began and ended; both are there before either has happened. */
export class TaskEntryClocking {
  static nested = { in: EventClockingEntry, out: EventClockingEntry };

  in = new EventClockingEntry();
  out = new EventClockingEntry();
}

export class TasksList extends LocalizedEntity {
  _id!: string;
  taskIds!: string[];
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];
  /** 0 is Sunday. */
  daysOfWeek?: number[];

  get daysOfWeekAsMondayFirstDays(): number[] | undefined {
    return this.daysOfWeek?.map(toMondayFirstDay);
  }
}

export class GetEventTasksResponse {
  static nested = {
    taskEntries: TaskEntry,
    taskLists: TasksList,
    tasks: ApplicableTask,
    members: SimplifiedMember,
  };

  taskEntries: TaskEntry[] = [];
  /** The lists that the entries come from. */
  taskLists: TasksList[] = [];
  /** What goes with the shift. */
  tasks: ApplicableTask[] = [];
  /** Whom the entries name. */
  members: SimplifiedMember[] = [];
}
