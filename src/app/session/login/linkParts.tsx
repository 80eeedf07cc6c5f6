/*
 * Gives links within a line of text a common look: `TextWrapper` centres the pieces and wraps
 * them, and `Link` puts small blue text in an inline button.
 */
import styled from 'styled-components/native';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';

export const TextWrapper = styled.View`
  column-gap: 4px;
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: center;
`;

interface LinkProps {
  text: string;
  onPress: () => void;
  testID: string;
  hitSlopSize?: number;
}

/**
 * The role is set to "link" because the element underneath is a button. Without `hitSlopSize`,
 * `InlineButton` receives undefined.
 */
export function Link({ text, onPress, testID, hitSlopSize }: LinkProps) {
  return (
    <InlineButton
      role="link"
      hitSlopSize={hitSlopSize}
      onPress={onPress}
      {...unspokenTestProps(testID)}
    >
      <SmallBodyText color="blueDenim">{text}</SmallBodyText>
    </InlineButton>
  );
}
