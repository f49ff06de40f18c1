import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ValueTile } from '@/ui/controls/ValueTile';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';

const { grey, secondary } = theme.colors;

interface Props {
  icon: string;
  /** What it was, or was planned to be. */
  title: string;
  label: string;
  /** The tile that sets what it becomes; without it nothing can be set. */
  children?: ReactNode;
}

export function ComparisonRow({ icon, title, label, children }: Props) {
  const isLarge = useLargeText();
  return (
    <View style={styles.row}>
      <Icon name={icon} size={20} color={grey[500]} />
      <View style={[styles.tiles, isLarge && styles.stacked]}>
        <View style={[styles.tile, isLarge && styles.whole]}>
          <ValueTile disabled title={title} label={label} />
        </View>
        {children && (
          <>
            <Icon
              name={isLarge ? 'material-community/arrow-down' : 'material-community/arrow-right'}
              size={20}
              color={secondary[400]}
            />
            <View style={[styles.tile, isLarge && styles.whole]}>{children}</View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tiles: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  stacked: { flexDirection: 'column', gap: 2 },
  tile: { flex: 1, alignSelf: 'stretch' },
  whole: { flex: undefined },
});
