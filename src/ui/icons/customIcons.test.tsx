/*
 * Draws icons by name through Icon and looks at what comes out: the size of the box and whether
 * there is a gradient.
 */
import { render, screen } from '@testing-library/react-native';
import { Icon } from '../Icon';

/**
 * The library's queries pass over elements hidden from screen readers unless told otherwise.
 */
const drawn = (name: string) =>
  screen.queryByTestId(`custom/${name}`, { includeHiddenElements: true })?.props;

// The first has no size of its own and gets 20 by 20; the second sets only its height.
it.each([
  ['check', 20, 20],
  ['must-have', 20, 24],
  ['tandro', 24, 24],
  ['announcement', 24, 24],
])('%s fills a box of %d by %d', (name, width, height) => {
  render(<Icon name={`custom/${name}`} />);
  expect(drawn(name)).toMatchObject({ bbWidth: width, bbHeight: height });
});

// A gradient takes both a mask and an icon that defines one. The last row passes false, but that
// icon sets masked itself.
it.each([
  ['event-repeat', true, true],
  ['event-repeat', false, false],
  ['check', true, false],
  ['heart-outlined', false, true],
])('%s with masked %s has a gradient: %s', (name, masked, gradient) => {
  render(<Icon name={`custom/${name}`} color="red" masked={masked} />);
  expect(JSON.stringify(screen.toJSON()).includes('RNSVGLinearGradient')).toBe(gradient);
});
