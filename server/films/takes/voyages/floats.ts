import { disc, fill, flame, line, many, place, rect, times } from '../kit';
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

/** White, with a crown, and two who pedal. */
const swan = ({ half, tone }: Look): Hull => {
  const white = tone('#F8F8FC');
  const soft = tone('#D4DCEA');
  return {
    behind:
      line(
        `M${half * 0.72} -110Q${half * 1.3} -250 ${half * 1.0} -420Q${half * 0.84} -540 ${half * 1.12} -560`,
        white,
        78,
      ) +
      disc(half * 1.14, -556, 62, white, 54) +
      fill(
        `M${half * 1.3} -580Q${half * 1.62} -560 ${half * 1.56} -520Q${half * 1.4} -520 ${half * 1.28} -530Z`,
        tone('#F08A2E'),
      ) +
      disc(half * 1.22, -572, 9, tone('#22202C')) +
      fill(`M${half * 0.98} -606l-8 -54l34 26l22 -40l22 40l34 -26l-8 54Z`, tone('#F2C23A')) +
      fill(`M${-half} -120Q0 -190 ${half} -120V0H${-half}Z`, soft) +
      rect(-half * 0.5, -300, 60, 200, tone('#E86A8A'), 26) +
      rect(half * 0.1, -300, 60, 200, tone('#E86A8A'), 26),
    before:
      fill(
        `M${-half * 1.2} -250Q${-half * 0.9} -140 ${-half * 0.5} -130H${half * 0.7}Q${half * 1.04} -130 ${half * 1.08} -60Q${half} 60 ${half * 0.6} 70H${-half * 0.7}Q${-half * 1.16} 30 ${-half * 1.2} -250Z`,
        white,
      ) +
      [0, 1, 2]
        .map(i =>
          line(
            `M${-half * (0.84 - i * 0.1)} ${-110 + i * 44}Q${-half * 0.1} ${-20 + i * 30} ${half * (0.62 - i * 0.16)} ${-80 + i * 44}`,
            soft,
            13,
          ),
        )
        .join(''),
    rim: -126,
    floor: -70,
    isSeated: true,
    room: [-0.42, 0.34],
  };
};

/** Fast, and with much water behind it. */
const jetski = ({ half, tone, now, colour = '#E0402E' }: Look): Hull => ({
  behind: many(34, 4, ({ between }) => {
    const own = (now * 1.7 + between(0, 1)) % 1;
    return disc(
      -half - own * between(160, 620),
      -30 - 210 * own * (1 - own) * between(0.6, 1.6),
      between(12, 34) * (1.1 - own),
      '#F4FCFF',
      undefined,
      {
        opacity: 0.85 * (1 - own),
      },
    );
  }),
  before:
    fill(
      `M${-half} -110H${half * 0.1}L${half * 0.3} -170H${half * 0.5}L${half * 1.1} -60Q${half} 40 ${half * 0.7} 50H${-half * 0.9}Z`,
      tone(colour),
    ) +
    fill(`M${-half} -110H${half * 0.1}V-76H${-half}Z`, tone('#2A2834')) +
    line(`M${half * 0.42} -160L${half * 0.3} -232M${half * 0.18} -232H${half * 0.42}`, tone('#2A2834'), 17) +
    line(`M${-half * 0.9} -20H${half * 0.9}`, tone('#F6E8C8'), 15),
  rim: -116,
  floor: -100,
  isSeated: true,
  room: [-0.3, 0],
});

const lilypad = ({ half, tone }: Look): Hull => ({
  behind:
    disc(0, -30, half, tone('#4E9A4E'), 52) +
    fill(`M${half * 0.2} -30L${half} -64V4Z`, tone('#2E7A8A')) +
    line(
      `M0 -30L${-half * 0.8} -40M0 -30L${-half * 0.3} -76M0 -30L${-half * 0.3} 12M0 -30L${half * 0.2} -78`,
      tone('#7AC06A'),
      6,
    ),
  before: [-1, -0.5, 0, 0.5, 1]
    .map(x =>
      place(fill('M0 0Q-34 -50 0 -104Q34 -50 0 0Z', tone('#F6B8D0')), { x: -half * 0.86, y: -40, turn: x * 56 }),
    )
    .join(''),
  rim: -34,
  floor: -24,
  isSeated: false,
  hasOars: true,
  room: [-0.3, 0.3],
});

export const floating = {
  jetski,
  lilypad,
  swan,
  basket,
  float,
};
