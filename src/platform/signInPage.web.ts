/** A small page of this site: it tells its address to the app's page and closes itself. */
export const returnAddress = `${window.location.origin}/signed-in.html`;

const LOOK_EVERY = 500;

/**
 * Opens a provider's page and waits until it sends the person back. Resolves with the whole address of
 * the return, or with nothing when the person closed the page.
 */
export function openSignInPage(address: string): Promise<string | undefined> {
  const page = window.open(address, '_blank', 'popup,width=500,height=650');
  if (!page) return Promise.reject(new Error('The browser has blocked the sign-in page.'));
  const returns = new BroadcastChannel(new URL(address).searchParams.get('state') ?? '');
  return new Promise((resolve) => {
    const end = (result?: string) => {
      clearInterval(watch);
      returns.close();
      resolve(result);
    };
    // A provider may cut the tie between the two pages. Its page then counts as closed from the start,
    // but as long as the person is there, this one is not in use.
    const watch = setInterval(() => page.closed && document.hasFocus() && end(), LOOK_EVERY);
    returns.onmessage = ({ data }: MessageEvent<string>) => end(data);
  });
}
