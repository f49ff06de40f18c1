import { appendFile } from './appendFile';

it('gives a part the name and type that the system did not tell', () => {
  const append = jest.fn();
  const form = { append } as unknown as FormData;
  appendFile(form, 'file', { type: '', name: '', uri: 'file:///cache/7F3A.jpg' });
  expect(append).toHaveBeenCalledWith('file', {
    uri: 'file:///cache/7F3A.jpg',
    type: 'application/octet-stream',
    name: '7F3A.jpg',
  });
});
