/*
 * Runs the release check against a mocked build number of 41 and a replaced global `fetch`, so the
 * manifest, the response status and the dismissed version in AsyncStorage decide each case.
 * `publish` sets the next answer, and `offered` reduces the result to 'required', 'optional' or
 * null.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { checkApkRelease, dismissApkRelease, formatApkSize } from './apkRelease';

jest.mock('expo-application', () => ({ nativeBuildVersion: '41' }));

const url = 'https://media.example/app.apk';
const publish = (android: unknown, status = 200) => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ android }), { status })) as typeof fetch;
};
const offered = async () => {
  const update = await checkApkRelease();
  return update && (update.required ? 'required' : 'optional');
};

// A dismissal stored by one test would hide an optional version 42 in another.
beforeEach(() => AsyncStorage.clear());

test.each<[string, unknown, string | null]>([
  ['a newer version', { versionCode: 42, url }, 'optional'],
  ['a newer version with its number as text', { versionCode: '42', url }, 'optional'],
  ['the installed version', { versionCode: 41, url }, null],
  ['a minimum version above the installed one', { versionCode: 42, minVersionCode: 42, url }, 'required'],
  ['version 0', { versionCode: 0, url }, null],
  ['a newer version without a download URL', { versionCode: 42 }, null],
  ['a version that is not a number', { versionCode: 'next', url }, null],
  ['no Android release', undefined, null],
])('update offered when the release manifest lists %s', async (_, release, expected) => {
  publish(release);
  expect(await offered()).toBe(expected);
});

test('no update is offered if the release manifest can’t be found', async () => {
  publish({ versionCode: 42, url }, 404);
  expect(await offered()).toBeNull();
});

test('a dismissed update is offered again only if it becomes required or a newer one follows', async () => {
  await dismissApkRelease({ versionCode: 42, url });
  publish({ versionCode: 42, url });
  expect(await offered()).toBeNull();
  // Version 42 was dismissed, but the installed 41 is now below the minimum of 42, so the
  // dismissal no longer counts.
  publish({ versionCode: 42, minVersionCode: 42, url });
  expect(await offered()).toBe('required');
  publish({ versionCode: 43, url });
  expect(await offered()).toBe('optional');
});

test('the download size is shown in whole megabytes, if it is known', () => {
  // 300,000 bytes are about 0.29 MB, which rounds to 0 but is still a known size.
  expect([50 * 1048576, 300_000, 0, -1, undefined].map(formatApkSize)).toEqual(['50 MB', '0 MB', null, null, null]);
});
