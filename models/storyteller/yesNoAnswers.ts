/*
 * Works out “yes”, “no” or “not yet” for a question, using fixed question patterns, the player's
 * actions, the told story, earlier replies and word lists. The functions that look for an answer
 * are separate attempts: each returns undefined if it can't decide, which leaves room for another
 * one. Searches in the story and in earlier messages compare word meanings after very common words
 * have been removed, and need every remaining word in the same sentence or message.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { findCompleteSentences } from '../language/sentences';
import { getCharacterNameParts } from './names';
import { findPhraseMeaning, meaningsOfAllWords } from './reading';
import { createShortYesNoAnswers } from './reading/shortAnswers';
import type { ReplyInProgress } from './replyInProgress';
import { findActionsOfPlayer } from './thingsUsedByPlayer';
import { textOfMessage } from './turn';

export type YesNoAnswer = 'yes' | 'no' | 'not yet';

const questionsAnsweredWithYes =
  /^(?:did|do|can|could) you (?:even |really |just |all )?(?:hear|see|get|understand|listen to) (?:me|that|us|what i (?:just )?said)\b|^are you (?:even |still )?(?:listening|there|here|with me|awake|alive)$|^(?:are we|is every(?:one|body)) (?:all )?(?:still )?(?:alive|here|ok|okay|all right|alright)$/;
const questionAboutProgress =
  /\byet$|^(?:is|was) (?:it|this|that|everything) (?:all )?(?:really |finally )?(?:over|done|finished)(?: now)?$|^(?:are|aren't) we (?:nearly |almost |finally )?(?:there|done|safe|free|finished)(?: now)?$|^did (?:it|that|this) work$/;
const possessionQuestion =
  /^(?:so |and |but )?(?:have|do) (?:i|we) (?:still |now |finally |really )?(?:got|have) (.+?)(?: (?:now|yet|back|already|then|with (?:me|us)))*$/;

/**
 * Captures only the last word and allows one word before it, so “is that a rusty key” yields
 * “key”.
 */
const identificationQuestion =
  /^is (?:that|this|it) (?:really |actually |just )?(?:an?|the|my|your|his|her) (?:\p{L}+ )?(\p{L}+)$/u;

const takingVerbs = /^(?:take|steal|find|get|pick|grab|keep|pocket|catch|fetch|hold|buy|win|wear|put on)$/;
const losingVerbs =
  /^(?:give|hand|throw|drop|lose|burn|tear|eat|drink|sell|leave|return|bury|post|swap|trade|feed|offer|put)$/;

/** The newest mention in the story counts. */
function answerPossessionQuestion(draftReply: ReplyInProgress, wanted: string): YesNoAnswer | undefined {
  const { memory } = draftReply;
  // If `indexOfPart` gives -1, a plain slice would keep all parts but the last; `Math.max` makes
  // the list empty instead.
  const before = draftReply.messageParts.slice(0, Math.max(0, draftReply.indexOfPart()));
  if (before.some(({ parsedPart: { clause } }) => clause && takingVerbs.test(clause.verb))) return 'yes';
  // Only the last word is searched, so “the rusty key” counts as “key”. For a pronoun such as
  // “it”, the newest taking or losing verb decides, whatever its object is.
  const head = wanted.split(' ').at(-1)!;
  const isAny = /^(?:it|that|this|them|one)$/.test(head);
  // Runs from the newest action to the oldest, so a key that was taken and later dropped gives
  // “no”.
  for (const [verb, rest] of findActionsOfPlayer(memory.all).reverse()) {
    const words = rest.toLowerCase().split(/[^\p{L}’-]+/u);
    if (!isAny && !words.includes(head)) continue;
    if (takingVerbs.test(verb)) return 'yes';
    if (losingVerbs.test(verb)) return 'no';
  }
  // Without a matching action, a mention such as “your old key” is enough for “yes”. Its absence
  // proves nothing, so the result is then undefined rather than “no”.
  return !isAny && new RegExp(`\\byour (?:\\p{L}+ )?${escapeRegExp(head)}\\b`, 'u').test(memory.all)
    ? 'yes'
    : undefined;
}

const negation = /n’t\b|\b(?:not|no|never|nobody|nothing|none|neither|hardly)\b/i;

/**
 * Words too common to show what a question is about. If they stayed in, they would have to occur
 * in a sentence before it could count as an answer.
 */
const wordsWithoutSubject =
  /^(?:look|see|say|tell|know|think|want|mean|give|take|make|come|go|happen|thing|time|day|good|bad|little|big|people|person|still|always|really|now|ever|like|love|feel|get|be|have|do|all|right|one|find|ok|sure)$/;

const MAX_SEARCHED_TEXT_LENGTH = 20_000;

