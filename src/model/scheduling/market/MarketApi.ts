import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { marketEndpoints } from './endpoints';

/** The company as people see it on the job portal. */
export class MarketApi extends Api<InGroup> {
  getSlug = () => this.send(marketEndpoints.getSlug, { query: this.params });
  getQrUrl = this.operation(marketEndpoints.getQrUrl);
  getMarketEventById = this.operation(marketEndpoints.getMarketEvent);
}

/** The names under which companies stand in the portal's addresses. */
export class MarketSlugsApi extends Api {
  get = (groupId: string) => this.send(marketEndpoints.getSlug, { query: { groupId } });
  create = (groupId: string, slug: string) =>
    this.send(marketEndpoints.createSlug, { body: { groupId, slug } });
  delete = this.operation(marketEndpoints.deleteSlug);
}

/** The published shifts that a person has kept. */
export class MarketEventBookmarkApi extends Api {
  getMarketEventBookmarks = this.operation(marketEndpoints.getBookmarks);
  createMarketEventBookmark = this.operation(marketEndpoints.createBookmark);
  deleteMarketEventBookmark = this.operation(marketEndpoints.deleteBookmark);
}

export const useMarketApi = () => useGroupApi(MarketApi);
export const useMarketSlugsApi = () => useApi(MarketSlugsApi, {});
export const useMarketEventBookmarkApi = () => useApi(MarketEventBookmarkApi, {});
