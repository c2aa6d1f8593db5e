import type { BiometricCapability, BiometricResult } from '@/types/biometrics';

/** A browser has no lock of its own to ask: nothing ever locks here. */
export const getBiometricCapability = async (): Promise<BiometricCapability> => ({
  supported: false,
  enrolled: false,
  label: 'Biometrics',
});

export const authenticateBiometric = async (_promptMessage: string): Promise<BiometricResult> => ({
  success: false,
  error: 'unavailable',
});
