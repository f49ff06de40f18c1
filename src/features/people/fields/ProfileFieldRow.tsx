import { createContext, use } from 'react';
import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ValueRow } from '@/ui/layout/ValueRow';
import { theme } from '@/ui/theme';

/** Around rows whose values are still on their way: they stand in their places, so that nothing moves later. */
export const ValuesToCome = createContext(false);

interface Props {
  title: string;
  value?: string | number | null;
  placeholder?: string;
  /** Follows a value, not the placeholder. */
  unit?: string;
  /** In place of the arrow. */
  icon?: string;
  disabled?: boolean;
  /** Another value is on its way, which no dialog shows. */
  isSaving?: boolean;
  onPress?: () => void;
}

/** What is known of a person; a press changes it. */
export function ProfileFieldRow({
  title,
  value,
  placeholder,
  unit,
  icon,
  disabled = false,
  isSaving = false,
  onPress,
}: Props) {
  const { i18n } = useTranslation();
  const isToCome = use(ValuesToCome);
  const text = typeof value === 'number' ? i18n.writeNumber(value) : value || undefined;
  const shown = text && unit ? `${text} ${unit}` : (text ?? placeholder);
  return (
    <ValueRow
      title={title}
      size={17}
      value={
        isToCome ? '…' : isSaving ? <ActivityIndicator color={theme.colors.primary[400]} /> : shown
      }
      arrow={icon}
      onPress={disabled || isSaving || isToCome ? undefined : onPress}
    />
  );
}
