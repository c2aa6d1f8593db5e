import type { Thing, ThingName } from '../../../../art/things/drawn';
import { materialOf } from '../../../../art/things/materials';
import { table } from '../../../../kit/table';
import { colours, sizes } from '../../../../models/artist/words';

/** What is said of a thing, as its drawing shows it: its colour, what it is made of, how large it is, and what has become of it. */
export function qualified(name: ThingName, qualities: readonly string[]): { thing: Thing; high: number } & Bounds {
  const thing: Thing = { name, colour: COATS[name] };
  let high = 1;
  let bounds: Bounds = {};
  for (const said of qualities.flatMap(one => one.toLowerCase().split(/[\s-]+/))) {
    const state = STATES[said];
    if (state) Object.assign(thing, state);
    if (EMPTY.test(said)) thing.less = CONTENTS;
    if (OPEN.test(said)) thing.name = (OPENED[name] ?? name) as ThingName;
    const material = materialOf(said);
    const colour = colours.get(said);
    if (material && material !== 'lava') thing.material = material;
    else if (colour) thing.colour = colour;
    high *= Number(sizes.get(said) ?? SIZES[said] ?? 1);
    bounds = BOUNDS[said] ?? bounds;
  }
  // "A red glowing stone" glows red.
  if (thing.isLit) thing.glow = thing.colour ?? (thing.material === 'gold' ? '#FFD25A' : '#FFE39A');
  return { thing, high: Math.min(4, Math.max(0.3, high)), ...bounds };
}

/** Most of them aren't grey. */
export const COATS = table<Partial<Record<string, string>>>({ tomcat: '#D88A48', hound: '#B8804E' });

const STATES = table<Partial<Record<string, Partial<Thing>>>>({
  fat: { isFat: true },
  chubby: { isFat: true },
  plump: { isFat: true },
  chonky: { isFat: true },
  overweight: { isFat: true },
  burning: { isBurning: true },
  flaming: { isBurning: true },
  bloody: { isBloody: true },
  bloodstained: { isBloody: true },
  rusty: { isRusty: true },
  rusted: { isRusty: true },
  mossy: { isMossy: true },
  overgrown: { isMossy: true },
  old: { isAged: true },
  ancient: { isAged: true },
  faded: { isAged: true },
  dusty: { isAged: true },
  worn: { isAged: true },
  antique: { isAged: true },
  broken: { isCracked: true },
  cracked: { isCracked: true },
  shattered: { isCracked: true },
  smashed: { isCracked: true },
  glowing: { isLit: true },
  shining: { isLit: true },
  shimmering: { isLit: true },
  luminous: { isLit: true },
  magic: { isLit: true },
  magical: { isLit: true },
  enchanted: { isLit: true },
  lit: { isLit: true },
  mechanical: { isMechanical: true },
  clockwork: { isMechanical: true },
  striped: { pattern: 'striped' },
  spotted: { pattern: 'spotted' },
});

interface Bounds {
  /** In grown people, whatever others of its kind are. */
  least?: number;
  most?: number;
}
/** A giant spider is larger than a man, and a tiny dinosaur fits into a hand. */
const BOUNDS = table<Partial<Record<string, Bounds>>>({
  giant: { least: 1.35 },
  gigantic: { least: 1.6 },
  colossal: { least: 2.4 },
  enormous: { least: 1.5 },
  monstrous: { least: 1.4 },
  huge: { least: 1.1 },
  tiny: { most: 0.2 },
  miniature: { most: 0.22 },
  toy: { most: 0.22 },
  baby: { most: 0.62 },
  newborn: { most: 0.8 },
});

const SIZES = table<Partial<Record<string, number>>>({ big: 1.3, large: 1.3, great: 1.4, oversized: 1.7, wee: 0.6 });

const EMPTY = /^empty$/;
/** Whatever is in cups, bowls and cages. */
const CONTENTS = ['drink', 'steam', 'chopsticks', 'cheese', 'salami', 'fish', 'flame'];

const OPEN = /^open(?:ed)?$/;
const OPENED = table<Partial<Record<string, string>>>({
  tome: 'logbook',
  closedbook: 'logbook',
  coffin: 'opencoffin',
  safe: 'emptysafe',
  chest: 'treasure',
});
