/*
 * Checks for device features in the native application: storage, files, biometrics, vibration,
 * volume, permissions and notifications. Each check calls the library itself, writes its progress
 * through log, and either returns a summary or throws. The notification checks share one
 * permission request, which has to succeed before they go on. The view capture and the device
 * details stand apart from the map, because they don't fit the SelfTestCheck signature.
 */
import * as Application from 'expo-application';
import { getRecordingPermissionsAsync } from 'expo-audio';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { File, Paths } from 'expo-file-system';
import * as Haptics from 'expo-haptics';
import * as ImagePicker from 'expo-image-picker';
import * as LocalAuth from 'expo-local-authentication';
import * as Notifications from 'expo-notifications';
import * as SecureStore from 'expo-secure-store';
import * as Updates from 'expo-updates';
import { Platform, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { VolumeManager } from 'react-native-volume-manager';
import { devicePushNotifications } from '@/config/notification';
import { assertTrue, failBecauseNotInApplication, type SelfTestCheck } from './selfTestCheck';

export const platformSelfTests = {
  // Writes, reads and deletes one fixed key, so a value already stored under test_key is lost.
  async secureStore(log) {
    log('Testing SecureStore...');
    await SecureStore.setItemAsync('test_key', 'test_value');
    log('Stored: test_key = test_value');
    const read = await SecureStore.getItemAsync('test_key');
    log(`Retrieved: ${read}`);
    await SecureStore.deleteItemAsync('test_key');
    log('Deleted test_key');
    // The first read happened before the deletion and the second happens here, so this single
    // check covers both the round trip and the removal. It comes last so that the key is gone even
    // when the values differ.
    assertTrue(read === 'test_value' && !(await SecureStore.getItemAsync('test_key')), 'Value mismatch');
    return 'Store/Retrieve/Delete works!';
  },
  async fileSystem(log) {
    log('Testing FileSystem...');
    for (const [name, folder] of [
      ['Cache', Paths.cache],
      ['Document', Paths.document],
    ] as const) {
      log(`${name} dir: ${folder.uri}`);
      log(`${name} dir exists: ${folder.exists}`);
    }
    // A folder that can't be listed is only logged. The round trip with the file below decides
    // whether the test passes.
    try {
      log(`Cache dir has ${Paths.cache.list().length} items`);
    } catch (error) {
      log(`List error: ${(error as Error).message}`);
    }
    const file = new File(Paths.cache, 'example.txt');
    log(`File path: ${file.uri}`);
    // Without overwrite, a file left by an interrupted run would make create throw.
    file.create({ overwrite: true });
    log('File created');
    file.write('Hello, world!');
    log('Wrote: Hello, world!');
    const text = await file.text();
    log(`Read: ${text}`);
    // The file is deleted before the comparison, so a wrong text doesn't leave it in the cache.
    file.delete();
    log('Deleted file');
    assertTrue(text === 'Hello, world!', `Failed: ${text}`);
    return `Works! Read: ${text}`;
  },
  // Only asks what the device offers and opens no prompt. It passes without hardware or enrolment
  // too; the answers are the result.
  async localAuth(log) {
    log('Testing LocalAuthentication...');
    const hasHardware = await LocalAuth.hasHardwareAsync();
    log(`Has biometric hardware: ${hasHardware}`);
    const isEnrolled = await LocalAuth.isEnrolledAsync();
    log(`Is enrolled: ${isEnrolled}`);
    log(`Supported types: ${JSON.stringify(await LocalAuth.supportedAuthenticationTypesAsync())}`);
    return `Hardware: ${hasHardware}, Enrolled: ${isEnrolled}`;
  },
  async haptics(log) {
    log('Testing Haptics...');
    await Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium);
    log('Medium impact triggered');
    await Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success);
    log('Success notification triggered');
    return 'Vibration works!';
  },
  netInfo: failBecauseNotInApplication,
  async volume() {
    const { volume } = await VolumeManager.getVolume();
    assertTrue(typeof volume === 'number', `unexpected shape: ${JSON.stringify(volume)}`);
    // The library gives a fraction from 0 to 1, so 0.456 is shown as 46%.
    return `system volume: ${Math.round(volume * 100)}%`;
  },
  // Reads the current statuses without asking for anything, so no dialog appears and a denied
  // permission is a result, not a failure.
  async permissions(log) {
    const reads = {
      cam: ImagePicker.getCameraPermissionsAsync,
      mic: getRecordingPermissionsAsync,
      photos: ImagePicker.getMediaLibraryPermissionsAsync,
      notif: Notifications.getPermissionsAsync,
    };
    // The reads run together, but Promise.all keeps the order of the entries, so the line always
    // starts with cam and ends with notif.
    const statuses = await Promise.all(
      Object.entries(reads).map(async ([name, read]) => {
        // A rejected read becomes text such as "mic:err:…". Otherwise one failing permission would
        // reject Promise.all and hide the other three.
        const status = await read().then(
          answer => answer.status,
          error => `err:${error.message}`,
        );
        return `${name}:${status}`;
      }),
    );
    log(`  ${statuses.join(' ')}`);
    return statuses.join(' ');
  },
  ageRange: failBecauseNotInApplication,
  // Unlike the permissions check, this one may open the system dialog, and it fails unless access
  // is granted.
  async camReq() {
    const { granted, status } = await ImagePicker.requestCameraPermissionsAsync();
    assertTrue(granted, `camera: ${status}`);
    return `camera: ${status}`;
  },
  async localNotif() {
    await askToNotify();
    const content = { title: 'VELMORA test', body: 'Local notification fired 🎉' };
    // A null trigger delivers the notification immediately instead of at a later time.
    await Notifications.scheduleNotificationAsync({ content, trigger: null });
    return 'scheduled (should appear now)';
  },
  async pushToken() {
    await askToNotify();
    const token = await devicePushNotifications.getToken();
    assertTrue(token, 'no token');
    // Shows just the first 28 characters, enough to see that a token arrived without putting the
    // whole of it in the report.
    return `${token.slice(0, 28)}…`;
  },
} satisfies Record<string, SelfTestCheck>;

/**
 * Must be awaited before a check schedules a notification or asks for a token: it throws on
 * refusal, which ends that check with the status as its message.
 */
async function askToNotify() {
  const { granted, status } = await Notifications.requestPermissionsAsync();
  assertTrue(granted || status === 'granted', `permission ${status}`);
}

/**
 * Needs a view that is mounted at this moment. Null fails with a hint for the tester instead of an
 * error from the capture library.
 */
export async function capture(view: View | null) {
  assertTrue(view, 'no view mounted — open Native Views first');
  const address = await captureRef(view, { format: 'png', quality: 0.8, result: 'tmpfile' });
  assertTrue(address, 'no uri');
  return `captured → ${address.split('/').at(-1)}`;
}

/**
 * Read anew at each call. Each value has a fallback, so the details can be shown even when a
 * library has no answer.
 */
export const readDeviceDetails = () => ({
  device: `${Device.brand ?? '?'} ${Device.modelName ?? '?'}`,
  os: `${Device.osName ?? Platform.OS} ${Device.osVersion ?? ''}`.trim(),
  isPhysical: Device.isDevice ? 'physical' : 'simulator/emulator',
  appVersion: Application.nativeApplicationVersion ?? '?',
  build: Application.nativeBuildVersion ?? '?',
  runtimeVersion: Updates.runtimeVersion ?? 'n/a',
  channel: Updates.channel ?? 'n/a',
  updateId: Updates.updateId ?? 'embedded',
  frameworkVersion: Constants.expoConfig?.sdkVersion ?? 'n/a',
});
