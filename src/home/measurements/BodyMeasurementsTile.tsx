/*
 * Shows the member's latest body measurements on the My Journey tab and leads to the measurements
 * screen. Mounting the tile requests the record, and the store's record, loading and failure
 * states decide what appears: a placeholder, a retry, an invitation to start, or one row for each
 * measured part. The tile, its title and the invitation's button share one press handler, so they
 * report the same event and go to the same screen.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { GET_BODY_MEASUREMENTS } from '@/app/member/journeyProfile/actions';
import {
  getBodyMeasurements,
  getHaveBodyMeasurementsFailed,
  getIsBodyMeasurementsLoading,
} from '@/app/member/journeyProfile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { BlueText, MediumText, XSmallText } from '@/home/journeyProfile/journeyParts';
import { OutlinedTile, TileCover, TilePlaceholder } from '@/trackers/tile/tileParts';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { Pressable } from '@/ui/touch/Pressable';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { BodyPartValues } from './BodyPartValues';
import { getBodyPartTitle, getExistedBodyMeasurementsArray, type MeasuredPart } from './bodyParts';

const ids = testIDs.journey.bodyMeasurements.tile;

/** The tile's height when it lists all seven body parts. */
const FULL_HEIGHT = 258;

const TitleRow = styled(Pressable)`
  flex-direction: row;
  align-items: center;
`;

const TilesContainer = styled.View`
  row-gap: ${spacers.xSmall}px;
  margin-top: ${spacers.small}px;
`;

const ButtonWrapper = styled(FadingButton)`
  align-items: center;
  justify-content: center;
  min-height: 40px;
  margin-top: ${spacers.small}px;
  border: 1px solid ${colors.blueDenim};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/** The latest measurements on the My Journey tab. */
export function BodyMeasurementsTile() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  const record = useSelector(getBodyMeasurements);
  const isLoading = useSelector(getIsBodyMeasurementsLoading);
  const hasFailed = useSelector(getHaveBodyMeasurementsFailed);

  // Runs on mount, as `dispatch` stays the same. A record already in the store remains visible
  // while the new one loads.
  useEffect(() => {
    dispatch(GET_BODY_MEASUREMENTS.TRIGGER());
  }, [dispatch]);

  // The event says 'start_measuring' also when there are measurements already, because every way
  // of opening goes through this handler.
  const open = withSingleTap(() => {
    tealium.trackEvent(
      'navigation_click',
      withMembership({
        screen_name: 'journey_profile',
        navigation_click_type: 'navigation_link',
        navigation_text: 'start_measuring',
        target_location: 'body_measurements',
      }),
    );
    navigate(screens.Measurements);
  });

  const renderParts = () => {
    // Reached without a record only after a failure, since the placeholder below covers the time
    // before that. The retry sends the same request as mounting does.
    if (!record) return <NotLoaded onRetry={() => dispatch(GET_BODY_MEASUREMENTS.TRIGGER())} />;
    const parts = getExistedBodyMeasurementsArray(record);
    // A record can exist without a single measured part; that is a member who hasn't begun, not a
    // failure.
    if (parts.length === 0) return <Invitation onPress={open} />;
    return parts.map((part) => <BodyPartTile key={part.bodyPart} {...part} />);
  };

  // Waits only while there is neither a record nor a failure. With a record in the store, a failed
  // reload keeps showing the earlier values. The fixed height keeps the space that a full list of
  // parts takes, so that the page moves less when the rows arrive.
  if (!record && !hasFailed) return <TilePlaceholder $height={FULL_HEIGHT} />;
  return (
    <OutlinedTile onPress={open}>
      <TitleRow role="link" onPress={open}>
        <MediumText color="blueDenim" {...accessibilityProdOrQA({ testId: ids.measureTile })}>
          {t('journey.measurements.bodyMeasurements')}
        </MediumText>
        <Icon
          name="Chevron-Right"
          color={colors.textGray}
          {...accessibilityProdOrQA({ testId: ids.chevronRight })}
        />
      </TitleRow>
      <TilesContainer>{renderParts()}</TilesContainer>
      {isLoading && <TileCover />}
    </OutlinedTile>
  );
}

function BodyPartTile(part: MeasuredPart) {
  return <BodyPartValues {...part} title={`${getBodyPartTitle(part.bodyPart)}:`} />;
}

/**
 * Takes the tile's handler instead of making its own, so that a press on the button is reported
 * and guarded like one on the tile.
 */
function Invitation({ onPress }: { onPress: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <>
      <XSmallText {...accessibilityProdOrQA({ testId: ids.measureDescription })}>
        {t('journey.measurements.track')}
      </XSmallText>
      <ButtonWrapper onPress={onPress} {...accessibilityProdOrQA({ testId: ids.measureButton })}>
        <BlueText>{t('journey.measurements.start')}</BlueText>
      </ButtonWrapper>
    </>
  );
}
