// The provider's package has nothing for browsers: signing in there goes by redirect.
export const configureGoogleSignIn = (_webClientId: string | undefined): void => undefined;

export const signOutOfGoogle = async (): Promise<void> => undefined;
