/*
 * Draws fights between two sides as a running series of blows. sidesOf splits the people, and
 * fighting picks fists, blades or wands and sets one duel or up to three pairs. In fencing and
 * boxing a clock counts the blows: its whole part says whose turn it is and how they strike, its
 * fraction goes through blowOf and moves both bodies. Attacker and defender are worked out from
 * the same numbers, so blow and answer meet without any state between frames.
 */
import { place } from '../../../../art/lib/svg';
import { isAlive } from '../../doers';
import type { Bend } from '../../people/actor';
import { disc, fill, line, many, mix, type Point, shine, times } from '../kit';
import type { Player, Put, Scene, Shown, Staging } from '../stage';
import { weapon, weaponIn } from '../weapons';

/** Two who fight: blow after blow, and the other has to do something about it. */

/** Where something hits, with rays around it that are gone in a moment. */
export const clash = (x: number, y: number, part: number, size = 1, tone = '#FFF3B0') =>
  part <= 0
    ? ''
    : place(
        fill(`M0 -70L17 -22L66 -34L30 2L62 44L14 28L-4 74L-20 26L-68 36L-34 0L-60 -42L-14 -24Z`, tone, {
          opacity: Math.min(1, part * 2),
        }) + disc(0, 0, 20, '#FFFFFF', undefined, { opacity: Math.min(1, part * 2) }),
        { x, y, scale: size * (1.25 - 0.45 * part), turn: 40 * part },
      );

/** Everybody who fights on the one side, and on the other. */
export function sidesOf({ by, to }: Pick<Scene, 'by' | 'to'>): readonly [readonly Player[], readonly Player[]] {
  // Pillows are only what they fight with.
  const foes = to.filter(one => !by.includes(one) && (one.isPerson || one.high > 0.5 || isAlive(one.name)));
  // With nobody to fight in to, those in by fight each other. Three of them split into two and
  // one; a single one leaves the second side empty, which areFighting turns down.
  if (foes.length) return [by, foes];
  const half = Math.ceil(by.length / 2);
  return [by.slice(0, half), by.slice(half)];
}

/** A blow that has so much of its time behind it: it comes down fast, and goes back slowly. */
const blowOf = (turn: number) =>
  turn < 0.42
    ? -((turn / 0.42) ** 0.7)
    : turn < 0.52
      ? mix(-1, 1, (turn - 0.42) / 0.1)
      : 1 - ((turn - 0.52) / 0.48) ** 1.5;

/**
 * From a light stance at 0 to a deep step at 1. Defenders with blades stay at 0.2, and boxers go
 * no further than 0.7.
 */
const LUNGE = (out: number): readonly [Bend, Bend] => [
  [mix(22, 52, out), mix(2, 6, out)],
  [mix(-24, -36, out), mix(-30, -48, out)],
];

/**
 * Blows in a second for blades, so one takes 0.8 seconds.
 */
const OFTEN = 1.25;
/** Both hands know where the blades meet: high, low, and high from the other side. */
const MEETS: readonly Point[] = [
  [0, -0.86],
  [10, -0.42],
  [-12, -0.74],
];

