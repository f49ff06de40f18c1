import type { QueryKey } from '@tanstack/react-query';
import { useRef } from 'react';
import { queryClient } from './queryClient';
import { useWrite } from './useWrite';

type Choice<Data> = {
  /** While a choice is being saved, another press on the same is ignored. */
  id: string;
  /** What it makes of everything chosen before. */
  change: (data: Data) => Data;
  save: (data: Data) => Promise<unknown>;
};

/**
 * For boxes that save at once, several of them in a row: each choice shows immediately, in the data that
 * the cache holds, and counts on top of those before. The requests go one after the other; a failure
 * shows the error and takes back that choice alone. More is sent than the box says: what others have
 * chosen since the page was opened is loaded first, and stays.
 */
export function useChoices<Data>(queryKey: QueryKey, load: () => Promise<Data>) {
  const saved = useRef<Data>(undefined);
  const waiting = useRef<Choice<Data>[]>([]);
  const queue = useRef<Promise<unknown>>(Promise.resolve());
  const { run } = useWrite({
    mayRepeat: true,
    async write({ change, save }: Choice<Data>) {
      saved.current = await load();
      const next = change(saved.current);
      await save(next);
      saved.current = next;
    },
  });

  /** Puts what is chosen over the data: what else was saved of the record meanwhile stays. */
  function show(data = queryClient.getQueryData<Data>(queryKey)) {
    // An answer that was on its way says nothing of it yet.
    void queryClient.cancelQueries({ queryKey });
    const shown = waiting.current.reduce((chosen, { change }) => chosen && change(chosen), data);
    queryClient.setQueryData(queryKey, shown);
  }

  async function saveNext(choice: Choice<Data>): Promise<boolean> {
    const failure = await run(choice);
    if (!failure) show();
    waiting.current = waiting.current.filter((one) => one !== choice);
    if (failure) show(saved.current);
    if (!waiting.current.length) void queryClient.invalidateQueries({ queryKey });
    return !failure;
  }

  /** Resolves with whether it was saved. */
  return (choice: Choice<Data>): Promise<boolean> => {
    if (waiting.current.some(({ id }) => id === choice.id)) return Promise.resolve(false);
    if (!waiting.current.length) saved.current = queryClient.getQueryData<Data>(queryKey);
    waiting.current = [...waiting.current, choice];
    show();
    const saving = queue.current.then(() => saveNext(choice));
    queue.current = saving;
    return saving;
  };
}
