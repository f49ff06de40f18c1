/*
 * Holds the outlines of the app's own icons and the table by which they are found by name. Each is
 * made by icon(), from a path string or, where the drawing needs strokes, several shapes or an
 * opacity, from a function that returns the elements. The second argument states only what differs
 * from the defaults, such as the box in which the coordinates are meant. A new icon needs a line
 * in the table at the end as well.
 */
import { Circle, Path } from '@/platform/svg';
import { brandSymbol } from '../brandSymbol';
import { type CustomIcon, icon } from './icon';

// Many outlines are, or are put together from, those of Material Icons (Apache License 2.0).

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
/**
 * Open lines, to be stroked and not filled: the curve runs from 8 down to 16, and two ticks
 * lengthen it to 6.5 and 17.5. The middle lies at 12, 12, so a drawing with another centre has to
 * shift it.
 */
const dollar =
  'M14.6 9.7c-.3-1-1.3-1.7-2.6-1.7-1.5 0-2.6.8-2.6 2s1 1.7 2.6 2 2.6.8 2.6 2-1.1 2-2.6 2c-1.3 0-2.3-.7-2.6-1.7M12 6.5V8M12 16v1.5';

/**
 * The outline of IconCampaign, one unit further up and to the left, with the body hollowed out.
 * The stroke of 0.5 in the same colour adds 0.25 on either side of each edge, which makes the thin
 * walls a little heavier.
 */
export const IconAnnouncement = icon(
  (color) => (
    <Path
      d="M17 10v2h4v-2zm-2 6.61L18.2 19l1.2-1.6-3.2-2.4zM19.4 4.6 18.2 3 15 5.4 16.2 7zM3 8a2 2 0 0 0-2 2v2c0 1.1.9 2 2 2h1v4h2v-4h1l5 3V5L7 8zm5.03 1.71L10 8.53v4.94l-1.97-1.18-.48-.29H3v-2h4.55zM14.5 11c0-1.33-.58-2.53-1.5-3.35v6.69A4.4 4.4 0 0 0 14.5 11"
      fill={color}
      stroke={color}
      strokeWidth={0.5}
    />
  ),
  { paint: 'none', width: 24, height: 24 },
);
export const IconApply = icon(
  'M6 9.9V3.5C6 2.67 6.67 2 7.5 2h9c.83 0 1.5.67 1.5 1.5v6.4h-2.2a.5.5 0 0 0 .2-.4v-5a.5.5 0 0 0-.5-.5h-7a.5.5 0 0 0-.5.5v5q.01.25.2.4zm3.5-3.5V5h5v1.4zm0 2.4V7.4h5v1.4zM2 12h5.2a5 5 0 0 0 9.6 0H22v7.5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2z',
);
export const IconAssignmentOpen = icon(
  'M19 3h-4.18A3 3 0 0 0 12 1c-1.3 0-2.4.84-2.82 2H5q-.2 0-.4.04A2 2 0 0 0 3 5v14a2 2 0 0 0 .59 1.42 2 2 0 0 0 1.01.55q.2.03.4.03h14a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2m-7-.25c.41 0 .75.34.75.75s-.34.75-.75.75a.76.76 0 0 1-.75-.75c0-.41.34-.75.75-.75M19 19H5V5h14zm-7.47-6.22c.39-.7 1.13-1.11 1.56-1.72.45-.65.2-1.86-1.1-1.86-.84 0-1.25.65-1.43 1.18l-1.3-.55A2.8 2.8 0 0 1 12 7.85c1.18 0 1.98.54 2.4 1.2.34.58.55 1.65 0 2.45-.6.89-1.17 1.16-1.48 1.73-.12.23-.17.38-.17 1.12H11.3c0-.39-.06-1.03.24-1.58M13 16.35a1 1 0 0 1-1 1 1 1 0 0 1-1-1 1 1 0 0 1 1-1 1 1 0 0 1 1 1',
  { paint: 'black' },
);
export const IconAttachment = icon(
  'M16.5 6v11.5a4 4 0 1 1-8 0V5a2.5 2.5 0 0 1 5 0v10.5c0 .55-.45 1-1 1s-1-.45-1-1V6H10v9.5a2.5 2.5 0 0 0 5 0V5a4 4 0 1 0-8 0v12.5a5.5 5.5 0 1 0 11 0V6z',
);
/**
 * The six days are squares of 2 by 2, in columns from 7, 11 and 15 and rows from 12 and 16.
 * IconCalendarToday has a single square of 5 instead, and its frame lies one unit higher.
 */
