import { type ComponentType, lazy, useState } from 'react';
import { log } from '@/platform/log';

const PAUSE = 1000;

const wait = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/**
 * A screen whose code is fetched when it first opens, or earlier with `prepare`. Without a network
 * its loading state stays until the code can be had.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) {
  let loaded: ComponentType<Props> | undefined;
  const fetchCode = async () => {
    const module = await load();
    loaded = module.default;
    return module;
  };
  const Lazy = lazy(async () => {
    for (let attempt = 1; ; attempt++)
      try {
        return await fetchCode();
      } catch (failure) {
        if (attempt === 1) log.warn('Code could not be loaded', { reason: String(failure) });
        await wait();
      }
  });

  function LazyScreen(props: Props) {
    // Code that is there already is drawn at once, without a loading state in between.
    const [Screen] = useState(() => loaded ?? Lazy);
    return <Screen {...props} />;
  }
  LazyScreen.prepare = () => fetchCode().catch(() => undefined);
  return LazyScreen;
}
