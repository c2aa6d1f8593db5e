import { modelName, osName } from 'expo-device';
import { NativeModules } from 'react-native';
import { Passkey } from 'react-native-passkey';

export { isPasskeyCancelled } from './passkeyErrors';

type Request = 'get' | 'create';
interface Credential {
  id: string;
  rawId?: string;
  type?: string;
  clientExtensionResults?: object;
}

/** Whether this device can make passkeys and answer with them. A build without the device's service cannot. */
export function passkeysSupported() {
  try {
    return Boolean(NativeModules.Passkey?.create) && Passkey.isSupported();
  } catch {
    return false;
  }
}

/** The device leaves out what the server's side of WebAuthn insists on. */
async function ask(request: Request, options: object): Promise<object> {
  if (!NativeModules.Passkey?.create) throw new Error('This device has no passkeys.');
  const run = Passkey[request] as (options: object) => Promise<Credential>;
  const credential = await run(options);
  return {
    ...credential,
    rawId: credential.rawId ?? credential.id,
    type: credential.type ?? 'public-key',
    clientExtensionResults: credential.clientExtensionResults ?? {},
  };
}

/** Runs the device's prompt for a proof. Options and answer are WebAuthn's own JSON. */
export const startPasskeyAuthentication = (options: object) => ask('get', options);

/** Runs the device's prompt for a new passkey. */
export const startPasskeyRegistration = (options: object) => ask('create', options);

/** What a new passkey is called: people know it by the device that holds it. */
export const defaultPasskeyName = () => modelName || osName || 'Passkey';
