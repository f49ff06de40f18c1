import type { Policy } from '@/model/account/systemEndpoints';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedName } from '@/model/organisation/getLocalizedName';
import { openOutside } from '@/platform/openOutside';
import { TextLink } from '@/ui/TextLink';
import { SmallPrint } from '../SmallPrint';

/** Says what a new account agrees to, with a link to each policy. */
export function PoliciesNotice({ policies }: { policies: Policy[] }) {
  const { i18n } = useTranslation();
  const open = (type: Policy['type']) => () => {
    const policy = policies.find((one) => one.type === type);
    void openOutside(getLocalizedName(policy?.urls, i18n.language));
  };
  return (
    <SmallPrint>
      <RichText
        i18nKey="login:newPassword.policiesNotice"
        tags={{
          Privacy: <TextLink onPress={open('PRIVACY')} />,
          Terms: <TextLink onPress={open('TERMS')} />,
        }}
      />
    </SmallPrint>
  );
}
