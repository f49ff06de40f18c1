import { Image, StyleSheet } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { makeLegible } from '@/model/organisation/colors';
import { getLocalizedName } from '@/model/organisation/getLocalizedName';
import type { Group } from '@/model/organisation/Group';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { SignInHeading } from '../SignInHeading';

const { secondary, white } = theme.colors;

/** Greets a person whose account can join the company that invites. */
export function InvitedHeading({ group }: { group?: Group }) {
  const { t, i18n } = useTranslation();
  const companyName = getLocalizedName(group?.names, i18n.language, ['fr', 'en', 'es']);
  return (
    <SignInHeading
      picture={
        <Image
          source={require('@/../assets/images/already-has-account.png')}
          alt=""
          style={styles.picture}
        />
      }
      title={t('login:title')}
      subtitle={
        <RichText
          i18nKey="login:hasAccount.disclaimer"
          values={{ companyName }}
          tags={{ strong: <Text weight="bold" color={makeLegible(secondary[400], white)} /> }}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 150, height: 150, borderRadius: 75 },
});
