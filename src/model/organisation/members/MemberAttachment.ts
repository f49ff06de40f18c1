/*
 * Describes a file attached to a member, with the time of its adding as a number and as a
 * `DateTime`. The extended class also carries who added it.
 */
import type { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';
import { Member } from '../Member';

/** A file of a member's HR file. */
export class MemberAttachment {
  _id!: string;
  fileName!: string;
  fullPath!: string;
  addedAt!: number;

  get addedAtDateTime(): DateTime {
    return readInstant(this.addedAt);
  }
}

export class MemberAttachmentWithRelations extends MemberAttachment {
  static nested = { addedByMember: Member };

  addedByMember?: Member;
}
