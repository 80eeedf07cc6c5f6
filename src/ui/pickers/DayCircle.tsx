/*
 * Draws one day of a month page as a pressable circle, filled if chosen and ringed if today.
 * MonthPage works out the state of the day and passes it in as a MonthDay.
 */
import styled from 'styled-components/native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import type { MonthDay } from './calendarDays';

/**
 * MonthPage also gives its rows of days this minimum height, so they keep their space while the
 * days are left out.
 */
export const DAY_SIZE = 36;
/**
 * Counted twice in the line height, which centres the number inside the border: 36 - 2 * 1 = 34.
 */
const BORDER = 1;

interface DayLook {
  $isChosen: boolean;
  $isToday: boolean;
  /**
   * Follows from the presence of onPress. The text colour checks $isChosen first, so it matters
   * only for days that aren't chosen.
   */
  $isOpen: boolean;
}

const Circle = styled(Text)<DayLook>`
  width: ${DAY_SIZE}px;
  height: ${DAY_SIZE}px;
  border: ${BORDER}px solid ${({ $isToday }) => ($isToday ? colors.blueDenim : colors.transparent)};
  border-radius: ${DAY_SIZE / 2}px;
  line-height: ${DAY_SIZE - 2 * BORDER}px;
  text-align: center;
  overflow: hidden;
  background-color: ${({ $isChosen }) => ($isChosen ? colors.blueDenim : colors.transparent)};
  color: ${({ $isChosen, $isOpen }) => {
    if ($isChosen) return colors.white;
    return $isOpen ? colors.blackLogo : colors.lightGray;
  }};
`;

/** A day of the date picker. The Tab key skips it: the arrow keys go from day to day. */
export function DayCircle({ date, label, isChosen, isToday, onPress }: MonthDay) {
  return (
    <Circle
      role="option"
      accessibilityLabel={label}
      aria-selected={isChosen}
      aria-disabled={!onPress}
      weight={isChosen ? 'semiBold' : 'regular'}
      onPress={onPress}
      $isChosen={isChosen}
      $isToday={isToday}
      $isOpen={onPress !== undefined}
    >
      {date.getDate()}
    </Circle>
  );
}
