import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';

interface Props {
  /** No icon when empty. */
  icon?: string | null;
  iconColor: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What every banner is made of: an icon, then a content that wraps. */
export function BannerBase({ icon, iconColor, style, children }: Props) {
  return (
    <View style={[styles.row, style]}>
      {!!icon && <Icon name={icon} color={iconColor} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
