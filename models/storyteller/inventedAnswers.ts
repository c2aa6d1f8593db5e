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

type Role = ReplyInProgress['who'];

/**
 * Invents small facts for questions that the author has not answered. The seed is the character and the question, not
 * the turn, so the same question always gets the same answer.
 */

export function answerNameQuestion(page: ReplyInProgress): string | undefined {
  const text = extractQuestionText(page);
  const owner =
    /\b(?:what(?:'s| is| was)? (his|her|its|their) names?\b|what (?:is|are|was) (he|she|it|they) called\b)/.exec(text);
  if (!owner) return undefined;
  const gender = { his: 'him', he: 'him', her: 'her', she: 'her' }[owner[1] ?? owner[2]!];
  const isNameUnknown = (role: Role) =>
    narrationNameOf(role).startsWith('the ') || !page.memory.all.includes(narrationNameOf(role));
  const meant = page.here.find(role => guessCharacterGender(role) === gender && isNameUnknown(role));
  const line = meant?.asked?.who;
  const { reading } = page;
  page.reading = { ...reading, topic: undefined };
  const own = findStoryAnswer(page);
  page.reading = reading;
  if (own) return own;
  if (!meant || !line) return inventAnswer(page);
  page.who = meant;
  return page.isKnown(line) ? `“${meant.name},” says {who}.` : line;
}

/** The same seed always gives the same order. */
export const shuffleBySeed = (lines: readonly string[], seed: string): string[] => {
  const chance = createSeededRandom(seed);
  return lines
    .map(line => ({ line, place: chance.below(1_000_000) }))
    .sort((a, b) => a.place - b.place)
    .map(({ line }) => line);
};

function describeLooks({ who, isTold }: ReplyInProgress, text: string): string | undefined {
  if (!/\bwhat (?:do|does|did) (?:you|he|she|they|it) look like\b|\bwhat are you wearing\b/.test(text))
    return undefined;
  const [looks] = findCompleteSentences(who.about);
  const line = looks && `{Who} holds still, so that you can see. ${looks}`;
  return line && !isTold(line) ? line : undefined;
}

/** Matches descriptions of secrets and discoveries, which only the story may reveal. */
const secret =
  /\b(?:mentioned|won’t say|told everybody|nobody’s business|the blame|knows exactly|(?:worked|found) out|confess(?:ed)?|secret)\b/;

function describeMotivation(role: Role, by: CharacterMotivationField): string | undefined {
  const { page } = role;
  if (!page) return undefined;
  if (by === 'wants') {
    const called = { him: 'He', her: 'She', none: '{Who}' }[guessCharacterGender(role) ?? 'none'];
    return `${called} wants ${page.wants}`;
  }
  // A sentence such as "Somebody might come" isn't about the character.
  const isOfThem = /^(?:he|she|it|his|her|nobody)\b/.test(page.but) && !secret.test(page.but);
  return isOfThem ? upperFirst(page.but) : undefined;
}

function answerPersonalQuestion(page: ReplyInProgress, text: string): string | undefined {
  const other = predictionQuestionAnswers.asked.test(text) ? page.named() : undefined;
  if (other?.page && other !== page.who) {
    const own = `${upperFirst(narrationNameOf(other))} wants ${other.page.wants}`;
    const line = pickConsistentLine(page, text, other.name, predictionQuestionAnswers.lines);
    return predictionQuestionAnswers.lines.includes(line) && !page.isTold(own) ? `${line} ${own}` : line;
  }
  const found = personalQuestionAnswers.find(({ asked }) => asked.test(text));
  if (!found) return undefined;
  const line = pickConsistentLine(page, text, found.by, found.lines);
  if (!found.lines.includes(line)) return line;
  const own = [found.by, 'wants' as const, 'but' as const]
    .map(by => describeMotivation(page.who, by))
    .find(one => one && !page.isTold(page.fill(one)));
  return own ? `${line} ${own}` : line;
}

const company =
  /^(?:and |so )?(?:who(?:'s| is) (?:else )?(?:here|in here|with (?:us|you|me))|who else is (?:here|there|in here|with (?:us|you|me))|is any(?:one|body) else (?:here|there|in here))[?. ]*$/;

export function answerWhoIsHere(page: ReplyInProgress): string | undefined {
  const { here, who } = page;
  if (who.isSilent || !company.test(extractQuestionText(page))) return undefined;
  const others = here.filter(role => role !== who && !role.isSilent && !role.isAside).map(narrationNameOf);
  const last = others.pop();
  if (!last) return '“You,” says {who}, “and me.”';
  const first = `${[others.join(', '), last].filter(Boolean).join(' and ')}`;
  return `“${upperFirst(first)},” says {who}. “And *you*.”`;
}

export function inventAnswer(page: ReplyInProgress): string | undefined {
  const { who } = page;
  if (who.isSilent) return undefined;
  const text = extractQuestionText(page);
  const looks = describeLooks(page, text);
  if (looks) return looks;
  if (/\byour (?:real|full|true|proper|first|last|whole|actual) name\b/.test(text))
    return `“${who.name},” says {who}. “There isn’t another one.”`;
  const deep = answerPersonalQuestion(page, text);
  if (deep) return deep;
  const lines = inventedAnswersByQuestionPattern.find(([words]) => words.test(text))?.[1];
  return lines && pickConsistentLine(page, text, 'you', lines);
}

export function answerSmallTalk(page: ReplyInProgress): string | undefined {
  const text = extractQuestionText(page);
  const row = page.who.isSilent ? undefined : chat.find(([words]) => words.test(text))?.[1];
  return row && pickConsistentLine(page, text, 'chat', splitSmallTalkRowIntoLines(row));
}

function pickConsistentLine(page: ReplyInProgress, text: string, about: string, lines: readonly string[]): string {
  const { who, turn } = page;
  const { telling } = parseQuestionMeaning(text);
  const ordered = shuffleBySeed(lines, [turn.storylineId, who.name, about, ...telling].join('/'));
  const isAskedBefore = turn.messages
    .slice(0, -1)
    .some(message => message.role === 'user' && isSameQuestion(textOfMessage(message), telling));
  const [first = ''] = ordered;
  if (isAskedBefore && page.isKnown(first)) return shortenRepeatedLine(page.fill(first)) ?? first;
  return ordered.find(line => !page.isTold(line)) ?? first;
}

const isSameQuestion = (typed: string, telling: ReadonlySet<string>) => {
  const words = meaningsOfAllWords(typed);
  return telling.size > 0 && [...telling].every(word => words.has(word));
};
