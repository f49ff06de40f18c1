import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import { brandSymbol } from './brandSymbol';
import { theme } from './theme';

const wordmark =
  'M63.98 20.31h18.95v4.18h-6.88v21.64h-5.18V24.49h-6.89zm21.39 15.5q0-3.11 1.24-5.51 1.24-2.41 3.37-3.7 2.12-1.3 4.75-1.3 2.3 0 4.02.93 1.72.92 2.75 2.33v-2.92h5.22v20.49h-5.22v-2.99q-1 1.44-2.75 2.38-1.76.95-4.06.95-2.59 0-4.71-1.33-2.13-1.34-3.37-3.76t-1.24-5.57m16.13.08q0-1.89-.74-3.24t-2-2.07q-1.25-.72-2.7-.72-1.44 0-2.66.7t-1.98 2.05-.76 3.2.76 3.24 2 2.13 2.64.74q1.45 0 2.7-.72 1.26-.73 2-2.08t.74-3.23m21.65-10.55q3.66 0 5.92 2.31t2.25 6.46v12.02h-5.18V34.81q0-2.44-1.22-3.75-1.22-1.32-3.33-1.32-2.14 0-3.38 1.32-1.24 1.31-1.24 3.75v11.32h-5.18V25.64h5.18v2.55q1.03-1.33 2.64-2.09t3.54-.76m11.76 10.47q0-3.11 1.24-5.51 1.24-2.41 3.39-3.7 2.14-1.3 4.77-1.3 2 0 3.81.87 1.82.87 2.89 2.32v-9.74h5.25v27.38h-5.25V43.1q-.96 1.52-2.7 2.44-1.74.93-4.04.93-2.59 0-4.73-1.33-2.15-1.34-3.39-3.76t-1.24-5.57m16.14.08q0-1.89-.74-3.24-.75-1.35-2-2.07-1.26-.72-2.7-.72t-2.67.7-1.98 2.05-.76 3.2.76 3.24 2 2.13 2.65.74q1.44 0 2.7-.72 1.25-.73 2-2.08.74-1.35.74-3.23m15.46-7.07q1-1.63 2.61-2.55 1.61-.93 3.68-.93v5.44h-1.37q-2.44 0-3.68 1.15-1.24 1.14-1.24 3.99v10.21h-5.18V25.64h5.18zm18.87 17.65q-2.96 0-5.33-1.32-2.36-1.31-3.72-3.71-1.35-2.41-1.35-5.55 0-3.15 1.39-5.55 1.39-2.41 3.79-3.72 2.41-1.32 5.37-1.32t5.36 1.32q2.41 1.31 3.8 3.72 1.38 2.4 1.38 5.55t-1.42 5.55-3.85 3.71q-2.42 1.32-5.42 1.32m0-4.52q1.41 0 2.65-.68t1.98-2.05.74-3.33q0-2.93-1.54-4.5-1.53-1.57-3.75-1.57t-3.72 1.57-1.5 4.5 1.46 4.49 3.68 1.57';

interface Props extends Omit<ComponentProps<typeof Svg>, 'width' | 'height'> {
  height?: number;
}

export function BrandLogo({ height = 0, ...rest }: Props) {
  return (
    <View role="img" aria-label="Tandro" style={styles.logo}>
      <Svg {...rest} width={3 * height} height={height} viewBox="0 0 198 66">
        <Path
          d={brandSymbol}
          fill={theme.colors.secondary[400]}
          transform="translate(2 7) scale(2.1667)"
        />
        <Path d={wordmark} fill={theme.colors.black} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center', marginBottom: 10, backgroundColor: theme.colors.white },
});
