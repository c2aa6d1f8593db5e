/*
 * Draws a repair shop in three views: the workbench under a wall of tools, the shop front in the
 * rain, and a parcel on a bench before a frosty window. Each view collects SVG strings from back
 * to front and passes them to `plate` with its shading and light. The workbench view also has a
 * local helper, `kept`, which turns any tool drawing into the tool plus its painted outline. Small
 * parts are drawn round their own origin and then set down by `place`, so they can be turned as
 * one piece. Larger things stand on shelves and floors only because their coordinates agree.
 */
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { flakes, ground, rain, sky, wood } from './kit/land';
import { pane } from './kit/rooms';
import { area, fill, gloom, line, many, plate, rect, shaft, shine, thing, times, under, writing } from './kit/sheet';
import { house } from './kit/town';

/**
 * CREAM serves as the outline round the tools as well as window frames, trim and labels, so a new
 * value has to stand out against the green wall too.
 */
const [INK, TEAL, WOOD, CREAM, PLUM] = ['#1E3A3A', '#2E6E66', '#B8743E', '#FFF4DA', '#8A4A7A'];

/**
 * Three details depend on numbers that agree. The awning's 8 stripes of 55 run from 262 to 702,
 * just wider than the shop front below them at 270 to 690. The four pencils lean by -12, -4, 4 and
 * 12 degrees and end at 700, and the pot, drawn after them from 610 down, hides their lower ends.
 * The snowy trees are handed to `pane` as its `view`, while the rain on the corner is listed last,
 * to fall in front of everything.
 */
