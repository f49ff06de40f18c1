import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { LimitTiles } from '../display/LimitTiles';
import { ReplacementsRow } from '../display/ReplacementsRow';
import { WeeksList } from '../weeks/WeeksList';

interface Props {
  availability: WeekDayAvailabilityWithRelations;
  /** What was said about it. */
  children: ReactNode;
}

/** When somebody can usually work, how much, and where they would like to. */
export function WeeklyAvailabilityFacts({ availability, children }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { weeks, preferredTeams, preferredSkills, preferredLocations } = availability;
  return (
    <>
      <Section title={t('availability:regularAvailability')}>
        <View style={styles.weeks}>
          <View style={styles.first}>
            <WeeksList opensFirst weeks={weeks} />
          </View>
          <ReplacementsRow availability={availability} />
        </View>
      </Section>
      {children}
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
  weeks: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.colors.grey[200],
  },
  /** The frame is the line above the first row. */
  first: { marginTop: -1 },
});
