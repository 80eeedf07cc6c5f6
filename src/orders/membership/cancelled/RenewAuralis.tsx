/*
 * Leads through a renewal in two steps on one screen, switched by `isReviewing`. In the first, the
 * body of the order is dimmed and the footer holds a continue button. In the second, the footer is
 * gone, the body is no longer dimmed and the confirmation stands at the end of the page. The day
 * chosen earlier comes in as a route param and goes on to the confirmation unchanged.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { MembershipPage } from '@/orders/membership/MembershipPage';
import { TemplateBody, TemplateLines } from '@/orders/membership/templateParts';
import { useTemplateLoad } from '@/orders/membership/useTemplateLoad';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { OrderReviewConfirmationBlock } from './OrderReviewConfirmationBlock';
import { RenewConfirmation } from './RenewConfirmation';

const ids = testIDs.reinstateAuralis;

/** The member looks the order over, and then accepts the terms. */
export function RenewAuralis({ route }: ScreenProps<'Renew Auralis'>) {
  const { nextDate } = route.params;
  const { t } = i18nService.useTranslation();
  const load = useTemplateLoad();
  const closeScreen = useCloseScreen();
  const page = useRef<ScrollView>(null);
  const [isReviewing, setIsReviewing] = useState(true);

  // A later visit loads again but keeps the current step; a refresh goes back to the first one.
  useLoadAtEachVisit(load);

  // A refresh may bring a different order, so the member has to look it over again before
  // confirming.
  const reviewAgain = () => {
    setIsReviewing(true);
    return load();
  };

  // The scroll to the end waits for `onAppear`, because before the confirmation is laid out the
  // page would end above it.
  return (
    <MembershipPage
      scrollRef={page}
      onBack={closeScreen}
      onRefresh={reviewAgain}
      footer={
        isReviewing && (
          <OrderReviewConfirmationBlock onContinuePress={() => setIsReviewing(false)} />
        )
      }
    >
      {(template) => (
        <>
          <View>
            <Text role="heading" color="charcoal" {...unspokenTestProps(ids.reviewOrderTitle)}>
              {t('auralis.renewAuralis.reviewOrder')}
            </Text>
            <Text {...unspokenTestProps(ids.nextAutoshipDate)}>
              {`${t('auralis.renewAuralis.processingDate')}: `}
              {timeProcessing.formatString(nextDate, 'MMM Do')}
            </Text>
          </View>
          <TemplateLines template={template} />
          <TemplateBody template={template} isDimmed={isReviewing} />
          {!isReviewing && (
            <RenewConfirmation
              autoshipDate={nextDate}
              onAppear={() => page.current?.scrollToEnd()}
            />
          )}
        </>
      )}
    </MembershipPage>
  );
}
