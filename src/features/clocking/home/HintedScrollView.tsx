import { type ReactNode, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { onScrollSettled } from '@/platform/onScrollSettled';
import { BounceAnimation } from '@/ui/display/BounceAnimation';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';

const { grey } = theme.colors;

const PADDING = 16;

/** Whoever has come so close to the end has seen it. */
const REST = 100;

/** Tells that there is more below, until somebody has been there. */
export function HintedScrollView({ children }: { children: ReactNode }) {
  const [contentHeight, setContentHeight] = useState(0);
  const [viewportHeight, setViewportHeight] = useState(0);
  const [isAtEnd, setIsAtEnd] = useState(false);
  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    setIsAtEnd(layoutMeasurement.height + contentOffset.y >= contentSize.height - REST);
  };
  return (
    <View style={styles.frame}>
      <ScrollView
        {...onScrollSettled(settle)}
        onScrollEndDrag={settle}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        onLayout={({ nativeEvent }) => setViewportHeight(nativeEvent.layout.height)}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {contentHeight > viewportHeight + PADDING && (
        // Its room stays: whoever has scrolled to the end may be pressing something there.
        <View style={[styles.hint, isAtEnd && styles.over]}>
          <BounceAnimation enabled={!isAtEnd} loop delay={1000}>
            <Icon name="material-community/gesture-swipe-down" size={24} color={grey[700]} />
          </BounceAnimation>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1, gap: 24, padding: PADDING },
  // Below what scrolls, where it covers nothing.
  hint: { alignItems: 'center', paddingTop: 4, pointerEvents: 'none' },
  over: { opacity: 0 },
});
