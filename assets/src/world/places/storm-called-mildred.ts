/*
 * Draws a classroom, a school roof at night and a gate in the sky as SVG markup, all in one
 * palette. The views are functions, and the shapes are worked out when one is called. Their layers
 * go to plate from back to front, so the order of the list decides what hides what. Scattered
 * things such as cloud puffs and flying newspapers come from many, which is given a count and a
 * seed and hands its callback a between function for picking values in a range.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { clouds, crescent, hill, rain, sea, sky, stars } from './kit/land';
import { pane, room } from './kit/rooms';
import { area, fill, gloom, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry, terrace, tiles } from './kit/town';

/**
 * Colours are matched to names by position; keep both lists in the same order.
 */
const [INK, BLUE, SKY, SUN, RED, CREAM] = ['#26314F', '#5C78A8', '#A8C8EA', '#FFD45C', '#E0402E', '#FFFDF4'];

/**
 * Makes a bank of cloud from 13 circles, 84 apart, with centres from -20 to 988 so that both page
 * edges are covered. The rectangle in the same colour starts 0.4 of size below y and hides the
 * lower halves, leaving only a bumpy top. With y 900 and size 190 the radii lie between 95 and 171
 * and the fill begins at 976. It reaches past the foot of the page, so anything meant to show in
 * front must come later in the list.
 */
const puffs = (y: number, colour: string, seed = 3, size = 190) =>
  many(13, seed, ({ between }, i) =>
    fill(circle(i * 84 - 20, y + between(-30, 40), size * between(0.5, 0.9)), colour),
  ) + rect(0, y + size * 0.4, 1000, 1800, colour);

/**
 * Lights repeat the position of what they shine from: the roof's glow uses the crescent's 780,
 * 300, and the one in the last view uses the small yellow dot at 590, 1450. In that view the arch
 * runs from x 200 to x 800, the centre lines of the two pillars, since each starts at 130 or 730
 * and is 140 wide. The bars of the gate come after the pillars and step outwards across them, as
 * if swung open. The little terrace is drawn before the clouds, so they can drift over it.
 */
