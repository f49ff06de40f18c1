import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { Chip } from '@/ui/display/Chip';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { LimitTiles } from '../display/LimitTiles';
import { SectionTitle } from './SectionTitle';

const { grey, white } = theme.colors;

interface Props {
  /** Null when none was ever recorded. */
  availability: WeekDayAvailabilityWithRelations | null;
}

/** How much, and where, a member would like to work. */
export function AvailabilityConstraintsTab({ availability }: Props) {
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  const preferredLocales = usePreferredLocales();
  const { preferredTeams = [], preferredSkills = [], preferredLocations = [] } = availability ?? {};
  return (
    <>
      <View style={styles.tiles}>
        <LimitTiles availability={availability ?? {}} />
      </View>
      <Wishes
        title={t('availability:preferredTeams')}
        names={preferredTeams.map(nameOf)}
        empty={t('availability:emptyPreferredTeams')}
      />
      <Wishes
        title={t('availability:preferredSkills')}
        names={preferredSkills.map((skill) =>
          skill.getAbbreviationOrName(i18n.language, preferredLocales),
        )}
        empty={t('availability:emptyPreferredSkills')}
      />
      <Wishes
        title={t('availability:preferredLocations')}
        names={preferredLocations.map((location) => location.getName())}
        empty={t('availability:emptyPreferredLocations')}
      />
    </>
  );
}

interface WishesProps {
  title: string;
  names: string[];
  empty: string;
}

const Wishes = ({ title, names, empty }: WishesProps) => (
  <>
    <SectionTitle>{title}</SectionTitle>
    <View style={styles.chips}>
      {names.map((name, index) => (
        <Chip key={index} fullWidth>
          {name}
        </Chip>
      ))}
      {!names.length && <Text color={grey[700]}>{empty}</Text>}
    </View>
  </>
);

const styles = StyleSheet.create({
  tiles: { padding: 16, backgroundColor: white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16, backgroundColor: white },
});
