/*
 * Shows one file of the day in the same box as a note and opens it through `useStoredFile` when
 * pressed. The whole box is the button, and its title names who added the file, with an empty name
 * if that member is missing.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useStoredFile } from '@/ui/files/useStoredFile';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { DayBox } from './DayNoteItem';
import type { DayAttachment } from './endpoints';

const { primary } = theme.colors;

/** Opens the file when it is pressed. */
export function DayAttachmentItem({ dayAttachment }: { dayAttachment: DayAttachment }) {
  const { t } = useTranslation();
  const { fileName, fullPath, addedByMember, dateTime } = dayAttachment;
  // The hook is called per item, so the spinner appears only on the file being opened. While it
  // runs, the button is disabled and a second press does nothing.
  const { run: open, isRunning } = useStoredFile();
  return (
    <Pressable
      role="button"
      disabled={isRunning}
      onPress={() => void open(fullPath)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <DayBox
        icon="material-community/paperclip"
        title={t('dashboard:attachmentFrom', { member: addedByMember?.fullName ?? '' })}
        date={dateTime}
      >
        <View style={styles.file}>
          <Text color={primary[600]} style={styles.name}>
            {fileName}
          </Text>
          {isRunning && <ActivityIndicator size="small" color={primary[400]} />}
        </View>
      </DayBox>
    </Pressable>
  );
}

/**
 * The name takes the free width, so a long one wraps and the spinner stays at the end.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  file: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
