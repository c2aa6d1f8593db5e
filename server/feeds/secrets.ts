import type { Character } from '@/types/character';
import type { MediaRef } from '@/types/common';
import type { CodexEntry, CodexFlags } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { removePictureDescription } from '../../kit/secretMode';
import type { Store } from '../collections';

type Members = Record<string, unknown>;

const SECRET_MODE_FIELDS = [
  'promptPlot',
  'promptGuideline',
  'promptDescription',
  'exampleDialogue',
  'reminder',
  'aiOutputReminder',
  'storytellerPrompt',
  'mediaPickerPrompt',
  'musicPickerPrompt',
  'illustrationPickerPrompt',
  'functionsPrompt',
  'functionsReminder',
];
const STORYTELLER_FIELD_OF_LIST = { statSchema: 'instruction', toolSettings: 'instruction', musicTrackNotes: 'note' };
const SECRET_GAME_MASTER_FIELDS = ['systemPrompt', 'instruction', 'reminder'];
const GAME_MASTERS = ['dmConfig', 'dmConfigSnapshot'];
const UNPUBLISHED = ['revision', 'pendingRevision', 'draft', 'summarizedFrom'];
/** Nested records under these names belong to the owner of the outer record, unless they have their own. */
const PARTS = ['characters', 'characterSnapshots', 'personas', 'personaSnapshots', 'revision', 'draft', 'body'];
/** Translations should contain only texts. Other fields in them are unused copies that could reveal secrets. */
const UNTRANSLATED = [
  'sheets',
  ...GAME_MASTERS,
  ...UNPUBLISHED,
  ...PARTS,
  ...Object.keys(STORYTELLER_FIELD_OF_LIST),
  'codex',
];

const isRecord = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

interface Around {
  /** Owner of nested records that don't name one. */
  owner?: unknown;
  /** Author of a story in secret mode; this author's characters in the story are secret too. */
  keeper?: unknown;
  /** The records belong to a playthrough, whose player may read and edit the character sheets. */
  isPlayed?: boolean;
}

interface Person {
  _userId?: string;
  secretMode?: boolean;
  description?: string;
  promptDescription?: string;
  exampleDialogue?: string;
  hasOwnDialogue?: boolean;
}

/**
 * A character of a story. If the story is in secret mode, characters by the same author stay secret outside the story
 * too.
 */
export const applySecretModeOfStoryToCharacter = <T extends Person>(story: Person | undefined, person: T): T =>
  story?.secretMode && person._userId === story._userId ? markAsSecretIfNeeded(person) : person;

function markAsSecretIfNeeded<T extends Person>(person: T): T {
  const { description, promptDescription = description, exampleDialogue, hasOwnDialogue } = person;
  const isOpen = promptDescription === description && (hasOwnDialogue || !exampleDialogue);
  return isOpen ? person : { ...person, secretMode: true };
}

type Works = Pick<Store, 'overview'>;
type Reader = { _id?: string } | null;

/**
 * Applies secret mode to a copy that was made before the original became secret. If the original was deleted, the copy
 * is secret for all users except its author.
 */
function hushed<One extends Person>(one: One, live: Person | undefined, reader: Reader): One {
  const isSecret = live ? live.secretMode : one._userId !== undefined && one._userId !== reader?._id;
  return isSecret && !one.secretMode ? { ...one, secretMode: true } : one;
}

export const applyCurrentSecretModeOfCharacter = <One extends Person & { _id?: string }>(
  { overview }: Works,
  one: One,
  reader: Reader,
) => hushed(one, overview.glance('characters', one._id), reader);

export function applySecretModeToCast<T extends Partial<Storyline>>(store: Works, story: T, reader: Reader): T {
  const cast = (people?: Character[]) => people?.map(one => applyCurrentSecretModeOfCharacter(store, one, reader));
  const { characterSnapshots, personaSnapshots, revision } = story;
  return {
    ...story,
    ...(characterSnapshots && { characterSnapshots: cast(characterSnapshots) }),
    ...(personaSnapshots && { personaSnapshots: cast(personaSnapshots) }),
    ...(revision?.body && { revision: { ...revision, body: applySecretModeToCast(store, revision.body, reader) } }),
  };
}

export const applySecretModeOfStoryAndCast = <T extends Storyline>(store: Works, copy: T, reader: Reader): T =>
  applySecretModeToCast(store, hushed(copy, store.overview.glance('storylines', copy._id), reader), reader);

/** Objects without secrets are returned unchanged, not copied. */
export function removeSecretsForReader<T>(
  reader: { _id: string } | null,
  answer: T,
  { owner, keeper, isPlayed }: Around = {},
): T {
  if (Array.isArray(answer)) {
    const parts = answer.map(part => removeSecretsForReader(reader, part, { owner, keeper, isPlayed }));
    return (parts.some((part, i) => part !== answer[i]) ? parts : answer) as T;
  }
  if (!isRecord(answer)) return answer;
  const author = answer._userId ?? owner;
  const inPlay = isPlayed || 'unlockedMediaIds' in answer || ('storylineSnapshot' in answer && 'players' in answer);
  const isKept = keeper !== undefined && author === keeper;
  const open = !inPlay && (isKept || answer.secretMode) ? withoutNotes(answer) : answer;
  const shown =
    reader && author === reader._id ? answer : forOthers(isKept ? markAsSecretIfNeeded(open) : open, reader);
  // In a playthrough, the players' characters are stored next to the copy of the story.
  const story = isRecord(answer.storylineSnapshot) ? answer.storylineSnapshot : answer;
  const within = story.secretMode ? (story._userId ?? author) : keeper;
  let result: Members = shown;
  for (const [name, value] of Object.entries(shown)) {
    if (typeof value !== 'object' || value === null) continue;
    const part = removeSecretsForReader(reader, value, {
      owner: PARTS.includes(name) ? author : undefined,
      keeper: within,
      isPlayed: inPlay,
    });
    if (part === value) continue;
    if (result === shown) result = { ...shown };
    result[name] = part;
  }
  return result as T;
}

