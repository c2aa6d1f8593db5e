import { findAnswerMatcher } from '../answerFit';
import { guessCharacterGender, narrationNameOf } from '../names';
import { isUnspecificWord } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { textOfMessage } from '../turn';
import type { CompiledStory } from '.';
import { type FactSearchResult, findWordMeaningsAndGroups, type StoryFact } from './facts';
import { findMainWordsOfSentence } from './statementKinds';

const wordsWithoutSubject = new Set(
  'ask tell know think remember mean happen thing people see show say about look anyth someth noth everyth somebody nobody story really ever last still again good nice fine well all everybody person day time way place long today tonight now here please maybe honest wonder whose there kind much many exactly actually want need get make do take give use put keep go come have back away first next going work job like still if may'.split(
    ' ',
  ),
);

const MIN_SHARE_OF_QUESTION = 0.55;
const LONG_SENTENCE_WORDS = 24;
const MIN_SHARE_OF_MAIN_WORDS = 0.6;

/** "He" and "her" mean the characters mentioned last, except the one who is asked. */
function namesMeantIn(
  questionText: string,
  { respondingCharacter, storyContext, memory, turn }: ReplyInProgress,
): string[] {
  const said = `${memory.all}\n${textOfMessage(turn.messages.at(-1))}`;
  const meant = (pronoun: RegExp, gender: 'him' | 'her') =>
    pronoun.test(questionText)
      ? storyContext.roles
          .filter(role => role.name !== respondingCharacter.name && guessCharacterGender(role) === gender)
          .map(role => ({ name: narrationNameOf(role), at: said.lastIndexOf(narrationNameOf(role)) }))
          .filter(({ at }) => at >= 0)
          .sort((a, b) => b.at - a.at)
          .slice(0, 1)
          .map(({ name }) => name)
      : [];
  const you = /\byou(?:r|rs|'\p{L}+)?\b/u.test(questionText) ? [narrationNameOf(respondingCharacter)] : [];
  return [...you, ...meant(/\b(?:he|him|his)\b/, 'him'), ...meant(/\b(?:she|hers?)\b/, 'her')];
}

export function findFactsForQuestion(
  draftReply: ReplyInProgress,
  { facts, people }: CompiledStory,
  questionText: string,
  isOpen: (fact: StoryFact) => boolean,
  {
    /** For secrets: words that also occur in public sentences don't count. */
    isOfSecret = false,
    /** Also finds what is written about other characters. */
    isOfOthers = false,
  } = {},
): FactSearchResult | undefined {
  const isOfManner = /^how\b(?! (?:many|much|old|long|far|tall|deep|high|big|often|about)\b|.* work$)/.test(
    questionText,
  );
  const names = new Set(people.flatMap(({ role }) => [...findWordMeaningsAndGroups(role.name)]));
  const words = new Set(
    [...findWordMeaningsAndGroups([questionText, ...namesMeantIn(questionText, draftReply)].join(' '))].filter(
      // For questions with "how", general words such as "make" count, too: "How did he make the buns?" isn't answered
      // by who bought buns.
      word => (isOfManner || !wordsWithoutSubject.has(word)) && !isUnspecificWord(word),
    ),
  );
  // In "I look at her gloves. Why do you wear those?" the pronoun means the gloves.
  if (/\b(?:it|they|them|those)\b|\b(?:this|that)$/.test(questionText)) {
    const at = draftReply.messageParts.findIndex(({ part }) => part === draftReply.part);
    for (const word of findWordMeaningsAndGroups(draftReply.messageParts[at - 1]?.part.text ?? ''))
      if (facts.has(word) && !wordsWithoutSubject.has(word) && !isUnspecificWord(word)) words.add(word);
  }
  const subjects = [...words].filter(word => !word.startsWith('~') && !names.has(word));
  // Without a subject of its own, a question about a character would get any sentence about them.
  if (!subjects.some(isOfSecret ? facts.isSecret : facts.has)) return undefined;
  const isWhy = /\b(?:why|how come|what for)\b/.test(questionText);
  const fits = isWhy ? undefined : findAnswerMatcher(questionText);
  // Facts about other characters don't count: "Julian wears a dead uncle’s gown" doesn't tell how Julian’s aunt died.
  const others = people.flatMap(({ role, names: own }) =>
    isOfOthers ||
    role.name === draftReply.respondingCharacter.name ||
    [...findWordMeaningsAndGroups(role.name)].some(name => words.has(name))
      ? []
      : own,
  );
  const find = (by: ReadonlySet<string>) =>
    facts.find({
      words: by,
      typed: findMainWordsOfSentence(questionText),
      names,
      isWhy,
      fits: fits && (({ text }) => fits(text)),
      isOpen: fact => !others.some(name => fact.text.startsWith(`${name} `)) && isOpen(fact),
    });
  const found = find(words);
  if (!found?.facts.length) return undefined;
  // Long sentences contain some of the words by chance.
  const isLong = !isOfOthers && found.facts.some(({ text }) => text.split(' ').length > LONG_SENTENCE_WORDS);
  if (
    found.share >= MIN_SHARE_OF_QUESTION &&
    found.hits >= Math.max(isLong ? 3 : 1, subjects.length * MIN_SHARE_OF_MAIN_WORDS)
  )
    return found;
  // "How did she die?" is also answered by who found the body.
  const kinds = [...words].filter(word => familyOrDeathGroups.test(word));
  const near = kinds.length ? find(new Set(kinds)) : undefined;
  return near && near.share >= MIN_SHARE_OF_QUESTION ? near : undefined;
}

const familyOrDeathGroups = /^~(?:dying|marrying|raising)$/;
