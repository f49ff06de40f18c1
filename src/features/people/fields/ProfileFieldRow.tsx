import { createContext, use } from 'react';
import { ActivityIndicator } from 'react-native';
import { ValueRow } from '@/ui/layout/ValueRow';
import { theme } from '@/ui/theme';

/** Around rows whose values are still on their way: they stand in their places, so that nothing moves later. */
export const ValuesToCome = createContext(false);

interface Props {
  title: string;
  value?: string | null;
  placeholder?: string;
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
  icon,
  disabled = false,
  isSaving = false,
  onPress,
}: Props) {
  const isToCome = use(ValuesToCome);
  return (
    <ValueRow
      title={title}
      size={17}
      value={
        isToCome ? (
          '…'
        ) : isSaving ? (
          <ActivityIndicator color={theme.colors.primary[400]} />
        ) : (
          value || placeholder
        )
      }
      arrow={icon}
      onPress={disabled || isSaving || isToCome ? undefined : onPress}
    />
  );
}
