import { flowers } from './plants';
import { line, moved, paler, solid, times } from './strokes';

const POT = 'M-46 0H46C30 40 96 60 90 110C84 150 50 160 0 160C-50 160 -84 150 -90 110C-96 60 -30 40 -46 0Z';
const GLAZE = '#3A7AB8';

const rose = (c: string) =>
  solid('M-62 -10C-70 40 -40 66 0 68C40 66 70 40 62 -12C44 -44 -44 -44 -62 -10Z', c) +
  solid('M-44 -16C-46 -52 -12 -64 8 -56C40 -62 56 -36 46 -10C36 24 -36 24 -44 -16Z', c) +
  line('M-28 -14C-28 -38 6 -44 18 -28C28 -10 4 6 -8 -6M-54 14C-26 46 26 46 54 12', '#5A0F22', 6);

const PLACES = [
  [-84, -104, -24],
  [84, -104, 24],
  [-40, -176, -10],
  [46, -180, 12],
  [0, -112, 0],
] as const;

const full = (flower: string) =>
  times(5, i => line(`M0 40Q${PLACES[i]![0] * 0.3} -30 ${PLACES[i]![0]} ${PLACES[i]![1]}`, '#2E7A42', 10)) +
  times(4, i =>
    moved(solid('M0 0C30 -40 90 -50 124 -20C90 20 40 26 0 0Z', '#3E9448'), 0, -20, 0.9, [200, 236, -20, -56][i]),
  ) +
  PLACES.map(([x, y, turn]) => moved(flower, x, y, 1, turn)).join('') +
  solid(POT, GLAZE) +
  line('M-76 96C-40 116 40 116 76 96', paler(GLAZE, 0.6), 9);

export const vases = {
  rosevase: (c = '#D8344E') => full(rose(c)),
  tulipvase: (c?: string) => full(moved(flowers.tulip(c), 0, 40, 0.62)),
  sunflowervase: (c?: string) => full(moved(flowers.sunflower(c), 0, 34, 0.56)),
};
