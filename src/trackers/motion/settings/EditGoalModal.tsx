import { useState } from 'react';
import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import type { MotionSlices } from '@/trackers/motion/reducer';
import { getUnsavedMotionChallenge } from '@/trackers/motion/selectors';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { testIDs } from '@/ui/testIDs/testIDs';

const MAX_LENGTH = 128;

const ids =
  testIDs.motionTracker.settingsScreen.dailyGoalsTile.addGoalForm.goalForm.editDailyGoalForm;

interface EditGoalModalProps {
  visible: boolean;
  /** Absent for a new goal. */
  id?: number;
  value?: string;
  onSave: (text: string) => void;
  onClose: () => void;
}

/** The sheet for a daily goal's text, which can be saved once it was changed and while it isn't empty. */
export function EditGoalModal({ visible, id, value, onSave, onClose }: EditGoalModalProps) {
  const { t } = i18nService.useTranslation();
  const [typed, setTyped] = useState<string>();
  const unsaved = useSelector((state: MotionSlices) => getUnsavedMotionChallenge(state, id));
  const draft = typed ?? unsaved;

  return (
    <EditTextModal
      visible={visible}
      title={t('trackers.motion.dailyGoal')}
      buttonName={t('common.save')}
      value={value}
      draft={draft}
      onChangeText={setTyped}
      maxLength={MAX_LENGTH}
      counterFor={(length) => `${t('trackers.motion.characters')}: ${length}/${MAX_LENGTH}`}
      canSave={Boolean(draft)}
      onSave={(text) => {
        onSave(text);
        setTyped(undefined);
      }}
      onClose={() => {
        setTyped(undefined);
        onClose();
      }}
      titleId={ids.title}
      inputTestID={ids.goalInput}
      inputBoxId={ids.container}
      saveButtonId={ids.saveBtn}
      closeButtonId={ids.cancelBtn}
      charactersCounterId={ids.charactersCounter}
    />
  );
}
