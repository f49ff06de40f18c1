import { createContext, useContext } from 'react';
import type { Account } from '@/model/account/Account';
import type { ClientConfig, GetUserSessionResponse } from '@/model/account/GetUserSessionResponse';
import type { PermissionRole } from '@/model/account/PermissionRole';
import type { Group } from '@/model/organisation/Group';
import type { Member } from '@/model/organisation/Member';

export type SessionRecord = {
  currentUserSessionData?: GetUserSessionResponse;
  /** The open company. */
  currentGroup?: Group;
  /** The person's membership in it. */
  currentMember?: Member;
  currentAccount?: Account;
  /** The member's roles in it; absent until they are loaded. */
  permissions?: PermissionRole[];
};

type SessionContextValue = SessionRecord & {
  /** Lays the given members over the latest record. */
  updateSession?: (changes: SessionRecord) => void;
};

export const SessionContext = createContext<SessionContextValue>({});

export const useSessionContext = (): SessionContextValue => useContext(SessionContext);

export const useCurrentGroup = (): Group | undefined => useSessionContext().currentGroup;
export const useCurrentMember = (): Member | undefined => useSessionContext().currentMember;

/** Whether the viewer plans the shifts of others: administrators do, and managers of a team. */
export function useIsPlanner(): boolean {
  const { isAdmin = false, isManager = false } = useCurrentMember() ?? {};
  return isAdmin || isManager;
}

export const useCurrentAccount = (): Account | undefined => useSessionContext().currentAccount;
export const useClientConfig = (): ClientConfig | undefined =>
  useSessionContext().currentUserSessionData?.clientConfig;
