/*
 * Tests the overlay together with the real biometricLock service, while the device's
 * authentication is mocked and app state changes are simulated. The single test is one long
 * sequence: each step starts from the lock state and the prompt count left by the one before, so
 * steps cannot be reordered freely.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { authenticateAsync, isEnrolledAsync } from 'expo-local-authentication';
import { AppState, type AppStateStatus } from 'react-native';
import '@/config/i18n';
import { isUnlocked, setBiometricLock } from '@/services/biometricLock';
import { BiometricLockOverlay } from './BiometricLockOverlay';

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: async () => true,
  isEnrolledAsync: jest.fn(async () => true),
  // Matches FINGERPRINT in the mocked enum above, which is why the button is later found as
  // 'Unlock with Fingerprint'.
  supportedAuthenticationTypesAsync: async () => [1],
  authenticateAsync: jest.fn(),
}));

const prompt = jest.mocked(authenticateAsync);
/**
 * Passes the states in the given order to every listener registered so far, all within one act.
 */
const appIs = (...states: AppStateStatus[]) =>
  act(async () => {
    for (const state of states) {
      for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
    }
  });
/**
 * Looks for the English text, so it depends on the i18n setup imported above.
 */
const isLocked = () => screen.queryByText('Locked') !== null;

it('locks when the app returns, prompts once for each lock, and unlocks app and chats together', async () => {
  prompt.mockResolvedValue({ success: false, error: 'user_cancel' });
  // Stored before rendering, so the preference is already there when the app becomes active.
  await AsyncStorage.setItem('biometric_lock_prefs_v1', '{"app":true}');
  render(<BiometricLockOverlay />);
  await appIs('active');
  expect([isLocked(), prompt.mock.calls.length]).toEqual([true, 1]);
  // The first prompt was cancelled and the app is still locked. Returning does not change
  // `locked`, so no second prompt may follow.
  await appIs('background', 'active');
  expect(prompt).toHaveBeenCalledTimes(1);

  prompt.mockResolvedValue({ success: true });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Unlock with Fingerprint' })));
  expect([isLocked(), isUnlocked('chats')]).toEqual([false, true]);
  await appIs('active');
  expect(isLocked()).toBe(false);

  prompt.mockResolvedValue({ success: false, error: 'user_cancel' });
  await appIs('background', 'active');
  // The three prompts are the cancelled one, the one from the button and the one for this new
  // lock.
  expect([isLocked(), isUnlocked('chats'), prompt.mock.calls.length]).toEqual([true, false, 3]);

  // The device no longer has any fingerprints. The lock must open, because the user could never unlock it.
  jest.mocked(isEnrolledAsync).mockResolvedValueOnce(false);
  await appIs('active');
  expect(isLocked()).toBe(false);
  // The override above holds for a single call, so fingerprints count as enrolled again. Neither
  // another 'active' nor switching on the chat lock may bring the overlay back.
  await appIs('active');
  await act(() => setBiometricLock({ chats: true }));
  expect(isLocked()).toBe(false);
});
