import type {
  CommonQuestionTopic,
  PlayerActionKind,
  SampleCharacter,
  StoryScene,
  UnambiguousQuestionTopic,
} from '../../world/story';
import { isPossibleAnswer } from './answerFit';
import { getCharacterNameParts, guessCharacterGender, isCharacterInMessage, narrationNameOf } from './names';
import {
  baseFormOf,
  countMatchingKeywords,
  findActionVerb,
  isRelatedWord,
  isUnspecificWord,
  isVerb,
  meaningfulWordsOf,
  type ParsedMessage,
  selectSubjectWords,
} from './reading';
import { findExpectedAnswerKind } from './reading/questions';
import type { ReplyInProgress } from './replyInProgress';

const topicsBeforeWordMatches = [
  'know',
  'boss',
  'worst',
  'before',
  'gain',
  'others',
  'came',
  'rules',
  'stuck',
  'trust',
  'mind',
  'noise',
  'dread',
] as const satisfies UnambiguousQuestionTopic[];
const personal = new Set<CommonQuestionTopic>([
  ...topicsBeforeWordMatches,
  ...(['who', 'love', 'fear', 'rest', 'unless', 'truth', 'why', 'age', 'well', 'want', 'me'] as const),
]);

const topicsForAnyCharacter = new Set<CommonQuestionTopic>([
  ...topicsBeforeWordMatches,
  'here',
  'plan',
  'unless',
  'why',
]);

const MIN_RELIABLE_SCORE = 2;
const MIN_SHARE_OF_QUESTION = 0.6;

/** Scores how well an entry matches the message, from 0 to 1; higher for whole phrases. */
type LineScorer = (keys: string, text: string) => number;

export function isMessageNarratedInScene(scene: StoryScene, { words }: ParsedMessage): boolean {
  const about = [...selectSubjectWords(words)].filter(word => !isUnspecificWord(word));
  const sceneWords = meaningfulWordsOf([scene.text, ...(scene.ask ?? []).map(option => option.do)].join(' '));
  const covered = about.filter(
    word =>
      countMatchingKeywords(scene.on, new Set([word])) || [...sceneWords].some(other => isRelatedWord(other, word)),
  );
  return about.length > 0 && covered.length >= about.length * 0.75;
}

export function findStoryLineForAction(draftReply: ReplyInProgress): string | undefined {
  const { scene, storyContext } = draftReply;
  const scoreLine =
    draftReply.language === 'en'
      ? createActionScorer(draftReply.parsedPart, draftReply.isDoneToThem)
      : createNonEnglishScorer(draftReply.parsedPart);
  return (
    findBestLine(draftReply, scene?.things, scoreLine) ??
    findBestLine(draftReply, storyContext.storyContent.things, scoreLine)
  );
}

function findBestLine(
  { isTold }: ReplyInProgress,
  entries: Record<string, string> = {},
  scoreLine: LineScorer,
): string | undefined {
  return Object.entries(entries)
    .map(([keys, text]) => ({ text, score: scoreLine(keys, text) }))
    .filter(({ text, score }) => score >= MIN_SHARE_OF_QUESTION && !isTold(text))
    .sort((a, b) => b.score - a.score)[0]?.text;
}

const kindsAnsweredByAnyLine = new Set<PlayerActionKind>(
  'look take touch smell listen'.split(' ') as PlayerActionKind[],
);

/**
 * Scores how well a line fits an action. "I throw it out of the window" needs no line about the window; "I look out of
 * the window" does.
 */
