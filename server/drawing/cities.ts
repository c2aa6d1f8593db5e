/*
 * Paints whole cities from back to front, so that what comes later hides the feet of what came
 * before. The building functions only return SVG markup, which is joined in painting order and
 * handed to `board`. Markup counts the picture as 1000 wide, with `H` as its height, while masks,
 * ridges, fog and lamps count it as 1 wide, with `h` as its height; `u` scales sizes in both.
 * `rows` fills a hillside with any of the builders, and the number each gets decides its shape.
 */
import { mix } from '../../assets/src/lib/colour';
import { dice, fbm, light, smoothstep } from '../../assets/src/world/light';
import { clouds, dot, fog, grove, ridge, sky, stars } from '../../assets/src/world/scenery';
import { heaven, isBright, lamp, type View } from './heaven';
import { darker, paler, times } from './kinds/strokes';
import { crowned, turf } from './turf';
import { arch, block, board, flat } from './walls';

/** A building of a city: its foot at `x`, `y`, half as wide as `s`; `i` tells it from its neighbours. */
type Building = (x: number, y: number, s: number, i: number, tone: string, pane: string) => string;

/** Round, and drawn to a point. */
const onion = (x: number, y: number, r: number, tone: string) => {
  // Traces one side from the foot to the tip, 1.9 r up, with -1 for the left and 1 for the right.
  // It has no starting point, so the path must already stand at `x + side * r`, `y`.
  const half = (side: number) =>
    `C${x + side * r * 1.3} ${y - r * 0.5} ${x + side * r * 0.95} ${y - r * 1.1} ${x + side * r * 0.3} ${y - r * 1.42}Q${x + side * r * 0.06} ${y - r * 1.56} ${x} ${y - r * 1.9}`;
  // The spike comes first, so the dome covers its lower end, and shade and gleam lie on top. The
  // shade uses the right side again, with a move to the right foot put before its curve. Spike
  // included, it all stands 2.4 r high.
  return (
    flat(`M${x} ${y - r * 1.85}v${-r * 0.5}`, tone) +
    `<path d="M${x} ${y - r * 1.8}v${-r * 0.6}" stroke="#E8BC4A" stroke-width="${Math.max(1.5, r * 0.07)}"/>` +
    flat(`M${x - r} ${y}${half(-1)}L${x} ${y}ZM${x + r} ${y}${half(1)}L${x} ${y}Z`, tone) +
    flat(
      `M${x + r * 0.3} ${y}Q${x + r * 0.8} ${y - r * 0.9} ${x} ${y - r * 1.9}${half(1).replace(/^C/, `M${x + r} ${y}C`)}L${x + r * 0.3} ${y}Z`,
      darker(tone, 0.22),
    ) +
    flat(
      `M${x - r * 0.62} ${y - r * 0.2}q${-r * 0.2} ${-r * 0.6} ${r * 0.3} ${-r * 0.98}q${-r * 0.22} ${r * 0.5} ${-r * 0.06} ${r * 0.98}Z`,
      paler(tone, 0.5),
    )
  );
};

/** Rows of a town that lies on a rise, the far ones smaller and paler. */
function rows(
  { u, p, random, h }: View,
  build: Building,
  {
    tones,
    pane,
    top,
    low,
    rise,
    size,
  }: { tones: string[]; pane: string; top: number; low: number; rise: number; size: number },
) {
  const H = h * 1000;
  const count = 5;
  return times(count, row => {
    // Goes from 0 for the farthest row to 1 for the nearest; size, spread, height and paleness all
    // hang on it.
    const part = row / (count - 1);
    const s = size * (0.5 + part * 0.5) * u;
    // Small houses need greater numbers to fill a row. With a size of 74 and `u` at 1, the
    // farthest measure 37 and take ceil(760 / 55.5) = 14, the nearest measure 74 and take 7.
    const across = Math.ceil(760 / (s * 1.5));
    // The outermost are drawn first and the middle ones last, so that these overlap their
    // neighbours on both sides. Seven houses come in the order 0, 1, 6, 2, 5, 3, 4.
    const order = Array.from({ length: across }, (_, i) => i).toSorted(
      (a, b) => Math.abs(b - across / 2) - Math.abs(a - across / 2),
    );
    return order
      .map(i => {
        // A house strays by up to a quarter of its share to either side. The farthest row spreads
        // over 700 and the nearest over 1120, which is wider than the picture, so the town runs on
        // past its edges.
        const x = 500 + ((i + 0.5 + (random() - 0.5) * 0.5) / across - 0.5) * (700 + part * 420);
        // The rise is full at 500 and fades towards the sides. The angle ends at 1.5, just short
        // of a right angle, so the cosine stays positive and no house drops below the line of its
        // row. The nearest row keeps a tenth of the rise.
        const up = Math.cos(Math.min(1, Math.abs(x - 500) / 560) * 1.5) * rise * (1 - part * 0.9);
        const y = H * (top + (low - top) * part - up);
        // Sixty divides by 2, 3, 4, 5 and 6, so the remainders that builders choose by come up
        // evenly. The same number picks the tone.
        const k = Math.floor(random() * 60);
        const tone = mix(tones[k % tones.length]!, p.sky.at(-1)!, 0.42 * (1 - part));
        // The foot is set 0.3 s below the line, where the next row can hide it. Sizes vary from
        // 0.8 to 1.25 s.
        return build(x, y + s * 0.3, s * (0.8 + random() * 0.45), k, tone, pane);
      })
      .join('');
  });
}

