/** Session data that the device stores, if the server creates sessions for devices. */
export interface AuthSession {
  sessionId: string;
  jwt: string;
  expiresAt: string;
}

/** Successful sign-in. The token is used to sign in to the identity service. */
export interface LoginResult {
  token: string;
  user?: string | { username?: string } | null;
  session?: AuthSession;
}

/** Request for the second factor, after the password or before a protected action. */
export interface MfaChallenge {
  mfaRequired?: boolean;
  mfaToken?: string;
  /** Available methods, such as "totp" and "passkey". */
  methods?: string[];
  /** True if the user must set up a second factor first. */
  enrollmentRequired?: boolean;
}
