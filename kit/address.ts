import { type AddressInfo, isIPv6 } from 'node:net';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Where this server is found, whatever a request says of it. */
export const addressOf = ({ server }: Pick<FastifyInstance, 'server'>) =>
  `http://localhost:${(server.address() as AddressInfo).port}`;

/** A name or a number of a machine, and a port. */
const HOST = /^(?:[a-z\d_.-]{1,100}|\[[a-f\d:.]{2,45}\])(?::\d{1,5})?$/i;

/** Where whoever asks has found this server: an answer may hold it a thousand times, so it is never more than a name. */
export const foundAt = ({ protocol, host, server }: FastifyRequest) =>
  HOST.test(host) ? `${protocol}://${host}` : addressOf(server);

/**
 * Every line has a whole block of the longer addresses to itself, and could take a new one for each call: a home has what
 * shares their first 56 bits, which is half of the fourth group.
 */
const OWN_BLOCK = 4;
const HALF = 0xff00;

/** Where whoever asks calls from, as far as anybody can tell. */
export function placeOf({ ip }: Pick<FastifyRequest, 'ip'>) {
  if (!isIPv6(ip)) return ip;
  const whole = /^::ffff:(\d+(?:\.\d+){3})$/i.exec(ip);
  if (whole) return whole[1]!;
  const [head = '', tail] = ip.split('::');
  const before = head.split(':').filter(Boolean);
  const after = (tail ?? '').split(':').filter(Boolean);
  const hidden = tail === undefined ? [] : Array<string>(Math.max(0, 8 - before.length - after.length)).fill('0');
  const groups = [...before, ...hidden, ...after].slice(0, OWN_BLOCK);
  const numbers = groups.map(group => Number.parseInt(group, 16));
  numbers.push(numbers.pop()! & HALF);
  return `${numbers.map(one => one.toString(16)).join(':')}::`;
}
