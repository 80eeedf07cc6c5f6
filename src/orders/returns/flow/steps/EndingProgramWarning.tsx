/*
 * Shows a warning next to an info icon, with a link to the terms that apply in the member's
 * market. The sentence is put together from translated pieces, with the brand's wordmark and the
 * link set between them.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getTermsAndConditionsLink } from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { Paragraph } from '@/orders/returns/blocks/blockParts';
import { automationId } from '@/orders/returns/flow/frame/frameParts';
import { Icon } from '@/ui/icons/Icon';
import { BrandWordmark } from '@/ui/text/BrandWordmark';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { InlineLink } from './InlineLink';

const Row = styled.View`
  flex-direction: row;
  gap: ${Spacing.Two}px;
  padding: 0 ${Spacing.Two}px;
`;

/**
 * Moves the small icon down a little, towards the middle of the first text line.
 */
const InfoIcon = styled(Icon)`
  margin-top: ${Spacing.One}px;
`;

/**
 * Takes the width that the icon leaves, so that long text wraps inside the row.
 */
const EndingProgramText = styled(Paragraph)`
  flex: 1;
`;

/**
 * The keys below are appended to this prefix and have to match the translations letter for letter,
 * odd spellings included.
 */
const TEXTS = 'initiateReturn.selectReason.endingProgram';

/** A return doesn't end the membership, though the member says that they are leaving. */
export function EndingProgramWarning() {
  // The pieces have a fixed order in each language. The explicit `{' '}` are needed because JSX
  // drops a space at a line break.
  const { t } = i18nService.useTranslation();
  const market = useSelector(getMarketCode);
  return (
    <Row>
      <InfoIcon name="Info" size={13} color={colors.blackMineShaft} {...automationId('infoIcon')} />
      <EndingProgramText color="blackMineShaft" {...automationId('warningText')}>
        {t(`${TEXTS}.ifYouAreInrolled`)} <BrandWordmark /> {t(`${TEXTS}.youWillReceive`)}{' '}
        <SmallBodyText color="blackMineShaft">
          {t(`${TEXTS}.cancel`)} <BrandWordmark /> {t(`${TEXTS}.auralisMembership`)}
        </SmallBodyText>{' '}
        {t(`${TEXTS}.in`)}{' '}
        <InlineLink
          address={getTermsAndConditionsLink(market)}
          spoken={t(`${TEXTS}.linkAccessibility`)}
        >
          {t(`${TEXTS}.auralisOrderManagement`)}
        </InlineLink>
      </EndingProgramText>
    </Row>
  );
}