const wordsOfAll = (texts: readonly string[]) => meaningsOfAllWords(texts.join(' '));

const machine = /\b(?:robot|machine|android|ai|computer|program|artificial|mind)\b/i;

const questionsAboutIdentity =
  /^(?:(?:so|and|but|wait|oh),? )*(?:are you|you're|you are|were you) (?:(?:an?|the|my|his|her|their|our|one) |\p{L}+'s )/u;
/**
 * Accepts “did the cook escape”, but not “did you” or “is there”. After “is” or “are”, the subject
 * must be one word followed by an article or a possessive, as in “is tom a thief”.
 */
const factQuestion =
  /^(?:(?:so|and|but|wait|oh),? )*(?:(?:did|has|was|were|have)\b(?! (?:you|there|it)\b)|(?:is|are) (?!you|there|it)\S+ (?:an?|the|my|your|his|her) )/;

export function findYesNoAnswerInStory({
  memory,
  parsedPart,
  respondingCharacter,
  presentCharacters,
  storyContext,
}: ReplyInProgress): YesNoAnswer | undefined {
  const text = parsedPart.question ?? parsedPart.text;
  const names = new Set([...presentCharacters, ...storyContext.roles].flatMap(role => getCharacterNameParts(role)));
  const questionWords = [...findPhraseMeaning(text).words].filter(word => !wordsWithoutSubject.test(word));
  // Names don't count as things, not even with 's. A question that consists only of names and
  // common words is left undecided.
  const things = questionWords.filter(word => !names.has(word) && !names.has(word.replace(/'s$/, '')));
  if (!things.length) return undefined;
  if (questionsAboutIdentity.test(text)) {
    const { summary, about, alias, asked: own = {} } = respondingCharacter;
    // Synonyms: a robot is a machine, and an android is a robot.
    if (machine.test(text)) return machine.test([summary, about, alias].join(' ')) ? 'yes' : 'no';
    // All the things must occur in what is known about the character; a single unknown word gives
    // “no”.
    const known = wordsOfAll([respondingCharacter.name, summary, about, ...Object.values(own)]);
    return things.every(word => known.has(word)) ? 'yes' : 'no';
  }
  // The negative index keeps the end of the story, so the newest events are searched.
  const lately = memory.all.slice(-MAX_SEARCHED_TEXT_LENGTH);
  // Something that the story has never mentioned hasn't happened.
  if (
    factQuestion.test(text) &&
    !positiveWords.test(text) &&
    !isQuestionAboutOthersActions(text) &&
    things.every(word => !wordsOfAll([lately]).has(word))
  )
    return 'no';
  // A single word is too little: nearly every sentence that mentions it would count as an answer.
  if (questionWords.length < 2) return undefined;
  const found = [
    ...findCompleteSentences(lately),
    ...findCompleteSentences(`${respondingCharacter.summary} ${respondingCharacter.about}`),
  ].filter(sentence => {
    // A sentence that asks something proves nothing, even if it has all the words.
    if (/\?/.test(sentence)) return false;
    const words = meaningsOfAllWords(sentence);
    return questionWords.every(word => words.has(word));
  });
  // Sentences that contradict each other decide nothing: one with a negation and one without give
  // undefined. Only if all of them are negated is the answer “no”.
  const isDenied = found.some(sentence => negation.test(sentence));
  if (!found.length || (isDenied && !found.every(sentence => negation.test(sentence)))) return undefined;
  return isDenied ? 'no' : 'yes';
}

const negativeWords =
  /\b(?:lying|lie|lied|hiding|dangerous|evil|mad|insane|crazy|angry|cross|drunk|dead|dying|die|died|lost|wrong|broken|poison(?:ed)?|kill(?:ed)?|murder(?:ed)?|steal|stole|stolen|cheat(?:ed)?|betray(?:ed)?|hate|forget|forgot|bite|hurt|ghost|monster|spy|thief|traitor|cursed|trap|late|kidding|joking|stupid|mind|leave|leaving|stop|hit|burn|fall|alone|eating|eat (?:me|us|people|them|him|her))\b/;
export const isUnpleasantSubject = (text: string) => negativeWords.test(text);
const positiveWords =
  /\b(?:ok|okay|fine|sure|ready|safe|love|like|trust|help|come|coming|know|remember|real|really|true|friends?|happy|possible|enough|alive|hear|listening|want|believe|care|understand|agree|see|nice|kind|honest|together|work|works|well|good|warm|proud|glad|pleased|better|right|scared?|frighten(?:ed)?|afraid|tired|cold|lonely|sad|hungry|thirsty|nervous|have some)\b/;
/** Questions about what others do or did are not answered at random: the story could contradict the answer later. */
export const isQuestionAboutOthersActions = (text: string) =>
  !positiveWords.test(text) &&
  !/\byours?\b/.test(text) &&
  /^(?:he|she|they|there|somebody) /.test(createShortYesNoAnswers(text)?.yes ?? '');

const permissionQuestion =
  /^(?:(?:so|and|but|then|ok|well|wait|please),? )*(?:can|could|may|shall|should|will|would) (?:i|we|you)\b/;

const ofPresent =
  /\b(?:you|we|i|me|us|yours?|it ok|it okay|it all right|have some)\b|^(?:really|seriously|honestly|truly|agreed|deal|truce|peace|partners|promise|coming|ready|ok|okay|happy|friends|sure|all right|better)\W*$/;

/** Answers questions to a character about themselves or the player; undefined if only the story could know. */
export function chooseFriendlyYesNoAnswer({ parsedPart }: ReplyInProgress): YesNoAnswer | undefined {
  // The order of the tests matters. Unpleasant words are tested before pleasant ones, so “are you
  // angry with your friend” gives “no”, while “can i trust you” gets as far as “yes”.
  const text = parsedPart.question ?? parsedPart.text;
  if (!ofPresent.test(text)) return undefined;
  if (/\b(?:no one|nobody|nothing|nowhere)\b/.test(text)) return 'no';
  if (negativeWords.test(text)) return 'no';
  if (
    /^\p{L}+(?: right)?\W*$/u.test(text) ||
    positiveWords.test(text) ||
    permissionQuestion.test(text) ||
    /\b(?:too|as well|also)[?. ]*$/.test(text)
  )
    return 'yes';
  // An action that was never told hasn't happened.
  if (/^(?:(?:so|and|but|then|ok|well|wait|please),? )*(?:did|have|were|had|was) (?:you|he|she|they|it)\b/.test(text))
    return 'no';
  // What is left gets “yes” if it opens with “are you”, “do we” or the like, as in “are you going
  // home”.
  return /^(?:(?:so|and|but|wait|oh|no|ok),? )*(?:(?:are|do) you|(?:am|are|do) (?:i|we)|you|we|i)\b/.test(text)
    ? 'yes'
    : undefined;
}

const spokenYes = /“\*?(?:Yes|There (?:is|are))\b(?!n’t)/;
const spokenNo = /“\*?(?:No\b|There (?:isn|aren)’t)/;

const MAX_SEARCHED_MESSAGES = 24;

export function findPreviousYesNoAnswer({ parsedPart, turn: { messages } }: ReplyInProgress): YesNoAnswer | undefined {
  const questionWords = [...findPhraseMeaning(parsedPart.question ?? parsedPart.text).words].filter(
    word => !wordsWithoutSubject.test(word),
  );
  if (!questionWords.length) return undefined;
  const from = Math.max(0, messages.length - MAX_SEARCHED_MESSAGES);
  // `i` is the index of a reply and `i - 1` that of the question before it. With 10 messages the
  // search begins at reply 8, so the newest message, 9, is not read as a reply. It goes backwards,
  // because the latest answer counts.
  for (let i = messages.length - 2; i > from; i--) {
    const typedText = textOfMessage(messages[i - 1]);
    if (messages[i - 1]!.role !== 'user' || !typedText.includes('?')) continue;
    const words = meaningsOfAllWords(typedText);
    if (!questionWords.every(word => words.has(word))) continue;
    const reply = textOfMessage(messages[i]);
    const [isYes, isNo] = [spokenYes.test(reply), spokenNo.test(reply)];
    // A reply that says both or neither is skipped, and the search goes on with older ones.
    if (isYes !== isNo) return isYes ? 'yes' : 'no';
  }
  return undefined;
}

export function findYesNoAnswerInSituation(draftReply: ReplyInProgress): YesNoAnswer | undefined {
  // The patterns are anchored at both ends, so punctuation and one opening word must go first:
  // “so, are you there?” becomes “are you there”.
  const text = (draftReply.parsedPart.question ?? draftReply.parsedPart.text)
    .replace(/[?!.,]+/g, '')
    .replace(/^(?:so|and|but|wait|ok|then|well) /, '')
    .trim();
  if (questionsAnsweredWithYes.test(text) || /\bshall we\b/.test(text)) return 'yes';
  // After "There is a doll in it" the answer to "Is that a doll?" is yes.
  const thing = identificationQuestion.exec(text)?.[1];
  if (thing && draftReply.hasJustTold(thing)) return 'yes';
  const wanted = possessionQuestion.exec(text)?.[1];
  // Returns even an undefined result, so “have i got the key yet” never reaches the test for
  // progress, which its “yet” would pass.
  if (wanted) return answerPossessionQuestion(draftReply, wanted);
  if (questionAboutProgress.test(text)) return draftReply.storyContext.storyContent.acts.length ? 'not yet' : 'yes';
  return undefined;
}
