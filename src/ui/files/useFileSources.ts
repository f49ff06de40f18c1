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
}

/** Asks where a file shall come from, and takes it from there. */
export function useFileSources({ onPick, withDocuments = false }: Options): () => void {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  const { openCamera, openFilePicker, openImageLibrary } = useFilePicker();
  const document = {
    text: t('announcement:create.selectFile'),
    handler: () => void openFilePicker(onPick, LARGEST_FILE),
  };
  return () =>
    showActionSheet({
      options: [
        { text: t('announcement:create.takePicture'), handler: () => void openCamera(onPick) },
        {
          text: t('announcement:create.selectPicture'),
          handler: () => void openImageLibrary(onPick, LARGEST_FILE),
        },
        ...(withDocuments ? [document] : []),
        { text: t('common:actionsheet.cancel'), cancelOption: true },
      ],
    });
}
