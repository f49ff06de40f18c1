import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { theme } from '../theme';

/** Stands where something is on its way. Inside of a button, which says so itself, it would be part of its name. */
export function Spinner(props: ActivityIndicatorProps) {
  const { t } = useTranslation();
  return (
    <ActivityIndicator
      color={theme.colors.primary[400]}
      aria-label={t('shared:actions.refresh')}
      {...props}
    />
  );
}
