import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocations } from '@/model/organisation/lists/useLocations';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { useNameOf } from '@/model/organisation/useNameOf';
import { ChipsField } from '@/ui/controls/ChipsField';
import { Chip } from '@/ui/display/Chip';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { DivisionTeamPickerBottomSheet } from '@/ui/selection/DivisionTeamPickerBottomSheet';
import { LocationPickerBottomSheet } from '@/ui/selection/LocationPickerBottomSheet';
import { SkillPickerBottomSheet } from '@/ui/selection/SkillPickerBottomSheet';
import type { AvailabilityLimit } from '../availabilityLimits';
import { LimitRows } from '../display/LimitRows';
import type { AvailabilityManageFormValues } from './AvailabilityManageFormValues';
import { LimitTile } from './LimitTile';
import { PartHeading } from './PartHeading';

type Form = { form: FormStore<AvailabilityManageFormValues> };

/** How much, and where, somebody would like to work. */
export function AvailabilityManageConstraintsForm({ form }: Form) {
  const { t } = useTranslation();
  return (
    <>
      <PartHeading icon="custom/heart-outlined" title={t('availability:constraints')}>
        {t('availability:manage.steps.constraintsDescription')}
      </PartHeading>
      <View style={styles.fields}>
        <LimitRows renderLimit={(limit) => <LimitField form={form} limit={limit} />} />
        <AvailabilityPreferredTslForm form={form} />
      </View>
    </>
  );
}

const LimitField = ({ form, limit }: Form & { limit: AvailabilityLimit }) => (
  <LimitTile
    limit={limit}
    value={useFormValue(form, limit.name)}
    onChange={(value) => form.setFieldValue(limit.name, value)}
  />
);

function AvailabilityPreferredTslForm({ form }: Form) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { skills, ...skillsRead } = useSkills();
  const { locations, ...locationsRead } = useLocations();
  const [open, setOpen] = useState<'teams' | 'skills' | 'locations'>();
  const teams = useFormValue(form, 'preferredTeams');
  const preferredSkills = useFormValue(form, 'preferredSkills');
  const preferredLocations = useFormValue(form, 'preferredLocations');
  const close = () => setOpen(undefined);
  return (
    <>
      <ChipsField
        title={t('availability:preferredTeams')}
        chips={chipsOf(teams.map(nameOf), t('placeholders.teams'))}
        onPress={() => setOpen('teams')}
      />
      <ChipsField
        title={t('availability:preferredSkills')}
        chips={chipsOf(preferredSkills.map(nameOf), t('placeholders.positions'))}
        onPress={() => setOpen('skills')}
      />
      <ChipsField
        title={t('availability:preferredLocations')}
        chips={chipsOf(
          preferredLocations.map((location) => location.getName()),
          t('placeholders.locations'),
        )}
        onPress={() => setOpen('locations')}
      />
      <DivisionTeamPickerBottomSheet
        visible={open === 'teams'}
        initialSelectedTeamIds={teams.map(({ _id }) => _id)}
        valueChanged={(items) => form.setFieldValue('preferredTeams', items)}
        onDismiss={close}
      />
      <SkillPickerBottomSheet
        multiple
        visible={open === 'skills'}
        skills={skills}
        read={skillsRead}
        selected={preferredSkills}
        valueChanged={(items) => form.setFieldValue('preferredSkills', items)}
        onDismiss={close}
      />
      <LocationPickerBottomSheet
        multiple
        visible={open === 'locations'}
        locations={locations}
        read={locationsRead}
        selected={preferredLocations}
        valueChanged={(items) => form.setFieldValue('preferredLocations', items)}
        onDismiss={close}
      />
    </>
  );
}

const chipsOf = (names: readonly string[], placeholder: string) =>
  names.length
    ? names.map((name, place) => (
        <Chip key={place} type="rounded" fullWidth>
          {name}
        </Chip>
      ))
    : placeholder;

const styles = StyleSheet.create({ fields: { gap: 10, paddingHorizontal: 16 } });
