import { useState } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { testIDs } from '@/ui/testIDs/testIDs';

const MAX_LENGTH = 128;

const ids =
  testIDs.motionTracker.settingsScreen.dailyGoalsTile.addGoalForm.goalForm.editDailyGoalForm;

interface EditGoalModalProps {
  visible: boolean;
  value?: string;
  onSave: (text: string) => void;
  onClose: () => void;
}

/** The sheet for a daily goal's text, which can be saved once it was changed and while it isn't empty. */
export function EditGoalModal({ visible, value, onSave, onClose }: EditGoalModalProps) {
  const { t } = i18nService.useTranslation();
  const [typed, setTyped] = useState<string>();

  return (
    <EditTextModal
      visible={visible}
      title={t('trackers.motion.dailyGoal')}
      buttonName={t('common.save')}
      value={value}
      draft={typed}
      onChangeText={setTyped}
      maxLength={MAX_LENGTH}
      counterFor={(length) => `${t('trackers.motion.characters')}: ${length}/${MAX_LENGTH}`}
      canSave={Boolean(typed)}
      onSave={(text) => {
        onSave(text);
        setTyped(undefined);
      }}
      onClose={() => {
        setTyped(undefined);
        onClose();
      }}
      titleId={ids.title}
      inputId={ids.goalInput}
      saveButtonId={ids.saveBtn}
      closeButtonId={ids.cancelBtn}
      charactersCounterId={ids.charactersCounter}
    />
  );
}
