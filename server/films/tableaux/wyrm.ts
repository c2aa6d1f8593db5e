/*
 * Draws a dragon as strings of SVG: flying with a rider, asleep, or as the fire from its mouth.
 * `scalesOf` turns told words into three colours, which pass through the head, body, wing and foot
 * pieces that `flier` and `sleeper` put together. No state is kept here; the beat, time, snout and
 * strength handed in make the frame. Strings are joined from back to front, so what comes later in
 * a sum covers what came before, and the order of the terms matters.
 */
import { shade } from '../../../assets/src/lib/colour';
import { flow, type Spine, stroke, way } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { disc, fill, line, many, mix, shine, sway, times } from './kit';

/** A dragon who is seen from near, and does what it is told: flies, sleeps, bites. */

export interface Scales {
  tone: string;
  belly: string;
  horn: string;
}
const TONES = table<Readonly<Record<string, string>>>({
  red: '#D8483E',
  blue: '#4A8AD8',
  green: '#4FA862',
  black: '#4A4664',
  white: '#E4E8F2',
  purple: '#8E62C8',
  orange: '#E8863A',
  yellow: '#E8BE42',
  golden: '#E8B43A',
  gold: '#E8B43A',
  pink: '#EE86A8',
  silver: '#B4C0D4',
  grey: '#8A92A6',
  gray: '#8A92A6',
  brown: '#A0704A',
  ice: '#9AD0F0',
});
/**
 * The colour has to stand before the creature with at most two words between, so that other things
 * keep theirs: in "a black knight and a red dragon", `black` is too far off and `red` is taken.
 */
const TOLD =
  /\b(red|blue|green|black|white|purple|orange|yellow|golden|pink|silver|gr[ea]y|brown|ice)\b(?= (?:\w+ ){0,2}(?:dragon|wyvern|dino\w*))/;
export const scalesOf = (told: string, usual = 'green'): Scales => {
  const word = TOLD.exec(told)?.[1] ?? usual;
  const tone = TONES[word] ?? TONES.green!;
  return { tone, belly: /white|silver|ice|grey|black/.test(word) ? '#C8D4E8' : '#FBE4AE', horn: '#F6E8C8' };
};

export type Look = 'open' | 'shut' | 'squeeze' | 'angry' | 'fear' | 'glad';
export interface Snout {
  /** From 0 to 1. */
  jaws?: number;
  look?: Look;
  /** Where it looks, across and down. */
  gaze?: readonly [number, number];
  isFull?: boolean;
}

const UPPER =
  'M-104 12Q-112 -60 -52 -96Q10 -118 66 -78Q110 -56 158 -60Q214 -68 240 -30Q252 4 224 18Q150 30 70 22Q30 30 -6 56Q-80 62 -104 12Z';
const LOWER = 'M-60 10Q20 30 80 24Q150 34 214 20Q226 40 200 54Q120 80 40 76Q-40 72 -60 10Z';

