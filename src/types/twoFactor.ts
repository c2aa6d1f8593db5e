export interface TwoFactorStatus {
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

export interface TotpSetup {
  otpauthUri?: string;
  secret?: string;
}
