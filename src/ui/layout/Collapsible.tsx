import { type ReactNode, useInsertionEffect } from 'react';
import { LayoutAnimation } from 'react-native';

interface Props {
  in: boolean;
  children: ReactNode;
}

/** Shows its children only while `in`; what is around them moves to its new place. */
export function Collapsible({ in: shown, children }: Props) {
  // Later effects run when the phone has the new layout already.
  useInsertionEffect(() => {
    LayoutAnimation.configureNext(easeInEaseOut);
  }, [shown]);
  return shown ? children : null;
}

const easeInEaseOut = LayoutAnimation.create(
  250,
  LayoutAnimation.Types.easeInEaseOut,
  LayoutAnimation.Properties.opacity,
);
