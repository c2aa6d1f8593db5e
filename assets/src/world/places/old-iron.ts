/*
 * Draws a land of stopped machines in three views: the inside of a cockpit, a ridge with a bird
 * nesting on a giant, and a tall white figure bending down to read bunting. Each view gathers SVG
 * strings from back to front and gives them to `plate` together with dark and light patches.
 * `fallen` supplies the kneeling machines for the two outdoor views, while `rivets` serves the
 * cockpit frame. Positions are plain numbers on a sheet 1000 wide and 1778 high, so things that
 * touch are tied only by matching coordinates.
 */
import { circle } from '../../lib/path';
import { group } from '../../lib/svg';
import type { Places } from './kit';
import { blades, clouds, hill, orb, sky } from './kit/land';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times, under, writing } from './kit/sheet';
import { near } from './kit/town';

/**
 * These are shared between unlike things: SUN fills the cockpit window, some lever knobs and every
 * third place on the bunting, so changing it shows in more than one view.
 */
const [INK, RUST, SUN, CREAM, STEEL] = ['#2A120A', '#A84A1E', '#FFC04A', '#FFF2C8', '#6A5248'];

/**
 * Dividing by `count - 1` puts the first rivet exactly on `x1` and the last on `x2`. From 140 to
 * 860 with 14 rivets the step is 720 / 13, about 55. A count of 1 would divide zero by zero and
 * give NaN, so pass at least 2.
 */
const rivets = (x1: number, x2: number, y: number, count: number, colour = '#5E2E1A') =>
  times(count, i => fill(circle(x1 + ((x2 - x1) * i) / (count - 1), y, 8), colour));
/** A robot that stopped here long ago. */
const fallen = (x: number, foot: number, u: number, colour: string) =>
  thing('mech', x, foot, 380 * u, { colour, flip: x > 700 });

/**
 * The window outline is written three times in the cockpit, as backing, as clip and as frame, and
 * all three must change together. The frame is drawn after the clipped landscape, so its thick
 * line covers the cut edge. The ridge passes its own violet inks to `plate`, while the other two
 * views leave the set given here in `manner`.
 */
