import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';

export const announcementsKey = ['announcements'];
/** The ids of those that the person has not seen. */
export const unreadKey = ['announcements-unread'];

/** Wherever it shows that something is unread. */
export const unreadKeys = [unreadKey, ...dashboardKeys];

/** Wherever announcements are listed or counted. */
export const listKeys = [announcementsKey, ...unreadKeys];
