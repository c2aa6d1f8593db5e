import { upperFirst } from '../language/pronouns';
import { findChosenOption } from './chosenOption';
import { getCharacterNameParts, guessCharacterGender, narrationNameOf } from './names';
import {
  type AnswersByQuestion,
  findSimilarQuestions,
  parseQuestionMeaning,
  type QuestionMeaning,
  type RankedAnswer,
  rankAnswers,
} from './questionMatching';
import { meaningsOfAllWords } from './reading';
import type { ReplyInProgress } from './replyInProgress';
import { findItemClosestInMeaning, LIKELY_MATCH_MIN_SIMILARITY, SURE_MATCH_MIN_SIMILARITY } from './sense';
import {
  adaptLineToAskedCharacter,
  extractQuestionText,
  findMentionedCharacter,
  findSpeakerOfLine,
  referQuestionToCharacter,
  shortenRepeatedLine,
} from './speakers';

type Role = ReplyInProgress['respondingCharacter'];

const pointing = /\b(?:it|its|he|him|his|she|hers?|they|them|their|that|those|one)\b/;

function listPreviousWords(draftReply: ReplyInProgress): string[] {
  const place = draftReply.indexOfPart();
  return draftReply.messageParts
    .slice(Math.max(0, place - 2), Math.max(0, place))
    .flatMap(one => [...meaningsOfAllWords(one.part.text)]);
}

function collectPrewrittenAnswers(draftReply: ReplyInProgress, isOfYou: boolean, meant: Role | undefined) {
  const { respondingCharacter, storyContext, memory, addressedCharacter } = draftReply;
  const scenes = storyContext.storyContent.acts
    .flat()
    .filter(scene => scene.answers && memory.hasTold(scene.text))
    .sort((a, b) => memory.findPosition(b.text) - memory.findPosition(a.text));
  return {
    // A question about something else, such as "What's the sword called?", needs a closer match with this character's
    // answers.
    own: { answers: respondingCharacter.answers, isSurely: isOfYou || addressedCharacter === respondingCharacter },
    // "Dottie, are you scared of him?" is about Dottie, not about him.
    ofMeant: meant && !isOfYou ? meant.answers : undefined,
    scenes: scenes.map(({ answers }) => answers),
    opening: scenes.length || draftReply.scene ? undefined : storyContext.storyContent.openingAnswers,
    storyAnswers: storyContext.storyContent.answers,
  };
}

/** Returns the prewritten answer to a question; undefined if there is none, '' if this reply has already given it. */
export function findPrewrittenAnswer(draftReply: ReplyInProgress, isSaid = false): string | undefined {
  const surely = isSaid ? undefined : findPrewrittenAnswerByMeaning(draftReply, SURE_MATCH_MIN_SIMILARITY);
  if (surely !== undefined) return surely;
  const text = extractQuestionText(draftReply);
  const meant = findMentionedCharacter(draftReply, text);
  const questionMeaning = parseQuestionMeaning(text);
  // Resolves pronouns: "she" in "Is she nice?", or the wife in "Tell him about his wife. What's her name?"
  const askedQuestion: QuestionMeaning = {
    ...questionMeaning,
    answerKind: isSaid ? 'said' : (questionMeaning.answerKind ?? 'whether'),
    all: new Set([
      ...questionMeaning.all,
      ...(meant ? getCharacterNameParts(meant) : []),
      ...(pointing.test(text) ? listPreviousWords(draftReply) : []),
    ]),
  };
  const ofThem: QuestionMeaning = { ...askedQuestion, mainWords: withoutNames(askedQuestion, meant), isOfYou: true };
  const { own, ofMeant, scenes, opening, storyAnswers } = collectPrewrittenAnswers(
    draftReply,
    askedQuestion.isOfYou,
    meant,
  );
  const found: (RankedAnswer & { isNew?: boolean })[] = [
    ...rankAnswers(askedQuestion, own.answers)
      .filter(({ score }) => own.isSurely || score > 2)
      .map(({ answer, score }) => ({ answer, score: own.isSurely ? score : score - 0.5 })),
    ...rankAnswers(ofThem, ofMeant),
    ...scenes.flatMap((answers, i) =>
      rankAnswers(askedQuestion, answers).map(({ answer, score }) => ({ answer, score: score - i / 8, isNew: !i })),
    ),
    ...rankAnswers(askedQuestion, opening),
    ...rankAnswersAboutListener(draftReply, askedQuestion, [...scenes, storyAnswers]),
    ...rankAnswersOfEarlierOptions(draftReply),
    ...rankAnswers(askedQuestion, storyAnswers).map(({ answer, score }) => ({ answer, score: score - 0.1 })),
  ];
  const fitting = found.sort((a, b) => b.score - a.score).filter(({ score }) => !isSaid || score >= 2);
  for (const { answer, isNew } of fitting) {
    const line = adaptAnswerToSpeaker(draftReply, answer, askedQuestion.isOfYou, isNew);
    if (line !== undefined) return line;
  }
  return undefined;
}

/**
 * Finds answers to questions about the listener in the third person: "How did you die?", said to the old man, also
 * matches "how did the old man die".
 */
