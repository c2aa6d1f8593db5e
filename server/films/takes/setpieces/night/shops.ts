/*
 * Stages two supermarket scenes before the same kind of shelves. The shelves are drawn by aisle
 * for a distance gone: trolleying lets it grow with now, so that the pusher stays in place and the
 * shop slides by, while paying passes a fixed 330. In trolleying another shopper runs away if the
 * one pushing is a creature to fear; in paying a customer offers a limb or a thing at the till,
 * and the cashier refuses. Figures and furniture are built as strings first, and the order in
 * which they are joined decides what hides what.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { extra, going } from '../kit';
import { composed, squareOf } from './square';

/** In a supermarket, with a trolley, and at the till. */

const GOODS = ['#E8564A', '#F4B83E', '#4AA8D8', '#6ABE6A', '#B86AC8', '#F08A3E', '#F4F0E4'];

/** Shelves that pass by. */
function aisle(gone: number) {
  const step = 620;
  // Stays above -620 and at most 0, also for a negative gone, because the step is added before the
  // second remainder. Together with first it makes an endless row: at gone 610 shelf 1 is at x 10
  // with sign colour 1, and at 630 shelf 0 is at -10, again with colour 1.
  const shift = -(((gone % step) + step) % step);
  const shelf = (i: number, first: number) =>
    place(
      rect(0, -470, 590, 700, '#E4E8EE', 6) +
        rect(0, -500, 590, 44, ['#3E9A6A', '#D8584A', '#3A7EC0'][(((i + first) % 3) + 3) % 3]!, 6) +
        times(
          4,
          row =>
            many(9, row * 7 + 3, ({ between }, n) => {
              // The seed depends on the row alone, so the shelves carry the same goods and nothing
              // changes when one shelf takes another's place. Widths end at 54, under the spacing
              // of 63, which keeps neighbours apart.
              const [w, h] = [between(38, 54), between(70, 116)];
              const tone = GOODS[(n * 3 + row * 2) % GOODS.length]!;
              return (
                rect(14 + n * 63, -306 + row * 160 - h, w, h, tone, n % 3 ? 6 : 18) +
                rect(14 + n * 63, -306 + row * 160 - h * 0.66, w, h * 0.3, '#FFFFFF', 0, { opacity: 0.6 })
              );
            }) + rect(0, -306 + row * 160, 590, 16, '#A8B4C0'),
        ),
      { x: shift + i * step },
    );
  const first = Math.floor(gone / step);
  return (
    rect(-1400, -1400, 2800, 1700, beam(['#5A7A9A', '#BCD4E4'], 0, -900, 0, 200)) +
    times(6, i => rect(-1500 + i * 560 + shift * 0.5, -640, 380, 22, '#FFFFFF', 10)) +
    times(7, i => shelf(i - 3, first)) +
    rect(-1400, 228, 2800, 1300, beam(['#E4E8EC', '#A4B0BC'], 0, 228, 0, 800)) +
    times(22, i => {
      const x = -1500 + i * 150 + (shift % 150);
      return line(`M${x} 230L${x * 2.3} 1200`, '#94A2B0', 4, { opacity: 0.6 });
    }) +
    line('M-1400 330H1400M-1400 500H1400', '#94A2B0', 4, { opacity: 0.6 })
  );
}

