import { type ComponentRef, useRef } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { FormBusyContext } from './FormBusyContext';
import { KeyboardAwareScrollViewContext } from './KeyboardAwareScrollViewContext';
import { StayingOpen } from './StayingOpen';
import { useScrollIntoView } from './useScrollIntoView';

interface Props extends ScrollViewProps {
  /** While the form inside is sent, nothing in it can be changed: it would close without it. */
  isBusy?: boolean;
}

/** The scroll container of forms: the focused input stays above the keyboard, and a field can bring
 * itself into view. */
export function KeyboardAwareScrollViewProvider({
  children,
  contentContainerStyle,
  isBusy = false,
  ...rest
}: Props) {
  const scrollView = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const { scrollIntoView, onScroll } = useScrollIntoView(scrollView);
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
        onScroll(event);
        rest.onScroll?.(event);
      }}
    >
      {isBusy && <StayingOpen />}
      <KeyboardAwareScrollViewContext value={{ scrollIntoView }}>
        <FormBusyContext value={isBusy}>{children}</FormBusyContext>
      </KeyboardAwareScrollViewContext>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ busy: { pointerEvents: 'none' } });
