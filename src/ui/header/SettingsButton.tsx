import { type ComponentType, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '../IconButton';
import { theme } from '../theme';

interface Props {
  Sheet: ComponentType<{ visible: boolean; onDismiss: () => void }>;
}

/** Opens a sheet in which people choose what they want to see, from a dark header. */
export function SettingsButton({ Sheet }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <IconButton
        icon="material-community/cog-outline"
        label={t('dashboard:settings.title')}
        color={theme.colors.white}
        onPress={() => setIsOpen(true)}
      />
      <Sheet visible={isOpen} onDismiss={() => setIsOpen(false)} />
    </>
  );
}
