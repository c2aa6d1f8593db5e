/*
 * Paints castle scenes, outdoors and indoors, by joining SVG strings and handing them to
 * paintDrawingLitFromPoint, with sky, ridges, grass and glows painted straight onto c before and
 * after. Two scales are in play: the SVG runs 0 to 1000 across and 0 to H = h * 1000 down, while
 * the direct calls take the same points divided by 1000. Order stands for depth, so whatever is
 * joined or painted later lies on top. The seed picks cloth, roof and glass colours and the side a
 * tree stands on, so these repeat for the same seed.
 */
import { INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { furniture } from '../../creatures/kinds/household';
import { mix } from '../../lib/colour';
import { type PixelMask, smoothstep, toLinearColour } from '../../lib/light';
import { drawDot, paintGrove, paintRidge } from '../scenery';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky, type ScenePalette } from './sceneSky';
import { paintGrass, paintLeafyTree } from './vegetation';
import { block, drawArch, drawConeRoof, flatShape, paintDrawingLitFromPoint, put, roomOutlinedShape } from './walls';

const STONE = '#A89C98';
/**
 * Scatters stone outlines by stepping through the area with fixed multipliers and remainders
 * instead of random numbers, so the same area gets the same stones. About one stone is drawn per
 * 5200 square units at size 1. The area must be wider than 44 * size and higher than 16 * size,
 * since a remainder by zero gives NaN coordinates.
 */
const masonry = (x: number, y: number, wide: number, high: number, size = 1) =>
  repeatDrawing(Math.floor((wide * high) / (5200 * size * size)), i => {
    const [a, b] = [x + ((i * 137) % (wide - 44 * size)), y + ((i * 89) % (high - 16 * size))];
    return `<path d="M${a} ${b}h${(24 + ((i * 13) % 22)) * size}v${13 * size}h${-(24 + ((i * 13) % 22)) * size}Z" fill="none" stroke="#6A605E" stroke-width="${3 * size}"/>`;
  });
/**
 * The spacing is twice size and a block is 1.1 times size wide: 740 wide at size 25 gives 14
 * blocks, 50 apart and 27.5 wide. The feet reach 3 below y, so join this before the wall, which
 * then covers their bottom outline.
 */
const merlons = (x: number, y: number, wide: number, size: number, tone: string) =>
  repeatDrawing(Math.floor(wide / (size * 2)), i =>
    roomOutlinedShape(`M${x + i * size * 2 + size * 0.4} ${y + 3}v${-size}h${size * 1.1}v${size}Z`, tone, 4),
  );

/**
 * The lower edge is notched upwards by 0.34 of the width, so high is the length at the two tips
 * and not at the middle.
 */
const banner = (x: number, y: number, wide: number, high: number, tone: string) =>
  roomOutlinedShape(`M${x} ${y}h${wide}v${high}l${-wide / 2} ${-wide * 0.34}l${-wide / 2} ${wide * 0.34}Z`, tone, 4) +
  `<circle cx="${x + wide / 2}" cy="${y + high * 0.4}" r="${wide * 0.24}" fill="#E8C25A"/>`;

/**
 * y is the top of the handle, and the flame rises 62 * s above it. Both flame shapes end slightly
 * below y, so no gap shows between fire and wood.
 */
const torch = (x: number, y: number, s: number) =>
  roomOutlinedShape(`M${x - 8 * s} ${y}h${16 * s}l${-4 * s} ${64 * s}h${-8 * s}Z`, '#6A4428', 3) +
  flatShape(
    `M${x} ${y - 62 * s}c${30 * s} ${30 * s} ${24 * s} ${56 * s} 0 ${64 * s}c${-24 * s} ${-8 * s} ${-26 * s} ${-34 * s} 0 ${-64 * s}Z`,
    '#FF9A3A',
  ) +
  flatShape(
    `M${x} ${y - 36 * s}c${13 * s} ${16 * s} ${11 * s} ${31 * s} 0 ${37 * s}c${-11 * s} ${-6 * s} ${-12 * s} ${-20 * s} 0 ${-37 * s}Z`,
    '#FFE9A0',
  );

