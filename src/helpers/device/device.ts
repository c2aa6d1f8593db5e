import { getAndroidId } from 'expo-application';
import Constants from 'expo-constants';
import { updateId } from 'expo-updates';
import { Platform } from 'react-native';
import { SITE_NAME } from '@/config/platform';
import { getDeviceType } from '../look/layout';

const appVersion = Constants.expoConfig?.version ?? '';
const type = getDeviceType();

export const deviceHeaders: Record<string, string> = {
  'X-Device-Platform': Platform.OS,
  'X-Device-Version': String(Platform.Version),
  'X-Device-Type': type,
  ...(updateId && { 'X-Update-Id': updateId }),
};

export const versionHeader = { 'X-App-Version': appVersion };

/** Extra headers for platforms where an application can set its user agent. */
export const applicationHeaders: Record<string, string> = {
  ...versionHeader,
  'User-Agent': `${SITE_NAME.replace(/\s+/g, '-')}/${appVersion} (${Platform.OS}; ${type})`,
};

export const readAndroidId = () => (Platform.OS === 'android' ? getAndroidId() : null);

/** The server can restore a session only on Android. */
export const canRestoreDeviceSession = Platform.OS === 'android';
