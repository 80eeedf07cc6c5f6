/*
 * Lays out a setting's name beside its switch. It holds no state: the parent passes `value` and
 * gets flips through `onValueChange`.
 */
import { Switch } from '@/ui/controls/Switch';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { SettingLabel, SettingRow, SettingsGroup } from './settingsParts';

export interface SwitchRowProps {
  label: string;
  labelId?: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** What a flip of the switch would do. */
  accessibilityLabel: string;
  testID: string;
}

/**
 * Props not picked out here go on to the `Switch`.
 */
export function SwitchRow({ label, labelId, ...control }: SwitchRowProps) {
  return (
    <SettingsGroup>
      <SettingRow>
        <SettingLabel {...accessibilityProps(labelId)}>{label}</SettingLabel>
        <Switch {...control} />
      </SettingRow>
    </SettingsGroup>
  );
}
