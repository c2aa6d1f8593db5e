import { literally } from '@/helpers/text/literally';
import { isDrawn } from '../../../../art/things/drawn';
import { topOf } from '../../../../art/things/habits';
import { table } from '../../../../kit/table';
import { snores } from '../abed';
import { drawnOf } from '../drawn';
import { framed } from '../framing';
import { carried, present, SEAT } from '../idle';
import { only } from '../insert';
import { mix, place, sway } from '../kit';
import { postures } from '../postures';
import type { Player, Scene, Seen, Shown } from '../stage';
import { ownLevel } from '../things/own';
import type { Deeds } from '.';
import { isBeast, sitting } from './animals/bodies';
import { bundle } from './people/babies';

/**
 * Somebody is in something, or on it, whatever that is: a fairy in a tulip, a cat in a boot, a baby on a chest, a thief on a
 * beam. One of the two is drawn as large as that needs, and both fill the picture.
 */

const placeOf = ({ players }: Scene, one: Player | undefined) =>
  one?.part.on === undefined ? undefined : players[one.part.on];

/** "In a tulip" is told otherwise than "on a table". */
const isIn = ({ beat }: Scene, one: Player, { noun }: Player) =>
  new RegExp(`\\b(?:in|into|inside|within)(?: \\w+){0,4} ${literally(noun)}`, 'i').test(
    `${beat.told ?? ''} ${one.told}`,
  );

const isAsleep = ({ beat }: Scene, { part, told }: Player) =>
  part.isAsleep === true || beat.feel === 'asleep' || /\b(?:asleep|sleep\w*)\b/.test(`${beat.told} ${told}`);

/** How far up the rim is, where something is above it. */
const RIMS = table<Readonly<Record<string, number>>>({
  cup: 0.66,
  cauldron: 0.8,
  basket: 0.6,
  boot: 0.94,
  bathtub: 0.8,
});
/** So much of whoever is in it looks out. */
const OUT = 0.44;

/** Behind its edge, with their arms on it if they have any. */
function inside(scene: Scene, all: readonly Player[], vessel: Player): Shown {
  const { side, time, seconds } = scene;
  const room = all.reduce((sum, { wide }) => sum + wide, 0);
  const one = all.reduce((a, b) => (b.tall > a.tall ? b : a));
  const size = Math.max(Math.min(1, 900 / vessel.tall), (room * 1.2) / vessel.wide, (one.tall * 0.7) / vessel.tall);
  const [wide, tall] = [vessel.wide * size, vessel.tall * size];
  const rim = -tall * (RIMS[vessel.name] ?? 0.86);
  const breath = 5 * Math.sin(time * seconds * 1.8);
  const seen = all.map((each, i) => {
    const x = (i - (all.length - 1) / 2) * (wide / all.length) * 0.8;
    const y = rim + each.tall * (1 - OUT) + breath;
    const asleep = isAsleep(scene, each);
    const drawn = each.isPerson
      ? each.act({
          x,
          y,
          flip: i % 2 === 1,
          isAloft: true,
          hands: [
            [x - each.wide * 0.5, rim + 10],
            [x + each.wide * 0.5, rim + 10],
          ],
          pose: { face: asleep ? 'shut' : scene.mood, nod: asleep ? 16 : 3, gaze: asleep ? 0.5 : 0.3 * sway(time, 1) },
        })
      : each.act({ x, y, flip: i % 2 === 1, isAloft: true, as: isBeast(each) ? { gait: 'sit' } : undefined });
    const [hx, hy] = drawn.head;
    return drawn.drawing + (asleep && !i ? place(snores(time * seconds, 0, 0), { x: hx + 30, y: hy - 20 }) : '');
  });
  const drawn = vessel.draw({ scale: size });
  const front = only(drawn, -wide, rim + 14, 2 * wide, tall + 80);
  // Below the rim one sees nothing of them, however thin it is there.
  const out = only(seen.join(''), -wide - room, rim - 2 * one.tall, 2 * (wide + room), 2 * one.tall + tall * 0.16);
  const high = one.tall * OUT + Math.min(tall, one.tall * 1.1);
  const zoom = Math.min(800 / high, (1.5 * side) / Math.max(wide, room));
  return {
    drawing: drawn + out + front,
    view: { x: 0, y: rim - one.tall * (OUT + 0.1) + 450 / zoom, zoom: zoom * mix(0.95, 1, time), isExact: true },
    isNear: size > 1.6,
    isAlone: true,
  };
}

/** How high its top is. */
export function levelOf(one: Player, size: number) {
  if (one.isPerson || !one.thing) return one.tall * size;
  const own = ownLevel(one.name);
  if (own !== undefined) return one.tall * size * own;
  const top = isDrawn(one.name) ? topOf(one.name) : undefined;
  const { box } = drawnOf(one.thing);
  return one.tall * size * (top === undefined ? 0.97 : (box.y + box.height - top) / box.height);
}

/** On its top: people sit there with their legs before it, and animals as they sit anywhere. */
function upon(scene: Scene, [one, ...more]: readonly [Player, ...Player[]], seat: Player): Shown {
  const asleep = isAsleep(scene, one);
  const size = Math.max(Math.min(1, 1100 / seat.tall), (one.wide * 0.9 * (1 + more.length)) / seat.wide);
  const level = levelOf(seat, size);
  const stands = /\bstand\w*\b/.test(scene.beat.told ?? '');
  const seen = [one, ...more].map((each, i, { length }) => {
    const x = (i - (length - 1) / 2) * Math.min(300, (seat.wide * size) / length);
    return each.isPerson
      ? each.draw({
          x,
          y: -level + (stands ? 6 : 150 * each.high),
          isAloft: true,
          holds: carried(scene, each),
          pose: { ...(stands ? {} : postures.sit()), face: asleep ? 'shut' : scene.mood, nod: asleep ? 18 : 3 },
        })
      : each.draw({
          x,
          y: -level + 4,
          isAloft: true,
          as: isBeast(each) ? { gait: asleep ? 'sleep' : sitting(each) } : undefined,
        });
  });
  const reach = Math.max(Math.min(seat.wide * size, 1400), one.wide) * 0.56;
  return {
    drawing: seat.draw({ scale: size }) + seen.join(''),
    view: framed(scene, {
      left: -reach,
      right: reach,
      high: level + one.tall * (one.isPerson && !stands ? 0.75 : 1.1),
      fill: 0.88,
    }),
    isAlone: true,
  };
}

