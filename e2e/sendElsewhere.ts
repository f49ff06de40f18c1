import type { Page } from '@playwright/test';
import { type Endpoint, fillPath } from '@/http/endpoint';
import { sessionEndpoints } from '@/model/account/endpoints';
import { serviceUrl } from './addresses';
import { expect, type Journey } from './journey';

/** What somebody does on another device meanwhile: here it is the one who has signed in on the page. */
export async function sendElsewhere<Params extends Record<string, string>, Body>(
  page: Page,
  journey: Journey,
  { method, path }: Endpoint<Params, undefined, Body>,
  params: Omit<Params, 'groupId'>,
  data?: Body,
): Promise<void> {
  const reading = (await journey.requests(sessionEndpoints.getSession)).at(-1);
  const answer = await page.request.fetch(
    `${serviceUrl}/${fillPath(path, { groupId: 'lafleur', ...params })}`,
    { method, headers: { authorization: String(reading?.headers.authorization) }, data },
  );
  expect(answer.ok()).toBe(true);
}