export const stormCalledMildred: Places = {
  manner: {
    screen: 'dots',
    size: 9,
    angle: 52,
    rough: 0.36,
    shadow: '#26305E',
    inks: [INK, '#6A7AA8', '#F2A03E', '#FFDC7A', CREAM],
    pull: 0.1,
  },
  views: {
    // A classroom with weather in it.
    '': () => {
      // The room is kept in a variable because only its finished drawing is needed, as the first
      // layer. The back wall ends at y 900, so the desks, at 1080 and 1400, stand on the floor.
      const form = room({ wall: SUN, floor: '#C8703A', back: [90, 70, 880, 900], skirting: CREAM });
      // Desks are listed as x, y and scale, the far row first. The desk at 500, 1080 with scale
      // 0.8 has its top at y 984, 160 wide, and its object is set at 985.6, just inside that edge.
      // The object is picked by the desk's index from five names, so a sixth desk needs a sixth
      // name; the exclamation mark keeps the compiler from noticing. The cast on scarf and coat
      // likewise stops it from checking the spelling. Only the third object, the cloud, gets a
      // colour here.
      return plate(
        [
          form.drawing,
          rect(330, 190, 400, 270, '#8A4A26', 8),
          rect(348, 208, 364, 234, '#3A6A5E'),
          thing('cloud', 440, 330, 74, { colour: CREAM }),
          thing('lightning', 440, 416, 80, { colour: SUN }),
          thing('tornado', 620, 410, 150, { colour: CREAM }),
          pane(130, 200, 150, 270, SKY, { frame: CREAM, view: clouds(3, 330, 460, CREAM, { size: 70 }) }),
          rect(760, 300, 110, 14, '#8A4A26'),
          ['scarf', 'coat']
            .map((n, i) => thing(n as 'coat', 790 + i * 56, 480, 170, { colour: i ? '#3E8A6A' : RED }))
            .join(''),
          [
            [230, 1080, 0.8],
            [500, 1080, 0.8],
            [770, 1080, 0.8],
            [120, 1400, 1.2],
            [860, 1400, 1.2],
          ]
            .map(
              ([x, y, u], i) =>
                rect(x! - 100 * u!, y! - 120 * u!, 200 * u!, 24 * u!, '#E8A25A', 5) +
                [-84, 66].map(dx => rect(x! + dx * u!, y! - 96 * u!, 18 * u!, 130 * u!, INK)).join('') +
                thing(
                  (['cup', 'bookstack', 'cloud', 'wateringcan', 'bookstack'] as const)[i]!,
                  x!,
                  y! - 118 * u!,
                  66 * u!,
                  { colour: i === 2 ? '#D8E6F6' : undefined },
                ),
            )
            .join(''),
          fill(circle(480, 1480, 260, 44), SKY),
          thing('boots', 500, 1500, 150, { colour: BLUE }),
          many(26, 4, ({ between }) =>
            thing('newspaper', between(60, 940), between(520, 980), between(26, 60), { turn: between(0, 360) }),
          ),
        ],
        { dark: [gloom('foot', 380, 0.3)], light: [shaft('140 210,280 210,620 1400,200 1400', CREAM, 0.5, 0.03)] },
      );
    },
    // Midnight, on the roof of the school, in somebody else's boots.
    roof: () =>
      plate(
        [
          sky(['#1A2450', '#3A5490', '#8AA8D4'], 1000),
          stars(90, 760, CREAM),
          crescent(780, 300, 84, CREAM),
          puffs(900, '#8AA4D0', 4),
          puffs(1040, '#A8BEE2', 7, 150),
          rect(80, 640, 210, 620, '#A8485A'),
          rect(60, 620, 250, 40, CREAM),
          rect(110, 540, 60, 90, '#C8684A'),
          rect(200, 560, 60, 70, '#C8684A'),
          area('-20 1300,500 940,1020 1300,1020 1778,-20 1778', '#4A5E94'),
          tiles(1300, 9, 62, 56, ['#5A70A8', '#42568A']),
          area('480 930,520 930,1040 1290,1040 1340,500 970,-40 1340,-40 1290', CREAM),
          thing('wateringcan', 700, 1086, 170, { colour: SUN }),
          thing('rooster', 500, 930, 130, { colour: INK }),
          rect(494, 900, 12, 60, INK),
        ],
        { dark: [gloom('foot', 440, 0.45), gloom('top', 240, 0.3)], light: [shine(780, 300, 360, CREAM, 0.5)] },
      ),
    // The gate is where the ground stops. There is one step.
    step: () =>
      plate(
        [
          sky(['#5C86C0', SKY, '#E8F0F0'], 1500),
          hill(1330, 40, '#7AA8C8', { seed: 4 }),
          sea(1340, ['#6A9AC0', '#3A6A9A'], CREAM, { count: 16 }),
          terrace(1470, 50, [RED, CREAM, SUN, '#3E8A6A'], {
            wide: 56,
            rows: [1, 1],
            door: null,
            part: 0.2,
            from: 380,
            to: 800,
          }),
          rect(360, 1466, 480, 16, '#5A8A5E'),
          fill(circle(590, 1450, 9), SUN),
          clouds(9, 620, 1260, CREAM, { size: 170, opacity: 0.85, seed: 5 }),
          [130, 730]
            .map(
              x =>
                masonry(x, 430, 140, 620, '#E8A25A', { high: 54 }) +
                rect(x - 16, 396, 172, 44, CREAM) +
                fill(circle(x + 70, 350, 44), SUN),
            )
            .join(''),
          fill('M200 420C330 200 670 200 800 420L770 430C650 260 350 260 230 430Z', INK),
          times(
            4,
            i => rect(282 - i * 36, 500 + i * 10, 13, 520, INK) + rect(714 + i * 30, 500 + i * 10, 13, 520, INK),
          ),
          fill('M60 1040H940L900 1100H100Z', '#C8D0C0') +
            fill('M100 1100H900L860 1160C700 1230 300 1240 140 1160Z', '#8A9A8A') +
            rect(330, 1100, 340, 44, CREAM),
          thing('cloud', 160, 1340, 130, { colour: CREAM }),
          thing('mailbox', 880, 1046, 210, { colour: RED }),
          rain(24, BLUE, { opacity: 0.3 }),
        ],
        { dark: [gloom('top', 240, 0.25)], light: [shine(590, 1450, 130, SUN, 0.8)] },
      ),
  },
};
