import * as DocumentPicker from 'expo-document-picker';
import * as FileSystem from 'expo-file-system';
import { copyAsync } from 'expo-file-system/legacy';
import * as ImagePicker from 'expo-image-picker';
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';
import { addToPhonePhotos, withCamera } from './phonePhotos';
import { randomHex } from './randomHex';

/** A file chosen on the device. What the system doesn't tell is empty. */
export interface PickedFile {
  /** The MIME type. */
  type: string;
  name: string;
  uri: string;
  sizeInBytes?: number;
  /** In the browser, what an upload sends. */
  file?: File;
}

/** Whether what was chosen may still lie in a cloud, and takes a while to come. */
export const comesLate = true;

/** The addresses of what was chosen, with its names: only these open outside the app. */
export const chosenFiles = new Map<string, string>();

function choose(file: PickedFile): PickedFile {
  chosenFiles.set(file.uri, file.name);
  return file;
}

/** One file of any type; nothing when the person cancels, as in the other two. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  // Android's picker stands still, and the app with it, until it has fetched a file from a cloud.
  const isFetchedHere = Platform.OS === 'android';
  const { assets } = await DocumentPicker.getDocumentAsync({
    copyToCacheDirectory: !isFetchedHere,
  });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { mimeType: type = '', name, size: sizeInBytes } = asset;
  const uri = isFetchedHere ? await fetchFile(asset) : asset.uri;
  return choose({ type, name, uri, sizeInBytes });
}

async function fetchFile({ uri, name, size }: DocumentPicker.DocumentPickerAsset): Promise<string> {
  const ending = /\.\w+$/.exec(name)?.[0] ?? '';
  const copy = new FileSystem.File(FileSystem.Paths.cache, `${randomHex(8)}${ending}`);
  await new FileSystem.File(uri).copy(copy);
  // What a cloud hands over bit by bit tells no length: as much as that was copied of it, nothing.
  if (!copy.size && size !== 0) await copyAsync({ from: uri, to: copy.uri });
  return copy.uri;
}

/** In a talk much is sent over a phone's own network: there it need only tell what it is about. */
const light = {
  quality: 0.2,
  videoExportPreset: ImagePicker.VideoExportPreset.LowQuality,
};

/** A photo or video of the library. */
export const pickMedia = async (forTalk = false): Promise<PickedFile | undefined> =>
  toChoice(
    await ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images', 'videos'],
      // As JPEG: the phones' own format shows in few browsers, and is never made smaller. Android only
      // writes a picture anew that is to be smaller.
      preferredAssetRepresentationMode:
        ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
      quality: 0.8,
      ...(forTalk && light),
    }),
  );

export async function takePhoto(forTalk = false): Promise<PickedFile | undefined> {
  const photo = toChoice(
    await withCamera(() =>
      ImagePicker.launchCameraAsync({
        cameraType: ImagePicker.CameraType.back,
        ...(forTalk && light),
      }),
    ),
  );
  // Among the phone's own as well, unless somebody minds.
  if (photo && forTalk) addToPhonePhotos(photo.uri).catch(() => undefined);
  return photo;
}

function toChoice({ assets }: ImagePicker.ImagePickerResult): PickedFile | undefined {
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { mimeType: type = '', uri, fileSize: sizeInBytes } = asset;
  const name = nameOf(asset);
  // Android writes whatever is no PNG anew as JPEG, and tells what the picture was before.
  const isJpeg = Platform.OS === 'android' && /^image\/(?!png$|jpeg$)/.test(type);
  const now = isJpeg && { type: 'image/jpeg', name: name.replace(/(\.\w+)?$/, '.jpg') };
  return choose({ type, name, uri, sizeInBytes, ...now });
}

/** Some phones give a fresh photo no name, and what has none is neither shown nor sent later on. */
const nameOf = ({ fileName, uri, type }: ImagePicker.ImagePickerAsset) =>
  fileName || uri.split('/').at(-1) || (type === 'video' ? 'video.mp4' : 'photo.jpg');

/**
 * Whether the camera may be used; asks the person when that is still open. Android first gives the reason to
 * whoever has refused before; an iPhone has its own.
 */
export async function requestCameraPermission(reason: Rationale): Promise<boolean> {
  if (Platform.OS === 'ios') return (await ImagePicker.requestCameraPermissionsAsync()).granted;
  const { CAMERA } = PermissionsAndroid.PERMISSIONS;
  return (await PermissionsAndroid.request(CAMERA, reason)) === 'granted';
}
