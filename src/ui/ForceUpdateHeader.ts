/*
 * Builds the picture as one string when the module loads, with theme shades written into its fill
 * and stroke attributes. The root sets fill to none, so a shape is filled only if it or its group
 * names a fill, and paths with just a stroke stay lines. Shapes paint in document order, later
 * ones over earlier ones: clouds first, then the sheet, the stopwatch, the speed lines and the
 * rocket, with the rider on top. Moving a group therefore changes what covers what. Translucent
 * black shapes shade what lies beneath them, so they must come after it.
 */
import { theme } from './theme';

/**
 * Read once, so the string keeps the shades it was built with. Each must be a colour that SVG
 * understands; a missing one would end up as the word "undefined" in an attribute. Skin tones,
 * white and black are written out and do not follow the theme. Coordinates are in viewBox units,
 * 412 by 256, and what goes beyond is cut off, as with the clouds that start at x = -6. Each
 * rotate turns its group about the point given: the stopwatch by 12 degrees about 156, 62, the
 * centre of its own circles, whose radii of 30 and 22.5 leave a rim of 7.5.
 */
const { grey, primary } = theme.colors;

/** An SVG document: someone on a rocket, a sheet of paper and a stopwatch flying along. */
export const ForceUpdateHeader = `<svg xmlns="http://www.w3.org/2000/svg" width="412" height="256" viewBox="0 0 412 256" fill="none">
<g fill="#fff">
<path opacity=".6" d="M-6 256c-8-26 12-44 32-40 4-22 34-28 48-10 12-14 38-10 42 10 18-4 34 8 34 26 12 0 20 6 22 14z"/>
<path opacity=".8" d="M-4 256c0-16 16-26 30-20 8-16 32-16 40 0 12-10 32-4 34 12 8-2 14 2 17 8z"/>
<path opacity=".8" d="M64 214a15 15 0 0 1 18-23 17 17 0 0 1 31-4 13 13 0 0 1 10 24c-8 12-22 11-28 5-9 9-25 7-31-2z"/>
</g>
<g transform="rotate(-14 74 74)">
<path fill="${primary[400]}" d="M44 36h46l16 16v58a5 5 0 0 1-5 5H44a5 5 0 0 1-5-5V41a5 5 0 0 1 5-5z"/>
<path fill="#fff" d="M90 36l16 16H94a4 4 0 0 1-4-4z"/>
<path stroke="${grey[50]}" stroke-width="4" stroke-linecap="round" d="M50 54h26M50 67h44M50 80h44M50 93h28"/>
</g>
<g transform="rotate(12 156 62)">
<path fill="${grey[800]}" d="M150 24h12v10h-12z"/><path fill="${primary[400]}" d="M146 18h20a3 3 0 0 1 3 3v3a3 3 0 0 1-3 3h-20a3 3 0 0 1-3-3v-3a3 3 0 0 1 3-3z"/>
<path stroke="${grey[800]}" stroke-width="5" stroke-linecap="round" d="M180 38l5-5"/>
<circle cx="156" cy="62" r="30" fill="${primary[400]}"/><circle cx="156" cy="62" r="22.5" fill="${grey[50]}"/>
<path stroke="${grey[800]}" stroke-width="2.5" stroke-linecap="round" d="M156 43.5v3M156 77.5v3M137.5 62h3M171.5 62h3"/>
<path stroke="${grey[300]}" stroke-width="4" stroke-linecap="round" d="M156 62l9-10"/><circle cx="156" cy="62" r="3.5" fill="${grey[800]}"/>
</g>
<g stroke="${grey[300]}" stroke-width="4" stroke-linecap="round"><path d="M30 140h44M52 156h28M12 156h18M92 126h18"/></g>
<g transform="rotate(-13 250 170)">
<path fill="${primary[400]}" d="M150 150l-34-36c-4-5-2-10 4-10h18c6 0 10 2 14 6l44 38zM156 190l-22 24c-4 5-2 9 4 9h14c6 0 10-2 14-5l34-26z"/>
<path fill="#000" opacity=".2" d="M156 190l-22 24c-4 5-2 9 4 9h14c6 0 10-2 14-5l34-26z"/>
<path fill="${grey[800]}" d="M118 150h18v40h-18a6 6 0 0 1-6-6v-28a6 6 0 0 1 6-6z"/>
<path fill="${grey[300]}" d="M132 145c54-14 208-20 290 25-82 45-236 39-290 25-6-14-6-36 0-50z"/>
<path fill="${primary[400]}" d="M366 149.5c20 5 39 12 56 20.5-17 8.5-36 15.5-56 20.5 5-13 5-28 0-41z"/>
<path fill="#000" opacity=".12" d="M129 180c70 12 220 12 293-10-82 45-236 39-290 25-2-5-3-10-3-15z"/>
<path fill="${primary[400]}" d="M134 164h48c8 0 12 3 12 6s-4 6-12 6h-48z"/>
<circle cx="326" cy="166" r="16" fill="${grey[800]}"/><circle cx="326" cy="166" r="11.5" fill="${grey[50]}"/>
<path stroke="${grey[300]}" stroke-width="3" stroke-linecap="round" d="M320 168a7 7 0 0 1 5-7"/>
<path fill="${grey[600]}" d="M212 133q32-4 64-2 5 28 4 54-36 6-70 1-2-27 2-53z"/>
<path fill="${grey[50]}" d="M212 133q8-1 16-1.5l-.5 13h-16.5zM244 131h16l1 13.5h-17zM227.5 144.5h16.5v14h-17zM261 144.5h17.5l1 14H261zM210.5 158.5h16.5v14h-16.8zM244 158.5h17v14h-17zM227 172.5h17v15.5q-9 0-17-.7zM261 172.5h19.3q.2 6-.3 12.5-9 1.5-19 2.3z"/>
</g>
<g>
<path stroke="${grey[800]}" stroke-width="21" stroke-linecap="round" stroke-linejoin="round" d="M226 126l42 10-10 40"/>
<path fill="#EB996E" d="M250 180l14 3-2 12-14-3z"/>
<path fill="${grey[50]}" d="M245 189l19 4c9 1 17 6 18 12a3 3 0 0 1-3.5 2.5l-35-7.5z"/><path stroke="${grey[800]}" stroke-width="4" stroke-linecap="round" d="M246 201.5l34 7"/>
<path stroke="${primary[400]}" stroke-width="15" stroke-linecap="round" stroke-linejoin="round" d="M252 82l32 4 24-20"/>
<circle cx="314" cy="61" r="8" fill="#EB996E"/>
<path fill="${primary[400]}" d="M212 128c2-26 12-46 26-56 12-6 26 0 28 12 2 16-8 32-12 50-12 6-32 4-42-6z"/>
<path stroke="${grey[50]}" stroke-width="4.5" d="M217 106q18 12 41 11M224 91q18 12 40 10"/>
<path fill="#EB996E" d="M244 62l16-4 3 16c-4 7-14 8-18 3z"/>
<path fill="#FFBE9D" d="M246 40c8-10 28-8 31 6 2 10-1 24-12 26s-20-6-21-16c-.5-6 0-12 2-16z"/>
<path fill="${grey[800]}" d="M279 42c-8 4-17 3-23 1 0 8-3 13-8 17-8 4-22 2-32 10 2-8 6-12 10-14-8-1-14 1-20 5 3-12 14-17 22-18 4-14 18-24 34-20 10 2 17 9 17 19z"/>
<circle cx="270" cy="52" r="1.9" fill="${grey[800]}"/><path stroke="${grey[800]}" stroke-width="2" stroke-linecap="round" d="M263 62q5 3.5 9-.5"/>
<path stroke="#000" opacity=".2" stroke-width="18" stroke-linecap="round" stroke-linejoin="round" d="M244 90l10 30 14 2"/>
<path stroke="${primary[400]}" stroke-width="15" stroke-linecap="round" stroke-linejoin="round" d="M243 86l10 30 28 4"/>
<circle cx="289" cy="121" r="8" fill="#FFBE9D"/>
</g>
</svg>`;
