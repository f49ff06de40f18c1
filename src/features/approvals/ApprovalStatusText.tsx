import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/Text';
import { type Approbation, lookOf } from './approbations';

interface Props extends Omit<ComponentProps<typeof Text>, 'children'> {
  status: Approbation | undefined;
}

export function ApprovalStatusText({ status, ...text }: Props) {
  const { t } = useTranslation();
  const look = lookOf(status);
  return look ? <Text {...text}>{t(`availability:${look.name}`)}</Text> : null;
}
