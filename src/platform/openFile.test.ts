import { viewDocument } from '@react-native-documents/viewer';
import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Linking } from 'react-native';
import { pickDocument } from './filePicker';
import { openFile } from './openFile';

jest.mock('@react-native-documents/viewer', () => ({ viewDocument: jest.fn() }));
jest.mock('expo-document-picker');
jest.mock('expo-image-picker');
jest.mock('expo-sharing');

it('shows no file in other apps but those that were chosen, and lets them be sent where none shows them', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const picked = new File('file:///drive/1.pdf');
  picked.create({ intermediates: true });
  jest
    .mocked(getDocumentAsync)
    .mockResolvedValue({ assets: [{ uri: picked.uri, name: '1.pdf' }] } as never);
  const uri = (await pickDocument())!.uri;
  expect(uri).toMatch(/\.pdf$/);
  const shown = 'content://files/1.pdf';
  jest.spyOn(File.prototype, 'contentUri', 'get').mockReturnValue(shown);
  const show = jest.mocked(viewDocument).mockResolvedValueOnce(null);
  await openFile(uri);
  expect(show.mock.calls).toEqual([[{ uri: shown, headerTitle: '1.pdf' }]]);
  expect(shareAsync).not.toHaveBeenCalled();

  show.mockRejectedValue(new Error('UNABLE_TO_OPEN_FILE_TYPE'));
  for (const address of [uri, 'file:///data/tandro', 'https://files.example/1.pdf'])
    await openFile(address);
  expect(jest.mocked(shareAsync).mock.calls).toEqual([[uri]]);
  expect(openURL.mock.calls).toEqual([['https://files.example/1.pdf']]);
});
