import { type DeepLink, readDeepLink } from './DeepLink';

/** In the browser the page's own address is the link, which is followed once. */
export function onDeepLink(listener: (link: DeepLink) => void): () => void {
  const { pathname, search } = window.location;
  const link = readDeepLink(Object.fromEntries(new URLSearchParams(search)));
  if (link) {
    window.history.replaceState(null, '', pathname);
    listener(link);
  }
  return () => undefined;
}
