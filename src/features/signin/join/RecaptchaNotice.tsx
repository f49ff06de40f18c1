import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { openOutside } from '@/platform/openOutside';
import { TextLink } from '@/ui/TextLink';
import { SmallPrint } from '../SmallPrint';

export function RecaptchaNotice() {
  const { t } = useTranslation();
  const open = (address: string) => () => void openOutside(address);
  return (
    <SmallPrint>
      <RichText
        i18nKey="login:newPassword.recaptcha"
        tags={{
          RecaptchaPrivacy: <TextLink onPress={open(t('shared:auth.recaptcha.privacyLink'))} />,
          RecaptchaTerms: <TextLink onPress={open(t('shared:auth.recaptcha.termsLink'))} />,
        }}
      />
    </SmallPrint>
  );
}
