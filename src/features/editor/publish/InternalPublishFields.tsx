import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { InvitationsLimitAlert } from '@/features/shifts/invitations/InvitationsLimitAlert';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { SimplifiedMember } from '@/model/organisation/Member';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import type { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { getErrorMessage } from '@/session/getErrorMessage';
import { Button } from '@/ui/Button';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { AvatarGroup } from '@/ui/display/AvatarGroup';
import { useField } from '@/ui/form/FieldContext';
import { FormField } from '@/ui/form/FormField';
import { useFormValue } from '@/ui/form/useForm';
import { WholeNumberField } from '@/ui/form/WholeNumberField';
import { Icon } from '@/ui/Icon';
import { TileRow } from '@/ui/layout/TileRow';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { pressedRow } from '@/ui/pressedRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { MinimumScoreTile } from '../advanced/MinimumScoreTile';
import type { EventForm } from '../values/EventManageFormValues';
import { useEventFormInvitations } from './useEventFormInvitations';

interface Props {
  form: EventForm;
  invitationRules: readonly InvitationRule[];
  /** Whether the shift looks for several people. */
  isCounted: boolean;
  /** A published shift keeps what it was published with. */
  disabled: boolean;
}

const MOST_AVATARS = 5;
const RULE_AND_SCORE = [7, 3];
const { grey } = theme.colors;

/** Which employees are invited, and how many the shift needs. */
export function InternalPublishFields({ form, invitationRules, isCounted, disabled }: Props) {
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const ruleId = useFormValue(form, 'invitationRuleId');
  const isForced = useFormValue(form, 'forcedInvitationRule');
  const rule = invitationRules.find(({ _id }) => _id === ruleId);
  const { membersToBeInvited, invitationsLimit, invitationOptions, isKnown, read } =
    useEventFormInvitations(form);
  const nameOf = ({ names }: InvitationRule) => getLocalizedValue(names);
  return (
    <View style={styles.column}>
      {isKnown || !read.error ? (
        <Invitees
          members={isKnown ? membersToBeInvited : undefined}
          invitationOptions={invitationOptions}
          disabled={disabled}
          onChange={(members) => {
            const { extraMemberIds, favoriteMemberIds } = form.getState().values;
            const ids = members.map(({ _id }) => _id);
            const shown = membersToBeInvited.map(({ _id }) => _id);
            form.setFieldValues({
              // Some who are invited beyond the rule may not be listed any more.
              inviteeIds: [...ids, ...extraMemberIds.filter((id) => !shown.includes(id))],
              favoriteMemberIds: favoriteMemberIds.filter((id) => ids.includes(id)),
            });
          }}
        />
      ) : (
        <View style={styles.invitees}>
          <Text role="alert" color={grey[700]} style={styles.count}>
            {getErrorMessage(read.error)}
          </Text>
          <Button variant="text" color="primary" fullWidth={false} onPress={read.refresh}>
            {t('shared:actions.refresh')}
          </Button>
        </View>
      )}
      {isCounted && (
        <FormField form={form} name="numberOfEmployees">
          <Quantity editable={!disabled} />
        </FormField>
      )}
      <TileRow widths={RULE_AND_SCORE}>
        <ChoiceTile
          hasArrow
          title={t('fields.invitationRule')}
          label={rule && nameOf(rule)}
          disabled={disabled || isForced}
          options={invitationRules}
          describe={nameOf}
          isMarked={({ _id }) => _id === ruleId}
          onChoose={({ _id, subsMinRating = 0 }) => {
            const { invitationSettings } = form.getState().values;
            form.setFieldValues({
              invitationRuleId: _id,
              invitationSettings: { ...invitationSettings, minimumRating: subsMinRating },
              inviteeIds: undefined,
              excludedMemberIds: [],
              extraMemberIds: [],
            });
          }}
        />
        <FormField form={form} name="invitationSettings.minimumRating">
          <MinimumScoreTile title={t('fields.minimumScore')} disabled={disabled} />
        </FormField>
      </TileRow>
      <FormField form={form} name="invitationSettings.subsApproval">
        <LabeledSwitch inverted disabled={disabled}>
          {t('fields.needsApproval')}
        </LabeledSwitch>
      </FormField>
      <InvitationsLimitAlert limit={invitationsLimit} invitationCount={membersToBeInvited.length} />
    </View>
  );
}

interface InviteesProps {
  /** Absent until they are known: before, there is nobody to choose among. */
  members: readonly SimplifiedMember[] | undefined;
  invitationOptions: ShiftOptions;
  disabled: boolean;
  onChange: (members: SimplifiedMember[]) => void;
}

/** Who will be invited; a press leads to where others are chosen. */
function Invitees({ members, invitationOptions, disabled, onChange }: InviteesProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<EventManageParams>>();
  return (
    <Pressable
      role="button"
      disabled={disabled || !members}
      onPress={() =>
        navigation.push(EventManageModalRoute.Invitations, {
          invitationOptions,
          selectedMembers: [...(members ?? [])],
          onSelectedMembersChange: onChange,
        })
      }
      style={({ pressed }) => [styles.invitees, pressed && pressedRow]}
    >
      {members ? (
        <>
          <Text style={styles.count}>
            {t('event:manageShift.employeesWillBeInvited', { count: members.length })}
          </Text>
          <View>
            <AvatarGroup size={25} max={MOST_AVATARS}>
              {members.map((member) => (
                <MemberAvatar key={member._id} member={member} />
              ))}
            </AvatarGroup>
          </View>
        </>
      ) : (
        <ActivityIndicator color={theme.colors.primary[400]} style={styles.count} />
      )}
      {!disabled && <Icon name="material-community/chevron-right" size={24} color={grey[600]} />}
    </Pressable>
  );
}

/** Within its field, for the error to find it. */
function Quantity({ editable }: { editable: boolean }) {
  const { t } = useTranslation();
  const { value = null, onChange } = useField<number | null>();
  return (
    <WholeNumberField
      label={t('fields.quantity')}
      value={value}
      editable={editable}
      onChange={onChange}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: 12, paddingBottom: 12 },
  invitees: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  count: { flex: 1 },
});
