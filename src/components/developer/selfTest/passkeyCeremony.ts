/*
 * Creates a passkey and at once signs in with it, reporting each half to the test report. The id
 * of the new credential links the two steps: the sign-in request allows just that one, and the
 * answer is compared with it. The challenges are made on the device and the answers are checked
 * only for presence, so no server takes part and no signature is verified.
 */
import { getRandomBytes } from 'expo-crypto';
import envConfig from '@/config/env';
import { isPasskeyCancelled, startPasskeyAuthentication, startPasskeyRegistration } from '@/helpers/identity/passkey';
import type { TestReport } from '../testReport';

interface Credential {
  id: string;
  response?: { attestationObject?: string; signature?: string; userHandle?: string };
}

/** Passkeys are bound to the host name of the application's site. */
const site = () => new URL(envConfig.baseUrl).hostname;

/**
 * Gives unpadded base64url, the form in which WebAuthn JSON carries binary values. For example, 32
 * bytes make 44 base64 characters ending in one "=", so 43 remain.
 */
const randomText = (length: number) =>
  btoa(String.fromCharCode(...getRandomBytes(length)))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/(?<!=)=+$/, '');

export async function runPasskeyCeremony({ addResult }: Pick<TestReport, 'addResult'>) {
  try {
    const made = (await startPasskeyRegistration({
      challenge: randomText(32),
      rp: { id: site(), name: 'VELMORA NUVO' },
      user: { id: randomText(16), name: `passkey-test@${site()}`, displayName: 'VELMORA NUVO test passkey' },
      pubKeyCredParams: [-7, -257].map(alg => ({ type: 'public-key', alg })),
      timeout: 60_000,
      authenticatorSelection: { residentKey: 'preferred', userVerification: 'preferred' },
      attestation: 'none',
    })) as Credential;
    const attestation = made.response?.attestationObject ? 'ok' : 'MISSING';
    addResult('passkeyCreate', true, `created ${made.id.slice(0, 12)}… attestation ${attestation}`);

    const shown = (await startPasskeyAuthentication({
      challenge: randomText(32),
      rpId: site(),
      timeout: 60_000,
      allowCredentials: [{ id: made.id, type: 'public-key' }],
      userVerification: 'preferred',
    })) as Credential;
    // The request allowed only the new credential, so any other id fails the test even when a
    // signature came back.
    const isSame = shown.id === made.id;
    const which = isSame
      ? 'asserted with the new credential'
      : `asserted a DIFFERENT credential ${shown.id.slice(0, 12)}…`;
    const { signature, userHandle } = shown.response ?? {};
    const proof = `signature ${signature ? 'ok' : 'MISSING'}, userHandle ${userHandle ? 'ok' : 'empty'}`;
    addResult('passkeyGet', isSame, `${which}; ${proof}`);
  } catch (failure) {
    if (isPasskeyCancelled(failure)) return addResult('passkeyCreate', true, 'cancelled by user');
    // A rejection may be a plain object instead of an Error, so each field is optional and the
    // whole value becomes the text when there is no message.
    const { error, name, message } = failure as { error?: string; name?: string; message?: string };
    addResult('passkeyCreate', false, `${error ?? name ?? 'error'}: ${message ?? String(failure)}`);
  }
}
