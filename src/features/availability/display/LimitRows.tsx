import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TileRow } from '@/ui/layout/TileRow';
import { type AvailabilityLimit, availabilityLimits } from '../availabilityLimits';

interface Props {
  renderLimit: (limit: AvailabilityLimit) => ReactNode;
}

/** All that somebody can say about how much to work, two tiles in a row. */
export const LimitRows = ({ renderLimit }: Props) => (
  <View style={styles.rows}>
    {[0, 2, 4, 6].map((first) => (
      <TileRow key={first}>
        {availabilityLimits.slice(first, first + 2).map((limit) => (
          <Fragment key={limit.name}>{renderLimit(limit)}</Fragment>
        ))}
      </TileRow>
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 10 } });
