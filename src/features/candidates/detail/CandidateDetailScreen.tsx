/*
 * Shows one candidate, found by the id in the route, with a menu in the header, a summary and tabs
 * below. A single useCandidate call supplies both the data and the state of loading, and the same
 * candidate object goes to the menu, the summary and the tabs. The children get no separate copy
 * to keep in step.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/routes/main';
import type { CandidateParams, CandidateScreenRoute } from '@/routes/staffing';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useCandidate } from '../useCandidate';
import { CandidateDetailTabs } from './CandidateDetailTabs';
import { CandidateMenu } from './CandidateMenu';
import { CandidateSummary } from './CandidateSummary';

type Props = ScreenProps<CandidateParams, CandidateScreenRoute.CANDIDATE>;

/** The file of a person who applied on the job portal. */
export function CandidateDetailScreen({ route: { params } }: Props) {
  // Whether there is a candidate decides what is shown, not whether there is an error. An error
  // beside a loaded candidate only adds a notice to the content, while without a candidate
  // NotLoaded takes the whole state of the read.
  const { candidate, read } = useCandidate(params.candidateId);
  const close = useCloseScreen();
  return (
    <Screen>
      {candidate ? (
        <>
          <NavigationOptions
            navigationOptions={{
              headerRight: () => <CandidateMenu candidate={candidate} onDone={close} />,
            }}
          />
          <RefreshScrollView onRefresh={read.refresh} contentContainerStyle={styles.content}>
            <CandidateSummary candidate={candidate} />
            <View style={styles.band} />
            <CandidateDetailTabs candidate={candidate} />
          </RefreshScrollView>
          {read.error && <StaleNotice error={read.error} />}
        </>
      ) : (
        <NotLoaded {...read} leadsBack />
      )}
    </Screen>
  );
}

const { grey } = theme.colors;

const styles = StyleSheet.create({
  // What lies over the foot covers nothing once it is scrolled to its end.
  content: { paddingBottom: 60 },
  band: { height: 8, borderTopWidth: 1, borderColor: grey[300], backgroundColor: grey[100] },
});
