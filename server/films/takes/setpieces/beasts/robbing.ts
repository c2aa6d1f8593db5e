/*
 * Plays a theft: an animal runs in, takes a thing from its owner, flees, and then sits large in
 * front and enjoys it while the owner rages behind. Three values, `takes`, `flees` and `sits`,
 * follow one another and decide where the thing is drawn: with its owner, in the jaws, or with the
 * sitting thief. Hats are worn in the end, food is eaten bite by bite, and anything else is held.
 * It gives `undefined` when the cast doesn't suit.
 */
import { lookOf } from '../../../people/casting';
import { isWinged } from '../../deeds/animals/bodies';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { type Player, playerOf, propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, extra, going, isUpright, puffs, shown } from '../kit';
import { facedOf, sat } from './sitter';

/**
 * Anything that ends in "hat" counts, but the other words have to be the whole name: "top hat" and
 * "cap" match, "ice cap" doesn't.
 */
const HAT = /hat$|^(?:cap|helmet|crown|fedora|beret|bonnet|wig)$/;
const FOOD =
  /sandwich|pizza|burger|cake|pie|sausage|hotdog|fish|biscuit|cookie|donut|icecream|bread|cheese|steak|apple|banana|fries|croissant|lunch/;

/** A policeman's, 100 high. */
const cap =
  fill('M-92 -34Q-104 -92 0 -100Q104 -92 92 -34Z', '#22356E') +
  rect(-78, -42, 156, 30, '#14204A') +
  fill('M-84 -14Q0 24 84 -14Q60 -26 0 -24Q-60 -26 -84 -14Z', '#0E1428') +
  place(fill('M0 -26L8 -8L26 -6L12 6L16 24L0 14L-16 24L-12 6L-26 -6L-8 -8Z', '#F2C84A'), { y: -56 });

