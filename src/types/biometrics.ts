export type BiometricScope = 'app' | 'chats';
export type BiometricPrefs = Record<BiometricScope, boolean>;

export interface BiometricCapability {
  supported: boolean;
  /** True if the user has registered a face or fingerprint on the device. */
  enrolled: boolean;
  label: string;
}

export interface BiometricResult {
  success: boolean;
  error?: string;
}
