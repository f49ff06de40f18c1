import { viewDocument } from '@react-native-documents/viewer';
import { File } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Platform } from 'react-native';
import { chosenFiles } from './filePicker';
import { openOutside } from './openOutside';

/** Shows a chosen file, or lets it be sent where nothing on the phone shows it; opens any other address outside. */
export async function openFile(address: string | Promise<string>): Promise<void> {
  const uri = await address;
  if (!chosenFiles.has(uri)) return openOutside(uri);
  // For Android the library would make an address that is the web view's already.
  const shown = Platform.OS === 'ios' ? uri : new File(uri).contentUri;
  await viewDocument({ uri: shown, headerTitle: chosenFiles.get(uri) }).catch(() =>
    Sharing.shareAsync(uri),
  );
}
