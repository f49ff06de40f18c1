import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import { decide, type PremiumDecisions } from '@/model/scheduling/premium/choosePremiums';
import { ChipsField } from '@/ui/controls/ChipsField';
import { Chip } from '@/ui/display/Chip';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { useField } from '@/ui/form/FieldContext';
import { TickSheet } from '@/ui/selection/TickSheet';
import type { usePremiums } from './usePremiums';

interface Props {
  premiums: ReturnType<typeof usePremiums>;
  disabled?: boolean;
  /** Others leave locked premiums as they are. */
  canEditFinance: boolean;
}

/** What a shift pays beyond the hours; the form around it keeps what the person decides. */
export function PremiumsTile({ premiums, disabled = false, canEditFinance }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { choices, read } = premiums;
  const { value: decided = {}, onSelect } = useField<PremiumDecisions>();
  const [isOpen, setIsOpen] = useState(false);
  if (read.error && !choices.length) return <NotLoadedRow title={t('fields.premiums')} {...read} />;
  const chosen = choices.filter(({ isChosen }) => isChosen);
  const chips = chosen.length
    ? chosen.map(({ key, premium }) => (
        <Chip key={key} fullWidth>
          {nameOf(premium)}
        </Chip>
      ))
    : t('placeholders.premium');
  return (
    <>
      <ChipsField
        title={t('fields.premiums')}
        chips={choices.length ? chips : read.isLoading ? '…' : t('event:premiums.empty_premiums')}
        disabled={disabled || !choices.length}
        onPress={() => setIsOpen(true)}
      />
      <TickSheet
        visible={isOpen}
        title={t('event:detail.premium')}
        options={choices}
        label={({ premium }) => nameOf(premium)}
        selected={chosen}
        keepsTicks
        isSame={(a, b) => a.key === b.key}
        isDisabled={({ premium }) => !!premium.locked && !canEditFinance}
        valueChanged={(ticked) => onSelect(decide(decided, choices, ticked))}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
