/** What the biometric lock protects: the whole application, or each chat. */
export type BiometricScope = 'app' | 'chats';
export type BiometricPrefs = Record<BiometricScope, boolean>;

export interface BiometricCapability {
  /** True if the device has a face or fingerprint sensor. */
  supported: boolean;
  /** True if the user has registered a face or fingerprint on the device. */
  enrolled: boolean;
  /** Name of the method that the user sees, such as "Fingerprint". */
  label: string;
}

export interface BiometricResult {
  success: boolean;
  error?: string;
}
