/*
 * Turns one typed message into a ParsedMessage that says what the player does, says or asks, and
 * in which tone. parseMessage first repairs spelling, sets quotes aside and strips forms of
 * address, then lets gibberish, silence and non-English messages leave early. For the rest it
 * looks for an action first, because the action decides which words remain to be classified as
 * speech. Talk and action are then merged into one stance, with a question outranking both. The
 * exports at the top pass on helpers from neighbouring modules.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import type {
  CommonQuestionTopic,
  MessageStance,
  PlayerActionKind,
  PlayerMessageKind,
  PlayerQuestionKind,
  PlayerRemarkKind,
} from '../../../world/story';
import { normalizeMessageText } from '../../language/normalizeMessageText';
import { classifyNonEnglishMessage } from './abroad';
import type { AnswerPlaceholders } from './answerPlaceholders';
import type { ActionClause } from './clause';
import { findMainAction, type ParsedAction } from './mainAction';
import { writingVerbPattern } from './normalizeMessage';
import { findFirstMentionedThing } from './nouns';
import { emptyParserContext, type ParserContext, tokens, trimmed } from './parserContext';
import { isQuestion } from './questions';
import { classifyRemark, isRandomTyping } from './remarks';
import { type ClassifiedSpeech, classifySpeech, findLastQuestion, parseReportedSpeech } from './speech';
import { findCommonQuestionTopic } from './topics';
import { baseFormOf, isPlayerActionKind, isVerb } from './verbs';
import { meaningfulWordsOf } from './words';

export { detectMessageLanguage } from '../../language/detectMessageLanguage';
export { thirdPersonSingularOf } from '../../language/inflect';
export { normalizeMessageText } from '../../language/normalizeMessageText';
export { parseNonEnglishMessagePart, splitNonEnglishMessage } from './abroad';
export { toDirectQuestion } from './directQuestion';
export { findGesture, findSceneTriggerWords, isGestureInAnyPhrase, type PlayerGesture } from './gestures';
export { removeActionSubject } from './mainAction';
export {
  findPhraseMeaning,
  findRequiredFunctionWords,
  hasSameFunctionWordsBesideMainWord,
  meaningsOfAllWords,
  type PhraseMeaning,
} from './meaning';
export type { MessagePart } from './messagePart';
export { findNewCharacter } from './newcomer';
export { isKnownAbbreviation } from './normalizeMessage';
export { isAnimal, isLivingBeing, isMassNoun, isNoun } from './nouns';
export { isImaginedAction, splitMessage } from './splitMessage';
export { baseFormOf, findActionVerb, isIdiomWithoutAction, isStateOrSpeechVerb, isVerb } from './verbs';
export { countMatchingKeywords, isRelatedWord, isUnspecificWord, meaningfulWordsOf, selectSubjectWords } from './words';

export interface ParsedMessage {
  /** The message in lowercase, with plain punctuation. */
  text: string;
  /** The words that carry its meaning. */
  words: Set<string>;
  /**
   * Can be set together with talk, when the player acts and speaks in one message.
   */
  actionKind?: PlayerActionKind;
  verb?: string;
  isToSomebody: boolean;
  /** The person whom the player asks or tells something: "Rook" in "I ask Rook to sing". */
  askedOf?: string;
  talk?: PlayerRemarkKind | PlayerQuestionKind;
  isQuestion: boolean;
  /** The question without the rest: "Why did I wake up?" in "No toast. Why did I wake up?" */
  question?: string;
  /**
   * Looked up in the spoken part only, except for a non-English message, where the whole text is
   * searched.
   */
  topic?: CommonQuestionTopic;
  stance: MessageStance;
  clause?: ActionClause;
  /** The first thing that is reliably named. */
  noun?: string;
  /**
   * With an action, "said" holds the name given in its clause; without one, it comes from the
   * classified speech.
   */
  slots: AnswerPlaceholders;
}

const questionOpening =
  "(?:who|whose|what|where|when|why|how|which|is|are|was|were|do|does|did|can|could|will|would|should|have|has|isn't|aren't|don't|didn't)";

/** In "Captain what's that" the captain is addressed. */
const asking =
  /^(?!and|so|but|know|see|ask|tell|about|that|of|wonder|say|is|it's|or|then)\p{L}+ (?=(?:what|who|where|when|why|how)(?:'s| is| are| was| were| do| does| did| can| would| have)\b)/u;

/**
 * Runs on text in which each quote has become a full stop, so 'i ask rook "where is it"' arrives
 * as "i ask rook ." and yields "rook".
 */
