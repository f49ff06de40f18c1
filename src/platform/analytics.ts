import { log } from './log';

/** Screen views go to the console until a build brings an analytics service. */
export function reportScreenView(name: string): void {
  if (__DEV__) log.info(`Screen ${name}`);
}
