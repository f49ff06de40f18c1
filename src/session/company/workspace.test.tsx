import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { ApiContext, HttpClientContext } from '@/http/ApiContext';
import type { HttpClient } from '@/http/HttpClient';
import type { Json } from '@/http/Json';
import { queryClient } from '@/http/queryClient';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '@/model/organisation/Group';
import type { Member } from '@/model/organisation/Member';
import { keepWorkspace, workspaceOf } from '../../../service/data/workspaces';
import { World } from '../../../service/frame/World';
import { sendDirectly } from '../../../service/sendDirectly';
import { updateWorkspaceFromPartial } from './updateWorkspaceFromPartial';
import { DaysFilterOptions, DEFAULT_WORKSPACE, type Workspace } from './Workspace';
import { useWorkspaceContext, WorkspaceProvider } from './WorkspaceProvider';
import { WorkspaceStore, type WorkspaceValue } from './WorkspaceStore';

jest.useFakeTimers();

const stored: Workspace = { ...DEFAULT_WORKSPACE, _id: 'stored' };
const showing = (timeRange: DaysFilterOptions) => ({ dashboardView: { timeRange } });
const { MONTH, QUARTER, TWO_WEEKS, WEEK } = DaysFilterOptions;

function createStore(end: () => Promise<unknown> = async () => undefined) {
  const save = jest.fn<Promise<unknown>, [Workspace]>(end);
  const store = new WorkspaceStore((changes) =>
    save(changes.reduce(updateWorkspaceFromPartial, stored)),
  );
  return { save, store };
}

describe('a partial workspace', () => {
  const filtered = updateWorkspaceFromPartial(stored, {
    globalFilters: { teamIds: ['a', 'b'], skillIds: ['c'] },
  });

  it('replaces the lists it names and leaves everything else', () => {
    const { globalFilters, ...others } = updateWorkspaceFromPartial(filtered, {
      globalFilters: { teamIds: [] },
      scheduleView: { settings: { hideDeclinedShifts: true } },
    });
    expect(globalFilters).toEqual({ ...stored.globalFilters, skillIds: ['c'] });
    expect(others.scheduleView).toEqual({
      ...stored.scheduleView,
      settings: { ...stored.scheduleView.settings, hideDeclinedShifts: true },
    });
    expect(others.dashboardView).toBe(stored.dashboardView);
  });

  it('is nothing new when it changes no value', () => {
    const same = { globalFilters: { teamIds: ['a', 'b'] }, scheduleView: { settings: {} } };
    expect(updateWorkspaceFromPartial(filtered, same)).toBe(filtered);
  });
});

describe('saving', () => {
  it('sends ten quick changes at once, a second after the last', async () => {
    const { save, store } = createStore();
    store.load(stored);
    for (let change = 1; change <= 10; change++) {
      store.updateWorkspace({ globalFilters: { teamIds: [`team-${change}`] } });
      await jest.advanceTimersByTimeAsync(900);
    }
    expect(save).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(100);
    expect(save.mock.calls).toEqual([
      [{ ...stored, globalFilters: { ...stored.globalFilters, teamIds: ['team-10'] } }],
    ]);
  });

  it('sends nothing that the service knows, nor anything before it has answered', async () => {
    const { save, store } = createStore();
    store.updateWorkspace(showing(MONTH));
    expect(store.value.dashboardView.timeRange).toBe(MONTH);
    await jest.advanceTimersByTimeAsync(1000);
    store.load(stored);
    store.updateWorkspace({ ...showing(WEEK), scheduleView: { settings: {} } });
    await jest.advanceTimersByTimeAsync(1000);
    expect(save).not.toHaveBeenCalled();
    expect(store.value).toMatchObject({ isInitialized: true, dashboardView: { timeRange: WEEK } });
  });

  it('sends what could not be saved once more, and then no more', async () => {
    const { save, store } = createStore();
    save.mockResolvedValueOnce(new Error('Out of order'));
    store.load(stored);
    store.updateWorkspace(showing(MONTH));
    await jest.advanceTimersByTimeAsync(1000);
    store.saveNow();
    store.saveNow();
    await jest.advanceTimersByTimeAsync(0);
    expect(save).toHaveBeenCalledTimes(2);
  });

  it('lets a slow save end before the next, which must not be overtaken', async () => {
    const ends: ((failure?: unknown) => void)[] = [];
    const { save, store } = createStore(() => new Promise((end) => ends.push(end)));
    store.load(stored);
    for (const range of [MONTH, QUARTER, TWO_WEEKS]) {
      store.updateWorkspace(showing(range));
      await jest.advanceTimersByTimeAsync(1000);
    }
    expect(save).toHaveBeenCalledTimes(1);
    ends[0]?.();
    await jest.advanceTimersByTimeAsync(0);
    expect(save).toHaveBeenCalledTimes(2);
    expect(save).toHaveBeenLastCalledWith(
      expect.objectContaining({ dashboardView: { ...stored.dashboardView, timeRange: TWO_WEEKS } }),
    );
  });
});

