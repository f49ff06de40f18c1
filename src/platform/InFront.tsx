import type { PropsWithChildren } from 'react';

/** A phone's navigators keep screen readers and keyboards out of the screens that are covered. */
export const InFront = ({ children }: PropsWithChildren) => children;
