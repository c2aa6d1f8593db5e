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

/** False in builds without the native passkey module. */
export function passkeysSupported() {
  try {
    return Boolean(NativeModules.Passkey?.create) && Passkey.isSupported();
  } catch {
    return false;
  }
}

/** Shows the passkey prompt, and adds WebAuthn fields to the result that the device omits but the server requires. */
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

/** Shows the system's prompt to sign in with a passkey. Options and result are WebAuthn JSON. */
export const startPasskeyAuthentication = (options: object) => ask('get', options);

/** Shows the system's prompt to create a passkey. */
export const startPasskeyRegistration = (options: object) => ask('create', options);

/** Passkeys are named after the device that stores them. */
export const defaultPasskeyName = () => modelName || osName || 'Passkey';
