/*
 * Text in medium grey letters, which the caller's own props override.
 */
import type { ComponentProps } from 'react';
import { Text } from '../Text';
import { theme } from '../theme';

export const FormLabel = (props: ComponentProps<typeof Text>) => (
  <Text weight="medium" color={theme.colors.grey[700]} {...props} />
);
