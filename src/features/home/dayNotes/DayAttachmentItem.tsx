import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useWrite } from '@/session/useWrite';
import { useOpenFile } from '@/ui/files/useOpenFile';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { dayAttachmentsService } from './dayNotesService';
import { DayBox } from './DayNoteItem';
import type { DayAttachment } from './endpoints';

const { primary } = theme.colors;

/** Opens the file when it is pressed. */
export function DayAttachmentItem({ dayAttachment }: { dayAttachment: DayAttachment }) {
  const { t } = useTranslation();
  const { onOpenFile } = useOpenFile();
  const { fileName, fullPath, addedByMember, dateTime } = dayAttachment;
  const { run: open, isRunning } = useWrite({
    write: async () => onOpenFile(await dayAttachmentsService.getDownloadPath({ fullPath })),
  });
  return (
    <Pressable
      role="button"
      disabled={isRunning}
      onPress={() => void open()}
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

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  file: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
