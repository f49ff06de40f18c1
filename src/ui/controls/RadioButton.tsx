import { theme } from '../theme';
import { Choice } from './Choice';

interface Props {
  status: 'checked' | 'unchecked';
  color?: string;
  uncheckedColor?: string;
  disabled?: boolean;
  /** Left out in a row that is pressed as a whole. */
  onPress?: () => void;
  /** What it stands for, for screen readers. */
  label?: string;
}

export const RadioButton = ({ uncheckedColor = theme.colors.grey[400], ...rest }: Props) => (
  <Choice kind="radio" uncheckedColor={uncheckedColor} {...rest} />
);
