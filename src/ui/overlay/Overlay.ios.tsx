import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, type View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { Frozen } from './Frozen';
import type { OverlayProps } from './Overlay';
import { OverlayContent } from './OverlayContent';

/** iOS shows only one `Modal` of a screen at a time, so overlays lie in the window itself. */
export function Overlay({ visible, isCovered, onDismiss, children }: OverlayProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [mounted, setMounted] = useState(visible);
  const content = useRef<View>(null);
  if (visible && !mounted) setMounted(true);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: 200,
      useNativeDriver: true,
    });
    fade.start(({ finished }) => {
      if (!finished) return;
      if (!visible) setMounted(false);
      else if (content.current) AccessibilityInfo.sendAccessibilityEvent(content.current, 'focus');
    });
    return () => fade.stop();
  }, [visible, opacity]);

  if (!mounted) return null;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
      <Animated.View
        ref={content}
        onAccessibilityEscape={onDismiss}
        // While it fades, the second press of a double one must not reach what lies behind.
        pointerEvents={visible ? 'auto' : 'box-only'}
        style={[styles.window, { opacity }, isCovered && styles.covered]}
      >
        <Frozen when={!visible}>
          <OverlayContent onDismiss={onDismiss}>{children}</OverlayContent>
        </Frozen>
      </Animated.View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({
  covered: { opacity: 0 },
  window: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
