import { ChatRoom, ChatRoomMember } from './ChatRoom';

/** A room in which only whoever made it writes. */
export class Announcement extends ChatRoom {}

export class AnnouncementWithMembers extends Announcement {
  static override nested = { ...ChatRoom.nested, members: ChatRoomMember };

  /** Everybody whom it is for. */
  members?: ChatRoomMember[];
}
