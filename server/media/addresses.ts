import type { FastifyRequest } from 'fastify';
import { foundAt } from '../../kit/address';

/**
 * Records name their pictures and sounds as `media://covers/lantern.webp`. Only answers carry full addresses, made for
 * whoever asks: the same records serve a page on this machine, another port and the Android emulator.
 */
const SCHEME = 'media://';

export const mediaRef = (path: string) => SCHEME + path;

const originOf = (request: FastifyRequest) => `${foundAt(request)}/media/`;

export const withAddresses = (request: FastifyRequest, json: string) =>
  json.includes(SCHEME) ? addressesFor(request)(json) : json;

/** The same for whoever goes on being told: nothing else of what they asked with is kept for that. */
export function addressesFor(request: FastifyRequest) {
  // A long list names thousands of files.
  const origin = originOf(request);
  return (json: string) => json.replaceAll(SCHEME, () => origin);
}

export const withoutAddresses = (request: FastifyRequest, json: string) => json.replaceAll(originOf(request), SCHEME);

/** The path below the media folders of a reference, or null when it is no file of ours. */
export const pathOfRef = (ref: string) => (ref.startsWith(SCHEME) ? ref.slice(SCHEME.length).split('?')[0]! : null);
