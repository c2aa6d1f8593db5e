/*
 * Paints four outdoor scenes in one shared order: sky, a distant ridge, then a foreground built as
 * a single string of SVG shapes and painted in one lit pass. The strings use a grid 1000 wide and
 * H = h * 1000 high, while ridges, light points and glows take values a thousand times smaller, so
 * numbers can't be carried over unscaled. Within a string later shapes cover earlier ones, which
 * makes concatenation order the depth order. The palette sets how far base colours shift and how
 * strong the lit pass is, and scattered marks come from arithmetic, with the seed sliding them
 * sideways.
 */
import { darkenColour, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { drawLettering } from '../../lib/letters';
import { toLinearColour } from '../../lib/light';
import { drawDot, paintRidge } from '../scenery';
import { isDaylightPalette, type PlacePaintingContext, paintSceneSky } from './sceneSky';
import { paintGrass } from './vegetation';
import { flatShape, paintDrawingLitFromPoint, roomOutlinedShape } from './walls';

/**
 * Strokes sit in the middle of equal slices between `from` and `to`, and `edge` supplies the left
 * and right x at that height. With 8 layers from 10 to 740 a slice is 91.25 deep, so the first
 * stroke lies at y = 55.6.
 */
const rock = (tone: string, layers: number, from: number, to: number, edge: (y: number) => [number, number]) =>
  repeatDrawing(layers, i => {
    const y = from + ((to - from) * (i + 0.5)) / layers;
    const [a, b] = edge(y);
    return `<path d="M${a} ${y}Q${(a + b) / 2} ${y + 12} ${b} ${y - 4}" stroke="${darkenColour(tone, i % 2 ? 0.3 : 0.16)}" stroke-width="${5 + (i % 3) * 4}" fill="none"/>`;
  });

export const wildernessScenes = {
  frontier(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    const sand = mix('#E0B070', p.middle, p.hasStars ? 0.5 : 0.1);
    const late = !isDaylightPalette(p);
    const glass = late ? '#FFD27A' : '#7A9AA8';
    paintRidge(c, h * 0.6, mix('#B87A5A', p.far, 0.5), { height: 0.16 * u, seed, sharp: 0.8, mist: p.sky.at(-1) });
    // `x` is the left edge, `foot` the ground line and `s` scales a front of 230 by 300. The front
    // comes first and the porch roof, posts and step later, so they stand before it. A non-empty
    // `name` replaces the middle upper window with a sign.
    const house = (x: number, foot: number, s: number, tone: string, name = '') => {
      const [wide, high] = [230 * s, 300 * s];
      const pane = (at: number, up: number) =>
        roomOutlinedShape(`M${x + at * s} ${foot - up * s}v${-56 * s}h${36 * s}v${56 * s}Z`, glass, 3) +
        `<path d="M${x + (at + 18) * s} ${foot - up * s}v${-56 * s}" stroke="${darkenColour(tone, 0.4)}" stroke-width="${4 * s}"/>`;
      const { drawing, width } = drawLettering(name || 'HOTEL', '#5A2E1E', { weight: 7 });
      // Fits the word to 76% of the front, but the floor of 150 keeps a short word from growing
      // too large and rules out division by zero. At s = 1.3 the front is 299 wide, so the scale
      // can't exceed 227.24 / 150, about 1.51.
      const letters = (wide * 0.76) / Math.max(width, 150);
      return (
        roomOutlinedShape(`M${x} ${foot}V${foot - high}h${wide}V${foot}Z`, tone, 4) +
        repeatDrawing(
          14,
          i =>
            `<path d="M${x + 4} ${foot - (high / 15) * (i + 1)}h${wide - 8}" stroke="${darkenColour(tone, 0.2)}" stroke-width="${2.4 * s}"/>`,
        ) +
        roomOutlinedShape(
          `M${x - 10 * s} ${foot - high}h${wide + 20 * s}v${-20 * s}h${-wide - 20 * s}Z`,
          darkenColour(tone, 0.3),
          3,
        ) +
        (name
          ? roomOutlinedShape(
              `M${x + 14 * s} ${foot - high + 16 * s}h${wide - 28 * s}v${62 * s}h${28 * s - wide}Z`,
              '#F4E2BC',
              3,
            ) +
            `<g transform="translate(${x + wide / 2 - (width * letters) / 2} ${foot - high + 47 * s - 17 * letters}) scale(${letters})">${drawing}</g>`
          : pane(97, 210)) +
        pane(26, 152) +
        pane(168, 152) +
        roomOutlinedShape(
          `M${x - 14 * s} ${foot - 142 * s}h${wide + 28 * s}l${16 * s} ${22 * s}h${-wide - 60 * s}Z`,
          darkenColour(tone, 0.2),
          3,
        ) +
        roomOutlinedShape(`M${x + 82 * s} ${foot}v${-92 * s}h${66 * s}v${92 * s}Z`, darkenColour(tone, 0.6), 3) +
        [84, 117]
          .map(at =>
            roomOutlinedShape(
              `M${x + at * s} ${foot - 20 * s}v${-50 * s}q${15 * s} ${-12 * s} ${29 * s} 0v${50 * s}Z`,
              lightenColour(tone, 0.3),
              3,
            ),
          )
          .join('') +
        pane(22, 26) +
        pane(172, 26) +
        [-8, 70, 150, 228]
          .map(at =>
            roomOutlinedShape(`M${x + at * s} ${foot}v${-124 * s}h${9 * s}v${124 * s}Z`, darkenColour(tone, 0.35), 2),
          )
          .join('') +
        roomOutlinedShape(
          `M${x - 16 * s} ${foot + 12 * s}v${-14 * s}h${wide + 32 * s}v${14 * s}Z`,
          lightenColour(tone, 0.1),
          3,
        )
      );
    };
    // Small, high-standing houses come first so that nearer, larger ones cover them. The house at
    // 290 is 142.6 wide and reaches x = 432.6, over the one at 384, so it has to follow it.
    const row =
      house(384, H * 0.665, 0.44, '#A8805A') +
      house(500, H * 0.665, 0.4, '#9A6A50') +
      house(290, H * 0.68, 0.62, '#B8603E') +
      house(736, H * 0.735, 1.3, '#A87048', 'BANK') +
      house(-22, H * 0.745, 1.56, '#B07848', 'SALOON');
    const ground =
      flatShape(`M-10 ${H * 0.655}H1010V${H + 10}H-10Z`, sand) +
      repeatDrawing(
        9,
        i =>
          `<path d="M${((i * 271 + seed * 37) % 960) - 20} ${H * (0.78 + ((i * 7) % 10) * 0.022)}h${50 + (i % 4) * 30}" stroke="${darkenColour(sand, 0.16)}" stroke-width="5"/>`,
      );
    paintDrawingLitFromPoint(c, ground + row, p, { x: 0.5, y: h * 0.45 }, p.hasStars ? 0.42 : 0.7);
    // The glows go on after the lit drawing, which would otherwise cover them. They depend on the
    // same test as the warm window colour.
    if (late) for (const x of [0.06, 0.3, 0.9]) drawDot(c, x, h * 0.68, 0.12, toLinearColour('#FFB050'), 0.3);
  },
  canyon(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    const [stone, sand] = [
      mix('#C8683E', p.middle, p.hasStars ? 0.45 : 0.08),
      mix('#E0A46A', p.middle, p.hasStars ? 0.5 : 0.1),
    ];
    paintRidge(c, h * 0.6, mix(stone, p.far, 0.5), { height: 0.14 * u, seed, sharp: 0.9, mist: p.sky.at(-1) });
    const far =
      roomOutlinedShape(
        `M250 ${H * 0.68}L276 ${H * 0.34}H392L416 ${H * 0.47}L446 ${H * 0.68}Z`,
        mix(stone, p.far, 0.3),
        4,
      ) +
      roomOutlinedShape(
        `M590 ${H * 0.68}L612 ${H * 0.42}L640 ${H * 0.28}H742L770 ${H * 0.68}Z`,
        mix(stone, p.far, 0.3),
        4,
      );
    // Outlines run to -10 and 1010 so that their outer strokes fall outside the grid. The strata
    // lean with depth and wobble by up to 14: with H = 1000 and y = 500 the left ones end at about
    // x = 232, inside the wall's own edge near 256.
    const walls =
      roomOutlinedShape(
        `M-10 ${H * 0.86}V-10H176L214 ${H * 0.16}L196 ${H * 0.3}L262 ${H * 0.42}L250 ${H * 0.58}L330 ${H * 0.7}L180 ${H * 0.76}Z`,
        stone,
        5,
      ) +
      roomOutlinedShape(
        `M1010 ${H * 0.86}V-10H842L796 ${H * 0.12}L818 ${H * 0.3}L742 ${H * 0.44}L752 ${H * 0.6}L676 ${H * 0.7}L820 ${H * 0.77}Z`,
        stone,
        5,
      ) +
      rock(stone, 8, 10, H * 0.74, y => [-10, 178 + 110 * (y / H) + 14 * Math.sin(y / 40)]) +
      rock(stone, 8, 10, H * 0.74, y => [830 - 110 * (y / H) + 14 * Math.sin(y / 36), 1010]);
    // As 7 and 12 share no factor, (i * 7) % 12 gives twelve different values, so no two streaks
    // share a height. They run from 0.74 to 0.982 of the picture.
    const bed =
      flatShape(`M-10 ${H * 0.68}H1010V${H + 10}H-10Z`, sand) +
      repeatDrawing(
        12,
        i =>
          `<path d="M${((i * 271 + seed * 37) % 1000) - 40} ${H * (0.74 + ((i * 7) % 12) * 0.022)}h${40 + (i % 4) * 26}" stroke="${darkenColour(sand, 0.2)}" stroke-width="4"/>`,
      );
    paintDrawingLitFromPoint(c, far + bed + walls, p, { x: 0.5, y: h * 0.3 }, p.hasStars ? 0.42 : 0.7);
  },
  brokenhall(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    paintRidge(c, h * 0.6, p.far, { height: 0.14 * u, seed, mist: p.sky.at(-1) });
    paintGrass(
      view,
      0.66,
      p.isSnowy ? mix('#EEF2FC', p.shadow, p.hasStars ? 0.5 : 0.14) : mix('#7A9A58', p.middle, p.hasStars ? 0.6 : 0.3),
    );
    const stone = p.isSnowy ? '#B8BCC8' : '#BDB2A2';
    // The broken top moves 12 + 14 + 16 + 14 = 56 across, and its rises and falls cancel (-14 + 10
    // - 18 + 22 = 0), so both sides of the shaft are equally tall. The plinth spans x - 12 to x +
    // 68, projecting 12 on either side.
    const column = (x: number, tall: number, i: number) =>
      roomOutlinedShape(`M${x} ${H * 0.72}V${H * 0.72 - tall}l12 -14l14 10l16 -18l14 22V${H * 0.72}Z`, stone, 4) +
      `<path d="M${x + 16} ${H * 0.71}v${-tall + 12}M${x + 36} ${H * 0.71}v${-tall + 18}" stroke="${darkenColour(stone, 0.24)}" stroke-width="4"/>` +
      roomOutlinedShape(`M${x - 12} ${H * 0.75}v-22h80v22Z`, darkenColour(stone, i % 2 ? 0.08 : 0.02), 4);
    // The doorway is left out by tracing around it, so the background shows through. The left
    // outline reaches x = 206, steps back 50 to 156, and the arch carries it 88 further to 68. Odd
    // courses go on this ruin, even ones on the right.
    const wall =
      roomOutlinedShape(
        `M-10 ${H * 0.76}V${H * 0.2}l60 -20l26 34l60 10l20 60l50 16V${H * 0.76}h-50V${H * 0.5}q-44 -60 -88 0V${H * 0.76}Z`,
        darkenColour(stone, 0.1),
        5,
      ) +
      roomOutlinedShape(
        `M1010 ${H * 0.78}V${H * 0.28}l-70 14l-16 44l-54 6l-14 70l-40 20V${H * 0.78}Z`,
        darkenColour(stone, 0.14),
        5,
      ) +
      repeatDrawing(
        14,
        i =>
          `<path d="M${i % 2 ? 4 + i * 7 : 880 + i * 6} ${H * (0.34 + ((i * 5) % 9) * 0.04)}h34" stroke="${darkenColour(stone, 0.36)}" stroke-width="4"/>`,
      );
    const fallen = repeatDrawing(7, i => {
      const [x, y, s] = [(i * 173 + seed * 61) % 960, H * (0.78 + ((i * 3) % 5) * 0.036), 30 + (i % 3) * 20];
      return roomOutlinedShape(
        `M${x} ${y}l${s * 0.2} ${-s * 0.6}h${s * 0.9}l${s * 0.3} ${s * 0.5}l${-s * 0.3} ${s * 0.24}Z`,
        stone,
        3,
      );
    });
    paintDrawingLitFromPoint(
      c,
      wall +
        column(286, H * 0.34, 0) +
        column(420, H * 0.16, 1) +
        column(640, H * 0.42, 2) +
        column(742, H * 0.24, 3) +
        fallen,
      p,
      { x: 0.5, y: h * 0.35 },
      p.hasStars ? 0.4 : 0.66,
    );
  },
  trench(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.5);
    paintRidge(c, h * 0.5, mix(p.far, '#5A4E48', 0.4), { height: 0.06 * u, seed, sharp: 0.3, mist: p.sky.at(-1) });
    const H = h * 1000;
    const earth = mix('#7A5E46', p.middle, p.hasStars ? 0.5 : 0.14);
    const [far, low] = [H * 0.6, H + 10];
    const wall = (side: 1 | -1) => {
      // `part` runs from 0 at the far end to 1 nearest the viewer. The x, top and foot helpers
      // share the power 1.3, so edges stay straight while steps widen; a different power in one of
      // them would bend its edge. At part 0.5 the power gives about 0.406, putting the right wall
      // at x = 761 instead of halfway, at 805.
      const x = (part: number) => 500 + side * (70 + part ** 1.3 * 470);
      const top = (part: number) => H * 0.5 - part ** 1.3 * H * 0.34;
      const foot = (part: number) => far + (low - far) * part ** 1.3;
      const board = repeatDrawing(9, i => {
        const part = (i + 0.3) / 9;
        return `<path d="M${x(part)} ${foot(part)}V${top(part) + 20}" stroke="${darkenColour(earth, 0.45)}" stroke-width="${6 + part * 20}"/>`;
      });
      const planks = repeatDrawing(5, i => {
        const at = (part: number) => top(part) + (foot(part) - top(part)) * (0.3 + i * 0.16);
        return `<path d="M${x(0)} ${at(0)}L${x(0.5)} ${at(0.5)}L${x(1)} ${at(1)}" fill="none" stroke="${darkenColour('#9A7048', (i % 3) * 0.12)}" stroke-width="${15 * u}"/>`;
      });
      const bags = repeatDrawing(16, i => {
        // The 0.8 nearly cancels the 1.3 used for position (0.8 * 1.3 = 1.04), so bags are spaced
        // almost evenly while they grow. Odd ones are slightly smaller and raised by 0.62 of their
        // size, forming a second row.
        const part = (i / 2 / 8) ** 0.8;
        const s = (16 + part * 62) * (i % 2 ? 0.92 : 1);
        return `<ellipse cx="${x(part) + side * s * 0.2}" cy="${top(part) - (i % 2) * s * 0.62}" rx="${s}" ry="${s * 0.46}" fill="${i % 3 ? '#B8A27A' : '#A48E68'}" stroke="${darkenColour('#A48E68', 0.45)}" stroke-width="3"/>`;
      });
      return (
        flatShape(
          `M${x(0)} ${foot(0)}V${top(0)}L${x(0.5)} ${top(0.5)}L${x(1)} ${top(1)}V${low}Z`,
          side > 0 ? darkenColour(earth, 0.14) : earth,
        ) +
        planks +
        board +
        bags
      );
    };
    const wire = repeatDrawing(5, i => {
      const x = 120 + i * 190;
      return (
        `<path d="M${x} ${H * 0.515}v${-H * 0.07}" stroke="#3A322E" stroke-width="6"/>` +
        (i < 4
          ? `<path d="M${x} ${H * 0.455}q95 ${H * 0.03} 190 0M${x} ${H * 0.48}q95 ${H * 0.02} 190 0" fill="none" stroke="#4A423E" stroke-width="3"/>`
          : '')
      );
    });
    const floor =
      flatShape(`M430 ${far}H570L1010 ${low}H-10Z`, darkenColour(earth, 0.26)) +
      repeatDrawing(11, i => {
        // A slat fills 0.15 to 0.8 of its slot, leaving dark floor between slats, and the power
        // deepens them towards the viewer. Slat 5 covers about 0.297 to 0.359 of the floor's
        // depth.
        const [a, b] = [((i + 0.15) / 11) ** 1.6, ((i + 0.8) / 11) ** 1.6];
        const [y, z] = [far + (low - far) * a, far + (low - far) * b];
        return flatShape(
          `M${500 - 50 - a * 270} ${y}H${550 + a * 270}L${550 + b * 270} ${z}H${450 - b * 270}Z`,
          i % 2 ? '#8E6A46' : '#7E5C3C',
        );
      });
    // The wire comes first so that the walls hide its four outer posts, leaving just the stretch
    // above the far end in view.
    paintDrawingLitFromPoint(c, wire + floor + wall(-1) + wall(1), p, { x: 0.5, y: h * 0.4 }, p.hasStars ? 0.4 : 0.62);
  },
};
