import type { PickedFile } from '@/platform/filePicker';
import type { Attempt } from './withoutArrived';

/** What is to be written in a room. */
export type Draft = {
  text: string;
  file?: PickedFile;
  /** Its beginning was sent before, and nobody knows whether that arrived. */
  attempt?: Attempt;
};

const nothing: Draft = { text: '' };

/** The drafts of all rooms. */
export class DraftStore {
  private readonly drafts = new Map<string, Draft>();
  private readonly listeners = new Set<() => void>();

  read = (roomId: string): Draft => this.drafts.get(roomId) ?? nothing;

  write(roomId: string, draft: Draft): void {
    this.drafts.set(roomId, draft);
    for (const listener of this.listeners) listener();
  }

  /** Leaves the rest as it is by now: while a file is chosen, a text may have come back. */
  change = (roomId: string, part: Pick<Draft, 'text'> | Pick<Draft, 'file'>): void =>
    this.write(roomId, { ...this.read(roomId), ...part });

  /** Empties the room's draft and hands it over. */
  take(roomId: string): Draft {
    const draft = this.read(roomId);
    this.write(roomId, nothing);
    return draft;
  }

  /** What could not be sent stands before what was written since. */
  putBack(roomId: string, failed: Draft): void {
    const since = this.read(roomId);
    this.write(roomId, {
      ...failed,
      text: [failed.text, since.text].filter(Boolean).join('\n'),
      file: since.file ?? failed.file,
    });
  }

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}
