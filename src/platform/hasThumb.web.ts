export const hasThumb = matchMedia('(any-pointer: coarse)').matches;
