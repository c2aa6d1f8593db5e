/*
 * Runs passkey prompts on phones and completes their answers for the server. Both start functions
 * share one prompt function, which throws before calling the library if the native module is
 * missing.
 */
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
    // The module is looked up first, so the library is not asked in a build that lacks it.
    return Boolean(NativeModules.Passkey?.create) && Passkey.isSupported();
  } catch {
    return false;
  }
}

/** Adds WebAuthn fields that the device omits but the server requires. */
async function showPasskeyPrompt(request: Request, options: object): Promise<object> {
  if (!NativeModules.Passkey?.create) throw new Error('This device has no passkeys.');
  // The cast gives both requests one signature; the options are not checked at run time.
  const run = Passkey[request] as (options: object) => Promise<Credential>;
  const credential = await run(options);
  return {
    ...credential,
    rawId: credential.rawId ?? credential.id,
    type: credential.type ?? 'public-key',
    clientExtensionResults: credential.clientExtensionResults ?? {},
  };
}

/** Options and result are WebAuthn JSON. */
export const startPasskeyAuthentication = (options: object) => showPasskeyPrompt('get', options);

export const startPasskeyRegistration = (options: object) => showPasskeyPrompt('create', options);

/**
 * `||` also skips an empty model or system name.
 */
export const defaultPasskeyName = () => modelName || osName || 'Passkey';
