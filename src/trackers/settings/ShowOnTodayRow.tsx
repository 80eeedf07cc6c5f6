import { useState } from 'react';
import { removeScreen } from '@/ui/navigation/removeScreen';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SwitchRow, type SwitchRowProps } from './SwitchRow';

interface ShowOnTodayRowProps extends Omit<SwitchRowProps, 'accessibilityLabel'> {
  /** The switch's accessibility label while it is off; `disableLabel` is the one while it is on. */
  enableLabel: string;
  disableLabel: string;
  /** The tracker's own screen, from which its settings are opened. */
  trackerScreen: string;
  /** The time from the press until the tracker's own screen closes, too. */
  leaveTrackerAfterMs?: number;
}

/** Shows or hides a tracker on Today, and leads back there: it closes the settings and the tracker beneath them. */
export function ShowOnTodayRow({
  value,
  onValueChange,
  enableLabel,
  disableLabel,
  trackerScreen,
  leaveTrackerAfterMs = 200,
  ...row
}: ShowOnTodayRowProps) {
  const { goBack } = useNavigation();
  const [chosen, setChosen] = useState<boolean>();
  const isOn = chosen ?? value;

  const toggleEnabled = (isEnabled: boolean) => {
    // The screen still takes presses while it slides away, and each would go back once more.
    if (chosen !== undefined) return;
    setChosen(isEnabled);
    goBack();
    onValueChange(isEnabled);
    // Don't call `goBack` again instead: if a deep link has led from a form to these settings, that would close the
    // form.
    setTimeout(() => removeScreen(({ name }) => name === trackerScreen), leaveTrackerAfterMs);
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
