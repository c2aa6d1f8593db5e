/*
 * Registers and checks passkeys with SimpleWebAuthn. Both ceremonies have two steps: an options
 * method stores a challenge under a key, and the matching verifying method takes it out again, so
 * the options must come first and both steps must use the same key. The service keeps nothing but
 * these challenges, in memory. The verifying methods return a passkey record, which the caller has
 * to save.
 */
import {
  type AuthenticationResponseJSON,
  generateAuthenticationOptions,
  generateRegistrationOptions,
  type RegistrationResponseJSON,
  SettingsService,
  verifyAuthenticationResponse,
  verifyRegistrationResponse,
} from '@simplewebauthn/server';
import type { FastifyRequest } from 'fastify';
import { LRUCache } from 'lru-cache';
import { LOCAL_ORIGIN_REGEX } from '../../kit/cors';
import { badRequest } from '../../kit/errors';
import type { Account, Passkey } from './types';

/**
 * How long a challenge can be answered: 5 * 60,000 ms is five minutes.
 */
const PROMPT_MS = 5 * 60_000;

/**
 * Switches off attestation checks: this server doesn't need the maker of a passkey, and the library would otherwise
 * request URLs from certificates sent by clients.
 */
for (const identifier of ['android-key', 'android-safetynet', 'apple', 'mds'] as const)
  SettingsService.setRootCertificates({ identifier, certificates: [] });

/** Maximum length in characters; real responses are shorter, and parsing a longer one blocks the server. */
const MAX_LENGTH = 50_000;
/**
 * Measures the whole response as JSON, so the sum of its fields counts and not just one of them.
 * It runs before the challenge is redeemed, so a response that is too long leaves the challenge in
 * place.
 */
function mustBeShort(response: object) {
  if (JSON.stringify(response).length > MAX_LENGTH) throw refuse();
}

type Transports = NonNullable<
  Parameters<typeof generateAuthenticationOptions>[0]['allowCredentials']
>[number]['transports'];

/**
 * Tells the browser which passkeys are meant, without their keys or counters. The cast only
 * satisfies the types; stored transports aren't checked here.
 */
const described = ({ credentialId, transports }: Passkey) => ({
  id: credentialId,
  transports: transports as Transports,
});

/** A passkey belongs to the site where it was created. Browsers allow `localhost`, but no IP addresses. */
function siteOf({ headers }: FastifyRequest) {
  const { origin } = headers;
  if (!origin || !LOCAL_ORIGIN_REGEX.test(origin))
    throw badRequest('Passkeys only work in a browser on the computer that runs this server.');
  // The ID has neither scheme nor port: a page on port 8787 of localhost gets `localhost`.
  // Verification still compares the full origin too.
  return { origin, id: new URL(origin).hostname };
}

/** Each challenge can be answered only once. */
export function createPasskeyService() {
  // A new challenge under the same key replaces the earlier one, so only the latest prompt can be
  // answered. Beyond 10,000 entries the least recently used one is dropped, which its owner sees
  // as a timeout.
  const challenges = new LRUCache<string, string>({ max: 10_000, ttl: PROMPT_MS });

  // Deletes before checking, so a challenge is spent even if the verification after it fails. The
  // client then has to request new options.
  const redeem = (key: string) => {
    const challenge = challenges.get(key);
    challenges.delete(key);
    if (!challenge) throw badRequest('This took too long. Please try again.');
    return challenge;
  };

  return {
    creationOptions: async (request: FastifyRequest, { _id, email, passkeys = [] }: Account, username: string) => {
      // Existing passkeys are excluded, pending ones too, so that an authenticator isn't
      // registered twice for one account. User verification is only preferred, which is why the
      // verifying methods must not require it.
      const options = await generateRegistrationOptions({
        rpName: 'VESKARA',
        rpID: siteOf(request).id,
        userID: new TextEncoder().encode(_id),
        userName: email ?? username,
        userDisplayName: username,
        excludeCredentials: passkeys.map(described),
        authenticatorSelection: { residentKey: 'preferred', userVerification: 'preferred' },
      });
      challenges.set(`create ${_id}`, options.challenge);
      return options;
    },

    create: async (request: FastifyRequest, uid: string, response: RegistrationResponseJSON, name: string) => {
      const site = siteOf(request);
      mustBeShort(response);
      // `redeem` runs while the arguments are evaluated, before there is a promise to catch, so
      // its own message reaches the user. Errors from the library become the general refusal.
      const { verified, registrationInfo } = await verifyRegistrationResponse({
        response,
        expectedChallenge: redeem(`create ${uid}`),
        expectedOrigin: site.origin,
        expectedRPID: site.id,
        requireUserVerification: false,
      }).catch(refuse);
      if (!verified) throw refuse();
      const { id, publicKey, counter, transports } = registrationInfo.credential;
      // The key is kept as base64url text, which `prove` decodes again. The passkey stays pending
      // until `confirmPasskey` clears the flag.
      const passkey: Passkey = {
        credentialId: id,
        name,
        publicKey: Buffer.from(publicKey).toString('base64url'),
        counter,
        transports,
        pending: true,
      };
      return passkey;
    },

    /** `ceremony` names the purpose, so that a response can't be used for another one. */
    requestOptions: async (request: FastifyRequest, ceremony: string, passkeys: Passkey[]) => {
      const options = await generateAuthenticationOptions({
        rpID: siteOf(request).id,
        allowCredentials: passkeys.map(described),
        userVerification: 'preferred',
      });
      challenges.set(ceremony, options.challenge);
      return options;
    },

    prove: async (
      request: FastifyRequest,
      ceremony: string,
      passkeys: Passkey[],
      response: AuthenticationResponseJSON,
    ): Promise<Passkey> => {
      const site = siteOf(request);
      mustBeShort(response);
      // The caller decides by its list which passkeys may answer. An unknown ID is refused before
      // the challenge is redeemed.
      const passkey = passkeys.find(({ credentialId }) => credentialId === response.id);
      if (!passkey) throw refuse();
      const { verified, authenticationInfo } = await verifyAuthenticationResponse({
        response,
        expectedChallenge: redeem(ceremony),
        expectedOrigin: site.origin,
        expectedRPID: site.id,
        requireUserVerification: false,
        credential: {
          id: passkey.credentialId,
          publicKey: new Uint8Array(Buffer.from(passkey.publicKey, 'base64url')),
          counter: passkey.counter,
        },
      }).catch(refuse);
      if (!verified) throw refuse();
      // Returns a copy in which only the counter is new. The caller must save it, because the
      // library compares the next counter with the stored one.
      return { ...passkey, counter: authenticationInfo.newCounter };
    },
  };
}

/**
 * The return type `never` lets this serve as a catch handler without changing the type of the
 * awaited result.
 */
function refuse(): never {
  throw badRequest('This passkey was not accepted. Please try again.');
}
