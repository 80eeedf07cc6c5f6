import type { ReactNode } from 'react';
import { type ColorValue, View } from 'react-native';
import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { capitalize } from '@/ui/format/texts';
import { Icon } from '@/ui/icons/Icon';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import {
  addMonths,
  type DateLimits,
  isSameDay,
  isSameMonth,
  longDate,
  type MonthDay,
  onDay,
  weeksOfMonth,
  withinLimits,
} from './calendarDays';
import { DAY_SIZE, DayCircle } from './DayCircle';
import { useSwipe } from './useSwipe';

const PLACES = [0, 1, 2, 3, 4, 5, 6];
/** 1 January 2023 was a Sunday. */
const A_SUNDAY = 1;
const DISABLED_OPACITY = 0.25;

interface MonthPageProps extends DateLimits {
  /** Any day of the month to show. */
  month: Date;
  onMonthChange: (month: Date) => void;
  chosen?: Date;
  /** Gets the pressed day with the time of `chosen`, or with the current time if there is none. */
  onChoose: (date: Date) => void;
  /** Renders a day, centred in a seventh of the page's width. */
  renderDay?: (day: MonthDay) => ReactNode;
  /** The colour of the arrows and of the Today button. */
  tintColor?: ColorValue;
  withTodayButton?: boolean;
  /** False leaves the days out, but keeps their space free. */
  withDays?: boolean;
}

/** A swipe with the mouse would end if it selected text. */
const pageStyle = { rowGap: 4, userSelect: 'none' } as const;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin: 8px 0 4px;
`;

const Arrow = styled(IconButton)`
  padding: 6px;
  opacity: ${({ disabled }) => (disabled ? DISABLED_OPACITY : 1)};
`;

const Week = styled.View`
  flex-direction: row;
`;

const Days = styled(Week)`
  min-height: ${DAY_SIZE}px;
`;

const Place = styled.View`
  flex: 1;
  align-items: center;
`;

const TodayButton = styled(InlineButton)`
  align-self: center;
  padding: 4px 12px;
  opacity: ${({ disabled }) => (disabled ? DISABLED_OPACITY : 1)};
`;

const monthName = (month: Date) => capitalize(timeProcessing.format(month, 'MMMM YYYY'));

/** Returns the first three letters of the weekday's name, such as "Sun" or "Dom". */
function weekdayName(weekday: number): string {
  const name = timeProcessing.format(new Date(2023, 0, A_SUNDAY + weekday), 'dddd');
  return capitalize(name.slice(0, 3));
}

/** The days of one month. The arrows and a swipe turn the page, as far as there are days to choose. */
export function MonthPage({
  month,
  onMonthChange,
  chosen,
  onChoose,
  renderDay = (day) => <DayCircle {...day} />,
  tintColor = colors.blueDenim,
  withTodayButton = false,
  withDays = true,
  ...limits
}: MonthPageProps) {
  const { t } = i18nService.useTranslation();
  const today = new Date();
  const [year, monthIndex] = [month.getFullYear(), month.getMonth()];
  const firstWeekday = timeProcessing.language === 'es' ? 1 : 0;

  const canTurnTo = (target: Date) =>
    !isSameMonth(target, month) && isSameMonth(withinLimits(target, limits), target);

  const swipeHandlers = useSwipe((step) => {
    const target = addMonths(month, step);
    if (canTurnTo(target)) onMonthChange(target);
  });

  const arrow = (step: -1 | 1) => {
    const target = addMonths(month, step);
    return (
      <Arrow
        accessibilityLabel={monthName(target)}
        disabled={!canTurnTo(target)}
        onPress={() => onMonthChange(target)}
      >
        <Icon name={step < 0 ? 'Chevron-Left' : 'Chevron-Right'} color={tintColor} />
      </Arrow>
    );
  };

  const describeDay = (day: number): MonthDay => {
    const date = onDay(chosen ?? today, year, monthIndex, day);
    const isOpen = isSameDay(withinLimits(date, limits), date);
    return {
      date,
      label: longDate(date),
      isToday: isSameDay(date, today),
      isChosen: chosen !== undefined && isSameDay(date, chosen),
      onPress: isOpen ? () => onChoose(date) : undefined,
    };
  };

  return (
    <View style={pageStyle} {...swipeHandlers}>
      <Heading>
        {arrow(-1)}
        <LiveText role="heading">{monthName(month)}</LiveText>
        {arrow(1)}
      </Heading>
      <Week>
        {PLACES.map((place) => (
          <Place key={place}>
            <Text weight="regular" size="xSmall" color="charcoal">
              {weekdayName(firstWeekday + place)}
            </Text>
          </Place>
        ))}
      </Week>
      {weeksOfMonth(year, monthIndex, firstWeekday).map((week, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the next month reuses the cells, which is quicker than new ones
        <Days key={row}>
          {withDays &&
            PLACES.map((place) => {
              const day = week[place];
              return <Place key={place}>{day ? renderDay(describeDay(day)) : null}</Place>;
            })}
        </Days>
      ))}
      {withTodayButton && (
        <TodayButton disabled={!canTurnTo(today)} onPress={() => onMonthChange(today)}>
          <Text size="small" style={{ color: tintColor }}>
            {t('today.today')}
          </Text>
        </TodayButton>
      )}
    </View>
  );
}
