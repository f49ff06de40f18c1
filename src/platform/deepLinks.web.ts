import { type DeepLink, readDeepLink } from './DeepLink';

/** In the browser the page's own address is the link, which is followed once. */
export function onDeepLink(listener: (link: DeepLink) => void): () => void {
  const address = new URL(window.location.href);
  const link = readDeepLink(Object.fromEntries(address.searchParams));
  if (link) {
    address.search = '';
    window.history.replaceState(null, '', address);
    listener(link);
  }
  return () => undefined;
}
