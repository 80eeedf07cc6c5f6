import type { ReactNode } from 'react';
import { type PressableProps, View } from 'react-native';
import styled from 'styled-components/native';
import { ProgressCheckDrawing } from '@/assets/drawings/ProgressCheckDrawing';
import { automationId } from '@/orders/returns/flow/frame/frameParts';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

const MARK_SIZE = 20;
const INSET = 18;

/** The padding gives way to the thicker border, so that choosing a card moves nothing. */
const Card = styled.Pressable<{ $isChosen: boolean }>`
  flex-direction: row;
  gap: ${Spacing.Three}px;
  padding: ${({ $isChosen }) => INSET - ($isChosen ? 2 : 1)}px;
  border: ${({ $isChosen }) =>
    $isChosen ? `2px solid ${colors.blackMineShaft}` : `1px solid ${colors.lightGray}`};
  border-radius: ${Radius.s}px;
`;

const Content = styled.View`
  flex: 1;
  gap: ${Spacing.One}px;
`;

const MainText = styled(Text).attrs({ role: 'heading' })`
  margin-bottom: ${Spacing.Six}px;
`;

const Group = styled.View.attrs({ role: 'radiogroup' })`
  gap: ${Spacing.Four}px;
  margin-bottom: ${Spacing.Six}px;
`;

/** The question of a step, and the cards that answer it. */
export function Choices({ question, children }: { question: string; children: ReactNode }) {
  return (
    <>
      <MainText {...automationId('mainQuestion')}>{question}</MainText>
      <Group aria-label={question}>{children}</Group>
    </>
  );
}

interface ChoiceCardProps extends Omit<PressableProps, 'style' | 'children'> {
  isChosen: boolean;
  children: ReactNode;
}

/** One of a step's `Choices`. */
export function ChoiceCard({ isChosen, children, ...rest }: ChoiceCardProps) {
  return (
    <Card role="radio" aria-checked={isChosen} $isChosen={isChosen} {...rest}>
      <View {...automationId('checkbox')}>
        {isChosen ? (
          <ProgressCheckDrawing name="blueDone" width={MARK_SIZE} height={MARK_SIZE} />
        ) : (
          <Icon name="Radio-Unchecked" size={MARK_SIZE} />
        )}
      </View>
      <Content>{children}</Content>
    </Card>
  );
}
