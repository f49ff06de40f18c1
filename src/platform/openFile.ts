import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import * as Sharing from 'expo-sharing';
import { Platform } from 'react-native';
import { chosenFiles } from './filePicker';
import { openOutside } from './openOutside';

/** Android's `FLAG_GRANT_READ_URI_PERMISSION`: the other app may read this one file. */
const MAY_READ = 1;

/** Opens a chosen file in an app that shows it, else in one that the person picks; any other address outside. */
export async function openFile(address: string | Promise<string>): Promise<void> {
  const uri = await address;
  if (!chosenFiles.has(uri)) return openOutside(uri);
  const share = () => Sharing.shareAsync(uri);
  if (Platform.OS === 'ios') return share();
  const data = new File(uri).contentUri;
  // Not every phone has an app for every kind of file.
  await startActivityAsync('android.intent.action.VIEW', { data, flags: MAY_READ }).catch(share);
}
