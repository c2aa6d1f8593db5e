/*
 * Short descriptions of scenes are turned into takes, staged and drawn at seven moments, to check
 * that the result moves and holds no broken values. A table row gives a deed and a comma-separated
 * cast. `castOf` looks up each member, and `takeOf` puts the setting, the ground and the beat
 * around them. `drawn` then builds a scene for each moment, picks its staging and plays it. The
 * numbers in `by`, `to` and `what` are positions in the cast string, so the order of the names
 * there matters.
 */
import { lookOf, whoIs } from '../../people/casting';
import type { Beat, Deed, Ground, Role } from '../../script';
import { type Scene, sceneOf } from '../stage';
import type { Cast, Take } from '../take';
import { thingFor } from '../things';
import { stagingFor } from '.';

/** "@a pirate" is somebody, and everything else a thing: "old/chest". */
function castOf(said: string, mount?: string): Cast {
  const isPerson = said.startsWith('@');
  const [quality, noun] = said.includes('/') ? said.split('/') : [undefined, said.replace('@', '')];
  // Only the last word becomes the role's noun, while `told` keeps them all: "pocket watch" has
  // the noun "watch". The name and height are those of a person, and a thing has both replaced
  // further down.
  const part: Role = { told: noun!, noun: noun!.split(' ').at(-1)!, name: 'person', wide: 0.4, high: 1 };
  const plain = { told: part.told, noun: part.noun };
  if (isPerson) {
    const described = whoIs(part, 3);
    return {
      ...plain,
      name: 'person',
      part,
      look: lookOf(described),
      high: described.high,
      mount: mount ? thingFor(mount)!.thing : undefined,
    };
  }
  // The lookup gets the whole noun, not just its last word. If it finds nothing, the destructuring
  // throws here, before a half-made member gets into a take.
  const { thing, high } = thingFor(noun!, quality ? [quality] : [])!;
  return { ...plain, part: { ...part, name: thing.name, high }, name: thing.name, thing, high };
}

/**
 * Copies the member and its role, so that the seat is set without changing what was passed in.
 */
const seated = (one: Cast, on?: number): Cast => ({ ...one, part: { ...one.part, on } });

/**
 * `deed` is left out because it is the first half of a table row, and `to` is declared anew as
 * plain positions. Other fields of a beat, such as `pose` or `what`, may be given as they are.
 */
interface Played extends Partial<Omit<Beat, 'deed' | 'to'>> {
  cast: string;
  to?: readonly number[];
  setting?: string;
  ground?: Ground;
  mount?: string;
  /** What the first of them is on, or in. */
  on?: number;
}

/**
 * Fields not picked out here fall into `beat`, which is spread last, so a row's `by: []` replaces
 * the usual [0]. An empty cast is caught before the split, because splitting an empty string gives
 * one empty name, not none. The words of the setting decide the light and the walls too: "living
 * room, night" is both indoors and at night.
 */
function takeOf(deed: Deed, { cast, setting = 'meadow', ground = 'flat', mount, on, ...beat }: Played): Take {
  return {
    setting,
    place: '',
    ground,
    isIndoors: /room|kitchen/.test(setting),
    isNight: /night/.test(setting),
    cast: cast ? cast.split(', ').map((one, i) => seated(castOf(one, mount), i ? undefined : on)) : [],
    beat: { deed, by: [0], from: 0, till: 1, told: '', ...beat },
    before: [],
    after: [],
  };
}

/**
 * Both ends are among them, where progress is at its limits. The steps between are uneven, so a
 * motion that repeats is less likely to be met in the same phase again.
 */
const TIMES = [0, 0.13, 0.3, 0.47, 0.6, 0.81, 1];
const drawn = (take: Take) =>
  TIMES.map(time => {
    const scene: Scene = sceneOf(take, time, 2.5, 800, 810);
    // The staging is looked up anew for each moment. If none fits the scene, the call throws and
    // the row fails.
    const shown = stagingFor(scene)!.play(scene);
    // A whole object is compared as text, so a view that moves over a still drawing counts as
    // movement too.
    return typeof shown === 'string' ? shown : JSON.stringify(shown);
  });

