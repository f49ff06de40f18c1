import { openPage } from './openPage.web';

/** A small page of this site: it tells its address to the app's page and closes itself. */
export const returnAddress = `${window.location.origin}/signed-in.html`;

const LOOK_EVERY = 500;

/**
 * Opens a provider's page and waits until it sends the person back. Resolves with the whole address of
 * the return, or with nothing when the person closed the page.
 */
export async function openSignInPage(address: Promise<string>): Promise<string | undefined> {
  const page = await openPage(address, 'popup,width=500,height=650');
  const returns = new BroadcastChannel(new URL(await address).searchParams.get('state') ?? '');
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