/** "A zombie pushes a trolley through the supermarket." */
export function trolleying(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const one = scene.by[0]!;
  // The same distance feeds the aisle and the pusher's gait, so that steps and passing shelves
  // keep pace with each other.
  const gone = now * 210;
  const size = one.isPerson ? 1.12 : Math.min(2.6, 380 / one.tall);
  const x = -150;
  const roll = 3 * Math.sin(now * 9);
  // The six goods are picked from a list by i, so the count given to times and the length of that
  // list must change together.
  const cart = place(
    line('M-150 -250L-116 -236L-76 -40H120', '#6A7684', 13) +
      fill('M-116 -232H176L146 -84H-88Z', '#DCE6EE', { opacity: 0.5 }) +
      times(6, i =>
        place(
          [
            disc(0, -34, 36, '#7ABE5A'),
            rect(-20, -96, 40, 96, '#E8564A', 8) + rect(-20, -60, 40, 30, '#FFFFFF'),
            disc(0, -40, 42, '#F0A8B4', 34) + line('M-30 -44Q-10 -66 0 -42T32 -46M-24 -28Q0 -14 26 -28', '#C87088', 6),
            rect(-26, -76, 52, 76, '#F4B83E', 4),
            fill('M-10 0L-16 -120Q0 -140 16 -120L10 0Z', '#4A8AC8'),
            disc(0, -32, 34, '#F08A3E'),
          ][i]!,
          { x: -66 + i * 42, y: -128 - (i % 2) * 34 + 2 * Math.sin(now * 9 + i) },
        ),
      ) +
      times(8, i => line(`M${-104 + i * 38} -230L${-80 + i * 31} -86`, '#8A98A6', 5)) +
      line('M-116 -232H176L146 -84H-88ZM-104 -182H166M-96 -132H156', '#8A98A6', 7) +
      line('M-154 -252H-100', '#E8483E', 20) +
      [-62, 116].map(wx => disc(wx, -18, 22, '#2E3440') + disc(wx, -18, 9, '#C8D0D8')).join(''),
    { x: x + 300, y: 352 + roll * 0.4, scale: 1.12 },
  );
  // Somebody sees who that is, and is elsewhere.
  const flees = from(0.5, 0.86);
  const sees = from(0.34, 0.42);
  // Beasts such as lions count here too, despite the name. Without a match there is no second
  // shopper; with one, the pusher looks glad once the shopper is well on the run.
  const isUndead =
    /\b(?:zombie|skeleton|vampire|ghost|mummy|monster|dragon|dinosaur|t-?rex|lion|tiger|bear|wolf)\b/i.test(
      `${one.noun} ${one.told}`,
    );
  const other = extra('a young woman');
  const shopper = isUndead
    ? flees > 0
      ? going(other, { x: mix(300, 820, flees), y: 252, scale: 0.94 }, now * 500, true, { face: 'scream' }).drawing
      : other.draw({
          x: 300 + mix(260, 0, from(0, 0.3)),
          y: 252,
          scale: 0.94,
          flip: true,
          pose: { face: sees > 0.3 ? 'shocked' : 'calm', lean: -7 * sees, gaze: 0.8 },
          hands:
            sees > 0.3
              ? [
                  [250, -110],
                  [352, -110],
                ]
              : undefined,
        })
    : '';
  const put = { x, y: 344, scale: size };
  // This is the left end of the trolley's handle: -154 times 1.12 plus the cart's 150 is about
  // -22, the same as x + 128. The shared roll term keeps the hands with the bouncing cart, so a
  // change to the cart's place or scale has to be repeated here.
  const grip: Point = [x + 128, 344 - 252 * 1.12 + roll * 0.4];
  const pusher = one.isPerson
    ? going(one, { ...put, hands: [grip, [grip[0] + 20, grip[1]]] }, gone * 0.8, false, {
        lean: 9 + 2 * Math.sin(now * 4),
        face: isUndead && flees > 0.5 ? 'glad' : 'calm',
        gaze: 0.9,
        nod: 5 * Math.sin(now * 2.4),
      }).drawing
    : going(one, put, gone * 0.8).drawing;
  return composed(square, aisle(gone) + shopper + pusher + cart, { push: 0.08, at: [40, 0], up: 30 });
}

