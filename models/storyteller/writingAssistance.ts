/*
 * Suggests messages that the player could send next, and turns typed text or a short instruction
 * into a tidy message. Suggestions come from three sources in a fixed order: options numbered in
 * the last reply, messages that fit the current scene, and generic moves that fill the remaining
 * places. The scene and the rewording of options are limited to English, so other languages get
 * the options as written plus generic moves. Random picks vary the result between calls.
 */
import { randomInt } from 'node:crypto';
import { lowerFirst, upperFirst } from '../language/pronouns';
import { firstSentence } from '../language/sentences';
import { listCharacterNamesOfStory } from './names';
import { changeNarrativePerson } from './narrativePerson';
import { suggestPlayerMessagesForScene } from './sceneSuggestions';
import type { PlayerMessageSuggestion } from './storytellerService';
import { type Turn, textOfMessage } from './turn';
import { getStorytellerPhrases } from './words';

/**
 * Draws without repetition by removing the picked items from a copy, so the caller's list stays
 * unchanged. A count above the length of the list returns all items in random order.
 */
const pickRandomItems = <T>(list: readonly T[], count: number) => {
  const left = [...list];
  return Array.from({ length: Math.min(count, left.length) }, () => left.splice(randomInt(left.length), 1)[0]!);
};

function toPlayerWords(option: string, language: string): string {
  if (!language.startsWith('en')) return option;
  return `I ${changeNarrativePerson(lowerFirst(firstSentence(option)), '1st', '')}`;
}

export function suggestPlayerMessages(turn: Turn): PlayerMessageSuggestion[] {
  const { messages, storyline } = turn;
  const language = storyline.languageCode ?? 'en';
  const lastReply = textOfMessage(messages.findLast(({ role }) => role === 'assistant'));
  const offered = [...lastReply.matchAll(/^\d+\. (.+)$/gm)].map(([, option = '']) => ({
    label: option.replace(/\.$/, ''),
    content: toPlayerWords(option, language),
  }));
  const count = offered.length ? 2 : 4;
  // Scene suggestions may be fewer than requested. The generic moves below make up the difference,
  // for example one move if three of four places are filled.
  const own = language.startsWith('en') ? suggestForThisStory(turn, count) : [];
  return [...offered, ...own, ...suggestForAnyStory(turn, lastReply, count - own.length)];
}

function suggestForThisStory(turn: Turn, count: number): PlayerMessageSuggestion[] {
  const { actions, questions } = suggestPlayerMessagesForScene(turn);
  // The count is 2 or 4 here, so its half is a whole number: one or two actions and as many
  // questions.
  const first = [...pickRandomItems(actions, count / 2), ...pickRandomItems(questions, count / 2)];
  // If one of the two lists is too short, the other one fills the gap. Items already picked are
  // excluded by identity.
  const rest = [...actions, ...questions].filter(one => !first.includes(one));
  return [...first, ...pickRandomItems(rest, count - first.length)];
}

function suggestForAnyStory(turn: Turn, lastReply: string, count: number): PlayerMessageSuggestion[] {
  const cast = listCharacterNamesOfStory(turn);
  const mentionedNames = cast.filter(name => lastReply.includes(name));
  // Prefers a character named in the last reply, then anyone from the cast. With an empty cast the
  // name stays empty, and the filter below drops moves that need one.
  const [name = ''] = pickRandomItems(mentionedNames.length ? mentionedNames : cast, 1);
  const moves = getStorytellerPhrases(turn.storyline.languageCode ?? 'en').moves.filter(
    ({ label, content }) => name || !(label + content).includes('{name}'),
  );
  return pickRandomItems(moves, count).map(({ label, content }) => ({
    label: label.replaceAll('{name}', () => name),
    // A direct address has no "the".
    content: upperFirst(
      content.replace('“{name},', () => `“${name.replace(/^the /, '')},`).replaceAll('{name}', () => name),
    ).replace(/^(["“„「—]*)(\p{Ll})/u, (_, quote, letter) => quote + letter.toUpperCase()),
  }));
}

/** Corrects spaces, quotation marks, the first capital letter and the final period. */
export function correctSpacingAndPunctuation(text: string) {
  // The order matters: runs of spaces shrink to one before the single space in front of
  // punctuation is removed, and straight quotes become curly before the capital after an opening
  // quote is set. Line breaks are kept.
  const tidy = text
    .trim()
    .replace(/[^\S\n]+/g, ' ')
    .replace(/ ([,.!?;:])/g, '$1')
    .replace(/"([^"\n]*)"/g, '“$1”')
    .replace(/(?<=\w)'(?=\w)/g, '’')
    .replace(/\bi\b/g, 'I')
    .replace(/(^|[.!?…]\s+|\n|“)(\p{Ll})/gu, (_match, before: string, letter: string) => before + letter.toUpperCase());
  // A text that ends with punctuation or a closing quote stays as it is.
  return /[\p{L}\d]$/u.test(tidy) ? `${tidy}.` : tidy;
}

export function writePlayerMessage(turn: Turn, text: string, instruction: string) {
  const nextAction = lowerFirst(
    (instruction || 'go on')
      .trim()
      .replace(/^i\s+/i, '')
      .replace(/(?<![.\s])[.\s]+$/, ''),
  );
  const lastMessageText = textOfMessage(turn.messages.at(-1));
  const witness = listCharacterNamesOfStory(turn).find(name => lastMessageText.includes(name));
  const glance = witness ? `I look at ${witness}, and then at my own hands. ` : '';
  return correctSpacingAndPunctuation(
    [text, upperFirst(`${glance}Then I ${nextAction}.`)].filter(Boolean).join('\n\n'),
  );
}
