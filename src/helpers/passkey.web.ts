/*
 * Answers passkey questions in the browser through SimpleWebAuthn, under the same exported names
 * as the variant for devices without passkeys.
 */
import {
  browserSupportsWebAuthn,
  type PublicKeyCredentialRequestOptionsJSON,
  startAuthentication,
} from '@simplewebauthn/browser';

export { isPasskeyCancelled } from './passkeyErrors';

export const passkeysSupported = () => browserSupportsWebAuthn();

export const startPasskeyAuthentication = (options: object): Promise<object> =>
  startAuthentication({ optionsJSON: options as PublicKeyCredentialRequestOptionsJSON });
