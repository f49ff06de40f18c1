/*
 * Weighs what a browser fetches before the app's first screen can be used, beside the same for the
 * almost empty app. The page's own performance entries give the packed sizes of those files.
 * Scripts in dist/web that are not among them count as loaded later, and the largest of these is
 * packed here to get its size.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';
import { open, openPage } from '../browser.mjs';
import { app, floor } from '../sites.mjs';

/** All that the browser had fetched when the first screen could be used, and the fonts it is drawn with. */
async function startFiles(address) {
  const page = await openPage();
  // Counted on the page's own clock, as responseEnd is, so the two can be compared below.
  const usableAfter = await open(page, address);
  // Fonts may end after the screen is usable; without this wait their entries could be absent.
  await page.waitForLoadState('networkidle');
  // Entries without a body size, such as those for painting, drop out here.
  const files = await page.evaluate(() =>
    performance
      .getEntries()
      .filter(({ encodedBodySize }) => encodedBodySize)
      .map(({ name, responseEnd, encodedBodySize: size }) => ({ name, responseEnd, size })),
  );
  await page.context().close();
  return files.filter(
    ({ name, responseEnd }) => responseEnd < usableAfter || name.endsWith('.woff2'),
  );
}

const kilobytes = (sizes) => Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1000);
const sizeOf = (files) => kilobytes(files.map(({ size }) => size));
const scripts = (files) => files.filter(({ name }) => name.endsWith('.js'));

export async function measure() {
  const files = await startFiles(app);
  const floorFiles = await startFiles(floor);
  // Entries are named by full address and the files on disk by path, so only the last part is
  // compared.
  const isLoaded = (path) => files.some(({ name }) => name.endsWith(basename(path)));
  // Files on disk are not packed, so gzip makes their sizes comparable with the fetched ones.
  const laterSizes = readdirSync('dist/web', { recursive: true })
    .filter((path) => path.endsWith('.js') && !isLoaded(path))
    .map((path) => gzipSync(readFileSync(`dist/web/${path}`)).length);
  return [
    {
      name: 'Browser start files, packed',
      unit: 'KB',
      value: sizeOf(files),
      limit: 450,
      floor: sizeOf(floorFiles),
    },
    {
      name: '  the scripts among them',
      unit: 'KB',
      value: sizeOf(scripts(files)),
      floor: sizeOf(scripts(floorFiles)),
    },
    {
      name: 'Largest script loaded later, packed',
      unit: 'KB',
      value: kilobytes([Math.max(0, ...laterSizes)]),
      limit: 150,
    },
  ];
}