function createActionScorer(
  { actionKind, verb = '', clause, noun, text, slots, isToSomebody }: ParsedMessage,
  isToRole: boolean,
): LineScorer {
  const named = noun ?? (isToRole ? undefined : (clause?.object ?? clause?.place ?? clause?.to)?.head);
  const handled = new Set(named && !isToRole ? [named] : []);
  const done = new Set([verb]);
  const isPlain = actionKind !== undefined && kindsAnsweredByAnyLine.has(actionKind);
  const thing = `${verb} ${slots.thing ?? ''}`;
  return (keys, narratedLine) => {
    // Phrases match the whole action or the whole name of a thing: "put it down", "music box".
    const phrases = keys
      .split('|')
      .filter(key => /[ &]/.test(key) && (key.split(/[ &]/).some(word => isRelatedWord(word, verb)) || isPlain))
      .join('|');
    const isMeant =
      phrases !== '' &&
      countMatchingKeywords(phrases, new Set([...handled, ...done]), isPlain ? thing : text) >= MIN_RELIABLE_SCORE;
    // For "I kick the ball over the fence" a line about the ball alone is not enough.
    const isNamed = !clause?.place && countMatchingKeywords(keys, done) > 0;
    const isDeed = isNamed || isTellingOf(narratedLine, verb);
    const isThing = countMatchingKeywords(keys, handled) > 0;
    if (isMeant) return 3;
    // A line for the same action may use other words: "You put your arms out."
    if (isThing && isDeed && (isNamed || canNarrateAction(narratedLine, actionKind))) return 2;
    if (isThing && isPlain && canNarrateAction(narratedLine, actionKind)) return 1;
    if (!handled.size && !isToSomebody && countMatchingKeywords(keys, done) > 0) return 1;
    return 0;
  };
}

/**
 * In other languages actions aren't analysed: a line matches if it names the thing and tells of no different action.
 */
const createNonEnglishScorer =
  ({ text, words }: ParsedMessage): LineScorer =>
  (keys, narratedLine) => {
    if (!countMatchingKeywords(keys, words, text)) return 0;
    const [, german, spanish] = /^(?:Du (\p{L}+)|((?:Te |Le |Lo |La )?\p{L}+[aei]s) )/u.exec(narratedLine) ?? [];
    const stem = (german ?? spanish)?.slice(0, 4).toLowerCase();
    return !stem || [...words].some(word => word.startsWith(stem)) ? 1 : 0;
  };

const isTellingOf = (narratedLine: string, verb: string) =>
  verb.length > 2 && [...meaningfulWordsOf(narratedLine)].some(word => isRelatedWord(word, verb));

function canNarrateAction(text: string, actionKind: PlayerActionKind | undefined): boolean {
  const narratedAction = /^You (\w+ [^.]*)/.exec(text)?.[1];
  const done =
    narratedAction && !/^\w+ your (?:hand|finger|thumb)/.test(narratedAction)
      ? findActionVerb(narratedAction)?.actionKind
      : undefined;
  return (
    !done ||
    done === actionKind ||
    (kindsAnsweredByAnyLine.has(done) && actionKind !== undefined && kindsAnsweredByAnyLine.has(actionKind))
  );
}

export function findReliableStoryAnswer(draftReply: ReplyInProgress): string | undefined {
  const { topic } = draftReply.parsedPart;
  const isAboutThem = topic !== undefined && personal.has(topic);
  const awaited = isAboutThem ? undefined : answerExpectedRemark(draftReply);
  return (
    awaited ??
    findAnswerKnownByCharacter(draftReply, MIN_RELIABLE_SCORE) ??
    (isAboutThem ? findCommonQuestionAnswer(draftReply) : undefined)
  );
}

/** Lines in which the player acts, such as "You lift the lid". */
const PLAYER_ACTION_LINE = /^You (?!think|remember|see|hear|know)/;

const isSpokenByOther = ({ addressedCharacter }: ReplyInProgress, line: string) =>
  addressedCharacter !== undefined && line.includes('“') && !line.includes(narrationNameOf(addressedCharacter));

