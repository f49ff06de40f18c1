import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { toStoredNumber } from '@/model/formatting/phoneNumbers';
import { openMail, openPhone, openTextMessage } from '@/platform/openOutside';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { RowGroup } from '@/ui/layout/RowGroup';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { EditEmailDialog } from '../fields/EditEmailDialog';
import { EditPhoneDialog } from '../fields/EditPhoneDialog';
import { EditTextDialog } from '../fields/EditTextDialog';
import { ProfileFieldRow } from '../fields/ProfileFieldRow';
import { useMemberField } from '../fields/useEditInPlace';
import { useMemberContext } from '../MemberContext';
import { useProfileRights } from './useProfileRights';

/** The name, and how colleagues reach the member. */
export function ContactSection() {
  const { t } = useTranslation();
  const { formatPhoneNumber } = useLocalization();
  const { member } = useMemberContext();
  const { isOwn, canViewHr, canEditContact } = useProfileRights();
  const { email, phoneE164 } = member;
  const firstName = useMemberField('fName');
  const lastName = useMemberField('lName');
  const mail = useMemberField('email');
  const phone = useMemberField('phoneE164');

  const row = (title: string, value: string | undefined, onPress: () => void) => (
    <ProfileFieldRow
      {...{ title, value, onPress }}
      placeholder={t('notDefined')}
      disabled={!canEditContact}
    />
  );
  return (
    <>
      <RowGroup title={t('settings:contact')}>
        {canViewHr && row(t('settings:firstName'), member.fName, firstName.open)}
        {canViewHr && row(t('settings:lastName'), member.lName, lastName.open)}
        {row(t('settings:email'), email, mail.open)}
        {row(t('settings:phone'), phoneE164 && formatPhoneNumber(phoneE164), phone.open)}
        {canViewHr && !isOwn && (email || phoneE164) && <ContactButton {...{ email, phoneE164 }} />}
      </RowGroup>
      <EditTextDialog
        {...firstName.dialog}
        title={t('settings:editFirstName')}
        textAffix={t('settings:firstName')}
        required
      />
      <EditTextDialog
        {...lastName.dialog}
        title={t('settings:editName')}
        textAffix={t('settings:lastName')}
        required
      />
      <EditEmailDialog {...mail.dialog} title={t('settings:editEmail')} />
      <EditPhoneDialog
        {...phone.dialog}
        title={t('settings:editPhone')}
        // Otherwise what was saved though the answer was lost would pass for a colleague's number.
        onEditValue={async (text) => phone.dialog.onEditValue(await toStoredNumber(text))}
      />
    </>
  );
}

function ContactButton({ email, phoneE164 }: { email?: string; phoneE164?: string }) {
  const { t } = useTranslation();
  const { formatPhoneNumber } = useLocalization();
  const { showActionSheet } = useActionSheet();
  const phone = phoneE164 && formatPhoneNumber(phoneE164);
  const contact = () =>
    showActionSheet({
      options: [
        ...(phoneE164
          ? [
              {
                text: t('actionsheet.call_phone', { phone }),
                handler: () => void openPhone(phoneE164),
              },
              {
                text: t('actionsheet.send_sms', { phone }),
                handler: () => void openTextMessage(phoneE164),
              },
            ]
          : []),
        ...(email
          ? [{ text: t('actionsheet.send_email', { email }), handler: () => void openMail(email) }]
          : []),
        { text: t('actionsheet.cancel'), cancelOption: true },
      ],
    });
  return <ProfileActionButton title={t('members:contactEmployee')} onPress={contact} />;
}
