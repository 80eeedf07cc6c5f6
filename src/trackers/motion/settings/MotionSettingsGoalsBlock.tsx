/*
 * Shows how many daily goals are set, such as "2/3", with a button that opens the modal for a new
 * one. The goals live in the store, and the only state kept here is whether the modal is open. A
 * saved goal goes out as an action, so the count and the list change when the selector returns a
 * longer list, not at the moment of saving. With no goals, a tile with a hint takes the place of
 * the list.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { ADD_MOTION_CHALLENGE } from '@/trackers/motion/actions';
import { getMotionTrackerProfileChallenges } from '@/trackers/motion/selectors';
import { SettingName, SettingRow, SettingsGroup } from '@/trackers/settings/settingsParts';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { EditGoalModal } from './EditGoalModal';
import { MotionChallenges } from './MotionChallenges';
import { StartTrackingGoalsTile } from './StartTrackingGoalsTile';

const MAX_GOALS = 3;

const ids = testIDs.motionTracker.settings;

const Title = styled(Text).attrs({ role: 'heading' })`
  flex-shrink: 1;
`;

const Count = styled(SmallBodyText).attrs({ weight: 'regular', color: 'charcoal' })`
  margin: 0 8px;
`;

const AddButton = styled(IconButton)`
  opacity: ${({ disabled }) => (disabled ? 0.5 : 1)};
`;

export function MotionSettingsGoalsBlock() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const count = useSelector(getMotionTrackerProfileChallenges).length;
  const [isOpen, setIsOpen] = useState(false);
  // Compared with `>=`, so a profile that already holds more goals than the limit also keeps the
  // button disabled: 4 goals read "4/3" and no fifth can be added from here.
  const isFull = count >= MAX_GOALS;

  const onAdd = (challenge: string) => {
    // The modal closes at once and doesn't wait for the outcome of the action.
    setIsOpen(false);
    dispatch(ADD_MOTION_CHALLENGE.TRIGGER({ challenge }));
  };

  return (
    <SettingsGroup>
      <SettingRow>
        <SettingName>
          <Title {...accessibilityProps(ids.title)}>{t('trackers.motion.daily')}</Title>
          <Count {...accessibilityProps(ids.goalsAmount)}>{`${count}/${MAX_GOALS}`}</Count>
        </SettingName>
        <AddButton
          accessibilityLabel={t('trackers.motion.addGoal')}
          disabled={isFull}
          aria-disabled={isFull}
          onPress={() => setIsOpen(true)}
          {...accessibilityProps(ids.addGoalButton)}
        >
          <Icon name="Add" color={colors.blueDenim} />
        </AddButton>
      </SettingRow>
      {count > 0 ? <MotionChallenges /> : <StartTrackingGoalsTile />}
      <EditGoalModal visible={isOpen} onSave={onAdd} onClose={() => setIsOpen(false)} />
    </SettingsGroup>
  );
}
