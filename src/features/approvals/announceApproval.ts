import { i18n } from '@/i18n/i18n';
import { announce } from '@/platform/announce';
import { type Approbation, nameState } from './approbations';

/** Says what has become of a request, as it is written above it. */
export function announceApproval(status: Approbation): void {
  const name = nameState(status);
  if (name) announce(i18n.t(name));
}
