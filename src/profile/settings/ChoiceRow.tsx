/*
 * Draws one option: a title, a caption and, at the right, a mark for the selected one. The row
 * keeps no state; its owner says whether it is selected and whether a save is running.
 */
import styled from 'styled-components/native';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { CaptionText } from '@/ui/text/textVariants';
import { CheckIcon, Container, Title } from './choiceParts';

/**
 * Takes the free width even when the caption is empty, which keeps the mark at the right edge.
 */
const Caption = styled(CaptionText).attrs({ weight: 'regular', color: 'charcoal' })`
  flex: 1;
  margin-left: ${({ theme }) => theme.spacer / 2}px;
`;

interface ChoiceRowProps {
  title: string;
  caption?: string;
  onSelect: () => void;
  isSelected: boolean;
  /**
   * Has an effect on the selected row only: the spinner replaces the check.
   */
  isSaving: boolean;
  testId: string;
}

/** One row of a `ChoiceSheet`. */
export function ChoiceRow({
  title,
  caption,
  onSelect,
  isSelected,
  isSaving,
  testId,
}: ChoiceRowProps) {
  return (
    <Container
      role="radio"
      aria-checked={isSelected}
      disabled={isSelected}
      onPress={onSelect}
      {...accessibilityProdOrQA({ testId, accessible: false }, { testID: testId })}
    >
      <Title>{title}</Title>
      <Caption>{caption}</Caption>
      {isSelected && (isSaving ? <SavingIndicator /> : <CheckIcon />)}
    </Container>
  );
}
