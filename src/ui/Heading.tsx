import type { ComponentProps } from 'react';
import { Text } from './Text';

/** The title of a screen, a dialog or a sheet. */
export const Heading = (props: ComponentProps<typeof Text>) => (
  <Text role="heading" font="poppins" weight="bold" {...props} />
);
