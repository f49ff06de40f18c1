import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ChallengeType } from '@/model/account/Account';
import { useAuthApi } from '@/model/account/AuthApi';
import { useCurrentAccount, useCurrentGroup } from '@/model/account/SessionContext';
import { useAccount } from '@/session/useAccount';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { RowGroup } from '@/ui/layout/RowGroup';
import { ValueRow } from '@/ui/layout/ValueRow';
import { Dialog } from '@/ui/overlay/Dialog';
import { reachAround } from '@/ui/Reach';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { theme } from '@/ui/theme';
import { useMemberContext } from '../MemberContext';
import { useProfileRights } from './useProfileRights';

const { highlight } = theme.colors;

/** Whether a code is asked for at each sign-in. Its owner alone can start that, by signing in anew. */
export function SecuritySection() {
  const { t } = useTranslation();
  const { member } = useMemberContext();
  const currentAccount = useCurrentAccount();
  const group = useCurrentGroup();
  const { canSeeSecurity } = useProfileRights();
  const { account, read } = useAccount(canSeeSecurity ? member.accountId : undefined);
  const authApi = useAuthApi();
  const { logout } = useSessionActions();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  // A write of its own: a logout waits for those that were begun before it.
  const { run: leave, isRunning: isLeaving } = useWrite({ mayRepeat: true, write: logout });
  const { run: activate, isRunning } = useWrite({
    write: () => authApi.ignoreMfa(false),
    mayRepeat: true,
    onDone() {
      const { email, phoneE164 } = account ?? currentAccount ?? {};
      void leave({ userName: email || phoneE164 });
    },
  });
  const isUnknown = member.hasAccount && !account;
  if (!canSeeSecurity || !group?.mfaSettings?.enabled || (isUnknown && read.error)) return null;

  const factor = account?.mfa?.configs?.find(({ validated }) => validated)?.type;
  const isOwnAccount = !!currentAccount && member.accountId === currentAccount._id;
  return (
    <>
      <RowGroup title={t('members:security.title')}>
        <ValueRow
          title={t('members:security.mfa.title')}
          size={17}
          value={
            isUnknown ? (
              '…'
            ) : isOwnAccount && !factor ? (
              <TextLink
                weight="semiBold"
                size={17}
                style={reachAround}
                onPress={() => setIsAsking(true)}
              >
                {t('members:security.mfa.activate')}
              </TextLink>
            ) : (
              <View style={styles.state}>
                <View
                  style={[
                    styles.dot,
                    { backgroundColor: factor ? highlight.good : highlight.high },
                  ]}
                />
                <Text size={17}>{t(`members:security.mfa.${factor ? 'active' : 'inactive'}`)}</Text>
              </View>
            )
          }
        />
        {factor && (
          <ValueRow
            title={t('members:security.mfa.challenge')}
            size={17}
            value={t(`members:security.mfa.${factor === ChallengeType.SMS ? 'sms' : 'email'}`)}
          />
        )}
      </RowGroup>
      <Dialog
        visible={isAsking}
        iconName="material-community/alert-outline"
        iconVariant="warning"
        title={t('members:security.mfa.confirmActivationTitle')}
        contentText={t('members:security.mfa.confirmActivationMessage')}
        secondaryButtonText={t('cancel')}
        primaryActionText={t('confirm')}
        isBusy={isRunning || isLeaving}
        confirmAction={() => void activate()}
        onDismiss={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
