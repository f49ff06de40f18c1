import type { StyleProp, ViewStyle } from 'react-native';
import { makeLegible, mixColors, numberToHexColor } from '@/model/organisation/colors';
import { Icon } from '@/ui/Icon';
import { Chip } from '@/ui/people/Chip';
import { theme } from '@/ui/theme';

interface Props {
  label: string;
  /** 0xRRGGBB */
  stepColor: number;
  onPress?: () => void;
  /** Shows that other steps can be chosen. */
  endIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Where a candidate stands, tinted with the step's colour. */
export function RecruitmentStepChip({ label, stepColor, onPress, endIcon = true, style }: Props) {
  const tint = numberToHexColor(stepColor);
  const color = makeLegible(tint, mixColors(tint, theme.colors.white, 75));
  return (
    <Chip
      size="medium"
      customColor={tint}
      endIcon={
        endIcon ? (
          <Icon name="material-community/chevron-down" size={18} color={color} />
        ) : undefined
      }
      onPress={onPress}
      style={[{ borderRadius: 6 }, style]}
      textStyle={[theme.customFonts.inter.semiBold, { color }]}
    >
      {label}
    </Chip>
  );
}
