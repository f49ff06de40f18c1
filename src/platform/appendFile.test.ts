import { appendFile } from './appendFile';

const { default: PhoneFormData } = jest.requireActual('react-native/Libraries/Network/FormData');

it.each([
  [{ type: '', name: '', uri: 'file:///cache/7F3A.JPG' }, '7F3A.JPG', 'image/jpeg'],
  [
    { type: '', name: 'receipt', uri: 'content://files/1.pdf' },
    'receipt',
    'application/octet-stream',
  ],
  [{ type: 'image/heif', name: 'a.jpg', uri: 'file:///a.jpg' }, 'a.jpg', 'image/heif'],
  [
    { type: 'application/pdf', name: 'Reçu "café" 1/2.pdf', uri: 'file:///1.pdf' },
    'Reçu _café_ 1_2.pdf',
    'application/pdf',
  ],
])('sends %j with a name that people can read, and a type', (picked, name, type) => {
  const form = new PhoneFormData();
  appendFile(form, 'file', picked);
  expect(form.getParts()).toMatchObject([
    {
      uri: picked.uri,
      headers: {
        'content-disposition': `form-data; name="file"; filename="${name}"`,
        'content-type': type,
      },
    },
  ]);
});
