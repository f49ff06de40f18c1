import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';

/** The browser draws all screens above each other; only the buttons of the one in front take the focus. */
export const InFront = ({ children }: PropsWithChildren) => (
  <div inert={!useIsFocused()} style={{ display: 'contents' }}>
    {children}
  </div>
);
