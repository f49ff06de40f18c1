import type { PickedFile } from './filePicker';
import { fileTypeOf } from './fileTypeOf';

/** Adds a chosen file to the parts of an upload. */
export function appendFile(form: FormData, part: string, { type, name, uri }: PickedFile): void {
  // The phone refuses to send a part without a type, and services ignore a file without a name.
  const fileName = name || uri.slice(uri.lastIndexOf('/') + 1);
  const file = { uri, type: type || fileTypeOf(fileName) };
  // A name among these would arrive as "Re%C3%A7u.pdf". What stands here is written as it is, as browsers do.
  const header = `${part}"; filename="${fileName.replace(/["/\r\n]/g, '_')}`;
  // The phone reads the file at the address while it sends.
  form.append(header, file as unknown as Blob);
}
