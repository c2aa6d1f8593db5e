import {
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedShape,
  inkedTube,
  inkLine,
  repeatDrawing,
  transformDrawing,
} from '../../../art/creatures/kinds/drawingKit';
import type { ActionProp } from './tools';

const rounds = (top: number, count: number, half: number) =>
  repeatDrawing(count, i => {
    const y = top + i * 34;
    const round = `M${-half} ${y - 8}Q0 ${y + 22} ${half} ${y - 8}`;
    return inkLine(round, INK_COLOUR, 28) + inkLine(round, '#D8B070', 18);
  });

const bars = (xs: readonly number[], colour: string) => xs.map(x => inkedTube(`M${x} -1180V0`, colour, 20)).join('');

const threads = (d: string) => inkLine(d, '#7A6A4A', 13) + inkLine(d, '#EADCB4', 7);

const JAR =
  'M-230 -1210V-1120C-330 -1080 -370 -980 -370 -880V-60C-370 20 -330 50 -260 50H260C330 50 370 20 370 -60V-880C370 -980 330 -1080 230 -1120V-1210Z';
export const MOTION_LINES = inkLine('M500 -510Q560 -500 584 -430M540 -570Q630 -560 660 -450', '#FFFFFF', 11);
const BOOKS = ['#C8402E', '#3A7AB0', '#E0B23A', '#4A8A5A'];

const ray = (i: number, far: number) => {
  const turn = (i * Math.PI) / 6 + 0.2;
  return `${Math.round(Math.cos(turn) * far)} ${Math.round(Math.sin(turn) * far - 560)}`;
};
const ring = (far: number) =>
  `M${ray(0, far)}${repeatDrawing(12, i => `Q${ray(i + 0.5, far * 0.84)} ${ray(i + 1, far)}`)}`;