/** "A zombie tries to pay with his own arm." */
export function paying(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  const cashier = scene.to.find(each => each.isPerson) ?? extra('a young woman in a green apron');
  const isArm = /\b(?:arms?|hands?|legs?|limbs?)\b/i.test(told);
  const [offers, sees, shakes] = [from(0.22, 0.44), from(0.46, 0.54), from(0.66, 0.72)];
  const x = -190;
  const size = one.isPerson ? 1.16 : Math.min(2.6, 420 / one.tall);
  const seen = one.act({
    x,
    y: 300,
    scale: size,
    hands: one.isPerson ? [mixed([x + 70, -60], [x + 190, -60], offers), isArm ? [x + 96, 20] : undefined] : undefined,
    pose: {
      face: sees > 0.3 ? (shakes > 0.5 ? 'worry' : 'glad') : 'calm',
      gaze: 0.95,
      lean: 8 * offers,
      nod: 3 * Math.sin(now * 3),
    },
  });
  // Separate layers let the front one be taken off as the loose arm. Without them the whole
  // drawing counts as body and before is empty, so nothing comes loose.
  const [behind = '', body = '', before = ''] = seen.layers?.() ?? ['', seen.drawing];
  const [hx, hy] = seen.near;
  const shoulder: Point = [x + 18 * size, 300 - one.tall * 0.76 * size];
  // It has come off, and is held out like a note.
  const arm =
    isArm && before && offers > 0.02
      ? place(place(before, { x: -shoulder[0], y: -shoulder[1] }), {
          x: mix(shoulder[0], 34, offers),
          y: mix(shoulder[1], -10, offers) - 90 * Math.sin(offers * Math.PI),
          turn: mix(0, -38, offers) + 3 * Math.sin(now * 16) * sees,
        })
      : before;
  // A thing is handed over only when the text names no limb, and it follows the point in
  // seen.near.
  const gift = scene.what?.thing && !isArm ? place(propOf(scene.what.thing, 110), { x: hx + 10, y: hy + 20 }) : '';
  const till =
    rect(150, 8, 150, 90, '#3A4656', 10) +
    fill('M160 8L176 -74H290L300 8Z', '#4E5C70') +
    rect(188, -62, 92, 46, '#9AF0B0', 4) +
    line('M202 -40H262', '#2A6A3E', 6) +
    times(9, i => disc(182 + (i % 3) * 28, 36 + Math.floor(i / 3) * 20, 7, '#C8D4E0'));
  const counter =
    rect(-60, 92, 900, 36, '#D8DEE6', 8) +
    rect(-50, 126, 900, 320, beam(['#3E9A6A', '#2A6E4C'], 0, 126, 0, 420)) +
    rect(-50, 166, 900, 18, '#FFFFFF', 0, { opacity: 0.6 }) +
    rect(-46, 84, 190, 14, '#2E3440', 6) +
    disc(-10, 58, 30, '#7ABE5A') +
    rect(64, 18, 36, 68, '#E8564A', 6);
  // Grows with shakes from 0, so the refusing hand swings at most 22 to either side.
  const no = 22 * Math.sin(now * 9) * shakes;
  const woman = cashier.draw({
    x: 330,
    y: 262,
    scale: 1.08,
    flip: true,
    hands:
      sees > 0.2
        ? shakes > 0.4
          ? [
              [236 + no, -110],
              [300, -60],
            ]
          : [
              [250, -190],
              [404, -190],
            ]
        : [
            [250, 20],
            [300, 60],
          ],
    pose: {
      face: sees > 0.2 ? (shakes > 0.4 ? 'worry' : 'scream') : 'glad',
      lean: -8 * sees,
      gaze: shakes > 0.3 ? 0.6 + 0.4 * Math.sin(now * 9) : 0.9,
    },
  });
  const queue = [extra('an old man'), extra('a boy')]
    .map((each, i) =>
      each.draw({
        x: -390 - i * 150,
        y: 262,
        scale: 1,
        pose: { face: sees > 0.4 ? 'shocked' : 'bored', gaze: 0.9, lean: -4 * sees },
      }),
    )
    .join('');
  const sign = place(
    rect(-74, -44, 148, 88, '#F4B83E', 12) +
      line('M-20 -22H16L-6 22', '#5A3A1E', 11) +
      line('M-50 -44V-300M50 -44V-300', '#7A8A9A', 5),
    { x: 240, y: -330, turn: 2 * Math.sin(now * 1.4) },
  );
  const questions = shakes
    ? place(line('M-14 -26Q-10 -46 8 -42T12 -14Q0 -6 0 8', '#FFFFFF', 10) + disc(0, 26, 7, '#FFFFFF'), {
        x: x + 80,
        y: seen.head[1] - 70 - 8 * Math.sin(now * 4),
        scale: 1.3 * shakes,
      })
    : '';
  // The counter comes after the body and hides its lower part, while the arm comes after the
  // counter so that it can lie above it.
  return composed(square, aisle(330) + queue + sign + woman + till + behind + body + counter + arm + gift + questions, {
    push: 0.05,
    near: 1 + 0.14 * from(0.3, 0.6),
    at: [60, -60],
    up: 30,
    glow: shine(60, -30, 300, '#FFF2C0', 0.3 * offers),
  });
}
/**
 * A const isn't ready before its own line has run. Its use further up in paying works as long as
 * that function is called after the module has loaded.
 */
const mixed = (a: Point, b: Point, part: number): Point => [mix(a[0], b[0], part), mix(a[1], b[1], part)];
