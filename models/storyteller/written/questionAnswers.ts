/*
 * Picks what is told in answer to a player's message, using the author's texts before any stock
 * phrase. One path answers as the narrator and returns undefined when the message isn't a matter
 * for the narrator; the other answers as the responding character and ends in a stock phrase if
 * nothing else fits. Both are chains of early returns from specific to general, so the order of
 * the steps decides which reply wins. The draft reply is shared by them and knows what has been
 * told, which keeps lines from being repeated. A secret passes a further test before a character
 * reveals it.
 */
import { upperFirst } from '../../language/pronouns';
import { guessCharacterGender, narrationNameOf } from '../names';
import type { ReplyInProgress } from '../replyInProgress';
import { textOfMessage } from '../turn';
import type { CompiledStory } from '.';
import { findDocumentContents, findPlaceDescription, isSecretDocumentMentioned } from './actionResults';
import type { ParsedStoryCharacter } from './characters';
import { createUntoldTextFilter, type FactNarrator, isAuthorConditionMet } from './factNarrator';
import { findWordMeaningsAndGroups, type StoryFact } from './facts';
import {
  answerWithoutStoryKnowledge,
  reactionsToExposedSecret,
  reactionsToSurprisingSecret,
  refusalsToDiscussSecret,
} from './plainReplies';
import { findExpressedAttitudes, findRequiredAttitudes } from './playerAttitudes';
import { findFactsForQuestion } from './questionSearch';
import { findMainWordsOfSentence } from './statementKinds';

/** How well a reply fits. Only the best reply to a message is told. */
export const replyFitRanks = { anyRemark: 0, kind: 1, anyQuestion: 2, subject: 3 };

/**
 * The text can still contain the placeholders {who} and {Who}, which nothing here fills in.
 */
export interface RankedReply {
  text: string;
  fit: number;
}

/**
 * Compared with a strict "greater than": a count of 3 is still too early, 4 is enough.
 */
const REPLIES_BEFORE_SECRET = 3;
/**
 * Share of the typed main words that must occur in the remark an example line replies to. With 4
 * main words, 2.4 are needed, so 3 have to match.
 */
const MIN_SHARE_OF_REMARK = 0.6;

/**
 * Compares the typed text both with the line itself and with the remark it replies to. The first
 * untold line that is close enough wins, in the order of the list, even if a later one shares more
 * words.
 */
export function findExampleDialogueLine(
  { isTold, part }: ReplyInProgress,
  { lines }: ParsedStoryCharacter,
  typedText: string,
): string | undefined {
  const about = findMainWordsOfSentence(typedText);
  // Counts typed words, not matches: a word with several meanings in the text still adds one.
  // Entries that start with "~" are too loose to count here.
  const hitsIn = (text: string) => {
    const words = findWordMeaningsAndGroups(text);
    return about.filter(word =>
      [...findWordMeaningsAndGroups(word)].some(one => !one.startsWith('~') && words.has(one)),
    ).length;
  };
  return lines.find(({ to, narration }) => {
    const [own, other] = [hitsIn(narration), to ? hitsIn(to) : 0];
    // One word in common is enough only for a question that has no other.
    const isAlike = own >= about.length / 2 && (own > 1 || (part?.isQuestion && own === about.length));
    // The check for main words comes first because a question without any has 0 hits of 0 words,
    // which passes as alike and would select the first untold line. Of 4 main words, 2 in the
    // narration are enough; 1 of 2 is not.
    return (
      about.length > 0 && !isTold(narration) && (isAlike || other >= Math.max(1, about.length * MIN_SHARE_OF_REMARK))
    );
  })?.narration;
}

/**
 * Punctuation becomes spaces and both sides are padded, so a topic matches whole words: "bell" is
 * found in "the bell?" but not in "bellow". Case is compared as it stands.
 */
export const findReactionToTopic = ({ isTold }: ReplyInProgress, { cues }: ParsedStoryCharacter, typedText: string) =>
  cues.find(
    ({ topic, narration }) => !isTold(narration) && ` ${typedText.replace(/[^\p{L}]+/gu, ' ')} `.includes(` ${topic} `),
  )?.narration;

