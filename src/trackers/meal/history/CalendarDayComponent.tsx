import styled from 'styled-components/native';
import type { MonthDay } from '@/ui/pickers/calendarDays';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { type ColorName, colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';
import type { DayMark } from './dayMarks';

const SIZE = 42;

/** `max-width` keeps a gap between the days on narrow screens, where seven cells of full size would fill the row. */
const Cell = styled(FadingButton)<{ $color: ColorName; $isToday: boolean }>`
  align-items: center;
  justify-content: center;
  width: ${SIZE}px;
  max-width: 92%;
  height: ${SIZE}px;
  border: ${({ $isToday }) => ($isToday ? 1 : 0)}px solid ${colors.lightGray};
  border-radius: 8px;
  background-color: ${({ $color }) => colors[$color]};
`;

/** A day of the month, coloured by how many of its meals were logged. */
export function CalendarDayComponent({
  date,
  label,
  isToday,
  marking,
  onPress,
}: MonthDay & { marking?: DayMark }) {
  const id = accessibilityProdOrQA({ testId: marking ? colors[marking.color] : 'no-color' });
  return (
    <Cell
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={onPress}
      $color={marking?.color ?? 'white'}
      $isToday={isToday}
      {...id}
    >
      <Text color={marking?.textColor ?? (onPress ? 'blackLogo' : 'lightGrey')} {...id}>
        {date.getDate()}
      </Text>
    </Cell>
  );
}
