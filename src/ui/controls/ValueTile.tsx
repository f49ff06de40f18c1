import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { RowArrow } from '../RowArrow';
import { Text } from '../Text';
import { theme } from '../theme';
import { Tile } from './Tile';

type TileProps = ComponentProps<typeof Tile>;

export interface ValueTileProps extends Pick<TileProps, 'title' | 'onPress' | 'endAdornment'> {
  label?: string;
  /** Stands in grey while there is no label. Without one the tile asks to select. */
  placeholder?: string;
  disabled?: boolean;
  /** The lines that the title may take, and the value; any number when absent. */
  lines?: number;
  /** Says that it opens a list, or leads on to another screen. */
  arrow?: 'down' | 'right';
}

const arrows = {
  down: 'material-community/chevron-down',
  right: 'material-community/chevron-right',
};

/** A tile that shows a value and opens what changes it. */
export function ValueTile({
  label,
  placeholder,
  disabled = false,
  arrow,
  endAdornment,
  ...tile
}: ValueTileProps) {
  const { t } = useTranslation();
  return (
    <Tile
      {...tile}
      disabled={disabled}
      endAdornment={arrow && !disabled ? <RowArrow icon={arrows[arrow]} /> : endAdornment}
    >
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
