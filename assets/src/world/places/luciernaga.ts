/*
 * Draws three scenes of a night circus as strings of SVG: the tent from outside, the ring with a
 * goat on a drum, and that ring seen from a high board beside a tightrope. Each view lists its
 * shapes from back to front, because later shapes paint over earlier ones, and hands the list to
 * `plate` with its shading and light. Movement comes from the numbers passed in, such as `lit`,
 * `off` or `step`, which shift, scale or reveal shapes. Nothing is remembered between calls, so
 * the caller must supply the progress of every movement.
 */
import { named } from '../../lib/named';
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { creature } from './kit/creature';
import { blades, crescent, ground, hill, sky, stars } from './kit/land';
import { night, OUT } from './kit/lights';
import { about, arc, span } from './kit/moving';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times, under } from './kit/sheet';
import { terrace } from './kit/town';

/**
 * Names take their colours by position, so a new one must go into both lists at the same place.
 * GLOW is shared by the sparks, the flag, half the garland and some clothes in the ring.
 */
const [INK, NIGHT, PLUM, RED, CREAM, GLOW] = ['#0C0A24', '#221A56', '#5E2E7A', '#D83A3E', '#FFF2D2', '#C8FF6A'];

/**
 * Cubing the draw keeps most sparks small: a draw of 0.5 gives a radius of 3 + 0.125 * 10 = 4.25,
 * not 8. Size and opacity use separate draws, so a large spark is not always a bright one.
 */
const sparks = (count: number, from: number, to: number, seed = 3) =>
  many(count, seed, ({ between, next }) =>
    fill(circle(between(0, 1000), between(from, to), 3 + next() ** 3 * 10), GLOW, { opacity: 0.5 + next() * 0.5 }),
  );
/**
 * The tent stands on `foot`, centred on `x`, and every length is multiplied by `u`, so it scales
 * from its base. Ten striped panels come first, then ten scallops in the opposite colours so that
 * each shows against its panel, then the doorway, the pole and the flag. Each scallop is 76 wide,
 * a tenth of the 760 eaves.
 */
const big = (x: number, foot: number, u: number) =>
  times(10, i => {
    // One panel's right edge is the next one's left edge, so the stripes meet without gaps.
    const [a, b] = [i / 10, (i + 1) / 10];
    // Turns a share of the width into a page position, with 0.5 at the centre. With x = 660 and u
    // = 0.92, at(0, 760) is 660 - 349.6 = 310.4.
    const at = (t: number, w: number) => x + (t - 0.5) * w * u;
    // The roof strip runs from the peak down one curve and back up the other, pulled in to a width
    // of 330 on the way so that it sags. The wall strip starts 2 units above the eaves to cover
    // the seam.
    return fill(
      `M${x} ${foot - 620 * u}Q${at(a, 330)} ${foot - 400 * u} ${at(a, 760)} ${foot - 230 * u}H${at(b, 760)}Q${at(b, 330)} ${foot - 400 * u} ${x} ${foot - 620 * u}ZM${at(a, 760)} ${foot - 232 * u}V${foot}H${at(b, 760)}V${foot - 232 * u}Z`,
      i % 2 ? CREAM : RED,
    );
  }) +
  times(10, i =>
    fill(
      `M${x + (i / 10 - 0.5) * 760 * u} ${foot - 234 * u}h${76 * u}q${-38 * u} ${76 * u} ${-76 * u} 0Z`,
      i % 2 ? RED : CREAM,
    ),
  ) +
  fill(
    `M${x - 70 * u} ${foot}Q${x - 40 * u} ${foot - 160 * u} ${x} ${foot - 220 * u}Q${x + 40 * u} ${foot - 160 * u} ${x + 70 * u} ${foot}Z`,
    '#FFE27A',
  ) +
  line(`M${x} ${foot - 620 * u}V${foot - 690 * u}`, INK, 6 * u) +
  fill(`M${x} ${foot - 690 * u}l${66 * u} ${20 * u}l${-66 * u} ${20 * u}Z`, GLOW);

/**
 * Every animated number defaults to 0, so a call with nothing gives the still picture. The keys
 * under `does` are spelled like the parameters read here, so rename both together. What a view
 * doesn't take out stays in `now`, which goes to the goat and supplies `seconds`. In the last view
 * the right foot follows the first half of `step` and the left foot the second half, so one goes
 * after the other.
 */
