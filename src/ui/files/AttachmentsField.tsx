import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/platform/filePicker';
import { fileTypeOf } from '@/platform/fileTypeOf';
import { openFile } from '@/platform/openFile';
import { Icon } from '../Icon';
import { Chip } from '../display/Chip';
import { PressableRow } from '../PressableRow';
import { Text } from '../Text';
import { theme } from '../theme';
import { MaterialFileIcons } from './MaterialFileIcons';
import { PictureViewer } from './PictureViewer';
import { useFileSources } from './useFileSources';

const { grey, white } = theme.colors;

interface Props {
  placeholder: string;
  selectedFiles: readonly PickedFile[];
  /** Without these two, what is there stays. */
  onSelectFile?: (file: PickedFile) => void;
  onDeleteFile?: (file: PickedFile) => void;
  onOpenFile?: (file: PickedFile) => void;
  /** Stands where there is no file and none can be added. */
  emptyText?: string;
  /** For what is kept on the service as it is: of any kind and size. */
  ofAnySize?: boolean;
}

/** The files that go with something. A press adds one, and each can be opened and taken away again. */
export function AttachmentsField({
  placeholder,
  selectedFiles,
  onSelectFile,
  onDeleteFile,
  onOpenFile,
  emptyText,
  ofAnySize,
}: Props) {
  const addFile = useFileSources({
    onPick: (file) => onSelectFile?.(file),
    withDocuments: true,
    ofAnySize,
  });
  const [shownPicture, showPicture] = useState<string>();
  const typeOf = ({ type, name }: PickedFile) => type || fileTypeOf(name);
  function open(file: PickedFile) {
    if (onOpenFile) onOpenFile(file);
    // A drawing may hold more than a picture.
    else if (/^image\/(?!svg)/.test(typeOf(file))) showPicture(file.uri);
    else void openFile(file.uri);
  }
  return (
    <View style={styles.box}>
      {onSelectFile && (
        // Behind the chips, which have buttons of their own.
        <PressableRow aria-label={placeholder} onPress={addFile} style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.content}>
        <Text size={12} color={grey[700]} aria-hidden={!!onSelectFile} style={styles.label}>
          {placeholder}
        </Text>
        {!selectedFiles.length && emptyText ? (
          <Text color={grey[700]}>{emptyText}</Text>
        ) : (
          <View style={styles.files}>
            {selectedFiles.map((file) => (
              <Chip
                key={file.uri}
                type="rounded"
                size="medium"
                startIcon={
                  MaterialFileIcons[typeOf(file)] ?? 'material-community/file-question-outline'
                }
                onPress={() => open(file)}
                onPressDelete={onDeleteFile && (() => onDeleteFile(file))}
              >
                {file.name}
              </Chip>
            ))}
          </View>
        )}
      </View>
      {onSelectFile && (
        <View style={styles.icon}>
          <Icon name="material-community/paperclip" color={grey[700]} />
        </View>
      )}
      <PictureViewer url={shownPicture} onClose={() => showPicture(undefined)} />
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
  content: { flex: 1, gap: 2, pointerEvents: 'box-none' },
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
