/*
 * Stacks a title, the membership tile and the history tabs on one screen, below the top safe area.
 * `Orders` hands no data to the tile or the tabs, so a change to what they show belongs in them.
 * Automation builds get one more button, between tile and tabs, which opens the order history
 * screen directly.
 */
import styled from 'styled-components/native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { OrderHistoryTabs } from '@/orders/history/OrderHistoryTabs';
import { HeaderTile } from '@/orders/membership/tiles/HeaderTile';
import { LowWindow } from '@/platform/lowWindow/LowWindow';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { CaptionText, MainHeader } from '@/ui/text/textVariants';

/**
 * The margin comes from the theme, not from `Spacing`, so the title needs a theme provider above
 * it.
 */
const Title = styled(MainHeader).attrs({ role: 'heading' })`
  margin: ${({ theme }) => theme.spacer}px;
`;

/**
 * Keeps the button as wide as its content, where a column would stretch it by default.
 */
const TestButton = styled(OutlinedButton)`
  align-self: center;
`;

/** The Orders tab: the membership, above the orders and returns. */
export function Orders() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  useBaseViewSetup();
  return (
    <SafeScreenContainer edges={['top']}>
      <LowWindow>
        <Title>{t('profile.tiles.orderHistory.orders')}</Title>
        <HeaderTile />
        {isSwitchOn('QA_AUTOMATION_BUILD') && (
          <TestButton
            onPress={() => navigate(screens.OrderHistory)}
            {...accessibilityProdOrQA({ testId: testIDs.orderHistoryTestScreenButton })}
          >
            <CaptionText>Press to test order items</CaptionText>
          </TestButton>
        )}
        <OrderHistoryTabs />
      </LowWindow>
    </SafeScreenContainer>
  );
}
