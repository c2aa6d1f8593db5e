/*
 * Shows a snowman melting, either at a fire he is fond of or on a day that turns to spring.
 * `thawing` reads the beat's text to choose between the two, fixes the hour, the weather and the
 * land to suit, and works out one melting value. `snowman` turns that value into a figure, from
 * whole to a puddle with the leftovers in it. The fire story returns early, so what follows it
 * belongs to the spring one. An umbrella in the text, with somebody in `by`, nearly stops the
 * melting.
 */
import { disc, fill, flame, flock, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { loveHeart } from '../kit';
import { scenery } from '../lands';
import { landIn } from '../lands/setting';

/** A snowman who feels something, which he should not: it is warm. */

type Face = 'glad' | 'love' | 'worry' | 'shut';
/** 430 tall on 0, 0, and less and less of that. */
function snowman(gone: number, face: Face, now: number, { lean = 0, hasHat = true } = {}) {
  // `k` is the height still left, and `y` measures upwards from the ground with it, so parts
  // placed through `y` sink together. At `gone` 0.5 the head has come down from 330 to 165 while
  // the body is 1.275 times as wide.
  const k = 1 - gone;
  const wide = 1 + gone * 0.55;
  const y = (up: number) => -up * k;
  const head = y(330);
  // Drops start at the shrinking shoulder height and fall to the ground, a seventh of a cycle
  // apart. They are added outside the turned group, so they fall straight down even when he leans.
  // None fall before he has begun to melt or when he is almost gone.
  const drip = times(7, i => {
    const own = (now * 0.6 + i / 7) % 1;
    return gone > 0.03 && gone < 0.96 ? disc(-90 + i * 30, mix(y(240), 0, own), 6, '#BFE4F8', 9, { opacity: 0.9 }) : '';
  });
  // `glad` has no branch of its own: it takes the last one, with the smaller eyes and without
  // brows.
  const eyes =
    face === 'shut'
      ? line(`M-34 ${head - 8}q12 12 24 0M12 ${head - 8}q12 12 24 0`, '#241E2C', 7)
      : face === 'love'
        ? loveHeart(0, { x: -22, y: head - 2, scale: 0.6 }) + loveHeart(0, { x: 26, y: head - 2, scale: 0.6 })
        : disc(-22, head - 10, 9, '#241E2C', face === 'worry' ? 13 : 10) +
          disc(26, head - 10, 9, '#241E2C', face === 'worry' ? 13 : 10) +
          (face === 'worry' ? line(`M-38 ${head - 34}l26 -10M14 ${head - 44}l28 10`, '#241E2C', 6) : '');
  const mouth = face === 'worry' ? `M-18 ${head + 42}q20 -18 42 0` : `M-22 ${head + 30}q24 24 50 0`;
  // The puddle widens from 150 to 340 and is at full strength from `gone` 0.45. The head keeps 0.4
  // of its height, flattening less than the body, so the face can still be read late on. At 0.9
  // the figure is swapped for nose, coals, sticks and scarf on the ground; the hat tests the same
  // 0.9 to drop from the head to beside them, and the two must agree.
  return (
    disc(0, 6, 150 + 190 * gone, '#A8DCF4', 20 + 16 * gone, { opacity: Math.min(0.9, gone * 2) }) +
    place(
      (gone < 0.9
        ? disc(0, y(92), 132 * wide, '#FFFFFF', 104 * k + 8) +
          disc(34, y(84), 96 * wide, '#DCEAF8', 84 * k + 6) +
          disc(-8, y(96), 112 * wide, '#FFFFFF', 92 * k + 6) +
          disc(0, y(222), 94 * wide, '#FFFFFF', 80 * k + 8) +
          disc(24, y(216), 66 * wide, '#DCEAF8', 62 * k + 5) +
          disc(-8, y(224), 78 * wide, '#FFFFFF', 70 * k + 5) +
          line(
            `M-76 ${y(238)}L${-170} ${y(270) + 60 * gone + 10 * Math.sin(now * 2)}M76 ${y(238)}L170 ${y(280) + 70 * gone - 10 * Math.sin(now * 2)}`,
            '#6A4630',
            11,
          ) +
          disc(0, head, 72 * (1 + gone * 0.2), '#FFFFFF', 68 * (0.4 + 0.6 * k)) +
          disc(18, head + 8, 50, '#DCEAF8', 50 * (0.4 + 0.6 * k)) +
          disc(-8, head - 2, 60, '#FFFFFF', 58 * (0.4 + 0.6 * k)) +
          eyes +
          line(mouth, '#241E2C', 6) +
          fill(`M-4 ${head + 2}L74 ${head + 12}L-2 ${head + 20}Z`, '#F2822E') +
          [196, 236].map(up => disc(4, y(up), 8, '#241E2C')).join('') +
          line(`M-62 ${y(272)}Q0 ${y(252) + 14} 62 ${y(272)}`, '#D8343E', 26) +
          fill(`M30 ${y(266)}L62 ${y(262)}L${74 + 6 * Math.sin(now * 3)} ${y(190)}L44 ${y(186)}Z`, '#B8242E')
        : fill('M-30 -10L50 2L-26 14Z', '#F2822E') +
          disc(-70, 2, 9, '#241E2C') +
          disc(-96, 10, 9, '#241E2C') +
          line('M70 8L170 -6M-120 0L-190 14', '#6A4630', 11) +
          line('M-40 16Q20 2 90 20', '#D8343E', 22)) +
        (hasHat
          ? place(
              rect(-76, -12, 152, 17, '#2A2634', 8) +
                rect(-48, -92, 96, 84, '#2A2634', 6) +
                rect(-48, -34, 96, 17, '#D8343E'),
              {
                x: gone >= 0.9 ? 60 : 0,
                y: gone >= 0.9 ? -4 : head - 50 * (0.4 + 0.6 * k),
                turn: gone >= 0.9 ? 16 : -5,
              },
            )
          : ''),
      { turn: lean },
    ) +
    drip
  );
}

const logs =
  line('M-110 14L90 -16M110 14L-90 -16', '#6A4430', 30) + line('M-110 14L90 -16M110 14L-90 -16', '#8A5E40', 12);

/** He comes nearer and nearer, and both of them know how it ends. */
export function thawing(scene: Scene): Shown {
  const { time, from, by } = scene;
  // Lower case here lets the patterns below do without a case flag.
  const told = (scene.beat.told ?? '').toLowerCase();
  const isFire = /\b(?:fire|campfire|bonfire|fireplace|candle|stove|heater)\b/.test(told);
  const isNight = isFire;
  // A scene without a place stays without one. Otherwise hour and weather are overruled, whatever
  // the scene asked for, since the fire needs a snowy night and the thaw a clear day.
  const where = scene.where && {
    ...scene.where,
    hour: isNight ? ('night' as const) : ('day' as const),
    weather: isFire ? ('snow' as const) : undefined,
  };
  // Around him it is green again.
  const beat = { ...scene.beat, told: isFire ? 'snow' : told.replace(/snow/g, '') };
  // The beach is looked for in the uncut `told`, while `landIn` gets the text with "snow" taken
  // out: "a snowman on the beach" goes in as "a man on the beach".
  const own = landIn({ ...scene, where, beat }, isFire ? 'mountains' : /\bbeach\b/.test(told) ? 'beach' : 'field');
  const { wide, high, now, isTall } = own;
  const size = (high * (isTall ? 0.98 : 1.02)) / 430;
  const shades = by.length > 0 && /\bumbrella|\bparasol/.test(told);
  // Under an umbrella he loses at most 0.12, so he stays whole and, by day, glad to the end.
  // Otherwise melting is complete at 0.88. By the fire it begins at 0.34, while he is still moving
  // closer until 0.5.
  const melts = shades ? 0.12 * from(0.3, 1) : from(isFire ? 0.34 : 0.3, 0.88);
  const near = from(0.08, 0.5);
  const foot = high * (isTall ? 0.84 : 0.74);
  if (isFire) {
    // He stops at -0.16 of `wide`, short of the fire at 0.36. The lean towards it grows as he
    // nears and is taken back as he melts: 9 degrees at most, 4.5 when half gone.
    const x = mix(-wide * 0.46, -wide * 0.16, near);
    // The fire goes out around the time he is gone, from 0.82 to 0.94. Glow and flames shrink with
    // it, the face in the flames leaves halfway, and the steam comes up in their place.
    const dies = from(0.82, 0.94);
    return {
      ...whole(
        scenery(own) +
          rect(-1700, high * 0.5, 3400, 1200, '#8AA4D0', 0, { opacity: 0.25 }) +
          shine(wide * 0.36, foot - 120, wide * 1.1, '#FF9A3A', 0.7 * (1 - dies)) +
          place(snowman(melts, melts > 0.7 ? 'shut' : 'love', now, { lean: 9 * near * (1 - melts) }), {
            x,
            y: foot,
            scale: size,
          }) +
          place(
            logs +
              (dies < 1
                ? place(flame((now * 1.3) % 1), { scale: 1.8 * (1 - dies) }) +
                  place(flame((now * 1.1 + 0.4) % 1), { x: -40, scale: 1.5 * (1 - dies) }) +
                  place(flame((now * 1.5 + 0.7) % 1), { x: 44, scale: 1.6 * (1 - dies) }) +
                  (dies < 0.5
                    ? disc(-14, -54, 7, '#3A1A10') +
                      disc(20, -54, 7, '#3A1A10') +
                      line('M-10 -34q12 12 26 0', '#3A1A10', 6)
                    : '')
                : ''),
            { x: wide * 0.36, y: foot + 10, scale: size * 0.9 },
          ) +
          (dies > 0
            ? times(6, i => {
                // A puff climbs 330, swelling from 24 to 70 and fading to nothing at the top, so
                // its return to the start is not seen.
                const up = (now * 0.4 + i / 6) % 1;
                return disc(
                  wide * 0.36 + 30 * Math.sin(up * 6 + i),
                  foot - 40 - 330 * up,
                  24 + 46 * up,
                  '#E8EEF8',
                  undefined,
                  { opacity: 0.5 * (1 - up) * dies },
                );
              })
            : '') +
          times(7, i => {
            // `(i % 3) / 2` gives 0, 0.5 or 1, so hearts rise from him, from the middle and from
            // the fire.
            const up = (now * 0.34 + i / 7) % 1;
            return loveHeart(
              up,
              {
                x: mix(x, wide * 0.36, (i % 3) / 2) + 34 * Math.sin(up * 7 + i),
                y: foot - 330 * size - 260 * up,
                scale: 2,
              },
              from(0.1, 0.2),
            );
          }),
        time,
        0.08,
      ),
      isLit: true,
    };
  }
  const blooms = many(26, 7, ({ between }, i) => {
    // Flowers open at different moments yet are all full at the end, because 1.6 less the largest
    // delay of 0.6 is still 1. With a delay of 0.3 a flower starts when the eased value reaches
    // about 0.19.
    const part = Math.min(1, Math.max(0, from(0.1, 0.8) * 1.6 - between(0, 0.6)));
    const x = between(-1, 1) * wide;
    // The strip around the middle stays free of flowers, as that is where he stands.
    return part <= 0 || Math.abs(x) < wide * 0.2
      ? ''
      : place(
          line('M0 0V-60', '#4E9A48', 8) +
            times(5, k =>
              disc(
                16 * Math.cos(k * 1.257),
                -66 + 16 * Math.sin(k * 1.257),
                13,
                ['#FFD34A', '#FF8AB0', '#FFFFFF', '#B08AF0'][i % 4]!,
              ),
            ) +
            disc(0, -66, 10, '#F2A02E'),
          { x, y: high * between(0.72, 1.02), scale: part * 1.3 },
        );
  });
  // Seven patches 0.3 of `wide` apart, reaching 0.24 to either side, overlap into one cover at
  // first. As they shrink they come apart into islands and are gone at 0.6.
  const snow = times(7, i =>
    disc(
      -wide * 0.9 + i * wide * 0.3,
      high * (0.8 + 0.05 * (i % 3)),
      wide * 0.24 * (1 - from(0, 0.6)),
      '#FFFFFF',
      40 * (1 - from(0, 0.6)),
    ),
  );
  // Closed eyes are tested before the others, so they win once he is past 0.62. The umbrella goes
  // on after him and is sized from the same `size`, which keeps it over his head in both picture
  // formats.
  return {
    ...whole(
      scenery(own) +
        snow +
        blooms +
        flock(9, 4, from(0.2, 1), { x: -wide * 0.6, y: -high * 0.2, size: 1.2, colour: '#3A4460', far: wide }) +
        place(snowman(melts, melts > 0.62 ? 'shut' : time < 0.16 || shades ? 'glad' : 'worry', now), {
          x: 0,
          y: foot,
          scale: size,
        }) +
        (shades
          ? place(
              line('M0 0V-330', '#6A4630', 11) +
                fill(
                  'M-190 -320Q-170 -450 0 -456Q170 -450 190 -320Q142 -350 95 -322Q48 -350 0 -322Q-48 -350 -95 -322Q-142 -350 -190 -320Z',
                  '#E8483E',
                ),
              { x: 160 * size, y: foot - 150 * size, scale: size * 0.9, turn: -14 + 2 * Math.sin(now * 2) },
            )
          : ''),
      time,
      0.07,
    ),
    isLit: true,
  };
}
