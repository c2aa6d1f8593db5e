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

type Role = ReplyInProgress['who'];

const pointing = /\b(?:it|its|he|him|his|she|hers?|they|them|their|that|those|one)\b/;

function listPreviousWords(page: ReplyInProgress): string[] {
  const place = page.placeOf();
  return page.heard
    .slice(Math.max(0, place - 2), Math.max(0, place))
    .flatMap(one => [...meaningsOfAllWords(one.part.text)]);
}

function collectPrewrittenAnswers(page: ReplyInProgress, isOfYou: boolean, meant: Role | undefined) {
  const { who, telling, memory, called } = page;
  const scenes = telling.tale.acts
    .flat()
    .filter(scene => scene.answers && memory.told(scene.text))
    .sort((a, b) => memory.place(b.text) - memory.place(a.text));
  return {
    // A question about something else, such as "What's the sword called?", needs a closer match with this character's
    // answers.
    own: { answers: who.answers, isSurely: isOfYou || called === who },
    // "Dottie, are you scared of him?" is about Dottie, not about him.
    ofMeant: meant && !isOfYou ? meant.answers : undefined,
    scenes: scenes.map(({ answers }) => answers),
    opening: scenes.length || page.scene ? undefined : telling.tale.openingAnswers,
    tale: telling.tale.answers,
  };
}

/** Returns the prewritten answer to a question; undefined if there is none, '' if this reply has already given it. */
export function findPrewrittenAnswer(page: ReplyInProgress, isSaid = false): string | undefined {
  const surely = isSaid ? undefined : findPrewrittenAnswerByMeaning(page, SURE_MATCH_MIN_SIMILARITY);
  if (surely !== undefined) return surely;
  const text = extractQuestionText(page);
  const meant = findMentionedCharacter(page, text);
  const asked = parseQuestionMeaning(text);
  // Resolves pronouns: "she" in "Is she nice?", or the wife in "Tell him about his wife. What's her name?"
  const wonder: QuestionMeaning = {
    ...asked,
    ask: isSaid ? 'said' : (asked.ask ?? 'whether'),
    all: new Set([
      ...asked.all,
      ...(meant ? getCharacterNameParts(meant) : []),
      ...(pointing.test(text) ? listPreviousWords(page) : []),
    ]),
  };
  const ofThem: QuestionMeaning = { ...wonder, telling: withoutNames(wonder, meant), isOfYou: true };
  const { own, ofMeant, scenes, opening, tale } = collectPrewrittenAnswers(page, wonder.isOfYou, meant);
  const found: (RankedAnswer & { isNew?: boolean })[] = [
    ...rankAnswers(wonder, own.answers)
      .filter(({ worth }) => own.isSurely || worth > 2)
      .map(({ answer, worth }) => ({ answer, worth: own.isSurely ? worth : worth - 0.5 })),
    ...rankAnswers(ofThem, ofMeant),
    ...scenes.flatMap((answers, i) =>
      rankAnswers(wonder, answers).map(({ answer, worth }) => ({ answer, worth: worth - i / 8, isNew: !i })),
    ),
    ...rankAnswers(wonder, opening),
    ...ofThemselves(page, wonder, [...scenes, tale]),
    ...askedElsewhere(page),
    ...rankAnswers(wonder, tale).map(({ answer, worth }) => ({ answer, worth: worth - 0.1 })),
  ];
  const fitting = found.sort((a, b) => b.worth - a.worth).filter(({ worth }) => !isSaid || worth >= 2);
  for (const { answer, isNew } of fitting) {
    const line = answeredBy(page, answer, wonder.isOfYou, isNew);
    if (line !== undefined) return line;
  }
  return undefined;
}

/**
 * Finds answers to questions about the listener in the third person: "How did you die?", said to the old man, also
 * matches "how did the old man die".
 */
