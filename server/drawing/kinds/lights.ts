import { ball, box, line, pipe, plain, solid, times } from './strokes';

/** What glows in somebody's hand, and what else is as small and is played with, upright. */
export const lights = {
  sparkler: (c = '#8A929E') =>
    line('M0 160V-90', c, 11) +
    times(16, i => {
      const turn = (i / 16) * 2 * Math.PI;
      const far = i % 2 ? 64 : 104;
      const [x, y] = [Math.cos(turn), Math.sin(turn)];
      return line(`M${18 * x} ${-110 + 18 * y}L${far * x} ${-110 + far * y}`, i % 2 ? '#FFF6C8' : '#FFC24A', 9);
    }) +
    ball(0, -110, 26, '#FFFDF0', false),
  glowstick: (c = '#5AF06A') =>
    line('M0 -130V130', `${c}55`, 74) +
    line('M0 -130V130', c, 40) +
    line('M0 -124V110', '#FFFFFFCC', 12) +
    box(-22, 122, 44, 26, '#3A4256', 6),
  /** A blade of light, as long as a sword. */
  lightsword: (c = '#4AA8FF') =>
    line('M0 -300V70', `${c}55`, 62) +
    line('M0 -300V70', c, 36) +
    line('M0 -298V66', '#FFFFFF', 18) +
    box(-19, 70, 38, 112, '#8A929E', 5) +
    plain('M-19 92H19V104H-19ZM-19 118H19V130H-19ZM-19 144H19V156H-19Z', '#2A2E3C') +
    box(-25, 62, 50, 20, '#C8D0DC', 4),
  chopsticks: (c = '#A8603A') => pipe('M-6 150L-34 -150', c, 9) + pipe('M10 150L30 -150', c, 9),
  gamepad: (c = '#3A4256') =>
    solid(
      'M-90 -70H90C150 -70 176 70 150 92C120 116 84 60 60 44H-60C-84 60 -120 116 -150 92C-176 70 -150 -70 -90 -70Z',
      c,
    ) +
    line('M-84 -36V12M-108 -12H-60', '#F4F0FA', 15) +
    ball(66, -30, 12, '#E0503A', false) +
    ball(96, -4, 12, '#F2C23A', false) +
    ball(40, -4, 12, '#4AA0E0', false) +
    ball(68, 20, 12, '#5AC06A', false),
};
