/*
 * Gives ProviderButton the Microsoft logo and sets fades, so that a disabled button looks it.
 */
import { Path, Svg } from '@/platform/svg';
import { ProviderButton, type ProviderButtonProps } from './ProviderButton';

/**
 * Squares of 10.5 with a gap of 1: from 1 to 11.5, then from 12.5 to 23.
 */
const MicrosoftLogo = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path fill="#F35325" d="M1 1h10.5v10.5H1z" />
    <Path fill="#81BC06" d="M12.5 1H23v10.5H12.5z" />
    <Path fill="#05A6F0" d="M1 12.5h10.5V23H1z" />
    <Path fill="#FFBA08" d="M12.5 12.5H23V23H12.5z" />
  </Svg>
);

export const LoginWithMicrosoftButton = (props: ProviderButtonProps) => (
  <ProviderButton {...props} fades mark={<MicrosoftLogo />} />
);
