import { updateWorkspaceFromPartial, type PartialWorkspace } from './updateWorkspaceFromPartial';
import { DEFAULT_WORKSPACE, type Workspace } from './Workspace';

const SAVE_DELAY_IN_MS = 1000;

export type WorkspaceValue = Workspace & {
  /** Whether these are the member's own preferences, and not yet the defaults. */
  isInitialized: boolean;
  /** False while they are on their way: what depends on them would soon be asked for again. */
  isSettled: boolean;
  /** Shows at once, and is saved when the changes have paused. */
  updateWorkspace: (changes: PartialWorkspace) => void;
  /** For changes that somebody has confirmed: they hold though the app is closed at once. */
  saveNow: () => void;
};

/** One member's workspace in one company. */
export class WorkspaceStore {
  value: WorkspaceValue;
  private workspace = DEFAULT_WORKSPACE;
  /** Nothing is saved before the service has answered. */
  private isLoaded = false;
  /** What was changed here since the last save, in its order. */
  private unsaved: PartialWorkspace[] = [];
  private hasFailed = false;
  private timer?: ReturnType<typeof setTimeout>;
  private lastSave = Promise.resolve();
  private readonly listeners = new Set<() => void>();

  /** `save` resolves with the failure, if there was one; `stored` may be known already. */
  constructor(
    private readonly save: (changes: readonly PartialWorkspace[]) => Promise<unknown>,
    stored?: PartialWorkspace,
  ) {
    this.value = this.createValue();
    if (stored?._id) this.load(stored);
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Takes over what the service has stored, once: after that, what is on screen is newer. */
  load(stored: PartialWorkspace): void {
    if (this.isLoaded) return;
    this.isLoaded = true;
    this.unsaved = [];
    // One from before a setting existed lacks it.
    this.change(updateWorkspaceFromPartial(DEFAULT_WORKSPACE, stored));
  }

  /** Nobody waits for preferences that cannot be had. */
  giveUp(): void {
    if (this.hasFailed) return;
    this.hasFailed = true;
    this.change(this.workspace);
  }

  updateWorkspace = (changes: PartialWorkspace): void => {
    const workspace = updateWorkspaceFromPartial(this.workspace, changes);
    if (workspace === this.workspace) return;
    this.unsaved.push(changes);
    this.change(workspace);
    clearTimeout(this.timer);
    this.timer = setTimeout(this.saveNow, SAVE_DELAY_IN_MS);
  };

  /**
   * One after the other: a slow save must not arrive after the next one. What could not be saved goes
   * with the next attempt.
   */
  saveNow = (): void => {
    clearTimeout(this.timer);
    this.lastSave = this.lastSave.then(async () => {
      const changes = this.unsaved;
      if (!this.isLoaded || !changes.length) return;
      this.unsaved = [];
      if (await this.save(changes)) this.unsaved = [...changes, ...this.unsaved];
    });
  };

  private change(workspace: Workspace) {
    this.workspace = workspace;
    this.value = this.createValue();
    for (const listener of this.listeners) listener();
  }

  private createValue = (): WorkspaceValue => ({
    ...this.workspace,
    isInitialized: this.isLoaded,
    isSettled: this.isLoaded || this.hasFailed,
    updateWorkspace: this.updateWorkspace,
    saveNow: this.saveNow,
  });
}
