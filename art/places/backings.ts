/*
 * Chooses the background colours of a portrait from a palette, keeping them apart from skin, hair,
 * clothes and held things. backingOf repeats the choice for the faces listed earlier in the same
 * group and passes their grounds on as taken, so the order of `faces` affects the result.
 */
import { cutOf } from '../clothes/cuts';
import { keepsakes } from '../covers/keepsakes';
import { paletteOf, repainted } from '../covers/palettes';
import type { Face } from '../heads/face';
import { type FaceName, faces } from '../heads/faces';
import { mix, rgb, unlike } from '../lib/colour';
import type { Backing } from './grounds';
import { homeOf } from './homes';

const SEEN = 0.24;

const isBright = (colour: string) => rgb(colour).reduce((sum, one) => sum + one) > 380;

const clear = (colour: string, others: readonly string[]) => Math.min(1, ...others.map(other => unlike(colour, other)));

/**
 * Palette order is preference: the first colour distinct enough from all others wins, and failing
 * that the most distinct one. An empty list makes reduce throw.
 */
const pick = (among: readonly string[], others: readonly string[]) =>
  among.find(one => clear(one, others) > SEEN) ??
  among.reduce((best, one) => (clear(one, others) > clear(best, others) ? one : best));

export function toned(
  palette: readonly string[],
  face?: Face,
  { taken = [], held = [] }: { taken?: readonly string[]; held?: readonly string[] } = {},
): Backing {
  const skin = face ? [face.skin] : [];
  const head = face ? [face.skin, face.hairColour] : [];
  const worn = face
    ? [...head, face.colour, ...(cutOf(face).arms === 'trim' && face.trim ? [face.trim] : []), ...held]
    : [];
  const free = pick(
    palette.filter(one => !taken.includes(one)),
    worn,
  );
  // Contrast goes before variety: if the free colour scores 0.216 or less, the whole palette is
  // searched again, taken colours included.
  const ground = clear(free, worn) > SEEN * 0.9 ? free : pick(palette, worn);
  const others = palette.filter(one => one !== ground);
  return {
    ground,
    tone: mix(ground, isBright(ground) ? '#6A3A4A' : '#FFFFFF', 0.1),
    mark: pick(others, [...worn, ground]),
    near: pick(others, [...skin, ground]),
  };
}

/** Background of a portrait; no two people of a story have the same. */
export function backingOf(name: FaceName): Backing {
  const isCreator = (one: string) => one.startsWith('creators/');
  const kin = (Object.keys(faces) as FaceName[]).filter(
    one => homeOf(one) === homeOf(name) && isCreator(one) === isCreator(name),
  );
  const taken: string[] = [];
  const toneOf = (one: FaceName) => toned(paletteOf(one), faces[one], { taken, held: heldBy(one) });
  // The slice stops before `name`, and each ground must be pushed before the next is chosen, since
  // `toneOf` reads the growing list.
  for (const one of kin.slice(0, kin.indexOf(name))) taken.push(toneOf(one).ground);
  return toneOf(name);
}

const heldBy = (name: FaceName) =>
  (keepsakes[name]?.grasps ?? []).flatMap(({ drawing }) => {
    const [, colour] = / fill="(#(?!0A0613)\w{6})"/.exec(drawing) ?? [];
    return colour ? [repainted(colour, name, faces[name].colour)] : [];
  });
