import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { ValueButton, ValueText } from './settingsParts';

interface SettingValueProps {
  /** The setting's name, which is shown beside the value. The accessibility label contains both. */
  name: string;
  value: string;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** The value of a setting. A press leads to where it is changed. */
export function SettingValue({ name, value, disabled, onPress, testID }: SettingValueProps) {
  return (
    <ValueButton
      accessibilityLabel={`${name} ${value}`}
      disabled={disabled}
      onPress={onPress}
      {...(testID && unspokenTestProps(testID))}
    >
      <ValueText $isDimmed={disabled}>{value}</ValueText>
    </ValueButton>
  );
}
