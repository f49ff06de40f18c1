import { DateTime } from 'luxon';
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { MemberFutureChanges } from '@/model/organisation/MemberFutureChanges';
import { RowGroupTitle } from '@/ui/layout/RowGroupTitle';
import { Dialog } from '@/ui/overlay/Dialog';
import { theme } from '@/ui/theme';
import { useMemberContext } from '../../MemberContext';

interface Props {
  title: string;
  /** Which list of the member the rows below show. */
  change: keyof MemberFutureChanges;
  /** What it is to hold. */
  names?: string[];
}

/** Heads a list. Where it is to change at a later date, a press tells when, and into what. */
export function FutureChangeHeader({ title, change, names = [] }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { futureChanges } = useMemberContext().member;
  const [isOpen, setIsOpen] = useState(false);
  const planned = futureChanges?.[change];
  if (!planned) return <RowGroupTitle>{title}</RowGroupTitle>;
  const close = () => setIsOpen(false);
  const date = formatDate(DateTime.fromMillis(planned.effectiveAt, { zone: 'utc' }));
  return (
    <>
      <RowGroupTitle icon="custom/hourglass" onPress={() => setIsOpen(true)}>
        {title}
      </RowGroupTitle>
      <Dialog
        visible={isOpen}
        iconName="custom/hourglass"
        iconVariant="warning"
        // The icon brings a disc of its own.
        customIconStyle={{ color: theme.colors.warning[400] }}
        title={t('members:futureChanges.title')}
        contentText={t(`members:futureChanges.${change}`, { date })}
        warningMessages={names}
        primaryActionText={t('close')}
        confirmAction={close}
        onDismiss={close}
      />
    </>
  );
}
