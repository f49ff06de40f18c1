import { i18n } from '@/i18n/i18n';
import type { Workplace } from './workplaceLists';

/** What is still missing for somebody's hours to count. */
export const checkWorkplace = ({ skillId, teamId, locationId }: Workplace) => ({
  skillId: !skillId && i18n.t('timesheet:create.skillRequired'),
  teamId: !teamId && i18n.t('timesheet:create.teamRequired'),
  locationId: !locationId && i18n.t('timesheet:create.locationRequired'),
});