const slabs = (top: number, low: number, tone: string, isChequered = false) => {
  const rows = 7;
  // The power above 1 bunches the rows near top and opens them towards the viewer: the first of
  // the seven takes about 3% of the height and the last about 24%.
  const at = (i: number) => top + (low - top) * (i / rows) ** 1.8;
  // Widens the columns around x 500, from half scale at the back to 1.7 times at the front, so the
  // joints between slabs fan out.
  const out = (x: number, i: number) => 500 + (x - 500) * (0.5 + 1.2 * (i / rows) ** 1.4);
  // The plain sheet has to lie underneath, because the back edge of the slabs only spans about x
  // 100 to 905 and the far corners would otherwise stay bare.
  return (
    flatShape(`M-10 ${top}H1010V${low}H-10Z`, tone) +
    repeatDrawing(rows, i =>
      repeatDrawing(14, n => {
        // Plain floors shift odd rows by about half a slab to break the joints. A chequered floor
        // must not shift, or the alternation by (i + n) % 2 would no longer line up in columns.
        const [a, b] = [
          -300 + n * 115 + (isChequered ? 0 : (i % 2) * 57),
          -300 + (n + 1) * 115 + (isChequered ? 0 : (i % 2) * 57),
        ];
        const fill = isChequered
          ? (i + n) % 2
            ? mix(tone, '#FFFFFF', 0.5)
            : mix(tone, '#2A2030', 0.4)
          : mix(tone, '#3A3034', ((n * 5 + i * 3) % 4) * 0.05);
        return `<path d="M${out(a, i)} ${at(i)}H${out(b, i)}L${out(b, i + 1)} ${at(i + 1)}H${out(a, i + 1)}Z" fill="${fill}" stroke="${mix(tone, '#2A2030', 0.45)}" stroke-width="${1.5 + i * 0.5}"/>`;
      }),
    )
  );
};

const grassOf = (p: ScenePalette) =>
  mix(p.middle, isDaylightPalette(p) ? '#7EB452' : '#5E7A42', isDaylightPalette(p) ? 0.6 : p.hasStars ? 0.25 : 0.45);

/**
 * The mask is blurred before painting so that the path fades into the grass instead of ending in a
 * hard edge.
 */
const tread = ({ c, p }: PlacePaintingContext, way: PixelMask) =>
  c.paint(
    c.blur(way, 0.003),
    toLinearColour(mix(mix('#D0B080', p.shadow, 0.15), p.near, p.hasStars ? 0.6 : 0.15)),
    0.85,
  );

/**
 * x is the centre and foot the ground line, both in SVG units, while all sizes inside are
 * multiplied by u. It returns a string and needs no canvas. The default tone may read p because
 * the first parameter is bound before the last one.
 */
