/*
 * Finds out whose beard, hair or glasses are told of, and puts them into the words a person is
 * drawn by. withAppearance ties loose marks to their owners with a "with" bond and drops the
 * events that said no more than that. asTheyLook reads those bonds, so marks told in a clause of
 * their own reach it only through what withAppearance returns. Both use an id as the position in
 * named, so that list must keep its order and length.
 */
import type { Named, Told } from '../../../models/language/grammar/told';
import { CLOTHES } from './clothed';
import { isWoman } from './sexes';

/** "I'm tall with a beard, she has short black hair and glasses": what is told of somebody later is how they look from the beginning. */

const MARKS =
  /^(?:hair|beard|goatee|stubble|moustache|mustache|eyes?|freckles?|braids?|plaits?|ponytail|pigtails?|bun|afro|dreadlocks|curls|bangs|fringe|mohawk|scar|tattoos?|glass(?:es)?|spectacles|sunglasses|eyepatch|nose|skin)$/;
/** Whoever drinks has a glass. */
const isMark = ({ noun, told }: Named) => MARKS.test(noun) && (noun !== 'glass' || /glasses$/i.test(told));

const isMe = ({ name }: Named) => /^(?:i|me|myself)$/i.test(name);

/** "With me, I'm 6" */
const AGE = /\bI(?:['’]m| am) (?:only |just )?(\d|1[0-2])(?= years|[.,!;]|$)/i;

const HAS =
  /\b(i|s?he|they)(?:['’]ve| have|['’]s| has)?(?: got| have| has|['’]m wearing| am wearing| is wearing| wears?| with| and)? ([^.!?;,]{2,60}?)(?=[.!?;,]|$| and (?:i|s?he|they|my)\b| but )/gi;

/** Whose beard it is, where only "I have a beard and glasses" says so. */
export function withAppearance(told: Told, text: string): Told {
  const owned = new Set(
    told.named.flatMap(({ bonds }) => bonds.filter(({ how }) => how === 'with').map(({ id }) => id)),
  );
  const loose = told.named.filter(one => isMark(one) && !owned.has(one.id) && one.of === undefined);
  if (!loose.length) return told;
  const clauses = [...text.matchAll(HAS)].map(([, who, what]) => ({ who: who!.toLowerCase(), what: what! }));
  const people = told.named.filter(({ kind }) => kind === 'person');
  // Whoever is told to wear the mark comes first, then the one whose clause has its words. "They"
  // may be several, so that names no owner.
  const ownerOf = (mark: Named) => {
    const worn = told.events.find(({ verb, what, isNot }) => verb === 'wear' && !isNot && what.includes(mark.id));
    if (worn?.by.length) return told.named[worn.by[0]!];
    const who = clauses.find(({ what }) => what.includes(mark.told))?.who;
    if (who === 'i') return people.find(isMe);
    if (who === 'he' || who === 'she')
      return (
        people.find(({ sex }) => sex === who) ?? people.find(one => isWoman(one, text) === (who === 'she')) ?? undefined
      );
    return undefined;
  };
  const owners = new Map(loose.map(mark => [mark.id, ownerOf(mark)?.id]));
  const named = told.named.map(one => {
    const own = loose.filter(({ id }) => owners.get(id) === one.id);
    return own.length ? { ...one, bonds: [...one.bonds, ...own.map(({ id }) => ({ how: 'with', id }))] } : one;
  });
  const isWorn = ({ verb, what }: Told['events'][number]) =>
    /^(?:wear|have)$/.test(verb) && what.length > 0 && what.every(id => owners.get(id) !== undefined);
  const events = told.events.filter(one => !isWorn(one));
  // If nothing else happens the events stay as they were, so that a mere description isn't left
  // without any.
  return { ...told, named, events: events.length ? events : told.events };
}

const GROWN = ['person', 'woman', 'man'];
const YOUNG = ['little child', 'little girl', 'little boy'];
/** … and in words, for whoever draws them. */
export function asTheyLook(one: Named, all: readonly Named[], text: string): Named {
  if (one.kind !== 'person') return one;
  const had = one.bonds.flatMap(({ how, id }) => (/^(?:with|about)$/.test(how) ? all[id]! : []));
  const marks = had.filter(isMark);
  // "She has long hair and a green cloak."
  const worn = had
    .filter(({ noun }) => CLOTHES.test(noun) && !one.told.includes(noun))
    .map(({ qualities, noun }) => [...qualities, noun].join(' '));
  // Everybody has hair and eyes, so these count only with a quality, while a beard counts by
  // itself.
  const own = marks
    .filter(
      ({ noun, qualities }) =>
        !one.told.includes(noun) && (qualities.length > 0 || !/^(?:hair|eyes?|nose|skin)$/.test(noun)),
    )
    .map(({ noun, qualities }) => `${qualities.join(' ')} ${noun === 'glass' ? 'glasses' : noun}`.trim());
  if (!own.length && !worn.length && !isMe(one)) return one;
  const isHer = isMe(one) ? isWoman(one, text) : undefined;
  const [, age = ''] = AGE.exec(text) ?? [];
  const who = isMe(one) ? (age ? YOUNG : GROWN)[isHer === undefined ? 0 : isHer ? 1 : 2]! : one.told;
  const told =
    (own.length ? `${who} with ${own.join(' and ')}` : who) + (worn.length ? ` in a ${worn.join(' and ')}` : '');
  return isMe(one) ? { ...one, told, noun: who.split(' ').at(-1)!, name: who } : { ...one, told };
}
