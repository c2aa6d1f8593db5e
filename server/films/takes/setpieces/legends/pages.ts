/*
 * Draws two close-up desk scenes as SVG text: a book that opens and lets its letters fly off, and
 * a map that comes alive and spills over the table. Both functions take fractions of the scene
 * through from for the staged steps and a running clock for the motion that loops, then return a
 * drawing, a glow and a view. Pieces are joined in painting order, so the desk covers the lower
 * part of whoever sits behind it. Heights are measured from TOP, and without by[0] the rest still
 * draws.
 */
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { signed } from '../adventure/frame';
import { clockOf, isUpright } from '../kit';

/** What is written and drawn doesn't stay where it is. */

const TOP = -236;
const desk = () =>
  rect(-1000, TOP, 2000, 900, '#5E3A2E') +
  rect(-1000, TOP - 6, 2000, 40, '#8A5A3E', 8) +
  times(9, i => rect(-980 + i * 220, TOP + 70, 200, 800, '#4E2E26', 8));

/**
 * J, Q, X and Z are left out, which leaves 22 letters. They are picked by i modulo the length, so
 * the string may change but must not be empty, or signed would get undefined.
 */
const LETTERS = 'ABCDEFGHIKLMNOPRSTUVWY';
/** A book is opened, and its letters have waited for that. */
export function letterflight(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0];
  // Divides by the person's own height, so that tall and short people come out equally large: 520
  // gives 1.2 and 312 gives 2, both 624 high before the zoom.
  const size = one ? (1.2 * 520) / one.tall : 1;
  const [opens, pours] = [from(0.1, 0.28), from(0.24, 0.4)];
  const y = TOP - 8;
  const half = isUp ? 190 : 220;
  // The hands start 60 to either side of the middle and end 8 beyond the page edges, 228 in a wide
  // picture, so they seem to push the covers apart. The face is chosen from the last mood
  // backwards: love wins over surprise, and surprise over calm.
  const seen = one?.act({
    x: 0,
    y: 14,
    scale: size,
    hands: [
      [mix(60, half + 8, opens), y - 14],
      [mix(-60, -half - 8, opens), y - 14],
    ],
    pose: {
      gaze: 0.1,
      nod: mix(14, -10, from(0.4, 0.62)),
      face: from(0.74, 0.82) > 0.5 ? 'love' : pours > 0.4 ? 'surprise' : 'calm',
      wind: 0.5 * pours,
      wave: clock,
    },
  });
  // With side as -1 or 1 the x values are mirrored around the spine at 0. The lines of writing
  // fade from 0.8 to 0.16 opacity as pours reaches 1, as if the text were leaving the paper.
  const page = (side: number) =>
    fill(
      `M0 ${y + 4}Q${side * half * 0.5} ${y - 42} ${side * half} ${y - 8}L${side * (half + 26)} ${y + 74}Q${side * half * 0.5} ${y + 34} 0 ${y + 92}Z`,
      side < 0 ? '#FFF4D6' : '#F6E6BE',
    ) +
    times(5, i =>
      line(
        `M${side * 26} ${y + 22 + i * 13}Q${side * half * 0.5} ${y - 12 + i * 13} ${side * (half - 8)} ${y + 8 + i * 12}`,
        '#C8A468',
        4,
        { opacity: 0.8 * (1 - pours * 0.8) },
      ),
    );
  const cover = fill(
    `M0 ${y + 100}Q${-half * 0.5} ${y + 46} ${-half - 38} ${y + 86}L${-half - 8} ${y - 18}Q${-half * 0.5} ${y - 50} 0 ${y - 4}Q${half * 0.5} ${y - 50} ${half + 8} ${y - 18}L${half + 38} ${y + 86}Q${half * 0.5} ${y + 46} 0 ${y + 100}Z`,
    '#7A2E3E',
  );
  const shut =
    rect(-112, y - 26, 224, 96, '#7A2E3E', 8) +
    rect(-112, y + 46, 224, 20, '#F6E6BE', 4) +
    rect(-80, y - 8, 160, 34, '#E8B84A', 6);
  // There is no half-way shape, just a swap at 0.5. The cover goes first because the pages are
  // painted over it and leave its rim showing.
  const book = opens > 0.5 ? cover + page(-1) + page(1) : shut;
  const letters = many(46, 6, ({ between }, i) => {
    // A letter's life runs from 0 to 1 and repeats, shifted by i/46 so that the letters are spread
    // over the whole height. The clock must not be negative: the remainder keeps its sign, and a
    // negative own would turn own ** 0.7 into NaN.
    const own = (clock * 0.19 + i / 46) % 1;
    // Later letters take longer to reach their full size: number 0 is done at 0.3, number 45 at
    // about 0.5.
    const born = from(0.24, 0.3 + 0.2 * (i / 46));
    const wide = 60 + 330 * own ** 0.7;
    const a = i * 2.4 + clock * 1.3 + own * 5;
    const high = between(26, 58) * (0.6 + own);
    // The scale hides the jump from the top back to the page: it is 0 at the start of a life, full
    // from an eighth on, and sinks to 0 again over the last sixth.
    return place(signed(LETTERS[i % LETTERS.length]!, 0, 0, high, i % 3 ? '#FFD65A' : '#FFF2B0'), {
      x: Math.cos(a) * wide,
      y: y - 20 - 800 * own + 40 * Math.sin(a),
      turn: 26 * Math.sin(a + clock),
      scale: born * Math.min(1, own * 8) * Math.min(1, (1 - own) * 6),
    });
  });
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#120A2A', 0, { opacity: 0.34 * pours }) +
      (seen?.drawing ?? '') +
      desk() +
      book +
      letters,
    glow: shine(0, y + 10, 360, '#FFD878', 0.55 * pours),
    view: { x: 0, y: isUp ? -430 : -390, zoom: (isUp ? 1.9 : 1.4) * (1 + 0.06 * scene.time), isExact: true },
    isAlone: true,
  };
}