/**
 * Returns a pattern for sentences that can answer a question without a subject: "How long have you been here?", "Did
 * you see anything?"
 */
function fittingOwnFact(questionText: string): RegExp | undefined {
  if (/\bhow old\b/.test(questionText)) return / is (?:about |nearly |only )?(?:\d|\p{L}+(?:ty|teen)\b)/u;
  if (/\bfor (?:a living|work)\b|\byour job\b|^what do you do$/.test(questionText))
    return / (?:works|worked|runs|owns|teaches|sells|keeps|is (?:an?|the)) /;
  // The time must follow in the same sentence, as in "has lived here for twelve years"; the
  // pattern can't cross a full stop.
  if (/\bhow long\b/.test(questionText)) return /\b(?:since|for) [^.]{0,60}\b(?:years?|months?|weeks?|days|was)\b/;
  return /\b(?:see|hear|notice|find)\b.*\b(?:any|some)(?:thing|body|one)\b|\bwhat did you (?:see|hear|notice|find)\b/.test(
    questionText,
  )
    ? / (?:saw|heard|noticed|found) /
    : undefined;
}

/**
 * Questions about what the player perceives or whether an attempt worked. There is no flag for
 * case, so the text must already be in lower case, including "i".
 */
const sensed =
  /\b(?:do|can|could|did|will) i (?:see|hear|smell|feel|find|read|notice)\b|\bwritten\b|^did (?:it|that|this|we|i) (?:work|succeed|make it)\b|\b(?:does|do|did) (?:it|they|the (?:\p{L}+ )?\p{L}+) (?:say|show|read|look|smell|taste|sound|feel|open|move|break|fit)\b|^what happens\b|^what(?:'s| is) in (?:the|this|that|here|it)\b/u;

export function answerAsNarrator(
  draftReply: ReplyInProgress,
  story: CompiledStory,
  { narrate }: FactNarrator,
  isStarred: boolean,
): RankedReply | undefined {
  const { memory, part, turn } = draftReply;
  // Anything addressed to somebody, set in quotation marks or containing "you" or "your" is speech
  // and is left to the characters.
  if (!part || part.to || part.isQuoted || /\byour?\b/.test(part.text)) return undefined;
  // Players who set their speech in quotation marks say nothing without them.
  const isQuoting = turn.messages.some(one => one.role === 'user' && /["“]/.test(textOfMessage(one)));
  const isSensed = sensed.test(part.text);
  // A question that isn't about the senses gets through only if the player uses quotation marks
  // for speech elsewhere, so that text without them isn't spoken.
  if (!isSensed && (!isQuoting || isStarred || /\bwe\b/.test(part.text))) return undefined;
  const questionText = part.text.replace(/^(?:and|so|but) /, '');
  const place = findPlaceDescription(draftReply, story, questionText);
  if (place) return { text: draftReply.use(place), fit: replyFitRanks.subject };
  const isYesNo = /^(?:is|are|was|were|do|does|did|has|have|had|can|will)\b/.test(questionText);
  // Reads the result of a dice roll back from the previous reply. After "You roll 4. It goes
  // badly." the outcome is "It goes badly.", and "did it work" gets "No."; an outcome without a
  // negative word counts as a success.
  const [, outcome] = /\broll \d+\. (It [^.]+\.)/.exec(memory.newestReply) ?? [];
  if (isYesNo && outcome)
    return {
      text: /\b(?:not|wrong|fails?|bad|badly|worse)\b/.test(outcome) ? 'No.' : 'Yes.',
      fit: replyFitRanks.subject,
    };
  const text = findDocumentContents(draftReply, story.facts);
  if (text) return { text, fit: replyFitRanks.subject };
  const found = findFactsForQuestion(
    draftReply,
    story,
    questionText,
    ({ text, isHidden }) => !isHidden && createUntoldTextFilter(draftReply)(text),
    {
      isOfOthers: true,
    },
  );
  if (found) return { text: narrate(draftReply, found.facts), fit: replyFitRanks.subject };
  // Must come before the next check, since yes-or-no questions get this answer even if they aren't
  // about the senses. The lower rank lets a reply about the subject win.
  if (isYesNo) return { text: 'As far as you can tell, yes.', fit: replyFitRanks.anyQuestion };
  if (!isSensed) return undefined;
  if (/\bi (?:see|hear|smell|find|notice)\b|\blooks? like\b/.test(questionText))
    return { text: 'Nothing out of the ordinary.', fit: replyFitRanks.anyQuestion };
  return {
    text: /^what\b/.test(questionText) ? 'Nothing that you can make out.' : 'You can’t tell.',
    fit: replyFitRanks.anyQuestion,
  };
}

const accusing =
  /^(?:it was you|was it you|(?:did )?you (?:do|kill|steal|take|push|hide|lie|did|took|stole|killed|lied|knew|hid|pushed|sold|betrayed|poisoned)\b)/;

/**
 * "your brother is alive" matches, "if your brother is alive" doesn't. The ban on "if" and "not"
 * applies to the first alternative, not to declarations of love.
 */
const surprisingNews =
  /^(?!.*\b(?:if|not)\b).*\byour?\b.*\b(?:dead|alive|dying|pregnant|fired|free)\b|\b(?:love|falling for|in love with) you$/;

/** "You heard her bell" accuses the character, but "she left you the house" is news. */
export function reactToToldSecret(
  draftReply: ReplyInProgress,
  story: CompiledStory,
  { personOf, isSecretOf }: FactNarrator,
  typedText: string,
): string | undefined {
  if (surprisingNews.test(typedText)) return draftReply.pickUnusedLineOrFirst(reactionsToSurprisingSecret);
  const person = personOf(draftReply.respondingCharacter);
  // Any secret of the character is enough here; it needn't be the one the player means. A
  // character without secrets goes on to the checks below.
  if (person && accusing.test(typedText) && story.facts.all.some(fact => isSecretOf(person, fact)))
    return draftReply.pickUnusedLineOrFirst(reactionsToExposedSecret);
  if (/^(?:(?:i|we|let's|please|nobody|everybody|don't)\b|you (?:should|must|can|could|need)\b)/.test(typedText))
    return undefined;
  const truth = findFactsForQuestion(draftReply, story, typedText, ({ isHidden }) => isHidden === true, {
    isOfOthers: true,
  });
  const isTelling =
    isSecretDocumentMentioned(story.facts, typedText) ||
    findMainWordsOfSentence(typedText).some(
      word => story.facts.isSecret(word) && story.facts.isNamed(upperFirst(word)),
    );
  // One hit in the hidden facts may be chance, so two are required unless the player mentions a
  // secret document or a secret name.
  if (!isTelling && (truth?.hits ?? 0) < 2) return undefined;
  const isOwn = person && truth?.facts.some(fact => isSecretOf(person, fact));
  const lines =
    isOwn || /^you (?!are\b|were\b|have\b)/.test(typedText) ? reactionsToExposedSecret : reactionsToSurprisingSecret;
  return draftReply.pickUnusedLineOrFirst(lines);
}

export function answerQuestionFromAuthorTexts(
  draftReply: ReplyInProgress,
  story: CompiledStory,
  teller: FactNarrator,
): RankedReply {
  const { personOf, say, isSecretOf, newsIn } = teller;
  const { parsedPart, part, respondingCharacter } = draftReply;
  // Reduces the question to its core: "can you tell me where he lives" becomes "where he lives".
  // "tell me about" stays, because the test for questions about a person relies on it.
  const questionText = (part?.text ?? parsedPart.text)
    .replace(/^(what .*) like$/, '$1')
    .replace(/^.*\btell (?:me|us) (?!about\b)/, '');
  const person = personOf(respondingCharacter);
  const known = (text: string) => ({ text, fit: replyFitRanks.subject });
  if (
    !respondingCharacter.isSilent &&
    /\bwho(?:'re| are) you\b|\bwho am i (?:talking|speaking) to\b|\byour name\b|^(?:and )?you are$/.test(questionText)
  )
    return known(`“${respondingCharacter.name},” says {who}.`);
  // Questions that only ask for a confirmation: "You sold us out?"
  const truth =
    /^you\b/.test(questionText) || accusing.test(questionText)
      ? reactToToldSecret(draftReply, story, teller, questionText)
      : undefined;
  if (truth) return known(truth);
  const named = draftReply.findNamedCharacter();
  const isOfSomebody = /^(?:(?:and|so|but) )?(?:who(?:'s| is| are)|tell me about|what do you know about)\b/.test(
    questionText,
  );
  // A question about a character's relative isn't about the character: "Sam’s grandmother" isn't Sam.
  const isOther = named && named.name !== respondingCharacter.name && !questionText.includes("'s ");
  // If the looks are told already, the first open fact with the name is tried. If that is told
  // too, no later mention is sought and the general search goes on.
  if (isOfSomebody && isOther) {
    const look = personOf(named)?.looks[0];
    if (look && !draftReply.isTold(look)) return known(draftReply.use(look));
    const mention = story.facts.all.find(({ text, isHidden }) => !isHidden && text.includes(narrationNameOf(named)));
    if (mention && createUntoldTextFilter(draftReply)(mention.text)) return known(say(draftReply, [mention]));
  }
  const cue = person && findReactionToTopic(draftReply, person, questionText);
  const written = person && !cue ? findExampleDialogueLine(draftReply, person, questionText) : undefined;
  if (written) return known(draftReply.use(written));
  // What the plot tells the player about themselves is nothing that characters would say.
  const isOfPlayer = /\b(?:(?:am|do|did|should|was) (?:i|we)|my|our)\b/.test(questionText);
  // Facts addressed to the player, such as "You are a doctor", are held back unless the question
  // is about "I", "we", "my" or "our".
  const isTellable = ({ text, isHidden }: StoryFact) =>
    !isHidden && (isOfPlayer || !/^(?:(?:When|If|After) )?your?\b|\byou (?:are|have)\b/i.test(text));
  const open = person && findFactsForQuestion(draftReply, story, questionText, isTellable);
  const own = (fact: StoryFact) => person !== undefined && isSecretOf(person, fact);
  // Prying drops the open news, so that "what are you hiding" leads to a secret or a refusal and
  // not to some harmless fact.
  const isPrying = questionsForAnySecret.test(questionText) && story.facts.all.some(own);
  const news = isPrying ? [] : newsIn(draftReply, open?.facts ?? []);
  // Secrets are considered only when there is no open news. For prying that matches no particular
  // secret, the character's first one stands in.
  const secrets =
    person && !news.length
      ? (findFactsForQuestion(draftReply, story, questionText, own, { isOfSecret: !cue && !open }) ??
        (isPrying ? { facts: story.facts.all.filter(own).slice(0, 1) } : undefined))
      : undefined;
  // A topic the author wrote a reaction for earns the secret at once; otherwise the player has to
  // meet the conditions or persist.
  const isEarned =
    cue !== undefined || (person && secrets && hasEarnedSecret(draftReply, person, questionText, secrets.facts));
  const found = isEarned && secrets ? newsIn(draftReply, secrets.facts) : news;
  if (cue) return known([draftReply.use(cue), ...(found.length ? [say(draftReply, found)] : [])].join(' '));
  if (found.length) return known(say(draftReply, found));
  const fits = person && /\byou\b/.test(questionText) ? fittingOwnFact(questionText) : undefined;
  const fact =
    fits && story.facts.of(person!.short, text => fits.test(text) && createUntoldTextFilter(draftReply)(text));
  if (fact) return known(say(draftReply, [fact]));
  // Silent characters must leave here, because the replies below can be spoken lines.
  if (respondingCharacter.isSilent)
    return {
      text: draftReply.pickUnusedLine(respondingCharacter.does) ?? '{Who} looks at you.',
      fit: replyFitRanks.anyQuestion,
    };
  // Sentences from the opening may be repeated to answer a question such as "How much air have we got?"
  const begun =
    /\b(?:how (?:much|many|long|far|old)|when|what time)\b/.test(questionText) &&
    findFactsForQuestion(draftReply, { ...story, facts: story.opening }, questionText, () => true);
  if (begun) return known(say(draftReply, begun.facts.slice(0, 1)));
  // Reached when the secret isn't earned, and also when it is earned but holds nothing new.
  if (secrets?.facts.length) return known(draftReply.pickUnusedLineOrFirst(refusalsToDiscussSecret));
  // Facts were found, but none of them is news any more.
  if (open) return { text: '“I’ve told you what I know,” says {who}.', fit: replyFitRanks.anyQuestion };
  return {
    text: answerWithoutStoryKnowledge(draftReply, questionText) ?? admitIgnorance(draftReply, story, questionText),
    fit: replyFitRanks.anyQuestion,
  };
}

const questionsForAnySecret =
  /\b(?:hiding|secrets?|the truth|not telling|know anything about|what (?:really )?happened)\b/;

/**
 * Conditions by the author decide alone if there are any; asking repeatedly doesn't help then.
 * Without them, persistence counts.
 */
function hasEarnedSecret(
  { turn, memory, messageParts }: ReplyInProgress,
  { conditions }: ParsedStoryCharacter,
  questionText: string,
  facts: readonly StoryFact[],
): boolean {
  const typed = turn.messages.filter(({ role }) => role === 'user').map(textOfMessage);
  const shown = messageParts.flatMap(({ parsedPart }) => findExpressedAttitudes(parsedPart));
  // Looks through all the player's messages in the turn, so a condition met earlier still holds.
  const isMet = (condition: string) =>
    typed.some(text => isAuthorConditionMet(condition, text, 0.5)) ||
    // The author may demand an attitude instead of an action: "if the player is kind to him".
    findRequiredAttitudes(condition).some(attitude => shown.includes(attitude));
  if (conditions.length) return conditions.some(isMet);
  const about = new Set(facts.flatMap(({ text }) => [...findWordMeaningsAndGroups(text)]));
  const subject = findMainWordsOfSentence(questionText).filter(word => about.has(word));
  // The newest message is left out, or a question would count as its own repetition. Two prying
  // questions match even without a common word.
  const isAskedAgain = typed
    .slice(0, -1)
    .some(
      text =>
        (questionsForAnySecret.test(questionText) && questionsForAnySecret.test(text)) ||
        findMainWordsOfSentence(text).some(word => subject.includes(word)),
    );
  return memory.count > REPLIES_BEFORE_SECRET && isAskedAgain;
}

function admitIgnorance(draftReply: ReplyInProgress, { facts }: CompiledStory, questionText: string): string {
  const thing = /^(?:(?:and|so|but) )?where(?:'s| is| are) (?:the|your|this|that) (?:\p{L}+ )?(\p{L}+)$/u.exec(
    questionText,
  )?.[1];
  // The method is passed without its object, so it must not depend on "this".
  if (thing && [...findWordMeaningsAndGroups(thing)].some(facts.has)) return '“Over there,” says {who}.';
  const other = draftReply.findNamedCharacter();
  // "Where is Julian?" isn't answered by "Ask Julian".
  const isOther =
    other !== undefined &&
    other.name !== draftReply.respondingCharacter.name &&
    !other.isSilent &&
    !/^(?:where|who)\b/.test(questionText);
  // Being able to refer the player to another character takes precedence over this vague yes.
  if (!isOther && /^(?:is|are|does|did|can|has|have|do|will|was|were)(?:n't)? (?!i\b|you\b)/.test(questionText))
    return '“I think so,” says {who}.';
  const line = '“I don’t know,” says {who}.';
  return isOther ? `${line} “Ask ${guessCharacterGender(other) ?? narrationNameOf(other)}.”` : line;
}
