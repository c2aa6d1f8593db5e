/*
 * Draws one frame of a big animal pushing a trolley down a supermarket aisle while goods tumble
 * and two people flee. Everything is built from the back forwards: wall, floor, shelves, sign,
 * animal, cart, people. The animal and its cart grow by the same progress value, which makes them
 * seem to come nearer together. Its step drives both the bobbing of the body and the trembling of
 * the shelves, so the two must go on sharing it.
 */
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, passerby, shown } from '../kit';
import { tyrant } from './dinosaurs';

/**
 * The shelves pick by a remainder of 7, so the list must keep seven entries or that number must
 * change with it. Stepping by 3 gives the seven goods of a row seven different colours.
 */
const GOODS = ['#E8503A', '#F2C23A', '#4AA85A', '#3A86D8', '#F28AB0', '#8A6AC8', '#FFFFFF'];
/** Between the shelves, with a trolley. What is up there it could reach with its head, and what is down there not at all. */
export function groceries(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const step = Math.abs(Math.sin(clock * 4));
  // The step is near 0 when the body is at its lowest, and then the goods shake by up to 9
  // degrees; otherwise by no more than 0.9.
  const shake = 9 * Math.sin(clock * 34) * (step < 0.2 ? 1 : 0.1);
  const near = from(0, 0.9);
  const high = (isTall ? 800 : 740) * mix(0.84, 1.06, near);
  const inner = isTall ? 190 : 270;
  // One wall of shelves, with side -1 for the left and 1 for the right. Boards and goods spread
  // away from the height -430 as they come nearer: the top board starts at -604 and ends near
  // -882, while the lowest runs downwards.
  const shelf = (side: number) =>
    fill(`M${side * inner} -760L${side * 900} -1150V120L${side * inner} -60Z`, '#DCE4EC') +
    times(5, row => {
      const y = -700 + row * 150;
      return (
        fill(
          `M${side * inner} ${y + 96}L${side * 900} ${mix(y + 96, (y + 430) * 1.9 - 430, 0.82)}v20L${side * inner} ${y + 104}Z`,
          '#9AA8B8',
        ) +
        times(7, k => {
          const part = (k + 0.5) / 7;
          const x = side * mix(inner, 860, part ** 1.2);
          const size = mix(0.6, 1.9, part);
          const base = mix(y + 96, (y + 430) * 1.9 - 430, part ** 1.2 * 0.8);
          // One place in five tips, and the 3 keeps the two sides from mirroring each other. The
          // falls begin one after another, the last kind at 0.2 + 0.09 * 6 = 0.74 of the scene.
          const tips = (k + row + (side > 0 ? 3 : 0)) % 5 === 0 && time > 0.2 + 0.09 * ((k + row) % 7);
          // Runs from 0 to 1.4 and starts over; at 0 the thing is simply on its shelf. The drop
          // grows with the square, so at 1 it has fallen 700 and moved 150 towards the aisle.
          const own = tips ? (clock * 0.7 + k * 0.3) % 1.4 : 0;
          return place(
            rect(-24, -70, 48, 70, GOODS[(k * 3 + row * 2) % 7]!, 7) +
              rect(-24, -48, 48, 18, '#FFFFFF', 0, { opacity: 0.6 }),
            { x: x - side * own * 150, y: base + own * own * 700, scale: size, turn: own * 260 + shake },
          );
        })
      );
    });
  const floor =
    fill('M-190 -60H190L1200 400H-1200Z', '#F2F4F8') +
    times(7, i => line(`M${-170 + i * 57} -60L${(-170 + i * 57) * 5} 400`, '#C8D2DE', 6)) +
    times(3, i => line(`M-1400 ${-10 + i * i * 44 + i * 40}H1400`, '#C8D2DE', 6));
  const sign =
    rect(-190, -1010, 380, 96, '#3A9A4E', 12) +
    `<text x="0" y="-944" text-anchor="middle" font-family="sans-serif" font-weight="800" font-size="50" fill="#FFFFFF">FRESH MEAT</text>` +
    line('M-130 -1010V-1300M130 -1010V-1300', '#8A98A8', 8);
  const y = 40 - 16 * step;
  const cart = place(
    times(6, i =>
      place(
        propOf(
          {
            name:
              (['bread', 'apple', 'fish', 'cake', 'milk', 'apple'] as const)[i] === 'milk'
                ? 'bottle'
                : ((['bread', 'apple', 'fish', 'cake', 'cake', 'apple'] as const)[i] as 'apple'),
          },
          76,
        ),
        { x: -86 + i * 35, y: -146 - (i % 2) * 22, turn: i * 24 - 50 },
      ),
    ) +
      fill('M-140 -170H140L104 -30H-104Z', '#DDE6F0', { opacity: 0.4 }) +
      times(6, i => line(`M${-132 + i * 53} -168L${-100 + i * 40} -32`, '#B8C4D2', 8)) +
      times(3, i => line(`M${-138 + i * 13} ${-168 + i * 60}H${138 - i * 13}`, '#B8C4D2', 8)) +
      rect(-120, -190, 240, 19, '#E8443A', 9) +
      [-90, 90].map(x => disc(x, 6, 21, '#2A3040')).join(''),
    { x: 4 * Math.sin(clock * 9), y: 104, scale: (isTall ? 1.05 : 1.1) * mix(0.84, 1.06, near) },
  );
  // Two passers-by are added before the cut to two, so the list can't run short. The second starts
  // 0.14 later, on the other side, and both grow from 0.6 to 1.06 as they come towards the viewer.
  const people = [...to.filter(each => each.isPerson), passerby(4), passerby(3)].slice(0, 2).map((each, i) => {
    const side = i ? 1 : -1;
    const away = from(0.1 + i * 0.14, 0.8 + i * 0.14);
    return going(
      each,
      {
        x: side * mix(inner * 0.9, isTall ? 430 : 700, away),
        y: mix(-20, 190, away),
        scale: mix(0.6, 1.06, away),
        flip: side < 0,
      },
      clock * 540,
      true,
      {
        face: 'scream',
        gaze: 0.5,
        arms: [
          [150, 170],
          [-150, -170],
        ],
      },
    ).drawing;
  });
  return shown(
    scene,
    rect(-2000, -1800, 4000, 2400, '#EEF2F6') +
      floor +
      shelf(-1) +
      shelf(1) +
      sign +
      place(
        tyrant(one, {
          x: 0,
          y,
          high,
          clock,
          face: Math.sin(clock * 1.7) > 0.3 ? 'thinking' : 'glad',
          eyes: [0.9 * Math.sin(clock * 1.7), 0.2],
          nod: 3 * Math.sin(clock * 4),
          reach: 0.8,
        }),
        {},
      ) +
      cart +
      people.join(''),
    isTall ? { left: -390, right: 390, top: -1010, low: 150 } : { left: -640, right: 640, top: -900, low: 150 },
    { hasGround: true },
  );
}
