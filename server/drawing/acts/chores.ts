import { ball, box, INK, line, moved, pipe, plain, solid, times } from '../kinds/strokes';
import type { Prop } from './tools';

/** What stands or hangs where somebody works or plays, each drawn round their feet as in `props`. */
export const chores = {
  vacuum: {
    hands: [
      [250, -520],
      [290, -500],
    ],
    before: k =>
      moved(
        pipe('M250 -540L300 -490L520 -40', '#9AA4B4', 13) +
          solid('M440 -46H640C660 -46 664 0 650 0H430C420 0 420 -40 440 -46Z', '#D8342E') +
          line('M290 -500C180 -380 40 -330 -150 -150', INK, 30) +
          line('M290 -500C180 -380 40 -330 -150 -150', '#5A6478', 18) +
          solid('M-420 -30C-430 -150 -340 -190 -240 -190C-160 -190 -130 -110 -140 -30Z', '#D8342E') +
          ball(-350, -34, 44, '#2A2E3A') +
          ball(-210, -34, 34, '#2A2E3A'),
        0,
        0,
        k,
      ),
    reach: 650,
  },
  mower: {
    hands: [
      [262, -530],
      [290, -520],
    ],
    before: k =>
      moved(
        pipe('M276 -530L430 -150', '#3A4256', 14) +
          solid('M390 -60L410 -170H640L690 -60Z', '#E0402E') +
          box(470, -230, 110, 64, '#2A2E3A') +
          ball(420, -52, 52, '#2A2E3A') +
          ball(420, -52, 20, '#D8DEE8') +
          ball(650, -52, 52, '#2A2E3A') +
          ball(650, -52, 20, '#D8DEE8') +
          times(8, i => line(`M${710 + i * 16} ${-20 - ((i * 37) % 90)}l14 -22`, '#5AA84A', 9)),
        0,
        0,
        k,
      ),
    reach: 800,
  },
  cradle: {
    hands: [
      [250, -330],
      [280, -320],
    ],
    before: k =>
      moved(
        solid('M250 -300H700L660 -90H290Z', '#B47C48') +
          line('M270 -230H680', '#8A5A34', 8) +
          ball(350, -330, 62, '#F0C8A0') +
          line('M322 -334q12 12 24 0M362 -334q12 12 24 0M346 -304q8 8 16 0', INK, 6) +
          solid('M400 -300C430 -390 620 -380 680 -300Z', '#F4F0FA') +
          line('M470 -360V-304M570 -360V-304', '#8AB8E8', 9) +
          pipe('M240 -50C380 20 580 20 710 -50', '#8A5A34', 18) +
          pipe('M320 -90V-24M630 -90V-24', '#8A5A34', 14),
        0,
        0,
        k,
      ),
    reach: 730,
  },
  washtub: {
    hands: [
      [260, -350],
      [300, -360],
    ],
    before: k =>
      moved(
        ball(430, -430, 84, '#F0C8A0') +
          solid('M340 -290C350 -360 510 -360 520 -290Z', '#F0C8A0') +
          line('M400 -440v8M456 -440v8M412 -404q18 16 36 0', INK, 8) +
          times(7, i => ball(300 + i * 56, -296 - (i % 2) * 22, 34, '#FFFFFF')) +
          solid('M230 -290H680L630 -20H280Z', '#8AB8D0') +
          line('M246 -220H664', '#5A8AA8', 9),
        0,
        0,
        k,
      ),
    reach: 700,
  },
  /** Of stone, with the fire in it. */
  hearth: {
    behind: k =>
      moved(
        solid('M420 0V-640C420 -960 980 -960 980 -640V0Z', '#A8A4A0') +
          times(12, i =>
            box(
              436 + (i % 4) * 134 - (Math.floor(i / 4) % 2) * 20,
              -330 + Math.floor(i / 4) * 110,
              122,
              96,
              i % 3 ? '#B8B2AA' : '#9A948E',
              10,
            ),
          ) +
          solid('M500 -400V-600C500 -800 900 -800 900 -600V-400Z', '#2A1410') +
          plain(
            'M540 -404C520 -520 600 -520 610 -620C660 -540 700 -600 710 -660C750 -580 800 -600 810 -540C870 -500 870 -440 856 -404Z',
            '#F2742E',
          ) +
          plain('M600 -404C600 -470 650 -480 670 -540C710 -480 770 -490 790 -404Z', '#FFD25A') +
          box(470, -416, 460, 40, '#8A847E'),
        0,
        0,
        k,
      ),
    other: [-120, 10],
    held: pipe('M-170 14L250 -20', '#B87A42', 15) + solid('M230 -44L420 -40V8L232 0Z', '#D8A468'),
    reach: 980,
    high: k => 0.9 * k,
  },
  mast: {
    behind: () =>
      box(70, -1560, 74, 1570, '#9A6238') +
      line('M107 -1500L-330 0M107 -1500L560 0', '#D8C8A8', 10) +
      times(5, i => line(`M${-270 + i * 76} ${-200 - i * 260}H${484 - i * 76}`, '#D8C8A8', 8)) +
      solid('M-220 -1440H440V-1400H-220Z', '#8A5A34'),
    reach: 480,
    high: () => 1.56,
  },
  ladder: {
    hands: [
      [-70, -1000],
      [76, -880],
    ],
    behind: () =>
      pipe('M-72 20L-70 -1520M78 20L76 -1520', '#B87A42', 17) +
      times(11, i => pipe(`M-70 ${-110 - i * 130}H76`, '#B87A42', 13)),
    reach: 200,
    high: () => 1.52,
  },
  /** Whoever looks out is seen above the sill. */
  sill: {
    behind: k =>
      moved(
        // The tower goes on above the picture, and below it.
        box(-440, -2400, 880, 3300, '#B8B0A8', 4) +
          times(32, i => box(-424 + (i % 4) * 216, -2380 + Math.floor(i / 4) * 380, 190, 70, '#A8A098', 8)) +
          solid('M-250 -560V-1140C-250 -1420 250 -1420 250 -1140V-560Z', '#2A2438'),
        0,
        0,
        k,
      ),
    before: k =>
      moved(
        box(-440, -560, 880, 1460, '#B8B0A8', 4) +
          times(20, i =>
            box(-424 + (i % 4) * 216 + (i > 3 ? 20 : 0), -470 + Math.floor(i / 4) * 230, 180, 70, '#A8A098', 8),
          ) +
          box(-300, -600, 600, 52, '#E8E2D8'),
        0,
        0,
        k,
      ),
    reach: 440,
    high: () => 1.5,
  },
  washline: {
    behind: k =>
      moved(
        pipe('M-420 0V-1090M800 0V-1090', '#8A5A34', 16) +
          line('M-420 -1070C0 -1000 400 -1000 800 -1070', '#F4F0FA', 8) +
          [
            ['#E0503A', 300],
            ['#F4F0FA', 470],
            ['#4A8AC8', 640],
            ['#F2C23A', -300],
          ]
            .map(([c, x]) =>
              solid(
                `M${Number(x) - 60} -1030L${Number(x) + 60} -1030L${Number(x) + 90} -960L${Number(x) + 52} -950V-790H${Number(x) - 52}V-950L${Number(x) - 90} -960Z`,
                String(c),
              ),
            )
            .join(''),
        0,
        0,
        k,
      ),
    held: solid('M-70 -6L70 -14L60 150H-54Z', '#9AD8B0'),
    reach: 820,
    high: k => 1.1 * k,
  },
  ironing: {
    hands: [
      [236, -476],
      [330, -520],
    ],
    before: k =>
      moved(
        pipe('M260 0L560 -420M560 0L260 -420', '#9AA4B4', 14) +
          solid('M140 -460H700C740 -450 740 -424 700 -420H140Z', '#8AB8E8') +
          solid('M400 -462L620 -466L640 -440L400 -438Z', '#FFFFFF') +
          solid('M280 -462H420C416 -510 380 -524 320 -520C290 -516 280 -490 280 -462Z', '#3A4256') +
          line('M306 -524C310 -560 370 -560 384 -522', INK, 15),
        0,
        0,
        k,
      ),
    reach: 740,
  },
  /** Somebody hangs from it by both hands. */
  bough: {
    behind: k =>
      moved(
        pipe('M-420 -1150C-200 -1180 100 -1130 560 -1190', '#8A5A34', 34) +
          [-330, -190, 330, 480]
            .map((x, i) => ball(x, -1230 - (i % 2) * 30, 84, i % 2 ? '#5AA84A' : '#6ABF5A'))
            .join(''),
        0,
        0,
        k < 1 ? 0.56 : 1,
      ),
    reach: 520,
    high: k => (k < 1 ? 0.75 : 1.34),
  },
  lowwall: {
    behind: k =>
      moved(
        box(-470, -570, 940, 576, '#B8886A', 4) +
          times(15, i =>
            box(
              -450 + (i % 5) * 184 + (Math.floor(i / 5) % 2) * 40,
              -500 + Math.floor(i / 5) * 170,
              150,
              90,
              '#A87456',
              8,
            ),
          ) +
          box(-500, -606, 1000, 52, '#D8C0A4'),
        0,
        0,
        k,
      ),
    reach: 500,
    high: k => 0.62 * k,
  },
  cord: {
    hands: [
      [26, -1010],
      [30, -860],
    ],
    behind: () =>
      line('M26 -2400C20 -1600 34 -900 24 60', INK, 30) + line('M26 -2400C20 -1600 34 -900 24 60', '#D8B48A', 17),
    reach: 260,
    high: () => 1.36,
  },
  barbell: {
    held:
      pipe('M-330 0H330', '#AEB8C8', 13) +
      [-300, 300]
        .map(x => box(x - 22, -130, 44, 260, '#2A2E3A', 12) + box(x + (x > 0 ? 26 : -66), -90, 40, 180, '#C83A2E', 12))
        .join(''),
    reach: 400,
    high: k => 1.4 * k,
  },
  mat: { behind: () => solid('M-560 -20L-500 -60H640L700 -20L640 12H-520Z', '#4A8AC8'), reach: 640 },
  nail: {
    held: moved(pipe('M0 30V-120', '#A8703E', 15) + solid('M-46 -160H50V-110H-46Z', '#5A6478'), 0, 0, 1, 24),
    before: k => moved(line('M330 -760H390', '#AEB8C8', 13) + line('M328 -776V-744', '#AEB8C8', 11), 0, 0, k),
    reach: 390,
  },
  hearts: {
    before: k =>
      times(3, i => {
        const [x, y, s] = [230 + i * 120, -800 - i * 90, 0.7 + i * 0.3];
        return moved(
          solid('M0 34C-70 -16 -44 -66 0 -34C44 -66 70 -16 0 34Z', '#E0406A'),
          x * k,
          y * (k < 1 ? 0.56 : 1),
          s * k,
        );
      }),
    reach: 520,
  },
  polish: {
    behind: k => moved(pipe('M-96 0V-222M84 0V-222', '#7A4A2A', 14) + box(-116, -236, 222, 30, '#9A6238'), 0, 0, k),
    held: line('M-8 10L-60 40', INK, 15) + line('M-8 10L-60 40', '#E0406A', 8),
  },
  match: {
    held: line('M0 0L60 -40', '#E8C890', 11) + solid('M60 -110C84 -70 84 -44 62 -34C40 -44 40 -70 60 -110Z', '#F2942E'),
    reach: 300,
  },
  pan: {
    held:
      line('M0 0L90 -16', INK, 28) +
      line('M0 0L90 -16', '#3A4256', 17) +
      solid('M84 -40H320C316 4 290 20 204 20C120 20 90 4 84 -40Z', '#3A4256') +
      moved(
        solid('M-92 0C-92 -30 92 -30 92 0C92 26 -92 26 -92 0Z', '#E8B46A') +
          line('M-70 -6C-30 -20 40 -20 70 -4', '#F8DCA8', 8),
        200,
        -250,
        1,
        -16,
      ),
    reach: 460,
  },
} satisfies Record<string, Prop>;
