import { appendFile } from './appendFile';

it.each([
  [{ type: '', name: '', uri: 'file:///cache/7F3A.JPG' }, '7F3A.JPG', 'image/jpeg'],
  [
    { type: '', name: 'receipt', uri: 'content://files/1.pdf' },
    'receipt',
    'application/octet-stream',
  ],
  [{ type: 'image/heif', name: 'a.jpg', uri: 'file:///a.jpg' }, 'a.jpg', 'image/heif'],
])('sends %j with the name and type that the system did not tell', (picked, name, type) => {
  const append = jest.fn();
  appendFile({ append } as unknown as FormData, 'file', picked);
  expect(append).toHaveBeenCalledWith('file', { uri: picked.uri, type, name });
});
