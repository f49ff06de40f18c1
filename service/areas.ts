import { accounts } from './areas/accounts';
import { groups } from './areas/groups';
import { groupSettings } from './areas/groupSettings';
import { joining } from './areas/joining';
import { members } from './areas/members';
import { news } from './areas/news';
import { organisation } from './areas/organisation';
import { session } from './areas/session';
import { signIn } from './areas/signIn';
import { sso } from './areas/sso';

/** Everything that the service answers, area by area. */
export const areas = [
  ...signIn,
  ...sso,
  ...joining,
  ...session,
  ...accounts,
  ...groups,
  ...groupSettings,
  ...members,
  ...organisation,
  ...news,
];
