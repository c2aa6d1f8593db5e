/*
 * Draws things and animated particles as SVG text and fixes them to named points of a portrait.
 * The effects keep no state and use no random numbers: what they draw follows from the elapsed
 * seconds, the size and the colour, so a frame can be drawn without the frames before it. An
 * effect is drawn around the origin and then moved, turned and mirrored at its point. A thing
 * takes a parallel path: it is measured, centred on the origin and scaled, then placed in the same
 * way.
 */
import { reduceOutlineWidth } from '../../bodies/limbs';
import type { Point } from '../../bodies/pose';
import { mix } from '../../lib/colour';
import { type DrawnThing, drawThing, measureThing } from '../../things/drawThing';

/**
 * One shape serves both drawing functions: drawAddedThing returns an empty string when `thing` is
 * missing, and drawParticleEffect when `air` is missing. An addition that sets both is drawn by
 * each of them.
 */
export interface PortraitAddition {
  thing?: DrawnThing;
  air?: ParticleEffectName;
  /** Name of the point from which `x` and `y` are measured, in thousandths of the picture's width. */
  by: SpotName;
  x?: number;
  y?: number;
  /** Length of a thing, or density of particles from 0 to 1. */
  size: number;
  turn?: number;
  opacity?: number;
  isMirrored?: boolean;
  colour?: string;
  /** Seconds since the effect began. */
  since?: number;
  isBehind?: boolean;
  /** Width of the picture, relative to a portrait. */
  wide?: number;
}

type SpotName = 'picture' | 'mouth' | 'eyes' | 'crown' | 'chest' | 'thing' | 'side';
export type PortraitAnchorPoints = Record<SpotName, Point>;

interface Air {
  since: number;
  size: number;
  colour?: string;
}

const wave = (turns: number) => Math.sin(turns * 2 * Math.PI);
const fill = (d: string, colour: string, opacity = 1) =>
  `<path d="${d}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity.toFixed(2)}"` : ''}/>`;
const dot = (x: number, y: number, r: number, colour: string, opacity = 1) =>
  r > 0.5
    ? `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${r.toFixed(1)}" fill="${colour}" fill-opacity="${opacity.toFixed(2)}"/>`
    : '';
/**
 * SVG applies this list from right to left: the drawing is scaled about its own origin, then
 * turned, then moved. `x` and `y` are therefore not affected by `size`.
 */
const placed = (x: number, y: number, turn: number, size: number, drawing: string) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)}) scale(${size.toFixed(3)})">${drawing}</g>`;

/**
 * Runs `count` particles in an endless loop of `long` seconds, with their starts spread evenly
 * over one loop. `draw` gets the particle's progress, from 0 up to but not including 1. With 5
 * particles, 2.4 seconds and since = 1, particle 1 started at 0.48 and is at 0.52 / 2.4 = 0.22,
 * while particle 3 starts at 1.44 and is still left out.
 */
function many(count: number, long: number, since: number, draw: (part: number, i: number) => string) {
  return Array.from({ length: count }, (_, i) => {
    const own = since - (i / count) * long;
    return own < 0 ? '' : draw((own % long) / long, i);
  }).join('');
}
/**
 * Opacity over a particle's life: it fades in during the first fifth and out during the last
 * third, which hides the jump from the end of a loop to its start. A progress of 0.1 gives 0.5,
 * and 0.9 gives 0.3.
 */
const seen = (part: number) => Math.min(1, part * 5, (1 - part) * 3);
/**
 * Scatters whole numbers between -1 and 1 in a fixed way, so a particle keeps its place from frame
 * to frame, where a random number would make it jump. Particle 0 gives 0.11 * 2.3 = 0.253, and so
 * -0.494. Another `of` gives a second series, as for the heights in the smoke.
 */
const thrown = (i: number, of = 1) => (((i * 0.618 + 0.11) * (of + 1.3)) % 1) * 2 - 1;

