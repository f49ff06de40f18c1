import { memo, type PropsWithChildren } from 'react';

type Props = PropsWithChildren<{ when: boolean }>;

/** Keeps what it showed last: an owner that hides a dialog often drops its texts at once. */
export const Frozen = memo(
  ({ children }: Props) => children,
  (_, next) => next.when,
);
