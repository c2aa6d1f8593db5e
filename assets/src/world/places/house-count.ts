/*
 * Paints a house where something is counting, as four pictures that share one set of inks. Each
 * view returns a plate: a list of SVG layers, laid from the back wall to what stands nearest, then
 * the shadows and lights that go over the scene. Shapes used more than once in a view, such as
 * shoes, raised hands or stepping stones, are made by a small function or a list inside it, and
 * the rest is placed by plain sheet numbers. Many of those numbers depend on each other, a floor
 * line with the feet upon it above all, so they need to be moved together.
 */
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { stairs } from './kit/furnishing';
import { ground, leaves, sky, stars, wood } from './kit/land';
import { boards, door } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shaft, shine, thing, times, under, writing } from './kit/sheet';

/**
 * BLACK is also the first of the inks in the manner below, so a new value changes the drawn shapes
 * and the printing colours at once. CREAM is used for shapes and is not among the inks.
 */
const [BLACK, CREAM] = ['#120A0C', '#F6E2B8'];

/**
 * In the hall the clock's face is drawn over the tall clock by hand. The short hand runs 100 to
 * the left and the long one 148 up, which makes nine. Marks are 30 degrees apart, and those whose
 * number divides by 3 are the heavy ones. The centre, 250 392, is written out in the disc, the
 * marks, the hands and the hub, and has to be changed in each.
 */
