import { type ComponentType, lazy } from 'react';

const PAUSE = 1000;

const wait = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/**
 * A screen whose code is fetched when it first opens. Without a network its loading state stays until
 * the code can be had.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) =>
  lazy(async () => {
    for (;;)
      try {
        return await load();
      } catch {
        await wait();
      }
  });
