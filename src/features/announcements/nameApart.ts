import type { PickedFile } from '@/platform/filePicker';

/**
 * Gives each file a name of its own. An attached file is asked for by its name, and an iPhone's browser calls
 * every photo that it takes "image.jpg".
 */
export function nameApart(files: readonly PickedFile[]): PickedFile[] {
  const taken = new Set<string>();
  return files.map((file) => {
    let { name } = file;
    for (let copy = 2; taken.has(name); copy++)
      name = file.name.replace(/(\.\w+)?$/, ` (${copy})$1`);
    taken.add(name);
    return { ...file, name };
  });
}
