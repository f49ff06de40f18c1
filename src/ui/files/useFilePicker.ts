import { useDialogsContext } from '@/http/DialogsContext';
import { getErrorMessage } from '@/http/getErrorMessage';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type PickedFile,
  pickDocument,
  pickMedia,
  requestCameraPermission,
  takePhoto,
} from '@/platform/filePicker';
import { log } from '@/platform/log';
import { useFollowPicking } from './pickingFile';

type OnPicked = (file: PickedFile) => void;

interface Options {
  /** The largest accepted size, in megabytes of 1,000,000 bytes. */
  maxSize?: number;
  /** Makes pictures and videos small, at the cost of what they show. A new photo stays on the phone, too. */
  forTalk?: boolean;
}

/** Lets the person choose a file. Failures show an alert; a cancelled choice and a refused camera do
 * nothing. */
export function useFilePicker() {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const followPicking = useFollowPicking();

  const pick = async (
    choose: () => Promise<PickedFile | undefined>,
    onPicked: OnPicked,
    { maxSize = Infinity }: Options = {},
  ) => {
    const fail = (message: string) =>
      alert(undefined, { title: t('common:error'), message, variant: 'error' });
    let file: PickedFile | undefined;
    try {
      file = await followPicking(choose());
    } catch (error) {
      const message = getErrorMessage(error);
      log.warn('Choosing a file failed', { message });
      return fail(message);
    }
    if (!file) return;
    const { sizeInBytes = 0 } = file;
    if (sizeInBytes / 1_000_000 > maxSize) fail(t('common:fileTooLargeError'));
    else onPicked(file);
  };

  const takeAllowedPhoto = async (forTalk?: boolean) => {
    const isAllowed = await requestCameraPermission({
      title: t('actionsheet.openCamera'),
      message: t('cameraReason'),
      buttonPositive: t('ok'),
    });
    return isAllowed ? takePhoto(forTalk) : undefined;
  };

  return {
    openFilePicker: (onPicked: OnPicked, options?: Options) =>
      pick(pickDocument, onPicked, options),
    openImageLibrary: (onPicked: OnPicked, options?: Options) =>
      pick(() => pickMedia(options?.forTalk), onPicked, options),
    openCamera: (onPicked: OnPicked, { forTalk }: Pick<Options, 'forTalk'> = {}) =>
      pick(() => takeAllowedPhoto(forTalk), onPicked),
  };
}