export function findStoryAnswer(draftReply: ReplyInProgress): string | undefined {
  const { parsedPart } = draftReply;
  const surely = findReliableStoryAnswer(draftReply);
  // Praise and insults concern only the listener, whatever else the sentence mentions.
  if (surely || /^(?:praise|insult|crude|threat)$/.test(parsedPart.talk ?? '')) return surely;
  const scoreRemark = createRemarkScorer(draftReply);
  // Lines about things don't answer questions about people: "You lift the lid" doesn't answer "Who taught you to play?"
  const isOfThings = parsedPart.talk === 'ofThings' || findExpectedAnswerKind(parsedPart.question ?? '') === 'where';
  const isOfThem = parsedPart.talk === 'ofPeople';
  // "You lock it" answers neither "Did I write this?" nor "What does the key open?"
  const needsMoreThanAction =
    /^(?:did|have|had|was|were|has|is (?:that|it|this)|are|do|does|what was|what did|what does(?!.* (?:say|read|look|smell|taste|sound|feel)\b)|who|why|how|when)\b/.test(
      parsedPart.text,
    );
  const scoreLine: LineScorer = (keys, text) =>
    !isOfThem &&
    !(needsMoreThanAction && PLAYER_ACTION_LINE.test(text)) &&
    (isOfThings || text.startsWith('“')) &&
    !isSpokenByOther(draftReply, text)
      ? scoreRemark(keys, text)
      : 0;
  return (
    findBestLine(draftReply, draftReply.scene?.things, scoreLine) ??
    findAnswerKnownByCharacter(draftReply) ??
    findCommonQuestionAnswer(draftReply) ??
    findBestLine(draftReply, draftReply.storyContext.storyContent.things, scoreLine) ??
    describeMentionedCharacter(draftReply)
  );
}

/** If the scene is waiting for a certain remark, the scene answers it before any character does. */
function answerExpectedRemark(draftReply: ReplyInProgress): string | undefined {
  const { parsedPart, part } = draftReply;
  if (parsedPart.isQuestion || part?.isRefused) return undefined;
  const scoreRemark = createRemarkScorer(draftReply);
  return findBestLine(draftReply, draftReply.scene?.things, (keys, text) => {
    const score = isSpokenByOther(draftReply, text) ? 0 : scoreRemark(keys, text);
    // A line in which the player acts, such as "You lift the lid", needs a reliable match.
    return score >= (PLAYER_ACTION_LINE.test(text) ? MIN_RELIABLE_SCORE : 1) ? score : 0;
  });
}

export function findGiftReaction({
  respondingCharacter,
  parsedPart,
  isTold,
  answersKnownBy,
}: ReplyInProgress): string | undefined {
  const noun = parsedPart.clause?.object?.head;
  if (!noun) return undefined;
  return answersKnownBy(respondingCharacter).find(
    ([keys, text]) => countMatchingKeywords(keys, new Set([noun])) > 0 && !isTold(text),
  )?.[1];
}

const unspecificWords = new Set(
  'altogether total overall roughly about actually really exactly still ever even just anyway again though maybe probably miss love like hate remember believe trust about mean tell story talk wrong matter special please care'.split(
    ' ',
  ),
);

const measure = /^(?:long|many|much|far|old|time|left|have|get|take|we|now)$/;

function createRemarkScorer(
  draftReply: ReplyInProgress,
  said = draftReply.parsedPart.question ?? draftReply.parsedPart.text,
): LineScorer {
  const { parsedPart, presentCharacters } = draftReply;
  // The name in "Thanks, Rook. What is that?" is only an address.
  const names = presentCharacters.flatMap(role => [
    ...getCharacterNameParts(role),
    ...(role.alias?.split(/[| ]/) ?? []),
  ]);
  const all = [...selectSubjectWords(meaningfulWordsOf(said))].filter(word => !names.includes(word));
  const words = all.filter(word => !unspecificWords.has(word));
  const about = new Set(words.length ? words : all);
  // "How do we stop the car park?" and "why a car park?" need more than a line that mentions a car park.
  const isOpen = /^(?:(?:so|and|but|then|ok),? )?(?:how (?:do|can|could|should|would) (?:i|we|you)|why)\b/.test(said);
  const hasMoreWordsThanAmount = [...about].some(word => !measure.test(word));
  return (keys, narratedLine) => {
    const sure = countMatchingKeywords(
      keys
        .split('|')
        .filter(key => /[ &]/.test(key) && !(hasMoreWordsThanAmount && /^how (?:long|many|much|far|old)$/.test(key)))
        .filter(key => !isOpen || /\b(?:how|why|what|who)\b/.test(key))
        .join('|'),
      about,
      said,
    );
    if (sure >= MIN_RELIABLE_SCORE) return sure;
    const matchedWords = [...about].filter(word => countMatchingKeywords(keys, new Set([word]), word) > 0);
    // Questions for a number, a place or a time need more than one word in common with the answer.
    if (!matchedWords.length || (parsedPart.talk === 'exact' && about.size < 2)) return 0;
    if (parsedPart.isQuestion && !isPossibleAnswer(said, narratedLine)) return 0;
    const tells = meaningfulWordsOf(narratedLine);
    const covered = [...about].filter(
      word => matchedWords.includes(word) || [...tells].some(other => isRelatedWord(word, other)),
    );
    return covered.length / about.size;
  };
}

