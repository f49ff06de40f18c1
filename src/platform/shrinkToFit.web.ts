import type { TextProps } from 'react-native';

const fullSizes = new WeakMap<HTMLElement, number>();

export const shrinkToFit: TextProps = {
  onLayout: ({ nativeEvent }) => {
    const { target: text } = nativeEvent as unknown as { target: HTMLElement };
    const fullSize = fullSizes.get(text) ?? parseFloat(getComputedStyle(text).fontSize);
    fullSizes.set(text, fullSize);
    text.style.fontSize = `${fullSize}px`;
    const share = Math.max(0.5, text.clientWidth / text.scrollWidth);
    text.style.fontSize = `${Math.floor(fullSize * share)}px`;
  },
};
