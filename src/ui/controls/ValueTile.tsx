import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '../Text';
import { theme } from '../theme';
import { Tile } from './Tile';

type TileProps = ComponentProps<typeof Tile>;

export interface ValueTileProps extends Pick<TileProps, 'title' | 'onPress' | 'containerStyle'> {
  label?: string;
  /** Stands in grey while there is no label. Without one the tile asks to select. */
  placeholder?: string;
  disabled?: boolean;
}

/** `lines` holds for the value, too. */
type Props = ValueTileProps & Pick<TileProps, 'lines' | 'endAdornment' | 'veil'>;

/** A tile that shows a value and opens what changes it. */
export function ValueTile({ label, placeholder, disabled = false, ...tile }: Props) {
  const { t } = useTranslation();
  return (
    <Tile {...tile} disabled={disabled}>
      <Text
        weight={label ? 'bold' : 'regular'}
        color={label ? undefined : theme.colors.grey[700]}
        numberOfLines={tile.lines}
      >
        {label || (placeholder ?? (!disabled && t('select')))}
      </Text>
    </Tile>
  );
}
