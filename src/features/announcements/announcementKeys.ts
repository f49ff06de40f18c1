import { dashboardKey } from '@/features/shifts/events/eventKeys';

export const announcementsKey = ['announcements'];
/** The ids of those that the person has not seen. */
export const unreadKey = ['announcements-unread'];

/** Wherever it shows that something is unread. */
export const unreadKeys = [unreadKey, [dashboardKey]];

/** Wherever announcements are listed or counted. */
export const listKeys = [announcementsKey, ...unreadKeys];