export const IconCalendar = icon(
  'M19 4h-1V2h-2v2H8V2H6v2H5a2 2 0 0 0-1.99 2L3 20a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V6a2 2 0 0 0-2-2m0 16H5V10h14zM9 14H7v-2h2zm4 0h-2v-2h2zm4 0h-2v-2h2zm-8 4H7v-2h2zm4 0h-2v-2h2zm4 0h-2v-2h2z',
);
export const IconCalendarToday = icon(
  'M19 3h-1V1h-2v2H8V1H6v2H5a2 2 0 0 0-1.99 2L3 19a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2m0 16H5V8h14zM7 10h5v5H7z',
  { paint: 'black', gradient: [0, 20] },
);
export const IconCampaign = icon(
  'M18 11v2h4v-2zm-2 6.61L19.2 20l1.2-1.6-3.2-2.4zM20.4 5.6 19.2 4 16 6.4 17.2 8zM4 9a2 2 0 0 0-2 2v2c0 1.1.9 2 2 2h1v4h2v-4h1l5 3V6L8 9zm11.5 3c0-1.33-.58-2.53-1.5-3.35v6.69A4.4 4.4 0 0 0 15.5 12',
);
/**
 * The mark reaches from 3.41 to 21 across and from 6.09 to 19.5 down. Its coordinates are meant
 * for a box 25 high, not 24: take the viewBox away and it would sit lower in its place.
 */
export const IconCheck = icon('M9 16.67 4.83 12.5l-1.42 1.41L9 19.5l12-12-1.41-1.41z', {
  viewBox: [24, 25],
});
/**
 * A ring alone. Its radius of 11.5 and half of SVG's default stroke of 1 make 12, so it just
 * touches the sides of a box 24 wide and keeps half a unit free above and below.
 */
export const IconCheckCircleOutline = icon(
  (color) => <Circle cx={12} cy={12.5} r={11.5} stroke={color} />,
  { viewBox: [24, 25] },
);
/**
 * Much like IconMessage, but the tail ends at the lower right, at 22, 22; there it ends at the
 * lower left, at 2, 22.
 */
export const IconComment = icon(
  'M21.99 4A2 2 0 0 0 20 2H4a2 2 0 0 0-2 2v12c0 1.1.9 2 2 2h14l4 4zM18 14H6v-2h12zm0-3H6V9h12zm0-3H6V6h12z',
  { paint: 'black' },
);
/**
 * Three panels drawn as outlines. The gaps between them are 4 units in the path, from 10.5 to 14.5
 * across and from 9.5 to 13.5 down, but the stroke of 2 takes one unit from each side and leaves 2
 * to be seen.
 */
export const IconDashboard = icon(
  (color) => (
    <Path
      d="M4 4h6.5v16H4zM14.5 4H20v5.5h-5.5zM14.5 13.5H20V20h-5.5z"
      stroke={color}
      strokeWidth={2}
      {...round}
    />
  ),
  { paint: 'none' },
);

export const IconEdit = icon(
  'M3 17.75v3.75h3.75l11.06-11.06-3.75-3.75zM20.71 7.54a1 1 0 0 0 0-1.41l-2.34-2.34a1 1 0 0 0-1.41 0l-1.83 1.83 3.75 3.75z',
  { viewBox: [24, 25] },
);
/**
 * The gradient shows only when the icon is drawn masked. Both are needed: an icon without the
 * gradient option, such as IconCheck, has none even when masked.
 */
export const IconEventRepeat = icon(
  'M21 12V6a2 2 0 0 0-2-2h-1V2h-2v2H8V2H6v2H5a2 2 0 0 0-2 2v14c0 1.1.9 2 2 2h7v-2H5V10h14v2zm-5.36 8a3.5 3.5 0 0 0 6.86-1 3.5 3.5 0 0 0-5.95-2.5H18V18h-4v-4h1.5v1.43A5 5 0 0 1 24 19a5 5 0 0 1-9.9 1z',
  { paint: 'black', gradient: [0.833, 21] },
);
/**
 * The bar and the dot in the triangle are holes. The triangle runs clockwise and they run the
 * other way, so under SVG's default nonzero rule they cancel out; drawn in the same direction they
 * would be filled and disappear.
 */
export const IconExpired = icon(
  'M2 12a10 10 0 1 1 19.21 3.89l-1.36-2.32Q20 12.82 20 12a8 8 0 1 0-10.42 7.63l-1.04 1.76A10 10 0 0 1 2 12m9-5h1.5v5.25l1.06.63-.72 1.22L11 13zm5.5 4.5 6.5 11H10zm-.7 3.5v3.6h1.4V15zm0 4.5V21h1.4v-1.5z',
  { paint: 'none' },
);

/**
 * Ignores the colour that it is given and stays black on white. The arrow is a hole in the black
 * disc through which the white one shows, so the white disc must come first. It also leaves a
 * white rim of 1.5: radius 10 and half a stroke, against 9.
 */
