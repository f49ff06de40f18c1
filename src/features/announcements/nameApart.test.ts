import { nameApart } from './nameApart';

it('gives files of the same name names of their own', () => {
  const names = ['image.jpg', 'image.jpg', 'image (2).jpg', 'image.jpg', 'plan', 'plan', 'Reçu'];
  const files = names.map((name, i) => ({ type: '', name, uri: `file:///${i}` }));
  expect(nameApart(files).map(({ name }) => name)).toEqual([
    'image.jpg',
    'image (2).jpg',
    'image (2) (2).jpg',
    'image (3).jpg',
    'plan',
    'plan (2)',
    'Reçu',
  ]);
});
