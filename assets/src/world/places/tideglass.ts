/*
 * Draws an undersea station, its viewport and the ice above as SVG markup, in one dark palette
 * with cyan and amber lights. The views run only when called and pass plate their layers from back
 * to front, then the shadows and glows. Instrument panels and drifting specks are scattered from
 * fixed seeds, while dials, bolts and rays are placed by exact geometry around a shared centre.
 * Moving such a centre means changing it in several shapes and in the matching glow.
 */
import { circle } from '../../lib/path';
import { group } from '../../lib/svg';
import type { Places } from './kit';
import { ground, sky } from './kit/land';
import { room } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near } from './kit/town';

/**
 * The order of the colours decides which name gets which.
 */
const [INK, DEEP, TEAL, CYAN, PALE, AMBER] = ['#04141E', '#0A3444', '#1E7A8A', '#3AE0F0', '#CFFBFF', '#FFB84A'];

/**
 * The number of lights grows with the area, one for every 2600 square units: 240 by 190 gives 17,
 * and 170 by 110 gives 7. A light starts at most 34 short of the right side and is at most 26
 * wide, so at least 8 stays free there; this needs a panel wider than 44 and higher than 34. The
 * dim colour is listed twice to make it likelier than the others. Lights may overlap.
 */
const panel = (x: number, y: number, w: number, h: number, seed: number) =>
  rect(x, y, w, h, '#12485A', 10) +
  many(Math.floor((w * h) / 2600), seed, ({ between, pick }) =>
    rect(
      x + between(10, w - 34),
      y + between(10, h - 24),
      between(10, 26),
      12,
      pick([CYAN, AMBER, '#2A6A7A', '#2A6A7A', '#FF6A5A']),
      4,
    ),
  );
/**
 * Covers the full width of the page down to 1300, far more than the viewport shows, so it has to
 * be used inside a clip as it is there.
 */
const deep = () =>
  sky([TEAL, DEEP, INK], 1300) +
  many(50, 5, ({ between }) => fill(circle(between(0, 1000), between(0, 1300), between(2, 8)), CYAN, { opacity: 0.5 }));

/**
 * The viewport is built around 500, 560: the frame has radius 440, the opening 392, and the bolts
 * sit at 417, between the two. Their step of 0.3927 is a sixteenth of a full turn in radians, so
 * 16 of them close the ring. The great eye spans 100 to 900, a little wider than the opening, and
 * the clip cuts its corners. Its 24 rays are 15 degrees apart and reach 164 from the centre, just
 * inside the iris of 170.
 */
