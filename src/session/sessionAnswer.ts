import type { SessionQuery } from '@/model/account/endpoints';
import type { GetUserSessionResponse } from '@/model/account/GetUserSessionResponse';
import { HttpError } from '@/http/HttpError';
import { currentLanguage, timeZone } from '@/http/locale';
import { platform } from '@/startup/platform';
import type { Group } from '@/model/organisation/Group';
import type { Member } from '@/model/organisation/Member';
import { AppSessionState } from './AppContext';
import type { SessionRecord } from '@/model/account/SessionContext';

export const sessionQuery = (groupId?: string): SessionQuery => ({
  groupId,
  lang: currentLanguage,
  deviceType: platform,
  timeZone: timeZone(),
  validateMfa: true,
});

/** Something in between may answer for the service; only what is a session may end one. */
export function checkSession(answer: GetUserSessionResponse): GetUserSessionResponse {
  if (!answer?.account && !answer?.groups) throw new HttpError('');
  return answer;
}

/** The company that an answer opens, if the person has not to choose one. */
export const groupToOpen = (groups: Group[], askedId?: string): Group | undefined =>
  // A service may list all companies although one was asked for.
  groups.length === 1 ? groups[0] : groups.find(({ _id }) => _id === askedId);

/** The person's membership in the company; one that names no company belongs to the open one. */
export const memberOf = ({ members }: GetUserSessionResponse, group: Group): Member | undefined =>
  members?.find(({ groupId }) => (groupId ?? group._id) === group._id);

/** What an answer says of the company that it opens. */
export const openedSession = (
  answer: GetUserSessionResponse,
  currentGroup: Group,
  currentMember: Member,
): SessionRecord => ({
  currentUserSessionData: answer,
  currentGroup,
  currentMember,
  currentAccount: answer.account,
});

/** Where the person stands once a company is open. */
export function stateFromAnswer({
  doMfaSetup,
  doMfaChallenge,
}: GetUserSessionResponse): AppSessionState {
  if (doMfaSetup) return AppSessionState.MFA_SETUP;
  return doMfaChallenge ? AppSessionState.MFA_VALIDATE : AppSessionState.CONNECTED;
}
