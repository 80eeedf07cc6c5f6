import { Dimensions, StyleSheet } from 'react-native';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { MemberPhone } from './MemberPhone';

/** The width of a close or back button on one side, and the same space on the other. */
const BESIDE_TITLE = 2 * (32 + 16);

let phone: MemberPhone;

afterEach(() => phone.close());

test('a title may be as wide as the buttons beside it allow', async () => {
  phone = await MemberPhone.start();
  await phone.signIn();
  await phone.open(structuredScreens.main.tabs.clientHome.weightLogSettings, { edit: true });

  let title = (await phone.element('Weight tracker settings')).parent;
  while (title && !StyleSheet.flatten(title.props.style)?.maxWidth) title = title.parent;
  const { width } = Dimensions.get('window');
  expect(title).toHaveStyle({ maxWidth: width - BESIDE_TITLE });
});
