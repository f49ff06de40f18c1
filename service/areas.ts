import { accounts } from './areas/accounts';
import { announcements } from './areas/announcements';
import { availabilities } from './areas/availabilities';
import { candidates } from './areas/candidates';
import { changeAvailabilities } from './areas/changeAvailabilities';
import { clocking } from './areas/clocking';
import { groups } from './areas/groups';
import { groupSettings } from './areas/groupSettings';
import { home } from './areas/home';
import { invitations } from './areas/invitations';
import { jobPortal } from './areas/jobPortal';
import { joining } from './areas/joining';
import { leave } from './areas/leave';
import { memberFiles } from './areas/memberFiles';
import { members } from './areas/members';
import { memberNotes } from './areas/memberNotes';
import { messaging } from './areas/messaging';
import { news } from './areas/news';
import { notificationSettings } from './areas/notificationSettings';
import { organisation } from './areas/organisation';
import { planning } from './areas/planning';
import { requests } from './areas/requests';
import { session } from './areas/session';
import { shiftActions } from './areas/shiftActions';
import { shiftLists } from './areas/shiftLists';
import { shifts } from './areas/shifts';
import { shiftTasks } from './areas/shiftTasks';
import { signIn } from './areas/signIn';
import { sso } from './areas/sso';
import { staffing } from './areas/staffing';
import { time } from './areas/time';

/** Everything that the service answers, area by area. */
export const areas = [
  ...signIn,
  ...sso,
  ...joining,
  ...session,
  ...accounts,
  ...notificationSettings,
  ...groups,
  ...groupSettings,
  ...members,
  ...organisation,
  ...news,
  ...shifts,
  ...shiftActions,
  ...shiftLists,
  ...invitations,
  ...requests,
  ...jobPortal,
  ...staffing,
  ...clocking,
  ...shiftTasks,
  ...time,
  ...planning,
  ...availabilities,
  ...changeAvailabilities,
  ...leave,
  ...memberFiles,
  ...memberNotes,
  ...candidates,
  ...messaging,
  ...announcements,
  ...home,
];