/** It looks to the right, and is 360 long; 0, 0 is where its jaws meet. */
export function wyrmHead(
  { tone, belly, horn }: Scales,
  { jaws = 0, look = 'open', gaze = [0.3, 0], isFull }: Snout = {},
) {
  const [ink, dim] = ['#241A30', shade(tone, 0.24)];
  const fangs = (from: number, count: number, y: number, long: number) =>
    times(count, i => fill(`M${from + i * 30} ${y - (i % 2) * 2}l9 ${long}l9 ${-long}Z`, '#FFF8E8'));
  // `shut`, `glad` and `squeeze` are lines and take no notice of `gaze`. Otherwise a gaze of 1
  // moves the pupil by 11 across or 12 down, and its glint by the same, so the two have to change
  // together.
  const eye =
    look === 'shut'
      ? line('M18 -46Q42 -28 68 -48', ink, 8)
      : look === 'glad'
        ? line('M18 -38Q42 -70 68 -42', ink, 8)
        : look === 'squeeze'
          ? line('M22 -66L60 -48L22 -32M4 -56L-8 -66', ink, 8)
          : disc(42, -50, 26, '#FFFFFF', look === 'fear' ? 30 : 25) +
            disc(42 + gaze[0] * 11, -50 + gaze[1] * 12, look === 'fear' ? 9 : 14, ink, look === 'fear' ? 11 : 18) +
            disc(46 + gaze[0] * 11, -57 + gaze[1] * 12, 5, '#FFFFFF') +
            (look === 'angry' ? fill('M6 -92L82 -56L78 -70L20 -104Z', dim) : '') +
            (look === 'fear' ? line('M16 -92Q40 -106 66 -92', dim, 9) : line('M14 -76Q42 -92 72 -72', dim, 9));
  // The jaws turn away from each other: at `jaws` 0.5 the lower by 17, the upper by -8. The dark
  // of the mouth shows above 0.03, teeth above 0.12, the tongue above 0.25. The upper teeth come
  // before the upper jaw, which hides their roots.
  return (
    // Its ears are fins.
    fill('M-78 -34L-190 -76L-164 -30L-200 0L-158 20L-170 54L-78 40Z', dim) +
    fill('M-48 -84Q-96 -160 -186 -168Q-140 -130 -92 -58ZM-10 -98Q-40 -178 -122 -206Q-88 -160 -54 -84Z', horn) +
    place(
      fill('M-64 -10Q30 10 200 6L204 34Q90 60 -30 50Z', '#7A2438', { opacity: jaws > 0.03 ? 1 : 0 }) +
        (jaws > 0.25 ? fill('M10 28Q90 0 170 22Q150 52 60 52Z', '#E8707A') : '') +
        fill(LOWER, tone) +
        fill('M-52 44Q20 66 80 58Q150 60 212 36Q214 48 200 54Q120 80 40 76Q-30 74 -52 44Z', belly) +
        (jaws > 0.12 ? fangs(96, 4, 24, -20) : ''),
      { x: -20, y: 6, turn: 34 * jaws },
    ) +
    place(
      (jaws > 0.12 ? fangs(92, 5, 18, 22) : '') +
        fill(UPPER, tone) +
        fill('M-104 12Q-112 -60 -52 -96Q-20 -106 10 -102Q-70 -60 -50 54Q-90 46 -104 12Z', dim, { opacity: 0.55 }) +
        disc(214, -34, 9, ink, 7) +
        (isFull ? disc(40, 26, 66, tone, 54) + disc(36, 30, 44, '#FFFFFF', 26, { opacity: 0.2 }) : '') +
        (jaws <= 0.12 && !isFull
          ? line(`M30 24Q120 ${look === 'fear' || look === 'squeeze' ? 12 : 42} 216 16`, ink, 6)
          : '') +
        disc(96, -8, 24, '#FFFFFF', 14, { opacity: 0.2 }) +
        eye,
      { turn: -16 * jaws },
    )
  );
}

/** A body along such a way, from its tail to its neck, with a light belly and spikes on its back. */
export function wyrmBody(spine: Spine, { tone, belly }: Scales, side = 1) {
  const dim = shade(tone, 0.24);
  const places = flow(spine, 5);
  const spikes = places
    .map(([x, y, wide], i) => {
      const [nx, ny] = places[Math.min(places.length - 1, i + 1)]!;
      const far = Math.hypot(nx - x, ny - y);
      // The last place is its own neighbour, so its `far` is 0 and it drops out here, before
      // anything is divided by it. Every second place is passed over too, and so are thin parts
      // such as the end of the tail.
      if (far < 1 || i % 2 || wide < 18) return '';
      const [ux, uy] = [(nx - x) / far, (ny - y) / far];
      // Stands at a right angle to the way. Where the body runs right and is 100 wide, the spike's
      // foot is 46 above the middle, to be covered by the body, and its tip is 32 higher and 16
      // back towards the tail. A `side` of -1 puts it below.
      const [px, py] = [x + uy * wide * 0.46 * side, y - ux * wide * 0.46 * side];
      const high = 12 + wide * 0.2;
      return fill(
        `M${px - ux * high * 0.8} ${py - uy * high * 0.8}L${px + uy * high * side - ux * high * 0.5} ${py - ux * high * side - uy * high * 0.5}L${px + ux * high * 0.8} ${py + uy * high * 0.8}Z`,
        dim,
      );
    })
    .join('');
  // As wide as a part of the body wherever it is.
  const under: Spine = spine.map(([x, y, wide], i) => {
    const [a, b] = [spine[Math.max(0, i - 1)]!, spine[Math.min(spine.length - 1, i + 1)]!];
    // Neighbours at the same point would give 0 and then NaN in the path; with 1 the shift is
    // simply 0.
    const far = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const out = wide * 0.29 * side;
    // Shifted away from the spikes: the outer edge comes to 0.29 + 0.2 = 0.49 of the width, so the
    // belly stays within the body.
    return [x - ((b[1] - a[1]) / far) * out, y + ((b[0] - a[0]) / far) * out, wide * 0.4];
  });
  return spikes + fill(stroke(spine), tone) + fill(stroke(under), belly);
}

