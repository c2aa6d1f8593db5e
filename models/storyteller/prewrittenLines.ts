/*
 * Finds the reaction written in advance that fits what the player typed. Keys such as "a|b" are
 * parsed into phrases once per reactions object, then each phrase is scored by the word meanings
 * it shares with the message. Lines of the current scene compete with those of the whole story,
 * and the best one that is untold, fits the characters present and narrates the same action wins.
 * Text is expected in lower case, since names and several patterns are compared that way.
 */
import type { PrewrittenReactions, SampleCharacter } from '../../world/story';
import { getCharacterNameParts, getNamePartsAndAliases, guessCharacterGender, narrationNameOf } from './names';
import {
  findPhraseMeaning,
  isImaginedAction,
  isUnspecificWord,
  isVerb,
  type MessagePart,
  meaningsOfAllWords,
  splitMessage,
} from './reading';
import type { ReplyInProgress } from './replyInProgress';
import { isActionNarratedByLine } from './sameAction';
import { findSpeakerOfLine } from './speakers';

interface Phrase {
  wording: string;
  /** The phrase with synonyms replaced, as for player messages: "go to bed" becomes "sleep". */
  normalizedWording: string;
  words: string[];
  isDenied: boolean;
  isSupposed: boolean;
}

interface Entry {
  phrases: Phrase[];
  /**
   * The words of every phrase in the entry, so that a message word counts as covered if another
   * wording has it.
   */
  all: Set<string>;
  text: string;
}

