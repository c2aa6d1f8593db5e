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
function askAboutRefusal(page: ReplyInProgress) {
  const { part, memory } = page;
  const [, verb, deed] =
    /“[^“”]*\bI(’m not| won’t| can’t| don’t) ([^“”.,!?;]+)[^“”]*”[^“”]*$/u.exec(memory.newest) ?? [];
  if (!part || !verb || !/^(?:but |and )?why(?: not)?\W*$/.test(part.text)) return;
  const text = `why ${verb === '’m not' ? 'aren’t' : verb.trim()} you ${deed}`.replaceAll('’', "'");
  page.part = { ...part, text };
  page.reading = page.read(text);
}

export function answerQuestion(page: ReplyInProgress): MessagePartAnswer {
  askAboutRefusal(page);
  const { reading, who } = page;
  const text = reading.question ?? reading.text;
  const wantsYes = ['whether', undefined].includes(findExpectedAnswerKind(text));
  const surely = (line: string): MessagePartAnswer => {
    page.isAnswered = true;
    return spoken(page.use(line));
  };
  const plain = findAnswerToPlainQuestion(page);
  if (plain) return surely(plain);
  // A player who has lost track gets the summary before any other answer.
  const story = !page.called && bearings.test(text) ? recap(page) : undefined;
  const isNew = story !== undefined && !page.isTold(story) && !page.memory.newest.includes(page.told(story));
  const written = findPrewrittenAnswer(page);
  const isSeeking = adviceRequestPattern.test(text);
  if (isSeeking && !written && page.scene?.ask?.every(({ so }) => !page.memory.told(so))) {
    page.wantsWays = true;
    return who.isSilent ? {} : { ...spoken(page.freshOrFirst(leftToYou)), isMadeUp: true };
  }
  if (isSeeking && !written && bearings.test(text) && !page.scene?.ask) {
    page.wantsWays = true;
    return who.isSilent ? {} : { ...spoken(page.freshOrFirst(movingOn)), isMadeUp: true };
  }
  if (isNew && !(isSeeking && written)) {
    page.isAnswered = true;
    const own = written ?? findCommonQuestionAnswer(page);
    return spoken([page.use(story), own && page.use(own)].filter(Boolean).join('\n\n'));
  }
  if (written === '') return {};
  if (written) return surely(written);
  // Prewritten reactions to actions don't answer who, why or when.
  const told = page.part && wantsYes ? findPrewrittenLineForAction(page, page.part) : undefined;
  // A question to a named character may only be answered by that character: "Orsolya, did you kill him?"
  const speaker = told && page.called ? findSpeakerOfLine(page, told) : undefined;
  if (told && !(speaker && speaker !== page.called)) return surely(told);
  const named = answerNameQuestion(page);
  if (named) return spoken(page.use(named));
  const stands = findYesNoAnswerInSituation(page);
  if (stands) return spoken(settledLine(page, stands));
  const theirs = askedOfThem(page);
  if (theirs) return spoken(page.use(theirs));
  const own =
    findReliableStoryAnswer(page) ??
    findPrewrittenAnswerByMeaning(page) ??
    findStoryAnswer(page) ??
    answerQuestionAboutThing(page);
  if (own) return surely(own);
  const said = page.part?.text ?? '';
  // "Two years?" only repeats what the story has just told, so a “Yes” is enough.
  if (isSentenceFragment(said) && said.split(' ').some(word => word.length > 2 && page.hasJustTold(word)))
    return page.heard.some(({ part }) => part.isQuestion && part.text !== said) ? {} : spoken('“Yes,” says {who}.');
  const seen = answerWhoIsHere(page);
  if (seen) return surely(seen);
  const account =
    reading.topic === 'here' ||
    reading.talk === 'confused' ||
    (page.heard.length === 1 && questionsWhenLost.test(reading.text))
      ? recap(page)
      : '';
  if (account && !page.memory.newest.includes(page.told(account))) return { text: account, isAnswer: true };
  if (reading.topic === 'who' && !isQuestionAboutAnotherCharacter(page)) return spoken(`“${who.name},” says {who}.`);
  if (reading.talk === 'sum' && reading.slots.said) return spoken(`“${reading.slots.said},” says {who}.`);
  const sought = /^where(?:'s| is| has| did)\b/.test(reading.text) ? page.named() : undefined;
  if (sought) {
    const isHere = page.here.some(role => role.name === sought.name);
    if (isHere) page.who = sought;
    return spoken(isHere ? '“I’m here,” says {who}.' : '“Not here,” says {who}.');
  }
  const theirOwn = answerAboutPresentCharacter(page);
  if (theirOwn) return spoken(page.use(theirOwn));
  const others = /\byou(?:r|'re|'ve)?\b/.test(reading.text) ? undefined : findAnswerOfOtherCharacter(page);
  if (others) return spoken(page.use(others));
  const isOffer =
    isOfferQuestion(reading.text) ||
    reading.talk === 'offer' ||
    /^you want\b|^(?:want|fancy) |\bi have a (?:go|try|turn)\b/.test(reading.text);
  if (isOffer) {
    const given = page.part ? narrateOfferOfThing(page, page.part) : undefined;
    return spoken(['“Yes,” says {who}.', given].filter(Boolean).join(' '));
  }
  if (reading.talk === 'either' && !/^(?:\p{L}+ )?which\b/u.test(text))
    return spoken(`“${upperFirst(answerAlternativeQuestion(page) ?? 'a bit of both')},” says {who}.`);
  if (calling.test(text)) return { text: 'Nobody answers.', isAnswer: true };
  if (searching.test(text) && page.heard[0]?.reading.deed) return { text: 'You find none.', isAnswer: true };
  const unknown: MessagePartAnswer = { ...spoken(withoutAnswer(page, text)), isCommon: true, isVague: true };
  if (reading.talk === 'either' || reading.talk === 'tellMe' || !(wantsYes || questionExpectingYes.test(text))) {
    const made = inventAnswer(page);
    return made ? { ...spoken(page.use(made)), isMadeUp: true } : unknown;
  }
  const chat = answerSmallTalk(page);
  // In "I like your coat, did you make it?" the remark about the coat has already answered the question.
  if (chat && page.isAnswered && ofItself.test(text)) return {};
  if (chat) return { ...spoken(page.use(chat)), isMadeUp: true };
  const kept = findPreviousYesNoAnswer(page);
  // In "How did he die? Was it the cup?" the first answer may have mentioned the cup; a second one could contradict it.
  if (!kept && guessAtPreviousAnswer.test(text) && hasAskedBefore(page)) return {};
  const known = kept ?? findYesNoAnswerInStory(page);
  const settled = known ?? (isQuestionAboutOthersActions(text) ? undefined : chooseFriendlyYesNoAnswer(page));
  return settled ? { ...spoken(settledLine(page, settled)), isMadeUp: known === undefined } : unknown;
}

const aboutListener =
  /^(?!how (?:do|can|would|could) you\b)(?!.*\b(?:do|can|could|would) you (?:know|think|remember|guess|suppose|tell|mean)\b).*(?<!thank )\byou(?:rs?|rself|'re|'ve)?\b|^(?:but |and )?why(?: not)?\W*$/u;

const sensoryQuestion = /\bwhat (?:does|did) (?:it|this|that) (say|feel|taste|smell|sound|look)\b/;

/**
 * Replies to questions for which "I don't know" would be wrong, such as "What if it rains?" or "What does it taste
 * like?"
 */
function withoutAnswer(page: ReplyInProgress, text: string): string | undefined {
  if (/^(?:and |but |what )*if\b/.test(text)) return '“We’ll see,” says {who}.';
  if (aboutListener.test(text)) return page.fresh(['“I’d rather not say,” says {who}.']) ?? page.moment('asked');
  const sense = sensoryQuestion.exec(text)?.[1];
  if (sense) return sense === 'say' ? 'You can’t make it out.' : 'There is nothing to compare it with.';
  return page.moment('asked');
}

/** Calls into the dark, which those beside the player don't answer. */
const calling =
  /^(?:hello )?(?:is )?(?:any|some)(?:one|body) (?:at )?(?:home|there|here|in|in there|in here|around|out there|down there|up there)\W*$/;

/** Questions about what the player finds: "I go through his pockets. Any letters?" */
const searching = /^any (?!\p{L}*(?:one|body|thing|where)\b|luck|idea|news|questions?|chance|more\b)\p{L}+\W*$/u;

const guessAtPreviousAnswer =
  /^(?:or )?(?:was|is|were|are) (?:it|that|he|she|they|this) (?!ok|all right|alright|safe|over|far|cold|hot)/;

const hasAskedBefore = (page: ReplyInProgress) =>
  /^(?:who|whose|what|which|where|how|why|when)\b/.test(page.heard[page.placeOf() - 1]?.part.text ?? '');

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

function answerQuestionAboutThing(page: ReplyInProgress): string | undefined {
  const { reading, heard } = page;
  const text = reading.question ?? reading.text;
  const noun = /\bit\b/.test(text)
    ? heard.slice(0, Math.max(0, page.placeOf())).findLast(one => one.reading.noun)?.reading.noun
    : undefined;
  if (!noun) return undefined;
  page.reading = page.read(text.replace(/\bit\b/, () => `the ${noun}`));
  const own = findStoryAnswer(page);
  page.reading = reading;
  return own;
}

function answerAlternativeQuestion({ reading, who, turn }: ReplyInProgress): string | undefined {
  const text = (reading.question ?? reading.text).replace(/(?<![?!., ])[?!., ]+$/, '');
  const owner = /\b(my|your) \p{L}+ or (?:yours|mine)$/u.exec(text)?.[1];
  if (owner) return createSeededRandom(turn.storylineId, who.name, text).pick(['mine', 'yours']);
  const [, sad, happy] = /\ban? (\p{L}+) \p{L}+,? or an? (\p{L}+) one$/u.exec(text) ?? [];
  if (sad && happy) {
    const word = createSeededRandom(turn.storylineId, who.name, sad, happy).pick([sad, happy]);
    return addIndefiniteArticle(`${word} one`);
  }
  const [, first = '', second = ''] =
    /(?<![\p{L}'-])([\p{L}'-]+),? or ((?:(?:an?|the|my|your|just|more|in|to) )*[\p{L}'-]+)$/u.exec(text) ?? [];
  const words = [first, second].map(word => mirrored[word] ?? word);
  if (words.some(word => !word || /^(?:it|that|this|one|so|not|what|else|something|is|are|do)$/.test(word)))
    return undefined;
  if (/\bare you\b/.test(text) && words.every(isLivingBeing)) {
    const known = [...meaningfulWordsOf(`${who.summary} ${who.about}`)];
    return words.find(word => known.includes(word)) ?? 'neither';
  }
  const hopeful = words.filter(word => !isUnpleasantSubject(word));
  const chance = createSeededRandom(turn.storylineId, who.name, first, second);
  return chance.pick(hopeful.length ? hopeful : words);
}

const mirrored: Record<string, string> = table({ you: 'me', me: 'you', i: 'you', yours: 'mine', mine: 'yours' });

/** Lets the character whom "he" or "she" means answer the question: "Help the old man in. Is he dead?" */
function askedOfThem(page: ReplyInProgress): string | undefined {
  const { reading, who } = page;
  const text = reading.question ?? reading.text;
  const meant = /\b(?:he|she)\b/.test(text) ? findMentionedCharacter(page, text) : undefined;
  if (!meant || meant !== page.about || meant.isSilent) return undefined;
  const asked = text
    .replace(/\b(is|does|has|was|did)(n't)? (?:he|she)\b/, (_, verb: string) => `${asYou[verb]} you`)
    .replace(/\b(?:he|she)'s\b/, 'you are')
    .replace(/\b(?:his|her)\b/, 'your');
  page.who = meant;
  page.reading = page.read(asked);
  const own = findStoryAnswer(page);
  if (own) return own;
  page.who = who;
  page.reading = reading;
  return undefined;
}

const asYou: Record<string, string> = table({ is: 'are', does: 'do', has: 'have', was: 'were', did: 'did' });

function answerAboutPresentCharacter(page: ReplyInProgress): string | undefined {
  const { reading, here } = page;
  const text = reading.question ?? reading.text;
  for (const role of here) {
    const names = getNamePartsAndAliases(role).map(escapeRegExp).join('|');
    const asked = text.replace(
      new RegExp(`\\b(is|does|has|was|did) (?:the |mr |mrs |old )?(?:${names || '(?!)'})\\b`, 'u'),
      (_, verb: string) => `${asYou[verb]} you`,
    );
    const { topic } = asked === text ? {} : page.read(asked);
    const own = topic && role.asked?.[topic];
    if (!own || page.isTold(own)) continue;
    page.who = role;
    return own;
  }
  return undefined;
}

/** After "Aren't you cold?" a mere “Yes” would be ambiguous, and "you can't leave?" is confirmed by “No”. */
function settledLine({ reading, freshOrFirst }: ReplyInProgress, settled: YesNoAnswer): string {
  const text = reading.question ?? reading.text;
  const isDenied = settled !== 'not yet' && /n't\b|\b(?:not?|nothing|nobody|never)\b/.test(text);
  const short = isDenied ? (createShortYesNoAnswers(text)?.[settled] ?? 'no') : settled;
  const lines = ['.', ', after a moment.', ' at once.'].map(end => `“${upperFirst(short)},” says {who}${end}`);
  return freshOrFirst(lines);
}
