import { useTranslation } from '@/i18n/useTranslation';
import { rRuleToText } from '@/model/time/recurrence/rRuleToText';
import type { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { useFormValue } from '@/ui/form/useForm';
import { FormGroup } from '@/ui/layout/FormGroup';
import { FormRow } from '@/ui/layout/FormRow';
import { FieldRow } from '@/ui/form/FieldRow';
import type { EventForm } from '../values/EventManageFormValues';
import { CustomRecurrence } from './CustomRecurrence';
import { describeLength, describeRepetition } from './describeRecurrence';
import {
  createRule,
  getLength,
  getRepetition,
  LENGTHS,
  Repetition,
  setLength,
} from './repetitions';

const { None, Daily, Weekly, Monthly, Weekdays, Custom } = Repetition;
const REPETITIONS = [None, Daily, Weekly, Monthly, Weekdays, Custom];

/** Whether a shift repeats, how often and until when. */
export function RecurrenceField({ form }: { form: EventForm }) {
  const { t, i18n } = useTranslation();
  const rule = useFormValue(form, 'rrule');
  const startsAt = useFormValue(form, 'startsAt');
  const change = (next: RRuleExtended | null) => form.setFieldValue('rrule', next);
  const getStored = () => form.getState().initialValues.rrule;
  const write = (one: RRuleExtended | null, withoutEnd?: boolean) =>
    one?.custom ? t('rRule.custom') : one && rRuleToText(one, i18n.language, withoutEnd);
  return (
    <>
      <FormRow icon="custom/event-repeat" iconMarginEnd>
        <FormGroup>
          <ChoiceTile
            hasArrow
            title={t('rRule.repeat')}
            label={write(rule) ?? t('rRule.doesNotRepeat')}
            options={REPETITIONS}
            describe={(repetition) => describeRepetition(repetition, startsAt)}
            isMarked={(repetition) => repetition === getRepetition(rule)}
            onChoose={(repetition) => {
              const next = createRule(repetition, startsAt, rule);
              const stored = getStored();
              // Whoever only looks at the rule of a series, or sets it back, changes none of its shifts.
              if (write(next, true) === write(rule, true)) return;
              // Its end may have been lost on the way.
              const isEndless = !next?.options.until;
              change(write(next, isEndless) === write(stored, isEndless) ? stored : next);
            }}
          />
        </FormGroup>
      </FormRow>
      {rule?.custom && (
        <CustomRecurrence form={form} rule={rule} startsAt={startsAt} onChange={change} />
      )}
      {rule && !rule.custom && (
        <FieldRow form={form} name="rrule">
          <ChoiceTile
            hasArrow
            title={t('rRule.during')}
            label={describeLength(getLength(rule, startsAt))}
            placeholder={t('rRule.selectEnds')}
            options={LENGTHS}
            describe={({ length }) => describeLength(length)}
            isMarked={({ length }) => length === getLength(rule, startsAt)}
            onChoose={(chosen) => {
              // Once the start has moved, the marked length is only near: a new rule gets it in full.
              if (rule !== getStored() || chosen.length !== getLength(rule, startsAt))
                change(setLength(rule, startsAt, chosen));
            }}
          />
        </FieldRow>
      )}
    </>
  );
}
