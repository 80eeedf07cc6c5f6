/*
 * Draws one unit system as a radio row: its units, its name and the mark of the selected one.
 * Selection and saving are up to the owner; the row only passes a press on.
 */
import styled from 'styled-components/native';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { CaptionText } from '@/ui/text/textVariants';
import { CheckIcon, Container, Title } from './choiceParts';

interface UnitRadioButtonProps {
  /** "lbs / oz / ft" */
  units: string;
  systemName: string;
  selectSystem: () => void;
  isSelected: boolean;
  isSaving: boolean;
}

/**
 * Fills the width between the units and the mark, which holds the mark at the right edge.
 */
const SystemName = styled(CaptionText)`
  flex: 1;
  margin-left: ${({ theme }) => theme.spacer / 2}px;
`;

/**
 * The same for each system, so tell rows apart by their text.
 */
const testId = testIDs.settings.settingsUOM;

export function UnitRadioButton({
  units,
  systemName,
  selectSystem,
  isSelected,
  isSaving,
}: UnitRadioButtonProps) {
  // The selected row is disabled, so pressing it doesn't call `selectSystem` again.
  return (
    <Container
      role="radio"
      aria-checked={isSelected}
      disabled={isSelected}
      onPress={selectSystem}
      {...accessibilityProdOrQA({ testId, accessible: false }, { testID: testId })}
    >
      <Title>{units}</Title>
      <SystemName weight="regular" color="charcoal">
        {systemName}
      </SystemName>
      {isSelected && (isSaving ? <SavingIndicator /> : <CheckIcon />)}
    </Container>
  );
}
