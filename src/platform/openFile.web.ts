import { openOutside } from './openOutside';

/** Opens a chosen file or any other address in a new tab. */
export async function openFile(uri: string): Promise<void> {
  if (uri.startsWith('blob:')) window.open(uri);
  else await openOutside(uri);
}
