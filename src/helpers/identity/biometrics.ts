/*
 * Asks the device which biometrics it has and shows the system prompt, turning a thrown error into
 * an ordinary negative result so that callers need no catch.
 */
import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { BiometricCapability, BiometricResult } from '@/types/biometrics';

const LABELS =
  Platform.OS === 'ios'
    ? { face: 'Face ID', fingerprint: 'Touch ID', other: 'Touch ID' }
    : { face: 'Face unlock', fingerprint: 'Fingerprint', other: 'Biometrics' };

export async function getBiometricCapability(): Promise<BiometricCapability> {
  try {
    const [supported, enrolled, kinds] = await Promise.all([
      hasHardwareAsync(),
      isEnrolledAsync(),
      supportedAuthenticationTypesAsync(),
    ]);
    const has = (kind: AuthenticationType) => kinds.includes(kind);
    // Face wins when a device reports both kinds. An empty list ends at `other`, which on iOS
    // still reads Touch ID.
    const method = has(AuthenticationType.FACIAL_RECOGNITION)
      ? 'face'
      : has(AuthenticationType.FINGERPRINT)
        ? 'fingerprint'
        : 'other';
    return { supported, enrolled, label: LABELS[method] };
  } catch {
    return { supported: false, enrolled: false, label: 'Biometrics' };
  }
}

/** The device PIN is accepted too. */
export async function authenticateBiometric(promptMessage: string): Promise<BiometricResult> {
  try {
    return await authenticateAsync({ promptMessage, cancelLabel: 'Cancel', disableDeviceFallback: false });
  } catch (error) {
    // A missing or empty message becomes 'error', so a caught failure is never reported with an
    // empty text.
    return { success: false, error: (error as Error | undefined)?.message || 'error' };
  }
}
