import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '../Heading';
import { theme } from '../theme';
import { Overlay } from './Overlay';
import { useSheetMotion } from './useSheetMotion';

interface Props {
  visible: boolean;
  title?: string;
  /** What screen readers call a sheet that draws its own title. */
  label?: string;
  /** The user closes the sheet: beside it, by dragging it down, with the back button or Escape. */
  onDismiss?: () => void;
  /** For a sheet around a `BottomSheetFlatList`, which scrolls by itself. */
  hasList?: boolean;
  children: ReactNode;
}

/**
 * A sheet from the bottom edge, as high as its content. Its owner shows and hides it; its children
 * are mounted anew each time it is shown.
 */
export function BottomSheet({
  visible,
  title,
  label = title,
  onDismiss,
  hasList = false,
  children,
}: Props) {
  return (
    <Overlay visible={visible} onDismiss={onDismiss} label={label}>
      <Panel title={title} onDismiss={onDismiss} hasList={hasList}>
        {children}
      </Panel>
    </Overlay>
  );
}

function Panel({ title, onDismiss, hasList, children }: Omit<Props, 'visible' | 'label'>) {
  const { top, bottom } = useSafeAreaInsets();
  const { translateY, onLayout, dragHandlers } = useSheetMotion(onDismiss);
  return (
    <View style={[styles.frame, { paddingTop: top + 24 }]}>
      <Animated.View
        onLayout={onLayout}
        style={[styles.panel, { paddingBottom: bottom + 16, transform: [{ translateY }] }]}
      >
        <View style={styles.head} {...dragHandlers}>
          <View style={styles.handle} />
          {!!title && (
            <Heading size={18} color={theme.colors.black} style={styles.title}>
              {title}
            </Heading>
          )}
        </View>
        {hasList ? (
          <View style={styles.body}>{children}</View>
        ) : (
          <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  panel: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 600,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.colors.white,
  },
  head: { minHeight: 28, paddingHorizontal: 20, userSelect: 'none' },
  handle: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginVertical: 12,
    borderRadius: 2,
    backgroundColor: theme.colors.grey[300],
  },
  title: { paddingBottom: 12 },
  body: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 20 },
});
