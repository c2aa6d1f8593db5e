import { waysOf } from '../../../language/ancestry';
import { wordsOf } from '../../../language/wordsOf';
import { type Clause, type Form, isNamed, WORDS } from '../../clauses';
import { isMostlyThing } from '../heart';
import { NATURE } from '../nouns';
import { kindOf } from './kinds';

/**
 * What is done by a verb that has no row of its own, if it is only another way to do the same: whoever guzzles drinks, and a
 * lid that is prised is opened. Nobody is caught, fastened or covered by just any way to do so: these need rows.
 */
function alike(verb: string): string | undefined {
  // "Scratches" and "guzzling" are looked up without their endings.
  const stems = [verb, verb.replace(/e$/, ''), `${verb}e`, verb.replace(/ie$/, 'y'), verb.replace(/(.)\1$/, '$1')];
  return (
    stems.flatMap(stem => waysOf(stem, 2).find(one => GENERAL.has(one) && one !== stem) ?? [])[0] ??
    stems.flatMap(stem => kindOf(stem) ?? [])[0]
  );
}

/** The forms of all verbs of a text that no row has, as those of the verbs that say the same. */
export function formsAlike(text: string, forms: ReadonlyMap<string, Form>): ReadonlyMap<string, Form> {
  const more = new Map(forms);
  // "A frog swallows a fly": no bird.
  const done = new Set(wordsOf(text).flatMap(({ word, is }) => (is === 'verb' ? word : [])));
  for (const [found] of text.matchAll(WORDS)) {
    const word = found.toLowerCase();
    const [, stem = '', ending] = /^(\p{L}{3,20}?)(s|ing)$/u.exec(word) ?? [];
    const verb =
      stem && !more.has(word) && !NATURE.test(word) && (done.has(word) || (!isNamed(word) && !isMostlyThing(word)))
        ? alike(stem)
        : undefined;
    if (verb) more.set(word, { verb, kind: ending === 's' ? 'one' : 'ing' });
  }
  return more;
}

/** "A thief pockets a ring": a word that names a thing elsewhere. */
export function inKnownVerbs(clause: Clause): Clause {
  const verb = clause.isStrange ? alike(clause.verb) : undefined;
  return verb ? { ...clause, verb, isStrange: undefined } : clause;
}

const GENERAL = new Set(
  `open close throw eat drink steal hit destroy break burn cut wash clean run walk jump cry weep laugh shout scream
  fall hide fight kill push pour kiss look stare climb dance sing ride fly hug embrace sleep dig chase shoot attack
  explode vanish disappear swim whisper smile frown bow read write build tear shake repair`.split(/\s+/),
);
