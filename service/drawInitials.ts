/** A picture for whoever has none: the initials of a name on a colour of their own. */
export function drawInitials(name: string): string {
  const initials = Array.from(name.matchAll(/\p{L}+/gu), ([word]) => word.charAt(0).toUpperCase())
    .slice(0, 2)
    .join('');
  const hue =
    Array.from(name).reduce((sum, letter) => sum + (letter.codePointAt(0) ?? 0) * 137, 0) % 360;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96">
  <rect width="96" height="96" fill="hsl(${hue} 55% 35%)"/>
  <text x="48" y="62" text-anchor="middle" font-family="sans-serif" font-size="40" fill="#fff">${initials}</text>
</svg>`;
}
