/*
 * Gathers the requests of fields until none has come for 300 milliseconds, measures them together
 * and scrolls once, so that the top of the highest one comes to the middle of the window. The
 * scroll view must hand its scroll events to onScroll, as the target is reckoned from the last
 * offset heard.
 */
import { type RefObject, useEffect, useRef } from 'react';
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type View,
} from 'react-native';

interface Request {
  element: View;
  onShown?: () => void;
}

const SCROLL_DELAY = 300;

const measureTop = ({ element }: Request) =>
  new Promise<number>((resolve) => element.measureInWindow((_x, top) => resolve(top)));

/** Lets fields bring themselves into view: of those that ask at once, the topmost is shown. */
export function useScrollIntoView(scrollView: RefObject<Pick<ScrollView, 'scrollTo'> | null>) {
  const offset = useRef(0);
  const requests = useRef<Request[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollToFirst = async () => {
    // Empties the queue before the wait, so that a request that comes in while these are measured
    // belongs to the next round.
    const asked = requests.current.splice(0);
    const tops = await Promise.all(asked.map(measureTop));
    const top = Math.min(...tops);
    asked[tops.indexOf(top)]?.onShown?.();
    const middle = Dimensions.get('window').height / 2;
    // Measured tops count from the window, not from the content, so the offset is added: 200 + 700
    // - 400 = 500 in a window 800 high. Near the start the sum can be negative and is held at 0.
    scrollView.current?.scrollTo({ y: Math.max(0, offset.current + top - middle), animated: true });
  };
  return {
    scrollIntoView(element: View, onShown?: () => void) {
      requests.current.push({ element, onShown });
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void scrollToFirst(), SCROLL_DELAY);
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
}
