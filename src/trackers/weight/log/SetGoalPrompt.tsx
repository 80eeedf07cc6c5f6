import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { CloseIcon } from '@/ui/headers/CloseIcon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const GoalWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 8px 16px 0;
  padding-right: 16px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
`;

const GoalButton = styled(FadingButton)`
  flex: 1;
  padding: 24px 16px;
`;

const GoalText = styled(TextH3).attrs({ color: 'blueDenim' })``;

interface SetGoalPromptProps {
  onPress: () => void;
  onClose: () => void;
}

/** Invites a member without a goal to set one. */
export function SetGoalPrompt({ onPress, onClose }: SetGoalPromptProps) {
  const { t } = i18nService.useTranslation();
  return (
    <GoalWrapper>
      <GoalButton
        onPress={withSingleTap(onPress)}
        {...unspokenTestProps(testIDs.weightGoal.setGoalWeightLink)}
      >
        <GoalText>{t('trackers.weight.setAGoal')}</GoalText>
      </GoalButton>
      <IconButton
        accessibilityLabel={`${t('common.close')}: ${t('trackers.weight.setAGoal')}`}
        onPress={withSingleTap(onClose)}
      >
        <CloseIcon size={20} color={colors.lightGrey} />
      </IconButton>
    </GoalWrapper>
  );
}
