import { keepFile } from './uploads';
import { checkField, type FieldOf } from '../frame/fields';
import { Refusal } from '../frame/Refusal';
import type { World } from '../frame/World';

/** What an upload holds: the part "data" with the body as JSON, and the files, which are kept. */
export async function readParts<Body>(world: World, form: FormData, fields: FieldOf<Body>) {
  const part = form.get('data');
  if (typeof part !== 'string') throw new Refusal(400, 'The form has no data');
  const data = JSON.parse(part) as Body;
  checkField(fields as never, data, 'data');
  const files = form.getAll('files').filter((file) => file instanceof File);
  return { data, files: await Promise.all(files.map((file) => keepFile(world, file))) };
}
