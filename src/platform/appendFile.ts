import type { PickedFile } from './filePicker';

/** Adds a chosen file to the parts of an upload. */
export function appendFile(form: FormData, part: string, { type, name, uri }: PickedFile): void {
  const file = {
    uri,
    // The phone refuses to send a part without a type, and services ignore a file without a name.
    type: type || 'application/octet-stream',
    name: name || uri.slice(uri.lastIndexOf('/') + 1),
  };
  // The phone reads the file at the address while it sends.
  form.append(part, file as unknown as Blob);
}
