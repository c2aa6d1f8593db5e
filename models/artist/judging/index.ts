/*
 * Decides whether a prompt can be drawn, what the picture would lack and what to offer instead.
 * Photographs and prompts with a given list of missing words get short answers; other prompts go
 * through the cache in `understood` to `staged`. There the whole text is judged first, then
 * versions with similar actions, then its main part, and a refusal can finally get an offer that
 * was itself judged. `judgeParts` works on simplified wording, so each judged text carries its own
 * `told`, which turns phrases back into the words of the prompt.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { removeRepeatedPhrases } from '@/helpers/text/removeRepeatedPhrases';
import type { CompositionType } from '@/types/media';
import { actDefinitions } from '../acts/acts';
import { splitCompoundRoles } from '../costumedPeople';
import { splitIntoPhrases } from '../phrases';
import { read } from '../reading';
import type { Sketch } from '../reading/sketch';
import { isKnownNoun } from '../reading/wordMeanings';
import { isRetouchingRequest } from '../retouch';
import { simplifyWording } from '../simplifyWording';
import { addArticle, joinWithOr } from '../unknownWords';
import { simplifyPrompt } from '../wording';
import { placeByWord } from '../words';
import { findAlternativePrompts, findPassiveActions } from './alternativePrompts';
import { hidden } from './hidden';
import { findIgnoredWords } from './ignoredWords';
import { findLostDescriptions } from './lostDescriptions';
import { findMainPart, isMainActionChanged } from './mainPart';
import { findMissingFigures } from './missingFigures';
import { PictureChecker } from './pictureChecker';
import { type PromptPart, type SplitPrompt, splitPromptIntoParts } from './promptParts';
import {
  addDefiniteArticle,
  formatMissingParts,
  formatRefusal,
  listMissingParts,
  removeUndrawableParts,
  suggestAlternatives,
} from './verdictTexts';
import { measureVisibleShare } from './visibleShare';

export interface PromptVerdict {
  refusal?: string;
  leftOut: string[];
  /** The picture shows the main subject, even if the prompt is refused because of something else. */
  hasSubject?: boolean;
}

interface About {
  composition?: CompositionType;
  /** The prompt changes a picture that the built-in artist didn't draw. */
  isPhotograph?: boolean;
  photographs?: number;
  /** The prompt wouldn't change the picture. */
  isSame?: boolean;
  /**
   * If this is set, even to an empty list, the prompt isn't judged again: the list becomes
   * `leftOut`, and `isSame` decides about a refusal.
   */
  missing?: string[];
}

export function judgePrompt(
  prompt: string,
  { composition = 'illustration', isPhotograph, photographs = 0, isSame, missing }: About,
): PromptVerdict {
  if (isPhotograph) return judgePhotograph(prompt, photographs);
  if (!missing) return judgeWish(prompt, composition);
  if (!isSame) return { leftOut: missing };
  const [strange] = missing;
  const refusal = strange
    ? `I can't draw ${addArticle(strange)} yet. Try somebody's look, the place or the light.`
    : 'Nothing in this picture would change. Say what should be different, such as the hair, the coat, the place or the light.';
  return { refusal, leftOut: missing };
}

/** Test users found pictures wrong that showed less of the prompt. */
const MIN_VISIBLE_SHARE = 0.75;
/**
 * A prompt is also refused if the picture would lack at least this many of its parts, and these are a third of all
 * parts.
 */
const MANY = 3;
/**
 * Characters after this limit aren't judged. `restaged` appends them unchanged when it replaces
 * the text.
 */
const MAX_LENGTH = 600;

const judgeWish = (prompt: string, composition: CompositionType): PromptVerdict =>
  understood(prompt, composition).verdict;

/** An unknown action is replaced by the most similar one that can be drawn. */
export const toDrawablePrompt = (prompt: string, composition: CompositionType): string =>
  understood(prompt, composition).text;

interface Understood {
  text: string;
  verdict: PromptVerdict;
  /** Planned picture; undefined if the prompt is refused. */
  sketch?: Sketch;
}

/**
 * The results are shared by all callers with the same prompt and composition, so a verdict from
 * here must not be modified: the change would show up in later answers.
 */
const known = new Map<string, Understood>();
const MAX_KNOWN = 500;
/** Checking an alternative prompt takes as long as checking a new one. */
const MAX_TRIED = 12;

