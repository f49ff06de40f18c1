import { storage } from '@/startup/storage';
import type { ActionCode } from './ActionCode';

type Skipped = Partial<Record<ActionCode, true>>;

const read = (): Skipped => storage.getMap<Skipped>('skipModal') ?? {};

/** The actions of which somebody does not want to be asked again on this device. */
export const skippedConfirmations = {
  has: (code: ActionCode): boolean => !!read()[code],
  add: (code: ActionCode) => storage.setMap('skipModal', { ...read(), [code]: true }),
};
