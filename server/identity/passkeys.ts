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
import { LOCAL_PAGE } from '../../kit/cors';
import { badRequest } from '../../kit/errors';
import type { Account, Passkey } from './types';

const PROMPT_MS = 5 * 60_000;

/**
 * Nobody is asked who has built their key. Whoever sends papers of its maker all the same has them compared with none: to look
 * whether they still hold, this server would fetch whatever address stands in them.
 */
for (const identifier of ['android-key', 'android-safetynet', 'apple', 'mds'] as const)
  SettingsService.setRootCertificates({ identifier, certificates: [] });

/** Letters of what a key says: others wait while a longer one is taken apart, and none says so much. */
const LONGEST = 50_000;
function mustBeShort(response: object) {
  if (JSON.stringify(response).length > LONGEST) throw refuse();
}

type Transports = NonNullable<
  Parameters<typeof generateAuthenticationOptions>[0]['allowCredentials']
>[number]['transports'];

const described = ({ credentialId, transports }: Passkey) => ({
  id: credentialId,
  transports: transports as Transports,
});

/** A passkey belongs to the site it was made on. Browsers make them for `localhost`, not for a bare IP address. */
function siteOf({ headers }: FastifyRequest) {
  const { origin } = headers;
  if (!origin || !LOCAL_PAGE.test(origin)) throw badRequest('Passkeys work in a browser on this machine only.');
  return { origin, id: new URL(origin).hostname };
}

/** Runs the server's side of the two passkey ceremonies; each challenge is good for one answer. */
export function createPasskeys() {
  const challenges = new LRUCache<string, string>({ max: 10_000, ttl: PROMPT_MS });

  const redeem = (key: string) => {
    const challenge = challenges.get(key);
    challenges.delete(key);
    if (!challenge) throw badRequest('This took too long. Please try again.');
    return challenge;
  };

  return {
    creationOptions: async (request: FastifyRequest, { _id, email, passkeys = [] }: Account, username: string) => {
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
      const { verified, registrationInfo } = await verifyRegistrationResponse({
        response,
        expectedChallenge: redeem(`create ${uid}`),
        expectedOrigin: site.origin,
        expectedRPID: site.id,
        requireUserVerification: false,
      }).catch(refuse);
      if (!verified) throw refuse();
      const { id, publicKey, counter, transports } = registrationInfo.credential;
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

    /** `ceremony` names what the proof is for, so that an answer given for one thing never counts for another. */
    requestOptions: async (request: FastifyRequest, ceremony: string, passkeys: Passkey[]) => {
      const options = await generateAuthenticationOptions({
        rpID: siteOf(request).id,
        allowCredentials: passkeys.map(described),
        userVerification: 'preferred',
      });
      challenges.set(ceremony, options.challenge);
      return options;
    },

    /** The passkey that gave the answer, with its counter moved on. */
    prove: async (
      request: FastifyRequest,
      ceremony: string,
      passkeys: Passkey[],
      response: AuthenticationResponseJSON,
    ): Promise<Passkey> => {
      const site = siteOf(request);
      mustBeShort(response);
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
      return { ...passkey, counter: authenticationInfo.newCounter };
    },
  };
}

export type Passkeys = ReturnType<typeof createPasskeys>;

function refuse(): never {
  throw badRequest('This passkey was not accepted. Please try again.');
}
