import type { ComponentProps } from 'react';
import { Text } from '@/ui/Text';
import { type Availability, getFormattedAvailabilityType } from './availabilityTexts';

interface Props extends Omit<ComponentProps<typeof Text>, 'children'> {
  availability: Availability;
}

export const AvailabilityTypeText = ({ availability, ...text }: Props) => (
  <Text {...text}>{getFormattedAvailabilityType(availability)}</Text>
);
