import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { roundNumber } from '@/model/formatting/roundNumber';
import { LeaveRequestBankUnit } from '@/model/scheduling/leave/LeaveRequestType';
import { ValueTile } from '@/ui/controls/ValueTile';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { parseDecimal } from '@/ui/form/parseDecimal';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { UNKNOWN, useLeaveAmount } from '../useLeaveAmount';

const { DAYS, DOLLARS } = LeaveRequestBankUnit;

interface Props {
  unit?: LeaveRequestBankUnit;
  toUse?: number;
  suggested?: number;
  /** Without an amount yet, where it comes from. */
  proposal?: Read<unknown>;
  onType: (amount: number | undefined) => void;
}

const isAmount = (text: string) => (parseDecimal(text) ?? -1) >= 0;

/** How much leave the request takes. The service proposes it, and people may know better. */
export function LeaveToUseRow({ unit, toUse, suggested, proposal, onType }: Props) {
  const { t, i18n } = useTranslation();
  const writeAmount = useLeaveAmount();
  const [isTyping, setIsTyping] = useState(false);
  const title = t(`leaveRequests:create.leaveToUse.${unit ?? DAYS}`);
  const close = () => setIsTyping(false);
  return (
    <View style={styles.field}>
      <ValueTile
        title={title}
        label={proposal ? UNKNOWN : writeAmount(toUse, unit, '0.0')}
        onPress={() => setIsTyping(true)}
      />
      {proposal?.error && <NotLoadedRow {...proposal} />}
      {unit !== DOLLARS && suggested !== undefined && (
        <Text size={12} color={theme.colors.grey[700]}>
          {t('leaveRequests:create.leaveToDeduce', { value: writeAmount(suggested, unit) })}
        </Text>
      )}
      <EditValueDialog
        visible={isTyping}
        title={title}
        textAffix={title}
        inputMode="decimal"
        initialValue={toUse === undefined ? '' : i18n.writeNumber(roundNumber(toUse, 2))}
        // An amount can be taken away, but only where there is one.
        isValid={(text) => isAmount(text) || (!text.trim() && toUse !== undefined)}
        onEditValue={(text) => {
          onType(parseDecimal(text) ?? undefined);
          close();
        }}
        onDismiss={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 4 } });
