/*
 * Lets a member choose team, position, location and, where the location has some, an area within
 * it. The chosen team narrows the positions and locations through `ofTeam`, and a new team goes
 * through `chooseTeam`, which keeps or replaces the rest of the place. The records of the stored
 * event serve as `former`, so that a value still has its name when it is no longer among the
 * options.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useSubLocations } from '@/model/organisation/lists/useSubLocations';
import { useNameOf } from '@/model/organisation/useNameOf';
import { useFormValue } from '@/ui/form/useForm';
import type { EventFormStart } from '../loadEventForm';
import type { EventForm, EventManageFormValues } from '../values/EventManageFormValues';
import { ChoiceField } from './ChoiceField';
import { chooseLocation, chooseTeam, ofTeam } from './choosePlace';

interface Props {
  form: EventForm;
  start: EventFormStart;
  /** What a new team means for the rest of the shift. */
  changesOf: (teamId: string) => Partial<EventManageFormValues>;
}

/** Team, position and workplace of the shift; the team decides on what there is to choose from. */
export function PlaceFields({ form, start, changesOf }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { event, teams } = start;
  const teamId = useFormValue(form, 'teamId');
  const locationId = useFormValue(form, 'locationId');
  // A team that is not in the list can still be that of the stored event, whose positions and
  // locations are then offered. With neither, both lists are empty.
  const { skills, locations } = ofTeam(
    start,
    teams.find(({ _id }) => _id === teamId) ?? event?.team,
  );
  // Looked up among the locations of the team, so one that the team does not have shows no areas,
  // even if it is still stored in the shift.
  const location = locations.find(({ _id }) => _id === locationId);
  const hasAreas = !!location?.orderedSubLocationIds?.length;
  // A hook has to run on each render, so it is called without an id where there are no areas, not
  // skipped. What it returns besides the list tells the field below how the loading goes.
  const { subLocations, ...areas } = useSubLocations(hasAreas ? locationId : undefined);
  return (
    <>
      <ChoiceField
        form={form}
        name="teamId"
        icon="material-community/account-multiple-outline"
        title={t('tsl.team')}
        placeholder={t('placeholders.team')}
        options={teams}
        label={nameOf}
        former={event?.team}
        onChoose={(team) => {
          // `chooseTeam` compares the present place with the new team, so it needs the values as
          // they are at the time of the choice.
          const { values } = form.getState();
          // One update for place and consequences. What `changesOf` returns comes last and wins
          // where both set the same value.
          form.setFieldValues({ ...chooseTeam(values, team, start), ...changesOf(team._id) });
        }}
      />
      <ChoiceField
        form={form}
        name="skillId"
        icon="material-community/briefcase-outline"
        title={t('tsl.skill')}
        placeholder={t('placeholders.position')}
        options={skills}
        label={nameOf}
        former={event?.skill}
        disabled={!teamId}
        onChoose={(skill) => form.setFieldValues({ skillId: skill._id })}
      />
      <ChoiceField
        form={form}
        name="locationId"
        icon="material-community/map-marker-outline"
        title={t('tsl.location')}
        placeholder={t('placeholders.location')}
        options={locations}
        label={(option) => option.nameWithCode}
        former={event?.location}
        disabled={!teamId}
        onChoose={(chosen) => form.setFieldValues(chooseLocation(form.getState().values, chosen))}
      />
      {hasAreas && (
        <ChoiceField
          form={form}
          name="subLocationId"
          icon="material-community/map-marker-multiple-outline"
          title={t('tsl.sublocation')}
          placeholder={t('placeholders.subLocation')}
          options={subLocations}
          read={areas}
          label={nameOf}
          former={event?.subLocation}
          searchable={false}
          onChoose={({ _id }) => form.setFieldValues({ subLocationId: _id })}
        />
      )}
    </>
  );
}
