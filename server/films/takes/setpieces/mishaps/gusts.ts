/*
 * Draws something being blown away, with its owner running after it and perhaps somebody who
 * catches it. The gust lifts the thing off the owner's head or from below it, the chase starts
 * while it still rises, and `caught` finally draws it from its own path to the catcher. The owner
 * has to be posed first, since the path begins at their head, and the catcher before the end of
 * the path is known.
 */
import { shade } from '../../../../../art/lib/colour';
import { fill, line, many, mix, type Point, place, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, rush, seenAs, shown } from '../kit';

/** What the wind takes is gone, and far; whoever had it runs after it, and somebody else may catch it. */

/** Cloth that waves behind its upper end. */
const cloth = (clock: number, tone: string) => {
  // `part` is the place along the cloth, so the wave lags towards the free end. Both edges take
  // the same value at the same place, which keeps the cloth about equally thick.
  const wave = (part: number) => 22 * Math.sin(clock * 8 - part * 5);
  return (
    fill(
      `M-90 ${wave(0) - 24}Q-30 ${wave(0.4) - 44} 20 ${wave(0.6) - 20}T130 ${wave(1) - 30}L124 ${wave(1) + 34}Q60 ${wave(0.7) + 50} 14 ${wave(0.6) + 36}T-90 ${wave(0) + 30}Z`,
      tone,
    ) + line(`M-80 ${wave(0)}Q-30 ${wave(0.4) - 12} 20 ${wave(0.6) + 8}T124 ${wave(1)}`, shade(tone, 0.12), 5)
  );
};

export function blowing(scene: Scene): Shown {
  const { by, to, what, beat, from, time, seconds } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  const one = by[0]!;
  const size = one.isPerson ? 1 : seenAs(one, 360, 500);
  const catcher = to[0];
  const [gust, chase, caught] = [from(0.2, 0.5), from(0.34, 0.7), catcher ? from(0.72, 0.86) : 0];
  const side = isUpright(scene) ? 1 : 1.5;
  const x = mix(-110 * side, (catcher ? -170 : -90) * side, chase);
  const thing = what?.thing ?? { name: 'tophat' as const };
  const noun = what?.noun ?? '';
  const isHat = /hat|cap|crown|beanie|wig|helmet/.test(thing.name);
  const isVeil = /^veil$/.test(noun);
  // Money and homework always fly as a swarm; the others need their plural in the text, so
  // "letter" does so only if "letters" is told.
  const isMany =
    /^(?:money|homework)$/.test(noun) ||
    (/^(?:paper|letter|sheet|page|banknote|document|photo|ticket)$/.test(noun) && told.includes(`${noun}s`));
  // The ground passes at 560 a second from 0.36 on, and stops at 0.84 if there is a catcher. In a
  // scene of 10 seconds that comes to 2688.
  const ran = Math.max(0, Math.min(time, catcher ? 0.84 : 1) - 0.36) * seconds * 560;
  const reach: Point = [x + 170, -one.tall * size * 1.02];
  const put = {
    x,
    y: 40,
    scale: size,
    hands: one.isPerson && gust > 0.1 ? ([reach, [reach[0] - 40, reach[1] + 60]] as const) : undefined,
    pose: {
      face: caught > 0.6 ? ('glad' as const) : gust > 0.1 ? ('shocked' as const) : ('calm' as const),
      wind: 0.9,
      gaze: 0.9,
      nod: -10 * gust,
    },
  };
  const seen = chase > 0 && caught < 0.9 ? going(one, put, ran, true, put.pose) : one.act(put);
  // Without a height of its own it gets 150, the lower limit.
  const high = isHat ? 130 : Math.min(240, Math.max(150, what?.tall ?? 0));
  const [hx, hy] = seen.head;
  // Whoever catches it comes from before them, and jumps.
  const comes = from(0.46, 0.72);
  const jump = Math.sin(Math.PI * from(0.68, 0.94));
  const there = mix(900, 200 * side, comes);
  const other = catcher?.act({
    x: there,
    y: 40 - 150 * jump,
    scale: catcher.isPerson ? 1 : seenAs(catcher, 260, 420),
    flip: true,
    isAloft: jump > 0.02,
    hands: catcher.isPerson ? [[there - 70, -catcher.tall * 1.05 - 150 * jump], undefined] : undefined,
    pose: { face: caught > 0.5 ? 'laugh' : 'surprise', gaze: 0.9, wind: 0.5 },
  });
  const away: Point = [
    mix(hx, 215 * side, gust) + 34 * Math.sin(clock * 3) * gust,
    mix(isHat ? hy - 44 : isVeil ? hy + 10 : hy + 190, catcher ? -640 : -760, gust ** 0.7) +
      34 * Math.sin(clock * 4) * gust,
  ];
  const goal: Point = other ? (catcher!.isPerson ? other.near : other.head) : away;
  // Without a catcher `caught` stays 0, so this is simply `away`.
  const fly: Point = [mix(away[0], goal[0], caught), mix(away[1], goal[1] + 30, caught)];
  // It gets smaller, for it is far away.
  const far = catcher ? 1 : 1 - 0.5 * from(0.5, 1);
  const drawn = isVeil
    ? cloth(clock, '#FFFFFF')
    : /scarf|shawl/.test(noun)
      ? cloth(clock, '#E2543E')
      : propOf(thing, high);
  // Cloth just rocks by 10 degrees; other things tumble and come upright as they are caught.
  const turn =
    isVeil || /scarf|shawl/.test(noun)
      ? 10 * Math.sin(clock * 3)
      : gust * (1 - caught) * (40 + 120 * Math.sin(clock * 2.4));
  // The multiples with a remainder scatter the eight sheets but give the same places in every
  // frame: number 1 heads for -97 and number 4 for -198.
  const others = isMany
    ? times(8, i =>
        place(propOf(thing, high * 0.8), {
          x: mix(hx, ((i * 173) % 620) - 270 + 60 * Math.sin(clock * 2 + i), gust),
          y: mix(hy + 190, -160 - ((i * 131) % 640) + 40 * Math.sin(clock * 3 + i * 2), gust ** 0.8),
          turn: gust * (clock * 150 + i * 50),
          scale: far,
        }),
      )
    : '';
  return shown(
    scene,
    rush(clock, 500, -60, 1, 560) +
      rush(clock + 0.4, 0, -120, 1, 520) +
      others +
      seen.drawing +
      (other?.drawing ?? '') +
      place(drawn, { x: fly[0], y: fly[1], turn, scale: far }) +
      many(9, 5, ({ between }) =>
        place(fill('M-16 0Q0 -14 16 0Q0 14 -16 0Z', '#E8A03A'), {
          x: ((between(0, 1400) + clock * 700) % 1400) - 700,
          y: between(-640, 20),
          turn: clock * 300,
        }),
      ),
    { left: -330 * side, right: 340 * side, top: -830, low: 60 },
    { passed: ran },
  );
}
