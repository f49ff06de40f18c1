import { endpoint, type } from '@/http/endpoint';

/** Texts or addresses by language code. */
type ByLanguage = Record<string, string>;

export type Policy = { _id: string; type: 'PRIVACY' | 'TERMS'; urls: ByLanguage };

/** A page that everybody who uses the app is shown. */
export type SystemAnnouncement = {
  _id: string;
  contentURL?: string;
  /** How many milliseconds it stays away once it was closed. */
  delayDuration: number;
};

/** What the people of some companies are told. */
export type GroupAnnouncement = {
  _id: string;
  headerImageURL?: ByLanguage;
  title?: ByLanguage;
  contentText?: ByLanguage;
};

export type GroupAnnouncementChanges = {
  viewed?: boolean;
  acknowledged?: boolean;
  acknowledgedAt?: number;
};

export const policyEndpoints = {
  getPoliciesToConsent: endpoint('GET v1/policies/consent', { answer: [type<Policy>()] }),
  consentPolicies: endpoint('POST v1/policies/consent', { body: type<{ policyIds: string[] }>() }),
  // Read by people who have no account yet.
  getLatestPolicies: endpoint('GET v1/policies/latest', {
    answer: [type<Policy>()],
    asApplication: true,
  }),
};

export const systemEndpoints = {
  getAnnouncement: endpoint('GET v1/system/announcements', {
    query: type<{ platform: string }>(),
    answer: type<{ announcements: SystemAnnouncement[] }>(),
  }),
  getGroupAnnouncement: endpoint('GET v1/system/announcements/group', {
    query: type<{ platform: string; version: string }>(),
    answer: type<{ announcements: GroupAnnouncement[] }>(),
  }),
  updateGroupAnnouncement: endpoint('PATCH v1/system/announcements/group/{announcementId}', {
    body: type<GroupAnnouncementChanges>(),
  }),
};
