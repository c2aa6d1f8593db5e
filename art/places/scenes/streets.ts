/*
 * Paints street, arena, bridge and fair backdrops from outlined SVG shapes, with small shared
 * helpers for signs, seats, crowds, sky and ground. A scene paints its sky and any ground first,
 * joins its shapes into strings, lights these with paintDrawingLitFromPoint, and may add glowing
 * dots last. Drawings use 1000 units across and H = h * 1000 down, while drawDot and light points
 * take x from 0 to 1 and y in units of h. Within a string, later shapes cover earlier ones, so the
 * order of concatenation is the depth order.
 */
import { buildings } from '../../creatures/kinds/buildings';
import { createArrayOfLength, INK_COLOUR, repeatDrawing, transformDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { drawLettering } from '../../lib/letters';
import { fractalNoise, toLinearColour } from '../../lib/light';
import {
  drawDot,
  paintClouds,
  paintGrove,
  paintRidge,
  paintSky,
  paintStars,
  paintSunOrMoon,
  paintWater,
} from '../scenery';
import { drawStronghold } from './castles';
import type { PlacePaintingContext, ScenePalette } from './sceneSky';
import { drawTownSight } from './towns';
import { paintDrawingLitFromPoint } from './walls';

/**
 * The stroke is centred on the path, so half of `width` lies outside the given outline. It also
 * scales with an enclosing transform.
 */
export const streetOutlinedShape = (d: string, fill: string, width = 4) =>
  `<path d="${d}" fill="${fill}" stroke="${INK_COLOUR}" stroke-width="${width}" stroke-linejoin="round"/>`;
/**
 * x and y are the top left corner, and the height runs downwards.
 */
export const rect = (x: number, y: number, wide: number, high: number, fill: string, width = 4) =>
  streetOutlinedShape(`M${x} ${y}h${wide}v${high}h${-wide}Z`, fill, width);

/**
 * x is the centre of the text: the measured width is scaled and half of it subtracted. y is passed
 * through as the vertical origin, without centring.
 */
const sign = (text: string, x: number, y: number, size: number, colour: string) => {
  const { drawing, width } = drawLettering(text, colour, { weight: 6.4 });
  return `<g transform="translate(${x - (width * size) / 2} ${y}) scale(${size})">${drawing}</g>`;
};

/**
 * `low` is the share of the picture height that the sky fills. Clouds come after the stars and the
 * moon so that they can drift over them, and the palette's own afterSky hook runs last, on the
 * finished sky. Without hasStars no disc is drawn here.
 */
export function paintStreetSky({ c, h, p, seed }: PlacePaintingContext, low: number) {
  paintSky(c, p.sky, h * low);
  if (p.hasStars) {
    paintStars(c, { to: h * low * 0.7, seed, count: 160 });
    paintSunOrMoon(c, 0.82, h * 0.12, 0.04, p.sun, { craters: 0.25, glow: 0.5 });
  }
  paintClouds(c, p.sky.at(-1)!, { seed, from: 0, to: h * low, cover: 0.3, strength: 0.35, flat: 3 });
  p.afterSky?.(c);
}

/**
 * Lamps are lit under stars, in rain, or when the key light has little blue, as in a warm low sun.
 * A white key has full blue and leaves them off.
 */
export const isStreetLampLit = (p: ScenePalette) => Boolean(p.hasStars || p.isRainy) || toLinearColour(p.key)[2] < 0.5;

/**
 * Share of the picture height where the ground begins. paintGround and the scenes' base lines both
 * use it, so buildings and ground move together.
 */
export const STREET_HORIZON = 0.66;

/**
 * Fills everything below the horizon, pixel by pixel, with perspective worked out from the height
 * alone. Paving joints are added only when isPaved is set; otherwise noise and a slight
 * brightening towards the viewer are all that vary.
 */
export function paintGround({ c, h, p, seed }: PlacePaintingContext, colour: string, isPaved: boolean) {
  const tone = toLinearColour(colour);
  const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
  c.paint(
    c.mask((_, v) => (v > h * STREET_HORIZON ? 1 : 0)),
    (u, v) => {
      const near = (v - h * STREET_HORIZON) / (h * (1 - STREET_HORIZON));
      // `near` is 0 at the horizon and 1 at the bottom, so depth falls from 6.25 to about 0.86.
      // The 0.16 prevents a division by zero at the horizon. Times 5.2 this gives about 28 courses
      // of paving, packed tightest far away.
      const depth = 1 / (0.16 + near);
      const row = Math.floor(depth * 5.2);
      const joint = isPaved
        ? Math.max(Number((depth * 5.2) % 1 < 0.12), Number(((u - 0.5) * depth * 6 + (row % 2) * 0.5 + 40) % 1 < 0.09))
        : 0;
      const part = (0.7 + fractalNoise(u * 20, v * 40, seed, 3) * 0.4 + near * 0.15) * (1 - joint * 0.35);
      // Each channel is lit by a fixed 0.25 plus shares of the key and shadow colours, so the
      // ground follows the palette and doesn't go black in a dark one.
      return [0, 1, 2].map(k => tone[k]! * part * (0.25 + key[k]! * 0.55 + shadow[k]! * 0.35)) as [
        number,
        number,
        number,
      ];
    },
  );
}

/**
 * Drawn with its feet at y = 0, so the translation places it on the floor. A side of -1 mirrors it
 * through a negative x scale. The thin coloured stroke over the thick ink one leaves an outline of
 * ink on the chair back.
 */
const chair = (x: number, y: number, s: number, side: 1 | -1, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${side * s} ${s})"><path d="M-34 -100C-40 -150 -36 -176 -30 -190M-30 -92L-40 0M34 -92L42 0M-12 -92L-16 -8" fill="none" stroke="${INK_COLOUR}" stroke-width="13" stroke-linecap="round"/><path d="M-34 -100C-40 -150 -36 -176 -30 -190" fill="none" stroke="${colour}" stroke-width="6"/>${streetOutlinedShape('M-42 -104H40V-88H-42Z', colour, 4)}</g>`;
/**
 * Stands on y = 0 like the chair, with its top 132 units up before scaling, and carries a cup.
 */
const round = (x: number, y: number, s: number) =>
  `<g transform="translate(${x} ${y}) scale(${s})"><path d="M0 -128V-6M-36 0H36" stroke="${INK_COLOUR}" stroke-width="13" stroke-linecap="round"/><ellipse cx="0" cy="-132" rx="78" ry="15" fill="#F4ECDC" stroke="${INK_COLOUR}" stroke-width="5"/><path d="M-14 -142h22v-22h-22ZM8 -158q12 0 0 12" fill="#FFFFFF" stroke="${INK_COLOUR}" stroke-width="4"/></g>`;

const CLOTHES = ['#D8503A', '#4A7AB8', '#E8C25A', '#6AA86A', '#F2E8D8', '#9A5AA8'];
/**
 * Builds six rows of spectators from the top down, so each lower row hides the bodies of the one
 * above. Row 0 lies 0.38 H above `low` and row 5 lies 0.09 H above it. The lowest band stops 0.03
 * H short of `low`, so the caller must draw a wall or boards over that gap.
 */
const tiersOf = (H: number, low: number, steps: readonly [string, string]) =>
  repeatDrawing(6, row => {
    const y = low - H * (0.09 + (5 - row) * 0.058);
    // Places are 43 units apart and odd rows shift by 20, so heads don't line up in columns. As 5
    // and 6 share no factor, neighbours step through all six clothing colours.
    const people = repeatDrawing(24, i => {
      const x = 12 + i * 43 + (row % 2) * 20;
      return (
        streetOutlinedShape(`M${x - 15} ${y + 40}c0 -34 30 -34 30 0Z`, CLOTHES[(i * 5 + row * 3) % 6]!, 2) +
        `<circle cx="${x}" cy="${y + 4}" r="11" fill="${['#E8B890', '#A8744E', '#F2D0B0'][(i + row) % 3]}" stroke="${INK_COLOUR}" stroke-width="2"/>`
      );
    });
    // The band is 0.06 H deep plus 6 while rows are 0.058 H apart, so bands overlap and no sky
    // shows between them.
    return streetOutlinedShape(`M-10 ${y - 6}H1010V${y + H * 0.06}H-10Z`, steps[row % 2 ? 0 : 1]!, 3) + people;
  });

export const streetAndArenaScenes = {
  cafefront(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintStreetSky(view, 0.5);
    const H = h * 1000;
    const [low, late] = [H * STREET_HORIZON, isStreetLampLit(p)];
    const pane = late ? '#FFD27A' : '#A8D0DC';
    // The remainder is used as an index, so the seed has to be a whole number of zero or more.
    const wall = ['#E8D8BC', '#C8B8A4', '#D8C0A8'][seed % 3]!;
    // The frame sticks out 8 units on every side of the given opening, and the crossbar sits 34
    // percent down.
    const window = (x: number, y: number, wide: number, high: number) =>
      rect(x - 8, y - 8, wide + 16, high + 16, '#5A3A2E') +
      rect(x, y, wide, high, pane, 3) +
      `<path d="M${x + wide / 2} ${y}v${high}M${x} ${y + high * 0.34}h${wide}" stroke="#5A3A2E" stroke-width="7"/>`;
    const upper = repeatDrawing(
      4,
      i => window(120 + i * 215, H * 0.07, 96, H * 0.15) + rect(108 + i * 215, H * 0.225, 120, 12, '#3A3444', 3),
    );
    // Ten stripes of 86 units span 70 to 930. The sideways slant goes from -10.5 at the left to
    // 16.5 at the right, so the cloth spreads as it falls.
    const awning = repeatDrawing(10, i =>
      streetOutlinedShape(
        `M${70 + i * 86} ${H * 0.3}h86l${(i - 4.5) * 3 + 3} ${H * 0.085}q-43 20 -86 0Z`,
        i % 2 ? '#FBF4E6' : '#B8303E',
        3,
      ),
    );
    // The wall lies at the bottom of the stack, with the shop front, windows and door over it. The
    // sign and awning come last because they hang in front.
    const front =
      rect(-10, H * 0.03, 1020, low - H * 0.03, wall) +
      upper +
      rect(60, H * 0.3, 880, low - H * 0.3, '#3E5A4E') +
      window(96, H * 0.4, 280, H * 0.19) +
      window(624, H * 0.4, 280, H * 0.19) +
      rect(424, H * 0.39, 152, low - H * 0.39, '#2E4238') +
      rect(444, H * 0.42, 112, H * 0.15, pane, 3) +
      rect(330, H * 0.252, 340, H * 0.05, '#2A2430') +
      sign('CAFE', 500, H * 0.262, (H * 0.028) / 34, '#FFE6AE') +
      awning;
    paintGround(view, '#7A7484', true);
    paintDrawingLitFromPoint(c, front, p, { x: 0.5, y: h * 0.48 }, late ? 0.42 : 0.72);
    const tables = [210, 770]
      .map((x, i) => {
        const y = H * (0.8 + i * 0.045);
        // The table follows its two chairs so that it overlaps their inner edges. The second group
        // stands lower in the picture, at 0.845 instead of 0.8 of H.
        return chair(x - 112, y, 0.92, 1, '#C8503E') + chair(x + 112, y, 0.92, -1, '#C8503E') + round(x, y, 0.92);
      })
      .join('');
    paintDrawingLitFromPoint(c, tables, p, { x: 0.5, y: h * 0.6 }, 0.6);
    // The glows sit at the centres of the two shop windows, 236 and 764, and of the door at 500.
    // They are added after the lighting pass, so it doesn't dim them.
    if (late) for (const x of [0.236, 0.5, 0.764]) drawDot(c, x, h * 0.5, 0.13, toLinearColour('#FFB85A'), 0.3);
  },
  lane(view: PlacePaintingContext) {
    const { c, h, p } = view;
    paintStreetSky(view, STREET_HORIZON);
    paintGround(view, '#8A7E78', true);
    const H = h * 1000;
    const [low, late] = [H * STREET_HORIZON, isStreetLampLit(p)];
    const pane = late ? '#FFD27A' : '#9AB8C4';
    const plaster = ['#E8D8B8', '#D8C0A0', '#E4CCB4', '#D0C4B0'];
    // Builds one house front in perspective. i = 0 is the nearest house and 2 the furthest, and
    // `side` chooses right (1) or left (-1). Heights depend only on the distance from the centre
    // line, so neighbouring fronts meet exactly where they share an edge.
    const house = (i: number, side: 1 | -1) => {
      // Distance from the centre shrinks from 560 to 90, so the right-hand houses run from x =
      // 1060 through about 903 and 747 to 590. The nearest one starts outside the picture.
      const at = (part: number) => 500 + side * (560 - part * 470);
      const [from, to] = [at(i / 3), at((i + 1) / 3)];
      // At distance 560 the eaves are 0.52 H above the base line and the foot is 0.18 H below it.
      // At 90 these are about 0.17 H and 0.01 H, which makes the street narrow towards its end.
      const eaves = (x: number) => low - H * (0.1 + (Math.abs(x - 500) / 560) * 0.42);
      const foot = (x: number) => low + H * ((Math.abs(x - 500) / 560) * 0.2 - 0.02);
      const [a, b] = [eaves(from), eaves(to)];
      const [c0, d] = [foot(from), foot(to)];
      const level = (x: number, part: number) => eaves(x) + (foot(x) - eaves(x)) * part;
      // Turns fractions of the front into slanted picture coordinates: `across` goes from the near
      // edge to the far one and `down` from eaves to foot. Beams, windows and the door all use it,
      // so they follow the perspective.
      const point = (across: number, down: number) => {
        const x = from + (to - from) * across;
        return `${x} ${level(x, down)}`;
      };
      const beam = (d1: string) =>
        `<path d="${d1}" fill="none" stroke="#4A2E20" stroke-width="${13 - i * 3}" stroke-linecap="round"/>`;
      const hole = (across: number, down: number, wide: number, high: number, fill: string) =>
        streetOutlinedShape(
          `M${point(across, down)}L${point(across + wide, down)}L${point(across + wide, down + high)}L${point(across, down + high)}Z`,
          fill,
          3,
        );
      return (
        streetOutlinedShape(
          `M${from} ${a}L${to} ${b}L${to} ${d}L${from} ${c0}Z`,
          plaster[(i + (side > 0 ? 2 : 0)) % 4]!,
        ) +
        [0.34, 0.66].map(part => beam(`M${point(0, part)}L${point(1, part)}`)).join('') +
        [0.02, 0.5, 0.98].map(part => beam(`M${point(part, 0)}L${point(part, 0.66)}`)).join('') +
        beam(`M${point(0.04, 0.64)}L${point(0.46, 0.36)}M${point(0.54, 0.36)}L${point(0.96, 0.64)}`) +
        hole(0.16, 0.1, 0.22, 0.17, pane) +
        hole(0.62, 0.1, 0.22, 0.17, pane) +
        hole(0.14, 0.72, 0.3, 0.28, '#5A3424') +
        hole(0.58, 0.74, 0.28, 0.15, pane) +
        streetOutlinedShape(
          `M${from + side * 14} ${a + 16}L${to - side * 8} ${b + 12}L${to} ${b - H * 0.07}L${from + side * 4} ${a - H * 0.13}Z`,
          ['#A8503A', '#8A4438', '#7A5248'][i]!,
        )
      );
    };
    const tower =
      rect(462, low - H * 0.25, 76, H * 0.25, '#A89A90') +
      streetOutlinedShape(`M448 ${low - H * 0.25}H552L500 ${low - H * 0.4}Z`, '#7A4A4E') +
      rect(488, low - H * 0.2, 24, H * 0.045, pane, 3) +
      rect(400, low - H * 0.1, 200, H * 0.1, '#B8A090') +
      streetOutlinedShape(`M392 ${low - H * 0.1}H608L570 ${low - H * 0.15}H430Z`, '#8A5248');
    // The furthest pair comes first so that nearer houses overlap it; the tower is placed before
    // them all, at the end of the street.
    const rows = [2, 1, 0].map(i => house(i, -1) + house(i, 1)).join('');
    paintDrawingLitFromPoint(c, tower + rows, p, { x: 0.5, y: h * 0.5 }, late ? 0.4 : 0.62);
    if (late)
      for (const [x, y] of [
        [0.2, 0.36],
        [0.8, 0.36],
        [0.34, 0.48],
        [0.66, 0.48],
      ] as const)
        drawDot(c, x, h * y, 0.1, toLinearColour('#FFB85A'), 0.28);
  },
  arena(view: PlacePaintingContext) {
    const { c, h, p } = view;
    paintStreetSky(view, 0.3);
    paintGround(view, '#E0BC84', false);
    const H = h * 1000;
    // The base line sits 0.01 below the horizon, so the wall overlaps the ground edge and no strip
    // of sky can show between them.
    const low = H * (STREET_HORIZON + 0.01);
    const wall =
      streetOutlinedShape(`M-10 ${low - H * 0.1}H1010V${low}H-10Z`, '#C8AC88', 4) +
      [90, 820].map(x => streetOutlinedShape(`M${x} ${low}v${-H * 0.05}q45 -50 90 0V${low}Z`, '#3A2A28', 4)).join('') +
      streetOutlinedShape(`M440 ${low}v${-H * 0.06}q60 -60 120 0V${low}Z`, '#2E2024', 4) +
      repeatDrawing(5, i => rect(452 + i * 24, low - H * 0.075, 7, H * 0.075, '#8A8490', 2));
    // The wall follows the crowd in the string, so it covers the open lower end of the last tier.
    paintDrawingLitFromPoint(c, tiersOf(H, low, ['#B8A088', '#A89078']) + wall, p, { x: 0.5, y: h * 0.45 }, 0.7);
  },
  stadium(view: PlacePaintingContext) {
    const { c, h, p } = view;
    paintStreetSky(view, 0.3);
    paintGround(view, '#62B04E', false);
    const H = h * 1000;
    const low = H * (STREET_HORIZON + 0.01);
    // Eight bulbs form two rows of four, with the first four on top. The masts end 0.3 H above the
    // base line, where the stands drawn later hide their feet.
    const lamps = [80, 920]
      .map(
        x =>
          rect(x - 5, low - H * 0.6, 10, H * 0.3, '#6A7280', 2) +
          rect(x - 52, low - H * 0.64, 104, H * 0.07, '#4A5260', 3) +
          repeatDrawing(
            8,
            i =>
              `<circle cx="${x - 39 + (i % 4) * 26}" cy="${low - H * (i < 4 ? 0.622 : 0.59)}" r="9" fill="#FFFBE0"/>`,
          ),
      )
      .join('');
    // Six boards of 171 units run from -10 to 1016, just past both edges, and close the gap under
    // the lowest tier.
    const boards = repeatDrawing(6, i =>
      rect(
        -10 + i * 171,
        low - H * 0.05,
        171,
        H * 0.05,
        ['#2E5AA8', '#D8483A', '#F2F2EE', '#E8B83A', '#2E8A5A', '#7A4AA0'][i]!,
        3,
      ),
    );
    const lines =
      `<path d="M-10 ${low + H * 0.035}H1010M500 ${low + H * 0.035}V${H + 10}" stroke="#F4F8EE" stroke-width="7" fill="none"/>` +
      `<ellipse cx="500" cy="${low + H * 0.17}" rx="210" ry="${H * 0.075}" stroke="#F4F8EE" stroke-width="7" fill="none"/>`;
    paintDrawingLitFromPoint(
      c,
      lamps + tiersOf(H, low, ['#7E8694', '#6E7684']) + boards + lines,
      p,
      { x: 0.5, y: h * 0.45 },
      0.7,
    );
    if (isStreetLampLit(p))
      for (const x of [0.08, 0.92]) drawDot(c, x, h * (STREET_HORIZON - 0.6), 0.16, toLinearColour('#FFF6D0'), 0.5);
  },
  bridgedeck(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintStreetSky(view, 0.5);
    paintRidge(c, h * 0.52, p.far, { height: 0.12, seed, sharp: 0.2, mist: p.sky.at(-1) });
    paintGrove(c, h * 0.55, p.isAutumn ? mix('#E0832A', p.middle, 0.3) : mix(p.middle, '#4E8A44', 0.4), {
      size: 0.09,
      count: 26,
      seed,
      lit: p.key,
    });
    const H = h * 1000;
    // The stronghold and the town sight are optional and come before the water, whose surface can
    // then meet or cover their bases.
    if (p.land?.hasKeep)
      paintDrawingLitFromPoint(
        c,
        drawStronghold(view, 190, H * 0.555, 0.44, { hasRock: false }),
        p,
        { x: 0.4, y: h * 0.36 },
        0.66,
      );
    if (p.town)
      paintDrawingLitFromPoint(
        c,
        drawTownSight(p.town, (p.free ?? 0.85) * 1000, H * 0.565, 0.96),
        p,
        { x: 0.6, y: h * 0.36 },
        0.66,
      );
    paintWater(c, h * 0.56, mix(p.middle, '#2E7A9A', 0.5), { ripple: 0.9, seed });
    const [far, near] = [H * 0.58, H + 10];
    // The power 1.7 squeezes distant planks together: the first takes about 1.5 percent of the
    // deck's length and the last about 14 percent. Width follows the same curve, so the deck edges
    // stay straight while half the width grows from 120 to 520.
    const planks = repeatDrawing(12, i => {
      const at = (part: number) => far + (near - far) * part ** 1.7;
      const half = (part: number) => 120 + part ** 1.7 * 400;
      const [a, b] = [i / 12, (i + 1) / 12];
      return streetOutlinedShape(
        `M${500 - half(a)} ${at(a)}H${500 + half(a)}L${500 + half(b)} ${at(b)}H${500 - half(b)}Z`,
        i % 2 ? '#A8744A' : '#9A6840',
        3,
      );
    });
    // The rails must use the same power as the planks, or they would leave the deck edge; here
    // they stay 4 units outside it. Position and height are both linear in that power, so one
    // straight beam touches the tops of all the posts.
    const rail = ([-1, 1] as const)
      .map(side => {
        const x = (part: number) => 500 + side * (124 + part ** 1.7 * 400);
        const y = (part: number) => far + (near - far) * part ** 1.7;
        const tall = (part: number) => H * (0.06 + part ** 1.7 * 0.26);
        const beam = (up: number) =>
          streetOutlinedShape(
            `M${x(0)} ${y(0) - tall(0) * up}L${x(1)} ${y(1) - tall(1) * up}v${H * 0.034}L${x(0)} ${y(0) - tall(0) * up + 9}Z`,
            '#B8503A',
            3,
          );
        return (
          repeatDrawing(7, i => {
            // Dividing by 6.4 instead of 6 puts the last post at about 0.94, before the near end
            // of the deck.
            const part = i / 6.4;
            return rect(x(part) - 5 - part * 9, y(part) - tall(part), 10 + part * 18, tall(part), '#A04432', 3);
          }) +
          beam(1) +
          beam(0.5)
        );
      })
      .join('');
    paintDrawingLitFromPoint(c, planks + rail, p, { x: 0.5, y: h * 0.5 }, 0.62);
  },
  gasstation(view: PlacePaintingContext) {
    const { c, h, p } = view;
    paintStreetSky(view, STREET_HORIZON);
    paintGround(view, '#5A5E6C', false);
    const H = h * 1000;
    const [low, late] = [H * STREET_HORIZON, isStreetLampLit(p)];
    const shop =
      rect(600, H * 0.43, 380, low - H * 0.43 + 10, '#F0EADC') +
      rect(590, H * 0.4, 400, H * 0.045, '#D8342E') +
      rect(630, H * 0.49, 190, H * 0.12, late ? '#FFE08A' : '#A8D4E4') +
      `<path d="M693 ${H * 0.49}v${H * 0.12}M757 ${H * 0.49}v${H * 0.12}" stroke="${INK_COLOUR}" stroke-width="4"/>` +
      rect(860, H * 0.49, 74, low - H * 0.48, late ? '#FFD070' : '#8AC0D4');
    const pump = (x: number, y: number, s: number) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${rect(-46, -210, 92, 210, '#D8342E', 6)}${rect(-32, -190, 64, 52, late ? '#E8FFD8' : '#DCE8EC', 4)}${rect(-32, -122, 64, 14, '#FFF4E0', 3)}<path d="M46 -160C96 -170 92 -60 70 -40C60 -28 60 -70 56 -90" fill="none" stroke="${INK_COLOUR}" stroke-width="11" stroke-linecap="round"/>${rect(-58, -10, 116, 18, '#C8CCD4', 5)}</g>`;
    // The light tubes under the canopy exist only when lamps are lit, and the first three dots
    // further down sit close to their middles.
    const roof =
      rect(150, H * 0.28, 26, low - H * 0.28 + 60, '#E8E4DC') +
      rect(520, H * 0.28, 26, low - H * 0.28 + 60, '#E8E4DC') +
      streetOutlinedShape(`M40 ${H * 0.2}H660V${H * 0.285}H40Z`, '#FBF6EA', 5) +
      streetOutlinedShape(`M40 ${H * 0.236}H660V${H * 0.262}H40Z`, '#D8342E', 3) +
      (late
        ? `<path d="M110 ${H * 0.288}h110M300 ${H * 0.288}h110M480 ${H * 0.288}h110" stroke="#FFFBE0" stroke-width="12"/>`
        : '');
    const tall =
      rect(898, H * 0.14, 14, H * 0.27, '#8A90A0') +
      rect(840, H * 0.09, 130, H * 0.1, '#D8342E') +
      sign('GAS', 905, H * 0.118, (H * 0.042) / 34, '#FFF4D8');
    paintDrawingLitFromPoint(
      c,
      tall + shop + roof + pump(270, low + H * 0.075, 0.9) + pump(430, low + H * 0.075, 0.9),
      p,
      { x: 0.4, y: h * 0.42 },
      late ? 0.42 : 0.7,
    );
    if (late) {
      for (const x of [0.17, 0.35, 0.53]) drawDot(c, x, h * 0.36, 0.12, toLinearColour('#FFF0B0'), 0.32);
      // This warmer glow sits at the middle of the shop window.
      drawDot(c, 0.72, h * 0.55, 0.1, toLinearColour('#FFC860'), 0.4);
    }
  },
  fairground(view: PlacePaintingContext) {
    const { c, h, p } = view;
    paintStreetSky(view, STREET_HORIZON);
    paintGround(view, p.hasStars ? '#4A5A4E' : '#8AA06A', false);
    const H = h * 1000;
    const low = H * (STREET_HORIZON + 0.02);
    // Six wall stripes and six roof wedges share one width split. The roof is 32 units wider, so
    // it overhangs by 16 on each side, and its colours alternate the other way round, so stripes
    // change colour at the eaves.
    const tent = (x: number, wide: number, top: number, a: string, b: string) =>
      repeatDrawing(6, i =>
        streetOutlinedShape(
          `M${x + (i * wide) / 6} ${low - H * 0.17}h${wide / 6}V${low}h${-wide / 6}Z`,
          i % 2 ? a : b,
          3,
        ),
      ) +
      repeatDrawing(6, i =>
        streetOutlinedShape(
          `M${x + wide / 2} ${top}L${x - 16 + (i * (wide + 32)) / 6} ${low - H * 0.165}h${(wide + 32) / 6}Z`,
          i % 2 ? b : a,
          3,
        ),
      ) +
      streetOutlinedShape(`M${x + wide / 2} ${top}v-34l44 14l-44 14`, '#F2C23A', 4) +
      streetOutlinedShape(`M${x + wide / 2 - 26} ${low}v${-H * 0.1}q26 -22 52 0V${low}Z`, '#3A2A3E', 4);
    // The sine lowers the bulbs from 0.24 H at the ends to about 0.30 H in the middle. The wire's
    // curve has its control point at 0.365 H, which also brings its middle to 0.30 H, so bulbs and
    // wire must be changed together.
    const bulbs = repeatDrawing(
      22,
      i =>
        `<circle cx="${20 + i * 46}" cy="${H * 0.24 + Math.sin((i / 21) * Math.PI) * H * 0.06}" r="8" fill="${['#FFE06A', '#FF7A8A', '#7AE0FF'][i % 3]}" stroke="${INK_COLOUR}" stroke-width="2"/>`,
    );
    // Returns an "x y" pair that serves both the rail and its supports. Supports use every second
    // point, so each ends exactly on the rail.
    const track = (i: number) => `${-20 + i * 26} ${low - H * 0.2 - Math.sin(i * 0.42 + 1) * H * 0.1 - H * 0.06}`;
    const coaster =
      repeatDrawing(20, i => `<path d="M${track(i * 2)}V${low}" stroke="#C8CCD8" stroke-width="6"/>`) +
      `<path d="M${createArrayOfLength(41, track).join('L')}" fill="none" stroke="#E8503A" stroke-width="11"/>`;
    // Coaster and wheel get their own pass first, so the tents and the string of lights appear in
    // front of them.
    paintDrawingLitFromPoint(
      c,
      coaster + transformDrawing(buildings.ferriswheel(), 610, low - 2 * 150, 2),
      p,
      { x: 0.5, y: h * 0.4 },
      0.56,
    );
    paintDrawingLitFromPoint(
      c,
      `<path d="M-10 ${H * 0.235}Q500 ${H * 0.365} 1010 ${H * 0.235}" fill="none" stroke="${INK_COLOUR}" stroke-width="4"/>${bulbs}${tent(30, 250, low - H * 0.34, '#D8342E', '#FBF2E0')}${tent(720, 260, low - H * 0.36, '#3A7AC8', '#FBF2E0')}${tent(330, 150, low - H * 0.25, '#F2A02E', '#FBF2E0')}${tent(540, 140, low - H * 0.24, '#4AA87A', '#FBF2E0')}`,
      p,
      { x: 0.5, y: h * 0.5 },
      0.6,
    );
    if (isStreetLampLit(p))
      for (let i = 0; i < 11; i++)
        drawDot(
          c,
          0.04 + i * 0.092,
          h * (0.24 + Math.sin((i / 10) * Math.PI) * 0.06),
          0.016,
          toLinearColour('#FFD070'),
          1.2,
        );
  },
};
