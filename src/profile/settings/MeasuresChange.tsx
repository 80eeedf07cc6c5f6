import { SettingsPage } from '@/trackers/settings/settingsParts';

/** Has nothing to show yet, and no screen leads here: units are chosen on their sheet. */
export function MeasuresChange() {
  return <SettingsPage />;
}
