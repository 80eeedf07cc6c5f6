/*
 * Renders the dietary sections as checkbox rows, with disclaimers after the last one. It holds no
 * ticks: each row looks itself up in the lists it is given, and a press goes back to the parent,
 * whose new lists then redraw the rows.
 */
import { SectionList } from 'react-native';
import styled from 'styled-components/native';
import type { DietaryLists } from '@/app/member/journeyProfile/actions';
import type { Identifier } from '@/core/http/shapes';
import { i18nService } from '@/core/i18n/i18nService';
import { ContentContainer } from '@/home/journeyProfile/journeyParts';
import { transformSubstringStyle } from '@/home/journeyProfile/transformSubstringStyle';
import { MainHeader, SmallBodyText } from '@/ui/text/textVariants';
import { Separator } from './ChecklistPage';
import type { DietarySection } from './dietaryItems';
import { HealthCondition } from './HealthCondition';

/**
 * Serves both as the text searched for in the translation and as the text drawn in its place, so
 * each translation must contain it, spelled the same, between highlight tags.
 */
const HIGHLIGHTED = 'KELV';

const SectionTitle = styled(MainHeader).attrs({ role: 'heading', color: 'black' })`
  margin: 0 ${({ theme }) => theme.spacer}px ${({ theme }) => theme.spacer * 1.5}px;
`;

const Notes = styled(ContentContainer)`
  row-gap: ${({ theme }) => theme.spacer}px;
`;

/**
 * The tagged part is redrawn from the constant without its tags and without the regular weight of
 * the text around it.
 */
function Disclaimers() {
  const { t } = i18nService.useTranslation();
  return (
    <Notes>
      {transformSubstringStyle(
        t('journey.dietaryPreferences.youAreResponsible'),
        `<highlight>${HIGHLIGHTED}</highlight>`,
        (text) => (
          <SmallBodyText color="blackDark" weight="regular">
            {text}
          </SmallBodyText>
        ),
        () => (
          <SmallBodyText color="blackDark">{HIGHLIGHTED}</SmallBodyText>
        ),
      )}
      <SmallBodyText weight="regular">*{t('journey.dietaryPreferences.disclaimer')}</SmallBodyText>
    </Notes>
  );
}

interface DietaryListProps {
  sections: DietarySection[];
  ticked: DietaryLists;
  /**
   * The key says which list the id belongs to, as ids are kept apart per section.
   */
  onPress: (key: keyof DietaryLists, id: Identifier) => void;
}

export function DietaryList({ sections, ticked, onPress }: DietaryListProps) {
  // A section's key is also the name of its list: a row under 'avoidances' reads ticked.avoidances
  // and reports presses with that key. The inline renderItem is new on each render, which makes
  // the list redraw its rows; if it were memoised, ticked would have to be a dependency or be
  // passed as extraData, or the checkboxes would go stale.
  return (
    <SectionList
      sections={sections}
      bounces={false}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      // Enough to fill a tall phone on the first render.
      initialNumToRender={20}
      renderSectionHeader={({ section }) => <SectionTitle>{section.title}</SectionTitle>}
      renderItem={({ item: { id, name }, section: { key } }) => (
        <HealthCondition
          title={name}
          isSelected={ticked[key].includes(id)}
          onPress={() => onPress(key, id)}
        />
      )}
      renderSectionFooter={() => <Separator />}
      ListHeaderComponent={Separator}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={Disclaimers}
    />
  );
}
