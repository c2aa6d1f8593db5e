import { createSampleId } from '../../../world/ids';
import type { PlayerActionKind } from '../../../world/story';
import type { InterpretedMessagePart } from '../chosenOption';
import { findPortraitForNewCharacter } from '../media';
import { isCharacterInPassage, narrationNameOf } from '../names';
import { answerNonEnglishMessage } from '../nonEnglishAnswers';
import { isWholeActionNarrated, narrateActionPlainly, skipAheadRequestPattern } from '../plainNarration';
import { findPrewrittenAnswer } from '../prewrittenAnswers';
import { findPrewrittenLineForAction, findSceneLinesForAction } from '../prewrittenLines';
import {
  baseFormOf,
  findGesture,
  findNewCharacter,
  isNoun,
  isRelatedWord,
  isStateOrSpeechVerb,
  isVerb,
  type MessagePart,
  meaningfulWordsOf,
} from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { findStoryAnswer, isMessageNarratedInScene } from '../storyAnswers';
import { createCharacter } from '../tools';
import { hasPhrasesInLanguage } from '../words';
import { unsupportedLanguageMessage } from '../words/unsupportedLanguage';
import { answerRequestToCharacter, findRequestToCharacter, helpingCharacterReactions } from './characterRequests';
import { isPartOfConfession } from './confessions';
import { narrateGesture } from './gestureNarration';
import {
  findAddressedCharacter,
  findPreviouslyMentionedCharacter,
  isExplanationOfPreviousPart,
  isTextWrittenDownInStory,
  isTrivialRemark,
  listenerCorrectionPattern,
  repeatMessageForCorrectedListener,
  selectPartsToAnswer,
} from './partsToAnswer';
import {
  type DiceCheckRoller,
  diceCheckTextsByAction,
  done,
  isPlayerLeaving,
  left,
  narrateInPlayersWords,
} from './playerActions';
import { acceptProposal, findProposedAction } from './proposals';
import { answerQuestion } from './questionAnswers';
import { type MessagePartAnswer, spoken } from './reactions';
import { answerStatement, findNewlyMentionedRelative, reactToRefusal } from './statementAnswers';

/** Words that the player calls to another place: I whisper through the wall: "Are you hurt?" */
const callingAway =
  /^(?:through|down|up|into|across|behind|under) (?:the|an?|my|his|her|their) (?!\p{L}*phone\b|radio\b|mic\b)\p{L}+(?: \p{L}+)?$/u;
const noReply = 'There is no answer.';

const isPlainActionSentence = (line: string) => /^You [^.“”]+\.$/.test(line);

/** Two lines count as the same if this number of characters at their beginning is equal. */
const OPENING = 20;

