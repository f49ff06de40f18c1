import { accountEndpoints } from '@/model/account/endpoints';
import { NotificationCategory } from '@/model/organisation/Notification';
import { companiesOf } from '../data/companies';
import { keepNotificationSettings, notificationSettingsOf } from '../data/notificationSettings';
import { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { languageOf } from '../frame/languages';
import { Refusal } from '../frame/Refusal';

/** The account in the path: one's own, or that of somebody whom one answers for in a company. */
function accountIdIn({ world, session, language, params }: Call<{ accountId: string }>): string {
  const { accountId } = params;
  const isOpen = companiesOf(world).some((company) => {
    const find = (id: string) => company.members.find((member) => member.accountId === id);
    const [asker, owner] = [find(session.accountId), find(accountId)];
    if (!asker || !owner) return false;
    return new Viewer({ world, company, member: asker, language }).answersFor(owner._id);
  });
  if (accountId !== session.accountId && !isOpen)
    throw new Refusal(403, 'The account is somebody else’s');
  return accountId;
}

export const notificationSettings = [
  handle(accountEndpoints.getNotificationSettings, { query: { locale: 'string' } }, (call) => ({
    categories: notificationSettingsOf(
      call.world,
      accountIdIn(call),
      languageOf(call.query.locale),
    ),
  })),
  handle(
    accountEndpoints.updateNotificationSettings,
    {
      body: {
        categories: [
          {
            code: oneOf(...Object.values(NotificationCategory)),
            texts: { title: 'string', description: 'string' },
            push: 'boolean',
            email: 'boolean',
            sms: 'boolean',
          },
        ],
      },
    },
    (call) => keepNotificationSettings(call.world, accountIdIn(call), call.body.categories),
  ),
];
