/*
 * Shows a pressable card with the invitation and a close button. It keeps no state: the caller
 * decides what a press opens and must stop rendering the card after `onClose`.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { CloseIcon } from '@/ui/headers/CloseIcon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const GoalWrapper = styled.TouchableOpacity.attrs({ role: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin: 8px 16px 0;
  padding: 16px;
  border-radius: 8px;
  background-color: ${colors.lightGray2};
`;

/**
 * React Native doesn't shrink items by default; without this, a long translation would push the
 * close button out of the row.
 */
const GoalText = styled(TextH3).attrs({ color: 'blueDenim' })`
  flex-shrink: 1;
  margin: 8px 0;
`;

/**
 * The hit slop adds 12 on each side of the icon of 20, which makes a touch area of 44.
 */
const CloseButton = styled.TouchableOpacity.attrs({ role: 'button', hitSlop: 12 })``;

interface SetGoalPromptProps {
  onPress: () => void;
  /**
   * The close button lies inside the pressable card, but the innermost touchable takes the press,
   * so `onPress` isn't called as well.
   */
  onClose: () => void;
}

/** Invites a member without a goal to set one. */
export function SetGoalPrompt({ onPress, onClose }: SetGoalPromptProps) {
  const { t } = i18nService.useTranslation();
  return (
    <GoalWrapper
      onPress={withSingleTap(onPress)}
      {...accessibilityProdOrQA({
        testId: testIDs.weightGoal.setGoalWeightLink,
        accessible: false,
      })}
    >
      <GoalText>{t('trackers.weight.setAGoal')}</GoalText>
      <CloseButton aria-label={t('common.close')} onPress={onClose}>
        <CloseIcon size={20} color={colors.lightGrey} />
      </CloseButton>
    </GoalWrapper>
  );
}
