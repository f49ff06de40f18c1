import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Linking } from 'react-native';
import { pickDocument } from './filePicker';
import { openFile } from './openFile';

jest.mock('expo-document-picker');
jest.mock('expo-image-picker');
jest.mock('expo-sharing');

it('hands no file to other apps but those that were chosen', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const picked = new File('file:///drive/1.pdf');
  picked.create({ intermediates: true });
  jest
    .mocked(getDocumentAsync)
    .mockResolvedValue({ assets: [{ uri: picked.uri, name: '1.pdf' }] } as never);
  const uri = (await pickDocument())!.uri;
  expect(uri).toMatch(/\.pdf$/);
  for (const address of [uri, 'file:///data/tandro', 'https://files.example/1.pdf'])
    await openFile(address);
  expect(jest.mocked(shareAsync).mock.calls).toEqual([[uri]]);
  expect(openURL.mock.calls).toEqual([['https://files.example/1.pdf']]);
});
