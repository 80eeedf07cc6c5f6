/*
 * Draws one row with a title, a count and a button on either side that changes the count by one.
 * The count itself lives with the caller, and a press hands `setValue` a function of the earlier
 * count instead of a finished number. At either end of the range the button that would leave it is
 * not drawn, and the limit inside each press covers presses that arrive before the row is drawn
 * again.
 */
import styled from 'styled-components/native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Controls, ControlsRow } from './editorParts';

/**
 * At 8 the plus button is still shown; a press gives 9, and then only the minus button is left.
 */
const MOST_PORTIONS = 9;

interface AdditionalValueProps {
  title: string;
  value: number;
  /**
   * Takes a function so that quick presses add up: two on a count of 0 run 0, 1, 2, whereas two
   * finished numbers would both be 1.
   */
  setValue: (change: (earlier: number) => number) => void;
}

/** Keeps its width when the button is hidden, so that the counts of all rows stay aligned. */
const ButtonPlace = styled.View`
  align-items: center;
  width: 44px;
`;

const Count = styled(LiveText)`
  width: 20px;
  text-align: center;
`;

/** Counts the portions of greens, fats or condiments. */
export function AdditionalValue({ title, value, setValue }: AdditionalValueProps) {
  const isMarked = value > 0;
  const weight = isMarked ? 'normal' : 'regular';
  // Builds test ids from the shown title: "Greens" gives "greens-minus", "greens-count" and
  // "greens-plus".
  const identified = (part: string) =>
    accessibilityProdOrQA({ testId: `${title.toLowerCase()}-${part}` });

  return (
    <ControlsRow $isMarked={isMarked}>
      <Text weight={weight} color={isMarked ? 'blueDenim' : 'blackLogo'} {...identified('title')}>
        {title}
      </Text>
      <Controls>
        <ButtonPlace>
          {value > 0 && (
            <IconButton
              accessibilityLabel={`${title} −1`}
              onPress={() => setValue((now) => Math.max(now - 1, 0))}
              {...identified('minus')}
            >
              <Icon name="Remove" color={colors.blackMineShaft} />
            </IconButton>
          )}
        </ButtonPlace>
        <Count weight={weight} color={isMarked ? 'blueDenim' : 'charcoal'} {...identified('count')}>
          {value}
        </Count>
        <ButtonPlace>
          {value < MOST_PORTIONS && (
            <IconButton
              accessibilityLabel={`${title} +1`}
              onPress={() => setValue((now) => Math.min(now + 1, MOST_PORTIONS))}
              {...identified('plus')}
            >
              <Icon name="Add" color={colors.blackMineShaft} />
            </IconButton>
          )}
        </ButtonPlace>
      </Controls>
    </ControlsRow>
  );
}
