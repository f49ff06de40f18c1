/*
 * Adds to a shift the records behind its ids, looked up in tables that the shift carries under the
 * relationsOf key. Simple relations are searched again on each read, so they follow a changed id.
 * The request, the initial request and the clocking are instead copied into richer objects on
 * demand and handed to keep. Those three also need their flag in the relations, otherwise they
 * read as undefined.
 */
import { relationsOf } from '@/http/deserialize';
import { keep } from '@/model/keep';
import { type ById, findById } from '@/model/collections/collections';
import type { Location } from '@/model/organisation/Location';
import type { Member } from '@/model/organisation/Member';
import type { Skill } from '@/model/organisation/Skill';
import type { SubLocation } from '@/model/organisation/SubLocation';
import type { Team } from '@/model/organisation/Team';
import type { MarketEvent } from '../candidate/MarketEvent';
import { EventClocking } from '../clocking/EventClocking';
import { EventAnswer } from './EventAnswer';
import { EventInitialRequestInfo } from './EventInitialRequestInfo';
import { EventRequest } from './EventRequest';
import { ScheduleEvent } from './ScheduleEvent';

export class EventAnswerWithRelations extends EventAnswer {
  /**
   * Looked up by the answer's memberId; undefined if the members table has no such record.
   */
  member?: Member;

  /** Whether the member was invited without fitting the shift. */
  getIsFallback(teamId: string, skillId: string, locationId?: string): boolean {
    // An answer without a member id cannot be judged, so it does not count as a fallback.
    if (!this.memberId) return false;
    // A member id whose record was not found gives no lists, so the check below fails and the
    // answer counts as a fallback.
    const { teamIds, skillIds, locationIds } = this.member ?? {};
    // The location counts only when one is given. A member with team floor, skill cook and no
    // locations fits floor and cook, but becomes a fallback once harbour is asked for as well.
    return !(
      teamIds?.includes(teamId) &&
      skillIds?.includes(skillId) &&
      (!locationId || locationIds?.includes(locationId))
    );
  }
}

export class EventRequestWithRelations extends EventRequest {
  /**
   * Has no initial value: the getter requestWithRelations fills it, so an instance made elsewhere
   * lacks the array despite its type.
   */
  answersWithRelations!: EventAnswerWithRelations[];
}

export class EventInitialRequestInfoWithRelations extends EventInitialRequestInfo {
  /** Who held the shift when the request was made. */
  member?: Member;
  answersWithRelations!: EventAnswerWithRelations[];
}

export class EventClockingWithRelations extends EventClocking {
  /**
   * Found by the clocking's own noteMemberId, so it can differ from the noteMember of the shift.
   */
  noteMember?: Member;
  updatedByMember?: Member;
  validatedByMember?: Member;
  lockedByMember?: Member;
}

/** What the ids of an answer's shifts stand for. */
export type EventRelations = {
  members: ById<Member>;
  teams: ById<Team>;
  skills: ById<Skill>;
  locations: ById<Location>;
  subLocations: ById<SubLocation>;
  marketEvents: ById<MarketEvent>;
  /**
   * These shifts carry relations of their own, which decide how much can be read from them in
   * turn.
   */
  linkedEvents?: ById<ScheduleEventWithRelations>;
  /**
   * Unless this is set, both request getters return undefined even when the shift has a request.
   */
  mapRequestRelations?: boolean;
  mapClockingRelations?: boolean;
};

/**
 * Copies each answer instead of changing it. The looked-up member is assigned last and so replaces
 * one that came within the answer; a missing list becomes an empty array.
 */
const joinAnswers = (answers: readonly EventAnswer[] | undefined, members: ById<Member>) =>
  (answers ?? []).map((answer) =>
    Object.assign(new EventAnswerWithRelations(), answer, {
      member: findById(members, answer.memberId),
    }),
  );

/**
 * A shift with the records that its ids stand for. They are looked up when they are read: a list of
 * thousands draws a few rows, and joining all of them takes longer than parsing the answer.
 */