export const IconExportArrow = icon(
  () => (
    <>
      <Circle cx={11.5} cy={11} r={10} fill="#fff" stroke="#fff" />
      <Path
        d="M2.5 11a9 9 0 1 1 18 0 9 9 0 0 1-18 0m7.57-4.3v1.15h3.77L7.2 14.49l.8.81 6.65-6.64v3.77h1.15V6.7z"
        fill="#000"
      />
    </>
  ),
  { viewBox: [23, 22] },
);
export const IconFreeBreakfast = icon((color) => (
  <Path
    d="M4 9h13v2h1.5a3.25 3.25 0 1 1 0 6.5h-1.9A5.5 5.5 0 0 1 12 20H9a5 5 0 0 1-5-5zm14.4 3.7H17v3.1h1.4a1.55 1.55 0 0 0 0-3.1M8.33 1.8a2.87 2.87 0 0 0 0 5.74h1.3q.52 0 .93.26h1.74c-.5-.9-1.52-1.5-2.66-1.5H8.33c-.86 0-1.59-.84-1.59-1.71 0-.88.73-1.5 1.59-1.5m4.15-.86a1.6 1.6 0 0 1-1.58 1.58V5.1c1.64 0 3 1.16 3.33 2.7h1.31a4.8 4.8 0 0 0-2.63-3.53c.53-.52.86-1.24.86-2.04zM4 22.2V21h13v1.2z"
    fill={color}
    stroke={color}
    strokeWidth={0.5}
  />
));
/**
 * Not in the table: it serves IconHeartOutlined, which adds the mask.
 */
const Heart = icon(
  'M15.5 1.4c-1.74 0-3.41.81-4.5 2.09A6 6 0 0 0 6.5 1.4 5.45 5.45 0 0 0 1 6.9c0 3.78 3.4 6.86 8.55 11.54L11 19.75l1.45-1.32C17.6 13.76 21 10.68 21 6.9c0-3.08-2.42-5.5-5.5-5.5m-4.4 15.55-.1.1-.1-.1C6.14 12.64 3 9.79 3 6.9c0-2 1.5-3.5 3.5-3.5a3.9 3.9 0 0 1 3.57 2.36h1.87A3.9 3.9 0 0 1 15.5 3.4c2 0 3.5 1.5 3.5 3.5 0 2.89-3.14 5.74-7.9 10.05',
  { viewBox: [22, 20], gradient: [1.999, 19.646] },
);
/**
 * As masked stands after the caller's props, it wins over what they pass: even with masked set to
 * false the heart is drawn masked, with its gradient.
 */
export const IconHeartOutlined: CustomIcon = (props) => <Heart {...props} masked />;
/**
 * Only the disc takes the colour, and white stands in for a missing or empty one; the glass on it
 * is white in any case. The disc's centre is at 11.8 because the glass reaches from 7.9 to 15.7.
 */
export const IconHourglass = icon((color) => (
  <>
    <Circle cx={11.8} cy={12} r={12} fill={color || 'white'} />
    <Path
      d="M7.9 5.5v3.9l2.6 2.6-2.6 2.6v3.9h7.8v-3.9L13.1 12l2.6-2.6V5.5zm6.5 9.43v2.27H9.2v-2.27l2.6-2.6z"
      fill="white"
    />
  </>
));
/**
 * The ring is made of two circles, with radii of 10 and 8.2, that run in opposite directions: the
 * inner one cuts a hole and leaves a band of 1.8.
 */
export const IconHourglassOutlined = icon(
  'M2 12a10 10 0 1 1 20 0 10 10 0 0 1-20 0m10-8.2a8.2 8.2 0 1 0 0 16.4 8.2 8.2 0 0 0 0-16.4M8.85 6.75V9.9l2.1 2.1-2.1 2.1v3.15h6.3V14.1l-2.1-2.1 2.1-2.1V6.76zm5.25 7.61v1.84H9.9v-1.84l2.1-2.1z',
);
export const IconHourlyWage = icon(
  'M15.73 11.68V5.14c0-0.9-0.74-1.64-1.64-1.64H2.64C1.74 3.5 1 4.24 1 5.14v6.54c0 0.9 0.74 1.64 1.64 1.64h11.45c0.9 0 1.64-0.74 1.64-1.64m-7.37-0.82a2.45 2.45 0 1 1 0-4.9 2.45 2.45 0 0 1 0 4.9M19 5.96v9c0 0.9-0.74 1.63-1.64 1.63H3.46v-1.64h13.9v-9z',
  { paint: 'none', viewBox: [20, 20] },
);
/**
 * Returns its path itself to give it an opacity: at 0.85 what lies behind the icon shows through a
 * little, and the colour looks paler than the one passed.
 */
