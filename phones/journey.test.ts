import type { NewFeatureMessage } from '@/app/member/remoteConfig/record';
import type { JournalFiltersParams } from '@/trackers/journal/JournalFiltersScreen';
import type { JournalSortParams } from '@/trackers/journal/JournalSortScreen';
import type { WeightSettingsParams } from '@/trackers/weight/settings/WeightSettingsParams';
import type { AppLeaveMessageParams } from '@/ui/leaveApp/deepLinks';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import type { BottomConfirmationParams } from '@/ui/overlays/BottomConfirmation';
import type { WebViewParams } from '@/ui/screen/WebView';
import { MemberPhone } from './MemberPhone';

const { main, countryCodeModal, appLeaveMessage, whatsNew, newFeaturePopup } = structuredScreens;
const { clientHome, profile } = main.tabs;

const question = {
  title: 'Delete this entry?',
  content: 'It will be gone for good.',
  confirmText: 'Delete',
  cancelText: 'Keep',
  onCancel() {},
};

/** What some screens have to be told by whoever opens them. */
const parameters: Partial<Record<string, object>> = {
  [main.bottomConfirmation]: question satisfies BottomConfirmationParams,
  [main.webView]: { url: 'https://shop.kelvora.example' } satisfies WebViewParams,
  [clientHome.weightLogSettings]: { edit: true } satisfies WeightSettingsParams,
  [clientHome.journalFilters]: { filtersArray: [], onApply() {} } satisfies JournalFiltersParams,
  [clientHome.journalSort]: { sort: 1, onSortApply() {} } satisfies JournalSortParams,
  [appLeaveMessage]: {
    ...question,
    primaryButton: true,
    onConfirm() {},
  } satisfies AppLeaveMessageParams,
  [newFeaturePopup]: {
    title: 'Journal',
    description: 'Write down how your day went.',
    buttonName: 'Try it',
    redirectScreens: [],
    appVersion: '1.0.0',
  } satisfies NewFeatureMessage,
};

let phone: MemberPhone;

beforeEach(async () => {
  phone = await MemberPhone.start();
});

afterEach(async () => {
  await phone.close();
  expect([...phone.faults]).toEqual([]);
});

test('a member writes a note, logs a weight and sees every screen', async () => {
  await phone.signIn();
  await phone.press('New entry');
  await phone.fill('Entry', 'Dreamt of the sea.');
  await phone.press('Save');

  await phone.press('My journey, tab, 2 of 2');
  await phone.press('Log weight');
  await phone.fill('Weight:', '177.3');
  await phone.press('Save');
  await phone.element('177.3 lbs');
  await phone.open(clientHome.weightLog.root);
  await phone.press('weight-log-card-touchable');
  await phone.element('Delete entry');

  await phone.open(clientHome.journalEntries);
  await phone.element('Dreamt of the sea.');

  const { mainRoutes } = await import('@/app/shell/navigation/mainRoutes');
  // Each got what it needs from the screen that opened it.
  const seen: string[] = [
    clientHome.journalTracker.newJournalEntry,
    clientHome.newWeightEntry,
    clientHome.weightDetails,
  ];
  const others = mainRoutes.map(({ name }) => name).filter((name) => !seen.includes(name));
  for (const name of [...others, countryCodeModal, appLeaveMessage, whatsNew, newFeaturePopup]) {
    await phone.open(name, parameters[name]);
  }

  await phone.open(profile.root);
  await phone.signOut();
});
