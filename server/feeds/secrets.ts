import type { MediaRef } from '@/types/common';
import type { CodexEntry, CodexFlags, StatDefinition } from '@/types/functions';

type Members = Record<string, unknown>;

/** What a record in secret mode tells the storyteller and its author only. */
const INSTRUCTIONS = ['promptPlot', 'promptGuideline', 'reminder', 'promptDescription'];
/** Changes that their author has not published yet. */
const UNPUBLISHED = ['revision', 'pendingRevision'];
/** Records below these names belong to whoever the record around them belongs to, unless they say otherwise. */
const PARTS = ['characters', 'characterSnapshots', 'personas', 'personaSnapshots'];

const isRecord = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isStoryline = (record: Members) => 'plotSummary' in record || 'characterSnapshots' in record;

/**
 * An answer as this reader may have it: of stories and characters that others wrote, wherever they stand in it, what is
 * meant for the storyteller and for their author is left out. What holds no secrets stays the same object.
 */
export function withoutSecrets<T>(reader: { _id: string } | null, answer: T, owner?: unknown): T {
  if (Array.isArray(answer)) {
    const parts = answer.map(part => withoutSecrets(reader, part, owner));
    return (parts.some((part, i) => part !== answer[i]) ? parts : answer) as T;
  }
  if (!isRecord(answer)) return answer;
  const author = answer._userId ?? owner;
  const shown = reader && author === reader._id ? answer : forOthers(answer);
  let result: Members = shown;
  for (const [name, value] of Object.entries(shown)) {
    if (typeof value !== 'object' || value === null) continue;
    const part = withoutSecrets(reader, value, PARTS.includes(name) ? author : undefined);
    if (part === value) continue;
    if (result === shown) result = { ...shown };
    result[name] = part;
  }
  return result as T;
}

function forOthers(record: Members): Members {
  const change: Members = {};
  const isStory = isStoryline(record);
  if (isStory) for (const name of UNPUBLISHED) if (name in record) change[name] = undefined;
  if (isRecord(record.draft) && 'body' in record.draft) change.draft = undefined;
  if (isStory && Array.isArray(record.codex)) Object.assign(change, lockCodex(record.codex as CodexEntry[]));
  if (Array.isArray(record.media) && !('unlockedMediaIds' in record)) Object.assign(change, withoutHidden(record));
  if (record.secretMode) Object.assign(change, withoutInstructions(record));
  return Object.keys(change).length ? { ...record, ...change } : record;
}

/** Pictures that are found in play are only counted. */
function withoutHidden({ media, hiddenMediaCount }: Members): Members {
  const all = media as MediaRef[];
  const shown = all.filter(({ hidden }) => !hidden);
  if (shown.length === all.length) return {};
  return { media: shown, hiddenMediaCount: (Number(hiddenMediaCount) || 0) + all.length - shown.length };
}

function withoutInstructions(record: Members): Members {
  const without = (copy: Members) =>
    Object.fromEntries(Object.entries(copy).filter(([name]) => !INSTRUCTIONS.includes(name)));
  const { locale, localeSnapshot, searchFields, statSchema } = record;
  const translated = (copy: unknown) =>
    isRecord(copy) && isRecord(copy.data) ? { ...copy, data: without(copy.data) } : copy;
  return {
    ...Object.fromEntries(INSTRUCTIONS.filter(name => name in record).map(name => [name, undefined])),
    ...(locale !== undefined && { locale: translated(locale) }),
    ...(localeSnapshot !== undefined && { localeSnapshot: translated(localeSnapshot) }),
    ...(isRecord(searchFields) && {
      searchFields: Object.fromEntries(
        Object.entries(searchFields).map(([language, copy]) => [language, isRecord(copy) ? without(copy) : copy]),
      ),
    }),
    ...(Array.isArray(statSchema) && {
      statSchema: (statSchema as StatDefinition[]).map(stat => ({ ...stat, instruction: undefined })),
    }),
  };
}

/** What waits to be found in play, or is only for the storyteller, shows that it exists and no more. */
function lockCodex(codex: CodexEntry[]) {
  const isLocked = ({ hidden, unlockable }: CodexFlags) => hidden || unlockable;
  const people = codex.filter(isLocked).flatMap(({ assets = [] }) => assets.filter(({ type }) => type === 'character'));
  return {
    codex: codex.map(entry => {
      if (!isLocked(entry))
        return { ...entry, assets: entry.assets?.filter(asset => asset.type === 'character' || !isLocked(asset)) };
      const { slug, category, writable, readOut, readOnce, unlockable, hidden, spoiler } = entry;
      return { slug, category, writable, readOut, readOnce, unlockable, hidden, spoiler };
    }),
    ...(people.length && { codexLockedCharacterCount: people.length }),
  };
}