export const IconInboxCustomize = icon(
  (color) => (
    <Path
      d="M22.6 18.2v-1l1.1-.8c.1-.1.2-.2.1-.3l-1-1.7c0-.1-.2-.1-.3-.1l-1.2.5c-.3-.2-.6-.4-.9-.5l-.2-1.3c0-.1-.1-.2-.2-.2h-2c-.2 0-.3.1-.3.2l-.2 1.3c-.3.2-.5.3-.8.5l-1.2-.5c-.1 0-.2 0-.3.1l-1 1.7c0 .1 0 .2.1.3l1.1.8v1l-1.1.8c-.1.1-.2.2-.1.3l1 1.7c.1.1.2.1.3.1l1.2-.5c.2.2.5.4.8.5l.2 1.3c.1.1.2.2.3.2h2c.1 0 .2-.1.2-.2l.2-1.3c.3-.2.5-.3.8-.5l1.2.4c.1 0 .2 0 .3-.1l1-1.7c.1-.1.1-.2 0-.2zm-3.7.9c-.8 0-1.5-.7-1.5-1.5s.7-1.5 1.5-1.5 1.5.7 1.5 1.5-.7 1.5-1.5 1.5m-7-1.5c0-3.9 3.1-7 7-7 2 0 3.7.8 5 2.1V3.6a2 2 0 0 0-2-2h-18a2 2 0 0 0-2 2v16c0 1.1.9 2 2 2h9.3c-.8-1.1-1.3-2.5-1.3-4m-8-14h18v3h-18z"
      fill={color}
      opacity={0.85}
    />
  ),
  { paint: 'none', viewBox: [25, 25] },
);
export const IconInternalNote = icon(
  'M5 3.5h14a2 2 0 0 1 2 2v6h-5.7c-.83 0-1.5.67-1.5 1.5v8.5H5a2 2 0 0 1-2-2v-14c0-1.1.9-2 2-2m1.5 4v1.8h11V7.5zm0 4v1.8H13v-1.8zM21.57 16h-.43v-.86a2.14 2.14 0 0 0-4.28 0V16h-.43a.86.86 0 0 0-.86.86v4.28c0 .47.39.86.86.86h5.14c.47 0 .86-.39.86-.86v-4.28a.86.86 0 0 0-.86-.86M19 19.86a.86.86 0 0 1-.86-.86c0-.47.39-.86.86-.86s.86.39.86.86-.39.86-.86.86M20.33 16h-2.66v-.86a1.33 1.33 0 0 1 2.66 0z',
  { viewBox: [24, 25] },
);
/**
 * A good example of the boxes 25 high: the pin reaches from 2.5 to 22.5, so its middle is 12.5,
 * half of 25.
 */
export const IconLocation = icon(
  'M12 2.5a7 7 0 0 0-7 7c0 5.25 7 13 7 13s7-7.75 7-13a7 7 0 0 0-7-7m0 9.5a2.5 2.5 0 1 1 0-5 2.5 2.5 0 0 1 0 5',
  { viewBox: [24, 25] },
);
export const IconMagic = icon(
  'm9.5 7.5-2.05 5.45L2 15l5.45 2.05L9.5 22.5l2.05-5.45L17 15l-5.45-2.05zm9-5.5-1.1 2.9L14.5 6l2.9 1.1 1.1 2.9 1.1-2.9L22.5 6l-2.9-1.1z',
  { viewBox: [24, 25] },
);
export const IconMessage = icon(
  'M20 2H4a2 2 0 0 0-1.99 2L2 22l4-4h14a2 2 0 0 0 2-2V4a2 2 0 0 0-2-2M6 9h12v2H6zm8 5H6v-2h8zm4-6H6V6h12z',
  { paint: 'black' },
);
/**
 * The edge consists of eight equal arcs between the corners of a regular octagon around 12, 12.
 * The corners follow each other clockwise and the sweep flag is 1, so each arc bulges outwards;
 * with 0 they would all cut inwards. The dollar sign has the same centre and needs no shift.
 */
export const IconMonetization = icon((color) => (
  <>
    <Path
      d="M19.95 15.29A3.7 3.7 0 0 1 15.29 19.95A3.7 3.7 0 0 1 8.71 19.95A3.7 3.7 0 0 1 4.05 15.29A3.7 3.7 0 0 1 4.05 8.71A3.7 3.7 0 0 1 8.71 4.05A3.7 3.7 0 0 1 15.29 4.05A3.7 3.7 0 0 1 19.95 8.71A3.7 3.7 0 0 1 19.95 15.29z"
      stroke={color}
      strokeWidth={1.75}
    />
    <Path d={dollar} stroke={color} strokeWidth={1.25} {...round} />
  </>
));
/**
 * The ring's centre is 10, 10, so the dollar sign, drawn around 12, 12, is moved by -2 both ways.
 * Radius 9 and half of the stroke, 0.875, make 9.875, which just fits into the half of 10.
 */
