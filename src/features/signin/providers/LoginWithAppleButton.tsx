/*
 * Gives ProviderButton the Apple mark, set after the spread so that props cannot replace it.
 */
import { Icon } from '@/ui/Icon';
import { ProviderButton, type ProviderButtonProps } from './ProviderButton';

export const LoginWithAppleButton = (props: ProviderButtonProps) => (
  <ProviderButton
    {...props}
    mark={<Icon name="material-community/apple" size={24} color="black" />}
  />
);
