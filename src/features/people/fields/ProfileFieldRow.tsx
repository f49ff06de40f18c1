import { ValueRow } from '@/ui/layout/ValueRow';

interface Props {
  title: string;
  value?: string | number | null;
  placeholder?: string;
  /** Follows a value, not the placeholder. */
  unit?: string;
  icon?: string;
  iconPosition?: 'start' | 'end';
  disabled?: boolean;
  onPress?: () => void;
}

/** What is known of a person; a press changes it. */
export function ProfileFieldRow({
  title,
  value,
  placeholder,
  unit,
  icon,
  iconPosition = 'start',
  disabled = false,
  onPress,
}: Props) {
  const text = value == null || value === '' ? undefined : String(value);
  return (
    <ValueRow
      title={title}
      size={17}
      value={text && unit ? `${text} ${unit}` : (text ?? placeholder)}
      icon={iconPosition === 'start' ? icon : undefined}
      endIcon={iconPosition === 'end' ? icon : undefined}
      onPress={disabled ? undefined : onPress}
    />
  );
}
