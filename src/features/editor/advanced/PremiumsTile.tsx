/*
 * Shows the premiums of the surrounding form field as chips and lets them be changed in a sheet.
 * It reads and writes through the field context, so it has to stand inside a field whose value is
 * a list of premiums. The sheet is told to keep its ticks when it is dismissed, and hands over a
 * new list through onSelect.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { ChipsField } from '@/ui/controls/ChipsField';
import { Chip } from '@/ui/display/Chip';
import { useField } from '@/ui/form/FieldContext';
import { isSameValue } from '@/ui/form/isSameValue';
import { TickSheet } from '@/ui/selection/TickSheet';

interface Props {
  premiumOptions: readonly EventPremium[];
  disabled?: boolean;
  /** Others leave locked premiums as they are. */
  canEditFinance: boolean;
}

/** Those made for one shift alone have no id. */
const isSame = (a: EventPremium, b: EventPremium) =>
  a._id || b._id ? a._id === b._id : isSameValue(a, b);

/** What a shift pays beyond the hours, as a value of the form around it. */
export function PremiumsTile({ premiumOptions, disabled = false, canEditFinance }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  // A field without a value counts as an empty list, which leads to the placeholder below.
  const { value: premiums = [], onSelect } = useField<EventPremium[]>();
  const [isOpen, setIsOpen] = useState(false);
  // Keyed by index, since a premium made for one shift alone has no id. The chips show only if
  // there are options to choose from; otherwise a text says that there are none.
  const chips = premiums.length
    ? premiums.map((premium, index) => (
        <Chip key={index} fullWidth>
          {nameOf(premium)}
        </Chip>
      ))
    : t('placeholders.premium');
  return (
    <>
      <ChipsField
        title={t('fields.premiums')}
        chips={premiumOptions.length ? chips : t('event:premiums.empty_premiums')}
        disabled={disabled || !premiumOptions.length}
        onPress={() => setIsOpen(true)}
      />
      <TickSheet
        visible={isOpen}
        title={t('event:detail.premium')}
        options={premiumOptions}
        label={nameOf}
        selected={premiums}
        keepsTicks
        isSame={isSame}
        isDisabled={({ locked }) => !!locked && !canEditFinance}
        valueChanged={onSelect}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
