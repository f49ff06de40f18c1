import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { AppState } from 'react-native';
import { sessionNumber } from '@/http/tokenStore';
import { useRead } from '@/http/useRead';
import { useWrite } from '@/http/useWrite';
import { useGroupId } from '@/model/organisation/useGroupId';
import { useMobileWorkspaceApi } from './WorkspaceApi';
import { type PartialWorkspace, updateWorkspaceFromPartial } from './updateWorkspaceFromPartial';
import { DEFAULT_WORKSPACE } from './Workspace';
import { WorkspaceStore, type WorkspaceValue } from './WorkspaceStore';

const PAUSE = 2000;

/** Holds the store, which never changes: who reads from it is drawn again for that alone. */
export const WorkspaceContext = createContext<Pick<WorkspaceStore, 'value' | 'subscribe'>>({
  value: {
    ...DEFAULT_WORKSPACE,
    isInitialized: false,
    isSettled: true,
    updateWorkspace: () => undefined,
    saveNow: () => undefined,
  },
  subscribe: () => () => undefined,
});

/** Stands under a key of company and member: a change of either starts with another store. */
export function WorkspaceProvider({ children }: PropsWithChildren) {
  const { workspaceQuery, updateWorkspace } = useMobileWorkspaceApi();
  // After a logout nobody is left to save for.
  const [session] = useState(sessionNumber);
  const { run: save } = useWrite({
    mayRepeat: true,
    async write(changes: readonly PartialWorkspace[]) {
      const send = async () => {
        if (session !== sessionNumber()) return;
        // On another device the person may have chosen something else meanwhile.
        const stored = await workspaceQuery.queryFn();
        await updateWorkspace(
          [stored, ...changes].reduce(updateWorkspaceFromPartial, DEFAULT_WORKSPACE),
        );
      };
      await send().catch(async () => {
        // Most failures are over in a moment, and nobody needs to hear of them.
        await new Promise((resolve) => setTimeout(resolve, PAUSE));
        await send();
      });
    },
  });
  const { data, error } = useStoredWorkspace();
  // It keeps the first `save`, which goes to the company that was open then.
  const [store] = useState(() => new WorkspaceStore(save, data));
  useEffect(() => {
    // Whoever leaves may not come back, and whoever comes back may have a network again.
    const app = AppState.addEventListener('change', store.saveNow);
    return () => {
      app.remove();
      store.saveNow();
    };
  }, [store]);

  useEffect(() => {
    // Without an id there is nothing to save it to.
    if (data?._id) store.load(data);
    else if (data || error) store.giveUp();
  }, [store, data, error]);

  return <WorkspaceContext value={store}>{children}</WorkspaceContext>;
}

/** The workspace as it once came; screens read the store, and this where nothing has come yet. */
export function useStoredWorkspace() {
  const { workspaceQuery } = useMobileWorkspaceApi();
  return useRead({
    ...workspaceQuery,
    enabled: !!useGroupId(),
    // Changes go to the store: an answer from the cache would bring the old values back.
    gcTime: 0,
  });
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