/** With blades, sticks, pans or pillows. */
function fencing(scene: Scene, [one, other]: readonly [Player, Player], x = 0, size = 1, ahead = 0) {
  const { time, seconds } = scene;
  const clock = time * seconds * OFTEN + ahead + 0.25;
  // nth is the number of the blow and turn how far it has gone, from 0 to just below 1.
  const [nth, turn] = [Math.floor(clock), clock % 1];
  // Runs from 0 to -1 while the arm draws back until 0.42, shoots to 1 by 0.52, and eases back to
  // 0 at the end. It ends where the next blow begins, so the arm does not jump.
  const blow = blowOf(turn);
  const out = Math.max(0, blow);
  // The height changes in threes and the attacker in twos, so the same blow by the same person
  // comes back after six.
  const [mx, my] = MEETS[nth % 3]!;
  // The smaller one sets the height where the blades meet, so that both can reach it.
  const low = Math.min(one.high, other.high);
  const { name, colour } = weaponIn(scene, 'sword');
  const isSoft = name === 'pillow';
  // The one who strikes goes forward, the other gives way.
  const drift = 26 * Math.sin((time * seconds + ahead) * 1.7);
  const meet: Point = [mx, my * 520 * low];
  const side = (who: Player, flip: boolean): string => {
    const way = flip ? -1 : 1;
    // Even blows belong to the one on the left, odd ones to the flipped one on the right.
    const isAttacking = (nth % 2 === 0) !== flip;
    // The defender's hand sets off once blow is above -0.125, a little before the attacker's at 0,
    // and gets to 0.9 of the way. So the parry is there when the blow lands.
    const reach = isAttacking ? out : Math.max(0, blow * 0.8 + 0.1);
    const back = isAttacking ? Math.max(0, -blow) : 0;
    // The middle is 0 and way points to the foe. With high 1 somebody stands 196 from it, with 0.5
    // only 147, so small ones come closer. Attackers step 34 in, defenders 14 back, and drift
    // carries both along.
    const at = -way * (196 * (0.5 + 0.5 * who.high)) + drift + (isAttacking ? way * 34 * out : -way * 14 * out);
    const tall = who.tall;
    // Their hand is as far from where the blades meet as half a blade is long.
    const rest: Point = [at + way * 104 * who.high, -tall * 0.56];
    const up: Point = [at + way * 50 * who.high, -tall * 0.96];
    const hit: Point = [at + way * 118 * who.high, mix(-tall * 0.62, meet[1], 0.55)];
    const from: Point = [mix(rest[0], up[0], back), mix(rest[1], up[1], back)];
    // Two mixes in a row: back lifts the hand from rest to above the head, then reach brings it to
    // hit. For an attacker one of the two is always 0, because blow is either below or above 0.
    const hand: Point = [mix(from[0], hit[0], reach), mix(from[1], hit[1], reach)];
    // The angle from upright in degrees: 0 if the blades meet straight above the hand, 90 if they
    // meet level in front of it. Multiplying by way lets the flipped one use the same sum.
    const aim = (Math.atan2((meet[0] - hit[0]) * way, -(meet[1] - hit[1])) * 180) / Math.PI;
    const turned = mix(mix(26, -38, back), aim, reach);
    const isHurt = isSoft && !isAttacking && out > 0.5;
    const put: Put = {
      x: at,
      flip,
      // What is swung behind their head never hides their face.
      hands: [hand, [at - way * (isAttacking ? 104 : 84) * who.high, -tall * 0.5]],
      holds: [{ drawing: weapon(name, colour), turn: turned }, undefined],
      pose: {
        legs: LUNGE(isAttacking ? out : 0.2),
        lean: isAttacking ? mix(-5, 14, (blow + 1) / 2) : mix(2, -9, out),
        gaze: 0.9,
        face: isSoft ? (isHurt ? 'squeeze' : 'laugh') : isAttacking ? (out > 0.3 ? 'shout' : 'angry') : 'squeeze',
        wind: 0.15 + 0.2 * out,
        wave: clock,
      },
    };
    return who.draw(put);
  };
  // Jumps to 1 in the middle of the stroke and is gone at 0.74. clash stays fully opaque until
  // half of that and grows while it fades.
  const spark = turn > 0.5 && turn < 0.74 ? 1 - (turn - 0.5) / 0.24 : 0;
  const hit = isSoft
    ? many(14, nth + 3, ({ between }) => {
        // From the middle of the blow to its end this goes from 0 to 1. The square pulls the
        // feathers down more and more after they have flown apart.
        const fallen = Math.max(0, turn - 0.5) * 2;
        return turn < 0.5
          ? ''
          : place(fill('M-13 0Q0 -9 15 0Q0 9 -13 0Z', '#FFFFFF'), {
              x: meet[0] + between(-190, 190) * fallen,
              y: meet[1] - between(-40, 170) * fallen + 130 * fallen ** 2,
              turn: between(0, 360) + 200 * fallen,
            });
      })
    : clash(meet[0], meet[1], spark, 0.95);
  // Whoever strikes is drawn last and so lies over the other, with the spark or the feathers on
  // top.
  return place((nth % 2 ? side(one, false) + side(other, true) : side(other, true) + side(one, false)) + hit, {
    x,
    scale: size,
  });
}

