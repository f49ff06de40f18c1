import { useTranslation } from '@/i18n/useTranslation';
import type { PickedFile } from '@/platform/filePicker';
import { useActionSheet } from '../overlay/useActionSheet';
import { useFilePicker } from './useFilePicker';

/** In megabytes. */
export const LARGEST_FILE = { maxSize: 50 };

interface Options {
  onPick: (file: PickedFile) => void;
  /** Offers any kind of file, not only pictures and videos. */
  withDocuments?: boolean;
  /** For what is kept on the service as it is: of any kind and size. */
  ofAnySize?: boolean;
  forTalk?: boolean;
}

/** Asks where a file shall come from, and takes it from there. */
export function useFileSources({
  onPick,
  withDocuments = false,
  ofAnySize = false,
  forTalk,
}: Options): () => void {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  const { openCamera, openFilePicker, openImageLibrary } = useFilePicker();
  const document = {
    text: t('announcement:create.selectFile'),
    handler: () => void openFilePicker(onPick, LARGEST_FILE),
  };
  const sources = ofAnySize
    ? [
        { text: t('actionsheet.openFileLibrary'), handler: () => void openFilePicker(onPick) },
        { text: t('actionsheet.openCamera'), handler: () => void openCamera(onPick) },
        { text: t('actionsheet.openImageLibrary'), handler: () => void openImageLibrary(onPick) },
      ]
    : [
        {
          text: t('announcement:create.takePicture'),
          handler: () => void openCamera(onPick, { forTalk }),
        },
        {
          text: t('announcement:create.selectPicture'),
          handler: () => void openImageLibrary(onPick, { ...LARGEST_FILE, forTalk }),
        },
        ...(withDocuments ? [document] : []),
      ];
  return () =>
    showActionSheet({
      options: [...sources, { text: t('actionsheet.cancel'), cancelOption: true }],
    });
}