const listenerBesideQuote =
  /\bi (?:ask|tell|beg|warn|(?:say|whisper|shout|call|answer|reply|murmur) to) ([\p{L}' ]{2,30}?) *(?:[.,!?]|$)/u;

/**
 * Holds both action kinds and talk kinds, and serves English and non-English messages alike. A
 * kind without a row falls back to "wait" for actions and "speech" for talk.
 */
const stances: Partial<Record<PlayerMessageKind, MessageStance>> = {
  fight: 'threat',
  threat: 'threat',
  insult: 'threat',
  burn: 'threat',
  break: 'threat',
  embrace: 'kind',
  help: 'kind',
  give: 'kind',
  thank: 'kind',
  sorry: 'kind',
  praise: 'kind',
  agree: 'agree',
  refuse: 'refuse',
  leave: 'refuse',
  doubt: 'refuse',
  odd: 'odd',
  joke: 'odd',
  crude: 'odd',
  magic: 'odd',
};

/**
 * A key is replaced wherever it stands as a word, whatever its neighbours, so an ordinary word
 * such as "were" would be rewritten everywhere if added. Keys must be lowercase letters only,
 * because the lookup matches nothing else.
 */
const missingApostrophes: Record<string, string> = table({
  im: "i'm",
  hes: "he's",
  shes: "she's",
  theyre: "they're",
  isnt: "isn't",
  didnt: "didn't",
  doesnt: "doesn't",
  everyones: "everyone's",
  somebodys: "somebody's",
  ive: "i've",
  dont: "don't",
  cant: "can't",
  wont: "won't",
  whats: "what's",
  wheres: "where's",
  hows: "how's",
  thats: "that's",
  youre: "you're",
  u: 'you',
  ur: 'your',
  r: 'are',
  pls: 'please',
  plz: 'please',
  wanna: 'want to',
  gimme: 'give me',
  lemme: 'let me',
  gonna: 'going to',
});

export function createMessageNameSpellingLookup(
  typedText: string,
  known: ParserContext['findNameSpelling'] = () => undefined,
): ParserContext['findNameSpelling'] {
  const isWriting = writingVerbPattern.test(typedText);
  const names = (typedText.match(/(?<=[\p{Ll},] )(?!I\b)\p{Lu}\p{L}*/gu) ?? []).filter(
    // Words in capitals are not names: "Turn RIGHT".
    name => isWriting || !/^\p{Lu}{3,}$/u.test(name),
  );
  // Keeps the capitals in "I write NO MILK TODAY on the door".
  const loud =
    isWriting && /\p{Ll}{2}/u.test(typedText) ? (typedText.match(/(?<=\p{Lu}{2} )\p{Lu}{2,}(?!\p{L})/gu) ?? []) : [];
  // If a word was typed in several ways, the last entry wins, and the loud words come after the
  // names.
  const written = new Map([...names, ...loud].map(name => [name.toLowerCase(), name]));
  return word => known(word) ?? written.get(word);
}

interface Listening extends Partial<ParserContext> {
  language?: string;
}

export function parseMessage(typedText: string, { language = 'en', ...known }: Listening = {}): ParsedMessage {
  // The name lookup must come after the spread, since it wraps the caller's own lookup and would
  // otherwise be replaced by it.
  const parserContext = {
    ...emptyParserContext,
    ...known,
    findNameSpelling: createMessageNameSpellingLookup(typedText, known.findNameSpelling),
  };
  // Keeps the whole message, including quotes and address, for the result and the early exits.
  // Lowercasing comes first because the later patterns know only small letters. "id" becomes "i'd"
  // only before certain verbs, and the apostrophe table applies only to English, since "im" is a
  // proper word in German.
  const text = normalizeMessageText(typedText)
    .toLowerCase()
    .replace(/\b(should|could|would|must) of\b/g, '$1 have')
    .replace(/\bid (?=(?:like|love|rather|have|be|never|say|go|do|give|just|hate|take|better|prefer)\b)/g, "i'd ")
    .replace(/[a-z]+(?!['a-z])/g, word => (language === 'en' && missingApostrophes[word]) || word);
  // Names are compared with lowercase text, so they must be lowercase too. Without people, "(?!)"
  // matches nothing, whereas an empty alternative would match everywhere.
  const anybody = parserContext.people.map(escapeRegExp).join('|') || '(?!)';
  const quoted = [...text.matchAll(/"([^"]+)"/g)].map(([, inside]) => inside!.trim()).join(' ');
  // Strips a greeting or a name before a question: "hello rook, where is the key?" becomes "where
  // is the key?".
  const calling = new RegExp(
    String.raw`^(?:(?:hi|hello|hey|good (?:morning|evening|afternoon|day))\b[^,.!?]{0,24}[,.!] +|(?:hey |so |ok )?(?:${anybody}) )(?=${questionOpening}\b(?! (?:it|this|that)[.! ]*$))`,
  );
  // Quotes and brackets become full stops, at which findMainAction splits, so the words around
  // them don't run together. A wish such as "i want a drink" becomes "can i have a drink", which
  // findMainAction skips as a question. The comma put after a name marks a command to that person,
  // so it isn't read as the player's own action.
  const messageText = (quoted ? text.replace(/"[^"]*"?/g, ' . ') : text.replaceAll('"', ''))
    .replace(/[*_()[\]]/g, ' . ')
    .trim()
    .replace(calling, '')
    .replace(asking, '')
    .replace(
      /^(?:i'd like|i would like|i'll have|i want|i need) (?=(?:an?|some|one|two|three|four|more|another) )/,
      'can i have ',
    )
    .replace(/^(?:lol|lmao|haha+|hehe+)[,.!]? (?=\p{L})/u, '')
    .replace(new RegExp(`^(?:${anybody}) (?=(?:you|your|you're|i|my|please)\\b)`), '')
    // "Rook play something" and "Did you see that Rook" are addressed to Rook.
    .replace(
      new RegExp(`^(?:(?:mrs|mr|miss|dr|captain|lady|lord|elder) )?(${anybody}) (?=(\\p{L}+)\\b)`, 'u'),
      (match, name: string, next: string) =>
        isVerb(next) && baseFormOf(next) === next && next !== 'is' ? `${name}, ` : match,
    );
  const base = { text, isToSomebody: false, isQuestion: false, slots: {} };
  if (isRandomTyping(text)) return { ...base, words: new Set(), talk: 'odd', stance: 'odd' };
  // A message without letters, digits or a question mark, such as "...", counts as waiting, as
  // does "i say nothing". A lone "?" goes on to be parsed.
  if (!/[\p{L}\d?]/u.test(text) || /^(?:(?:i )?(?:do|say) )?nothing[.! ]*$/.test(text))
    return { ...base, words: new Set(), actionKind: 'wait', stance: 'wait' };

  // Starts again from the typed text, so that the English repairs above can't alter foreign words.
  const abroad = classifyNonEnglishMessage(language, normalizeMessageText(typedText));
  if (abroad)
    return {
      ...base,
      ...heardAbroad(abroad),
      words: meaningfulWordsOf(text),
      topic: findCommonQuestionTopic(text),
      slots: {},
    };

  const isAboutThemselves = !quoted && ['name', 'elsewhere'].includes(classifyRemark(trimmed(messageText)) ?? '');
  const act = isAboutThemselves ? undefined : findMainAction(messageText, Boolean(quoted), parserContext);
  const reported = quoted || act ? undefined : parseReportedSpeech(messageText);
  const isAsked = Boolean(reported?.isAsked);
  // The first source that applies wins: the quote, then what the action leaves over, then reported
  // speech, then the whole message. An action that leaves nothing useful gives an empty string,
  // and talk stays undefined.
  const speech = quoted || (act ? findUnquotedSpeech(messageText, act) : (reported?.speech ?? trimmed(messageText)));
  const talk = speech ? classifySpeech(speech, isAsked) : undefined;
  const spoken = !act && speech ? findFirstMentionedThing(tokens(speech), parserContext.isOfStory) : undefined;
  const { kind, ...classifiedSpeech }: Partial<ClassifiedSpeech> = talk ?? {};
  // A specific kind of talk outranks the action: "sorry" beside a "fight" gives the stance "kind".
  // Plain "speech" gives way, so the same fight then gives "threat".
  const messageKind = kind && kind !== 'speech' ? kind : (act?.actionKind ?? kind ?? 'speech');
  const isQuestionAsked = Boolean(classifiedSpeech.isQuestion);
  return {
    ...base,
    words: meaningfulWordsOf(text),
    actionKind: act?.actionKind,
    verb: act?.verb,
    isToSomebody: act?.isToSomebody ?? false,
    askedOf: reported?.of ?? (quoted ? listenerBesideQuote.exec(messageText)?.[1] : undefined),
    talk: kind,
    isQuestion: isQuestionAsked,
    question: isQuestionAsked && speech ? findLastQuestion(speech) : undefined,
    topic: speech ? findCommonQuestionTopic(speech) : undefined,
    stance: isQuestionAsked ? 'question' : (stances[messageKind] ?? (act ? 'wait' : 'speech')),
    clause: act?.clause,
    noun: act?.thing ? act.thing.head : spoken?.noun,
    slots: {
      thing: act?.thing?.narratedText ?? spoken?.thing,
      said: act ? act.clause.givenName : classifiedSpeech.said,
    },
  };
}

/**
 * Turns the single kind found in a non-English message into either an action or talk, never both,
 * with the same stance rules as in parseMessage.
 */
function heardAbroad(
  messageKind: PlayerMessageKind,
): Pick<ParsedMessage, 'actionKind' | 'talk' | 'isQuestion' | 'stance'> {
  const isQuestion = messageKind === 'question';
  const stance = isQuestion
    ? 'question'
    : (stances[messageKind] ?? (isPlayerActionKind(messageKind) ? 'wait' : 'speech'));
  return isPlayerActionKind(messageKind)
    ? { actionKind: messageKind, isQuestion, stance }
    : { talk: messageKind as PlayerRemarkKind | PlayerQuestionKind, isQuestion, stance };
}

/**
 * Finds what is said beside an action, by cutting out the clause that findMainAction chose. Other
 * clauses stay in the rest, so it counts only if it is a question or a remark other than the three
 * weak kinds listed here.
 */
function findUnquotedSpeech(messageText: string, { source }: ParsedAction): string {
  const rest = trimmed(messageText.replace(source, ''));
  const remark = classifyRemark(rest);
  return isQuestion(rest) || (remark && !/^(?:confide|bored|greet)$/.test(remark)) ? rest : '';
}
