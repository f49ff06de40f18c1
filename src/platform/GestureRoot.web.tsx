import type { PropsWithChildren } from 'react';

/** Browsers scroll what is swiped by themselves. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;
