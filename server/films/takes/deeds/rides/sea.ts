/*
 * Draws ships on water at one moment of a scene, whether they sail, fight or go down. Progress
 * (time, 0 to 1) times the length in seconds gives the elapsed seconds that drive rolling, rain
 * and shots. Nothing is kept between calls, so motion has to come from the scene's time. Distances
 * are measured from the ships themselves, and the water is painted after the hulls so that it
 * covers their lower edge.
 */
import { group } from '../../../../../art/lib/svg';
import { framed, inRow } from '../../framing';
import { disc, fill, flame, line, many, mix, place, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { explosion, waves } from '../../ways';
import { splash } from '../hiding';
import { isFoggy, isStormy } from './kinds';

/** Ships and boats: under way, out of the fog, in a storm, in a battle, and going down. */

/** The light of the place does the rest. */
const tones = (scene: Scene) => (isStormy(scene) ? ['#5E7C8C', '#2A4050'] : ['#5AA2BE', '#1E5478']);

/** The sea is as large beside them as they are seen. */
export function sea(scene: Scene, size: number, passed: number, high = 14, y = -6) {
  // The waves are scaled as a whole, so passed and y are divided first to come out in scene units.
  // At size 1240 the factor is 2, and y = -6 goes in as -3 and ends at -6 again. high is not
  // divided, so waves grow with the ships. Below size 155 the floor of 0.25 holds.
  const by = Math.max(0.25, size / 620);
  return place(waves(passed / by, scene.time, { high, tone: tones(scene), y: y / by }), { scale: by });
}

/** Banks of it, which give way as somebody comes through. */
const fog = (size: number, part: number, seconds: number) =>
  many(16, 12, ({ between }, i) => {
    // Alternate puffs take opposite sides. A growing part drives the halves apart and thins them,
    // from opacity 0.85 at 0 to about 0.24 at 1.
    const side = i % 2 ? 1 : -1;
    return disc(
      side * between(0, 1.3) * size + side * part * size * 0.9 + 20 * Math.sin(seconds + i),
      -between(0, 0.9) * size,
      between(0.3, 0.62) * size,
      '#DCE2E6',
      between(0.08, 0.18) * size,
      { opacity: 0.85 * (1 - 0.72 * part) },
    );
  });

export function sailing(scene: Scene): Shown {
  const { by, to, time, seconds, beat, from } = scene;
  const all = (by.length ? by : to).slice(0, 4);
  const stormy = isStormy(scene);
  const { spots, left, right, high } = inRow(all, 0.18);
  const size = Math.max(right - left, high);
  const now = time * seconds;
  const [up, tilt] = stormy ? [0.09, 12] : [0.018, 2.2];
  const pace = size * 0.35;
  const comes =
    beat.deed === 'arrive' || /\b(?:comes?|appears?|emerg\w+) (?:out|in|into|from|through)\b/.test(beat.told ?? '');
  const goes = beat.deed === 'leave';
  // Coming wins over leaving if both hold. The exponent 1.4 makes a leaving ship gather way
  // slowly, and a ship that does neither still drifts by a tenth of size so that it doesn't stand
  // still.
  const way = comes
    ? mix(-size * 0.42, 0, from(0, 1))
    : goes
      ? mix(0, size * 0.5, time ** 1.4)
      : mix(-size * 0.05, size * 0.05, time);
  const drawing = spots
    .map(({ one, x }, i) => {
      // The same wave drives heave and tilt, but the tilt below is 0.9 radians ahead, so the bow
      // lifts before the hull does. i * 1.4 keeps neighbours from moving in step.
      const roll = Math.sin(now * (stormy ? 2.3 : 1.3) + i * 1.4);
      return one.draw({
        x: x + way,
        y: size * 0.03 + roll * up * size,
        turn: tilt * Math.sin(now * (stormy ? 2.3 : 1.3) + i * 1.4 + 0.9),
        isAloft: true,
        as: { phase: (now / 3) % 1, ...(scene.isNight && { lamps: 'all' as const }) },
      });
    })
    .join('');
  const rain = stormy
    ? many(70, 5, ({ between }) => {
        // The remainder sends a drop back to the top after it has fallen 1.6 sizes, which keeps
        // the rain between -1.3 and 0.3 of size.
        const y = (between(0, 1.6) * size + now * size * 1.7) % (1.6 * size);
        return line(
          `M${between(-1.3, 1.3) * size} ${y - 1.3 * size}l${-size * 0.02} ${size * 0.07}`,
          '#DCEBFF',
          size * 0.003,
          { opacity: 0.45 },
        );
      })
    : '';
  // Two flashes, each lasting a twentieth of the scene, around time 0.3 and 0.74.
  const bolt = stormy && (Math.abs(time - 0.3) < 0.025 || Math.abs(time - 0.74) < 0.025);
  const hasFog = isFoggy(scene);
  return {
    drawing:
      (hasFog ? fog(size, 0.3, now) : '') +
      drawing +
      sea(scene, size, now * pace, stormy ? 60 : 13, size * 0.01) +
      (hasFog ? fog(size, comes ? from(0.1, 0.9) : 0.6, now * 0.6 + 3) : '') +
      rain,
    passed: now * pace * 0.3,
    view: framed(scene, {
      left: left * 1.12,
      right: right * 1.12,
      high: high * 1.12,
      fill: stormy ? 0.74 : 0.82,
      push: 0.1,
    }),
    isAlone: true,
    over: bolt ? fill('M-900 -900H900V900H-900Z', '#EAF2FF', { opacity: 0.5 }) : undefined,
  };
}

/** With the stern up, and then only rings are left of it. */
export function sinking(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  const [one] = by as [Player, ...Player[]];
  const size = Math.max(one.wide, one.tall);
  // The ramp ends after time 1, so the ship is still going down when the scene ends.
  const part = from(0.04, 1.15);
  const ship = one.draw({
    x: -size * 0.1 * part,
    y: size * 0.03 + one.tall * 0.86 * part ** 1.5 + size * 0.012 * Math.sin(time * seconds * 1.6),
    turn: 30 * part,
    isAloft: true,
  });
  // The clip sits on a group around the ship, so its edge stays level at 0.05 of size while the
  // ship sinks and turns inside it. The sea is drawn over that edge.
  return {
    drawing:
      group({ clip: `M-9000 -9000H9000V${(size * 0.05).toFixed(0)}H-9000Z` }, ship) +
      sea(scene, size, time * 60, 18, size * 0.02) +
      many(26, 7, ({ between }) => {
        const own = (time * seconds * 0.8 + between(0, 1)) % 1;
        return disc(
          between(-0.42, 0.42) * one.wide,
          size * 0.05 - own * size * 0.05,
          size * between(0.006, 0.02) * (1 - own),
          '#E8F6FC',
          undefined,
          { opacity: part },
        );
      }),
    view: framed(scene, { left: -size * 0.62, right: size * 0.62, high: one.tall * 1.06, fill: 0.8, push: 0.1 }),
    isAlone: true,
  };
}

/** Broadside after broadside. */
export function battling(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const [one, second] = by as [Player, ...Player[]];
  // The opponent is the target or else the second attacker, so one of them has to exist.
  const other = to[0] ?? second!;
  const size = Math.max(one.wide, other.wide);
  const far = size * 0.72;
  const now = time * seconds;
  const roll = (i: number) => ({
    y: size * 0.03 + size * 0.012 * Math.sin(now * 1.5 + i),
    turn: 2.4 * Math.sin(now * 1.5 + i + 1),
  });
  const ships =
    one.draw({ x: -far, ...roll(0), isAloft: true }) +
    other.draw({ x: far, flip: true, ...roll(2), isAloft: true, as: { isCracked: time > 0.6 } });
  const shots = times(7, i => {
    // Shot i starts 0.336 seconds after the one before and is drawn while own is between 0 and
    // 1.4. The ball lands at own = 0.625, so shot 0 lands after half a second, and the last shot
    // is over after about 3.1 seconds.
    const own = now * 1.25 - i * 0.42;
    if (own <= 0 || own >= 1.4) return '';
    const way = i % 2 ? -1 : 1;
    const [x, y] = [-way * far + way * size * 0.46, -size * 0.13 - (i % 3) * size * 0.02];
    const goal = way * far - way * size * 0.3;
    const at = Math.min(1, own * 1.6);
    return (
      (own < 0.3 ? shine(x, y, size * 0.22, '#FFC45A', 1 - own * 3) : '') +
      times(4, k =>
        disc(
          x + way * size * (0.03 + k * 0.035) * (0.4 + own),
          y - size * 0.12 * own - k * 4,
          size * (0.03 + 0.05 * own),
          '#E4E0DC',
          undefined,
          {
            opacity: Math.max(0, 0.8 - own * 0.6),
          },
        ),
      ) +
      (at < 1 ? disc(mix(x, goal, at), y - 4 * at * (1 - at) * size * 0.13, size * 0.012, '#1C1A22') : '') +
      (i % 3 === 2
        ? splash(goal - way * size * 0.34, size * 0.13, Math.max(0, own * 1.6 - 1) * 1.6, time)
        : explosion(goal, y, size * 0.13, (own * 1.6 - 1) * 1.4))
    );
  });
  return {
    drawing:
      ships +
      (time > 0.62
        ? place(flame(time * seconds), {
            x: far * 1.1,
            y: -size * 0.2,
            scale: (size / 1100) * Math.min(1, (time - 0.62) * 5),
          })
        : '') +
      shots +
      sea(scene, size, now * 30, 16, size * 0.01),
    view: framed(scene, {
      left: -far - size * 0.46,
      right: far + size * 0.46,
      high: Math.max(one.tall, other.tall) * 1.05,
      fill: 0.96,
      push: 0,
    }),
    isAlone: true,
  };
}
