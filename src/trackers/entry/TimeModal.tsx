import { useState } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { SheetTitleRow } from '@/ui/forms/SheetTitleRow';
import { WheelPicker } from '@/ui/pickers/WheelPicker';
import { ModalView, PickerWrapper, WheelRow } from '@/ui/pickers/wheelParts';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { formatAMPM, getTwoDigitsNumber } from './clockTime';
import { ampmData, getMinutesWithInterval, getTimeIndexes, hours } from './timeWheels';

export interface TimeSelection {
  /** "7:05 PM" */
  title: string;
  /** "19:05:00" */
  value: string;
}

interface TimeModalProps {
  visible: boolean;
  onClose: () => void;
  /** The form closes the dialog. */
  onSave: (selection: TimeSelection) => void;
  minutesInterval: 1 | 5;
  /** "7:05 PM", the time at which the wheels stand at each opening; 1:00 AM when empty. */
  updatedTime?: string;
  title?: string;
}

export function TimeModal({ visible, onClose, ...rest }: TimeModalProps) {
  return (
    <SheetModal visible={visible} onBackdropPress={onClose} onRequestClose={onClose}>
      <TimeSheet onClose={onClose} {...rest} />
    </SheetModal>
  );
}

/** Of its own, so that each opening begins at `updatedTime` again. */
function TimeSheet({
  onClose,
  onSave,
  minutesInterval,
  updatedTime = '',
  title,
}: Omit<TimeModalProps, 'visible'>) {
  const { t } = i18nService.useTranslation();
  const ids = testIDs.mealTracker.addEditMeal.time;
  const minutes = getMinutesWithInterval(minutesInterval);
  const [{ hoursIndex, minutesIndex, ampmIndex }] = useState(() =>
    getTimeIndexes(updatedTime, minutes),
  );
  const [hour, setHour] = useState(hours[hoursIndex]?.value ?? 0);
  const [minute, setMinute] = useState(minutes[minutesIndex]?.value ?? 0);
  const [period, setPeriod] = useState(ampmIndex);

  const save = () => {
    const value = `${getTwoDigitsNumber(hour + 12 * period)}:${getTwoDigitsNumber(minute)}:00`;
    onSave({ title: formatAMPM(value), value });
  };

  return (
    <ModalView>
      <SheetTitleRow
        title={title ?? t('trackers.meal.selectTime')}
        onClose={onClose}
        action={t('common.save')}
        onAction={save}
        disabled={false}
        titleId={ids.title}
        closeButtonId={ids.closeButton}
        actionButtonId={ids.saveButton}
      />
      <PickerWrapper>
        <WheelRow>
          <WheelPicker
            items={hours}
            initialIndex={hoursIndex}
            onItemChange={({ value }) => setHour(value)}
            {...accessibilityProps(ids.hoursPicker)}
          />
          <WheelPicker
            items={minutes}
            initialIndex={minutesIndex}
            onItemChange={({ value }) => setMinute(value)}
            {...accessibilityProps(ids.minutesPicker)}
          />
          <WheelPicker
            items={ampmData()}
            initialIndex={ampmIndex}
            onItemChange={({ value }) => setPeriod(value)}
            {...accessibilityProps(ids.periodPicker)}
          />
        </WheelRow>
      </PickerWrapper>
    </ModalView>
  );
}