/** Returns the dice result; undefined without a roll. */
export function answerMessageParts(
  draftReply: ReplyInProgress,
  messageParts: readonly InterpretedMessagePart[],
  roll: DiceCheckRoller,
): boolean | undefined {
  if (draftReply.foreignLanguage) explainLanguageSupport(draftReply);
  if (draftReply.foreignLanguage || draftReply.language !== 'en') {
    answerNonEnglishMessage(draftReply, messageParts);
    return undefined;
  }
  addBroughtCharacter(draftReply);
  const { wholeMessage, words } = draftReply;
  draftReply.think(words.thinks.aboutMessage[wholeMessage.actionKind ? 'act' : wholeMessage.stance]);
  let hasRollSucceeded: boolean | undefined;
  let before = findPreviouslyMentionedCharacter(draftReply, messageParts[0]);
  let answers = 0;
  let isAway = false;
  let latestCommandSentence = Number.NEGATIVE_INFINITY;
  const paragraphLines: string[] = [];
  const missing = new Set<string>();
  const obeying = new Set<ReplyInProgress['respondingCharacter']>();
  /** The first "I don't know", which is said only if no question gets an answer. */
  let admittedIgnorance: string | undefined;
  let isInformed = false;
  const sayParagraph = () => {
    if (paragraphLines.length) draftReply.say(paragraphLines.splice(0).join(' '));
  };
  const corrected = repeatMessageForCorrectedListener(draftReply, messageParts);
  if (corrected) return answerMessageParts(draftReply, corrected, roll);
  let listener = findAddressedCharacter(draftReply, draftReply.messageParts);
  draftReply.messageAddressee = listener;
  // Gestures aren't counted: "I clear my throat and say good evening" has one part to answer.
  const count = draftReply.messageParts.filter(({ part }) => !findGesture(part.text)).length;
  const partsToAnswer = selectPartsToAnswer(
    draftReply,
    messageParts.filter(
      (one, i) =>
        !isTrivialRemark(one, one.parsedPart.talk === 'greet' ? count : draftReply.messageParts.length) &&
        !isExplanationOfPreviousPart(one, messageParts[i - 1]) &&
        !isTextWrittenDownInStory(draftReply, one),
    ),
    listener,
  );
  const isCalledAway = messageParts.some(({ part }) => part.isQuoted && callingAway.test(part.text));
  const own =
    partsToAnswer.length > 1 ? partsToAnswer.filter(one => hasStoryLine(draftReply, one, before, listener)) : [];
  for (const [i, one] of partsToAnswer.entries()) {
    // After a real answer from the story, generic answers to the other parts are dropped.
    const isBeside = own.length > 0 && !own.includes(one);
    draftReply.selectPart(one, before, listener);
    // In "I'm asking the king. Who are you?" the question is for the king.
    const meant = partsToAnswer.length > 1 ? listenerCorrectionPattern.exec(one.part.text)?.[1] : undefined;
    if (meant) draftReply.selectPart({ ...one, part: { ...one.part, to: meant } });
    if (meant || one.part.to || draftReply.isDoneToThem || draftReply.addressedCharacter)
      before = draftReply.respondingCharacter;
    if (meant) continue;
    // The reason for a command needs no answer of its own: "Move, you're in the way".
    if (
      one.part.sentence - latestCommandSentence < 2 &&
      /^you(?:'re|'ve|'ll|'d)\b/.test(one.part.text) &&
      !own.includes(one)
    )
      continue;
    // The characters in this scene don't answer words that the player calls to another place.
    if (isCalledAway && one.part.isQuoted && !one.part.to && !findPrewrittenLineForAction(draftReply, one.part)) {
      sayParagraph();
      if (!draftReply.hasWritten(noReply)) draftReply.say(noReply);
      continue;
    }
    if (!one.parsedPart.actionKind) listener ??= draftReply.respondingCharacter;
    if (isAway && !one.part.to && !one.parsedPart.actionKind && !isForAnybody(one)) continue;
    // Actions on an absent character are skipped: "I take Norris by the collar and put him outside".
    if (isAway && /^(?:him|her|them)$/.test(one.parsedPart.clause?.object?.narratedText ?? '')) continue;
    isAway = draftReply.absent !== undefined && !callToHiddenCharacter.test(one.part.text);
    // A character who enters in the next scene is not reported as absent.
    if (isAway && draftReply.followingText?.includes(narrationNameOf(draftReply.absent!).replace(/^the /, '')))
      continue;
    if (
      isAway &&
      (findPrewrittenLineForAction(draftReply, one.part) || (isForAnybody(one) && findPrewrittenAnswer(draftReply)))
    )
      isAway = false;
    if (isAway) {
      if (!missing.has(draftReply.absent!.name)) {
        sayParagraph();
        draftReply.say(replyForAbsentCharacter(draftReply));
      }
      missing.add(draftReply.absent!.name);
      continue;
    }
    const isLast = i === partsToAnswer.length - 1;
    const { topic } = one.parsedPart;
    const last = partsToAnswer[i - 1];
    if (topic && one.part.isQuestion && last?.part.isQuestion && topic === last.parsedPart.topic && !one.part.to)
      continue;
    // A dice roll adds its result to the reply at once, so the text before it has to be written first.
    if (one.parsedPart.actionKind && diceCheckTextsByAction[one.parsedPart.actionKind]) sayParagraph();
    draftReply.about = before;
    const addressed = draftReply.respondingCharacter;
    const partAnswer = answerPart(draftReply, one, answers === 0 && isLast, roll);
    if (partAnswer.isBidden) latestCommandSentence = one.part.sentence;
    // The character who was asked stays the listener, even if another one answered.
    if (((one.part.isQuestion && !one.part.to) || partAnswer.isBidden) && !draftReply.respondingCharacter.isSilent)
      listener = partAnswer.isBidden ? draftReply.respondingCharacter : addressed;
    const isAsked = one.part.isQuestion;
    const isSameListener = ({ part }: InterpretedMessagePart) =>
      part.isQuestion && (!part.to || part.to === one.part.to);
    const hasSpoken = draftReply.paragraphs.some(text => text.includes('“'));
    if (partAnswer.isVague) {
      admittedIgnorance ??= partAnswer.text && draftReply.fill(partAnswer.text);
      continue;
    }
    isInformed ||= isAsked && partAnswer.text !== undefined;
    const isIdle = partAnswer.isBidden
      ? // A character who follows several commands gives only one generic answer.
        partAnswer.isCommon && obeying.has(draftReply.respondingCharacter)
      : // A character must not say “I see” and then answer.
        !isAsked &&
        ((isBeside && (partAnswer.isMadeUp || partAnswer.isCommon)) ||
          (partAnswer.isCommon &&
            (hasSpoken ||
              obeying.has(draftReply.respondingCharacter) ||
              partsToAnswer.slice(i + 1).some(isSameListener))));
    if (partAnswer.isBidden) obeying.add(draftReply.respondingCharacter);
    const result = isIdle ? {} : partAnswer;
    const line = result.text && draftReply.fill(result.text);
    // Short actions share a paragraph: "You lean out. You put your hands up."
    if (result.isSpoken && !(line?.startsWith('You ') && paragraphLines.every(isPlainActionSentence))) sayParagraph();
    const isSameAnswer = (other: string) => line!.length > OPENING && other.startsWith(line!.slice(0, OPENING));
    const isNarratedInOtherWords =
      partAnswer.isBidden &&
      /^[^.“]+\.$/.test(line ?? '') &&
      isWholeActionNarrated(`i ${line}`, draftReply.paragraphs.join(' '));
    if (line && !isNarratedInOtherWords && ![...draftReply.paragraphs, ...paragraphLines].some(isSameAnswer))
      paragraphLines.push(line);
    if (result.isSpoken) sayParagraph();
    if (result.isAnswer) answers++;
    hasRollSucceeded ??= result.hasRollSucceeded;
  }
  sayParagraph();
  const speeches = draftReply.paragraphs.filter(text => text.includes('“')).length;
  if (!isInformed && !draftReply.isAnsweredNext && speeches < 2) draftReply.say(admittedIgnorance);
  return hasRollSucceeded;
}

