import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import { addIndefiniteArticle, upperFirst } from '../../language/pronouns';
import { answerNameQuestion, answerSmallTalk, answerWhoIsHere, inventAnswer } from '../inventedAnswers';
import { getNamePartsAndAliases } from '../names';
import { findPrewrittenAnswer, findPrewrittenAnswerByMeaning } from '../prewrittenAnswers';
import { findPrewrittenLineForAction } from '../prewrittenLines';
import { isLivingBeing, meaningfulWordsOf } from '../reading';
import { findExpectedAnswerKind } from '../reading/questions';
import { createShortYesNoAnswers } from '../reading/shortAnswers';
import { isSentenceFragment, type ReplyInProgress } from '../replyInProgress';
import { createSeededRandom } from '../seededRandom';
import { findMentionedCharacter, findSpeakerOfLine } from '../speakers';
import {
  findAnswerOfOtherCharacter,
  findAnswerToPlainQuestion,
  findCommonQuestionAnswer,
  findReliableStoryAnswer,
  findStoryAnswer,
  isQuestionAboutAnotherCharacter,
} from '../storyAnswers';
import {
  chooseFriendlyYesNoAnswer,
  findPreviousYesNoAnswer,
  findYesNoAnswerInSituation,
  findYesNoAnswerInStory,
  isQuestionAboutOthersActions,
  isUnpleasantSubject,
  type YesNoAnswer,
} from '../yesNoAnswers';
import { narrateOfferOfThing } from './proposals';
import { type MessagePartAnswer, spoken } from './reactions';
import { recap } from './statementAnswers';

