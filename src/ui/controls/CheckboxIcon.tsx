import { type CheckboxStatus, Choice, type IconPress } from './Choice';

type Props = IconPress & {
  status: CheckboxStatus;
  /** While checked. */
  color?: string;
  disabled?: boolean;
};

export const CheckboxIcon = (props: Props) => <Choice kind="checkbox" {...props} />;
