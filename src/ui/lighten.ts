/** The colour (#RGB, #RRGGBB) with its HSL lightness raised by `amount`, at most to white. */
export function lighten(color: string, amount: number): string {
  const digits = color.length === 4 ? color.slice(1).replace(/./g, '$&$&') : color.slice(1);
  const rgb = [0, 2, 4].map((at) => parseInt(digits.slice(at, at + 2), 16) / 255);
  const max = Math.max(...rgb);
  const min = Math.min(...rgb);
  const before = (max + min) / 2;
  const after = Math.min(1, before + amount);
  // Hue and saturation stay when every channel keeps its place between the new darkest and lightest.
  const reach = (lightness: number) => 1 - Math.abs(2 * lightness - 1);
  const stretch = reach(before) === 0 ? 0 : reach(after) / reach(before);
  return `#${rgb
    .map((channel) => Math.round(255 * (after + (channel - before) * stretch)))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')
    .toUpperCase()}`;
}
