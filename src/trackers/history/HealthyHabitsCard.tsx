import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import type { TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';
import { trackerWord } from '@/trackers/entry/trackerWord';
import { roundHundredth, roundTenth } from '@/ui/format/numbers';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps, unspokenTestProps } from '@/ui/testIDs/testProps';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import {
  CardWrapper,
  ChevronRightIcon,
  ContentWrapper,
  DateIconWrapper,
  DateText,
  DifferenceText,
  GoalCheck,
  TouchableWrapper,
  ValueText,
  ValueWrapper,
} from './healthyHabitsCardParts';

interface LoggedEntry {
  /** "complete" when the day's goal was met. */
  status?: string;
  /** From the next older entry. */
  difference?: number;
}

interface HealthyHabitsCardProps<Entry> {
  item: Entry;
  onCardPress: (item: Entry) => void;
  value: number | string;
  /** Shown after the value instead of the unit in `details`. */
  unit?: string;
  details: Pick<TrackerDetailsData, 'kind' | 'unitOfMeasure' | 'isValueFirst'>;
  /** Begins with a calendar day, "2026-03-12", which is shown as it is in every time zone. */
  dateValue: string;
}

/** One entry in a tracker's history. A weight has its date at the right, a day's water or steps at the left. */
export function HealthyHabitsCard<Entry extends LoggedEntry>({
  item,
  onCardPress,
  value,
  details,
  unit = details.unitOfMeasure,
  dateValue,
}: HealthyHabitsCardProps<Entry>) {
  i18nService.useTranslation();
  const ids = testIDs.healthyHabitsLog(trackerWord(details));
  const { isValueFirst } = details;
  const isComplete = item.status === 'complete';
  // A difference that rounds to 0 isn't shown. Round to hundredths first: 100.1 − 81.75 is 18.3499…, which would become
  // 18.3 instead of 18.4.
  const difference = roundTenth(roundHundredth(item.difference ?? 0));

  const date = (
    <DateText {...unspokenTestProps(ids.date)}>
      {timeProcessing.formatString(dateValue, 'MMM D, YYYY')}
    </DateText>
  );
  const amount = (
    <>
      <ValueText $isComplete={isComplete} {...unspokenTestProps(ids.value)}>
        {unit ? `${value} ${unit}` : value}
      </ValueText>
      {difference ? (
        <DifferenceText $isLoss={difference < 0} {...unspokenTestProps(ids.weightDifference)}>
          {`${difference > 0 ? '+' : ''}${difference} ${details.unitOfMeasure}`}
        </DifferenceText>
      ) : null}
    </>
  );
  const chevron = <ChevronRightIcon {...unspokenTestProps(ids.chevronRightButton)} />;

  return (
    <CardWrapper {...unspokenTestProps(ids.record)}>
      <TouchableWrapper
        role="button"
        onPress={withSingleTap(() => onCardPress(item))}
        {...unspokenTestProps(ids.cardTouchable)}
      >
        <ContentWrapper>
          {isValueFirst ? <ValueWrapper>{amount}</ValueWrapper> : date}
          <DateIconWrapper $holdsDate={isValueFirst}>
            {isValueFirst && date}
            {isComplete && <GoalCheck {...accessibilityProps(ids.checkIcon)} />}
            {!isValueFirst && amount}
            {chevron}
          </DateIconWrapper>
        </ContentWrapper>
      </TouchableWrapper>
    </CardWrapper>
  );
}
