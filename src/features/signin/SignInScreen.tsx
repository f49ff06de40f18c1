import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BrandLogo } from '@/ui/BrandLogo';
import { Screen } from '@/ui/Screen';
import { SignInHeading } from './SignInHeading';

interface Props extends ComponentProps<typeof SignInHeading> {
  children: ReactNode;
  /** Puts the app's logo above the heading. */
  hasLogo?: boolean;
}

/** The frame of the screens around the login: a heading, then what there is to fill in. */
export const SignInScreen = ({ children, hasLogo, ...heading }: Props) => (
  <Screen scroll style={styles.screen}>
    {hasLogo && <BrandLogo height={40} />}
    <SignInHeading {...heading} />
    {children}
  </Screen>
);

const styles = StyleSheet.create({
  screen: { gap: 24, padding: 24 },
});
