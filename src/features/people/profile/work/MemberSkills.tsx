import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useSkills } from '@/model/organisation/lists/useSkills';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import { sortByText } from '@/model/collections/sortByText';
import { useNameOf } from '@/model/organisation/useNameOf';
import { Icon } from '@/ui/Icon';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { RowGroup } from '@/ui/layout/RowGroup';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import type { Editing } from '@/ui/overlay/EditDialog';
import { useMemberField } from '../../fields/useEditInPlace';
import { useMemberContext } from '../../MemberContext';
import { useProfileRights } from '../useProfileRights';
import { FutureChangeHeader } from './FutureChangeHeader';
import { MemberRecordsSheet } from './MemberRecordsSheet';

const { grey, highlight, white } = theme.colors;

/** The positions that somebody can work at. */
export function MemberSkills() {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { skills, futureSkills } = useMemberContext().member;
  const { canEditHr } = useProfileRights();
  const { open, dialog } = useMemberField('skillIds');
  return (
    <>
      <RowGroup
        title={
          skills.length > 0 && (
            <FutureChangeHeader
              title={t('tsl.skill_plural')}
              change="futureSkills"
              names={futureSkills?.map(nameOf)}
            />
          )
        }
      >
        {skills.map((skill) => (
          <SkillRow key={skill._id} skill={skill} />
        ))}
        {canEditHr && <ProfileActionButton title={t('settings:changeSkills')} onPress={open} />}
      </RowGroup>
      {canEditHr && <MemberSkillsSheet {...dialog} />}
    </>
  );
}

function SkillRow({ skill }: { skill: SimplifiedSkill }) {
  const { i18n } = useTranslation();
  const { formatMoney } = useLocalization();
  const nameOf = useNameOf();
  const { member } = useMemberContext();
  const { canSeeWage, canViewHr } = useProfileRights();
  const isLarge = useLargeText();
  return (
    <View style={[styles.row, isLarge && styles.wrapped]}>
      <View style={[styles.disc, { backgroundColor: skill.getColorToHex() }]} />
      <Text size={17} numberOfLines={2} style={[styles.name, isLarge && styles.wide]}>
        {nameOf(skill)}
      </Text>
      {canSeeWage && (
        <Text size={17} color={grey[700]}>
          {formatMoney(member.getSkillHourlyWage(skill._id) ?? 0)}
        </Text>
      )}
      {canViewHr && (
        <View style={styles.rating}>
          <Text size={17} color={grey[700]}>
            {i18n.writeNumber((member.ratingBySkill?.[skill._id] ?? 0) / 2)}
          </Text>
          <Icon inText name="material/star" size={18} color={highlight.medium} />
        </View>
      )}
    </View>
  );
}

function MemberSkillsSheet(sheet: Editing<string[]>) {
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  const { skills, ...read } = useSkills({ enabled: sheet.visible });
  return (
    <MemberRecordsSheet
      {...sheet}
      title={t('tsl.skill_plural')}
      items={sortByText(skills, nameOf, i18n.language)}
      label={nameOf}
      read={read}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: white,
  },
  wrapped: { flexWrap: 'wrap' },
  disc: { width: 12, height: 12, borderRadius: 6 },
  name: { flex: 1 },
  // The figures begin the next line.
  wide: { flexBasis: '80%' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
