import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormBusyContext } from '../form/FormBusyContext';
import { Overlay } from './Overlay';
import { TypedContext } from './TypedContext';
import { useIsCovered } from './useIsCovered';
import { useIsHeld } from './useIsHeld';
import { useKeepTyped } from './useKeepTyped';

interface Props {
  isVisible: boolean;
  /** A form leaves the sheet in sight that it asks a value for. */
  kind?: 'dialog' | 'form';
  /**
   * Also the back button and Escape; not once something was typed, so a dialog with a text field needs a
   * button that closes it.
   */
  onBackdropPress?: () => void;
  /** What was confirmed in it is being sent: nothing in it can be typed, and it stays for the answer. */
  isBusy?: boolean;
  /** What screen readers call it. */
  label?: string;
  /** The id of the text that screen readers read out after the label. */
  describedBy?: string;
  children: ReactNode;
}

/**
 * A centred card above everything else, also above another card or a sheet, which are not seen meanwhile.
 * Its children are mounted anew each time it is shown.
 */
export function AppModal({
  isVisible,
  kind = 'dialog',
  onBackdropPress,
  isBusy = false,
  label,
  describedBy,
  children,
}: Props) {
  const { dismiss, reportTyped } = useKeepTyped(
    isVisible,
    useIsHeld(isBusy) ? undefined : onBackdropPress,
  );
  const isCovered = useIsCovered(isVisible, kind);
  return (
    <Overlay
      visible={isVisible}
      isCovered={isCovered}
      onDismiss={dismiss}
      label={label}
      describedBy={describedBy}
    >
      <TypedContext value={reportTyped}>
        {/* What a form asks while it is sent has to be answered. */}
        <FormBusyContext value={isBusy}>
          <Frame>{children}</Frame>
        </FormBusyContext>
      </TypedContext>
    </Overlay>
  );
}

function Frame({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.frame, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
  column: {
    flex: 1,
    width: '100%',
    maxWidth: 440,
    paddingHorizontal: 20,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
