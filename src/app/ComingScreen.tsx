import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { Heading } from '@/ui/Heading';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  title: string;
  /** Leaves a screen above the tabs. */
  onClose?: () => void;
}

/** Stands where a feature is still to be built. */
export function ComingScreen({ title, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <Screen style={styles.screen}>
      <View style={styles.header}>{onClose && <HeaderBackButton onPress={onClose} />}</View>
      <View style={styles.texts}>
        <Heading size={24} style={styles.centred}>
          {title}
        </Heading>
        <Text color={theme.colors.grey[700]}>{t('availability:comingSoon')}</Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: 8 },
  header: { height: 44, flexDirection: 'row' },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  centred: { textAlign: 'center' },
});