/** With their fists. */
function boxing(scene: Scene, [one, other]: readonly [Player, Player], x = 0, size = 1, ahead = 0) {
  const { time, seconds } = scene;
  const clock = time * seconds * 1.5 + ahead + 0.2;
  const [nth, turn] = [Math.floor(clock), clock % 1];
  const out = Math.max(0, blowOf(turn));
  const low = Math.min(one.high, other.high);
  const gap = 150;
  const side = (who: Player, friend: Player, flip: boolean): string => {
    const way = flip ? -1 : 1;
    const isAttacking = (nth % 2 === 0) !== flip;
    // Changes after every two blows, so each of them strikes with one hand and the next time with
    // the other.
    const isNear = nth % 4 < 2;
    const at = -way * gap * (0.4 + 0.6 * who.high) + (isAttacking ? way * 40 * out : -way * 22 * out);
    const guard = (ahead: number, up: number): Point => [at + way * ahead * who.high, -who.tall * up];
    // Aims at 0.8 of the other's height, but no higher than 0.95 of one's own: somebody 300 tall
    // against 520 strikes at 285 instead of 416.
    const fist: Point = [way * (gap - 74) * friend.high, -Math.min(friend.tall * 0.8, who.tall * 0.95)];
    const hits = (from: Point): Point => [mix(from[0], fist[0], out), mix(from[1], fist[1], out)];
    const [far, near] = [guard(92, 0.72), guard(52, 0.66)];
    return who.draw({
      x: at,
      y: -8 * Math.abs(Math.sin(clock * Math.PI)),
      flip,
      hands: isAttacking ? (isNear ? [far, hits(near)] : [hits(far), near]) : [far, near],
      pose: {
        legs: LUNGE(isAttacking ? out * 0.7 : 0),
        lean: isAttacking ? 4 + 12 * out : -16 * out,
        nod: isAttacking ? 0 : -14 * out,
        gaze: isAttacking ? 0.9 : 0.9 - 0.9 * out,
        face: isAttacking ? 'angry' : out > 0.4 ? 'pain' : 'stern',
      },
    });
  };
  const hit = turn > 0.5 && turn < 0.78 ? 1 - (turn - 0.5) / 0.28 : 0;
  // The flash is on the side of whoever is hit, 90 from the middle.
  const at = (nth % 2 === 0 ? 1 : -1) * (gap - 60);
  const all =
    nth % 2 === 0 ? side(other, one, true) + side(one, other, false) : side(one, other, false) + side(other, one, true);
  return place(all + clash(at, -low * 425, hit, 0.75), { x, scale: size });
}

const HUES = ['#6AF08A', '#FF5A6E', '#7AB8FF', '#C88AFF'];
/** What comes out of two wands, and meets between them. */
function conjuring(scene: Scene, [one, other]: readonly [Player, Player]) {
  const { time, seconds, from } = scene;
  const clock = time * seconds;
  const lit = from(0.06, 0.2);
  const { name } = weaponIn(scene, 'magicwand');
  // The place where the beams meet sways up to 90 to either side, and both beams, the glow and the
  // sparks use it.
  const push = 90 * Math.sin(clock * 1.9) * lit;
  const y = -Math.min(one.tall, other.tall) * 0.72;
  const side = (who: Player, flip: boolean) => {
    const way = flip ? -1 : 1;
    const at = -way * 380;
    const hand: Point = [at + way * 118 * who.high, y + 12];
    // The tip lies a wand's length ahead of the hand and exactly at y, so the beams of a tall and
    // a small one still run level.
    return {
      tip: [hand[0] + way * 110 * who.high, y] as Point,
      drawing: who.draw({
        x: at,
        flip,
        hands: [[at - way * 70 * who.high, -who.tall * 0.9], hand],
        holds: [undefined, { drawing: weapon(name), turn: 84 }],
        pose: {
          legs: LUNGE(0.5),
          lean: -4 + 9 * lit - 0.03 * way * push,
          gaze: 0.9,
          face: lit > 0.5 ? 'shout' : 'angry',
          wind: 0.5 * lit,
          wave: clock * 1.5,
        },
      }),
    };
  };
  const [a, b] = [side(one, false), side(other, true)];
  // An odd length of the first one's text gives the first two hues, an even one the last two. So
  // red and green below are names for the two sides rather than for the colours.
  const hue = one.told.length % 2;
  const beam = ([x]: Point, tone: string, seed: number) => {
    // The first and the last of the nine points do not shake, so the beam stays fixed to the wand
    // and to the meeting place.
    const jag = (i: number) => (i === 0 || i === 8 ? 0 : 26 * Math.sin(i * 2.4 + clock * 31 + seed));
    const d = times(9, i => `${i ? 'L' : 'M'}${mix(x, push, i / 8).toFixed(1)} ${(y + jag(i)).toFixed(1)}`);
    return (
      line(d, tone, 26, { opacity: 0.45 * lit }) +
      line(d, tone, 13, { opacity: lit }) +
      line(d, '#FFFFFF', 5, { opacity: lit })
    );
  };
  const [red, green] = [HUES[hue ? 1 : 3]!, HUES[hue ? 0 : 2]!];
  // The sparks get a new number ten times a second and so flicker in steps, while the beams move
  // smoothly.
  return (
    a.drawing +
    b.drawing +
    shine(push, y, 380 * lit, '#FFF6D8', 0.8) +
    beam(a.tip, green, 0) +
    beam(b.tip, red, 3) +
    clash(push, y, lit * (0.6 + 0.3 * Math.sin(clock * 23)), 1.3, '#FFFFFF') +
    many(16, Math.floor(clock * 10), ({ between }) =>
      disc(
        push + between(-150, 150),
        y + between(-150, 150),
        between(4, 12),
        between(0, 1) > 0.5 ? red : green,
        undefined,
        { opacity: lit },
      ),
    )
  );
}

