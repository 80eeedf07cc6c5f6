import { i18nService } from '@/core/i18n/i18nService';
import { EditModal } from '@/ui/forms/EditModal';

/** The most steps that can be typed, for a day or as a goal. */
export const MOST_STEPS = 99_999;

interface StepsModalProps {
  visible: boolean;
  title: string;
  onSave: (steps: number) => void;
  onClose: () => void;
  testIds: { title: string; input: string; saveBtn: string; closeBtn: string };
}

/** The sheet for a number of steps. It always opens empty. */
export function StepsModal({ testIds, ...sheet }: StepsModalProps) {
  const { t } = i18nService.useTranslation();
  return (
    <EditModal
      {...sheet}
      buttonName={t('common.save')}
      minValue={1}
      maxValue={MOST_STEPS}
      unitFor={(count) => t('trackers.motion.step', { count })}
      titleId={testIds.title}
      inputId={testIds.input}
      saveButtonId={testIds.saveBtn}
      closeButtonId={testIds.closeBtn}
    />
  );
}