export function drawStronghold(
  { p, seed }: Pick<PlacePaintingContext, 'p' | 'seed'>,
  x: number,
  foot: number,
  u: number,
  { hasRock = true, tone = p.isGrim ? '#5E566E' : '#C4B8AC' } = {},
) {
  const late = !isDaylightPalette(p);
  const pane = late ? (p.isGrim ? '#FF8A4A' : '#FFD070') : '#4A4454';
  const steep = p.isGrim ? 3 : 1.9;
  const stone = mix(tone, p.sky.at(-1)!, 0.08);
  // Each entry is a pair of roof tones, and towers choose between the two by i % 2. The seed has
  // to be a whole number of at least 0, otherwise the lookup by seed % 3 finds no pair.
  const roofs = p.isGrim
    ? ['#2C2638', '#362E46']
    : [
        ['#4A5A8E', '#3E4E7E'],
        ['#A8483E', '#96403A'],
        ['#3E6E6E', '#34605E'],
      ][seed % 3]!;
  const tower = (at: number, low: number, wide: number, high: number, i: number) => {
    const [a, b] = [x + at * u, foot - low * u];
    // Towers with a higher foot stand further back, so they fade towards the lowest sky colour:
    // low = 150 mixes in 0.3 of it. This tone hides the outer one for the rest of the function.
    const tone = mix(stone, p.sky.at(-1)!, low / 500);
    const top = b - high * u;
    // The pole starts just under the roof's tip, at steep - 0.04 widths. The pennant's 1.86 is
    // that same figure for the ordinary steep of 1.9, which puts it 32 * u up a pole of 34 * u, so
    // change both together. Grim roofs are steeper and carry no pennant. The second window is kept
    // for towers over 170 high, since it sits 128 * u below the top.
    return (
      block(a, b, wide * u, high * u, tone) +
      repeatDrawing(5, k =>
        flatShape(
          `M${a - wide * 0.42 * u + ((k * 37 + i * 13) % 60) * 0.01 * wide * u} ${b - ((k * 53 + i * 29) % 90) * 0.01 * high * u}h${wide * 0.2 * u}v${7 * u}h${-wide * 0.2 * u}Z`,
          mix(tone, '#6A5E60', 0.3),
        ),
      ) +
      block(a, top + 6 * u, wide * 1.24 * u, 26 * u, tone) +
      drawConeRoof(a, top - 18 * u, wide * 1.42 * u, wide * steep * u, roofs[i % 2]!) +
      `<path d="M${a} ${top - (18 + wide * (steep - 0.04)) * u}v${-34 * u}" stroke="#5A4A44" stroke-width="${4 * u}"/>` +
      (p.isGrim
        ? ''
        : flatShape(`M${a} ${top - (50 + wide * 1.86) * u}l${36 * u} ${10 * u}l${-36 * u} ${11 * u}Z`, '#E8B84A')) +
      drawArch(a - wide * 0.1 * u, top + 62 * u, 15 * u, 34 * u, pane) +
      (high > 170 ? drawArch(a - wide * 0.1 * u, top + 128 * u, 15 * u, 34 * u, pane) : '')
    );
  };
  // Battlements repeat every 24 units, so a wall from -190 to 190 gets 15. They start 1 unit below
  // the wall's top edge to avoid a hairline gap.
  const wall = (from: number, to: number, low: number, high: number) => {
    const [a, b, y] = [x + from * u, x + to * u, foot - low * u];
    return (
      flatShape(`M${a} ${y}V${y - high * u}H${b}V${y}Z`, mix(stone, '#8A7E84', 0.18)) +
      repeatDrawing(Math.floor((to - from) / 24), i =>
        flatShape(
          `M${a + i * 24 * u} ${y - (high - 1) * u}v${-13 * u}h${14 * u}v${13 * u}Z`,
          mix(stone, '#8A7E84', 0.1),
        ),
      )
    );
  };
  const rock = flatShape(
    `M${x - 440 * u} ${foot + 70 * u}L${x - 360 * u} ${foot - 6}L${x - 300 * u} ${foot - 30 * u}H${x + 300 * u}L${x + 370 * u} ${foot + 4}L${x + 450 * u} ${foot + 70 * u}Z`,
    mix('#8A8080', grassOf(p), 0.3),
  );
  // Joined from back to front: the high towers, the inner wall with its windows, the side towers,
  // then the rock, which hides their feet. The outer wall, corner towers and gatehouse come after
  // the rock so that they stand on it. Moving the rock to either end would bury the front or
  // expose the bases behind.
  return (
    tower(-16, 150, 92, 330, 0) +
    tower(-120, 130, 66, 250, 1) +
    tower(96, 140, 72, 210, 1) +
    wall(-190, 190, 90, 130) +
    repeatDrawing(6, i => drawArch(x + (i * 58 - 145) * u, foot - 130 * u, 17 * u, 44 * u, pane)) +
    tower(-214, 60, 74, 190, 0) +
    tower(210, 60, 78, 230, 0) +
    (hasRock ? rock : '') +
    wall(-300, 300, 0, 84) +
    tower(-298, -10, 84, 140, 1) +
    tower(298, -10, 84, 150, 1) +
    tower(-74, -10, 58, 150, 0) +
    tower(74, -10, 58, 150, 0) +
    block(x, foot + 10 * u, 104 * u, 118 * u, stone) +
    drawArch(x, foot + 10 * u, 66 * u, 96 * u, '#4A342C') +
    drawArch(x, foot + 10 * u, 46 * u, 76 * u, late ? '#D88A3E' : '#2E2220')
  );
}

