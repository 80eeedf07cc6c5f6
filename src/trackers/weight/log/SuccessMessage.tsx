import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { share } from '@/platform/share/share';
import { HABIT_WEIGHT_NAME } from '@/trackers/entry/vocabulary';
import { IconButton } from '@/ui/buttons/IconButton';
import { CloseIcon } from '@/ui/headers/CloseIcon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Card = styled.View`
  flex-direction: row;
  margin: ${({ theme }) => `${theme.spacer / 2}px ${theme.spacer}px`};
  padding: ${({ theme }) => theme.spacer / 2}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

const Bar = styled.View`
  width: 4px;
  border-radius: 2px;
  background-color: ${colors.blueDenim};
`;

const Content = styled.View`
  flex: 1;
  margin-left: ${({ theme }) => theme.spacer / 2}px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

const Title = styled(Text).attrs({ weight: 'medium' })`
  max-width: 80%;
`;

const Description = styled(Text).attrs({ weight: 'regular', color: 'blackMineShaft' })`
  margin: ${({ theme }) => theme.spacer / 2}px 0;
`;

/** The buttons wrap if they don't fit side by side. */
const Buttons = styled(Row)`
  flex-wrap: wrap;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
`;

const GoalButton = styled(FadingButton)`
  flex-shrink: 1;
  justify-content: center;
  min-height: 40px;
`;

const ShareButton = styled(FadingButton)`
  justify-content: center;
  min-height: 40px;
  max-width: 80%;
  padding: 0 ${({ theme }) => theme.spacer}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/** Congratulates the member on the goal weight. */
export function SuccessMessage({ onDismiss }: { onDismiss: () => void }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();

  const report = (action: 'dismiss' | 'set_goal' | 'share') =>
    tealium.trackEvent(
      'achieve_goal',
      withMembership({
        cta_type: action,
        habit: HABIT_WEIGHT_NAME,
      }),
    );

  const dismiss = () => {
    report('dismiss');
    onDismiss();
  };
  const setGoal = () => {
    report('set_goal');
    navigate(screens.WeightLogSettings, { edit: true, addGoalWithoutToggle: true });
  };
  const shareSuccess = async () => {
    // Ignore an error: a phone that can't share has told the member so itself.
    const outcome = await share.shareText(t('trackers.weight.shareMessage')).catch(() => undefined);
    if (outcome === 'shared') report('share');
  };

  return (
    <Card>
      <Bar />
      <Content>
        <Row>
          <Title role="heading">{`👍 ${t('trackers.weight.niceJob')}`}</Title>
          <IconButton
            accessibilityLabel={`${t('common.close')}: ${t('trackers.weight.niceJob')}`}
            onPress={withSingleTap(dismiss)}
          >
            <CloseIcon size={20} color={colors.lightGrey} />
          </IconButton>
        </Row>
        <Description>{t('trackers.weight.shareSuccessMessage')}</Description>
        <Buttons>
          <GoalButton onPress={withSingleTap(setGoal)}>
            <Text weight="medium" color="blueDenim">
              {t('trackers.weight.setGoalWeight')}
            </Text>
          </GoalButton>
          <ShareButton onPress={withSingleTap(shareSuccess)}>
            <Text weight="medium">{t('trackers.weight.shareSuccess')}</Text>
          </ShareButton>
        </Buttons>
      </Content>
    </Card>
  );
}
