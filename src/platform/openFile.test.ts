import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Linking } from 'react-native';
import { pickDocument } from './filePicker';
import { openFile } from './openFile';

jest.mock('expo-document-picker');
jest.mock('expo-image-picker');
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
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
  const data = 'content://files/1.pdf';
  jest.spyOn(File.prototype, 'contentUri', 'get').mockReturnValue(data);
  const show = jest.mocked(startActivityAsync).mockResolvedValueOnce({ resultCode: 0 });
  await openFile(uri);
  expect(show.mock.calls).toEqual([['android.intent.action.VIEW', { data, flags: 1 }]]);
  expect(shareAsync).not.toHaveBeenCalled();

  show.mockRejectedValue(new Error('No Activity found to handle Intent'));
  for (const address of [uri, 'file:///data/tandro', 'https://files.example/1.pdf'])
    await openFile(address);
  expect(jest.mocked(shareAsync).mock.calls).toEqual([[uri]]);
  expect(openURL.mock.calls).toEqual([['https://files.example/1.pdf']]);
});
