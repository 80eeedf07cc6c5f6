/*
 * Lists what an order contains, in one outlined block for each package that has items. An order
 * without packages gets a single block while its status is IN_PROCESS, holding its own lines or,
 * if there are none, a message with a link to the shop. For any other status without packages the
 * result is an empty list, so nothing appears. Every block starts with OrderStatus, which gets a
 * package index only when the block stands for a package.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { OrderRecord } from '@/app/member/profile/orderRecords';
import { settingText } from '@/core/configuration/environmentConfig';
import { webShopDomain } from '@/core/configuration/webShopDomain';
import { i18nService } from '@/core/i18n/i18nService';
import { BlockTitle, Detail, OutlinedBlock } from '@/orders/body/bodyParts';
import { OrderItems } from '@/orders/body/OrderItems';
import { TextLink } from '@/orders/linkParts';
import { IN_PROCESS } from '@/orders/status/orderStatuses';
import { deepLinkPopUp } from '@/ui/leaveApp/deepLinks';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, unspokenTestProps } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { OrderStatus } from './OrderStatus';

const TEXTS = 'orderDetails.packageDetails';

/** Has no padding: the tracking part spans the full width, and the last order line has its own space below. */
const Block = styled(OutlinedBlock)`
  gap: 0;
  padding: 0;
  overflow: hidden;
`;

const Box = styled.View`
  padding: ${Spacing.Four}px ${Spacing.Four}px 0;
`;

/**
 * Box leaves out the bottom padding because order lines bring their own space. The message has no
 * lines, so the padding is added back here.
 */
const NoLinesBox = styled(Box)`
  gap: ${Spacing.Two}px;
  min-height: 140px;
  padding-bottom: ${Spacing.Four}px;
`;

function ItemsTitle() {
  const { t } = i18nService.useTranslation();
  return (
    <BlockTitle {...unspokenTestProps(testIDs.itemsInAuralisOrder)}>
      {t(`${TEXTS}.itemsInOrder`)}
    </BlockTitle>
  );
}

/**
 * The default currency applies only when `currency` is undefined, as for an order that names none.
 */
function Lines({ lines, currency = 'USD' }: Parameters<typeof OrderItems>[0]) {
  return (
    <Box>
      <ItemsTitle />
      <OrderItems lines={lines} currency={currency} />
    </Box>
  );
}

function NoLines() {
  const { t } = i18nService.useTranslation();
  const navigation = useNavigation();
  // The setting is read at the press, not while rendering.
  const openShop = () => deepLinkPopUp(navigation, settingText('PRODUCTION_LINK_ENV'));
  return (
    <NoLinesBox>
      <ItemsTitle />
      <View>
        <Detail>{t(`${TEXTS}.noPackagesMessage1`)}</Detail>
        <Detail>
          <TextLink onPress={withSingleTap(openShop)}>{webShopDomain}</TextLink>{' '}
          {t(`${TEXTS}.noPackagesMessage2`)}
        </Detail>
      </View>
    </NoLinesBox>
  );
}

/** Each package with its tracking and its lines. While an order in process has no packages, the order's own lines. */
export function Packages({ order }: { order: OrderRecord }) {
  // The empty list replaces only an undefined `packages`, so the code below relies on the field
  // not being null.
  const { packages = [], orderLines, orderStatus, currency } = order;
  // Both conditions are needed: an order in process that already has packages is listed by package
  // below.
  if (packages.length === 0 && orderStatus === IN_PROCESS) {
    return (
      <Block>
        <OrderStatus order={order} />
        {orderLines?.length ? <Lines lines={orderLines} currency={currency} /> : <NoLines />}
      </Block>
    );
  }
  // An empty package isn't rendered, but keeps its number.
  return packages.map(({ packageId, items }, index) =>
    items?.length ? (
      <Block
        key={packageId ?? index}
        {...accessibilityProdOrQA({ testId: `package-${index + 1}`, accessible: false })}
      >
        <OrderStatus order={order} packageIndex={index} />
        <Lines lines={items} currency={currency} />
      </Block>
    ) : null,
  );
}
