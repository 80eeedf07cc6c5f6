import { i18nService } from '@/core/i18n/i18nService';
import { formatAMPM, getTwoDigitsNumber } from '@/trackers/entry/clockTime';
import { WheelSheet } from '@/ui/pickers/WheelSheet';
import { testIDs } from '@/ui/testIDs/testIDs';
import { ampmData, getMinutesWithInterval, getWheelValues, hours } from './timeWheels';

export interface TimeSelection {
  /** "7:05 PM" */
  title: string;
  /** "19:05:00" */
  value: string;
}

interface TimeModalProps {
  visible: boolean;
  onClose: () => void;
  /** Has to close the dialog, too. */
  onSave: (selection: TimeSelection) => void;
  minutesInterval: 1 | 5;
  /** "7:05 PM", the time at which the wheels stand at each opening; 1:00 AM when empty. */
  updatedTime: string;
  title?: string;
}

const ids = testIDs.mealTracker.addEditMeal.time;

export function TimeModal({
  visible,
  onClose,
  onSave,
  minutesInterval,
  updatedTime,
  title,
}: TimeModalProps) {
  const { t } = i18nService.useTranslation();
  return (
    <WheelSheet
      visible={visible}
      title={title ?? t('trackers.meal.selectTime')}
      wheels={[
        { name: 'hour', items: hours, testID: ids.hoursPicker },
        {
          name: 'minute',
          items: getMinutesWithInterval(minutesInterval),
          testID: ids.minutesPicker,
        },
        { name: 'period', items: ampmData(), testID: ids.periodPicker },
      ]}
      values={getWheelValues(updatedTime, minutesInterval)}
      onSave={({ hour, minute, period }) => {
        const value = `${getTwoDigitsNumber(hour + 12 * period)}:${getTwoDigitsNumber(minute)}:00`;
        onSave({ title: formatAMPM(value), value });
      }}
      onClose={onClose}
      ids={ids}
    />
  );
}