const NOTE = 'M-26 40C-26 18 14 12 20 30V-96L104 -120V-92L44 -74V34C44 70 -26 74 -26 40Z';
const HEART = 'M0 70C-120 -10 -86 -96 -36 -88C-14 -84 0 -64 0 -50C0 -64 14 -84 36 -88C86 -96 120 -10 0 70Z';
const STAR = 'M0 -80L20 -22L80 0L20 22L0 80L-20 22L-80 0L-20 -22Z';
const DROP = 'M0 -60C34 -10 40 10 40 24C40 50 20 62 0 62C-20 62 -40 50 -40 24C-40 10 -34 -10 0 -60Z';
const FLAME =
  'M0 60C-70 60 -84 -10 -50 -70C-44 -40 -26 -34 -18 -50C-30 -110 10 -150 22 -190C30 -120 92 -70 74 0C66 44 36 60 0 60Z';
const WATER = '#5AB4E0';
const PAPERS = ['#F2C23A', '#E0483E', '#3FA7D6', '#59B86A', '#FBF8F2', '#B06AD0'] as const;

const [ROWS, BROAD] = [6, 330] as const;
/**
 * Path of a brush that zigzags down the picture, cut off at `part` of its way. With 0.25, `end` is
 * 1.5: row 0 runs in full from x = -160 to 1160, and row 1 comes back half way, to x = 500 and y =
 * 380.
 */
const painted = (part: number) => {
  const points: Point[] = [[-200, 60]];
  const end = part * ROWS;
  for (let row = 0; row < end; row++) {
    const far = Math.min(1, end - row);
    const [from, to] = row % 2 ? [1160, -160] : [-160, 1160];
    points.push([from, 60 + row * 290], [from + (to - from) * far, 60 + row * 290 + 60 * far]);
  }
  return points.map(([x, y], i) => `${i ? 'L' : 'M'}${x.toFixed()} ${y.toFixed()}`).join('');
};

/**
 * `satisfies` checks the effects without widening their names to string, so ParticleEffectName can
 * be derived from the keys.
 */