export class ScheduleEventWithRelations extends ScheduleEvent {
  /**
   * An own property, so Object.assign takes it along to a copy of the shift, whose getters then
   * still find their records.
   */
  [relationsOf]: EventRelations | undefined = undefined;

  /**
   * Like the other relation getters it has no setter, so assigning a member to a shift throws;
   * change memberId instead.
   */
  get member(): Member | undefined {
    return this.findMember(this.memberId);
  }

  get createdByMember(): Member | undefined {
    return this.findMember(this.createdByMemberId);
  }

  get updatedByMember(): Member | undefined {
    return this.findMember(this.updatedByMemberId);
  }

  get noteMember(): Member | undefined {
    return this.findMember(this.noteMemberId);
  }

  get internalNoteMember(): Member | undefined {
    return this.findMember(this.internalNoteMemberId);
  }

  get approvalUpdatedByMember(): Member | undefined {
    return this.findMember(this.approvalUpdatedByMemberId);
  }

  get requestApprovalMember(): Member | undefined {
    return this.findMember(this.requestApprovalMemberId);
  }

  get team(): Team | undefined {
    return findById(this[relationsOf]?.teams, this.teamId);
  }

  get skill(): Skill | undefined {
    return findById(this[relationsOf]?.skills, this.skillId);
  }

  get location(): Location | undefined {
    return findById(this[relationsOf]?.locations, this.locationId);
  }

  get subLocation(): SubLocation | undefined {
    return findById(this[relationsOf]?.subLocations, this.subLocationId);
  }

  /** Its publication on the job portal. */
  get marketEvent(): MarketEvent | undefined {
    // The key is the id of the market request, not that of the shift.
    return findById(this[relationsOf]?.marketEvents, this.marketRequest?._id);
  }

  /** The shifts that requests and answers refer to. */
  get linkedEvents(): ScheduleEventWithRelations[] | undefined {
    const linkedEvents = this[relationsOf]?.linkedEvents;
    // Builds a new array on each read, so two reads are never the same reference.
    return linkedEvents && Object.values(linkedEvents);
  }

  get requestWithRelations(): EventRequestWithRelations | undefined {
    const { request, [relationsOf]: relations } = this;
    if (!request || !relations?.mapRequestRelations) return undefined;
    const answersWithRelations = joinAnswers(request.answers, relations.members);
    const joined = Object.assign(new EventRequestWithRelations(), request, {
      answersWithRelations,
    });
    // The name has to match the getter's own, so rename both together.
    return keep(this, 'requestWithRelations', joined);
  }

  get initialRequestInfoWithRelations(): EventInitialRequestInfoWithRelations | undefined {
    const { initialRequestInfo, [relationsOf]: relations } = this;
    if (!initialRequestInfo || !relations?.mapRequestRelations) return undefined;
    // The member comes from the initial request's memberId, not from the shift's: a shift of Ann's
    // that Bob held first gives Bob here.
    const joined = Object.assign(new EventInitialRequestInfoWithRelations(), initialRequestInfo, {
      member: this.findMember(initialRequestInfo.memberId),
      answersWithRelations: joinAnswers(initialRequestInfo.answers, relations.members),
    });
    return keep(this, 'initialRequestInfoWithRelations', joined);
  }

  get clockingWithRelations(): EventClockingWithRelations | undefined {
    const { clocking } = this;
    if (!clocking || !this[relationsOf]?.mapClockingRelations) return undefined;
    // The copy leaves the plain clocking of the shift as it was.
    const joined = Object.assign(new EventClockingWithRelations(), clocking, {
      noteMember: this.findMember(clocking.noteMemberId),
      updatedByMember: this.findMember(clocking.updatedByMemberId),
      validatedByMember: this.findMember(clocking.validatedByMemberId),
      lockedByMember: this.findMember(clocking.lockedByMemberId),
    });
    return keep(this, 'clockingWithRelations', joined);
  }

  private findMember(id: string | null | undefined): Member | undefined {
    return findById(this[relationsOf]?.members, id);
  }
}
