/*
 * Draws one address as a card that works like a radio button, with a dot, a title and the address
 * details. It keeps no state: the parent passes `isSelected` and learns of a tap through
 * `onPress`. That one flag drives the border, the dot and `aria-checked`, so what is seen and what
 * a screen reader announces can't drift apart.
 */
import styled from 'styled-components/native';
import { AddressDetails } from '@/profile/shipping/AddressDetails';
import type { Address } from '@/profile/shipping/records';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { styledTheme } from '@/ui/theme/styledTheme';
import { FadingButton } from '@/ui/touch/FadingButton';

/**
 * The `$` prefix keeps the prop within styled-components: it serves the styles and isn't passed on
 * to the wrapped component.
 */
interface Selectable {
  $isSelected: boolean;
}

const borderColor = ({ $isSelected }: Selectable) =>
  $isSelected ? styledTheme.colors.primaryDark : styledTheme.colors.primaryBorder;

const SuggestionWrapper = styled(FadingButton)<Selectable>`
  flex-direction: row;
  margin: ${({ theme }) => theme.spacer / 2}px ${({ theme }) => theme.spacer * 1.5}px;
  padding: ${({ theme }) => theme.spacer}px;
  border: 2px solid ${borderColor};
  border-radius: ${({ theme }) => theme.spacer / 2}px;
`;

/**
 * React Native draws a border inside the width, so the dot measures 18px in both states.
 * Unselected, the hole is 18 - 2 * 2 = 14px wide; selected, it shrinks to 18 - 2 * 5 = 8px.
 */
const DotIndicator = styled.View<Selectable>`
  width: 18px;
  height: 18px;
  margin-top: 1px;
  border: ${({ $isSelected }) => ($isSelected ? 5 : 2)}px solid ${borderColor};
  border-radius: 9px;
`;

const TextHolder = styled.View`
  flex: 1;
  margin-left: ${({ theme }) => theme.spacer}px;
`;

const TitleText = styled(SmallBodyText)`
  margin-bottom: ${({ theme }) => theme.spacer / 2}px;
`;

interface AddressSuggestionProps {
  title: string;
  address: Address;
  market?: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

export function AddressSuggestion({
  title,
  address,
  market,
  isSelected,
  onPress,
  testID,
}: AddressSuggestionProps) {
  return (
    <SuggestionWrapper
      role="radio"
      aria-checked={isSelected}
      $isSelected={isSelected}
      onPress={onPress}
      {...accessibilityProdOrQA({ testId: testID, accessible: false }, { testID })}
    >
      <DotIndicator $isSelected={isSelected} {...unspokenTestProps(testIDs.radioButton)} />
      <TextHolder>
        <TitleText>{title}</TitleText>
        <AddressDetails address={address} market={market} showPhone textColor="slategray" />
      </TextHolder>
    </SuggestionWrapper>
  );
}