const airs = {
  steam: ({ since, size }) =>
    many(5, 2.4, since, (part, i) =>
      dot(thrown(i) * 50 + 26 * wave(part + i / 3), -part * 330, (26 + 50 * part) * size, '#FFFFFF', 0.6 * seen(part)),
    ),
  smoke: ({ since, size, colour = '#B8B4C4' }) =>
    many(14, 2.2, since, (part, i) =>
      dot(
        thrown(i) * 240 * size + 50 * wave(part + i / 3),
        140 * thrown(i, 2) * size - part * 620,
        (60 + 130 * part) * (0.4 + 0.6 * size),
        mix(colour, '#FFFFFF', (i % 3) * 0.14),
        0.72 * seen(part),
      ),
    ),
  // The middle flame comes last so that it lies over the outer two. Height and lean swing at
  // different rates, 1.9 and 1.3 waves a second, so the flicker repeats only every 10 seconds. The
  // foot of the yellow flame is at 22 + 0.58 * 60 = 57, close to the orange one's at 60.
  flames: ({ since, size }) =>
    [-1, 1, 0]
      .map(i => {
        const tall = size * (1.5 + 0.22 * wave(since * 1.9 + i * 0.37)) * (i ? 0.8 : 1.1);
        const lean = 5 * wave(since * 1.3 + i * 0.6);
        return placed(
          i * 84 * size,
          0,
          lean + i * 8,
          tall,
          fill(FLAME, '#F0702A') + placed(0, 22, 0, 0.58, fill(FLAME, '#FFD24A')),
        );
      })
      .join(''),
  notes: ({ since, size, colour = '#2A2036' }) =>
    many(7, 3.2, since, (part, i) =>
      placed(
        (i % 2 ? 1 : -1) * (300 + 120 * thrown(i)) + 40 * wave(part + i / 4),
        260 - part * 900,
        16 * wave(part * 1.4 + i / 5),
        0.9 * size * Math.min(1, part * 6),
        `<path d="${NOTE}" fill="none" stroke="#FFF6E0" stroke-width="26" stroke-linejoin="round" stroke-opacity="${(0.8 * seen(part)).toFixed(2)}"/>${fill(NOTE, colour, seen(part))}`,
      ),
    ),
  hearts: ({ since, size, colour = '#E8384E' }) =>
    many(6, 2.6, since, (part, i) =>
      placed(
        thrown(i) * 300 * (0.3 + part),
        -part * 760,
        14 * wave(part + i / 4),
        (0.5 + 0.5 * part) * size * Math.min(1, part * 6),
        fill(HEART, colour, seen(part)),
      ),
    ),
  bubbles: ({ since, size }) =>
    many(9, 2.8, since, (part, i) => {
      const [x, y, r] = [
        thrown(i) * 260 * (0.3 + part) + 20 * wave(part * 2 + i / 3),
        -part * 900,
        (24 + 26 * (i % 3)) * size,
      ];
      return (
        dot(x, y, r, '#E4F6FF', 0.5 * seen(part)) +
        dot(x - r * 0.34, y - r * 0.36, r * 0.24, '#FFFFFF', 0.95 * seen(part))
      );
    }),
  // The stars' size follows half a sine wave, which is zero at both ends of the loop, so they need
  // no fading.
  sparks: ({ since, size, colour = '#FFE48A' }) =>
    many(9, 1.5, since, (part, i) =>
      placed(
        Math.cos(i * 2.4) * (130 + 230 * part) * size,
        Math.sin(i * 2.4) * (130 + 230 * part) * size,
        part * 60,
        0.9 * size * wave(part / 2),
        fill(STAR, colour),
      ),
    ),
  // Steps of 137 modulo 1000 spread the papers over one picture width: paper 8 gives 1096, and so
  // 96 - 500 = -404. The height of each rectangle swings between 4 and 26, as if the paper turned
  // over while falling.
  confetti: ({ since, size }) =>
    many(44, 3, since * 1.15, (part, i) =>
      placed(
        ((i * 137) % 1000) - 500 + 36 * wave(part * 2 + i / 7),
        -960 + part * 2500,
        i * 40 + part * 500,
        size,
        `<rect x="-17" y="-11" width="34" height="${(22 * Math.abs(wave(part * 2 + i / 5)) + 4).toFixed(1)}" fill="${PAPERS[i % PAPERS.length]}"/>`,
      ),
    ),
  tears: ({ since, size }) =>
    [-1, 1]
      .flatMap(side =>
        many(3, 1.4, since + (side > 0 ? 0.3 : 0), part =>
          placed(
            side * 158 * size,
            60 + part * part * 420,
            0,
            0.5 * Math.min(1, part * 4) * size,
            fill(DROP, '#8AD4FF'),
          ),
        ),
      )
      .join(''),
  // A single tear that does not loop. It swells for 0.8 seconds, runs down for 2.4 and is gone at
  // 3.2. At 2 seconds, `part` is 0.5 ** 1.4 = 0.38, so the drop is at y = 181 with its trail above
  // it.
  tear: ({ since, size }) => {
    const [full, part] = [Math.min(1, since / 0.8), (Math.max(0, since - 0.8) / 2.4) ** 1.4];
    const y = 56 + 330 * part;
    return part >= 1
      ? ''
      : `<path d="M-150 52L${(-156 - 14 * part).toFixed(1)} ${y.toFixed(1)}" stroke="#E4F6FF" stroke-width="13" stroke-linecap="round" stroke-opacity="0.5"/>` +
          placed(-156 - 14 * part, y, 0, 0.56 * full * size, fill(DROP, '#8AD4FF') + dot(-12, 22, 10, '#FFFFFF', 0.9));
  },
  // Petals fall once instead of looping: the last one starts at 6 * 0.42 = 2.52 seconds and is
  // gone at 4.72.
  petals: ({ since, size, colour = '#D8344E' }) =>
    Array.from({ length: 7 }, (_, i) => {
      const part = (since - i * 0.42) / 2.2;
      return part <= 0 || part >= 1
        ? ''
        : placed(
            thrown(i) * 60 + 90 * wave(part * 1.2 + i / 3) * part,
            60 + 900 * part ** 1.5,
            i * 70 + 130 * wave(part * 0.8 + i / 5),
            0.9 * size,
            fill('M0 -54C46 -34 44 30 0 54C-44 30 -46 -34 0 -54Z', mix(colour, '#FFFFFF', 0.12 * (i % 3))),
          );
    }).join(''),
  sweat: ({ since, size }) =>
    many(7, 1.6, since, (part, i) =>
      placed(
        (i % 2 ? 1 : -1) * (210 + 40 * (i % 3)) * size,
        -170 + 50 * (i % 3) + part * part * 460,
        0,
        0.46 * Math.min(1, part * 4) * size,
        fill(DROP, '#8AD4FF'),
      ),
    ),
  crumbs: ({ since, size, colour = '#F4E2B0' }) =>
    many(7, 0.9, since, (part, i) => dot(thrown(i) * 130 * part, part * part * 420, 11 * size, colour)),
  breath: ({ since, size, colour = '#FFFFFF' }) =>
    many(8, 1.1, since, (part, i) =>
      dot(
        (70 + part * 430) * size,
        26 * thrown(i) * (1 + 3 * part) - 16 * part,
        18 + 52 * part,
        colour,
        0.66 * seen(part),
      ),
    ),
  blaze: ({ since, size }) =>
    many(16, 0.8, since, (part, i) => {
      const [x, r] = [60 + part * 760 * size, (34 + 150 * part) * size];
      const y = thrown(i) * 150 * part * size;
      return dot(x, y, r, ['#F0702A', '#FFB03A', '#FFD24A'][i % 3]!, 0.9 * seen(part));
    }),
  tongue: ({ size }) =>
    `<path d="M-62 -10H62V${(100 * size).toFixed()}C62 ${(190 * size).toFixed()} -62 ${(190 * size).toFixed()} -62 ${(100 * size).toFixed()}Z" fill="#E8606A"/><path d="M0 8V${(72 * size).toFixed()}" fill="none" stroke="#B83A4A" stroke-width="8" stroke-linecap="round"/>`,
  noise: ({ since, size, colour = '#FFFFFF' }) =>
    many(4, 0.9, since, part => {
      const r = 130 + 420 * part;
      return `<path d="M${(r * 0.5).toFixed()} ${(-r * 0.86).toFixed()}A${r.toFixed()} ${r.toFixed()} 0 0 1 ${(r * 0.5).toFixed()} ${(r * 0.86).toFixed()}" fill="none" stroke="${colour}" stroke-width="${(22 * size).toFixed()}" stroke-linecap="round" stroke-opacity="${seen(part).toFixed(2)}"/>`;
    }),
  // Bursts within 0.3 seconds, holds until 0.5, then slides down and shrinks until 1.6, when the
  // blobs are dropped. The smaller drops come in after 0.3, underneath the blobs because they are
  // written first, and keep creeping down afterwards.
  splash: ({ since, size, colour = WATER }) => {
    const [burst, gone] = [Math.min(1, since / 0.3), Math.max(0, Math.min(1, (since - 0.5) / 1.1))];
    const blob = Array.from({ length: 15 }, (_, i) => {
      const turn = i * 2.4;
      const far = (90 + 46 * i) * burst;
      return dot(
        Math.cos(turn) * far,
        Math.sin(turn) * far * 1.2 + gone * gone * 1500,
        (280 - 7 * i) * burst * size * (1 - 0.4 * gone),
        i % 3 ? colour : mix(colour, '#FFFFFF', 0.4),
        0.94,
      );
    });
    const left = Array.from({ length: 13 }, (_, i) =>
      placed(
        thrown(i) * 460,
        thrown(i, 3) * 640 + Math.max(0, since - 0.6) * (40 + 30 * (i % 4)),
        0,
        0.5 + 0.22 * (i % 3),
        fill(DROP, mix(colour, '#FFFFFF', 0.34), 0.86),
      ),
    );
    return (since > 0.3 ? left.join('') : '') + (gone < 1 ? blob.join('') : '');
  },
  stream: ({ since, size, colour = '#A8622E' }) =>
    `<path d="M-13 0C-18 ${(120 * size).toFixed()} -10 ${(240 * size).toFixed()} -12 ${(300 * size).toFixed()}H12C16 ${(240 * size).toFixed()} ${(12 + 5 * wave(since * 2)).toFixed()} ${(120 * size).toFixed()} 13 0Z" fill="${colour}"/>`,
  // The path uses the picture's own coordinates, so the shift puts its point (500, 833) on the
  // anchor. `size` is the progress of the painting here, not a scale.
  paint: ({ size, colour = '#D8202E' }) =>
    `<path d="${painted(size)}" transform="translate(-500 -833)" fill="none" stroke="${colour}" stroke-width="${BROAD}" stroke-linecap="round" stroke-linejoin="round"/>`,
  beams: ({ since, size }) =>
    [0, 180]
      .map(turn =>
        placed(0, 0, turn + 9 * wave(since / 4), 1, fill('M0 -10L-1500 -250V250L0 10Z', '#FFF0B4', 0.5 * size)),
      )
      .join('') + dot(0, 0, 120 * size, '#FFF6D0', 0.8 * size),
  glow: ({ size, colour = '#FFE79A' }) =>
    [-1, 1].flatMap(side => [150, 104, 62].map(r => dot(side * 158, 0, r * size, colour, 0.34))).join(''),
  daylight: ({ size, colour = '#FFF2C0' }) => [900, 640, 400].map(r => dot(0, 0, r * size, colour, 0.4)).join(''),
  dusk: ({ size, colour = '#0C0A1E' }) =>
    `<rect x="-900" y="-1400" width="1800" height="2800" fill="${colour}" fill-opacity="${(0.82 * size).toFixed(2)}"/>`,
  zzz: ({ since, size, colour = '#FFFFFF' }) =>
    many(3, 3, since, (part, i) =>
      placed(
        260 + part * 220 + 20 * wave(part + i / 3),
        -40 - part * 480,
        -8,
        (0.5 + 0.8 * part) * size,
        `<path d="M-44 -50H44L-44 50H44" fill="none" stroke="${colour}" stroke-width="22" stroke-linejoin="round" stroke-linecap="round" stroke-opacity="${seen(part).toFixed(2)}"/>`,
      ),
    ),
} satisfies Record<string, (air: Air) => string>;
export type ParticleEffectName = keyof typeof airs;

