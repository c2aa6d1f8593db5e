/*
 * Answers questions put to a character when an answer has to be made up, and falls back from
 * precise replies to looser ones. Exported functions read the question from the draft reply and
 * return a line, or undefined so that the caller can go on. Apart from fixed sentences, lines come
 * from word tables, and `pickConsistentLine` chooses among them with a seeded shuffle and checks
 * what was already told. Returned lines may still hold placeholders such as {who}. The draft is
 * shared state: `answerNameQuestion` changes who responds.
 */
import { upperFirst } from '../language/pronouns';
import { findCompleteSentences } from '../language/sentences';
import { guessCharacterGender, narrationNameOf } from './names';
import { parseQuestionMeaning } from './questionMatching';
import { meaningsOfAllWords } from './reading';
import type { ReplyInProgress } from './replyInProgress';
import { createSeededRandom } from './seededRandom';
import { extractQuestionText, shortenRepeatedLine } from './speakers';
import { findStoryAnswer } from './storyAnswers';
import { textOfMessage } from './turn';
import { inventedAnswersByQuestionPattern } from './words/inventedDetails';
import {
  type CharacterMotivationField,
  personalQuestionAnswers,
  predictionQuestionAnswers,
} from './words/personalQuestions';
import { chat, splitSmallTalkRowIntoLines } from './words/smallTalk';

type Role = ReplyInProgress['respondingCharacter'];

/**
 * Invents small facts for questions that the author has not answered. The seed is the character and the question, not
 * the turn, so the same question always gets the same answer.
 */

