import type { ComponentProps } from 'react';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { Text } from '@/ui/Text';
import { type Availability, formatAvailabilityRange } from './availabilityTexts';

interface Props extends Omit<ComponentProps<typeof Text>, 'children'> {
  availability: Availability;
}

export function AvailabilityDateRangeText({ availability, ...text }: Props) {
  const localization = useLocalization();
  const { timeZone } = useCurrentGroup() ?? {};
  const range = formatAvailabilityRange(availability, localization, timeZone);
  return range ? <Text {...text}>{range}</Text> : null;
}