const isBaby = (one: Player) => one.isPerson && /^(?:baby|infant|newborn)$/.test(one.noun);

/** On somebody: in their arms, on their shoulder, their head or their back. */
function onSomebody(scene: Scene, one: Player, who: Player): Shown {
  const { time, seconds } = scene;
  const told = `${scene.beat.told ?? ''} ${one.told}`;
  if (!who.isPerson) return upon(scene, [one], who);
  const asleep = isAsleep(scene, who);
  const pose = { face: asleep ? ('shut' as const) : (scene.mood ?? ('calm' as const)), nod: asleep ? 12 : 5 };
  const k = who.high;
  const isHigh = /\b(?:head|shoulders?)\b/.test(told);
  const size = Math.min(1, ((isHigh ? 120 : 210) * k) / Math.max(one.tall, one.wide * 0.8));
  const still: Seen = present(scene, who, { pose });
  const [x, y] = still.head;
  const at: readonly [number, number] = /\bhead\b/.test(told)
    ? [x, y - 56 * k]
    : isHigh
      ? [x - 66 * k, y + 62 * k]
      : [x + 26 * k, y + 235 * k];
  const seen = isHigh
    ? still
    : present(scene, who, {
        pose,
        hands: [
          [at[0] + 50 * k, at[1] - 30],
          [at[0] - 40 * k, at[1] - 8],
        ],
      });
  const little = isBaby(one)
    ? place(bundle(one, time * seconds, false), { x: at[0], y: at[1] - 40 * k, turn: -14, scale: k })
    : one.draw({
        x: at[0],
        y: at[1],
        scale: size,
        isAloft: true,
        as: isBeast(one) ? { gait: isAsleep(scene, one) ? 'sleep' : sitting(one) } : undefined,
        pose: { face: isAsleep(scene, one) ? 'shut' : 'glad' },
      });
  return {
    drawing: seen.drawing + little,
    view: { x, y: y + (isHigh ? 50 : 90) * k, zoom: (mix(1.9, 2.2, time) * (isHigh ? 0.85 : 1)) / k },
    isAlone: true,
  };
}

/** Whoever of those who are there is on something, or on somebody who does this. */
const lodgersOf = (scene: Scene) =>
  scene.players.filter(one => {
    const seat = placeOf(scene, one);
    return (
      seat !== undefined && !seat.part.isHidden && isLodger(one) && (scene.by.includes(one) || scene.by.includes(seat))
    );
  });
const isLodger = (one: Player) => (one.isPerson || isBeast(one) || one.name === 'baby') && !one.mount;

function lodging(scene: Scene): Shown {
  const all = lodgersOf(scene);
  // A baby on somebody who is on a sofa: those two are what it is about.
  const one = all.find(each => isAlive(placeOf(scene, each)!)) ?? all[0]!;
  const seat = placeOf(scene, one)!;
  if (isAlive(seat)) return onSomebody(scene, one, seat);
  const together = all.filter(each => placeOf(scene, each) === seat).slice(0, 3) as [Player, ...Player[]];
  return isIn(scene, one, seat) ? inside(scene, together, seat) : upon(scene, together, seat);
}
const isAlive = (one: Player) => one.isPerson || isBeast(one);

/** Furniture has ways of its own, as long as nobody stands on it. */
const USUAL =
  /^(?:bed|cradle|car|taxi|bus|train|boat|rowboat|canoe|ship|carriage|opencoffin|coffin|door|window|gate|gateway|mirror|shirt|coat|dress|tallgrass|grass|leaves|snow|water|puddle|sand|flowers|field)$/;
const isUsual = ({ beat }: Scene, { name }: Player) =>
  USUAL.test(name) || (SEAT.test(name) && !/\bstand\w*\b/.test(beat.told ?? ''));
const isLodged = (scene: Scene) => {
  const all = lodgersOf(scene);
  const seats = all.map(one => placeOf(scene, one)!);
  const isThere = (one: Player) => all.includes(one) || seats.includes(one);
  const isOdd = (seat: Player, i: number) =>
    isAlive(seat) || !isUsual(scene, seat) || (seat.name === 'barrel' && isIn(scene, all[i]!, seat));
  return seats.some(isOdd) && scene.by.every(isThere);
};

/** A barrel with somebody in it, on its way: the land passes. */
const isCarried = (scene: Scene) => {
  const [one] = scene.by;
  const seat = placeOf(scene, one);
  return one !== undefined && seat !== undefined && isLodged(scene) && isIn(scene, one, seat);
};
const carriedOff = (scene: Scene): Shown => ({ ...lodging(scene), passed: scene.time * scene.seconds * 260 });

export const lodged: Deeds = {
  go: [{ when: isCarried, play: carriedOff }],
  stay: [{ when: isLodged, play: lodging }],
  wake: [{ when: isLodged, play: lodging }],
  feel: [{ when: scene => scene.beat.feel === 'asleep' && isLodged(scene), play: lodging }],
};
