import type { useAppleSignIn as Android } from './appleSignIn';

// The provider answers with a form that only a phone's own web view can read.
export const useAppleSignIn: typeof Android = () => ({});
