import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ClockingCorrection } from '@/model/scheduling/clocking/ClockingProblem';
import { ClockInResponse } from '@/model/scheduling/clocking/ClockingResponse';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import type { OfIrregularity } from '@/routes/clocking';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { Shield } from '@/ui/overlay/Shield';
import { Screen } from '@/ui/Screen';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { geolocationService } from '../geolocationService';
import { type Explanations, idOfIssue, listIssues } from '../punch/issues';
import { isPunched, type PunchResult, sendExplained, sendPunch } from '../punch/sendPunch';
import { LONGEST_WAIT } from '../punch/useClock';
import { usePunch } from '../punch/usePunch';
import { IssuePage } from './IssuePage';

interface Props {
  route: { params: OfIrregularity };
  navigation: { goBack: () => void };
}

/** After that much thought, the service may have something else to say about the punch. */
const LONGEST_THOUGHT = 5 * NUMBER_OF_MILLISECONDS_PER_MINUTE;

/** Asks about everything that is unusual about a punch, one by one, and then sends it. */
export default function ClockingIrregularityScreen({ route, navigation }: Props) {
  const { geoPosition } = route.params;
  const [{ dryRun, askedAt }, setAnswer] = useState(() => ({
    dryRun: route.params.dryRun,
    askedAt: Date.now(),
  }));
  const [explanations, setExplanations] = useState<Explanations>({});
  const [hasFailed, setHasFailed] = useState(false);
  const { run: punch, isRunning } = usePunch({
    onPunched: useCloseScreen('stack'),
    onUnexplained: (next) => {
      setHasFailed(false);
      setAnswer({ dryRun: next, askedAt: Date.now() });
    },
  });

  const issues = listIssues(dryRun);
  const issue = issues.find((one) => !(idOfIssue(one) in explanations)) ?? issues.at(-1);
  const [kind, result] =
    dryRun instanceof ClockInResponse
      ? (['in', dryRun] as const)
      : (['out', dryRun.results[0]] as const);
  if (!issue || !result) return null;

  const eventId = result.event._id;
  const send = async (explained: Explanations): Promise<PunchResult> => {
    const at = Date.now();
    const isOld = hasFailed || at > askedAt + LONGEST_THOUGHT;
    if (isOld && (await isPunched({ kind, eventId }))) return { state: 'punched' };
    const isSought = kind === 'out' || (isOld && geoPosition);
    const place = isSought ? await geolocationService.getLocation() : geoPosition;
    const request = { kind, eventId, at, place, explanations: explained };
    return isOld ? sendPunch(request) : sendExplained(request, dryRun);
  };
  const issueId = idOfIssue(issue);
  const explain = async (value?: ClockingCorrection['value']) => {
    // It may be another shift's turn, or the reason one of last night: the clock shows how it stands.
    if (Date.now() > askedAt + LONGEST_WAIT) return navigation.goBack();
    const explained = { ...explanations, [issueId]: value };
    setExplanations(explained);
    if (issues.some((one) => !(idOfIssue(one) in explained))) return;
    if (await punch({ kind, eventId, send: () => send(explained) })) setHasFailed(true);
  };
  return (
    <>
      <ClosedByButtons />
      <Screen scroll style={styles.page}>
        <IssuePage
          key={issueId}
          {...{ kind, issue, geoPosition }}
          isAboutOneOfSeveral={issues.some(({ event }) => event._id !== eventId)}
          onExplain={(value) => void explain(value)}
          onBack={navigation.goBack}
        />
      </Screen>
      <Shield key={issueId} />
      {isRunning && <LoadingOverlay />}
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 } });
