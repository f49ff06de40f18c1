import type { Page } from '@playwright/test';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';
import { dismissAlert } from './dismissAlert';
import { field, press } from './elements';
import { expect, type Journey, test } from './journey';
import { signIn } from './signIn';
import { beginAt } from './time';

const CREATE = eventActionEndpoints.create;
const PREVIEW = invitationEndpoints.findAvailableMembers;

test.use({ viewport: { width: 360, height: 740 } });

/** A tile, whose name goes on with its value. */
const tile = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) }).filter({ visible: true });

async function choose(page: Page, title: string, option: string) {
  await tile(page, title).first().click();
  await page.getByRole('dialog').getByText(option, { exact: true }).click();
}

/** An open shift for a barista on a Tuesday. */
async function startOpenShift(page: Page, journey: Journey) {
  await beginAt(page, journey, { weekday: 2, hour: 19 });
  await signIn(page, 'Owner');
  await press(page, 'Add');
  await press(page, 'Create Shift');
  await page.getByRole('radio', { name: 'Open shift' }).click();
  await choose(page, 'Team', 'Old Port café');
  await choose(page, 'Position', 'Barista');
}

async function invite(page: Page, ...names: string[]) {
  await page.getByRole('button', { name: /will be invited/ }).click();
  for (const name of names) await page.getByRole('checkbox', { name }).click();
  await press(page, 'Select');
}

test('publishes a series with breaks to the people who were chosen', async ({ page, journey }) => {
  await startOpenShift(page, journey);
  await choose(page, 'Repeat', 'Weekly on Tuesday');
  await choose(page, 'During', '2 weeks');

  const add = page.getByRole('button', { name: /^Add: / });
  await add.first().click();
  await choose(page, 'Break time', '30m');
  await add.last().click();
  const startBreak = async (time: string) => {
    await tile(page, 'Start \\(optional\\)').last().click();
    await field(page, 'Time').fill(time);
    await press(page, 'Select');
  };
  await startBreak('05:00');
  await expect(page.getByText('the minimum of 6:00')).toBeVisible();
  await dismissAlert(page);
  await startBreak('09:00');

  await invite(page, 'Emma Wilson', 'Noah Weber');
  await tile(page, 'Invitation rule').click();
  await page.getByRole('dialog').getByRole('radio', { checked: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('2 Employees will be invited')).toBeVisible();
  await field(page, 'Quantity').fill('2');
  await journey.drop(CREATE, { hasActed: true });
  await press(page, 'Save');
  await dismissAlert(page);
  await press(page, 'Save');
  await expect(page.getByText('New shift')).toBeHidden();

  expect(await journey.requests(CREATE)).toMatchObject([
    {
      body: {
        rrule: expect.stringMatching(/RRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=TU;UNTIL=\d+T235959Z$/),
        settings: { breakPeriodInM: 30, paidBreaks: [{ duration: 15, startInM: 180 }] },
        extraMemberIds: ['lafleur-emma', 'lafleur-noah'],
        openShiftCount: 2,
      },
    },
  ]);
});

test('offers a series on the job portal with its wage', async ({ page, journey }) => {
  await startOpenShift(page, journey);
  await choose(page, 'Repeat', 'Daily');
  await choose(page, 'During', '1 month');
  await page.getByRole('switch', { name: 'Publish for recruiting' }).click();
  await page.getByRole('radio', { name: 'Fixed salary' }).click();
  await press(page, 'Save');
  await expect(page.getByText('The field is required.')).toBeVisible();
  await field(page, 'Fixed salary').fill('18,50');
  await page.getByRole('radio', { name: /until the recurring date/ }).click();
  await press(page, 'Save');
  await press(page, 'OK');
  await expect(page.getByText('New shift')).toBeHidden();
  expect(await journey.requests(CREATE)).toMatchObject([
    {
      body: {
        publish: { internal: true, external: true },
        marketSettings: { hourlyWages: [18.5], recurrenceEndsAt: expect.any(Number) },
      },
    },
  ]);
});

test('keeps people and premiums that were chosen, also at another time', async ({
  page,
  journey,
}) => {
  await startOpenShift(page, journey);
  await choose(page, 'Repeat', 'Weekly on Tuesday');
  await choose(page, 'During', '12 months');
  await invite(page, 'Emma Wilson');
  await expect(page.getByText('1 Employee will be invited')).toBeVisible();
  await press(page, 'Advanced parameters');
  await tile(page, 'Shift Premiums').click();
  await page.getByRole('checkbox', { name: 'Sunday' }).click();
  await press(page, 'Select');

  // By then nobody has a shift yet, and others would be invited.
  const release = await journey.hold(PREVIEW);
  const later = await page.evaluate(() => new Date(Date.now() + 300 * 86_400_000).toISOString());
  await tile(page, 'Date').click();
  await field(page, 'Date').fill(later.slice(0, 10));
  await press(page, 'Select');
  // Nobody chooses among the people of the former time.
  await expect(page.getByText(/will be invited/)).toBeHidden();
  await press(page, 'Save');
  await expect.poll(async () => (await journey.requests(PREVIEW)).length).toBeGreaterThan(1);
  expect(await journey.requests(CREATE)).toEqual([]);
  await release();
  await expect(page.getByText('New shift')).toBeHidden();
  expect(await journey.requests(CREATE)).toMatchObject([
    {
      body: {
        extraMemberIds: ['lafleur-emma'],
        premiums: [{ _id: 'premium-sunday' }],
        excludedMemberIds: expect.arrayContaining(['lafleur-liam']),
      },
    },
  ]);
});
