import { fighting } from './fighting';
import { going } from './going';
import { hands } from './hands';
import { plainVerbOf, sufferersOf, touched } from './kinds';
import { manners } from './manners';
import { others } from './others';
import type { Doing, Reading, Told } from './told';

const table = new Map<string, Reading>(
  [...manners, ...going, ...hands, ...fighting, ...others].flatMap(([verbs, reading]) =>
    verbs.split(' ').map(verb => [verb, reading] as const),
  ),
);
export const verbs = [...table.keys()];

/** What is done by a verb; nothing where it can't be shown. */
export function doingsOf(clause: Told): readonly Doing[] | undefined {
  const told = touched(clause);
  const sufferers = sufferersOf(told);
  if (sufferers) {
    const own = doingsOf({ ...told, by: sufferers, named: told.named.filter(({ lead }) => lead !== '') });
    return own && [{ deed: 'cast', to: sufferers }, ...own.map(doing => ({ by: sufferers, ...doing }))];
  }
  const verb = plainVerbOf(told);
  const found = table.get(verb)?.({ ...told, verb });
  return found && (Array.isArray(found) ? found : [found as Doing]);
}
