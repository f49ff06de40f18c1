import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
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
  const { invitationRules } = useInvitationRules();
  const rule = invitationRules.find(({ _id }) => _id === ruleId);
  return (
    <ChoiceTile
      hasArrow
      title={t('fields.invitationRule')}
      label={rule && nameOf(rule)}
      disabled={disabled}
      options={invitationRules}
      describe={nameOf}
      isMarked={({ _id }) => _id === ruleId}
      onChoose={onChoose}
    />
  );
}
