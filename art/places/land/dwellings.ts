/*
 * Paints dwellings and other traces of people into a landscape: villages, palms, a farm, a camp
 * and a graveyard. The kind of house depends on the land and the snow, and the chosen function
 * draws house after house from a number that selects colours and details. The painting functions
 * collect their shapes in one string, from far to near, and pass it on to be painted with light
 * from a given point. Horizontal positions run from 0 to 1000 in these strings, while callers
 * mostly give shares from 0 to 1.
 */
import { reduceOutlineWidth } from '../../bodies/limbs';
import { buildings } from '../../creatures/kinds/buildings';
import { darkenColour, FLAME_DRAWING, repeatDrawing, transformDrawing } from '../../creatures/kinds/drawingKit';
import { trees } from '../../creatures/kinds/plants';
import { mix } from '../../lib/colour';
import { isDaylightPalette, type PlacePaintingContext, type ScenePalette } from '../scenes/sceneSky';
import { paintBareTree } from '../scenes/vegetation';
import { flatShape, paintDrawingLitFromPoint } from '../scenes/walls';

/** House with its foot at `x`, `y`; `s` is half its width, in thousandths of the picture's width. */
type House = (x: number, y: number, s: number, i: number) => string;

/**
 * The palette is read once for the colour of the panes; the returned function can then draw many
 * houses. Measurements are multiples of `s`, so a cottage keeps its proportions at any size.
 */
export function createCottageDrawing(p: ScenePalette): House {
  const pane = isDaylightPalette(p) ? '#6A8A98' : '#FFD27A';
  return (x: number, y: number, s: number, i: number) => {
    const wall = ['#F0E4CC', '#E4D0B0', '#F4E8DC', '#E8D4C4'][i % 4]!;
    // Multiplying by 3 walks through the roofs in the order 0, 3, 2, 1 while the walls go 0, 1, 2,
    // 3. The pairs of colours repeat after four houses. `i` must be a whole number and not
    // negative, or no entry is found.
    const tiles = ['#B8583A', '#8A5A44', '#A86A3E', '#96483E'][(i * 3) % 4]!;
    const roof = p.isSnowy ? mix('#F0F4FF', tiles, 0.12) : tiles;
    const beam = `fill="none" stroke="#6A4630" stroke-width="${s * 0.045}"`;
    // `at` and `up` are multiples of `s` from the middle of the foot. The light frame is 0.26
    // wide, and the two panes of 0.1 leave 0.02 for the rim and for the bar between them.
    const window = (at: number, up: number) =>
      flatShape(`M${x + at * s - s * 0.02} ${y - s * up}h${s * 0.26}v${-s * 0.27}h${-s * 0.26}Z`, '#F8F0E0') +
      flatShape(
        `M${x + at * s} ${y - s * (up + 0.02)}h${s * 0.1}v${-s * 0.22}h${-s * 0.1}ZM${x + (at + 0.12) * s} ${y - s * (up + 0.02)}h${s * 0.1}v${-s * 0.22}h${-s * 0.1}Z`,
        pane,
      );
    const puffs = repeatDrawing(
      4,
      n =>
        `<circle cx="${x + s * (0.5 + n * 0.1)}" cy="${y - s * (1.86 + n * 0.22)}" r="${s * (0.09 + n * 0.045)}" fill="#F4F2F6" opacity="${0.5 - n * 0.1}"/>`,
    );
    // The chimney comes before the roof, which hides its lower end. The small gable follows after
    // the roof, because it stands out from it. Smoke rises from one house in three.
    return (
      (i % 3 === 0 ? puffs : '') +
      flatShape(`M${x + s * 0.4} ${y - s * 0.9}v${-s * 0.82}h${s * 0.18}v${s * 0.82}Z`, '#9A6A58') +
      flatShape(`M${x - s * 0.8} ${y}v${-s * 0.8}h${s * 1.6}v${s * 0.8}Z`, wall) +
      flatShape(`M${x + s * 0.3} ${y}v${-s * 0.8}h${s * 0.5}v${s * 0.8}Z`, darkenColour(wall, 0.12)) +
      `<path d="M${x - s * 0.8} ${y - s * 0.4}h${s * 1.6}M${x - s * 0.3} ${y}v${-s * 0.8}M${x + s * 0.3} ${y}v${-s * 0.8}M${x - s * 0.78} ${y - s * 0.04}l${s * 0.46} ${-s * 0.34}M${x + s * 0.78} ${y - s * 0.04}l${-s * 0.46} ${-s * 0.34}" ${beam}/>` +
      window(-0.66, 0.46) +
      window(0.42, 0.46) +
      flatShape(`M${x - s * 0.13} ${y}v${-s * 0.5}h${s * 0.28}v${s * 0.5}Z`, '#6A4430') +
      flatShape(
        `M${x - s * 1.02} ${y - s * 0.72}L${x - s * 0.6} ${y - s * 1.5}H${x + s * 0.6}L${x + s * 1.02} ${y - s * 0.72}Z`,
        roof,
      ) +
      flatShape(
        `M${x + s * 0.3} ${y - s * 0.72}L${x + s * 0.2} ${y - s * 1.5}H${x + s * 0.6}L${x + s * 1.02} ${y - s * 0.72}Z`,
        darkenColour(roof, 0.16),
      ) +
      flatShape(
        `M${x - s * 0.16} ${y - s * 0.86}v${-s * 0.3}l${s * 0.18} ${-s * 0.14}l${s * 0.18} ${s * 0.14}v${s * 0.3}Z`,
        wall,
      ) +
      flatShape(`M${x - s * 0.07} ${y - s * 0.9}v${-s * 0.2}h${s * 0.17}v${s * 0.2}Z`, pane)
    );
  };
}

