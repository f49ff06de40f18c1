import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { memberService } from '@/model/organisation/members/memberService';
import { MainNavigatorRoute } from '@/routes/main';
import { useWrite } from '@/http/useWrite';
import { HeaderMenu } from '@/ui/header/HeaderMenu';
import { Dialog } from '@/ui/overlay/Dialog';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { DataCopyDialog } from './DataCopyDialog';

/** What people can only ask for themselves: a copy of their data, and to be deactivated. */
export function MemberMenu({ member }: { member: Member }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [opened, setOpened] = useState<'data copy' | 'request sent'>();
  const close = () => setOpened(undefined);
  const { run: onDeactivateMember } = useWrite({
    write: (note: string) => memberService.archiveRequest(member._id, { note }),
    mayRepeat: true,
    onDone: () => setOpened('request sent'),
  });
  return (
    <>
      <HeaderMenu
        options={[
          {
            text: t('settings:askDataCopy'),
            icon: 'material-community/file-account-outline',
            handler: () => setOpened('data copy'),
          },
          {
            text: t('settings:askDeactivation'),
            icon: 'material-community/power-plug-off-outline',
            handler: () =>
              navigation.navigate(MainNavigatorRoute.Deactivation, { onDeactivateMember }),
          },
        ]}
      />
      <DataCopyDialog visible={opened === 'data copy'} email={member.email} onDismiss={close} />
      <Dialog
        visible={opened === 'request sent'}
        iconName="material-community/email-check-outline"
        iconVariant="assign"
        title={t('settings:titleDeactivationDialog')}
        contentText={t('settings:subtitleDeactivationDialog')}
        primaryActionText={t('done')}
        confirmAction={close}
        onDismiss={close}
      >
        <Text color={theme.colors.grey[700]} style={styles.note}>
          {t('settings:contentDeactivationDialog')}
        </Text>
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'center' } });
