import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { LimitTiles } from '../display/LimitTiles';
import { WeeksList } from '../weeks/WeeksList';

const { grey } = theme.colors;

/** When somebody can usually work, how much, and where they would like to. */
export function WeeklyAvailabilityFacts({
  availability,
}: {
  availability: WeekDayAvailabilityWithRelations;
}) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { weeks, allowReplacementsOutsideAvailabilities = true } = availability;
  const { preferredTeams = [], preferredSkills = [], preferredLocations = [] } = availability;
  return (
    <>
      <Section title={t('availability:regularAvailability')}>
        <View style={styles.weeks}>
          <WeeksList opensFirst weeks={weeks} />
          <View style={styles.replacements}>
            <Text style={styles.label}>
              {t('availability:allowReplacementsOutsideAvailabilities')}
            </Text>
            <Text weight="bold">
              {t(`formats.boolean.${allowReplacementsOutsideAvailabilities}`)}
            </Text>
          </View>
        </View>
      </Section>
      <Section title={t('availability:preferredScheduleConstraints')}>
        <LimitTiles asNumbers availability={availability} />
      </Section>
      <Wishes title={t('fields.teams')} names={preferredTeams.map(nameOf)} />
      <Wishes title={t('fields.positions')} names={preferredSkills.map(nameOf)} />
      <Wishes
        title={t('fields.locations')}
        names={preferredLocations.map((location) => location.getName())}
      />
    </>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" weight="bold">
      {title}
    </Text>
    {children}
  </View>
);

const Wishes = ({ title, names }: { title: string; names: string[] }) =>
  names.length > 0 && (
    <Section title={title}>
      <Text>{names.join(', ')}</Text>
    </Section>
  );

const styles = StyleSheet.create({
  section: { gap: 8 },
  // The rows bring the line above the first.
  weeks: {
    overflow: 'hidden',
    borderWidth: 1,
    borderTopWidth: 0,
    borderRadius: 8,
    borderColor: grey[200],
  },
  replacements: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderColor: grey[200],
  },
  label: { flex: 1 },
});