/** It comes, it has it; and then it sits before us and enjoys it, while somebody behind can't believe that. */
export function robbing(scene: Scene): Shown | undefined {
  const { by, to, what, from, time } = scene;
  const thief = by[0]!;
  // Whoever has wings and would rather run does so.
  const isFlying = isWinged(thief) && !/^(?:goose|duck|chicken|hen|swan|penguin)$/.test(thief.noun);
  // Needs an animal with a face for `sat`, since the thief has no other drawing to fall back on
  // when it sits. A person, a bird that would rather fly, or nothing to steal also ends it here.
  if (thief.isPerson || isFlying || !facedOf(thief) || !what?.thing) return undefined;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  // A person is preferred, then whoever is there, and failing both somebody is made up.
  const victim: Player = to.find(one => one.isPerson) ?? to[0] ?? extra('a young man in a blue jacket');
  // An animal's hat is treated like any other thing, because only a person can be drawn again
  // without it.
  const isHat = HAT.test(what.name) && victim.isPerson;
  const tall = Math.min(150, Math.max(90, what.tall));
  const isPolice = isHat && /\b(?:police\w*|cop|officer|sheriff|guard)\b/.test(victim.noun + victim.told);
  const loot = isPolice ? cap : propOf(what.thing, tall);
  // The spans don't overlap: taken by 0.32, off from 0.34 to 0.5, seated by 0.56. `at` and
  // `treasure` rely on that order.
  const [takes, flees, sits] = [from(0.26, 0.32), from(0.34, 0.5), from(0.5, 0.56)];
  const shock = from(0.32, 0.4);
  const vx = isTall ? -140 : -220;
  const hand: Point = [vx + 118, -350 * victim.high];
  const crown = -victim.tall * 1.0;
  // Without a hat, once that is gone.
  const bare =
    isHat && takes > 0.5 && victim.look?.described
      ? playerOf({ ...victim, look: lookOf({ ...victim.look.described, wear: [] }) })
      : victim;
  const beat = Math.sin(clock * 13);
  // The hands tell the stages: holding the thing out, then up at the head in shock, then shaking
  // fists once the thief sits. With a hat they are left free at first, as it is on the head.
  const owner = bare.isPerson
    ? bare.draw({
        x: vx,
        y: -40,
        hands:
          shock > 0.3
            ? sits > 0.5
              ? [
                  [vx + 120, -560 + 40 * beat],
                  [vx - 120, -560 - 40 * beat],
                ]
              : [
                  [vx + 66, crown + 40],
                  [vx - 66, crown + 40],
                ]
            : isHat
              ? undefined
              : [hand, undefined],
        pose:
          shock > 0.1
            ? { ...answering('startle', clock, shock), face: sits > 0.5 ? 'furious' : 'shocked', gaze: 0.8, nod: 6 }
            : { face: 'glad', gaze: 0.6, nod: 3 * Math.sin(clock * 2) },
      })
    : (sat(bare, { x: vx, y: -20, high: 430, clock, face: shock > 0.3 ? 'shocked' : 'glad' }) ??
      bare.draw({ x: vx, y: -20 }));
  // It comes from 760 on the right and stops 230 beside the owner, with a leap of 190 while it
  // takes. The flight starts from that very point, (10, 10) on a wide picture, so there is no jump
  // between the two.
  const at: Point =
    flees > 0
      ? [mix(vx + 230, isTall ? 470 : 760, flees), mix(10, 80, flees)]
      : [mix(760, vx + 230, from(0.04, 0.26)), 10 - 190 * Math.sin(Math.PI * takes) * (takes < 1 ? 1 : 0)];
  const size = Math.min(300 / thief.tall, 380 / thief.wide);
  // Gone as soon as the sitting figure has begun to rise. It faces left until it flees, and `jaw`
  // is taken from its head, so the loot bobs along with it.
  const running =
    sits < 0.1 ? going(thief, { x: at[0], y: at[1], scale: size, flip: flees <= 0 }, clock * 640, true) : undefined;
  const jaw: Point = running ? [running.head[0] + (flees > 0 ? 24 : -24), running.head[1] + 50] : [0, 0];
  const sx = isTall ? 118 : 190;
  const high = isTall ? 540 : 500;
  const rise = 120 * (1 - sits);
  const eats = FOOD.test(`${what.name} ${what.noun}`);
  // One bite of 0.24 for each 0.09 of time after 0.62: 0.76 is left at 0.75, 0.52 at 0.85, 0.28 at
  // 0.9. After the fourth, 0.04 is under the limit of 0.05, and both the food and the chewing
  // stop.
  const left = eats ? 1 - 0.24 * Math.floor(Math.max(0, (time - 0.62) / 0.09)) : 1;
  const bites = eats && time > 0.6 && left > 0.05;
  // Paws, food and crumbs all hang on this point, so they go up to the mouth together with every
  // bite.
  const chest: Point = [sx + 16, 96 - high * 0.36 - (bites ? 20 * Math.abs(Math.sin(clock * 8)) : 0) + rise];
  const enjoying =
    sits > 0
      ? sat(thief, {
          x: sx,
          y: 96 + rise,
          high,
          clock,
          face: bites
            ? Math.floor(clock * 7) % 2
              ? 'squeeze'
              : 'laugh'
            : eats
              ? 'tongue'
              : time > 0.76
                ? 'smirk'
                : 'proud',
          eyes: [0, 0],
          nod: bites ? 5 * Math.sin(clock * 12) : 4 * Math.sin(clock * 2),
          paws: isHat
            ? undefined
            : [
                [chest[0] - 54, chest[1] + 6],
                [chest[0] + 54, chest[1] + 6],
              ],
        })
      : '';
  const worn = isHat
    ? place(loot, {
        x: sx + 4,
        y: 96 - high * (isWinged(thief) ? 0.78 : 0.85) + rise,
        scale: (high * 0.27) / tall,
        turn: 7 * Math.sin(clock * 2),
      })
    : '';
  // Before the grab a hat isn't drawn here, because its owner still has it on. After it the thing
  // is in the jaws, until `sits` leaves 0 and it passes to the head or the chest.
  const treasure =
    takes < 0.5
      ? isHat
        ? ''
        : place(loot, { x: hand[0], y: hand[1] + tall * 0.4 })
      : sits > 0
        ? isHat
          ? worn
          : left > 0.05
            ? place(loot, { x: chest[0], y: chest[1] + tall * 0.56, scale: 1.3 * left })
            : ''
        : place(loot, { x: jaw[0], y: jaw[1] + tall * 0.3, turn: 12 * Math.sin(clock * 18) });
  // Six crumbs fall 190 and spread as they go, each a sixth of a cycle after the last.
  const crumbs = bites
    ? times(6, i => {
        const own = (clock * 2.1 + i / 6) % 1;
        return disc(chest[0] + (i - 2.5) * 40 * (0.4 + own), chest[1] - 20 + 190 * own, 7, '#E0B06A');
      })
    : '';
  const anger =
    sits > 0.6 ? times(3, i => line(`M${vx + (i - 1) * 60} ${crown - 90}l${(i - 1) * 22} -54`, '#E8503A', 13)) : '';
  // The owner comes first and so stays behind the thief, and the loot comes after both bodies so
  // that it lies over paws and jaws.
  return shown(
    scene,
    owner +
      anger +
      (running ? running.drawing + puffs(clock, at[0], 20, flees > 0 ? 1 : 0.5, { far: flees > 0 ? 170 : -170 }) : '') +
      enjoying +
      treasure +
      crumbs,
    { left: isTall ? -310 : -470, right: isTall ? 320 : 480, top: -720, low: 110 },
  );
}
