import { group } from '../../../../../art/lib/svg';
import { disc, line, many, mix, place, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { lookedAt, subjectOf } from './table';

/** What falls, drifts down, drips, breaks and rolls. */

const LIGHT =
  /^(?:petal|feather|leaf|mapleleaf|snowflake|star|paperplane|letter|newspaper|ticket|money|photoprint|balloon|bubbles|rose|daisy|clover|papercrane|note|notes|ribbon|dandelion)$/;
const BRITTLE =
  /^(?:vase|cup|glass|wine|plate|bowl|bottle|mirror|window|lightbulb|potion|jar|egg|teapot|snowglobe|crystalball|urn|lamp|goblet|fishbowl|icicle|hourglass|rosevase|tulipvase|sunflowervase|flat-.*glass)$/;
const isDrop = (one: Player) => one.name === 'drop' || one.name === 'flat-drop-of-blood';

export const isLight = ({ name }: Player) => LIGHT.test(name);

export function falling(scene: Scene): Shown {
  const all = scene.by.length ? scene.by : [subjectOf(scene)!];
  const [one] = all as [Player, ...Player[]];
  if (isDrop(one)) return dripping(scene, one);
  if (isLight(one) || all.length > 2) return drifting(scene, all);
  return hitting(scene, one);
}

/** To and fro, as slowly as it is light; there are more of them where more are told. */
function drifting(scene: Scene, all: readonly Player[]): Shown {
  const { time, seconds } = scene;
  const [one] = all as [Player, ...Player[]];
  const isMany =
    all.length > 1 || /\b(?:leaves|petals|feathers|snowflakes|hundreds|cranes|letters)\b/.test(scene.beat.told ?? '');
  const size = Math.max(one.tall, one.wide) * (isMany ? 6 : 2.6);
  const now = time * seconds;
  const spots = many(isMany ? 16 : 1, 6, ({ between }, i) => {
    const each = all[i % all.length]!;
    const far = isMany ? between(0.5, 1.1) : 1;
    const start = isMany ? between(0, 1.4) * size : size * 1.05;
    const y = isMany
      ? -((((start - now * size * 0.24 * far) % (1.4 * size)) + 1.4 * size) % (1.4 * size))
      : -mix(size * 1.02, 0, Math.min(1, time * 1.12));
    const swing = isMany || y < -2 ? 1 : 0;
    const x = (isMany ? between(-1, 1) * size : 0) + swing * size * 0.13 * Math.sin(now * 1.9 + i);
    return each.draw({
      x,
      y,
      scale: far,
      isAloft: y < -2,
      turn: (isMany ? between(0, 360) : 0) + swing * 34 * Math.cos(now * 1.9 + i),
    });
  });
  return lookedAt(scene, { ...one, tall: size * 0.8, wide: size, high: isMany ? 2 : one.high }, spots, {
    high: 1.15,
    wide: 1.5,
    fill: 0.9,
    push: 0.04,
  });
}

/** One drop, and what it makes of the surface. */
function dripping(scene: Scene, one: Player): Shown {
  const { time, to } = scene;
  const goal = to.find(each => each !== one);
  const size = one.tall;
  const fall = Math.min(1, Math.max(0, (time - 0.26) / 0.3)) ** 2;
  const hit = Math.max(0, (time - 0.56) / 0.44);
  const top = -size * 4.6;
  const rings = times(3, i => {
    const own = hit * 1.3 - i * 0.16;
    return own <= 0 || own >= 1
      ? ''
      : `<ellipse cx="0" cy="4" rx="${(size * 2.4 * own).toFixed(1)}" ry="${(size * 0.42 * own).toFixed(1)}" fill="none" stroke="#DDF2FF" stroke-width="${(size * 0.09 * (1 - own)).toFixed(1)}" opacity="${(1 - own).toFixed(2)}"/>`;
  });
  const crown = times(9, i => {
    const a = ((i - 4) / 4) * 1.2;
    const own = Math.min(1, hit * 2.2);
    return own <= 0 || own >= 1
      ? ''
      : disc(
          Math.sin(a) * size * 1.5 * own,
          -Math.cos(a) * size * 3.4 * own * (1 - own) - 2,
          size * 0.12 * (1 - own * 0.5),
          '#DDF2FF',
        );
  });
  return lookedAt(
    scene,
    { ...one, tall: size * 4.6, wide: size * 5, high: 0.3 },
    (goal ? goal.draw({ y: size * 0.2, scale: Math.min(1.4, (size * 5) / goal.wide) }) : '') +
      disc(
        0,
        4,
        size * 1.6 * Math.min(1, hit * 3),
        one.thing?.colour ?? '#7CC0E4',
        size * 0.26 * Math.min(1, hit * 3),
        { opacity: 0.8 },
      ) +
      (hit > 0
        ? rings + crown
        : one.draw({
            y: mix(top, 0, fall) + (time < 0.26 ? size * 0.7 * (time / 0.26) - size * 0.7 : 0),
            isAloft: true,
          })),
    { high: 1.05, wide: 1.2, fill: 0.9 },
  );
}

/** Down, and it bounces, or breaks. */
function hitting(scene: Scene, one: Player): Shown {
  const { time, ground, beat, setting } = scene;
  const isWet =
    beat.way === 'water' ||
    ground === 'water' ||
    /\binto (?:the |a )?(?:\w+ )?(?:water|sea|lake|river|pond|pool)\b/.test(beat.told ?? '');
  const breaks = BRITTLE.test(one.name) || /\b(?:breaks?|shatter\w*|smash\w*)\b/.test(beat.told ?? '');
  const run = Math.min(1, time / 0.42) ** 2;
  const hit = Math.max(0, (time - 0.42) / 0.58);
  const size = Math.max(one.tall, one.wide);
  const bounce = hit > 0 && !breaks ? Math.abs(Math.sin(hit * 9)) * Math.exp(-hit * 5) * size * 0.4 : 0;
  const y = mix(-size * 2.6, isWet ? one.tall * 1.2 * hit : 0, run) - bounce;
  const turn = mix(-70, 0, run) + (hit > 0 ? 22 * Math.exp(-hit * 4) * Math.sin(hit * 9) : 0);
  const whole = breaks && hit > 0 ? scattered(one, hit) : one.draw({ y, turn, isAloft: hit <= 0 });
  const dust = /\b(?:sand|desert|dust)/.test(setting) ? '#D8B888' : '#D8D0C8';
  return lookedAt(
    scene,
    one,
    (isWet ? group({ clip: 'M-9000 -9000H9000V2H-9000Z' }, whole) + (hit > 0 ? ringsOf(size, hit) : '') : whole) +
      (hit > 0 && hit < 0.5 && !isWet
        ? many(10, 5, ({ between }) =>
            disc(
              between(-1, 1) * size * (0.3 + hit),
              -between(0, 0.1) * size,
              size * between(0.04, 0.1) * (0.5 + hit),
              dust,
              undefined,
              { opacity: 0.6 * (1 - hit * 2) },
            ),
          )
        : ''),
    { high: 1.75, wide: 2.6, fill: 0.84, push: 0.05 },
  );
}

const ringsOf = (size: number, part: number) =>
  times(3, i => {
    const own = Math.min(1, Math.max(0, part * 1.5 - i * 0.2));
    return `<ellipse cx="0" cy="4" rx="${(size * 1.6 * own).toFixed(1)}" ry="${(size * 0.26 * own).toFixed(1)}" fill="none" stroke="#E8F6FF" stroke-width="${(size * 0.03).toFixed(1)}" opacity="${(1 - own).toFixed(2)}"/>`;
  });

/** Its pieces, cut out of the whole, fly apart and come to rest. */
export function scattered(one: Player, part: number, force = 1) {
  const drawn = one.draw({ isAloft: true });
  const [wide, tall] = [one.wide, one.tall];
  const [columns, rows] = [4, 4];
  const flown = Math.min(1, part * 2.1);
  return times(columns * rows, i => {
    const [c, r] = [i % columns, Math.floor(i / columns)];
    const [x, y] = [-wide / 2 + (c * wide) / columns, -tall + (r * tall) / rows];
    const [w, h] = [wide / columns, tall / rows];
    // Their edges are as crooked as those of glass.
    const slant = ((i * 37) % 10) / 10 - 0.5;
    const clip = `M${x - 2} ${y - 2}L${x + w * (1 + slant * 0.5)} ${y - 2}L${x + w + 2} ${y + h * (1 + slant * 0.4)}L${x + w * 0.4} ${y + h + 3}L${x - 2} ${y + h * 0.8}Z`;
    const out = ((c - 1.5) / 1.5) * wide * (0.5 + ((i * 5) % 7) / 9) * force;
    const up = tall * (0.25 + (((i * 11) % 7) / 7) * 0.5) * force;
    const low = -(y + h / 2) - h * 0.34;
    return place(place(group({ clip }, drawn), { x: -(x + w / 2), y: -(y + h / 2) }), {
      x: x + w / 2 + out * flown,
      y: y + h / 2 + low * flown ** 2 - 4 * flown * (1 - flown) * up * 0.5,
      turn: (((i * 97) % 220) - 110) * flown,
    });
  });
}

/** Cracks first, then it falls to pieces where it stands. */
export function breaking(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const { time, seconds, from } = scene;
  const crack = from(0.14, 0.2) > 0.4;
  const part = Math.max(0, (time - 0.42) / 0.58);
  const shake = crack && part <= 0 ? one.tall * 0.008 * Math.sin(time * seconds * 70) : 0;
  return lookedAt(
    scene,
    one,
    (part > 0 ? scattered(one, part, one.high > 1 ? 0.5 : 1) : one.draw({ x: shake, as: { isCracked: crack } })) +
      (part > 0
        ? many(16, 4, ({ between }) =>
            disc(
              between(-0.9, 0.9) * one.wide * (0.5 + part * 0.6),
              -between(0, 0.3) * one.tall * (1 + part),
              one.tall * between(0.05, 0.14) * (0.5 + part),
              '#CFC6BE',
              undefined,
              {
                opacity: 0.55 * Math.max(0, 1 - part * 1.5),
              },
            ),
          )
        : ''),
    { high: 1.35, wide: 2.4, fill: 0.86, push: 0.04 },
  );
}

const ROUND =
  /^(?:ball|football|basketball|apple|orange|crown|wheel|tire|barrel|coin|flat-coin|ring|pumpkin|goldpot|skull|egg|tomato|yarn|snowball|pearl|lemon|flat-volleyball|flat-baseball|flat-bowling|cheese|eyeball)$/;
export const isRound = ({ name }: Player) => ROUND.test(name);
/** Over the ground, by itself, until it lies still. */
export function rolling(scene: Scene): Shown {
  const { by, time } = scene;
  const [one] = by as [Player, ...Player[]];
  const size = Math.max(one.wide, one.tall);
  const x = mix(-size * 2.4, size * 0.6, 1 - (1 - time) ** 2);
  const turned = place(one.draw({ y: one.tall / 2, isAloft: true }), { turn: (x / (Math.PI * one.wide)) * 360 });
  return lookedAt(
    scene,
    one,
    disc(x, 0, one.wide * 0.42, '#1A1428', one.wide * 0.05, { opacity: 0.3 }) +
      place(turned, { x, y: -one.tall / 2 }) +
      line(`M${x - size * 0.8} ${-size * 0.3}h${-size * 0.5 * (1 - time)}`, '#FFFFFF', size * 0.02, {
        opacity: 0.4 * (1 - time),
      }),
    { high: 2, wide: 4.6, fill: 0.94, push: 0 },
  );
}
