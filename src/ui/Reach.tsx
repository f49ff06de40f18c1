import { StyleSheet, View } from 'react-native';

/** How far around it a thumb still meets something small: its `hitSlop`. */
export const REACH = 13;

/** Stands inside of what has that `hitSlop`: browsers know none. */
export const Reach = () => <View style={styles.reach} />;

/** The same for words that stand alone, which have no `hitSlop`. */
export const reachAround = { paddingVertical: 14, marginVertical: -14 };

const styles = StyleSheet.create({
  reach: { position: 'absolute', top: -REACH, right: -REACH, bottom: -REACH, left: -REACH },
});
