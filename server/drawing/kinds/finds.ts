import { ball, disc, INK, line, moved, solid, times } from './strokes';

/** Small things that lie on desks and hang in kitchens. */
export const finds = {
  compass: (c = '#D9A84A') =>
    ball(0, -128, 24, c) +
    ball(0, 20, 130, c) +
    ball(0, 20, 104, '#FBF6E4') +
    times(8, i => moved(line('M0 -96V-80', INK, i % 2 ? 5 : 9), 0, 20, 1, i * 45)) +
    moved(solid('M-17 0L0 -78L17 0Z', '#D8342E') + solid('M-17 0L0 78L17 0Z', '#5A6A8A'), 0, 20, 1, 32) +
    ball(0, 20, 9, INK, false),
  wheatear: (c = '#E0B04A') =>
    line('M0 150C-4 60 4 -20 0 -110', '#A87A2E', 12) +
    times(5, i =>
      [-1, 1]
        .map(side =>
          solid(
            `M0 ${40 - i * 36}C${side * 14} ${10 - i * 36} ${side * 50} ${-4 - i * 36} ${side * 58} ${-30 - i * 36}C${side * 62} ${6 - i * 36} ${side * 44} ${40 - i * 36} 0 ${40 - i * 36}Z`,
            c,
          ),
        )
        .join(''),
    ) +
    solid('M0 -104C-24 -130 -14 -164 0 -184C14 -164 24 -130 0 -104Z', c),
  handfan: (c = '#D8344E') =>
    times(9, i => {
      const [a, b] = [(-160 + i * 15.6) * (Math.PI / 180), (-160 + (i + 1) * 15.6) * (Math.PI / 180)];
      const at = (turn: number, far: number) => `${Math.cos(turn) * far} ${120 + Math.sin(turn) * far}`;
      return solid(`M${at(a, 80)}L${at(a, 250)}L${at(b, 250)}L${at(b, 80)}Z`, i % 2 ? c : '#F8DCC0');
    }) +
    times(10, i => {
      const turn = (-160 + i * 15.6) * (Math.PI / 180);
      return line(`M0 120L${Math.cos(turn) * 84} ${120 + Math.sin(turn) * 84}`, '#8A5A34', 8);
    }) +
    ball(0, 120, 13, '#F2C23A'),
  cigarette: () =>
    line('M-60 -20L60 -50', INK, 34) +
    line('M-20 -30L60 -50', '#FFFFFF', 22) +
    line('M-60 -20L-24 -29', '#E8A050', 22) +
    ball(64, -51, 12, '#FF7A3A', false) +
    line('M74 -66C110 -110 60 -150 100 -220', '#FFFFFFAA', 11),
  fireball: (c = '#FF8A2E') =>
    solid(
      'M0 120C-90 120 -130 40 -104 -30C-96 0 -76 10 -66 -4C-70 -80 -20 -110 -26 -180C40 -150 60 -90 64 -50C80 -60 86 -80 84 -100C130 -40 130 110 0 120Z',
      c,
    ) + solid('M0 104C-50 104 -70 50 -46 8C-36 30 -20 20 -18 -10C-6 -50 10 -60 6 -96C50 -50 76 96 0 104Z', '#FFE06A'),
  lizard: (c = '#6AB04A') =>
    line('M-70 96C-150 110 -190 60 -160 20', INK, 30) +
    line('M-70 96C-150 110 -190 60 -160 20', c, 17) +
    times(
      2,
      i =>
        line(`M${-40 + i * 90} 104L${-64 + i * 100} 146`, INK, 26) +
        line(`M${-40 + i * 90} 104L${-64 + i * 100} 146`, c, 13),
    ) +
    disc(-4, 92, 92, 30, c) +
    disc(104, 70, 48, 28, c) +
    ball(116, 58, 8, INK) +
    line('M150 78L184 84', '#D8342E', 6) +
    times(4, i => ball(-56 + i * 36, 82, 7, '#F2D24A', false)),
};
