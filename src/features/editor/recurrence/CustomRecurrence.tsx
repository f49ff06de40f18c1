import type { DateTime } from 'luxon';
import { useState } from 'react';
import { RRule } from 'rrule';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import { getLastDay } from '@/model/time/recurrence/getLastDay';
import { RecEndType, type RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { formatWeekDayName } from '@/model/time/weekdays';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { ValueTile } from '@/ui/controls/ValueTile';
import { DayTile } from '@/ui/controls/DayTile';
import { WholeNumberField } from '@/ui/form/WholeNumberField';
import { FormRow } from '@/ui/layout/FormRow';
import { TileRow } from '@/ui/layout/TileRow';
import { TickSheet } from '@/ui/selection/TickSheet';
import { FieldRow } from '@/ui/form/FieldRow';
import type { EventForm } from '../values/EventManageFormValues';
import { formatPeriod } from './describeRecurrence';
import {
  customise,
  endOfDay,
  getWeekdays,
  setEndType,
  setFrequency,
  setWeekdays,
} from './repetitions';

interface Props {
  form: EventForm;
  rule: RRuleExtended;
  startsAt: DateTime;
  onChange: (rule: RRuleExtended) => void;
}

const FREQUENCIES = [RRule.DAILY, RRule.WEEKLY, RRule.MONTHLY, RRule.YEARLY];
const END_TYPES = [RecEndType.After, RecEndType.On];
/** From Monday on. */
const WEEK = [1, 2, 3, 4, 5, 6, 7];

/** A repetition that somebody puts together by hand. */
export function CustomRecurrence({ form, rule, startsAt, onChange }: Props) {
  const { t, i18n } = useTranslation();
  const [isChoosingDays, setIsChoosingDays] = useState(false);
  const { freq, interval, count } = rule.options;
  const { recEndType } = rule;
  const lastDay = getLastDay(rule);
  const nameOfDay = (day: number) => formatWeekDayName('long', i18n.language, day - 1);
  const describeEnd = (end: RecEndType) =>
    toCapFirstLetter(t(end === RecEndType.After ? 'rRule.after' : 'rRule.on'));
  return (
    <>
      <FormRow emptyIcon>
        <TileRow>
          <WholeNumberField
            label={t('rRule.repeatEvery')}
            value={interval}
            onChange={(next) => onChange(customise(rule, { interval: next || 1 }))}
          />
          <ChoiceTile
            title={t('rRule.repeatEveryTitle')}
            sheetTitle={t('rRule.repeatEvery')}
            label={formatPeriod(freq, interval)}
            options={FREQUENCIES}
            describe={(option) => formatPeriod(option, interval)}
            isMarked={(option) => option === freq}
            onChoose={(option) => onChange(setFrequency(rule, startsAt, option))}
          />
        </TileRow>
      </FormRow>
      {freq === RRule.WEEKLY && (
        <FormRow emptyIcon>
          <ValueTile
            title={t('rRule.repeatOn')}
            label={getWeekdays(rule).map(nameOfDay).join(', ')}
            onPress={() => setIsChoosingDays(true)}
          />
        </FormRow>
      )}
      <FieldRow form={form} name="rrule">
        <TileRow>
          <ChoiceTile
            title={t('rRule.ends')}
            label={recEndType === undefined ? '' : describeEnd(recEndType)}
            options={END_TYPES}
            describe={describeEnd}
            isMarked={(end) => end === recEndType}
            onChoose={(end) => onChange(setEndType(rule, startsAt, end))}
          />
          {recEndType === RecEndType.On && lastDay && (
            <DayTile
              title={t('datepicker.addDate')}
              day={lastDay}
              format={dateFormats.full}
              earliest={startsAt}
              onPick={(day) => onChange(customise(rule, { until: endOfDay(startsAt.set(day)) }))}
            />
          )}
          {recEndType === RecEndType.After && (
            <WholeNumberField
              label={t('rRule.occurrences', { count: count ?? 0 })}
              value={count}
              onChange={(next) => onChange(customise(rule, { count: next || 1 }))}
            />
          )}
        </TileRow>
      </FieldRow>
      <TickSheet
        visible={isChoosingDays}
        title={t('rRule.repeatOn')}
        options={WEEK}
        isWhole
        label={(day) => toCapFirstLetter(nameOfDay(day))}
        selected={getWeekdays(rule)}
        keepsTicks
        valueChanged={(days) => onChange(setWeekdays(rule, startsAt, days))}
        onDismiss={() => setIsChoosingDays(false)}
      />
    </>
  );
}
