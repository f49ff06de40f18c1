import { Circle, Path, Rect, Svg } from '@/platform/svg';
import { theme } from '@/ui/theme';

const { white, primary, secondary, grey } = theme.colors;

/** Many cards above a funnel, and the one that comes through. */
export const NeedFiltersPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 230 230">
    <Circle cx={115} cy={115} r={104} fill={primary[50]} />
    {[
      [52, 46, secondary[300]],
      [94, 34, primary[300]],
      [136, 46, secondary[400]],
      [72, 66, primary[200]],
      [116, 64, primary[400]],
    ].map(([x, y, color]) => (
      <Rect
        key={x}
        x={x}
        y={y}
        width={42}
        height={26}
        rx={6}
        fill={color as string}
        stroke={white}
        strokeWidth={3}
      />
    ))}
    <Path
      d="M58 98h114l-44 48v30l-26 12v-42z"
      fill={white}
      stroke={primary[500]}
      strokeWidth={5}
      strokeLinejoin="round"
    />
    <Path d="M76 110h78" stroke={grey[300]} strokeWidth={5} strokeLinecap="round" />
    <Rect x={94} y={194} width={42} height={20} rx={6} fill={secondary[500]} />
  </Svg>
);
