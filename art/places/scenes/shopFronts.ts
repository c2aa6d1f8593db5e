/*
 * Paints two building fronts, a shop and an inn, as long SVG strings that are lit and placed on
 * the canvas in one go. Drawing coordinates are thousandths of the picture width, so H is the
 * picture height in those units, and canvas calls need them divided by 1000. Within a string,
 * later shapes cover earlier ones, which makes the order of concatenation the depth order. Both
 * scenes work out early whether it is dark or rainy; that choice sets the window colours and
 * decides whether warm glows are added on top at the end.
 */
import { darkenColour, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { drawLettering } from '../../lib/letters';
import { fractalNoise, toLinearColour } from '../../lib/light';
import { drawDot, paintClouds, paintGrove, paintRidge, paintSky, paintStars } from '../scenery';
import { paintPavedGround } from './fantasyWorlds';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { block, drawArch, flatShape, paintDrawingLitFromPoint } from './walls';

/**
 * Centres the text on x and shrinks it to fit the given width, but never enlarges it beyond 1.5.
 * Lettering 600 wide in a space of 420 is scaled by 0.7 and starts 210 to the left of x; lettering
 * 200 wide stops at 1.5 instead of 2.1.
 */
const write = (text: string, x: number, y: number, wide: number, colour: string) => {
  const { drawing, width } = drawLettering(text, colour, { weight: 6.4 });
  const size = Math.min(wide / width, 1.5);
  return `<g transform="translate(${x - (width * size) / 2} ${y - 17 * size}) scale(${size})">${drawing}</g>`;
};

/**
 * Draws one article standing on the line y and centred on x, with s as its size. The number i only
 * varies colour or shape, so neighbours on a shelf differ. It must be a whole number from zero up,
 * since it is used to index colour lists.
 */
type Ware = (x: number, y: number, s: number, i: number) => string;
const TONES = ['#C8503A', '#3A6A9A', '#D8A03A', '#4A8A5A', '#7A4A8A', '#E8DCC0'];
/**
 * Wraps round after six colours, so a running number can be passed without a range check.
 */
const tone = (i: number) => TONES[i % TONES.length]!;

/**
 * Pairs the sign over the shop with the function that draws its goods, keyed by the palette's
 * wares. Keep the "thing" entry: it serves palettes without wares as well as names that are not
 * listed here.
 */
const WARES: Record<string, [sign: string, ware: Ware]> = {
  book: [
    'BOOKS',
    (x, y, s, i) =>
      repeatDrawing(5, k =>
        flatShape(
          `M${x - s / 2 + k * s * 0.19} ${y}v${-s * (0.72 + ((i + k * 3) % 4) * 0.09)}h${s * 0.17}V${y}Z`,
          tone(i * 2 + k),
        ),
      ),
  ],
  flower: [
    'FLOWERS',
    (x, y, s, i) =>
      repeatDrawing(
        5,
        k =>
          `<path d="M${x} ${y - s * 0.3}L${x + (k - 2) * s * 0.17} ${y - s * 0.7}" stroke="#3E7A3A" stroke-width="${s * 0.05}"/><circle cx="${x + (k - 2) * s * 0.17}" cy="${y - s * (0.72 + (k % 2) * 0.1)}" r="${s * 0.12}" fill="${['#F07AA8', '#F2C23A', '#E8503A', '#B07AE0', '#FFF4E8'][(i + k) % 5]}"/>`,
      ) + flatShape(`M${x - s * 0.26} ${y - s * 0.36}h${s * 0.52}l${-s * 0.08} ${s * 0.36}h${-s * 0.36}Z`, '#B8683E'),
  ],
  cake: [
    'CAKES',
    (x, y, s, i) =>
      flatShape(`M${x - s * 0.36} ${y}v${-s * 0.4}h${s * 0.72}v${s * 0.4}Z`, '#F2CE94') +
      flatShape(
        `M${x - s * 0.38} ${y - s * 0.36}q0 ${-s * 0.2} ${s * 0.38} ${-s * 0.2}t${s * 0.38} ${s * 0.2}q${-s * 0.1} ${s * 0.2} ${-s * 0.2} 0q${-s * 0.16} ${s * 0.2} ${-s * 0.3} 0q${-s * 0.14} ${s * 0.18} ${-s * 0.26} 0Z`,
        ['#F07AB0', '#FFFFFF', '#8A5430'][i % 3]!,
      ) +
      `<circle cx="${x}" cy="${y - s * 0.64}" r="${s * 0.08}" fill="#D8344E"/>`,
  ],
  toy: [
    'TOYS',
    (x, y, s, i) =>
      i % 2
        ? `<circle cx="${x}" cy="${y - s * 0.28}" r="${s * 0.28}" fill="${tone(i)}"/>${flatShape(`M${x - s * 0.27} ${y - s * 0.34}q${s * 0.27} ${s * 0.2} ${s * 0.54} 0v${s * 0.12}q${-s * 0.27} ${s * 0.2} ${-s * 0.54} 0Z`, '#FFF4E0')}`
        : `<g fill="#B87A46"><circle cx="${x}" cy="${y - s * 0.6}" r="${s * 0.22}"/><circle cx="${x - s * 0.18}" cy="${y - s * 0.78}" r="${s * 0.09}"/><circle cx="${x + s * 0.18}" cy="${y - s * 0.78}" r="${s * 0.09}"/><ellipse cx="${x}" cy="${y - s * 0.22}" rx="${s * 0.26}" ry="${s * 0.24}"/></g><circle cx="${x}" cy="${y - s * 0.55}" r="${s * 0.09}" fill="#F0D8B0"/>`,
  ],
  potion: [
    'MAGIC',
    (x, y, s, i) =>
      flatShape(
        `M${x - s * 0.08} ${y - s * 0.8}h${s * 0.16}v${s * 0.3}l${s * 0.22} ${s * 0.4}q0 ${s * 0.1} ${-s * 0.1} ${s * 0.1}h${-s * 0.4}q${-s * 0.1} 0 ${-s * 0.1} ${-s * 0.1}l${s * 0.22} ${-s * 0.4}Z`,
        ['#5AE0A0', '#B07AF0', '#F27A9A', '#5AB8F0'][i % 4]!,
      ) + flatShape(`M${x - s * 0.1} ${y - s * 0.88}h${s * 0.2}v${s * 0.1}h${-s * 0.2}Z`, '#A8703E'),
  ],
  dress: [
    'FASHION',
    (x, y, s, i) =>
      flatShape(
        `M${x - s * 0.12} ${y - s * 0.95}h${s * 0.24}l${s * 0.05} ${s * 0.4}l${s * 0.2} ${s * 0.46}h${-s * 0.74}l${s * 0.2} ${-s * 0.46}Z`,
        tone(i),
      ) + flatShape(`M${x - s * 0.02} ${y}v${-s * 0.1}h${s * 0.04}v${s * 0.1}Z`, '#6A5A50'),
  ],
  clock: [
    'CLOCKS',
    (x, y, s, i) =>
      `<circle cx="${x}" cy="${y - s * 0.4}" r="${s * 0.36}" fill="${i % 2 ? '#B8863E' : '#7A4A30'}"/><circle cx="${x}" cy="${y - s * 0.4}" r="${s * 0.28}" fill="#FFF8E8"/><path d="M${x} ${y - s * 0.4}v${-s * 0.2}M${x} ${y - s * 0.4}l${s * 0.14} ${s * 0.06}" stroke="#2A2230" stroke-width="${s * 0.05}"/>`,
  ],
  coffee: [
    'CAFE',
    (x, y, s, i) =>
      flatShape(
        `M${x - s * 0.24} ${y - s * 0.4}h${s * 0.48}q0 ${s * 0.36} ${-s * 0.16} ${s * 0.4}h${-s * 0.16}q${-s * 0.16} ${-s * 0.04} ${-s * 0.16} ${-s * 0.4}Z`,
        ['#FFF8EC', '#E8DCC8', '#C8503A'][i % 3]!,
      ) +
      `<path d="M${x - s * 0.06} ${y - s * 0.48}q${-s * 0.1} ${-s * 0.14} 0 ${-s * 0.26}M${x + s * 0.08} ${y - s * 0.48}q${-s * 0.1} ${-s * 0.14} 0 ${-s * 0.26}" stroke="#FFFFFF" stroke-width="${s * 0.04}" fill="none"/>`,
  ],
  diner: [
    'DINER',
    (x, y, s, i) =>
      flatShape(
        `M${x - s * 0.16} ${y}v${-s * 0.5}h${s * 0.32}v${s * 0.5}ZM${x - s * 0.26} ${y - s * 0.5}h${s * 0.52}v${-s * 0.14}h${-s * 0.52}Z`,
        ['#E8403A', '#F2C23A', '#3AA8B8'][i % 3]!,
      ),
  ],
  bread: [
    'BAKERY',
    (x, y, s, i) =>
      flatShape(
        `M${x - s * 0.38} ${y}q${-s * 0.06} ${-s * 0.4} ${s * 0.38} ${-s * 0.4}t${s * 0.38} ${s * 0.4}Z`,
        i % 2 ? '#D8934A' : '#C87A38',
      ) +
      `<path d="M${x - s * 0.16} ${y - s * 0.32}l${s * 0.08} ${s * 0.18}M${x + s * 0.04} ${y - s * 0.34}l${s * 0.08} ${s * 0.18}" stroke="#FFE9C0" stroke-width="${s * 0.05}"/>`,
  ],
  hotel: [
    'HOTEL',
    (x, y, s, i) =>
      flatShape(
        `M${x - s * 0.3} ${y}v${-s * 0.8}q${s * 0.3} ${-s * 0.2} ${s * 0.6} 0v${s * 0.8}Z`,
        i % 2 ? '#A8343A' : '#F4E4C8',
      ),
  ],
  thing: [
    'SHOP',
    (x, y, s, i) => flatShape(`M${x - s * 0.3} ${y}v${-s * (0.4 + (i % 3) * 0.14)}h${s * 0.6}V${y}Z`, tone(i)),
  ],
};

export const shopFrontScenes = {
  // Paints its own sky instead of calling paintSceneSky, so there is no sun or moon disc and the
  // palette's afterSky is not called. Variation comes from the seed alone; the scene takes nothing
  // from the random generator and does not scale with the view.
  storefront({ c, h, p, seed }: PlacePaintingContext) {
    const H = h * 1000;
    // Ground line of the buildings and upper edge of the shop's wall, at 76 and 10 percent of the
    // picture height.
    const [low, top] = [H * 0.76, H * 0.1];
    paintSky(c, p.sky, h * 0.5);
    if (p.hasStars) paintStars(c, { to: h * 0.2, seed, count: 60 });
    paintClouds(c, p.sky.at(-1)!, { seed, from: 0, to: h * 0.4, cover: 0.3, strength: 0.35, flat: 3 });
    // Rain counts as late even by day, so the lamps are lit then too.
    const late = !isDaylightPalette(p) || Boolean(p.isRainy);
    const pane = late ? '#FFD27A' : '#BFDCE4';
    // The first fallback handles a palette without wares, the second a name that has no entry.
    const [sign, ware] = WARES[p.wares ?? 'thing'] ?? WARES.thing!;
    const paint = ['#2E5A50', '#7A3038', '#2E4A7A', '#6A4A2E'][seed % 4]!;
    const [l, r] = [150, 850];
    // Layers frame, glass, glazing bars and sill from back to front. The position and size
    // describe the glass; the frame adds 9 units on each side and the sill reaches 18 beyond it.
    const window = (x: number, y: number, wide: number, high: number, glass = pane) =>
      flatShape(`M${x - 9} ${y - 9}h${wide + 18}v${high + 18}h${-wide - 18}Z`, '#F4ECDC') +
      flatShape(`M${x} ${y}h${wide}v${high}h${-wide}Z`, glass) +
      `<path d="M${x + wide / 2} ${y}v${high}M${x} ${y + high / 2}h${wide}" stroke="#F4ECDC" stroke-width="7"/>` +
      flatShape(`M${x - 18} ${y + high + 9}h${wide + 36}v12h${-wide - 36}Z`, '#D8CCB8');
    // Six windows in two columns and three rows: i % 2 selects the column and half of i, rounded
    // down, the row. One window in three keeps the bright pane: with seed 0 those are numbers 0
    // and 3, and the rest are darkened.
    const neighbour = (x: number, wide: number, wall: string, up: number) =>
      flatShape(`M${x} ${low}V${up}h${wide}V${low}Z`, wall) +
      repeatDrawing(6, i =>
        window(
          x + wide * 0.2 + (i % 2) * wide * 0.42,
          up + 50 + Math.floor(i / 2) * H * 0.17,
          wide * 0.22,
          H * 0.1,
          (i * 5 + seed) % 3 ? darkenColour(pane, 0.55) : pane,
        ),
      );
    // Multiplying by 137 and 61 and taking the remainder scatters the bricks without random
    // numbers. The left edge stays between 170 and 809, so a brick 34 wide ends before the wall
    // does at 850. Bricks that fall too low are covered by the painted shop front, which comes
    // later.
    const bricks = repeatDrawing(70, i => {
      const [x, y] = [l + 20 + ((i * 137) % 640), top + 20 + ((i * 61) % (H * 0.28))];
      return flatShape(`M${x} ${y}h34v12h-34Z`, i % 2 ? '#A8604A' : '#B8705A');
    });
    // Three shelves with five articles each. Rows are offset by 3 in the variety number, so the
    // same article does not simply repeat straight down. The board is drawn after the goods, with
    // its upper edge on the line they stand on.
    const shelves = [0, 1, 2].map(row => {
      const y = H * (0.5 + row * 0.083);
      return (
        repeatDrawing(5, i => ware(l + 96 + i * 76, y, 62, i + row * 3 + seed)) +
        flatShape(`M${l + 50} ${y}h390v9h-390Z`, '#8A5A38')
      );
    });
    // Built from back to front: the neighbours first, whose inner edges disappear 10 units behind
    // the shop's wall, then wall, bricks, roof and upper windows, and then the shop front. The
    // goods must follow the display's back panel and precede the pale slanted reflection, or they
    // would be hidden or seem to stand outside the glass. When it is late, only the middle upper
    // window is lit. The awning comes last and overlaps the top of the display.
    const house =
      neighbour(-30, 190, '#A89AA0', H * 0.16) +
      neighbour(r - 10, 190, '#C8B490', H * 0.13) +
      flatShape(`M${l} ${low}V${top}H${r}V${low}Z`, '#B0684E') +
      bricks +
      flatShape(`M${l - 24} ${top + 6}L${l + 40} ${top - 84}H${r - 40}L${r + 24} ${top + 6}Z`, '#4A4254') +
      [0, 1, 2]
        .map(i =>
          window(
            l + 80 + i * 210,
            top + 50,
            110,
            H * 0.16,
            i === 1 && late ? pane : darkenColour(pane, late ? 0.5 : 0.1),
          ),
        )
        .join('') +
      flatShape(`M${l - 8} ${low}V${H * 0.355}H${r + 8}V${low}Z`, paint) +
      flatShape(`M${l - 20} ${H * 0.345}H${r + 20}v12H${l - 20}Z`, lightenColour(paint, 0.3)) +
      write(sign, 500, H * 0.38, 420, '#FFE6AE') +
      flatShape(`M${l + 34} ${H * 0.43}h422V${H * 0.7}h-422Z`, '#3A2A24') +
      flatShape(`M${l + 46} ${H * 0.44}h398V${H * 0.69}h-398Z`, late ? '#FFC870' : '#E8D8B0') +
      shelves.join('') +
      flatShape(`M${l + 90} ${H * 0.69}l110 ${-H * 0.25}h50l-110 ${H * 0.25}Z`, '#FFFFFF30') +
      flatShape(`M${r - 204} ${low}V${H * 0.43}h150V${low}Z`, darkenColour(paint, 0.25)) +
      flatShape(`M${r - 184} ${H * 0.64}V${H * 0.45}h110V${H * 0.64}Z`, pane) +
      `<circle cx="${r - 72}" cy="${H * 0.67}" r="8" fill="#E8BC4A"/>` +
      repeatDrawing(9, i =>
        flatShape(
          `M${l + 20 + i * 50} ${H * 0.412}h50l6 ${H * 0.03}q-28 ${H * 0.018} -56 0Z`,
          i % 2 ? '#FBF4E6' : lightenColour(paint, 0.15),
        ),
      );
    const tones = toLinearColour(p.isSnowy ? '#F0F4FF' : late ? '#5E5A70' : '#A8A0A4');
    const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
    // The street is painted before the house drawing, although the house string is already built.
    // Its mask begins 4 units above the ground line, so the buildings overlap it and no strip of
    // sky shows between them.
    c.paint(
      c.mask((_, y) => (y > (low - 4) / 1000 ? 1 : 0)),
      (x, y) => {
        // Runs from 0 at the foot of the house to 1 at the bottom edge, because the street takes
        // up the lower 0.24 of the height.
        const near = (y - low / 1000) / (h * 0.24);
        // Perspective factor for the paving: 5 at the wall and about 0.83 at the bottom edge, so
        // the slabs look smaller further away.
        const depth = 1 / (0.2 + near);
        // A lighter band, from 0.385 to 0.455 of the way down, divides pavement and road.
        const kerb = Math.abs(near - 0.42) < 0.035 ? 1.3 : 1;
        // Joints appear only on the pavement. Adding 40 keeps the value positive before the
        // remainder is taken; left of the centre it could otherwise be negative, and a negative
        // remainder would pass the "< 0.03" test across whole slabs.
        const joint = near < 0.42 && (((x - 0.5) * depth * 3 + 40) % 1 < 0.03 || (depth * 3) % 1 < 0.06) ? 0.75 : 1;
        // The part beyond the kerb is darkened to 0.62 and becomes the road.
        const part = (0.75 + fractalNoise(x * 20, y * 40, seed, 3) * 0.3) * kerb * joint * (near > 0.42 ? 0.62 : 1);
        return [0, 1, 2].map(k => tones[k]! * part * (0.3 + key[k]! * 0.6 + shadow[k]! * 0.35)) as [
          number,
          number,
          number,
        ];
      },
    );
    const post =
      `<path d="M930 ${low + 60}V${H * 0.42}" stroke="#2A2A38" stroke-width="13"/>` +
      flatShape(`M906 ${H * 0.42}l10 -62h28l10 62Z`, late ? '#FFE9A0' : '#D8E4E8') +
      flatShape(`M896 ${H * 0.42 - 60}l34 -30l34 30Z`, '#2A2A38');
    paintDrawingLitFromPoint(c, house + post, p, { x: 0.45, y: h * 0.5 }, late ? 0.46 : 0.7);
    // Everything below is lamplight laid over the finished drawing, so it has to stay after it and
    // is left out on a dry day.
    if (!late) return;
    // Glow for the display window; the next one belongs to the street lamp, whose post stands at
    // 930 in drawing units, and the third falls on the pavement. Move them along with the drawing.
    drawDot(c, 0.37, h * 0.57, 0.24, toLinearColour('#FFB050'), 0.4);
    drawDot(c, 0.93, h * 0.4, 0.1, toLinearColour('#FFD080'), 0.7);
    drawDot(c, 0.37, h * 0.8, 0.2, toLinearColour('#FFA040'), 0.25);
  },
  // Sets the inn in a landscape, working forwards: shared sky, trees, a low ridge, paving, and
  // then the building with its sign and barrels.
  innfront(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    const late = !isDaylightPalette(p) || Boolean(p.isRainy);
    const pane = late ? '#FFC860' : '#9AB8BC';
    // Autumn replaces the leaf colour outright, while other seasons blend it with the palette. The
    // ridge uses the same colour unless there is snow.
    const leaves = p.isAutumn ? '#D8802E' : mix(p.middle, '#4E8A44', 0.4);
    paintGrove(c, h * 0.66, leaves, { size: 0.18 * u, count: 16, seed, lit: p.key });
    paintRidge(c, h * 0.68, p.isSnowy ? '#E8EEFA' : leaves, { height: 0.03, seed, sharp: 0.1 });
    paintPavedGround(view, 0.72, '#94887E');
    const [l, r, low] = [170, 850, H * 0.78];
    const beam = (d: string, wide = 20) => `<path d="${d}" fill="none" stroke="#54341F" stroke-width="${wide}"/>`;
    // Three bars each way at quarter distances give sixteen small panes; with a width of 110 the
    // first upright bar stands 27.5 units in.
    const window = (x: number, y: number, wide: number, high: number) =>
      flatShape(`M${x - 10} ${y - 10}h${wide + 20}v${high + 20}h${-wide - 20}Z`, '#54341F') +
      flatShape(`M${x} ${y}h${wide}v${high}h${-wide}Z`, pane) +
      repeatDrawing(3, i => beam(`M${x + (wide * (i + 1)) / 4} ${y}v${high}`, 4)) +
      repeatDrawing(3, i => beam(`M${x} ${y + (high * (i + 1)) / 4}h${wide}`, 4));
    // The same scattering by remainders as for the shop's bricks, limited to the stone ground
    // floor.
    const stones = repeatDrawing(56, i =>
      flatShape(
        `M${l + 10 + ((i * 137) % 640)} ${H * 0.6 + ((i * 61) % (H * 0.17))}h40v20h-40Z`,
        i % 2 ? '#A89C92' : '#847A74',
      ),
    );
    // The chimney comes first so that the roof covers its foot. The plastered upper floor is 24
    // units wider than the stone floor on both sides and covers its top edge, and the roof reaches
    // out 70. The roof lines move 22 units inwards for each step up, which keeps them close to the
    // slope. The gable has to follow them, because it sits on the roof.
    const house =
      block(700, H * 0.26, 66, H * 0.16, '#8A7468') +
      flatShape(`M${l} ${low}V${H * 0.57}H${r}V${low}Z`, '#968A82') +
      stones +
      flatShape(`M${l - 24} ${H * 0.58}V${H * 0.36}H${r + 24}V${H * 0.58}Z`, '#F0E0C0') +
      beam(
        `M${l - 24} ${H * 0.575}H${r + 24}M${l - 14} ${H * 0.58}V${H * 0.36}M${r + 14} ${H * 0.58}V${H * 0.36}M330 ${H * 0.58}V${H * 0.36}M510 ${H * 0.58}V${H * 0.36}M690 ${H * 0.58}V${H * 0.36}`,
      ) +
      beam(`M${l} ${H * 0.56}L320 ${H * 0.38}M${r} ${H * 0.56}L700 ${H * 0.38}`, 15) +
      window(366, H * 0.42, 110, H * 0.09) +
      window(545, H * 0.42, 110, H * 0.09) +
      flatShape(`M${l - 70} ${H * 0.375}L${l + 60} ${H * 0.17}H${r - 60}L${r + 70} ${H * 0.375}Z`, '#8A4A38') +
      repeatDrawing(5, i => beam(`M${l - 50 + i * 22} ${H * (0.345 - i * 0.036)}H${r + 50 - i * 22}`, 4)) +
      flatShape(`M420 ${H * 0.33}V${H * 0.25}L510 ${H * 0.18}L600 ${H * 0.25}V${H * 0.33}Z`, '#F0E0C0') +
      beam(`M404 ${H * 0.262}L510 ${H * 0.178}L616 ${H * 0.262}`, 17) +
      window(474, H * 0.25, 72, H * 0.055) +
      window(226, H * 0.625, 150, H * 0.08) +
      window(650, H * 0.625, 150, H * 0.08) +
      drawArch(510, low, 150, H * 0.165, '#54341F') +
      drawArch(510, low, 116, H * 0.145, '#7A4A2C') +
      flatShape(`M484 ${low - H * 0.1}h52v44h-52Z`, pane) +
      flatShape(`M440 ${low}h140v16h-140Z`, '#B0A498');
    // Hangs from the right end of the house and ends at 994, just inside the picture. Raising r
    // would push it out of view.
    const sign =
      beam(`M${r + 20} ${H * 0.44}H${r + 140}M${r + 60} ${H * 0.44}v30M${r + 120} ${H * 0.44}v30`, 9) +
      flatShape(`M${r + 36} ${H * 0.464}h108v92h-108Z`, '#7A4A2C') +
      flatShape(
        `M${r + 62} ${H * 0.464 + 22}h40v50h-40ZM${r + 102} ${H * 0.464 + 30}h18v30h-18v-9h9v-12h-9Z`,
        '#F2C25A',
      ) +
      flatShape(`M${r + 58} ${H * 0.464 + 24}q8 -18 20 -10q10 -10 18 0q12 -4 10 12Z`, '#FFF8EC');
    // Stands on y with height s. Both sides bulge by the same curve, and the two hoops are drawn
    // over the wood.
    const barrel = (x: number, y: number, s: number) =>
      flatShape(
        `M${x - s * 0.36} ${y}q${-s * 0.14} ${-s * 0.5} 0 ${-s}h${s * 0.72}q${s * 0.14} ${s * 0.5} 0 ${s}Z`,
        '#9A6238',
      ) +
      flatShape(
        `M${x - s * 0.42} ${y - s * 0.26}h${s * 0.84}v${-s * 0.08}h${-s * 0.84}ZM${x - s * 0.42} ${y - s * 0.7}h${s * 0.84}v${-s * 0.08}h${-s * 0.84}Z`,
        '#4A4A54',
      );
    paintDrawingLitFromPoint(
      c,
      house + sign + barrel(214, low + 34, 96) + barrel(130, low + 50, 110),
      p,
      { x: 0.5, y: h * 0.5 },
      late ? 0.44 : 0.7,
    );
    if (!late) return;
    // Centres of the five windows in picture widths and parts of the height. The first, for
    // example, is the window at 226 with width 150, whose middle is 301, or about 0.3. Change
    // these when a window moves.
    for (const [x, y] of [
      [0.3, 0.665],
      [0.725, 0.665],
      [0.42, 0.465],
      [0.6, 0.465],
      [0.51, 0.28],
    ] as const)
      drawDot(c, x, h * y, 0.12, toLinearColour('#FFA848'), 0.36);
    // A small lamp beside the door, followed by its warm light on the paving in front of the step.
    paintLamp(c, 0.42, h * 0.66, '#FFC870', 0.011, 1);
    drawDot(c, 0.51, h * 0.84, 0.24, toLinearColour('#FF9A3A'), 0.24);
  },
};
