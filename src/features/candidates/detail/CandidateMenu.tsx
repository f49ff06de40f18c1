/*
 * Offers one menu entry that flips whether a candidate is ignored, and shows a crossed-out eye
 * while they are. The icon, the entry's text and the value sent all come from the same candidate,
 * so they agree with each other. The change itself goes through useChangeCandidate, which also
 * tells when the button is to show that it is busy.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { Icon } from '@/ui/Icon';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { theme } from '@/ui/theme';
import { useChangeCandidate } from '../useCandidate';

interface Props {
  candidate: CandidateDetail;
  onDone: () => void;
}

const readIgnored = ({ isIgnored }: CandidateDetail) => ({ isIgnored });

/** Sets a candidate aside, or takes them back, from the header of their file. */
export function CandidateMenu({ candidate, onDone }: Props) {
  const { t } = useTranslation();
  const { isIgnored } = candidate;
  const { run: change, isRunning } = useChangeCandidate(candidate, readIgnored, onDone);
  return (
    <View style={styles.row}>
      {isIgnored && (
        <Icon name="material-community/eye-off-outline" size={24} color={theme.colors.grey[700]} />
      )}
      <MenuButton
        loading={isRunning}
        options={[
          {
            text: t(
              isIgnored
                ? 'event:candidateDetail.actions.unignoreCandidate'
                : 'event:candidateDetail.actions.ignoreCandidate',
            ),
            // Sends the opposite of what is on screen: an ignored candidate gets false, and one
            // where the field is false or absent gets true.
            handler: () => void change({ isIgnored: !isIgnored }),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
