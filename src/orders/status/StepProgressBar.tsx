import { Fragment } from 'react';
import styled from 'styled-components/native';
import { ProgressCheckDrawing } from '@/assets/drawings/ProgressCheckDrawing';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';

const StepProgressBarContainer = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 4px;
`;

const Divider = styled.View<{ $isActive: boolean }>`
  flex: 1;
  height: 2px;
  margin: 0 11px;
  border-radius: 2px;
  background-color: ${({ $isActive }) => ($isActive ? colors.regentGray : colors.cloudLight)};
`;

interface ProgressCheckProps {
  iconSize: number;
  /** Below 0 for a step that has been passed. */
  deltaFromCurrent: number;
  deltaFromEnd: number;
}

function drawingOf({ deltaFromCurrent, deltaFromEnd }: ProgressCheckProps) {
  if (deltaFromCurrent < 0) return 'previous';
  if (deltaFromCurrent > 0) return 'next';
  return deltaFromEnd === 0 ? 'blueDone' : 'blueCurrent';
}

function ProgressCheck(step: ProgressCheckProps) {
  return (
    <ProgressCheckDrawing name={drawingOf(step)} width={step.iconSize} height={step.iconSize} />
  );
}

interface StepProgressBarProps {
  stepsAmount: number;
  /** Counted from 1. */
  currentStep: number;
  iconSize?: number;
}

export function StepProgressBar({ stepsAmount, currentStep, iconSize = 24 }: StepProgressBarProps) {
  const current = Math.min(currentStep, stepsAmount);
  const steps = Array.from({ length: stepsAmount }, (_, index) => index + 1);
  return (
    <StepProgressBarContainer {...unspokenTestProps(testIDs.shippingTileOrderProgressBar)}>
      {steps.map((step) => (
        <Fragment key={step}>
          <ProgressCheck
            iconSize={iconSize}
            deltaFromCurrent={step - current}
            deltaFromEnd={stepsAmount - step}
          />
          {step < stepsAmount && <Divider $isActive={step < current} />}
        </Fragment>
      ))}
    </StepProgressBarContainer>
  );
}
