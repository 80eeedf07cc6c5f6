import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { trackTilePress } from '@/orders/events';
import { Indicator } from '@/orders/membership/nextDate/Indicator';
import { daysLeft, processingDay, writeDay } from '@/orders/membership/nextDate/processingDay';
import { AuralisOrderDate, RowView, TextRow } from '@/orders/membership/progressParts';
import type { Origin } from '@/orders/membership/screenParams';
import { getIsTemplateLoading, getPricedTemplate } from '@/orders/membership/selectors';
import { useTemplateLoad } from '@/orders/membership/useTemplateLoad';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { FadingButton } from '@/ui/touch/FadingButton';

/** Of the card, unless its texts need further lines. What stands in for it keeps the orders in their place. */
const HEIGHT = 179;

const Card = styled(FadingButton).attrs({ pressedOpacity: 0.6 })`
  margin: 0 ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${colors.light20};
  border-radius: ${Radius.s}px;
  background-color: ${colors.opal};
`;

const Skeleton = styled(SkeletonLoading)`
  height: ${HEIGHT}px;
  margin: 0 ${({ theme }) => theme.spacer}px;
  border-radius: ${Radius.s}px;
`;

const Failure = styled(NotLoaded)`
  min-height: ${HEIGHT}px;
`;

const Figures = styled(RowView)`
  column-gap: 8px;
`;

const DaysLeft = styled(Text).attrs({ color: 'blueDenim' })`
  margin: 8px 0 6px;
  font-size: 32px;
  line-height: 36px;
`;

const ProcessingDate = styled.View`
  flex: 1;
  align-items: flex-end;
`;

const Caption = styled(Text.Caption).attrs({ weight: 'regular', color: 'charcoal' })``;

const Footer = styled(TextRow)`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

const toTheEnd = { textAlign: 'right' } as const;

/** The next order of an active membership. */
export function AuralisTile({ parentScreen }: Origin) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const template = useSelector(getPricedTemplate);
  const isLoading = useSelector(getIsTemplateLoading);
  const load = useTemplateLoad();

  useEffect(() => {
    load();
  }, [load]);
  useResetAtMidnight(load);

  if (!template) return isLoading ? <Skeleton /> : <Failure onRetry={load} />;

  const { nextAutoshipDate, orderLines, total, currency } = template;
  const day = processingDay(nextAutoshipDate);
  const count = (orderLines ?? []).reduce((sum, { qty }) => sum + (qty ?? 0), 0);

  const manage = () => {
    trackTilePress('active', parentScreen);
    navigate(screens.AuralisDetails, { parentScreen });
  };

  return (
    <Card onPress={manage}>
      <Text>{t('auralis.auralisUser.yourNextOrder')}</Text>
      {day && (
        <>
          <Indicator day={day} />
          <Figures>
            <View>
              <DaysLeft>{daysLeft(nextAutoshipDate)}</DaysLeft>
              <Caption>{t('auralis.auralisUser.daysLeft')}</Caption>
            </View>
            <ProcessingDate>
              <AuralisOrderDate
                style={toTheEnd}
                {...unspokenTestProps(testIDs.auralisDetailsNextProcessingDate)}
              >
                {writeDay(day)}
              </AuralisOrderDate>
              <Caption
                style={toTheEnd}
                {...unspokenTestProps(testIDs.auralisDetailsNextProcessingDateText)}
              >
                {t('auralis.auralisUser.nextDate')}
              </Caption>
            </ProcessingDate>
          </Figures>
        </>
      )}
      <Footer>
        <Figures>
          <Text.SmallBody
            weight="regular"
            {...unspokenTestProps(testIDs.auralisDetailsNumberOfItemsInUpcomingOrder)}
          >
            {t('orders.itemQty', { count })}
          </Text.SmallBody>
          <Text.SmallBody {...unspokenTestProps(testIDs.auralisDetailsCostOfUpcomingOrder)}>
            {currencyFormatters.formatCurrency(total ?? 0, currency ?? undefined)}
          </Text.SmallBody>
        </Figures>
        <Text.SmallBody color="blueDenim">{t('auralis.auralisUser.manageAuralis')}</Text.SmallBody>
      </Footer>
    </Card>
  );
}
