/*
 * Draws one selectable activity level of the calculator as a card with a radio icon, a title and
 * an optional description. It keeps no state: the parent says whether it is selected and handles
 * the press.
 */
import styled from 'styled-components/native';
import { SmallText } from '@/home/journeyProfile/journeyParts';
import { Icon } from '@/ui/icons/Icon';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { OptionCard } from './teeParts';

const Texts = styled.View`
  flex: 1;
`;

const Description = styled(SmallText)`
  font-style: italic;
`;

interface ActivityLevelProps {
  title: string;
  description: string;
  isSelected: boolean;
  onPress: () => void;
}

export function ActivityLevel({ title, description, isSelected, onPress }: ActivityLevelProps) {
  // The parentheses are added here, so an empty description has to be skipped or the card would
  // show "()". A selected card can still be pressed, and the parent then sets the same id again.
  return (
    <OptionCard aria-checked={isSelected} onPress={onPress}>
      <Icon
        name={isSelected ? 'Radio-Checked' : 'Radio-Unchecked'}
        color={isSelected ? colors.blueDenim : colors.utilityGray}
      />
      <Texts>
        <TextH3 weight={isSelected ? 'medium' : 'regular'}>{title}</TextH3>
        {description !== '' && <Description>({description})</Description>}
      </Texts>
    </OptionCard>
  );
}
