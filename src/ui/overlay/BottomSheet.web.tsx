import {
  type CSSProperties,
  type PointerEvent,
  type RefObject,
  useLayoutEffect,
  useReducer,
  useRef,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { theme } from '../theme';
import type { BottomSheetProps } from './BottomSheet';
import { Overlay } from './Overlay';
import { SheetHead } from './SheetHead';
import { useIsCovered } from './useIsCovered';

/** The phone's sheet in small: it can be dragged by its head only. */
export function BottomSheet({
  visible,
  title,
  label = title,
  onDismiss,
  ...content
}: BottomSheetProps) {
  const isCovered = useIsCovered(visible, 'sheet');
  const panel = useRef<HTMLDivElement>(null);
  const [drags, countDrag] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    slide(panel.current, visible ? '0' : '100%');
  }, [visible, drags]);

  const onDragged = (away: boolean) => {
    if (away) onDismiss?.();
    // Then it comes back, unless its owner has hidden it.
    countDrag();
  };
  return (
    <Overlay visible={visible} isCovered={isCovered} onDismiss={onDismiss} label={label}>
      <Panel {...content} panel={panel} title={title} onDragged={onDragged} />
    </Overlay>
  );
}

interface PanelProps extends Pick<BottomSheetProps, 'title' | 'hasList' | 'children'> {
  panel: RefObject<HTMLDivElement | null>;
  onDragged: (away: boolean) => void;
}

function Panel({ panel, title, hasList, onDragged, children }: PanelProps) {
  const { top, bottom } = useSafeAreaInsets();
  const grip = useRef<{ y: number; time: number }>(undefined);
  useLayoutEffect(() => {
    place(panel.current, '100%');
    slide(panel.current, '0');
  }, [panel]);

  const grab = ({ currentTarget, pointerId, clientY, timeStamp }: PointerEvent) => {
    currentTarget.setPointerCapture(pointerId);
    grip.current = { y: clientY, time: timeStamp };
  };
  const drag = ({ clientY }: PointerEvent) => {
    if (grip.current) place(panel.current, `${Math.max(0, clientY - grip.current.y)}px`);
  };
  const letGo = ({ clientY, timeStamp, type }: PointerEvent) => {
    if (!grip.current || !panel.current) return;
    const way = clientY - grip.current.y;
    const speed = way / (timeStamp - grip.current.time);
    grip.current = undefined;
    onDragged(type === 'pointerup' && (way > panel.current.clientHeight / 3 || speed > 0.5));
  };
  return (
    <View style={[styles.frame, { paddingTop: top + 24 }]}>
      <div ref={panel} style={{ ...panelStyle, paddingBottom: bottom + 16 }}>
        <div
          style={gripStyle}
          onPointerDown={grab}
          onPointerMove={drag}
          onPointerUp={letGo}
          onPointerCancel={letGo}
        >
          <SheetHead title={title} />
        </div>
        {hasList ? (
          <View style={styles.body}>{children}</View>
        ) : (
          <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        )}
      </div>
    </View>
  );
}

function place(panel: HTMLElement | null, y: string) {
  if (panel) panel.style.translate = `0 ${y}`;
}

/** Moves a panel from where it is. */
function slide(panel: HTMLElement | null, y: string) {
  const from = panel?.style.translate || '0 0';
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  place(panel, y);
  panel?.animate(
    { translate: [from, `0 ${y}`] },
    { duration: isStill ? 0 : 220, easing: 'ease-out' },
  );
}

const panelStyle: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  boxSizing: 'border-box',
  flexShrink: 1,
  minHeight: 0,
  width: '100%',
  maxWidth: 600,
  borderRadius: '16px 16px 0 0',
  backgroundColor: theme.colors.white,
  pointerEvents: 'auto',
};

const gripStyle: CSSProperties = { touchAction: 'none', flexShrink: 0 };

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  body: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 20 },
});
