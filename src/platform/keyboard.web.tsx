import type { PropsWithChildren } from 'react';

/** Browsers keep the field in use above the keyboard by themselves. */
export { KeyboardAvoidingView, ScrollView as KeyboardAwareScrollView } from 'react-native';
export const KeyboardProvider = ({ children }: PropsWithChildren) => children;