function ofThemselves(
  page: ReplyInProgress,
  wonder: QuestionMeaning,
  written: readonly (AnswersByQuestion | undefined)[],
): RankedAnswer[] {
  const { who } = page;
  if (!wonder.isOfYou || !wonder.telling.size) return [];
  const names = meaningsOfAllWords(`${who.name} ${who.alias ?? ''}`.toLowerCase().replaceAll('|', ' '));
  const gender = guessCharacterGender(who);
  const others = gender && { him: /\b(?:she|hers?)\b/, her: /\b(?:he|him|his)\b/ }[gender];
  const ofThem: QuestionMeaning = { ...wonder, isOfYou: false, all: new Set([...wonder.all, ...names]), others };
  return written
    .flatMap(answers => rankAnswers(ofThem, answers))
    .filter(({ answer }) => findSpeakerOfLine(page, answer) === who);
}

/** Returns the answer as its speaker gives it: '' if this reply has it already, undefined if it doesn't fit. */
function answeredBy(page: ReplyInProgress, answer: string, isOfYou: boolean, isNew = false): string | undefined {
  // In "Good morning, Perpetua. Did you sleep?" the question is for Perpetua.
  const called = page.called ?? (isOfYou ? page.addressed : undefined);
  // One answer may fit two questions, but is given only once: "How does it sound? Is he crying?"
  if (page.hasWritten(answer)) return '';
  if (page.memory.elsewhere(answer)) return undefined;
  const speaker = findSpeakerOfLine(page, answer);
  const isOthers = speaker && called && speaker !== called;
  // "Saoirse, who do YOU hate?" may only be answered by Saoirse.
  if (isOthers && isOfYou) return undefined;
  const asked = called ?? page.who;
  const isTellable =
    (isOthers || (speaker === null && !isOfYou)) && page.telling.roles.includes(asked) && !asked.isSilent;
  const common = isTellable ? adaptLineToAskedCharacter(answer, asked) : undefined;
  if (common && !page.isTold(common)) {
    page.who = asked;
    return common;
  }
  if (speaker === null && !isNew) return undefined;
  const line = page.isTold(answer) ? shortenRepeatedLine(answer) : answer;
  if (!line) return undefined;
  if (speaker) page.who = speaker;
  return isOthers
    ? `${upperFirst(page.fill(narrationNameOf(called)))} ${referQuestionToCharacter(page, speaker)} ${line}`
    : line;
}

export function findPrewrittenAnswerByMeaning(
  page: ReplyInProgress,
  least = LIKELY_MATCH_MIN_SIMILARITY,
): string | undefined {
  if (page.language !== 'en') return undefined;
  const text = extractQuestionText(page);
  const { isOfYou } = parseQuestionMeaning(text);
  const { own, ofMeant, scenes, opening, tale } = collectPrewrittenAnswers(
    page,
    isOfYou,
    findMentionedCharacter(page, text),
  );
  const open = [own.isSurely ? own.answers : undefined, ofMeant, ...scenes, opening, tale].flatMap(answers =>
    findSimilarQuestions(text, answers),
  );
  if (!open.length) return undefined;
  const found = findItemClosestInMeaning(text, open);
  return found && found.surety >= least && !page.hasWritten(found.thing.answer)
    ? answeredBy(page, found.thing.answer, isOfYou)
    : undefined;
}

/** Choices of earlier scenes that the player did not take can still be asked about. */
function askedElsewhere({ telling, memory, part, reading }: ReplyInProgress): RankedAnswer[] {
  if (!part) return [];
  return telling.tale.acts
    .flat()
    .filter(({ ask, text }) => ask && memory.told(text))
    .sort((a, b) => memory.place(b.text) - memory.place(a.text))
    .slice(0, 2)
    .flatMap(({ ask = [] }) => ask)
    .filter(
      ({ do: way, so, ending, change }) =>
        way.startsWith('Ask ') && so.startsWith('“') && ending === undefined && !change,
    )
    .filter(option => findChosenOption([option], [{ part, reading }], 2))
    .map(({ so }) => ({ answer: so, worth: 2.5 }));
}

const withoutNames = ({ telling }: QuestionMeaning, role: Role | undefined) =>
  new Set([...telling].filter(word => !role || !getCharacterNameParts(role).includes(word)));
