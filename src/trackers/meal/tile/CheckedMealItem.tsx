import { Fragment, useId } from 'react';
import styled from 'styled-components/native';
import { type ConsumableCounts, consumables } from '@/trackers/meal/consumables';
import { isRealMealEntry, isRealMealType } from '@/trackers/meal/mealRows';
import { type MealEntryType, shortTypes } from '@/trackers/meal/mealTypes';
import { CheckIcon } from '@/trackers/tile/CheckIcon';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { CaptionText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { MealRow, mealItemIds, rowAccessibility, TimeText } from './mealItemParts';

const NOTE_PREVIEW_LENGTH = 25;

const Container = styled(MealRow)<{ $isMeal: boolean }>`
  padding: 6px 14px;
  border: 2px solid ${({ $isMeal }) => ($isMeal ? colors.teal2 : colors.charcoal)};
  background-color: ${({ $isMeal }) => ($isMeal ? colors.powderGreen : colors.light20)};
`;

const TextContainer = styled.View`
  flex: 1;
`;

const TypesWrapper = styled.View`
  flex-flow: row wrap;
  align-items: center;
  column-gap: 4px;
`;

const HorizontalAdditional = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 2px;
  margin-left: 4px;
`;

const LineText = styled(CaptionText).attrs({ lineHeight: 'xlSmall' })``;

const NoteText = styled(LineText).attrs({ color: 'charcoal', weight: 'regular' })``;

export interface CheckedMealItemProps extends ConsumableCounts {
  onPress: () => void;
  /** Already formatted for display. */
  time?: string;
  types: readonly MealEntryType[];
  notes?: string;
}

function previewOf(note: string): string {
  if (note.length < NOTE_PREVIEW_LENGTH) return note;
  const end = note.slice(0, NOTE_PREVIEW_LENGTH);
  // Half an emoji would show as a broken character.
  return `${end.replace(/[\uD800-\uDBFF]$/, '')}...`;
}

/** A logged meal. */
export function CheckedMealItem({ onPress, time, types, notes, ...counts }: CheckedMealItemProps) {
  const textsId = useId();
  const kinds = shortTypes().filter(({ value }) => types.includes(value));
  return (
    <Container
      $isMeal={isRealMealEntry(types)}
      onPress={onPress}
      {...rowAccessibility([time, ...kinds.map(({ title }) => title)].join(', '))}
      aria-describedby={textsId}
    >
      <TextContainer id={textsId}>
        <TimeText {...accessibilityProps(mealItemIds.time)}>{time}</TimeText>
        <TypesWrapper {...accessibilityProps(mealItemIds.mealType)}>
          {kinds.map(({ value, title }, index) => (
            <Fragment key={value}>
              {index > 0 && <LineText color="charcoal">+</LineText>}
              <LineText color={isRealMealType(value) ? 'teal2' : 'charcoal'}>{title}</LineText>
            </Fragment>
          ))}
          {consumables
            .filter(({ name }) => counts[name])
            .map(({ name, glyph }) => (
              <HorizontalAdditional key={name}>
                <LineText {...accessibilityProps(mealItemIds[name])}>{counts[name]}</LineText>
                <Icon name={glyph} size={16} color={colors.utilityGray} />
              </HorizontalAdditional>
            ))}
        </TypesWrapper>
        {notes ? (
          <NoteText {...accessibilityProps(mealItemIds.notes)}>{previewOf(notes)}</NoteText>
        ) : null}
      </TextContainer>
      <CheckIcon {...accessibilityProps(mealItemIds.checkbox)} />
    </Container>
  );
}
