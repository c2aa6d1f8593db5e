import { isEquivalent } from './equivalence';

type Members = Record<string, unknown>;

/** A picture has these fields only until the server has stored it. */
const DEVICE_ONLY_FIELDS = new Set(['_id', 'mediaId', 'tempPath', 'url', 'asset']);

/**
 * Whether the server's record contains everything that was sent. The server may add IDs and defaults, trim texts, and
 * replace the address of an uploaded file.
 */
export function isSavedByServer(sent: unknown, theirs: unknown): boolean {
  if (isEquivalent(sent, theirs)) return true;
  if (typeof sent === 'string' && typeof theirs === 'string') return sent.trim() === theirs.trim();
  if (Array.isArray(sent) && Array.isArray(theirs))
    return sent.length === theirs.length && sent.every((entry, i) => isSavedByServer(entry, theirs[i]));
  if (!isRecord(sent) || !isRecord(theirs)) return false;
  const { asset } = sent;
  if (isRecord(asset) && (!asset.address || asset.hasChanged || asset.address !== theirs.url)) return false;
  const names = Object.keys(sent).filter(name => !isRecord(asset) || !DEVICE_ONLY_FIELDS.has(name));
  return names.every(name => isSavedByServer(sent[name], theirs[name]));
}

/** The ID of a picture changes when the server stores it. */
const PICTURE_ID_FIELDS = new Set(['_customCoverMediaId', '_defaultAppearanceMediaId', 'cover']);

export function findSavedFields(sent: object, theirs: object): Set<string> {
  const members = Object.entries(sent);
  const arrived = new Set(
    members.flatMap(([name, value]) => (isSavedByServer(value, theirs[name as keyof typeof theirs]) ? name : [])),
  );
  if (arrived.has('media')) for (const name of PICTURE_ID_FIELDS) if (name in sent) arrived.add(name);
  return arrived;
}

const isRecord = (value: unknown): value is Members =>
  value !== null && typeof value === 'object' && !Array.isArray(value);
