import * as Sharing from 'expo-sharing';
import { openOutside } from './openOutside';

/** Opens a file of the phone in an app that the person chooses, and any other address outside. */
export const openFile = (uri: string): Promise<void> =>
  uri.startsWith('file:/') ? Sharing.shareAsync(uri) : openOutside(uri);
