/*
 * Draws the contract in a 230 by 230 coordinate space that is scaled to the given size. SVG paints
 * in document order, so the sheet comes before its lines, and the ribbon before the round seal
 * that hides its upper end.
 */
import { Circle, Path, Rect, Svg } from '@/platform/svg';
import { theme } from '@/ui/theme';

/**
 * The two accepted lines derive from their y: 86 puts the tick's start at 92 and its text strokes
 * at 88 and 98.
 */
const { white, primary, secondary, grey } = theme.colors;

/** A contract with two accepted lines, sealed. */
export const TermsPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 230 230">
    <Circle cx={115} cy={115} r={104} fill={primary[50]} />
    <Rect x={62} y={38} width={106} height={146} rx={10} fill={white} stroke={grey[300]} />
    <Rect x={80} y={56} width={52} height={10} rx={5} fill={primary[400]} />
    {[86, 116].map((y) => (
      <Path
        key={y}
        d={`M80 ${y + 6}l5 5 9-10M106 ${y + 2}h44M106 ${y + 12}h30`}
        fill="none"
        stroke={secondary[400]}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ))}
    <Path d="M82 158c8-12 12-12 14 0s8 8 14-2" fill="none" stroke={grey[600]} strokeWidth={3} />
    <Path d="M146 166l-8 30 16-8 16 8-8-30z" fill={primary[500]} />
    <Circle cx={154} cy={158} r={20} fill={primary[400]} stroke={white} strokeWidth={4} />
    <Path
      d="M146 158l6 6 10-11"
      fill="none"
      stroke={white}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
