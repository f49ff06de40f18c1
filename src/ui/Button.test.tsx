/*
 * Draws the button and reads back its flattened styles, so the cases hold however the styles are
 * split up. The table covers fill, opacity and label colour; the last test follows one mounted
 * button from idle to loading.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Button } from './Button';
import { theme } from './theme';

const { colors } = theme;

it.each([
  [{}, colors.grey[600], 1, colors.black],
  [{ color: 'primary', disabled: true }, expect.any(String), 1, colors.grey[600]],
  [{ variant: 'outlined', disabled: true }, 'none', 0.7, colors.grey[800]],
  [{ color: 'tonal' }, colors.grey[200], 1, colors.grey[800]],
  [{ variant: 'text', color: 'success' }, 'none', 1, colors.success[700]],
  [{ style: { backgroundColor: 'red' } }, 'red', 1, colors.black],
] as const)('%o: background %s, opacity %d, label %s', (props, background, opacity, color) => {
  render(<Button {...props}>Save</Button>);
  const look = StyleSheet.flatten(screen.getByRole('button').props.style);
  // A style that is not set counts as 'none' here and as 1 below. toEqual is needed, since toBe
  // would not honour expect.any(String).
  expect(look.backgroundColor ?? 'none').toEqual(background);
  expect(look.opacity ?? 1).toBe(opacity);
  expect(StyleSheet.flatten(screen.getByText('Save').props.style).color).toBe(color);
});

it('takes presses unless disabled or busy', () => {
  const onPress = jest.fn();
  render(<Button onPress={onPress}>Save</Button>);
  fireEvent.press(screen.getByRole('button'));
  screen.rerender(
    <Button onPress={onPress} loading>
      Save
    </Button>,
  );
  expect(screen.getByRole('button')).toBeBusy();
  fireEvent.press(screen.getByRole('button'));
  // The one call is from before loading; the press on the busy button adds none.
  expect(onPress).toHaveBeenCalledTimes(1);
});
