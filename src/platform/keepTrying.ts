import { reportCrash } from './crashReports';
import { log } from './log';

const PAUSE = 1000;

/** Loads code until it can be had: without a network that takes as long as it takes. */
export async function keepTrying<T>(load: () => Promise<T>): Promise<T> {
  for (let attempt = 1; ; attempt++)
    try {
      return await load();
    } catch (failure) {
      if (attempt === 1) {
        log.warn('Code could not be loaded', { reason: String(failure) });
        // A phone has all of it: something is wrong there.
        reportCrash(failure);
      }
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
}