function clayIn(p: ScenePalette): House {
  const pane = isDaylightPalette(p) ? '#4A3428' : '#FFC460';
  return (x, y, s, i) => {
    const wall = ['#E2B47C', '#D8A468', '#ECC490', '#CE9A62'][i % 4]!;
    // Heights of 1, 1.3 and 1.6 times `s` alternate with `i`, so that the flat roofs do not form
    // one line.
    const high = s * (1 + (i % 3) * 0.3);
    const shadow = darkenColour(wall, 0.2);
    // The dome is painted before the wall and starts 2 units below its top, which hides the joint.
    const dome = i % 4 === 2;
    return (
      (dome ? flatShape(`M${x - s * 0.5} ${y - high + 2}a${s * 0.5} ${s * 0.52} 0 0 1 ${s} 0Z`, shadow) : '') +
      flatShape(`M${x - s * 0.86} ${y}L${x - s * 0.78} ${y - high}H${x + s * 0.78}L${x + s * 0.86} ${y}Z`, wall) +
      flatShape(`M${x + s * 0.3} ${y}V${y - high}H${x + s * 0.78}L${x + s * 0.86} ${y}Z`, shadow) +
      flatShape(
        `M${x - s * 0.84} ${y - high + s * 0.02}v${-s * 0.12}h${s * 1.68}v${s * 0.12}Z`,
        mix(wall, '#FFF0D0', 0.35),
      ) +
      repeatDrawing(5, k =>
        flatShape(
          `M${x - s * 0.6 + k * s * 0.28} ${y - high + s * 0.12}h${s * 0.07}v${s * 0.07}h${-s * 0.07}Z`,
          '#6A4428',
        ),
      ) +
      flatShape(`M${x - s * 0.14} ${y}v${-s * 0.42}q${s * 0.15} ${-s * 0.2} ${s * 0.3} 0v${s * 0.42}Z`, '#5A3424') +
      [-0.56, 0.46]
        .map(at =>
          flatShape(
            `M${x + at * s} ${y - s * 0.44}v${-s * 0.16}q${s * 0.08} ${-s * 0.1} ${s * 0.16} 0v${s * 0.16}Z`,
            pane,
          ),
        )
        .join('') +
      (i % 3 === 1
        ? flatShape(
            `M${x - s * 0.34} ${y - s * 0.6}h${s * 0.7}l${s * 0.12} ${s * 0.2}h${-s * 0.94}Z`,
            ['#C8503A', '#3A8A8A'][i % 2]!,
          )
        : '')
    );
  };
}

