import { useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { share } from '@/platform/share/share';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { useCurrentBMIValue } from '@/trackers/weight/progress/bodyMassIndex';
import { WeightLost } from '@/trackers/weight/progress/WeightLost';
import { WeightTileContent } from '@/trackers/weight/progress/WeightTileContent';
import { getWeightLost, getWeightShare } from '@/trackers/weight/progress/weightProgress';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getWeightEntriesSortedData } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Container = styled.View`
  margin: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

const ShareIcon = styled(Icon).attrs({ name: 'Share', size: 20, color: colors.blackLogo })`
  margin-right: 8px;
`;

interface NetWeightLostProps {
  /** True if the weight lost counts from the profile's starting weight, not from the first entry. */
  startingWeightIsOn: boolean;
}

/** Current weight, goal and weight lost, with a button to share the progress. */
export function NetWeightLost({ startingWeightIsOn }: NetWeightLostProps) {
  const { t } = i18nService.useTranslation();
  const { getState } = useStore<WeightLogSlice & UnitsSettingsSlice & ProfileSlice>();
  const entryCount = useSelector(getWeightEntriesSortedData).length;
  const bmi = useCurrentBMIValue();
  const canShare = entryCount > 1 || (entryCount === 1 && bmi !== 0);

  const shareProgress = async () => {
    const state = getState();
    const { unit } = weightObject(getUnitsOfMeasurement(state));
    const lost = getWeightLost(state, startingWeightIsOn);
    const { message, detail } = getWeightShare(lost, unit);
    // Ignore an error: a phone that can't share has told the member so itself.
    const outcome = await share.shareText(message).catch(() => undefined);
    if (!outcome) return;
    tealium.trackEvent(
      'user_share',
      withMembership({
        habit: HABIT_WEIGHT_NAME,
        screen_name: screens.WeightLog,
        share_action: outcome === 'shared' ? 'share' : 'dismiss',
        share_detail: detail,
      }),
    );
  };

  return (
    <Container>
      <WeightTileContent />
      <WeightLost startingWeightIsOn={startingWeightIsOn} />
      {canShare && (
        <OutlinedButton
          onPress={withSingleTap(shareProgress)}
          {...unspokenTestProps(testIDs.weightTracker.netLossShareButton)}
        >
          <ShareIcon />
          <SmallBodyText weight="medium">{t('common.share')}</SmallBodyText>
        </OutlinedButton>
      )}
    </Container>
  );
}
