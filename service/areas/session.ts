import { sessionEndpoints } from '@/model/account/endpoints';
import { companiesOf } from '../data/companies';
import { versionsOf } from '../data/versions';
import { handle } from '../frame/handle';

export const session = [
  handle(
    sessionEndpoints.getSession,
    {
      query: {
        'groupId?': 'string',
        lang: 'string',
        deviceType: 'string',
        timeZone: 'string',
        validateMfa: 'boolean',
      },
    },
    ({ world, login, session, query }) => {
      const companies = companiesOf(world).filter(
        ({ group, members }) =>
          members.some(({ accountId }) => accountId === login.account._id) &&
          (!query.groupId || group._id === query.groupId),
      );
      return {
        account: login.account,
        groups: companies.map(({ group }) => group),
        members: companies.flatMap(({ members }) =>
          members.filter(({ accountId }) => accountId === login.account._id),
        ),
        doMfaSetup: login.asksFor === 'setup',
        doMfaChallenge: login.asksFor === 'code' && !session.hasEnteredCode,
        askForStoreReview: false,
        clientConfig: {
          breakPeriodsInM: [0, 15, 30, 45, 60],
          prefInvitationDurationsInM: [15, 30, 60, 120, 1440],
          prefInvitationDurationInM: 60,
        },
      };
    },
  ),

  handle(sessionEndpoints.getVersions, ({ world }) => versionsOf(world)),
];