/** The river on it runs, a small ship sails, and some of it is on the floor already. */
export function livemap(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0];
  const size = one ? (1.2 * 520) / one.tall : 1;
  const [moves, sees, spills] = [from(0.2, 0.36), from(0.42, 0.5), from(0.64, 0.84)];
  const w = isUp ? 330 : 440;
  const [top, low] = [TOP - 40, TOP + 210];
  // Turns map coordinates into picture coordinates: u goes from -1 to 1 across, v from 0 at the
  // far edge to 1 at the near one. The far edge is narrower, so with w 440 a u of 1 lies at 378
  // there and at 440 in front.
  const at = (u: number, v: number): Point => [u * mix(w * 0.86, w, v), mix(top, low, v)];
  // Gives the river's u at depth v: a fixed course, plus a travelling wave that moves switches on.
  // Banks, ripples, ship and waterfall all ask this function, so they stay together if the course
  // is changed.
  const bed = (v: number) => 0.34 * Math.sin(v * 5.2 + 0.6) + moves * 0.16 * Math.sin(v * 9 - clock * 3.2);
  const banks = times(22, i => {
    const v = i / 21;
    const [x, y] = at(bed(v), v);
    return `${i ? 'L' : 'M'}${x.toFixed(0)} ${y.toFixed(0)}`;
  });
  // The outline stands on y 0, so a larger k lifts the summit and leaves the foot in place. If the
  // told text speaks of growing or rising, k is multiplied by up to 2.9.
  const peak = (u: number, v: number, k: number) => {
    const [x, y] = at(u, v);
    return place(
      fill('M-34 0L0 -52L34 0Z', '#B08A5A') +
        fill('M0 -52L34 0H6Z', '#8A6238') +
        fill('M-10 -36L0 -52L10 -36L2 -30Z', '#FFFDF0'),
      { x, y, scale: k },
    );
  };
  // "And the mountains grow out of it."
  const grown =
    1 + 1.9 * moves * (/\b(?:grow|rise|rising|growing)\w*\b/i.test(scene.beat.told ?? '') ? from(0.3, 0.9) : 0);
  const tree = (u: number, v: number) => {
    const [x, y] = at(u, v);
    return disc(x, y - 20, 15, '#5E8A4E', 19) + line(`M${x} ${y}v-8`, '#6A4A2A', 6);
  };
  // The ship waits at 0.12 until moves is complete at 0.36, then sails on to 0.92. Its scale is
  // multiplied by moves, so it has no size while the river still stands.
  const ship = 0.12 + 0.8 * from(0.36, 1);
  const [sx, sy] = at(bed(ship), ship);
  const map =
    fill(
      `M${-w * 0.86 - 12} ${top - 10}H${w * 0.86 + 12}L${w + 16} ${low + 12}Q0 ${low + 30} ${-w - 16} ${low + 12}Z`,
      '#C89A5A',
    ) +
    fill(`M${-w * 0.86} ${top}H${w * 0.86}L${w} ${low}Q0 ${low + 16} ${-w} ${low}Z`, '#F6E4B4') +
    line(`M${-w * 0.8} ${top + 14}H${w * 0.8}L${w * 0.93} ${low - 14}H${-w * 0.93}Z`, '#B8864A', 5) +
    [0.2, 0.42, 0.62]
      .map(
        (v, i) =>
          peak(-0.62 + i * 0.1, v, (0.9 + v * 0.5) * grown) + peak(-0.44 + i * 0.06, v + 0.12, (0.7 + v * 0.5) * grown),
      )
      .join('') +
    times(9, i => tree(0.42 + 0.14 * (i % 3), 0.3 + 0.17 * Math.floor(i / 3))) +
    line(banks, '#2E7AB8', 46) +
    line(banks, '#5AB4E8', 32) +
    times(9, i => {
      const v = (i / 9 + clock * 0.16 * moves) % 1;
      const [x, y] = at(bed(v), v);
      return line(`M${x - 12} ${y}q8 -7 14 0t14 0`, '#E6F8FF', 5, { opacity: moves });
    }) +
    place(
      fill('M-26 -6H26L16 12H-16Z', '#8A4A2E') +
        line('M0 -6V-46', '#5A3424', 5) +
        fill('M4 -46L30 -14H4Z', '#FFFFFF') +
        fill('M-4 -42L-24 -14H-4Z', '#F2D8D8'),
      { x: sx, y: sy - 6, scale: (0.9 + ship * 0.5) * moves, turn: 7 * Math.sin(clock * 3) },
    ) +
    place(line('M0 -34V34M-34 0H34', '#8A5A2E', 4) + fill('M0 -40L9 0L0 40L-9 0Z', '#D8343E'), {
      ...{ x: at(0.74, 0.84)[0], y: at(0.74, 0.84)[1] },
      scale: 0.9,
    });
  const [ex] = at(bed(1), 1);
  // The fall begins where the river leaves the near edge and sways with it. The streaks' travel is
  // scaled by spills too, so they lengthen their run along with the water.
  const falls =
    spills > 0
      ? fill(`M${ex - 26} ${low - 8}H${ex + 26}L${ex + 32} ${low + 700 * spills}H${ex - 32}Z`, '#5AB4E8') +
        times(5, i => line(`M${ex - 16 + i * 8} ${low + ((clock * 500 + i * 140) % 600) * spills}v50`, '#E6F8FF', 5))
      : '';
  const quill: Point = [110 + 26 * Math.sin(clock * 6), TOP - 16];
  // At sees 0.4 the pose changes in one step: both hands fly up and the quill is no longer held.
  // Before that the first hand follows the quill point, which swings 26 to either side of 110.
  const seen = one?.act({
    x: 0,
    y: 14,
    scale: size,
    hands:
      sees > 0.4
        ? [
            [150, -430],
            [-150, -420],
          ]
        : [quill, [-150, TOP - 20]],
    holds: sees > 0.4 ? undefined : [held({ name: 'quill' }, { turn: 24 }), undefined],
    pose: {
      gaze: 0.1,
      nod: sees > 0.4 ? mix(14, 6, from(0.6, 0.7)) : 16,
      face: sees > 0.4 ? (from(0.8, 0.88) > 0.5 ? 'laugh' : 'shocked') : 'calm',
      lean: 0,
    },
  });
  return {
    drawing:
      (seen?.drawing ?? '') +
      desk() +
      map +
      falls +
      place(disc(0, 0, 24, '#1E2440', 20) + rect(-14, -30, 28, 16, '#2E3458', 4), { x: -w * 0.98, y: TOP - 6 }),
    glow: shine(sx, sy, 220, '#BFECFF', 0.5 * moves) + shine(-w, TOP - 200, 330, '#FFC46A', 0.3),
    view: { x: 0, y: isUp ? -330 : -300, zoom: (isUp ? 1.72 : 1.34) * (1 + 0.08 * scene.time), isExact: true },
    isAlone: true,
  };
}
