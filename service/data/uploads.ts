import { randomUUID } from 'node:crypto';
import { perWorld, type World } from '../frame/World';

type Upload = { type: string; bytes: Buffer };

const uploadsOf = perWorld(() => new Map<string, Upload>());

/** Keeps a file as it came, and tells where the service gives it back. */
export async function keepFile(world: World, file: File): Promise<{ path: string; name: string }> {
  const id = randomUUID();
  uploadsOf(world).set(id, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
  return { path: `files/${world.id}/${id}/${encodeURIComponent(file.name)}`, name: file.name };
}

export const findFile = (world: World, id: string): Upload | undefined => uploadsOf(world).get(id);
