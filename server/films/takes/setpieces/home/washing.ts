/*
 * Draws a line of washing in the wind, with one more piece being pegged up, and returns it as one
 * string of shapes. The words of the beat are searched first, and the flags they give choose
 * between pegging, singing, running among the sheets and a piece that flies off. Two shares then
 * drive the rest: pegs lifts the last piece and the hands together, and gone carries that piece
 * away. The sheets take their sway from the scene's clock.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, done, fill, line, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, going, isUpright, shown } from '../kit';
import { notes } from './furnishings';

/** White sheets, a wind, and a green hill behind them. */

const ROPE = -590;

/** From its upper edge on 0, 0, and the wind has the rest of it. */
function sheet(wide: number, high: number, tone: string, clock: number, nth: number, wind = 1) {
  // With wind at 1 this lies between 36 and 104, so the cloth blows to the right however the sine
  // falls. The phase k differs from point to point along the hem, which makes it ripple rather
  // than slide as one.
  const blow = (k: number) => wind * (70 + 34 * Math.sin(clock * 3.1 + nth * 1.7 + k));
  const lift = wind * (30 + 26 * Math.sin(clock * 2.3 + nth));
  // Goes on from the lower right corner and ends at the lower left one, so it fits only after the
  // right edge in the path below.
  const hem = `Q${wide * 0.75 + blow(0.4)} ${high - lift + 34} ${wide / 2 + blow(0.8)} ${high - lift * 0.8}Q${wide * 0.25 + blow(1.2)} ${high - lift - 30} ${blow(1.6)} ${high - lift * 0.5}`;
  return (
    fill(
      `M0 0H${wide}Q${wide + blow(0) * 0.2} ${high * 0.5} ${wide + blow(0)} ${high - lift}${hem}Q${blow(2) * 0.2} ${high * 0.5} 0 0Z`,
      tone,
    ) +
    times(3, i =>
      fill(
        `M${wide * (0.2 + i * 0.26)} 6Q${wide * (0.2 + i * 0.26) + blow(i) * 0.3} ${high * 0.5} ${wide * (0.18 + i * 0.27) + blow(i + 0.6)} ${high - lift - 12}h34Q${wide * (0.26 + i * 0.26) + blow(i) * 0.3} ${high * 0.5} ${wide * (0.23 + i * 0.26)} 6Z`,
        shade(tone, 0.08),
        { opacity: 0.8 },
      ),
    ) +
    [0.06, 0.94].map(at => rect(wide * at - 6, -16, 12, 34, '#D89A4A', 4)).join('')
  );
}

/** Those that are too large for anybody to admit that they are his. */
const pants = (clock: number) =>
  fill(
    `M-74 0H74L${86 + 8 * Math.sin(clock * 9)} 110L24 118L0 54L-24 118L${-86 + 8 * Math.sin(clock * 8)} 110Z`,
    '#FFFFFF',
  ) +
  rect(-76, -8, 152, 20, '#E8504A', 6) +
  times(6, i => disc(-50 + (i % 3) * 48, 36 + (i > 2 ? 40 : 0), 9, '#E8504A'));

