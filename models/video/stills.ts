import { hasTypicalPlace, thingHeight, typicalPlacesOfThing } from '../../art/things/thingProperties';
import { type PairAction, pairActions } from '../artist/pairActions';
import { read } from '../artist/reading';
import { placeByWord } from '../artist/words';
import { parseEnglishText } from '../language/grammar';
import { findFirstPronoun } from '../language/pronouns';
import { isShownByJourney } from './motions';
import { isShownByGesture } from './portraits/gestures';
import { parseVideoEffects } from './videoEffects';

const replaceNames = (text: string) =>
  parseEnglishText(text).named.reduce((left, { kind, called, name, told, sex }) => {
    if (!called || kind === 'place' || !/\p{Lu}/u.test(called)) return left;
    const noun = name === called ? { she: 'woman', he: 'man' }[sex ?? 'he'] : name;
    return left.replace(told, () => `a ${noun}`);
  }, text);

/** The prompt nearest to the user's words comes first. */
export const stillPicturePromptsFor = (text: string): string[] =>
  [...new Set([text, replaceNames(text)])].filter(Boolean);

const JOINT = '(?:and|then|but)';
const BETWEEN_CLAUSES = new RegExp(`(?<=[,;:.!?])\\s+|\\s+(?=${JOINT}\\s)`, 'i');
const BEGINS = new RegExp(`^${JOINT} `, 'i');
const MARGINS = new RegExp(`^${JOINT} | ${JOINT}$|[,;:.!?]+$`, 'gi');

/** "A cat and a dog fight" is only one clause. */
function clausesOf(text: string): string[] {
  const clauses: string[] = [];
  for (const part of text.split(BETWEEN_CLAUSES)) {
    const before = clauses.at(-1);
    const isOpen = before && !/[,;:.!?]$/.test(before) && !parseEnglishText(before).events.length;
    if (isOpen) clauses.splice(-1, 1, `${before} ${part}`);
    else clauses.push(part);
  }
  return clauses;
}

const stemsOf = (text: string) =>
  (text.toLowerCase().match(/\p{L}{3,}/gu) ?? [])
    .filter(word => !/^(?:the|that|are|and|his|her|its)$/.test(word))
    .map(word => word.slice(0, 3));

const join = (before: string, clause: string) =>
  `${before}${BEGINS.test(clause) || /\W$/.test(before) ? '' : ','} ${clause}`;
const ENDS_OPEN = /[,;:]$/;

function countPeopleIfEmbracing(text: string): number {
  const { together, people } = read(text, undefined, undefined, true);
  const { isClasped, carried }: Partial<PairAction> = together ? pairActions[together] : {};
  return isClasped || carried ? people.length : 0;
}

/** Reading each clause of a long text would take too long. */
const MAX_CHECKED_CLAUSES = 8;
const BEGINS_WITH_PRONOUN = new RegExp(`^(?:${JOINT} )*(?:s?he|they)\\b`, 'i');

/**
 * A picture shows one moment. In "they kiss and she has to run", the artist would draw the running woman as a third
 * person, so such clauses are removed, and those without which the embrace can be drawn.
 */
export function removeClausesAfterEmbrace(text: string) {
  const removed: string[] = [];
  const clauses = clausesOf(text);
  if (clauses.length > MAX_CHECKED_CLAUSES) return { picture: text, missing: removed };
  let [picture = ''] = clauses;
  let count = countPeopleIfEmbracing(picture);
  for (const clause of clauses.slice(1)) {
    const after = join(picture, clause);
    const all = countPeopleIfEmbracing(after);
    if (count && all !== count && (all < count || BEGINS_WITH_PRONOUN.test(clause))) {
      removed.push(clause.replace(MARGINS, ''));
    } else [picture, count] = [after, all];
  }
  return { picture: removed.length ? picture.replace(ENDS_OPEN, '') : text, missing: removed };
}

function findShortestQuotation(phrase: string, text: string): string {
  const stems = new Set(stemsOf(phrase));
  const words = [...text.matchAll(/\p{L}{3,}/gu)]
    .map(({ 0: word, index }) => ({ stem: word.toLowerCase().slice(0, 3), from: index, to: index + word.length }))
    .filter(({ stem }) => stems.has(stem));
  const parts = words.flatMap(({ from }, i) => {
    const end = words.findIndex(
      (_, last) => last >= i && [...stems].every(stem => words.slice(i, last + 1).some(one => one.stem === stem)),
    );
    return end < 0 ? [] : text.slice(from, words[end]!.to);
  });
  return stems.size
    ? parts.reduce((best, part) => (part.length < best.length ? part : best), parts[0] ?? phrase)
    : phrase;
}

/** Without "he dips it in water", the artist wouldn't know that the blacksmith is a man. */
function keepGender(text: string, picture: string) {
  const pronoun = findFirstPronoun(text);
  if (!pronoun || findFirstPronoun(picture)) return picture;
  const [somebody, ...others] = parseEnglishText(picture).named.filter(({ kind }) => kind === 'person');
  if (!somebody || others.length || !read(picture, undefined, undefined, true).people[0]?.isGuessed) return picture;
  if (somebody.count === 2 || somebody.told === 'they') return picture.replace(somebody.told, 'a man and a woman');
  const gender = pronoun === 'she' ? 'female' : 'male';
  return picture.replace(somebody.told, told => told.replace(/^(?:(?:an?|the|my|one) )?/i, () => `a ${gender} `));
}

const PLACE = / (?:under|in|on|behind|inside) (the [\w-]+)/;

