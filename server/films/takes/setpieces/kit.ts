import { knowing } from '../../../../kit/knowing';
import { hashOf } from '../../../../models/artist/reading';
import { stride, swung } from '../../people/actor';
import { lookOf, whoIs } from '../../people/casting';
import type { Posture } from '../../people/figure';
import type { MienName } from '../../people/miens';
import { isBeast, isWinged, onWing, stepOf } from '../deeds/animals/bodies';
import { disc, fill, line, many, mix, place, rect, times } from '../kit';
import { postures } from '../postures';
import { type Player, type Put, playerOf, type Scene, type Seen, type Shown, type View } from '../stage';
import { viewOf } from '../whole/camera';

/**
 * Pictures that are composed as a whole, each for one kind of event: the place with its one telling thing, whoever does it large,
 * then the turn, and everybody there answers to it. 0, 0 is the middle of the ground, and a grown person is 520 tall.
 */
export type Setpiece = (scene: Scene) => Shown;

export interface Box {
  left: number;
  right: number;
  top: number;
  low: number;
}

/** All of that is seen, in any shape of picture, and the camera comes a little nearer. */
export function shown(scene: Scene, drawing: string, box: Box, more: Partial<Shown> = {}): Shown {
  return { drawing: standing(scene, box) + drawing, view: seenAll(scene, box), isAlone: true, ...more };
}
/** "By the fountain", "at the altar": behind them all, and at one side. */
const standing = ({ others }: Scene, { left, right }: Box) =>
  others
    .filter(
      one => !one.isPerson && !isBeast(one) && one.tall > 240 && one.part.heldBy === undefined && !one.part.isHidden,
    )
    .slice(0, 2)
    .map((one, i) => {
      const scale = Math.min(1, 700 / one.tall, 520 / one.wide);
      const half = (one.wide * scale) / 2;
      return one.draw({ x: i ? left + half * 0.8 : right - half * 0.8, y: -84, scale });
    })
    .join('');
export function seenAll(scene: Scene, box: Box): View {
  const view = viewOf(scene, [box]);
  // What is before them on the ground isn't cut off.
  const half = (scene.top * (isUpright(scene) ? 1.235 : 1.111)) / view.zoom / 2;
  return { ...view, y: Math.max(view.y, box.low - half), zoom: view.zoom * (1 + 0.04 * scene.time) };
}

/** In a picture for phones there is less room at both sides. */
export const isUpright = ({ top }: Scene) => top > 1000;
export const clockOf = ({ time, seconds }: Scene) => time * seconds;

/** Somebody whom nobody has named: those who look on, who sell or who serve. */
export const extra = knowing(80, (told: string): Player => {
  const noun = told.split(' ').at(-1)!;
  const part = { told, noun, name: 'person', wide: 0.5, high: 1 };
  const who = whoIs(part, hashOf(told) % 997, told);
  return playerOf({ told, noun, name: 'person', look: lookOf(who), high: who.high, part });
});
/** Whoever learns to ride is a child, whatever else is told of them. */
export function younger(one: Player): Player {
  const { look, high } = one;
  if (!look?.described || high < 0.8) return one;
  return playerOf({ ...one, high: 0.66, look: { ...look, described: { ...look.described, build: 'child' } } });
}
const PEOPLE = [
  'a woman',
  'an old man',
  'a young man',
  'a little girl',
  'a young woman',
  'a man',
  'a boy',
  'an old woman',
];
export const passerby = (nth: number) => extra(PEOPLE[nth % PEOPLE.length]!);

/** On their way, having gone so far: legs, arms, paws and wings go with it. */
export function going(one: Player, put: Put, gone: number, isFast = false, pose: Posture = {}): Seen {
  if (one.isPerson) {
    const step = gone / (isFast ? 330 : 230) / Math.max(0.5, one.high * (put.scale ?? 1));
    const wide = isFast ? 46 : 27;
    const up = isFast ? 22 * Math.abs(Math.sin(step * 2 * Math.PI)) : 0;
    return one.act({
      ...put,
      y: (put.y ?? 0) - up * one.high,
      pose: {
        legs: stride(step, wide),
        arms: swung(step, wide),
        lean: isFast ? 13 : 3,
        wind: isFast ? 0.5 : 0.1,
        wave: step,
        ...pose,
      },
    });
  }
  if (isWinged(one) && (put.y ?? 0) < -40) return one.act(onWing(one, gone / 400, put));
  return one.act(isBeast(one) ? stepOf(one, gone, isFast, put) : put);
}

/** One of those that rise from people who love each other: the higher, the paler. */
export const loveHeart = (own: number, put: Parameters<typeof place>[1], part = 1) =>
  place(fill('M0 14C-34 -10 -18 -36 0 -18C18 -36 34 -10 0 14Z', '#FF5A78', { opacity: (1 - own) * part }), put);

/** So large that one sees a snail as well as a horse, beside people. */
export const seenAs = (one: Player, least: number, most = 620) =>
  Math.min(most / Math.max(one.tall, one.wide), Math.max(1, least / Math.max(one.tall, one.wide * 0.7)));

