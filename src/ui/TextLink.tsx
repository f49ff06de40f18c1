import type { ComponentProps } from 'react';
import { pressByKey } from '@/platform/pressByKey';
import { Text } from './Text';
import { theme } from './theme';

interface Props extends ComponentProps<typeof Text> {
  onPress: () => void;
}

/** Words inside a text that lead somewhere. */
export const TextLink = ({ onPress, disabled, ...text }: Props) => (
  <Text
    weight="bold"
    color={theme.colors.primary[500]}
    {...text}
    role="link"
    aria-disabled={disabled}
    onPress={disabled ? undefined : onPress}
    {...pressByKey('Enter', disabled ? undefined : onPress)}
  />
);