export const tideglass: Places = {
  manner: {
    screen: 'dots',
    size: 5,
    angle: 45,
    rough: 0.34,
    shadow: '#020A12',
    inks: [INK, '#0E4A5C', '#2AA8B8', '#9AF0F2', '#FFFFFF'],
    pull: 0.3,
  },
  views: {
    // An echo does not wait for you to be in the room.
    '': () => {
      // The wall's corners are used again below: the ribs start at 140, the last stands at 860,
      // and they run 770 down from 110 to its foot at 880.
      const station = room({
        wall: '#1E5A6A',
        floor: '#12404E',
        back: [140, 110, 860, 880],
        laid: 'tiles',
        joint: '#1A5464',
        roof: '#0C3442',
      });
      // Rings are drawn as two half arcs, since an SVG arc that ends where it starts draws
      // nothing. The sweep's outer corners, 480, 320 and 390, 250, both lie about 180 from the
      // centre, on the rim of the screen, and the pale blip falls within the wedge. The chair
      // comes last because it stands nearest.
      return plate(
        [
          station.drawing,
          times(5, i => rect(140 + i * 180, 110, 8, 770, '#164A5A')),
          fill(circle(330, 420, 200), '#0A2A36'),
          fill(circle(330, 420, 180), '#062028'),
          [60, 110, 160]
            .map(r => line(`M${330 - r} 420a${r} ${r} 0 1 0 ${r * 2} 0a${r} ${r} 0 1 0 ${-r * 2} 0`, CYAN, 4))
            .join(''),
          fill('M330 420L480 320A180 180 0 0 0 390 250Z', CYAN, { opacity: 0.45 }),
          fill(circle(420, 350, 15), PALE),
          panel(580, 190, 240, 190, 3),
          panel(580, 400, 240, 130, 8),
          line('M590 570q20 -60 40 0t40 0t40 -30t40 30t40 -50t30 50', CYAN, 6),
          line('M140 700H860', '#2E7A8A', 24),
          fill('M60 960H940L1010 1110H-10Z', '#1E5A6A') + rect(-10, 1110, 1020, 170, '#0C3442'),
          panel(70, 1130, 860, 120, 5),
          times(9, i => fill(circle(150 + i * 90, 1030, 19), i % 4 === 1 ? AMBER : '#3E8A9A')),
          thing('headphones', 690, 1040, 130),
          thing('cup', 250, 1040, 96, { colour: AMBER }),
          rect(380, 1330, 270, 260, '#164A5A', 40),
          rect(350, 1560, 330, 80, '#0C3442', 30),
          rect(490, 1620, 40, 160, '#0C3442'),
        ],
        {
          dark: [gloom('foot', 420, 0.5), gloom('top', 200, 0.45), gloom('right', 160, 0.3)],
          light: [shine(330, 420, 420, CYAN, 0.6)],
        },
      );
    },
    // At three in the morning one goes to the viewport, and of course one goes alone.
    viewport: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#16505E'),
          times(4, i => rect(0, 130 + i * 420, 1000, 10, '#0E3C4A')),
          fill(circle(500, 560, 440), '#0A2E3A'),
          group(
            { clip: circle(500, 560, 392) },
            deep(),
            fill('M100 560C240 330 760 330 900 560C760 790 240 790 100 560Z', '#0E5A6A'),
            fill(circle(500, 560, 170), TEAL),
            times(24, i => `<g transform="rotate(${i * 15} 500 560)">${rect(497, 396, 6, 84, CYAN)}</g>`),
            fill('M500 400C550 500 550 620 500 720C450 620 450 500 500 400Z', INK),
            fill('M100 560C240 330 760 330 900 560C760 420 240 420 100 560Z', INK, { opacity: 0.5 }),
          ),
          times(16, i =>
            fill(circle(500 + Math.cos(i * 0.3927) * 417, 560 + Math.sin(i * 0.3927) * 417, 15), '#4E9AA8'),
          ),
          ground(1180, ['#12404E', INK]),
          near.rail(1230, '#3E8A9A', { gap: 170, thick: 26, low: 1560 }),
          panel(40, 1040, 170, 110, 4),
          thing('flashlight', 800, 1230, 90),
          line('M900 0V1040', '#2E7A8A', 30),
          rect(870, 1000, 60, 84, AMBER, 10),
        ],
        {
          dark: [gloom('foot', 480, 0.55), gloom('top', 200, 0.35), gloom('left', 160, 0.3), gloom('right', 160, 0.3)],
          light: [shine(500, 560, 420, CYAN, 0.45)],
        },
      ),
    // The ice has moved. That is all; that is what ice does.
    ice: () =>
      plate(
        [
          sky(['#9AF0F2', '#2AA8B8', DEEP, INK], 1500),
          many(13, 3, ({ between }, i) => {
            // Here w is half the width at the top. Icicles are 84 apart and at least 120 wide
            // there, so neighbours overlap and the ice has no gaps.
            const [x, w] = [i * 84 - 30, between(60, 130)];
            const h = between(90, 360);
            // The pale shape is the whole icicle and the darker one covers its right half, sharing
            // the edge down to the tip. With x 54, w 100 and h 200 the top runs from -46 to 154,
            // the right shoulder is at 94, 120, the left at 4, 100, and the tip at 54, 200. The
            // uneven shoulders keep it from looking like a plain wedge, and the flat top at -10
            // stays off the page.
            return (
              fill(`M${x - w} -10H${x + w}L${x + w * 0.4} ${h * 0.6}L${x} ${h}L${x - w * 0.5} ${h * 0.5}Z`, '#D8FBFF') +
              fill(`M${x} -10H${x + w}L${x + w * 0.4} ${h * 0.6}L${x} ${h}Z`, '#8ADCE6')
            );
          }),
          fill('M330 980C330 760 700 760 700 980Z', '#2E7A8A') +
            rect(250, 970, 540, 150, '#1E5A6A', 30) +
            rect(760, 1000, 250, 90, '#1E5A6A') +
            [330, 440, 550, 660].map(x => fill(circle(x, 1046, 32), AMBER)).join('') +
            [300, 700].map(x => line(`M${x} 1110L${x < 500 ? x - 70 : x + 70} 1360`, '#164A5A', 26)).join('') +
            rect(500, 690, 12, 90, '#4E9AA8') +
            fill(circle(506, 684, 15), '#FF6A5A'),
          fill('M-20 1380C200 1300 420 1400 620 1350C800 1310 900 1360 1020 1330V1800H-20Z', '#06202C'),
          fill('M-60 1500C160 1340 380 1560 560 1440C700 1360 860 1480 1060 1400V1800H-60Z', INK),
          fill('M120 1560Q260 1480 400 1560Q260 1620 120 1560Z', CYAN, { opacity: 0.8 }) +
            fill(circle(260, 1556, 17, 34), INK),
          many(26, 9, ({ between }) =>
            fill(circle(between(300, 760), between(420, 960), between(5, 17)), PALE, { opacity: 0.5 }),
          ),
        ],
        {
          dark: [gloom('foot', 520, 0.5)],
          light: [shaft('300 0,560 0,820 1100,160 1100', PALE, 0.4, 0), shine(500, 1046, 330, AMBER, 0.45)],
        },
      ),
  },
};
