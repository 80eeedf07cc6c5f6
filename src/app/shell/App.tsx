import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { Navigation } from '@/app/shell/navigation/Navigation';
import { hideSplashScreen } from '@/app/shell/startUp/hideSplashScreen';
import { createPureStore } from '@/app/shell/store/store';
import { syncStorage } from '@/core/storage/syncStorage';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { onetrust } from '@/core/telemetry/onetrust';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { appWindow } from '@/platform/appWindow/appWindow';
import { installBrowserPage } from '@/platform/browserPage/browserPage';
import { GestureRoot } from '@/platform/gestureRoot/GestureRoot';
import { followOtherTabs } from '@/platform/otherTabs/otherTabs';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { StatusBarRoot } from '@/platform/statusBar/statusBar';
import { followTimeZone } from '@/platform/timeZone/followTimeZone';
import { ErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { MaintenanceMessage } from '@/ui/overlays/MaintenanceMessage';
import { MessageBanner } from '@/ui/overlays/MessageBanner';
import { Snackbar } from '@/ui/overlays/Snackbar';
import { SnackbarProvider } from '@/ui/overlays/snackbarContext';
import { setStatusBar } from '@/ui/screen/useBaseViewSetup';
import { VisibleArea } from '@/ui/screen/VisibleArea';
import { colors } from '@/ui/theme/colors';
import { styledTheme } from '@/ui/theme/styledTheme';
import { afterPaint, FRAMES_UNTIL_TRANSITION } from '@/ui/touch/afterPaint';

splashScreen.keep();
installBrowserPage((work) => afterPaint(work, FRAMES_UNTIL_TRANSITION));
followTimeZone();
// All browser tabs share one session. If this tab didn't follow the others, it could renew its tokens and so undo a
// sign-out in another tab.
followOtherTabs(tokenUtils.STORAGE_KEY, tokenUtils.takeOver);
const store = createPureStore();

/** True once the stored switches and the window's sizes can be read. Nothing is rendered until then. */
function useSetUp(): boolean {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (appWindow.reloadsApp()) return;
    Promise.all([syncStorage.init(), appWindow.whenMeasured()]).then(() => {
      // Android starts with white status bar icons, which would be invisible on the white login screen.
      setStatusBar();
      setIsReady(true);
    });
    // Surveys that don't start are simply not shown.
    qualtrics.initialize().catch(() => undefined);
    Logger.configure();
    crashlytics.setupGlobalErrorHandler();
    return () => onetrust.close();
  }, []);
  return isReady;
}

export function App() {
  if (!useSetUp()) return null;
  return (
    <GestureRoot style={styles.root}>
      <StatusBarRoot>
        <Provider store={store}>
          <ThemeProvider theme={styledTheme}>
            {/* If rendering fails before the start-up saga has begun, nothing else hides the splash screen. */}
            <ErrorBoundary onFailure={hideSplashScreen}>
              <SnackbarProvider>
                <VisibleArea backgroundColor={colors.white}>
                  <Navigation />
                  <Snackbar />
                  <MessageBanner />
                </VisibleArea>
                <MaintenanceMessage />
              </SnackbarProvider>
            </ErrorBoundary>
          </ThemeProvider>
        </Provider>
      </StatusBarRoot>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