/** Of clay, with flat roofs, small windows and a dome now and then. */
const clayhouse: Building = (x, y, s, i, tone, pane) => {
  // Heights go from 1 to 1.88 s. A house with the number 13 is 1.66 s high, has three windows and
  // an awning, and no dome, as 13 leaves 1 when divided by 6.
  const high = s * (1 + (i % 5) * 0.22);
  // `at` is counted in sizes from the middle and `up` is a share of the height, so windows sit
  // alike on low and high houses.
  const hole = (at: number, up: number) => arch(x + at * s, y - high * up, s * 0.16, s * 0.32, pane);
  return (
    (i % 6 === 0 ? onion(x, y - high, s * 0.34, ['#3E9AA8', '#D8A23A', '#F0E4CC'][i % 3]!) : '') +
    block(x, y, s * 1.3, high, tone) +
    flat(`M${x - s * 0.7} ${y - high}h${s * 1.4}v${-s * 0.09}h${-s * 1.4}Z`, paler(tone, 0.3)) +
    hole(-0.4, 0.5) +
    hole(-0.06, 0.5) +
    (i % 3 ? hole(0.34, 0.56) : '') +
    (i % 4 === 1
      ? flat(
          `M${x - s * 0.5} ${y - high * 0.36}h${s * 0.6}l${s * 0.12} ${s * 0.2}h${-s * 0.84}Z`,
          ['#C8503A', '#2E8A94'][i % 2]!,
        )
      : '')
  );
};

/**
 * `high` is only the shaft up to its upper ledge; a narrower piece and the dome come on top. With
 * `s` 25 and `high` 250 the spike ends about 296 above the foot, which matters for what must fit
 * under the sky.
 */
const minaret = (x: number, y: number, s: number, high: number, tone: string, roof: string) =>
  block(x, y, s, high, tone) +
  flat(`M${x - s * 0.8} ${y - high * 0.72}h${s * 1.6}l${-s * 0.3} ${s * 0.4}h${-s}Z`, paler(tone, 0.3)) +
  flat(`M${x - s * 0.8} ${y - high}h${s * 1.6}l${-s * 0.3} ${s * 0.5}h${-s}Z`, paler(tone, 0.3)) +
  block(x, y - high, s * 0.66, s * 0.9, tone) +
  onion(x, y - high - s * 0.85, s * 0.42, roof);

/** A tower of glass: some are drawn to a point, some carry a disc. */
const glasstower: Building = (x, y, s, i, tone, pane) => {
  // Between 2.2 and 6.4 s, in seven steps.
  const high = s * (2.2 + (i % 7) * 0.7);
  const wide = s * (0.62 + (i % 3) * 0.16);
  // The same remainder picks width and outline: 0 is the narrowest and runs to a point at 1.16 of
  // the height, 1 has a round top, 2 is the widest and has a slanting one.
  const body = [
    `M${x - wide / 2} ${y}C${x - wide / 2} ${y - high * 0.6} ${x - wide * 0.3} ${y - high * 0.9} ${x} ${y - high * 1.16}C${x + wide * 0.3} ${y - high * 0.9} ${x + wide / 2} ${y - high * 0.6} ${x + wide / 2} ${y}Z`,
    `M${x - wide / 2} ${y}V${y - high * 0.86}Q${x - wide / 2} ${y - high} ${x} ${y - high}T${x + wide / 2} ${y - high * 0.86}V${y}Z`,
    `M${x - wide / 2} ${y}L${x - wide * 0.4} ${y - high}L${x + wide * 0.4} ${y - high * 1.14}L${x + wide / 2} ${y}Z`,
  ][i % 3]!;
  // Strips of window lie 0.26 s apart, and three fewer than would fit keep the top free. One in
  // four is left out, and the others take 0.3, 0.46 or 0.62 of the width. The lowest tower, 2.2 s
  // high, has places for 8 - 3 = 5.
  const lines = times(Math.floor(high / (s * 0.26)) - 3, k =>
    (k * 7 + i) % 4
      ? flat(
          `M${x - wide * 0.34} ${y - s * 0.2 - k * s * 0.26}h${wide * (0.3 + ((k * 5 + i) % 3) * 0.16)}v${-s * 0.07}h${-wide * (0.3 + ((k * 5 + i) % 3) * 0.16)}Z`,
          pane,
        )
      : '',
  );
  const disc =
    i % 5 === 2
      ? flat(
          `M${x - s * 0.9} ${y - high * 0.72}q${s * 0.9} ${-s * 0.42} ${s * 1.8} 0q${-s * 0.9} ${s * 0.42} ${-s * 1.8} 0Z`,
          paler(tone, 0.25),
        ) +
        flat(
          `M${x - s * 0.8} ${y - high * 0.72}q${s * 0.8} ${s * 0.16} ${s * 1.6} 0q${-s * 0.8} ${s * 0.3} ${-s * 1.6} 0Z`,
          pane,
        )
      : '';
  // The shade is a plain strip, higher than the tower, cut to its outline. Ids count for the whole
  // drawing, so this one is made from the tower's place, and both uses must compute it alike. Only
  // multiples of 12 carry a mast; these have the pointed outline, and the mast starts just below
  // its tip.
  return (
    flat(body, tone) +
    `<clipPath id="t${Math.round(x * 7 + y)}"><path d="${body}"/></clipPath><g clip-path="url(#t${Math.round(x * 7 + y)})">${flat(`M${x + wide * 0.12} ${y}V${y - high * 1.3}h${wide}V${y}Z`, darker(tone, 0.22))}</g>` +
    lines +
    disc +
    (i % 4 === 0 && i % 3 === 0
      ? `<path d="M${x} ${y - high * 1.1}v${-s * 0.9}" stroke="${paler(tone, 0.3)}" stroke-width="${Math.max(2, s * 0.05)}"/>`
      : '')
  );
};

