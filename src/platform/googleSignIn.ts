import { GoogleSignin } from '@react-native-google-signin/google-signin';

export function configureGoogleSignIn(webClientId: string | undefined): void {
  GoogleSignin.configure({ webClientId, googleServicePlistPath: 'OAuth' });
}

export async function signOutOfGoogle(): Promise<void> {
  await GoogleSignin.signOut();
}
