/*
 * Draws the tile for the next order in its loaded, loading and failed forms. `AuralisTile` starts
 * a load on mount and reads the result from the store through two selectors; the promise that
 * `load` returns is not used. `NextOrder` lays out the texts for the visible card and, without a
 * template, for an invisible one. `TilePlace` puts the skeleton or the failure over that invisible
 * card, so that the height hardly changes when the loaded card takes their place.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import styled, { css } from 'styled-components/native';
import type { AutoshipTemplate } from '@/app/member/profile/orderRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { trackTilePress } from '@/orders/events';
import { Indicator } from '@/orders/membership/nextDate/Indicator';
import { AuralisOrderDate, TextRow } from '@/orders/membership/nextDate/nextDateParts';
import { daysLeft, processingDay, writeDay } from '@/orders/membership/nextDate/processingDay';
import type { Origin } from '@/orders/membership/screenParams';
import { getIsTemplateLoading, getPricedTemplate } from '@/orders/membership/selectors';
import { useTemplateLoad } from '@/orders/membership/useTemplateLoad';
import { RowView } from '@/orders/progressParts';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { NO_BREAK_SPACE } from '@/ui/format/texts';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { CaptionText, SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { FadingButton } from '@/ui/touch/FadingButton';

const frame = css`
  border: 1px solid ${colors.light20};
  border-radius: ${Radius.s}px;
  background-color: ${colors.opal};
`;

const Card = styled(FadingButton).attrs({ pressedOpacity: 0.6 })`
  ${frame}
  margin: 0 ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
`;

/**
 * Takes up room but can't be seen, pressed or read out. `opacity: 0` alone would leave a live
 * button in the layout that screen readers still find.
 */
const BlankCard = styled(Card).attrs({ disabled: true, 'aria-hidden': true })`
  opacity: 0;
`;

/**
 * Left and right repeat the horizontal margin of `Card`, and top and bottom are 0 because `Card`
 * has no vertical margin. The overlay thus ends at the edges of the blank card that gives it its
 * height.
 */
const overCard = css`
  position: absolute;
  top: 0;
  right: ${({ theme }) => theme.spacer}px;
  bottom: 0;
  left: ${({ theme }) => theme.spacer}px;
`;

const Skeleton = styled(SkeletonLoading)`
  ${overCard}
  border-radius: ${Radius.s}px;
`;

const Failure = styled.View`
  ${overCard}
  ${frame}
  padding: ${({ theme }) => theme.spacer}px;
`;

const Figures = styled(RowView)`
  column-gap: 8px;
`;

/** About as wide without its texts as with them, so that the link beside it wraps in both cases or in neither. */
const Contents = styled(Figures)`
  min-width: 120px;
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

const Caption = styled(CaptionText).attrs({ weight: 'regular', color: 'charcoal' })``;

const Footer = styled(TextRow)`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

const toTheEnd = { textAlign: 'right' } as const;

/**
 * Without a template, the days, the date and the item count become no-break spaces, since an empty
 * text could lose its line height. The date section is kept in that case too: it is dropped only
 * for a template from whose date `processingDay` gets no day.
 */
function NextOrder({ template }: { template?: AutoshipTemplate }) {
  const { t } = i18nService.useTranslation();
  const day = template && processingDay(template.nextAutoshipDate);
  // Counts units, not lines. Missing lines count as none and a missing `qty` as 0: quantities of
  // 2, undefined and 3 give 5.
  const count = (template?.orderLines ?? []).reduce((sum, { qty }) => sum + (qty ?? 0), 0);
  return (
    <>
      <Text>{t('auralis.auralisUser.yourNextOrder')}</Text>
      {(day || !template) && (
        <>
          <Indicator day={day} />
          <Figures>
            <View>
              <DaysLeft>{day ? daysLeft(day) : NO_BREAK_SPACE}</DaysLeft>
              <Caption>{t('auralis.auralisUser.daysLeft')}</Caption>
            </View>
            <ProcessingDate>
              <AuralisOrderDate
                style={toTheEnd}
                {...unspokenTestProps(testIDs.auralisDetailsNextProcessingDate)}
              >
                {day ? writeDay(day) : NO_BREAK_SPACE}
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
        <Contents>
          <SmallBodyText
            weight="regular"
            {...unspokenTestProps(testIDs.auralisDetailsNumberOfItemsInUpcomingOrder)}
          >
            {template ? t('orders.itemQty', { count }) : NO_BREAK_SPACE}
          </SmallBodyText>
          <SmallBodyText {...unspokenTestProps(testIDs.auralisDetailsCostOfUpcomingOrder)}>
            {template && currencyFormatters.formatCurrency(template.total ?? 0, template.currency)}
          </SmallBodyText>
        </Contents>
        <SmallBodyText color="blueDenim">{t('auralis.auralisUser.manageAuralis')}</SmallBodyText>
      </Footer>
    </>
  );
}

/** The card's height depends on how its texts wrap. An invisible card of that height prevents a layout shift. */
function TilePlace({ children }: { children: ReactNode }) {
  // Only the blank card sets the height, as the children passed here are positioned absolutely.
  // Its `NextOrder` gets no template, which selects the placeholder texts.
  return (
    <View>
      <BlankCard>
        <NextOrder />
      </BlankCard>
      {children}
    </View>
  );
}

/** Stands for the tile until it is known whether there is a membership. */
export function AuralisTileSkeleton() {
  return (
    <TilePlace>
      <Skeleton />
    </TilePlace>
  );
}

/** The next order of an active membership. */
export function AuralisTile({ parentScreen }: Origin) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const template = useSelector(getPricedTemplate);
  const isLoading = useSelector(getIsTemplateLoading);
  const load = useTemplateLoad();

  // `useTemplateLoad` memoises `load` on `dispatch` and the banner, which is absent here, so
  // rendering again does not load again. A new function on each render would start a load each
  // time.
  useEffect(() => {
    load();
  }, [load]);
  useResetAtMidnight(load);

  // The template is checked before `isLoading`, so a reload leaves the card in place as long as
  // the stored template still fits its prices. Without one, `isLoading` decides between the
  // skeleton and the failure, whose retry runs the same `load`.
  if (!template) {
    return (
      <TilePlace>
        {isLoading ? (
          <Skeleton />
        ) : (
          <Failure>
            <Text>{t('auralis.auralisUser.yourNextOrder')}</Text>
            <PageNotLoaded onRetry={load} />
          </Failure>
        )}
      </TilePlace>
    );
  }

  // `parentScreen` goes along to the details screen, so that its back button can return to where
  // the member came from.
  const manage = () => {
    trackTilePress('active', parentScreen);
    navigate(screens.AuralisDetails, { parentScreen });
  };

  return (
    <Card onPress={manage}>
      <NextOrder template={template} />
    </Card>
  );
}