describe('what things, animals and vehicles do', () => {
  test.each<[Deed, Played]>([
    ['open', { cast: 'gate', by: [], to: [0], setting: 'meadow, night' }],
    ['open', { cast: 'bookcase, @a maid', by: [], to: [0], setting: 'living room' }],
    ['turn', { cast: 'clock', told: 'the clock runs backwards' }],
    ['turn', { cast: 'potion', told: 'turns from green to pink' }],
    ['tick', { cast: 'pocket watch' }],
    ['shake', { cast: 'swing' }],
    ['shake', { cast: 'door handle' }],
    ['fall', { cast: 'vase', setting: 'kitchen' }],
    ['fall', { cast: 'feather' }],
    ['burn', { cast: 'letter' }],
    ['burn', { cast: 'house' }],
    ['freeze', { cast: 'rose' }],
    ['grow', { cast: 'sunflower' }],
    ['snuff', { cast: '', by: [], told: 'the lights go off one after another' }],
    ['snuff', { cast: 'window', by: [], to: [0], told: 'the light in the window goes out' }],
    ['kindle', { cast: '@a detective, match', to: [1] }],
    ['within', { cast: 'galaxy, pocket watch', to: [1] }],
    ['within', { cast: 'paper crane, paper crane, paper crane, locker', by: [0, 1, 2], to: [3] }],
    ['reflect', { cast: '@a woman, mirror', to: [1], told: 'her reflection keeps brushing' }],
    ['wake', { cast: 'dragon', pose: 'eye' }],
    ['loom', { cast: 'beast, @a boy', to: [1] }],
    ['become', { cast: 'top hat, duck', to: [1] }],
    ['cast', { cast: '@a witch, cat', to: [1] }],
    ['struck', { cast: 'oak', by: [], to: [0] }],
    ['engulf', { cast: '@a skier', told: 'an avalanche' }],
    ['surge', { cast: '@a woman', told: 'a huge wave' }],
    ['go', { cast: 'duck, duckling, duckling', by: [0, 1, 2] }],
    ['go', { cast: 'polished/shoes' }],
    ['go', { cast: 'mouse, mouse, teapot', by: [0, 1], to: [2], ground: 'water' }],
    ['soar', { cast: 'raven, raven', by: [0, 1], told: 'ravens fly up' }],
    ['take', { cast: 'parrot, @a pirate, coin', to: [1], what: 2 }],
    ['dig', { cast: 'dachshund, necklace', what: 1 }],
    ['tip', { cast: 'cat, cup, @a man', what: 1, to: [2] }],
    ['hug', { cast: '@a girl, dragon', to: [1] }],
    ['fight', { cast: '@a knight, giant/spider', to: [1] }],
    ['look', { cast: 'cat, window', to: [1], setting: 'living room, rain' }],
    ['go', { cast: '@a girl', mount: 'dragon', told: 'riding over the clouds' }],
    ['leave', { cast: 'bus, @a man' }],
    ['leave', { cast: 'train, @a man' }],
    ['crash', { cast: 'spaceship' }],
    ['sink', { cast: 'ship', ground: 'water' }],
    ['handle', { cast: '@a baker, bread', to: [1], pose: 'touch', setting: 'kitchen' }],
    ['handle', { cast: '@a man, @a woman, wardrobe, cat', by: [0, 1], to: [2, 3], pose: 'making' }],
    ['handle', { cast: 'wolf, chest', to: [1], pose: 'change' }],
    ['handle', { cast: '@a sheriff, star, @a woman', to: [1, 2], pose: 'possession' }],
    ['handle', { cast: '@a girl, knife', what: 1, told: 'cuts off her braid with a knife' }],
    ['mount', { cast: '@a knight, horse', to: [1], told: 'tries to get on his horse' }],
    ['mount', { cast: '@a man, bed', to: [1], setting: 'bedroom' }],
    ['board', { cast: '@a woman, taxi', to: [1] }],
    ['alight', { cast: '@a woman, taxi', to: [1] }],
    ['tip', { cast: 'table', by: [], to: [0] }],
    ['stay', { cast: '@a fairy, tulip', on: 1, told: 'a fairy asleep in a tulip' }],
    ['stay', { cast: '@a thief, piano', on: 1, told: 'sits on a piano' }],
    ['stay', { cast: 'raven, @a wizard', on: 1, told: "on a wizard's shoulder" }],
    ['fight', { cast: 'ship, ship', by: [0, 1], ground: 'water' }],
    ['burst', { cast: 'volcano', told: 'a volcano erupts' }],
    ['haul', { cast: 'tornado, house', to: [1], told: 'a tornado lifts a house' }],
    ['wield', { cast: '@a woman, letter', what: 1, told: 'a woman burns a letter' }],
    ['pour', { cast: '@a witch, soup', what: 1, told: 'a witch stirs the soup', setting: 'kitchen' }],
    ['break', { cast: '@a thief, safe', to: [1], told: 'he cracks the safe' }],
    ['work', { cast: '@a man', told: 'he cuts the blue wire' }],
    ['open', { cast: 'coffin', by: [], to: [0], told: 'the coffin opens' }],
    ['wake', { cast: '@a robot', told: 'one of them opens its eyes' }],
    ['haul', { cast: '@a girl, teddy bear', to: [1], told: 'takes him out again' }],
    ['haul', { cast: '@a person, little/tree', to: [1], told: 'a huge hand sets down a little tree' }],
    ['don', { cast: 'moon, nightcap', what: 1, told: 'puts on a nightcap' }],
    ['place', { cast: '@a climber, flag', what: 1, told: 'plants a flag' }],
    ['stay', { cast: 'ufo, cow', by: [] }],
    ['stay', { cast: 'crocodile', told: 'a crocodile in a bathtub' }],
    ['go', { cast: 'turtle', told: 'a turtle with a garden on its back' }],
    ['look', { cast: '', by: [], told: 'something big swims under the ice' }],
    ['arrive', { cast: '@a person, sword', told: 'a hand comes out of the lake' }],
    ['haul', { cast: '@a nurse, curtain', to: [1], told: 'pulls the curtain aside', setting: 'living room' }],
    ['dangle', { cast: '@a man, helicopter', to: [1] }],
    ['kindle', { cast: '@a girl, lamp', to: [1], setting: 'living room, night' }],
  ])('%s %j is drawn at each moment, and moves', (deed, played) => {
    const pictures = drawn(takeOf(deed, played));
    // Such words get into a drawing when a missing or impossible number is put into a template
    // string, or when an object is joined to it as text.
    for (const picture of pictures) expect(picture).not.toMatch(/NaN|undefined|Infinity|\[object/);
    // At least four of the seven pictures must differ. One that moves for three moments and then
    // rests for the other four just passes, with three and one.
    expect(new Set(pictures).size).toBeGreaterThan(3);
  });
});
