import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { syncStorage } from '@/core/storage/syncStorage';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { onetrust } from '@/core/telemetry/onetrust';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { installFonts } from '@/platform/fonts/fonts';
import { GestureRoot } from '@/platform/gestureRoot/GestureRoot';
import { MaintenanceMessage } from '@/ui/overlays/MaintenanceMessage';
import { MessageBanner } from '@/ui/overlays/MessageBanner';
import { Snackbar } from '@/ui/overlays/Snackbar';
import { SnackbarProvider } from '@/ui/overlays/snackbarContext';
import { styledTheme } from '@/ui/theme/styledTheme';
import { Navigation } from './navigation/Navigation';
import { createPureStore } from './store/store';

installFonts();
const store = createPureStore();

/** Answers whether the stored switches can be read. They can't before, so no screen is drawn until then. */
function useSetUp(): boolean {
  const [isStorageLoaded, setIsStorageLoaded] = useState(false);
  useEffect(() => {
    syncStorage
      .init()
      .then(() => setIsStorageLoaded(true))
      .catch(Logger.error);
    // Surveys that don't start are simply not shown.
    qualtrics.initialize().catch(() => undefined);
    Logger.configure();
    crashlytics.setupGlobalErrorHandler();
    return () => onetrust.close();
  }, []);
  return isStorageLoaded;
}

export function App() {
  if (!useSetUp()) return null;
  return (
    <GestureRoot style={styles.root}>
      <Provider store={store}>
        <ThemeProvider theme={styledTheme}>
          <SnackbarProvider>
            <Navigation />
            <Snackbar />
            <MessageBanner />
            <MaintenanceMessage />
          </SnackbarProvider>
        </ThemeProvider>
      </Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
