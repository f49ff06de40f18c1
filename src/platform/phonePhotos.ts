import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { log } from './log';

/** Puts a photo among the phone's own. Android before 11 would want the right to see them all: there it does not. */
export async function addToPhonePhotos(uri: string): Promise<void> {
  if (Platform.OS === 'ios')
    return (await import('expo-media-library/legacy')).saveToLibraryAsync(uri);
  const { Asset } = await import('expo-media-library');
  await Asset.create(uri);
}

/** Stands on the phone while the camera is open. */
const mark = new File(Paths.cache, 'camera-is-open');
const removeMark = () => {
  if (mark.exists) mark.delete();
};

/**
 * Opens the camera. Android may end the app behind it to have its memory, and the form that waits for the
 * photo with it: `rescuePhoto` then finds what was taken.
 */
export async function withCamera<Answer>(open: () => Promise<Answer>): Promise<Answer> {
  mark.create({ overwrite: true });
  return open().finally(removeMark);
}

/** Where the camera writes to. */
const photos = new Directory(Paths.cache, 'ImagePicker');

/** At the start: a photo that no form has received can be chosen among the phone's own. */
export async function rescuePhoto(): Promise<void> {
  if (!mark.exists) return;
  const opened = mark.modificationTime ?? 0;
  removeMark();
  try {
    for (const file of photos.list()) {
      // What was chosen before lies there, too; a photo that was never taken is empty.
      const isLost = file instanceof File && file.size && (file.modificationTime ?? 0) >= opened;
      if (isLost) await addToPhonePhotos(file.uri);
    }
  } catch (failure) {
    log.warn('A photo could not be kept', { reason: String(failure) });
  }
}
