import type { FastifyRequest } from 'fastify';
import { getPublicOrigin } from '../../kit/address';
import { MEDIA_REF_SCHEME } from '../../kit/mediaRef';

const originOf = (request: FastifyRequest) => `${getPublicOrigin(request)}/media/`;

export const replaceMediaRefsByUrls = (request: FastifyRequest, json: string) =>
  json.includes(MEDIA_REF_SCHEME) ? createMediaUrlReplacer(request)(json) : json;

/** The returned function doesn't refer to the request, so that long connections don't keep the request in memory. */
export function createMediaUrlReplacer(request: FastifyRequest) {
  // Computed once, because a long list contains thousands of files.
  const origin = originOf(request);
  return (json: string) => json.replaceAll(MEDIA_REF_SCHEME, () => origin);
}

export const replaceMediaUrlsByRefs = (request: FastifyRequest, json: string) =>
  json.replaceAll(originOf(request), () => MEDIA_REF_SCHEME);
