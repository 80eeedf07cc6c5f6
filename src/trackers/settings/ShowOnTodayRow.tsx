import { useState } from 'react';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SwitchRow, type SwitchRowProps } from './SwitchRow';

interface ShowOnTodayRowProps extends Omit<SwitchRowProps, 'accessibilityLabel'> {
  /** The switch's spoken name while it is off, and while it is on. */
  enableLabel: string;
  disableLabel: string;
}

/** Shows or hides a tracker on Today, and closes its settings. */
export function ShowOnTodayRow({
  value,
  onValueChange,
  enableLabel,
  disableLabel,
  ...row
}: ShowOnTodayRowProps) {
  const { goBack } = useNavigation();
  const [chosen, setChosen] = useState<boolean>();
  const isOn = chosen ?? value;

  const toggleEnabled = (isEnabled: boolean) => {
    // While the screen slides away it still takes presses, and each would close two more.
    if (chosen !== undefined) return;
    setChosen(isEnabled);
    goBack();
    onValueChange(isEnabled);
  };

  return (
    <SwitchRow
      {...row}
      value={isOn}
      onValueChange={toggleEnabled}
      accessibilityLabel={isOn ? disableLabel : enableLabel}
    />
  );
}
