import type { StyleProp, ViewStyle } from 'react-native';
import { makeLegible, mixColors, numberToHexColor } from '@/model/organisation/colors';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { RecruitmentStepOption } from '@/model/scheduling/candidate/endpoints';
import { Chip } from '@/ui/display/Chip';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';

interface Props {
  step: RecruitmentStepOption;
  /** Offers the other steps. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Where a candidate stands, tinted with the step's colour. */
export function RecruitmentStepChip({ step, onPress, style }: Props) {
  const nameOf = useNameOf();
  const tint = numberToHexColor(step.color ?? 0);
  const color = makeLegible(tint, mixColors(tint, theme.colors.white, 75));
  return (
    <Chip
      size="medium"
      customColor={tint}
      endIcon={onPress && <Icon name="material-community/chevron-down" size={18} color={color} />}
      onPress={onPress}
      style={[{ borderRadius: 6 }, style]}
      textStyle={theme.customFonts.inter.semiBold}
    >
      {nameOf(step)}
    </Chip>
  );
}
