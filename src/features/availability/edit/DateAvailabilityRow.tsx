import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { ValueRow } from '@/ui/layout/ValueRow';
import { formatFrame } from '../display/availabilityTexts';
import { DateAvailabilityBottomSheet } from './DateAvailabilityBottomSheet';

interface Props {
  available: boolean;
  timeFrame: TimeFrame;
  usualFrame: TimeFrame;
  onToggleAvailability: (available: boolean) => void;
  onUpdateTimeFrame: (timeFrame: TimeFrame) => void;
}

/** Whether somebody can work on the days of an exception, and behind the row, at what time. */
export function DateAvailabilityRow({
  available,
  timeFrame,
  usualFrame,
  onToggleAvailability,
  onUpdateTimeFrame,
}: Props) {
  const { t } = useTranslation();
  const { formatTime } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const title = t(available ? 'availability:available' : 'availability:unavailable');
  return (
    <>
      <ValueRow
        start={
          <LabeledSwitch
            label={t('availability:available')}
            fullWidth={false}
            value={available}
            onValueChange={onToggleAvailability}
          />
        }
        title={title}
        value={formatFrame(timeFrame, formatTime)}
        onPress={() => setIsOpen(true)}
      />
      <DateAvailabilityBottomSheet
        visible={isOpen}
        title={title}
        timeFrame={timeFrame}
        usualFrame={usualFrame}
        onSave={(frame) => {
          onUpdateTimeFrame(frame);
          close();
        }}
        onClose={close}
      />
    </>
  );
}
