import { useQuery } from '@tanstack/react-query';
import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { currentAccessToken } from '@/http/tokenStore';
import { useWrite } from '@/session/useWrite';
import { useGroupId } from '@/model/organisation/useGroupId';
import { useMobileWorkspaceApi } from './WorkspaceApi';
import { DEFAULT_WORKSPACE, type Workspace } from './Workspace';
import { WorkspaceStore, type WorkspaceValue } from './WorkspaceStore';

/** Holds the store, which never changes: who reads from it is drawn again for that alone. */
export const WorkspaceContext = createContext<Pick<WorkspaceStore, 'value' | 'subscribe'>>({
  value: {
    ...DEFAULT_WORKSPACE,
    isInitialized: false,
    isSettled: true,
    updateWorkspace: () => undefined,
  },
  subscribe: () => () => undefined,
});

/** Stands under a key of company and member: a change of either starts with another store. */
export function WorkspaceProvider({ children }: PropsWithChildren) {
  const groupId = useGroupId();
  const { getCurrentWorkspace, updateWorkspace } = useMobileWorkspaceApi();
  const { run: save } = useWrite({
    async write(workspace: Workspace) {
      // Nobody is left to save for after a logout.
      if (await currentAccessToken()) await updateWorkspace(workspace);
    },
  });
  // It keeps the first `save`, which goes to the company that was open then.
  const [store] = useState(() => new WorkspaceStore(save));
  useEffect(() => store.saveNow, [store]);

  const { data, failureReason } = useQuery({
    queryKey: ['workspace', groupId],
    queryFn: getCurrentWorkspace,
    enabled: !!groupId,
    // Changes go to the store: an answer from the cache would bring the old values back.
    gcTime: 0,
  });
  useEffect(() => {
    // Without an id there is nothing to save it to.
    if (data?._id) store.load(data);
    else if (data || failureReason) store.giveUp();
  }, [store, data, failureReason]);

  return <WorkspaceContext value={store}>{children}</WorkspaceContext>;
}

const whole = (workspace: WorkspaceValue) => workspace;

/**
 * The member's workspace, or the part of it that `select` picks (and does not build): then only a
 * change of that part draws the screen again. `useWorkspaceContext(({ globalFilters }) => globalFilters)`
 */
export function useWorkspaceContext(): WorkspaceValue;
export function useWorkspaceContext<T>(select: (workspace: WorkspaceValue) => T): T;
export function useWorkspaceContext(select: (workspace: WorkspaceValue) => unknown = whole) {
  const store = useContext(WorkspaceContext);
  return useSyncExternalStore(store.subscribe, () => select(store.value));
}
