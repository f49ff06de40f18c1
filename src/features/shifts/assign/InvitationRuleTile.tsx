/*
 * Shows the chosen invitation rule in a tile and offers the loaded rules for another choice. The
 * id comes from the owner and a choice goes back through `onChoose`; the tile keeps neither.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { useInvitationRules } from './useInvitationRules';

interface Props {
  ruleId: string | null | undefined;
  disabled?: boolean;
  onChoose: (rule: InvitationRule) => void;
}

/** The rule by which people are invited to a shift. */
export function InvitationRuleTile({ ruleId, disabled, onChoose }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { invitationRules, read } = useInvitationRules();
  // For an id that is not among the rules the label is '…' until they are read, and empty
  // afterwards.
  const rule = invitationRules.find(({ _id }) => _id === ruleId);
  // Rules that were read before outlive a later error and can still be chosen.
  if (!read.data && read.error)
    return <NotLoadedRow title={t('fields.invitationRule')} {...read} />;
  return (
    <ChoiceTile
      hasArrow
      title={t('fields.invitationRule')}
      label={rule ? nameOf(rule) : ruleId && !read.data ? '…' : undefined}
      disabled={disabled}
      options={invitationRules}
      read={read}
      describe={nameOf}
      isMarked={({ _id }) => _id === ruleId}
      onChoose={onChoose}
    />
  );
}
