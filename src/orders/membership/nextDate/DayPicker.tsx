import { timeProcessing } from '@/core/dates/timeProcessing';
import { Calendar } from '@/ui/pickers/Calendar';

interface DayPickerProps {
  isVisible: boolean;
  /** The initial date: "2026-02-14". */
  day?: string;
  onChoose: (day: string) => void;
  onClose: () => void;
}

/** Asks on which day the next order is to be placed: tomorrow at the earliest. */
export function DayPicker({ isVisible, day, onChoose, onClose }: DayPickerProps) {
  const confirm = (date: Date) => {
    onClose();
    onChoose(timeProcessing.formatToLocaleTime(date));
  };
  return (
    <Calendar
      testID="CAL3"
      isVisible={isVisible}
      // Without a time, the string would be parsed as midnight in UTC, when it is still the day before in America.
      date={day ? new Date(`${day}T12:00`) : undefined}
      minimumDate={timeProcessing.getTomorrowsDateAtMidnight()}
      onConfirm={confirm}
      onCancel={onClose}
    />
  );
}
