import { File, Paths } from 'expo-file-system';
import { Asset } from 'expo-media-library';
import { launchCameraAsync } from 'expo-image-picker';
import { takePhoto } from './filePicker';
import { rescuePhoto } from './phonePhotos';

jest.mock('expo-image-picker');
jest.mock('expo-document-picker');
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() } }));

function write(name: string, content: string) {
  const file = new File(Paths.cache, 'ImagePicker', name);
  file.create({ intermediates: true });
  file.write(content);
  return file.uri;
}

const rescued = async () => {
  await rescuePhoto();
  return jest.mocked(Asset.create).mock.calls.splice(0).flat();
};

it('keeps a photo that was taken while the app had ended, once', async () => {
  jest.mocked(launchCameraAsync).mockImplementationOnce(async () => {
    const uri = write('sent.jpeg', 'photo');
    return { canceled: false, assets: [{ uri }] } as never;
  });
  await takePhoto();
  expect(await rescued()).toEqual([]);

  // Whoever has ended answers no more.
  jest.mocked(launchCameraAsync).mockReturnValue(new Promise(() => {}));
  void takePhoto();
  write('cancelled.jpeg', '');
  const lost = write('lost.jpeg', 'photo');
  expect(await rescued()).toEqual([lost]);
  expect(await rescued()).toEqual([]);
});
