import { Pressable, StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/platform/filePicker';
import { Icon } from '../Icon';
import { Chip } from '../people/Chip';
import { pressedRow } from '../pressedRow';
import { Text } from '../Text';
import { theme } from '../theme';
import { MaterialFileIcons } from './MaterialFileIcons';
import { useFileSources } from './useFileSources';

const { grey, white } = theme.colors;

interface Props {
  placeholder: string;
  selectedFiles: readonly PickedFile[];
  onSelectFile: (file: PickedFile) => void;
  onDeleteFile: (file: PickedFile) => void;
}

/** The files that go with something. A press adds one, and each can be taken away again. */
export function AttachmentsField({
  placeholder,
  selectedFiles,
  onSelectFile,
  onDeleteFile,
}: Props) {
  const addFile = useFileSources({ onPick: onSelectFile, withDocuments: true });
  return (
    <View style={styles.box}>
      {/* Behind the chips, which have buttons of their own. */}
      <Pressable
        role="button"
        aria-label={placeholder}
        onPress={addFile}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && pressedRow]}
      />
      <View style={styles.content}>
        <Text size={11} color={grey[700]} aria-hidden style={styles.label}>
          {placeholder}
        </Text>
        <View style={styles.files}>
          {selectedFiles.map((file) => (
            <Chip
              key={file.uri}
              type="rounded"
              size="medium"
              startIcon={MaterialFileIcons[file.type] ?? 'material-community/file-question-outline'}
              onPressDelete={() => onDeleteFile(file)}
            >
              {file.name}
            </Chip>
          ))}
        </View>
      </View>
      <View style={styles.icon}>
        <Icon name="material-community/paperclip" color={grey[700]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: grey[300],
    backgroundColor: white,
  },
  content: { flex: 1, gap: 6, pointerEvents: 'box-none' },
  label: { pointerEvents: 'none' },
  files: {
    minHeight: 24,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    pointerEvents: 'box-none',
  },
  icon: { pointerEvents: 'none' },
});
