import { type ComponentRef, useEffect, useRef } from 'react';
import { Dimensions, type ScrollViewProps, StyleSheet, type View } from 'react-native';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { FormBusyContext } from './FormBusyContext';
import { KeyboardAwareScrollViewContext } from './KeyboardAwareScrollViewContext';

interface Request {
  element: View;
  onShown?: () => void;
}

interface Props extends ScrollViewProps {
  /** While the form inside is sent, nothing in it can be changed: it would close without it. */
  isBusy?: boolean;
}

const SCROLL_DELAY = 300;

const measureTop = ({ element }: Request) =>
  new Promise<number>((resolve) => element.measureInWindow((_x, top) => resolve(top)));

/** The scroll container of forms: the focused input stays above the keyboard, and a field can bring
 * itself into view. */
export function KeyboardAwareScrollViewProvider({
  children,
  contentContainerStyle,
  isBusy = false,
  ...rest
}: Props) {
  const scrollView = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const offset = useRef(0);
  const requests = useRef<Request[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollToFirst = async () => {
    const asked = requests.current.splice(0);
    const tops = await Promise.all(asked.map(measureTop));
    const top = Math.min(...tops);
    asked[tops.indexOf(top)]?.onShown?.();
    const middle = Dimensions.get('window').height / 2;
    scrollView.current?.scrollTo({ y: Math.max(0, offset.current + top - middle), animated: true });
  };

  const scrollIntoView = (element: View, onShown?: () => void) => {
    requests.current.push({ element, onShown });
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void scrollToFirst(), SCROLL_DELAY);
  };

  return (
    <KeyboardAwareScrollView
      ref={scrollView}
      // Leaves room for the message under the field.
      bottomOffset={32}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...rest}
      contentContainerStyle={[contentContainerStyle, isBusy && styles.busy]}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        rest.onScroll?.(event);
      }}
    >
      <KeyboardAwareScrollViewContext value={{ scrollIntoView }}>
        <FormBusyContext value={isBusy}>{children}</FormBusyContext>
      </KeyboardAwareScrollViewContext>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ busy: { pointerEvents: 'none' } });