describe('the provider', () => {
  const world = new World();
  const send = jest.fn(sendDirectly(world, 'sofia@lafleur.example'));
  let workspace: WorkspaceValue;
  const drawFilters = jest.fn();

  function Screen() {
    workspace = useWorkspaceContext();
    return null;
  }
  function Filters() {
    drawFilters(useWorkspaceContext(({ globalFilters }) => globalFilters));
    return null;
  }
  const screens = [<Screen key="screen" />, <Filters key="filters" />];

  const openCompany = (groupId: string) => (
    <ApiContext value={{ apiUrl: 'http://service', basicToken: '' }}>
      <HttpClientContext value={{ httpClient: { send } as unknown as HttpClient }}>
        <QueryClientProvider client={queryClient}>
          <SessionContext value={{ currentGroup: Object.assign(new Group(), { _id: groupId }) }}>
            <WorkspaceProvider key={groupId}>{screens}</WorkspaceProvider>
          </SessionContext>
        </QueryClientProvider>
      </HttpClientContext>
    </ApiContext>
  );
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const storedIn = (groupId: string) =>
    workspaceOf(world, { _id: `${groupId}-sofia`, groupId } as Json<Member>);
  const storedRange = (groupId: string) => storedIn(groupId).dashboardView.timeRange;

  afterEach(() => queryClient.clear());

  it('saves what is pending to its own company when another is opened', async () => {
    const { rerender } = render(openCompany('lafleur'));
    await pass(0);
    act(() => workspace.updateWorkspace(showing(TWO_WEEKS)));
    await pass(1000);
    act(() => workspace.updateWorkspace(showing(MONTH)));
    await act(() => queryClient.invalidateQueries());
    await pass(0);
    rerender(openCompany('ski'));
    expect(workspace).toMatchObject({ isInitialized: false, dashboardView: { timeRange: WEEK } });
    await pass(0);
    expect(workspace).toMatchObject({ isInitialized: true, groupId: 'ski' });
    expect([storedRange('lafleur'), storedRange('ski')]).toEqual([MONTH, WEEK]);

    rerender(openCompany('lafleur'));
    await pass(5000);
    expect(workspace.dashboardView.timeRange).toBe(MONTH);
    expect(send.mock.calls.filter(([{ method }]) => method === 'PATCH')).toHaveLength(2);
  });

  it('leaves what was chosen on another device meanwhile', async () => {
    render(openCompany('lafleur'));
    await pass(0);
    const filtered = { globalFilters: { teamIds: ['bakery'] } };
    keepWorkspace(world, updateWorkspaceFromPartial(storedIn('lafleur'), filtered));
    act(() => workspace.updateWorkspace(showing(QUARTER)));
    await pass(1000);
    expect(storedIn('lafleur')).toMatchObject({ ...filtered, ...showing(QUARTER) });
  });

  it('takes a workspace that comes wrapped', async () => {
    send.mockResolvedValueOnce({ workspace: { ...stored, ...showing(MONTH) } });
    render(openCompany('lafleur'));
    await pass(0);
    expect(workspace).toMatchObject({ _id: 'stored', dashboardView: { timeRange: MONTH } });
  });

  it('draws a screen again only for the part that it reads', async () => {
    render(openCompany('lafleur'));
    await pass(0);
    drawFilters.mockClear();
    act(() => workspace.updateWorkspace(showing(QUARTER)));
    expect(drawFilters).not.toHaveBeenCalled();
    act(() => workspace.updateWorkspace({ globalFilters: { teamIds: ['t'] } }));
    expect(drawFilters).toHaveBeenCalledTimes(1);
  });
});