/** Slender and white, under a roof like a leaf. */
const leaftower: Building = (x, y, s, i, tone, pane) => {
  // From 1.3 to 3.3 s. Above 2 s, which takes a remainder of 2 or more, there is room for a second
  // window under the first.
  const high = s * (1.3 + (i % 5) * 0.5);
  const wide = s * (0.6 + (i % 3) * 0.14);
  const roof = ['#3E8A6A', '#5AA07A', '#2E7A7A', '#C8963A'][i % 4]!;
  const top = y - high;
  return (
    flat(
      `M${x - wide * 0.56} ${y}Q${x - wide * 0.36} ${y - high * 0.6} ${x - wide / 2} ${top}h${wide}Q${x + wide * 0.36} ${y - high * 0.6} ${x + wide * 0.56} ${y}Z`,
      tone,
    ) +
    flat(
      `M${x + wide * 0.14} ${y}V${top}h${wide * 0.36}Q${x + wide * 0.36} ${y - high * 0.6} ${x + wide * 0.56} ${y}Z`,
      darker(tone, 0.16),
    ) +
    flat(
      `M${x - wide * 0.82} ${top + s * 0.1}Q${x - wide * 0.3} ${top - s * 0.5} ${x} ${top - s * 1.3}Q${x + wide * 0.3} ${top - s * 0.5} ${x + wide * 0.82} ${top + s * 0.1}Q${x} ${top - s * 0.14} ${x - wide * 0.82} ${top + s * 0.1}Z`,
      roof,
    ) +
    flat(
      `M${x + wide * 0.1} ${top - s * 0.06}L${x} ${top - s * 1.3}Q${x + wide * 0.3} ${top - s * 0.5} ${x + wide * 0.82} ${top + s * 0.1}Z`,
      darker(roof, 0.24),
    ) +
    arch(x - wide * 0.08, top + s * 0.66, wide * 0.26, s * 0.42, pane) +
    (high > s * 2 ? arch(x - wide * 0.08, top + s * 1.4, wide * 0.26, s * 0.42, pane) : '') +
    (i % 3 === 0 ? arch(x - wide * 0.08, y, wide * 0.36, s * 0.5, darker(tone, 0.5)) : '')
  );
};

/** The backs of clouds, one row before the other, to our feet. */
export function cloudsea({ c, h, u, p, seed }: View, rows: readonly number[]) {
  // Heights must be given from far to near: each row is painted from its crest down to the lower
  // edge and so covers those before it.
  for (const [i, y] of rows.entries()) {
    // Folding the noise about its middle makes round backs that meet in creases, and they only
    // ever rise above the row's line. `i * 7` takes each row from another stretch of the noise.
    const heap = (x: number) => h * y - Math.abs(fbm(x * 4.5, i * 7, seed, 4) - 0.5) * 0.24 * u;
    const [top, low] = [
      light(mix('#FFFFFF', p.key, 0.4), p.hasStars ? 0.3 : 1),
      light(mix(p.sky.at(-1)!, p.shadow, 0.25)),
    ];
    c.paint(
      c.blur(
        c.mask((x, v) => smoothstep(heap(x) - 0.004, heap(x) + 0.004, v)),
        0.006,
      ),
      (x, v) => {
        // The crest has the light tone, which turns into the shadowed one within 0.13 below it.
        const part = smoothstep(0, 0.13, v - heap(x));
        return [0, 1, 2].map(k => top[k]! + (low[k]! - top[k]!) * part) as [number, number, number];
      },
    );
  }
}

