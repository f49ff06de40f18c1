import { StyleSheet, View } from 'react-native';
import { withChanges } from '@/http/withChanges';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { ComChannels } from '@/model/account/notificationSettings';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';
import { usePermissions } from '@/session/company/usePermissions';
import { useChoices } from '@/session/useChoices';
import { useOpenSettings } from '@/session/useOpenSettings';
import { Checkbox } from '@/ui/controls/Checkbox';
import { RadioOption } from '@/ui/controls/RadioOption';
import { theme } from '@/ui/theme';
import { ProfileSection } from '../fields/ProfileSection';
import { useMemberContext } from '../MemberContext';
import { NotificationSettingsList } from './NotificationSettingsList';
import { usePushMessages } from './usePushMessages';

const { PUSH_CHANNEL_FLAG, EMAIL_CHANNEL_FLAG, SMS_CHANNEL_FLAG } = ComChannels;

/** In which language and on which ways the service tells somebody what happens. */
export function MemberPreferencesTab() {
  const { t } = useTranslation();
  const { member, account } = useMemberContext();
  const { locale = 'en', comChannels = 0 } = member;
  const group = useCurrentGroup();
  const isOwn = usePermissions().getIsCurrentUser(member._id);
  const { isAllowed, connect } = usePushMessages(isOwn);
  const openSettings = useOpenSettings();
  const choose = useChoices<MemberWithFutureChanges>([useMembersApi().keys.getById(member._id)]);

  const chooseLanguage = (next: string) =>
    next !== locale &&
    void choose({
      id: next,
      change: (known) => withChanges(known, { locale: next }),
      save: () => memberService.update(member._id, { locale: next }),
    });
  const tick = (flag: ComChannels, isTicked: boolean) =>
    choose({
      id: String(flag),
      change: (known) => {
        const others = (known.comChannels ?? 0) & ~flag;
        return withChanges(known, { comChannels: isTicked ? others | flag : others });
      },
      save: (next) => memberService.update(member._id, { comChannels: next.comChannels }),
    });

  const has = (flag: ComChannels) => (comChannels & flag) !== 0;
  const hasSMS = !!group?.supportSMS && !!account?.phoneE164;
  const open = {
    // Only one's own device is known here.
    push: has(PUSH_CHANNEL_FLAG) && (!isOwn || isAllowed === true),
    email: has(EMAIL_CHANNEL_FLAG),
    sms: has(SMS_CHANNEL_FLAG) && hasSMS,
    enforceSMS: !!group?.enforceSMSNotifications,
  };
  async function tickPush() {
    if (isOwn && isAllowed === undefined) return openSettings();
    const isSaved = await tick(PUSH_CHANNEL_FLAG, !open.push);
    if (isSaved && isOwn && !open.push && !(await connect())) openSettings();
  }

  return (
    <>
      <ProfileSection title={t('settings:communications')}>
        <View role="radiogroup" aria-label={t('settings:communications')} style={styles.choices}>
          {(['en', 'fr', 'es'] as const).map((language) => (
            <RadioOption
              key={language}
              value={language}
              checked={language === locale}
              onPress={chooseLanguage}
            >
              {t(language)}
            </RadioOption>
          ))}
        </View>
      </ProfileSection>
      <ProfileSection title={t('settings:notifications')}>
        <View style={styles.choices}>
          <Checkbox checked={open.push} onPress={() => void tickPush()}>
            {t('notifications:allowPush')}
          </Checkbox>
          <Checkbox checked={open.email} onPress={() => void tick(EMAIL_CHANNEL_FLAG, !open.email)}>
            {t('notifications:allowEmail')}
          </Checkbox>
          {hasSMS && (
            <Checkbox checked={open.sms} onPress={() => void tick(SMS_CHANNEL_FLAG, !open.sms)}>
              {t('notifications:allowSMS')}
            </Checkbox>
          )}
        </View>
      </ProfileSection>
      {member.accountId && (open.push || open.email || open.sms) && (
        <NotificationSettingsList accountId={member.accountId} open={open} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  choices: { paddingHorizontal: 8, paddingVertical: 4, backgroundColor: theme.colors.white },
});
