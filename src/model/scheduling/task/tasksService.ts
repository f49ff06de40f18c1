import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import { taskEndpoints } from './endpoints';

const PAGE = 50;

/** What the open company gives its people to do. */
export const tasksService = {
  getAll: reading(taskEndpoints.getAll, async (page: number, params: { q: string }) => {
    const query = { ...params, skip: page * PAGE, take: PAGE };
    const { tasks, total } = await send(taskEndpoints.getAll, { query });
    const next = page + 1;
    return { tasks, nextPage: next * PAGE < total ? next : undefined };
  }),
  /** Those that go with a shift. */
  getApplicable: operation(taskEndpoints.getApplicable),
};
