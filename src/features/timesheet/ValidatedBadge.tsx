import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';

const { grey, highlight } = theme.colors;

/** Whether a manager has agreed to the hours. */
export const ValidatedBadge = ({ isValidated }: { isValidated?: boolean }) => (
  <Icon name="material/check-circle" size={18} color={isValidated ? highlight.good : grey[300]} />
);
