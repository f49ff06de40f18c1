import { Choice, type IconPress } from './Choice';

type Props = IconPress & {
  status: 'checked' | 'unchecked';
  color?: string;
  disabled?: boolean;
};

export const RadioButton = (props: Props) => <Choice kind="radio" {...props} />;
