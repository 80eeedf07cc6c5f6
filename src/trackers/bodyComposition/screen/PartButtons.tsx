import { useRef } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { BodyCompositionData, BodyCompositionModel } from '@/trackers/bodyComposition/parts';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { paddings, spacers } from '@/ui/theme/spacing';
import { pageTexts } from './pageTexts';

const rowStyle = { flexGrow: 0, flexShrink: 0, marginVertical: spacers.small };
const contentStyle = { columnGap: spacers.small, paddingHorizontal: paddings.screen };

/** The thicker border takes its room from the padding, so that no button moves. */
const PartButton = styled.Pressable<{ $isSelected: boolean }>`
  justify-content: center;
  height: 41px;
  padding: 0 ${({ $isSelected }) => ($isSelected ? 13 : 15)}px;
  border-width: ${({ $isSelected }) => ($isSelected ? 3 : 1)}px;
  border-color: ${({ $isSelected }) => ($isSelected ? colors.blueDenim : colors.lightGray)};
  border-radius: ${Radius.xl}px;
`;

interface PartButtonsProps {
  selected: BodyCompositionModel;
  onPress: (part: BodyCompositionModel) => void;
}

export function PartButtons({ selected, onPress }: PartButtonsProps) {
  const { t } = i18nService.useTranslation();
  const row = useRef<ScrollView>(null);

  // A narrow phone has no room for all three buttons: scroll to the selected one.
  const reveal = (part: BodyCompositionModel, animated: boolean) => {
    if (part === BodyCompositionModel['lean-mass']) row.current?.scrollToEnd({ animated });
    else row.current?.scrollTo({ x: 0, animated });
  };
  const press = (part: BodyCompositionModel) => {
    reveal(part, true);
    onPress(part);
  };

  return (
    <ScrollView
      ref={row}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={rowStyle}
      contentContainerStyle={contentStyle}
      onContentSizeChange={() => reveal(selected, false)}
    >
      {BodyCompositionData.map(({ id }) => (
        <PartButton
          key={id}
          role="tab"
          aria-selected={id === selected}
          $isSelected={id === selected}
          onPress={() => press(id)}
        >
          <SmallBodyText>{t(pageTexts[id].name)}</SmallBodyText>
        </PartButton>
      ))}
    </ScrollView>
  );
}
