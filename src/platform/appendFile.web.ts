import type { PickedFile } from './filePicker';

/** Adds a chosen file to the parts of an upload. */
export function appendFile(form: FormData, part: string, { file, name }: PickedFile): void {
  if (!file) throw new Error(`${name} holds no file`);
  form.append(part, file, name);
}
