import { StyleSheet } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { openOutside } from '@/platform/openOutside';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { theme } from '@/ui/theme';

export function RecaptchaNotice() {
  const { t } = useTranslation();
  const open = (address: string) => () => void openOutside(address);
  return (
    <Text size={12} color={theme.colors.grey[700]} style={styles.notice}>
      <RichText
        i18nKey="login:newPassword.recaptcha"
        tags={{
          RecaptchaPrivacy: <TextLink onPress={open(t('shared:auth.recaptcha.privacyLink'))} />,
          RecaptchaTerms: <TextLink onPress={open(t('shared:auth.recaptcha.termsLink'))} />,
        }}
      />
    </Text>
  );
}

const styles = StyleSheet.create({ notice: { textAlign: 'center' } });
