/*
 * Builds the English sentences that tell somebody which parts of a prompt the picture can't show,
 * and what could be drawn instead. The functions receive the split prompt and, mostly, the weighed
 * parts, and cut phrases out of the text by the from and to offsets, so the user's own wording
 * survives. Missing parts become bare phrases first, and a later step adds articles and joins them
 * into one sentence; a refusal instead picks a single reason. Parts are looked up with indexOf, so
 * the weighed list must hold the same objects as the prompt's own list.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { removeRepeatedPhrases } from '@/helpers/text/removeRepeatedPhrases';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { thingHeight } from '../../../art/things/thingProperties';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { baseFormsOfIrregularVerbs } from '../../language/inflect';
import { isFunctionWord } from '../../language/tagWordClasses';
import { wordClassFrequenciesOf } from '../../language/wordClasses';
import { findDrawingForNoun, lookUpSingularWord } from '../reading/wordMeanings';
import { parseArtStyle } from '../retouch';
import { addArticle, joinWithOr } from '../unknownWords';
import { accessoryNameByWord, colourByWord, garmentByWord, placeByWord } from '../words';
import { categorizePromptNoun, findActionRoles } from './actionRoles';
import type { PromptPart, SplitPrompt } from './promptParts';
import { toGerund } from './verbs';
import { BODY_PART_WORDS } from './visibilityWords';
import type { VisibleShare, WeightedPart } from './visibleShare';

/**
 * Taken off before an article is added, so that "my red car" becomes "a red car" and not "a my red
 * car".
 */
const OWNERS = /^(?:my|your|his|her|their|our|its|the|this|that|these|those|some|another|all|both) /i;
const COUNTS =
  /^(?:two|three|four|five|six|seven|eight|nine|ten|several|many|some) |\b(?:everyone|everybody|someone|somebody|something|children|men|women|people|mice|geese|clothes|bread|cheese|rice|pasta|snow|water|fire|lightning|money|fruit|sushi|ramen)$/i;

const STUFF = /^(?:rain|snow|fog|mist|hail|lightning|thunder|sand|smoke|water|mud)$/;

/**
 * Names a part with a fitting article. Translated prompts use just the head, others the words of
 * the prompt: "my late father" loses "late" through DEPARTED, matches KIN and becomes "your
 * father".
 */
function nounOf({ text, isTranslated }: SplitPrompt, part: PromptPart) {
  const match = text.slice(part.from, part.to).replace(DEPARTED, '');
  // Messages address the user: "my mother" becomes "your mother".
  if (!isTranslated && KIN.test(match)) return match.replace(/^\w+/, 'your');
  const said = isTranslated ? part.head : match.replace(OWNERS, '').replace(/ of$/, '');
  // Equality with both head and match means the word stood alone, without "the" or "my", so a name
  // such as "paris" gets its capital and no article.
  if (said === part.head && said === match && isName(said)) return capital(said);
  // A capital after a space marks a proper name, such as "Eiffel Tower", unless the phrase brings
  // its own "a" or "an".
  const isNamed = /\s\p{Lu}/u.test(said) && !/^an? /i.test(said);
  // Materials and weather need no article, such as "sand" or "rain".
  const isStuff = STUFF.test(part.head) || (part.lead !== '' && text.slice(part.from, part.to) === part.text);
  return isNamed || isStuff || COUNTS.test(said) ? lowerCount(said) : addArticle(said);
}
/**
 * The lookahead leaves the relative in place and requires one, so "late" stays in "a late train".
 */
const DEPARTED =
  /\b(?:late|deceased|departed|dead) (?=(?:\p{L}+ )?(?:husband|wife|m[ou]m|mother|father|dad|brother|sister|son|daughter|grand\p{L}+|nan|uncle|aunt|friend|partner|dog|cat)\b)/iu;
const KIN =
  /^(?:my|our) (?:\p{L}+ ){0,2}(?:husband|wife|m[ou]m|mother|father|dad|brother|sister|son|daughter|grand\p{L}+|nan|uncle|aunt|friend|partner|boyfriend|girlfriend)\b/iu;

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
/**
 * A lowercase word without a drawing counts as a name if it is a kind of city, country or
 * municipality, or if it is no known place and has no frequency in any word class.
 */
const isName = (word: string) =>
  /^\p{Ll}{3,}$/u.test(word) &&
  !isFunctionWord(word) &&
  findDrawingForNoun(word) === undefined &&
  (hypernymsOfNoun(word).some(kind => /^(?:city|country|municipality)$/.test(kind)) ||
    !(placeByWord.has(word) || Object.values(wordClassFrequenciesOf(word)).some(Boolean)));

