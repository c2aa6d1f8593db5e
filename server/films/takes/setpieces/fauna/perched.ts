/*
 * Seats up to three players on a branch with their backs to us, looking at a huge sun or moon over
 * the mountains. Depth is made by paint order alone: sky, disc, three ridges, birds, sitters and
 * finally the branch across their feet. In the first half of the scene they draw closer and tilt,
 * all through one value, while at dusk the sun sinks behind the ridges; at night the moon stays
 * where it is.
 */
import { disc, fill, line, mix, place, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { heaven } from '../lands/heavens';
import { ridge } from '../lands/kit';
import { landIn } from '../lands/setting';

/** On one branch, side by side, and before them all there is to be seen. They lean on each other, and nobody says anything. */
export function perched(scene: Scene): Shown {
  const { by, to, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const isNight = /\b(?:moon|stars?|night)\b/.test(told);
  // The hour is overridden on a copy, so the scene itself is left untouched. A scene without a
  // place keeps none, and then no hour is set.
  const given = landIn(
    { ...scene, where: scene.where && { ...scene.where, hour: isNight ? 'night' : 'dusk' } },
    'mountains',
  );
  const land = { ...given, low: given.high * 0.42 };
  const { wide, high, tones } = land;
  const unit = Math.min(wide, high);
  // Actors come before those they act towards, and anyone after the third is dropped.
  const all = [...by, ...to].slice(0, 3);
  const foot = high * 0.36;
  const r = unit * 0.56;
  const sun = isNight ? -high * 0.24 : mix(-high * 0.2, high * 0.14, time);
  // Reaches 1 at about 0.45 of the scene and stays there, so the rest of it is stillness.
  const near = Math.min(1, time * 2.2);
  const bodies = all.map((one, i) => {
    // Three sit closer than two so that they fit. For a pair the gap shrinks from about 0.71 to
    // 0.52 of unit.
    const gap = unit * (all.length > 2 ? 0.5 : 0.62) * mix(1.15, 0.84, near);
    // Centres the row for whatever number there is: offsets are -0.5 and 0.5 for two, -1, 0 and 1
    // for three, and 0 for one. The lean uses the same offset, so the outer ones tilt in opposite
    // ways and a middle one stays upright.
    const x = (i - (all.length - 1) / 2) * gap;
    const tall = unit * (one.tall > 220 ? 0.94 : 0.8);
    return (
      sat(one, {
        x,
        y: foot + 10 * Math.sin(clock * 1.3),
        high: tall,
        clock: clock + i,
        isBehind: true,
        lean: (i - (all.length - 1) / 2) * -12 * near,
        nod: (i ? -1 : 1) * 7 * near,
      }) ?? one.draw({ x, y: foot, scale: tall / Math.max(one.tall, one.wide), isAloft: true })
    );
  });
  const bark = tones.dark;
  // The leaves use the same colour as the wood, so the branch reads as one dark shape against the
  // light. They are spread evenly from -wide to wide, and their angle sways with the clock.
  const branch =
    fill(
      `M${-wide * 1.3} ${foot + unit * 0.2}Q${-wide * 0.4} ${foot - unit * 0.02} ${wide * 0.5} ${foot + unit * 0.02}Q${wide * 0.8} ${foot - unit * 0.02} ${wide * 1.2} ${foot - unit * 0.24}L${wide * 1.2} ${foot - unit * 0.2}Q${wide * 0.8} ${foot + unit * 0.08} ${wide * 0.4} ${foot + unit * 0.12}Q${-wide * 0.4} ${foot + unit * 0.14} ${-wide * 1.3} ${foot + unit * 0.44}Z`,
      bark,
    ) +
    times(11, i =>
      place(fill('M0 0Q-34 -50 0 -120Q34 -50 0 0Z', bark), {
        x: -wide + i * wide * 0.2,
        y: foot + unit * (0.07 + 0.1 * Math.abs(i - 6) * 0.16),
        turn: (i % 2 ? 150 : -40) + 7 * Math.sin(clock * 1.7 + i),
        scale: unit / 480,
      }),
    );
  // A bird leaving on the right comes back on the left, both outside the picture: with wide at 500
  // the lap is 1300 long and starts at -650.
  const birds = times(5, i => {
    const x = ((clock * 60 + i * 190) % (wide * 2.6)) - wide * 1.3;
    const wing = 13 * Math.sin(clock * 8 + i);
    return line(
      `M${x - 26} ${-high * 0.5 - i * 26 - wing}Q${x - 10} ${-high * 0.5 - i * 26 - 6} ${x} ${-high * 0.5 - i * 26}Q${x + 10} ${-high * 0.5 - i * 26 - 6} ${x + 26} ${-high * 0.5 - i * 26 - wing}`,
      bark,
      6,
    );
  });
  // The sky gets fixed words in place of the beat's own, so the telling doesn't alter it. The
  // spots on the moon are given in fractions of its radius and move with its centre.
  return {
    ...whole(
      heaven({ ...land, told: 'milky way stars' }) +
        shine(0, sun, r * 2.4, tones.light, 0.9) +
        disc(0, sun, r, isNight ? '#FFF6DC' : '#FFE29A') +
        (isNight
          ? [
              [-0.3, -0.2, 0.18],
              [0.26, 0.3, 0.22],
              [0.36, -0.36, 0.12],
            ]
              .map(([x, y, s]) => disc(x! * r, sun + y! * r, s! * r, '#E8DCB8'))
              .join('')
          : '') +
        ridge(land, high * 0.3, high * 0.14, 3, tones.hills[0]) +
        ridge(land, high * 0.46, high * 0.12, 7, tones.hills[1]) +
        ridge(land, high * 0.7, high * 0.12, 4, tones.hills[2]) +
        birds +
        bodies.join('') +
        branch,
      time,
      0.08,
    ),
    isLit: true,
  };
}
