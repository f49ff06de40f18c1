import { Icon } from '../Icon';
import { theme } from '../theme';
import { ValueTile, type ValueTileProps } from './ValueTile';

/** A `SelectField` that leads to another screen. */
export const PickerField = (props: ValueTileProps) => (
  <ValueTile
    {...props}
    lines={1}
    veil={`${theme.colors.grey[100]}80`}
    endAdornment={
      !props.disabled && (
        <Icon name="material-community/chevron-right" color={theme.colors.grey[600]} />
      )
    }
  />
);
