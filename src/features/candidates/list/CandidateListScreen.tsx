import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import type { CandidateListParams, CandidateListScreenRoute } from '@/routes/staffing';
import { Button } from '@/ui/Button';
import { NoResults } from '@/ui/display/NoResults';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { theme } from '@/ui/theme';
import { useTypedSearch } from '@/ui/useSearched';
import { useRecruitmentSteps } from '../steps/useRecruitmentSteps';
import { CandidateListItem } from './CandidateListItem';
import { CandidateListSettingsSheet } from './CandidateListSettingsSheet';
import { useCandidateListQuery } from './useCandidateListQuery';

type Props = ScreenProps<CandidateListParams, CandidateListScreenRoute.List>;

/** Everybody who applied on the job portal. */
export function CandidateListScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const { findStep } = useRecruitmentSteps();
  const [search, setSearch] = useState('');
  const [isChoosing, setIsChoosing] = useState(false);
  const { query, candidates, canLoadMore, excludeIgnored, handleExcludeIgnoreChange } =
    useCandidateListQuery(useTypedSearch(search));
  const footer = canLoadMore ? (
    <View style={styles.more}>
      <Button color="tonal" loading={query.isLoadingMore} onPress={query.loadMore}>
        {t('loadMore')}
      </Button>
    </View>
  ) : undefined;
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          headerRight: () => (
            <IconButton
              icon="material-community/cog-outline"
              label={t('shared:actions.settings')}
              color={theme.colors.white}
              onPress={() => setIsChoosing(true)}
            />
          ),
        }}
      />
      <SearchBar value={search} onChangeText={setSearch} />
      <LongList
        data={candidates}
        read={{ error: query.error, refresh: query.refresh }}
        search={search}
        keyOf={({ _id }) => _id}
        renderRow={(candidate) => (
          <CandidateListItem
            candidate={candidate}
            step={findStep(candidate.recruitmentStep)}
            onPress={() =>
              navigation.navigate(MainNavigatorRoute.CandidateModal, { candidateId: candidate._id })
            }
          />
        )}
        footer={footer}
        // The first page may be full of people whom the service has found by something else than their names.
        empty={footer ?? <NoResults />}
      />
      <CandidateListSettingsSheet
        visible={isChoosing}
        excludeIgnored={excludeIgnored}
        onDismiss={() => setIsChoosing(false)}
        onIgnoreChange={handleExcludeIgnoreChange}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ more: { padding: 16 } });
