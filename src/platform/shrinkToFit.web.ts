import type { TextProps } from 'react-native';

const SMALLEST = 14;
const fullSizes = new WeakMap<HTMLElement, number>();

export const shrinkToFit: TextProps = {
  numberOfLines: 2,
  onLayout: ({ nativeEvent }) => {
    const { target: text } = nativeEvent as unknown as { target: HTMLElement };
    let size = fullSizes.get(text) ?? parseFloat(getComputedStyle(text).fontSize);
    fullSizes.set(text, size);
    do text.style.fontSize = `${size}px`;
    while (text.scrollHeight > text.clientHeight && --size >= SMALLEST);
  },
};
