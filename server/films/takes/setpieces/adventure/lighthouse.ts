import { beam, stop } from '../../../../../art/lib/svg';
import { held } from '../../holding';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { named } from '../props';
import { flare, framedAs, frameOf, standing } from './frame';
import { breaker, glitter, sea, spray } from './water';

/** A light that goes out, and what answers it. */

/** On 0, 0, and 1000 high to its lamp. */
export function tower(lit: number, isDoorLit: boolean) {
  const [wall, red] = ['#E4E6F0', '#B8404A'];
  const edge = (y: number) => 112 - (54 * y) / 880;
  const band = (from: number, till: number, tone: string) =>
    fill(`M${-edge(from)} ${-from}H${edge(from)}L${edge(till)} ${-till}H${-edge(till)}Z`, tone);
  return (
    band(0, 880, wall) +
    band(170, 340, red) +
    band(510, 680, red) +
    fill(`M20 0H112L58 -880H14Z`, '#1E1A3A', { opacity: 0.34 }) +
    [250, 590].map(y => rect(-20, -y - 34, 34, 60, lit > 0.4 ? '#FFE09A' : '#2A2A4A', 14)).join('') +
    rect(-34, -116, 68, 120, isDoorLit ? '#FFD98A' : '#3A2A3E', 30) +
    rect(-92, -904, 184, 28, '#2E2E4C', 6) +
    times(8, i => rect(-90 + i * 25, -950, 6, 50, '#2E2E4C')) +
    rect(-94, -956, 188, 9, '#2E2E4C', 4) +
    rect(-50, -1010, 100, 108, beam(lit > 0.1 ? ['#FFF8DC', '#FFE08A'] : ['#3A4468', '#242C4A'], 0, -1010, 0, -902)) +
    line('M-50 -902V-1010M-17 -902V-1010M17 -902V-1010M50 -902V-1010', '#2E2E4C', 7) +
    fill('M-66 -1008Q-50 -1078 0 -1090Q50 -1078 66 -1008Z', '#A83844') +
    fill('M8 -1089Q50 -1078 66 -1008H22Z', '#7A2638') +
    rect(-5, -1130, 10, 44, '#2E2E4C')
  );
}

/** Black rocks, as broad as `half` to both sides of 0. */
const cliff = (half: number, high: number) =>
  fill(
    `M${-half * 1.25} ${high}L${-half} ${high * 0.42}L${-half * 0.72} ${high * 0.12}L${-half * 0.3} -8H${half * 0.55}L${half * 0.9} 26L${half * 2.6} 40V${high}Z`,
    '#1C1A30',
  ) +
  fill(
    `M${-half * 0.72} ${high * 0.12}L${-half * 0.3} -8H${half * 0.55}L${half * 0.3} ${high * 0.2}L${-half * 0.2} ${high * 0.26}Z`,
    '#38365A',
  ) +
  fill(
    `M${-half} ${high * 0.42}L${-half * 0.72} ${high * 0.12}L${-half * 0.2} ${high * 0.26}L${-half * 0.5} ${high * 0.7}Z`,
    '#2A2846',
  ) +
  fill(
    `M${half * 0.55} -8L${half * 0.9} 26L${half * 2.6} 40V${high * 0.5}L${half * 0.9} ${high * 0.34}L${half * 0.3} ${high * 0.2}Z`,
    '#262442',
  );

/** Two arms of light that go round, as one sees them from below. */
function arms(now: number, lit: number, far: number) {
  if (lit <= 0.01) return '';
  const turn = now * 1.25;
  return times(2, i => {
    const ahead = i * Math.PI;
    const way = Math.cos(turn + ahead);
    const long = far * way;
    const wide = 40 + 130 * Math.abs(way);
    return fill(
      `M0 -10L${long} ${-wide - 60}V${wide - 40}L0 10Z`,
      beam([stop(0, '#FFF2BE', 0.95), stop(1, '#FFF2BE', 0)], 0, 0, long || 1, 0),
      { opacity: lit * (0.35 + 0.5 * Math.abs(way)) },
    );
  });
}

