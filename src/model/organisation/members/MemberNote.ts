/*
 * Describes the notes about a member and the answer that brings them, in which the authors come as
 * a separate list. `memberService.getNotes` joins the two.
 */
import type { DateTime } from 'luxon';
import { readInstant, toDateTime } from '@/model/time/instants';
import { Member } from '../Member';

/** What a manager wrote about a member. */
export class MemberNote {
  _id!: string;
  note!: string;
  createdAt!: number;
  updatedAt?: number;
  createdByMemberId?: string;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  get updatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.updatedAt);
  }
}

export class MemberNoteWithRelations extends MemberNote {
  /**
   * Filled in on the device by `memberService.getNotes`; undefined if the note names no author or
   * one who is not among `members`.
   */
  createdByMember?: Member;
}

export class MemberNotesResponse {
  static nested = { memberNotes: MemberNoteWithRelations, members: Member };

  memberNotes: MemberNoteWithRelations[] = [];
  /** The authors. */
  members: Member[] = [];
}
