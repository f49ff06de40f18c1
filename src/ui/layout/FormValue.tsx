/*
 * Text of medium weight unless the caller's props say otherwise.
 */
import type { ComponentProps } from 'react';
import { Text } from '../Text';

export const FormValue = (props: ComponentProps<typeof Text>) => (
  <Text weight="medium" {...props} />
);
