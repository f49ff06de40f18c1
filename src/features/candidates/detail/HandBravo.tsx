/*
 * Draws a picture on a 200 by 200 grid that the viewBox scales to the wanted size. Later shapes
 * cover earlier ones, so the disc comes first and the hand last. Each strip of confetti is given
 * by its centre: the first, at 38, 62, starts at 31, 59, being 14 wide and 6 high, and turns by
 * -30 degrees about that centre. The x value is also the React key, so two strips must not share
 * one.
 */
import { Circle, Path, Rect, Svg } from '@/platform/svg';
import { theme } from '@/ui/theme';

const { white, primary, secondary, secondaryAccent } = theme.colors;

/** Strips of paper thrown into the air: where, how far turned, and in which colour. */
const confetti = [
  [38, 62, -30, secondary[400]],
  [62, 30, 20, secondaryAccent[400]],
  [102, 18, -10, primary[400]],
  [146, 34, 40, secondary[400]],
  [164, 70, -20, secondaryAccent[400]],
  [26, 104, 50, primary[300]],
  [174, 112, 15, primary[300]],
] as const;

/** A raised thumb among confetti. */
export const HandBravo = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 200 200">
    <Circle cx={100} cy={104} r={90} fill={primary[50]} />
    {confetti.map(([x, y, turn, color]) => (
      <Rect
        key={x}
        x={x - 7}
        y={y - 3}
        width={14}
        height={6}
        rx={3}
        fill={color}
        transform={`rotate(${turn} ${x} ${y})`}
      />
    ))}
    <Rect x={46} y={98} width={28} height={62} rx={8} fill={primary[500]} />
    <Circle cx={60} cy={146} r={4} fill={white} />
    <Path
      d="M80 104l20-46c3-8 18-6 18 8 0 12-4 20-6 26h34c14 0 16 16 6 20 8 5 6 17-3 19 6 5 3 16-6 17 3 7-3 14-13 14H98c-8 0-12-4-18-6z"
      fill={secondaryAccent[200]}
      stroke={primary[600]}
      strokeWidth={4}
      strokeLinejoin="round"
    />
    <Path
      d="M128 112h24M126 131h23M122 148h21"
      fill="none"
      stroke={primary[600]}
      strokeWidth={4}
      strokeLinecap="round"
    />
  </Svg>
);
