/*
 * Offers a button to the budgets screen and marks it with a warning icon when a budget affected by
 * the shift has one. BudgetsFooter decides who sees it, and Footer asks for the figures. It
 * compares two requests, one for the form as it stands and one for the shift as it was loaded, and
 * hands both on to the screen it opens.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { usePermissions } from '@/session/company/usePermissions';
import { useShiftRight } from '@/session/company/useShiftRight';
import { Button } from '@/ui/Button';
import { useFormValue } from '@/ui/form/useForm';
import { theme } from '@/ui/theme';
import { useShiftQuestion } from '../lookups/useShiftQuestion';
import type { EventFormStart } from '../loadEventForm';
import type { EventForm } from '../values/EventManageFormValues';
import { getBudgetsRequest } from './getBudgetsRequest';
import { useImpactedBudgets } from './useImpactedBudgets';

interface Props {
  form: EventForm;
  start: EventFormStart;
  /**
   * The premiums that go with the current form; those of the loaded shift are taken from the event
   * instead.
   */
  premiums: EventPremium[];
}

/** Leads to what the shift does to the budgets, for those who plan with them. */
export function BudgetsFooter(props: Props) {
  const { budgetsEnabled } = useGroupSettings();
  const { getHasPermission } = usePermissions();
  const teamId = useFormValue(props.form, 'teamId');
  // Depends on the team chosen in the form, so the footer can come and go as the team changes. The
  // right to view budgets is asked for without a team.
  const canEdit = useShiftRight()(PermissionCode.EDIT, teamId);
  const canView = getHasPermission(PermissionCode.VIEW, ResourceTypeCode.BUDGET);
  return budgetsEnabled && canEdit && canView ? <Footer {...props} /> : null;
}

/**
 * A component of its own so that its hooks run only when all three conditions above hold; hooks
 * can't be called conditionally within one component.
 */
function Footer({ form, start: { event, values }, premiums }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<EventManageParams>>();
  // Built from the current values by the same function as the stored request, which keeps the two
  // comparable.
  const request = useShiftQuestion(form, (next) => getBudgetsRequest(next, premiums));
  // A draft takes nothing from a budget yet.
  const stored = event && !event.isDraft ? getBudgetsRequest(values, event.premiums) : undefined;
  // The stored request is undefined for a new shift as well as for a draft. Until budgets are
  // there, the button simply has no icon.
  const { data: budgets } = useImpactedBudgets(request, stored);
  // A draft opens the screen with isEdited true but without a stored request, so the one can't be
  // derived from the other.
  return (
    <View style={styles.bar}>
      <Button
        color="tonal"
        icon={
          budgets?.some(({ hasWarning }) => hasWarning)
            ? 'material-community/alert-outline'
            : undefined
        }
        onPress={() =>
          navigation.push(EventManageModalRoute.Budgets, { request, stored, isEdited: !!event })
        }
      >
        {t('event:manage.viewBudgets')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: theme.colors.grey[300],
    backgroundColor: theme.colors.white,
  },
});
