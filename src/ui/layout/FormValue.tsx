import type { ComponentProps, ComponentType } from 'react';
import { Text } from '../Text';

interface Props extends ComponentProps<typeof Text> {
  /** What draws the value in place of a plain text. */
  as?: ComponentType<ComponentProps<typeof Text>>;
}

export const FormValue = ({ as: Value = Text, ...rest }: Props) => (
  <Value weight="medium" {...rest} />
);
