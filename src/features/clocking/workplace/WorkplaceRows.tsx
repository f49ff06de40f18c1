import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useSubLocations } from '@/model/organisation/lists/useSubLocations';
import type { Skill } from '@/model/organisation/Skill';
import { useNameOf } from '@/model/organisation/useNameOf';
import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import { useDialogsContext } from '@/http/DialogsContext';
import type { PermissionSetting } from '@/session/company/settings';
import { ValueTile } from '@/ui/controls/ValueTile';
import { FieldRow } from '@/ui/form/FieldRow';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { LocationPickerBottomSheet } from '@/ui/selection/LocationPickerBottomSheet';
import { SkillPickerBottomSheet } from '@/ui/selection/SkillPickerBottomSheet';
import { SubLocationPickerBottomSheet } from '@/ui/selection/SubLocationPickerBottomSheet';
import { TeamPickerBottomSheet } from '@/ui/selection/TeamPickerBottomSheet';
import { settleChoice } from './settleChoice';
import {
  useAllowedTeams,
  useMemberLocations,
  useMemberSkills,
  type Workplace,
} from './workplaceLists';

interface Props<Values extends Workplace> {
  form: FormStore<Values>;
  /** The right that opens a team to employees; managers may do without. */
  setting?: PermissionSetting;
  /** Positions with which this cannot be done. */
  getIsDisabled?: (skill: Skill) => boolean;
}

const never = () => false;
const byId = <Item extends { _id: string }>(items: readonly Item[] | undefined, id?: string) =>
  items?.find(({ _id }) => _id === id);

/** The rows of a form that ask for a workplace, each offering what fits the choices above it. */
export function WorkplaceRows<Values extends Workplace>({
  form: whole,
  setting,
  getIsDisabled = never,
}: Props<Values>) {
  // The other values of the form are none of the rows' business.
  const form = whole as unknown as FormStore<Workplace>;
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  const preferredLocales = usePreferredLocales();
  const { alert } = useDialogsContext();
  const skillId = useFormValue(form, 'skillId');
  const teamId = useFormValue(form, 'teamId');
  const locationId = useFormValue(form, 'locationId');
  const subLocationId = useFormValue(form, 'subLocationId');
  const { skills, read: skillsRead } = useMemberSkills();
  const { teams, read: teamsRead } = useAllowedTeams(skillId, setting);
  const locationsRead = useMemberLocations(teamId);
  const locations = locationsRead.data;
  const { subLocations } = useSubLocations(locationId);
  const [open, setOpen] = useState<keyof Workplace>();
  const [hasPicked, setHasPicked] = useState(false);
  /** Out of the form until the teams of another position are known, and back if it is one of them. */
  const [formerTeamId, setFormerTeamId] = useState<string>();

  const choose = useEffectEvent((name: keyof Workplace, id: string | undefined) => {
    if (id !== form.getState().values[name]) form.setFieldValue(name, id);
  });
  const onlySkill = skills?.length === 1 ? skills[0] : undefined;
  useEffect(() => {
    if (onlySkill) choose('skillId', getIsDisabled(onlySkill) ? undefined : onlySkill._id);
  }, [onlySkill, getIsDisabled]);
  useEffect(() => {
    if (teams) choose('teamId', settleChoice(teamId ?? formerTeamId, teams, hasPicked));
  }, [teamId, formerTeamId, teams, hasPicked]);
  useEffect(
    () => choose('locationId', settleChoice(locationId, locations, hasPicked)),
    [locationId, locations, hasPicked],
  );
  const onlySubLocation = subLocations.length === 1 ? subLocations[0]?._id : undefined;
  useEffect(() => {
    if (onlySubLocation) choose('subLocationId', onlySubLocation);
  }, [onlySubLocation]);

  const close = () => setOpen(undefined);
  const pick = (name: keyof Workplace, id: string | undefined) => {
    setHasPicked(true);
    if (name === 'locationId' && id !== locationId) form.setFieldValue('subLocationId', undefined);
    if (name === 'skillId' && id !== skillId) {
      setFormerTeamId(teamId ?? formerTeamId);
      form.setFieldValue('teamId', undefined);
    }
    form.setFieldValue(name, id);
  };
  const skill = byId(skills, skillId);
  const team = byId(teams, teamId);
  const location = byId(locations, locationId);
  const subLocation = byId(subLocations, subLocationId);
  const openLocations = () =>
    locations?.length === 0
      ? alert(undefined, { message: t('timesheet:noLocationsError'), variant: 'error' })
      : setOpen('locationId');
  return (
    <>
      <FieldRow form={form} name="skillId" icon="material-community/wallet-travel">
        <ValueTile
          arrow="down"
          title={t('tsl.skill')}
          label={skill && nameOf(skill)}
          onPress={() => setOpen('skillId')}
        />
      </FieldRow>
      <FieldRow form={form} name="teamId" icon="material-community/account-multiple-outline">
        <ValueTile
          arrow="down"
          title={t('tsl.team')}
          label={team && nameOf(team)}
          disabled={!skillId}
          onPress={() => setOpen('teamId')}
        />
      </FieldRow>
      <FieldRow form={form} name="locationId" icon="material-community/map-marker-outline">
        <ValueTile
          arrow="down"
          title={t('tsl.location')}
          label={location?.getName()}
          disabled={!skillId || !teamId}
          onPress={openLocations}
        />
      </FieldRow>
      {subLocations.length > 0 && (
        <FieldRow
          form={form}
          name="subLocationId"
          icon="material-community/map-marker-multiple-outline"
        >
          <ValueTile
            arrow="down"
            title={t('tsl.sublocation')}
            label={subLocation?.getAbbreviationOrName(i18n.language, preferredLocales)}
            disabled={!skillId}
            onPress={() => setOpen('subLocationId')}
          />
        </FieldRow>
      )}
      <SkillPickerBottomSheet
        visible={open === 'skillId'}
        skills={skills ?? []}
        read={skillsRead}
        selected={skill && [skill]}
        getIsDisabled={getIsDisabled}
        disabledMessage={t('skill.punchDisabled')}
        valueChanged={([picked]) => pick('skillId', picked?._id)}
        onDismiss={close}
      />
      <TeamPickerBottomSheet
        visible={open === 'teamId'}
        teams={teams ?? []}
        read={teamsRead}
        selected={team && [team]}
        valueChanged={([picked]) => pick('teamId', picked?._id)}
        onDismiss={close}
      />
      <LocationPickerBottomSheet
        visible={open === 'locationId'}
        locations={locations ?? []}
        read={locationsRead}
        selected={location && [location]}
        valueChanged={([picked]) => pick('locationId', picked?._id)}
        onDismiss={close}
      />
      <SubLocationPickerBottomSheet
        visible={open === 'subLocationId'}
        subLocations={subLocations}
        selected={subLocation}
        valueChanged={(picked) => pick('subLocationId', picked._id)}
        onDismiss={close}
      />
    </>
  );
}