const HUGE =
  /\b(?:something|thing|creature|monster|beast|kraken|leviathan|serpent|shape)\b[^.]{0,60}\b(?:moves?|rises?|comes?|stirs?|surfaces?|swims?|wakes?|emerges?|breathes?|looks?)/i;
const BELOW = /\b(?:under|below|beneath|from|in|inside) the (?:sea|water|waves|ocean|surface|deep)\b/i;
const ANSWERS = /\b(?:answer\w*|another|second|other|instead|lights? up|far (?:away|off|out)|replies|blinks? back)\b/i;

/** It turns, fails, and it is dark; and then something is there that wasn't. */
export function darkened(scene: Scene): Shown {
  const { by, from, where } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const isStormy = /storm|rain|tempest|gale/i.test(`${told} ${where?.weather}`);
  const dies = /\b(?:out|dies|dark|fails?|off|stops?|dims?|flickers?)\b/i.test(told);
  const one = by[0];
  const end = one ? 0.3 : 0.38;
  const flicker = time > end - 0.1 && time < end ? 0.35 + 0.65 * Math.abs(Math.sin(now * 23)) : 1;
  // Somebody lights it, at last.
  const wakes =
    /\b(?:lights? (?:up )?(?:the|its|his|her) (?:\w+ )?(?:lamp|light|beacon|lantern)|(?:comes?|goes|turns?|switch\w*) (?:back )?on|shines? again)\b/i.test(
      told,
    );
  const lit = wakes ? from(0.44, 0.52) : dies ? (time < end ? flicker : 0) : 1;
  const horizon = high * (isTall ? 0.12 : 0.1);
  const x = wide * (one ? 0.5 : isTall ? 0.36 : 0.44);
  const size = (high * (isTall ? 0.92 : 1.04)) / 1000;
  const base = horizon + high * (isTall ? 0.16 : 0.14);
  const lampAt = [x, base - 956 * size] as const;
  const answer = from(0.52, 0.78);
  const isHuge = HUGE.test(told) && !/light(?:s)? up instead/i.test(told);
  const isBelow = !isHuge && BELOW.test(told) && ANSWERS.test(told);
  const isFar = !isHuge && !isBelow && ANSWERS.test(told);
  const ax = one ? wide * 0.02 : -wide * (isTall ? 0.36 : 0.42);
  const ay = mix(horizon, high, isTall ? 0.46 : 0.5);
  const swell = { horizon, high: isStormy ? 46 : 9, far: '#2A4A7E', near: '#0C1C3E', foam: '#BFD8F4' };
  /** A back like an island, and one eye that has seen us. */
  const rises = from(0.42, 0.82);
  const eye = Math.max(0.04, from(0.72, 0.8));
  const bs = isTall ? 1.12 : 0.86;
  const [bx, by2] = [ax * 0.5, mix(ay + 420, ay + 40, rises) + 10 * Math.sin(now * 1.6)];
  const beast = isHuge
    ? place(
        fill('M-600 260Q-560 -120 -300 -250Q-160 -330 -20 -270Q150 -360 330 -230Q520 -110 600 260Z', '#2A3A6E') +
          fill(
            'M-300 -250Q-160 -330 -20 -270Q150 -360 330 -230Q150 -270 -20 -196Q-160 -250 -430 -130Q-370 -212 -300 -250Z',
            '#5A74B8',
          ) +
          times(8, i => fill(`M${-330 + i * 96} ${-226 - 46 * Math.sin(i * 0.9)}l26 -104l52 92Z`, '#3A4E8E')) +
          many(16, 7, ({ between }) => disc(between(-420, 440), between(-130, 60), between(12, 30), '#22305E')) +
          place(
            disc(0, 0, 92, '#141C3C', 84) +
              disc(0, 0, 78, '#FFD24A', 70 * eye) +
              disc(10 * Math.sin(now * 2), 0, 17, '#0A0A1A', 62 * eye),
            { x: -210, y: -96 },
          ),
        { x: bx, y: by2, scale: bs },
      )
    : '';
  const under = isBelow
    ? place(
        fill('M-70 0H70L320 -1500H-320Z', beam([stop(0, '#6AF0E0', 0.85), stop(1, '#6AF0E0', 0)], 0, 0, 0, -1300), {
          opacity: answer * (0.75 + 0.2 * Math.sin(now * 4)),
        }) +
          disc(0, 6, 330 * answer, '#3AD8D0', 96 * answer, { opacity: 0.55 }) +
          disc(0, 4, 200 * answer, '#9AFFF0', 56 * answer, { opacity: 0.75 }) +
          disc(0, 2, 96 * answer, '#FFFFFF', 26 * answer),
        { x: ax, y: ay },
      )
    : '';
  const isShip = /\bship|boat\b/i.test(told);
  const blink = isFar ? answer * (0.55 + 0.45 * Math.sign(Math.sin(now * 6))) : 0;
  const other = isFar
    ? place(
        isShip
          ? fill('M-60 -6H64L46 22H-46Z', '#0E1430') + rect(-4, -84, 8, 80, '#0E1430')
          : fill('M-80 14Q-40 -22 0 -24Q50 -22 90 14Z', '#0E1430') +
              fill('M-15 -18H15L9 -150H-9Z', '#2A3460') +
              rect(-12, -176, 24, 28, blink > 0.5 ? '#FFF6D0' : '#2A3460', 4),
        { x: ax, y: horizon + 6, scale: isTall ? 1.15 : 1 },
      ) +
      (blink > 0.2
        ? fill(
            `M${ax} ${horizon - 180}L${ax + wide * 1.5} ${horizon - 330}V${horizon - 60}Z`,
            beam([stop(0, '#FFF2BE', 0.8), stop(1, '#FFF2BE', 0)], ax, 0, ax + wide * 1.5, 0),
            { opacity: blink },
          )
        : '')
    : '';
  // It finds its way by that light.
  const ship = isShip && !isFar && !isHuge && !isBelow && !one ? named('sailing ship') : undefined;
  const sails = ship
    ? ship.draw({
        x: mix(-wide * 0.95, -wide * 0.1, time),
        y: horizon + high * 0.17 + 8 * Math.sin(now * 1.8),
        scale: (high * 0.56) / ship.tall,
        turn: (isStormy ? 6 : 2) * Math.sin(now * 1.6),
        isAloft: true,
      })
    : '';
  // Whoever has a lantern there turns round to us in the end.
  const turns = from(0.6, 0.68);
  const tall = high * (isTall ? 1.08 : 1.36);
  const facing = /\bturns?\b|\bstanding\b|\bstands\b|looks? at us/i.test(told) ? turns > 0.5 : true;
  const px = -wide * 0.34;
  const person = one
    ? standing(one, tall, {
        x: px,
        y: high * (isTall ? 0.9 : 0.98),
        holds: [{ ...held({ name: 'lantern' }, { size: 1.25 }), turn: 0 }, undefined],
        hands: [[px + tall * 0.24, high * (isTall ? 0.9 : 0.98) - tall * 0.46], undefined],
        pose: {
          isBehind: !facing,
          gaze: facing ? mix(0.9, 0.1, from(0.68, 0.82)) : 0,
          face: 'stern',
          wind: 0.5,
          wave: now * 0.8,
          nod: facing ? -2 : 0,
        },
      })
    : undefined;
  // It comes from far out, stands over the tower, and breaks on it.
  const isWave =
    !one &&
    /\b(?:huge|giant|big|great|enormous|monster|massive|high) waves?\b|\bwaves? (?:breaks?|crash\w*|hits?|smash\w*)\b/i.test(
      told,
    );
  const hits = isWave ? Math.min(1, Math.max(0, time / end)) : 0;
  const burst = isWave ? Math.min(1, Math.max(0, (time - end + 0.03) / 0.34)) : 0;
  const sinks = from(end, end + 0.2);
  const wave = isWave
    ? place(breaker(now), {
        x: mix(-wide * 1.9, x - size * 330, hits * hits),
        y: base + 260 * size + 1500 * size * sinks,
        scale: size * mix(0.7, 1.06, hits),
      }) +
      [0, 1, 2]
        .map(i =>
          spray(
            x - 60 * size + i * 70 * size,
            base - (300 + i * 260) * size,
            (760 + i * 120) * size,
            Math.max(0, burst * 1.1 - i * 0.05),
            5 + i,
          ),
        )
        .join('') +
      many(burst > 0 && burst < 1 ? 24 : 0, 3, ({ between }) =>
        disc(
          x + between(-280, 240) * size,
          base - between(0, 1100) * size * Math.sin(burst * Math.PI) ** 0.5,
          between(50, 130) * size * Math.sin(burst * Math.PI),
          '#F0FAFF',
          undefined,
          { opacity: 0.8 },
        ),
      )
    : '';
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(isStormy ? ['#12162E', '#2A3458', '#4A5C86'] : ['#0C1238', '#23306A', '#5468A4'], 0, -high, 0, horizon),
    ) +
    (isStormy ? '' : starlight(110, horizon, { time, top: -high, wide })) +
    many(isStormy ? 20 : 7, 4, ({ between }, i) =>
      disc(
        between(-1.1, 1.1) * wide + now * 12,
        between(-0.98, isStormy ? -0.62 : -0.3) * high,
        between(130, 300),
        i % 2 ? '#1E2442' : '#2C3558',
        between(36, 80),
        { opacity: isStormy ? 0.95 : 0.5 },
      ),
    ) +
    other +
    sea(frame, swell, 0, 2) +
    sails +
    sea(frame, swell, 2, 3) +
    (isFar ? glitter(ax, horizon + 20, horizon + 330, now, '#FFF2BE', 60, blink) : '') +
    glitter(x - wide * 0.5, horizon + 20, horizon + 240, now, '#FFF2BE', 90, lit * 0.5) +
    sea(frame, swell, 3, isHuge ? 4 : 5) +
    beast +
    under +
    place(arms(now, lit, wide * 2.6), { x: lampAt[0], y: lampAt[1] }) +
    place(cliff(wide * 0.34, high * 1.1), { x, y: base }) +
    place(tower(lit, Boolean(one)), { x, y: base, scale: size }) +
    wave +
    sea(frame, swell, isHuge ? 4 : 5) +
    (isHuge ? spray(bx + 420 * bs, by2 + 150, 300, (now * 0.6) % 1) : '') +
    (isStormy
      ? spray(x - wide * 0.3, high * 0.62, 330, (now * 0.55) % 1) +
        spray(x + wide * 0.1, high * 0.7, 260, (now * 0.55 + 0.5) % 1, 8)
      : '') +
    (one
      ? fill(
          `M${-wide * 1.3} ${high * (isTall ? 0.86 : 0.94)}Q${-wide * 0.3} ${high * (isTall ? 0.8 : 0.88)} ${wide * 0.5} ${high * 0.98}L${wide * 1.3} ${high * 1.2}H${-wide * 1.3}Z`,
          '#17152A',
        )
      : '') +
    (person?.drawing ?? '');
  const lantern = person?.far;
  return framedAs(frame, drawing, {
    push: 0.1,
    at: one ? [px, -high * 0.1] : [(x + ax) / 2, 0],
    shake: isHuge ? 5 * from(0.5, 0.9) : 9 * Math.sin(burst * Math.PI),
    glow:
      flare(lampAt[0], lampAt[1], 420 * size * 1.6, '#FFF0B8', lit) +
      (isBelow ? flare(ax, ay, 620, '#4AF0E0', answer * 0.8) : '') +
      (isFar ? flare(ax, horizon - 180, 300, '#FFF2BE', blink) : '') +
      (isHuge ? shine(bx - 210 * bs, by2 - 96 * bs, 230, '#FFD04A', 0.7 * from(0.72, 0.8)) : '') +
      (lantern ? flare(lantern[0], lantern[1] + 40, 460, '#FFC45A', 0.85 + 0.08 * Math.sin(now * 11)) : ''),
  });
}
