import { useCurrentGroup } from '@/model/account/SessionContext';
import type { Group } from '@/model/organisation/Group';
import { createLocalization } from '@/model/formatting/createLocalization';
import { useLocalizationContext } from '@/model/formatting/LocalizationContext';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { EventTexts } from './EventTexts';

/** Both stay the same objects while nothing has changed, so a list that comes back finds all its texts. */
const known = new WeakMap<
  ScheduleEventWithRelations,
  { group: Group | undefined; texts: EventTexts }
>();

/** All that is written about a shift, in the person's language and the company's formats. */
export function useEventDisplayTexts(event: ScheduleEventWithRelations): EventTexts {
  const formats = useLocalizationContext();
  const group = useCurrentGroup();
  const former = known.get(event);
  if (former && former.group === group) return former.texts;
  const texts = new EventTexts(event, createLocalization(formats, group));
  known.set(event, { group, texts });
  return texts;
}