/** Its root is at 0, 0; from 1, when it is up, to -1. */
export function wing({ tone, belly }: Scales, beat: number, isFar = false) {
  const skin = isFar ? shade(belly, 0.28) : shade(belly, 0.06);
  const bone = isFar ? shade(tone, 0.34) : shade(tone, 0.12);
  // Flattens the wing as it goes down: 1.12 at beat 1, 0.73 at 0, 0.34 at -1. SVG applies the
  // scale before the rotation here, so the squeeze follows the wing's own length, whatever its
  // turn.
  const high = mix(0.34, 1.12, (beat + 1) / 2);
  return `<g transform="rotate(${(-34 + 30 * beat).toFixed(1)}) scale(1 ${high.toFixed(3)})">${
    fill('M30 0L-10 -170L40 -350Q-110 -330 -280 -420Q-250 -290 -380 -240Q-280 -180 -350 -50Q-200 -80 -110 20Z', skin) +
    line('M40 -350L-280 -420M40 -350Q-150 -310 -380 -240M40 -350Q-120 -220 -350 -50', bone, 13) +
    line('M10 0L-10 -170L40 -350', bone, 34) +
    fill('M26 -350L64 -404L58 -340Z', '#F6E8C8')
  }</g>`;
}

/**
 * Each point is across, down and width, from tail to neck. `SADDLE` and the places of feet, wings
 * and head in `flier` are plain numbers that fit this way, so they have to be moved along with it.
 */
const FLYING = way(
  '-620 -150 6, -540 -40 34, -420 40 62, -280 62 110, -120 36 190, 40 14 216, 160 -26 184, 246 -104 126, 316 -196 96, 372 -262 84',
);
/** Where whoever rides it sits. */
const SADDLE = { x: 108, y: -84 };
const foot = (x: number, y: number, tone: string, turn: number) =>
  place(
    line('M0 0Q-20 50 -66 56', tone, 46) +
      line('M-66 56L-104 78', tone, 30) +
      times(3, i => fill(`M${-112 - i * 3} ${62 + i * 13}l-24 ${4 + i * 5}l22 9Z`, '#F6E8C8')),
    { x, y, turn },
  );

/** To the right, 1200 from tail to nose, with somebody on its back. */
export function flier(scales: Scales, beat: number, snout: Snout, rider = '') {
  const far = shade(scales.tone, 0.26);
  return (
    place(wing(scales, beat, true), { x: 74, y: -56, turn: 12 }) +
    foot(-120, 78, far, -10) +
    foot(196, 34, far, 0) +
    wyrmBody(FLYING, scales) +
    foot(-180, 86, shade(scales.tone, 0.08), 0) +
    foot(150, 56, shade(scales.tone, 0.08), 8) +
    place(wyrmHead(scales, snout), { x: 404, y: -278, turn: 12, scale: 0.82 }) +
    place(rider, SADDLE) +
    place(wing(scales, beat), { x: -4, y: -44 })
  );
}

