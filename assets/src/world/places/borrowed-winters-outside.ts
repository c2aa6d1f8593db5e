/*
 * Draws the winter scenes outside a palace of ice: across the lake, on a broken bridge, from a
 * balcony at night, from straight above, and at a signpost in a storm. Each view builds its layers
 * from back to front and hands them to `plate`, so later ones hide the feet and edges of earlier
 * ones. The drawings fill a sheet 1000 wide and 1778 high, and many shapes begin outside it so
 * that no end shows. Scattered things take their sizes and places from `between`, which `many`
 * passes in together with an index.
 */
import { shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import { beam, place, stop } from '../../lib/svg';
import type { Places } from './kit';
import { bands, flakes, hill, orb, peaks, sky, stars, wood } from './kit/land';
import { down, fill, gloom, line, many, plate, rect, shine, thing, times, writing } from './kit/sheet';
import { near } from './kit/town';

/**
 * From darkest to lightest. The far peaks of the storm write the value of `DEEP` out again, so
 * they do not follow a change made here.
 */
export const [NIGHT, DEEP, ICE, FROST, SNOW] = ['#0E1A3E', '#24427E', '#6FA6D8', '#C2E2F4', '#F4FAFF'];

/**
 * A row hanging down from `y`. The second shape lights the right half, from the middle line to the
 * common tip. Give a `y` just above the sheet, as the balcony does with -6, and the flat tops stay
 * out of sight.
 */
export const icicles = (y: number, count: number, long: number, colour: string, seed = 3) =>
  many(count, seed, ({ between }, i) => {
    // `w` is half a width. With 18 of them the middles are about 57 apart, while a broad one
    // measures 68, so neighbours may overlap. With `long` at 150 they hang between 37.5 and 150.
    const [x, w, h] = [(i / count) * 1020 - 10, between(14, 34), long * between(0.25, 1)];
    return (
      fill(`M${x - w} ${y}H${x + w}L${x + w * 0.1} ${y + h}Z`, colour) +
      fill(`M${x} ${y}H${x + w}L${x + w * 0.1} ${y + h}Z`, '#FFFFFF', { opacity: 0.35 })
    );
  });

/** Where it is winter by itself. */
export const outsideThePalace: Places['views'] = {
  // The palace at dawn. From across the lake one sees what it is.
  dawn: () => {
    // A function, because the palace is drawn twice in different colours. A darker copy of the
    // right half lies over the whole outline and gives it a shaded side; both meet at 500, the
    // middle, so a change to one outline has to be made in the other. The windows take their
    // heights by index, which needs as many heights as places.
    const palace = (stone: string, lit: string) =>
      fill(
        'M130 640V420L190 250L250 420L300 480L380 300L420 170L460 300L480 420L500 90L520 420L540 300L580 170L620 300L700 480L750 420L810 250L870 420V640Z',
        stone,
      ) +
      fill('M500 90L520 420L540 300L580 170L620 300L700 480L750 420L810 250L870 420V640H500Z', shade(stone, 0.18)) +
      rect(130, 580, 740, 60, shade(stone, 0.28)) +
      [190, 420, 500, 580, 810]
        .map((x, i) => fill(`M${x} ${[450, 380, 330, 380, 450][i]}l26 44l-26 44l-26 -44Z`, lit))
        .join('') +
      times(11, i => rect(170 + i * 62, 596, 20, 30, lit, 10));
    // The reflection is the palace turned upside down by 1290 - y: its base at 640 comes to 650,
    // and the spire at 90 to 1200. It is painted after the lake, whose colours show through it,
    // and the strip of snow at 632 covers the seam.
    return plate(
      [
        sky(['#8A7AC8', '#F2A8B8', '#FFE2C0'], 640),
        orb(500, 500, 260, '#FFF2D8'),
        peaks(640, 200, '#B8A0D0', { seed: 3, count: 5, snow: '#FFFFFF' }),
        palace('#5E92D0', '#FFE08A'),
        wood('fir', 660, 90, '#3E5E9A', { count: 9, to: 200 }) +
          wood('fir', 660, 90, '#3E5E9A', { count: 9, from: 800 }),
        rect(0, 640, 1000, 1140, down(['#F2B8C4', '#8A90D0', '#3E5AA0'], 640, 1400)),
        `<g transform="translate(0 1290) scale(1 -1)" opacity=".62">${palace('#4A78BC', '#FFE2A8')}</g>`,
        many(50, 5, ({ between }) => {
          // Flat ripples, which begin at 660 to stay off the far shore. Those that fall low on the
          // sheet are hidden by the bank of snow, painted after them.
          const [x, y, long] = [between(-40, 960), between(660, 1500), between(40, 160)];
          return fill(`M${x} ${y}q${long / 2} -8 ${long} 0q${-long / 2} 8 ${-long} 0Z`, '#FFFFFF', { opacity: 0.35 });
        }),
        rect(0, 632, 1000, 16, SNOW, 8),
        fill('M-20 1500C240 1400 460 1530 640 1480C800 1440 900 1490 1020 1450V1800H-20Z', SNOW),
        thing('sled', 760, 1610, 130, { colour: '#C8404E' }),
      ],
      { dark: [gloom('foot', 220, 0.2)] },
    );
  },
  // A bridge of ice, and no far side: whoever went home stopped here, as if they had left something behind.
  mist: () =>
    plate(
      [
        sky(['#8AB4DC', '#C8E2F2', '#F4FAFF'], 1200),
        peaks(820, 420, '#A8C8E6', { seed: 4, count: 3, snow: SNOW }),
        bands(420, 900, 9, '#FFFFFF', { opacity: 0.7 }),
        fill('M-20 400H190L230 520L170 700L220 960L150 1300L200 1778H-20Z', '#4A78B4') +
          fill('M-20 400H190L210 450L-20 470Z', SNOW) +
          fill('M100 470L170 700L110 980L150 1300L100 1778H-20V470Z', '#5E92C8'),
        // Half an arch, and then nothing.
        fill(
          'M130 520C300 380 520 350 740 400L760 430L716 452L742 486L690 496L700 530C540 470 380 560 300 760L180 980Z',
          ICE,
        ) + fill('M130 520C300 380 520 350 740 400L744 424C520 378 300 410 150 560Z', SNOW),
        times(7, i => {
          const x = 230 + i * 78;
          // The posts follow the arch. The first stands at about 447, the fifth at 378, the
          // highest, and the seventh has come down only to 397, because the bridge breaks off
          // before its far side.
          const y = 478 - Math.sin(((i + 1) / 8) * Math.PI * 0.8) * 100;
          // The post reaches 20 below that line, so its foot sinks into the bridge.
          return rect(x, y - 70, 15, 90, FROST, 7) + fill(circle(x + 7, y - 78, 13), SNOW);
        }),
        times(8, i => fill(`M${470 + i * 29} ${512 - i * 3}h22l-10 ${50 + (i % 3) * 44}Z`, FROST)),
        // One small boot with a hole.
        place(
          fill('M-34 -110H18V-44C20 -22 70 -24 74 10H-34Z', '#A84A3A') +
            rect(-38, -118, 60, 20, '#F2D8C0', 6) +
            fill(circle(40, -8, 10, 8), NIGHT),
          { x: 640, y: 398 },
        ),
        wood('fir', 1500, 170, '#6A94C4', { count: 9, seed: 2 }),
        bands(1000, 1600, 9, '#FFFFFF', { opacity: 0.75, seed: 8 }),
      ],
      { dark: [gloom('foot', 300, 0.15)], light: [shine(860, 420, 460, '#FFFFFF', 0.6)] },
    ),
  // The balcony, at four in the morning.
  night: () => {
    /** Northern lights: one long curtain, seen from below. */
    const curtain = (y: number, high: number, wave: number, colours: [string, string], seed: number) =>
      many(70, seed, ({ between }, i) => {
        // The strips are 17 wide and 15 apart, so they overlap a little and leave no gaps. Seventy
        // of them run from -20 to 1032, past both edges.
        const x = i * 15 - 20;
        // A slow wave of about one turn across the sheet, and a smaller one some two and a half
        // times as quick. Together they move the foot by at most 146 up or down; `wave` shifts
        // both, so two curtains do not run alike.
        const foot = y + Math.sin(i * 0.09 + wave) * 110 + Math.sin(i * 0.23 + wave) * 36;
        // The uneven tops make the rays: with `high` at 430, a strip is between 258 and 430 tall.
        const top = foot - high * between(0.6, 1);
        // The gradient runs over the strip's own height: nothing at the top, the second colour
        // halfway, the first at its brightest just above the foot, and then out again.
        return rect(
          x,
          top,
          17,
          foot - top,
          beam(
            [stop(0, colours[1], 0), stop(0.55, colours[1], 0.4), stop(0.9, colours[0], 0.95), stop(1, '#F2FFE8', 0)],
            0,
            top,
            0,
            foot,
          ),
        );
      });
    // Both curtains come before the peaks, which therefore stand dark against them. The snow lies
    // over the top of the railing, with a hollow pressed into it at the middle.
    return plate(
      [
        sky(['#070C26', '#14265E', '#2E5A8A'], 900),
        stars(130, 800),
        curtain(470, 430, 0.4, ['#5AF2BE', '#7A5AE8'], 4),
        curtain(640, 470, 2.6, ['#7AFFC8', '#3A8AE0'], 9),
        peaks(860, 330, '#2A4A86', { seed: 12, count: 5, snow: '#A8F0DC' }),
        wood('fir', 930, 170, '#142650', { count: 15 }),
        fill('M-20 900C300 870 700 880 1020 910V1300H-20Z', '#142650'),
        near.rail(1130, '#7AA8CC', { gap: 125, thick: 44 }),
        rect(-10, 1080, 1020, 40, SNOW, 18),
        fill(circle(500, 1084, 130, 22), SNOW),
        // Whoever stood here last has left in a hurry, and on one foot.
        thing('highheels', 700, 1090, 150, { colour: '#D8304A' }),
        fill('M-20 1520C260 1470 700 1500 1020 1540V1800H-20Z', '#C2DCF0'),
        icicles(-6, 18, 150, FROST, 8),
      ],
      {
        dark: [gloom('foot', 460, 0.5), gloom('left', 160, 0.35), gloom('right', 160, 0.35)],
        light: [shine(500, 480, 620, '#8AFFD8', 0.35)],
      },
    );
  },
  // The palace as the snow sees it. One sleigh has gone round, and round again.
  snow: () => {
    // The middle of the palace, from which its arms and the tracks are measured. The sleigh
    // further down has fixed numbers instead: 780, 950 is about 480 from here, just at the outer
    // track of 470. Whoever moves the middle has to move the sleigh as well.
    const [x, y] = [500, 560];
    // The palace is a snowflake: one arm drawn upwards and turned six times by 60 degrees. The
    // roofs are circles with six wedges, each filling half of its sixth, as 1.047 is a sixth of a
    // turn and 0.52 half of that. The tracks consist of two half circles each, since an SVG arc
    // that ends where it starts draws nothing.
    return plate(
      [
        rect(0, 0, 1000, 1778, '#DCEAF6'),
        many(26, 5, ({ between }) =>
          fill(circle(between(0, 1000), between(0, 1778), between(60, 190), between(30, 90)), '#FFFFFF', {
            opacity: 0.6,
          }),
        ),
        line(`M${x - 470} ${y}a470 470 0 1 0 940 0a470 470 0 1 0 -940 0`, '#A8C4E0', 8) +
          line(`M${x - 446} ${y}a446 446 0 1 0 892 0a446 446 0 1 0 -892 0`, '#A8C4E0', 8),
        times(
          6,
          i =>
            `<g transform="rotate(${i * 60} ${x} ${y})">${
              rect(x - 34, y - 390, 68, 390, '#4A78B4') +
              rect(x - 34, y - 390, 34, 390, ICE) +
              [-1, 1]
                .map(side =>
                  [0, 1]
                    .map(
                      k =>
                        `<g transform="translate(${x} ${y - 210 - k * 90}) rotate(${side * 56})">${rect(-17, -120 + k * 30, 34, 120 - k * 30, side < 0 ? ICE : '#4A78B4')}${fill(circle(0, -120 + k * 30, 27), DEEP)}${fill(circle(0, -120 + k * 30, 13), SNOW)}</g>`,
                    )
                    .join(''),
                )
                .join('') +
              fill(circle(x, y - 394, 52), DEEP) +
              times(6, k =>
                fill(
                  `M${x} ${y - 394}L${x + Math.cos(k * 1.047) * 50} ${y - 394 + Math.sin(k * 1.047) * 50}L${x + Math.cos(k * 1.047 + 0.52) * 50} ${y - 394 + Math.sin(k * 1.047 + 0.52) * 50}Z`,
                  FROST,
                ),
              ) +
              rect(x - 13, y - 330, 26, 26, '#FFD88A', 6)
            }</g>`,
        ),
        fill(circle(x, y, 130), DEEP) +
          times(6, k =>
            fill(
              `M${x} ${y}L${x + Math.cos(k * 1.047) * 126} ${y + Math.sin(k * 1.047) * 126}L${x + Math.cos(k * 1.047 + 0.52) * 126} ${y + Math.sin(k * 1.047 + 0.52) * 126}Z`,
              FROST,
            ),
          ) +
          fill(circle(x, y, 34), SNOW),
        place(
          rect(-44, -70, 88, 140, '#C8404E', 20) +
            rect(-30, -40, 60, 70, '#7A2434', 10) +
            line('M-54 -100V90M54 -100V90', '#C8963A', 9),
          { x: 780, y: 950, turn: 50 },
        ),
        many(9, 3, ({ between }) => {
          // Firs from above. The outer track ends at 1030, and even the largest tree, 84 from
          // middle to tip, stays below 1066, so none stands in the sleigh's way.
          const [tx, ty, r] = [between(60, 940), between(1150, 1700), between(46, 84)];
          // Eight points, 45 degrees apart, in two blues by turns, so that the branches can be
          // told from each other.
          return (
            times(
              8,
              k =>
                `<g transform="rotate(${k * 45} ${tx} ${ty})">${fill(`M${tx - r * 0.3} ${ty}L${tx} ${ty - r}L${tx + r * 0.3} ${ty}Z`, k % 2 ? '#2E5A8E' : '#3E6EA4')}</g>`,
            ) + fill(circle(tx, ty, r * 0.2), SNOW)
          );
        }),
        flakes(110, '#FFFFFF', { size: 16 }),
      ],
      { dark: [gloom('foot', 260, 0.2)] },
    );
  },
  // The pass. All roads lead the same way, and it is not home.
  storm: () =>
    plate(
      [
        sky([NIGHT, '#2E5090', '#7AA2D0'], 1200),
        peaks(900, 560, '#24427E', { seed: 12, count: 3, snow: FROST }),
        hill(980, 80, '#5E8CC4', { seed: 4, to: SNOW }),
        rect(478, 250, 44, 1000, '#4A3A4E') + rect(478, 250, 14, 1000, '#6A566A'),
        (
          [
            ['WINTER', 320, 1],
            ['WINTER', 460, -1],
            ['WINTER', 600, 1],
            ['SPRING', 760, -1],
          ] as const
        )
          .map(([word, y, way], i) =>
            place(
              place(fill('M-190 -50H190L250 0L190 50H-190Z', i === 3 ? '#C8A24E' : '#7A5A4E'), { flip: way < 0 }) +
                writing(word, way * 10, 4, 50, i === 3 ? NIGHT : SNOW, 7) +
                fill('M-196 -50Q-100 -86 0 -62T196 -50V-42H-196Z', SNOW) +
                times(7, k => fill(`M${-170 + k * 54} 50h24l-12 ${40 + ((k * 5 + i) % 4) * 22}Z`, FROST)),
              { x: 500 + way * 70, y, turn: i === 3 ? 24 : way * -2 },
            ),
          )
          .join(''),
        fill('M440 262Q500 170 560 262Z', SNOW),
        // Somebody has left it a scarf.
        fill('M462 880Q500 910 538 880V930Q500 960 462 930Z', '#C8404E') +
          fill('M520 910C640 900 700 960 820 930L830 980C700 1010 640 960 520 960Z', '#C8404E'),
        fill('M-20 1270C200 1150 420 1260 600 1190C780 1130 900 1200 1020 1160V1800H-20Z', SNOW),
        many(60, 8, ({ between }) => {
          // Streaks of driven snow. They may start 200 left of the sheet, so the left edge is not
          // left empty, and with lengths up to 420 some run out on the right.
          const [x, y, long] = [between(-200, 900), between(0, 1700), between(120, 420)];
          // Every streak ends 26 lower than it starts, so they all drive the same way; only the
          // bend in the middle and the thickness differ.
          return line(`M${x} ${y}q${long / 2} ${between(-20, 10)} ${long} 26`, '#FFFFFF', between(3, 9), {
            opacity: 0.55,
          });
        }),
      ],
      { dark: [gloom('top', 260, 0.3), gloom('foot', 260, 0.2)] },
    ),
};
