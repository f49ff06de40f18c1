import { type ComponentType, lazy, useState } from 'react';
import { loadOtherTexts } from '@/i18n/i18n';
import { keepTrying } from '@/platform/keepTrying';

/**
 * A screen whose code is fetched when it first opens, or earlier with `prepare`. Without a network
 * its loading state stays until the code can be had. Its texts come along, unless those of the start do.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  { needsOtherTexts = true } = {},
) {
  let loaded: ComponentType<Props> | undefined;
  let fetching: ReturnType<typeof load> | undefined;
  const fetchOnce = async () => {
    try {
      const [module] = await Promise.all([load(), needsOtherTexts && loadOtherTexts()]);
      loaded = module.default;
      return module;
    } catch (failure) {
      fetching = undefined;
      throw failure;
    }
  };
  /** Every row of a long list may prepare what opens from it. */
  const fetchCode = () => (fetching ??= fetchOnce());
  const Lazy = lazy(() => keepTrying(fetchCode));

  function LazyScreen(props: Props) {
    // Code that is there already is drawn at once, without a loading state in between.
    const [Screen] = useState(() => loaded ?? Lazy);
    return <Screen {...props} />;
  }
  LazyScreen.prepare = () => fetchCode().catch(() => undefined);
  return LazyScreen;
}
