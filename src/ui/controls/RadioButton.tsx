import { theme } from '../theme';
import { Choice, type IconPress } from './Choice';

type Props = IconPress & {
  status: 'checked' | 'unchecked';
  color?: string;
  uncheckedColor?: string;
  disabled?: boolean;
};

export const RadioButton = ({ uncheckedColor = theme.colors.grey[400], ...rest }: Props) => (
  <Choice kind="radio" uncheckedColor={uncheckedColor} {...rest} />
);