export function answerNameQuestion(draftReply: ReplyInProgress): string | undefined {
  const text = extractQuestionText(draftReply);
  // Exactly one group is set on a match: the first for "what is her name", the second for "what is
  // she called".
  const owner =
    /\b(?:what(?:'s| is| was)? (his|her|its|their) names?\b|what (?:is|are|was) (he|she|it|they) called\b)/.exec(text);
  if (!owner) return undefined;
  // Words such as "their" and "it" aren't in the map, so `gender` is undefined and matches only
  // characters whose gender can't be guessed either.
  const gender = { his: 'him', he: 'him', her: 'her', she: 'her' }[owner[1] ?? owner[2]!];
  // A name counts as unknown while narration still uses a description such as "the ferrywoman", or
  // while the memory doesn't contain it.
  const isNameUnknown = (role: Role) =>
    narrationNameOf(role).startsWith('the ') || !draftReply.memory.all.includes(narrationNameOf(role));
  const meant = draftReply.presentCharacters.find(role => guessCharacterGender(role) === gender && isNameUnknown(role));
  const line = meant?.asked?.who;
  const { parsedPart } = draftReply;
  // The topic is cleared only for this one lookup and is put back straight after, because later
  // steps read the same draft.
  draftReply.parsedPart = { ...parsedPart, topic: undefined };
  const own = findStoryAnswer(draftReply);
  draftReply.parsedPart = parsedPart;
  if (own) return own;
  if (!meant || !line) return inventAnswer(draftReply);
  // The person who was asked about now gives the answer, so {who} has to stand for them. The
  // change stays on the draft after the return.
  draftReply.respondingCharacter = meant;
  return draftReply.isKnown(line) ? `“${meant.name},” says {who}.` : line;
}

/** The same seed always gives the same order. */
export const shuffleBySeed = (lines: readonly string[], seed: string): string[] => {
  // One number is drawn for each line in list order, so adding or moving lines in a table can
  // change answers for the same seed. Equal numbers keep the list order.
  const random = createSeededRandom(seed);
  return lines
    .map(line => ({ line, place: random.below(1_000_000) }))
    .sort((a, b) => a.place - b.place)
    .map(({ line }) => line);
};

function describeLooks({ respondingCharacter, isTold }: ReplyInProgress, text: string): string | undefined {
  if (!/\bwhat (?:do|does|did) (?:you|he|she|they|it) look like\b|\bwhat are you wearing\b/.test(text))
    return undefined;
  // Only the first complete sentence of the description is used, and only until it has been told;
  // after that the question falls through to the other answers.
  const [looks] = findCompleteSentences(respondingCharacter.about);
  const line = looks && `{Who} holds still, so that you can see. ${looks}`;
  return line && !isTold(line) ? line : undefined;
}

/** Matches descriptions of secrets and discoveries, which only the story may reveal. */
const secret =
  /\b(?:mentioned|won’t say|told everybody|nobody’s business|the blame|knows exactly|(?:worked|found) out|confess(?:ed)?|secret)\b/;

/**
 * Returns undefined when the character has no page, or when the sentence in `but` isn't about them
 * or touches a secret. With no guessed gender, the {Who} placeholder stands in for the pronoun.
 */
function describeMotivation(role: Role, by: CharacterMotivationField): string | undefined {
  const { page } = role;
  if (!page) return undefined;
  if (by === 'wants') {
    const pronoun = { him: 'He', her: 'She', none: '{Who}' }[guessCharacterGender(role) ?? 'none'];
    return `${pronoun} wants ${page.wants}`;
  }
  // A sentence such as "Somebody might come" isn't about the character.
  const isOfThem = /^(?:he|she|it|his|her|nobody)\b/.test(page.but) && !secret.test(page.but);
  return isOfThem ? upperFirst(page.but) : undefined;
}

/**
 * Prediction questions that name somebody else come first and are answered with that person's
 * wish. Otherwise the first matching row of the personal questions decides.
 */
function answerPersonalQuestion(draftReply: ReplyInProgress, text: string): string | undefined {
  const other = predictionQuestionAnswers.pattern.test(text) ? draftReply.findNamedCharacter() : undefined;
  if (other?.page && other !== draftReply.respondingCharacter) {
    const own = `${upperFirst(narrationNameOf(other))} wants ${other.page.wants}`;
    const line = pickConsistentLine(draftReply, text, other.name, predictionQuestionAnswers.lines);
    // A line that isn't in the table is the shortened form for a repeated question, so nothing is
    // added to it.
    return predictionQuestionAnswers.lines.includes(line) && !draftReply.isTold(own) ? `${line} ${own}` : line;
  }
  const found = personalQuestionAnswers.find(({ pattern }) => pattern.test(text));
  if (!found) return undefined;
  const line = pickConsistentLine(draftReply, text, found.by, found.lines);
  if (!found.lines.includes(line)) return line;
  // The field that the question is about is tried first, then the wish, then the obstacle. The
  // first one not yet told is added.
  const own = [found.by, 'wants' as const, 'but' as const]
    .map(by => describeMotivation(draftReply.respondingCharacter, by))
    .find(one => one && !draftReply.isTold(draftReply.fill(one)));
  return own ? `${line} ${own}` : line;
}

/**
 * The pattern is anchored at both ends: "who else is here?" matches, but "who is here to see me"
 * doesn't.
 */
const company =
  /^(?:and |so )?(?:who(?:'s| is) (?:else )?(?:here|in here|with (?:us|you|me))|who else is (?:here|there|in here|with (?:us|you|me))|is any(?:one|body) else (?:here|there|in here))[?. ]*$/;

export function answerWhoIsHere(draftReply: ReplyInProgress): string | undefined {
  const { presentCharacters, respondingCharacter } = draftReply;
  if (respondingCharacter.isSilent || !company.test(extractQuestionText(draftReply))) return undefined;
  const others = presentCharacters
    .filter(role => role !== respondingCharacter && !role.isSilent && !role.isAside)
    .map(narrationNameOf);
  const last = others.pop();
  if (!last) return '“You,” says {who}, “and me.”';
  // Three names become "Ann, Bo and Cy". With one name the joined part is empty, and
  // `filter(Boolean)` drops it so that no stray "and" is left.
  const first = `${[others.join(', '), last].filter(Boolean).join(' and ')}`;
  return `“${upperFirst(first)},” says {who}. “And *you*.”`;
}

/**
 * The order goes from specific to general: looks, full name, personal questions, then the pattern
 * table, where the first matching row wins. Silent characters and unmatched questions give
 * undefined.
 */
export function inventAnswer(draftReply: ReplyInProgress): string | undefined {
  const { respondingCharacter } = draftReply;
  if (respondingCharacter.isSilent) return undefined;
  const text = extractQuestionText(draftReply);
  const looks = describeLooks(draftReply, text);
  if (looks) return looks;
  if (/\byour (?:real|full|true|proper|first|last|whole|actual) name\b/.test(text))
    return `“${respondingCharacter.name},” says {who}. “There isn’t another one.”`;
  const deep = answerPersonalQuestion(draftReply, text);
  if (deep) return deep;
  const lines = inventedAnswersByQuestionPattern.find(([words]) => words.test(text))?.[1];
  return lines && pickConsistentLine(draftReply, text, 'you', lines);
}

export function answerSmallTalk(draftReply: ReplyInProgress): string | undefined {
  const text = extractQuestionText(draftReply);
  const row = draftReply.respondingCharacter.isSilent ? undefined : chat.find(([words]) => words.test(text))?.[1];
  return row && pickConsistentLine(draftReply, text, 'chat', splitSmallTalkRowIntoLines(row));
}

/**
 * The seed joins story, character, subject and main words, so rewording a question without
 * changing those keeps the order of the lines. An empty list gives an empty string.
 */
function pickConsistentLine(
  draftReply: ReplyInProgress,
  text: string,
  about: string,
  lines: readonly string[],
): string {
  const { respondingCharacter, turn } = draftReply;
  const { mainWords } = parseQuestionMeaning(text);
  const ordered = shuffleBySeed(lines, [turn.storylineId, respondingCharacter.name, about, ...mainWords].join('/'));
  // The newest message is left out, so that it can't count as an earlier asking of itself.
  const isAskedBefore = turn.messages
    .slice(0, -1)
    .some(message => message.role === 'user' && isSameQuestion(textOfMessage(message), mainWords));
  const [first = ''] = ordered;
  if (isAskedBefore && draftReply.isKnown(first)) return shortenRepeatedLine(draftReply.fill(first)) ?? first;
  // With the order B, A, C and B already told, A is chosen. Once all three are told, B comes
  // again.
  return ordered.find(line => !draftReply.isTold(line)) ?? first;
}

/**
 * The earlier message may contain more words than the question, but it must contain all the main
 * ones. Without the size check, a question with no main words would match every message, because
 * `every` is true for an empty set.
 */
const isSameQuestion = (typedText: string, mainWords: ReadonlySet<string>) => {
  const words = meaningsOfAllWords(typedText);
  return mainWords.size > 0 && [...mainWords].every(word => words.has(word));
};
