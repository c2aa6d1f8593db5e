import { randomInt } from 'node:crypto';
import { lowerFirst, upperFirst } from '../language/pronouns';
import { firstSentence } from '../language/sentences';
import { listCharacterNamesOfStory } from './names';
import { changeNarrativePerson } from './narrativePerson';
import { suggestPlayerMessagesForScene } from './sceneSuggestions';
import type { PlayerMessageSuggestion } from './storytellerService';
import { type Turn, textOfMessage } from './turn';
import { getStorytellerPhrases } from './words';

/** Picks random items without repetition. */

const drawn = <T>(list: readonly T[], count: number) => {
  const left = [...list];
  return Array.from({ length: Math.min(count, left.length) }, () => left.splice(randomInt(left.length), 1)[0]!);
};

/** Turns the option "Let it write. You want to know what it says." into the player's words: "I let it write." */
function asMove(option: string, language: string): string {
  if (!language.startsWith('en')) return option;
  return `I ${changeNarrativePerson(lowerFirst(firstSentence(option)), '1st', '')}`;
}

/** Suggests replies: the choices of the newest reply, then actions and questions that fit the scene. */
export function suggestPlayerMessages(turn: Turn): PlayerMessageSuggestion[] {
  const { messages, storyline } = turn;
  const language = storyline.languageCode ?? 'en';
  const told = textOfMessage(messages.findLast(({ role }) => role === 'assistant'));
  const offered = [...told.matchAll(/^\d+\. (.+)$/gm)].map(([, option = '']) => ({
    label: option.replace(/\.$/, ''),
    content: asMove(option, language),
  }));
  const count = offered.length ? 2 : 4;
  const own = language.startsWith('en') ? ofThisStory(turn, count) : [];
  return [...offered, ...own, ...ofAnyStory(turn, told, count - own.length)];
}

/** Half of the suggestions are actions and half questions, if there are enough of both. */
function ofThisStory(turn: Turn, count: number): PlayerMessageSuggestion[] {
  const { deeds, questions } = suggestPlayerMessagesForScene(turn);
  const first = [...drawn(deeds, count / 2), ...drawn(questions, count / 2)];
  const rest = [...deeds, ...questions].filter(one => !first.includes(one));
  return [...first, ...drawn(rest, count - first.length)];
}

/** Generic suggestions, for stories in other languages and for those that have just begun. */
function ofAnyStory(turn: Turn, told: string, count: number): PlayerMessageSuggestion[] {
  const cast = listCharacterNamesOfStory(turn);
  const here = cast.filter(name => told.includes(name));
  const [name = ''] = drawn(here.length ? here : cast, 1);
  const moves = getStorytellerPhrases(turn.storyline.languageCode ?? 'en').moves.filter(
    ({ label, content }) => name || !(label + content).includes('{name}'),
  );
  return drawn(moves, count).map(({ label, content }) => ({
    label: label.replaceAll('{name}', () => name),
    // A direct address has no "the".
    content: upperFirst(
      content.replace('“{name},', () => `“${name.replace(/^the /, '')},`).replaceAll('{name}', () => name),
    ).replace(/^(["“„「—]*)(\p{Ll})/u, (_, quote, letter) => quote + letter.toUpperCase()),
  }));
}

/** Corrects spaces, quotation marks, the first capital letter and the final period. */
export function refineText(text: string) {
  const tidy = text
    .trim()
    .replace(/[^\S\n]+/g, ' ')
    .replace(/ ([,.!?;:])/g, '$1')
    .replace(/"([^"\n]*)"/g, '“$1”')
    .replace(/(?<=\w)'(?=\w)/g, '’')
    .replace(/\bi\b/g, 'I')
    .replace(/(^|[.!?…]\s+|\n|“)(\p{Ll})/gu, (_match, before: string, letter: string) => before + letter.toUpperCase());
  return /[\p{L}\d]$/u.test(tidy) ? `${tidy}.` : tidy;
}

/** Writes the player's next message from an instruction, based on the current scene. */
export function writePlayerMessage(turn: Turn, text: string, instruction: string) {
  const wish = lowerFirst(
    (instruction || 'go on')
      .trim()
      .replace(/^i\s+/i, '')
      .replace(/(?<![.\s])[.\s]+$/, ''),
  );
  const told = textOfMessage(turn.messages.at(-1));
  const witness = listCharacterNamesOfStory(turn).find(name => told.includes(name));
  const glance = witness ? `I look at ${witness}, and then at my own hands. ` : '';
  return refineText([text, upperFirst(`${glance}Then I ${wish}.`)].filter(Boolean).join('\n\n'));
}
