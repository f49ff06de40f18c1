/*
 * Shows a candidate's skills as chips with an edit button, or a chip for adding some when there
 * are none, and a spinner in place of either while a change runs. Both buttons open the same
 * picker, whose choice is written through useChangeCandidate. One piece of state, the candidate as
 * of opening, both makes the picker visible and serves as the base of the change.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { Chip } from '@/ui/display/Chip';
import { ChipList } from '@/ui/display/ChipList';
import { Spinner } from '@/ui/display/Spinner';
import { IconButton } from '@/ui/IconButton';
import { useChangeCandidate } from '../useCandidate';
import { CandidateSkillsPicker } from './CandidateSkillsPicker';

/**
 * A missing list becomes an empty one and empty entries are dropped, so [a, null, b] gives [a, b].
 * The display and the change share this reading.
 */
const readSkills = ({ skills = [] }: CandidateDetail) => ({
  skills: skills.filter((skill) => !!skill),
});

/** The positions that the candidate could hold. */
export function CandidateSkills({ candidate }: { candidate: CandidateDetail }) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  /** The candidate as they were when the choice began. */
  const [chosenFor, setChosenFor] = useState<CandidateDetail>();
  // While the picker is open the change starts from the candidate kept at opening, even if a
  // refresh has meanwhile brought a newer one. Otherwise the current candidate is the base.
  const { run: change, isRunning } = useChangeCandidate(chosenFor ?? candidate, readSkills);
  const { skills } = readSkills(candidate);
  const choose = () => setChosenFor(candidate);
  return (
    <View style={styles.row}>
      {isRunning && <Spinner />}
      {!isRunning && skills.length > 0 && (
        <>
          <ChipList
            data={skills}
            maxShown={3}
            renderContent={nameOf}
            type="rounded"
            containerStyle={styles.chips}
          />
          <IconButton
            icon="custom/edit"
            size={18}
            label={`${t('shared:actions.edit')}: ${t('tsl.skill_plural')}`}
            onPress={choose}
          />
        </>
      )}
      {!isRunning && skills.length === 0 && (
        <Chip
          variant="outlined"
          type="rounded"
          size="x-small"
          color="warning"
          textStyle={styles.add}
          endIcon="material-community/plus"
          onPress={choose}
        >
          {t('event:candidateDetail.addSkill')}
        </Chip>
      )}
      <CandidateSkillsPicker
        visible={!!chosenFor}
        selectedSkills={skills}
        onSelect={(chosen) => void change({ skills: chosen })}
        onDismiss={() => setChosenFor(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // As high with chips as with the spinner.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  chips: { flexShrink: 1, justifyContent: 'center' },
  add: { color: '#694A28' },
});
