/*
 * Checks the device ID and the session across simulated restarts, with a working and a failing
 * secure store. `mockVault` plays the secure store and outlives a restart, while
 * `restartApplication` loads the modules afresh, so that values they held in memory are gone.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * Jest moves `jest.mock` above the imports and lets its factories use outer variables only if
 * their names start with `mock`.
 */
const mockVault = new Map<string, string>();
let mockVaultWorks = true;
const mockGuard = () => {
  if (!mockVaultWorks) throw new Error('no key store');
};
jest.mock('expo-secure-store', () => ({
  setItemAsync: async (key: string, value: string) => {
    // Failing writes are enough, because the store is probed with a write.
    mockGuard();
    mockVault.set(key, value);
  },
  getItemAsync: async (key: string) => mockVault.get(key) ?? null,
  deleteItemAsync: async (key: string) => void mockVault.delete(key),
}));
jest.mock('../device/device', () => ({ readAndroidId: () => null }));

function restartApplication(endOnServer: (sessionId: string) => Promise<unknown> = async () => {}) {
  let run!: typeof import('./deviceId') & ReturnType<typeof import('./deviceSession').createDeviceSession>;
  // Isolated loading also forgets the probe's result, so the store is probed again.
  jest.isolateModules(() => {
    run = { ...require('./deviceId'), ...require('./deviceSession').createDeviceSession(endOnServer) };
  });
  return run;
}

const tomorrow = new Date(Date.now() + 86_400_000).toISOString();

beforeEach(async () => {
  mockVault.clear();
  mockVaultWorks = true;
  await AsyncStorage.clear();
});

it('returns the same device ID for concurrent calls and after a restart', async () => {
  const { getDeviceId } = restartApplication();
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect([second, await restartApplication().getDeviceId()]).toEqual([first, first]);
});

it('keeps the session only in memory when the secure store is unavailable', async () => {
  mockVaultWorks = false;
  const run = restartApplication();
  const id = await run.getDeviceId();
  await run.saveSession('session', 'token', tomorrow);
  expect(await run.getSession()).toEqual({ sessionId: 'session', jwt: 'token', expiresAt: tomorrow });
  // Only the device ID may reach unencrypted storage.
  expect(await AsyncStorage.getAllKeys()).toEqual(['secure_device_id']);
  expect(await AsyncStorage.getItem('secure_device_id')).toBe(btoa(id));
  // After a restart the session is gone, but the device ID is read back.
  expect([await restartApplication().getSession(), await restartApplication().getDeviceId()]).toEqual([null, id]);
});

it('ends an expired session on the server and on the device, even when the server cannot be reached', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const ended: string[] = [];
  const run = restartApplication(async id => {
    ended.push(id);
    throw new Error('offline');
  });
  // Expired by one second, so `getSession` itself must clear it, although the server call fails.
  await run.saveSession('session', 'token', new Date(Date.now() - 1000));
  expect([await run.getSession(), ended, mockVault.size]).toEqual([null, ['session'], 0]);
  warn.mockRestore();
});

it('keeps a new session that is saved while the old one is being cleared', async () => {
  // The new session is saved during the server call, so the stored ID is no longer 'old' when
  // clearing goes on.
  const run = restartApplication(() => run.saveSession('new', 'token', tomorrow));
  await run.saveSession('old', 'token', tomorrow);
  await run.clearSession();
  expect(await run.getSession()).toMatchObject({ sessionId: 'new' });
});
