import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';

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

/** The addresses of what was chosen: only these open outside the app. */
export const chosenFiles = new Set<string>();

function choose(file: PickedFile): PickedFile {
  chosenFiles.add(file.uri);
  return file;
}

/** One file of any type; nothing when the person cancels, as in the other two. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  const { assets } = await DocumentPicker.getDocumentAsync();
  const asset = assets?.[0];
  return (
    asset &&
    choose({
      type: asset.mimeType ?? '',
      name: asset.name,
      uri: asset.uri,
      sizeInBytes: asset.size,
    })
  );
}

/** In a talk much is sent over a phone's own network: there it need only tell what it is about. */
const light = {
  quality: 0.2,
  videoExportPreset: ImagePicker.VideoExportPreset.LowQuality,
};

/** A photo or video of the library. */
export const pickMedia = async (isLight = false): Promise<PickedFile | undefined> =>
  toChoice(
    await ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images', 'videos'],
      // As JPEG: an iPhone's own format shows in few browsers, and is never made smaller.
      preferredAssetRepresentationMode:
        ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
      ...(isLight && light),
    }),
  );

export const takePhoto = async (isLight = false): Promise<PickedFile | undefined> =>
  toChoice(
    await ImagePicker.launchCameraAsync({
      cameraType: ImagePicker.CameraType.back,
      ...(isLight && light),
    }),
  );

function toChoice({ assets }: ImagePicker.ImagePickerResult): PickedFile | undefined {
  const asset = assets?.[0];
  return (
    asset &&
    choose({
      type: asset.mimeType ?? '',
      name: nameOf(asset),
      uri: asset.uri,
      sizeInBytes: asset.fileSize,
    })
  );
}

/** Some phones give a fresh photo no name, and what has none is neither shown nor sent later on. */
const nameOf = ({ fileName, uri, type }: ImagePicker.ImagePickerAsset) =>
  fileName || uri.split('/').at(-1) || (type === 'video' ? 'video.mp4' : 'photo.jpg');

/** Whether the camera may be used; asks the person when that is still open. */
export const requestCameraPermission = async (): Promise<boolean> =>
  (await ImagePicker.requestCameraPermissionsAsync()).granted;
