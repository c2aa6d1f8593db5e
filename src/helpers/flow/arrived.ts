import { isEquivalent } from './equivalence';

type Members = Record<string, unknown>;

/** What a picture is called before the server has it, and where it lay. */
const OF_DEVICE = new Set(['_id', 'mediaId', 'tempPath', 'url', 'asset']);

/**
 * Whether the server has what it was sent, or would be. It gives names to what had none, fills in what it knows, takes
 * blanks off the ends of texts, and knows an uploaded file by its address.
 */
export function hasArrived(sent: unknown, theirs: unknown): boolean {
  if (isEquivalent(sent, theirs)) return true;
  if (typeof sent === 'string' && typeof theirs === 'string') return sent.trim() === theirs.trim();
  if (Array.isArray(sent) && Array.isArray(theirs))
    return sent.length === theirs.length && sent.every((entry, i) => hasArrived(entry, theirs[i]));
  if (!isRecord(sent) || !isRecord(theirs)) return false;
  const { asset } = sent;
  if (isRecord(asset) && (!asset.address || asset.hasChanged || asset.address !== theirs.url)) return false;
  const names = Object.keys(sent).filter(name => !isRecord(asset) || !OF_DEVICE.has(name));
  return names.every(name => hasArrived(sent[name], theirs[name]));
}

/** They name one of the pictures, which has another name once the server has it. */
const NAMES_PICTURE = new Set(['_customCoverMediaId', '_defaultAppearanceMediaId', 'cover']);

/** Which members of a record the server has, of those that were sent or would be. */
export function arrivedOf(sent: object, theirs: object): Set<string> {
  const members = Object.entries(sent);
  const arrived = new Set(
    members.flatMap(([name, value]) => (hasArrived(value, theirs[name as keyof typeof theirs]) ? name : [])),
  );
  if (arrived.has('media')) for (const name of NAMES_PICTURE) if (name in sent) arrived.add(name);
  return arrived;
}

const isRecord = (value: unknown): value is Members =>
  value !== null && typeof value === 'object' && !Array.isArray(value);