export const luciernaga: Places = {
  manner: {
    screen: 'dots',
    size: 8,
    angle: 15,
    rough: 0.34,
    shadow: '#0A0622',
    inks: [INK, '#3A1E66', '#C83A4E', '#FFC26A', '#FFFBE0'],
    pull: 0.22,
  },
  views: {
    // A las nueve está, entera, en mitad del campo de fútbol.
    '': ({ enter = 0, lit = 0, fall = 0, ...now } = {}) =>
      plate(
        [
          sky([INK, NIGHT, PLUM, '#C85A7A'], 950),
          stars(70, 600, CREAM),
          crescent(190, 470, 60, CREAM),
          hill(900, 90, '#34205E', { seed: 4 }),
          terrace(940, 90, ['#2A1A4E'], { wide: 90, to: 330, roof: '#1E1240', part: 0.3, door: null, rows: [2, 1] }),
          ground(940, ['#3E6A4A', '#1E3A34']),
          named(
            'light lamp tent circus bulb big lantern',
            about(660, 1060, { tall: 1 - 0.7 * fall, narrow: 1 + 0.2 * fall }, big(660, 1060, 0.92)) +
              // A garland, lamp by lamp.
              (lit > 0
                ? times(22, i => {
                    // Lamps 0 to 10 climb the left slope from (380, 846) to (660, 486), and 11 to
                    // 21 go down the right. Odd lamps hang 8 lower, which keeps 10 and 11 apart at
                    // the peak, where both have x = 660.
                    const [x, y] =
                      i < 11
                        ? [380 + i * 28, 846 - i * 36 + (i % 2) * 8]
                        : [660 + (i - 11) * 28, 486 + (i - 11) * 36 + (i % 2) * 8];
                    // Lamps come on in order along the string: at lit = 0.5 numbers 0 to 11 are
                    // on. Dividing by 24 rather than 22 means the last one is on once `lit` passes
                    // 0.875, before the movement ends.
                    return lit > i / 24
                      ? fill(circle(x, y, 12), '#FFF6B8') + shine(x, y, 50, i % 2 ? '#FFD25A' : GLOW, 0.9)
                      : '';
                  }) + shine(660, 960, 460 * lit, '#FFE27A', 0.7 * lit)
                : ''),
            {
              does: {
                lit: 'light lit turn switch glow shin go com flash blink sparkl start on',
                fall: 'collaps fall blow',
              },
            },
          ),
          thing('goalnet', 160, 1130, 190),
          line('M-20 1190H1020', CREAM, 8, { opacity: 0.7 }),
          // Nobody has bought a ticket yet; the goat takes them.
          fill('M616 1060H704L900 1790H240Z', '#F2C87A', { opacity: 0.5 }),
          times(6, i => {
            // The power bunches the far posts and spreads the near ones: t runs 0, 0.09, 0.25,
            // 0.46, 0.72, 1.
            const t = (i / 5) ** 1.5;
            return [-1, 1]
              .map(side => {
                // The pair straddles the path and drifts left with it, from 590 and 730 at the
                // tent to 170 and 970 in front, while the scale grows from 0.4 to 1.4.
                const [x, y, u] = [660 - t * 90 + side * (70 + t * 330), 1130 + t * 520, 0.4 + t];
                // The globe's centre is 124 units up with a radius of 24, so it overlaps the top
                // of the 110-unit post.
                return (
                  rect(x - 5 * u, y - 110 * u, 10 * u, 110 * u, INK) + fill(circle(x, y - 124 * u, 24 * u), '#FFE27A')
                );
              })
              .join('');
          }),
          (enter > 0 ? '' : under(560, 1500, 170, 0.45)) +
            creature('goat', 560, 1500, 330, now, {
              names: 'hero',
              trick: {
                does: { enter: 'enter go com walk step march' },
                shift: {
                  x: 100 * enter,
                  y: -330 * enter,
                  size: 1 - 0.72 * enter,
                  opacity: enter > 0.94 ? (1 - enter) / 0.06 : 1,
                },
                as: enter > 0 ? { gait: 'walk', phase: ((now.seconds ?? 0) * 1.3) % 1 } : undefined,
              },
            }),
          thing('orange', 330, 1600, 70),
          blades(1780, 150, '#12242A', { count: 60 }),
          sparks(80, 120, 1300),
        ],
        {
          lift: 200,
          dark: [gloom('foot', 520, 0.5), gloom('top', 240, 0.3)],
          light: [shine(660, 900, 420, '#FFE27A', 0.6), shine(660, 440, 330, GLOW, 0.5)],
        },
      ),
    // Once personas y una cabra, muy lejos unos de otros.
    pista: ({ off = 0, flip = 0, cheer = 0, out = 0, ...now } = {}) =>
      plate(
        [
          rect(0, 0, 1000, 640, '#8A1A3A'),
          times(14, i => {
            // Fourteen wedges fan out from a point above the page to x = -450 and 1450, well past
            // both sides, so no edge of the canvas roof shows.
            const [a, b] = [i / 14, (i + 1) / 14];
            return fill(`M500 -260L${a * 1900 - 450} 640H${b * 1900 - 450}Z`, i % 2 ? '#FFC24A' : '#C8243E');
          }),
          rect(0, 560, 1000, 260, PLUM) + times(3, r => rect(0, 560 + r * 80, 1000, 14, '#8A4AA8')),
          named(
            'audience crowd people everyone everybody person spectator',
            [
              [50, 0, '#F2A02E'],
              [180, 2, '#4AA8A0'],
              [250, 0, '#F2D27A'],
              [110, 1, '#E8506A'],
              [760, 0, '#4AA8A0'],
              [830, 2, '#F2A02E'],
              [950, 1, '#F2D27A'],
              [890, 0, '#E8506A'],
              [30, 2, '#8AC86A'],
              [960, 2, '#8AC86A'],
              [740, 1, '#F2A02E'],
            ]
              .map(([x, r, c], i) => {
                // Seats sit at 540, 620 or 700 by row. The absolute sine only lifts people, up to
                // 44, and adding `i` puts them out of step with one another. With `cheer` at 0
                // they stay put. The casts are needed because each entry mixes numbers with a
                // colour string.
                const [at, y] = [
                  x as number,
                  540 + (r as number) * 80 - 44 * cheer * Math.abs(Math.sin((now.seconds ?? 0) * 5 + i)),
                ];
                return rect(at - 30, y, 60, 70, c as string, 22) + fill(circle(at, y - 20, 24), '#7A4630');
              })
              .join(''),
            { does: { cheer: 'cheer clap jump go applaud laugh stand wav danc scream shout celebrat' } },
          ),
          ground(800, ['#F2A84A', '#8A2E4A']),
          fill(circle(500, 900, 400, 120), '#FFF0B8'),
          under(500, 950, 200, 0.4),
          thing('drum', 500, 950, 330, { colour: '#2E5AC8' }),
          creature('goat', 500, 742, 400, now, {
            names: 'hero',
            trick: {
              does: { flip: 'flip backflip somersault salto roll do', off: 'jump leap hop climb get com step' },
              // Down in an arc, and once round in the air.
              shift: {
                x: 270 * span(off, 0.15, 0.75),
                y:
                  26 * arc(off / 0.15) * (off < 0.15 ? 1 : 0) -
                  190 * arc(span(off, 0.15, 0.75)) +
                  300 * span(off, 0.15, 0.75) ** 1.6 -
                  330 * arc(span(flip, 0.12, 0.85)),
                turn: -360 * span(flip, 0.15, 0.82) + 9 * arc(flip / 0.14) * (flip < 0.14 ? 1 : 0),
              },
              as: arc(span(off, 0.15, 0.75)) > 0.1 || arc(span(flip, 0.12, 0.85)) > 0.1 ? { gait: 'run' } : undefined,
            },
          }),
          times(9, i => {
            // Panels are 124 wide but 120 apart, so they overlap by 4. Their tops dip from 1202 at
            // the ends to 1290 in the middle, and the studs below use the same 22 per panel to
            // stay 110 under the edge.
            const x = 20 + i * 120;
            return rect(x - 62, 1290 + Math.abs(i - 4) * -22, 124, 500, i % 2 ? CREAM : RED, 20);
          }),
          times(9, i => fill(circle(20 + i * 120, 1400 - Math.abs(i - 4) * 22, 26), '#FFC24A')),
          sparks(50, 60, 500, 8),
          named('spotlight light lamp', night(out), { does: { out: OUT } }),
        ],
        {
          dark: [gloom('top', 160, 0.4), gloom('foot', 380, 0.45), gloom('left', 160, 0.35), gloom('right', 160, 0.35)],
          light: [shaft('440 0,560 0,880 900,120 900', '#FFF2B0', 0.55 * (1 - out), 0.2 * (1 - out))],
        },
      ),
    // Cuarenta peldaños. Desde arriba, once personas y una cabra, y una naranja entre medias.
    escalerilla: ({ step = 0, sway = 0, seconds = 0 } = {}) =>
      plate(
        [
          rect(0, 0, 1000, 1778, INK),
          times(
            24,
            i =>
              `<g transform="rotate(${i * 15} 500 620)">${fill('M500 620L330 -900H670Z', i % 2 ? '#2E2266' : '#3E2A7A')}</g>`,
          ),
          // La pista, muy abajo.
          times(3, r =>
            times(18 + r * 6, i => {
              // The rings hold 18, 24 and 30 seats. The divisor must equal the count given to
              // `times`, or the ring would not close evenly.
              const turn = (i / (18 + r * 6)) * Math.PI * 2;
              // 480 and 606 are the ring's centre (500, 620) less half a seat, 20 and 14.
              return rect(
                480 + Math.cos(turn) * (330 + r * 46),
                606 + Math.sin(turn) * (330 + r * 46),
                40,
                28,
                r % 2 ? '#5E2E7A' : '#4A2670',
                8,
              );
            }),
          ),
          times(11, i => {
            // A step of 2.4 radians, about 137.5 degrees, scatters neighbours in the list around
            // the ring.
            const turn = i * 2.4 + 0.4;
            // The same three radii as the seat rings: 330, 376 and 422.
            const r = 330 + (i % 3) * 46;
            const [x, y] = [500 + Math.cos(turn) * r, 620 + Math.sin(turn) * r];
            // Cycles of 4 and 3 give twelve pairings, so none of the eleven people match. The
            // remainders stay inside the lists, which is what makes each `!` hold.
            return (
              fill(circle(x, y, 26, 20), [RED, '#4A9AA8', GLOW, '#E8B04A'][i % 4]!) +
              fill(circle(x, y - 3, 14), ['#2A1A1A', '#E8D8C8', '#8A4A2A'][i % 3]!)
            );
          }),
          fill(circle(500, 620, 270), RED) +
            fill(circle(500, 620, 246), '#FFE2A0') +
            times(
              16,
              i => `<g transform="rotate(${i * 22.5} 500 620)">${rect(484, 352, 32, 26, i % 2 ? CREAM : RED, 6)}</g>`,
            ),
          named(
            'goat animal',
            place(
              fill(circle(0, 0, 40, 24), '#FFFFFF') +
                fill(circle(46, 0, 20, 15), '#FFFFFF') +
                line('M56 -12L86 -26M56 12L86 26', '#C8A27A', 8) +
                [-26, 20].map(x => rect(x, 20, 9, 16, '#D8D0C8') + rect(x, -36, 9, 16, '#D8D0C8')).join(''),
              { x: 570, y: 700, turn: 30 },
            ),
          ),
          // La cuerda floja.
          named(
            'rope tightrope wire',
            [CREAM, '#C8A27A']
              .map((colour, i) =>
                line(
                  sway ? `M500 1340Q${496 + 60 * sway * Math.sin(seconds * 5)} 660 492 -20` : 'M500 1340L492 -20',
                  colour,
                  i ? 5 : 15,
                ),
              )
              .join(''),
            { does: { sway: 'sway swing mov wobbl shak vibrat trembl' } },
          ),
          named(
            'orange peel',
            line(
              'M250 470C330 420 400 470 370 540C340 600 260 580 270 520C280 480 330 490 330 520M250 470C200 540 240 640 330 640',
              '#FF9A3A',
              20,
            ) +
              fill(circle(430, 400, 46), '#FF9A3A') +
              fill(circle(416, 386, 13), '#FFD09A'),
          ),
          sparks(90, 0, 1300, 5),
          // Una tabla, y tus pies.
          rect(-20, 1330, 1040, 460, '#5E2E5A') +
            rect(-20, 1330, 1040, 22, '#E8B46A') +
            times(5, i => rect(0, 1430 + i * 80, 1000, 7, '#4A2248')),
          named(
            'foot leg toe acrobat hero',
            [-1, 1]
              .map(side =>
                place(
                  fill('M-44 210C-60 110 -56 20 -46 -30C-30 -96 40 -96 48 -30C58 20 58 110 44 210Z', '#E8B48E') +
                    times(5, i => fill(circle(-36 + i * 19, -70 + [0, -12, -14, -8, 6][i]!, 15 - i), '#E8B48E')),
                  {
                    x: 500 + side * 86 * (1 - step * (side > 0 ? span(step, 0, 0.5) : span(step, 0.5, 1))),
                    y: 1420 - (side > 0 ? 330 * span(step, 0, 0.5) : 210 * span(step, 0.5, 1)),
                    flip: side > 0,
                    turn: side * 6,
                  },
                ),
              )
              .join(''),
            { does: { step: 'step walk go balanc mov start danc cross' } },
          ),
          // En el último peldaño no hay nada escrito.
          [120, 300].map(x => rect(x, 1560, 20, 240, '#E8C88A')).join('') +
            rect(110, 1590, 220, 34, '#FFF2D2', 6) +
            thing('pencil', 380, 1640, 120, { turn: 40 }),
        ],
        {
          dark: [gloom('foot', 200, 0.25), gloom('left', 100, 0.25), gloom('right', 100, 0.25)],
          light: [shine(500, 620, 300, '#FFF2C8', 0.35)],
        },
      ),
  },
};
