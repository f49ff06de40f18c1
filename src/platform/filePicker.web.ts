import type { PickedFile } from './filePicker';

/** Some browsers never tell that somebody has chosen nothing. */
export const comesLate = false;

/** What was chosen, by the address under which the page shows it. */
export const chosenFiles = new Map<string, File>();

function toPicked(file: File): PickedFile {
  const uri = URL.createObjectURL(file);
  chosenFiles.set(uri, file);
  return { type: file.type, name: file.name, uri, sizeInBytes: file.size, file };
}

const choose = (settings: { accept?: string; capture?: string }) =>
  new Promise<PickedFile | undefined>((resolve) => {
    const input = Object.assign(document.createElement('input'), settings, { type: 'file' });
    input.hidden = true;
    input.onchange = input.oncancel = () => {
      input.remove();
      const file = input.files?.[0];
      resolve(file && toPicked(file));
    };
    // Some browsers forget a field that is not in the page.
    document.body.append(input);
    input.click();
  });

export const pickDocument = () => choose({});
export const pickMedia = () => choose({ accept: 'image/*,video/*' });
export const takePhoto = () => choose({ accept: 'image/*', capture: 'environment' });

/** The browser asks by itself. */
export const requestCameraPermission = async () => true;
