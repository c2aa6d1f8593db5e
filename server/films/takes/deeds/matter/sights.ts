/*
 * Draws quiet sights that fill a shot by themselves: a coffin with a groping hand, a wall of
 * clocks, a row of sleepers of whom one wakes, a starry sky and mist over water. Each function
 * returns its own fixed view, mostly with a slow zoom, and works without state from earlier
 * frames. Where light matters, it goes into glow apart from the drawing, so that a dark sheet in
 * the drawing can lie under it.
 */
import { shade } from '../../../../../art/lib/colour';
import { group } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times, under } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { says } from './handling';

/** What is worth a picture of its own, though it only stands or hangs there. */

/** The lid moves, and a hand looks for something. */
export function risen(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  const part = from(0.12, 0.5);
  const hand = from(0.46, 0.66);
  const isEmpty = says(scene, /\bempty\b/);
  // The groping grows from nothing between 0.66 and 0.74, when the hand is fully up, so it doesn't
  // sway on the way out.
  const feel = from(0.66, 0.74) * 46 * Math.sin(now * 3.4);
  const shake = part > 0 && part < 1 ? 2.5 * Math.sin(now * 60) : 0;
  const wood = '#4A2C28';
  // The order of layers makes the depth: dark inside, hand, front board, lid. The clip cuts the
  // arm off at -140, and the front board, whose top is at -150, covers that cut. The powers of
  // part let the lid slide first and tip late: at 0.5 it has moved 165 but turned only 1.75
  // degrees.
  return {
    drawing:
      under(0, 8, 420) +
      fill('M-400 -150H400L372 0H-372Z', '#0E0A14') +
      (isEmpty || hand <= 0
        ? ''
        : group(
            { clip: 'M-900 -900H900V-140H-900Z' },
            place(
              line('M0 190C6 120 -4 60 0 0', '#1C1824', 46) +
                fill('M-27 40H27V66H-27Z', '#F4F0EA') +
                fill(
                  'M-22 42C-30 10 -34 -14 -30 -34L-40 -64Q-36 -76 -28 -66L-18 -40L-20 -88Q-12 -100 -6 -88L-3 -42L4 -92Q14 -102 18 -88L13 -40L26 -76Q36 -84 38 -70L26 -20C38 -30 52 -34 54 -24C44 -6 30 20 22 42Z',
                  '#D4DCD8',
                ),
              { x: -130 + feel, y: mix(40, -196, hand), turn: feel * 0.3 + 30 * from(0.7, 0.8), scale: 1.15 },
            ),
          )) +
      fill('M-410 -150H410L378 0H-378Z', wood) +
      fill('M-410 -150H410L406 -128H-406Z', shade(wood, -0.2)) +
      line('M-300 -76H-180M180 -76H300', '#C8A04A', 11) +
      place(
        fill('M-424 -30L-392 -64H392L424 -30V0H-424Z', shade(wood, -0.1)) +
          fill('M-424 -30H424V0H-424Z', shade(wood, 0.14)) +
          rect(-60, -54, 120, 12, '#C8A04A', 4),
        { x: 330 * part + shake, y: -150 + 20 * part ** 3, turn: 7 * part ** 2 },
      ) +
      many(16, 6, ({ between }) => {
        const own = (now * 0.3 + between(0, 1)) % 1;
        return disc(between(-420, 300) + 60 * own, -150 - 130 * own, between(26, 60), '#C8D4E4', between(9, 20), {
          opacity: 0.2 * part * (1 - own),
        });
      }),
    glow: shine(-140, -170, 360 * part, '#9AD0C8', 0.4),
    view: { x: 0, y: -180, zoom: mix(1.45, 1.7, time), isExact: true },
    isAlone: true,
  };
}

