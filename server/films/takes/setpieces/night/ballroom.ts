/*
 * Builds the backdrop of a dance hall and a separate side view of a grand piano, both as SVG
 * strings for a scene to place. One flag switches the hall between its bright and its decayed
 * look, changing colours, curtains, candles and cobwebs while the layout stays the same. `now`
 * drives the swaying and flickering, and `time` goes only to the stars behind the windows.
 */
import { beam } from '../../../../../art/lib/svg';
import { fill, line, many, place, rect, starlight, times } from '../../kit';

/** A hall for dancing: with all its lights, or as it is a hundred years later. */
export function ballroom(now: number, time: number, isRuin: boolean) {
  const [wall, panel, gold] = isRuin ? ['#2E3060', '#3E4278', '#7A7A9A'] : ['#8A3A4A', '#A84A56', '#F0C860'];
  // The parts are drawn around 0 and then moved to x, with the curtains mirrored by `side`. In the
  // ruin they are ragged, and adding x to the sine's angle keeps the windows from swaying in step.
  const window = (x: number) =>
    place(
      fill('M-92 300V-170Q-92 -290 0 -300Q92 -290 92 -170V300Z', gold) +
        fill(
          'M-76 290V-164Q-76 -272 0 -280Q76 -272 76 -164V290Z',
          beam(isRuin ? ['#1A2A72', '#5A7AC8', '#A8C4F0'] : ['#141A4E', '#3A3A7E'], 0, -280, 0, 290),
        ) +
        starlight(10, 40, { time, top: -250, wide: 66 }) +
        line('M0 -280V290M-76 -60H76M-76 120H76', gold, 8) +
        [-1, 1]
          .map(side =>
            fill(
              isRuin
                ? `M${side * 112} -300H${side * 46}Q${side * (70 + 9 * Math.sin(now + x))} -60 ${side * 60} 60L${side * 76} 40L${side * 80} 120L${side * 96} 90L${side * 112} 220Z`
                : `M${side * 118} -310H${side * 40}Q${side * 56} -60 ${side * 100} 60Q${side * 84} 200 ${side * 96} 300H${side * 122}Z`,
              isRuin ? '#5A3A6A' : '#D8485A',
            ),
          )
          .join(''),
      { x, y: -70 },
    );
  // Hung from y -900 and turned about its own bowl, by up to 4 degrees in the ruin and 1
  // otherwise.
  const chandelier = place(
    line('M0 -900V-40', gold, 7) +
      fill('M-150 0Q0 60 150 0L120 -14Q0 30 -120 -14Z', gold) +
      times(7, i => {
        // Seven candles, 48 apart, run from -144 to 144, so they sit evenly about the middle.
        const x = -144 + i * 48;
        // The outer candles stand at 16 and the middle one at -2. In the ruin `i % 3` leaves only
        // candles 0, 3 and 6 burning.
        const y = -6 - 18 * Math.abs(Math.sin((i / 6) * Math.PI)) + 22;
        return (
          rect(x - 6, y - 44, 12, 36, '#F4ECD8') +
          (isRuin && i % 3
            ? ''
            : fill(`M${x - 9} ${y - 44}Q${x} ${y - 84 - 5 * Math.sin(now * 11 + i)} ${x + 9} ${y - 44}Z`, '#FFD86A')) +
          line(`M${x} ${y + 6}v${20 + (i % 2) * 12}`, isRuin ? '#9AB0D8' : '#FFF4D0', 5)
        );
      }),
    { x: 30, y: -330, turn: (isRuin ? 4 : 1) * Math.sin(now * 1.1) },
  );
  const webs = isRuin
    ? line(
        'M-450 -420Q-330 -400 -300 -280M-450 -360Q-380 -350 -360 -280M-450 -440L-260 -250M-330 -440L-400 -250',
        '#C8D4F0',
        3,
        {
          opacity: 0.5,
        },
      )
    : '';
  // Painted from the back: wall, pilasters, windows, floor, then webs and chandelier on top. The
  // boards are 53 wide with equal gaps, and their near ends are multiplied by 2.2 about x 0, so
  // they fan out towards the viewer: the first runs from -1300 at the wall to -2860 at the front.
  return (
    rect(-1400, -1400, 2800, 1700, beam([wall, panel, wall], 0, -800, 0, 260)) +
    times(12, i => rect(-1370 + i * 230, -900, 26, 1160, gold, 0, { opacity: isRuin ? 0.3 : 0.6 })) +
    [-760, -300, 330, 790].map(window).join('') +
    rect(-1400, 236, 2800, 26, gold) +
    rect(-1400, 260, 2800, 1300, beam(isRuin ? ['#3A3A66', '#1A1A3A'] : ['#C88A5A', '#7A4434'], 0, 260, 0, 700)) +
    many(26, 5, ({ between }, i) =>
      fill(
        `M${-1300 + i * 106} 262h53L${(-1300 + i * 106 + 53) * 2.2} 1300h${-53 * 2.2}Z`,
        isRuin ? '#46467A' : '#DCA26E',
        { opacity: between(0.3, 0.6) },
      ),
    ) +
    webs +
    chandelier
  );
}

/** A grand piano from its side: its keys are at the left, 170 above 0, 0, and its lid opens as far as `lid`. */
export const grand = (lid = 1) =>
  place(
    fill('M0 0H430Q470 -14 450 -40L360 -150Q250 -196 120 -150L0 -16Z', '#1E1826') +
      line('M10 -10L124 -142Q250 -186 352 -144', '#4A3E5A', 6),
    {
      x: -20,
      y: -226,
      turn: lid > 0.02 ? -34 * lid : 0,
      scale: lid > 0.02 ? 1 : 0.999,
    },
  ) +
  (lid > 0.3 ? line('M300 -226L250 -420', '#2E2638', 10) : '') +
  fill('M-96 -172H-20V-230H430Q486 -226 470 -150H-96Z', '#221C2C') +
  fill('M-20 -230H430Q470 -228 472 -204H-20Z', '#3E344C') +
  rect(-104, -184, 96, 20, '#FFFDF4', 4) +
  times(8, i => rect(-98 + i * 11, -184, 5, 11, '#14101A')) +
  rect(-110, -168, 116, 24, '#221C2C', 4) +
  fill('M-70 -146L-56 0H-36L-26 -146ZM396 -150L408 0H428L440 -150Z', '#1A1420') +
  line('M170 -150V-10M140 -14H200', '#C89A4A', 9);
