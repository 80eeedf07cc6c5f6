import { act, waitFor } from '@testing-library/react-native';
import { type RouteName, structuredScreens } from '@/ui/navigation/structuredScreens';
import { MemberPhone } from './MemberPhone';

const { orderDetails, cancelOrder, search, recipeDetails, editShipping, tabs } =
  structuredScreens.main;

let phone: MemberPhone;

beforeEach(async () => {
  phone = await MemberPhone.start();
  await phone.signIn();
});

afterEach(() => phone.close());

/** Swipes back from the left edge, and returns the screen that is then open. The innermost swipeable card moves. */
async function swipeOn(text: string) {
  let card = (await phone.element(text)).parent;
  while (card && !(card.props.onHandlerStateChange && card.props.enabled)) card = card.parent;
  const { navigationService } = await import('@/ui/navigation/navigationService');
  const openScreen = () => navigationService.getCurrentRoute()?.name as RouteName | undefined;
  const before = openScreen();
  if (card?.props.activeOffsetX) {
    const end = { state: 5, translationX: 700, translationY: 0, velocityX: 0, velocityY: 0 };
    act(() => card.props.onHandlerStateChange({ nativeEvent: end }));
    // The screen goes once its card has slid away.
    await waitFor(() => expect(openScreen()).not.toBe(before));
  }
  return openScreen();
}

test('a swipe leads back by one screen, and takes no other away with it', async () => {
  await phone.open(tabs.clientHome.motionTracker.motionSettings);
  await phone.open(tabs.profile.appsAndDevices);
  expect(await swipeOn('Apple Health')).toBe(tabs.clientHome.motionTracker.motionSettings);

  const order = { orderId: '6100012324' };
  await phone.open(orderDetails.main, order);
  expect(await swipeOn('order-number')).toBe(tabs.clientHome.motionTracker.motionSettings);
  await phone.open(orderDetails.main, order);
  await phone.open(orderDetails.cancelOrder);
  expect(await swipeOn('Cancel order request')).toBe(cancelOrder.main);

  await phone.open(search.root);
  const recipe = { id: 501, displayName: 'Zucchini Lasagna', thumbnailUrl: '' };
  await phone.open(recipeDetails.root, { recipe });
  expect(await swipeOn('Zucchini Lasagna')).toBe(recipeDetails.root);

  const address = { addressId: 'a2', phoneFormNumber: null, phoneFormCountry: null };
  const params = { addressId: 'a2', address };
  await phone.open(editShipping.root, { screen: editShipping.main, params });
  expect(await swipeOn('Edit shipping address')).toBe(editShipping.main);
});
