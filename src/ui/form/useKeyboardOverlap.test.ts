/*
 * Feeds the hook keyboard events through React Native's emitter and reads the overlap that it
 * returns, once after the keyboard has opened and once after it has closed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, type View } from 'react-native';
import { useKeyboardOverlap } from './useKeyboardOverlap';

it.each([
  ['the part that it covers', 500, 300],
  ['nothing when it ends above', 900, 0],
])('takes %s of the element until it closes', (_, screenY, expected) => {
  // Answers at once with a top of 100 and a height of 700, so the lower edge lies at 800: a
  // keyboard from 500 covers 300, and one from 900 gives -100, held at 0.
  const measureInWindow = (done: (...frame: number[]) => void) => done(0, 100, 360, 700);
  const element = { current: { measureInWindow } as unknown as View };
  const { result } = renderHook(() => useKeyboardOverlap(element));
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY } }));
  expect(result.current).toBe(expected);
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(result.current).toBe(0);
});
