/*
 * Shows a short translated label in small blue text.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText } from '@/ui/text/textVariants';

/**
 * The padding is only on the left, to separate the label from what precedes it.
 */
const Label = styled.View`
  align-items: center;
  justify-content: center;
  padding-left: 8px;
`;

const LabelText = styled(CaptionText).attrs({ weight: 'regular', color: 'blueDenim' })`
  line-height: 12px;
`;

/** "New", after the title of a tracker that has just been added. */
export function BetaIndicator() {
  const { t } = i18nService.useTranslation();
  // `accessible={false}` keeps the wrapper from becoming an accessibility element of its own.
  return (
    <Label accessible={false} {...unspokenTestProps(testIDs.betaIndicator)}>
      <LabelText>{t('trackers.common.beta')}</LabelText>
    </Label>
  );
}