function understood(prompt: string, composition: CompositionType): Understood {
  const key = `${composition} ${prompt}`;
  const found = known.get(key) ?? staged(prompt, composition);
  // The whole map is emptied once it holds 501 entries. The current result is added afterwards and
  // survives.
  if (known.size > MAX_KNOWN) known.clear();
  known.set(key, found);
  return found;
}

function staged(prompt: string, composition: CompositionType): Understood {
  const whole = judgeText(prompt, composition);
  const own = restaged(prompt, whole, composition);
  // The main part is taken from the parts of the original prompt, even if `restaged` has replaced
  // the action.
  const heart = reduceToMainPart(own, whole.taken, composition);
  if (!heart) return addDrawablePart(own, whole, composition);
  // The main part was found in the simplified wording. Its own `told` leads back only to that, so
  // the one of the whole prompt has to follow.
  const { refusal, leftOut } = heart.verdict;
  return {
    text: heart.text,
    verdict: { ...(refusal && { refusal: whole.told(refusal) }), leftOut: leftOut.map(one => whole.told(one)) },
  };
}

function addDrawablePart(
  found: Understood,
  { rest, told }: JudgedText,
  composition: CompositionType,
  attempts = 3,
): Understood {
  const { refusal, leftOut } = found.verdict;
  const offer = refusal && rest && told(rest);
  if (!offer) return found;
  // The hint is the part of a refusal after "yet.", which an offer can replace; the reason before
  // it stays.
  const [hint = ''] = /(?<= yet\. ).*$/s.exec(refusal) ?? [];
  const sentence = `I could draw ${offer} instead.`;
  const judged = judgeText(offer, composition);
  const { verdict } = judged;
  const next = judged.rest && judged.told(judged.rest);
  // If the offer is refused too but has a shorter remainder, that is tried next, with at most
  // three offers judged in all. `found` is passed on unchanged, so the user still reads the reason
  // for the original prompt.
  if (verdict.refusal && next && next !== offer && attempts > 1)
    return addDrawablePart(found, judged, composition, attempts - 1);
  // An existing hint that already says what could be drawn is kept unless the new sentence has
  // more words.
  const isShorter = hint.startsWith('I could') && wordsIn(sentence).length <= wordsIn(hint).length;
  // Only an offer that can be drawn without leaving anything out is made.
  if (verdict.refusal || verdict.leftOut.length || isShorter) return found;
  // With a function as the replacement, a "$" in the offer isn't read as a pattern.
  return { ...found, verdict: { leftOut, refusal: refusal.replace(hint, () => sentence) } };
}

function reduceToMainPart(
  { verdict, sketch: whole }: Understood,
  taken: SplitPrompt,
  composition: CompositionType,
): Understood | undefined {
  const heart = findMainPart(taken);
  if (!heart) return undefined;
  const own = restaged(heart.text, judgeText(heart.text, composition), composition);
  // True if the whole picture lacks its main subject and the main part, judged alone, lacks the
  // same word.
  const isLost =
    whole?.isMainMissing && own.verdict.leftOut.some(one => whole.missing.includes(one.split(' ').at(-1)!));
  // If even the main part is refused, its reason replaces the verdict only if the whole prompt was
  // refused or its main subject is missing. Otherwise the whole picture stays.
  if (own.verdict.refusal) return verdict.refusal || isLost ? own : undefined;
  // After a refusal, the main part is used only if it lacks nothing. After an accepted prompt, it
  // is used only if the other parts have changed the main action.
  const isWorthIt = verdict.refusal
    ? !own.verdict.leftOut.length
    : own.sketch && whole && isMainActionChanged(own.sketch, whole);
  if (!isWorthIt) return undefined;
  return { text: own.text, verdict: { leftOut: [...new Set([...own.verdict.leftOut, ...heart.others])] } };
}