export const houseCount: Places = {
  manner: { screen: 'grain', shadow: '#0C0406', inks: [BLACK, '#3A141C', '#8A3A30', '#E8A04A', '#FFF0C8'], pull: 0.36 },
  views: {
    // The clock in the hall does not strike. It waits.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1100, '#6A3034'),
          times(12, i => rect(i * 88 + 20, 0, 26, 1100, '#5E282E')),
          door(790, 560, 130, 300, '#E8A04A', { open: '#FFE2A0', frame: BLACK }),
          rect(700, 556, 400, 26, '#3A1818'),
          stairs(300, 1060, 430, 500, 10, '#8A5238', '#2A1014'),
          rect(729, 570, 300, 500, '#5E3226'),
          ground(1060, ['#5A2E24', BLACK]),
          boards(1060, '#3A1A18', { spread: 330 }),
          thing('grandfatherclock', 250, 1500, 1560, { colour: '#A85A34' }),
          // It is nine, or will be until somebody has said the number.
          fill(circle(250, 392, 196), '#FFF0C8') +
            times(
              12,
              i =>
                `<g transform="rotate(${i * 30} 250 392)">${rect(243, 214, i % 3 ? 8 : 14, i % 3 ? 22 : 36, BLACK)}</g>`,
            ) +
            line('M250 392H150M250 392V244', BLACK, 20) +
            fill(circle(250, 392, 20), BLACK),
          // Three are staying. There are four pairs of shoes.
          rect(330, 1560, 640, 90, '#A8323A', 10) + rect(330, 1640, 640, 16, '#5E1A20', 6),
          thing('boots', 440, 1610, 190, { colour: '#5E7A8A' }) +
            thing('highheels', 620, 1610, 130, { colour: '#E8A04A' }) +
            thing('boots', 780, 1610, 150, { colour: '#C8845A' }) +
            thing('boots', 906, 1610, 76, { colour: '#FFF2D2' }),
        ],
        {
          dark: [gloom('top', 220, 0.4), gloom('foot', 420, 0.5), gloom('left', 200, 0.4)],
          light: [
            shaft('790 270,920 270,640 1160,260 1160', '#FFD890', 0.6, 0.03),
            shine(250, 400, 260, '#FFC87A', 0.6),
          ],
        },
      ),
    // Behind the door at the end there is a fire, and a small bed, and a dent in its pillow. The doll is counting.
    nursery: () => {
      // Both arms come from one drawing, mirrored by a side of -1 or 1. Four fingers, 18 wide and
      // 20 apart, run from -80 to -2 on one side and from 0 to 78 on the other, so the hands meet
      // in the middle. They rise from -20 to -104, across the place where eyes would be, which is
      // why the child is drawn without any. The call must come after her face and hair, or they
      // would cover the fingers.
      const hands = (sleeve: string, skin: string) =>
        [-1, 1]
          .map(
            side =>
              line(`M${side * 76} 120Q${side * 150} 50 ${side * 48} -44`, sleeve, 44) +
              times(4, k => rect(side * 40 - 40 + k * 20, -104, 18, 84, skin, 9)),
          )
          .join('');
      // Dress, head and two ribbons in a single path, so one fill gives a flat shadow with no
      // seams. The dress has the same corners as the child's further down, and the top of the head
      // the same curve as her hair. Alter her outline and this needs the same change, or the two
      // will no longer match.
      const body =
        'M-130 330L-62 40H62L130 330ZM-104 -30C-124 -190 124 -190 104 -30C104 80 -104 80 -104 -30ZM-76 -74L-146 -118V-36ZM76 -74L146 -118V-36Z';
      // The glow is laid on the wall, then the shadow, then the bed, then the child, so the shadow
      // stays behind the furniture and she sits in front of it. One shape serves two sizes: at
      // 1.95 from 450 the shadow's hem falls to about 1093, and at 0.86 from 740 hers falls to
      // about 1024. The floor comes after the bed and covers the ends of its posts below 1150.
      return plate(
        [
          rect(0, 0, 1000, 1160, '#6A2A2C'),
          times(9, i => rect(i * 124, 0, 62, 1100, '#74302F')),
          // The fire is behind us. Only one of them covers its eyes.
          fill('M90 1000V180C90 60 910 60 910 180V1000Z', '#F2984A', { opacity: 0.75, blur: 26 }),
          place(
            fill(body, '#2A0C14') +
              line('M-84 130Q-180 250 -190 330M84 130Q180 250 190 330', '#2A0C14', 50) +
              [-42, 42]
                .map(dx => fill(circle(dx, -50, 21, 26), '#FFF2C0') + fill(circle(dx, -46, 7, 12), BLACK))
                .join(''),
            { x: 500, y: 450, scale: 1.95 },
          ),
          // There is a dent in the pillow.
          rect(60, 560, 46, 620, '#3A1418', 20) + rect(894, 560, 46, 620, '#3A1418', 20),
          rect(60, 700, 880, 60, '#5A2420', 24) + times(6, i => rect(160 + i * 132, 750, 24, 200, '#5A2420')),
          fill('M110 930C110 800 380 800 400 860C420 830 460 840 460 930Z', '#FFF0D8') +
            fill(circle(270, 856, 92, 26), '#D8B8A0'),
          rect(96, 920, 808, 200, '#C8403A') +
            times(3, i => times(9, k => rect(96 + k * 90, 920 + i * 68, 89, 68, (i + k) % 2 ? '#F2A84A' : '#B8343A'))),
          rect(60, 1110, 880, 40, '#3A1418', 12),
          place(
            fill('M-130 330L-62 40H62L130 330Z', '#FFC85A') +
              times(5, i => rect(-116 + i * 50, 286, 30, 44, CREAM, 8)) +
              [-54, 22].map(x => rect(x, 326, 32, 96, CREAM) + rect(x - 6, 410, 46, 34, BLACK, 12)).join('') +
              fill(circle(0, -50, 96, 100), '#FFDCB8') +
              fill('M-104 -30C-124 -190 124 -190 104 -30C60 -120 -60 -120 -104 -30Z', '#7A2A1E') +
              [-1, 1]
                .map(
                  side =>
                    fill(circle(side * 108, -20, 30, 50), '#7A2A1E') +
                    fill(`M${side * 80} -74l${side * 60} -30v60Z`, '#E8343E'),
                )
                .join('') +
              hands('#FFC85A', '#F2B48A') +
              line('M-20 22Q0 34 20 22', '#8A3A30', 7),
            { x: 620, y: 740, scale: 0.86 },
          ),
          rect(0, 1150, 1000, 640, '#4A1E1C') + boards(1150, '#361416', { spread: 340 }),
          thing('ball', 250, 1440, 150, { colour: '#E8343E' }),
          under(250, 1440, 90, 0.5),
        ],
        {
          dark: [gloom('foot', 420, 0.5), gloom('left', 180, 0.45), gloom('right', 180, 0.45), gloom('top', 160, 0.5)],
          light: [shine(500, 780, 560, '#FFB85A', 0.4)],
        },
      );
    },
    // You lay the table for three. There are four plates, and under the cloth a small foot is swinging.
    supper: () => {
      // The sole lies on 0 in the path, so foot is the floor line itself and the shoe stands on
      // it. x is the middle of the leg: a leg from 190 to 234 takes 212. The toe points right
      // unless flip is set, as it is for the pair on the right, whose toes turn in under the
      // table.
      const shoe = (x: number, foot: number, colour: string, flip = false) =>
        place(fill('M-40 0V-64H10C14 -30 84 -40 90 0Z', colour), { x, y: foot, flip });
      // The half-dark under the cloth is painted after the table's legs and before anybody's, so
      // the sitters' legs keep their full colour against it. Long legs end in shoes at 1300, where
      // the floor begins. The two short ones hang from 690, the line of the cloth, and are only
      // 246 long, which leaves them far above the boards; their turns of -26 and 6 make the swing.
      // The third plate is tinted apart from the others and has the daisy above it, both at 640.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#6A2A30'),
          times(9, i => rect(i * 124, 0, 50, 900, '#5E242A')),
          // Edith, Corin, you.
          [100, 790]
            .map(x => rect(x, 330, 110, 900, '#4A2018', 20) + rect(x + 20, 360, 70, 190, '#6A3426', 10))
            .join(''),
          [390, 610].map(x => thing('candle', x, 470, 250)).join(''),
          rect(30, 470, 940, 34, '#FFFFFF', 8),
          [130, 360, 640, 870]
            .map((x, i) =>
              fill(
                `M${x - 84} 446H${x + 84}Q${x + 60} 474 ${x} 474Q${x - 60} 474 ${x - 84} 446Z`,
                i === 2 ? '#F6D2B0' : '#E2D2C8',
              ),
            )
            .join(''),
          // A little water in it, and a daisy.
          thing('daisy', 640, 440, 90),
          fill('M30 500H970V690Q880 760 800 690T640 690T480 690T320 690T160 690T30 690Z', '#C8403E') +
            fill('M30 500H970V530H30Z', '#A8303A'),
          [80, 880].map(x => rect(x, 690, 40, 620, '#3A1814')).join(''),
          rect(60, 690, 880, 620, BLACK, 0, { opacity: 0.5 }),
          // Six on the floor, and two that do not reach it.
          rect(190, 700, 44, 560, '#8A8078') +
            rect(250, 700, 44, 560, '#7A7068') +
            shoe(212, 1300, '#1E1014') +
            shoe(272, 1300, '#1E1014'),
          rect(730, 700, 48, 560, '#3E6A4A') +
            rect(792, 700, 48, 560, '#345A3E') +
            shoe(754, 1300, '#6A3A26', true) +
            shoe(816, 1300, '#6A3A26', true),
          rect(386, 700, 46, 560, '#3E4E74') +
            rect(446, 700, 46, 560, '#34426A') +
            shoe(408, 1300, '#2A1A1A') +
            shoe(468, 1300, '#2A1A1A'),
          place(
            rect(-15, 0, 30, 200, '#F6D2B0') +
              rect(-17, 130, 34, 80, '#FFFFFF', 8) +
              place(fill('M-30 0V-44H8C12 -22 58 -28 62 0Z', '#C8303A'), { x: -2, y: 246 }),
            { x: 590, y: 690, turn: -26 },
          ),
          place(
            rect(-15, 0, 30, 200, '#F6D2B0') +
              rect(-17, 130, 34, 80, '#FFFFFF', 8) +
              place(fill('M-30 0V-44H8C12 -22 58 -28 62 0Z', '#C8303A'), { x: -2, y: 246 }),
            { x: 640, y: 690, turn: 6 },
          ),
          rect(0, 1300, 1000, 480, '#4A1E1E') + boards(1300, '#361414', { spread: 300 }),
        ],
        {
          lift: 240,
          dark: [gloom('foot', 360, 0.45), gloom('top', 140, 0.25)],
          light: [shine(390, 240, 360, '#FFC06A', 0.5), shine(610, 240, 360, '#FFC06A', 0.5)],
        },
      );
    },
    // It is one hundred and nine steps to the gate. At a hundred and eight one wipes one's feet on the mat.
    gate: () => {
      // Order is what counts here, since a stone's place in the list becomes its number: the first
      // is 97 and the twelfth 108. They run down the right, across the front and back up the left,
      // so both ends lie beside the door. The const makes each entry a fixed pair, and x and y are
      // known to be numbers.
      const stones = [
        [640, 850],
        [760, 910],
        [840, 1010],
        [830, 1130],
        [740, 1230],
        [600, 1290],
        [450, 1300],
        [300, 1250],
        [200, 1150],
        [190, 1030],
        [260, 920],
        [380, 852],
      ] as const;
      // The hands go on after the lit windows and are centred on them, at 500 - 110 = 390 and 500
      // + 110 = 610, so moving a window means moving a hand. One is flipped, and the turn changes
      // sign with the side, so they lean as a pair. The gate is last because it stands nearest.
      // Its bars follow half a sine wave: the outer ones start at 1440 and the middle one 70
      // higher, at 1370.
      return plate(
        [
          sky(['#140A14', '#4A1E2A', '#A84A32'], 860),
          stars(40, 400, CREAM),
          wood('bare', 800, 560, '#1C0C10', { count: 4, seed: 7 }),
          rect(0, 780, 1000, 1000, '#3E1A1C'),
          // It has its hands over its eyes, and counts.
          rect(640, 120, 60, 170, BLACK),
          fill('M230 400L500 150L770 400Z', '#5E2620') +
            rect(280, 396, 440, 420, '#A8583A') +
            rect(280, 396, 440, 16, '#7A3A2A'),
          [390, 610].map(x => rect(x - 56, 460, 112, 120, '#FFD88A', 12)).join(''),
          [-1, 1]
            .map(side =>
              place(
                rect(-66, 40, 132, 70, BLACK, 20) +
                  times(4, i => rect(-62 + i * 32, -70 + [14, 0, 4, 20][i]!, 27, 130, CREAM, 13)) +
                  rect(-62, 10, 123, 70, CREAM, 18) +
                  place(rect(-14, -50, 28, 80, CREAM, 14), { x: 66, y: 36, turn: 40 }),
                { x: 500 + side * 110, y: 530, flip: side > 0, turn: side * -8 },
              ),
            )
            .join(''),
          fill('M450 816V700C450 640 550 640 550 700V816Z', '#FFE2A0'),
          area('430 816,570 816,610 860,390 860', '#C8703A'),
          // The way to the gate comes back to the door.
          stones
            .map(([x, y], i) => {
              // Stones grow as they come down the sheet, which is what makes the ring lie on the
              // ground. At 850 the scale is 0.62; at 1300 it is 0.62 + 450 / 900 = 1.12.
              const u = 0.62 + (y - 850) / 900;
              // The height is scaled by a further 0.62, which flattens the round stone into an
              // oval. The black disc is a little larger and 10 lower, and shows as the stone's
              // thickness. The number is written outside that group so that it is not flattened
              // too, and takes only its size from u, about 25 at the back and 45 in front.
              return (
                `<g transform="translate(${x} ${y}) scale(${u} ${u * 0.62})">${fill(circle(0, 10, 82), BLACK)}${fill(circle(0, 0, 80), i % 2 ? '#C88A5E' : '#E8B07A')}</g>` +
                writing(`${97 + i}`, x, y, 40 * u, BLACK, 7)
              );
            })
            .join(''),
          leaves(40, ['#A8382E', '#D87A3A', '#5E2420'], { from: 880 }),
          // And there it is.
          rect(40, 1330, 64, 450, BLACK) +
            rect(896, 1330, 64, 450, BLACK) +
            fill(circle(72, 1310, 40) + circle(928, 1310, 40), BLACK),
          times(9, i => rect(140 + i * 88, 1440 - Math.sin((i / 8) * Math.PI) * 70, 14, 400, BLACK)),
          line('M100 1450Q500 1330 900 1450', BLACK, 18) + rect(100, 1640, 800, 16, BLACK),
        ],
        { dark: [gloom('foot', 300, 0.3)], light: [shine(500, 760, 260, '#FFC06A', 0.5)] },
      );
    },
  },
};
