/*
 * Folds the less common fields of a shift into one accordion, with rows that depend on what the
 * member may do. The rows work on the form passed in, so the section keeps no state of its own.
 * FieldRow ties a control to a field by its name, whereas DurationRow reads and writes its field
 * itself. The stand-by delay is further tied to the stand-by switch.
 */
import { Duration } from 'luxon';
import { PremiumsTile } from '@/features/shifts/premiums/PremiumsTile';
import type { usePremiums } from '@/features/shifts/premiums/usePremiums';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode } from '@/model/account/PermissionRole';
import { useShiftRight } from '@/session/company/useShiftRight';
import { LengthTile } from '@/ui/controls/LengthTile';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { TextField } from '@/ui/form/TextField';
import { useFormValue } from '@/ui/form/useForm';
import { Accordion } from '@/ui/layout/Accordion';
import { Collapsible } from '@/ui/layout/Collapsible';
import { FormRow } from '@/ui/layout/FormRow';
import { Text } from '@/ui/Text';
import { FieldRow } from '@/ui/form/FieldRow';
import { useRefusals } from '../fields/useRefusals';
import type { EventForm } from '../values/EventManageFormValues';
import { MinimumScoreTile } from './MinimumScoreTile';

/**
 * Zero is offered too, so a preparation time can be taken back by choosing it.
 */
const PREPARATION_TIME_OPTIONS = [0, 5, 10, 15, 30, 45, 60, 120].map((minutes) =>
  Duration.fromObject({ minutes }),
);
/**
 * Hours may be fractions: 2.5 stands for 150 minutes. There is no zero, as going without stand-by
 * is what the switch above the row is for.
 */
const STAND_BY_DELAY_OPTIONS = [1, 2, 2.5, 3, 3.5, 4, 5, 6, 12, 24].map((hours) =>
  Duration.fromObject({ hours }),
);

interface Props {
  form: EventForm;
  /** Whether the member may create shifts for the team: others see the note and the premiums only. */
  canCreate: boolean;
  /**
   * The result of usePremiums is made by the caller and handed through to the tile as it is.
   */
  premiums: ReturnType<typeof usePremiums>;
}

/** What most shifts do without. */
export function AdvancedParametersSection({ form, canCreate, premiums }: Props) {
  const { t } = useTranslation();
  // Opens the row with the delay. Switching stand-by off folds that row away, but nothing here
  // clears standByHours, so the form still holds the last delay chosen.
  const standBy = useFormValue(form, 'standBy');
  // Read through the hook so that the finance right below is worked out again when another team is
  // chosen in the form.
  const teamId = useFormValue(form, 'teamId');
  // A field counts towards the alarms of the accordion only if it is named here.
  const alarms = useRefusals(form, ['note', 'internalNote']);
  // Separate from canCreate: that one disables the whole premiums tile, while this right is passed
  // to it as a further condition.
  const canEditFinance = useShiftRight()(PermissionCode.EDIT_FINANCE, teamId);
  return (
    <Accordion
      condensed
      alarms={alarms}
      headerContent={<Text weight="bold">{t('event:manageShift.advancedParameters')}</Text>}
    >
      {canCreate && (
        <>
          <FieldRow form={form} name="variableEndTime" icon="material-community/timer-outline">
            <LabeledSwitch>{t('fields.variableEndTime')}</LabeledSwitch>
          </FieldRow>
          <FieldRow form={form} name="standBy" icon="material-community/phone-outline">
            <LabeledSwitch>{t('event:manageShift.standBy')}</LabeledSwitch>
          </FieldRow>
          <Collapsible in={standBy}>
            <DurationRow
              form={form}
              name="standByHours"
              icon="custom/phone-clock"
              title="fields.standByDelay"
              options={STAND_BY_DELAY_OPTIONS}
            />
          </Collapsible>
        </>
      )}
      <NoteRow form={form} name="note" icon="material-community/message-text-outline" />
      {canCreate && (
        <NoteRow
          form={form}
          name="internalNote"
          icon="material-community/message-text-lock-outline"
        />
      )}
      <FieldRow form={form} name="decidedPremiums" icon="custom/premium">
        <PremiumsTile premiums={premiums} disabled={!canCreate} canEditFinance={canEditFinance} />
      </FieldRow>
      {canCreate && (
        <>
          <DurationRow
            form={form}
            name="preparationTime"
            icon="custom/preparation-time"
            title="fields.preparationTime"
            options={PREPARATION_TIME_OPTIONS}
          />
          <FieldRow
            form={form}
            name="invitationSettings.minimumRating"
            icon="material-community/star-outline"
          >
            <MinimumScoreTile title={t('event:manageShift.minimumScoreForShift')} />
          </FieldRow>
        </>
      )}
    </Accordion>
  );
}

/**
 * The props shared by the two rows that hold a length of time.
 */
interface DurationProps {
  form: EventForm;
  /**
   * Both fields hold a luxon Duration. Another field can join only if it does too, because the
   * chosen option is written to the form unconverted.
   */
  name: 'standByHours' | 'preparationTime';
  icon: string;
  title: TextKey;
  options: readonly Duration[];
}

/**
 * Uses a plain FormRow, since LengthTile is given its length and reports the choice through a
 * callback instead of taking both from a field around it.
 */
function DurationRow({ form, name, icon, title, options }: DurationProps) {
  const { t } = useTranslation();
  const length = useFormValue(form, name);
  return (
    <FormRow icon={icon} iconMarginEnd>
      <LengthTile
        title={t(title)}
        length={length}
        options={options}
        onChoose={(chosen) => form.setFieldValue(name, chosen)}
      />
    </FormRow>
  );
}

/**
 * The props shared by the note and the internal note.
 */
interface NoteProps {
  form: EventForm;
  /**
   * Also the last part of the translation key: internalNote is labelled by fields.internalNote, so
   * a new name needs a text under fields.
   */
  name: 'note' | 'internalNote';
  icon: string;
}

/**
 * Takes name out of the props because it is needed twice, for the field and for the label; form
 * and icon go on to FieldRow untouched.
 */
function NoteRow({ name, ...row }: NoteProps) {
  const { t } = useTranslation();
  return (
    <FieldRow name={name} {...row}>
      <TextField
        textAffix={t(`fields.${name}`)}
        multiline
        extraProps={{ autoCorrect: false, spellCheck: false }}
      />
    </FieldRow>
  );
}