function restaged(
  prompt: string,
  { verdict, taken, undone, sketch: own }: JudgedText,
  composition: CompositionType,
): Understood {
  // A refused prompt has no sketch, which counts as not acted, so it goes on to the alternatives.
  if (taken.isTranslated || isSeen(own, 'acted')) return { text: prompt, verdict, sketch: own };
  const asked = new Set(wordsIn(prompt));
  // Passive actions come first, so their alternatives are tried before the limit is reached. The
  // set removes those that are also in `undone`.
  const suffered = findPassiveActions(taken);
  for (const { text, onlyIf } of findAlternativePrompts(taken, [...new Set([...suffered, ...undone])]).slice(
    0,
    MAX_TRIED,
  )) {
    const { verdict: other, sketch } = judgeText(text, composition);
    // The condition applies to the picture of the alternative. A refused alternative has no sketch
    // and is skipped.
    if (onlyIf && !isSeen(sketch, onlyIf)) continue;
    // The user may only be told about words from their own prompt. If the alternative would lack a
    // word that it brought in itself, the message would name something nobody asked for.
    const isTold = other.leftOut.every(one => wordsIn(one).every(word => TELLING.test(word) || asked.has(word)));
    // An alternative must be drawable and an improvement: the original was refused, had a passive
    // action or would lose more. The first that fits is taken, so the order matters.
    if (
      !other.refusal &&
      isTold &&
      (verdict.refusal || suffered.length || other.leftOut.length < verdict.leftOut.length)
    )
      return { text: text + prompt.slice(MAX_LENGTH), verdict: other, sketch };
  }
  return { text: prompt, verdict, sketch: own };
}

const TELLING = /^(?:the|that|is|are|your)$/;
const wordsIn = (text: string) => text.toLowerCase().match(/\p{L}+/gu) ?? [];

/**
 * Two people doing something together satisfy both conditions. A single action counts as handled
 * only if its definition has a `to`.
 */
const isSeen = ({ act, together }: Partial<Sketch> = {}, how: 'acted' | 'handled') =>
  together !== undefined || (act !== undefined && (how === 'acted' || 'to' in actDefinitions[act.name]));

type JudgedText = ReturnType<typeof judgeText>;

function judgeText(prompt: string, composition: CompositionType) {
  const { text, told: inTheirWords } = simplifyPrompt(prompt.slice(0, MAX_LENGTH));
  // The order matters: compound roles are split first, then the phrase is turned back into the
  // words of the prompt.
  const told = (ours: string) => inTheirWords(splitCompoundRoles(ours));
  const taken = splitPromptIntoParts(simplifyWording(text));
  const { refusal, leftOut, undone = [], sketch, rest } = judgeParts(taken, composition);
  const verdict: PromptVerdict = {
    ...(refusal && { refusal: told(refusal) }),
    leftOut: leftOut.map(one => told(addDefiniteArticle(one, taken))),
  };
  return { verdict, taken, undone, sketch, rest, told };
}

interface Judged extends PromptVerdict {
  /** Actions that can't be drawn. */
  undone?: PromptPart[];
  sketch?: Sketch;
  /** Shorter version of a refused prompt, which can perhaps be drawn. */
  rest?: string;
}

const MAX_ACTIONS = 20;

