import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, place, rect, starlight, times } from '../../kit';

/** A room by moonlight. */

export const room = (now: number, time: number) =>
  rect(-1400, -1400, 2800, 1640, beam(['#2A2E66', '#5A5A9E', '#464884'], 0, -700, 0, 240)) +
  times(24, i => rect(-1380 + i * 118, -1400, 44, 1640, '#6E6EB4', 0, { opacity: 0.22 })) +
  rect(-1400, 200, 2800, 40, '#2A2A5A') +
  rect(-1400, 238, 2800, 1300, beam(['#5E4A74', '#2A2244'], 0, 238, 0, 760)) +
  times(15, i => line(`M${-1000 + i * 143} 242L${-2300 + i * 330} 1400`, '#3A2E56', 6)) +
  place(
    rect(-106, -150, 212, 300, '#2A2448', 8) +
      rect(-92, -136, 184, 272, beam(['#0E1850', '#3A56A8'], 0, -136, 0, 136)) +
      starlight(14, 60, { time, top: -130, wide: 84 }) +
      disc(34, -70, 32, '#FFF6D0') +
      disc(22, -78, 27, '#16245E') +
      rect(-5, -136, 10, 272, '#2A2448') +
      rect(-92, -8, 184, 10, '#2A2448') +
      [-1, 1]
        .map(side =>
          fill(
            `M${side * 130} -176H${side * 50}Q${side * (70 + 7 * Math.sin(now))} 0 ${side * 96} 170H${side * 134}Z`,
            '#8A4A7A',
          ),
        )
        .join(''),
    { x: -300, y: -180 },
  );
