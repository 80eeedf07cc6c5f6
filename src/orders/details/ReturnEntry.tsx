/*
 * Shows the return row of an order to members of the US market, provided that returnInitiable is
 * set. The returnEligible flag then chooses between two rows built from the same parts: a text
 * with a link to the return policy, or the last day for returns with a button that opens the
 * selection of items. An order that is eligible but not initiable shows neither.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getLinkEnv } from '@/app/member/links';
import type { OrderRecord } from '@/app/member/profile/orderRecords';
import { getMarketCode } from '@/app/member/profile/selectors';
import { Market } from '@/core/configuration/Market';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { Detail, SpreadRow } from '@/orders/body/bodyParts';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { openPage } from '@/ui/leaveApp/openPage';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { reflow } from './narrowPhone';

const TEXTS = 'orderDetails.header.initiateReturn';

const Entry = styled(SpreadRow)`
  margin-top: ${Spacing.Two}px;
  padding-top: ${Spacing.Four}px;
  border-top-width: 1px;
  border-top-color: ${colors.cloudLight};
`;

/**
 * Takes the width that the action leaves. As the action is limited to 50%, the text keeps about
 * half the row even beside a long translation.
 */
const Eligibility = styled(Detail)`
  flex: 1;
`;

const Action = styled(InlineButton)`
  max-width: 50%;
`;

const ActionText = styled(SmallBodyText).attrs({ color: 'blueDenim' })`
  text-align: right;
`;

/** The button to start a return or, if nothing can be returned, a link to the rules. Only the US shop takes returns. */
export function ReturnEntry({ order }: { order: OrderRecord }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const market = useSelector(getMarketCode);
  // The flag is tested for truthiness, so a 1 from the back end works as well as true.
  if (market !== Market.US || !order.returnInitiable) return null;

  if (!order.returnEligible) {
    return (
      <Entry>
        <Eligibility {...unspokenTestProps(testIDs.nonEligibleText)}>
          {reflow(t(`${TEXTS}.canNotBeReturned`))}
        </Eligibility>
        <Action
          role="link"
          onPress={() => openPage(`${getLinkEnv()}/return-policy`)}
          {...unspokenTestProps(testIDs.initiateReturn.learnMoreLink)}
        >
          <ActionText>{t('links.learnMore')}</ActionText>
        </Action>
      </Entry>
    );
  }

  const startReturn = () =>
    navigate(structuredScreens.main.orderDetails.initiateReturn.selectItems);
  // The no-break spaces keep month, day and year together on one line. A missing or unreadable
  // date gives a falsy result here, and the row then shows the "processing" text in its place.
  const lastDay = timeProcessing.formatTimeByOffset(
    order.returnEligibleDate,
    'MMM\u00a0D,\u00a0yyyy',
  );
  // The line break before the date passes through reflow, so on a narrow phone it becomes a space
  // and the date can follow the text directly.
  return (
    <Entry>
      <Eligibility {...unspokenTestProps(testIDs.eligibleDateText)}>
        {reflow(`${t(`${TEXTS}.eligibleForReturns`)}\n`)}
        <Detail {...unspokenTestProps(testIDs.eligibleDate)}>
          {lastDay || t('time.processing')}
        </Detail>
      </Eligibility>
      <Action onPress={startReturn} {...unspokenTestProps(testIDs.startReturnBtn)}>
        <ActionText>{t(`${TEXTS}.startReturn`)}</ActionText>
      </Action>
    </Entry>
  );
}
