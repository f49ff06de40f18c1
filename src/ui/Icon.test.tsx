/*
 * Checks how Icon reads a name, what it does with unknown ones and which size and colour win, then
 * the three forms that renderIcon takes. Icons are found by test ID, which is their full name.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { Icon, renderIcon } from './Icon';
import { theme } from './theme';

/**
 * Glyphs are aria-hidden, so queries skip them unless told otherwise.
 */
const styleOf = (name: string) =>
  StyleSheet.flatten(screen.getByTestId(name, { includeHiddenElements: true }).props.style);

// Only the first two parts of the name count; a third is dropped.
it('draws a glyph of the named set', () => {
  render(<Icon name="material/close/ignored" />);
  expect(styleOf('material/close/ignored')).toMatchObject({
    fontFamily: 'MaterialIcons-Regular',
    fontSize: 20,
    color: theme.colors.grey[500],
  });
  expect(screen.getByText('\uE5CD', { includeHiddenElements: true })).toBeTruthy();
});

// "close" has no set and "other" is unknown. "toString" is inherited by every plain object, so a
// lookup without the own-property check would find it.
it.each(['close', 'other/close', 'custom/toString', 'custom/none'])(
  'draws nothing for "%s"',
  (name) => {
    render(<Icon name={name} />);
    expect(screen.toJSON()).toBeNull();
  },
);

it('lets the style win over size and colour', () => {
  render(
    <Icon
      name="material/close"
      size={12}
      color="red"
      style={[{ fontSize: 30 }, { color: 'blue' }]}
    />,
  );
  expect(styleOf('material/close')).toMatchObject({
    fontSize: 30,
    color: 'blue',
  });
});

it('draws a name, an element or a function alike', () => {
  const style = { fontSize: 14, color: 'red' };
  render(
    <>
      {renderIcon('material/close', style)}
      {renderIcon(<View testID="ready" />, style)}
      {renderIcon(
        (props) => (
          <View testID="drawn" style={StyleSheet.flatten(props.style)} />
        ),
        style,
      )}
      {renderIcon(undefined)}
    </>,
  );
  expect(styleOf('material/close')).toMatchObject(style);
  // A ready element is cloned as it is: the style passed beside it is not applied.
  expect(styleOf('ready')).toBeUndefined();
  expect(styleOf('drawn')).toEqual(style);
});
