/*
 * Names the chat and announcement screens and fixes which parameters each one is opened with. A
 * chat room and an announcement are opened by id alone, while the screens about a room's details
 * and members need the loaded room, so a caller has to have it first. `MainTabBarParams` nests the
 * chat stack in a tab, and `MainParams` puts the announcements above the tabs.
 */
import type { ChatRoomMember, ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';

export enum ChatScreenRoute {
  Room = 'ChatRoom',
  RoomList = 'ChatRoomList',
  RoomInfo = 'ChatRoomInfo',
  Manage = 'ChatManage',
  MembersViewedList = 'ChatMembersViewedList',
  MembersList = 'ChatMembersList',
}

type OfRoom = { room: ChatRoomWithRelations };

export type ChatParams = {
  [ChatScreenRoute.RoomList]: undefined;
  [ChatScreenRoute.Room]: { roomId: string };
  /** A room to change; without, a new one. */
  [ChatScreenRoute.Manage]: OfRoom | undefined;
  [ChatScreenRoute.MembersViewedList]: OfRoom & { membersViewedByIds: string[] };
  [ChatScreenRoute.MembersList]: OfRoom;
  [ChatScreenRoute.RoomInfo]: OfRoom;
};

export enum AnnouncementRoute {
  List = 'AnnouncementList',
  Detail = 'AnnouncementDetail',
  ListMembers = 'AnnouncementListMembers',
  ListPoll = 'AnnouncementListPoll',
  Create = 'AnnouncementCreate',
}

type OfRecipients = { members: ChatRoomMember[] };

export type AnnouncementParams = {
  [AnnouncementRoute.List]: undefined;
  [AnnouncementRoute.Detail]: { announcementId: string };
  [AnnouncementRoute.ListMembers]: OfRecipients;
  /** Who chose one answer, and when, by member id. */
  [AnnouncementRoute.ListPoll]: OfRecipients & {
    /**
     * A record has one entry for each key, so a member counts with one answer at most.
     */
    announcementPollResultMap: Record<string, { answerId: string; answeredAt: number }>;
  };
  [AnnouncementRoute.Create]: undefined;
};
