import { format } from 'node:util';
import {
  configure,
  render,
  screen,
  userEvent,
  waitFor,
  within,
} from '@testing-library/react-native';
import type { RouteName } from '@/ui/navigation/structuredScreens';
import { PASSWORD } from '../backend/members';
import { startBackend } from '../backend/server';
import { accessibilityFaults } from './accessibilityFaults';
import { paintFaults } from './paintFaults';
import { type Drawn, phoneViews } from './phoneViews';

const TEXT = /\S/;

/** The app ignores a second tap within this time. */
const TAP_GUARD_MS = 600;

// Long enough for a busy computer. Only a wait that fails takes this long.
configure({ asyncUtilTimeout: 30_000 });

const harmlessNotices = [
  // The outside services have no accounts here.
  'is left out of this build',
  // Expo's mocks report that the app runs in Expo Go.
  'cannot be used in Expo Go',
  // React Navigation's stack still uses it.
  'InteractionManager has been deprecated',
  // Today is the name of a screen, and of the first tab on it.
  'Found screens with the same name nested inside one another',
];

/** Runs the app with React Native's own JavaScript, as Android or an iPhone does, and uses it as a member would. */
export class MemberPhone {
  /** Faults that make no step fail: errors, warnings, styles that phones ignore, what can't be heard or read. */
  readonly faults = new Set<string>();
  private tapGuard = Promise.resolve();

  static async start() {
    const { port, close } = await startBackend({ port: 0 });
    const phone = new MemberPhone(close);
    // The app reads its settings on import, so import nothing of it before this.
    process.env.BACKEND_ROOT = `http://127.0.0.1:${port}`;
    await import('../app.config');
    const { App } = await import('@/app/shell/App');
    // Preload what a sign-in imports: a busy computer compiles it for longer than the app waits for a response.
    await import('@/app/session/signIn/userData');
    await import('@/app/shell/store/signedInFeatures');
    await import('@/app/shell/navigation/MainStackNavigator');
    // Let React render by itself, as on a phone, and not only when a test calls `act`.
    globalThis.IS_REACT_ACT_ENVIRONMENT = false;
    render(<App />, { unstable_validateStringsRenderedWithinText: true });
    return phone;
  }

  private constructor(readonly close: () => Promise<void>) {
    for (const level of ['warn', 'error'] as const) {
      jest.spyOn(console, level).mockImplementation((...values) => {
        const notice = format(...values);
        if (!harmlessNotices.some((text) => notice.includes(text))) this.faults.add(notice);
      });
    }
  }

  /** Waits for the first element of the open screen with this accessibility label, test ID or text. */
  element(name: string) {
    return waitFor(() => find(name));
  }

  /** Presses the element as soon as it is enabled. */
  async press(name: string) {
    this.checkDrawn();
    await this.tapGuard;
    const button = await waitFor(() => {
      const found = find(name);
      expect(found).toBeEnabled();
      return found;
    });
    await userEvent.press(button);
    this.tapGuard = new Promise((resolve) => setTimeout(resolve, TAP_GUARD_MS));
  }

  async fill(name: string, text: string) {
    await userEvent.type(await this.element(name), text);
  }

  /** Opens a screen by its route, and waits until there is something to read on it. */
  async open(route: RouteName, parameters?: unknown) {
    this.checkDrawn();
    const { navigationService } = await import('@/ui/navigation/navigationService');
    navigationService.open(route, parameters);
    await waitFor(() => {
      const isEmpty = within(findScreen(route)).queryAllByText(TEXT).length === 0;
      if (isEmpty) throw new Error(`The screen "${route}" shows nothing.`);
    });
  }

  async signIn() {
    await this.fill('login-email-input', 'ana@example.com');
    await this.fill('login-password-input', PASSWORD);
    await this.press('login-sign-in-button');
    await this.element('Welcome Ana');
  }

  async signOut() {
    await this.press('profile-logout');
    await this.element('login-email-input');
  }

  private checkDrawn() {
    for (const element of phoneViews()) {
      const faults = [...accessibilityFaults(element), ...paintFaults(element)];
      for (const fault of faults) this.faults.add(fault);
      if ((element.type as string) === 'TextInput' && isInGreedyList(element)) {
        const { accessibilityLabel } = element.props;
        this.faults.add(`A tap beside "${accessibilityLabel}" only closes the keyboard.`);
      }
    }
  }
}

/**
 * True if the element is in a list that takes the first tap only to close the keyboard. A list does so even with taps
 * in a sheet that was opened from it.
 */
function isInGreedyList({ parent }: Drawn): boolean {
  if (!parent) return false;
  const isList = (parent.type as string) === 'RCTScrollView';
  return (isList && !parent.props.keyboardShouldPersistTaps) || isInGreedyList(parent);
}

function find(name: string) {
  const [element] = [
    ...screen.queryAllByLabelText(name),
    ...screen.queryAllByTestId(name),
    ...screen.queryAllByText(name),
  ];
  if (element) return element;
  const texts = screen.queryAllByText(TEXT).map(({ children }) => children.join(''));
  throw new Error(`There is no "${name}" on this screen: ${texts.join(' | ')}`);
}

/** Returns the screen without its header, which is rendered separately. */
function findScreen(route: string) {
  const drawn = screen.UNSAFE_root.findAll(
    ({ props }) => props.route?.name === route && props.navigation && !props.options,
  );
  const innermost = drawn.at(-1);
  if (!innermost) throw new Error(`The screen "${route}" is not open.`);
  return innermost;
}
