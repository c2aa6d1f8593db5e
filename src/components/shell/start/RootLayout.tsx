/*
 * Starts the application. Loading this module already sets up error handling, keeps the splash
 * screen up, restores the stored state and begins the preloads, so that work runs once and before
 * the first render. RootLayout then waits for the shared promise of fonts and pictures, hides the
 * splash screen and draws the providers around AppLayout.
 */
import { getSignedInUser } from '@/config/firebase';
import '@/config/i18n';
import '@/config/outsideLinks';
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { I18nManager, Platform, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { showPlatformAlert } from '@/components/layers/showPlatformAlert';
import { LayoutProvider } from '@/components/layout/LayoutProvider';
import { ModalProvider } from '@/components/layout/ModalProvider';
import { crashWatcher } from '@/helpers/device/crashes/crashes';
import type { Crash } from '@/helpers/device/crashes/crashWatch';
import { watchUncaughtErrors } from '@/helpers/device/crashes/uncaughtErrors';
import { setSystemAlertDialog } from '@/helpers/device/systemAlert';
import { chatIdInInitialUrl, isAppOpenedAtHomePage } from '@/helpers/device/window/initialUrl';
import { persistor, store } from '@/redux/store';
import { preloadChat } from '@/services/chat/preloadChat';
import { preloadHomePage } from '@/services/feeds/homeFeeds';
import { AppLayout } from '../AppLayout';
import { AppErrorBoundary } from './AppErrorBoundary';
import { CrashScreen } from './CrashScreen';
import { loadFonts } from './fonts';
import { GestureRoot } from './GestureRoot';
import { preloadStartupPictures } from './startAssets';
import { waitForStartAssets } from './waitForStartAssets';

// Keeps the layout from left to right, even on devices set to a language written from right to
// left.
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);
watchUncaughtErrors(crashWatcher.handle);
setSystemAlertDialog(message => showPlatformAlert('', message));
// Must run before the first render, or the splash screen could vanish while RootLayout still draws
// nothing.
preventAutoHideAsync();
persistor.persist();
// Started as early as possible, because everything that belongs to the user depends on it.
void getSignedInUser().catch(() => {});
// Nothing waits for the preloads, and the empty catch keeps a failed one from becoming an
// unhandled rejection.
if (isAppOpenedAtHomePage) preloadHomePage().catch(() => {});
if (chatIdInInitialUrl) preloadChat(chatIdInInitialUrl).catch(() => {});

// Phones wait for these files, which are part of the application. Browsers show the page while the files load.
const started = waitForStartAssets({
  loadFonts,
  loadPictures: preloadStartupPictures,
  timeoutMs: Platform.OS === 'web' ? 0 : 10_000,
});

export function RootLayout() {
  const [isReady, setIsReady] = useState(false);
  const [crash, setCrash] = useState<Crash | null>(null);
  // Receives crashes that crashWatcher announces, which include ones outside rendering that
  // AppErrorBoundary can't catch.
  useEffect(() => crashWatcher.onCrash(setCrash), []);
  useEffect(() => {
    started.then(() => setIsReady(true));
  }, []);
  useEffect(() => {
    if (isReady) hideAsync();
  }, [isReady]);

  // A crash comes before the check for readiness, so it is drawn even if the fonts and pictures
  // never finish.
  if (crash) return <CrashScreen {...crash} />;
  if (!isReady) return null;
  return (
    <AppErrorBoundary>
      <GestureRoot style={styles.root}>
        <Provider store={store}>
          <PersistGate persistor={persistor}>
            <ModalProvider>
              <LayoutProvider>
                <AppLayout />
              </LayoutProvider>
            </ModalProvider>
          </PersistGate>
        </Provider>
      </GestureRoot>
    </AppErrorBoundary>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
