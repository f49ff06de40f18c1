/*
 * Gathers the English texts that are not needed on the first screen into one table. Each property
 * name is the namespace that stands before the colon in a key, as in "filters:type".
 * `loadOtherTexts` merges the table into the start texts, so its names must differ from theirs.
 */
import announcement from './announcement.json';
import availability from './availability.json';
import chat from './chat.json';
import clocking from './clocking.json';
import dashboard from './dashboard.json';
import event from './event.json';
import expenses from './expenses.json';
import filters from './filters.json';
import leaveRequests from './leaveRequests.json';
import members from './members.json';
import notifications from './notifications.json';
import qualifications from './qualifications.json';
import schedule from './schedule.json';
import settings from './settings.json';
import timesheet from './timesheet.json';

export default {
  announcement,
  availability,
  chat,
  clocking,
  dashboard,
  event,
  expenses,
  filters,
  leaveRequests,
  members,
  notifications,
  qualifications,
  schedule,
  settings,
  timesheet,
};
