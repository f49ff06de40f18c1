import { StyleSheet } from 'react-native';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { memberService } from '@/model/organisation/members/memberService';
import { useMemberTypes } from '@/model/organisation/members/useMemberTypes';
import { readInstant } from '@/model/time/instants';
import { useShowError } from '@/http/useShowError';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { Text } from '@/ui/Text';
import { useMemberContext } from '../MemberContext';

/** What the employment is about to become, once somebody has planned it. */
export function useMemberFutureType() {
  const { _id } = useMemberContext().member;
  const showError = useShowError();
  const { data: memberFutureType, failure } = useRead({
    ...memberService.getMemberFutureType.query(_id),
  });
  useFailure({ failure }, showError);
  return { memberFutureType };
}

export function FutureTypeNotice() {
  const { t } = useTranslation();
  const { formatShortDate } = useLocalization();
  const { memberTypeOptionsMap } = useMemberTypes();
  const { memberFutureType } = useMemberFutureType();
  const futureType = memberFutureType && memberTypeOptionsMap.get(memberFutureType.memberTypeId);
  if (!futureType) return null;
  const { effectiveAt, timeZone } = memberFutureType;
  const futureDate = formatShortDate(readInstant(effectiveAt, timeZone));
  return (
    <AlertBanner icon="custom/hourglass" style={styles.strip}>
      <Text>{t('members:futureTypeInfo', { futureType: futureType.label, futureDate })}</Text>
    </AlertBanner>
  );
}

const styles = StyleSheet.create({ strip: { paddingHorizontal: 16, borderRadius: 0 } });
