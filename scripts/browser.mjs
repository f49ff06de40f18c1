import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { run } from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const find = () =>
  [
    process.env.CHROMIUM,
    ...process.env.PATH.split(delimiter).flatMap((path) => names.map((name) => join(path, name))),
    chromium.executablePath(),
  ].find((path) => path && existsSync(path));

async function install() {
  console.log('There is no Chromium yet: installing it.');
  const apt = process.getuid?.() === 0 ? 'apt-get' : 'sudo -n apt-get';
  const packages = 'chromium fonts-liberation';
  const ways = [
    `${apt} update && ${apt} install -y --no-install-recommends ${packages}`,
    'playwright install chromium',
  ];
  for (const way of ways) if (await run(way, { print: 'never' })) return;
}

/** Where Chromium is on this machine; installs it when it is missing. */
export async function findBrowser() {
  if (!find()) await install();
  const browser = find();
  if (browser) return browser;
  console.error(
    'Chromium is missing and could not be installed.\n' +
      'Install it, and put its path into the setting CHROMIUM if it is not on the PATH.',
  );
  process.exit(1);
}
