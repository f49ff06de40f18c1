/*
 * Builds the app and then the almost empty one, and adds up the sizes of what each build leaves in
 * its folder.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from '../../scripts/builds.mjs';

/** The bytecode with its pictures and fonts, in megabytes. */
async function sizeOf(name) {
  const folder = await build(name);
  // The recursive listing also names folders, which count as 0; 11,460,000 bytes come out as 11.5.
  const bytes = readdirSync(folder, { recursive: true })
    .map((path) => statSync(join(folder, path)))
    .reduce((sum, entry) => sum + (entry.isFile() ? entry.size : 0), 0);
  return Number((bytes / 1e6).toFixed(1));
}

export async function measure() {
  const value = await sizeOf('android');
  const floor = await sizeOf('floor-android');
  return [{ name: 'Android bundle', unit: 'MB', value, limit: 12, floor }];
}
