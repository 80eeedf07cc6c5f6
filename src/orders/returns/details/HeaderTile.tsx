import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import {
  Link,
  Panel,
  PanelSection,
  Paragraph,
  Rule,
  readAsOne,
} from '@/orders/returns/blocks/blockParts';
import { NumberLine } from '@/orders/returns/blocks/instructions/NumberLine';
import { INFO_TEXTS } from '@/orders/returns/blocks/instructions/stepParts';
import { carrierPages } from '@/orders/returns/carrierPages';
import { CANCELED } from '@/orders/status/orderStatuses';
import { openPage } from '@/ui/leaveApp/openPage';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { HitSlop } from '@/ui/touch/HitSlop';
import { StatusIcon } from './StatusIcon';
import type { DisplayStatus } from './statusMapper';

const TEXTS = 'returnDetails.headerTile';
const ids = testIDs.orderReturn;

const Tile = styled(Panel)`
  margin-bottom: ${Spacing.Eight}px;
`;

const Links = styled(PanelSection)`
  gap: ${Spacing.Four}px;
`;

const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  column-gap: ${Spacing.Two}px;
`;

interface LinkRowProps {
  label: string;
  number: string;
  spoken: string;
  testId: string;
  onPress: () => void;
}

function LinkRow({ label, number, spoken, testId, onPress }: LinkRowProps) {
  return (
    <FadingButton
      role="link"
      onPress={onPress}
      {...accessibilityProdOrQA({ testId }, { accessibilityLabel: spoken })}
    >
      <HitSlop by={Spacing.Two} />
      <Row>
        <SmallBodyText>{label}</SmallBodyText>
        <Link>{number}</Link>
      </Row>
    </FadingButton>
  );
}

interface HeaderTileProps {
  returnNumber: string;
  status: DisplayStatus;
  lastUpdate?: string;
  orderNumber?: string;
  returnTracking?: string;
}

export function HeaderTile({
  returnNumber,
  status,
  lastUpdate,
  orderNumber,
  returnTracking,
}: HeaderTileProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const trackingNumber = status === CANCELED ? undefined : returnTracking;
  return (
    <Tile>
      <PanelSection>
        <Row>
          <NumberLine kind="rmaNumber" number={returnNumber} />
          <StatusIcon status={status} />
        </Row>
        {lastUpdate ? (
          <Row {...readAsOne(ids.lastUpdate)}>
            <SmallBodyText>{t(`${TEXTS}.lastUpdated`)}</SmallBodyText>
            <Paragraph {...unspokenTestProps(ids.lastUpdate)}>
              {timeProcessing.formatTimeByOffset(lastUpdate, 'MM/DD/YY, hh:mm A')}
            </Paragraph>
          </Row>
        ) : null}
      </PanelSection>
      {orderNumber || trackingNumber ? (
        <>
          <Rule />
          <Links>
            {orderNumber ? (
              <LinkRow
                label={t(`${TEXTS}.orderNumber`)}
                number={orderNumber}
                spoken={t(`${INFO_TEXTS}.noLabel.orderNumberAccessibility`, {
                  number: orderNumber,
                })}
                testId={ids.orderNumber}
                onPress={() =>
                  navigate(structuredScreens.main.orderDetails.main, { orderId: orderNumber })
                }
              />
            ) : null}
            {trackingNumber ? (
              <LinkRow
                label={t(`${TEXTS}.returnTrackingNumber`)}
                number={trackingNumber}
                spoken={t(`${TEXTS}.returnTrackingAccessibility`, { number: trackingNumber })}
                testId={ids.returnTracking}
                onPress={() => openPage(carrierPages.tracking(trackingNumber))}
              />
            ) : null}
          </Links>
        </>
      ) : null}
    </Tile>
  );
}
