import type { ComponentProps } from 'react';
import { Text } from './Text';

/** The title of a screen, a dialog or a sheet. */
export const Heading = (props: ComponentProps<typeof Text>) => (
  <Text
    role="heading"
    aria-level={1}
    font="poppins"
    weight="bold"
    // Large as it is, its words would soon be longer than the screen is wide.
    maxFontSizeMultiplier={1.5}
    {...props}
  />
);
