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
const GAP = Spacing.Three;
const INSET = Spacing.Four;

/** The padding gives way to the thicker border, so that choosing a card moves nothing. */
const Card = styled.View<{ $isChosen: boolean }>`
  padding: ${({ $isChosen }) => ($isChosen ? 0 : 1)}px;
  border: ${({ $isChosen }) =>
    $isChosen ? `2px solid ${colors.blackMineShaft}` : `1px solid ${colors.lightGray}`};
  border-radius: ${Radius.s}px;
`;

const Choice = styled.Pressable<{ $isAlone: boolean }>`
  flex-direction: row;
  gap: ${GAP}px;
  padding: ${INSET}px;
  padding-bottom: ${({ $isAlone }) => ($isAlone ? INSET : Spacing.One)}px;
`;

const Name = styled.View`
  flex: 1;
  gap: ${Spacing.One}px;
`;

/** A press on it chooses the card too, but it is no second control for screen readers and the Tab key. */
const Description = styled.Pressable.attrs({ accessible: false, tabIndex: -1 })`
  padding: 0 ${INSET}px ${INSET}px ${INSET + MARK_SIZE + GAP}px;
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

interface ChoiceCardProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  isChosen: boolean;
  onPress: () => void;
  /** Names the answer. */
  children: ReactNode;
  /** May hold links, which a screen reader would not reach inside the answer. */
  description?: ReactNode;
}

/** One of a step's `Choices`. */
export function ChoiceCard({ isChosen, onPress, children, description, ...rest }: ChoiceCardProps) {
  return (
    <Card $isChosen={isChosen}>
      <Choice
        role="radio"
        aria-checked={isChosen}
        onPress={onPress}
        $isAlone={!description}
        {...rest}
      >
        <View {...automationId('checkbox')}>
          {isChosen ? (
            <ProgressCheckDrawing name="blueDone" width={MARK_SIZE} height={MARK_SIZE} />
          ) : (
            <Icon name="Radio-Unchecked" size={MARK_SIZE} />
          )}
        </View>
        <Name>{children}</Name>
      </Choice>
      {description && <Description onPress={onPress}>{description}</Description>}
    </Card>
  );
}