/** Curled up and asleep, 1000 wide, on 0; its breath lifts whatever lies on it by `rise`. */
export function sleeper(
  scales: Scales,
  time: number,
  { look = 'shut', gaze = [-1, 0] }: { look?: Look; gaze?: readonly [number, number] } = {},
) {
  const { tone, belly } = scales;
  // Within this function, this number hides the exported `breath`.
  const breath = sway(time, 2);
  const rise = 13 * breath;
  const dim = shade(tone, 0.2);
  // It already holds `rise`. Whoever lays something on the back goes by `top`, or lifts a resting
  // height by `rise`, but not both.
  const top = -286 - rise;
  const drawing =
    disc(0, 4, 530, '#0A0814', 34, { opacity: 0.35 }) +
    times(7, i => {
      // The further from the middle, the lower: spike 3 has its foot 40 below `top`, spikes 0 and
      // 6 have theirs 40 + 63 = 103 below, as the back is round.
      const x = -196 + i * 66;
      return fill(`M${x - 30} ${top + 40 + Math.abs(i - 3) ** 2 * 7}l26 -64l34 60Z`, dim);
    }) +
    fill(`M-400 0Q-430 -130 -290 -226Q-130 ${top - 10} 20 ${top}Q220 ${top + 6} 340 -176Q440 -80 420 0Z`, tone) +
    fill(`M-330 0Q-330 -90 -210 -120Q20 ${-170 - rise} 210 -110Q330 -70 330 0Z`, belly) +
    times(4, i =>
      line(
        `M${-250 + i * 26} ${-24 - i * 32}Q20 ${-66 - i * 36 - rise * 0.7} ${270 - i * 30} ${-22 - i * 30}`,
        shade(belly, 0.12),
        6,
      ),
    ) +
    // A folded wing, as a blanket.
    fill(
      `M330 -170Q200 ${top - 16} 20 ${top + 20}Q-30 -150 60 -40Q110 -90 170 -50Q210 -110 270 -70Q300 -130 330 -170Z`,
      dim,
    ) +
    line(
      `M20 ${top + 20}Q110 -170 60 -40M20 ${top + 20}Q180 -190 170 -50M20 ${top + 20}Q250 -210 270 -70`,
      shade(tone, 0.36),
      9,
    ) +
    // Its tail comes around to its nose.
    fill(stroke(way('400 -70 120, 440 0 96, 300 40 74, 120 40 52, -20 30 34, -110 4 10')), shade(tone, 0.07)) +
    fill('M-96 8L-168 -40L-150 12L-176 46Z', dim) +
    fill(stroke(way('-250 -170 150, -360 -130 130, -430 -80 110, -440 -50 100')), tone) +
    place(wyrmHead(scales, { look, gaze }), { x: -400, y: -62, scale: 0.92, flip: true, turn: -3 + breath });
  const smoke = times(4, i => {
    // Four puffs, a quarter of a round apart. They start at the nose, as the flipped head reaches
    // to about -400 - 240 * 0.92 = -621. The sine makes them vanish at both ends, which hides the
    // jump from 1 back to 0.
    const own = (time * 2 + i / 4) % 1;
    return shine(-620 - 80 * own, -80 - 190 * own, 40 + 60 * own, '#E8E4F0', 0.6 * Math.sin(own * Math.PI));
  });
  return { drawing: drawing + (look === 'shut' ? smoke : ''), top, rise };
}

/** What comes out of its mouth, as far as there, where it parts. */
export const breath = (
  from: { x: number; y: number },
  to: { x: number; y: number },
  time: number,
  strength: number,
  size = 1,
) =>
  strength <= 0.02
    ? ''
    : shine(to.x, to.y, 420 * size, '#FFB04A', 0.7 * strength) +
      ['#D8401E', '#FF8A2A', '#FFC84A', '#FFF4B8']
        .map((tone, layer) =>
          many(30 - layer * 4, 11 + layer, ({ between, next }) => {
            const own = (next() + time * 5) % 1;
            // At full strength a puff arrives when `own` is 2/3: 0.5 gives a `reach` of 0.75,
            // while 0.9 gives 1 and an `after` of 0.72. At strength 0.5 it gets half way and
            // spreads there.
            const reach = Math.min(1, own * 1.5) * strength;
            const spread = between(-1, 1);
            // Past where it is stopped it goes around.
            const after = Math.max(0, own - 0.66) * 3;
            return disc(
              mix(from.x, to.x, reach) + (to.x - from.x) * 0.16 * after + between(-10, 10),
              mix(from.y, to.y, reach) + spread * size * (66 * reach + 170 * after) * (1 - layer * 0.16),
              size * mix(20, 66 - layer * 12, reach) * (1 - 0.5 * after),
              tone,
              undefined,
              { opacity: 0.92 * (1 - after * 0.7) },
            );
          }),
        )
        .join('');
