/*
 * Stacks the sign-ins in a column: Google in any case, Apple only if signInWithApple is there,
 * then the children and last applePage. What useProviderSignIn returned comes in as a prop, so no
 * state is held here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoginWithAppleButton } from './LoginWithAppleButton';
import { LoginWithGoogleButton } from './LoginWithGoogleButton';
import type { useProviderSignIn } from './useProviderSignIn';

interface Props {
  providers: ReturnType<typeof useProviderSignIn>;
  /**
   * Reaches the Google and Apple buttons only; the children have to be disabled by whoever passes
   * them.
   */
  disabled: boolean;
  googleText: string;
  appleText: string;
  /** Further ways in, below these. */
  children?: ReactNode;
}

/** The sign-ins of other providers that this device has. */
export const ProviderButtons = ({
  providers: { signInWithGoogle, signInWithApple, applePage },
  disabled,
  googleText,
  appleText,
  children,
}: Props) => (
  <View style={styles.column}>
    <LoginWithGoogleButton disabled={disabled} onPress={signInWithGoogle}>
      {googleText}
    </LoginWithGoogleButton>
    {signInWithApple && (
      <LoginWithAppleButton disabled={disabled} onPress={signInWithApple}>
        {appleText}
      </LoginWithAppleButton>
    )}
    {children}
    {applePage}
  </View>
);

const styles = StyleSheet.create({ column: { gap: 15 } });
