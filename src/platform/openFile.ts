import * as Sharing from 'expo-sharing';
import { chosenFiles } from './filePicker';
import { openOutside } from './openOutside';

/** Opens a chosen file in an app that the person picks, and any other address outside. */
export const openFile = (uri: string): Promise<void> =>
  chosenFiles.has(uri) ? Sharing.shareAsync(uri) : openOutside(uri);
