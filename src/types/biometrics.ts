/** What the biometric lock protects: the whole application, or each chat. */
export type BiometricScope = 'app' | 'chats';
export type BiometricPrefs = Record<BiometricScope, boolean>;

export interface BiometricCapability {
  /** The device has a face or fingerprint sensor. */
  supported: boolean;
  /** The user has set up a face or fingerprint. */
  enrolled: boolean;
  /** Name of the method that the user sees, such as "Fingerprint". */
  label: string;
}

export interface BiometricResult {
  success: boolean;
  error?: string;
}
