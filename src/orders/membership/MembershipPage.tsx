/*
 * Draws a header with a back button and a title, and below it one of three things: the order, a
 * loading indicator, or a failure notice with a retry. The choice comes from the store, so a
 * screen passes no data. It passes the function that loads, and gets the template back through
 * `children`. Loading isn't started here on mount: the screen that uses the frame must do that
 * itself.
 */
import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { AutoshipTemplate } from '@/app/member/profile/orderRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { BackButton } from '@/ui/headers/backHeader';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { ScrollViewWithRefresh } from '@/ui/lists/ScrollViewWithRefresh';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { MainHeader } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { getIsTemplateLoading, getPricedTemplate } from './selectors';

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  height: 64px;
`;

const Brand = styled(MainHeader).attrs({ weight: 'regular', letterSpacing: 0.9 })``;

const Middle = styled.View`
  flex: 1;
  justify-content: center;
`;

const column = { gap: Spacing.Six, padding: Spacing.Four, paddingBottom: Spacing.Ten };

interface MembershipPageProps {
  onBack: () => void;
  /**
   * Serves both the pull to refresh and the retry after a failure, so it must work with and
   * without an order on screen.
   */
  onRefresh: () => unknown;
  scrollRef?: Ref<ScrollView>;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
  /**
   * Called only with a template that has a shipping address, so the content needn't handle a
   * missing order.
   */
  children: (template: AutoshipTemplate) => ReactNode;
}

/** The frame of the screens that show the membership's order. The order stays on screen during a reload. */
export function MembershipPage({
  onBack,
  onRefresh,
  scrollRef,
  footer,
  children,
}: MembershipPageProps) {
  const { t } = i18nService.useTranslation();
  const template = useSelector(getPricedTemplate);
  const isLoading = useSelector(getIsTemplateLoading);
  const title = useRef<View>(null);
  const { setAccessibilityFocus } = useBaseViewSetup();

  // Runs after the first render, because the ref to the title is still null while rendering.
  useEffect(() => setAccessibilityFocus(title), [setAccessibilityFocus]);

  // The order takes precedence over the loading flag. A template without `shippingAddress` counts
  // as not loaded, and then the footer is left out too.
  return (
    <SafeScreenContainer edges={['top']}>
      <Header>
        <BackButton onPress={onBack} />
        <Middle ref={title} accessible role="heading">
          <MainHeader>
            {t('auralis.renewAuralis.manage')} <Brand>{t('auralis.renewAuralis.auralis')}</Brand>
          </MainHeader>
        </Middle>
      </Header>
      {template?.shippingAddress ? (
        <>
          <ScrollViewWithRefresh
            ref={scrollRef}
            testID="content"
            contentContainerStyle={column}
            onRefresh={onRefresh}
          >
            {children(template)}
          </ScrollViewWithRefresh>
          {footer}
        </>
      ) : (
        <Middle testID="loading">
          {isLoading ? <LoadingIndicator /> : <NotLoaded onRetry={onRefresh} />}
        </Middle>
      )}
    </SafeScreenContainer>
  );
}