function whiteIn(p: ScenePalette): House {
  const pane = isDaylightPalette(p) ? '#3E7AA8' : '#FFD27A';
  // The number selects details as with the clay houses: three heights from 1.1 to 1.7 times `s`,
  // and a blue dome on one house in four.
  return (x, y, s, i) => {
    const high = s * (1.1 + (i % 3) * 0.3);
    return (
      (i % 4 === 1
        ? flatShape(`M${x - s * 0.5} ${y - high + 2}a${s * 0.5} ${s * 0.54} 0 0 1 ${s} 0Z`, '#3E86C0')
        : '') +
      flatShape(`M${x - s * 0.8} ${y}v${-high}h${s * 1.6}v${high}Z`, '#FBF8F2') +
      flatShape(`M${x + s * 0.3} ${y}v${-high}h${s * 0.5}v${high}Z`, '#D4DAE8') +
      flatShape(`M${x - s * 0.14} ${y}v${-s * 0.5}h${s * 0.28}v${s * 0.5}Z`, '#2E6AA0') +
      [-0.58, 0.42]
        .map(at => flatShape(`M${x + at * s} ${y - s * 0.5}v${-s * 0.24}h${s * 0.18}v${s * 0.24}Z`, pane))
        .join('')
    );
  };
}

const houseIn = ({ p }: PlacePaintingContext): House => {
  // The palette must contain land here; there is no fallback.
  const { ground, water, site } = p.land!;
  // Sand away from the sea is tested first and gives clay houses even in snow. White houses need
  // the sea, a site and no snow. A sandy coast without a site therefore gets cottages.
  return ground === 'sand' && water !== 'sea'
    ? clayIn(p)
    : water === 'sea' && site && !p.isSnowy
      ? whiteIn(p)
      : createCottageDrawing(p);
};

/**
 * `y` receives a position from 0 to 1 and returns the height of the ground there, so that houses
 * follow a slope. Rows must be given from far to near, since later ones are painted over earlier
 * ones.
 */
export function paintHamlet(
  view: PlacePaintingContext,
  rows: readonly { y: (x: number) => number; size: number; at: readonly number[] }[],
) {
  const { c, h, u, p, random, seed } = view;
  const house = houseIn(view);
  const late = !isDaylightPalette(p);
  for (const [row, { y, size, at }] of rows.entries())
    paintDrawingLitFromPoint(
      c,
      at.map((x, i) => house(x * 1000 + random() * 8, y(x) * 1000, size * u, i * 3 + row + seed)).join(''),
      p,
      { x: 0.5, y: h * 0.5 },
      late ? 0.5 : 0.7,
    );
}

/**
 * Palms are raised by 150 units of their own scale, 75 for a size of 0.5 when `u` is 1, because
 * the given `y` is not the origin of the drawing.
 */
export const paintPalms = (
  { c, h, u, p }: PlacePaintingContext,
  at: readonly (readonly [x: number, y: number, size: number])[],
) =>
  paintDrawingLitFromPoint(
    c,
    reduceOutlineWidth(
      at.map(([x, y, s]) => transformDrawing(trees.palm(), x * 1000, h * y * 1000 - 150 * s * u, s * u)).join(''),
      0.5,
    ),
    p,
    { x: 0.5, y: h * 0.5 },
    0.66,
  );

