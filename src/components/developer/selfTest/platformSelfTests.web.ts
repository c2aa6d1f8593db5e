/*
 * Browser counterpart of the native self tests, with the same exports and mostly the same keys, so
 * callers needn't know the platform. Vibration, network state and permissions use what the browser
 * offers through navigator. Checks without a counterpart throw a fixed reason and so appear as
 * failed tests.
 */
import Constants from 'expo-constants';
import type { View } from 'react-native';
import { formatBrowserName } from '@/helpers/device/browserName';
import { assertTrue, failBecauseNotAvailableOnWeb, type SelfTestCheck } from './selfTestCheck';

/** Not all browsers support these properties. */
interface Connection {
  effectiveType?: string;
  /**
   * An estimate in megabits per second.
   */
  downlink?: number;
  saveData?: boolean;
}

export const platformSelfTests = {
  secureStore: failBecauseNotAvailableOnWeb,
  fileSystem: failBecauseNotAvailableOnWeb,
  localAuth: failBecauseNotAvailableOnWeb,
  haptics(log) {
    log('Testing Haptics...');
    // Without vibrate the call gives undefined, and a refused vibration gives false; both fail
    // with the same text. The 20 is in milliseconds.
    assertTrue(navigator.vibrate?.(20), 'not available on web');
    return 'The browser accepts vibrations';
  },
  netInfo(log) {
    log('Testing the network state...');
    // Where the browser has no connection object, the empty fallback makes the type "unknown"
    // instead of throwing.
    const {
      effectiveType = 'unknown',
      downlink,
      saveData,
    } = (navigator as { connection?: Connection }).connection ?? {};
    log(`Type: ${effectiveType}`);
    log(`Connected: ${navigator.onLine}`);
    // JSON.stringify leaves out undefined values, so a browser without these details logs "{}".
    log(`Details: ${JSON.stringify({ downlink, saveData })}`);
    return `${effectiveType}, Connected: ${navigator.onLine}`;
  },
  volume: failBecauseNotAvailableOnWeb,
  async permissions(log) {
    const names = { cam: 'camera', mic: 'microphone', notif: 'notifications' };
    const statuses = await Promise.all(
      Object.entries(names).map(async ([short, name]) => {
        // Browsers reject names they don't know. The rejection becomes the status text, so the
        // other names are still reported.
        const status = await navigator.permissions.query({ name: name as PermissionName }).then(
          ({ state }) => state,
          error => `err:${error.message}`,
        );
        return `${short}:${status}`;
      }),
    );
    log(`  ${statuses.join(' ')}`);
    return statuses.join(' ');
  },
  ageRange() {
    throw new Error('Not supported on web');
  },
  camReq: failBecauseNotAvailableOnWeb,
  localNotif: failBecauseNotAvailableOnWeb,
  pushToken: failBecauseNotAvailableOnWeb,
} satisfies Record<string, SelfTestCheck>;

/**
 * Rejects instead of throwing, so a caller that only handles the promise sees the failure just as
 * it does on native.
 */
export function capture(_view: View | null): Promise<string> {
  return Promise.reject(new Error('not available on web'));
}

export const readDeviceDetails = () => ({
  device: formatBrowserName(navigator.userAgent) || '?',
  os: 'web',
  isPhysical: 'browser',
  appVersion: Constants.expoConfig?.version ?? '?',
  build: '?',
  runtimeVersion: 'n/a',
  channel: 'n/a',
  updateId: 'embedded',
  frameworkVersion: Constants.expoConfig?.sdkVersion ?? 'n/a',
});
