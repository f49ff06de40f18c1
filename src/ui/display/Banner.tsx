import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { makeLegible } from '@/model/organisation/colors';
import { lighten } from '../lighten';
import { Text } from '../Text';
import { theme } from '../theme';
import { BannerBase } from './BannerBase';

type Severity = 'info' | 'secondary' | 'warning';

interface Props {
  children: ReactNode;
  /** Takes the place of the severity's icon. */
  iconName?: string;
  severity?: Severity;
  style?: StyleProp<ViewStyle>;
}

const { highlight, primary, secondary, white } = theme.colors;
const INFORMATION = 'material-community/information-outline';

const looks: Record<Severity, { icon: string; iconColor: string; text: string; strip: ViewStyle }> =
  {
    info: {
      icon: INFORMATION,
      iconColor: primary[400],
      text: '#5f4484',
      strip: {
        backgroundColor: primary[100],
        borderBottomWidth: 1,
        borderColor: primary[200],
      },
    },
    secondary: {
      icon: INFORMATION,
      iconColor: white,
      text: white,
      // The brand's own shade would leave white letters hardly readable.
      strip: { backgroundColor: makeLegible(secondary[400], white) },
    },
    warning: {
      icon: 'material-community/alert-outline',
      iconColor: '#FA9C3D',
      text: '#694A28',
      strip: { backgroundColor: lighten(highlight.high, 0.45) },
    },
  };

/** A strip as wide as the screen that tells something about what is below. */
export function Banner({ children, iconName, severity = 'info', style }: Props) {
  const { icon, iconColor, text, strip } = looks[severity];
  return (
    <BannerBase icon={iconName ?? icon} iconColor={iconColor} style={[styles.strip, strip, style]}>
      <Text
        size={13}
        weight={severity === 'warning' ? 'bold' : 'medium'}
        color={text}
        style={styles.text}
      >
        {children}
      </Text>
    </BannerBase>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12, paddingVertical: 10, paddingStart: 12, paddingEnd: 15 },
  text: { flex: 1, lineHeight: 16 },
});
