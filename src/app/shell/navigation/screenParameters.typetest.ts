import { navigationService } from '@/ui/navigation/navigationService';
import type { ScreenParameters, ScreenProps } from '@/ui/navigation/ScreenParameters';
import type { RouteName } from '@/ui/navigation/structuredScreens';
import type { useNavigation } from '@/ui/navigation/useNavigation';
import { route } from './route';

// The compiler runs these checks: if an expected error doesn't occur, that is an error itself.

/** Parameters for the checks below, under a name that no screen uses. */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Mind Tracker Main': { question: string; onResult: (choice: string) => void };
  }
}

export const declaredName = (name: keyof ScreenParameters): RouteName => name;

/** A stack throws when a screen opens over one whose parameters aren't an object. */
export const declaredParameters = (
  params: ScreenParameters[keyof ScreenParameters],
): object | undefined => params;

export function calls({ navigate }: ReturnType<typeof useNavigation>, either: 'Units' | 'WebView') {
  navigate('Weight Tracker Settings', { edit: true });
  navigate('Units');
  // @ts-expect-error: its parameters are required
  navigate('Weight Tracker Settings');
  // @ts-expect-error: its parameters are required outside of screens too
  navigationService.navigate('Weight Tracker Settings');
  // @ts-expect-error: one of the two requires them
  navigate(either);
  // @ts-expect-error: a parameter of another screen
  navigate('Units', { edit: true });
  // @ts-expect-error: this screen declares no parameters
  navigate('Whats New', { edit: true });
  // @ts-expect-error: no such screen
  navigate('Nowhere');
}

export function results({ navigateWithScreenResult: ask }: typeof navigationService) {
  ask('Mind Tracker Main', { question: 'Tea?' }) satisfies Promise<string>;
  // @ts-expect-error: the question is missing
  ask('Mind Tracker Main', {});
  // @ts-expect-error: this screen never returns a result
  ask('Units', {});
}

export function rows(Screen: (props: ScreenProps<'WebView'>) => null) {
  const load = async () => ({ Screen });
  const options = (screen: ScreenProps<'WebView'>) => ({ title: screen.route.params.title });
  route('WebView', load, 'Screen', { options });
  // @ts-expect-error: the component takes another screen's parameters
  route('Journal Sort', load, 'Screen');
  // @ts-expect-error: the component needs parameters that this screen doesn't declare
  route('Whats New', load, 'Screen');
  // @ts-expect-error: the options take another screen's parameters
  route('Units', async () => ({ Screen: () => null }), 'Screen', { options });
}
