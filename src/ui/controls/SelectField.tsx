import { Icon } from '../Icon';
import { theme } from '../theme';
import { ValueTile, type ValueTileProps } from './ValueTile';

interface Props extends ValueTileProps {
  /** The lines that a long value may take. */
  lines?: number;
  arrow?: string;
}

export const SelectField = ({
  lines = 1,
  arrow = 'material-community/chevron-down',
  ...props
}: Props) => (
  <ValueTile
    {...props}
    lines={lines}
    endAdornment={!props.disabled && <Icon name={arrow} color={theme.colors.grey[600]} />}
  />
);
