import { endpoint, type } from '@/http/endpoint';
import { GetMarketEventBookmarksResponse, GetMarketEventResponse } from './records';

/** The public side of the job portal. */
export const marketEndpoints = {
  getSlug: endpoint('GET v1/market/slugs', { query: type<{ groupId: string }>() }),
  createSlug: endpoint('POST v1/market/slugs', {
    body: type<{ groupId: string; slug: string }>(),
  }),
  deleteSlug: endpoint('DELETE v1/market/slugs/{slugId}'),
  getQrUrl: endpoint('GET v1/market/groups/{groupId}/qr/url', { answer: type<string>() }),
  getMarketEvent: endpoint('GET v1/market/events/{marketEventId}', {
    answer: GetMarketEventResponse,
  }),
  getBookmarks: endpoint('GET v1/market/events/bookmarks', {
    query: type<object>(),
    answer: GetMarketEventBookmarksResponse,
  }),
  createBookmark: endpoint('POST v1/market/events/{marketEventId}/bookmark'),
  deleteBookmark: endpoint('DELETE v1/market/events/{marketEventId}/bookmark'),
};
