import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import {
  addMonths,
  type DateLimits,
  isSameDay,
  isSameMonth,
  onDay,
  weeksOfMonth,
  withinLimits,
} from './calendarDays';

const DAY_SIZE = 36;
/** In January 2023. */
const A_SUNDAY = 1;

interface MonthPageProps extends DateLimits {
  /** Any day of the month to show. */
  month: Date;
  onMonthChange: (month: Date) => void;
  chosen: Date;
  onChoose: (date: Date) => void;
}

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin: 8px 0;
`;

const Arrow = styled.TouchableOpacity`
  padding: 6px;
  opacity: ${({ disabled }) => (disabled ? 0.25 : 1)};
`;

const Week = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const Weekday = styled(Text).attrs({ weight: 'regular', size: 'xSmall', color: 'charcoal' })`
  width: ${DAY_SIZE}px;
  text-align: center;
`;

interface DayLook {
  $isChosen: boolean;
  $isOpen: boolean;
}

const Day = styled(Text).attrs<DayLook>(({ $isChosen }) => ({
  weight: $isChosen ? 'semiBold' : 'regular',
  selectable: false,
}))<DayLook>`
  width: ${DAY_SIZE}px;
  height: ${DAY_SIZE}px;
  border-radius: ${DAY_SIZE / 2}px;
  line-height: ${DAY_SIZE}px;
  text-align: center;
  overflow: hidden;
  background-color: ${({ $isChosen }) => ($isChosen ? colors.blueDenim : colors.transparent)};
  color: ${({ $isChosen, $isOpen }) => {
    if ($isChosen) return colors.white;
    return $isOpen ? colors.blackLogo : colors.lightGray;
  }};
`;

export function MonthPage({ month, onMonthChange, chosen, onChoose, ...limits }: MonthPageProps) {
  const [year, monthIndex] = [month.getFullYear(), month.getMonth()];
  const firstWeekday = timeProcessing.language === 'es' ? 1 : 0;

  const arrow = (step: -1 | 1) => {
    const target = addMonths(month, step);
    return (
      <Arrow
        role="button"
        accessibilityLabel={timeProcessing.format(target, 'MMMM YYYY')}
        disabled={!isSameMonth(withinLimits(target, limits), target)}
        onPress={() => onMonthChange(target)}
      >
        <Icon name={step < 0 ? 'Chevron-Left' : 'Chevron-Right'} color={colors.blueDenim} />
      </Arrow>
    );
  };

  return (
    <>
      <Heading>
        {arrow(-1)}
        <Text>{timeProcessing.format(month, 'MMMM YYYY')}</Text>
        {arrow(1)}
      </Heading>
      <Week>
        {[0, 1, 2, 3, 4, 5, 6].map((place) => (
          <Weekday key={place}>
            {timeProcessing.format(new Date(2023, 0, A_SUNDAY + firstWeekday + place), 'dd')}
          </Weekday>
        ))}
      </Week>
      {weeksOfMonth(year, monthIndex, firstWeekday).map((week) => (
        <Week key={week.join()}>
          {week.map((day, weekday) => {
            // biome-ignore lint/suspicious/noArrayIndexKey: a place outside the month is nothing but a place
            if (day === 0) return <Weekday key={`outside ${weekday}`} />;
            const date = onDay(chosen, year, monthIndex, day);
            const isOpen = isSameDay(withinLimits(date, limits), date);
            const isChosen = isSameDay(date, chosen);
            return (
              <Day
                key={day}
                role="option"
                accessibilityLabel={timeProcessing.format(date, 'dddd, MMMM D, YYYY')}
                aria-selected={isChosen}
                aria-disabled={!isOpen}
                onPress={isOpen ? () => onChoose(date) : undefined}
                $isChosen={isChosen}
                $isOpen={isOpen}
              >
                {day}
              </Day>
            );
          })}
        </Week>
      ))}
    </>
  );
}