const questionsWhenLost =
  /^(?:what(?:'s| is| was)? (?:that|this|happening|going on|wrong)|what (?:just )?happened|what do you mean(?! again)|what did (?:he|she|they|you) (?:just )?say|what are we (?:doing|looking at)|huh|pardon)(?: again| now| here)?$/u;

const bearings =
  /^(?:(?:ok|okay|so|wait|and|but|um|hey),? )*(?:where (?:am i|are we|is this)|who am i|what am i|why am i here|what(?:'s| is) (?:this place|going on|happening|this about|(?:my|the) (?:job|task|mission|goal|situation))|what (?:do|should|must|am|are) (?:i|we) (?:need to |have to |supposed to |meant to )?(?:do|doing))(?: here| now| next| exactly| again| then)*$/;

export const adviceRequestPattern =
  /\bwhat (?:(?:do|should|can|must|could|shall|would) (?:i|we) do|(?:do|should|must) (?:i|we) (?:need|have) to do|(?:am i|are we) (?:supposed|meant|going) to do)\b/;

const leftToYou = [
  '“It’s for you to say,” says {who}.',
  '“I can see this much,” says {who}.',
  '“I’d begin with one of these,” says {who}.',
  '“You’re asking *me?*” says {who}. “Well.”',
];

/** Replies to "What should I do?" when there is no choice yet and the next scene follows at once. */
const movingOn = [
  '“One thing at a time,” says {who}.',
  '“I was hoping that you’d say,” says {who}.',
  '“Something,” says {who}, “before it’s done to us.”',
];

const ofItself = /^did you \p{L}{3,12} (?:it|that|this|them)(?: yourself)?[?. ]*$/u;

/** "Why not?" asks about the last thing that a character refused: “I’m not getting out.” */
function askAboutRefusal(draftReply: ReplyInProgress) {
  const { part, memory } = draftReply;
  const [, verb, refusedAction] =
    /“[^“”]*\bI(’m not| won’t| can’t| don’t) ([^“”.,!?;]+)[^“”]*”[^“”]*$/u.exec(memory.newestReply) ?? [];
  if (!part || !verb || !/^(?:but |and )?why(?: not)?\W*$/.test(part.text)) return;
  const text = `why ${verb === '’m not' ? 'aren’t' : verb.trim()} you ${refusedAction}`.replaceAll('’', "'");
  draftReply.part = { ...part, text };
  draftReply.parsedPart = draftReply.parse(text);
}

export function answerQuestion(draftReply: ReplyInProgress): MessagePartAnswer {
  askAboutRefusal(draftReply);
  const { parsedPart, respondingCharacter } = draftReply;
  const text = parsedPart.question ?? parsedPart.text;
  const wantsYes = ['whether', undefined].includes(findExpectedAnswerKind(text));
  const surely = (line: string): MessagePartAnswer => {
    draftReply.isAnswered = true;
    return spoken(draftReply.use(line));
  };
  const plain = findAnswerToPlainQuestion(draftReply);
  if (plain) return surely(plain);
  // A player who has lost track gets the summary before any other answer.
  const story = !draftReply.addressedCharacter && bearings.test(text) ? recap(draftReply) : undefined;
  const isNew =
    story !== undefined &&
    !draftReply.isTold(story) &&
    !draftReply.memory.newestReply.includes(draftReply.toNarration(story));
  const written = findPrewrittenAnswer(draftReply);
  const isSeeking = adviceRequestPattern.test(text);
  if (isSeeking && !written && draftReply.scene?.ask?.every(({ so }) => !draftReply.memory.hasTold(so))) {
    draftReply.wantsOptions = true;
    return respondingCharacter.isSilent
      ? {}
      : { ...spoken(draftReply.pickUnusedLineOrFirst(leftToYou)), isMadeUp: true };
  }
  if (isSeeking && !written && bearings.test(text) && !draftReply.scene?.ask) {
    draftReply.wantsOptions = true;
    return respondingCharacter.isSilent
      ? {}
      : { ...spoken(draftReply.pickUnusedLineOrFirst(movingOn)), isMadeUp: true };
  }
  if (isNew && !(isSeeking && written)) {
    draftReply.isAnswered = true;
    const own = written ?? findCommonQuestionAnswer(draftReply);
    return spoken([draftReply.use(story), own && draftReply.use(own)].filter(Boolean).join('\n\n'));
  }
  if (written === '') return {};
  if (written) return surely(written);
  // Prewritten reactions to actions don't answer who, why or when.
  const prewrittenLine =
    draftReply.part && wantsYes ? findPrewrittenLineForAction(draftReply, draftReply.part) : undefined;
  // A question to a named character may only be answered by that character: "Orsolya, did you kill him?"
  const speaker =
    prewrittenLine && draftReply.addressedCharacter ? findSpeakerOfLine(draftReply, prewrittenLine) : undefined;
  if (prewrittenLine && !(speaker && speaker !== draftReply.addressedCharacter)) return surely(prewrittenLine);
  const named = answerNameQuestion(draftReply);
  if (named) return spoken(draftReply.use(named));
  const stands = findYesNoAnswerInSituation(draftReply);
  if (stands) return spoken(settledLine(draftReply, stands));
  const theirs = askedOfThem(draftReply);
  if (theirs) return spoken(draftReply.use(theirs));
  const own =
    findReliableStoryAnswer(draftReply) ??
    findPrewrittenAnswerByMeaning(draftReply) ??
    findStoryAnswer(draftReply) ??
    answerQuestionAboutThing(draftReply);
  if (own) return surely(own);
  const said = draftReply.part?.text ?? '';
  // "Two years?" only repeats what the story has just told, so a “Yes” is enough.
  if (isSentenceFragment(said) && said.split(' ').some(word => word.length > 2 && draftReply.hasJustTold(word)))
    return draftReply.messageParts.some(({ part }) => part.isQuestion && part.text !== said)
      ? {}
      : spoken('“Yes,” says {who}.');
  const seen = answerWhoIsHere(draftReply);
  if (seen) return surely(seen);
  const account =
    parsedPart.topic === 'here' ||
    parsedPart.talk === 'confused' ||
    (draftReply.messageParts.length === 1 && questionsWhenLost.test(parsedPart.text))
      ? recap(draftReply)
      : '';
  if (account && !draftReply.memory.newestReply.includes(draftReply.toNarration(account)))
    return { text: account, isAnswer: true };
  if (parsedPart.topic === 'who' && !isQuestionAboutAnotherCharacter(draftReply))
    return spoken(`“${respondingCharacter.name},” says {who}.`);
  if (parsedPart.talk === 'sum' && parsedPart.slots.said) return spoken(`“${parsedPart.slots.said},” says {who}.`);
  const sought = /^where(?:'s| is| has| did)\b/.test(parsedPart.text) ? draftReply.findNamedCharacter() : undefined;
  if (sought) {
    const isHere = draftReply.presentCharacters.some(role => role.name === sought.name);
    if (isHere) draftReply.respondingCharacter = sought;
    return spoken(isHere ? '“I’m here,” says {who}.' : '“Not here,” says {who}.');
  }
  const theirOwn = answerAboutPresentCharacter(draftReply);
  if (theirOwn) return spoken(draftReply.use(theirOwn));
  const others = /\byou(?:r|'re|'ve)?\b/.test(parsedPart.text) ? undefined : findAnswerOfOtherCharacter(draftReply);
  if (others) return spoken(draftReply.use(others));
  const isOffer =
    isOfferQuestion(parsedPart.text) ||
    parsedPart.talk === 'offer' ||
    /^you want\b|^(?:want|fancy) |\bi have a (?:go|try|turn)\b/.test(parsedPart.text);
  if (isOffer) {
    const given = draftReply.part ? narrateOfferOfThing(draftReply, draftReply.part) : undefined;
    return spoken(['“Yes,” says {who}.', given].filter(Boolean).join(' '));
  }
  if (parsedPart.talk === 'either' && !/^(?:\p{L}+ )?which\b/u.test(text))
    return spoken(`“${upperFirst(answerAlternativeQuestion(draftReply) ?? 'a bit of both')},” says {who}.`);
  if (calling.test(text)) return { text: 'Nobody answers.', isAnswer: true };
  if (searching.test(text) && draftReply.messageParts[0]?.parsedPart.actionKind)
    return { text: 'You find none.', isAnswer: true };
  const unknown: MessagePartAnswer = { ...spoken(withoutAnswer(draftReply, text)), isCommon: true, isVague: true };
  if (parsedPart.talk === 'either' || parsedPart.talk === 'tellMe' || !(wantsYes || questionExpectingYes.test(text))) {
    const made = inventAnswer(draftReply);
    return made ? { ...spoken(draftReply.use(made)), isMadeUp: true } : unknown;
  }
  const chat = answerSmallTalk(draftReply);
  // In "I like your coat, did you make it?" the remark about the coat has already answered the question.
  if (chat && draftReply.isAnswered && ofItself.test(text)) return {};
  if (chat) return { ...spoken(draftReply.use(chat)), isMadeUp: true };
  const previousAnswer = findPreviousYesNoAnswer(draftReply);
  // In "How did he die? Was it the cup?" the first answer may have mentioned the cup; a second one could contradict it.
  if (!previousAnswer && guessAtPreviousAnswer.test(text) && hasAskedBefore(draftReply)) return {};
  const known = previousAnswer ?? findYesNoAnswerInStory(draftReply);
  const settled = known ?? (isQuestionAboutOthersActions(text) ? undefined : chooseFriendlyYesNoAnswer(draftReply));
  return settled ? { ...spoken(settledLine(draftReply, settled)), isMadeUp: known === undefined } : unknown;
}

const aboutListener =
  /^(?!how (?:do|can|would|could) you\b)(?!.*\b(?:do|can|could|would) you (?:know|think|remember|guess|suppose|tell|mean)\b).*(?<!thank )\byou(?:rs?|rself|'re|'ve)?\b|^(?:but |and )?why(?: not)?\W*$/u;

const sensoryQuestion = /\bwhat (?:does|did) (?:it|this|that) (say|feel|taste|smell|sound|look)\b/;

/**
 * Replies to questions for which "I don't know" would be wrong, such as "What if it rains?" or "What does it taste
 * like?"
 */
function withoutAnswer(draftReply: ReplyInProgress, text: string): string | undefined {
  if (/^(?:and |but |what )*if\b/.test(text)) return '“We’ll see,” says {who}.';
  if (aboutListener.test(text))
    return draftReply.pickUnusedLine(['“I’d rather not say,” says {who}.']) ?? draftReply.chooseReactionLine('asked');
  const sense = sensoryQuestion.exec(text)?.[1];
  if (sense) return sense === 'say' ? 'You can’t make it out.' : 'There is nothing to compare it with.';
  return draftReply.chooseReactionLine('asked');
}

/** Calls into the dark, which those beside the player don't answer. */
const calling =
  /^(?:hello )?(?:is )?(?:any|some)(?:one|body) (?:at )?(?:home|there|here|in|in there|in here|around|out there|down there|up there)\W*$/;

/** Questions about what the player finds: "I go through his pockets. Any letters?" */
const searching = /^any (?!\p{L}*(?:one|body|thing|where)\b|luck|idea|news|questions?|chance|more\b)\p{L}+\W*$/u;

const guessAtPreviousAnswer =
  /^(?:or )?(?:was|is|were|are) (?:it|that|he|she|they|this) (?!ok|all right|alright|safe|over|far|cold|hot)/;

const hasAskedBefore = (draftReply: ReplyInProgress) =>
  /^(?:who|whose|what|which|where|how|why|when)\b/.test(
    draftReply.messageParts[draftReply.indexOfPart() - 1]?.part.text ?? '',
  );

const questionExpectingYes =
  /^(?:does|did|do|has|have) (?!you\b|i\b|we\b|any(?:one|body)\b|some(?:one|body)\b)(?:\p{L}+ ){1,3}(?:know|known|remember|guess|guessed|tell|told|say|said|see|seen)\b/u;

const isOfferQuestion = (text: string) => {
  const noun = /^(?:(?:some|more|another|an?) )?(\p{L}+)(?: or \p{L}+| then| anyone| anybody)?[?. ]*$/u.exec(text)?.[1];
  return (
    noun !== undefined &&
    /^(?:drinks?|biscuits?|sandwich|dinner|lunch|supper|breakfast|tea|coffee|cake|soup|water|wine|beer|brandy|toast|chocolate|sweets?|apple|plum|hug|dance|blanket|umbrella)$/.test(
      noun,
    )
  );
};

function answerQuestionAboutThing(draftReply: ReplyInProgress): string | undefined {
  const { parsedPart, messageParts } = draftReply;
  const text = parsedPart.question ?? parsedPart.text;
  const noun = /\bit\b/.test(text)
    ? messageParts.slice(0, Math.max(0, draftReply.indexOfPart())).findLast(one => one.parsedPart.noun)?.parsedPart.noun
    : undefined;
  if (!noun) return undefined;
  draftReply.parsedPart = draftReply.parse(text.replace(/\bit\b/, () => `the ${noun}`));
  const own = findStoryAnswer(draftReply);
  draftReply.parsedPart = parsedPart;
  return own;
}

function answerAlternativeQuestion({ parsedPart, respondingCharacter, turn }: ReplyInProgress): string | undefined {
  const text = (parsedPart.question ?? parsedPart.text).replace(/(?<![?!., ])[?!., ]+$/, '');
  const owner = /\b(my|your) \p{L}+ or (?:yours|mine)$/u.exec(text)?.[1];
  if (owner) return createSeededRandom(turn.storylineId, respondingCharacter.name, text).pick(['mine', 'yours']);
  const [, sad, happy] = /\ban? (\p{L}+) \p{L}+,? or an? (\p{L}+) one$/u.exec(text) ?? [];
  if (sad && happy) {
    const word = createSeededRandom(turn.storylineId, respondingCharacter.name, sad, happy).pick([sad, happy]);
    return addIndefiniteArticle(`${word} one`);
  }
  const [, first = '', second = ''] =
    /(?<![\p{L}'-])([\p{L}'-]+),? or ((?:(?:an?|the|my|your|just|more|in|to) )*[\p{L}'-]+)$/u.exec(text) ?? [];
  const words = [first, second].map(word => mirrored[word] ?? word);
  if (words.some(word => !word || /^(?:it|that|this|one|so|not|what|else|something|is|are|do)$/.test(word)))
    return undefined;
  if (/\bare you\b/.test(text) && words.every(isLivingBeing)) {
    const known = [...meaningfulWordsOf(`${respondingCharacter.summary} ${respondingCharacter.about}`)];
    return words.find(word => known.includes(word)) ?? 'neither';
  }
  const hopeful = words.filter(word => !isUnpleasantSubject(word));
  const random = createSeededRandom(turn.storylineId, respondingCharacter.name, first, second);
  return random.pick(hopeful.length ? hopeful : words);
}

const mirrored: Record<string, string> = table({ you: 'me', me: 'you', i: 'you', yours: 'mine', mine: 'yours' });

/** Lets the character whom "he" or "she" means answer the question: "Help the old man in. Is he dead?" */
function askedOfThem(draftReply: ReplyInProgress): string | undefined {
  const { parsedPart, respondingCharacter } = draftReply;
  const text = parsedPart.question ?? parsedPart.text;
  const meant = /\b(?:he|she)\b/.test(text) ? findMentionedCharacter(draftReply, text) : undefined;
  if (!meant || meant !== draftReply.about || meant.isSilent) return undefined;
  const questionText = text
    .replace(/\b(is|does|has|was|did)(n't)? (?:he|she)\b/, (_, verb: string) => `${asYou[verb]} you`)
    .replace(/\b(?:he|she)'s\b/, 'you are')
    .replace(/\b(?:his|her)\b/, 'your');
  draftReply.respondingCharacter = meant;
  draftReply.parsedPart = draftReply.parse(questionText);
  const own = findStoryAnswer(draftReply);
  if (own) return own;
  draftReply.respondingCharacter = respondingCharacter;
  draftReply.parsedPart = parsedPart;
  return undefined;
}

const asYou: Record<string, string> = table({ is: 'are', does: 'do', has: 'have', was: 'were', did: 'did' });

function answerAboutPresentCharacter(draftReply: ReplyInProgress): string | undefined {
  const { parsedPart, presentCharacters } = draftReply;
  const text = parsedPart.question ?? parsedPart.text;
  for (const role of presentCharacters) {
    const names = getNamePartsAndAliases(role).map(escapeRegExp).join('|');
    const questionText = text.replace(
      new RegExp(`\\b(is|does|has|was|did) (?:the |mr |mrs |old )?(?:${names || '(?!)'})\\b`, 'u'),
      (_, verb: string) => `${asYou[verb]} you`,
    );
    const { topic } = questionText === text ? {} : draftReply.parse(questionText);
    const own = topic && role.asked?.[topic];
    if (!own || draftReply.isTold(own)) continue;
    draftReply.respondingCharacter = role;
    return own;
  }
  return undefined;
}

/** After "Aren't you cold?" a mere “Yes” would be ambiguous, and "you can't leave?" is confirmed by “No”. */
function settledLine({ parsedPart, pickUnusedLineOrFirst }: ReplyInProgress, settled: YesNoAnswer): string {
  const text = parsedPart.question ?? parsedPart.text;
  const isDenied = settled !== 'not yet' && /n't\b|\b(?:not?|nothing|nobody|never)\b/.test(text);
  const short = isDenied ? (createShortYesNoAnswers(text)?.[settled] ?? 'no') : settled;
  const lines = ['.', ', after a moment.', ' at once.'].map(end => `“${upperFirst(short)},” says {who}${end}`);
  return pickUnusedLineOrFirst(lines);
}