export function paintFarm(view: PlacePaintingContext, y: number) {
  const { c, h, u, p, seed } = view;
  const H = h * 1000;
  const side = seed % 2 ? 1 : -1;
  // Mirrors positions around the middle, not the drawings themselves: -270 becomes 230 for an odd
  // seed and 770 for an even one.
  const at = (x: number) => 500 + side * x;
  const stand = (thing: string, x: number, foot: number, s: number) =>
    transformDrawing(thing, at(x), H * foot - 150 * s * u, s * u);
  const post = (x: number) => flatShape(`M${x} ${H * (y + 0.03)}v${-62 * u}h${11 * u}v${62 * u}Z`, '#8A6444');
  // Posts and rails are placed without `at`, because the fence crosses the whole width and looks
  // the same for both sides.
  const fence =
    repeatDrawing(15, i => post(i * 72)) +
    [20, 44].map(up => flatShape(`M-10 ${H * (y + 0.03) - up * u}h1020v${-9 * u}h-1020Z`, '#A87E58')).join('');
  // The centre lies one radius above `foot`, so that the bale rests on the ground. Three rings
  // inside it suggest rolled straw.
  const bale = (x: number, foot: number, s: number) =>
    `<circle cx="${at(x)}" cy="${H * foot - s * u}" r="${s * u}" fill="#E0B45A"/>` +
    repeatDrawing(
      3,
      i =>
        `<circle cx="${at(x)}" cy="${H * foot - s * u}" r="${s * u * (0.25 + i * 0.24)}" fill="none" stroke="#B0823A" stroke-width="${s * 0.08}"/>`,
    );
  // Fence and bales follow the buildings and so stand in front of them. Only the buildings come
  // with outlines that need thinning; the rest is drawn here.
  paintDrawingLitFromPoint(
    c,
    reduceOutlineWidth(
      stand(buildings.barn(), -270, y + 0.012, 1.15) + stand(buildings.house(), 300, y + 0.004, 0.78),
      0.5,
    ) +
      fence +
      bale(-430, y + 0.06, 52) +
      bale(-350, y + 0.075, 44),
    p,
    { x: 0.5, y: h * 0.45 },
    p.hasStars ? 0.46 : 0.7,
  );
}

/**
 * `s` is the full width at the foot, not half of it as with the houses. The tip of the roof is
 * just as high, and the flag reaches 1.24 times `s`. Darker shapes over the right half give the
 * tent its shaded side.
 */
const pavilion = (x: number, y: number, s: number, tone: string) =>
  flatShape(`M${x - s * 0.5} ${y}L${x - s * 0.4} ${y - s * 0.5}H${x + s * 0.4}L${x + s * 0.5} ${y}Z`, '#EADFC4') +
  flatShape(`M${x + s * 0.12} ${y}L${x + s * 0.1} ${y - s * 0.5}H${x + s * 0.4}L${x + s * 0.5} ${y}Z`, '#C8B894') +
  flatShape(`M${x - s * 0.52} ${y - s * 0.44}L${x} ${y - s}L${x + s * 0.52} ${y - s * 0.44}Z`, tone) +
  flatShape(
    `M${x + s * 0.1} ${y - s * 0.44}L${x} ${y - s}L${x + s * 0.52} ${y - s * 0.44}Z`,
    darkenColour(tone, 0.22),
  ) +
  flatShape(`M${x - s * 0.1} ${y}L${x} ${y - s * 0.42}L${x + s * 0.1} ${y}Z`, '#3A2A2A') +
  flatShape(`M${x} ${y - s * 0.98}v${-s * 0.26}l${s * 0.2} ${s * 0.07}l${-s * 0.2} ${s * 0.07}Z`, '#E8BC4A');

