/*
 * Replaces the ids in qualifications by the records they stand for, and adds the members who hold
 * each one. The side lists are indexed once for the whole batch, then every qualification looks up
 * its own records. Members are the reverse case: the link is stored on the member, so they are
 * grouped by qualification beforehand.
 */
import { type ById, mapBy, matchIds } from '@/model/collections/collections';
import type { Location } from '../Location';
import type { Member } from '../Member';
import { Qualification, type QualificationCategory } from '../Qualification';
import type { Skill } from '../Skill';
import type { Team } from '../Team';

/** The lists follow the ids; an id without a record leaves its place empty. */
export class QualificationWithRelations extends Qualification {
  teams!: (Team | undefined)[];
  skills!: (Skill | undefined)[];
  locations!: (Location | undefined)[];
  /** Who holds it. */
  members!: Member[];
  category?: QualificationCategory;
}

/**
 * A list left out is allowed; what it would have supplied is then missing from the result.
 */
type SideLists = {
  teams?: readonly Team[];
  skills?: readonly Skill[];
  locations?: readonly Location[];
  members?: readonly Member[];
  categories?: readonly QualificationCategory[];
};

type Indexes = {
  teams: ById<Team>;
  skills: ById<Skill>;
  locations: ById<Location>;
  categories: ById<QualificationCategory>;
  /** The holders of the one qualification that is mapped. */
  members?: Member[];
};

export class QualificationRelationsMapper {
  mapQualificationsWithRelations(
    qualifications: readonly Qualification[],
    { teams, skills, locations, members, categories }: SideLists,
  ): QualificationWithRelations[] {
    const indexes = {
      teams: mapBy(teams, '_id'),
      skills: mapBy(skills, '_id'),
      locations: mapBy(locations, '_id'),
      categories: mapBy(categories, '_id'),
    };
    // A qualification that nobody holds has no entry here; `get` then gives undefined, which the
    // default in `mapQualificationWithRelations` turns into an empty list.
    const holders = this.groupMembersByQualification(members);
    return qualifications.map((qualification) =>
      this.mapQualificationWithRelations(qualification, {
        ...indexes,
        members: holders.get(qualification._id),
      }),
    );
  }

  mapQualificationWithRelations(
    qualification: Qualification,
    { teams, skills, locations, categories, members = [] }: Indexes,
  ): QualificationWithRelations {
    // Copies onto a new instance, so the record passed in stays as it was and the getters come
    // from the class.
    return Object.assign(new QualificationWithRelations(), qualification, {
      teams: matchIds(teams, qualification.teamIds),
      skills: matchIds(skills, qualification.skillIds),
      locations: matchIds(locations, qualification.locationIds),
      members,
      category: categories[qualification.categoryId],
    });
  }

  /**
   * Turns the link round: with a holding 'aid', and d holding 'other' and 'aid', the map has 'aid'
   * → [a, d] and 'other' → [d]. Holders keep the order of `members`.
   */
  groupMembersByQualification(members: readonly Member[] | undefined): Map<string, Member[]> {
    const holders = new Map<string, Member[]>();
    for (const member of members ?? [])
      for (const { _id } of member.qualifications ?? []) {
        const others = holders.get(_id);
        if (others) others.push(member);
        else holders.set(_id, [member]);
      }
    return holders;
  }
}

export const qualificationRelationsMapper = new QualificationRelationsMapper();
