import { useDialogsContext } from '@/session/DialogsContext';
import { getErrorMessage } from '@/session/getErrorMessage';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type Choice,
  type PickedFile,
  pickDocument,
  pickMedia,
  requestCameraPermission,
  takePhoto,
} from '@/platform/filePicker';
import { log } from '@/platform/log';

type OnPicked = (file: PickedFile) => void;

interface Options {
  /** The largest accepted size, in megabytes of 1,000,000 bytes. */
  maxSize?: number;
}

const takeAllowedPhoto = async () => ((await requestCameraPermission()) ? takePhoto() : undefined);

/** Lets the person choose a file. Failures show an alert; a cancelled choice and a refused camera do
 * nothing. */
export function useFilePicker() {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();

  const pick = async (
    choose: () => Promise<Choice | undefined>,
    onPicked: OnPicked,
    { maxSize = Infinity }: Options = {},
  ) => {
    const fail = (message: string) =>
      alert(undefined, { title: t('common:error'), message, variant: 'error' });
    let choice: Choice | undefined;
    try {
      choice = await choose();
    } catch (error) {
      const message = getErrorMessage(error);
      log.warn('Choosing a file failed', { message });
      return fail(message);
    }
    if (!choice) return;
    if (choice.sizeInBytes / 1_000_000 > maxSize) fail(t('common:fileTooLargeError'));
    else onPicked(choice.file);
  };

  return {
    openFilePicker: (onPicked: OnPicked, options?: Options) =>
      pick(pickDocument, onPicked, options),
    openImageLibrary: (onPicked: OnPicked, options?: Options) => pick(pickMedia, onPicked, options),
    openCamera: (onPicked: OnPicked) => pick(takeAllowedPhoto, onPicked),
  };
}
