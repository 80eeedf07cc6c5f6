/*
 * Draws a centred text link as a button and passes its presses on through `withSingleTap`.
 */
import styled from 'styled-components/native';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { TextH4 } from '@/ui/text/textVariants';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * Exported so that other layouts can reckon with the height of the link. It is a minimum: a title
 * that wraps onto a second line can make the button taller.
 */
export const MEAL_LINK_HEIGHT = 44;

const Button = styled(FadingButton)`
  justify-content: center;
  min-height: ${MEAL_LINK_HEIGHT}px;
`;

const BlueText = styled(TextH4).attrs({ color: 'blueDenim', lineHeight: 'medium' })`
  text-align: center;
`;

interface MealLinkProps {
  title: string;
  testId: string;
  onPress: () => void;
}

/** A text link under the rows of a day. */
export function MealLink({ title, testId, onPress }: MealLinkProps) {
  return (
    <Button onPress={withSingleTap(onPress)} {...accessibilityProps(testId)}>
      <BlueText>{title}</BlueText>
    </Button>
  );
}
