import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import type { LoginParams, LoginRoute } from '@/routes/signin';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { makeLegible } from '@/model/organisation/colors';
import { fullNameOf } from '@/model/organisation/personNames';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { GroupAvatar } from '@/ui/group/GroupAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { RecaptchaNotice } from '../join/RecaptchaNotice';
import { LoginWithMicrosoftButton } from '../providers/LoginWithMicrosoftButton';
import { SignInScreen } from '../SignInScreen';
import { useEnterpriseSignIn } from './useEnterpriseSignIn';

const { secondary, white } = theme.colors;

type Props = NativeStackScreenProps<LoginParams, LoginRoute.JoinEnterprise>;

export default function JoinEnterpriseScreen({ route }: Props) {
  const { accessCode, onboardingSession } = route.params;
  const { group, email } = onboardingSession;
  const { t, i18n } = useTranslation();
  const { signIn, isRunning, isPreparing } = useEnterpriseSignIn(email, accessCode);
  if (!group) return null;

  const groupName = group.getLocalizedName(i18n.language);
  return (
    <>
      <SignInScreen
        hasLogo
        picture={
          <View style={styles.logo}>
            <GroupAvatar group={group} variant="square" size={90} />
          </View>
        }
        title={
          <RichText
            i18nKey="login:joinEnterprise.title"
            values={{ groupName }}
            tags={{ Name: <Text color={makeLegible(secondary[400], white)} /> }}
          />
        }
        subtitle={
          <RichText
            i18nKey="login:joinEnterprise.subtitle"
            values={{ memberName: fullNameOf(onboardingSession) }}
            tags={{ Name: <Text weight="bold" /> }}
          />
        }
      >
        <LoginWithMicrosoftButton loading={isPreparing} onPress={() => email && void signIn()}>
          {t('login:enterprise.button')}
        </LoginWithMicrosoftButton>
        <RecaptchaNotice />
      </SignInScreen>
      {isRunning && <LoadingOverlay />}
    </>
  );
}

const styles = StyleSheet.create({
  logo: { ...theme.shadows.card, borderRadius: 8, backgroundColor: theme.colors.white },
});
