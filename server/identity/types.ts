import type { Row } from '../../kit/row';

/** A sign-in at Google, Apple or Facebook that opens the account. */
export interface LinkedProvider {
  providerId: string;
  /** The person's id at that provider. */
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
  /** Registered, but not yet used once to show that it works. */
  pending: boolean;
}

/** Who may sign in and how. Its id is the `uid` that the identity service and the documents know. */
export interface Account extends Row {
  /** Always in lower case; no two accounts share one. */
  email?: string;
  passwordHash?: string;
  providers: LinkedProvider[];
  /** The person behind it, from their first call on. */
  _userId?: string;
  lastSignInAt: string;
  /** What its owner read the application in last, if not in English. */
  language?: string;
  /** The authenticator's sealed secret, and the last time step it was used for: no code works twice. */
  totp?: { secret: string; lastStep: number };
  recoveryCodeHashes?: string[];
  passkeys?: Passkey[];
  /** Grows when every sign-in is ended: what was handed out before opens nothing any more. */
  era?: number;
  /** When that was last, in milliseconds: whoever comes by a provider has shown who they are since. */
  eraBegan?: number;
  /** Digests of the devices that have signed in, the newest last. */
  devices?: string[];
}

/** One sign-in on one device. Removing it ends every token that came of it. */
export interface SignIn extends Row {
  uid: string;
  signedInAt: string;
  method: string;
  secondFactorProven: boolean;
  /** What was chosen at a provider to open the account, too: it does so once the owner has shown who they are. */
  newLink?: LinkedProvider;
  /** The session, or the other sign-in, that it came from. */
  _sessionId?: string;
  _signInId?: string;
}

/** Leads from a sign-in at a provider to the account that it was linked to last. */
export interface ProviderLink extends Row {
  uid: string;
}

/** A device's lasting sign-in: who holds its id and is that device gets a new sign-in for it. The id is kept as a digest. */
export interface DeviceSession extends Row {
  uid: string;
  deviceId: string;
  expiresAt: string;
  secondFactorProven: boolean;
  /** The sign-in that asked for it: it ends with that. */
  _signInId?: string;
}

/** How an account was opened before something was added to it. Its id is the mark of the code that takes that back. */
export interface FormerWays extends Row {
  uid: string;
  email: string;
  ways: string[];
  /** Sealed: the letters of these days all have the same. */
  code: string;
  until: number;
}
