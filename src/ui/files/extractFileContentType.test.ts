import { extractFileContentType } from './extractFileContentType';

it.each([
  ['IMG_1.PNG', 'image/jpg'],
  ['photo.jpeg', 'image/jpg'],
  ['clip.mov', 'video/mp4'],
  ['scan.png.pdf', 'text/plain'],
  ['png', 'text/plain'],
])('%s is sent as %s', (name, type) => expect(extractFileContentType(name)).toBe(type));
