import type { Row } from '../../kit/row';

export interface LinkedProvider {
  providerId: string;
  rawId: string;
  email?: string;
  displayName?: string;
}

export interface Passkey {
  credentialId: string;
  name: string;
  publicKey: string;
  counter: number;
  transports?: string[];
  /** Registered, but not yet confirmed by using it once. */
  pending: boolean;
}

/** Sign-in data of a user. Its id is the `uid` that the identity SDK and the live documents use. */
export interface Account extends Row {
  /** Always in lower case and unique. */
  email?: string;
  passwordHash?: string;
  providers: LinkedProvider[];
  /** Set at the first call, when the user is created. */
  _userId?: string;
  lastSignInAt: string;
  /** The last language of the application; missing for English. */
  language?: string;
  /** The encrypted secret of the authenticator app, and the time step of the last code, so that no code works twice. */
  totp?: { secret: string; lastStep: number };
  recoveryCodeHashes?: string[];
  passkeys?: Passkey[];
  /** Increased when all sign-ins are ended, which makes older tokens invalid. */
  era?: number;
  /** When `era` was last increased, in milliseconds. Older provider tokens are rejected. */
  eraBegan?: number;
  /** Hashes of the devices that have signed in, newest last. */
  devices?: string[];
}

/** Deleting this record makes all tokens of the sign-in invalid. */
export interface DeviceSignIn extends Row {
  uid: string;
  signedInAt: string;
  method: string;
  secondFactorProven: boolean;
  /** A provider that will be linked when the owner has confirmed it. */
  newLink?: LinkedProvider;
  /** The session or sign-in from which this one was created. */
  _sessionId?: string;
  _signInId?: string;
}

/** The account to which a provider was linked last. */
export interface ProviderAccountLink extends Row {
  uid: string;
}

/** The session's id is stored as a hash. */
export interface DeviceSession extends Row {
  uid: string;
  deviceId: string;
  expiresAt: string;
  secondFactorProven: boolean;
  /** The sign-in that created the session; they end together. */
  _signInId?: string;
}

/** The record's id is a hash of the code that undoes the change. */
export interface SignInMethodsBeforeChange extends Row {
  uid: string;
  email: string;
  ways: string[];
  /** The code itself, encrypted, because all e-mails within a few days contain the same one. */
  code: string;
  until: number;
}
