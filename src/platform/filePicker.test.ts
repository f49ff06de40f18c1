import * as ImagePicker from 'expo-image-picker';
import { pickMedia, takePhoto } from './filePicker';

jest.mock('expo-image-picker');
jest.mock('expo-document-picker');
const picker = jest.mocked(ImagePicker);

const answer = (asset: Partial<ImagePicker.ImagePickerAsset>) =>
  ({ assets: [asset] }) as ImagePicker.ImagePickerResult & { canceled: false };

it.each([
  [{ fileName: 'IMG_1.jpg', uri: 'file:///cache/2f.jpg' }, 'IMG_1.jpg'],
  [{ fileName: null, uri: 'file:///cache/2f.jpg' }, '2f.jpg'],
  [{ uri: 'content://camera/' }, 'photo.jpg'],
  // Written anew by Android.
  [{ fileName: '1.HEIC', mimeType: 'image/heic', uri: 'file:///cache/2f.jpeg' }, '1.jpg'],
  [{ fileName: '1.webp', mimeType: 'image/webp', uri: 'file:///cache/2f.webp' }, '1.jpg'],
  [{ type: 'video' as const, uri: 'content://camera/' }, 'video.mp4'],
])('gives %j a name', async (asset, name) => {
  picker.launchCameraAsync.mockResolvedValue(answer(asset));
  picker.launchImageLibraryAsync.mockResolvedValue(answer(asset));
  expect((await takePhoto())?.name).toBe(name);
  expect((await pickMedia())?.name).toBe(name);
});