function hasStoryLine(
  draftReply: ReplyInProgress,
  one: InterpretedMessagePart,
  before?: ReplyInProgress['respondingCharacter'],
  listener?: ReplyInProgress['respondingCharacter'],
): boolean {
  draftReply.selectPart(one, before, listener);
  return Boolean(
    findPrewrittenLineForAction(draftReply, one.part) ??
      (one.part.isQuestion ? findPrewrittenAnswer(draftReply) : undefined) ??
      findStoryAnswer(draftReply),
  );
}

function replyForAbsentCharacter(draftReply: ReplyInProgress): string {
  const { respondingCharacter, absent, memory, words } = draftReply;
  const hasMet = absent !== undefined && isCharacterInPassage(absent, memory.all);
  if (draftReply.parsedPart.actionKind && hasMet)
    return draftReply.pickUnusedLine(words.away) ?? '{Absent} is not here.';
  // The name of an absent character isn't revealed to players who haven't met them: "Follow the monk".
  const alias = hasMet
    ? undefined
    : absent?.alias?.split('|').find(one => draftReply.parsedPart.text.includes(`the ${one}`));
  if (alias) return `The ${alias} is not here.`;
  return (
    (hasMet && !respondingCharacter.isSilent ? draftReply.pickUnusedLine(words.gone) : undefined) ??
    '{Absent} is not here.'
  );
}

function explainLanguageSupport(draftReply: ReplyInProgress) {
  const note = hasPhrasesInLanguage(draftReply.language)
    ? draftReply.words.outside.abroad
    : unsupportedLanguageMessage(draftReply.language);
  if (!draftReply.memory.mentioned(note)) draftReply.note = note;
}

