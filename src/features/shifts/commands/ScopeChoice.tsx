import type { DateTime } from 'luxon';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { toLowerFirstLetter } from '@/model/formatting/toLowerFirstLetter';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { RecurrenceOption } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { announce } from '@/platform/announce';
import { DayTile } from '@/ui/controls/DayTile';
import { RadioOption } from '@/ui/controls/RadioOption';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { Text } from '@/ui/Text';
import { useEventDisplayTexts } from '../texts/useEventDisplayTexts';
import type { ActionCode } from './ActionCode';
import { describeScope, isThisShiftOnly } from './describeScope';

export type ChosenScope = {
  option: RecurrenceOption;
  /** The end of the last day, in the shift's zone. */
  until?: DateTime;
};

interface Props {
  event: ScheduleEventWithRelations;
  action: ActionCode;
  options: RecurrenceOption[];
  error?: string;
  /** How many warnings stand below. */
  warnings: number;
  chosen?: ChosenScope;
  onChoose: (scope: ChosenScope) => void;
}

/** What there is to know and to choose before an action reaches more than one shift. */
export function ScopeChoice({ event, action, options, error, warnings, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  const { warning } = chosen?.option ?? options[0] ?? {};
  const question = describeScope(options, action, warnings);
  // It comes after the dialog has been read.
  useEffect(() => announce(question), [question]);
  return (
    <>
      {action !== EventActionCode.PUBLISH_TO_MARKET && (
        <Series event={event} isSingle={isThisShiftOnly(options)} />
      )}
      <Text style={styles.centred}>{question}</Text>
      {!!error && (
        <AlertBanner severity="error">
          <Text>{error}</Text>
        </AlertBanner>
      )}
      {options.length > 1 && (
        <View role="radiogroup">
          {options.map((option) => (
            <View key={option.text}>
              <RadioOption
                value={option}
                checked={option === chosen?.option}
                disabled={option.disabled}
                onPress={() => onChoose({ option })}
              >
                {option.text}
              </RadioOption>
              {option === chosen?.option && option.request?.andTheFollowing && (
                <View style={styles.lastDay}>
                  <DayTile
                    title={t('event:recurrence.andTheFollowing')}
                    day={chosen.until}
                    earliest={event.startsAtDateTime}
                    onPick={(day) =>
                      onChoose({ option, until: event.startsAtDateTime.set(day).endOf('day') })
                    }
                  />
                </View>
              )}
            </View>
          ))}
        </View>
      )}
      {!!warning && (
        <AlertBanner>
          <Text>{warning}</Text>
        </AlertBanner>
      )}
    </>
  );
}

function Series({ event, isSingle }: Pick<Props, 'event'> & { isSingle: boolean }) {
  const { t } = useTranslation();
  const { date, recurrence } = useEventDisplayTexts(event);
  const bold = <Text weight="bold" />;
  if (isSingle)
    return (
      <Text style={styles.centred}>
        <RichText
          i18nKey="event:recurrence.isRecurrentSingle"
          values={{ date }}
          tags={{ RecurrenceText: bold }}
        />
      </Text>
    );
  return (
    <Text style={styles.centred}>
      {t('event:recurrence.isRecurrent')}
      {recurrence && <Text weight="bold">({toLowerFirstLetter(recurrence)})</Text>}
      {t('dot')}
    </Text>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  lastDay: { flexDirection: 'row', marginStart: 40, marginBottom: 8 },
});
