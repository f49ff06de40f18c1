import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { PremiumChoice, PremiumDecisions } from '@/model/scheduling/premium/choosePremiums';
import { ChipsField } from '@/ui/controls/ChipsField';
import { Chip } from '@/ui/display/Chip';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { useField } from '@/ui/form/FieldContext';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { OptionList } from '@/ui/selection/OptionList';
import { PickerActions } from '@/ui/selection/PickerActions';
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
  /** What was pressed in the list and is neither confirmed nor cancelled; all else follows the shift. */
  const [pressed, setPressed] = useState<PremiumDecisions>({});
  const isTicked = ({ key, isChosen }: PremiumChoice) => pressed[key] ?? isChosen;
  const close = () => setIsOpen(false);
  const end = () => {
    setPressed({});
    close();
  };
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
      <BottomSheet visible={isOpen} title={t('event:detail.premium')} onDismiss={close} hasList>
        <OptionList
          kind="checkbox"
          options={choices}
          label={({ premium }) => nameOf(premium)}
          isMarked={isTicked}
          isDisabled={({ premium }) => !!premium.locked && !canEditFinance}
          onPress={(choice) => setPressed({ ...pressed, [choice.key]: !isTicked(choice) })}
        />
        <PickerActions
          onCancel={end}
          onSelect={() => {
            const changed = choices.filter((choice) => isTicked(choice) !== choice.isChosen);
            onSelect(
              changed.reduce((all, { key, isChosen }) => ({ ...all, [key]: !isChosen }), decided),
            );
            end();
          }}
        />
      </BottomSheet>
    </>
  );
}
