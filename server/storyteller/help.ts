import { randomInt } from 'node:crypto';
import type { Suggestion } from './teller';
import { type Turn, textOf } from './turn';

/** What the storyteller suggests to a player who is short of words. */

const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** {name} is somebody of the cast. */
const MOVES: readonly Suggestion[] = [
  { label: 'Look closer', content: 'I look around, slowly, as if I had lost something here. *What does not belong?*' },
  { label: 'Wait', content: 'I say nothing, and listen to what everybody is not saying.' },
  { label: 'Ask {name}', content: '“{name},” I say. “What happened here, before I came?”' },
  { label: 'Tell {name} the truth', content: '“I am going to be honest with you, {name},” I say, and I am.' },
  { label: 'Say no', content: '“No,” I say. It is a small word. I put all my weight on it.' },
  { label: 'Be kind', content: 'I sit down beside {name}. “You don’t have to be brave just now,” I say.' },
  { label: 'Take the risk', content: 'I go first, before I can think better of it.' },
  { label: 'Change the subject', content: '“Has anybody eaten?” I ask.' },
];

const drawn = <T>(list: readonly T[], count: number) => {
  const left = [...list];
  return Array.from({ length: Math.min(count, left.length) }, () => left.splice(randomInt(left.length), 1)[0]!);
};

/** The ways on that the newest reply has offered, and some of the player's own making. */
export function suggestReplies({ messages, storyline }: Turn): Suggestion[] {
  const told = messages.findLast(({ role }) => role === 'assistant');
  const offered = [...textOf(told).matchAll(/^\d+\. (.+)$/gm)].map(([, option = '']) => ({
    label: option.replace(/\.$/, ''),
    content: `I ${lowerFirst(option)}`,
  }));
  const cast = storyline.characterSnapshots ?? [];
  const own = drawn(MOVES, offered.length ? 2 : 4).map(({ label, content }) => {
    const name = drawn(cast, 1)[0]?.name?.split(' ')[0] ?? 'Listen';
    return { label: label.replaceAll('{name}', name), content: content.replaceAll('{name}', name) };
  });
  return [...offered, ...own];
}

/** Tidies what the player wrote: blanks, quotes, the first letter and the last stop. */
export function refineText(text: string) {
  const tidy = text
    .trim()
    .replace(/[^\S\n]+/g, ' ')
    .replace(/ ([,.!?;:])/g, '$1')
    .replace(/"([^"\n]*)"/g, '“$1”')
    .replace(/(?<=\w)'(?=\w)/g, '’')
    .replace(/\bi\b/g, 'I')
    .replace(
      /(^|[.!?…]\s+|\n+|“)(\p{Ll})/gu,
      (_match, before: string, letter: string) => before + letter.toUpperCase(),
    );
  return /[\p{L}\d]$/u.test(tidy) ? `${tidy}.` : tidy;
}

/** Makes a turn of a wish, in the place where the story stands. */
export function writeTurn({ messages, storyline }: Turn, text: string, instruction: string) {
  const wish = lowerFirst(
    (instruction || 'go on')
      .trim()
      .replace(/^i\s+/i, '')
      .replace(/[.\s]+$/, ''),
  );
  const told = textOf(messages.at(-1));
  const witness = storyline.characterSnapshots?.find(({ name }) => name && told.includes(name.split(' ')[0]!));
  const glance = witness ? `I look at ${witness.name!.split(' ')[0]}, and then at my own hands. ` : '';
  return refineText([text, upperFirst(`${glance}Then I ${wish}.`)].filter(Boolean).join('\n\n'));
}
