/*
 * Paints three settlement scenes, a neon street, a snowy market and a village, onto the canvas of
 * the given context. Buildings are assembled as SVG strings in a space 1000 units wide and H = h *
 * 1000 tall, then lit and painted, while masks, dots and glows use the same space divided by 1000.
 * Later paint covers earlier paint, so each scene runs from sky to foreground. Variety comes from
 * index and seed arithmetic and from the shared random() stream, whose results depend on call
 * order: an added or moved call changes what is drawn after it.
 */
import { darkenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { dimLight, fractalNoise, smoothstep, toLinearColour } from '../../lib/light';
import { createCottageDrawing } from '../land/dwellings';
import { drawDot, paintFog, paintGrove, paintRidge, paintSky, paintStars } from '../scenery';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { paintGrass, paintLeafyTree } from './vegetation';
import { block, drawArch, drawConeRoof, flatShape, paintDrawingLitFromPoint } from './walls';

/**
 * Draws one sign character centred on (x, y). The strokes live in a box about 20 units high, so
 * scaling by s / 20 makes s the height, and the stroke width scales along with it. i may run past
 * the list because it wraps, but it must be a whole number of at least 0, or the lookup gives
 * undefined and the path has no valid data.
 */
const glyph = (x: number, y: number, s: number, i: number, tone: string) => {
  const strokes = [
    'M-8 -8H8M0 -10V10M-8 2H8',
    'M-8 -9H8V9H-8ZM-8 0H8',
    'M-8 -8H8L-6 9M-2 0L8 9',
    'M0 -10L-8 8M0 -10L8 8M-6 2H6',
    'M-8 -6H8M-5 0H5M-8 8H8M0 -10V8',
  ];
  return `<path transform="translate(${x} ${y}) scale(${s / 20})" d="${strokes[i % strokes.length]}" fill="none" stroke="${tone}" stroke-width="3.4" stroke-linecap="square"/>`;
};

/**
 * Street signs take their tone from this list, and the glow pass groups them by exact string match
 * against it, so a sign in any other colour would get no halo. The lookups wrap with a literal 6
 * and need changing if the length does.
 */
const NEON = ['#FF3E9A', '#3AE8FF', '#B45AFF', '#FFB83A', '#5AFF9A', '#FF5A4A'];

export const cityQuarterScenes = {
  neonstreet({ c, h, u, p, random, seed }: PlacePaintingContext) {
    const H = h * 1000;
    // Vanishing point of the street: both walls and the asphalt are measured from it.
    const [mx, my] = [500, H * 0.56];
    paintSky(c, ['#0A0820', '#241648', '#6A2E7A', '#C84A8A'], h * 0.58);
    paintStars(c, { to: h * 0.2, seed, count: 50 });
    // Key, shadow and stars are fixed here, so these three stay the same under every palette; the
    // other fields still come from p.
    const wet = { ...p, key: '#E0D0FF', shadow: '#5A3E9A', hasStars: true };
    // Windows sit three to a row, and k * 7 leaves the same remainder by 3 as k, so the test drops
    // one whole column per tower: the first for i = 0, the third for i = 1.
    const towers = repeatDrawing(9, i => {
      const [x, high] = [330 + i * 42, H * (0.14 + ((i * 5 + seed) % 5) * 0.045)];
      return (
        flatShape(`M${x} ${my}v${-high}h38v${high}Z`, mix('#3A2A6A', '#8A3E8A', (i % 3) * 0.2)) +
        repeatDrawing(12, k =>
          (k * 7 + i) % 3
            ? flatShape(`M${x + 5 + (k % 3) * 11} ${my - 20 - Math.floor(k / 3) * high * 0.22}h6v9h-6Z`, '#FFD88A')
            : '',
        )
      );
    });
    paintDrawingLitFromPoint(c, towers, wet, { x: 0.5, y: h * 0.4 }, 0.8);
    paintFog(c, h * 0.5, h * 0.14, '#C85AA0', { seed, strength: 0.4 });
    const boards: [string, string][] = [];
    // Maps a wall position to drawing units. part runs from the far end (0) to the near end (1),
    // and up is 0 at eye level, positive above and negative towards the ground. near goes from 0.2
    // to 1.3, so a wall spans 80 to 520 units from the centre and leaves the frame at its near
    // end. Heights below eye level use 190 instead of 760, which keeps the ground line shallow.
    const at = (side: 1 | -1, part: number, up: number) => {
      const near = 0.2 + part ** 1.6 * 1.1;
      return [mx + side * 400 * near, my + (up < 0 ? 190 : 760) * near * -up] as const;
    };
    // Returns five building strings for one side, far to near, and also pushes the signs into
    // boards as a side effect. The walls must therefore be built before boards is read.
    const wall = (side: 1 | -1) =>
      [0, 1, 2, 3, 4].map(i => {
        const [from, to] = [i / 5, (i + 1) / 5];
        const top = 0.74 + ((i * 7 + seed + side) % 4) * 0.12;
        const quad = (a: number, b: number, low: number, high: number) =>
          `M${at(side, a, low).join(' ')}L${at(side, b, low).join(' ')}L${at(side, b, high).join(' ')}L${at(side, a, high).join(' ')}Z`;
        const body = ['#2A2250', '#342A5E', '#241E46', '#3A2A58'][(i + (side > 0 ? 1 : 0)) % 4]!;
        const rows = 9;
        const windows = repeatDrawing(rows * 3, k => {
          const [a, row] = [from + (to - from) * (0.14 + (k % 3) * 0.28), Math.floor(k / 3)];
          // The rows are spread by the building's own height, so they stay under the roof: with
          // top = 0.74 the last row starts at 0.24 + 8/9 * 0.44 = 0.63 and ends at 0.66.
          const low = 0.24 + (row / rows) * (top - 0.3);
          const isLit = (k * 5 + i * 3 + seed) % 5 < 2;
          return flatShape(
            quad(a, a + (to - from) * 0.18, low, low + 0.032),
            isLit ? ['#FFD27A', '#7AE8FF', '#FF9AC8'][(k + i) % 3]! : '#17122E',
          );
        });
        const shop =
          flatShape(quad(from + 0.02, to - 0.02, -0.96, 0.06), darkenColour(body, 0.4)) +
          flatShape(quad(from + 0.035, to - 0.035, -0.8, 0.02), NEON[(i * 2 + (side > 0 ? 1 : 0)) % 6]!);
        for (let k = 0; k < 2; k++) {
          const part = from + (to - from) * (0.3 + k * 0.45);
          const [x, y] = at(side, part, 0.2 + ((i * 3 + k * 5 + seed) % 4) * 0.1);
          // Uses the same 1.6 exponent as the wall perspective, so signs grow towards the viewer
          // in step with the buildings.
          const s = (17 + part ** 1.6 * 74) * u;
          const tone = NEON[(i + k * 2 + (side > 0 ? 3 : 0)) % 6]!;
          const letters = 3 + ((i + k) % 2);
          // Shifts the sign towards the street centre. The board is s wide, so 0.62 of s leaves a
          // gap of 0.12 s between its outer edge and the wall anchor.
          const px = x - side * s * 0.62;
          const frame = `M${px - s * 0.5} ${y - s * letters}h${s}v${s * letters}h${-s}Z`;
          // The tone is stored beside the drawing for the glow pass. Letters fill the frame from
          // the top: with three letters, n = 0 is centred 2.5 s above the anchor and n = 2 at 0.5
          // s. The second sign of a building has white letters but still glows in its frame's
          // tone.
          boards.push([
            tone,
            `<path d="${frame}" fill="#140E2A" fill-opacity="0.8" stroke="${tone}" stroke-width="${s * 0.07}"/>` +
              repeatDrawing(letters, n =>
                glyph(px, y - s * (letters - n - 0.5), s * 0.66, i * 3 + k + n * 2 + seed, k ? '#FFFFFF' : tone),
              ),
          ]);
        }
        return (
          flatShape(quad(from, to, -1, top), body) +
          flatShape(quad(from, from + 0.012, -1, top), darkenColour(body, 0.5)) +
          windows +
          shop
        );
      });
    // Left and right buildings are joined index by index from far to near, so a closer building
    // overlaps the one behind it.
    paintDrawingLitFromPoint(
      c,
      [0, 1, 2, 3, 4].map(i => wall(-1)[i]! + wall(1)[i]!).join(''),
      wet,
      { x: 0.5, y: h * 0.5 },
      0.74,
    );
    // The strings are built here but painted after the asphalt; the three random() calls per cable
    // are spent at this point.
    const cables = repeatDrawing(6, i => {
      const y = H * (0.1 + i * 0.055);
      return `<path d="M-10 ${y}Q${420 + random() * 160} ${y + 70 + random() * 70} 1010 ${y - 20 + random() * 50}" fill="none" stroke="#0E0A1E" stroke-width="${2 + (i % 3)}"/>`;
    });
    const asphalt = toLinearColour('#2E2850');
    // The slope 0.475 is 190 / 400, the slope of the wall foot, and 0.08 is half the street's
    // width at its far end. The edge runs parallel to the wall foot but 0.038 higher, so the
    // asphalt, painted after the walls, covers their lowest strip.
    const ground = c.mask((x, y) =>
      smoothstep(0, 0.004, y - my / 1000 - Math.max(0, Math.abs(x - 0.5) - 0.08) * 0.475),
    );
    c.paint(ground, (x, y) => {
      // Runs from 0 at the horizon to 1 at the bottom edge, since 0.44 is what remains below 0.56;
      // it brightens the ground towards the viewer.
      const near = (y - my / 1000) / (h * 0.44);
      const part = 0.5 + fractalNoise(x * 18, y * 40, seed, 3) * 0.6 + near * 0.2;
      return dimLight(asphalt, part);
    });
    paintDrawingLitFromPoint(c, cables, wet, { x: 0.5, y: 0.3 }, 0.9);
    // One blurred halo per tone, laid down before the signs themselves so that their letters stay
    // crisp on top. Tones without signs are skipped.
    for (const tone of NEON) {
      const own = boards.filter(([colour]) => colour === tone).map(([, drawing]) => drawing);
      if (own.length) c.shine(c.blur(c.shape(own.join('')), 0.03), toLinearColour(tone), 0.5);
    }
    const { colour, mask } = c.drawing(boards.map(([, drawing]) => drawing).join(''));
    // Copies the drawn colours with a gain of 1.5 instead of lighting them from the scene, so the
    // signs read as light sources. The buffer holds three channels per pixel, hence the index
    // times 3.
    c.paint(mask, (x, y) => {
      const i = c.pixelAt(x, y) * 3;
      return [colour[i]! * 1.5, colour[i + 1]! * 1.5, colour[i + 2]! * 1.5];
    });
    const fish = c.shape(
      `<g transform="translate(500 ${H * 0.25}) scale(${1.05 * u})"><path d="M-150 0C-90 -64 40 -70 110 -8L190 -56Q160 0 190 52L110 10C40 66 -90 62 -150 0Z"/><path d="M-30 -50Q20 -110 70 -40ZM-20 46Q10 90 50 40Z"/></g>`,
    );
    // Horizontal scan lines: the weight swings between 0.05 and 0.85 and repeats about every 0.007
    // of the width.
    const lines = c.mask((_, y) => 0.45 + 0.4 * Math.sin(y * 900));
    // Multiplies the fish by the scan lines pixel by pixel; both come from the same canvas, so
    // their indices match.
    c.shine(fish.map((one, i) => one * lines[i]!) as typeof fish, toLinearColour('#FF6AB8'), 0.75);
    c.shine(c.rim(fish, -0.4, -1, 0.006), toLinearColour('#7AF0FF'), 1.1);
    c.shine(c.blur(fish, 0.05), toLinearColour('#FF4AA0'), 0.3);
    // Each pass draws a pale dot with a smaller red one 0.012 to its right, both at the same
    // height.
    for (let i = 0; i < 7; i++) {
      const [x, y] = [0.3 + random() * 0.4, h * (0.14 + random() * 0.3)];
      drawDot(c, x, y, 0.004, toLinearColour('#FFF0C0'), 2);
      drawDot(c, x + 0.012, y, 0.003, toLinearColour('#FF5A5A'), 2);
    }
  },
  christmasmarket(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    // Buildings, tree and huts are lit as snowy whatever the palette says, while the sky still
    // receives the unchanged view.
    const dark = { ...p, isSnowy: true };
    paintSceneSky(view, 0.62);
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    // After daylight the snow takes 42 percent of the shadow colour instead of 14, so it does not
    // outshine the lit windows.
    const snow = toLinearColour(mix('#F0F4FF', p.shadow, late ? 0.42 : 0.14));
    const town = repeatDrawing(7, i => {
      const [x, s, wall] = [
        40 + i * 154,
        (150 + ((i * 37) % 50)) * u,
        ['#B88A6A', '#9A7A7A', '#C8A078', '#8A7A8A'][i % 4]!,
      ];
      // The houses stand at 0.64, slightly below where the snow becomes solid (0.635), so the snow
      // painted next hides their feet.
      const y = H * 0.64;
      return (
        block(x, y, s, s * 1.35, mix(wall, p.sky.at(-1)!, 0.2)) +
        flatShape(`M${x - s * 0.58} ${y - s * 1.33}L${x} ${y - s * 2}L${x + s * 0.58} ${y - s * 1.33}Z`, '#7A4A4A') +
        repeatDrawing(4, k =>
          flatShape(
            `M${x - s * 0.3 + (k % 2) * s * 0.36} ${y - s * (0.6 + Math.floor(k / 2) * 0.42)}h${s * 0.2}v${-s * 0.26}h${-s * 0.2}Z`,
            late ? '#FFD27A' : '#5A6470',
          ),
        )
      );
    });
    paintDrawingLitFromPoint(c, town, dark, { x: 0.5, y: h * 0.4 }, late ? 0.5 : 0.7);
    c.paint(
      c.mask((_, y) => smoothstep(h * 0.625, h * 0.635, y)),
      (x, y) => dimLight(snow, 0.86 + fractalNoise(x * 8, y * 20, seed, 3) * 0.22),
    );
    // Stacks five tiers from the bottom up, each narrower and overlapping the one below:
    // half-widths fall from 0.36 s to 0.112 s, and the tip ends 1.22 s above y.
    const tree = (x: number, y: number, s: number) =>
      flatShape(`M${x - s * 0.05} ${y}v${-s * 0.14}h${s * 0.1}v${s * 0.14}Z`, '#5A3A28') +
      repeatDrawing(5, i => {
        const [top, wide] = [y - s * (0.4 + i * 0.17), s * (0.36 - i * 0.062)];
        return flatShape(
          `M${x} ${top - s * 0.14}L${x + wide} ${top + s * 0.3}Q${x} ${top + s * 0.37} ${x - wide} ${top + s * 0.3}Z`,
          i % 2 ? '#2E7A46' : '#256A3C',
        );
      });
    paintDrawingLitFromPoint(c, tree(500, H * 0.72, 560 * u), dark, { x: 0.5, y: h * 0.4 }, 0.56);
    // Layers one stall from back to front: body, lit opening, shelf, goods, counter, plank lines,
    // roof and awning. (x, y) is the middle of its foot and s sets all proportions. Even k gives a
    // domed item and odd k a round one, so k / 2 is whole wherever it is used as an index. The
    // eight awning strips of 0.155 s span exactly from -0.62 s to 0.62 s.
    const hut = (x: number, y: number, s: number, i: number) => {
      const cloth = ['#C8343A', '#2E7A4A', '#C88A2E'][i % 3]!;
      const goods = repeatDrawing(6, k => {
        const a = x - s * 0.4 + k * s * 0.16;
        return k % 2
          ? `<circle cx="${a}" cy="${y - s * 0.5}" r="${s * 0.055}" fill="${['#E8443A', '#F2C23A', '#5AB0E0'][(k + i) % 3]}"/>`
          : flatShape(
              `M${a - s * 0.05} ${y - s * 0.44}q${s * 0.05} ${-s * 0.22} ${s * 0.1} 0Z`,
              ['#B8743E', '#F4E4C4'][(k / 2 + i) % 2]!,
            );
      });
      return (
        flatShape(`M${x - s * 0.52} ${y}v${-s * 0.98}h${s * 1.04}v${s * 0.98}Z`, '#6A4228') +
        flatShape(`M${x - s * 0.46} ${y - s * 0.42}v${-s * 0.44}h${s * 0.92}v${s * 0.44}Z`, '#FFC868') +
        flatShape(`M${x - s * 0.42} ${y - s * 0.66}h${s * 0.84}v${s * 0.022}h${-s * 0.84}Z`, '#8A5A34') +
        goods +
        flatShape(`M${x - s * 0.58} ${y - s * 0.42}h${s * 1.16}v${s * 0.07}h${-s * 1.16}Z`, '#A8703E') +
        repeatDrawing(
          5,
          k =>
            `<path d="M${x - s * 0.4 + k * s * 0.2} ${y - s * 0.33}V${y}" stroke="#54331E" stroke-width="${s * 0.016}"/>`,
        ) +
        flatShape(
          `M${x - s * 0.66} ${y - s * 0.9}L${x - s * 0.4} ${y - s * 1.3}H${x + s * 0.4}L${x + s * 0.66} ${y - s * 0.9}Z`,
          '#7A4A30',
        ) +
        repeatDrawing(8, k =>
          flatShape(
            `M${x - s * 0.62 + k * s * 0.155} ${y - s * 0.9}h${s * 0.155}v${s * 0.08}q${-s * 0.077} ${s * 0.07} ${-s * 0.155} 0Z`,
            k % 2 ? '#FFF4E4' : cloth,
          ),
        )
      );
    };
    // Each entry holds x in drawing units, y as a part of the height and a size before scaling by
    // u. The small, distant pair comes first so that the large, near pair is painted over it.
    const huts = [
      [210, 0.74, 210],
      [790, 0.745, 214],
      [70, 0.87, 330],
      [945, 0.875, 340],
    ] as const;
    for (const [i, [x, y, s]] of huts.entries())
      paintDrawingLitFromPoint(c, hut(x, H * y, s * u, i), dark, { x: 0.5, y: h * 0.5 }, late ? 0.6 : 0.74);
    // The glow waits until all huts are painted, so no later hut covers it. Dividing by 1000 turns
    // drawing units into the fractions drawDot takes.
    for (const [x, y, s] of huts)
      drawDot(
        c,
        x / 1000,
        h * y - (s * u * 0.62) / 1000,
        (s * u * 0.6) / 1000,
        toLinearColour('#FFA848'),
        late ? 0.42 : 0.15,
      );
    for (let i = 0; i < 44; i++) {
      const up = (i + 0.5) / 44;
      // Zigzags the lights up the tree, with the swing narrowing to nothing at the top. The 0.72
      // and 0.56 here repeat the tree's foot and size, and 0.18 stays inside the lowest tier's
      // half-width of 0.36 * 0.56 = 0.20, so they must change together.
      const x = 0.5 + Math.sin(i * 2.4) * 0.18 * u * (1 - up);
      drawDot(
        c,
        x,
        h * 0.72 - (0.12 + up * 1.08) * 0.56 * u,
        0.0042,
        toLinearColour(['#FFE08A', '#FF7A6A', '#8AE0FF'][i % 3]!),
        2.2,
      );
    }
    // The tree's tip is at 1.22 * 0.56 = 0.683 u above its foot, so 0.69 u puts the lamp just over
    // it.
    paintLamp(c, 0.5, h * 0.72 - 0.69 * u, '#FFE9A0', 0.011, 1);
    // Two strings meet at the centre and a lower one crosses the full width; the ends lie slightly
    // outside the frame so that no loose end shows.
    for (const [from, to, y] of [
      [-0.02, 0.5, 0.34],
      [0.5, 1.02, 0.34],
      [-0.02, 1.02, 0.46],
    ] as const)
      for (let i = 0; i <= 16; i++) {
        const part = i / 16;
        drawDot(
          c,
          from + (to - from) * part,
          h * y + Math.sin(part * Math.PI) * 0.07,
          0.0046,
          toLinearColour('#FFD88A'),
          2,
        );
      }
    for (let i = 0; i < 60; i++)
      drawDot(c, random(), random() * h, 0.0018 + random() * 0.003, toLinearColour('#FFFFFF'), 0.8);
  },
  village(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view, 0.6);
    const peak = mix(p.key, '#FFFFFF', 0.5);
    paintRidge(c, h * 0.57, mix(p.far, p.sky.at(-1)!, 0.2), {
      height: 0.42 * u,
      scale: 1.5,
      seed,
      lit: peak,
      mist: p.sky.at(-1),
    });
    const grass = mix(p.middle, isDaylightPalette(p) ? '#7EB452' : '#5E7E3E', p.hasStars ? 0.3 : 0.6);
    // Autumn recolours the grove and the trees only; the grass keeps its own tone.
    const leaves = p.isAutumn ? mix('#E0832A', p.middle, 0.25) : grass;
    paintRidge(c, h * 0.6, mix(grass, p.far, 0.5), { height: 0.1 * u, seed: seed + 3, sharp: 0.1, mist: p.sky.at(-1) });
    paintGrove(c, h * 0.63, mix(leaves, p.middle, 0.4), { size: 0.07 * u, count: 26, seed, lit: p.key });
    paintGrass(view, 0.625, grass);
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    const pane = late ? '#FFD27A' : '#6A8A98';
    const cottage = createCottageDrawing(p);
    const church =
      block(500, H * 0.645, 62 * u, 170 * u, '#E4DACC') +
      drawConeRoof(500, H * 0.645 - 164 * u, 86 * u, 130 * u, '#5E6A86') +
      drawArch(494, H * 0.645 - 110 * u, 17 * u, 36 * u, pane) +
      block(556, H * 0.65, 76 * u, 62 * u, '#E4DACC') +
      flatShape(`M508 ${H * 0.65 - 58 * u}L528 ${H * 0.65 - 104 * u}H590L606 ${H * 0.65 - 58 * u}Z`, '#8A5248');
    // Ordered far to near, with x and y as parts of width and height. The first 8 and the next 6
    // entries are fixed because the painting loop below cuts the list at 8 and 14. A crowded
    // palette inserts two more cottages before the nearest pair, which moves that pair's indices
    // from 14 and 15 to 16 and 17.
    const rows: (readonly [x: number, y: number, s: number])[] = [
      ...[0.1, 0.2, 0.31, 0.4, 0.62, 0.71, 0.81, 0.91].map((x, i): [number, number, number] => [
        x,
        0.65 + (i % 2) * 0.008,
        50 + (i % 3) * 7,
      ]),
      ...[0.03, 0.19, 0.33, 0.69, 0.83, 0.98].map((x, i): [number, number, number] => [x, 0.69 + (i % 2) * 0.01, 88]),
      ...(p.isCrowded
        ? ([
            [0.3, 0.75, 100],
            [0.71, 0.76, 100],
          ] as const)
        : []),
      [0.09, 0.79, 150],
      [0.92, 0.8, 156],
    ];
    // The path widens from 24 units at the church to 520 just below the bottom edge, and is
    // painted before the buildings so that they stand on top of it.
    const way = c.shape(
      `<path d="M488 ${H * 0.65}h24C560 ${H * 0.74} 590 ${H * 0.78} 640 ${H * 0.86}T780 ${H + 10}H260C340 ${H * 0.92} 420 ${H * 0.86} 440 ${H * 0.78}S470 ${H * 0.7} 488 ${H * 0.65}Z"/>`,
    );
    c.paint(
      c.blur(way, 0.005),
      toLinearColour(mix(mix(p.isSnowy ? '#D8DCE8' : '#CDB48A', p.shadow, 0.15), p.near, p.hasStars ? 0.55 : 0.1)),
      0.8,
    );
    paintDrawingLitFromPoint(c, church, p, { x: 0.5, y: h * 0.5 }, late ? 0.5 : 0.7);
    // Paints the cottages in three depth batches. The 99 merely means the rest, as slice stops at
    // the end of the list. Adding from to i keeps the numbering continuous across batches, and
    // random() nudges each cottage right by less than 10 units.
    for (const [from, to] of [
      [0, 8],
      [8, 14],
      [14, 99],
    ] as const)
      paintDrawingLitFromPoint(
        c,
        rows
          .slice(from, to)
          .map(([x, y, s], i) => cottage(x * 1000 + random() * 10, H * y, s * u, i + from + seed))
          .join(''),
        p,
        { x: 0.5, y: h * 0.5 },
        late ? 0.5 : 0.7,
      );
    // Only the middle and near cottages get a window glow, placed at the listed x without the
    // small random nudge.
    if (late)
      for (const [x, y, s] of rows.slice(8))
        drawDot(c, x, h * y - (s * u * 0.5) / 1000, (s * u * 1.1) / 1000, toLinearColour('#FFB85A'), 0.24);
    // The two trees come last and so stand in front of the cottages; in autumn only a tenth of
    // green is mixed in, which keeps the leaves orange.
    paintLeafyTree(view, 0.23, h * 0.765, 0.16 * u, mix(leaves, '#3E7A34', p.isAutumn ? 0.1 : 0.4));
    paintLeafyTree(view, 0.78, h * 0.77, 0.17 * u, mix(leaves, '#3E7A34', p.isAutumn ? 0.1 : 0.4));
  },
};
