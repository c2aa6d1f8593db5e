/** The second factors of the current user's account. */
export interface TwoFactorStatus {
  /** True if an authenticator app is set up. */
  enrolled: boolean;
  remainingRecoveryCodes?: number;
  passkeys: PasskeySummary[];
}

export interface PasskeySummary {
  credentialId: string;
  name: string;
  /** True if the authenticator app was added, but not confirmed with a first code yet. */
  pending: boolean;
}

/** Secret for the authenticator app, as a URL for the QR code and as text. */
export interface TotpSetup {
  otpauthUri?: string;
  secret?: string;
}
