/*
 * Downloads a file over http or https while keeping requests to other origins away from private
 * networks. Addresses written in the URL are checked before the request, and host names when they
 * are resolved. Each redirect passes through the same checks again, and the size is counted while
 * the data arrives.
 */
import { lookup } from 'node:dns';
import { get as getHttp, type IncomingMessage } from 'node:http';
import { get as getHttps } from 'node:https';
import { BlockList, isIP, type LookupFunction } from 'node:net';

const blockedAddresses = new BlockList();
// The second value is the number of leading bits that must match: 3 bits from 224 cover the first
// bytes 224 to 255.
for (const [net, bits] of [
  ['0.0.0.0', 8],
  ['10.0.0.0', 8],
  ['100.64.0.0', 10],
  ['127.0.0.0', 8],
  ['169.254.0.0', 16],
  ['172.16.0.0', 12],
  ['192.0.0.0', 24],
  ['192.0.2.0', 24],
  ['192.88.99.0', 24],
  ['192.168.0.0', 16],
  ['198.18.0.0', 15],
  ['198.51.100.0', 24],
  ['203.0.113.0', 24],
  ['224.0.0.0', 3],
] as const)
  blockedAddresses.addSubnet(net, bits, 'ipv4');
// Some of these ranges carry an IPv4 address inside an IPv6 one, which the list above wouldn't
// match in that form.
for (const [net, bits] of [
  ['::', 96],
  ['64:ff9b::', 32],
  ['100::', 64],
  ['2001::', 23],
  ['2001:db8::', 32],
  ['2002::', 16],
  ['fc00::', 7],
  ['fe80::', 9],
  ['ff00::', 8],
] as const)
  blockedAddresses.addSubnet(net, bits, 'ipv6');

/**
 * A host name has family 0 and so counts as not public.
 */
export const isPublicIpAddress = (address: string) => {
  const family = isIP(address);
  return family !== 0 && !blockedAddresses.check(address, family === 6 ? 'ipv6' : 'ipv4');
};

/**
 * Rejects host names that lead to a private network. The connection then uses the checked address, so that a second DNS
 * answer can't replace it.
 */
const publicLookup: LookupFunction = (host, options, done) =>
  lookup(host, { ...options, all: true }, (error, found) => {
    const all = found as { address: string; family: number }[];
    // A single private address among the answers is enough to refuse the host.
    const refused =
      error ?? (all?.every(({ address }) => isPublicIpAddress(address)) ? null : new Error('a closed address'));
    if (refused) return done(refused, '', 0);
    // The caller expects either the whole list or one address with its family, depending on `all`.
    if (options.all) return done(null, all as never);
    return done(null, all[0]!.address, all[0]!.family);
  });

const MAX_REDIRECTS = 4;

interface Limits {
  /** Origin that the administrator configured; it is allowed even in a private network. */
  trusted: string;
  most: number;
  signal: AbortSignal;
  /** Headers that are sent only to the trusted origin. */
  headers?: Record<string, string>;
}

/** Only the trusted origin and public https addresses are allowed. Throws a `RangeError` if the file is too large. */
export async function* streamRemoteFile(address: string, limits: Limits, redirects = 0): AsyncGenerator<Buffer> {
  const url = new URL(address);
  // This is decided anew for each redirect, so the headers don't follow to another origin.
  const isTrusted = url.origin === limits.trusted;
  // `isIP` doesn't recognise an IPv6 address in the brackets that a URL puts around it.
  const host = url.hostname.replace(/^\[|\]$/g, '');
  // Node doesn't call `lookup` for a literal IP address, so it has to be checked here.
  if (!isTrusted && (url.protocol !== 'https:' || (isIP(host) && !isPublicIpAddress(host))))
    throw new Error('a closed address');
  const get = url.protocol === 'https:' ? getHttps : getHttp;
  const { signal, most: max } = limits;
  const options = isTrusted ? { signal, headers: limits.headers } : { signal, lookup: publicLookup };
  const response = await new Promise<IncomingMessage>((resolve, reject) => {
    get(url, options, resolve).on('error', reject);
  });
  const { statusCode = 0, headers } = response;
  if (headers.location && statusCode >= 300 && statusCode < 400) {
    response.destroy();
    // Four redirects are followed, which makes five requests at most; a fifth redirect throws.
    if (redirects === MAX_REDIRECTS) throw new Error('too many redirects');
    // `location` may be relative, so it is resolved against the current URL.
    return yield* streamRemoteFile(new URL(headers.location, url).href, limits, redirects + 1);
  }
  if (statusCode !== 200) {
    response.destroy();
    throw new Error(`status ${statusCode}`);
  }
  let size = 0;
  for await (const piece of response) {
    size += piece.length;
    // The check comes before the piece is passed on. With a limit of 10, pieces of 6 and 5 bytes
    // yield the first and then throw, so a consumer may already hold part of the file.
    if (size > max) throw new RangeError('a file that is too large');
    yield piece;
  }
}

export async function fetchRemoteFile(address: string, limits: Limits): Promise<Buffer> {
  const pieces: Buffer[] = [];
  for await (const piece of streamRemoteFile(address, limits)) pieces.push(piece);
  return Buffer.concat(pieces);
}
