import { Icon } from '../Icon';
import { theme } from '../theme';
import { ValueTile, type ValueTileProps } from './ValueTile';

interface Props extends ValueTileProps {
  /** The lines that a long value may take. */
  lines?: number;
}

export const SelectField = ({ lines = 1, ...props }: Props) => (
  <ValueTile
    {...props}
    lines={lines}
    veil={`${theme.colors.grey[100]}80`}
    endAdornment={
      !props.disabled && (
        <Icon name="material-community/chevron-down" color={theme.colors.grey[600]} />
      )
    }
  />
);