/**
 * A question about "him" or "her" needs an answer about such a person: “You’re alive” doesn't answer "Is she still
 * alive?"
 */
const hasSamePronouns = ({ parsedPart }: ReplyInProgress, narratedLine: string) =>
  !/\b(?:he|she|him|her|his|hers)\b/.test(parsedPart.text) || /\b(?:he|she|him|her|his|hers)\b/i.test(narratedLine);

/** The listener answers; without one, the character with the best answer. */
function findAnswerKnownByCharacter(draftReply: ReplyInProgress, minScore = MIN_SHARE_OF_QUESTION): string | undefined {
  const { parsedPart, presentCharacters, respondingCharacter, part } = draftReply;
  // "Do you love her?" is for one character, and so is a question after a name.
  const isForOne =
    part?.to !== undefined ||
    parsedPart.askedOf !== undefined ||
    draftReply.messageAddressee === respondingCharacter ||
    /\byou(?:r|'re|'ve)?\b(?! (?:all|both|two|people|guys)\b)/.test(parsedPart.text);
  const others = isForOne ? [] : presentCharacters.filter(role => role !== respondingCharacter);
  const scoreRemark = createRemarkScorer(draftReply);
  // Questions with two alternatives need a reliable match: "Is it good or bad?"
  const scoreLine: LineScorer = (keys, text) => {
    const covered = scoreRemark(keys, text);
    return parsedPart.talk === 'either' && covered < MIN_RELIABLE_SCORE ? 0 : covered;
  };
  const [found] = [respondingCharacter, ...others]
    .flatMap((role, place) =>
      draftReply
        .answersKnownBy(role)
        .map(([keys, answer]) => ({ role, answer, place, score: scoreLine(keys, answer) })),
    )
    .filter(
      ({ answer, score, place }) =>
        score >= minScore && !draftReply.isTold(answer) && (!place || hasSamePronouns(draftReply, answer)),
    )
    .sort((a, b) => b.score - a.score || a.place - b.place);
  if (found) draftReply.respondingCharacter = found.role;
  return found?.answer;
}

export function findAnswerOfOtherCharacter(draftReply: ReplyInProgress): string | undefined {
  const scoreLine = createRemarkScorer(draftReply);
  const [found] = draftReply.presentCharacters
    .filter(role => role !== draftReply.respondingCharacter)
    .flatMap(role =>
      draftReply.answersKnownBy(role).map(([keys, answer]) => ({ role, answer, score: scoreLine(keys, answer) })),
    )
    .filter(({ answer, score }) => score >= 1 && !draftReply.isTold(answer) && hasSamePronouns(draftReply, answer))
    .sort((a, b) => b.score - a.score);
  return found && `{Who} leaves that to ${narrationNameOf(found.role)}. ${found.answer}`;
}

