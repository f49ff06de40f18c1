import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { PickerActions } from '@/ui/selection/PickerActions';
import { judgeFrames } from './judgeFrames';
import { pickFrames, TimeFramesEditor } from './TimeFramesEditor';

interface Props {
  timeFrame: TimeFrame;
  usualFrame: TimeFrame;
  onSave: (timeFrame: TimeFrame) => void;
  onClose: () => void;
}

/** The time of the day that an exception is about. */
export const DateAvailabilityBottomSheet = ({
  visible,
  title,
  ...form
}: Props & { visible: boolean; title: string }) => (
  <BottomSheet visible={visible} title={title} onDismiss={form.onClose}>
    <Editing {...form} />
  </BottomSheet>
);

function Editing({ timeFrame, usualFrame, onSave, onClose }: Props) {
  const { t } = useTranslation();
  const { formatTime } = useLocalization();
  const [picked, setPicked] = useState(() => pickFrames([timeFrame]));
  const [frame = timeFrame] = picked.frames;
  const isWrong = !!judgeFrames([frame]);
  return (
    <>
      <TimeFramesEditor
        picked={picked}
        usualFrame={usualFrame}
        error={
          isWrong
            ? t('validationErrors.minNotEqual', { min: formatTime(frame.startDateTime) })
            : undefined
        }
        onChange={setPicked}
      />
      <PickerActions
        label={t('save')}
        disabled={isWrong}
        onCancel={onClose}
        onSelect={() => onSave(frame)}
      />
    </>
  );
}
