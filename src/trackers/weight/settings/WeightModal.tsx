/*
 * Fits the general EditModal to weights by giving it the unit, limits and input format. The goal
 * and the starting weight share it; each caller controls visibility and does its own saving.
 */
import { useSelector } from 'react-redux';
import { useUnitsGuard } from '@/app/member/units/knownUnits';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { weightObject } from '@/trackers/weight/weightObject';
import { EditModal } from '@/ui/forms/EditModal';

/**
 * Has to accept unfinished typing: "", "80", "80." and "80.5" match, while "80.55" doesn't. Since
 * "" and "." match too, a match doesn't prove that there is a number.
 */
const ONE_DECIMAL = /^\d*\.?\d?$/;

interface WeightModalProps {
  visible: boolean;
  title: string;
  value?: string;
  onSave: (weight: number) => void;
  /**
   * Callers may ignore the argument, as StartingWeightSettings does.
   */
  onClose: (abandoned: boolean) => void;
  ids: Record<'title' | 'input' | 'saveButton' | 'closeButton', string>;
}

/** The sheet in which the member types a weight. */
export function WeightModal({ ids, ...rest }: WeightModalProps) {
  const { t } = i18nService.useTranslation();
  const { unit, minValue, maximum } = weightObject(useSelector(getUnitsOfMeasurement));
  const { maySave, warning } = useUnitsGuard();
  return (
    <EditModal
      {...rest}
      maySave={maySave}
      warning={warning}
      buttonName={t('common.save')}
      placeholder={` - - - ${unit}`}
      inputText={unit}
      minValue={minValue}
      maxValue={maximum}
      regexp={ONE_DECIMAL}
      showError
      titleId={ids.title}
      inputId={ids.input}
      saveButtonId={ids.saveButton}
      closeButtonId={ids.closeButton}
    />
  );
}
