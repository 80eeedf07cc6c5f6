import { screen, waitFor } from '@testing-library/react-native';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { MemberPhone } from './MemberPhone';

let phone: MemberPhone;

afterEach(() => phone.close());

/** The status bar styles that screens set. An iPhone uses the outermost screen's, unless one within it has its own. */
const wishes = () =>
  screen.UNSAFE_root.findAll(({ type }) => (type as string) === 'RNSScreen').flatMap(
    ({ props }) => props.statusBarStyle ?? [],
  );

test("the phone's clock is light on the black above the meal editor, and dark elsewhere", async () => {
  phone = await MemberPhone.start();
  await phone.signIn();
  expect(wishes()).toEqual(['dark']);

  await phone.open(structuredScreens.main.tabs.clientHome.mealTracker.newMealEntry, {});
  await waitFor(() => expect(wishes()).toEqual(['light']));
});
