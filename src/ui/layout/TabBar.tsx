/*
 * Draws a row of tabs that scrolls sideways and marks the current one with a colour and a line
 * below. It keeps no state: a press only reports the name, and the mark moves once the caller
 * passes that name back as `current`. Names serve as keys, so they must be unique.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CountBadge } from '../display/CountBadge';
import { countText } from '../display/countText';
import { PressableRow } from '../PressableRow';
import { Text } from '../Text';
import { theme, topTabsStyle } from '../theme';

interface Props<Name extends string> {
  /** A count stands over the corner of its title. */
  tabs: readonly { name: Name; title: string; count?: number }[];
  current: Name;
  onPress: (name: Name) => void;
}

/** Tabs over a part of a screen, each as wide as its title needs. */
export const TabBar = <Name extends string>({ tabs, current, onPress }: Props<Name>) => (
  <ScrollView
    role="tablist"
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={[styles.bar, topTabsStyle.tabBarStyle]}
    contentContainerStyle={styles.tabs}
  >
    {tabs.map(({ name, title, count = 0 }) => {
      const isCurrent = name === current;
      const color = isCurrent
        ? topTabsStyle.tabBarActiveTintColor
        : topTabsStyle.tabBarInactiveTintColor;
      // The label replaces what a screen reader would gather from the content, so the count is
      // added to it. A count of 0 leaves the title alone.
      return (
        <PressableRow
          key={name}
          role="tab"
          aria-selected={isCurrent}
          aria-label={count ? `${title}, ${countText(count)}` : title}
          onPress={() => onPress(name)}
          style={styles.tab}
        >
          <View style={styles.title}>
            <Text weight="medium" color={color} style={topTabsStyle.tabBarLabelStyle}>
              {title}
            </Text>
            <CountBadge color={theme.colors.secondary[400]} count={count} style={styles.count} />
          </View>
          {isCurrent && <View style={[styles.indicator, topTabsStyle.tabBarIndicatorStyle]} />}
        </PressableRow>
      );
    })}
  </ScrollView>
);

/**
 * The bar must not grow, or the scroll view would take free height from the page below. Its
 * content does grow, so tabs that are narrower than the screen share the space left over. The
 * indicator is positioned absolutely and so does not move the title when it appears.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, ...theme.shadows.card },
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: 10,
  },
  title: { minHeight: 48, justifyContent: 'center' },
  /** Above the letters. */
  count: { top: 3 },
  indicator: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 2 },
});
