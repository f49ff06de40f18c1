import { StyleSheet, View } from 'react-native';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import type { RecruitmentStepOption } from '@/model/scheduling/candidate/endpoints';
import { Icon } from '@/ui/Icon';
import { Avatar } from '@/ui/people/Avatar';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { RecruitmentStepChip } from '../steps/RecruitmentStepChip';

const { grey, secondary, white } = theme.colors;

interface Props {
  candidate: CandidateDetail;
  /** Where the candidate stands. */
  step?: RecruitmentStepOption;
  onPress: () => void;
}

export function CandidateListItem({ candidate, step, onPress }: Props) {
  const nameOf = useNameOf();
  const { name, skills, applicationsCount } = candidate;
  const positions = skills?.flatMap((skill) => (skill ? nameOf(skill) : []));
  return (
    <PressableRow onPress={onPress} style={styles.row}>
      <Avatar size={48} showCircle={false}>
        <Icon name="custom/person" size={24} color={grey[700]} />
      </Avatar>
      <View style={styles.texts}>
        <Text weight="semiBold">{name}</Text>
        {!!positions?.length && (
          <Text size={12} color={grey[700]} numberOfLines={1}>
            {positions.join(', ')}
          </Text>
        )}
        <View style={styles.count}>
          <Icon inText name="custom/raised-hand-circle" size={16} color={secondary[400]} />
          <Text size={12}>{applicationsCount}</Text>
        </View>
      </View>
      {step && <RecruitmentStepChip step={step} />}
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
    backgroundColor: white,
  },
  texts: { flex: 1, gap: 2 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
