import { accounts } from './areas/accounts';
import { groups } from './areas/groups';
import { session } from './areas/session';
import { signIn } from './areas/signIn';

/** Everything that the service answers, area by area. */
export const areas = [...signIn, ...session, ...accounts, ...groups];
