import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { CategoriesDrawing } from '@/assets/drawings/CategoriesDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { TextH2, TextH4 } from '@/ui/text/textVariants';
import { paddings } from '@/ui/theme/spacing';
import { Touchable } from '@/ui/touch/Touchable';
import { type CategorySection, categoriesData } from './categoriesData';

const Block = styled.View`
  row-gap: ${({ theme }) => theme.spacer / 2}px;
  margin-bottom: ${({ theme }) => theme.spacer * 2}px;
`;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${({ theme }) => theme.spacer}px;
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

const SectionTitle = styled(TextH4)`
  margin: ${({ theme }) => theme.spacer / 2}px ${({ theme }) => theme.spacer}px;
`;

const Chip = styled(Touchable)`
  height: ${({ theme }) => theme.spacer * 2.5 + 2}px;
  justify-content: center;
  padding: 0 ${({ theme }) => theme.spacer}px;
  margin-right: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${({ theme }) => theme.colors.darkBlue};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ theme }) => theme.colors.selago};
`;

const chipsStyle = { paddingLeft: paddings.screen };

function Section({ group, title, data }: CategorySection) {
  const { navigate } = useNavigation();
  return (
    <View>
      <SectionTitle role="heading">{title}</SectionTitle>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={chipsStyle}
      >
        {data.map(({ displayName, tagId }) => (
          <Chip
            key={displayName}
            role="button"
            onPress={() =>
              navigate(structuredScreens.main.tabs.verdalo.filterResults, {
                recipeCategory: displayName,
                [group]: tagId === undefined ? [] : [tagId],
              })
            }
          >
            <TextH4 color="darkBlue">{displayName}</TextH4>
          </Chip>
        ))}
      </ScrollView>
    </View>
  );
}

export const Categories = memo(function Categories() {
  const { t } = i18nService.useTranslation();
  return (
    <Block>
      <Heading>
        <CategoriesDrawing />
        <TextH2 role="heading">{t('verdalo.browse')}</TextH2>
      </Heading>
      {categoriesData().map((section) => (
        <Section key={section.group} {...section} />
      ))}
    </Block>
  );
});
