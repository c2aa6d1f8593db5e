/*
 * Checks passkey calls with and without the native module, and how a user agent becomes a readable
 * name. The library itself is mocked, so `NativeModules` alone decides whether passkeys count as
 * built in.
 */
import { NativeModules } from 'react-native';
import { Passkey } from 'react-native-passkey';
import { formatBrowserName } from '../device/browserName';
import { passkeysSupported, startPasskeyAuthentication, startPasskeyRegistration } from './passkey';

jest.mock('react-native-passkey', () => ({
  Passkey: { isSupported: () => true, get: jest.fn(), create: jest.fn() },
}));

afterEach(() => {
  // The test for a build without the module relies on it being absent.
  delete NativeModules.Passkey;
});

it('completes passkey credentials with the fields that the device omits', async () => {
  // Only the presence of `create` matters here; the calls go to the mocked library.
  NativeModules.Passkey = { create: () => {} };
  expect(passkeysSupported()).toBe(true);
  jest.mocked(Passkey.get).mockResolvedValue({ id: 'a', response: {} } as never);
  expect(await startPasskeyAuthentication({})).toEqual({
    id: 'a',
    rawId: 'a',
    type: 'public-key',
    response: {},
    clientExtensionResults: {},
  });
  // Nothing is missing here, so nothing may be replaced: `rawId` stays 'b' although `id` is 'a'.
  const whole = { id: 'a', rawId: 'b', type: 'other', clientExtensionResults: { credProps: {} } };
  jest.mocked(Passkey.create).mockResolvedValue(whole as never);
  expect(await startPasskeyRegistration({})).toEqual(whole);
});

it('reports passkeys as unsupported in a build without the native module', async () => {
  expect(passkeysSupported()).toBe(false);
  await expect(startPasskeyRegistration({})).rejects.toThrow('no passkeys');
});

/**
 * This shared part names both Chrome and Safari, so matching on Safari first would give the wrong
 * browser.
 */
const chrome = 'AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0 Safari/537.36';
it.each([
  [`Mozilla/5.0 (Windows NT 10.0; Win64; x64) ${chrome} Edg/140.0.0.0`, 'Edge on Windows'],
  [`Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) ${chrome}`, 'Chrome on macOS'],
  [`Mozilla/5.0 (Linux; Android 16; Pixel 9) ${chrome}`, 'Chrome on Android'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 19_0 like Mac OS X) Version/19.0 Mobile/15E148 Safari/604.1', 'Safari on iOS'],
  ['Something (X11; Linux x86_64)', 'Linux'],
  ['', ''],
])('formats the user agent %s as %s', (userAgent, name) => {
  expect(formatBrowserName(userAgent)).toBe(name);
});
