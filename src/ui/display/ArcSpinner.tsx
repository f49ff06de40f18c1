import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/platform/svg';
import { theme } from '../theme';
import { Turning } from './Turning';

interface Props {
  spinnerColor?: string;
  /** In units of a 512-unit box. */
  arcStrokeWidth?: number;
}

/** An arc that fills its parent, and turns. */
export function ArcSpinner({
  spinnerColor = theme.colors.primary[400],
  arcStrokeWidth = 24,
}: Props) {
  const gradient = useId();
  const radius = 256 - arcStrokeWidth / 2;
  const at = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${Math.round(256 + radius * Math.cos(angle))} ${Math.round(256 + radius * Math.sin(angle))}`;
  };
  return (
    <Turning>
      <Svg width="100%" height="100%" viewBox="0 0 512 512">
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1" gradientTransform="rotate(20)">
            <Stop offset="0" stopColor={spinnerColor} stopOpacity={1} />
            <Stop offset="0.5" stopColor={spinnerColor} stopOpacity={0.5} />
            <Stop offset="0.75" stopColor={spinnerColor} stopOpacity={0.3} />
          </LinearGradient>
        </Defs>
        <Path
          d={`M${at(-90)} A${radius} ${radius} 0 0 1 ${at(30)}`}
          fill="none"
          stroke={`url(#${gradient})`}
          strokeWidth={arcStrokeWidth}
          strokeLinecap="round"
        />
      </Svg>
    </Turning>
  );
}
