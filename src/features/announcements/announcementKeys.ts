import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';
import { announcementService } from './announcementService';

/** Wherever it shows that something is unread. */
export const unreadKeys = [announcementService.getUnread.key(), ...dashboardKeys];

/** Wherever announcements are listed or counted. */
export const listKeys = [announcementService.getAll.key(), ...unreadKeys];
