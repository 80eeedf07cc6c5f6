import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { DELETE_MOTION_CHALLENGE, EDIT_MOTION_CHALLENGE } from '@/trackers/motion/actions';
import { getMotionTrackerProfileChallenges } from '@/trackers/motion/selectors';
import { sortById } from '@/trackers/motion/sortById';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, accessibilityProps } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { EditGoalModal } from './EditGoalModal';

/** Blocks a second press on Delete: the next row moves up under the finger, and there is no confirmation. */
const DELETE_LOCK_MS = 2000;

const ids = testIDs.motionTracker.settingsScreen.dailyGoalsTile.addGoalForm.goalForm;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
  min-height: 56px;
  margin: 8px 16px;
  padding: 8px 19px;
  border: 1px solid ${colors.light20};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/** In a browser, a pasted link would otherwise push the delete button off the screen. */
const Challenge = styled(TextH3)`
  flex: 1;
  min-width: 0;
`;

/** The profile's daily goals, each to be reworded or deleted. */
export function MotionChallenges() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const goals = useSelector(getMotionTrackerProfileChallenges);
  const [sheet, setSheet] = useState({ isOpen: false, id: 0, challenge: '' });
  const closeSheet = () => setSheet({ ...sheet, isOpen: false });

  const onEdit = (challenge: string) => {
    dispatch(EDIT_MOTION_CHALLENGE.TRIGGER({ challenge, id: sheet.id }));
    closeSheet();
  };
  const onDelete = (id: number) => dispatch(DELETE_MOTION_CHALLENGE.TRIGGER({ id }));

  return (
    <>
      {sortById(goals).map(({ id, challenge }) => (
        <Row key={id} {...accessibilityProdOrQA({ testId: ids.container, accessible: false })}>
          <IconButton
            accessibilityLabel={t('trackers.motion.editGoal', { challenge })}
            onPress={() => setSheet({ isOpen: true, id, challenge })}
            {...accessibilityProps(ids.editBtn)}
          >
            <Icon name="Edit" size={20} color={colors.blueDenim} />
          </IconButton>
          <Challenge {...accessibilityProps(ids.goalText)}>{challenge}</Challenge>
          <IconButton
            accessibilityLabel={t('trackers.motion.deleteGoal', { challenge })}
            onPress={withSingleTap(() => onDelete(id), DELETE_LOCK_MS)}
            {...accessibilityProps(ids.deleteBtn)}
          >
            <Icon name="Delete" size={20} color={colors.iconGray} />
          </IconButton>
        </Row>
      ))}
      <EditGoalModal
        visible={sheet.isOpen}
        id={sheet.id}
        value={sheet.challenge}
        onSave={onEdit}
        onClose={closeSheet}
      />
    </>
  );
}