/** If the character can't speak, the answer is a reaction without words. */
function answerPart(
  draftReply: ReplyInProgress,
  one: InterpretedMessagePart,
  isFull: boolean,
  roll: DiceCheckRoller,
): MessagePartAnswer {
  const partAnswer = answerPartInWords(draftReply, one, isFull, roll);
  const isWordless = draftReply.respondingCharacter.isSilent && /“[^“”]*” says \{who\}/i.test(partAnswer.text ?? '');
  return isWordless
    ? {
        ...partAnswer,
        text:
          draftReply.pickUnusedLine(draftReply.respondingCharacter.does) ??
          (draftReply.respondingCharacter.name === 'It' ? 'It does not answer.' : '{Who} looks at you.'),
      }
    : partAnswer;
}

/** Questions without "you" may be answered by any character in the scene: "Porter! Which door is it?" */
const isForAnybody = ({ part }: InterpretedMessagePart) => part.isQuestion && !/\byou(?:r|'\p{L}+)?\b/u.test(part.text);

const callToHiddenCharacter = /^(?:please )?(?:come out\b(?! with\b| for\b)|show yourself\b)/;

/** Greetings to no character: "I shout hello at the dark". */
const greeting = /^(?:hello|hi|hey)(?: back| out)? (to|at|into) (it|the \p{L}+)$/u;

/** In "I ask Keziah why she wore the coat" the player doesn't put on a coat. */
const reported = /^(?:i )?ask (?:[\p{L}'-]+ ){0,3}?(?:who|whose|what|where|when|why|how|which|if|whether)\b/u;

const shoutedCommand =
  /^(?:giddy up|(?:get|stand|wake|hurry|speed) up|(?:sit|get|calm|slow|come) down|come (?:here|back|in|out)|stop|wait|run|go|jump|duck|hide|freeze|faster|slower|let go|look out|fly)(?: now| please)?$/;

const actionsLikeQuestions =
  /^(?:do (?:up|an?|the|my|some)|have (?:some|an?|my)|can't|cannot|want to|wanna|shall we|fancy|let's|how could you|tell (?:me|him|her|them))\b/;

function answerPartInWords(
  draftReply: ReplyInProgress,
  { part, parsedPart }: InterpretedMessagePart,
  isFull: boolean,
  roll: DiceCheckRoller,
): MessagePartAnswer {
  if (skipAheadRequestPattern.test(part.text)) return {};
  const [, towards, what] = greeting.exec(part.text) ?? [];
  if (what && !draftReply.addressedCharacter && !draftReply.isDoneToThem)
    return { text: `You ${towards === 'to' ? 'say' : 'call'} hello ${towards} ${what}.`, isAnswer: true };
  const isToldNext =
    draftReply.upcomingScene !== undefined &&
    isMessageNarratedInScene(draftReply.upcomingScene, parsedPart) &&
    [...meaningfulWordsOf(draftReply.upcomingScene.text)].some(word => isRelatedWord(word, parsedPart.verb ?? ''));
  const isAsked = (part.isQuestion && !actionsLikeQuestions.test(part.text)) || reported.test(part.text);
  const known = findSceneLinesForAction(draftReply, part);
  // In "I take the shears and throw them in the pond" the prewritten line about the pond answers only the second part.
  const isLaters = draftReply.messageParts
    .slice(draftReply.indexOfPart(part) + 1)
    .map(later => known && later.parsedPart.actionKind && findSceneLinesForAction(draftReply, later.part))
    .some(line => line && line.text === known?.text && line.score >= known.score);
  // Actions in the past don't happen now: "She locked the door and I hid", "I left my brother up there".
  const isMemory =
    !isAsked &&
    isPast(part.text) &&
    draftReply.messageParts.some(other => other.part.sentence === part.sentence && othersPast.test(other.part.text));
  const prewrittenLine = isAsked || isToldNext || isLaters || isMemory ? undefined : known?.text;
  // In "Mr Daulat, please read it out" he reads, not the player, and in "ask them to sit down" the others sit.
  const orderedVerb = /^(?:i )?(?:ask|tell|order|beg) (?!me\b)[\p{L}' ]{2,30}? to (\p{L}+)/u.exec(part.text)?.[1];
  const isTheirs =
    (part.to && /^you /.test(part.text) && prewrittenLine?.startsWith('You ')) ||
    (orderedVerb && prewrittenLine?.startsWith(`You ${orderedVerb} `) && findRequestToCharacter(draftReply, part)) ||
    (parsedPart.verb &&
      prewrittenLine?.startsWith('You ') &&
      // A prewritten line with the same words may describe a different action: "Tuli, get blankets".
      (prewrittenLine.startsWith(`You ${parsedPart.verb}`) || (part.to && known && known.share < 1)) &&
      findRequestToCharacter(draftReply, part));
  if (prewrittenLine && !isTheirs) {
    draftReply.isAnswered = draftReply.upcomingScene === undefined;
    draftReply.lastPrewrittenLine = prewrittenLine;
    return spoken(draftReply.use(prewrittenLine));
  }
  if (isMemory || (!isAsked && isPast(part.text) && findNewlyMentionedRelative(draftReply, part.text)))
    return answerStatement(draftReply);
  // An action after a character's name is an order: "Malgrath, smile".
  const isOrder = part.to !== undefined && !part.text.startsWith('i ');
  const seen = isAsked || isOrder ? undefined : narrateGesture(draftReply, isFull);
  if (seen) return seen;
  if (part.isQuoted && !part.isQuestion) {
    const order = shoutedCommand.test(part.text) ? part.text : findRequestToCharacter(draftReply, part);
    return order && !findStoryAnswer(draftReply)
      ? { ...answerRequestToCharacter(draftReply, order), isBidden: true }
      : answerStatement(draftReply);
  }
  // "Give him back!" is addressed to the character who has him.
  if (/^give (?:him|her|it|them) back$/.test(part.text)) return answerStatement(draftReply);
  const jointAction =
    /^(?:(?:can|could|will) you )?(?:please )?help (?:me |us )(?:to )?(?!with\b|out\b|understand|find out|think|decide)(\p{L}+ .+)$/u.exec(
      part.text,
    )?.[1];
  const together = jointAction && narrateActionPlainly(draftReply.parse(`i ${jointAction}`));
  if (together) return spoken(`${together} ${draftReply.pickUnusedLineOrFirst(helpingCharacterReactions)}`);
  if (/^(?:look|watch|mind) out$/.test(part.text)) return answerStatement(draftReply);
  const bidden = findRequestToCharacter(draftReply, part);
  if (callToHiddenCharacter.test(part.text) && !part.to && !draftReply.addressedCharacter && !draftReply.isDoneToThem)
    return spoken(findStoryAnswer(draftReply) ?? 'Nobody comes out.');
  if (/^(?:you (?:go )?first|after you|your turn)$/.test(part.text)) return spoken('{Who} goes first.');
  // A request in the form of a question may have an answer in the story: "Can you swim with that?"
  const foreseen =
    bidden && part.isQuestion && !part.text.startsWith("why don't you")
      ? findPrewrittenAnswer(draftReply) || findPrewrittenLineForAction(draftReply, part)
      : undefined;
  if (foreseen) {
    draftReply.isAnswered = true;
    return spoken(draftReply.use(foreseen));
  }
  if (bidden) return { ...answerRequestToCharacter(draftReply, bidden), isBidden: true };
  const proposedAction =
    draftReply.respondingCharacter.isSilent || part.isRefused
      ? undefined
      : findProposedAction(part, parsedPart.actionKind);
  if (proposedAction && !(part.isQuestion ? findPrewrittenAnswer(draftReply) : findStoryAnswer(draftReply)))
    return acceptProposal(draftReply, part, proposedAction);
  const wanted =
    /^(?:i )?(?:ask|order) (?:\p{L}+ )?for (?!.*\b(?:opinion|hint|clue|chance|favou?r|minute|moment|lift|word|hand|discount|rise|day off|reason|sign|way|explanation)$)((?:an?|another|some|more) \p{L}.*)$/u.exec(
      part.text,
    )?.[1];
  if (wanted && /\b(?:story|tale|song|tune|joke|poem|secret)$/.test(wanted))
    return {
      ...answerRequestToCharacter(draftReply, `${/\b(?:song|tune)$/.test(wanted) ? 'sing' : 'tell'} ${wanted}`),
      isBidden: true,
    };
  const granting = wanted
    ? `have ${wanted}`
    : part.isQuestion
      ? permittedIn(part.text)
      : // Asking to do something means asking for permission: "I ask to see his papers".
        /^(?:i )?ask (?:to|(?:(?:him|her|them) )?if (?:i|we) (?:can|could|may)) (?=\p{L}{3})(.+)$/u.exec(
          part.text,
        )?.[1];
  if (granting) {
    // A request for permission is read as the action that it allows: "Can I have a plum?" is read as "I take a plum".
    const allowedAction = draftReply.parse(
      `i ${granting
        .replace(/^have (?=(?:an?|some|one|the|another|half|your)\b)/, 'take ')
        .replace(/^see (?=\p{L})/u, 'look at ')
        .replace(/^go (?:back )?to (?:sleep|bed)\b/, 'sleep')}`,
    );
    if (isPlayerLeaving(allowedAction)) return left(draftReply, allowedAction);
    const known = part.isQuestion ? findPrewrittenAnswer(draftReply) : undefined;
    if (known) {
      draftReply.isAnswered = true;
      return spoken(draftReply.use(known));
    }
    const granted = findPrewrittenLineForAction(draftReply, { ...part, text: `i ${granting}` });
    if (granted) return spoken(draftReply.use(granted));
    const own = findStoryAnswer(draftReply);
    if (own) {
      draftReply.isAnswered = true;
      return spoken(draftReply.use(own));
    }
    // A thing that has to be carried to another place can't be delivered in this scene.
    const isErrand =
      /^(?:take|bring|carry|send|give)$/.test(allowedAction.verb ?? '') &&
      elsewhere.test(allowedAction.clause?.to?.narratedText ?? '');
    if (isErrand && offered.test(part.text)) return spoken(draftReply.pickUnusedLineOrFirst(errands));
    const narratedLine =
      allowedAction.actionKind && grantable.has(allowedAction.actionKind)
        ? narrateActionPlainly(allowedAction, true)
        : undefined;
    if (narratedLine) return spoken(`“Yes,” says {who}. ${narratedLine}`);
  }
  if (askingFor.test(part.text) && !findPrewrittenAnswer(draftReply) && !findStoryAnswer(draftReply))
    return spoken(draftReply.pickUnusedLineOrFirst(sought));
  if (part.isQuestion || /^(?:i )?ask\b/.test(part.text)) return answerQuestion(draftReply);
  // "I don’t trust Pip" is a feeling, not a refusal.
  if (part.isRefused && feeling.test(part.text)) return answerStatement(draftReply);
  if (part.isRefused) return { ...spoken(reactToRefusal(draftReply)), isCommon: true };
  if (
    parsedPart.actionKind &&
    isActionOfPlayer(draftReply, part) &&
    !promised.test(part.text) &&
    !pastAction.test(part.text)
  )
    return done(draftReply, parsedPart.actionKind, isFull, roll);
  // "I live with my mum" describes a state, not an action.
  const isToldOf = isStateOrSpeechVerb(/^i (\p{L}+)/u.exec(part.text)?.[1] ?? '');
  const plain = parsedPart.talk === 'speech' && !isToldOf ? narrateInPlayersWords(draftReply) : undefined;
  if (!plain) return answerStatement(draftReply);
  return { text: plain, isAnswer: true };
}

const isPast = (text: string) => {
  const verb = /^(?:i|we) (\p{L}+)/u.exec(text)?.[1];
  return verb !== undefined && (baseFormOf(verb) !== verb || /^(?:put|cut|hit|let|shut|set|read)$/.test(verb));
};
const othersPast = /^(?:he|she|it|they) (?:\p{L}+ed|was|were|had|said|went|came|took|left|told|ran)\b/u;

const feeling =
  /^(?:i|we) (?:really |still |just )?(?:don't|do not|can't|never) (?:really |even |quite )?(?:trust|like|know|understand|believe|think|remember|mind|feel|see|mean|love|have (?:an?|any|the|my|time|much)|own|hear|recognise|recognize|care)\b(?! (?:to|it|that|this)$)/;

const verbsWithoutAction =
  /^(?:i )?(?:spit it out|get on with it|admit|confess|answer me|owe|bet|swear|forget|forgot|mind|mean|lose track|win|(?:(?:really|just|only) )?(?:want|hope|need|long) to (?:win|live|survive|succeed|know|understand|learn|be|matter)|try to keep up|(?:make|made) (?:an?|some|the) (?:\p{L}{1,12} )?(?:mistakes?|mess|error))\b(?! the\b)/u;
/** Words that may follow a verb, to tell it from a noun with the same spelling. */
const beside =
  /^(?:the|an?|my|your|his|her|their|its|it|him|them|me|this|that|these|those|some|all|every|each|in|on|at|to|up|down|out|off|over|with|for|from|into|back|away|around|past|\p{L}+ly|)$/u;

export function isActionOfPlayer(draftReply: ReplyInProgress, part: MessagePart): boolean {
  if (verbsWithoutAction.test(part.text) || isPartOfConfession(draftReply, part)) return false;
  const before = draftReply.messageParts[draftReply.indexOfPart(part) - 1];
  // In "If anybody asks, I look for the pantry" the player doesn't look yet.
  if (before?.part.isSupposed && before.part.sentence === part.sentence) return false;
  const [verb = '', next = ''] = part.text.split(' ');
  // Inflected verbs, and nouns that look like verbs, are no actions: "means Thursday", "water tanks first".
  return !(isVerb(verb) && (baseFormOf(verb) !== verb || (!part.isFirst && isNoun(verb) && !beside.test(next))));
}

/** Actions that a character can permit. Winning, for example, can't be permitted. */
const grantable = new Set<PlayerActionKind>(
  'go look smell listen take hold touch wear open close sit rest taste eat drink give put write play music perform climb embrace help clean warm swim knock'.split(
    ' ',
  ) as PlayerActionKind[],
);

const pastAction =
  /^i \p{L}+(?:ed|t|ke|ve|w|d)\b.*\b(?:yesterday|ago|last (?:night|week|year)|the (?:day|night|week|month|year|morning|summer|winter) (?:after|before|that|it|he|she|they|we|i)|when (?:he|she|they|it) (?:died|left|went)|when i was|once$|one time$|too$|years? before)\b/u;

const promised =
  /^(?:we|i)(?:'ll| will) (?:find|save|win|bring|make sure|always|never|come back|be|get (?:you|him|her|them))\b/;

const askingFor = /^(?:i )?ask (?:[\p{L}'-]+ ){0,3}?for (?!permission\b|leave\b)/u;
const sought = [
  '“I’ll see what I can do,” says {who}.',
  '“Give me a moment,” says {who}.',
  '“I’d have to think,” says {who}, and does.',
];

const offered = /^(?:(?:shall|should) (?:i|we)|(?:do you want|would you like) me to)\b/;
const elsewhere = /^(?:him|her|them|(?:your|his|her|their|\{who\}’s) \p{L}+)$/u;
const errands = [
  '“Yes,” says {who}. “Would you?”',
  '“If you would,” says {who}.',
  '“Please,” says {who}. “When there’s time.”',
];

const permittedIn = (text: string) =>
  /^(?:(?:can|could|may|shall|should) (?:i|we)|(?:do you want|would you like) me to) (?:please |just )?(?!ask|know|see if|have a (?:go|try|turn)\b|get (?:my|it|them|out|home|back|paid|a (?:refund|discount|job|lift))\b)(.+?)(?: please)?$/.exec(
    text,
  )?.[1];

function addBroughtCharacter(draftReply: ReplyInProgress) {
  const { turn, storyContext } = draftReply;
  const typedText = turn.messages.at(-1)?.choices[0]?.content ?? '';
  const newcomer = draftReply.can('create_character') ? findNewCharacter(typedText) : undefined;
  const isKnown = newcomer && storyContext.roles.some(({ name }) => name.includes(newcomer.name));
  if (!newcomer || isKnown || draftReply.memory.mentioned(newcomer.name)) return;
  const { name, description } = newcomer;
  const image = findPortraitForNewCharacter(turn, name);
  draftReply.call(createCharacter(draftReply.id(), name, description, image));
  const person = {
    _id: createSampleId('character', `${turn.chatId}/${name}`),
    name,
    description,
    ...(image && { cover: { url: image } }),
  };
  draftReply.steps.push({ fields: { newStoryCharacters: [person] } });
  draftReply.say(`${name} is here now, and looks at everything as if it might be asked about later.`);
}

export const isMessageAdvancingStory = (
  { wholeMessage: { actionKind, talk, text } }: ReplyInProgress,
  hasWays: boolean,
) =>
  talk === 'bored' ||
  (!hasWays && skipAheadRequestPattern.test(text)) ||
  (!hasWays && (actionKind === 'wait' || talk === 'agree'));
