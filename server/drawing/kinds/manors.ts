import { ball, box, darker, INK, line, paler, plain, solid, times } from './strokes';

const arched = (x: number, y: number, wide = 20, high = 40, tone = '#FFE49A') =>
  solid(`M${x - wide / 2} ${y}v${-high + wide / 2}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0v${high - wide / 2}Z`, tone) +
  line(`M${x} ${y}v${-high}`, '#0A0613', 3);
const gable = (x: number, low: number, wide: number, high: number, tone: string) =>
  solid(`M${x - wide / 2} ${low}L${x} ${low - high}L${x + wide / 2} ${low}Z`, tone);

/** What is too grand for a house or a boat. */
export const manors = {
  /** From one rock to the other, over nothing. */
  ropebridge: (c = '#A8703E') => {
    const low = (part: number) => -60 + 4 * part * (1 - part) * 90;
    const planks = times(15, i => box(-214 + i * 28, low((i + 0.5) / 15) - 8, 24, 18, i % 2 ? c : darker(c, 0.14), 3));
    const ropes = times(8, i => line(`M${-210 + i * 60} ${low(i / 7) - 74}V${low(i / 7)}`, '#C8A060', 6));
    const rock = (side: number) =>
      solid(`M${side * 210} -70L${side * 330} -84V150H${side * 250}L${side * 236} 40Z`, '#8A8694') +
      plain(`M${side * 214} -66L${side * 330} -80V-58L${side * 218} -46Z`, '#7AB05A');
    const rail = 'M-212 -136Q0 64 212 -136';
    return rock(-1) + rock(1) + ropes + planks + line(rail, INK, 18) + line(rail, '#C8A060', 9);
  },
  /** Over a stream, with a rail on each side. */
  archbridge: (c = '#A8703E') => {
    const way = (up: number) => `C-120 ${10 - up} 120 ${10 - up} 250 ${118 - up}`;
    const posts = times(7, i => {
      const part = i / 6;
      const y = 118 - 4 * part * (1 - part) * 81;
      return (
        line(`M${-250 + part * 500} ${y}v-74`, INK, 19) + line(`M${-250 + part * 500} ${y}v-74`, darker(c, 0.12), 10)
      );
    });
    const rail = `M-250 46${way(72)}`;
    return (
      plain('M-300 150C-300 122 -130 112 0 112C130 112 300 122 300 150C300 176 -300 176 -300 150Z', '#6AA8D0') +
      line('M-150 146C-60 138 60 138 160 148', '#D8F0FF', 6) +
      solid(`M-250 118${way(0)}L250 156C130 62 -130 62 -250 156Z`, c) +
      line(`M-236 138C-120 42 120 42 236 138`, darker(c, 0.3), 5) +
      posts +
      line(rail, INK, 24) +
      line(rail, c, 13)
    );
  },
  mansion: (c = '#8A8094') => {
    const roof = '#3E3A56';
    const turret = (x: number) =>
      solid(`M${x - 34} 150V-70H${x + 34}V150Z`, paler(c, 0.14)) +
      gable(x, -64, 88, 104, roof) +
      line(`M${x} -168V-192`, '#0A0613', 6) +
      ball(x, -194, 6, '#D9A24A') +
      arched(x, -16, 22, 42) +
      arched(x, 50, 22, 42) +
      arched(x, 116, 22, 42);
    return (
      box(-86, -150, 26, 70, '#6A4A4A') +
      box(62, -150, 26, 70, '#6A4A4A') +
      solid('M-176 150V-20H176V150Z', c) +
      solid('M-176 -14L-132 -100H132L176 -14Z', roof) +
      line('M-150 -40H150M-140 -66H140', darker(roof, 0.4), 4) +
      solid('M-58 150V-50L0 -132L58 -50V150Z', paler(c, 0.1)) +
      line('M-70 -40L0 -138L70 -40', roof, 15) +
      ball(0, -64, 17, '#FFE49A') +
      [-112, -78, 78, 112].map(x => arched(x, 40, 20, 38) + arched(x, 112, 20, 42)).join('') +
      [-28, 0, 28].map(x => arched(x, 24, 18, 44)).join('') +
      solid('M-40 150V74H40V150Z', darker(c, 0.35)) +
      arched(0, 150, 42, 64, '#4A2A24') +
      line('M-52 72H52', paler(c, 0.4), 11) +
      solid('M-56 150H56L70 168H-70Z', '#A8A2B0') +
      turret(-166) +
      turret(166)
    );
  },
  /** With shields along its side, and the head of a dragon. */
  longship: (c = '#8A5430') =>
    line('M0 40V-190', '#0A0613', 17) +
    line('M0 40V-190', '#7A4E2E', 7) +
    solid(
      'M-110 -170C-40 -190 40 -190 110 -170C130 -110 130 -60 116 -6C40 -24 -40 -24 -116 -6C-130 -60 -130 -110 -110 -170Z',
      '#F4E8D0',
    ) +
    [-84, -28, 28, 84]
      .map(x => plain(`M${x - 14} ${-177 + Math.abs(x) / 12}h28l4 ${156 + Math.abs(x) / 20}h-36Z`, '#C8342E'))
      .join('') +
    line('M-124 -170H124', '#5A3424', 11) +
    solid(
      'M-196 30C-226 -10 -232 -64 -206 -96C-190 -112 -166 -104 -168 -84C-176 -90 -188 -86 -188 -70C-190 -40 -178 -4 -150 26C-60 50 60 50 150 26C180 -6 196 -60 190 -110L232 -96L262 -112L244 -134L206 -154L186 -140L166 -150C160 -110 160 -60 146 -20L196 30C180 90 130 124 60 126H-60C-130 124 -180 90 -196 30Z',
      c,
    ) +
    ball(206, -128, 6, '#FFE49A') +
    line('M-176 62C-80 88 80 88 176 62M-150 92C-70 110 70 110 150 92', darker(c, 0.4), 5) +
    times(7, i => {
      const x = -132 + i * 44;
      const y = 40 - (x / 60) ** 2;
      return ball(x, y, 22, ['#C8342E', '#E8C25A', '#3A5A8A'][i % 3]!) + ball(x, y, 6, '#C8CCDA');
    }),
};
