/*
 * Draws a member who has not been invited yet, using InvitationItem for the layout and adding a
 * line about when the invitation goes out and a button to send it now. The sending itself is left
 * to the parent.
 */
import { formatHours } from '@/model/formatting/formatHours';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { useLocalization } from '@/model/formatting/useLocalization';
import { toDateTime } from '@/model/time/instants';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';
import type { ActionSheetOption } from '@/ui/overlay/useActionSheet';
import { InvitationItem } from './InvitationItem';

interface Props {
  member: Member;
  isDraft: boolean;
  /** When the service will invite the member. */
  willBeInvitedOn?: number;
  /**
   * Decides alone whether the invite button is drawn; neither the draft state nor the date plays a
   * part.
   */
  forceInviteVisible: boolean;
  workingHours?: number;
  onInviteMember: (member: Member) => void;
  options: readonly ActionSheetOption[];
}

/** A member who will be invited next. */
export function FutureInvitationItem({
  member,
  isDraft,
  willBeInvitedOn,
  forceInviteVisible,
  workingHours,
  onInviteMember,
  options,
}: Props) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const now = useNow();
  // With a time of 10:00 the line names the date at 09:00, but at 10:05 it falls back to the text
  // for later, or to that for a draft. A draft with a time still ahead names the date too. With
  // neither a time nor a draft there is no line.
  const invitedOn = toDateTime(willBeInvitedOn);
  return (
    <InvitationItem
      member={member}
      hours={workingHours !== undefined && formatHours(workingHours)}
      options={options}
      action={
        forceInviteVisible && (
          <Button
            label={`${t('event:detail.invite')}: ${member.fullName}`}
            variant="text"
            color="primary"
            fullWidth={false}
            onPress={() => onInviteMember(member)}
          >
            {t('event:detail.invite')}
          </Button>
        )
      }
    >
      {(invitedOn || isDraft) && (
        <Text size={12} color={theme.colors.grey[700]}>
          {invitedOn && invitedOn > now
            ? t('members:detail.willBeInvitedOn', { date: formatDateAndTime(invitedOn) })
            : t(`members:detail.${isDraft ? 'willBeInvitedDraft' : 'willBeInvitedLater'}`)}
        </Text>
      )}
    </InvitationItem>
  );
}
