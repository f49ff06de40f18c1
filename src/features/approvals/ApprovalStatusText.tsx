import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/Text';
import { type Approbation, nameState } from './approbations';

interface Props extends Omit<ComponentProps<typeof Text>, 'children'> {
  status: Approbation | undefined;
}

export function ApprovalStatusText({ status, ...text }: Props) {
  const { t } = useTranslation();
  const name = nameState(status);
  return name ? <Text {...text}>{t(name)}</Text> : null;
}
