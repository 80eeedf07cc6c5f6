import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';

const Message = styled(SmallBodyText)`
  margin: ${Spacing.ThirtyFive}px ${Spacing.Five}px 0;
  text-align: center;
`;

/** Shown when a collection or a search has no recipes. */
export function NoMatchingRecipes() {
  const { t } = i18nService.useTranslation();
  return (
    <Message {...unspokenTestProps(testIDs.recipeSearchResultNotFoundMsg)}>
      {t('verdalo.sorry')}
    </Message>
  );
}
