/*
 * Draws short looping reaction animations, or a single still of them, as WebP. Each entry of
 * `reactions` describes a scene through functions of the moment `t`, built from shared helpers for
 * waves, bounces and repeated particles. `frame` evaluates them for one moment and stacks
 * background, scene and lettering into an SVG; `drawReactionAnimation` renders the moments and
 * joins them. No state passes between frames and nothing is random, so a picture depends on its
 * entry and `t` alone.
 */
import sharp from 'sharp';
import { drawLettering } from '../../../art/lib/letters';
import { box, circle, parsePathPoints, polygon, smooth, sparkPath } from '../../../art/lib/path';
import { render } from '../../../art/lib/render';
import { gradientFillBetween, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../../art/lib/svg';
import { type PobbinPose, pobbin } from '../pobbin';

/** `t` is the moment in the loop of the animation, from 0 to 1. */
interface Reaction {
  says: string;
  glow: [near: string, far: string];
  /**
   * Left out, it counts as 240 by 220, a default that `frame` and `drawReactionAnimation` both
   * spell out and that has to stay equal in the two.
   */
  size?: [width: number, height: number];
  /**
   * Without a stance no character is drawn, as in `goose`, where `before` supplies the scene.
   */
  stance?: (t: number) => PobbinPose;
  /** Drawing behind the character at the moment `t`. The centre of the ground is at 0 0. */
  behind?: (t: number) => string;
  before?: (t: number) => string;
}

const TAU = Math.PI * 2;
/**
 * `times` counts cycles and has to be whole for a motion over the entire loop to close. `shift` is
 * a fraction of a cycle: 0.25 starts at the peak.
 */
const wave = (t: number, times = 1, shift = 0) => Math.sin((t * times + shift) * TAU);
/**
 * Gives `times` arches per loop: with 2 it is 0 at the moments 0, 0.5 and 1, and 1 at 0.25 and
 * 0.75.
 */
const bounce = (t: number, times = 1) => Math.abs(Math.sin(t * times * Math.PI));
/**
 * One arch inside the window and zero outside it: from 0.25 to 0.6, the peak of 1 falls at 0.425.
 */
const getRiseAndFall = (t: number, from: number, to: number) =>
  t < from || t > to ? 0 : Math.sin(((t - from) / (to - from)) * Math.PI);

const night: Reaction['glow'] = ['#5A3AB8', '#150B36'];
const rose: Reaction['glow'] = ['#D84A9A', '#3A0F4A'];
const dawn: Reaction['glow'] = ['#FF9A6A', '#5A1F6A'];
const sea: Reaction['glow'] = ['#3A9AD8', '#0F1F4A'];
const moss: Reaction['glow'] = ['#3AB88A', '#0F2F3A'];

/**
 * Staggers `count` copies evenly over the loop. With 5 copies at `t` 0.5, the parts are 0.5, 0.7,
 * 0.9, 0.1 and 0.3. A copy that passes 1 starts again at 0, so the loop has no seam as long as the
 * drawing hides that jump. `i` stays with its copy and can fix its place or colour.
 */
const drawRepeatedly = (count: number, draw: (part: number, i: number) => string, t: number) =>
  Array.from({ length: count }, (_, i) => draw((t + i / count) % 1, i)).join('');
/**
 * Scatters copies without randomness, so that a copy keeps its place from frame to frame. The
 * remainder runs from 0 to 16, which maps to -1 to 1: copy 1 gives 3 / 8 - 1 = -0.625, times
 * `reach`. Places repeat after 17 copies.
 */
const spread = (i: number, reach: number) => (((i * 37) % 17) / 8 - 1) * reach;

const heart = smooth(parsePathPoints('0 9 0, -10 -1, -6 -10, 0 -5 0, 6 -10, 10 -1'));
const drop = smooth(parsePathPoints('0 -8 0, 5 3, 0 8, -5 3'));
const sparks = (t: number, colour: string, count = 7, reach = 90) =>
  drawRepeatedly(
    count,
    (part, i) =>
      path(sparkPath(spread(i, reach), -60 - ((i * 29) % 70), 11 * getRiseAndFall(part, 0, 0.7)), {
        fill: colour,
        opacity: 0.95,
      }),
    t,
  );
/**
 * Opacity stays at 1 for the first two thirds of the climb and then falls to 0, which hides the
 * jump back to the bottom. The sizes cycle through 0.7, 0.95 and 1.2.
 */
const rising = (t: number, d: string, colour: string, count = 6) =>
  drawRepeatedly(
    count,
    (part, i) =>
      place(path(d, { fill: colour, opacity: Math.min(1, 3 * (1 - part)) }), {
        x: spread(i, 70) + 8 * wave(part, 1.5, i / 5),
        y: -30 - 130 * part,
        scale: 0.7 + 0.5 * ((i % 3) / 2),
      }),
    t,
  );
/**
 * A piece makes exactly one turn on its way down, and the 40 degrees per copy keep neighbours from
 * turning in step.
 */
const falling = (t: number, draw: (i: number) => string, count = 12) =>
  drawRepeatedly(
    count,
    (part, i) => place(draw(i), { x: spread(i, 110), y: -190 + 210 * part, turn: 360 * part + i * 40 }),
    t,
  );

const confetti = ['#FFD24A', '#FF6FA8', '#7AE0FF', '#B48BF3', '#8AF2B0'];
const speed = (t: number) =>
  drawRepeatedly(
    6,
    (part, i) => path(box(130 - 280 * part, -20 - i * 22, 46, 3, 1.5), { fill: '#FFFFFF', opacity: 0.45 }),
    t,
  );

const goose = (t: number) => {
  // The cube shortens the two honks: a bounce of 0.5 leaves only 0.125, so the beak is nearly shut
  // between them. Its halves turn by opposite angles, up to 22 degrees each.
  const honk = bounce(t, 2) ** 3;
  return group(
    { transform: `translate(${-6 + 10 * honk} ${-4 * honk})` },
    path(circle(0, 6, 62, 8), { fill: '#0A0520', opacity: 0.35 }),
    path(smooth(parsePathPoints('-70 -46 .3, -52 -10, -10 2, 34 -6, 44 -34, 20 -58, -24 -54')), {
      fill: gradientFillBetween(['#FFFFFF', '#D5C8F2'], 0, -60, 0, 4),
    }),
    path(smooth(parsePathPoints('24 -30, 34 -70, 30 -104, 44 -122, 62 -112, 60 -92, 54 -66, 48 -28')), {
      fill: gradientFillBetween(['#FFFFFF', '#E3D8F8'], 20, 0, 64, 0),
    }),
    path(smooth(parsePathPoints('-40 -38, -10 -44, 20 -32, 2 -14, -30 -18')), { fill: '#C3B2EA', opacity: 0.7 }),
    place(
      path(
        polygon([
          [0, 2],
          [32, -3],
          [0, -8],
        ]),
        { fill: '#FF9A3A' },
      ),
      { x: 58, y: -106, turn: -22 * honk },
    ),
    place(
      path(
        polygon([
          [0, -1],
          [28, 2],
          [0, 6],
        ]),
        { fill: '#E0762A' },
      ),
      { x: 58, y: -104, turn: 22 * honk },
    ),
    path(circle(48, -110, 3.6), { fill: '#1B0F3F' }),
    path(
      polygon([
        [38, -121],
        [55, -114],
        [54, -117],
        [39, -125],
      ]),
      { fill: '#2E1566' },
    ),
    path(box(-6, -2, 5, 14, 2), { fill: '#FF9A3A' }),
    path(box(12, -2, 5, 14, 2), { fill: '#FF9A3A' }),
  );
};

const die = (figure: string, colours: [string, string], t: number) => {
  // Runs from 0 to 1 by `t` 0.55 and then holds, which ends the roll. The square slows the spin
  // towards the end: -540 degrees at the start, -135 halfway, 0 at rest. The number is drawn only
  // once this is exactly 1.
  const still = Math.min(1, t / 0.55);
  const turn = (1 - still) ** 2 * -540;
  // Corner 0 is at the top and the others follow clockwise in steps of 60 degrees, as y grows
  // downwards.
  const corner = (i: number, r: number): [number, number] => [
    Math.sin((i / 6) * TAU) * r,
    -Math.cos((i / 6) * TAU) * r,
  ];
  const { drawing, width } = drawLettering(figure, '#FFFFFF', { weight: 6.5 });
  const face = [corner(0, 34), corner(2, 34), corner(4, 34)];
  return place(
    [
      path(polygon([0, 1, 2, 3, 4, 5].map(i => corner(i, 62))), {
        fill: gradientFillBetween(colours, -40, -60, 40, 60),
        stroke: '#FFFFFF',
        strokeWidth: 2.5,
      }),
      ...face.map(([x, y], i) => {
        // Joins a corner of the inner triangle to the three nearest corners of the hexagon. For
        // `i` 1 these are 2, 3 and 7, and 7 falls on corner 1 because sine and cosine repeat after
        // 6 steps.
        const [a, b, c] = [corner(i * 2, 62), corner(i * 2 + 1, 62), corner(i * 2 + 5, 62)];
        return path(
          [a, b, c].map(([p, q]) => `M${x.toFixed(1)} ${y.toFixed(1)}L${p.toFixed(1)} ${q.toFixed(1)}`).join(''),
          { fill: 'none', stroke: '#FFFFFF', strokeWidth: 1.8, opacity: 0.6 },
        );
      }),
      path(polygon(face), { fill: '#FFFFFF', fillOpacity: 0.12, stroke: '#FFFFFF', strokeWidth: 1.8 }),
      still === 1 && place(drawing, { x: -width * 0.35, y: -6, scale: 0.7 }),
    ]
      .filter(Boolean)
      .join(''),
    { x: (1 - still) * -90, y: -72 - 40 * bounce(still, 2) * (1 - still), turn },
  );
};

export const reactions: Record<string, Reaction> = {
  yes: {
    says: 'YES',
    glow: dawn,
    // Squash is strongest when the hop is at zero and gone at its top, so the landing looks soft.
    stance: t => ({ facing: 0, hop: 26 * bounce(t, 2), squash: 0.14 * (1 - bounce(t, 2)) ** 3, ears: 14 * wave(t, 2) }),
    behind: t => sparks(t, '#FFE9A0', 9),
  },
  nope: {
    says: 'NOPE',
    glow: rose,
    stance: t => ({ facing: 46 * wave(t, 2), ears: 16 * wave(t, 2, 0.2), blink: 0.5 }),
  },
  crying: {
    says: 'IM FINE',
    glow: sea,
    size: [240, 240],
    stance: t => ({ facing: 0, blink: 0.75, squash: 0.05 + 0.04 * wave(t, 3), ears: -16 }),
    before: t =>
      drawRepeatedly(
        8,
        (part, i) => {
          // Even tears go left and odd ones right. The height starts at -62, barely changes at
          // first and reaches 0 at the end, so the path curves like a thrown drop.
          const side = i % 2 ? 1 : -1;
          const x = side * (24 + 60 * part);
          return place(path(drop, { fill: '#9AE4FF', opacity: 0.9 }), {
            x,
            y: -62 - 60 * part * (1 - part) + 62 * part,
          });
        },
        t,
      ),
  },
  laughing: {
    says: 'HA HA HA',
    glow: dawn,
    size: [240, 200],
    stance: t => ({ facing: 10, blink: 1, lean: 9 * wave(t, 3), squash: 0.1 * wave(t, 6), ears: 18 * wave(t, 3) }),
  },
  shock: {
    says: 'WHAT',
    glow: night,
    size: [200, 260],
    // The squash window opens before the hop and closes after it, so the body changes shape ahead
    // of the jump and recovers after landing.
    stance: t => ({
      facing: 0,
      hop: 60 * getRiseAndFall(t, 0.25, 0.6),
      squash: -0.16 * getRiseAndFall(t, 0.2, 0.65),
      ears: -10,
    }),
    behind: t =>
      drawRepeatedly(
        10,
        (_, i) => {
          const [x, y] = [Math.sin((i / 10) * TAU), Math.cos((i / 10) * TAU)];
          // Taken from `t` rather than from the part of a copy, so that all rays burst together.
          // It also sets the stroke width, which makes them vanish outside the window.
          const on = getRiseAndFall(t, 0.25, 0.9);
          return path(`M${x * 90} ${-80 + y * 90}L${x * (90 + 50 * on)} ${-80 + y * (90 + 50 * on)}`, {
            stroke: '#FFE9A0',
            strokeWidth: 6 * on,
            strokeLinecap: 'round',
          });
        },
        t,
      ),
  },
  leaving: {
    says: 'I SAW NOTHING',
    glow: night,
    size: [280, 190],
    // The turn is complete at about 0.45 and then holds. An arch of the feet lasts 0.25, so the
    // offset of 0.125 puts one foot up while the other is down.
    stance: t => ({
      facing: 180 * Math.min(1, t * 2.2),
      hop: 3 * bounce(t, 6),
      feet: [
        [6, 5 * bounce(t, 4)],
        [6, 5 * bounce(t + 0.125, 4)],
      ],
    }),
  },
  dance: {
    says: 'MY SONG',
    glow: rose,
    stance: t => ({ facing: 34 * wave(t), lean: 15 * wave(t, 2), hop: 12 * bounce(t, 4), ears: 24 * wave(t, 2, 0.15) }),
    // The circles shrink to nothing at both ends of their part, which hides the restart. The count
    // matches the five colours of `confetti`, as `i` is used without a remainder.
    behind: t =>
      drawRepeatedly(
        5,
        (part, i) =>
          path(circle(spread(i, 100), -150 + 20 * i, 26 * getRiseAndFall(part, 0, 1)), {
            fill: confetti[i],
            opacity: 0.28,
          }),
        t,
      ),
  },
  running: {
    says: 'BYE',
    glow: moss,
    size: [280, 180],
    stance: t => ({
      facing: 60,
      hop: 16 * bounce(t, 4),
      lean: 13,
      ears: 26 + 10 * wave(t, 4),
      feet: [
        [17 * wave(t, 2), 6],
        [17 * wave(t, 2, 0.5), 6],
      ],
    }),
    behind: speed,
  },
  sleepy: {
    says: 'ONE MORE PAGE',
    glow: night,
    size: [260, 220],
    // Of the sixteen frames only the one at 0.8125 falls inside this window, so the eyes open for
    // a single frame.
    stance: t => ({
      facing: 12,
      blink: t > 0.75 && t < 0.85 ? 0.2 : 1,
      lean: 8 + 6 * wave(t),
      ears: -12 + 6 * wave(t),
    }),
    // A wave shifted by 0.25 starts at 1, so the loose page lies to the right at first, is over on
    // the left at 0.5 and then comes back.
    before: t =>
      place(
        path(smooth(parsePathPoints('0 0 0, -44 -10, -46 26 .2, 0 36 0, 46 26 .2, 44 -10')), { fill: '#FFF1DC' }) +
          path('M0 0V36', { stroke: '#B89ACB', strokeWidth: 2 }) +
          path(
            `M0 0Q${34 * wave(t, 1, 0.25)} -22 ${44 * wave(t, 1, 0.25)} -8L${46 * wave(t, 1, 0.25)} 26Q20 20 0 36Z`,
            { fill: '#FFFFFF', stroke: '#D5C0E8', strokeWidth: 1 },
          ),
        { y: -32 },
      ),
  },
  love: {
    says: 'MY HEART',
    glow: rose,
    size: [220, 260],
    stance: t => ({
      facing: 0,
      blink: 0.4 + 0.6 * getRiseAndFall(t, 0.4, 0.8),
      squash: 0.05 * wave(t, 2),
      lean: 6 * wave(t),
    }),
    before: t => rising(t, heart, '#FF6FA0', 8),
  },
  angry: {
    says: 'HOW DARE HE',
    glow: ['#E0503A', '#3A0A1F'],
    size: [260, 220],
    stance: t => ({ facing: 5 * wave(t, 8), grim: true, squash: 0.04 * wave(t, 8), ears: 6 * wave(t, 8) }),
    behind: t => rising(t, circle(0, 0, 13), '#FFFFFF', 6),
  },
  popcorn: {
    says: 'GO ON',
    glow: dawn,
    size: [240, 240],
    stance: t => ({ facing: 0, squash: 0.05 * bounce(t, 4), ears: 5 * wave(t, 4) }),
    // The bucket comes after the popcorn in the string and so covers its lower edge. The factor
    // 0.78 draws the stripes together at the bottom, where the bucket is narrower.
    before: t =>
      drawRepeatedly(
        5,
        (part, i) =>
          path(circle(spread(i, 34), -40 - 46 * getRiseAndFall(part, 0, 0.6), 8), {
            fill: '#FFF4D0',
            stroke: '#E8C070',
            strokeWidth: 1.5,
          }),
        t,
      ) +
      path(
        polygon([
          [-40, -36],
          [40, -36],
          [30, 22],
          [-30, 22],
        ]),
        { fill: '#FFFFFF' },
      ) +
      [-26, 0, 26]
        .map(x =>
          path(
            polygon([
              [x - 8, -36],
              [x + 6, -36],
              [x * 0.78 + 5, 22],
              [x * 0.78 - 6, 22],
            ]),
            { fill: '#E0406A' },
          ),
        )
        .join(''),
  },
  party: {
    says: 'WE DID IT',
    glow: night,
    size: [260, 260],
    stance: t => ({ facing: 360 * t, hop: 18 * bounce(t, 2), ears: 10 }),
    before: t => falling(t, i => path(box(-5, -3, 10, 6, 1), { fill: confetti[i % 5] }), 18),
  },
  goose: { says: 'HONK', glow: moss, size: [240, 240], before: goose },
  twenty: {
    says: 'NAT 20',
    glow: dawn,
    // Waits for the moment at which `die` comes to rest, so the two limits of 0.55 belong
    // together.
    behind: t => (t > 0.55 ? sparks(t, '#FFF4C8', 10, 110) : ''),
    before: t => die('20', ['#FFB03A', '#C8402A'], t),
  },
  one: { says: 'OH NO', glow: sea, before: t => die('1', ['#6A7AE0', '#2A1F6A'], t) },
  peek: {
    says: 'PSST',
    glow: night,
    size: [240, 200],
    // The square root makes the character come up fast and linger: a quarter of the arch already
    // gives half of the height. The board in `before` hides what is still below its edge.
    stance: t => ({
      facing: 0,
      hop: -62 + 52 * getRiseAndFall(t, 0.15, 0.85) ** 0.5,
      blink: getRiseAndFall(t, 0.45, 0.55),
    }),
    before: () =>
      path(box(-150, -26, 300, 90), { fill: '#2A1A5A' }) + path(box(-150, -26, 300, 5), { fill: '#7A5AD0' }),
  },
  candle: {
    says: 'GOOD NIGHT',
    glow: ['#C87A3A', '#120A2A'],
    size: [220, 260],
    before: t => {
      // Full light until 0.6, almost none around 0.79 and full again by 0.98, in time for the
      // loop. The power of 0.4 makes the flame collapse quickly. At 0.1 or less, smoke replaces
      // it, which also avoids drawing a flame of no size.
      const lit = 1 - getRiseAndFall(t, 0.6, 0.98) ** 0.4;
      return (
        path(circle(0, -118, 92), {
          fill: radialGradientFill([stop(0, '#FFD98A', 0.7 * lit), stop(1, '#FFD98A', 0)], 0, -118, 92),
        }) +
        path(box(-18, -88, 36, 92, 6), { fill: gradientFillBetween(['#FFFBEA', '#E8C8A0'], -18, 0, 18, 0) }) +
        path('M0 -88V-98', { stroke: '#3A1A2A', strokeWidth: 3 }) +
        (lit > 0.1
          ? place(
              path(smooth(parsePathPoints('0 -34 0, 12 -8, 0 4, -12 -8')), {
                fill: gradientFillBetween(['#FFF4C8', '#FF9A3A'], 0, -30, 0, 4),
              }),
              { y: -98, turn: 7 * wave(t, 3), scale: lit },
            )
          : path(smooth(parsePathPoints('0 0, 6 -16, -4 -32, 5 -50'), { closed: false }), {
              fill: 'none',
              stroke: '#D5C8E8',
              strokeWidth: 3,
              opacity: 0.6,
              transform: 'translate(0 -100)',
            }))
      );
    },
  },
  tea: {
    says: 'TELL ME MORE',
    glow: dawn,
    size: [260, 220],
    // Steam is fully transparent at both ends of its rise, so its jump back down is not seen.
    before: t =>
      drawRepeatedly(
        3,
        (part, i) =>
          path(smooth(parsePathPoints('0 0, 7 -14, -5 -28, 6 -44'), { closed: false }), {
            fill: 'none',
            stroke: '#FFFFFF',
            strokeWidth: 5,
            strokeLinecap: 'round',
            opacity: 0.7 * getRiseAndFall(part, 0, 1),
            transform: `translate(${-24 + i * 22} ${-76 - 20 * part})`,
          }),
        t,
      ) +
      path(smooth(parsePathPoints('-58 -70 0, -50 -20, -20 4, 20 4, 42 -20, 50 -70 0')), {
        fill: gradientFillBetween(['#FFE8F2', '#C88AD8'], -50, 0, 50, 0),
      }) +
      path(smooth(parsePathPoints('46 -60, 76 -60, 70 -26, 40 -24'), { closed: false }), {
        fill: 'none',
        stroke: '#C88AD8',
        strokeWidth: 9,
      }) +
      path(circle(-4, -70, 54, 9), { fill: '#8A4A2A' }) +
      path(circle(-4, 8, 74, 8), { fill: '#E8C8F2' }),
  },
  rain: {
    says: 'SO SAD',
    glow: sea,
    size: [220, 260],
    stance: t => ({ facing: -20, blink: 0.6, ears: -20, lean: 3 * wave(t) }),
    before: t =>
      drawRepeatedly(
        22,
        (part, i) =>
          path(box(spread(i * 3 + 1, 120), -200 + 230 * part, 2.5, 18, 1), { fill: '#BFE8FF', opacity: 0.6 }),
        t,
      ),
  },
  sneak: {
    says: 'NOBODY KNOWS',
    glow: night,
    size: [280, 180],
    // The facing goes from 50 to 50 - 90 = -40 at `t` 0.6 and back, a look over the shoulder. Each
    // foot lifts a quarter cycle ahead of its swing, so it is up while it moves one way and,
    // through `Math.max`, flat while it slides back.
    stance: t => ({
      facing: 50 + 30 * getRiseAndFall(t, 0.4, 0.8) * -3,
      hop: 2 * bounce(t, 4),
      lean: 10,
      feet: [
        [12 * wave(t, 2), 8 * Math.max(0, wave(t, 2, 0.25))],
        [12 * wave(t, 2, 0.5), 8 * Math.max(0, wave(t, 2, 0.75))],
      ],
    }),
  },
  applause: {
    says: 'BRAVO',
    glow: rose,
    stance: t => ({ facing: 0, hop: 6 * bounce(t, 4), blink: 1 }),
    behind: t =>
      path(
        polygon([
          [0, -220],
          [130, 60],
          [-130, 60],
        ]),
        { fill: '#FFF1C8', opacity: 0.28 + 0.05 * wave(t) },
      ),
    before: t => falling(t, () => path(smooth(parsePathPoints('0 -7, 5 0, 0 7, -5 0')), { fill: '#FF4A7A' }), 10),
  },
  think: {
    says: 'WAIT',
    glow: moss,
    size: [240, 240],
    stance: t => ({ facing: -30 + 14 * wave(t), lean: -5, blink: getRiseAndFall(t, 0.5, 0.6) }),
    // The clamp lets the bubbles grow one after another: the first until 0.2, the second until 0.4
    // and the third until 0.6, after which they stay.
    behind: t =>
      [0, 1, 2]
        .map(i =>
          path(circle(46 + i * 20, -96 - i * 22, (6 + i * 5) * Math.min(1, Math.max(0, t * 5 - i))), {
            fill: '#FFFFFF',
            opacity: 0.85,
          }),
        )
        .join(''),
  },
  moon: {
    says: 'ALONE AGAIN',
    glow: ['#3A4AB8', '#0A0A2A'],
    size: [220, 260],
    stance: t => ({ facing: 150, ears: 5 * wave(t), squash: 0.03 * wave(t) }),
    behind: t =>
      path(circle(34, -130, 34), { fill: '#FFF4D8', halo: '#FFE9B0', haloSize: 12 + 3 * wave(t) }) +
      sparks(t, '#FFFFFF', 6, 100),
  },
  cake: {
    says: 'FOR YOU',
    glow: rose,
    size: [240, 240],
    stance: t => ({ facing: 0, hop: 4 * bounce(t, 2), ears: 8 * wave(t, 2) }),
    before: t =>
      path(box(-44, -30, 88, 40, 8), { fill: gradientFillBetween(['#FFE8C8', '#E0A070'], 0, -30, 0, 10) }) +
      path(smooth(parsePathPoints('-46 -32, 0 -40, 46 -32, 40 -14, 24 -22, 8 -12, -10 -22, -26 -12, -42 -18')), {
        fill: '#FF9AC0',
      }) +
      path(box(-3, -56, 6, 20, 2), { fill: '#7AE0FF' }) +
      place(path(drop, { fill: '#FFD24A' }), { y: -64, turn: 9 * wave(t, 3) }),
  },
  lightning: {
    says: 'PLOT TWIST',
    glow: ['#6A4AE0', '#07041A'],
    size: [260, 220],
    stance: t => ({ facing: 0, hop: 10 * getRiseAndFall(t, 0.5, 0.65), ears: -14 * getRiseAndFall(t, 0.5, 0.9) }),
    // Short enough to catch just two of the sixteen frames, at 0.5 and 0.5625, as the hop begins.
    behind: t =>
      t > 0.46 && t < 0.62
        ? path(box(-150, -260, 300, 340), { fill: '#E8E0FF', opacity: 0.55 }) +
          path(
            polygon([
              [-70, -200],
              [-30, -200],
              [-52, -140],
              [-26, -140],
              [-84, -40],
              [-66, -116],
              [-92, -116],
            ]),
            { fill: '#FFF4A8' },
          )
        : '',
  },
};

const FRAMES = 16;
/**
 * In milliseconds: 16 frames of 80 make a loop of 1.28 seconds.
 */
const DELAY = 80;

function frame({ says, glow, size: [width, height] = [240, 220], stance, behind, before }: Reaction, t: number) {
  const { drawing, width: long } = drawLettering(says, '#FFFFFF', { weight: 7 });
  // The same text with a heavier line goes underneath at the same position and serves as a dark
  // outline.
  const { drawing: shadow } = drawLettering(says, '#12082F', { weight: 15 });
  // Long text shrinks to leave 18 on either side, and short text stops at 0.72. In a width of 240,
  // lettering 400 long gets 204 / 400 = 0.51.
  const scale = Math.min(0.72, (width - 36) / long);
  const [x, y] = [(width - long * scale) / 2, height - 16 - 34 * scale];
  // Fits the scene into the height left above the lettering: 220 gives about 0.96, while 260 would
  // give 1.2 and is held at 1.15.
  const stage = Math.min((height - 62) / 165, 1.15);
  const [near, far] = glow;
  return wrapInSvg(
    width,
    height,
    path(box(0, 0, width, height), { fill: radialGradientFill([near, far], width / 2, height * 0.5, width * 0.8) }),
    place(
      [behind?.(t), stance && place(pobbin(stance(t)), { y: -40, scale: 1.05 }), before?.(t)].filter(Boolean).join(''),
      {
        x: width / 2,
        y: y - 14,
        scale: stage,
      },
    ),
    place(shadow, { x, y, scale }),
    place(drawing, { x, y, scale }),
  );
}

export async function drawReactionAnimation(name: string, still = false): Promise<Buffer> {
  const it = reactions[name]!;
  const [width] = it.size ?? [240, 220];
  // The loop stops short of 1, because that moment would show the first frame twice. The still is
  // taken at 0.62, when the die has already landed and shows its number.
  const moments = still ? [0.62] : Array.from({ length: FRAMES }, (_, i) => i / FRAMES);
  // `Promise.all` keeps the order of the moments, however the renderings finish, and the joined
  // animation relies on it.
  const frames = await Promise.all(
    moments.map(async t => (await render(frame(it, t), still ? width * 0.75 : width)).png().toBuffer()),
  );
  const look = { quality: 62, effort: 6, smartSubsample: true };
  if (still) return sharp(frames[0]).webp(look).toBuffer();
  // `join` makes the separate pictures the pages of one animation, which needs one delay per
  // frame; `loop: 0` repeats it without end.
  return sharp(frames, { join: { animated: true } })
    .webp({ ...look, loop: 0, delay: frames.map(() => DELAY) })
    .toBuffer();
}
