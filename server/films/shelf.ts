import { prints } from '../../art/covers/prints';
import type { Movable } from '../../art/lib/named';
import { places } from '../../art/places';
import { knowing } from '../../kit/knowing';
import { partsAt } from '../../models/artist/parts';
import { toldIn } from '../../models/language/grammar';
import type { Named } from '../../models/language/grammar/told';
import { inEnglish } from './abroad';
import { withoutSlips } from './director/slips';
import { drawnPlan } from './drawn';
import { deedsIn } from './plan';
import { isDoneBy, isDrawnBy } from './portraits/happening';
import { titleIn } from './titles';

/** Covers and places of the stories in which all that a wish tells of is to be seen, and can do what is told of it. */

interface Picture {
  path: string;
  story: string;
  parts: readonly Movable[];
}

const shown = [
  ...Object.keys(prints).map(name => ({ path: `covers/${name}.webp`, story: name })),
  ...Object.entries(places).flatMap(([name, { views }]) =>
    Object.keys(views).map(view => ({ path: `scenes/${name}${view && `-${view}`}.webp`, story: name })),
  ),
];
const partsOf = knowing(400, partsAt);

/** Words that a picture needn't show, or any shows. */
const AROUND =
  /^(?:camera|time|way|thing|something|everything|somebody|someone|side|air|light|end|moment|second|left|right|one|each other|other|trailer|story|video|film|movie|scene|cover|background|note|music)$/;

const called = ({ parts }: Picture, { noun, name }: Named) =>
  parts.flatMap(({ names }, i) =>
    names.includes(noun) && name.split(' ').every(word => word === noun || names.includes(word)) ? [i] : [],
  );

const FEW = 2;
const storiesWith = (all: readonly Picture[], things: readonly Named[]) =>
  new Set(all.filter(picture => things.every(one => called(picture, one).length)).map(({ story }) => story)).size;

/** Asked when a film is ordered, and again when it is made. */
export const shelved = knowing(200, (wish): string | undefined => {
  const { told } = titleIn(inEnglish(withoutSlips(wish)));
  const named = toldIn(told).named.filter(
    one => /^(?:person|animal|thing|place|part)$/.test(one.kind) && !AROUND.test(one.noun),
  );
  if (!named.length) return undefined;
  const all = shown.map((one): Picture => ({ ...one, parts: partsOf(one.path) }));
  const near = all.flatMap(picture => {
    const found = named.map(one => called(picture, one));
    const count = found.filter(one => one.length).length;
    const isHero = (i: number) => found[i]!.some(each => picture.parts[each]!.names.includes('hero'));
    // Whoever is meant is called by a name that hardly any other picture has, or comes with something else of it.
    const things = named.flatMap((one, i) => (one.kind === 'person' || !found[i]!.length ? [] : [one]));
    const isMeant =
      named.some((one, i) => one.kind !== 'person' && isHero(i) && storiesWith(all, [one]) <= FEW) ||
      (named.some((_, i) => isHero(i)) && things.length > 1 && storiesWith(all, things) === 1);
    const isThere =
      isMeant &&
      named.every(
        // "With blue eyes": that has to be seen.
        (one, i) =>
          found[i]!.length > 0 ||
          (one.kind === 'part' && !one.qualities.length) ||
          (one.kind === 'place' && things.length > 1),
      );
    return isThere ? [{ picture, count }] : [];
  });
  if (!near.length) return undefined;
  const deeds = deedsIn(drawnPlan({ prompt: wish, seconds: 5, seed: 0 })).map(one => one.told);
  const able = near.filter(
    ({ picture: { parts } }) =>
      isDrawnBy(parts, told) && deeds.filter(one => isDoneBy(parts, told, [one])).length * 2 >= deeds.length,
  );
  const [best] = able.toSorted((a, b) => b.count - a.count);
  return best?.picture.path;
});
