/** What the device asks for before it shows: the whole application, or each chat. */
export type BiometricScope = 'app' | 'chats';
export type BiometricPrefs = Record<BiometricScope, boolean>;

export interface BiometricCapability {
  /** The device has the hardware. */
  supported: boolean;
  /** Somebody has taught it their face or finger. */
  enrolled: boolean;
  /** The method, as people know it. */
  label: string;
}

export interface BiometricResult {
  success: boolean;
  error?: string;
}
