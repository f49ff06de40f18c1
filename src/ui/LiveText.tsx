import type { ComponentProps } from 'react';
import { useReadOut } from '@/platform/announce';
import { Text } from './Text';

interface Props extends Omit<ComponentProps<typeof Text>, 'role' | 'children'> {
  /** An alert interrupts what is being read, a status waits for its end. */
  role: 'alert' | 'status';
  children: string;
}

/** A text that screen readers read out as soon as it shows, and again when it changes. */
export function LiveText(props: Props) {
  useReadOut(props.children);
  return <Text {...props} />;
}