/** "Who is he?", asked of a woman, is about another character. */
export function isQuestionAboutAnotherCharacter({ parsedPart, respondingCharacter }: ReplyInProgress): boolean {
  const [, other] = /\bwho(?:'s| is| was) (he|him|she|her)\b/.exec(parsedPart.text) ?? [];
  return other !== undefined && guessCharacterGender(respondingCharacter) !== (/^hi?[em]$/.test(other) ? 'him' : 'her');
}

export function findCommonQuestionAnswer(draftReply: ReplyInProgress): string | undefined {
  const { respondingCharacter, presentCharacters, isTold, addressedCharacter } = draftReply;
  const { topic } = draftReply.parsedPart;
  if (!topic || isQuestionAboutAnotherCharacter(draftReply)) return undefined;
  const own = respondingCharacter.asked?.[topic];
  if (own) return isTold(own) ? undefined : own;
  if (addressedCharacter || !topicsForAnyCharacter.has(topic)) return undefined;
  const other = presentCharacters.find(({ asked, isSilent, isAside }) => asked?.[topic] && !isSilent && !isAside);
  const theirs = other?.asked?.[topic];
  if (!theirs || isTold(theirs)) return undefined;
  draftReply.respondingCharacter = other;
  return theirs;
}

/**
 * Answers common questions that a single matching word would misunderstand: "What’s in it for me?" isn't about the
 * contents of a box.
 */
export function findAnswerToPlainQuestion(draftReply: ReplyInProgress): string | undefined {
  const { topic, text } = draftReply.parsedPart;
  // "Are you ok?" is not the same as "will I be ok?"
  const isPlain = topic === 'well' ? text.split(' ').length < 5 : topicsBeforeWordMatches.some(one => one === topic);
  return isPlain && !/\b(?:if|paid|noises?|sounds?|hear)\b/.test(text)
    ? findCommonQuestionAnswer(draftReply)
    : undefined;
}

function findDescribedCharacter(
  text: string,
  presentCharacters: readonly SampleCharacter[],
): SampleCharacter | undefined {
  const [, ...after] = text.split(/\b(?:with|in|on|by) /);
  const looks = /\b(?:the|that) \p{L}+ (?:with|in|on|by) /u.test(text) ? after.join(' ') : undefined;
  const words = looks ? [...selectSubjectWords(meaningfulWordsOf(looks))] : [];
  return words.length
    ? presentCharacters.find(({ about, summary }) => {
        const descriptionWords = meaningfulWordsOf(`${about} ${summary}`);
        return summary && words.every(word => descriptionWords.has(word));
      })
    : undefined;
}

/**
 * Adds the pronouns that summaries leave out ("Regent of the court. Would be out of a job in spring."), so that they
 * can be spoken.
 */
function toSpokenSummary(role: SampleCharacter): string {
  const gender = guessCharacterGender(role);
  const one = gender && { him: 'He', her: 'She' }[gender];
  return one
    ? role.summary.replace(/(?<=^|[.!?] )(\p{Lu}\p{Ll}+)(?= \p{L}|\.)/gu, (word: string) =>
        isSaidOf(word.toLowerCase()) ? `${one} ${word.toLowerCase()}` : word,
      )
    : role.summary;
}

const isSaidOf = (word: string) =>
  /^(?:has|is|was|would|does|drove|wrote|gave|came|went|took|won|sold|thought|used)$/.test(word) ||
  (word.endsWith('s') && isVerb(word) && baseFormOf(word) !== word);

function describeMentionedCharacter(draftReply: ReplyInProgress): string | undefined {
  const { parsedPart, storyContext, presentCharacters } = draftReply;
  if (!/^(?:and |so )?who(?:'s| is| are| was)\b(?!.*\b(?:if|that|who)\b)/.test(parsedPart.text)) return undefined;
  const text = parsedPart.question ?? parsedPart.text;
  const gender = /\bwho(?:'s| is) (?:he|him|the (?:\p{L}+ )?(?:man|guy|bloke|boy))\b/u.test(text)
    ? 'him'
    : /\bwho(?:'s| is) (?:she|her|the (?:\p{L}+ )?(?:woman|lady|girl))\b/u.test(text)
      ? 'her'
      : undefined;
  const meant =
    storyContext.roles.find(role => isCharacterInMessage(role, { text, words: meaningfulWordsOf(text) })) ??
    (gender &&
      presentCharacters.find(
        role => role !== draftReply.respondingCharacter && role.summary && guessCharacterGender(role) === gender,
      )) ??
    findDescribedCharacter(text, presentCharacters);
  if (meant !== undefined && meant === draftReply.respondingCharacter && !meant.isSilent)
    return '“That’s me,” says {who}.';
  // Only main characters know the others.
  const isOfCast = (role: SampleCharacter) => role !== meant && !role.isSilent && storyContext.roles.includes(role);
  const teller = isOfCast(draftReply.respondingCharacter)
    ? draftReply.respondingCharacter
    : (presentCharacters.find(isOfCast) ?? presentCharacters.find(role => role !== meant));
  if (!meant || !teller || draftReply.memory.mentioned(toSpokenSummary(meant))) return undefined;
  draftReply.respondingCharacter = teller;
  const name = narrationNameOf(meant);
  return `“${name[0]!.toUpperCase()}${name.slice(1)}?” says {who}. “${toSpokenSummary(meant)}”`;
}
