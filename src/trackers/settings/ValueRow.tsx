import { accessibilityProps } from '@/ui/testIDs/testProps';
import { SettingValue } from './SettingValue';
import { SettingLabel, SettingRow, SettingsGroup } from './settingsParts';

interface ValueRowProps {
  label: string;
  labelId?: string;
  /** Undefined while it isn't known: the row then has nothing to press. */
  value: string | undefined;
  onPress: () => void;
  testID: string;
}

/** A setting with its value. A press on the value leads to where it is changed. */
export function ValueRow({ label, labelId, value, onPress, testID }: ValueRowProps) {
  return (
    <SettingsGroup>
      <SettingRow>
        <SettingLabel {...accessibilityProps(labelId)}>{label}</SettingLabel>
        {value !== undefined && (
          <SettingValue name={label} value={value} onPress={onPress} testID={testID} />
        )}
      </SettingRow>
    </SettingsGroup>
  );
}
