/*
 * Checks that creating a passkey refuses an Apple attestation without a network request, and
 * refuses an oversized response before decoding any CBOR. The single test builds registration
 * responses by hand around a fresh challenge and passes them to `create`, first with a small
 * certificate and then with a large block of zeros. Spies on `fetch` and on the CBOR decoder show
 * how far each attempt got.
 */
import type { RegistrationResponseJSON } from '@simplewebauthn/server';
import { isoCBOR } from '@simplewebauthn/server/helpers';
import type { FastifyRequest } from 'fastify';
import { createPasskeyService } from './passkeys';
import type { Account } from './types';

const ATTESTATION_CERTIFICATE =
  'MIIBLzCB1aADAgECAgEBMAoGCCqGSM49BAMCMAwxCjAIBgNVBAMTAWEwIBcNMjYwMTAxMDAwMDAwWhgPMjEyNjAxMDEwMDAwMDBaMAwxCjAIBgNVBAMTAWEwWTATBgcqhkjOPQIBBggqhkjOPQMBBwNCAARKj6zBT_BNX2-vKous1Oc6K59z7qpqiO6VPyyuy2vz44aRTtwEd9AvV0xOEkt0wXxTmhsBwHM1BXoIzADha8_moyYwJDAiBgNVHR8EGzAZMBegFaAThhFodHRwOi8vMTI3LjAuMC4xLzAKBggqhkjOPQQDAgNJADBGAiEA8yIEbh23R8NuYVbLJLELgiDgcGUvZ6zfZYmPb5NjyEQCIQCwFLtHr1NyTthQe3MCHu0kerAaMnbBe2ouX5fiTESqtw';

const request = { headers: { origin: 'http://localhost:8787' } } as FastifyRequest;
const bytes = (...parts: (Buffer | number[])[]) =>
  new Uint8Array(Buffer.concat(parts.map(part => Buffer.from(part as Buffer))));
const letters = (data: Uint8Array | string) => Buffer.from(data).toString('base64url');

it('checks a passkey without network requests, and rejects long input without parsing it', async () => {
  const passkeys = createPasskeyService();
  // The refusal alone would not reveal a request, because a failed fetch could end in the same
  // error. That is why the calls are checked as well.
  const asked = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('nobody'));
  const decode = jest.spyOn(isoCBOR, 'decodeFirst');
  const site = Buffer.from(await crypto.subtle.digest('SHA-256', Buffer.from('localhost')));
  const id = Buffer.alloc(16, 1);
  const point = new Uint8Array(32);
  const key = isoCBOR.encode(
    new Map<number, number | Uint8Array>([
      [1, 2],
      [3, -7],
      [-1, 1],
      [-2, point],
      [-3, point],
    ]),
  );
  // WebAuthn fixes this order: the site's hash, a flags byte, 20 zero bytes for the counter and
  // the authenticator's identifier, the length of the ID in two bytes (0 and 16 here), the ID and
  // the key.
  const authData = bytes(site, [0x45], Buffer.alloc(20), [0, id.length], id, Buffer.from(key));
  // Requests new options for each response, since `create` uses up the stored challenge when it
  // verifies.
  const answer = async (papers: Uint8Array) => {
    const { challenge } = await passkeys.creationOptions(request, { _id: 'u' } as Account, 'Ada');
    const client = { type: 'webauthn.create', challenge, origin: 'http://localhost:8787' };
    const attStmt = new Map([['x5c', [papers]]]);
    const object = isoCBOR.encode(
      new Map<string, unknown>([
        ['fmt', 'apple'],
        ['attStmt', attStmt],
        ['authData', authData],
      ]) as never,
    );
    const response = { clientDataJSON: letters(JSON.stringify(client)), attestationObject: letters(object) };
    return {
      id: letters(id),
      rawId: letters(id),
      type: 'public-key',
      clientExtensionResults: {},
      response,
    } as RegistrationResponseJSON;
  };
  const papers = bytes(Buffer.from(ATTESTATION_CERTIFICATE, 'base64url'));
  await expect(passkeys.create(request, 'u', await answer(papers), 'Phone')).rejects.toThrow(/not accepted/);
  expect(asked).not.toHaveBeenCalled();

  // 100,000 bytes become more than 133,000 characters in base64url, well over the limit of 50,000,
  // so the count must not grow.
  const before = decode.mock.calls.length;
  await expect(passkeys.create(request, 'u', await answer(new Uint8Array(100_000)), 'Phone')).rejects.toThrow(
    /accepted/,
  );
  // The first element shows that the spy sees the library's decoding at all; otherwise equal
  // counts would prove nothing.
  expect([before > 0, decode.mock.calls.length]).toEqual([true, before]);
});
