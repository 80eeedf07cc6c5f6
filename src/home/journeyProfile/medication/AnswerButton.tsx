/*
 * Draws one answer as a radio button, with a check mark when selected. It holds no state; the
 * parent decides which answer is selected and acts on `selectAnswer`.
 */
import styled from 'styled-components/native';
import { MediumText } from '@/home/journeyProfile/journeyParts';
import { CheckIcon, Container } from '@/profile/settings/choiceParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';

const ButtonTitle = styled(MediumText).attrs({ color: 'blueDenim' })``;

interface AnswerButtonProps {
  title: string;
  selectAnswer: () => void;
  /**
   * Also disables the button, so pressing the current answer again doesn't store it a second time.
   */
  isSelected: boolean;
}

export function AnswerButton({ title, selectAnswer, isSelected }: AnswerButtonProps) {
  return (
    <Container
      role="radio"
      aria-checked={isSelected}
      disabled={isSelected}
      onPress={selectAnswer}
      {...unspokenTestProps(testIDs.journey.medication.medicationModalButton)}
    >
      <ButtonTitle>{title}</ButtonTitle>
      {isSelected && <CheckIcon />}
    </Container>
  );
}
