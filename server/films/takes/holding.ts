import { place } from '../../../art/lib/svg';
import type { Thing, ThingName } from '../../../art/things/drawn';
import type { Held } from '../people/actor';
import { drawnOf, highOf } from './drawn';
import type { Grip } from './hands';
import type { Player } from './stage';

/** How things lie in a hand: where they are held, and how large they have to be to be seen. */

/** By parts of their height, from below; whatever else is held in its lower half. */
const HOLDS: readonly (readonly [part: number, names: string])[] = [
  [
    0.97,
    'suitcase handbag bucket basket lantern cage teapot toolbox paperlantern backpack necklace medal yoyo earring cane',
  ],
  [
    0.12,
    'sword katana dagger knife cutlass machete lightsword glowstick torch flashlight magicwand umbrella balloon balloons flag pirateflag sparkler microphone magnifier fryingpan butterflynet warclub baseballbat tennisracket hammer axe wrench spoon toothbrush paintbrush pen pencil quill candle wine cocktail baton lollipop icecream icelolly pinwheel rattle handfan hairbrush rose tulip daisy sunflower poppy lily bouquet mirror sign',
  ],
  [0.4, 'broom rake shovel spear staff trident scythe pickaxe oar fishingrod hockeystick'],
];
const parts = new Map(HOLDS.flatMap(([part, names]) => names.split(' ').map(name => [name, part] as const)));
/** Long ones that lean away from whoever has them. */
export const heldAt = (name: string) => parts.get(name) ?? 0.3;

/** How a hand has it that is seen from near by. */
const PINCHED = new Set(
  'ring key letter envelope photo photoprint ticket tarotcard cards leaf feather mapleleaf clover money pill pearl gem diamond shirtbutton tooth newspaper chart wanted passport necklace medal pocketwatch earring bracelet monocle spectacles sock glove scarf chain mask bullet star snowflake blueprint towel shirt coin pebble peel ribbon litmatch cigarette bone rope'.split(
    ' ',
  ),
);
export const gripOf = (name: string): Grip =>
  PINCHED.has(name) || /writing-/.test(name) ? 'pinch' : parts.has(name) ? 'fist' : 'palm';

/** What is smaller than this in a hand isn't seen, and what is larger hides whoever has it. */
const [LEAST, MOST] = [40, 280];
/** These are longer than what else is for a hand. */
const LENGTHS: readonly (readonly [long: number, names: string])[] = [
  [
    300,
    'spear staff trident scythe fishingrod oar rake broom shovel hockeystick flag pirateflag butterflynet umbrella',
  ],
  [
    210,
    'sword katana lightsword cutlass machete axe pickaxe baseballbat warclub cane rifle bowandarrow shield roundshield',
  ],
  [110, 'torch flashlight magicwand dagger knife glowstick baton'],
];
const lengths = new Map(LENGTHS.flatMap(([long, names]) => names.split(' ').map(name => [name, long] as const)));
/** So high is a thing in the hand of an actor. */
export const handHigh = (name: string, high = highOf(name)) =>
  Math.min(MOST, Math.max(LEAST, lengths.get(name) ?? 0, high * (high < SMALL ? 250 : 396)));
/** Most things for a hand have no size of their own, and are drawn as if they were as large as a head. */
const SMALL = 0.3;

/** It's in the hand there: `part` of it is below that. */
export function held(given: Thing | Player, { turn = 0, size = 1 } = {}): Held {
  const isPlayer = 'thing' in given;
  const told: Thing = isPlayer ? (given.thing ?? { name: 'manikin' as ThingName }) : (given as Thing);
  // Nobody carries about what stands on a desk, or a saucer.
  const isLamp = told.name === 'desklamp';
  const thing: Thing = isLamp ? { ...told, name: 'lantern' } : told;
  const { drawing, box } = drawnOf(thing.name === 'cup' ? { ...thing, less: ['saucer'] } : thing);
  const tall = size * handHigh(thing.name, isPlayer && !isLamp ? (given as Player).high : undefined);
  const high = tall / box.height;
  // What is long and thin is no larger for that.
  const scale = lengths.has(thing.name) ? high : Math.min(high, (tall * 2.2) / box.width);
  const y = box.y + box.height * (1 - heldAt(thing.name));
  return { drawing: place(place(drawing, { x: -(box.x + box.width / 2), y: -y }), { scale }), turn };
}