export const IconMonetizationCircle = icon(
  (color) => (
    <>
      <Circle cx={10} cy={10} r={9} stroke={color} strokeWidth={1.75} />
      <Path d={dollar} transform="translate(-2 -2)" stroke={color} strokeWidth={1.75} {...round} />
    </>
  ),
  { viewBox: [20, 20] },
);
/**
 * Sets its height alone, so the width stays at the default and the icon measures 20 by 24. The
 * shield reaches from 3.5 to 21.5, and its middle, 12.5, is half of the box's width of 25.
 */
export const IconMustHave = icon(
  'm12.5 1-9 4v6c0 5.55 3.84 10.74 9 12 5.16-1.26 9-6.45 9-12V5zm-2 16-4-4 1.41-1.41 2.59 2.58 6.59-6.59L18.5 9z',
  { viewBox: [25, 24], height: 24 },
);
export const IconNote = icon(
  'M4 4.5h16v12H5.17L4 17.67zm0-2a2 2 0 0 0-1.99 2L2 22.5l4-4h14a2 2 0 0 0 2-2v-12a2 2 0 0 0-2-2zm2 10h8v2H6zm0-3h12v2H6zm0-3h12v2H6z',
  { viewBox: [24, 25] },
);
export const IconNotification = icon(
  'M12 22.5a2 2 0 0 0 2-2h-4c0 1.1.9 2 2 2m6-6v-5c0-3.07-1.64-5.64-4.5-6.32V4.5a1.5 1.5 0 1 0-3 0v.68C7.63 5.86 6 8.42 6 11.5v5l-2 2v1h16v-1z',
  { viewBox: [24, 25] },
);
/**
 * Three figures of one size, mirrored about 12: the upper head stands at 12, the lower ones at 5.2
 * and 18.8. From the second head on each move is relative to the shape before it, so shifting one
 * shape also shifts those that follow.
 */
export const IconOrganizationalStructure = icon(
  'M10 3.6a2 2 0 1 1 4 0 2 2 0 0 1-4 0M8.4 9.8c0-2.3 1.5-3.6 3.6-3.6s3.6 1.3 3.6 3.6zm-5.2 5.8a2 2 0 1 1 4 0 2 2 0 0 1-4 0m-1.6 6.2c0-2.3 1.5-3.6 3.6-3.6s3.6 1.3 3.6 3.6zm15.2-6.2a2 2 0 1 1 4 0 2 2 0 0 1-4 0m-1.6 6.2c0-2.3 1.5-3.6 3.6-3.6s3.6 1.3 3.6 3.6zm-3.9-10.2v-.7h1.4v.7h6.8v1.6h-1.2v-.4H5.7v.4H4.5v-1.6z',
  { paint: 'none' },
);

export const IconPerson = icon(
  'M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8m0 2c-2.67 0-8 1.34-8 4v2h16v-2c0-2.66-5.33-4-8-4',
);
/**
 * The figure of IconPerson moved 0.25 to the right and hollowed out: in the head, of radius 4, a
 * circle of radius 2 runs the other way and is left open.
 */
export const IconPersonOutline = icon(
  'M12.25 6a2 2 0 0 1 2 2 2 2 0 0 1-2 2 2 2 0 0 1-2-2c0-1.1.9-2 2-2m0 10c2.7 0 5.8 1.29 6 2h-12c.23-.72 3.31-2 6-2m0-12a4 4 0 1 0 0 8 4 4 0 0 0 0-8m0 10c-2.67 0-8 1.34-8 4v2h16v-2c0-2.66-5.33-4-8-4',
  { paint: 'none', viewBox: [25, 24], bare: true },
);
export const IconPhoneClock = icon(
  'M15.9 1C12.1 1.1 9 4.2 9 8c0 3.9 3.1 7 7 7s7-3.1 7-7-3.1-7-7.1-7c.1 0 0 0 0 0m.1 2c2.8 0 5 2.2 5 5s-2.2 5-5 5-5-2.2-5-5 2.2-5 5-5m-1 1v5l3.6 2.2.8-1.2-2.9-1.7V4zM4.6 12.8c1.4 2.8 3.8 5.2 6.6 6.6l2.2-2.2c.3-.3.7-.4 1-.2q1.65.6 3.6.6c.5 0 1 .5 1 1V22c0 .5-.5 1-1 1C8.6 23 1 15.4 1 6c0-.6.5-1 1-1h3.5c.6 0 1 .4 1 1q0 1.8.6 3.6c.1.4 0 .7-.2 1z',
);
/**
 * Sheet and clock are one outline. An arc of radius 7 around 16, 16 takes the place of the sheet's
 * lower right corner, and a circle of radius 5 cut from it leaves a rim of 2 around the hands.
 */
