import { answeredWith } from '@/http/answeredWith';
import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import {
  chatEndpoints,
  type ChatRecipients,
  type GetChatRoomsRequest,
} from '@/model/scheduling/chat/endpoints';

const ROOMS = 25;
export const MESSAGES_PER_PAGE = 50;

const includeRelationships = true;

type Filters = Omit<GetChatRoomsRequest, 'take' | 'skip'>;

/** The chat but for what is live, which goes over its socket. */
export const chatService = {
  createChatRoom: (customName: string, recipients: ChatRecipients) =>
    answeredWith('_id', send(chatEndpoints.createRoom, { body: { customName, ...recipients } })),
  /** How many people a room would reach. */
  createChatRoomDryRun: operation(chatEndpoints.createRoomDryRun),
  getChatRoom: reading(chatEndpoints.getRoom, (roomId: string) =>
    send(chatEndpoints.getRoom, {
      params: { roomId },
      query: { includeRelationships, includeAllMembers: true },
    }),
  ),
  updateChatRoomName: (roomId: string, customName: string, recipients: ChatRecipients) =>
    send(chatEndpoints.updateRoom, { params: { roomId }, body: { customName, ...recipients } }),
  /** Nobody can delete a room, only archive it. */
  deleteChatRoom: operation(chatEndpoints.archiveRoom),
  hideChatRoom: operation(chatEndpoints.hideRoom),

  /** Pages begin with 0. */
  async getChatRooms(filters: Filters, page: number) {
    const skip = ROOMS * page;
    const response = await send(chatEndpoints.getRooms, {
      query: { ...filters, take: ROOMS, skip },
    });
    const { rooms, total } = response;
    const hasMoreData = skip + rooms.length < total;
    return { response: { rooms, total, hasMoreData }, pageParam: page };
  },
  /** All rooms, also those that nobody has written in for long. */
  async getAllChatRooms(lang: string) {
    const getPage = async (page: number) =>
      (await chatService.getChatRooms({ search: '', lang, includeRelationships }, page)).response;
    const { rooms, total } = await getPage(0);
    const further = Array.from({ length: Math.ceil(total / ROOMS) - 1 }, (_, page) =>
      getPage(page + 1),
    );
    return [...rooms, ...(await Promise.all(further)).flatMap((page) => page.rooms)];
  },
  getChatRoomMessages: (roomId: string, page: number) =>
    send(chatEndpoints.getMessages, {
      params: { roomId },
      query: { includeRelationships, skip: MESSAGES_PER_PAGE * page, limit: MESSAGES_PER_PAGE },
    }),
  /** The ids of the rooms with messages that the person has not seen. */
  getChatRoomsUnread: operation(chatEndpoints.getUnreadRooms),

  getPoll: operation(chatEndpoints.getPoll),
  answerPoll: operation(chatEndpoints.answerPoll),
  /** For whom the person can make a room. */
  getChatFilters: operation(chatEndpoints.getFilters),
};
