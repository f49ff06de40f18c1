import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import {
  type EventPremium,
  PremiumCalculationType,
} from '@/model/scheduling/clocking/EventPremium';
import { Text } from '@/ui/Text';

interface Props extends Pick<ComponentProps<typeof Text>, 'style'> {
  premium: EventPremium;
}

/** What a premium adds: "+$2.50/h", "×1.5/h" */
export function PremiumAmountText({
  premium: { calculationAmount: amount, calculationType },
  style,
}: Props) {
  const { t } = useTranslation();
  const { formatMoney } = useLocalization();
  const hour = t('formats.time.tokens.h');
  const texts = {
    [PremiumCalculationType.AMOUNT]: `+${formatMoney(amount)}`,
    [PremiumCalculationType.HOURLY_BONUS]: `+${formatMoney(amount)}/${hour}`,
    [PremiumCalculationType.HOURLY_MULTIPLIER]: `×${amount}/${hour}`,
    [PremiumCalculationType.HOURS]: `+${amount}${hour}`,
  };
  return <Text style={style}>{texts[calculationType]}</Text>;
}
