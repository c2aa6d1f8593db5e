import { named } from '../../lib/named';
import { box, circle, polygon } from '../../lib/path';
import { beam, group, lamp, path, place, stop, svg } from '../../lib/svg';

const [X, Y, R] = [488, 596, 366];
const [NIGHT, BRASS, IVORY, GOLD] = ['#0B1B22', '#B9843A', '#EFE3C8', '#FFC24A'];

/** A place on the dial: an hour, and how far out. */
const at = (hour: number, far: number): [number, number] => [
  X + Math.sin((hour / 6) * Math.PI) * far * R,
  Y - Math.cos((hour / 6) * Math.PI) * far * R,
];

/** Strokes of a numeral, 100 high around 0, 0. */
const strokes: Record<string, [number, string]> = {
  I: [26, 'M-7 -50H7V50H-7Z'],
  V: [62, 'M-34 -50H-14L6 34L22 -50H32L10 50H-8Z'],
  X: [62, 'M-34 -50H-14L34 50H14ZM22 -50H32L-22 50H-32Z'],
};
function numeral(text: string, hour: number): string {
  const wide = [...text].reduce((sum, letter) => sum + strokes[letter]![0], 0);
  let x = -wide / 2;
  const letters = [...text].map(letter => {
    const [own, d] = strokes[letter]!;
    x += own;
    return place(path(d, { fill: NIGHT }), { x: x - own / 2 });
  });
  const [px, py] = at(hour, 0.78);
  return place(letters.join(''), { x: px, y: py, scale: 0.86, turn: hour * 30 });
}

const slice = (from: number, to: number, far: number, near = 0) =>
  polygon([
    at(from, near),
    ...Array.from({ length: 13 }, (_, i) => at(from + ((to - from) * i) / 12, far)),
    at(to, near),
  ]);

/** The hour that is gone: the piece with the one on it. */
const [FROM, TO] = [0.45, 1.55];

/** The little town, which goes to bed an hour early and does not wonder. */
const town = () => {
  const houses = [
    [-40, 1250, 220, '#4A2E5E'],
    [170, 1170, 190, '#3A2450'],
    [350, 1280, 210, '#5A3468'],
    [550, 1190, 180, '#3A2450'],
    [720, 1260, 200, '#4A2E5E'],
    [900, 1160, 190, '#5A3468'],
  ] as const;
  return houses
    .map(([x, y, wide, wall], i) => {
      const middle = x + wide / 2;
      const beams = `M${x} ${y + 150}h${wide}M${x} ${y + 290}h${wide}M${middle} ${y + 150}V1667M${x + 6} ${y + 290}L${middle} ${y + 150}L${x + wide - 6} ${y + 290}`;
      const windows = [0.12, 0.6]
        .filter((_, k) => (i + k) % 3)
        .map(part => box(x + wide * part, y + 316, wide * 0.28, 70, 5))
        .join('');
      return (
        path(`M${x} 1667V${y + 130}L${middle} ${y - 30}L${x + wide} ${y + 130}V1667Z`, { fill: wall }) +
        path(beams, { fill: 'none', stroke: '#8A5A8A', strokeWidth: 9 }) +
        path(`M${x - 16} ${y + 146}L${middle} ${y - 36}L${x + wide + 16} ${y + 146}`, {
          fill: 'none',
          stroke: '#1E1238',
          strokeWidth: 24,
        }) +
        path(circle(middle, y + 82, 27), { fill: IVORY }) +
        path(`M${middle} ${y + 64}V${y + 82}H${middle + 13}`, { fill: 'none', stroke: NIGHT, strokeWidth: 5 }) +
        path(windows, { fill: GOLD })
      );
    })
    .join('');
};

