import { i18nService } from '@/core/i18n/i18nService';
import { WheelSheet } from '@/ui/pickers/WheelSheet';
import { FEET, INCH } from '@/ui/pickers/wheelOptions';
import { testIDs } from '@/ui/testIDs/testIDs';
import { transformFromFeetToInches, transformFromInchesToFeet } from './height';

const ids = testIDs.weightTracker.bmi;

interface BMIModalProps {
  visible: boolean;
  /** The height at which the wheels open. */
  inches: number;
  warning?: string;
  onSave: (inches: number) => void;
  onClose: (abandoned: boolean) => void;
}

/** Wheels for feet and inches. */
export function BMIModal({ inches, onSave, ...rest }: BMIModalProps) {
  const { t } = i18nService.useTranslation();
  const labelFor = (name: 'feet' | 'inch') => (count: number) =>
    t(`trackers.weight.settings.${name}`, { count });

  return (
    <WheelSheet
      {...rest}
      title={t('trackers.weight.settings.selectHeight')}
      wheels={[
        { name: 'feet', items: FEET(), testID: ids.feetPicker, labelFor: labelFor('feet') },
        { name: 'inch', items: INCH(), testID: ids.inchesPicker, labelFor: labelFor('inch') },
      ]}
      values={transformFromInchesToFeet(inches)}
      onSave={({ feet, inch }) => onSave(transformFromFeetToInches(feet, inch))}
      ids={ids}
    />
  );
}
