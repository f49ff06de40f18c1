import { StyleSheet, View } from 'react-native';
import { keyOf } from '@/http/reading';
import { withChanges } from '@/http/withChanges';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { ComChannels } from '@/model/account/notificationSettings';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import { memberService } from '@/model/organisation/members/memberService';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';
import { receivesMessages } from '@/platform/notifications';
import { usePermissions } from '@/session/company/usePermissions';
import { useChoices } from '@/http/useChoices';
import { useOpenSettings } from '@/session/useOpenSettings';
import { Choice } from '@/ui/controls/Choice';
import { RowGroup } from '@/ui/layout/RowGroup';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useMemberContext } from '../MemberContext';
import { NotificationSettingsList } from './NotificationSettingsList';
import { usePushMessages } from './usePushMessages';

const { PUSH_CHANNEL_FLAG, EMAIL_CHANNEL_FLAG, SMS_CHANNEL_FLAG } = ComChannels;

/** In which language and on which ways the service tells somebody what happens. */
export function MemberPreferencesTab() {
  const { t } = useTranslation();
  const { member, account } = useMemberContext();
  const locale = member.locale ?? 'en';
  const comChannels = member.comChannels ?? 0;
  const group = useCurrentGroup();
  // Of all others' devices, and of a browser's owner's phone, nothing is known here.
  const isHere = usePermissions().getIsCurrentUser(member._id) && receivesMessages;
  const { isAllowed, connect } = usePushMessages(isHere);
  const openSettings = useOpenSettings();
  const { getById } = useMembersApi();
  const choose = useChoices<MemberWithFutureChanges>(keyOf(memberEndpoints.get, member._id), () =>
    getById(member._id),
  );

  const chooseLanguage = (next: string) =>
    next !== member.locale &&
    choose({
      // Whoever returns to the former language need not wait until the other is saved.
      id: `${locale} ${next}`,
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
    push: has(PUSH_CHANNEL_FLAG) && (!isHere || isAllowed === true),
    email: has(EMAIL_CHANNEL_FLAG),
    sms: has(SMS_CHANNEL_FLAG) && hasSMS,
    enforceSMS: !!group?.enforceSMSNotifications,
  };
  async function tickPush() {
    if (isHere && isAllowed === undefined) return openSettings();
    const isSaved = await tick(PUSH_CHANNEL_FLAG, !open.push);
    if (isSaved && isHere && !open.push && !(await connect())) openSettings();
  }

  return (
    <>
      <RowGroup title={t('settings:communications')}>
        <View role="radiogroup" aria-label={t('settings:communications')} style={styles.options}>
          {(['en', 'fr', 'es'] as const).map((language) => (
            <Option
              key={language}
              kind="radio"
              isTicked={language === locale}
              label={t(language)}
              onPress={() => chooseLanguage(language)}
            />
          ))}
        </View>
      </RowGroup>
      <RowGroup title={t('settings:notifications')}>
        <View style={styles.options}>
          <Option
            kind="checkbox"
            isTicked={open.push}
            label={t('notifications:allowPush')}
            onPress={tickPush}
          />
          <Option
            kind="checkbox"
            isTicked={open.email}
            label={t('notifications:allowEmail')}
            onPress={() => tick(EMAIL_CHANNEL_FLAG, !open.email)}
          />
          {hasSMS && (
            <Option
              kind="checkbox"
              isTicked={open.sms}
              label={t('notifications:allowSMS')}
              onPress={() => tick(SMS_CHANNEL_FLAG, !open.sms)}
            />
          )}
        </View>
      </RowGroup>
      {member.accountId && (open.push || open.email || open.sms) && (
        <NotificationSettingsList accountId={member.accountId} open={open} />
      )}
    </>
  );
}

interface OptionProps {
  kind: 'checkbox' | 'radio';
  isTicked: boolean;
  label: string;
  onPress: () => unknown;
}

const Option = ({ kind, isTicked, label, onPress }: OptionProps) => (
  <Choice kind={kind} status={isTicked ? 'checked' : 'unchecked'} onPress={() => void onPress()}>
    <Text size={16} style={styles.label}>
      {label}
    </Text>
  </Choice>
);

const styles = StyleSheet.create({
  options: { paddingHorizontal: 6, backgroundColor: theme.colors.white },
  label: { flexShrink: 1 },
});
