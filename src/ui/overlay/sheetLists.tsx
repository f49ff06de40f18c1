import {
  createBottomSheetScrollableComponent,
  SCROLLABLE_TYPE,
  type ScrollEventsHandlersHookType,
  useScrollEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import type { ComponentType } from 'react';
import { FlatList, ScrollView, SectionList } from 'react-native';
import Animated from 'react-native-reanimated';

type Start = { initialContentOffsetY?: number; shouldLockInitialPosition?: boolean };

/** Until a sheet is open it holds its list at the top; here, where the list was at first. */
const useScrollHandlers: ScrollEventsHandlersHookType = (list, offset) => {
  const { handleOnScroll, ...handlers } = useScrollEventsHandlersDefault(list, offset);
  return {
    ...handlers,
    handleOnScroll: (event, context: Start) => {
      'worklet';
      if (context.initialContentOffsetY === undefined) {
        context.initialContentOffsetY = event.contentOffset.y;
        context.shouldLockInitialPosition = true;
      }
      handleOnScroll?.(event, context as never);
    },
  };
};

/** Something by whose content a sheet can be dragged, and which leaves the sheet its height. */
function inSheet<List extends typeof FlatList | typeof ScrollView | typeof SectionList>(
  type: SCROLLABLE_TYPE,
  List: List,
): List {
  const AnimatedList = Animated.createAnimatedComponent(List as ComponentType<object>);
  const SheetList = createBottomSheetScrollableComponent<unknown, object>(
    type,
    // With its size, the sheet would become as high as all that it scrolls.
    ({ onContentSizeChange: _size, ...list }: { onContentSizeChange: unknown }) => (
      <AnimatedList {...list} />
    ),
  );
  const handlers = { scrollEventsHandlersHook: useScrollHandlers };
  return ((props: object) => <SheetList {...props} {...handlers} />) as unknown as List;
}

export const SheetFlatList = inSheet(SCROLLABLE_TYPE.FLATLIST, FlatList);
export const SheetSectionList = inSheet(SCROLLABLE_TYPE.SECTIONLIST, SectionList);
export const SheetScrollView = inSheet(SCROLLABLE_TYPE.SCROLLVIEW, ScrollView);
