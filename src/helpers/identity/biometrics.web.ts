/*
 * Answers the same two calls as on phones with fixed refusals, so that callers need no platform
 * check.
 */
import type { BiometricCapability, BiometricResult } from '@/types/biometrics';

/** The application lock doesn't exist in browsers. */
export const getBiometricCapability = async (): Promise<BiometricCapability> => ({
  supported: false,
  enrolled: false,
  label: 'Biometrics',
});

export const authenticateBiometric = async (_promptMessage: string): Promise<BiometricResult> => ({
  success: false,
  error: 'unavailable',
});
