import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Member } from '@/model/organisation/Member';
import { sortByText } from '@/model/collections/sortByText';
import { useNameOf } from '@/model/organisation/useNameOf';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { LeaveRequestBankUnit } from '@/model/scheduling/leave/LeaveRequestType';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { Checkbox } from '@/ui/controls/Checkbox';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { FormField } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { useAvailableLeave } from '../useAvailableLeave';
import { useBankWarning } from '../useBankWarning';
import { UNKNOWN, useLeaveAmount } from '../useLeaveAmount';
import { useCanViewBank } from '../useLeaveRights';
import type { LeaveRequestFormValues } from './LeaveRequestFormValues';
import { LeaveRequestMemberRow } from './LeaveRequestMemberRow';
import { LeavePeriodFields } from './LeavePeriodFields';
import { LeaveRequestTslSection } from './LeaveRequestTslSection';
import { LeaveToUseRow } from './LeaveToUseRow';
import { readPeriod } from './leavePeriod';
import { PersonTile } from './PersonTile';
import { useLeaveChoices } from './useLeaveChoices';
import { useLeaveLists } from './useLeaveLists';
import { describeLeave, settleLeaveToUse, useLeaveToUse } from './useLeaveToUse';
import { useSaveLeave } from './useSaveLeave';

const { APPROVED, PENDING } = LeaveRequestApprobation;
const { DAYS } = LeaveRequestBankUnit;

interface Props {
  initialValues: LeaveRequestFormValues;
  firstMemberId: string;
  /** Who takes the leave at first, where that is known already. */
  member?: Member;
  /** The one that is changed. */
  leaveRequest?: LeaveRequestWithRelations;
}

/** Asks for time off, for oneself or for somebody else. */
export function LeaveRequestForm({
  initialValues,
  firstMemberId,
  member: known,
  leaveRequest,
}: Props) {
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  const writeAmount = useLeaveAmount();
  const canViewBank = useCanViewBank();
  const isEmployee = useCurrentMember()?.isEmployee ?? true;
  const [chosen, setChosen] = useState(known);
  const memberId = chosen?._id ?? firstMemberId;
  const stored = leaveRequest && {
    about: describeLeave({ memberId: firstMemberId, ...initialValues }),
    leaveRequest,
  };
  const lists = useLeaveLists(memberId, {
    known: chosen,
    stored: firstMemberId === memberId ? initialValues : undefined,
    storedType: leaveRequest?.type,
  });
  const { member, types, managers, places, settleAll } = lists;
  // Some have nobody to ask.
  const isManagerRequired = managers?.length !== 0;
  const { run, isRunning } = useSaveLeave({
    memberId,
    leaveRequest,
    async prepare(values, now) {
      const { typeId = '', typed, reason, approbation } = values;
      const { type, managerId, ...place } = settleAll(values, now);
      return {
        memberId,
        typeId,
        assignedManagerId: managerId,
        ...readPeriod(values),
        // Who may not see the bank proposes no amount, but keeps the one that there is.
        hoursToWithdraw:
          leaveRequest || canViewBank(member, type)
            ? await settleLeaveToUse({ asked: { memberId, ...values }, type, typed, stored })
            : undefined,
        requestReason: reason,
        ...place,
        approbation,
      };
    },
    onDone: useCloseSaved(),
  });

  const form = useForm<LeaveRequestFormValues>({
    initialValues,
    validate(values) {
      const { managerId, type } = settleAll(values);
      const { from, to } = readPeriod(values);
      return {
        typeId: !type && t('validationErrors.required'),
        managerId: isManagerRequired && !managerId && t('validationErrors.required'),
        toDate: to <= from && t('validationErrors.range'),
      };
    },
    onSubmit: run,
  });
  const choices = useLeaveChoices(form);
  const { typeId, typed, approbation } = choices;
  const { type, ...settled } = settleAll(choices);
  const asked = { memberId, ...choices };
  const { about, ...amounts } = useLeaveToUse({ asked, type, typed, stored });
  const { getAvailable, ...bank } = useAvailableLeave(memberId);
  const isBankShown = canViewBank(member, type);
  const warning = useBankWarning({
    leaveRequestId: leaveRequest?._id,
    memberId,
    typeId,
    amountToWithdraw: amounts.toUse,
  });

  const manager =
    managers?.find(({ _id }) => _id === settled.managerId) ??
    (settled.managerId ? leaveRequest?.assignedManager : undefined);
  const submit = () => void form.submitForm();
  return (
    <FormScreen label={t('save')} isBusy={isRunning} onSubmit={submit}>
      <View style={styles.column}>
        <LeaveRequestMemberRow
          member={member ?? leaveRequest?.member}
          isFixed={isEmployee}
          onChoose={(next) => {
            if (next._id === memberId) return;
            setChosen(next);
            form.setFieldValue('typeId', undefined);
          }}
        />
        <FormField form={form} name="managerId">
          <PersonTile
            title={`${t('roles.manager')}${isManagerRequired ? ' *' : ''}`}
            sheetTitle={t('leaveRequests:create.selectManager')}
            person={manager}
            options={sortByText(managers ?? [], ({ fullName }) => fullName, i18n.language)}
            read={lists.managersRead}
            onChoose={({ _id }) => form.setFieldValue('managerId', _id)}
          />
        </FormField>
        <FormField form={form} name="typeId">
          <View style={styles.withNote}>
            <ChoiceTile
              hasArrow
              title={`${t('filters:type')} *`}
              sheetTitle={t('leaveRequests:create.selectType')}
              label={type && nameOf(type)}
              options={sortByText(types, nameOf, i18n.language)}
              describe={nameOf}
              isMarked={({ _id }) => _id === typeId}
              read={lists.typesRead}
              onChoose={({ _id }) => form.setFieldValue('typeId', _id)}
            />
            {type && !type.hideBank && isBankShown && (
              <>
                <Text size={12} color={theme.colors.grey[700]}>
                  {t(`leaveRequests:detail.availableLeaveActual.${type.bankUnit ?? DAYS}`, {
                    amount: bank.data
                      ? writeAmount(getAvailable(typeId), type.bankUnit, '0.0')
                      : UNKNOWN,
                  })}
                </Text>
                {!bank.data && bank.error && <NotLoadedRow {...bank} />}
              </>
            )}
          </View>
        </FormField>
        <LeavePeriodFields form={form} />
        {isBankShown && (
          <LeaveToUseRow
            unit={type?.bankUnit}
            {...amounts}
            onType={(amount) => form.setFieldValue('typed', { amount, about })}
          />
        )}
        {!!warning && (
          <AlertBanner>
            <Text>{warning}</Text>
          </AlertBanner>
        )}
        <FormField form={form} name="reason">
          <TextField
            multiline
            textAffix={t(
              type?.forceReason
                ? 'leaveRequests:create.declineReason'
                : 'leaveRequests:create.declineReasonOptional',
            )}
          />
        </FormField>
        {!isEmployee && approbation && (
          <Checkbox
            checked={approbation === APPROVED}
            onPress={() =>
              form.setFieldValue('approbation', approbation === APPROVED ? PENDING : APPROVED)
            }
          >
            {t('leaveRequests:create.approved')}
          </Checkbox>
        )}
        <LeaveRequestTslSection
          places={places}
          read={lists.placesRead}
          stored={leaveRequest}
          chosen={settled}
          type={type}
          onChoose={(choice) => form.setFieldValues(choice)}
        />
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 }, withNote: { gap: 4 } });
