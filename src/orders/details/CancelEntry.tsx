import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getCancelOrderLearnMoreLink } from '@/app/member/links';
import type { OrderRecord } from '@/app/member/profile/orderRecords';
import { getMarketCode } from '@/app/member/profile/selectors';
import { getRemoteConfigAllowCancelOrder } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { Remark } from '@/orders/body/bodyParts';
import { TextLink } from '@/orders/linkParts';
import { ReportProblemButton, ReportProblemText } from '@/orders/status/trackingParts';
import { Icon } from '@/ui/icons/Icon';
import { openPage } from '@/ui/leaveApp/openPage';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { reflow } from './narrowPhone';

const TEXTS = 'orderDetails.header.cancelOrder';
const ids = testIDs.cancelOrder;

const Entry = styled.View`
  align-items: flex-end;
  gap: ${Spacing.Two}px;
  margin-top: ${Spacing.Two}px;
`;

const CancelButton = styled(ReportProblemButton)`
  max-width: 100%;
  background-color: ${colors.white};
`;

const CancelText = styled(ReportProblemText)`
  text-align: center;
`;

const Info = styled(Remark).attrs(() => unspokenTestProps(ids.infoText))`
  text-align: right;
`;

const NarrowInfo = styled(Info)`
  max-width: 200px;
`;

const Requested = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.One}px;
`;

function LearnMore() {
  const { t } = i18nService.useTranslation();
  const market = useSelector(getMarketCode);
  return (
    <TextLink
      size="xSmall"
      lineHeight="xSmall"
      onPress={() => openPage(getCancelOrderLearnMoreLink(market))}
      {...unspokenTestProps(ids.learnMoreLink)}
    >
      {t('links.learnMore')}
    </TextLink>
  );
}

/** The button to request a cancellation. If it is too late, or the request has been sent already, a text says so. */
export function CancelEntry({ order }: { order: OrderRecord }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const isAllowed = useSelector(getRemoteConfigAllowCancelOrder);
  if (!isAllowed) return null;

  if (order.orderCancelationEligibility) {
    return (
      <Entry>
        <CancelButton
          onPress={() => navigate(structuredScreens.main.orderDetails.cancelOrder)}
          {...unspokenTestProps(ids.initialButton)}
        >
          <CancelText>{t(`${TEXTS}.cancelOrder`)}</CancelText>
        </CancelButton>
        <Info>
          {t(`${TEXTS}.cancelOrderInfo`)} <LearnMore />
        </Info>
      </Entry>
    );
  }
  if (order.orderCancelationInEligibility) {
    return (
      <Entry>
        <NarrowInfo>
          {t(`${TEXTS}.notAbleToCancel`)} <LearnMore />
        </NarrowInfo>
      </Entry>
    );
  }
  if (!order.orderCancelationRequested) return null;
  return (
    <Entry>
      <Requested>
        <Icon name="InProcess" size={24} color={colors.blueDenim} />
        <SmallBodyText color="darkGray" {...unspokenTestProps(ids.statusText)}>
          {t(`${TEXTS}.cancelationRequested`)}
        </SmallBodyText>
      </Requested>
      <Info>{reflow(t(`${TEXTS}.cancelationRequestedInfo`))}</Info>
    </Entry>
  );
}
