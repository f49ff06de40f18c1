import { SelectField } from './SelectField';
import type { ValueTileProps } from './ValueTile';

/** A `SelectField` that leads to another screen. */
export const PickerField = (props: ValueTileProps) => (
  <SelectField {...props} arrow="material-community/chevron-right" />
);
