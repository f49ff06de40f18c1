import { openAuthSessionAsync } from 'expo-web-browser';
import { deviceFacts } from './deviceFacts';

/** Where providers send people back to. */
export const returnAddress = `msauth.${deviceFacts.bundleId}://auth`;

/**
 * Opens a provider's page and waits until it sends the person back. Resolves with the whole address of
 * the return, or with nothing when the person closed the page.
 */
export async function openSignInPage(address: Promise<string>): Promise<string | undefined> {
  // In Android's list of open apps the page then is the app: whoever fetches a code elsewhere finds it again.
  const options = { createTask: false };
  const result = await openAuthSessionAsync(await address, returnAddress, options);
  return result.type === 'success' ? result.url : undefined;
}
