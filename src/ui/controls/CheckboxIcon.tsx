import { type CheckboxStatus, Choice } from './Choice';

interface Props {
  status: CheckboxStatus;
  /** While checked. */
  color?: string;
  uncheckedColor?: string;
  disabled?: boolean;
  /** Left out in a row that is pressed as a whole. */
  onPress?: () => void;
  /** What it stands for, for screen readers. */
  label?: string;
}

export const CheckboxIcon = (props: Props) => <Choice kind="checkbox" {...props} />;
