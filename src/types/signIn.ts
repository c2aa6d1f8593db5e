export interface AuthSession {
  sessionId: string;
  jwt: string;
  expiresAt: string;
}

export interface LoginResult {
  token: string;
  user?: string | { username?: string } | null;
  session?: AuthSession;
}

export interface MfaChallenge {
  mfaRequired?: boolean;
  mfaToken?: string;
  /** Available methods, such as "totp" and "passkey". */
  methods?: string[];
  enrollmentRequired?: boolean;
}