function rankAnswersAboutListener(
  draftReply: ReplyInProgress,
  askedQuestion: QuestionMeaning,
  written: readonly (AnswersByQuestion | undefined)[],
): RankedAnswer[] {
  const { respondingCharacter } = draftReply;
  if (!askedQuestion.isOfYou || !askedQuestion.mainWords.size) return [];
  const names = meaningsOfAllWords(
    `${respondingCharacter.name} ${respondingCharacter.alias ?? ''}`.toLowerCase().replaceAll('|', ' '),
  );
  const gender = guessCharacterGender(respondingCharacter);
  const others = gender && { him: /\b(?:she|hers?)\b/, her: /\b(?:he|him|his)\b/ }[gender];
  const ofThem: QuestionMeaning = {
    ...askedQuestion,
    isOfYou: false,
    all: new Set([...askedQuestion.all, ...names]),
    others,
  };
  return written
    .flatMap(answers => rankAnswers(ofThem, answers))
    .filter(({ answer }) => findSpeakerOfLine(draftReply, answer) === respondingCharacter);
}

/** Returns the answer as its speaker gives it: '' if this reply has it already, undefined if it doesn't fit. */
function adaptAnswerToSpeaker(
  draftReply: ReplyInProgress,
  answer: string,
  isOfYou: boolean,
  isNew = false,
): string | undefined {
  // In "Good morning, Perpetua. Did you sleep?" the question is for Perpetua.
  const addressedCharacter = draftReply.addressedCharacter ?? (isOfYou ? draftReply.messageAddressee : undefined);
  // One answer may fit two questions, but is given only once: "How does it sound? Is he crying?"
  if (draftReply.hasWritten(answer)) return '';
  if (draftReply.memory.isInAlternativeReply(answer)) return undefined;
  const speaker = findSpeakerOfLine(draftReply, answer);
  const isOthers = speaker && addressedCharacter && speaker !== addressedCharacter;
  // "Saoirse, who do YOU hate?" may only be answered by Saoirse.
  if (isOthers && isOfYou) return undefined;
  const askedCharacter = addressedCharacter ?? draftReply.respondingCharacter;
  const isTellable =
    (isOthers || (speaker === null && !isOfYou)) &&
    draftReply.storyContext.roles.includes(askedCharacter) &&
    !askedCharacter.isSilent;
  const common = isTellable ? adaptLineToAskedCharacter(answer, askedCharacter) : undefined;
  if (common && !draftReply.isTold(common)) {
    draftReply.respondingCharacter = askedCharacter;
    return common;
  }
  if (speaker === null && !isNew) return undefined;
  const line = draftReply.isTold(answer) ? shortenRepeatedLine(answer) : answer;
  if (!line) return undefined;
  if (speaker) draftReply.respondingCharacter = speaker;
  return isOthers
    ? `${upperFirst(draftReply.fill(narrationNameOf(addressedCharacter)))} ${referQuestionToCharacter(draftReply, speaker)} ${line}`
    : line;
}

export function findPrewrittenAnswerByMeaning(
  draftReply: ReplyInProgress,
  least = LIKELY_MATCH_MIN_SIMILARITY,
): string | undefined {
  if (draftReply.language !== 'en') return undefined;
  const text = extractQuestionText(draftReply);
  const { isOfYou } = parseQuestionMeaning(text);
  const { own, ofMeant, scenes, opening, storyAnswers } = collectPrewrittenAnswers(
    draftReply,
    isOfYou,
    findMentionedCharacter(draftReply, text),
  );
  const open = [own.isSurely ? own.answers : undefined, ofMeant, ...scenes, opening, storyAnswers].flatMap(answers =>
    findSimilarQuestions(text, answers),
  );
  if (!open.length) return undefined;
  const found = findItemClosestInMeaning(text, open);
  return found && found.surety >= least && !draftReply.hasWritten(found.thing.answer)
    ? adaptAnswerToSpeaker(draftReply, found.thing.answer, isOfYou)
    : undefined;
}

/** Choices of earlier scenes that the player did not take can still be asked about. */
function rankAnswersOfEarlierOptions({ storyContext, memory, part, parsedPart }: ReplyInProgress): RankedAnswer[] {
  if (!part) return [];
  return storyContext.storyContent.acts
    .flat()
    .filter(({ ask, text }) => ask && memory.hasTold(text))
    .sort((a, b) => memory.findPosition(b.text) - memory.findPosition(a.text))
    .slice(0, 2)
    .flatMap(({ ask = [] }) => ask)
    .filter(
      ({ do: way, so, ending, change }) =>
        way.startsWith('Ask ') && so.startsWith('“') && ending === undefined && !change,
    )
    .filter(option => findChosenOption([option], [{ part, parsedPart }], 2))
    .map(({ so }) => ({ answer: so, score: 2.5 }));
}

const withoutNames = ({ mainWords }: QuestionMeaning, role: Role | undefined) =>
  new Set([...mainWords].filter(word => !role || !getCharacterNameParts(role).includes(word)));
