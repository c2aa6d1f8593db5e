import { getAndroidId } from 'expo-application';
import Constants from 'expo-constants';
import { updateId } from 'expo-updates';
import { Platform } from 'react-native';
import { SITE_NAME } from '@/config/platform';
import { getDeviceType } from '../look/layout';

const appVersion = Constants.expoConfig?.version ?? '';
const type = getDeviceType();

/** What every request and stream says about this device, fixed for the run. */
export const deviceHeaders: Record<string, string> = {
  'X-Device-Platform': Platform.OS,
  'X-Device-Version': String(Platform.Version),
  'X-Device-Type': type,
  ...(updateId && { 'X-Update-Id': updateId }),
};

export const versionHeader = { 'X-App-Version': appVersion };

/** What requests add where the platform lets an application name itself. */
export const applicationHeaders: Record<string, string> = {
  ...versionHeader,
  'User-Agent': `${SITE_NAME.replace(/\s+/g, '-')}/${appVersion} (${Platform.OS}; ${type})`,
};

/** The platform's own name for the device, where it gives one. */
export const readAndroidId = () => (Platform.OS === 'android' ? getAndroidId() : null);

/** Only Android keeps a session that the server can bring back. */
export const keepsDeviceSession = Platform.OS === 'android';
