import { i18n } from '@/i18n/i18n';
import type { PremiumCalculationType } from '../scheduling/clocking/EventPremium';
import { formatHours } from './formatHours';
import { formatMoney } from './formatMoney';

/** Overtime is worked out as premiums are. */
interface Rule {
  calculationType: `${PremiumCalculationType}`;
  calculationAmount: number;
}

/** What a premium adds: "+$5.00", "+$2.50/h", "×1.5/h", "+2h". */
export function formatPremium({ calculationType, calculationAmount: amount }: Rule): string {
  const money = formatMoney(amount, i18n.language);
  const hour = i18n.t('formats.time.tokens.h');
  const texts: Partial<Record<string, string>> = {
    AMOUNT: `+${money}`,
    HOURLY_BONUS: `+${money}/${hour}`,
    HOURLY_MULTIPLIER: `×${i18n.writeNumber(amount)}/${hour}`,
    HOURS: `+${formatHours(amount)}`,
  };
  // A newer service may know more kinds than this app.
  return texts[calculationType] ?? i18n.writeNumber(amount);
}