function forOthers(record: Members, reader: { _id: string } | null): Members {
  const change: Members = {};
  for (const name of UNPUBLISHED) if (name in record) change[name] = undefined;
  for (const name of GAME_MASTERS) {
    const master = record[name];
    if (isRecord(master) && !(reader && master._userId === reader._id))
      change[name] = without(master, SECRET_GAME_MASTER_FIELDS);
  }
  if (Array.isArray(record.codex)) Object.assign(change, lockCodex(record.codex as CodexEntry[]));
  if (Array.isArray(record.media) && !('unlockedMediaIds' in record)) Object.assign(change, withoutHidden(record));
  if (record.secretMode) Object.assign(change, withoutInstructions({ ...record, ...change }));
  // Removes the prompt and the recordings from which a voice was created.
  if ('designPrompt' in record) change.designPrompt = undefined;
  if (isRecord(record.references) && 'voiceUrl' in record.references) change.references = undefined;
  Object.assign(change, withoutCopies(record));
  return Object.keys(change).length ? { ...record, ...change } : record;
}

/** Custom notes of a character sheet are visible only during play. */
const withoutNotes = (record: Members): Members =>
  isRecord(record.sheets) && record.sheets.custom ? { ...record, sheets: without(record.sheets, ['custom']) } : record;

const without = (record: Members, names: readonly string[]) =>
  names.some(name => name in record)
    ? Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)))
    : record;

/** Translations may contain only the fields that the record itself shows. */
function withoutCopies(record: Members): Members {
  const { locale, localeSnapshot, searchFields } = record;
  if (!isRecord(locale) && !isRecord(localeSnapshot) && !isRecord(searchFields)) return {};
  const hidden = SECRET_MODE_FIELDS.filter(name => record.secretMode || record[name] === undefined);
  const shown = (copy: unknown) => (isRecord(copy) ? without(copy, [...hidden, ...UNTRANSLATED]) : copy);
  const all = Object.entries({ locale, localeSnapshot, searchFields }).flatMap(([name, copies]) => {
    if (!isRecord(copies)) return [];
    const changed = Object.entries(copies).filter(([, copy]) => shown(copy) !== copy);
    return changed.length
      ? [[name, { ...copies, ...Object.fromEntries(changed.map(([of, copy]) => [of, shown(copy)])) }]]
      : [];
  });
  return Object.fromEntries(all);
}

function withoutHidden({ media, hiddenMediaCount, cover, _mediaIds, _customCoverMediaId }: Members): Members {
  const all = media as MediaRef[];
  const shown = all.filter(({ hidden }) => !hidden);
  if (shown.length === all.length) return {};
  const isHidden = (id: unknown) => all.some(({ _id, hidden }) => hidden && _id === id);
  const face = isRecord(cover) && isHidden(cover._id) && cover._id !== _customCoverMediaId;
  return {
    media: shown,
    hiddenMediaCount: (Number(hiddenMediaCount) || 0) + all.length - shown.length,
    ...(Array.isArray(_mediaIds) && { _mediaIds: _mediaIds.filter(id => !isHidden(id)) }),
    ...(face && { cover: shown.find(({ type = 'image' }) => type === 'image') }),
  };
}

function withoutInstructions(record: Members): Members {
  const isOwn = (name: string) => name === 'exampleDialogue' && record.hasOwnDialogue;
  const change: Members = Object.fromEntries(
    SECRET_MODE_FIELDS.filter(name => name in record && !isOwn(name)).map(name => [name, undefined]),
  );
  for (const [name, instruction] of Object.entries(STORYTELLER_FIELD_OF_LIST)) {
    const entries = record[name];
    if (Array.isArray(entries))
      change[name] = entries.map(entry => (isRecord(entry) ? without(entry, [instruction]) : entry));
  }
  if (Array.isArray(record.media))
    change.media = record.media.map(entry => (isRecord(entry) ? removePictureDescription(entry) : entry));
  return change;
}

/**
 * Removes the texts of the codex (the story's reference entries), because they are revealed during play. Of locked and
 * hidden entries, only their existence is shown.
 */
function lockCodex(codex: CodexEntry[]) {
  const isLocked = ({ hidden, unlockable }: CodexFlags) => hidden || unlockable;
  const people = codex.filter(isLocked).flatMap(({ assets = [] }) => assets.filter(({ type }) => type === 'character'));
  return {
    codex: codex.map(entry => {
      if (!isLocked(entry)) return { ...entry, assets: entry.assets?.filter(({ type }) => type === 'character') };
      // The slug is left out, because it is made from the title, which must stay hidden.
      const { category, writable, readOut, readOnce, unlockable, hidden, spoiler } = entry;
      return { category, writable, readOut, readOnce, unlockable, hidden, spoiler };
    }),
    ...(people.length && { codexLockedCharacterCount: people.length }),
  };
}
