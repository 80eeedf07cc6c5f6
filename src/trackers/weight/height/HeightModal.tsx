import { useSelector } from 'react-redux';
import { useUnitsGuard } from '@/app/member/units/knownUnits';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { EditModal } from '@/ui/forms/EditModal';
import { testIDs } from '@/ui/testIDs/testIDs';
import { BMIModal } from './BMIModal';

const ONE_TO_THREE_DIGITS = /^\d{1,3}$/;
const ids = testIDs.weightTracker.bmi;

interface HeightModalProps {
  visible: boolean;
  /** The height so far. Like the one that `onSave` gets, it is in the member's unit. */
  height: number;
  onSave: (height: number) => void;
  onClose: (abandoned: boolean) => void;
}

/** The sheet that asks for a height: wheels for feet and inches, or a field for centimetres. */
export function HeightModal({ height, onSave, ...rest }: HeightModalProps) {
  const { t } = i18nService.useTranslation();
  const isImperial = useSelector(getIsImperial);
  const { maySave, warning } = useUnitsGuard();

  if (isImperial) {
    const save = (inches: number) => {
      if (maySave()) onSave(inches);
    };
    return <BMIModal {...rest} inches={height} warning={warning} onSave={save} />;
  }
  const unit = t('trackers.weight.cm');
  return (
    <EditModal
      {...rest}
      title={t('trackers.weight.settings.enterHeight')}
      buttonName={t('common.save')}
      onSave={onSave}
      maySave={maySave}
      warning={warning}
      placeholder={` - - - ${unit}`}
      inputText={unit}
      minValue={31}
      maxValue={241}
      maxLenght={3}
      regexp={ONE_TO_THREE_DIGITS}
      showError
      titleId={ids.title}
      inputId={ids.input}
      saveButtonId={ids.saveButton}
      closeButtonId={ids.closeButton}
    />
  );
}
