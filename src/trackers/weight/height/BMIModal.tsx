import { i18nService } from '@/core/i18n/i18nService';
import { WheelSheet } from '@/ui/pickers/WheelSheet';
import { testIDs } from '@/ui/testIDs/testIDs';
import { transformFromFeetToInches, transformFromInchesToFeet } from './height';

const FEET = [1, 2, 3, 4, 5, 6, 7];
const INCHES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
const ids = testIDs.weightTracker.bmi;

interface BMIModalProps {
  visible: boolean;
  /** Where the wheels open. */
  inches: number;
  warning?: string;
  onSave: (inches: number) => void;
  onClose: (abandoned: boolean) => void;
}

/** Wheels for feet and inches. */
export function BMIModal({ inches, onSave, ...rest }: BMIModalProps) {
  const { t } = i18nService.useTranslation();
  const wheel = (name: 'feet' | 'inch', unit: 'ft' | 'in', values: number[], testID: string) => ({
    name,
    testID,
    items: values.map((value) => ({
      value,
      title: t(`trackers.weight.settings.${unit}`, { number: value }),
    })),
    labelFor: (count: number) => t(`trackers.weight.settings.${name}`, { count }),
  });

  return (
    <WheelSheet
      {...rest}
      title={t('trackers.weight.settings.selectHeight')}
      wheels={[
        wheel('feet', 'ft', FEET, ids.feetPicker),
        wheel('inch', 'in', INCHES, ids.inchesPicker),
      ]}
      values={transformFromInchesToFeet(inches)}
      onSave={({ feet, inch }) => onSave(transformFromFeetToInches(feet, inch))}
      ids={ids}
    />
  );
}