export type Answer = 'cheer' | 'laugh' | 'startle' | 'look' | 'clap' | 'kneel';
const FACES: Record<Answer, MienName> = {
  cheer: 'cheer',
  laugh: 'laugh',
  startle: 'shocked',
  look: 'calm',
  clap: 'laugh',
  kneel: 'calm',
};
/** What somebody does who sees it, as far as they have got. */
export function answering(how: Answer, clock: number, part: number, nth = 0): Posture {
  const face = part > 0.3 ? FACES[how] : 'calm';
  if (how === 'cheer') return { ...postures.up(clock + nth * 0.3, part), face };
  if (how === 'kneel') return { ...postures.kneel(clock, part), face };
  if (how === 'clap' && part > 0.3) return { ...postures.clap(clock + nth * 0.23), face };
  if (how === 'laugh')
    return {
      arms: [
        [mix(12, 40, part), mix(5, -88, part)],
        [mix(-12, -30, part), mix(-3, 70, part)],
      ],
      lean: part * (7 + 4 * Math.sin(clock * 11 + nth)),
      face,
    };
  if (how === 'startle')
    return {
      arms: [
        [mix(12, 54, part), mix(5, 150, part)],
        [mix(-12, -54, part), mix(-3, -150, part)],
      ],
      lean: -9 * part,
      face,
    };
  return { face, gaze: 0.6 };
}

/** A row of people behind it all who turn to where it happens, and answer. */
export function onlookers(
  scene: Scene,
  {
    xs,
    y = -70,
    scale = 0.78,
    to = 0,
    how = 'look',
    part = 1,
    nod = 0,
    who,
  }: {
    xs: readonly number[];
    y?: number;
    scale?: number;
    to?: number;
    how?: Answer;
    part?: number;
    /** Their heads go up, or down, to where it is. */
    nod?: number;
    who?: (nth: number) => Player;
  },
) {
  const clock = clockOf(scene);
  // Those of whom the wish tells come first.
  const named = scene.others.filter(one => one.isPerson);
  return xs
    .map((x, i) => {
      const one = named[i] ?? (who ?? passerby)(i);
      const late = Math.min(1, Math.max(0, part * 1.5 - (i % 3) * 0.2));
      const jump = how === 'cheer' ? 26 * late * Math.abs(Math.sin(clock * 5 + i * 1.3)) : 0;
      return one.draw({
        x,
        y: y - jump - (i % 2) * 14,
        scale,
        flip: x > to,
        pose: { gaze: 0.8, nod: nod + 2 * Math.sin(clock * 1.7 + i), ...answering(how, clock, late, i) },
      });
    })
    .join('');
}

/** Paper that falls where somebody has won or married. */
export const confetti = (clock: number, part: number, { wide = 700, high = 900, count = 46 } = {}) =>
  part <= 0
    ? ''
    : many(count, 12, ({ between }, i) => {
        const [x, late] = [between(-wide, wide), between(0, 1)];
        const own = (clock * 0.32 + late) % 1;
        const tone = ['#FFD34A', '#F0506A', '#4AB8F0', '#6ED08A', '#FFFFFF'][i % 5]!;
        return place(rect(-8, -5, 16, 10, tone, 2, { opacity: Math.min(1, part * 3) }), {
          x: x + 40 * Math.sin(own * 9 + i),
          y: -high + own * (high + 60),
          turn: 360 * own * (i % 2 ? 1 : -1) + i * 40,
        });
      });

/** What somebody sees who has fallen. */
export const stars = (clock: number, x: number, y: number, part = 1) =>
  part <= 0
    ? ''
    : times(4, i => {
        const a = clock * 3 + (i * Math.PI) / 2;
        return place(fill('M0 -15L4 -4L15 -4L6 3L9 14L0 7L-9 14L-6 3L-15 -4L-4 -4Z', '#FFD34A'), {
          x: x + 62 * Math.cos(a),
          y: y + 18 * Math.sin(a),
          scale: part * (1.2 + 0.2 * Math.sin(a)),
        });
      });

/** Dust, steam and what a wheel leaves behind. */
export const puffs = (
  clock: number,
  x: number,
  y: number,
  part: number,
  { colour = '#E8E0D4', far = 150, size = 34, count = 6 } = {},
) =>
  part <= 0.01
    ? ''
    : times(count, i => {
        const own = (clock * 1.2 + i / count) % 1;
        return disc(x - far * own, y - 40 * own - 8 * (i % 3), size * (0.4 + own), colour, undefined, {
          opacity: 0.6 * part * (1 - own),
        });
      });

/** Lines behind whatever is fast. */
export const rush = (clock: number, x: number, y: number, part: number, high = 300) =>
  part <= 0
    ? ''
    : times(5, i => {
        const own = (clock * 1.9 + i * 0.37) % 1;
        return line(`M${x - 80 - 170 * own} ${y - (high * (i + 0.5)) / 5}h${-70 - 50 * (i % 2)}`, '#FFFFFF', 6, {
          opacity: 0.5 * part * (1 - own),
        });
      });
