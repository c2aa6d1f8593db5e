/*
 * Draws two small mishaps: somebody searching a desk for a thing they are wearing, and somebody in
 * the rain with an umbrella that won't open. Both run on ramps over the scene's time, with sines
 * of the clock for the restless movements. In both, the figure is posed first through act, because
 * the points it hands back place what comes next: the thing on the head and the question marks, or
 * the umbrella and the drips. The order of joining then decides what covers what.
 */
import { dressed } from '../../dressing';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { playerOf, propOf, type Scene, type Shown } from '../../stage';
import { weapon } from '../../weapons';
import { clockOf, isUpright } from '../kit';
import { near } from './wizards';

/** What is on one's own head, and what doesn't open. */

/** Wherever they look, it is where nobody looks. */
export function overlooked(scene: Scene): Shown {
  const { by, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const thing = what?.thing ?? { name: 'spectacles' as const };
  // The thing is put on separately further down, from the head point, so that it can glint and
  // tilt there.
  const one = playerOf(dressed(by[0]!, thing.name, false));
  const size = (1.14 * 520) / one.tall;
  const top = -236;
  // The top book goes up and is back by 0.58, before the asking starts at 0.66.
  const [lifts, asks] = [from(0.26, 0.36) * (1 - from(0.5, 0.58)), from(0.66, 0.74)];
  const looks = Math.sin(clock * 2.1);
  const pile: Point = [isUp ? 170 : 250, top];
  // The y is the underside of the book, so a pile grows by 36 a book. The pages begin 8 in from
  // the left and reach the right edge, which leaves the spine on the left.
  const book = (x: number, y: number, tone: string, w = 150, turn = 0) =>
    place(rect(-w / 2, -36, w, 36, tone, 6) + rect(-w / 2 + 8, -27, w - 8, 18, '#F6EEDC', 4), { x, y, turn });
  const isEar = /\bear\b/i.test(told);
  // Asking comes before lifting, and lifting before feeling about. While feeling about, hands and
  // gaze share looks, so the eyes go where the hands go.
  const seen = one.act({
    y: 14,
    scale: size,
    hands:
      asks > 0.3
        ? [
            [96, -330],
            [-118, -330],
          ]
        : lifts > 0.05
          ? [
              [pile[0] - 50, pile[1] - 60 - 90 * lifts],
              [-90, top - 16],
            ]
          : [
              [110 + 46 * looks, top - 18],
              [-100 + 46 * looks, top - 18],
            ],
    pose: {
      gaze: asks > 0.3 ? 0.1 : lifts > 0.3 ? 0.8 : 0.7 * looks,
      nod: asks > 0.3 ? -4 : 15,
      face: asks > 0.3 ? 'puzzled' : 'squeeze',
      lean: asks > 0.3 ? 0 : 7,
      gestures: asks > 0.3 ? ['open', 'open'] : ['flat', 'flat'],
    },
  });
  const [hx, hy] = seen.head;
  const isHat = one.look?.described?.wear?.some(each => /hat/i.test(each)) ?? false;
  // A hat lifts the spot by 14, from 52 to 66 above the head point, so the thing rests higher on
  // it.
  const on: Point = isEar ? [hx - 42, hy - 4] : [hx + 2, hy - (isHat ? 66 : 52)];
  const worn = place(propOf(thing, isEar ? 110 : thing.name === 'spectacles' ? 40 : 84), {
    x: on[0],
    y: on[1] + 20,
    turn: isEar ? 70 : -5 + seen.head[0] * 0.04,
  });
  // The fourth power makes a short flash of a slow sine: at half strength only 0.06 is left.
  const glint = Math.max(0, Math.sin(clock * 3.4)) ** 4;
  const desk =
    rect(-900, top, 1800, 900, '#6A4030') +
    rect(-900, top - 6, 1800, 44, '#8E5A3C', 8) +
    times(8, i => rect(-880 + i * 220, top + 70, 200, 800, '#58342A', 8));
  // The top book rises with lifts, as the hand does, and tilts up to 14 degrees on the way.
  const books =
    book(pile[0], pile[1], '#3E6AA8', 170) +
    book(pile[0] + 8, pile[1] - 36, '#A83A4A', 150) +
    book(pile[0] - 4 - 20 * lifts, pile[1] - 72 - 110 * lifts, '#3E8A5A', 140, -14 * lifts) +
    book(isUp ? -210 : -330, top, '#7A4AA0', 150) +
    place(propOf({ name: 'candle' }, 130), { x: isUp ? -230 : -350, y: top - 34 });
  const marks = times(3, i => {
    const own = (clock * 0.5 + i / 3) % 1;
    return asks > 0.4
      ? line(
          `M${hx + (i - 1) * 150 - 14} ${hy - 130 - 70 * own}q2 -30 24 -26q26 8 6 32q-12 10 -10 24M${hx + (i - 1) * 150 + 6} ${hy - 78 - 70 * own}v1`,
          '#FFF2C8',
          11,
          { opacity: 1 - own },
        )
      : '';
  });
  return {
    drawing: seen.drawing + worn + desk + books + marks,
    glow:
      shine(on[0] + 24, on[1], 90, '#FFFFFF', 0.9 * glint) + shine(isUp ? -230 : -350, top - 150, 210, '#FFC46A', 0.6),
    view: near(isUp, scene.time, -372),
    isAlone: true,
  };
}

/** It's shut, and it stays shut; and nobody has ever been so wet. */
export function jammed(scene: Scene): Shown {
  const { by, what, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const isMage = /wizard|witch|mage|sorcer|magician/.test(one.noun);
  const size = (isUp ? 1.3 : 1.12) * (520 / one.tall);
  const tall = one.tall * size;
  // First comes pulling, then shaking, then the wand for those whose noun is a magician's, and
  // last the umbrella held up overhead.
  const [shakes, taps, up] = [
    from(0.3, 0.36) * (1 - from(0.5, 0.54)),
    isMage ? from(0.52, 0.56) * (1 - from(0.7, 0.73)) : 0,
    from(0.74, 0.82),
  ];
  // Each other phase damps the pulling. Without a wand taps stays 0, so the pulling comes back
  // between the shaking and the giving up.
  const pulls = Math.max(0, Math.sin(clock * 7)) * (1 - shakes) * (1 - taps) * (1 - up);
  const grip: Point = [mix(70, 60, up), mix(-tall * 0.5, -tall * 0.9, up) + 18 * shakes * Math.sin(clock * 30)];
  const turn = mix(mix(22, 4, up), 0, taps) + 34 * shakes * Math.sin(clock * 24);
  const a = (turn * Math.PI) / 180;
  // A point on the umbrella's own axis, so the second hand slides along the stick however it
  // leans. At 22 degrees and full pull it is 150 away: 56 to the side and 139 up.
  const slide: Point = [grip[0] + Math.sin(a) * (60 + 90 * pulls), grip[1] - Math.cos(a) * (60 + 90 * pulls)];
  const wand: Point = [-tall * 0.16, -tall * 0.66 + 20 * Math.sin(clock * 9)];
  const tone = what?.thing?.colour ?? '#E0343E';
  const seen = one.act({
    x: isUp ? -30 : -40,
    y: 40,
    scale: size,
    hands: [grip, taps > 0.3 ? wand : up > 0.3 ? undefined : slide],
    holds: [undefined, taps > 0.3 ? held({ name: 'magicwand' }, { turn: 50 }) : undefined],
    pose: {
      face: up > 0.5 ? 'sorrow' : taps > 0.3 ? 'stern' : shakes > 0.3 ? 'furious' : 'squeeze',
      gaze: up > 0.5 ? 0 : 0.7,
      nod: up > 0.5 ? 6 : 10,
      lean: (up > 0.5 ? 0 : 5) + 7 * pulls,
      legs: [
        [14 + 10 * pulls, 6],
        [-14 - 8 * pulls, -10],
      ],
      wind: 0.3,
      wave: clock,
    },
  });
  // Placed at the hand that act reports, with the same turn that slide was reckoned from; the two
  // must stay alike or the second hand leaves the stick.
  const brolly = place(weapon('umbrella', tone), { x: seen.far[0], y: seen.far[1], scale: (1.45 * tall) / 520, turn });
  const fizz =
    taps > 0.3
      ? times(9, i => {
          const own = (clock * 1.4 + i / 9) % 1;
          return place(fill('M0 -16L4 -4L16 0L4 4L0 16L-4 4L-16 0L-4 -4Z', i % 2 ? '#FFE9A8' : '#C8A8FF'), {
            x: grip[0] + Math.cos(i * 2.3) * 140 * own,
            y: grip[1] - 170 + Math.sin(i * 2.3) * 130 * own,
            scale: 1.8 * (1 - own),
          });
        })
      : '';
  // Speed and start differ from drop to drop, so the rain doesn't fall in rows. A drop falls from
  // -1500 to 140 and drifts 40 to the left.
  const rain = many(130, 5, ({ between }) => {
    const own = (clock * between(1.2, 1.8) + between(0, 1)) % 1;
    const x = between(-900, 900);
    return line(`M${x - 40 * own} ${-1500 + 1640 * own}l-9 52`, '#CFE4F6', 4, { opacity: 0.55 });
  });
  const puddle =
    disc(0, 56, 330, '#6E9AC0', 40, { opacity: 0.75 }) +
    times(7, i => {
      const own = (clock * 1.6 + i / 7) % 1;
      return `<ellipse cx="${-230 + i * 76}" cy="${48 + (i % 3) * 12}" rx="${(46 * own).toFixed(0)}" ry="${(9 * own).toFixed(0)}" fill="none" stroke="#E6F4FF" stroke-width="4" opacity="${(1 - own).toFixed(2)}"/>`;
    });
  // Squaring makes the drips gather speed: after half the time they have fallen 65 of the 260.
  const drips = times(8, i => {
    const own = (clock * 1.3 + i / 8) % 1;
    return disc(seen.head[0] - 70 + i * 20, seen.head[1] - 30 + 260 * own ** 2, 6, '#BFE0F8', 10, { opacity: 1 - own });
  });
  // The dark sheet lies under the figure and dims only what is behind; the rain comes last and
  // falls in front.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#1E2E50', 0, { opacity: 0.34 }) +
      puddle +
      seen.drawing +
      brolly +
      drips +
      fizz +
      rain,
    view: { x: 0, y: isUp ? -400 : -330, zoom: (isUp ? 1.45 : 1.16) * (1 + 0.06 * scene.time), isExact: true },
    isAlone: true,
  };
}