/** The apprentice, seated on the edge of the hole, about 190 high. */
const boy = group(
  {},
  path('M-22 0C-34 -40 -34 -84 -4 -92C24 -92 34 -46 28 0Z', { fill: NIGHT }),
  path('M10 -14C50 -22 66 -10 70 10L74 74H54L48 18L8 14Z', { fill: NIGHT }),
  path('M54 74h38v-8q-16 -8 -22 -8Z', { fill: NIGHT }),
  path(circle(4, -118, 29), { fill: NIGHT }),
  path('M-24 -122C-34 -156 -4 -164 10 -156C30 -158 40 -138 34 -124C16 -140 -8 -138 -24 -122Z', { fill: '#E8B04A' }),
  path('M-26 -96Q4 -80 30 -94L32 -80Q4 -64 -28 -80ZM-24 -86L-74 -60L-80 -78L-30 -98Z', { fill: '#2FA86A' }),
);

const hands = () => {
  const hand = (hour: number, long: number, wide: number) =>
    place(
      path(
        `M${-wide} 60L${-wide * 0.6} ${-long * 0.7}L${-wide * 1.9} ${-long * 0.76}L0 ${-long}L${wide * 1.9} ${-long * 0.76}L${wide * 0.6} ${-long * 0.7}L${wide} 60Z`,
        { fill: NIGHT },
      ),
      { x: X, y: Y, turn: hour * 30 },
    );
  return (
    hand(8.1, 220, 13) + hand(10.2, 330, 9) + path(circle(X, Y, 28), { fill: BRASS, stroke: NIGHT, strokeWidth: 8 })
  );
};

/** A clock that has lost an hour, cut out like a piece of cake, and somebody who looks in. */
export const lindenau = () => {
  const light = beam([stop(0, '#FFF3C4', 0.95), stop(0.4, GOLD, 0.6), stop(1, GOLD, 0)], ...at(1, 0.4), ...at(1, 2));
  const ticks = Array.from({ length: 60 }, (_, i) => i / 5)
    .filter(hour => hour < FROM || hour > TO)
    .map(hour =>
      path(polygon([at(hour - 0.02, 0.96), at(hour + 0.02, 0.96), at(hour + 0.02, 0.915), at(hour - 0.02, 0.915)]), {
        fill: NIGHT,
      }),
    )
    .join('');
  const numerals = ['', '', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI', 'XII'];
  const hole = slice(FROM, TO, 1.1);
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: beam(['#5A3A8A', '#B0507A', '#E8885A'], 0, 0, 0, 1400) }),
    path(circle(X + 16, Y + 40, R * 1.12), { fill: '#2A1238', blur: 22, opacity: 0.5 }),
    path(circle(X, Y, R * 1.1), { fill: beam(['#F2C878', BRASS, '#5E3A18'], X - R, Y - R, X + R, Y + R) }),
    path(circle(X, Y, R * 1.03), { fill: '#4A2E14' }),
    path(circle(X, Y, R), { fill: lamp(['#FFFAEA', IVORY, '#CDB88E'], X + 90, Y - 160, R * 1.5) }),
    path(circle(X, Y, R * 0.6), { fill: 'none', stroke: NIGHT, strokeWidth: 4 }),
    ticks,
    numerals.map((text, hour) => text && numeral(text, hour)).join(''),
    // What is left where the hour was: a room full of light.
    path(hole, { fill: lamp(['#FFFBE6', '#FFD970', '#F29A1E', '#A8480E'], ...at(1, 0.86), R * 0.9) }),
    path(polygon([at(FROM, 0), at(FROM, 1.1), at(FROM + 0.16, 1.1)]), { fill: '#7A4212' }),
    path(polygon([at(TO, 0), at(TO, 1.1), at(TO - 0.1, 1.1)]), { fill: '#FFE9A8' }),
    path(slice(FROM - 0.08, TO + 0.08, 2.3, 0.95), { fill: light, blur: 10 }),
    town(),
    named('hand clock', hands()),
    named(
      'boy child',
      place(boy, { x: at(TO, 0.99)[0] - 26, y: at(TO, 0.99)[1] - 10, scale: 1.02, flip: true, turn: 8 }),
    ),
  );
};