/**
 * Lowercases just the matched count, so "Two foxes" can stand inside a sentence while capitals
 * elsewhere in the phrase stay.
 */
const lowerCount = (said: string) => said.replace(COUNTS, found => found.toLowerCase());

/**
 * In a translated prompt, a head that also occurs in the original wording came through
 * untranslated, so it counts as not understood unless it has a drawing or is a known place.
 */
const isForeign = ({ isTranslated, said }: SplitPrompt, { head, isForeign }: PromptPart) =>
  isForeign ||
  (isTranslated &&
    said.toLowerCase().includes(head) &&
    findDrawingForNoun(head) === undefined &&
    !placeByWord.has(head));
const quoted = (word: string) => `“${word}”`;

const NEXT = /[,.;:!?()\n–—]|\s(?:and|while|but|who|whose|which|that|because|as|so|when|where)\s/;
const MAX_LENGTH = 12;

/**
 * Quotes an action with the words that belong to it: the gerund, then the prompt's text up to the
 * next punctuation, conjunction or separate action. For "a fox chasing a ball, at night" the
 * result is "chasing a ball".
 */
function quoteAction(taken: SplitPrompt, part: PromptPart): string {
  const { parts, text, isTranslated } = taken;
  const verb = toGerund(part.head);
  const at = parts.indexOf(part);
  if (isTranslated) return parts[at + 1]?.clause === part.clause ? `${verb} ${nounOf(taken, parts[at + 1]!)}` : verb;
  // This offset counts from part.to, not from the start of the text, and is -1 if nothing ends the
  // action.
  const stop = text.slice(part.to).search(NEXT);
  // An infinitive after "to" and a verb in "ed" usually continue the same action, so neither ends
  // the quote.
  const other = parts.find(
    one =>
      one.kind === 'deed' && one.from > part.from && !/\bto\s*$/.test(text.slice(0, one.from)) && !/ed$/.test(one.head),
  );
  // In "a bird made of cogs", "made of cogs" belongs to the bird and is not a separate action.
  const isWhole = other && /^(?:made|built|filled)$/.test(other.head);
  const before = other && parts[parts.indexOf(other) - 1];
  // The noun before the next action may be its doer. In "walking home with a dog barking", the
  // quote ends before " with ". In "walking with a dog barking", " with " starts right at part.to,
  // so the cut falls before "barking" and the dog stays.
  const theirs = before?.lead === 'with' ? text.lastIndexOf(' with ', before.from) : -1;
  const next = other && (theirs > part.to ? theirs : other.from);
  const end = Math.min(stop < 0 ? text.length : part.to + stop, (!isWhole && next) || text.length);
  const said = text.slice(part.to, end).trimEnd();
  // The text after the verb normally starts with a space, so the first element is empty and the
  // limit of 12 leaves eleven words.
  const words = said.split(' ');
  if (words.length <= MAX_LENGTH) return verb + said;
  // A long quote ends with the last part that fits completely, so no noun is cut in half; if none
  // fits, the verb stands alone.
  const last = parts.findLast(
    one => one.from > part.to && one.to - part.to <= words.slice(0, MAX_LENGTH).join(' ').length,
  );
  return verb + text.slice(part.to, last?.to ?? part.to);
}

/**
 * Adds "the" unless the phrase can't take it: actions, single adverbs, phrases that start with a
 * function word, quotes and "no …" stay as they are. A phrase starting with "that" must pass
 * unchanged, because formatMissingParts matches on it afterwards.
 */
export function addDefiniteArticle(phrase: string, taken: SplitPrompt): string {
  const { parts } = taken;
  const [first = ''] = phrase.toLowerCase().split(' ');
  const isDeed = parts.some(({ kind, head }) => kind === 'deed' && toGerund(head) === first);
  if (
    phrase === first &&
    isName(first) &&
    !new RegExp(`\\b(?:an?|the|his|her|its) ${escapeRegExp(first)}`, 'i').test(taken.text)
  )
    return capital(first);
  const { adverb = 0, noun = 0, adjective = 0 } = wordClassFrequenciesOf(first);
  const isHow = phrase === first && adverb > 0 && adverb >= noun + adjective;
  return isDeed || isHow || isFunctionWord(first) || /^(?:“|no |anything |[a-z]+ed by )/.test(phrase)
    ? phrase
    : `the ${phrase}`;
}