export const IconPlannedSheet = icon(
  'M4 2a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h8.41A7 7 0 0 0 16 23a7 7 0 0 0 7-7 7 7 0 0 0-5-6.7V8l-6-6zm7 1.5L16.5 9H11zm5 7.5a5 5 0 0 1 5 5 5 5 0 0 1-5 5 5 5 0 0 1-5-5 5 5 0 0 1 5-5m-1 1v5l3.61 2.16.75-1.22-2.86-1.69V12z',
);
/**
 * The sign in the middle is part of this outline. It does not use the shared dollar path, so a
 * change there leaves this icon as it is.
 */
export const IconPremium = icon(
  'M5.2 19.8a1 1 0 0 1-1-1v-3.57l-2.52-2.52a1 1 0 0 1 0-1.42L4.2 8.77V5.2a1 1 0 0 1 1-1h3.57l2.52-2.52a1 1 0 0 1 1.42 0l2.52 2.52h3.57a1 1 0 0 1 1 1v3.57l2.52 2.52a1 1 0 0 1 0 1.42l-2.52 2.52v3.57a1 1 0 0 1-1 1h-3.57l-2.52 2.52a1 1 0 0 1-1.42 0L8.77 19.8zm7.08-8.6c-1.64-.42-2.16-.86-2.16-1.55 0-.78.72-1.33 1.95-1.33 1.28 0 1.76.61 1.8 1.51h1.6a2.9 2.9 0 0 0-2.32-2.75V5.5h-2.17v1.56c-1.4.3-2.53 1.21-2.53 2.6 0 1.68 1.38 2.5 3.4 2.99 1.8.43 2.16 1.07 2.16 1.74 0 .5-.35 1.3-1.95 1.3-1.48 0-2.07-.67-2.15-1.52H8.32c.1 1.58 1.28 2.47 2.66 2.76v1.57h2.17v-1.55c1.4-.27 2.53-1.09 2.53-2.57 0-2.05-1.76-2.75-3.4-3.17',
  { paint: 'none' },
);

export const IconPreparationTime = icon(
  'M11 17c0 .55.45 1 1 1s1-.45 1-1-.45-1-1-1-1 .45-1 1m0-14v4h2V5.08a7 7 0 1 1-6.42 2.5L12 13l1.41-1.41-6.8-6.8v.02A9 9 0 0 0 12 21a9 9 0 0 0 0-18zm7 9c0-.55-.45-1-1-1s-1 .45-1 1 .45 1 1 1 1-.45 1-1M6 12c0 .55.45 1 1 1s1-.45 1-1-.45-1-1-1-1 .45-1 1',
  { paint: 'black' },
);
export const IconQualification = icon(
  'm18.34 6.69 1.8 2.06-1.8 2.06.25 2.72-2.67.6-1.4 2.36L12 15.41 9.48 16.5l-1.4-2.35-2.67-.61.25-2.73-1.8-2.06 1.8-2.07-.25-2.73 2.67-.6L9.48 1 12 2.08 14.52 1l1.4 2.35 2.67.61zm-7.77 3.94L8.7 8.77l-.64.63 2.5 2.5 5.38-5.37-.64-.63zM17 14.74V23l-5-2.2L7 23v-8.25l.55.13 1.6 2.67L12 16.31l2.86 1.23 1.59-2.67z',
);
/**
 * Drawn to a larger scale than its neighbours: the hand reaches down to 34, so a box of 24 would
 * cut off its lower part.
 */
