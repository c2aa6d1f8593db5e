import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Character } from '@/types/character';
import type { Server } from '../../kit/area';
import type { Source } from '../../kit/mediaFiles';
import { normalize } from '../../kit/words';
import { isFirstName } from '../../models/language/firstNames';
import { commonnessOf } from '../../models/language/wordClasses';
import { namesOf, spellingOf } from '../../models/storyteller/names';
import type { VideoRequest } from '../../models/video/videoModel';
import type { User } from '../users/types';

/**
 * People whom a prompt names and everybody here knows: those of the stories that somebody plays or writes, and of those that
 * all may read. They come as they look in their own story.
 */
type Found = Required<Pick<VideoRequest, 'prompt' | 'people'>>;

/** So many playthroughs and people of each side are looked through: whoever was met long ago is among all the others. */
const [MAX_CHATS, MAX_PEOPLE, MAX_FRIENDS] = [30, 200, 4];

type Tools = Pick<Server, 'store' | 'artist' | 'files'> & { user: Pick<User, '_id'> };
interface Person {
  name: string;
  url: string;
}

const WORD = /\p{L}[\p{L}\p{M}'’-]*/gu;
/** Before these one speaks of a thing, and of nobody by that name. */
const ARTICLE = /\b(?:an?|the|my|your|his|her|their|our|its|this|that|some|any|no|every|of)$/i;

/** Puts the names into the wish as they are written, and finds out how those look. */
export async function namedPeopleIn(tools: Tools, prompt: string): Promise<Found> {
  const words = [...prompt.matchAll(WORD)].map(({ 0: word, index }) => ({
    word,
    at: index,
    folded: normalize(word).replace(/['’]s?$/, ''),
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
    const isWord = commonnessOf(folded) !== undefined;
    // Others' stories have an Anna, too, and nobody has to mean her.
    const isMeant = isWhole(other, said) || (!isFirstName(folded) && (isName || !isWord));
    // "The sleeping prince" isn't Prince Tavit, nor an amusement park anybody called Park.
    const isOnlyWord = known && isWord && !isCapital && namesOf(known).length > 1 && !isWhole(known, said);
    const person = (isOnlyWord ? undefined : known) ?? (isMeant ? other : undefined);
    if (person) found.add(person);
  }
  const people: { name: string; picture: Source; isDragon: boolean }[] = [];
  for (const { name, url } of found) {
    const picture = await tools.files.sourceOf(url);
    const shown = picture && (await tools.artist.who(url).catch(() => null));
    if (picture && shown?.people[0]) people.push({ name, picture, isDragon: Boolean(shown.people[0].face.dragon) });
  }
  const told = spelled(prompt, people);
  const mount = FLIGHT.test(prompt) ? people.find(({ isDragon }) => isDragon) : undefined;
  return {
    prompt: mount ? told.replace(new RegExp(escapeRegExp(mount.name), 'i'), () => 'the dragon') : told,
    people: people.filter(one => one !== mount).map(({ name, picture }) => ({ name, picture })),
  };
}

/** Whoever is ridden, or flies, is as large there as in the story. */
const FLIGHT = /\b(?:rid(?:es?|ing)|rode|fl(?:y|ies|ying|ew)|wings)\b/i;

const isWhole = (person: Person | undefined, said: ReadonlySet<string>) => {
  const names = person ? namesOf(person) : [];
  return names.length > 1 && names.every(name => said.has(normalize(name)));
};

/** "Riding brisket": whoever reads that takes it for meat. */
function spelled(prompt: string, people: readonly { name: string }[]) {
  const spelling = spellingOf([...people]);
  const names = prompt.replace(WORD, word => spelling(word.toLowerCase()) ?? word);
  // "Iron Kuo", whom nobody calls Iron.
  return people.reduce((text, { name }) => text.replace(new RegExp(escapeRegExp(name), 'i'), () => name), names);
}

/** By each of their names; who comes first is meant. */
function byName(people: Iterable<Pick<Character, 'name' | 'cover'>>, said: ReadonlySet<string>) {
  const known = new Map<string, Person>();
  for (const { name = '', cover } of people) {
    if (!cover?.url) continue;
    const person = { name, url: cover.url };
    for (const part of namesOf(person).map(normalize)) if (said.has(part) && !known.has(part)) known.set(part, person);
  }
  return known;
}

function nearTo({ store, user }: Tools, said: ReadonlySet<string>) {
  const chats = store.chats.where({ _userId: user._id }, { newest: true, limit: MAX_CHATS });
  const cast = new Set(chats.flatMap(({ _storylineId }) => store.overview.storyline(_storylineId)?.cast ?? []));
  const own = store.characters.where({ _userId: user._id }, { newest: true, limit: MAX_PEOPLE });
  const met = [...cast].slice(0, MAX_PEOPLE).flatMap(id => store.characters.get(id) ?? []);
  return byName([...own, ...met], said);
}

function everybody({ store }: Tools, said: ReadonlySet<string>) {
  const named = store.overview
    .characters()
    .filter(({ name = '' }) => namesOf({ name }).some(one => said.has(normalize(one))));
  const fame = ({ engagement }: (typeof named)[0]) => engagement?.chatCount ?? 0;
  return byName(
    named.toSorted((a, b) => fame(b) - fame(a)),
    said,
  );
}
