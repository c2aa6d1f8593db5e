/*
 * Paints wide views and deep passages, from floating islands to a stone maze. Most scenes put sky
 * and distance on the canvas first, then build the near parts as SVG markup and light them from
 * one point; the plain ground texture is computed pixel by pixel instead. Both the calls and the
 * joined strings run from far to near, because later work covers earlier work. Markup uses H, at
 * 1000 units per picture width, and canvas calls use h.
 */
import { darkenColour, INK_COLOUR, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import {
  mixLinearColours as blend,
  dice,
  fractalNoise,
  type LinearColour,
  smoothstep,
  toLinearColour,
} from '../../lib/light';
import { paintCity, paintFog, paintRidge, paintWater } from '../scenery';
import { castleScenes } from './castles';
import { paintSeaOfClouds } from './cities';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { drawTownSight } from './towns';
import { block, drawConeRoof, flatShape, paintDrawingLitFromPoint } from './walls';

/**
 * Posts are added before the rails, which cover their upper ends, and the pots come last so that
 * they stand in front.
 */
function balustrade(view: PlacePaintingContext) {
  const { c, h, p } = view;
  const H = h * 1000;
  const [top, low] = [H * 0.66, H * 0.82];
  // The steps down the right side, 0.36 and then 0.3 of the gap, are repeated upwards on the left.
  // That brings the outline back to its start and keeps the post symmetrical, so change both sides
  // together.
  const post = (x: number) =>
    flatShape(
      `M${x - 11} ${top + 26}h22c-6 26 15 44 15 ${(low - top) * 0.36}s-15 34 -15 ${(low - top) * 0.3}h-22c0 -16 -15 -26 -15 ${-(low - top) * 0.3}s9 -26 15 ${-(low - top) * 0.36}Z`,
      '#D0C4BC',
    );
  // The circles wind outwards in a spiral. Every third one is pink, so i = 2, 5, 8 and 11 are the
  // blossoms.
  const pot = (x: number, s: number) =>
    flatShape(`M${x - 50 * s} ${low - 60 * s}h${100 * s}l${-16 * s} ${100 * s}h${-68 * s}Z`, '#B0603E') +
    repeatDrawing(
      13,
      i =>
        `<circle cx="${x + Math.cos(i * 2.4) * (18 + i * 4) * s}" cy="${low - 96 * s + Math.sin(i * 2.4) * (14 + i * 3) * s}" r="${22 * s}" fill="${['#3E7E44', '#57A052', '#E8608A'][i % 3]}"/>`,
    );
  const stone =
    flatShape(`M-10 ${low}H1010V${H + 10}H-10Z`, '#A89C98') +
    repeatDrawing(
      6,
      i => `<path d="M-10 ${low + (H - low) * (i / 6) ** 1.6}H1010" stroke="#8A7E7C" stroke-width="4"/>`,
    ) +
    repeatDrawing(15, i => post(20 + i * 68)) +
    flatShape(`M-10 ${top}H1010V${top + 30}H-10ZM-10 ${low - 12}H1010V${low + 12}H-10Z`, '#E4D8CE') +
    pot(70, 1.1) +
    pot(936, 1.2);
  paintDrawingLitFromPoint(c, stone, p, { x: 0.5, y: h * 0.5 }, 0.6);
}

export const skyIslandScenes = {
  skyislands(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.9);
    const H = h * 1000;
    const random = dice(seed + 3);
    const late = !isDaylightPalette(p);
    // Returns the markup for one island: y is its grass line, s half its width and far how much
    // its rock and plants fade into the lowest sky tone. It draws from the shared random, so the
    // order in which islands are made affects their shapes.
    const island = (x: number, y: number, s: number, i: number, far: number) => {
      const air = (tone: string) => mix(tone, p.sky.at(-1)!, far);
      const [rock, grass] = [air('#8A6E5E'), air('#6AAE4C')];
      // Lower edge of the turf, left to right. The square root is zero at both ends, so the turf
      // tapers towards the tips apart from a small random sag.
      const rim = Array.from({ length: 13 }, (_, k) => {
        const at = -1 + k / 6;
        return `L${x + at * s} ${y + Math.sqrt(1 - at * at) * s * (0.08 + random() * 0.03) + random() * s * 0.03}`;
      }).join('');
      // Lower edge of the rock, right to left. Depth cycles through three lengths to look jagged:
      // at the centre, k = 5 with i = 0 gives 0.72 + 0.32, plus the fixed 0.08, so 1.12 times s.
      const under = Array.from({ length: 11 }, (_, k) => {
        const at = 0.92 - (k / 10) * 1.84;
        return `L${x + at * s} ${y + (1 - Math.abs(at) ** 1.5) * s * (0.72 + ((k * 7 + i) % 3) * 0.16) + s * 0.08}`;
      }).join('');
      const fall = (at: number, wide: number, long: number) =>
        flatShape(
          `M${x + at * s} ${y + s * 0.02}q${wide * 0.4} ${s * 0.06} ${wide * 0.2} ${long}h${wide}q${-wide * 0.3} ${-long * 0.6} ${-wide * 0.1} ${-long}Z`,
          '#EAFBFF',
        ) +
        flatShape(`M${x + at * s + wide * 0.5} ${y + s * 0.06}v${long * 0.9}h${wide * 0.2}v${-long * 0.9}Z`, '#A8DCF0');
      const tree = (at: number, size: number) =>
        `<path d="M${x + at * s} ${y}v${-size * 0.7}" stroke="${air('#6A4A34')}" stroke-width="${size * 0.14}"/>` +
        repeatDrawing(
          5,
          k =>
            `<circle cx="${x + at * s + Math.cos(k * 1.26) * size * 0.26}" cy="${y - size * 0.86 + Math.sin(k * 1.26) * size * 0.2}" r="${size * 0.3}" fill="${air(k % 2 ? '#3E8A44' : '#5AA650')}"/>`,
        );
      // The caller adds the seed to i, so the seed decides which two of the six islands carry a
      // house.
      const house =
        i % 3 === 0
          ? block(x + s * 0.1, y + 4, s * 0.3, s * 0.3, air('#F0E4CC')) +
            drawConeRoof(x + s * 0.1, y - s * 0.28, s * 0.46, s * 0.34, air('#B8503E')) +
            flatShape(
              `M${x + s * 0.02} ${y - s * 0.1}h${s * 0.07}v${-s * 0.1}h${-s * 0.07}Z`,
              late ? '#FFD070' : '#5A6A78',
            )
          : '';
      // The first waterfall goes in before the rock, which hides its top; the second goes last and
      // spills over the front. The rim was built left to right, so it is split and reversed to
      // lead back from the right tip, otherwise the turf's outline would cross itself. The filter
      // drops the empty piece before the first L.
      return (
        fall(-0.5, s * 0.13, s * (1.2 + random() * 0.5)) +
        flatShape(`M${x + s} ${y}${under}L${x - s} ${y}Z`, rock) +
        flatShape(
          `M${x + s * 0.1} ${y + s * 0.06}L${x + s * 0.92} ${y + s * 0.1}L${x + s * 0.3} ${y + s * 0.66}L${x + s * 0.04} ${y + s * 0.9}Z`,
          darkenColour(rock, 0.2),
        ) +
        flatShape(
          `M${x - s} ${y}Q${x - s * 0.5} ${y - s * 0.14} ${x} ${y - s * 0.1}T${x + s} ${y}${rim
            .split('L')
            .toReversed()
            .filter(Boolean)
            .map(one => `L${one}`)
            .join('')}Z`,
          grass,
        ) +
        tree(-0.66, s * 0.34) +
        tree(0.62, s * 0.42) +
        tree(-0.2, s * 0.26) +
        house +
        fall(0.42, s * 0.1, s * (0.9 + random() * 0.5))
      );
    };
    // Listed far to near, with the fade falling from 0.66 to 0. Islands are painted one at a time,
    // not as a single string, so that fog can go between them.
    for (const [i, [x, y, s, far]] of (
      [
        [760, 0.2, 70, 0.66],
        [120, 0.3, 90, 0.6],
        [520, 0.34, 60, 0.6],
        [880, 0.4, 120, 0.42],
        [220, 0.5, 170, 0.26],
        [640, 0.6, 250, 0],
      ] as const
    ).entries()) {
      paintDrawingLitFromPoint(
        c,
        island(x, H * y, s * u, i + seed, far),
        p,
        { x: 0.4, y: h * 0.3 },
        late ? 0.56 : 0.74,
      );
      // Laid after the fourth island, so the last two stand clear in front of the haze.
      if (i === 3) paintFog(c, h * 0.56, h * 0.2, p.sky.at(-1)!, { seed, strength: 0.3 });
    }
    paintSeaOfClouds(view, [0.88, 0.96]);
  },
  underfoot({ c, p, seed }: PlacePaintingContext) {
    const [bright, dark] = p.isSnowy
      ? [toLinearColour('#F6F9FF'), toLinearColour('#B4C4E4')]
      : [toLinearColour('#F0D098'), toLinearColour('#B88A56')];
    const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
    c.paint(null, (x, y): LinearColour => {
      // Snow gets no ripples. On sand, 74 radians per picture width makes about 12 ridges over
      // that distance, and the terms added inside the sine bend them so they don't run straight.
      const ripple = p.isSnowy
        ? 0
        : Math.sin(y * 74 + Math.sin(x * 7 + seed) * 2.4 + fractalNoise(x * 5, y * 5, seed, 3) * 7) * 0.16;
      // Ripples, fine grain and broad patches vary the blend around 0.6. The sum isn't clamped, so
      // a value over 1 goes beyond the bright tone.
      const part =
        0.6 +
        ripple +
        (fractalNoise(x * 120, y * 120, seed, 2) - 0.5) * 0.34 +
        (fractalNoise(x * 4, y * 4, seed + 3, 3) - 0.5) * 0.5;
      return [0, 1, 2].map(
        k => (dark[k]! + (bright[k]! - dark[k]!) * part) * (0.36 + key[k]! * 0.55 + shadow[k]! * 0.15),
      ) as unknown as LinearColour;
    });
  },
  coastroad(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.5);
    paintRidge(c, h * 0.505, p.far, { height: 0.08 * u, seed, sharp: 0.3, mist: p.sky.at(-1) });
    paintWater(c, h * 0.51, mix(p.middle, '#0C6A8A', 0.55), { ripple: 1.1, seed });
    // Three headlands from far to near. Each one reaches less far across than the last, starts
    // lower, stands taller and takes less of the distant tone.
    for (const [i, [reach, low]] of (
      [
        [0.62, 0.585],
        [0.44, 0.64],
        [0.26, 0.74],
      ] as const
    ).entries()) {
      // The land slopes down to its base at reach. At x = 0 the nearest headland rises 0.34 above
      // a base of 0.74, so it tops out near 0.4 of h before the noise. The clamp keeps the
      // fractional power away from negative numbers, which would give NaN.
      const top = (x: number) =>
        h * (low - Math.max(0, 1 - x / reach) ** 0.8 * (0.2 + i * 0.07)) +
        (fractalNoise(x * 12, i, seed, 4) - 0.5) * 0.04;
      const tone = mix('#B89A7A', p.far, 0.5 - i * 0.2);
      const [lit, dark, green] = [
        toLinearColour(mix(tone, p.key, 0.3)),
        toLinearColour(mix(tone, p.shadow, 0.45)),
        toLinearColour(mix('#6E9A4A', p.far, 0.4 - i * 0.18)),
      ];
      // The second smoothstep takes its edges in descending order, so coverage fades from 1 to 0
      // just below the foot of the land.
      c.paint(
        c.mask((x, y) =>
          x < reach
            ? smoothstep(top(x) - 0.002, top(x) + 0.002, y) * smoothstep(h * (low + 0.012), h * (low + 0.008), y)
            : 0,
        ),
        (x, y): LinearColour => {
          const part = smoothstep(0.35, 0.65, fractalNoise(x * 20, y * 9, seed + i, 4));
          // A band under the skyline stays green, with noise varying its depth. Below it the cliff
          // mixes lit and shaded rock.
          if (y - top(x) < 0.024 + fractalNoise(x * 30, 2, seed, 2) * 0.03) return green;
          return blend(dark, lit, part);
        },
      );
    }
    const H = h * 1000;
    // A larger by pushes the upper edge up and the lower edge down, so road(14) is a wider verge
    // that shows as a border around road(0).
    const road = (by: number) =>
      `M-10 ${H * 0.77 - by}Q500 ${H * 0.755 - by} 1010 ${H * 0.79 - by}V${H * 0.96 + by}Q500 ${H * 0.93 + by} -10 ${H * 0.95 + by}Z`;
    const rail =
      repeatDrawing(15, i => flatShape(`M${i * 72} ${H * 0.772}v-46h11v46Z`, '#C8CCD4')) +
      flatShape(
        `M-10 ${H * 0.738}Q500 ${H * 0.724} 1010 ${H * 0.752}v17Q500 ${H * 0.737} -10 ${H * 0.751}Z`,
        '#E8ECF0',
      );
    const ground =
      flatShape(road(14), '#C8B08A') +
      flatShape(road(0), '#5E606A') +
      repeatDrawing(
        9,
        i =>
          `<path d="M${i * 124 - 20} ${H * (0.853 + Math.sin(i * 0.5) * 0.002)}h70" stroke="#F4F0E4" stroke-width="9"/>`,
      ) +
      flatShape(`M-10 ${H * 0.96}Q500 ${H * 0.94} 1010 ${H * 0.97}V${H + 10}H-10Z`, mix('#7E9A4E', p.near, 0.2));
    paintDrawingLitFromPoint(c, ground + rail, p, { x: 0.5, y: h * 0.5 }, p.hasStars ? 0.46 : 0.68);
  },
  terrace(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.7);
    paintCity(c, h * 0.68, p.far, { height: 0.4 * u, seed, count: 18, windows: p.glow, lit: 0.3, strength: 0.9 });
    paintFog(c, h * 0.6, h * 0.12, p.sky.at(-1)!, { strength: 0.4 });
    // The town sight goes between the two rows of buildings, so the nearer row overlaps its foot.
    // A free value of 0 is respected, because the fallback of 0.8 applies only to null or
    // undefined.
    if (p.town)
      paintDrawingLitFromPoint(
        c,
        drawTownSight(p.town, (p.free ?? 0.8) * 1000, h * 800, 1.4 * u),
        p,
        { x: 0.6, y: h * 0.4 },
        p.hasStars ? 0.5 : 0.7,
      );
    // The nearer row is lower when there is a sight behind it, 0.2 instead of 0.34, so that less
    // of the sight is hidden.
    const height = (p.town ? 0.2 : 0.34) * u;
    paintCity(c, h * 0.8, p.middle, { height, seed: seed + 7, count: 13, windows: p.glow, lit: 0.36 });
    balustrade(view);
    if (!isDaylightPalette(p)) for (const x of [0.07, 0.93]) paintLamp(c, x, h * 0.64, '#FFC878', 0.008, 0.7);
  },
  // Builds a corridor from five wall segments on each side, set between six frames numbered from
  // the far end.
  labyrinth(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintSceneSky(view, 0.5);
    const H = h * 1000;
    const stone = '#8E8890';
    // Frame 0 is the far wall and frame 5 lies outside the picture, so the nearest segments run
    // off its edges. The power makes the steps grow towards the viewer: frame 3 has a part of
    // about 0.42 and a half-width of about 300.
    const frame = (i: number) => {
      const part = (i / 5) ** 1.7;
      return { half: 90 + part * 500, top: H * (0.36 - part * 0.42), low: H * (0.58 + part * 0.5) };
    };
    const wall = (side: 1 | -1, i: number) => {
      const [a, b] = [frame(i), frame(i + 1)];
      const [x, z] = [500 + side * a.half, 500 + side * b.half];
      // Every third segment is an opening, drawn as a flat dark panel at the far frame's height.
      // The right side is offset by one, so openings never face each other: with seed 0 they fall
      // at 0 and 3 on the left and at 2 on the right.
      if ((i + (side > 0 ? 1 : 0) + seed) % 3 === 0)
        return (
          flatShape(`M${x} ${a.top}H${z}V${a.low}H${x}Z`, darkenColour(stone, 0.45)) +
          repeatDrawing(5, k =>
            flatShape(`M${x} ${a.top + ((a.low - a.top) * (k + 0.5)) / 5}H${z}v3H${x}Z`, darkenColour(stone, 0.6)),
          )
        );
      const rows = repeatDrawing(7, k => {
        const [m, n] = [a.top + ((a.low - a.top) * k) / 7, b.top + ((b.low - b.top) * k) / 7];
        return `<path d="M${x} ${m}L${z} ${n}" stroke="${darkenColour(stone, 0.4)}" stroke-width="${2 + i}"/>`;
      });
      // Two upright joints per course. Seven is odd, so the second pass flips the stagger: course
      // 0 gets joints at 0.3 and 0.76, course 1 at 0.6 and 0.46.
      const joints = repeatDrawing(14, k => {
        const [row, at] = [k % 7, 0.3 + (k % 2) * 0.3 + Math.floor(k / 7) * 0.16];
        const px = x + (z - x) * at;
        // Interpolates both the top edge and the height at the joint's position, so its ends land
        // on the slanting course lines.
        const up = (part: number) =>
          a.top + (b.top - a.top) * at + (a.low - a.top + (b.low - b.top - a.low + a.top) * at) * part;
        return `<path d="M${px} ${up(row / 7)}V${up((row + 1) / 7)}" stroke="${darkenColour(stone, 0.4)}" stroke-width="${2 + i * 0.7}"/>`;
      });
      const tone = side > 0 ? darkenColour(stone, 0.2) : stone;
      return flatShape(`M${x} ${a.top}L${z} ${b.top}V${b.low}L${x} ${a.low}Z`, tone) + rows + joints;
    };
    const end = frame(0);
    const floor =
      flatShape(`M-10 ${end.low}H1010V${H + 10}H-10Z`, '#6E6660') +
      repeatDrawing(
        9,
        i =>
          `<path d="M-10 ${end.low + (H - end.low) * (i / 9) ** 1.8}H1010" stroke="#4E4844" stroke-width="${2 + i}"/>`,
      );
    const torch = (x: number, y: number, s: number) =>
      flatShape(`M${x - 8 * s} ${y}h${16 * s}l${-4 * s} ${70 * s}h${-8 * s}Z`, '#5A3A24') +
      flatShape(
        `M${x} ${y - 76 * s}c${34 * s} ${36 * s} ${28 * s} ${68 * s} 0 ${78 * s}c${-28 * s} ${-10 * s} ${-34 * s} ${-42 * s} 0 ${-78 * s}Z`,
        '#FF9A3A',
      ) +
      flatShape(
        `M${x} ${y - 42 * s}c${14 * s} ${18 * s} ${12 * s} ${36 * s} 0 ${42 * s}c${-12 * s} ${-6 * s} ${-14 * s} ${-24 * s} 0 ${-42 * s}Z`,
        '#FFE9A0',
      );
    // The doorway uses the ink colour as a fill. The lighting step replaces ink only in strokes,
    // so the opening stays dark.
    const back =
      flatShape(
        `M${500 - end.half} ${end.top}h${end.half * 2}V${end.low}h${-end.half * 2}Z`,
        darkenColour(stone, 0.3),
      ) + flatShape(`M470 ${end.low}V${end.top + 40}h60V${end.low}Z`, INK_COLOUR);
    // Each entry is x in drawing units, y as a fraction of H, and a scale. The torches and their
    // glows both read this list, which keeps them aligned.
    const spots = [
      [250, 0.4, 0.9],
      [750, 0.4, 0.9],
      [372, 0.45, 0.5],
      [628, 0.45, 0.5],
    ] as const;
    paintDrawingLitFromPoint(
      c,
      floor +
        back +
        [0, 1, 2, 3, 4].map(i => wall(-1, i) + wall(1, i)).join('') +
        spots.map(([x, y, s]) => torch(x, H * y, s)).join(''),
      p,
      { x: 0.5, y: h * 0.45 },
      0.5,
    );
    // The flame reaches 76 * s units above the torch's top, and 0.03 * s lifts the glow by 30 * s
    // units, which puts it inside the flame.
    for (const [x, y, s] of spots) paintLamp(c, x / 1000, h * y - 0.03 * s, '#FFA040', 0.02 * s, 0.9);
  },
  // Paints the whole castle scene first, then lays water over its lower part and runs a bridge
  // from the viewer towards it.
  castlebridge(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    castleScenes.castle(view);
    paintWater(c, h * 0.72, mix(p.middle, '#1E4A5A', 0.5), { ripple: 0.8, seed });
    const H = h * 1000;
    const [far, near] = [H * 0.7, H + 10];
    // Depth and half-width use the same 1.6 power, so the deck's sides come out as straight lines
    // while the slabs shorten with distance. Changing one exponent alone would bend them.
    const at = (part: number) => far + (near - far) * part ** 1.6;
    const half = (part: number) => 40 + part ** 1.6 * 400;
    const stone = '#B0A49C';
    const deck = repeatDrawing(9, i => {
      const [a, b] = [i / 9, (i + 1) / 9];
      return (
        flatShape(
          `M${500 - half(a)} ${at(a)}H${500 + half(a)}L${500 + half(b)} ${at(b)}H${500 - half(b)}Z`,
          i % 2 ? stone : darkenColour(stone, 0.08),
        ) +
        repeatDrawing(5, k => {
          // Odd rows shift by 0.4 of a stone, so the seams don't line up from slab to slab.
          const x = (part: number) => 500 + half(part) * (-1 + ((k + 0.5 + (i % 2) * 0.4) / 5) * 2);
          return `<path d="M${x(a)} ${at(a)}L${x(b)} ${at(b)}" stroke="${darkenColour(stone, 0.3)}" stroke-width="${1 + i * 0.5}"/>`;
        })
      );
    });
    const wall = ([-1, 1] as const).map(side => {
      const x = (part: number) => 500 + side * half(part);
      // This uses the same power again, which is why the parapet below needs only its two end
      // points.
      const tall = (part: number) => 16 + part ** 1.6 * 190;
      return (
        flatShape(
          `M${x(0)} ${at(0)}V${at(0) - tall(0)}L${x(1)} ${at(1) - tall(1)}V${at(1)}Z`,
          side > 0 ? darkenColour(stone, 0.2) : lightenColour(stone, 0.1),
        ) +
        repeatDrawing(8, i => {
          // The power is applied once here, and line then interpolates between the parapet's ends,
          // which keeps the battlements on its slope. They grow from about 12 units to about 64.
          const part = ((i + 0.3) / 8) ** 1.6;
          const line = (from: number, to: number) => from + (to - from) * part;
          const s = 12 + part * 60;
          return flatShape(
            `M${line(x(0), x(1))} ${line(at(0) - tall(0), at(1) - tall(1)) + 3}v${-s}h${side * s}v${s * 1.3}Z`,
            side > 0 ? darkenColour(stone, 0.1) : lightenColour(stone, 0.2),
          );
        })
      );
    });
    paintDrawingLitFromPoint(c, deck + wall.join(''), p, { x: 0.5, y: h * 0.5 }, p.hasStars ? 0.46 : 0.66);
  },
};
