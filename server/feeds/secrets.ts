import type { Character } from '@/types/character';
import type { MediaRef } from '@/types/common';
import type { CodexEntry, CodexFlags } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { withoutSecretDescription } from '../../kit/secretMode';
import type { Store } from '../collections';

type Members = Record<string, unknown>;

/** What a record in secret mode tells the storyteller and its author only. */
const INSTRUCTIONS = [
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
/** Lists that are for everybody, and what their entries tell the storyteller only. */
const INSTRUCTION_OF = { statSchema: 'instruction', toolSettings: 'instruction', musicTrackNotes: 'note' };
/** What a game master goes by; its name, guide and statistics are for everybody. */
const OF_GAME_MASTERS = ['systemPrompt', 'instruction', 'reminder'];
const GAME_MASTERS = ['dmConfig', 'dmConfigSnapshot'];
/** What their author has not published: changes, and what a summary said before. */
const UNPUBLISHED = ['revision', 'pendingRevision', 'draft', 'summarizedFrom'];
/** Records below these names belong to whoever the record around them belongs to, unless they say otherwise. */
const PARTS = ['characters', 'characterSnapshots', 'personas', 'personaSnapshots', 'revision', 'draft', 'body'];
/** Translations are of texts. Whatever else lies in them is a copy that nobody reads, with its secrets. */
const UNTRANSLATED = ['sheets', ...GAME_MASTERS, ...UNPUBLISHED, ...PARTS, ...Object.keys(INSTRUCTION_OF), 'codex'];

const isRecord = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What a record means for those inside it. */
interface Around {
  /** Whose they are, unless they say otherwise. */
  owner?: unknown;
  /** The author of a story in secret mode: the cast that they wrote for it is as secret. */
  keeper?: unknown;
  /** They stand in somebody's playthrough, where sheets are read and written by whoever plays. */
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

/** Somebody of a cast, who keeps the secrets of a story in secret mode also where they stand alone. */
export const inStory = <T extends Person>(story: Person | undefined, person: T): T =>
  story?.secretMode && person._userId === story._userId ? secretive(person) : person;

/** What everybody reads anyway is no secret, nor is what the reader has written. */
function secretive<T extends Person>(person: T): T {
  const { description, promptDescription = description, exampleDialogue, hasOwnDialogue } = person;
  const isOpen = promptDescription === description && (hasOwnDialogue || !exampleDialogue);
  return isOpen ? person : { ...person, secretMode: true };
}

type Works = Pick<Store, 'overview'>;
type Reader = { _id?: string } | null;

/**
 * A copy that is older than its secrets keeps them all the same. What has been deleted is secret to everybody but whoever
 * wrote it: nobody deletes to show what they had hidden.
 */
function hushed<One extends Person>(one: One, live: Person | undefined, reader: Reader): One {
  const isSecret = live ? live.secretMode : one._userId !== undefined && one._userId !== reader?._id;
  return isSecret && !one.secretMode ? { ...one, secretMode: true } : one;
}

/** The copy of somebody, with the secrets that they have by now. */
export const withNewSecret = <One extends Person & { _id?: string }>({ overview }: Works, one: One, reader: Reader) =>
  hushed(one, overview.glance('characters', one._id), reader);

/** The same for a story's cast, and for the one that its next version will have. */
export function withSecretsOfCast<T extends Partial<Storyline>>(store: Works, story: T, reader: Reader): T {
  const cast = (people?: Character[]) => people?.map(one => withNewSecret(store, one, reader));
  const { characterSnapshots, personaSnapshots, revision } = story;
  return {
    ...story,
    ...(characterSnapshots && { characterSnapshots: cast(characterSnapshots) }),
    ...(personaSnapshots && { personaSnapshots: cast(personaSnapshots) }),
    ...(revision?.body && { revision: { ...revision, body: withSecretsOfCast(store, revision.body, reader) } }),
  };
}

/** The same for the copy of a story and its cast. */
export const withNewSecrets = <T extends Storyline>(store: Works, copy: T, reader: Reader): T =>
  withSecretsOfCast(store, hushed(copy, store.overview.glance('storylines', copy._id), reader), reader);

/**
 * An answer as this reader may have it: of stories and characters that others wrote, wherever they stand in it, what is
 * meant for the storyteller and for their author is left out. What holds no secrets stays the same object.
 */
export function withoutSecrets<T>(
  reader: { _id: string } | null,
  answer: T,
  { owner, keeper, isPlayed }: Around = {},
): T {
  if (Array.isArray(answer)) {
    const parts = answer.map(part => withoutSecrets(reader, part, { owner, keeper, isPlayed }));
    return (parts.some((part, i) => part !== answer[i]) ? parts : answer) as T;
  }
  if (!isRecord(answer)) return answer;
  const author = answer._userId ?? owner;
  const inPlay = isPlayed || 'unlockedMediaIds' in answer || ('storylineSnapshot' in answer && 'players' in answer);
  const isKept = keeper !== undefined && author === keeper;
  const open = !inPlay && (isKept || answer.secretMode) ? withoutNotes(answer) : answer;
  const shown = reader && author === reader._id ? answer : forOthers(isKept ? secretive(open) : open, reader);
  // Beside the copy of a story that a playthrough has stand those who take part.
  const story = isRecord(answer.storylineSnapshot) ? answer.storylineSnapshot : answer;
  const within = story.secretMode ? (story._userId ?? author) : keeper;
  let result: Members = shown;
  for (const [name, value] of Object.entries(shown)) {
    if (typeof value !== 'object' || value === null) continue;
    const part = withoutSecrets(reader, value, {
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
    if (isRecord(master) && !(reader && master._userId === reader._id)) change[name] = without(master, OF_GAME_MASTERS);
  }
  if (Array.isArray(record.codex)) Object.assign(change, lockCodex(record.codex as CodexEntry[]));
  if (Array.isArray(record.media) && !('unlockedMediaIds' in record)) Object.assign(change, withoutHidden(record));
  if (record.secretMode) Object.assign(change, withoutInstructions({ ...record, ...change }));
  // What a voice was made after.
  if ('designPrompt' in record) change.designPrompt = undefined;
  if (isRecord(record.references) && 'voiceUrl' in record.references) change.references = undefined;
  Object.assign(change, withoutCopies(record));
  return Object.keys(change).length ? { ...record, ...change } : record;
}

/** No page shows what stands below the figures of a sheet before it is played with. */
const withoutNotes = (record: Members): Members =>
  isRecord(record.sheets) && record.sheets.custom ? { ...record, sheets: without(record.sheets, ['custom']) } : record;

const without = (record: Members, names: readonly string[]) =>
  names.some(name => name in record)
    ? Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)))
    : record;

/** Translations tell no more than the record does, which may be a card that says nothing of its secrets. */
function withoutCopies(record: Members): Members {
  const { locale, localeSnapshot, searchFields } = record;
  if (!isRecord(locale) && !isRecord(localeSnapshot) && !isRecord(searchFields)) return {};
  const hidden = INSTRUCTIONS.filter(name => record.secretMode || record[name] === undefined);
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

/** Pictures that are found in play are only counted. */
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
    INSTRUCTIONS.filter(name => name in record && !isOwn(name)).map(name => [name, undefined]),
  );
  for (const [name, instruction] of Object.entries(INSTRUCTION_OF)) {
    const entries = record[name];
    if (Array.isArray(entries))
      change[name] = entries.map(entry => (isRecord(entry) ? without(entry, [instruction]) : entry));
  }
  if (Array.isArray(record.media))
    change.media = record.media.map(entry => (isRecord(entry) ? withoutSecretDescription(entry) : entry));
  return change;
}

/** Every text waits to be read in play. What is to be found there, or is only for the storyteller, shows that it exists and no more. */
function lockCodex(codex: CodexEntry[]) {
  const isLocked = ({ hidden, unlockable }: CodexFlags) => hidden || unlockable;
  const people = codex.filter(isLocked).flatMap(({ assets = [] }) => assets.filter(({ type }) => type === 'character'));
  return {
    codex: codex.map(entry => {
      if (!isLocked(entry)) return { ...entry, assets: entry.assets?.filter(({ type }) => type === 'character') };
      // A slug is made of the title.
      const { category, writable, readOut, readOnce, unlockable, hidden, spoiler } = entry;
      return { category, writable, readOut, readOnce, unlockable, hidden, spoiler };
    }),
    ...(people.length && { codexLockedCharacterCount: people.length }),
  };
}
