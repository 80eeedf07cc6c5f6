import styled from 'styled-components/native';
import { NoRecipesDrawing } from '@/assets/drawings/NoRecipesDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH1 } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';

const Column = styled.View`
  align-items: center;
  row-gap: ${({ theme }) => theme.spacer}px;
  margin: 130px ${Spacing.Four}px 0;
`;

const Message = styled(TextH1)`
  text-align: center;
`;

export function NoResults() {
  const { t } = i18nService.useTranslation();
  return (
    <Column>
      <NoRecipesDrawing />
      <Message {...unspokenTestProps(testIDs.recipeSearchResultNotFoundMsg)}>
        {t('verdalo.noResults')}
      </Message>
    </Column>
  );
}
