import { disc, fill, flame, line, place, rect, times } from '../kit';
import type { Hull, Look } from './hull';

/** Under its balloon, of which one sees more the farther one is away. */
const basket = (look: Look): Hull => {
  const { half, tone, now } = look;
  const [top, r] = [-940, 420];
  const gores = ['#E2452F', '#F4C64A', '#E2452F', '#F4C64A', '#E2452F', '#F4C64A'];
  return {
    behind:
      gores
        .map((colour, i) => {
          const [a, b] = [-r + (i * r) / 3, -r + ((i + 1) * r) / 3];
          return fill(
            `M0 ${top - r}Q${a * 1.36} ${top - r * 0.96} ${a * 1.1} ${top}Q${a * 0.9} ${top + r * 0.66} ${a * 0.24} -510H${b * 0.24}Q${b * 0.9} ${top + r * 0.66} ${b * 1.1} ${top}Q${b * 1.36} ${top - r * 0.96} 0 ${top - r}Z`,
            tone(look.colour && i % 2 === 0 ? look.colour : colour),
          );
        })
        .join('') +
      line(`M${-half * 0.9} -200L${-r * 0.24} -510M${half * 0.9} -200L${r * 0.24} -510`, tone('#4A3428'), 9) +
      place(flame(now), { y: -470, scale: 0.3 + 0.08 * Math.sin(now * 5) }) +
      rect(-40, -474, 80, 18, tone('#5A5E6A'), 6) +
      rect(-half * 0.92, -190, half * 1.84, 150, tone('#4E3020'), 8),
    before:
      fill(`M${-half} -196H${half}L${half * 0.88} 40H${-half * 0.88}Z`, tone('#B07A44')) +
      times(4, i =>
        line(`M${-half * (0.98 - i * 0.03)} ${-140 + i * 46}H${half * (0.98 - i * 0.03)}`, tone('#8A5C32'), 7),
      ) +
      rect(-half - 14, -214, half * 2 + 28, 32, tone('#7A4A28'), 14),
    rim: -196,
    floor: 60,
    isSeated: false,
    room: [-0.5, 0.5],
  };
};

/** Blown up, pink, and with a long neck. */
const float = ({ half, tone }: Look): Hull => ({
  behind:
    line(
      `M${half * 0.74} -40Q${half * 1.16} -180 ${half * 0.86} -300Q${half * 0.74} -400 ${half * 1.02} -404`,
      tone('#F27AA4'),
      62,
    ) +
    disc(half * 1.04, -402, 46, tone('#F27AA4')) +
    fill(
      `M${half * 1.16} -424Q${half * 1.5} -410 ${half * 1.36} -330Q${half * 1.3} -368 ${half * 1.14} -380Z`,
      tone('#2A2430'),
    ) +
    disc(half * 1.1, -414, 9, tone('#2A2430')) +
    fill(`M${-half} -70Q0 -130 ${half} -70V0H${-half}Z`, tone('#D85A88')),
  before:
    rect(-half * 1.08, -78, half * 2.16, 116, tone('#F27AA4'), 58) +
    rect(-half * 0.96, -64, half * 1.92, 22, tone('#FBB6CC'), 11) +
    fill(
      `M${-half * 1.0} -50Q${-half * 1.5} -150 ${-half * 1.3} -210Q${-half * 1.0} -170 ${-half * 0.8} -70Z`,
      tone('#F27AA4'),
    ),
  rim: -74,
  floor: -50,
  isSeated: true,
  room: [-0.36, 0.36],
});

export const floating = { basket, float };
