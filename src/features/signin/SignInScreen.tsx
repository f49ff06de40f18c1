import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '@/ui/Screen';
import { SignInHeading } from './SignInHeading';

interface Props extends ComponentProps<typeof SignInHeading> {
  children: ReactNode;
  /** Stands above the heading. */
  logo?: ReactNode;
}

/** The frame of the screens around the login: a heading, then what there is to fill in. */
export const SignInScreen = ({ children, logo, ...heading }: Props) => (
  <Screen scroll style={styles.screen}>
    {logo}
    <SignInHeading {...heading} />
    {children}
  </Screen>
);

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', gap: 24, padding: 24 },
});