export const IconRaisedHand = icon(
  'M15.22 34c-4.48 0-8.51-2.74-10.18-6.9L.88 16.63a1.37 1.37 0 0 1 1.7-1.81l1.09.36c.77.24 1.4.83 1.7 1.6l1.94 4.84h1.03V5.48a1.72 1.72 0 1 1 3.44 0V17.5h1.38V2.72a1.72 1.72 0 1 1 3.43 0V17.5h1.38V4.78a1.72 1.72 0 1 1 3.44 0V17.5h1.37V8.9a1.72 1.72 0 1 1 3.44 0V23a11 11 0 0 1-11 11',
  { viewBox: [27, 35] },
);
export const IconRaisedHandCircle = icon(
  'M0 12a12 12 0 1 1 24 0 12 12 0 0 1-24 0m7.73 4.3a5.15 5.15 0 0 0 9.94-1.92V7.76a.8.8 0 0 0-1.61 0v4.04h-.65V5.83a.8.8 0 0 0-1.61 0v5.97h-.65V4.86a.8.8 0 0 0-1.61 0v6.94h-.65V6.15a.8.8 0 0 0-1.61 0v7.59h-.49l-.9-2.28a1.3 1.3 0 0 0-.8-.75l-.52-.17a.65.65 0 0 0-.8.85z',
  { paint: 'black' },
);
export const IconRecruitment = icon(
  'M20.95 11h1.55v2h-1.55A9 9 0 0 1 13 20.95v1.55h-2v-1.55A9 9 0 0 1 3.05 13H1.5v-2h1.55A9 9 0 0 1 11 3.05V1.5h2v1.55A9 9 0 0 1 20.95 11M5.07 11H6.5v2H5.07A7 7 0 0 0 11 18.93V17.5h2v1.43A7 7 0 0 0 18.93 13H17.5v-2h1.43A7 7 0 0 0 13 5.07V6.5h-2V5.07A7 7 0 0 0 5.07 11M16 16H8v-1c0-1.33 2.67-2 4-2s4 .67 4 2zm-4-8a2 2 0 0 1 2 2 2 2 0 0 1-2 2 2 2 0 0 1-2-2 2 2 0 0 1 2-2',
  { paint: 'none', bare: true },
);
export const IconReplace = icon(
  'M16.5 16h-4v2h4v2l3-3-3-3zm-7-12c-2.2 0-4 1.8-4 4s1.8 4 4 4 4-1.8 4-4-1.8-4-4-4m0 10c-4.4 0-8 1.8-8 4v2H11c-.3-.8-.5-1.6-.5-2.5 0-1.2.3-2.3.9-3.4-.6 0-1.2-.1-1.9-.1m8.88-6.34c.35-.63 1.01-1 1.4-1.54.4-.58.17-1.66-.98-1.66-.76 0-1.13.57-1.28 1.05l-1.16-.49a2.5 2.5 0 0 1 2.43-1.77c1.06 0 1.78.48 2.14 1.08.32.51.5 1.47.02 2.19-.54.8-1.05 1.03-1.33 1.54-.11.2-.16.34-.16 1h-1.3c0-.34-.05-.91.22-1.4m1.31 3.2a.9.9 0 0 1-1.79 0 .9.9 0 1 1 1.79 0',
  { paint: 'black' },
);
export const IconRequestReason = icon(
  'M4 2h16a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-6.1l-3.7 3.71q-.31.29-.7.29H9a1 1 0 0 1-1-1v-3H4a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2m8.19 3.5q-1.33 0-2.14.54c-.55.36-.83.96-.78 1.65h1.97q.01-.42.26-.63.3-.21.69-.21.48 0 .76.26.27.25.27.69 0 .42-.22.74-.25.33-.64.54-.77.48-1.07.84Q11 10.27 11 11h2q0-.41.14-.68.13-.25.52-.47.7-.31 1.13-.85.44-.55.44-1.2 0-1.05-.81-1.68a3.6 3.6 0 0 0-2.23-.62M11 12v2h2v-2z',
  { bare: true },
);
export const IconSkill = icon(
  'M20 6h-4V4a2 2 0 0 0-2-2h-4a2 2 0 0 0-2 2v2H4c-1.11 0-1.99.89-1.99 2L2 19a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2V8a2 2 0 0 0-2-2m-6 0h-4V4h4z',
  { paint: 'black' },
);
/**
 * Three stars of four points, one below the other: around 5.5, 6.5 with a reach of 4.5, around
 * 15.5, 19 with 8.5, and around 7, 31.5 with 5. That makes the drawing much taller than wide,
 * hence the box of 25 by 38.
 */
export const IconSuccessStars = icon(
  'm15.5 10.5-2.32 6.18L7 19l6.18 2.32 2.32 6.18 2.32-6.18L24 19l-6.18-2.32zM5.5 2 4.27 5.27 1 6.5l3.27 1.23L5.5 11l1.23-3.27L10 6.5 6.73 5.27zM7 26.5l-1.36 3.64L2 31.5l3.64 1.36L7 36.5l1.36-3.64L12 31.5l-3.64-1.36z',
  { viewBox: [25, 38] },
);
/**
 * Takes its outline from brandSymbol, so a change to that symbol shows here too. With a single
 * number translate moves it sideways only, by 0.3 to the right.
 */
