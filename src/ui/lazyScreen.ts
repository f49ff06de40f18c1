import { type ComponentType, lazy } from 'react';
import { log } from '@/platform/log';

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
    for (let attempt = 1; ; attempt++)
      try {
        return await load();
      } catch (failure) {
        if (attempt === 1) log.warn('Code could not be loaded', { reason: String(failure) });
        await wait();
      }
  });
