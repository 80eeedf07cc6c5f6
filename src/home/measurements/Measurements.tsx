/*
 * Shows the latest value of each body part and leads on to the part's history or to the measuring
 * guide. Each visit triggers a load of the measurements and refreshes the units; the record then
 * arrives through the store, not as a result of the load function. The record and the failure flag
 * together decide whether rows, a retry or a loading indicator appear. A tapped row hands only the
 * number of its body part to the history screen.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { GET_BODY_MEASUREMENTS } from '@/app/member/journeyProfile/actions';
import {
  getBodyMeasurements,
  getHaveBodyMeasurementsFailed,
} from '@/app/member/journeyProfile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import {
  BlueText,
  ContentContainer,
  ContentScroll,
  SectionTitle,
  XSmallText,
} from '@/home/journeyProfile/journeyParts';
import { BodyLogCard } from '@/trackers/bodyLog/BodyLogRow';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { Icon } from '@/ui/icons/Icon';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { screens } from '@/ui/navigation/screens';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { BodyPartValues } from './BodyPartValues';
import { getBodyMeasurementsArray, getBodyPartTitle, type MeasuredPart } from './bodyParts';

const Title = styled(SectionTitle)`
  margin: ${spacers.small}px 0;
`;

const HelpLink = styled(InlineButton)`
  align-self: flex-start;
  margin-top: ${spacers.small}px;
`;

const BodyPartsContainer = styled.View`
  row-gap: ${spacers.small}px;
  margin: ${spacers.large}px 0;
`;

/** All body parts, measured or not. */
export function Measurements() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  // Null until a load has succeeded. From then on the rows are shown, even if a later load fails,
  // because the failure flag counts only while there is no record.
  const record = useSelector(getBodyMeasurements);
  const hasFailed = useSelector(getHaveBodyMeasurementsFailed);

  // Serves both the visits and the retry button. Because useCallback keeps it the same function
  // between renders, a hook that depends on it isn't set off by a mere render.
  const load = useCallback(() => {
    dispatch(GET_BODY_MEASUREMENTS.TRIGGER());
  }, [dispatch]);
  useLoadAtEachVisit(load);
  useUnitsAtEachVisit();

  // Reports the tap before navigating. The screen name and target are fixed texts for telemetry,
  // independent of the translated label.
  const openHelp = () => {
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        screen_name: 'body_measurements',
        cta_text: 'need_help_measuring?',
        cta_type: 'link',
        target_location: 'how_to_measure_screen',
      }),
    );
    navigate(screens.HowToMeasure);
  };

  // Without a record, getBodyMeasurementsArray returns an empty list, so the indicator or the
  // retry stands alone. With a record it returns all seven parts, and a part without a value shows
  // just its title.
  return (
    <SafeScreenContainer>
      <Header title={t('journey.measurements.measurements')} />
      <ContentScroll>
        <ContentContainer>
          <Title>{t('journey.measurements.trackProgress')}</Title>
          <XSmallText>{t('journey.measurements.tool')}</XSmallText>
          <HelpLink
            role="link"
            onPress={withSingleTap(openHelp)}
            {...accessibilityProdOrQA({
              testId: testIDs.journey.bodyMeasurements.tile.needHelpBtn,
            })}
          >
            <BlueText>{t('journey.measurements.needHelp')}</BlueText>
          </HelpLink>
          <BodyPartsContainer>
            {!record && (hasFailed ? <NotLoaded onRetry={load} /> : <LoadingIndicator.Inline />)}
            {getBodyMeasurementsArray(record).map((part) => (
              <BodyPartButton key={part.bodyPart} {...part} />
            ))}
          </BodyPartsContainer>
        </ContentContainer>
      </ContentScroll>
    </SafeScreenContainer>
  );
}

/**
 * One tappable row. BodyPartValues leaves out the loss or the value when there is none, so the row
 * opens the history of an unmeasured part too.
 */
function BodyPartButton({ bodyPart, value }: MeasuredPart) {
  const { navigate } = useNavigation(true);
  const open = () => navigate(screens.MeasurementsHistory, { bodyPart });
  return (
    <BodyLogCard onPress={withSingleTap(open)}>
      <BodyPartValues title={getBodyPartTitle(bodyPart)} bodyPart={bodyPart} value={value} />
      <Icon name="Chevron-Right" color={colors.regentGray} />
    </BodyLogCard>
  );
}