export const IconTandro = icon(
  (color) => <Path d={brandSymbol} transform="translate(0.3)" fill={color} />,
  { paint: 'none', viewBox: [25, 24], width: 24, height: 24 },
);
export const IconTeam = icon(
  'M16 11.5a3 3 0 0 0 2.99-3 3 3 0 1 0-2.99 3m-8 0a3 3 0 0 0 2.99-3 3 3 0 1 0-2.99 3m0 2c-2.33 0-7 1.17-7 3.5v2.5h14V17c0-2.33-4.67-3.5-7-3.5m8 0q-.44 0-.97.05C16.19 14.39 17 15.52 17 17v2.5h6V17c0-2.33-4.67-3.5-7-3.5',
  { viewBox: [24, 25] },
);
export const IconThumbsUp = icon(
  'M1.5 21h4V9h-4zm22-11a2 2 0 0 0-2-2h-6.31l.95-4.57.03-.32c0-.41-.17-.79-.44-1.06L14.67 1 8.09 7.59c-.37.36-.59.86-.59 1.41v10c0 1.1.9 2 2 2h9c.83 0 1.54-.5 1.84-1.22l3.02-7.05q.14-.34.14-.73z',
  { viewBox: [25, 24] },
);
export const IconTvSignIn = icon(
  'M17.27 0c.91 0 1.66.7 1.73 1.6v10.49c0 .9-.7 1.66-1.6 1.73h-6.17v1.73h1.72v1.72h-6.9v-1.72h1.72v-1.73H1.73c-.91 0-1.66-.71-1.73-1.6V1.73C0 .8.7.07 1.6 0zm0 1.73H1.73v10.36h15.54zM9.5 7.77c1.9 0 3.45.78 3.45 1.73v.86h-6.9V9.5c0-.95 1.54-1.73 3.45-1.73m0-4.32a1.73 1.73 0 1 1 0 3.46 1.73 1.73 0 0 1 0-3.46',
  { paint: 'none', viewBox: [20, 20] },
);
/**
 * The eye, the circle of radius 5 and the pupil of radius 3 run in alternating directions, so the
 * circle is a hole and the pupil in it is filled again. The low box of 23 by 16 leaves about half
 * a unit around the eye.
 */
export const IconVisibility = icon(
  'M11.5.5C6.5.5 2.23 3.61.5 8a11.83 11.83 0 0 0 22 0c-1.73-4.39-6-7.5-11-7.5m0 12.5a5 5 0 1 1 0-10 5 5 0 0 1 0 10m0-8a3 3 0 1 0 0 6 3 3 0 0 0 0-6',
  { paint: 'none', viewBox: [23, 16] },
);

/**
 * The names are matched as they are written here, without the custom/ that Icon takes before them.
 * Partial makes a look-up yield a possible undefined, so whoever reads the table has to deal with
 * a name that is not in it.
 */
export const customIcons: Partial<Record<string, CustomIcon>> = {
  announcement: IconAnnouncement,
  apply: IconApply,
  'assignment-open': IconAssignmentOpen,
  attachment: IconAttachment,
  calendar: IconCalendar,
  'calendar-today': IconCalendarToday,
  campaign: IconCampaign,
  check: IconCheck,
  'check-circle-outline': IconCheckCircleOutline,
  comment: IconComment,
  dashboard: IconDashboard,
  edit: IconEdit,
  'event-repeat': IconEventRepeat,
  expired: IconExpired,
  'export-arrow': IconExportArrow,
  'free-breakfast': IconFreeBreakfast,
  'heart-outlined': IconHeartOutlined,
  hourglass: IconHourglass,
  'hourglass-outlined': IconHourglassOutlined,
  'hourly-wage': IconHourlyWage,
  'inbox-customize': IconInboxCustomize,
  'internal-note': IconInternalNote,
  location: IconLocation,
  magic: IconMagic,
  message: IconMessage,
  monetization: IconMonetization,
  'monetization-circle': IconMonetizationCircle,
  'must-have': IconMustHave,
  note: IconNote,
  notification: IconNotification,
  'organizational-structure': IconOrganizationalStructure,
  person: IconPerson,
  'person-outline': IconPersonOutline,
  'phone-clock': IconPhoneClock,
  'planned-sheet': IconPlannedSheet,
  premium: IconPremium,
  'preparation-time': IconPreparationTime,
  qualification: IconQualification,
  'raised-hand': IconRaisedHand,
  'raised-hand-circle': IconRaisedHandCircle,
  recruitment: IconRecruitment,
  replace: IconReplace,
  'request-reason': IconRequestReason,
  skill: IconSkill,
  'success-stars': IconSuccessStars,
  tandro: IconTandro,
  team: IconTeam,
  'thumbs-up': IconThumbsUp,
  'tv-sign-in': IconTvSignIn,
  visibility: IconVisibility,
};