export const plumThird: Places = {
  manner: {
    screen: 'brush',
    rough: 0.3,
    shadow: '#1E2E3E',
    inks: [INK, '#5A7A6A', '#E0A05A', '#FFE0A8', '#FFFBEE'],
    pull: 0.16,
    stray: 1.4,
  },
  views: {
    // Each tool has its shape drawn round it on the wall. There is one shape with nothing in it.
    '': () => {
      // Takes a finished drawing made round (0, 0) and returns it twice, a thick cream copy
      // beneath and the real tool on top. The origin matters because the position and turn are
      // applied about it.
      const kept = (drawing: string, x: number, y: number, turn = 0) => {
        // Recolours the copy by rewriting the SVG text, so it only catches `fill` or `stroke`
        // attributes holding a six-digit hex colour. A tool drawn with a named or three-digit
        // colour would keep it, and the outline would show patches. The `g` flag is required,
        // since `replaceAll` throws when given a pattern without it.
        const shape = drawing.replaceAll(/(fill|stroke)="#[0-9A-F]{6}"/gi, `$1="${CREAM}"`);
        // Parts with no stroke of their own take the 22 wide one from the group. A stroke is
        // centred on the edge, so 11 units show round the tool. Both copies sit inside one `place`
        // call, which keeps the outline lined up when the tool is turned.
        return place(`<g stroke="${CREAM}" stroke-width="22" stroke-linejoin="round">${shape}</g>${drawing}`, {
          x,
          y,
          turn,
        });
      };
      // This one does not go through `kept`, as there is no tool to put on top. The same path is
      // drawn at 1.08 in cream and then at 0.98 in dark green, and the difference is the rim: a
      // point 100 from the origin lands at 108 and at 98, leaving about 10.
      const hand =
        'M-70 150C-84 90 -104 40 -120 -10C-128 -40 -96 -50 -82 -26L-58 20V-120C-58 -152 -20 -152 -18 -120V-20V-156C-16 -188 22 -188 22 -156V-20L28 -140C32 -170 66 -166 64 -136L56 0L74 -90C82 -118 112 -108 108 -80C100 10 90 90 76 150Z';
      // The ring-shaped tool has no real hole: its middle is filled with the wall colour, #4E9080,
      // and must change with the wall. The bear's new eye is likewise a loose circle at (139,
      // 712), so it will not follow if the bear is moved or resized. The three numbered tickets
      // come last, to lie over the toys, and turn by 12, 2 and -8 degrees.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#4E9080'),
          times(7, i => rect(i * 160 - 8, 0, 8, 960, '#45836F')),
          // She tuned it so that nobody need be right to come in.
          line('M-20 70C120 20 210 40 210 120', INK, 16) + thing('bell', 210, 290, 180, { colour: '#E8B04A' }),
          kept(
            fill('M-24 -60H24V190H-24Z', WOOD) + fill('M-100 -120H60C100 -120 110 -90 110 -60H-100Z', '#5E7A84'),
            420,
            240,
            -8,
          ),
          kept(rect(-12, -150, 24, 150, '#8A9AA0') + rect(-30, 0, 60, 140, '#D8583E', 22), 610, 230, 6),
          kept(
            fill('M-60 -40L140 -120V-60L-20 30Z', '#A8B8BC') +
              fill('M-60 -50L-20 40L-90 70C-130 80 -140 10 -110 -20Z', WOOD),
            830,
            250,
            12,
          ),
          kept(
            fill('M-14 -150L14 -150L20 40H-20Z', '#A8B8BC') + fill('M-20 40H20L26 150H-26Z', '#E8B04A'),
            140,
            560,
            4,
          ),
          fill(hand, CREAM, { transform: 'translate(470 600) scale(1.08)' }) +
            fill(hand, '#45836F', { transform: 'translate(470 602) scale(.98)' }),
          kept(
            fill(`${circle(0, -70, 74)}`, '#8A9AA0') +
              fill(circle(0, -70, 46), '#4E9080') +
              rect(-18, 0, 36, 150, '#8A4A7A', 12),
            800,
            580,
            -10,
          ),
          rect(0, 880, 1000, 60, '#D8925A') + rect(0, 940, 1000, 840, '#8A5A38') + rect(0, 940, 1000, 18, '#6E4428'),
          // A bear with one new eye, and a music box in forty pieces.
          thing('teddybear', 160, 890, 230),
          fill(circle(139, 712, 13), '#4AA0D8'),
          rect(640, 790, 190, 96, PLUM, 8) +
            fill('M640 790L680 690H870L830 790Z', '#A8649A') +
            fill(circle(735, 838, 24), '#E8B04A'),
          many(22, 6, ({ between, pick }, i) => {
            // Pieces step 30 to the right, from 300 to 930, and odd ones sit 90 higher, which
            // makes two rows: about 890 to 920 on the bench top and 980 to 1010 below its edge.
            // Neighbours in the same row are therefore 60 apart, and since no piece is wider than
            // 34 they do not touch.
            const [x, y] = [300 + i * 30, between(980, 1010) - (i % 2) * 90];
            // Every third piece, starting with the first, is a flat bar and the rest are round,
            // which gives 8 bars and 14 discs. Gold appears twice in the colours to make it come
            // up more often than grey.
            return i % 3
              ? fill(circle(x, y, between(9, 17)), pick(['#E8B04A', '#C8D2D0', '#E8B04A']))
              : rect(x - 15, y - 5, 30, 10, '#C8D2D0', 3);
          }),
          thing('cup', 910, 888, 110, { colour: CREAM }) + line('M880 812L900 840L888 868', '#E8B04A', 6),
          rect(60, 1080, 400, 260, '#7A4C2E', 8) +
            rect(540, 1080, 400, 260, '#7A4C2E', 8) +
            [260, 740].map(x => fill(circle(x, 1210, 22), '#E8B04A')).join(''),
          // Next, please.
          rect(0, 1440, 1000, 340, '#C89A6A') + rect(0, 1440, 1000, 14, '#6E4428'),
          under(500, 1660, 440, 0.3),
          thing('rockinghorse', 240, 1660, 360, { colour: '#E8B04A' }) +
            thing('umbrella', 560, 1656, 400, { colour: '#D8583E', turn: 14 }) +
            thing('alarmclock', 820, 1660, 230, { colour: '#4AA0D8' }),
          [
            [300, 1450],
            [590, 1500],
            [880, 1560],
          ]
            .map(([x, y], i) =>
              place(
                rect(-44, -34, 88, 68, CREAM, 8) +
                  writing(`${i + 1}`, 4, 0, 40, PLUM, 7) +
                  fill(circle(-32, 0, 6), PLUM),
                { x: x!, y: y!, turn: 12 - i * 10 },
              ),
            )
            .join(''),
        ],
        {
          dark: [gloom('foot', 200, 0.25), gloom('right', 120, 0.2)],
          light: [shaft('0 0,180 0,900 1000,420 1000', '#FFF2C8', 0.3, 0.05)],
        },
      );
    },
    // The corner, in the rain, when nobody comes.
    corner: () =>
      plate(
        [
          sky(['#5E8A96', '#A8CCC4'], 700),
          house(-60, 1000, 320, 640, '#C8785A', { rows: [3, 3], top: 'flat', part: 0.4, door: null }),
          house(700, 1000, 360, 560, '#D8A86A', { rows: [3, 3], top: 'flat', part: 0.5, door: null }),
          rect(240, 360, 480, 640, '#4E8A7E'),
          rect(224, 330, 512, 40, CREAM),
          [290, 440, 590].map(x => pane(x, 420, 90, 150, '#FFE2A0', { frame: CREAM })).join(''),
          rect(270, 640, 420, 360, INK),
          rect(286, 720, 240, 230, '#FFD98A'),
          thing('teddybear', 350, 946, 110),
          thing('alarmclock', 460, 946, 90),
          rect(550, 700, 120, 300, TEAL),
          rect(566, 720, 88, 150, '#FFE9B8'),
          times(8, i => fill(`M${262 + i * 55} 640h55v56q-27 34 -55 0Z`, i % 2 ? CREAM : '#D8583E')),
          ground(1000, ['#9AA09A', '#5E6E74']),
          rect(0, 1000, 1000, 26, '#C8CCC0'),
          thing('streetlamp', 840, 1240, 760, { colour: INK }),
          rect(745, 690, 190, 50, TEAL, 6),
          rect(770, 706, 140, 18, CREAM),
          many(7, 3, ({ between }) =>
            fill(circle(between(80, 900), between(1140, 1600), between(70, 190), between(10, 26)), '#C8DCD8', {
              opacity: 0.6,
            }),
          ),
          thing('bicycle', 180, 1150, 190, { colour: '#D8583E' }),
          rain(170, '#F2FBF8'),
        ],
        {
          dark: [gloom('top', 260, 0.35), gloom('foot', 460, 0.4)],
          light: [shine(400, 830, 360, '#FFD98A', 0.6), shine(840, 620, 240, '#FFE9B8', 0.5)],
        },
      ),
    // The first frost. On the bench lies a parcel with your name on it.
    bench: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#7B2450'),
          pane(110, 30, 780, 560, '#1E5A74', {
            frame: CREAM,
            bars: [3, 2],
            view:
              wood('bare', 600, 470, '#123A52', { count: 3, from: 110, to: 890 }) + flakes(90, '#FFFFFF', { to: 600 }),
          }),
          rect(70, 586, 860, 40, CREAM),
          rect(0, 760, 1000, 1020, '#5A1A3E') + rect(0, 730, 1000, 70, '#F2A84A') + rect(0, 800, 1000, 20, '#C8742E'),
          under(470, 750, 330, 0.4),
          rect(180, 400, 560, 350, '#FFC24A') +
            rect(620, 400, 120, 350, '#E0962E') +
            rect(180, 400, 560, 44, '#FFDC8A'),
          rect(400, 400, 60, 350, '#D8342E') + rect(180, 560, 560, 50, '#D8342E'),
          fill('M430 404C300 270 190 350 410 410ZM430 404C560 270 670 350 450 410Z', '#F2584A') +
            fill(circle(430, 400, 34, 28), '#D8342E'),
          place(
            area('-90 -50,70 -50,70 50,-90 50,-124 0', CREAM) +
              rect(-66, -24, 110, 13, PLUM) +
              rect(-66, 8, 70, 13, PLUM) +
              fill(circle(-96, 0, 8), PLUM),
            { x: 590, y: 664, turn: 6 },
          ),
          thing('candle', 860, 750, 300),
          // Hana has found all four pencils. She does not seem to know what to do with them.
          times(4, i =>
            place(
              rect(-13, -230, 26, 230, ['#F2584A', '#FFC24A', '#3AA08A', '#B87AC8'][i]!) +
                fill('M-13 -230H13L0 -276Z', CREAM) +
                fill('M-5 -258H5L0 -276Z', INK),
              { x: 70 + i * 20, y: 700, turn: -12 + i * 8 },
            ),
          ) + rect(40, 610, 120, 140, '#3AA08A', 10),
          // Below it all that is still waiting has gone to sleep.
          rect(60, 900, 880, 560, '#34102A', 20),
          thing('teddybear', 270, 1450, 380) +
            thing('umbrella', 560, 1450, 430, { colour: '#3AA08A' }) +
            thing('alarmclock', 800, 1450, 250),
        ],
        {
          dark: [gloom('foot', 560, 0.4), gloom('top', 120, 0.25)],
          light: [shine(860, 560, 520, '#FFD28A', 0.6)],
        },
      ),
  },
};
