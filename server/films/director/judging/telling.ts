import type { Told } from '../../../language/grammar/told';
import { asAnimal } from '../standing';
import type { Verdict } from './verdict';

/** What people read about a film that they can't have, or not wholly. */

/** Nobody wants to read more than that. */
const LONGEST = 60;

export function shortly(told: string) {
  const plain = told
    .replace(/^(?:and|but|then|while|as|when)\s+/i, '')
    .replace(/ (?:who|which|that|and)$/i, '')
    .replace(/(?<![\s.,;:!?])[\s.,;:!?]+$/, '')
    .trim();
  return plain.length <= LONGEST ? plain : `${plain.slice(0, plain.lastIndexOf(' ', LONGEST))} …`;
}

/** With the capitals that they typed. */
export function asTyped(read: string, wish: string) {
  const told = asAnimal(read);
  const at = wish.toLowerCase().indexOf(told.toLowerCase());
  return at < 0 ? told : wish.slice(at, at + told.length);
}

export const UNREAD = "I can't read this language yet. Tell me in English, German, Spanish, French or Japanese.";

/** Nobody is asked for what they have told already. */
export function refusalOf(lost: string, { events, named }: Told, offer?: string) {
  if (!offer) {
    const isDone = events.some(({ told }) => told.includes(lost));
    const isSomebody = named.some(({ kind }) => /^(?:person|animal)$/.test(kind));
    return `I can't film “${shortly(lost)}” yet. ${
      isDone
        ? 'Let something else happen there.'
        : isSomebody || events.length
          ? 'Try it without that.'
          : 'Tell me who is there, and what they do.'
    }`;
  }
  // By itself it can be filmed, and not with all the rest.
  return offer.includes(shortly(lost).replace(/ …$/, ''))
    ? `I can't film all of that in one take yet. I could film “${offer}” instead.`
    : `I can't film “${shortly(lost)}” yet. I could film “${offer}” instead.`;
}

/** So many of them are tried. */
const MOST = 6;
/** Where one thing ends that happens, and another begins. */
const JOINTS = /(?<=[.!?;]) +|, +(?:(?:and|but) +)?(?:then +)?|(?<=\p{L}) +(?:and then|and|while|as|when|but|then) +/gu;

/** A part of the wish that can be filmed without a gap, as much of it as that is true of, and about the same. */
export function offerFor(
  text: string,
  { main, about = '' }: Pick<Verdict, 'main' | 'about'>,
  judge: (told: string) => Verdict,
): string | undefined {
  const ends = [...text.matchAll(JOINTS)].map(({ index }) => index);
  const starts = [0, ...[...text.matchAll(/(?<=[.!?;]) +/g)].map(({ index, 0: gap }) => index + gap.length)];
  const parts = starts.flatMap(from =>
    [...ends, text.length].filter(to => to > from && to - from < text.length).map(to => text.slice(from, to)),
  );
  const tried = [
    ...new Set(
      [...parts, about].map(one =>
        one
          .replace(/(?<![\s.,;:!?])[\s.,;:!?]+$/, '')
          .trim()
          .replace(/ (?:who|which|that)$/i, ''),
      ),
    ),
  ]
    .filter(one => one.length <= 2 * LONGEST && one.split(' ').length > 3)
    .sort((a, b) => b.length - a.length)
    .slice(0, MOST);
  return tried.find(one => {
    const found = judge(one);
    return (
      found.lost === undefined && !found.lacks.length && found.main !== undefined && (found.main === main || !main)
    );
  });
}
