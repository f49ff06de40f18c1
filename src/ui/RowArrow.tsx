import { Icon } from './Icon';
import { theme } from './theme';

/** Ends a row that leads to another screen, or with another arrow opens something below. */
export const RowArrow = ({ icon = 'material-community/chevron-right' }: { icon?: string }) => (
  <Icon name={icon} size={24} color={theme.colors.grey[600]} />
);