/** Whole cities, seen from before their gates. */
export const cities = {
  /** Behind its wall, with a palace above all the roofs, and a way through the sand that leads to the gate. */
  desertcity(view: View) {
    const { c, h, u, p, seed } = view;
    heaven(view, 0.56);
    const sand = mix('#EBB56C', p.middle, p.hasStars ? 0.6 : 0.14);
    ridge(c, h * 0.56, mix(sand, p.far, 0.6), { height: 0.14 * u, seed, sharp: 0.5, scale: 1.6, mist: p.sky.at(-1) });
    // Sand goes under the town before any house is drawn, so that gaps between houses show it and
    // not the ridge.
    c.paint(
      c.mask((_, y) => smoothstep(h * 0.575, h * 0.58, y)),
      light(mix(sand, p.far, 0.25)),
    );
    const H = h * 1000;
    const late = !isBright(p);
    const pane = late ? '#FFC860' : '#7A4A34';
    const tones = ['#E8C08A', '#DCA872', '#F0D2A0', '#D89A68'];
    const roofs = ['#3E9AA8', '#D8A23A'];
    const top = H * 0.505;
    const far = mix('#F0D6AC', p.sky.at(-1)!, 0.2);
    // Its foot lies at about 0.505 of the height. The farthest houses reach 0.56 - 0.05 = 0.51 in
    // the middle, so the town drawn afterwards closes over it.
    const palace =
      minaret(322, top + 10, 25 * u, 250 * u, far, roofs[0]!) +
      minaret(678, top + 10, 25 * u, 250 * u, far, roofs[0]!) +
      onion(410, top - 66 * u, 48 * u, roofs[1]!) +
      onion(590, top - 66 * u, 48 * u, roofs[1]!) +
      block(500, top + 20, 270 * u, 90 * u, far) +
      block(500, top, 168 * u, 130 * u, paler(far, 0.2)) +
      onion(500, top - 126 * u, 82 * u, roofs[0]!) +
      times(5, i => arch(500 + (i - 2) * 44 * u, top - 14 * u, 22 * u, 46 * u, pane));
    const town = rows(view, clayhouse, { tones, pane, top: 0.56, low: 0.675, rise: 0.05, size: 74 });
    const [low, stone] = [H * 0.735, '#D8A06A'];
    // Towers go 8 below `low` and the gate 10. The edge of the sand painted later waves by 6 and
    // is soft by 2 more, so no foot hangs in the air.
    const round = (x: number, wide: number, high: number) =>
      block(x, low + 8, wide, high, stone) +
      flat(`M${x - wide * 0.58} ${low - high + 22}v-36h${wide * 1.16}v36Z`, paler(stone, 0.2)) +
      times(4, i =>
        flat(`M${x - wide * 0.56 + i * wide * 0.31} ${low - high - 12}v-15h${wide * 0.19}v15Z`, paler(stone, 0.2)),
      );
    // Battlements repeat every 26 and run past both edges. The stones are strewn by multiples and
    // remainders instead of by chance, so they lie the same in every picture.
    const wall =
      flat(`M-10 ${low}V${low - 92 * u}H1010V${low}Z`, stone) +
      times(40, i => flat(`M${-6 + i * 26} ${low - 90 * u}v-15h15v15Z`, stone)) +
      times(46, i =>
        flat(`M${((i * 173) % 1000) - 10} ${low - 12 - ((i * 37) % 66) * u}h26v8h-26Z`, darker(stone, 0.12)),
      ) +
      [70, 270, 730, 930].map(x => round(x, 76 * u, 134 * u)).join('');
    // The three arches lie inside one another, frame, passage and the light beyond it, and must be
    // drawn from the widest to the narrowest.
    const gate =
      block(500, low + 10, 240 * u, 196 * u, paler(stone, 0.12)) +
      times(7, i =>
        flat(`M${500 - 118 * u + i * 34.5 * u} ${low - 184 * u}v${-24 * u}h${20 * u}v${24 * u}Z`, paler(stone, 0.12)),
      ) +
      flat(`M${500 - 92 * u} ${low + 10}V${low - 166 * u}h${184 * u}V${low + 10}Z`, roofs[0]!) +
      times(12, i =>
        flat(
          `M${500 - 84 * u + (i % 6) * 30 * u} ${low - 150 * u + Math.floor(i / 6) * 24 * u}l${9 * u} ${-9 * u}l${9 * u} ${9 * u}l${-9 * u} ${9 * u}Z`,
          '#F2DCA4',
        ),
      ) +
      arch(500, low + 10, 136 * u, 150 * u, '#F2DCA4') +
      arch(500, low + 10, 112 * u, 132 * u, late ? '#7A3E24' : '#4A2A20') +
      arch(500, low + 10, 62 * u, 84 * u, late ? '#F2A24A' : '#D8A468');
    board(c, palace + town + wall + gate, p, { x: 0.4, y: h * 0.42 }, late ? 0.5 : 0.7);
    const ground = (x: number) => h * 0.735 + Math.sin(x * 5 + seed) * 0.006;
    const [bright, dark] = [light(mix(sand, p.key, 0.3)), light(mix(sand, p.shadow, 0.42))];
    c.paint(
      c.mask((x, y) => smoothstep(ground(x) - 0.002, ground(x) + 0.002, y)),
      (x, y) => {
        const down = (y - h * 0.735) / (h * 0.265);
        // The larger edge comes first, so the value is 1 on the way and 0 beside it. Half its
        // width grows from about 0.06 at the gate to 0.28 at our feet, and its middle sways a
        // little.
        const way = smoothstep(0.09 + down * 0.3, 0.06 + down * 0.22, Math.abs(x - 0.5 - Math.sin(down * 3) * 0.05));
        // Ripples add or take 0.07, the way adds 0.3 and nearness takes up to 0.16. The most it
        // can reach is 0.99, so the tone stays between dark and bright.
        const part = 0.62 + Math.sin(y * 190 + Math.sin(x * 9 + seed) * 4) * 0.07 + way * 0.3 - down * 0.16;
        return [0, 1, 2].map(k => dark[k]! + (bright[k]! - dark[k]!) * part) as [number, number, number];
      },
    );
    const palm = (x: number, y: number, s: number) =>
      `<path d="M${x} ${y}q${s * 0.1} ${-s * 0.6} ${-s * 0.04} ${-s * 1.1}" fill="none" stroke="#7A5434" stroke-width="${s * 0.09}"/>` +
      times(7, i => {
        // Seven leaves fan out from -2.9 to -0.26, from the left over the top to the right, as
        // upwards is negative here.
        const turn = -2.9 + i * 0.44;
        const [a, b] = [Math.cos(turn) * s * 0.62, Math.sin(turn) * s * 0.4];
        return `<path d="M${x - s * 0.04} ${y - s * 1.1}Q${x + a * 0.6} ${y - s * 1.1 + b * 1.5} ${x + a} ${y - s * 0.92 + b * 0.4}Q${x + a * 0.5} ${y - s * 1.08 + b * 0.7} ${x - s * 0.04} ${y - s * 1.06}Z" fill="${i % 2 ? '#4E8A44' : '#3E7238'}"/>`;
      });
    board(
      c,
      palm(96, H * 0.8, 190 * u) + palm(186, H * 0.775, 130 * u) + palm(914, H * 0.79, 170 * u),
      p,
      { x: 0.5, y: h * 0.5 },
      0.6,
    );
    if (late) for (const x of [0.44, 0.5, 0.56]) lamp(c, x, h * 0.69, '#FFB85A', 0.007, 0.6);
  },
  /** Towers of glass with bridges between them, and ways of light through the air. */
  futurecity(view: View) {
    const { c, h, u, p, random, seed } = view;
    heaven(view, 0.74);
    const H = h * 1000;
    const late = !isBright(p);
    const pane = late ? '#8AF0FF' : '#E8FCFF';
    const tones = late ? ['#4A5E9A', '#5E6EB0', '#3E4E8A', '#6A5AA0'] : ['#6E9EBE', '#8AB4C8', '#5A8AB0', '#9AB8C4'];
    ridge(c, h * 0.72, p.far, { height: 0.1 * u, seed, sharp: 0.2, mist: p.sky.at(-1) });
    const back = rows(view, glasstower, { tones, pane, top: 0.7, low: 0.8, rise: 0.03, size: 92 });
    board(c, back, p, { x: 0.5, y: h * 0.4 }, late ? 0.62 : 0.8);
    // Fog lies between the two boards, so it veils the far towers and leaves the near ones clear.
    fog(c, h * 0.74, h * 0.12, p.sky.at(-1)!, { seed, strength: 0.45 });
    // Place, size and the number that shapes the tower. Number 12 gives a pointed one with a disc
    // and a mast, 5.7 times its size high.
    const near = [
      [70, 150, 25],
      [270, 104, 12],
      [742, 112, 17],
      [934, 160, 40],
    ] as const;
    const bridge = (x: number, to: number, y: number) =>
      flat(
        `M${x} ${y}Q${(x + to) / 2} ${y - 44 * u} ${to} ${y}v${13 * u}Q${(x + to) / 2} ${y - 26 * u} ${x} ${y + 13 * u}Z`,
        late ? '#8A9ACC' : '#C8DCE8',
      );
    // Bridges come before the towers, which hide their ends. Their ends therefore have to lie
    // within the width of a tower.
    const front =
      bridge(60, 290, H * 0.62) +
      bridge(720, 950, H * 0.57) +
      bridge(270, 742, H * 0.72) +
      near.map(([x, s, i]) => glasstower(x, H * 0.9, s * u, i, late ? '#34406E' : '#4E7EA4', pane)).join('');
    board(c, front, p, { x: 0.5, y: h * 0.5 }, late ? 0.62 : 0.8);
    const cars = times(9, i => {
      // Steps of 0.618, taken without their whole part, spread the heights between 0.2 and 0.62
      // without crowding. Odd ones fly to the right and even ones to the left, and the trail is
      // always laid behind.
      const [x, y, s] = [60 + random() * 880, H * (0.2 + ((i * 0.618) % 1) * 0.42), (10 + random() * 15) * u];
      const way = i % 2 ? 1 : -1;
      return (
        `<path d="M${x - way * s} ${y}l${-way * s * 6} ${s * 0.2}" stroke="${i % 2 ? '#FF7AB0' : '#7AF0FF'}" stroke-width="${s * 0.24}" opacity="0.7"/>` +
        flat(
          `M${x - s} ${y}q${s * 0.1} ${-s * 0.44} ${s * 0.7} ${-s * 0.5}q${s * 0.9} 0 ${s * 1.3} ${s * 0.5}q${-s} ${s * 0.4} ${-s * 2} 0Z`,
          '#F4F6FF',
        )
      );
    });
    board(c, cars, { ...p, key: '#FFFFFF' }, { x: 0.5, y: h * 0.4 }, 0.9);
    // A wide way leads between the towers, with light along its sides.
    const tone = light(mix(late ? '#2A3260' : '#8AA0AE', p.near, 0.2));
    c.paint(
      c.mask((x, y) => smoothstep(h * 0.855, h * 0.865, y + Math.abs(x - 0.5) * 0.03)),
      (x, y) =>
        tone.map(one => one * (0.8 + (y / h - 0.86) * 1.4 + Math.abs(x - 0.5) * 0.2)) as [number, number, number],
    );
    const strips = [-1, 1].map(
      side =>
        `<path d="M${500 + side * 90} ${H * 0.862}L${500 + side * 470} ${H + 10}" stroke="#fff" stroke-width="9"/>`,
    );
    // One shape serves twice: blurred it gives the glow, then the sharp strip is painted over it.
    const glow = c.shape(strips.join(''));
    c.shine(c.blur(glow, 0.02), light(late ? '#4AD8FF' : '#FFFFFF'), late ? 0.9 : 0.3);
    c.paint(glow, light('#D8FAFF', late ? 1.5 : 1));
  },
  /** White towers among old trees, and water that falls between them. */
  elvencity(view: View) {
    const { c, h, u, p, seed } = view;
    const sun = heaven(view, 0.6);
    ridge(c, h * 0.56, p.far, { height: 0.36 * u, seed, mist: p.sky.at(-1) });
    const green = mix(p.middle, isBright(p) ? '#6AAE5A' : '#5E8A4E', p.hasStars ? 0.25 : 0.6);
    grove(c, h * 0.6, mix(green, p.far, 0.4), { size: 0.1 * u, count: 26, seed, lit: p.key });
    const H = h * 1000;
    const late = !isBright(p);
    const pane = late ? '#FFD88A' : '#8AA8B8';
    const tones = ['#F4F0E4', '#E4E8E4', '#FBF4E4'];
    // Place, foot, size and number. Number 9 makes the middle one the highest, at 3.3 times 138,
    // and gives it a door.
    const spires = [
      [500, 0.6, 138, 9],
      [396, 0.61, 104, 4],
      [612, 0.61, 110, 8],
    ] as const;
    const falls = [330, 690].map(x =>
      flat(`M${x} ${H * 0.56}q8 ${H * 0.06} -4 ${H * 0.16}h${34 * u}q-8 ${-H * 0.08} -2 ${-H * 0.16}Z`, '#E4F8FF'),
    );
    const keep = spires
      .map(([x, y, s, i]) => leaftower(x, H * y, s * u, i, mix('#F4F0E4', p.sky.at(-1)!, 0.14), pane))
      .join('');
    const arches = times(5, i => {
      const x = 250 + i * 100;
      return `<path d="M${x} ${H * 0.665}q50 ${-70 * u} 100 0" fill="none" stroke="#E8E4D4" stroke-width="${13 * u}"/>`;
    });
    // The water is drawn after the spires and before the houses, whose roofs hide where it lands.
    // The arches come last and cross in front.
    board(
      c,
      keep +
        falls.join('') +
        rows(view, leaftower, { tones, pane, top: 0.6, low: 0.72, rise: 0.03, size: 86 }) +
        arches,
      p,
      { x: 0.5, y: h * 0.4 },
      late ? 0.56 : 0.74,
    );
    grove(c, h * 0.745, mix(green, p.middle, 0.3), { size: 0.07 * u, count: 30, seed: seed + 4, lit: p.key });
    turf(view, 0.74, green);
    // Both trunks stand just outside the picture, so only the inner parts of their crowns frame
    // it.
    for (const [x, size] of [
      [-0.04, 0.6],
      [1.03, 0.54],
    ] as const)
      crowned(view, x, h * 0.88, size * u, mix(green, '#3E7A34', 0.4));
    if (late)
      for (let i = 0; i < 9; i++) lamp(c, 0.16 + i * 0.085, h * (0.72 + (i % 3) * 0.015), '#FFE08A', 0.005, 0.8);
    c.rays(sun.x, sun.y, light(p.sun), 0.35);
  },
  /** On the floor of the sea, with light in its windows still. */
  sunkencity(view: View) {
    const { c, h, u, seed } = view;
    // The town mixes its far rows with the last colour of the sky, so the palette is replaced by
    // one of water. Without it, the hour above the sea would tint the houses.
    const deep = {
      ...view.p,
      sky: ['#0A4A72', '#1E8AA8', '#7AD4D8'],
      key: '#B8F4F0',
      shadow: '#2A7A9A',
      far: '#2A8AA4',
      hasStars: false,
    };
    const random = dice(seed + 3);
    sky(c, ['#0E6A92', '#1E92AE', '#0E4E72'], h);
    c.rays(0.6, -0.1, light('#D8FFFA'), 0.4, 0.1);
    ridge(c, h * 0.66, '#1A7490', { height: 0.2 * u, seed, sharp: 0.3, mist: '#2A94AC' });
    const H = h * 1000;
    const tones = ['#9AC8BC', '#7AB0B0', '#B8D8C4', '#8AB8A4'];
    const pane = '#FFE08A';
    // Columns reach 0.68 s up and the beam begins at 0.66, so they overlap and no gap shows. Their
    // feet stand within the floor in the same way.
    const temple = (x: number, y: number, s: number) =>
      flat(`M${x - s} ${y - s * 0.8}L${x} ${y - s * 1.3}L${x + s} ${y - s * 0.8}Z`, '#D4E8D8') +
      flat(
        `M${x - s} ${y - s * 0.8}h${s * 2}v${s * 0.14}h${-s * 2}ZM${x - s} ${y}v${-s * 0.1}h${s * 2}v${s * 0.1}Z`,
        '#C0DCD0',
      ) +
      times(6, i => block(x - s * 0.84 + i * s * 0.336, y - s * 0.08, s * 0.15, s * 0.6, '#C8E0D4'));
    const city =
      minaret(300, H * 0.6, 40 * u, 300 * u, '#8ABCB8', '#D8B85A') +
      minaret(706, H * 0.6, 40 * u, 340 * u, '#8ABCB8', '#D8B85A') +
      block(500, H * 0.6, 190 * u, 190 * u, '#A4D0C4') +
      onion(500, H * 0.6 - 186 * u, 98 * u, '#D8B85A') +
      times(5, i => arch(500 + (i - 2) * 36 * u, H * 0.6 - 70 * u, 20 * u, 60 * u, pane)) +
      rows({ ...view, p: deep }, clayhouse, { tones, pane, top: 0.6, low: 0.76, rise: 0.03, size: 92 }) +
      temple(500, H * 0.8, 150 * u);
    board(c, city, deep, { x: 0.55, y: 0.1 }, 0.62);
    fog(c, h * 0.66, h * 0.2, '#2A9AB0', { seed, strength: 0.35 });
    // Painted after the city, this rise of the sea floor covers the feet of temple and houses.
    ridge(c, h * 0.8, '#1E6A72', { height: 0.04 * u, seed: seed + 4, sharp: 0 });
    const weeds = times(26, i => {
      const [x, y, s] = [(i / 26) * 1000 + random() * 30, H * (0.86 + random() * 0.14), (60 + random() * 120) * u];
      return `<path d="M${x} ${y}q${s * 0.2} ${-s * 0.4} 0 ${-s * 0.7}t${s * 0.06} ${-s * 0.6}" fill="none" stroke="${['#1E8A6A', '#2EA07A', '#C8605A'][i % 3]}" stroke-width="${7 + random() * 9}" stroke-linecap="round"/>`;
    });
    board(c, weeds, deep, { x: 0.5, y: 0.2 }, 0.6);
    for (let i = 0; i < 26; i++) dot(c, random(), h * random() * 0.9, 0.003 + random() * 0.006, light('#D8FFFF'), 0.6);
    // Two rows of eight; the tails are on the right, so they all swim to the left.
    const shoal = times(16, i => {
      const [x, y, s] = [
        180 + (i % 8) * 40 + random() * 26,
        H * (0.3 + Math.floor(i / 8) * 0.03) + random() * 24,
        13 * u,
      ];
      return flat(
        `M${x - s} ${y}q${s} ${-s * 0.8} ${s * 2} 0l${s * 0.7} ${-s * 0.5}v${s}l${-s * 0.7} ${-s * 0.5}q${-s} ${s * 0.8} ${-s * 2} 0Z`,
        '#F2C25A',
      );
    });
    board(c, shoal, deep, { x: 0.5, y: 0.2 }, 0.7);
  },
  /** What is left of a street after many years: towers without their tops, and green wherever it finds hold. */
  fallencity(view: View) {
    const { c, h, u, p, random, seed } = view;
    const sun = heaven(view, 0.7);
    const H = h * 1000;
    // The marks for ruin and growth travel with the palette to `board`. Far towers go without
    // growth and the wrecks without ruin, so each call passes its own copy.
    const old = { ...p, isRuined: true, isOvergrown: true };
    const pane = '#3A4450';
    const tower = (x: number, foot: number, wide: number, high: number, tone: string) => {
      // Columns and floors are rounded to whole numbers, and the cells are then stretched to fit.
      // A wall 150 wide and 453 high, with `u` at 1, gets 5 columns of 30 and 9 floors of about
      // 50.
      const [columns, floors] = [Math.max(3, Math.round(wide / (30 * u))), Math.round(high / (48 * u))];
      const [a, b] = [wide / columns, high / floors];
      return (
        block(x, foot, wide, high, tone) +
        times(columns * floors, i => {
          const [k, row] = [i % columns, Math.floor(i / columns)];
          return (i * 7 + seed) % 6 === 0
            ? ''
            : flat(
                `M${x - wide / 2 + (k + 0.22) * a} ${foot - row * b - b * 0.24}v${-b * 0.52}h${a * 0.56}v${b * 0.52}Z`,
                (i * 5) % 7 ? pane : darker(tone, 0.5),
              );
        })
      );
    };
    // Multiplying by 5 and taking the remainder of 7 gives each of the seven another height, from
    // 0.26 to 0.5, in no visible order.
    const back = [90, 250, 390, 520, 640, 780, 930].map((x, i) =>
      tower(
        x,
        H * 0.74,
        (96 + random() * 40) * u,
        H * (0.26 + ((i * 5) % 7) * 0.04),
        mix('#8E9AA0', p.sky.at(-1)!, 0.45),
      ),
    );
    board(c, back.join(''), { ...old, isOvergrown: false }, { x: 0.5, y: h * 0.4 }, 0.7);
    fog(c, h * 0.62, h * 0.16, p.sky.at(-1)!, { seed, strength: 0.5 });
    for (const [x, wide, high, tone] of [
      [330, 150, 0.34, '#A89A8C'],
      [690, 160, 0.38, '#8C9498'],
      [80, 250, 0.56, '#9A8E84'],
      [930, 260, 0.6, '#A0A09A'],
    ] as const)
      board(c, tower(x, H * 0.8, wide * u, H * high, tone), old, { x: 0.5, y: h * 0.4 }, 0.66);
    const green = mix(p.middle, isBright(p) ? '#6E9E4E' : '#5A7A42', 0.6);
    turf(view, 0.775, green);
    const road = c.shape(`<path d="M430 ${H * 0.775}H570L900 ${H + 10}H100Z"/>`);
    const tone = light(mix('#6A6A6E', p.shadow, 0.25));
    const cracked = c.mask((x, y) => smoothstep(0.5, 0.6, fbm(x * 9, y * 22, seed, 4)));
    // Where the noise is high the road is taken away, and the turf painted before it shows through
    // the cracks.
    c.paint(road.map((one, i) => one * (1 - cracked[i]!)) as typeof road, tone, 0.9);
    const wreck = (x: number, y: number, s: number, body: string) =>
      flat(
        `M${x - s} ${y}q${-s * 0.06} ${-s * 0.36} ${s * 0.3} ${-s * 0.42}q${s * 0.2} ${-s * 0.34} ${s * 0.62} ${-s * 0.34}t${s * 0.6} ${s * 0.36}q${s * 0.44} ${s * 0.04} ${s * 0.44} ${s * 0.4}Z`,
        body,
      ) +
      flat(
        `M${x - s * 0.46} ${y - s * 0.42}q${s * 0.16} ${-s * 0.22} ${s * 0.4} ${-s * 0.24}v${s * 0.24}ZM${x + s * 0.04} ${y - s * 0.66}q${s * 0.26} 0 ${s * 0.4} ${s * 0.24}h${-s * 0.4}Z`,
        pane,
      ) +
      `<circle cx="${x - s * 0.5}" cy="${y}" r="${s * 0.17}" fill="#2A2630"/><circle cx="${x + s * 0.52}" cy="${y}" r="${s * 0.17}" fill="#2A2630"/>`;
    board(c, wreck(300, H * 0.87, 96 * u, '#9A5A40'), { ...old, isRuined: false }, { x: 0.5, y: h * 0.5 }, 0.7);
    board(c, wreck(704, H * 0.82, 66 * u, '#5A7A8A'), { ...old, isRuined: false }, { x: 0.5, y: h * 0.5 }, 0.7);
    crowned(view, 0.94, h * 0.88, 0.42 * u, mix(green, '#3E7A34', 0.5));
    c.rays(sun.x, sun.y, light(p.sun), 0.4);
  },
  /** On the backs of the clouds. */
  cloudcity(view: View) {
    const { c, h, u, p, seed } = view;
    sky(c, p.sky, h);
    // Stars come before the clouds, so that these can pass in front of them.
    if (p.hasStars) stars(c, { to: h * 0.6, seed });
    clouds(c, p.sky.at(-1)!, { seed, from: 0, to: h * 0.6, cover: 0.3, strength: 0.4, flat: 3 });
    const H = h * 1000;
    const late = !isBright(p);
    const pane = late ? '#FFD88A' : '#8AB0D0';
    const tones = ['#FBF4EA', '#F0E8F4', '#F4E4D4'];
    const town =
      minaret(350, H * 0.55, 40 * u, 280 * u, '#F4ECE4', '#E8BC5A') +
      minaret(650, H * 0.55, 40 * u, 300 * u, '#F4ECE4', '#E8BC5A') +
      block(500, H * 0.56, 200 * u, 190 * u, '#FBF4EA') +
      onion(500, H * 0.56 - 186 * u, 100 * u, '#E8BC5A') +
      times(5, i => arch(500 + (i - 2) * 38 * u, H * 0.56 - 70 * u, 20 * u, 60 * u, pane)) +
      rows(view, leaftower, { tones, pane, top: 0.58, low: 0.68, rise: 0.03, size: 84 });
    board(c, town, p, { x: 0.5, y: h * 0.3 }, late ? 0.6 : 0.8);
    // There is no ground here: the first bank lies at 0.66, above the lowest houses at 0.68, and
    // hides where they end.
    cloudsea(view, [0.66, 0.76, 0.88]);
  },
};
