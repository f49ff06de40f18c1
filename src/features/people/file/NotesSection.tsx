import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { RowGroup } from '@/ui/layout/RowGroup';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  title: string;
  /** What the notes come from. */
  read: Read<unknown>;
  notes: ReactElement[];
  /** What can be done beside reading them. */
  children?: ReactNode;
}

/** Notes about somebody, under their name. */
export function NotesSection({ title, read, notes, children }: Props) {
  const { t } = useTranslation();
  return (
    <RowGroup title={title}>
      <View style={styles.notes}>
        {!read.data && <NotLoaded {...read} />}
        {!!read.data && !notes.length && (
          <Text color={theme.colors.grey[700]}>{t('members:noNote')}</Text>
        )}
        {notes}
      </View>
      {!!read.data && !!children && <View>{children}</View>}
    </RowGroup>
  );
}

const styles = StyleSheet.create({
  notes: { gap: 12, padding: 16, backgroundColor: theme.colors.white },
});
