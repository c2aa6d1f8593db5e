/*
 * Merges the verb lists into one map and answers, for a clause, which deeds show its verb. The
 * clause first has its object settled; a change brought about in somebody else is then solved by a
 * second call with the sufferer as the doer. Pushing uphill is caught before the map is asked, and
 * a single deed comes back wrapped in an array.
 */
import { fighting } from './fighting';
import { going } from './going';
import { hands } from './hands';
import { plainVerbOf, sufferersOf, touched } from './kinds';
import { manners } from './manners';
import { others } from './others';
import { pairs } from './pairs';
import { type Doing, object, type Reading, type Told } from './told';

/**
 * A verb that stands in two lists keeps the row of the later one: "pinch" is in manners and in
 * others, and others wins.
 */
const table = new Map<string, Reading>(
  [...manners, ...going, ...hands, ...fighting, ...pairs, ...others].flatMap(([verbs, reading]) =>
    verbs.split(' ').map(verb => [verb, reading] as const),
  ),
);
/** "Drags a block up a ramp" */
const MOVING = /^(?:push|pull|drag|tow|haul|roll|heave|shove|tug)$/;
const UPHILL = /\bup (?:an?|the) (?:[\w-]{2,12} )?(?:ramp|hill|hillside|slope|mountain|dune)s?\b/;

export const verbs = [...table.keys()];

/** What is done by a verb; nothing where it can't be shown. */
export function doingsOf(clause: Told): readonly Doing[] | undefined {
  const told = touched(clause);
  const sufferers = sufferersOf(told);
  if (sufferers) {
    // The object is dropped here because the sufferers now do the deed themselves; left in, it
    // would name them a second time.
    const own = doingsOf({ ...told, by: sufferers, named: told.named.filter(({ lead }) => lead !== '') });
    return own && [{ deed: 'cast', to: sufferers }, ...own.map(doing => ({ by: sufferers, ...doing }))];
  }
  const [load] = MOVING.test(told.verb) && UPHILL.test(told.rest) ? (object(told) ?? []) : [];
  if (load !== undefined && told.by.length && !told.by.includes(load))
    return [{ deed: 'push', to: [load], pose: 'uphill' }];
  const verb = plainVerbOf(told);
  const found = table.get(verb)?.({ ...told, verb });
  return found && (Array.isArray(found) ? found : [found as Doing]);
}
