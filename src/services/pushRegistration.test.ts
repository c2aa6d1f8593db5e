/*
 * Tests the push registration with a fake device and server, without loading the real notification
 * module. `device` builds both from a permission status and returns them with the registration, so
 * a test can check the calls to the server as well as the result.
 */
import { createPushRegistration } from './pushRegistration';

// Importing `pushRegistration` also creates the app's own `push` object, so its modules are
// replaced by empty ones.
jest.mock('@/helpers/net/api', () => ({ api: {} }));
jest.mock('@/helpers/identity/secureStorage', () => ({}));
jest.mock('@/config/notification', () => ({ devicePushNotifications: {} }));

const ann = { _id: 'ann' };
function device({ isAvailable = true, status = 'undetermined', canAskAgain = true, afterAsking = 'granted' }) {
  const facility = {
    isAvailable,
    getPermission: async () => ({ status, canAskAgain }),
    askPermission: jest.fn(async () => ({ status: afterAsking })),
    getToken: jest.fn(async () => 'token'),
  };
  const api = { put: jest.fn(async () => ({})), delete: jest.fn(async () => ({})) };
  const push = createPushRegistration({
    facility,
    api: api as never,
    getDeviceId: async () => 'd1',
    // No language is known here, which is why the registration below is expected to send 'en'.
    getLanguage: () => undefined,
  });
  return { push, facility, api };
}

test.each([
  [{ isAvailable: false }, 'unsupported'],
  [{ status: 'granted' }, 'granted'],
  [{ status: 'denied', canAskAgain: true }, 'askable'],
  [{ status: 'denied', canAskAgain: false }, 'blocked'],
])('for a device with %j, the push notification state is %s', async (like, state) => {
  expect(await device(like).push.getState()).toBe(state);
});

test('signing in doesn’t ask for push permission, and only registers devices that have it', async () => {
  const { push, facility, api } = device({});
  expect(await push.register(ann)).toBe('undetermined');
  expect(facility.askPermission).not.toHaveBeenCalled();
  expect(api.put).not.toHaveBeenCalled();

  expect(await push.register(ann, { prompt: true })).toBe('granted');
  // Both requests name the same device and token; only the registration adds the language.
  const known = { platform: 'android', installationId: 'd1', _id: 'ann', token: 'token' };
  expect(api.put).toHaveBeenCalledWith('auth/notificationToken', { ...known, languageCode: 'en' });
  await push.unregister(ann);
  expect(api.delete).toHaveBeenCalledWith('auth/notificationToken', { data: known });
});

test('registering and unregistering for push succeed without a token or a server response', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { push, facility, api } = device({ status: 'granted' });
  facility.getToken.mockRejectedValue(new Error('Project ID not found'));
  api.delete.mockRejectedValue(new Error('offline'));
  expect(await push.register(ann)).toBe('granted');
  expect(api.put).not.toHaveBeenCalled();
  await push.unregister(ann);
  // One error comes from `getToken` during registration, the other from the failed delete request.
  // Neither makes its method reject.
  expect(log).toHaveBeenCalledTimes(2);
  log.mockRestore();
});