/** Pictures of single clauses, for prompts that can't be drawn as a whole. */
export function splitIntoClauses(text: string): { picture: string; missing: string[] }[] {
  const clauses = text
    .split(/[,;:.!?]+(?:\s+|$)|\s(?:and|then|but|while|as|when|until)\s/)
    .filter(Boolean)
    .slice(0, MAX_CHECKED_CLAUSES);
  const withEvents = clauses.flatMap(clause => {
    const { named, events } = parseEnglishText(clause);
    const isOfSomebody = events.some(({ by }) => /^(?:person|animal)$/.test(named[by[0] ?? -1]?.kind ?? ''));
    const isUsable = events.length && clause !== text && !/^(?:some|any|every|no)(?:thing|body|one)\b/i.test(clause);
    return isUsable ? { clause, isOfSomebody } : [];
  });
  // A picture without the people and animals of the prompt would show the wrong thing.
  const isAboutSomebody = withEvents.some(({ isOfSomebody }) => isOfSomebody);
  return withEvents
    .filter(({ isOfSomebody }) => isOfSomebody === isAboutSomebody)
    .map(({ clause }) => ({
      picture: clause.replace(/(?<= (?:on|in|under|behind|inside) )it\b/, it => PLACE.exec(text)?.[1] ?? it),
      missing: clauses.filter(one => one !== clause),
    }));
}

/** Returns undefined if the offer, which a refusal contains, lacks the main person, animal or thing of the prompt. */
export function describeOfferedPicture(text: string, offer: string) {
  const { named } = parseEnglishText(text);
  const alive = named.filter(({ kind }) => /^(?:person|animal)$/.test(kind));
  const main = alive.length ? alive : named.filter(({ kind }) => kind !== 'idea').slice(0, 1);
  const shown = stemsOf(offer);
  const isShown = (phrase: string) => stemsOf(phrase).every(stem => shown.includes(stem));
  if (!main.some(({ noun }) => isShown(noun))) return undefined;
  const missing = text.split(offer).flatMap(part => clausesOf(part.trim()).filter(clause => !isShown(clause)));
  return { picture: offer, missing: missing.map(clause => clause.replace(MARGINS, '')) };
}

/**
 * Removes the clauses that a picture can show only in part; the first clause always stays. `missing` lists what the
 * artist can't draw; the returned list contains the removed clauses instead.
 */
export function removeUndrawableClauses(text: string, missing: readonly string[]) {
  const clauses = clausesOf(text);
  const stems = clauses.map(stemsOf);
  const removed = new Set<number>();
  const left = missing.filter(phrase => {
    const shared = stems.map(own => stemsOf(phrase).filter(stem => own.includes(stem)).length);
    const at = shared.indexOf(Math.max(...shared));
    if (at > 0) removed.add(at);
    return at <= 0;
  });
  // In "she shakes her head and walks away", the second clause has no subject without the first.
  const hasSubject = clauses.map(clause => parseEnglishText(clause.replace(BEGINS, '')).events[0]?.by.length !== 0);
  for (const i of clauses.keys()) if (removed.has(i - 1) && hasSubject[i - 1] && !hasSubject[i]) removed.add(i);
  // Of "runs off between the stalls", the picture can still show the running.
  const kept = clauses.flatMap((clause, i) => (removed.has(i) ? (RUNS.exec(clause)?.[0] ?? []) : clause));
  const parsed = parseEnglishText(text);
  const isMoving = (one: string) =>
    parsed.events.some(
      event =>
        (isShownByJourney(parsed, event) || isShownByGesture(parsed, event)) &&
        (event.told.includes(one) || one.includes(event.told)) &&
        [...event.by.slice(0, 1), ...event.what].every(id => kept.join().includes(parsed.named[id]!.noun)),
    );
  // A thing that can't be drawn "on his tower" would stand beside the person.
  const misplaced = left.filter(phrase => MISPLACED.test(phrase));
  const drawable = misplaced.reduce(
    // A person who looks under a bed can at least stand beside it.
    (all, phrase) =>
      all.replace(` ${phrase}`, () => (/^(?:under|behind) /.test(phrase) ? phrase.replace(/^\w+/, ' beside') : '')),
    keepGender(text, kept.reduce(join).replace(ENDS_OPEN, '')),
  );
  const picture = addPlace(drawable, [...misplaced, ...clauses.filter((_, i) => removed.has(i))].join('. '));
  return {
    picture,
    missing: [
      ...left.map(phrase => findShortestQuotation(phrase, text)),
      ...[...removed].map(i => clauses[i]!.replace(MARGINS, '')),
    ].filter(one => !isWeather(one) && !isMoving(one)),
  };
}

/** Removed words may tell where the picture is, as in "looks up at the pyramid". */
function addPlace(picture: string, removed: string) {
  if (!removed || read(picture, undefined, undefined, true).place) return picture;
  const { place, things } = read(removed);
  const large = things.find(({ name }) => thingHeight(name) >= 1.7 && hasTypicalPlace(name));
  const found = place ?? (large && typicalPlacesOfThing(large.name)[0]);
  return found && placeByWord.get(found) === found ? `${picture}, in the ${found}` : picture;
}

const RUNS = new RegExp(`^(?:${JOINT} )?(?:runs|runn?ing|flees|rushes|sprints|races)(?: off| away)?\\b`, 'i');
const MISPLACED = /^(?:on|in|inside|under|behind|over) (?:an?|the|his|her|their|my) /;

const MAX_WORDS_ABOUT_WEATHER = 5;

/** The video adds weather and light to the picture, so they aren't missing. */
function isWeather(text: string) {
  const { air, light, lamp } = parseVideoEffects(text);
  return Boolean(air || light || lamp) && text.split(' ').length <= MAX_WORDS_ABOUT_WEATHER;
}