const FINE = 0.5;

/**
 * Fits the longer side to `long` and centres the thing on the origin. A thing of 200 by 100 with
 * `long` 300 is scaled by 1.5, and `half` is [150, 75], the distance from its centre to its edges.
 */
export function drawScaledThing(thing: DrawnThing, long: number) {
  const { x, y, width, height } = measureThing(thing);
  const scale = long / Math.max(width, height);
  return {
    drawing: `<g transform="scale(${scale}) translate(${-x - width / 2} ${-y - height / 2})">${reduceOutlineWidth(drawThing(thing), FINE)}</g>`,
    half: [(width * scale) / 2, (height * scale) / 2] as Point,
  };
}

export function drawParticleEffect(
  { air, by, x = 0, y = 0, size, since = 0, turn = 0, colour, isMirrored, wide = 1 }: PortraitAddition,
  spots: PortraitAnchorPoints,
) {
  if (!air || size <= 0) return '';
  const [sx, sy] = spots[by];
  const drawn = (airs[air] as (air: Air) => string)({ since, size, colour });
  // Confetti is not enlarged for a wide picture but repeated sideways, 1000 apart. With `wide`
  // 2.2, `times` is ceil(0.6) = 1, which gives copies at -1000, 0 and 1000. The other effects are
  // scaled by `wide` instead.
  const times = air === 'confetti' ? Math.ceil((wide - 1) / 2) : 0;
  const all = Array.from(
    { length: 2 * times + 1 },
    (_, i) => `<g transform="translate(${(i - times) * 1000} 0)">${drawn}</g>`,
  );
  const scale = air === 'confetti' ? 1 : wide;
  return `<g transform="translate(${sx + x} ${sy + y}) rotate(${turn}) scale(${isMirrored ? -scale : scale} ${scale})">${all.join('')}</g>`;
}

export function drawAddedThing(
  { thing, by, x = 0, y = 0, size, turn = 0, isMirrored }: PortraitAddition,
  spots: PortraitAnchorPoints,
) {
  if (!thing || size <= 0) return '';
  const [sx, sy] = spots[by];
  return `<g transform="translate(${sx + x} ${sy + y}) rotate(${turn}) scale(${isMirrored ? -1 : 1} 1)">${drawScaledThing(thing, size).drawing}</g>`;
}
