/*
 * Runs passkey prompts in browsers under the same function names as on phones, through
 * SimpleWebAuthn.
 */
import {
  browserSupportsWebAuthn,
  type PublicKeyCredentialCreationOptionsJSON,
  type PublicKeyCredentialRequestOptionsJSON,
  startAuthentication,
  startRegistration,
} from '@simplewebauthn/browser';
import { formatBrowserName } from '../device/browserName';

export { isPasskeyCancelled } from './passkeyErrors';

export const passkeysSupported = () => browserSupportsWebAuthn();

/**
 * Callers must pass WebAuthn JSON, since the cast checks nothing at run time.
 */
export const startPasskeyAuthentication = (options: object): Promise<object> =>
  startAuthentication({ optionsJSON: options as PublicKeyCredentialRequestOptionsJSON });

export const startPasskeyRegistration = (options: object): Promise<object> =>
  startRegistration({ optionsJSON: options as PublicKeyCredentialCreationOptionsJSON });

/**
 * An empty user agent gives an empty name, which `??` would keep.
 */
export const defaultPasskeyName = () => formatBrowserName(navigator.userAgent) || 'Passkey';
