import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { Icon } from '../Icon';
import { FileThumbnail } from './FileThumbnail';

// It asks for the phone's own player.
jest.mock('expo-video', () => ({}));

it('takes the new address of a file only once the one that it shows is refused', () => {
  render(<FileThumbnail uri="https://files/a.png?signed=1" />);
  screen.rerender(<FileThumbnail uri="https://files/a.png?signed=2" />);
  const shown = () => screen.UNSAFE_getByType(Image);
  expect(shown().props.source).toEqual({ uri: 'https://files/a.png?signed=1' });
  fireEvent(shown(), 'error');
  expect(shown().props.source).toEqual({ uri: 'https://files/a.png?signed=2' });
});

it('shows what kind of file it is once there is no picture of it', () => {
  render(<FileThumbnail uri="https://files/a.pdf" icon="material-community/note-text-outline" />);
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(screen.UNSAFE_queryByType(Image)).toBeNull();
  expect(screen.UNSAFE_getByType(Icon)).toBeTruthy();
});
