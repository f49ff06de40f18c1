import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { type Approbation, lookOf } from './approbations';

interface Props {
  approbation: Approbation | undefined;
}

export function ApprobationIcon({ approbation }: Props) {
  const look = lookOf(approbation);
  return look ? <Icon name={look.icon} color={theme.colors.white} size={25} /> : null;
}
