/*
 * Models a chat room and the members who read it. `ChatRoom` carries the ids of those it was made
 * for, and `ChatRoomWithRelations` adds the objects behind them. The static `nested` maps tell
 * `deserialize` which class a property is to become, so that its getters and methods exist on the
 * result.
 */
import type { DateTime } from 'luxon';
import { getLocalizedName, type LocalizedNames } from '@/model/organisation/getLocalizedName';
import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';
import { Location } from '@/model/organisation/Location';
import { Member } from '@/model/organisation/Member';
import { Skill } from '@/model/organisation/Skill';
import { Team } from '@/model/organisation/Team';
import { readInstant } from '@/model/time/instants';
import { ChatMessage } from './ChatMessage';

export enum ChatRoomStatus {
  ARCHIVED = 'archived',
}

export class ChatRoomMember extends Member {
  /** Absent while the member has never opened the room. */
  chatRoomViewedAt?: number;

  /**
   * A view at the very moment of the message counts: 100 has seen 100, 99 has not. Without a time,
   * nothing has been seen.
   */
  hasSeen({ createdAt }: Pick<ChatMessage, 'createdAt'>): boolean {
    return !!this.chatRoomViewedAt && this.chatRoomViewedAt >= createdAt;
  }
}

export class ChatRoom extends LocalizedEntity {
  static nested = { createdByMember: Member, lastMessage: ChatMessage, avatarMember: Member };

  _id!: string;
  /** Shown instead of the names. */
  customName?: string;
  descriptions?: LocalizedNames;
  status?: ChatRoomStatus;
  createdAt!: number;
  createdByMemberId!: string;
  createdByMember?: Member;
  lastMessage?: ChatMessage;
  /** Whom it was made for. */
  memberIds?: string[];
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];
  memberCount?: number;
  /** Whose picture stands for the room. */
  avatarMember?: Member;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  /**
   * A room without a status counts as not archived.
   */
  get isArchived(): boolean {
    return this.status === ChatRoomStatus.ARCHIVED;
  }

  getLocalizedDescription(language: string, preferredLocales?: readonly string[]): string {
    return getLocalizedName(this.descriptions, language, preferredLocales);
  }
}

export class ChatRoomWithRelations extends ChatRoom {
  /**
   * This static hides the parent's, so the parent's entries have to be spread in; otherwise
   * `lastMessage`, for one, would no longer be listed with its class.
   */
  static override nested = {
    ...ChatRoom.nested,
    members: ChatRoomMember,
    teams: Team,
    skills: Skill,
    locations: Location,
  };

  members?: ChatRoomMember[];
  teams?: Team[];
  skills?: Skill[];
  locations?: Location[];
}