export function paintCamp(view: PlacePaintingContext, y: number) {
  const { c, h, u, p, seed } = view;
  const H = h * 1000;
  // The distant tents come first, and the four larger ones are then painted over them. These leave
  // the middle open, so that the view into the camp stays free.
  const rows = [
    ...[0.08, 0.24, 0.4, 0.58, 0.74, 0.92].map(x => [x, y, 0.3] as const),
    ...[0.02, 0.2, 0.8, 0.98].map(x => [x, y + 0.05, 0.5] as const),
  ];
  const fires = [
    [0.32, y + 0.02, 0.1],
    [0.66, y + 0.03, 0.13],
    [0.1, y + 0.09, 0.2],
  ] as const;
  // The flames are added after the tents and keep their own outline width.
  paintDrawingLitFromPoint(
    c,
    reduceOutlineWidth(
      rows
        .map(([x, foot, s], i) =>
          pavilion(x * 1000, H * foot, 300 * s * u, ['#D8C8A4', '#B8483E', '#3E5A8A'][(i + seed) % 3]!),
        )
        .join(''),
      0.5,
    ) + fires.map(([x, foot, s]) => transformDrawing(FLAME_DRAWING, x * 1000, H * foot - 110 * s * u, s * u)).join(''),
    p,
    { x: 0.5, y: h * 0.5 },
    p.hasStars ? 0.5 : 0.7,
  );
  // The caller receives the position and size of the fires, as shares of the width and height and
  // a scale.
  return fires;
}

export function paintGraveyard(view: PlacePaintingContext, from: number) {
  const { c, h, u, p, random } = view;
  // Painted before the stones, so that they can stand in front of the tree.
  paintBareTree(view, 0.1, h * (from + 0.09), 0.6 * u, mix(p.near, '#1A1620', 0.5));
  const stones = repeatDrawing(13, i => {
    // Grows from 0 to about 0.97. The random part stays below one step, so the stones remain
    // sorted from far to near and overlap correctly.
    const near = (i + random() * 0.6) / 13;
    // Steps of 0.382 scatter the stones without clusters: the first ones land at 140, 522, 904 and
    // 286.
    const x = ((i * 0.382 + 0.14) % 1) * 1000;
    // Nearer stones move halfway towards the closer side, 400 to 200 and 600 to 800, which keeps
    // the strip from 250 to 750 free in front.
    const at = near > 0.45 ? (x < 500 ? x * 0.5 : 1000 - (1000 - x) * 0.5) : x;
    const s = (26 + near * 74) * u;
    const isCross = i % 4 === 1;
    // Both shapes stand on their own origin and reach 6 units below it, so that a tilted stone
    // still appears to be sunk into the ground.
    const cross = (a: number) =>
      `M${-a * 0.14} 6V${-a * 1.1}H${-a * 0.5}V${-a * 1.36}H${-a * 0.14}V${-a * 1.8}H${a * 0.14}V${-a * 1.36}H${a * 0.5}V${-a * 1.1}H${a * 0.14}V6Z`;
    const slab = (a: number) =>
      `M${-a * 0.5} 6V${-a * 0.9}C${-a * 0.5} ${-a * 1.5} ${a * 0.5} ${-a * 1.5} ${a * 0.5} ${-a * 0.9}V6Z`;
    // The tilt of up to 7 degrees either way turns the stone around its foot, because the move
    // comes before the rotation. Only slabs get a shaded edge; its curve would not fit a cross.
    return `<g transform="translate(${at.toFixed(0)} ${(h * (from + 0.03 + near * 0.26) * 1000).toFixed(0)}) rotate(${(random() * 14 - 7).toFixed(1)})">${flatShape((isCross ? cross : slab)(s), '#969CA6')}${isCross ? '' : flatShape(`M${s * 0.22} 6V${-s * 1.28}C${s * 0.42} ${-s * 1.2} ${s * 0.5} ${-s * 1.1} ${s * 0.5} ${-s * 0.9}V6Z`, '#70767F')}</g>`;
  });
  paintDrawingLitFromPoint(c, stones, p, { x: 0.5, y: h * 0.5 }, 0.5);
}
