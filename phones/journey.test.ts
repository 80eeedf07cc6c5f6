import type { mainRoutes } from '@/app/shell/navigation/mainRoutes';
import type { memberRoutes, publicRoutes } from '@/app/shell/navigation/rootRoutes';
import type { ParametersOf } from '@/ui/navigation/ScreenParameters';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { MemberPhone } from './MemberPhone';

const { main, appLeaveMessage, whatsNew, newFeaturePopup } = structuredScreens;
const { clientHome, profile } = main.tabs;

const question = {
  title: 'Delete this entry?',
  content: 'It will be gone for good.',
  confirmText: 'Delete',
  cancelText: 'Keep',
  onCancel() {},
};

/** Screens that the test reaches by pressing buttons: they get their parameters from the screen that opens them. */
const seenOnTheWay = [
  clientHome.journalTracker.newJournalEntry,
  clientHome.newWeightEntry,
  clientHome.weightDetails,
  clientHome.newEntry,
  clientHome.entryDetails,
  clientHome.motionTracker.motionNewEntry,
  clientHome.motionTracker.motionEntryDetails,
] as const;

type Registered = (typeof mainRoutes | typeof publicRoutes | typeof memberRoutes)[number]['name'];
type OpenedByName = Exclude<Registered, (typeof seenOnTheWay)[number]>;
type Needs = {
  [Name in OpenedByName as undefined extends ParametersOf<Name> ? never : Name]: ParametersOf<Name>;
} & { [Name in OpenedByName]?: ParametersOf<Name> };

/** The parameters that the other screens require. If those of a new screen are missing, this doesn't compile. */
const needs: Needs = {
  [main.bottomConfirmation]: question,
  [main.addressSuggestion]: {
    manual: { addressLine1: '100 Main Street', phoneFormNumber: null, phoneFormCountry: null },
    auto: { addressLine1: '100 Main St', phoneFormNumber: null, phoneFormCountry: null },
    onResult() {},
  },
  [main.editShipping.root]: {
    screen: main.editShipping.main,
    params: {
      addressId: 'a2',
      address: { addressId: 'a2', phoneFormNumber: null, phoneFormCountry: null },
    },
  },
  [main.changeDateConfirmation]: { currentDate: '2026-05-12', warning: true },
  [main.medicationModal]: { selectedMedication: 'No', onSelect() {} },
  [main.recipeDetails.root]: {
    recipe: { id: 501, displayName: 'Zucchini Lasagna', thumbnailUrl: '' },
  },
  [main.tabs.qaAutomation.cancelRequested]: { onClose() {} },
  [main.returnOrder.root]: { returnAuthorizationNumber: 'RMA100012307' },
  [main.webView]: { url: 'https://shop.kelvora.example' },
  [clientHome.weightLogSettings]: { edit: true },
  [clientHome.journalFilters]: { filtersArray: [], onApply() {} },
  [clientHome.journalSort]: { sort: 1, onSortApply() {} },
  [clientHome.mealTracker.newMealEntry]: { handleEditPress() {} },
  [clientHome.mealTracker.details]: {
    entryDetails: { id: 1, types: [0], greens: 2, fats: 1, condiments: 0, log_time: '08:00:00' },
    handleEditPress() {},
  },
  [clientHome.mealTracker.mealHistoryEntryDetails]: {
    date: 'March 11',
    initialDate: '2026-03-11',
    viewType: 'day_view_list',
  },
  [clientHome.journeyProfile.measurementsHistory]: { bodyPart: 3 },
  [clientHome.journeyProfile.measurementsEntry]: {
    bodyPart: 3,
    isNewEntry: false,
    initialValue: { log_date: '2026-03-11', value_imperial: 12, value_metric: 30.5 },
  },
  [clientHome.journeyProfile.bodyCompositionHistory]: { bodyCompositionPart: 2 },
  [clientHome.journeyProfile.bodyCompositionEntry]: {
    bodyCompositionPart: 1,
    isNewEntry: false,
    initialValue: { log_date: '2026-03-11', source: 'manual', value: 33 },
  },
  [clientHome.journeyProfile.teeActivityLevel]: { bmr: 1370.25 },
  [clientHome.journeyProfile.teeResult]: { tee: 2124 },
  [appLeaveMessage]: {
    ...question,
    primaryButton: true,
    onConfirm() {},
  },
  [newFeaturePopup]: {
    title: 'Journal',
    description: 'Write down how your day went.',
    buttonName: 'Try it',
    redirectScreens: [],
    appVersion: '1.0.0',
  },
};

/** They lie over all other screens until their button closes them. */
const popups = new Map<string, string>([
  [whatsNew, 'Got it'],
  [newFeaturePopup, 'Close'],
]);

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
  await phone.press('Edit');
  await phone.press('Close');
  await phone.press('Log weight');
  await phone.fill('Weight:', '177.3');
  await phone.press('Save');
  await phone.element('177.3 lbs');
  await phone.open(clientHome.weightLog.root);
  await phone.press('weight-log-card-touchable');
  await phone.element('Delete entry');

  await phone.open(clientHome.weightLogSettings, needs[clientHome.weightLogSettings]);
  await phone.press('Set starting weight');
  await phone.press('starting-weight');
  await phone.press('Close');

  await phone.open(clientHome.waterTracker.waterEntries);
  await phone.press('add-new-water-entry');
  await phone.fill('Water:', '41');
  await phone.press('Save');
  await phone.element('41 oz');
  await phone.press('water-log-card-touchable');
  await phone.element('Delete entry');

  await phone.open(clientHome.motionTracker.motionEntries);
  await phone.press('add-new-motion-entry');
  await phone.fill('Steps:', '4321');
  await phone.press('Save');
  await phone.element('4,321  steps');
  await phone.press('motion-log-card-touchable');
  await phone.element('Delete entry');

  await phone.open(main.tabs.verdalo.root);
  await phone.press('Seafood');
  await phone.element('Lemon Dill Salmon, 25 min');
  await phone.press('Back');

  await phone.open(clientHome.journalEntries);
  await phone.element('Dreamt of the sea.');

  await phone.open(main.addShippingAddress);
  await phone.press('shipping-state');
  await phone.press('Texas');
  await phone.element('TX');

  // Open the order as a deep link does. The screens of its flows then find it in the store.
  await phone.open(structuredScreens.orderDetails, { orderId: '6100012324' });
  await phone.element('order-number');
  await phone.press('Start a return');
  await phone.press('Select all');
  await phone.press('Continue');
  await phone.press('Leaving the program');
  await phone.press('Continue');
  await phone.press('Boxless return to The UPS Store');
  await phone.press('Continue');
  await phone.press('Return 1 item');
  await phone.press('Done');

  const { mainRoutes } = await import('@/app/shell/navigation/mainRoutes');
  const { memberRoutes, publicRoutes } = await import('@/app/shell/navigation/rootRoutes');
  const parameters = new Map<string, unknown>(Object.entries(needs));
  for (const { name } of [...mainRoutes, ...publicRoutes, ...memberRoutes]) {
    // This screen has nothing below its header.
    if (name === main.measures) continue;
    if (seenOnTheWay.some((seen) => seen === name)) continue;
    await phone.open(name, parameters.get(name));
    const closeButton = popups.get(name);
    if (closeButton) await phone.press(closeButton);
  }

  await phone.open(profile.root);
  await phone.signOut();
});
