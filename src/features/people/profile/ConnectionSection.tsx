import { useTranslation } from '@/i18n/useTranslation';
import { type Account, ChallengeType } from '@/model/account/Account';
import { accountService } from '@/model/account/accountService';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useAccount } from '@/session/useAccount';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { RowGroup } from '@/ui/layout/RowGroup';
import { EditEmailDialog } from '../fields/EditEmailDialog';
import { EditPhoneDialog } from '../fields/EditPhoneDialog';
import { ProfileFieldRow, ValuesToCome } from '../fields/ProfileFieldRow';
import { useEditInPlace } from '../fields/useEditInPlace';
import { useMemberContext } from '../MemberContext';
import { PendingInvitation } from './PendingInvitation';
import { useProfileRights } from './useProfileRights';

const { EMAIL, SMS } = ChallengeType;

/** What somebody signs in with, or that they have not joined yet. */
export function ConnectionSection() {
  const { t } = useTranslation();
  const { member } = useMemberContext();
  const { isOwn, leads, canEditHr, canInvite } = useProfileRights();
  const canSee = isOwn || canEditHr;
  const { account, read } = useAccount(canSee ? member.accountId : undefined);
  if (!member.hasAccount) return leads && canInvite ? <PendingInvitation /> : null;
  if (!canSee) return null;
  if (!account && read.error)
    return (
      <RowGroup title={t('settings:connexionInformation')}>
        <NotLoaded {...read} />
      </RowGroup>
    );
  return (
    <ValuesToCome value={!account}>
      <Connection accountId={member.accountId ?? ''} account={account} isOwn={isOwn} />
    </ValuesToCome>
  );
}

interface ConnectionProps {
  accountId: string;
  account?: Account;
  isOwn: boolean;
}

function Connection({ accountId, account, isOwn }: ConnectionProps) {
  const { t } = useTranslation();
  const { formatPhoneNumber } = useLocalization();
  const ofAccount = {
    record: account,
    queryKey: accountService.get.key(accountId),
    load: () => accountService.get(accountId),
    update: (changes: Partial<Account>) => accountService.update(accountId, changes),
  };
  const email = useEditInPlace({ ...ofAccount, name: 'email' });
  const phone = useEditInPlace({ ...ofAccount, name: 'phone' });
  const isFactor = (factor: ChallengeType) =>
    !!account?.mfa?.configs?.some(({ type, validated }) => validated && type === factor);
  return (
    <>
      <RowGroup title={t('settings:connexionInformation')}>
        <ProfileFieldRow
          title={t('settings:email')}
          value={account?.email}
          placeholder={t('notDefined')}
          disabled={!isOwn || isFactor(EMAIL)}
          onPress={email.open}
        />
        <ProfileFieldRow
          title={t('settings:phone')}
          value={account?.phone && formatPhoneNumber(account.phone)}
          placeholder={t('notDefined')}
          disabled={!isOwn || isFactor(SMS)}
          onPress={phone.open}
        />
      </RowGroup>
      {/* Without either of them nobody could sign in again. */}
      <EditEmailDialog
        {...email.dialog}
        title={t('settings:editEmail')}
        required={!account?.phone}
      />
      <EditPhoneDialog
        {...phone.dialog}
        title={t('settings:editPhone')}
        required={!account?.email}
      />
    </>
  );
}