export const castleScenes = {
  castle(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view);
    paintRidge(c, h * 0.62, p.far, { height: 0.3 * u, seed, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.66, mix(p.far, p.middle, 0.4), {
      height: 0.1 * u,
      seed: seed + 2,
      sharp: 0.1,
      mist: p.sky.at(-1),
    });
    const green = grassOf(p);
    paintGrove(c, h * 0.69, mix(green, p.far, 0.3), { size: 0.06 * u, count: 24, seed, lit: p.key });
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    const castle = drawStronghold(view, 500, H * 0.69, u);
    paintDrawingLitFromPoint(c, castle, p, { x: 0.4, y: h * 0.36 }, p.hasStars ? 0.5 : 0.66);
    // With u = 1, 0.484 and 0.38 are the centres of the towers placed at -16 and -120 from x 500,
    // and 0.5 is the gate. If those towers move, these points must follow.
    if (late)
      for (const [a, b] of [
        [0.484, 0.4],
        [0.38, 0.44],
        [0.5, 0.67],
      ] as const)
        paintLamp(c, a, h * b, p.glow, 0.004 * u, 0.6);
    paintGrass(view, 0.71, green);
    // The path starts at x 482 to 518, centred on the gate, and runs past the bottom edge. It is
    // painted after the grass, which would otherwise cover it.
    const way = c.shape(
      `<path d="M330 ${h * 1010}C420 ${h * 900} 640 ${h * 850} 560 ${h * 790}C510 ${h * 750} 478 ${h * 740} 482 ${h * 695}h36C524 ${h * 740} 590 ${h * 740} 650 ${h * 790}C770 ${h * 850} 690 ${h * 920} 740 ${h * 1010}Z"/>`,
    );
    tread(view, way);
    paintLeafyTree(view, seed % 2 ? 0.02 : 0.98, h * 0.86, 0.46 * u, mix(green, '#3E7A34', 0.4));
  },
  overlook(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view, 0.5);
    paintRidge(c, h * 0.48, p.far, { height: 0.26 * u, seed, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.54, mix(p.far, p.middle, 0.4), {
      height: 0.1 * u,
      seed: seed + 2,
      sharp: 0.1,
      mist: p.sky.at(-1),
    });
    const green = grassOf(p);
    paintGrass(view, 0.54, mix(green, p.far, 0.3));
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    const house = (x: number, y: number, s: number, i: number) =>
      roomOutlinedShape(
        `M${x - s} ${y}v${-s * 1.1}h${s * 2}v${s * 1.1}Z`,
        ['#E8D8BC', '#D8C4A4', '#F0E4D0'][i % 3]!,
        2,
      ) +
      roomOutlinedShape(
        `M${x - s * 1.25} ${y - s * 1.05}L${x} ${y - s * 2.2}L${x + s * 1.25} ${y - s * 1.05}Z`,
        ['#B8503A', '#A8443A', '#8A5A4A', '#C8643E'][i % 4]!,
        2,
      ) +
      flatShape(
        `M${x - s * 0.5} ${y - s * 0.75}h${s * 0.34}v${s * 0.4}h${-s * 0.34}ZM${x + s * 0.2} ${y - s * 0.75}h${s * 0.34}v${s * 0.4}h${-s * 0.34}Z`,
        late ? '#FFD27A' : '#5A6A7A',
      );
    const tower = (x: number, y: number, s: number, high: number, roof = '#7A4A5A') =>
      roomOutlinedShape(`M${x - s} ${y}v${-high}h${s * 2}v${high}Z`, '#B8ACA4', 2) +
      roomOutlinedShape(`M${x - s * 1.4} ${y - high}L${x} ${y - high - s * 3}L${x + s * 1.4} ${y - high}Z`, roof, 2);
    const keep =
      tower(470, H * 0.565, 17 * u, 92 * u) +
      tower(560, H * 0.565, 15 * u, 76 * u) +
      roomOutlinedShape(`M${470} ${H * 0.565}v${-56 * u}h90v${56 * u}Z`, '#C4B8AE', 2) +
      tower(515, H * 0.565, 22 * u, 130 * u);
    // Rows go from far to near, growing in number, width and house size: 11 houses of half width
    // 15 * u over 560 units, up to 14 of 25.8 * u over 770. Each house draws from random three
    // times, for x, y and its look, so an added or reordered draw changes the whole town. Twelve
    // looks cover every pairing of the 3 wall and 4 roof colours exactly once.
    const rows = repeatDrawing(4, row =>
      repeatDrawing(11 + row, i => {
        const x = 500 + ((i + 0.5) / (11 + row) - 0.5) * (560 + row * 70) + (random() - 0.5) * 24;
        return house(x, H * (0.575 + row * 0.026) + random() * 6, (15 + row * 3.6) * u, Math.floor(random() * 12));
      }),
    );
    const low = H * 0.69;
    const wall =
      roomOutlinedShape(`M150 ${low}V${low - 42 * u}H850V${low}Z`, '#B0A49A', 3) +
      repeatDrawing(28, i =>
        roomOutlinedShape(`M${152 + i * 25} ${low - 40 * u}v${-11 * u}h13v${11 * u}Z`, '#B0A49A', 2),
      ) +
      [150, 325, 675, 850].map(x => tower(x, low + 5, 22 * u, 78 * u)).join('') +
      roomOutlinedShape(`M466 ${low + 4}v${-70 * u}h68v${70 * u}Z`, '#A0948C', 3) +
      roomOutlinedShape(`M482 ${low + 4}v${-30 * u}q18 ${-24 * u} 36 0v${30 * u}Z`, '#3A2E34', 2);
    paintDrawingLitFromPoint(c, keep + rows + wall, p, { x: 0.5, y: h * 0.5 }, late ? 0.5 : 0.7);
    const way = c.shape(
      `<path d="M488 ${low + 4}h24C540 ${H * 0.74} 640 ${H * 0.74} 610 ${H * 0.79}C560 ${H * 0.84} 700 ${H * 0.9} 640 ${H + 10}H440C520 ${H * 0.9} 480 ${H * 0.84} 560 ${H * 0.79}C600 ${H * 0.75} 500 ${H * 0.74} 488 ${low + 4}Z"/>`,
    );
    // A copy with another seed, so that the nearer grass isn't given the same seed as the strip at
    // 0.54. The view itself stays unchanged, and the path is painted after both strips.
    const near = { ...view, seed: seed + 5 };
    paintGrass(near, 0.77, green);
    tread(view, way);
    paintLeafyTree(view, seed % 2 ? 0.03 : 0.97, h * 0.86, 0.66 * u, mix(green, '#3E7A34', 0.4));
  },
  courtyard(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintSceneSky(view, 0.5);
    const H = h * 1000;
    const [top, low] = [H * 0.34, H * 0.67];
    const cloth = ['#A8283A', '#2A4A9E', '#2E7A4A'][seed % 3]!;
    const [wall, side] = [mix(STONE, '#C8A884', 0.3), mix(STONE, '#4A4254', 0.3)];
    // Here x is the left edge, unlike in drawStronghold. The two calls, at -36 and 826, run off
    // the picture on either side to frame the yard.
    const tower = (x: number, wide: number) =>
      merlons(x - 14, H * 0.15, wide + 34, 27, side) +
      roomOutlinedShape(`M${x - 14} ${H * 0.15}h${wide + 28}v34h${-wide - 28}Z`, wall, 5) +
      roomOutlinedShape(`M${x} ${H * 0.15 + 34}h${wide}V${H * 0.74}h${-wide}Z`, side, 5) +
      masonry(x + 8, H * 0.2, wide - 16, H * 0.5, 1.2) +
      roomOutlinedShape(`M${x + wide / 2 - 13} ${H * 0.31}v-44q13 -26 26 0v44Z`, '#2A2230', 4) +
      banner(x + wide / 2 - 34, H * 0.4, 68, H * 0.15, cloth);
    // The arch from 388 to 612 is stone surround, and the clip from 412 to 588 leaves 24 units of
    // it on each side. Sky, ground and the raised bars are drawn larger than the opening and cut
    // to it. The id gate must stay unique within this drawing. The towers come last because their
    // feet stand in front of the floor's back edge.
    const yard =
      merlons(140, top, 740, 25, wall) +
      roomOutlinedShape(`M140 ${top}H860V${low}H140Z`, wall, 5) +
      masonry(200, top + 14, 600, low - top - 30) +
      roomOutlinedShape(`M388 ${low}V${H * 0.5}q112 -130 224 0V${low}Z`, side, 6) +
      `<clipPath id="gate"><path d="M412 ${low}V${H * 0.51}q88 -106 176 0V${low}Z"/></clipPath><g clip-path="url(#gate)">${flatShape(`M400 ${H * 0.4}h200V${low}h-200Z`, p.sky.at(-1)!)}${flatShape(`M400 ${low - H * 0.07}q60 -40 110 -10t100 -6V${low}H400Z`, p.middle)}${repeatDrawing(7, i => roomOutlinedShape(`M${418 + i * 26} ${H * 0.4}h8V${H * 0.53}l-4 16l-4 -16Z`, '#3A3440', 2))}</g>` +
      torch(352, H * 0.53, 1) +
      torch(648, H * 0.53, 1) +
      slabs(low, H + 10, mix('#A09084', '#B8A080', 0.3)) +
      tower(-36, 210) +
      tower(826, 220);
    paintDrawingLitFromPoint(c, yard, p, { x: 0.5, y: h * 0.45 }, p.hasStars ? 0.45 : 0.66);
    // These are the torches' x of 352 and 648 divided by 1000. The glow goes on after the drawing
    // so that it also tints the stone around the flames.
    for (const x of [0.352, 0.648])
      drawDot(c, x, h * 0.51, 0.11, toLinearColour('#FFA24A'), p.hasStars || !isDaylightPalette(p) ? 0.55 : 0.2);
  },
  hall(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    const H = h * 1000;
    const cloth = ['#A8283A', '#3A4A9E', '#7A2A6A'][seed % 3]!;
    const glass = ['#F2C25A', '#5A9AD0', '#E86A4A', '#7AC08A', '#F8E8B8'];
    // Six columns of 36 fill the arch's 216 units, and ten rows of 0.042 * H reach from 0.12 to
    // 0.54 * H, its foot. Changing the arch means changing this grid too, or bare wall shows
    // through.
    const panes = repeatDrawing(60, i => {
      const [a, b] = [i % 6, Math.floor(i / 6)];
      return `<path d="M${392 + a * 36} ${H * 0.12 + b * H * 0.042}h36v${H * 0.042}h-36Z" fill="${glass[(a * 3 + b * 7 + seed + ((a * b) % 3)) % 5]}" stroke="#3A3040" stroke-width="4"/>`;
    });
    const arch = `M392 ${H * 0.54}V${H * 0.22}q108 -${H * 0.14} 216 0V${H * 0.54}Z`;
    // i runs from 0 at the back to 3 at the front. The power spreads the columns faster as they
    // near: their distance from the middle is 190, 269, 385 and 520, and the width grows from 26
    // to 88. The front pair is partly outside the picture. Column 0 gets no banner.
    const column = (i: number, sign: 1 | -1) => {
      const part = (i / 3) ** 1.3;
      const [x, wide, foot, top] = [
        500 + sign * (190 + part * 330),
        26 + part * 62,
        H * (0.66 + part * 0.2),
        H * (0.1 - part * 0.2),
      ];
      return (
        roomOutlinedShape(
          `M${x - wide / 2} ${foot}V${top}h${wide}V${foot}Z`,
          mix('#D8CCBC', '#6A5A6A', 0.28 - part * 0.2),
          4,
        ) +
        flatShape(`M${x + wide * 0.14} ${foot}V${top}h${wide * 0.34}V${foot}Z`, '#4A3A5A55') +
        roomOutlinedShape(
          `M${x - wide * 0.78} ${foot + 4}v${-wide * 0.34}h${wide * 1.56}v${wide * 0.34}Z`,
          '#C8BAA8',
          4,
        ) +
        (i
          ? banner(
              x - sign * wide * 0.1 - wide * 0.34,
              H * (0.22 - part * 0.06),
              wide * 0.7,
              H * (0.14 + part * 0.08),
              cloth,
            )
          : '')
      );
    };
    const chandelier =
      `<path d="M500 -10V${H * 0.07}" stroke="${INK_COLOUR}" stroke-width="6"/>` +
      roomOutlinedShape(`M410 ${H * 0.07}h180l-22 18h-136Z`, '#C89A3A', 4) +
      repeatDrawing(
        6,
        i =>
          roomOutlinedShape(`M${416 + i * 32} ${H * 0.07}v-22h8v22Z`, '#FFF6DC', 2) +
          flatShape(`M${420 + i * 32} ${H * 0.07 - 46}c10 12 7 22 0 24c-7 -2 -10 -12 0 -24Z`, '#FFC04A'),
      );
    const room =
      flatShape(`M-10 -10H1010V${H * 0.7}H-10Z`, '#8A7A80') +
      flatShape(`M250 -10H750V${H * 0.66}H250Z`, '#A8988E') +
      masonry(260, 20, 480, H * 0.6) +
      `<clipPath id="arch"><path d="${arch}"/></clipPath><g clip-path="url(#arch)">${panes}</g><path d="${arch}" fill="none" stroke="#5A4A50" stroke-width="14"/>` +
      slabs(H * 0.66, H + 10, '#9A8C8A') +
      roomOutlinedShape(`M440 ${H * 0.66}H560L760 ${H + 10}H240Z`, cloth, 4) +
      `<path d="M450 ${H * 0.66}L272 ${H + 10}M550 ${H * 0.66}L728 ${H + 10}" stroke="#E8C25A" stroke-width="9"/>` +
      [0, 1, 2, 3].map(i => column(i, -1) + column(i, 1)).join('') +
      chandelier;
    paintDrawingLitFromPoint(c, room, p, { x: 0.5, y: h * 0.36 }, p.hasStars ? 0.48 : 0.62);
    c.rays(0.5, h * 0.26, toLinearColour(p.key), 0.55, 0.5);
    drawDot(c, 0.5, h * 0.05, 0.2, toLinearColour('#FFC06A'), 0.3);
  },
  throneroom(view: PlacePaintingContext) {
    const { c, h, u, p } = view;
    // The whole hall is painted first and the throne is put on top. Calling through castleScenes
    // instead of this keeps the function working when it is taken out of the object.
    castleScenes.hall(view);
    const H = h * 1000;
    // Each lower step is 26 units wider on both sides. A step is 0.014 * H high but the next
    // begins after 0.013 * H, so they overlap without gaps.
    const steps = repeatDrawing(3, i =>
      roomOutlinedShape(
        `M${372 - i * 26} ${H * (0.655 + i * 0.013)}h${256 + i * 52}v${H * 0.014}h${-256 - i * 52}Z`,
        i % 2 ? '#C8BAA8' : '#DCD0BE',
        3,
      ),
    );
    paintDrawingLitFromPoint(
      c,
      steps + put(furniture.throne(), 500, H * 0.657, 0.62 * u),
      p,
      { x: 0.5, y: h * 0.4 },
      p.hasStars ? 0.5 : 0.7,
    );
  },
  ballroom(view: PlacePaintingContext) {
    const { c, h, p } = view;
    const H = h * 1000;
    const low = H * 0.62;
    const window = (x: number) =>
      roomOutlinedShape(
        `M${x} ${low - 34}V${H * 0.2}q70 -76 140 0V${low - 34}Z`,
        mix(p.sky[1]!, p.sky.at(-1)!, 0.3),
        8,
      ) +
      `<path d="M${x + 70} ${H * 0.15}V${low - 34}M${x} ${H * 0.3}h140M${x} ${H * 0.42}h140" stroke="#F4E8D0" stroke-width="7"/>` +
      roomOutlinedShape(`M${x - 26} ${H * 0.13}h76q-6 ${H * 0.2} -58 ${H * 0.3}V${low - 16}h-18Z`, '#B0344A', 4) +
      roomOutlinedShape(`M${x + 166} ${H * 0.13}h-76q6 ${H * 0.2} 58 ${H * 0.3}V${low - 16}h18Z`, '#B0344A', 4);
    const pillar = (x: number) =>
      roomOutlinedShape(`M${x} ${H * 0.12}h34V${low}h-34Z`, '#F2E4C8', 4) +
      roomOutlinedShape(`M${x - 9} ${H * 0.12}h52v20h-52ZM${x - 9} ${low}h52v-24h-52Z`, '#E0B85A', 4);
    // The beads hang in a curve: the middle one is 52 * s below y and the outer ones 24 * s, since
    // each place from the centre lifts a bead by 7.
    const lustre = (x: number, y: number, s: number) =>
      `<path d="M${x} -10V${y}" stroke="#8A6A2A" stroke-width="5"/>` +
      roomOutlinedShape(
        `M${x - 100 * s} ${y}q${100 * s} ${80 * s} ${200 * s} 0l${-26 * s} ${22 * s}q${-74 * s} ${40 * s} ${-148 * s} 0Z`,
        '#E8BC4A',
        4,
      ) +
      repeatDrawing(7, i =>
        flatShape(
          `M${x + (i - 3) * 31 * s} ${y - 34 * s}c${9 * s} ${12 * s} ${7 * s} ${22 * s} 0 ${24 * s}c${-7 * s} ${-2 * s} ${-9 * s} ${-12 * s} 0 ${-24 * s}Z`,
          '#FFF0B0',
        ),
      ) +
      repeatDrawing(
        9,
        i =>
          `<circle cx="${x + (i - 4) * 19 * s}" cy="${y + (52 - Math.abs(i - 4) * 7) * s}" r="${6 * s}" fill="#F4FAFF" stroke="${INK_COLOUR}" stroke-width="2"/>`,
      );
    const room =
      flatShape(`M-10 -10H1010V${low}H-10Z`, '#E8D4B0') +
      flatShape(`M-10 -10H1010V${H * 0.11}H-10Z`, '#D8BE90') +
      roomOutlinedShape(`M-10 ${H * 0.105}H1010v14H-10Z`, '#E0B85A', 3) +
      [70, 430, 790].map(window).join('') +
      [-10, 296, 656, 980].map(pillar).join('') +
      slabs(low, H + 10, '#C88A4E', true) +
      lustre(230, H * 0.1, 0.8) +
      lustre(770, H * 0.1, 0.8) +
      lustre(500, H * 0.065, 1.15);
    paintDrawingLitFromPoint(c, room, p, { x: 0.5, y: h * 0.4 }, 0.5);
    for (const [x, y] of [
      [0.5, 0.06],
      [0.23, 0.1],
      [0.77, 0.1],
    ] as const)
      drawDot(c, x, h * y, 0.12, toLinearColour('#FFD08A'), 0.24);
    c.shine(
      c.mask((x, y) => {
        // Reflects the three windows, whose centres lie at 0.14, 0.5 and 0.86, on the floor.
        // Dividing by 1 + down * 2.2 undoes the spread towards the viewer before measuring the
        // distance: at down = 0.1 the left reflection is centred near x 0.06, and its strength has
        // dropped to about half. If the windows or the floor line at 0.62 move, these numbers must
        // too.
        const down = (y - h * 0.62) / h;
        const pane = Math.min(...[0.14, 0.5, 0.86].map(at => Math.abs(0.5 + (x - 0.5) / (1 + down * 2.2) - at)));
        return down > 0 ? smoothstep(0.07, 0.03, pane) * Math.exp(-down * 7) : 0;
      }),
      toLinearColour(p.key),
      0.3,
    );
  },
};
