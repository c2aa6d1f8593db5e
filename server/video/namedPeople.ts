import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Character } from '@/types/character';
import type { ServerServices } from '../../kit/area';
import type { MediaSourceFile } from '../../kit/mediaFiles';
import { normalizeForSearch } from '../../kit/searchWords';
import { isFirstName } from '../../models/language/firstNames';
import { wordFrequencyOf } from '../../models/language/wordClasses';
import { createCharacterNameSpellingLookup, getCharacterNameParts } from '../../models/storyteller/names';
import type { VideoRequest } from '../../models/video/videoModel';
import type { User } from '../users/types';

type Found = Required<Pick<VideoRequest, 'prompt' | 'people'>>;

const [MAX_CHATS, MAX_PEOPLE, MAX_FRIENDS] = [30, 200, 4];

type Tools = Pick<ServerServices, 'store' | 'artist' | 'files'> & { user: Pick<User, '_id'> };
interface Person {
  name: string;
  url: string;
}

const WORD = /\p{L}[\p{L}\p{M}'’-]*/gu;
/** After one of these words, a word is a common noun and not a name. */
const ARTICLE = /\b(?:an?|the|my|your|his|her|their|our|its|this|that|some|any|no|every|of)$/i;

/** Also corrects the spelling of the characters' names in the prompt. */
export async function findCharactersNamedInPrompt(tools: Tools, prompt: string): Promise<Found> {
  const words = [...prompt.matchAll(WORD)].map(({ 0: word, index }) => ({
    word,
    at: index,
    folded: normalizeForSearch(word).replace(/['’]s?$/, ''),
  }));
  const said = new Set(words.map(one => one.folded));
  const [near, others] = [nearTo(tools, said), everybody(tools, said)];
  const found = new Set<Person>();
  for (const { word, at, folded } of words) {
    if (found.size >= MAX_FRIENDS) break;
    const [known, other] = [near.get(folded), others.get(folded)];
    if (!known && !other) continue;
    const isCapital = /^\p{Lu}/u.test(word);
    const before = prompt.slice(0, at).trimEnd();
    const isName = isCapital && (/^\p{Lu}{3}/u.test(word) || !/(?:^|[.!?:]["”’']?)$/.test(before));
    if (!isName && ARTICLE.test(before)) continue;
    const isWord = wordFrequencyOf(folded) !== undefined;
    // A first name alone doesn't refer to a character of another user's story.
    const isMeant = isWhole(other, said) || (!isFirstName(folded) && (isName || !isWord));
    // A common word isn't a name: "the sleeping prince" isn't Prince Tavit, and "an amusement park" isn't a character
    // called Park.
    const isOnlyWord =
      known && isWord && !isCapital && getCharacterNameParts(known).length > 1 && !isWhole(known, said);
    const person = (isOnlyWord ? undefined : known) ?? (isMeant ? other : undefined);
    if (person) found.add(person);
  }
  const people: { name: string; picture: MediaSourceFile; isDragon: boolean }[] = [];
  for (const { name, url } of found) {
    const picture = await tools.files.sourceOf(url);
    const shown = picture && (await tools.artist.who(url).catch(() => null));
    if (picture && shown?.people[0]) people.push({ name, picture, isDragon: Boolean(shown.people[0].face.dragon) });
  }
  const text = spelled(prompt, people);
  const mount = FLIGHT.test(prompt) ? people.find(({ isDragon }) => isDragon) : undefined;
  return {
    prompt: mount ? text.replace(new RegExp(escapeRegExp(mount.name), 'i'), () => 'the dragon') : text,
    people: people.filter(one => one !== mount).map(({ name, picture }) => ({ name, picture })),
  };
}

/** With these words, a character who is a dragon appears as a full-size dragon, not by its portrait. */
const FLIGHT = /\b(?:rid(?:es?|ing)|rode|fl(?:y|ies|ying|ew)|wings)\b/i;

const isWhole = (person: Person | undefined, said: ReadonlySet<string>) => {
  const names = person ? getCharacterNameParts(person) : [];
  return names.length > 1 && names.every(name => said.has(normalizeForSearch(name)));
};

/** Writes names with capital letters: in "riding brisket", the model would take the name for meat. */
function spelled(prompt: string, people: readonly { name: string }[]) {
  const spelling = createCharacterNameSpellingLookup([...people]);
  const names = prompt.replace(WORD, word => spelling(word.toLowerCase()) ?? word);
  // Names that begin with a common word, such as "Iron Kuo", are corrected as a whole.
  return people.reduce((text, { name }) => text.replace(new RegExp(escapeRegExp(name), 'i'), () => name), names);
}

function findCharactersByNameParts(people: Iterable<Pick<Character, 'name' | 'cover'>>, said: ReadonlySet<string>) {
  const known = new Map<string, Person>();
  for (const { name = '', cover } of people) {
    if (!cover?.url) continue;
    const person = { name, url: cover.url };
    for (const part of getCharacterNameParts(person).map(normalizeForSearch))
      if (said.has(part) && !known.has(part)) known.set(part, person);
  }
  return known;
}

function nearTo({ store, user }: Tools, said: ReadonlySet<string>) {
  const chats = store.chats.where({ _userId: user._id }, { newest: true, limit: MAX_CHATS });
  const cast = new Set(chats.flatMap(({ _storylineId }) => store.overview.storyline(_storylineId)?.cast ?? []));
  const own = store.characters.where({ _userId: user._id }, { newest: true, limit: MAX_PEOPLE });
  const met = [...cast].slice(0, MAX_PEOPLE).flatMap(id => store.characters.get(id) ?? []);
  return findCharactersByNameParts([...own, ...met], said);
}

function everybody({ store }: Tools, said: ReadonlySet<string>) {
  const named = store.overview
    .characters()
    .filter(({ name = '' }) => getCharacterNameParts({ name }).some(one => said.has(normalizeForSearch(one))));
  const fame = ({ engagement }: (typeof named)[0]) => engagement?.chatCount ?? 0;
  return findCharactersByNameParts(
    named.toSorted((a, b) => fame(b) - fame(a)),
    said,
  );
}
