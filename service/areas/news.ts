import { policyEndpoints, systemEndpoints } from '@/model/account/systemEndpoints';
import { NotificationViewStatus } from '@/model/organisation/Notification';
import { notificationEndpoints } from '@/features/home/notifications/endpoints';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { isUnread, roomsFor } from '../data/conversations';
import { latestPolicies, newsOf } from '../data/news';
import { noticesFor, showNotice } from '../data/notices';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { Refusal } from '../frame/Refusal';

const { NEW, READ, SEEN } = NotificationViewStatus;

export const news = [
  handle(policyEndpoints.getLatestPolicies, () => latestPolicies),
  handle(
    policyEndpoints.getPoliciesToConsent,
    ({ world, login }) => newsOf(world, login.account._id).policies,
  ),
  handle(
    policyEndpoints.consentPolicies,
    { body: { policyIds: ['string'] } },
    ({ world, login, body }) => {
      const theirs = newsOf(world, login.account._id);
      theirs.policies = theirs.policies.filter(({ _id }) => !body.policyIds.includes(_id));
    },
  ),

  handle(
    systemEndpoints.getAnnouncement,
    { query: { platform: 'string' } },
    ({ world, login, origin }) => ({
      announcements: newsOf(world, login.account._id).systemAnnouncements.map((announcement) => ({
        ...announcement,
        contentURL: pictureUrl(origin, announcement.contentURL ?? ''),
      })),
    }),
  ),
  handle(
    systemEndpoints.getGroupAnnouncement,
    { query: { platform: 'string', version: 'string' } },
    ({ world, login, origin }) => ({
      announcements: newsOf(world, login.account._id).groupAnnouncements.map((announcement) => ({
        ...announcement,
        headerImageURL: announcement.headerImageURL && {
          en: pictureUrl(origin, announcement.headerImageURL.en ?? ''),
        },
      })),
    }),
  ),
  handle(
    systemEndpoints.updateGroupAnnouncement,
    { body: { 'viewed?': 'boolean', 'acknowledged?': 'boolean', 'acknowledgedAt?': 'number' } },
    ({ world, login, params }) => {
      const theirs = newsOf(world, login.account._id);
      theirs.groupAnnouncements = theirs.groupAnnouncements.filter(
        ({ _id }) => _id !== params.announcementId,
      );
    },
  ),

  handle(chatEndpoints.getUnreadRooms, (call) =>
    roomsFor(call.viewer, false)
      .filter((room) => isUnread(room, call.member._id))
      .map(({ _id }) => _id),
  ),

  handle(notificationEndpoints.get, { query: { skip: 'number', take: 'number' } }, (call) => {
    const { skip, take } = call.query;
    return noticesFor(call)
      .slice(skip, skip + take)
      .map((notice) => showNotice(notice, call.language));
  }),
  handle(
    notificationEndpoints.getUnseenCount,
    (call) => noticesFor(call).filter(({ viewStatus }) => viewStatus === NEW).length,
  ),
  handle(notificationEndpoints.read, (call) => {
    const notice = noticesFor(call).find(({ _id }) => _id === call.params.notificationId);
    if (!notice) throw new Refusal(404, 'This notification is gone');
    notice.viewStatus = READ;
  }),
  handle(notificationEndpoints.readAll, (call) => {
    for (const notice of noticesFor(call)) notice.viewStatus = READ;
  }),
  handle(notificationEndpoints.seenAll, (call) => {
    for (const notice of noticesFor(call)) if (notice.viewStatus === NEW) notice.viewStatus = SEEN;
  }),
];
