import Sheet, { BottomSheetView, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, type Ref, use, useEffect, useReducer, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFieldInView } from '@/platform/useFieldInView';
import { theme } from '../theme';
import { Overlay } from './Overlay';
import { SheetHead } from './SheetHead';
import { SheetScrollView } from './sheetLists';
import { useIsCovered } from './useIsCovered';

export interface BottomSheetProps {
  visible: boolean;
  title?: string;
  /** What screen readers call a sheet that draws its own title. */
  label?: string;
  /**
   * The user wants to close the sheet: by a press beside it, by dragging it down, with the back button
   * or Escape. It comes back when its owner keeps it.
   */
  onDismiss?: () => void;
  /** For a sheet around a `BottomSheetFlatList` or `BottomSheetSectionList`, which scrolls by itself. */
  hasList?: boolean;
  children: ReactNode;
}

/**
 * A sheet from the bottom edge, as high as its content. Its owner shows and hides it; its children are
 * mounted anew each time it is shown.
 */
export function BottomSheet({
  visible,
  title,
  label = title,
  onDismiss,
  hasList,
  children,
}: BottomSheetProps) {
  const isCovered = useIsCovered(visible, 'sheet');
  const sheet = useRef<Sheet>(null);
  const [closings, countClosing] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (visible) sheet.current?.snapToIndex(0);
    else sheet.current?.close();
  }, [visible, closings]);

  const onClose = () => {
    onDismiss?.();
    countClosing();
  };
  return (
    <Overlay visible={visible} isCovered={isCovered} onDismiss={onDismiss} label={label}>
      <Title value={title}>
        <Panel sheet={sheet} onClose={onClose} canClose={!!onDismiss} hasList={hasList}>
          {children}
        </Panel>
      </Title>
    </Overlay>
  );
}

interface PanelProps extends Pick<BottomSheetProps, 'hasList' | 'children'> {
  sheet: Ref<Sheet>;
  canClose: boolean;
  onClose: () => void;
}

function Panel({ sheet, canClose, onClose, hasList, children }: PanelProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.frame}>
      <Sheet
        ref={sheet}
        topInset={top + 24}
        enablePanDownToClose={canClose}
        enableOverDrag={false}
        onClose={onClose}
        handleComponent={Head}
        style={styles.panel}
        // Both are read out as a slider.
        accessible={false}
        backgroundComponent={null}
      >
        <BottomSheetView>
          <Body>{hasList ? children : <Scroller>{children}</Scroller>}</Body>
        </BottomSheetView>
      </Sheet>
    </View>
  );
}

const Scroller = ({ children }: { children: ReactNode }) => (
  <SheetScrollView
    {...useFieldInView()}
    style={styles.scroller}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </SheetScrollView>
);

/** What scrolls in it gives way where there is not room for all. */
function Body({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const { animatedLayoutState } = useBottomSheetInternal();
  const room = useAnimatedStyle(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.get();
    // A sheet as high as its container would stay where it was when the keyboard opens.
    return containerHeight > 0 ? { maxHeight: containerHeight - handleHeight - 1 } : {};
  });
  return (
    <Animated.View style={[styles.body, { paddingBottom: bottom + 16 }, room]}>
      {children}
    </Animated.View>
  );
}

/** The sheet takes a component for its head, which must stay the same one. */
const Title = createContext<string | undefined>(undefined);
const Head = () => <SheetHead title={use(Title)} />;

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    pointerEvents: 'box-none',
  },
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.colors.white,
  },
  body: { paddingHorizontal: 20 },
  scroller: { flexGrow: 0, flexShrink: 1 },
});
