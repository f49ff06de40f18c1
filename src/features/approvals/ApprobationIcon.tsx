import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { type Approbation, lookOf } from './approbations';

interface Props {
  approbation: Approbation | undefined;
  color?: string;
  size?: number;
}

export function ApprobationIcon({ approbation, color = theme.colors.white, size = 25 }: Props) {
  const look = lookOf(approbation);
  return look ? <Icon name={look.icon} color={color} size={size} /> : null;
}
