import { StyleSheet, View } from 'react-native';
import { makeLegible } from '@/model/organisation/colors';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  isActive: boolean;
  isValid: boolean;
  text: string;
}

const { grey, highlight, white } = theme.colors;

export function PasswordValidatorCheck({ isActive, isValid, text }: Props) {
  const color = makeLegible(isValid ? highlight.good : highlight.high, white);
  return (
    <View
      accessible
      role="checkbox"
      aria-label={text}
      aria-checked={isValid}
      aria-readonly
      tabIndex={-1}
      style={styles.row}
    >
      {/* The text stays where it is when the icon comes. */}
      <View style={styles.icon}>
        {isActive && (
          <Icon
            name={isValid ? 'custom/check' : 'material/close'}
            size={isValid ? 18 : 16}
            color={color}
          />
        )}
      </View>
      <Text size={12} color={isActive ? color : grey[700]} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 15 },
  icon: { width: 15, height: 15, marginRight: 4, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, lineHeight: 14 },
});