function judgeParts(taken: SplitPrompt, composition: CompositionType): Judged {
  // Exactly 20 actions are still accepted. This comes before the picture is planned.
  if (taken.parts.filter(({ kind }) => kind === 'deed').length > MAX_ACTIONS)
    return { refusal: "So much doesn't fit into one picture. Try one moment of it.", leftOut: [] };
  const witness = new PictureChecker(taken.text, taken.parts, composition);
  const { people, things, swarm, field, place, hour, weather, accent, look, missing } = witness.sketch;
  // The subject is the first noun without a preposition, as in "a submarine made out of a sandwich".
  const subject = taken.parts.find(({ kind, lead }) => kind === 'noun' && lead === '')?.head;
  // A missing phrase makes the picture impossible only if it has several words and contains the
  // subject as a whole word. The subject comes from the prompt, so it is escaped before it goes
  // into the pattern.
  const impossible =
    witness.sketch.impossible ??
    missing.find(one => subject && one.includes(' ') && new RegExp(`\\b${escapeRegExp(subject)}\\b`, 'i').test(one));
  if (impossible) {
    // "A house made of books" can't be drawn, but perhaps the house without its material.
    const plain = taken.text.replace(impossible, phrase => phrase.replace(/ (?:made|built) .*/i, ''));
    // "half" has to occur twice, as in "half cat, half fish", for the offer of one of the two.
    const hint = /\bhalf\b.*\bhalf\b/i.test(impossible)
      ? 'I could draw one of the two.'
      : suggestAlternatives(taken, []);
    return {
      refusal: `I can't draw ${addArticle(impossible)} yet. ${hint}`,
      leftOut: [impossible],
      undone: taken.parts.filter(({ kind }) => kind === 'deed'),
      ...(plain !== taken.text &&
        !taken.isTranslated && { rest: removeUndrawableParts(splitPromptIntoParts(plain), []) }),
    };
  }
  if (witness.sketch.isFelt) return { leftOut: [] };
  const isNothing = !people.length && !things.length && !place && !swarm && !field;
  const company = findMissingFigures(taken, witness.sketch);
  const measure = measureVisibleShare(taken, witness);
  const { share, weighed, lost } = measure;
  const phrases = missing.filter(one => one.includes(' '));
  const lacks = [...listMissingParts(taken, weighed), ...findLostDescriptions(taken, witness, weighed)];
  // These findings are passed to `findIgnoredWords`, so it must run last; otherwise it would
  // report their words again.
  const known = [...phrases, ...company.who, ...lacks, ...hidden(taken, witness)];
  const leftOut = removeRepeatedPhrases([...known, ...findIgnoredWords(taken, witness, known)]);
  // Something unwanted that can't be removed leads to a refusal only if the picture has fewer than
  // two people and things in all.
  const kept = weighed.find(({ part, isShown }) => part.isLess && !isShown)?.part.head;
  if (kept && people.length + things.length < 2) return { refusal: `I can't leave out the ${kept} yet.`, leftOut };
  // A time of day, weather, an accent or a look is enough to make a picture, even without people,
  // things or a place.
  const isEmpty = isNothing && !hour && !weather && !accent && !look;
  if (isEmpty && !leftOut.length)
    return { refusal: "I can't tell what to draw from this. Try a person, a place or a creature.", leftOut: [] };
  // An action also counts as undone if the part after it is missing or astray. The comparison with
  // `false` is needed because there is no next part after the last one.
  const undone = weighed.flatMap(({ part, isShown, isAstray }, i) =>
    part.kind === 'deed' && (!isShown || isAstray || weighed[i + 1]?.isAstray || weighed[i + 1]?.isShown === false)
      ? part
      : [],
  );
  // With 9 parts, 3 missing ones are too many (9 >= 9); with 10 parts they aren't (9 < 10).
  const isPoor = leftOut.length >= MANY && leftOut.length * 3 >= taken.parts.length;
  // The list of missing parts is the reason given only if the number of losses is the problem; a
  // lost part or a missing main figure is explained by `formatRefusal`.
  if (lost || isEmpty || share < MIN_VISIBLE_SHARE || company.isMain || isPoor)
    return {
      refusal: `${isPoor && !lost && !company.isMain ? formatMissingParts(taken, leftOut) : formatRefusal(taken, measure, company.who)} ${suggestAlternatives(taken, weighed)}`,
      leftOut,
      undone,
      rest: removeUndrawableParts(taken, weighed),
    };
  return { leftOut, undone, sketch: witness.sketch };
}

/** A photograph can only be changed as a whole: the artist can't give a person in it a hat. */
function judgePhotograph(prompt: string, count: number): PromptVerdict {
  // From each phrase that doesn't ask for retouching, the last known noun is taken unless it names
  // a place; earlier nouns usually just describe it.
  const wanted = splitIntoPhrases(prompt, tokens => tokens.some(isKnownNoun))
    .filter(({ tokens }) => !isRetouchingRequest(tokens.join(' ')))
    .flatMap(({ tokens }) => tokens.filter(token => isKnownNoun(token) && !placeByWord.has(token)).slice(-1));
  const strange = read(prompt).missing.filter(word => !isRetouchingRequest(word));
  const leftOut = [...new Set([...wanted, ...strange])];
  // A prompt that counts as retouching is accepted even if some of its words are left out.
  if (isRetouchingRequest(prompt)) return { leftOut };
  const only = `Of a picture that wasn't drawn here I can only change the light, the colours, the crop, the frame, the weather and the style`;
  if (count > 1) return { refusal: `${only}: I can't put two together yet.`, leftOut };
  return { refusal: `${only}${leftOut.length ? `, not the ${joinWithOr(leftOut)}` : ''}.`, leftOut };
}
