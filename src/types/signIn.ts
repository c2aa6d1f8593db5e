/** What the device keeps of a sign-in, where the server issues sessions to devices. */
export interface AuthSession {
  sessionId: string;
  jwt: string;
  expiresAt: string;
}

/** A proven sign-in: the token opens the identity service. */
export interface LoginResult {
  token: string;
  user?: string | { username?: string } | null;
  session?: AuthSession;
}

/** Asks for the second factor, when the password was right or before a protected operation. */
export interface MfaChallenge {
  mfaRequired?: boolean;
  mfaToken?: string;
  /** "totp", "passkey" */
  methods?: string[];
  /** There is no second factor yet that could be asked for. */
  enrollmentRequired?: boolean;
}
