import * as Sharing from 'expo-sharing';
import { chosenFiles } from './filePicker';
import { openOutside } from './openOutside';

/** Opens a chosen file in an app that the person picks, and any other address outside. */
export async function openFile(address: string | Promise<string>): Promise<void> {
  const uri = await address;
  await (chosenFiles.has(uri) ? Sharing.shareAsync(uri) : openOutside(uri));
}