export const captivityProps = {
  bonds: {
    hands: [
      [-128, -470],
      [132, -470],
    ],
    behind: k => transformDrawing(inkedBox(-52, -1240, 104, 1250, '#8A5A34'), 0, 0, k < 1 ? 0.76 : 1),
    before: k => transformDrawing(rounds(-650, 5, 158), 0, 0, k < 1 ? 0.6 : 1),
    high: k => (k < 1 ? 0.94 : 1.24),
  },
  treebonds: {
    hands: [
      [-128, -470],
      [132, -470],
    ],
    before: k => transformDrawing(rounds(-650, 5, 158), 0, 0, k < 1 ? 0.6 : 1),
  },
  chairbonds: {
    hands: [
      [-96, -290],
      [120, -290],
    ],
    behind: k =>
      transformDrawing(
        inkedTube('M-150 0V-560M140 0V-220', '#7A4A2A', 18) +
          inkedBox(-170, -236, 330, 34, '#9A6238') +
          inkedBox(-182, -580, 70, 360, '#9A6238'),
        0,
        0,
        k,
      ),
    before: k => transformDrawing(rounds(-448, 4, 150), 0, 0, k < 1 ? 0.66 : 1),
    reach: 300,
  },
  cagebars: {
    hands: [
      [-104, -600],
      [104, -600],
    ],
    behind: k =>
      transformDrawing(
        flatShape('M-330 0V-1180H330V0Z', '#2A243866') + bars([-250, -80, 90, 260], '#5A6070'),
        0,
        0,
        k < 1 ? 0.74 : 1,
      ),
    before: k =>
      transformDrawing(
        bars([-330, -220, -104, 104, 220, 330], '#8A92A6') +
          inkedBox(-370, -1230, 740, 60, '#6A7288') +
          inkedBox(-370, -30, 740, 60, '#6A7288'),
        0,
        0,
        k < 1 ? 0.74 : 1,
      ),
    reach: 390,
    high: k => (k < 1 ? 0.92 : 1.24),
  },
  jarglass: {
    hands: [
      [-130, -640],
      [136, -660],
    ],
    behind: k => transformDrawing(flatShape(JAR, '#BFE4E8'), 0, 0, k < 1 ? 0.76 : 1),
    before: k =>
      transformDrawing(
        inkLine(JAR, INK_COLOUR, 22) +
          inkLine(JAR, '#D4F0F4', 12) +
          inkLine('M-290 -860Q-320 -500 -296 -200M-240 -930L-236 -960', '#FFFFFF', 22) +
          inkedBox(-270, -1330, 540, 130, '#B98A50', 26),
        0,
        0,
        k < 1 ? 0.76 : 1,
      ),
    reach: 420,
    high: k => (k < 1 ? 1.02 : 1.34),
  },
  doorpanes: {
    hands: [
      [-120, -660],
      [128, -700],
    ],
    behind: k => transformDrawing(flatShape('M-470 0V-1240H470V0Z', '#6A90A888'), 0, 0, k < 1 ? 0.74 : 1),
    before: k =>
      transformDrawing(
        flatShape('M-170 0V-1200H170V0Z', '#DFF2FA22') +
          inkLine('M-110 -1060L-20 -1170M-120 -880L60 -1110', '#FFFFFF', 12) +
          [-450, -190, 190, 450].map(x => inkedTube(`M${x} -1220V0`, '#C8A04A', 26)).join('') +
          inkedTube('M-176 -520H-60M60 -520H176', '#C8A04A', 18) +
          inkedBox(-490, -1300, 980, 90, '#C8A04A') +
          inkedBox(-490, -14, 980, 34, '#8A6A2A'),
        0,
        0,
        k < 1 ? 0.74 : 1,
      ),
    reach: 500,
    high: k => (k < 1 ? 0.98 : 1.31),
  },
  nets: {
    before: k =>
      transformDrawing(
        threads(
          `${repeatDrawing(8, i => `M${-300 + i * 86} ${-1060 + Math.abs(i - 3.5) * 60}L${-420 + i * 120} 20`)}${repeatDrawing(9, i => `M${-230 - i * 22} ${-960 + i * 118}Q0 ${-900 + i * 122} ${230 + i * 22} ${-960 + i * 118}`)}`,
        ) + threads('M0 -1120C-180 -1100 -260 -1000 -300 -820L-430 20H430L300 -820C260 -1000 180 -1100 0 -1120'),
        0,
        0,
        k < 1 ? 0.76 : 1,
      ),
    reach: 440,
    high: k => (k < 1 ? 0.86 : 1.13),
  },
  spiderwebs: {
    behind: () =>
      inkLine(
        `${repeatDrawing(12, i => `M0 -560L${ray(i, 760)}`)}${[180, 330, 480, 630].map(ring).join('')}`,
        '#FFFFFF',
        11,
      ),
    before: () =>
      inkLine('M-260 -470Q0 -380 270 -480M-240 -300Q0 -220 230 -310M-200 -640Q0 -560 210 -650', '#FFFFFF', 11),
    reach: 700,
    high: () => 1.3,
  },
  drift: {
    before: () =>
      flatShape(
        'M-560 40C-440 0 -330 -40 -220 -86C-120 -130 130 -130 220 -82C330 -40 450 0 560 40C400 90 -400 90 -560 40Z',
        '#E4CFA0',
      ) +
      inkLine('M-330 -36C-290 -54 -250 -72 -220 -86C-120 -130 130 -130 220 -82C250 -70 290 -54 330 -36', '#B89A62', 9),
    reach: 520,
  },
  tableedge: {
    hands: [undefined, [300, -520]],
    before: k =>
      transformDrawing(
        inkedBox(150, -500, 300, 36, '#B47C48') +
          inkedShape('M190 -464h34l-6 464h-20Z', '#8A5A34') +
          inkedShape('M380 -464h34l-4 464h-22Z', '#8A5A34') +
          MOTION_LINES,
        0,
        0,
        k,
      ),
    reach: 760,
  },
  bookshelfedge: {
    hands: [undefined, [300, -520]],
    before: k =>
      transformDrawing(
        inkedBox(150, -500, 300, 500, '#9A6238') +
          inkedBox(176, -470, 248, 214, '#5A3A22') +
          inkedBox(176, -232, 248, 214, '#5A3A22') +
          repeatDrawing(10, i => {
            const high = 130 + ((i * 37) % 50);
            return inkedBox(182 + (i % 5) * 44, (i < 5 ? -258 : -20) - high, 38, high, BOOKS[i % 4]!, 3);
          }) +
          MOTION_LINES,
        0,
        0,
        k,
      ),
    reach: 760,
  },
} satisfies Record<string, ActionProp>;
