import { chosenFiles } from './filePicker.web';
import { openOutside } from './openOutside';

/** What a browser only shows. Anything else, such as a page or a drawing, could run as this very app. */
const HARMLESS = /^(image\/(?!svg)|video\/|application\/pdf$)/;

/** Shows a chosen file or any other address in a new tab; what could do harm there is downloaded. */
export async function openFile(uri: string): Promise<void> {
  if (!uri.startsWith('blob:')) return openOutside(uri);
  const { type = '', name = '' } = chosenFiles.get(uri) ?? {};
  if (HARMLESS.test(type)) window.open(uri);
  else Object.assign(document.createElement('a'), { href: uri, download: name }).click();
}
