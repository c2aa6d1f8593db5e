import type { StoryOption } from '../../world/story';
import {
  findPhraseMeaning,
  findRequiredFunctionWords,
  hasSameFunctionWordsBesideMainWord,
  type MessagePart,
  meaningsOfAllWords,
  type ParsedMessage,
  type PhraseMeaning,
  parseMessage,
  splitMessage,
} from './reading';

export interface InterpretedMessagePart {
  part: MessagePart;
  parsedPart: ParsedMessage;
}

export interface ChosenOption {
  option: StoryOption;
  /** The parts of the message that selected the option, which need no other answer. */
  by: InterpretedMessagePart[];
  /** The share of the message that the option covers, from 0 to 1. */
  share: number;
  /** The player chose an option that the story had not offered. */
  isUnnamed?: true;
  /** The player typed the option's number or its exact words. */
  isNamed?: true;
}

const proposalPattern =
  /^(?:please )?(?:can|could|may|shall|should) (?:i|we)\b|^(?:how about|what about|why don't we|want to|let's|do you want to|would you like to|do you want me to|would you like me to|will you|can you|could you|is it ok if|(?:where|how) (?:do|should|can) (?:i|we))\b/;
const informationQuestions =
  /^(?:(?:and|so|but|wait|then),? )*(?:who|whose|what|where|when|why|how|which|is|are|was|were|am|does|did|has|had|(?:do|have) (?:i|you|we|they|people)|(?:will|would) (?:it|he|she|they|that|this|there|anybody|anyone)|(?:isn't|aren't|wasn't|doesn't|didn't|hasn't|haven't) (?:i|you|he|she|it|we|they|that|this|there))\b/;

const openQuestion = /^(?:(?:and|so|but|wait|then),? )*(?:who|whose|what|where|when|why|how|which)\b/;

/** Options that are done by asking or saying: "Ask him what he was cooking", "Say: four", "Tell her the truth". */
const asking = /^(?:ask|find out)\b/i;
const saying = /^(?:say|tell|answer|write|admit|announce|shout|call|agree|offer|remind|let|name)\b/i;
const framing =
  /^(?:say|tell|answer|write|admit|announce|ask|remind)(?: (?:him|her|them|it|everybody))?(?: (?:that|whether|if|to|what|why))?[:,]? /i;

interface Unit extends InterpretedMessagePart {
  /** All words of the text, with synonyms replaced by one word. */
  all: Set<string>;
  mainWords: Set<string>;
  /** The main words without a phrase such as "tell him". */
  contentWords: Set<string>;
  /** Names of the person addressed. They can support a match, but don't match alone. */
  addresseeNames: Set<string>;
  isDenied: boolean;
  text: string;
}

const createUnit = (messagePart: InterpretedMessagePart): Unit => {
  const { words, isDenied } = findPhraseMeaning(messagePart.part.text);
  const together = /^let's (?=\p{L}+ )/u;
  return {
    ...messagePart,
    ...(together.test(messagePart.part.text) && {
      parsedPart: parseMessage(messagePart.part.text.replace(together, 'we ')),
    }),
    text: messagePart.part.text,
    all: meaningsOfAllWords(messagePart.part.text),
    contentWords: meaningsOfAllWords(
      messagePart.part.text.replace(/^i (?=tell|ask|say|admit)/, '').replace(framing, ''),
    ),
    addresseeNames: meaningsOfAllWords(messagePart.part.to ?? ''),
    mainWords: words,
    isDenied,
  };
};

interface Phrase extends PhraseMeaning {
  text: string;
  /** Function words that must also occur if there is only one main word: "me" in "take me". */
  plain: string[];
}

const parsePhrases = (texts: readonly string[]): Phrase[] =>
  texts.filter(Boolean).map(text => ({
    text: text.toLowerCase().replaceAll('’', "'"),
    plain: findRequiredFunctionWords(text),
    ...findPhraseMeaning(text),
  }));

const movementVerbs =
  /^(?:go|run|walk|climb|step|come|hurry|rush|jump|head|march|crawl|sneak|row|swim|fly|slide|fast)$/;

const isSpeechIntroduction = (text: string) => /^i (?:say|ask|shout|reply)$/.test(text);

interface Words {
  on: Phrase[];
  does: Phrase[];
  known: Set<string>;
  /** The nouns of the option, without names. */
  things: Set<string>;
}

const cache = new WeakMap<StoryOption, Words>();

function getOptionWords(option: StoryOption) {
  let found = cache.get(option);
  if (!found) {
    const clauses = splitMessage(option.do.replace(/^([^:]+): /, '$1 ').replace(/[“”]/g, ''))
      .map(({ text }) => text.replace(framing, ''))
      // A smile alone doesn't select the option "Show him the ticket, and smile".
      .filter(
        (text, i) =>
          !i ||
          (option.ending === undefined &&
            !/^(?:i )?(?:smile|nod|wave|wait|bow|wink|shrug|laugh|sit down|stand up)$/.test(text)),
      )
      .flatMap(text => [text, text.split(/ (?:before|until|till|so that|instead of) /)[0]!]);
    found = {
      on: parsePhrases(option.on?.split('|') ?? []),
      does: parsePhrases(clauses).filter(
        // Movement alone, the first step of a long option, doesn't trigger an ending.
        ({ isTelling, text, words }) =>
          isTelling &&
          !(
            option.ending !== undefined &&
            clauses.length > 2 &&
            words.size < 3 &&
            movementVerbs.test(text.split(' ')[0]!)
          ),
      ),
      known: meaningsOfAllWords(`${option.do} ${option.on ?? ''} ${option.so}`),
      things: findPhraseMeaning(option.do.replace(/^\p{L}+|(?<!^)\b\p{Lu}\p{L}+/gu, ' ')).words,
    };
    cache.set(option, found);
  }
  return found;
}

const findWordMeaning = (word = '') => [...findPhraseMeaning(word).words][0] ?? '';

const LONGEST_ANSWER = 3;
const unspecificVerbs =
  /^(?:take|grab|use|choose|pick|want|go|do|try|give|make|put|have|get|need|say|tell|think|look|see|ask|stay|wait|come|know|like)$/;

/** Whether a single word selects the option: in a short message, or as the verb or object of the action. */
function isSaidBy(
  word: string,
  { mainWords, parsedPart, all, contentWords, part }: Unit,
  option: StoryOption,
): boolean {
  if (!all.has(word) || (mainWords.size > 1 && !contentWords.has(word))) return false;
  if (mainWords.size <= LONGEST_ANSWER - (part.isQuestion ? 1 : 0) && !parsedPart.actionKind) return true;
  const { known, does } = getOptionWords(option);
  const [verb, noun] = [
    findWordMeaning(parsedPart.verb),
    findWordMeaning(parsedPart.noun ?? parsedPart.clause?.object?.head),
  ];
  if (!parsedPart.actionKind) return saying.test(option.do) || asking.test(option.do);
  if (verb === word && does.some(({ text, words }) => !text.includes(' ') && words.has(word))) return true;
  if (verb === word) return !noun || /^(?:it|them|everything|him|her|you)$/.test(noun) || known.has(noun);
  if (noun === word) return unspecificVerbs.test(verb) || known.has(verb);
  // The place alone can select an option: "Into the closet with him".
  const { place } = parsedPart.clause ?? {};
  if (place && findWordMeaning(place.head) === word)
    return mainWords.size <= LONGEST_ANSWER && !/^(?:behind|from|on|at)$/.test(place.preposition);
  return false;
}

const isWithin = (phrase: Phrase, unit: Unit): boolean => {
  // "It" doesn't match a person: "throw it out" isn't "throw him out".
  if (unit.parsedPart.clause?.object?.head === 'it' && /\b(?:him|her|them)\b/.test(phrase.text)) return false;
  if (phrase.isDenied !== unit.isDenied && !(unit.part.isQuestion && !phrase.isDenied)) return false;
  const words = [...phrase.words];
  if (
    !words.some(word => unit.all.has(word)) ||
    !words.every(word => unit.all.has(word) || unit.addresseeNames.has(word))
  )
    return false;
  if (words.length > 1 || !phrase.plain.length) return true;
  return (
    phrase.plain.every(word => unit.all.has(word)) &&
    (!phrase.isTelling || hasSameFunctionWordsBesideMainWord(phrase.text, unit.text))
  );
};

const placingVerbs = /^(?:put|pour|tip|throw|hang|tie|lay|stick|spill|empty)$/;

/**
 * Whether the player names a place that the option doesn't have: "I pour the milk over my head" doesn't fit "pour the
 * milk away".
 */
function isPutElsewhere(option: StoryOption, { parsedPart: { clause } }: Unit): boolean {
  const place = clause?.place ?? clause?.to;
  return (
    place !== undefined &&
    placingVerbs.test(clause!.verb) &&
    !place.isSomebody &&
    / /.test(place.narratedText) &&
    !getOptionWords(option).known.has(place.head === 'head' ? 'skull' : findWordMeaning(place.head))
  );
}

/** Returns 0 if the part doesn't fit the option at all. */
function scoreOption(option: StoryOption, unit: Unit): number {
  const { part } = unit;
  if (part.isSupposed || isSpeechIntroduction(part.text) || isPutElsewhere(option, unit)) return 0;
  if (
    option.ending !== undefined &&
    /^(?:all of you|you (?:lot|all|two|too)|lads|guys)\b(?!,? (?:and me|with me))/.test(part.text) &&
    !/^(?:everybody|everyone|tell|ask|have|let|get)\b/i.test(option.do)
  )
    return 0;
  const avoided = /\bwithout (\p{L}+ing)\b/u.exec(part.text)?.[1];
  if (avoided && getOptionWords(option).does.some(({ words }) => words.has(findWordMeaning(avoided)))) return 0;
  const isAsking = asking.test(option.do);
  // "Can I have the letter?" doesn't fit an option to bring the letter to a character.
  const [first = ''] = option.do.split(' ');
  if (
    part.isQuestion &&
    option.ending !== undefined &&
    !isAsking &&
    !unit.all.has(findWordMeaning(first.toLowerCase()))
  )
    return 0;
  const isProposed = proposalPattern.test(part.text);
  const isWondering = part.isQuestion && !isAsking && !isProposed && informationQuestions.test(part.text);
  if (isAsking && !part.isQuestion && !/^(?:i )?(?:ask|tell me)\b/.test(part.text) && unit.mainWords.size > 2) return 0;
  const { on: phrases, does: clauses, things } = getOptionWords(option);
  // A question selects an option only if that option is a question of the same kind: "Who saw him alive?" isn't "Is he
  // alive?"
  const isOpen = openQuestion.test(part.text);
  const on = isWondering
    ? phrases.filter(({ text }) => informationQuestions.test(text) && (!isOpen || openQuestion.test(text)))
    : phrases;
  const does = isWondering ? [] : clauses;
  // An action with another object is another action: "I give her my pencil" doesn't fit "Give it to them".
  const { object } = unit.parsedPart.clause ?? {};
  const isOfOther =
    object !== undefined &&
    !object.isSomebody &&
    / /.test(object.narratedText) &&
    !getOptionWords(option).known.has(findWordMeaning(object.head));
  let best = 0;
  let sum = 0;
  const singles = new Set<string>();
  for (const phrase of on) {
    const count = phrase.words.size;
    const hasOnlyFunctionWords = !phrase.isTelling;
    const isHeard = hasOnlyFunctionWords
      ? count > 1
        ? ` ${part.text} `.includes(` ${phrase.text} `) && part.text.length < phrase.text.length + 12
        : part.text === phrase.text
      : isWithin(phrase, unit);
    if (!isHeard) continue;
    // A name supports a match, but doesn't describe the action: "Go home, Brisket" is not "have a go, Brisket".
    const own = [...phrase.words].filter(word => unit.all.has(word));
    const isWhole = hasOnlyFunctionWords || own.length > 1 || (count === 1 && phrase.plain.length > 0 && !isOfOther);
    const fit = isWhole ? 2 + own.length / 4 : isSaidBy(own[0]!, unit, option) ? 1.5 : 0;
    if (!isWhole) singles.add(own[0]!);
    best = Math.max(best, fit);
    sum += fit;
  }
  // Two separate words of the option also count together: "I wipe my shoes on the mat".
  if (singles.size > 1) best = Math.max(best, 2);
  const isThing = (word: string) => things.has(word);
  for (const phrase of does) {
    if (phrase.isDenied !== unit.isDenied && !part.isQuestion) continue;
    const isMoving = movementVerbs.test(unit.parsedPart.verb ?? '') && option.ending === undefined;
    const shared = [...phrase.words].filter(
      word => unit.contentWords.has(word) || unit.addresseeNames.has(word) || (isMoving && movementVerbs.test(word)),
    );
    // An option that ends the story needs the right object: tea instead of the ticket is not enough.
    if (option.ending !== undefined && things.size && [...phrase.words].some(isThing) && !shared.some(isThing))
      continue;
    if (shared.length > 1 && shared.length >= phrase.words.size * 0.6 && shared.some(word => unit.all.has(word)))
      best = Math.max(best, 2 + shared.length / 4);
    else if (phrase.words.size === 1 && isWithin(phrase, unit) && isSaidBy(shared[0]!, unit, option))
      best = Math.max(best, 1.6);
  }
  // The same verb and object are enough: "Clean his glasses" selects "Take off his glasses and wipe them".
  const [verb, noun] = [
    part.isQuestion ? '' : findWordMeaning(unit.parsedPart.verb),
    findWordMeaning(unit.parsedPart.noun),
  ];
  const words = new Set(does.flatMap(phrase => [...phrase.words]));
  if (!unit.isDenied && verb && noun && verb !== noun && words.has(verb) && words.has(noun)) best = Math.max(best, 2.2);
  // A single word in a longer message can't end the story.
  if (option.ending !== undefined && best < 2 && unit.mainWords.size > 2) return 0;
  return best && best + Math.min(0.9, sum / 20);
}

const ENOUGH = 1.4;
/** If the scores of two options differ by less than this, it is unclear which one was meant. */
const CLEARLY = 0.05;
/** An option that ends the story must cover at least this share of the message, from 0 to 1. */
const LEAST_OF_ENDINGS = 0.34;

/** If several options fit equally well, the one that the message mentions last is returned. */
export function findChosenOption(
  options: readonly StoryOption[],
  messageParts: readonly InterpretedMessagePart[],
  enough = ENOUGH,
): ChosenOption | undefined {
  const units = messageParts.map(createUnit);
  const isAlone = units.length === 1;
  const found = units.flatMap((unit, place) => {
    // "Yes" or "no" before another remark belongs to that remark.
    if (!isAlone && /^(?:yes|no)(?: please| thanks| thank you)?$/.test(unit.text)) return [];
    return options.map(option => ({ option, unit, place, fit: scoreOption(option, unit) }));
  });
  const sumFitOfOtherParts = ({ option, place }: (typeof found)[number]) =>
    found.reduce(
      (sum, one) => sum + (one.option === option && one.place !== place && one.fit >= enough ? one.fit : 0),
      0,
    );
  const scoreMatch = (one: (typeof found)[number]) => one.fit + sumFitOfOtherParts(one) / 2;
  const best = found
    .filter(({ fit }) => fit >= enough)
    .sort((a, b) => scoreMatch(b) - scoreMatch(a) || b.place - a.place)[0];
  if (!best) return undefined;
  const rival = found.find(
    ({ option, fit, place }) => option !== best.option && place === best.place && fit > best.fit - CLEARLY,
  );
  if (rival) return undefined;
  const { mainWords } = best.unit;
  const { known } = getOptionWords(best.option);
  const share = mainWords.size ? [...mainWords].filter(word => known.has(word)).length / mainWords.size : 1;
  // One matching phrase in a long message can't end the story: "Hands up who has a child in new boots" is no surrender.
  if (best.option.ending !== undefined && mainWords.size > 2 && share < LEAST_OF_ENDINGS) return undefined;
  return {
    option: best.option,
    share,
    by: found
      .filter(({ option, fit }) => option === best.option && fit >= enough)
      .map(({ unit }) => messageParts[units.indexOf(unit)]!),
  };
}

const isSimilarWord = (one: string, other: string) => {
  const length = Math.min(one.length, other.length);
  const same = [...one].findIndex((letter, i) => letter !== other[i]);
  return one === other || (same < 0 ? length : same) >= Math.max(4, length - 2);
};

const splitWords = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
const japaneseCharacters = /[\u3040-\u9fff]/;

function isPhraseInMessage(phrase: string, text: string): boolean {
  const pieces = phrase.toLowerCase().split(/[ &]+/).filter(Boolean);
  if (japaneseCharacters.test(phrase)) return pieces.every(piece => text.includes(piece));
  const words = splitWords(text);
  return pieces.every(piece => words.some(word => isSimilarWord(word, piece)));
}

const nonEnglishAskingVerbs = /^(?:fragen|preguntar)|聞く$|たずねる$/i;
const LEAST = 1;

export function findChosenOptionNonEnglish(
  options: readonly StoryOption[],
  messageParts: readonly InterpretedMessagePart[],
  isProposal: (text: string) => boolean,
): ChosenOption | undefined {
  const found = messageParts.flatMap((one, place) =>
    options.map(option => {
      const { text, isQuestion, isRefused } = one.part;
      if (isQuestion && !nonEnglishAskingVerbs.test(option.do) && !isProposal(text))
        return { option, one, place, fit: 0 };
      const hits = (option.on?.split('|') ?? []).filter(phrase => isPhraseInMessage(phrase, text));
      const words = splitWords(option.do).filter(word => word.length > 3 || japaneseCharacters.test(word));
      const shared = words.filter(word => isPhraseInMessage(word, text)).length;
      const isDenied = isRefused && !hits.some(phrase => phrase.includes(' '));
      const fit = isDenied
        ? 0
        : Math.max(...hits.map(phrase => phrase.split(/[ &]/).length), 0) +
          (shared > 1 || (words.length === 1 && shared) ? shared / 2 : 0);
      return { option, one, place, fit };
    }),
  );
  const [best, rival] = found.filter(({ fit }) => fit >= LEAST).sort((a, b) => b.fit - a.fit || b.place - a.place);
  if (!best || (rival && rival.option !== best.option && rival.place === best.place && rival.fit === best.fit))
    return undefined;
  return { option: best.option, share: 1, by: [best.one] };
}