/** Separates words with two meanings: "hand" as a body part from "to hand over", for example. */
const senses: readonly (readonly [RegExp, string])[] = [
  [/(?<=\b(?:my|your|his|her|their|its|a|the|both|'s) )hands?\b/g, 'palm'],
  [/(?<=^(?:i )?)hand (?!in\b)/g, 'give '],
  [/(?<=\b(?:my|your|his|her|their|its|a|the|'s) )head\b/g, 'skull'],
  [/(?<=\b(?:my|your|his|her|the|a|'s) )watch\b/g, 'wristwatch'],
  [/\b(?:scream|shout|yell|bellow)(?:s|ed|ing)?\b/g, 'bellow'],
  [/\bglasses\b/g, 'spectacles'],
  [/\b(?:broke|broken|break|split) up\b/g, 'separate'],
  [/\bgiv(?:e|es|ing) up\b/g, 'surrender'],
  [/\b(?:throw|throwing|threw) up\b/g, 'vomit'],
  [/\bpick(?=(?:ing|ed)? (?:him|her|them|you|me) up\b)/g, 'lift'],
  [/\b(?:tear|tearing|welling|well) up$/g, 'cry'],
  [/\bknock,? knock\b/g, 'joke'],
  [/\braise (?:a |my |the |our )?glass(?:es)?\b/g, 'celebrate'],
  [/\b(?:kidding|messing with me|pulling my leg)\b/g, 'joking'],
  [/\b(?:great|good|nice) save\b/g, 'well done'],
  // "Leave" with a pronoun doesn't mean to go away: "Leave it with us".
  [/\bleave (?=(?:it|this|that|them|these|those)\b)/g, 'keep '],
  [/(?<=\b(?:oil|watering|beer|tin|the|a|my) )can\b/g, 'canister'],
];
const separateMeanings = (text: string) =>
  senses.reduce(
    (result, [words, meant]) => result.replace(words, () => meant),
    text.toLowerCase().replaceAll('’', "'"),
  );

/**
 * Keyed by object identity: changing a reactions object after its first use has no effect on
 * matching.
 */
const parsedReactions = new WeakMap<PrewrittenReactions, Entry[]>();

function parseReactions(moves: PrewrittenReactions): Entry[] {
  const known = parsedReactions.get(moves);
  if (known) return known;
  const entries = Object.entries(moves).map(([keys, text]) => {
    // Each wording gives two phrases, as written and normalized, or one if both are equal.
    const phrases = keys.split('|').flatMap(wording =>
      [...new Set([wording, splitMessage(wording)[0]?.text || wording])].map(normalizedWording => {
        const { words, isDenied } = findPhraseMeaning(separateMeanings(normalizedWording));
        return {
          wording,
          normalizedWording,
          words: [...words],
          isDenied,
          isSupposed: isImaginedAction(normalizedWording),
        };
      }),
    );
    return { text, phrases, all: new Set(phrases.flatMap(({ words }) => words)) };
  });
  parsedReactions.set(moves, entries);
  return entries;
}

/** Phrases for events in the past or future, which get no reaction. */
const otherTimePattern =
  /^i (?!lost\b)\p{L}+ (?!.*\b(?:died|dead|passed|lost)\b).*\b(?:yesterday|ago|last (?:night|week|month|year)|when i was|tomorrow)\b|^i (?:broke|killed|stole|made|had|did|left|\p{L}+ed) .*\b(?:too|once|before)$/u;

/**
 * Two specific words and an unspecific one weigh 2.4.
 */
const sumWordWeights = (words: Iterable<string>) =>
  [...words].reduce((sum, word) => sum + (isUnspecificWord(word) ? 0.4 : 1), 0);

/**
 * The fewer words a phrase has, the more of the message its entry must cover: one matching word in
 * a message of two specific words covers 0.5, which is too little for a one-word phrase.
 */
const getMinShareOfWords = (count: number) => (count > 2 ? 0.4 : count > 1 ? 0.5 : 0.72);

/**
 * Offers that don't name the giving: "have my jacket" is searched as if it also said "give".
 */
const givingPhrases = /^(?:here )?(?:(?:mate|love|sir|dear) )?(?:you )?(?:can )?(?:have (?:my|some|a|an)|take my)\b/;
const fillers = new Set(
  'mate sir madam darling pal bro dude babe hon yourself myself right now here okay just lol haha little bit again then'.split(
    ' ',
  ),
);
/**
 * Drops adverbs such as "quickly". "Family" stays because it is listed, "fly" because fewer than
 * three letters precede the "ly".
 */
const isSignificantWord = (word: string) =>
  !fillers.has(word) &&
  (!/(?<=\p{L}{3})ly$/u.test(word) ||
    /^(?:lone|fami|sil|ug|friend|love|bel|jel|bul|ear|rep|cur|al|on)l?ly$/.test(word));

const unwilling = /\b(?:won't|will not|refuse|don't want|rather not)\b/;
const forbidding = /^(?:please )?(?:don['’]t|do not|never|stop|no)\b/;
const unable = /\bcan(?:['’]t|not)\b/;

type Named = Pick<SampleCharacter, 'name' | 'alias'>;

/** `people` are the characters present, and `meant` are those that pronouns refer to. */
export function findPrewrittenLines(
  moves: PrewrittenReactions = {},
  text: string,
  people: readonly Named[],
  meant: readonly Named[] = [],
  isRefused = false,
) {
  // The spaces around the text and each name make only whole words match.
  const signs = ` ${text.replace(/[^\p{L}\p{N}']+/gu, ' ')} `;
  const named = people.filter(one =>
    getNamePartsAndAliases(one).some(name => signs.includes(` ${name.toLowerCase()} `)),
  );
  const names = [...named, ...meant].flatMap(getNamePartsAndAliases);
  // Without the aliases of characters meant by a pronoun. A phrase word found only in such an
  // alias makes the match loose.
  const own = meaningsOfAllWords(
    [...named.flatMap(getNamePartsAndAliases), ...meant.flatMap(getCharacterNameParts)].join(' '),
  );
  const normalizedText = separateMeanings(text);
  const { words } = findPhraseMeaning(normalizedText);
  // A negation in the reason ("because I can't …") doesn't negate the action.
  const { isDenied } = findPhraseMeaning(normalizedText.split(/ (?:so|because|cause|cos|before|until) /)[0]!);
  const nameWords = meaningsOfAllWords(names.join(' '));
  // What the entry has to cover. Names and fillers are left out, as they would lower the share
  // without saying anything about the action.
  const said = new Set([...words].filter(word => isSignificantWord(word) && !nameWords.has(word)));
  const typed = meaningsOfAllWords(`${normalizedText}${givingPhrases.test(text) ? ' give' : ''}`);
  // Is 0 if only names and fillers were typed; the share is then 0 too, and nothing matches.
  const all = sumWordWeights(said);
  const isWish = isImaginedAction(text);
  const isUnwilling = unwilling.test(text);
  const isForbidding = forbidding.test(text);
  // Returns 0 for no match, otherwise the weight of the phrase plus the share. With two specific
  // words that cover two of three in the message, that is 2 + 0.67. The share is at most 1, so it
  // mainly decides between phrases of similar weight.
  const scoreMatch = ({ words, wording, isDenied: isAgainst, isSupposed }: Phrase, entry: Set<string>) => {
    if (isSupposed !== isWish || (isUnwilling && unable.test(wording))) return 0;
    // A negative command matches only negative commands: "Don't be scared" isn't "I'm not scared".
    if (isForbidding && isAgainst && !forbidding.test(wording)) return 0;
    if (isAgainst !== (isDenied || isRefused) || !words.every(word => typed.has(word) || nameWords.has(word))) return 0;
    // A name alone is no match.
    if (!words.some(word => typed.has(word) && !nameWords.has(word))) return 0;
    // A match through a character's name also needs the same verb: "Kids at home" doesn't match "I walk you home", even
    // if "kid" is a character.
    const isLoose = words.some(word => !typed.has(word) && !own.has(word));
    if (isLoose && !words.some(word => typed.has(word) && isVerb(word))) return 0;
    const share = all ? sumWordWeights([...said].filter(word => entry.has(word))) / all : 0;
    return share >= (isLoose ? 0.6 : getMinShareOfWords(words.length)) ? sumWordWeights(words) + share : 0;
  };
  return parseReactions(moves)
    .flatMap(({ phrases, text, all: entry }) => {
      const found = phrases
        .map(phrase => ({ phrase, score: scoreMatch(phrase, entry) }))
        .filter(({ score }) => score > 0)
        .sort((a, b) => b.score - a.score);
      return found.length
        ? {
            text,
            wordings: found.flatMap(({ phrase }) => [phrase.wording, phrase.normalizedWording]),
            score: found[0]!.score,
            share: all ? sumWordWeights([...said].filter(word => entry.has(word))) / all : 0,
          }
        : [];
    })
    .sort((a, b) => b.score - a.score);
}

function findMeantCharacters(
  { presentCharacters, respondingCharacter, about, addressedCharacter, isDoneToThem, memory }: ReplyInProgress,
  text: string,
): SampleCharacter[] {
  const found = new Set(addressedCharacter ? [addressedCharacter] : []);
  // Ordered by preference: `about` comes first unless the action is done to somebody or addresses
  // somebody.
  const near = [isDoneToThem || addressedCharacter ? respondingCharacter : about, respondingCharacter].filter(
    one => one !== undefined,
  );
  // Gives -1 for characters the newest reply doesn't name, which sorts them last.
  const place = (role: SampleCharacter) => memory.newestReply.lastIndexOf(narrationNameOf(role));
  for (const [words, gender] of [
    [/\b(?:him|his|he)\b/, 'him'],
    [/\b(?:her|hers|she)\b/, 'her'],
  ] as const) {
    if (!words.test(text)) continue;
    const fitting = presentCharacters
      .filter(role => guessCharacterGender(role) === gender)
      .sort((a, b) => place(b) - place(a));
    const meant = near.find(role => guessCharacterGender(role) === gender) ?? fitting[0];
    if (meant) found.add(meant);
  }
  if (/\b(?:you|your|yours)\b/.test(text)) found.add(respondingCharacter);
  // Only for somebody whose gender can't be guessed; `near` always holds at least the responding
  // character.
  if (/\b(?:it|its|them|their|they)\b/.test(text) && !guessCharacterGender(near[0]!)) found.add(near[0]!);
  return [...found];
}

interface PrewrittenLineMatch {
  text: string;
  score: number;
  /** The share of the message's words that the lines cover, from 0 to 1. */
  share: number;
}

export function findSceneLinesForAction(
  draftReply: ReplyInProgress,
  part: MessagePart,
): PrewrittenLineMatch | undefined {
  const { text } = part;
  const { scene, storyContext, presentCharacters } = draftReply;
  // "i gave a boy my coat last year" stops here. "i heard she died last year" goes on, as the
  // pattern exempts deaths and losses.
  if (otherTimePattern.test(text)) return undefined;
  const meant = findMeantCharacters(draftReply, text);
  const isHere = (line: string) =>
    findSpeakerOfLine(draftReply, line) !== null &&
    storyContext.roles.every(
      role => presentCharacters.some(({ name }) => name === role.name) || !line.includes(narrationNameOf(role)),
    );
  // Story-wide moves lose a quarter point, so for the same match the scene's line wins with 2.67
  // against 2.42. Candidates are tried from the best down, so one that fails the last check gives
  // way to the next.
  return [scene ? scene.moves : storyContext.storyContent.opening, storyContext.storyContent.moves]
    .flatMap((moves, i) =>
      findPrewrittenLines(moves, text, presentCharacters, meant, part.isRefused).map(({ score, ...found }) => ({
        ...found,
        score: score - i / 4,
      })),
    )
    .filter(({ text }) => !draftReply.isTold(text) && isHere(text))
    .sort((a, b) => b.score - a.score)
    .find(line => isActionNarratedByLine(draftReply, part, line, meant));
}

export const findPrewrittenLineForAction = (draftReply: ReplyInProgress, part: MessagePart): string | undefined =>
  findSceneLinesForAction(draftReply, part)?.text;
