import { isDateAvailability } from '@/model/scheduling/availability/AvailabilityType';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import type { Availability } from './availabilityTexts';

const { good, high } = theme.colors.highlight;

/** Whether somebody can work then, or not. */
export const AvailabilityTypeIcon = ({ availability }: { availability: Availability }) =>
  isDateAvailability(availability) && !availability.available ? (
    <Icon name="material-community/calendar-remove-outline" size={24} color={high} />
  ) : (
    <Icon name="material-community/calendar-check-outline" size={24} color={good} />
  );
