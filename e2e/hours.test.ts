import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { press } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { fillLogin } from './signIn';

test.use({ timezoneId: 'Asia/Tokyo' });

test('tells planned, punched and paid hours by the clock at work, and where the punch was', async ({
  page,
  journey,
}) => {
  // The map's ground is somebody else's; the places show without it.
  await page.route(/openstreetmap/, (route) => route.abort());
  const objectId = findShift(
    'olivia',
    'EDIT_EVENT',
    ({ clocking, endsAt, skillId }) =>
      clocking?.in?.inZone === false && endsAt < Date.now() && skillId === 'driver',
  );
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, 'Owner');

  const section = (name: string) => page.getByRole('button', { name });
  await expect(section('Scheduled')).toHaveAccessibleName('Scheduled 5:30 - 13:30 8h 0m');
  await expect(section('Clocking')).toHaveAccessibleName(/^Clocking 5:\d\d - 13:\d\d 7h \d+m$/);
  await expect(section('To pay')).toHaveAccessibleName('To pay 5:30 - 13:30 7h 30m');
  const asked = await journey.requests(clockingEndpoints.get);
  expect(asked, 'one answer is enough for all sections').toHaveLength(1);

  await section('Clocking').click();
  await page.getByRole('link', { name: 'See the map' }).first().click();
  const dialog = page.getByRole('dialog');
  const map = dialog.getByLabel('Map');
  const frame = await map.boundingBox();
  for (const place of ['material/location-on', 'material/work']) {
    const marker = await map.getByTestId(place).boundingBox();
    expect(marker?.y).toBeGreaterThan(frame?.y ?? Infinity);
    expect(marker?.x).toBeGreaterThan(frame?.x ?? Infinity);
  }
  await dialog.getByRole('button', { name: 'Close' }).click();

  await section('To pay').click();
  await press(page, '5:30, Irregularity');
  await expect(dialog).toContainText('Clocked outside zone');
  await press(page, 'Done');
  await expect(dialog).toBeHidden();
});
