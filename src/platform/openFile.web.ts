import { chosenFiles } from './filePicker.web';
import { openOutside } from './openOutside';
import { openPage } from './openPage.web';

/** What a browser only shows. Anything else, such as a page or a drawing, could run as this very app. */
const HARMLESS = /^(image\/(?!svg)|video\/|application\/pdf$)/;

/**
 * Shows a chosen file or any other address in a new tab; what could do harm there is downloaded. An
 * address that is yet to come is given as it is: the tab must open with the press.
 */
export async function openFile(uri: string | Promise<string>): Promise<void> {
  if (typeof uri !== 'string') await openPage(uri);
  else if (!uri.startsWith('blob:')) await openOutside(uri);
  else showChosen(uri);
}

function showChosen(uri: string) {
  const { type = '', name = '' } = chosenFiles.get(uri) ?? {};
  if (HARMLESS.test(type)) window.open(uri);
  else Object.assign(document.createElement('a'), { href: uri, download: name }).click();
}
