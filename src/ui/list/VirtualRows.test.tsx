import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Text } from '../Text';
import { VirtualRows } from './VirtualRows';

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

it.each([
  ['follows the last row, which a rising keyboard would cover', 1400, 1],
  ['stays with older rows while a keyboard rises', 900, 0],
])('%s', (_, y, times) => {
  render(
    <VirtualRows
      fromEnd
      data={['Hello', 'Bye']}
      keyOf={(row) => row}
      renderRow={(row) => <Text>{row}</Text>}
    />,
  );
  const view = screen.UNSAFE_getByType(ScrollView);
  const scrollToEnd = jest.mocked(view.instance.scrollToEnd).mockClear();
  fireEvent.scroll(view, {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { height: 2000 },
      layoutMeasurement: { height: 600 },
    },
  });
  fireEvent(view, 'layout', { nativeEvent: { layout: { height: 350 } } });
  expect(scrollToEnd).toHaveBeenCalledTimes(times);
});
