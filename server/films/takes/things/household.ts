/*
 * Holds drawings of household things as finished strings, put together once while the module
 * loads. Shapes stand around x 0 with the ground at y 0 and heights negative, and later shapes
 * cover earlier ones. Repeated parts are worked out from their index, so they come out the same
 * each time: button 5 of the remote falls in column 2 and row 1, at x 7 and y -55. The units of a
 * drawing say nothing about real size, which is given apart: the oar is 300 high and 0.9 tall, the
 * aurora 120 high and 4 tall.
 */
import { table } from '../../../../kit/table';
import { disc, fill, line, rect, times } from '../../kit';
import type { Piece } from './own';

/** What stands about in houses, yards and arcades. */
export const household: Readonly<Record<string, Piece>> = table({
  oar: {
    wide: 60,
    high: 300,
    tall: 0.9,
    drawing:
      line('M0 -292V-60', '#B8804E', 9) +
      line('M0 -296V-262', '#7E5236', 12) +
      fill('M-5 -96C-17 -84 -19 -60 -18 -20Q-16 0 0 0Q16 0 18 -20C19 -60 17 -84 5 -96Z', '#C8925A') +
      fill('M0 -96H5C17 -84 19 -60 18 -20Q16 0 0 0Z', '#A8744A') +
      rect(-18, -30, 36, 9, '#F4ECDC'),
  },
  sink: {
    wide: 170,
    high: 210,
    tall: 0.58,
    drawing:
      rect(-78, -130, 156, 130, '#C8D4D0', 4) +
      rect(4, -122, 66, 116, '#B4C2BE', 3) +
      rect(-70, -122, 66, 116, '#B4C2BE', 3) +
      disc(-12, -64, 4, '#5A6468') +
      disc(12, -64, 4, '#5A6468') +
      line('M0 -150V-186Q0 -204 16 -204Q32 -204 32 -186V-178', '#8E98A4', 9) +
      disc(-18, -156, 8, '#C8403A', 5) +
      disc(20, -156, 8, '#2E7AD8', 5) +
      fill('M-86 -150H86V-130H-86Z', '#EEF2F0') +
      fill('M-56 -150H56L48 -138H-48Z', '#9AA8A8'),
  },
  chandelier: {
    wide: 260,
    high: 230,
    tall: 1,
    drawing:
      line('M0 -228V-150', '#B8862A', 7) +
      [-1, 1]
        .map(
          way =>
            line(`M0 -60C${way * 40} -20 ${way * 104} -30 ${way * 112} -92`, '#D8A83E', 9) +
            line(`M0 -70C${way * 20} -46 ${way * 56} -50 ${way * 60} -104`, '#EFC862', 8) +
            line(`M0 -150C${way * 30} -130 ${way * 90} -120 ${way * 112} -96`, '#D8E4F0', 4),
        )
        .join('') +
      fill('M-14 -150Q-26 -110 -8 -84Q-20 -60 0 -34Q20 -60 8 -84Q26 -110 14 -150Z', '#E8BC4E') +
      times(5, i => {
        // Five candles, 56 apart from -112 to 112, with their heights read from a list because
        // they follow the arms drawn before. The outer ones sit exactly where the long arms end,
        // at 112 and -92. The next ones are at 56 and -104, while the short arms end at 60, which
        // the dish, 13 to each side, still covers. The list must have as many heights as there are
        // candles: a sixth would find undefined, and its coordinates would become NaN, which the
        // exclamation mark keeps the compiler from noticing.
        const [x, y] = [-112 + i * 56, [-92, -104, -128, -104, -92][i]!];
        // Everything hangs on x and y, so dish, candle and flame move together. The candle runs
        // from y - 36 to y - 3 and dips 1 into the dish, which begins at y - 4, so no gap shows.
        // The flame stands on the candle's top and is 28 high. For the middle candle, with y -128,
        // its tip is at -192, well inside the height of 230. The outer dishes reach x 125, just
        // within half of the width of 260, so candles set further out would need a wider piece.
        return (
          rect(x - 13, y - 4, 26, 7, '#B8862A', 3) +
          rect(x - 5, y - 36, 10, 33, '#FBF3E0', 2) +
          fill(`M${x} ${y - 64}Q${x + 11} ${y - 46} ${x} ${y - 36}Q${x - 11} ${y - 46} ${x} ${y - 64}Z`, '#FFC24A')
        );
      }) +
      times(9, i =>
        fill(
          `M${-100 + i * 25} ${-62 + 34 * Math.sin((i / 8) * 3.14)}l6 12l-6 14l-6 -14Z`,
          i % 2 ? '#CFE4F6' : '#F2F9FF',
        ),
      ),
  },
  toaster: {
    wide: 100,
    high: 70,
    tall: 0.22,
    drawing:
      rect(-26, -70, 22, 20, '#C8894E', 4) +
      rect(4, -70, 22, 20, '#D89A5E', 4) +
      rect(-44, -54, 88, 50, '#C8D0DA', 14) +
      rect(4, -54, 40, 50, '#A8B2C0', 14) +
      rect(-32, -54, 64, 6, '#3A3E4A', 3) +
      rect(44, -40, 8, 12, '#2A2C36', 3) +
      disc(26, -18, 6, '#E8503E') +
      rect(-38, -5, 16, 5, '#2A2C36', 2) +
      rect(22, -5, 16, 5, '#2A2C36', 2),
  },
  hoover: {
    wide: 150,
    high: 130,
    tall: 0.75,
    drawing:
      line('M24 -36C70 -140 -40 -160 -54 -92L-66 -14', '#3A3E4A', 8) +
      line('M-54 -92L-70 -10', '#A8B2C0', 7) +
      fill('M-104 -12H-50L-44 0H-108Z', '#2A2C36') +
      fill('M4 -10C4 -44 26 -54 50 -50C70 -46 72 -26 72 -8Z', '#C8403A') +
      fill('M4 -10C4 -22 10 -30 18 -34L72 -22V-8Z', '#9A2A2E') +
      disc(20, -7, 9, '#2A2C36') +
      disc(60, -7, 9, '#2A2C36') +
      disc(42, -38, 5, '#F4E6CC'),
  },
  iron: {
    wide: 110,
    high: 66,
    tall: 0.16,
    drawing:
      fill('M-50 -8C-40 -40 0 -40 50 -40V-8Z', '#4E8AB8') +
      fill('M-56 0C-50 -10 -40 -12 54 -12V0Z', '#C8D0DA') +
      line('M-14 -42C-12 -62 44 -64 46 -42', '#2A3A50', 10) +
      disc(10, -26, 8, '#F4E6CC') +
      line('M48 -30Q62 -30 60 -56', '#2A3A50', 4),
  },
  fan: {
    wide: 90,
    high: 130,
    tall: 0.45,
    drawing:
      line('M0 -40V-6', '#8E98A8', 8) +
      fill('M-28 0Q0 -18 28 0Z', '#5E6880') +
      disc(0, -84, 42, '#DCE4EC', undefined, { opacity: 0.4 }) +
      times(4, i =>
        fill('M0 -6C20 -26 34 -20 34 -4C26 4 10 6 0 -6Z', '#6E9AB8', {
          transform: `translate(0 -82) rotate(${i * 90})`,
        }),
      ) +
      times(12, i => line('M0 -10V-42', '#5E6880', 1.6, { transform: `translate(0 -84) rotate(${i * 30})` })) +
      disc(0, -84, 9, '#3A4254') +
      line('M42 -84A42 42 0 1 1 41.900 -86', '#5E6880', 4),
  },
  remote: {
    wide: 30,
    high: 92,
    tall: 0.14,
    drawing:
      rect(-14, -92, 28, 92, '#2E3240', 8) +
      disc(0, -80, 4.5, '#E8503E') +
      times(9, i => disc(-7 + (i % 3) * 7, -64 + Math.floor(i / 3) * 9, 2.6, '#C8D0DA')) +
      disc(0, -24, 9, '#5A6278') +
      disc(0, -24, 4, '#C8D0DA'),
  },
  lawnmower: {
    wide: 150,
    high: 110,
    tall: 0.62,
    drawing:
      line('M14 -30L78 -106H92', '#3A3E4A', 7) +
      fill('M-62 -16C-60 -44 -30 -48 20 -44L40 -16Z', '#D84A38') +
      rect(-34, -62, 40, 20, '#3A3E4A', 5) +
      disc(-14, -66, 9, '#5E6880', 5) +
      disc(-48, -10, 13, '#22242E') +
      disc(-48, -10, 5, '#C8D0DA') +
      disc(34, -13, 16, '#22242E') +
      disc(34, -13, 6, '#C8D0DA'),
  },
  seesaw: {
    wide: 260,
    high: 90,
    tall: 0.75,
    drawing:
      fill('M-22 0L0 -46L22 0Z', '#4E6E8A') +
      line('M-120 -18L120 -78', '#C8503E', 13) +
      line('M-100 -24V-48M104 -74V-98', '#F0C84A', 6) +
      disc(0, -48, 8, '#F0C84A'),
  },
  arcade: {
    wide: 90,
    high: 176,
    tall: 1.05,
    drawing:
      fill('M-40 0V-110L-26 -124V-170H40V0Z', '#3A2A6A') +
      fill('M26 -170H40V0H26Z', '#2A1E50') +
      rect(-24, -170, 50, 22, '#F0508A', 3) +
      line('M-16 -160H16M-8 -154H10', '#FFF0C8', 3) +
      rect(-22, -142, 46, 42, '#0E1430', 3) +
      times(5, i => rect(-16 + i * 8, -134, 5, 5, '#7AF0A0', 1)) +
      fill('M-3 -108L1 -114L5 -108Z', '#FFE07A') +
      fill('M-44 -86L-22 -98H26V-86Z', '#5A46A0') +
      line('M-10 -92V-102', '#C8D0DA', 3) +
      disc(-10, -104, 4, '#E8503E') +
      disc(8, -92, 3.4, '#FFE07A') +
      disc(17, -92, 3.4, '#7AC8F0') +
      rect(-18, -62, 34, 24, '#2A1E50', 2),
  },
  aurora: {
    wide: 200,
    high: 120,
    tall: 4,
    drawing: times(14, i =>
      fill(
        `M${-98 + i * 14} ${-20 - 10 * Math.sin(i)}h14v-${70 + 20 * Math.sin(i * 1.7)}h-14Z`,
        i % 3 ? '#4AF0A8' : '#7A8AFF',
        { opacity: 0.6 },
      ),
    ),
  },
  icecube: {
    wide: 60,
    high: 56,
    tall: 0.1,
    drawing:
      fill('M-28 -42L0 -56L28 -42V-12L0 0L-28 -12Z', '#A8DCF0') +
      fill('M-28 -42L0 -56L28 -42L0 -28Z', '#E4F8FF') +
      fill('M0 -28L28 -42V-12L0 0Z', '#7AC0E0') +
      line('M-20 -32L-20 -18', '#FFFFFF', 3),
  },
  jetpack: {
    wide: 80,
    high: 96,
    tall: 0.42,
    drawing:
      [-20, 20]
        .map(
          x =>
            fill(`M${x - 16} -70C${x - 16} -98 ${x + 16} -98 ${x + 16} -70V-22H${x - 16}Z`, '#C8D0DA') +
            fill(`M${x + 2} -92C${x + 16} -90 ${x + 16} -78 ${x + 16} -70V-22H${x + 2}Z`, '#98A4B4') +
            fill(`M${x - 11} -22H${x + 11}L${x + 15} -10H${x - 15}Z`, '#3A3E4A') +
            fill(`M${x - 8} -10L${x} 4L${x + 8} -10Z`, '#FF9A3A'),
        )
        .join('') + rect(-10, -66, 20, 30, '#D84A38', 4),
  },
  centipede: {
    wide: 130,
    high: 26,
    tall: 0.07,
    drawing:
      times(9, i => line(`M${-50 + i * 12} -8l-5 8M${-50 + i * 12} -8l5 8`, '#5A2E22', 2.4)) +
      times(10, i => disc(-54 + i * 12, -13 - 2 * Math.sin(i), 8, i % 2 ? '#A8523A' : '#BC6446', 7)) +
      disc(62, -14, 9, '#8A3A2A') +
      line('M66 -20q8 -8 14 -4M68 -16q10 -2 12 4', '#5A2E22', 2) +
      disc(66, -16, 2, '#FFF0C8'),
  },
});