/** A wall of them, and none shows the same time. */
export function clocks(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  const told = scene.beat.told ?? '';
  const isBack = /\bback/.test(told);
  const isFast = isBack || /\b(?:fast|spin|rac|wild)/.test(told);
  const stops = /\b(?:stop|stand still|freeze)/.test(told);
  // gone is the turn of the long hand in degrees. A fast clock speeds up, to about 686 after 2
  // seconds, and back makes it negative. A stopping one halts after 1.6 seconds at 9.6 degrees.
  // Fast wins when the text has both.
  const gone = isFast ? (isBack ? -1 : 1) * now ** 1.4 * 260 : (stops ? Math.min(now, 1.6) : now) * 6;
  const tones = ['#6E4A34', '#B8863A', '#3E5A6A', '#8A3E3A', '#4E6A4A', '#D8B87A', '#5A4668'];
  const all = many(15, 12, ({ between }, i) => {
    // Five columns and three rows, centred on zero: i = 7 is column 2 of row 1 and lands in the
    // middle, give or take the jitter. The whole wall is later moved up by 360 to where the view
    // looks.
    const [column, line1] = [i % 5, Math.floor(i / 5)];
    const [x, y] = [(column - 2) * 262 + between(-22, 22), (line1 - 1) * 258 + between(-18, 18)];
    const r = between(78, 118);
    const start = between(0, 360);
    const isSquare = i % 4 === 2;
    // The hand points up from the centre of the clock, so turn swings it about that point. The
    // short one gets gone / 12, as on a real clock.
    const hand = (long: number, wide: number, turn: number) =>
      place(fill(`M${-wide} 8L0 ${-long * r}L${wide} 8Z`, '#1E1A26'), { turn });
    const tone = tones[i % 7]!;
    return place(
      (i % 5 === 1
        ? place(line(`M0 ${r}V${r + 74}`, '#C8A04A', 5) + disc(0, r + 78, 19, '#E8C05A'), {
            turn: 9 * Math.sin(now * 4 + i),
          })
        : '') +
        (isSquare ? rect(-r, -r, r * 2, r * 2, tone, 16) : disc(0, 0, r, tone)) +
        disc(0, 0, r * 0.82, i % 3 ? '#F8F0DC' : '#E8E4D8') +
        times(12, k => place(rect(-2, -r * 0.76, 4, r * 0.13, '#2A2430'), { turn: k * 30 })) +
        hand(0.44, 5, start + gone / 12) +
        hand(0.66, 3.6, start * 3 + gone) +
        disc(0, 0, 6, '#C8342E'),
      { x, y },
    );
  });
  const keeper = scene.others.find(one => one.isPerson);
  return {
    drawing: place(all, { y: -360 }) + (keeper ? keeper.draw({ y: 80, pose: { isBehind: true, nod: -8 } }) : ''),
    view: { x: 0, y: -360, zoom: mix(1.06, 1.2, scene.time), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/** In the dark, one beside the other; and then one of them looks at us. */
export function awake(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const now = time * seconds;
  // The eyes come on from 0.42 to 0.47, flicker between 1 and 0.3 until 0.56, then stay lit. The
  // face below opens only above 0.5, so it flickers along.
  const on = from(0.42, 0.47) * (time > 0.47 && time < 0.56 ? (Math.sin(now * 50) > -0.2 ? 1 : 0.3) : 1);
  const gap = one.wide * 1.25;
  // Place 3, the middle, is left empty for the one who wakes. That one is drawn apart, since its
  // head position is needed for the lights.
  const row = times(7, i => {
    const x = (i - 3) * gap;
    return i === 3
      ? ''
      : one.draw({
          x,
          y: -18,
          pose: {
            face: 'shut',
            arms: [
              [4, 2],
              [-4, -2],
            ],
          },
        });
  });
  const middle = one.act({
    pose: {
      face: on > 0.5 ? 'calm' : 'shut',
      arms: [
        [4, 2],
        [-4, -2],
      ],
    },
  });
  // The head comes from the same act call as the drawing, so the two eye lights sit on the pose
  // that is shown. The view also moves in on this point from 0.3 onwards.
  const [hx, hy] = middle.head;
  return {
    drawing: `${row}${middle.drawing}${rect(-3000, -3000, 6000, 6000, '#04060E', 0, { opacity: mix(0.74, 0.56, on) })}`,
    glow:
      shine(hx, hy, 210 * on, '#6AE0FF', 0.75) +
      [-1, 1].map(way => shine(hx + way * 15 * one.high, hy, 34 * on, '#E8FCFF', 1)).join(''),
    view: { x: hx * 0.6, y: mix(-300, hy + 40, from(0.3, 1)), zoom: mix(1.25, 2.3, from(0.3, 1)), isExact: true },
    isAlone: true,
  };
}

/** More of them than anybody could count, and again in the water. */
export function starry(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  const isWater =
    scene.ground === 'water' ||
    /\b(?:water|lake|sea|river|pond|pool|oasis)\b/.test(`${scene.beat.told} ${scene.setting}`);
  // The same stars are used twice, so the reflection matches the sky. Its transform maps -170 to
  // the water level at -60 and flattens the rest to 0.42: a star at -1000 shows at about 289, so
  // the highest lie nearest to us.
  const [all, level] = [starlight(170, -170, { top: -1000, wide: 1100, time: now * 0.3 }), -60];
  return {
    drawing: rect(-3000, -3000, 6000, 6000, '#060A22', 0, { opacity: 0.42 }),
    glow:
      all +
      many(9, 4, ({ between }) => shine(between(-900, 900), between(-900, -380), between(18, 42), '#CFE2FF', 0.9)) +
      (isWater
        ? `<g transform="translate(${(5 * Math.sin(now * 1.4)).toFixed(1)} ${level}) scale(1 -0.42) translate(0 170)" opacity="0.75">${all}</g>`
        : ''),
    view: { x: 0, y: -380, zoom: mix(1, 1.08, scene.time), isExact: true },
    isAlone: true,
  };
}

/** A lake or a river by itself, and what rises from it. */
export function misty(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  return {
    drawing: many(46, 6, ({ between }, i) => {
      // Each puff rises 200 in a loop of about 8 seconds. Its opacity follows half a sine and is
      // zero at both ends, which hides the jump back down.
      const own = (now * 0.12 + between(0, 1)) % 1;
      return disc(
        between(-1000, 1000) + 50 * Math.sin(now * 0.4 + i),
        between(-90, 120) - 200 * own,
        between(90, 210),
        '#FFFFFF',
        between(20, 54),
        { opacity: 0.3 * Math.sin(own * Math.PI) },
      );
    }),
    view: { x: 0, y: -260, zoom: mix(1.2, 1.3, scene.time), isExact: true },
    isAlone: true,
  };
}
