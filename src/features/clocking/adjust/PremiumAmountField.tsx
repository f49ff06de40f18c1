import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { ValueTile } from '@/ui/controls/ValueTile';
import { parseDecimal } from '@/ui/form/parseDecimal';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';
import { ComparisonRow } from './ComparisonRow';

interface Props {
  /** As the shift has it. */
  premium: EventPremium;
  /** As it is to become. */
  amount?: number;
  shiftIsOver: boolean;
  /** The amount belongs to other hours; that of the present ones is on its way. */
  isToCome: boolean;
  onChange: (amount: number) => void;
}

const icon = 'custom/premium';

export function PremiumAmountField({
  premium,
  amount = 0,
  shiftIsOver,
  isToCome,
  onChange,
}: Props) {
  const { t, i18n } = useTranslation();
  const { formatMoney } = useLocalization();
  const nameOf = useNameOf();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const title = nameOf(premium);
  if (!shiftIsOver || !premium.canBeUpdated) {
    const why = shiftIsOver ? 'premiumDisabledDescription' : 'fieldDisabledDescription';
    return <ComparisonRow {...{ icon, title }} label={t(`clocking:adjustClocking.${why}`)} />;
  }
  return (
    <ComparisonRow {...{ icon, title }} label={formatMoney(premium.plannedPaidAmount ?? 0)}>
      <ValueTile
        title={title}
        label={formatMoney(amount)}
        disabled={isToCome}
        onPress={() => setIsOpen(true)}
      />
      <EditValueDialog
        visible={isOpen}
        title={title}
        textAffix={t('timesheet:paid_amount')}
        inputMode="decimal"
        initialValue={i18n.writeNumber(amount, 2)}
        isValid={(text) => (parseDecimal(text) ?? -1) >= 0}
        onEditValue={(text) => {
          close();
          onChange(parseDecimal(text) ?? 0);
        }}
        onDismiss={close}
      />
    </ComparisonRow>
  );
}