/** "Lit" becomes "the window is lit", for example. */
export function addSubjectToPhrase(
  said: string,
  { from }: Pick<PromptPart, 'from'>,
  { text, parts }: SplitPrompt,
): string {
  // A phrase of several words already explains itself. A single word gets its context from the
  // prompt, but no article yet.
  if (said.includes(' ')) return said;
  const before = parts.filter(({ kind, to, isLess }) => kind === 'noun' && to <= from && !isLess);
  // A pronoun clause directly before the word is reused, so "she is " plus "crying" gives "she is
  // crying".
  const [clause] = /\b(?:he|she|they)(?:['’]\p{L}+)?(?: \p{L}+){0,3} $/iu.exec(text.slice(0, from)) ?? [];
  if (clause) return clause.toLowerCase() + said;
  const who = before.at(-1);
  const { verb = 0, noun = 0, adjective = 0 } = wordClassFrequenciesOf(said.toLowerCase());
  if (!who) return said;
  if (verb > noun + adjective && /ing$/.test(said)) return `${who.head} ${said}`;
  // A finished action reads differently for people: "man who has vanished", but "cracked window".
  const isDone = verb > noun && (baseFormsOfIrregularVerbs.has(said) || /ed$/.test(said));
  if (isDone && findDrawingForNoun(who.head) === 'person') return `${who.head} who has ${said}`;
  return isDone || adjective > noun + verb || /(?:y|ful|less|ish)$/.test(said) ? `${said} ${who.head}` : said;
}

/**
 * Yields "that the boat is leaking" for an action with exactly one doer who is not the first noun
 * of the prompt. Otherwise it returns undefined and the caller describes the action without its
 * doer.
 */
function describeOtherAction(taken: SplitPrompt, part: PromptPart): string | undefined {
  const { parts, text, isTranslated } = taken;
  const before = parts[parts.indexOf(part) - 1];
  const between = before?.kind === 'noun' ? text.slice(before.to, part.from) : '';
  // "A dog that is barking" and "a girl with a dog barking" both tie the action to the noun right
  // before it, so the general search for doers is skipped.
  const isTheirs = /^ (?:who|that)(?: is| are| was)? $/.test(between) || (between === ' ' && before!.lead === 'with');
  const [doer, other] = isTheirs ? [before!] : findActionRoles(parts, part).doers;
  const first = parts.find(({ kind }) => kind === 'noun');
  if (isTranslated || !doer || other || doer === first || doer.clause !== part.clause) return undefined;
  const isAimed = parts[parts.indexOf(part) + 1]?.clause === part.clause;
  // The sentence needs "is" or "are" before the verb, so a form without "ing" or "ed" won't fit.
  if ((isAimed && categorizePromptNoun(doer) === 'thing') || !/(?:ing|ed)$/.test(toGerund(part.head))) return undefined;
  const who = /\p{Lu}/u.test(doer.text) ? doer.text : `the ${doer.text}`;
  return `that ${who} ${isSeveral(doer) ? 'are' : 'is'} ${quoteAction(taken, part)}`;
}
/**
 * The class before the final "s" keeps "glass" and "octopus" singular, while "dogs" counts as
 * several.
 */
const isSeveral = ({ head }: PromptPart) => /[^su]s$|^(?:children|men|women|people|mice|geese|sheep)$/.test(head);

/**
 * Returns one phrase for each missing or misplaced part in the order of the prompt, skipping those
 * already covered by another phrase. The order of the checks matters: a foreign word is quoted
 * before anything tries to inflect it.
 */
export function listMissingParts(taken: SplitPrompt, weighed: readonly WeightedPart[]): string[] {
  const { text, parts } = taken;
  const all = weighed.flatMap(({ part, isShown, isAstray }, i) => {
    if (isShown && !isAstray) return [];
    if (isForeign(taken, part)) return quoted(part.text);
    if (part.kind === 'deed' && /\bto\s*$/.test(text.slice(0, part.from))) return [];
    if (part.kind === 'deed')
      return describeOtherAction(taken, part) ?? addSubjectToPhrase(quoteAction(taken, part), part, taken);
    if (part.isLess) return `no ${part.text}`;
    // The thing itself is visible and just its position is wrong, so the preposition has to be
    // named, as in "in the bottle".
    if (isAstray) return `${part.lead} ${text.slice(part.from, part.to)}`;
    // An object right after a missing action is already part of that action's quote, so "chasing a
    // ball" isn't followed by "ball". The index check is needed because weighed leaves out parts
    // without a verdict, so neighbours there need not be neighbours in the prompt.
    const before = weighed[i - 1];
    const isNamed =
      before?.part.kind === 'deed' && !before.isShown && parts.indexOf(part) === parts.indexOf(before.part) + 1;
    if (isNamed) return [];
    // After an article, the word is a noun, such as "cold" in "a cold".
    return isFunctionWord(text.slice(part.from).split(' ')[0]!.toLowerCase())
      ? part.text
      : addSubjectToPhrase(part.text, part, taken);
  });
  return removeRepeatedPhrases(all);
}

/**
 * Gives one reason for a refusal, the first that applies: an unknown word, an action, a misplaced
 * part, then the first missing part. Later checks rely on earlier ones having returned.
 */
export function formatRefusal(
  taken: SplitPrompt,
  { weighed, lost, subject }: VisibleShare,
  absent: readonly string[],
): string {
  const missing = weighed.filter(({ isShown, isAstray }) => !isShown || isAstray);
  const strange = missing.find(({ part }) => isForeign(taken, part));
  if (strange) return `I don't understand ${quoted(strange.part.text)} yet.`;
  const who = absent[0] ? addArticle(absent[0]) : 'somebody';
  // Names the doers from the prompt if there are some, otherwise the first absent name or
  // "somebody".
  const whoDoes = (part: PromptPart) => {
    const doers = findActionRoles(taken.parts, part).doers.map(one => nounOf(taken, one));
    return `I can't draw ${doers.length ? listedAs(doers) : who} ${quoteAction(taken, part)} yet.`;
  };
  const main = taken.parts.find(({ kind }) => kind === 'deed');
  if (absent.length && main && !lost) return whoDoes(main);
  const part = missing.find(({ part }) => part.kind === 'deed')?.part;
  if (lost === 'deed' && part) return whoDoes(part);
  const [first] = missing;
  if (first?.part.kind === 'deed') return whoDoes(first.part);
  // If the first missing part is the object of an action, the whole action is named, even if the
  // action itself counts as shown.
  const before = first && taken.parts[taken.parts.indexOf(first.part) - 1];
  if (lost && lost !== 'subject' && before?.kind === 'deed' && before.clause === first!.part.clause)
    return whoDoes(before);
  const astray = missing.find(({ isAstray }) => isAstray)?.part;
  if (subject && astray && (lost === 'place' || first!.isAstray)) {
    // The quote ends at the misplaced part, so a closing "in it" is added back: "a bottle with a
    // ship in it".
    const [where = ''] = /^ (?:in|inside|within) (?:it|them)\b/.exec(taken.text.slice(astray.to)) ?? [];
    return `I can't draw ${nounOf(taken, subject)} ${astray.lead} ${taken.text.slice(astray.from, astray.to)}${where} yet.`;
  }
  if (!first) return "I can't tell what to draw from this.";
  const { lead, from, to } = first.part;
  return subject &&
    first.part !== subject &&
    (/^(?:in|at)$/.test(lead) || (lead === 'with' && BODY_PART_WORDS.test(first.part.head)))
    ? `I can't draw ${nounOf(taken, subject)} ${lead} ${taken.text.slice(from, to)} yet.`
    : `I can't draw ${nounOf(taken, first.part)} yet.`;
}

/**
 * The first replacement turns "that the window is cracked" into "the cracked window". It must skip
 * words in "ing", which the second one handles.
 */
export function formatMissingParts(taken: SplitPrompt, leftOut: readonly string[]) {
  // Shortens "that the boat is leaking" to "the boat leaking".
  const named = leftOut.map(one =>
    addDefiniteArticle(one, taken)
      .replace(/^that the (\S+) (?:is|are) (\S+(?<!ing))$/, 'the $2 $1')
      .replace(/^that (.{2,60}?) (?:is|are) /, '$1 '),
  );
  // Names at most three parts, however many are missing.
  return `I can't draw ${joinWithOr(named.slice(0, 3))} yet.`;
}

const listedAs = (names: readonly string[]) => names.slice(0, 2).join(' and ');

/**
 * Tells whether a thing can carry a picture by itself: people, animals with a head area, and
 * things at least 0.5 high. Words without a drawing fail.
 */
function isWorthIt(head: string) {
  const name = findDrawingForNoun(head);
  if (!name) return false;
  return name === 'person' || findAnimalHeadArea(name) !== undefined || thingHeight(name) >= 0.5;
}

/** The shorter prompt may be refused, too. */
export function removeUndrawableParts(
  { text, parts, isTranslated }: SplitPrompt,
  weighed: readonly WeightedPart[],
): string {
  // An empty result means that there is no shorter prompt to offer.
  if (isTranslated) return '';
  const lost = new Set(weighed.flatMap(({ part, isShown, isAstray }) => (!isShown || isAstray ? part : [])));
  const kept = new Set<string>();
  let rest = '';
  let at = 0;
  // The action dropped last. Its target after "to" may still be kept: if "talking" is dropped from
  // "a man talking to a horse", the result is "a man and a horse".
  let undone: PromptPart | undefined;
  for (const [i, part] of parts.entries()) {
    const isAim = undone?.clause === part.clause && part.lead === 'to';
    if (part.kind === 'deed') {
      const aim = parts[i + 1];
      // An action also goes if nothing kept stands before it, as it would have no doer, or if the
      // target it is aimed at is lost.
      const isUndone = !rest || lost.has(part) || (aim?.lead === 'to' && lost.has(aim));
      undone = isUndone ? part : undefined;
    }
    if (!lost.has(part) && part !== undone && !kept.has(part.head) && (!isAim || isWorthIt(part.head))) {
      // The connecting words are copied from the prompt, except after a dropped action, where "to"
      // would make no sense. Nothing is put before the first kept part.
      rest += (rest && (isAim ? ' and ' : text.slice(at, part.from))) + text.slice(part.from, part.to);
      kept.add(part.head);
    }
    // Moves past dropped parts, too, which removes their preposition with them: without the laser,
    // "a fox with a laser in a forest" becomes "a fox in a forest".
    at = part.to;
  }
  // Keeps whatever follows the first comma after the last part, such as a style.
  const manner = /,.*$/s.exec(text.slice(at))?.[0] ?? '';
  return (rest + manner)
    .replace(/\b(?:my|our)\b/gi, 'your')
    .replace(DEPARTED, '')
    .replace(/^(?:An?|The) /, article => article.toLowerCase());
}

const CREATURE = /\b(?:creatures?|monsters?|beasts?|animals?|aliens?)\b/i;

/**
 * Suggests up to two visible things, with their place if there is one, then the place alone, then
 * a general hint.
 */
export function suggestAlternatives(taken: SplitPrompt, weighed: readonly WeightedPart[]): string {
  const shown = weighed.filter(({ part, isShown }) => part.kind === 'noun' && isShown && !part.isLess);
  // Keeps nouns that make a subject. Styles, body parts, colours, places, clothes and accessories
  // would make an odd suggestion by themselves.
  const own = shown.filter(
    ({ part: { head, lead, text } }) =>
      (lead === '' || findDrawingForNoun(head) !== undefined) &&
      !parseArtStyle(text).style &&
      !BODY_PART_WORDS.test(text.split(' ')[0]!) &&
      !BODY_PART_WORDS.test(head) &&
      !/^(?:every|some)(?:one|body|thing)$/.test(head) &&
      !colourByWord.has(head) &&
      !placeByWord.has(head) &&
      !lookUpSingularWord(garmentByWord, head) &&
      !lookUpSingularWord(accessoryNameByWord, head),
  );
  const main = own.filter(({ part }) => isWorthIt(part.head));
  // If nothing is big enough to carry a picture, the first remaining noun is better than none.
  const names = (main.length ? main : own.slice(0, 1)).slice(0, 2);
  // The empty alternative at the end of the pattern also admits a place without a preposition; it
  // then has no "where" and is suggested alone.
  const place = shown.find(
    ({ part, isAstray }) =>
      !isAstray && placeByWord.has(part.head) && /^(?:in|on|at|by|over|through|)$/.test(part.lead),
  )?.part;
  const things = [...new Set(names.map(({ part }) => nounOf(taken, part)))].join(' and ');
  const where = place?.lead && !taken.isTranslated ? `${place.lead} ${taken.text.slice(place.from, place.to)}` : '';
  if (things) return `I could draw ${things}${where && ` ${where}`} instead.`;
  if (place) return `I could draw ${nounOf(taken, place)} instead.`;
  // Somebody who asked for a monster gets concrete animals, since "a creature" would merely repeat
  // the request.
  return CREATURE.test(taken.text) ? 'Try a fox, an owl or a dragon.' : 'Try a person, a place or a creature.';
}
