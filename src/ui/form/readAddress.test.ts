import { readAddress } from './readAddress';

it.each([
  ['ana@mail.org ', 'ana@mail.org'],
  ['\u200bana@mail.org\ufeff', 'ana@mail.org'],
  ['Ana Lee <ana@mail.org>', 'ana@mail.org'],
  ['Ana Lee', 'Ana Lee'],
  ['514 555 ', '514 555 '],
  ['\u202d+1 (514) 555\u20110106\u202c', '+1 (514) 555-0106'],
])('takes %j as %j', (pasted, address) => {
  expect(readAddress(pasted)).toBe(address);
});
