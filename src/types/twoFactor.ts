/** The second factors of an account, as its owner manages them. */
export interface TwoFactorStatus {
  /** An authenticator app is set up. */
  enrolled: boolean;
  remainingRecoveryCodes?: number;
  passkeys: PasskeySummary[];
}

export interface PasskeySummary {
  credentialId: string;
  name: string;
  /** Registered, but not yet used once to show that it works. */
  pending: boolean;
}

/** What an authenticator app needs to know, as an address and as a text to type. */
export interface TotpSetup {
  otpauthUri?: string;
  secret?: string;
}