export function washing(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('an old woman');
  const runs = /\bruns?\b|\brunning\b|\bplay\w*|\bhid(?:es|ing)\b|\bdanc\w*/i.test(told);
  const isPants = /\b(?:under ?pants|boxers?|knickers|underwear|briefs|bra)\b/i.test(told);
  // Running wins over flying: "runs away" matches both patterns, and the sheet then stays on the
  // rope.
  const flies = /\b(?:away|off|over the (?:fence|hill|wall|roof)|takes?|steals?)\b/i.test(told) && !runs;
  const sings = /\b(?:sing\w*|hum\w*|song)\b/i.test(told);
  // A runner finds everything already hung, so nothing has to be lifted while nobody stands at the
  // rope.
  const pegs = runs ? 1 : from(0.06, 0.3);
  const gone = flies ? done(time, 0.46, 1) : 0;
  const wide = isTall ? 210 : 280;
  const xs = isTall ? [-420, -190, 70, 310] : [-700, -400, 90, 400];
  const tones = ['#FFFFFF', '#FDF8EE', '#FFFFFF', '#F4F8FF'];
  // Place 2 is left empty but kept, because the index also sets tone and phase, and because the
  // runner's layers are cut by index further down.
  const hung = xs.map((x, i) =>
    i === 2
      ? ''
      : place(sheet(wide, 330, tones[i]!, clock, i), { x, y: ROPE + 14 * Math.sin(((x + 500) / 1000) * Math.PI) }),
  );
  const rope = line(`M-900 ${ROPE - 10}Q0 ${ROPE + 34} 900 ${ROPE - 10}`, '#F4EEE0', 7);
  const posts = [-1, 1].map(side => rect(side * (isTall ? 470 : 780) - 12, ROPE - 50, 24, 640, '#8A5E3E', 6)).join('');
  // The last one isn't up yet; and then the wind is quicker.
  const own: Point = [xs[2]!, ROPE + 10];
  const start: Point = [own[0] - 20, -330];
  // Each sine is 0 while gone is 0, so the piece rests exactly where pegs has brought it. With
  // gone at 1 and pegs at 1, a sheet has moved about 263 to the right and 196 up from its place on
  // the rope.
  const at: Point = [
    mix(start[0], own[0], pegs) + (isPants ? 170 : 250) * Math.sin(gone * 1.4) + 40 * Math.sin(gone * 9),
    mix(start[1], own[1], pegs) - 170 * Math.sin(gone * 1.6) + 26 * Math.sin(gone * 11),
  ];
  // The pants are drawn around their middle and a sheet from its left corner, hence the 74, half
  // their width. A sheet's wind goes from 0.3 in the hands to 1 on the rope, and gone adds to
  // that.
  const last =
    isPants && flies
      ? place(pants(clock), {
          x: at[0] + 74 - 190 * gone,
          y: at[1],
          scale: 1 + 0.5 * gone,
          turn: 26 * Math.sin(clock * 3) * gone,
        })
      : place(sheet(wide, 330, '#FFFFFF', clock, 2, mix(0.3, 1, pegs) + gone), {
          x: at[0] - 260 * gone,
          y: at[1],
          turn: -26 * gone + 12 * Math.sin(clock * 3) * gone,
          scale: 1 - 0.12 * gone,
        });
  const x = own[0] - 66;
  // The height starts at the upper edge of the unhung sheet, -330, and rises by the same pegs, so
  // the hands keep to the cloth.
  const reach: Point = [own[0] + 14 + 90 * gone, mix(start[1], ROPE + 24, pegs)];
  const shocked = flies ? from(0.48, 0.56) : 0;
  // Small people are enlarged and nobody is shrunk: a high of 0.43 gives 2, and from 0.86 upwards
  // it stays 1.
  const size = Math.max(1, 0.86 / one.high);
  // The cosine is the direction of the sine that moves the runner, so the flip comes just at the
  // turning points.
  const person = runs
    ? going(
        one,
        { x: 250 * Math.sin(clock * 1.25), y: 40, scale: size, flip: Math.cos(clock * 1.25) < 0 },
        clock * 380,
        true,
        { face: 'laugh', wind: 0.5, wave: clock },
      ).drawing
    : one.draw({
        x,
        y: 40,
        scale: size,
        hands:
          pegs < 1 || shocked > 0.2
            ? [
                [reach[0] + 60, reach[1] + 10],
                [reach[0] - 20, reach[1]],
              ]
            : sings
              ? [
                  [x + 120, -320 + 30 * Math.sin(clock * 2)],
                  [x - 90, -300 - 30 * Math.sin(clock * 2)],
                ]
              : [
                  [x + 90, -300],
                  [x + 30, -250],
                ],
        pose: {
          face:
            shocked > 0.3
              ? Math.sin(clock * 1.6) > 0
                ? 'laugh'
                : 'shout'
              : sings
                ? Math.sin(clock * 6) > 0
                  ? 'laugh'
                  : 'surprise'
                : pegs < 1
                  ? 'glad'
                  : 'tender',
          nod: shocked > 0.3 ? -16 : pegs < 1 ? -12 : -3 + 4 * Math.sin(clock * 2),
          lean: shocked * 8 + 3 * Math.sin(clock * 1.7),
          gaze: 0.8,
          wind: 0.5,
          wave: clock,
        },
      });
  const basket =
    fill('M-90 -70H90L74 10H-74Z', '#C88A4A') +
    times(5, i => line(`M${-78 + i * 39} -68L${-66 + i * 33} 6`, '#9A6430', 6)) +
    disc(-30, -74, 50, '#FFFFFF', 26) +
    disc(34, -76, 44, '#F4F8FF', 22);
  const hill =
    fill('M-2400 -90Q-900 -520 200 -250Q900 -90 2400 -300V300H-2400Z', '#7AB85A') +
    fill('M-2400 -30Q-500 -250 700 -60Q1400 20 2400 -60V300H-2400Z', '#8ECA62') +
    times(26, i =>
      disc(-900 + ((i * 197) % 1800), -60 + ((i * 71) % 190), 7, ['#FFFFFF', '#FFD84A', '#F08AA8'][i % 3]!),
    );
  // Each is an eighth of a crossing behind the one before, and the remainder brings it back to the
  // left after 1120.
  const leaves = times(8, i => {
    const part = (clock * 0.5 + i / 8) % 1;
    return place(fill('M-12 0Q0 -10 14 0Q0 10 -12 0Z', i % 2 ? '#FFFFFF' : '#F6D05A'), {
      x: -560 + 1120 * part,
      y: -700 + ((i * 131) % 620) + 40 * Math.sin(part * 8 + i),
      turn: part * 500,
    });
  });
  // What comes later is painted over what came before. A runner passes in front of the first two
  // sheets and behind the others, so person has to stand between the two slices.
  return shown(
    scene,
    hill +
      posts +
      rope +
      (runs ? hung.slice(0, 2).join('') + person + hung.slice(2).join('') + last : hung.join('') + person + last) +
      place(basket, { x: isTall ? -150 : -190, y: 74 }) +
      (sings ? notes(clock, [x - 30, -560], 5, '#FFFFFF') : '') +
      leaves,
    { left: isTall ? -300 : -560, right: isTall ? 300 : 560, top: flies ? -860 : -740, low: 90 },
    { hasGround: true },
  );
}