const areTwo = ([a, b]: readonly [readonly Player[], readonly Player[]]) => a.length === 1 && b.length === 1;
const FISTS = /^(?:|gloves?|boxingglove)$/;
/**
 * Words about punching or boxing win over the tool: with a sword in hand they still use their
 * fists.
 */
const isFistfight = (scene: Scene) =>
  FISTS.test(weaponIn(scene).name) ||
  /\b(?:fists?|box(?:es|ing)?|punch\w*|brawl\w*|wrestl\w*)\b/.test(scene.beat.told ?? '');

function fighting(scene: Scene): Shown {
  const sides = sidesOf(scene);
  const play = isFistfight(scene) ? boxing : fencing;
  const zoom = scene.from(0, 1);
  if (areTwo(sides)) {
    const two = [sides[0][0]!, sides[1][0]!] as const;
    const tall = Math.max(two[0].tall, two[1].tall);
    // Wands only duel between two. In a bigger fight they are swung like blades, unless the text
    // speaks of fists.
    if (/^(?:magicwand|staff)$/.test(weaponIn(scene).name))
      return { drawing: conjuring(scene, two), view: { x: 0, y: -290, zoom: mix(1.08, 1.18, zoom) }, isAlone: true };
    // The view is fitted to the taller one: 520 gives a zoom of 1.2 to 1.34, and 650 gives 0.8 of
    // that. Below 400 it gets no closer, so small fighters still look small.
    return {
      drawing: play(scene, two),
      view: { x: 0, y: -tall * 0.56, zoom: (mix(1.2, 1.34, zoom) * 520) / Math.max(400, tall) },
      isAlone: true,
    };
  }
  // Each has somebody to fight, and those behind are smaller.
  const pairs = Math.min(3, Math.max(sides[0].length, sides[1].length));
  const drawing = times(pairs, nth => {
    // Counts down, so that the pair in the middle, with i = 0, is drawn last and stands in front.
    const i = pairs - 1 - nth;
    // The remainder starts the shorter side over again: with one against three, the one is in all
    // three pairs.
    const two = [sides[0][i % sides[0].length]!, sides[1][i % sides[1].length]!] as const;
    const [x, y, size] = (
      [
        [0, 40, 1],
        [-390, -50, 0.8],
        [390, -50, 0.8],
      ] as const
    )[i]!;
    // Each pair is 0.37 of a blow ahead of the one before, so that they do not strike in step.
    return place(play(scene, two, 0, size, i * 0.37), { x, y });
  });
  return { drawing, view: { x: 0, y: -270, zoom: mix(1.02, 1.12, zoom) }, isAlone: true };
}
/**
 * sidesOf also lets in living things that are no persons, but here everybody has to be one, and
 * neither side may be empty. fighting relies on that when it takes the first of each side.
 */
const areFighting = (scene: Scene) => {
  const [a, b] = sidesOf(scene);
  return a.length > 0 && b.length > 0 && [...a, ...b].every(one => one.isPerson);
};

export const fights = {
  fight: [{ when: areFighting, play: fighting }] as Staging[],
} satisfies import('.').Deeds;
