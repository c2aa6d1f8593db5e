export { isPasskeyCancelled } from './passkeyErrors';

/** Whether this device can answer with a passkey. */
export const passkeysSupported = () => false;

/** Runs the device's prompt for a proof. Options and answer are WebAuthn's own JSON. */
export async function startPasskeyAuthentication(_options: object): Promise<object> {
  throw new Error('This device has no passkeys.');
}
