import { createHash } from 'node:crypto';

const DIGITS = 'rpshnaf39wBUDNEGHJKLM4PQRST7VWXYZ2bcdeCg65jkm8oFqi1tuvAxyz';
const MAX_LENGTH = 35;
const CHECKSUM = 4;
const HIGHEST_TAG = 2 ** 32 - 1;

const hash = (data: Buffer) => createHash('sha256').update(data).digest();

/** The result is null if the checksum is wrong, usually because of a typing error. */
function decodeWalletAddress(address: string) {
  if (address.length > MAX_LENGTH) return null;
  let value = 0n;
  for (const sign of address) {
    const digit = DIGITS.indexOf(sign);
    if (digit < 0) return null;
    value = value * 58n + BigInt(digit);
  }
  // Leading "r" characters stand for zero bytes, which the number doesn't contain.
  const empty = address.length - address.replace(/^r+/, '').length;
  const hex = value.toString(16);
  const rest = value ? Buffer.from(hex.padStart(hex.length + (hex.length % 2), '0'), 'hex') : Buffer.alloc(0);
  const bytes = Buffer.concat([Buffer.alloc(empty), rest]);
  const [body, checksum] = [bytes.subarray(0, -CHECKSUM), bytes.subarray(-CHECKSUM)];
  const isWhole = body.length === 21 && body[0] === 0 && hash(hash(body)).subarray(0, CHECKSUM).equals(checksum);
  return isWhole ? body.subarray(1) : null;
}

export const isXrpAddress = (address: string) => decodeWalletAddress(address) !== null;

/** Some valid addresses have no owner: money sent there is lost. */
export const isOwnerlessXrpAddress = (address: string) =>
  decodeWalletAddress(address)
    ?.subarray(0, -1)
    .every(byte => byte === 0) ?? false;

export const isDestinationTag = (tag: string) => /^\d{1,10}$/.test(tag) && Number(tag) <= HIGHEST_TAG;