export const oldIron: Places = {
  manner: { screen: 'grain', shadow: '#24100A', inks: [INK, '#7A321A', '#E07A2E', '#FFC86A', '#FFFBE4'], pull: 0.32 },
  views: {
    // Inside there is a seat, a great many levers, and a doily.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#8A4420'),
          fill('M120 150H880L940 760H60Z', SUN),
          group(
            { clip: 'M120 150H880L940 760H60Z' },
            sky(['#F2A03A', '#FFD88A', CREAM], 600),
            orb(690, 400, 84, '#FFFFFF'),
            hill(620, 70, '#C8742E', { seed: 3 }),
            thing('windmill', 280, 640, 210, { colour: '#8A3A1E' }),
            hill(700, 50, '#8A4A22', { seed: 6 }),
          ),
          line('M120 150H880L940 760H60Z', INK, 26),
          line('M500 150V760', INK, 16),
          rivets(140, 860, 116, 14),
          rivets(60, 940, 800, 16),
          fill('M0 850H1000V1180H0Z', '#5E2E1C'),
          times(
            5,
            i =>
              fill(circle(110 + i * 100, 950, 40), CREAM) + line(`M${110 + i * 100} 950l${i * 10 - 20} -26`, RUST, 6),
          ),
          times(
            6,
            i =>
              line(`M${610 + i * 66} 1140V${930 + (i % 3) * 34}`, STEEL, 15) +
              fill(circle(610 + i * 66, 920 + (i % 3) * 34, 24), ['#C8342A', SUN, CREAM][i % 3]!),
          ),
          rect(290, 1160, 420, 420, '#A85A34', 50),
          rect(250, 1490, 500, 200, '#8A4428', 40),
          fill(circle(500, 1300, 120, 96), CREAM),
          times(14, i => fill(circle(500 + Math.cos(i * 0.449) * 124, 1300 + Math.sin(i * 0.449) * 100, 22), CREAM)),
          times(8, i => fill(circle(500 + Math.cos(i * 0.785) * 66, 1300 + Math.sin(i * 0.785) * 52, 11), '#E8C89A')),
          thing('cup', 170, 860, 92),
          thing('bluebird', 880, 870, 76),
          rect(840, 780, 90, 16, STEEL),
        ],
        {
          dark: [gloom('foot', 480, 0.5), gloom('top', 160, 0.4)],
          light: [shaft('120 160,880 160,760 1500,240 1500', '#FFE9A8', 0.45, 0.02)],
        },
      ),
    // She has been alone up there since yesterday, with forty statues.
    ridge: () =>
      plate(
        [
          sky(['#3E2A7A', '#E8486A', '#FFB84A'], 760),
          orb(600, 430, 270, '#FFF0B0'),
          clouds(3, 150, 330, '#FF8A6A', { size: 130, opacity: 0.9 }),
          hill(760, 70, '#8A2E6A', { seed: 9, to: '#5A2060' }),
          [
            [70, 740, 0.46],
            [190, 736, 0.6],
            [330, 742, 0.5],
            [900, 740, 0.56],
          ]
            .map(([x, y, u]) => fallen(x!, y!, u!, '#4A2468'))
            .join(''),
          hill(930, 50, '#4A1E5E', { seed: 4, to: '#24104A' }),
          under(610, 960, 300, 0.5),
          // Somebody has moved in where it used to think.
          fallen(610, 960, 1.76, '#1E8A8A'),
          thing('nest', 610, 318, 76) + thing('bluebird', 652, 270, 66, { colour: '#FFC04A' }),
          blades(990, 90, '#7A2E6A', { count: 60 }),
          near.bank(1240, '#3A1858', 50),
          times(3, r =>
            times(9 - r * 2, i => {
              // Rows hold 9, 7 and 5 poppies, and `(8 - r * 2) / 2` is the middle index of each,
              // so a row spreads evenly about 500. The spacing widens from 125 to 175 to 225 as
              // the rows come nearer. Row 0 runs from 0 to 1000, and the middle row is pushed 40
              // to the right so that the flowers do not line up.
              const x = 500 + (i - (8 - r * 2) / 2) * (125 + r * 50) + (r % 2) * 40;
              // The remainder gives a fixed unevenness below 70: the first four flowers drop by 0,
              // 53, 36 and 19. Rows are 190 apart, so even the lowest flower of one row stays
              // above the next row, which is drawn over it.
              return thing('poppy', x, 1300 + r * 190 + ((i * 53) % 70), 150 + r * 80, { colour: '#FF4A3A' });
            }),
          ),
          blades(1790, 150, '#6A2A7A', { count: 70, seed: 5 }),
        ],
        {
          inks: ['#160A34', '#5A2070', '#E0486A', '#FFB04A', '#FFFBE4'],
          dark: [gloom('foot', 360, 0.35)],
          light: [shine(600, 430, 480, '#FFF0B0', 0.35)],
        },
      ),
    // It is thin and white, and hums. For the bunting it has stopped, to read.
    tower: () => {
      // At 54 units a character, these 19 places run from x 14 to 986 and just fill the sheet. A
      // longer greeting would run off the right edge unless the spacing is cut.
      const flags = 'HAPPY 90TH MRS COBB';
      // Only six kneeling machines are drawn, from x 70 to 920. `fallen` flips those beyond 700,
      // here the ones at 750 and 920, so both ends of the line face differently. Odd ones stand 60
      // lower and a little larger, as if nearer.
      return plate(
        [
          sky(['#8A3A2A', '#F08A3A', '#FFD07A'], 900),
          orb(240, 520, 150, '#FFF0B8'),
          // It has bent down.
          line('M690 1180L700 760M810 1180L800 760', CREAM, 30),
          line('M750 690V430C750 170 640 120 400 190', '#E2B890', 176) +
            line('M736 690V430C736 190 630 130 400 186', CREAM, 148),
          `<g transform="rotate(-16 390 192)">${fill(circle(380, 192, 70, 108), '#E2B890') + fill(circle(366, 192, 58, 92), '#3AA8C8') + fill(circle(352, 170, 20, 32), '#FFFFFF')}</g>`,
          [0, 1, 2]
            .map(i =>
              line(`M${250 - i * 56} ${150 - i * 26}Q${216 - i * 60} 220 ${262 - i * 56} ${290 + i * 22}`, CREAM, 9, {
                opacity: 0.8 - i * 0.2,
              }),
            )
            .join(''),
          line('M-20 300Q480 520 1020 260', INK, 7),
          [...flags]
            .map((letter, i) => {
              // A space draws nothing but still uses up its index, which leaves the gap between
              // words and also moves the colour cycle on by one.
              if (letter === ' ') return '';
              const x = 14 + i * 54;
              // The string runs from x -20 to 1020, hence the 20 and the 1040. Treating `t` as
              // even along x is an approximation, good to within 10 units because the curve's
              // control point, 480, lies close to the midpoint, 500.
              const t = (x + 20) / 1040;
              // This is the height of the quadratic curve drawn above as the string, with 300, 520
              // and 260 copied from its path. Letter 9 has x 500 and t 0.5, so y is 75 + 260 + 65
              // = 400. Change the string alone and the flags come off it.
              const y = 300 * (1 - t) ** 2 + 2 * 520 * t * (1 - t) + 260 * t * t;
              return (
                fill(`M${x - 25} ${y}H${x + 25}L${x} ${y + 96}Z`, ['#D8403A', SUN, '#3A8AA8'][i % 3]!) +
                writing(letter, x, y + 28, 28, CREAM, 7)
              );
            })
            .join(''),
          hill(900, 40, '#A8602E', { seed: 3 }),
          // Forty machines, who have all gone down on the same knee.
          times(6, i => fallen(70 + i * 170, 1010 + (i % 2) * 60, 0.3 + (i % 2) * 0.05, i % 2 ? RUST : '#8A3A1E')),
          blades(1300, 200, '#E8A23A', { count: 90 }) + rect(0, 1290, 1000, 500, '#B8702E'),
          blades(1560, 260, '#C8843A', { count: 90, seed: 5 }) + rect(0, 1550, 1000, 240, '#8A4A22'),
          thing('cow', 170, 1450, 190, { colour: CREAM }),
        ],
        { dark: [gloom('foot', 300, 0.4)], light: [shine(240, 520, 360, '#FFF0B8', 0.4)] },
      );
    },
  },
};
