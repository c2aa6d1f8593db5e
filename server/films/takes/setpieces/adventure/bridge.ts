/*
 * Builds the scenery for a bridge as separate strings, so that the caller can put people between
 * them. All heights come from `deck`: the water level is mixed from it, and the top of the arch
 * from both. Colours mostly go through the tone of the sky, while lit windows and lamps keep their
 * own and so stand out in the dark.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, rect, shine, times } from '../../kit';
import type { Scene } from '../../stage';
import { skyFor } from '../sky/heaven';
import { type Frame, haze } from './frame';

/** An old bridge with a castle behind it, and the river below: whoever stands on it has their feet at `deck`. */
export function bridge(scene: Scene, { wide, high, now }: Frame, deck: number) {
  const { sky, glow, hour, tone } = skyFor(scene);
  const isDark = hour === 'night' || /rain|storm/.test(scene.where?.weather ?? '');
  const paint = (colour: string) => tone(colour);
  // With a deck at 200 and `high` at 500 the water lies at 401.5, and the arch further down then
  // begins at about 272.5.
  const water = mix(deck, high * 1.05, 0.62);
  // Two rows of 23: from the 24th stone on they lie 56 lower and 30 to the side, so that the
  // joints don't meet.
  const stones = many(46, 5, ({ between }, i) =>
    rect(
      mix(-1.2, 1.2, (i % 23) / 23) * wide + (i > 22 ? 30 : 0),
      deck - 118 + (i > 22 ? 56 : 0),
      between(70, 104),
      44,
      paint(i % 3 ? '#8E8AA4' : '#A6A2BA'),
      7,
    ),
  );
  const castle = `M${-wide * 0.96} ${deck}V${deck - high * 0.5}h70V${deck - high * 0.86}l60 -110l60 110V${deck - high * 0.56}h110V${deck - high * 0.72}h46V${deck - high * 1.02}l64 -120l64 120V${deck - high * 0.5}h80V${deck}Z`;
  const behind =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, deck)) +
    shine(wide * 0.4, deck - high * 0.62, wide * 0.9, glow, 0.6) +
    fill(
      `M${-wide * 1.3} ${deck}L${-wide * 0.7} ${deck - high * 0.42}L${-wide * 0.1} ${deck - high * 0.16}L${wide * 0.5} ${deck - high * 0.46}L${wide * 1.3} ${deck - high * 0.1}V${deck}Z`,
      paint('#7A86B4'),
    ) +
    fill(castle, paint('#575A8A')) +
    times(7, i =>
      rect(-wide * 0.96 + 92 + (i % 4) * 92, deck - high * (0.4 + (i % 3) * 0.07), 17, 34, '#FFD88A', 8, {
        opacity: 0.8 + 0.15 * Math.sin(now * 2 + i),
      }),
    ) +
    haze(0, deck - 60, wide * 1.3, 190, sky[2] ?? '#C8D0E8', 0.6) +
    rect(-wide * 1.3, deck - 140, wide * 2.6, 150, paint('#6E6A88')) +
    stones +
    rect(-wide * 1.3, deck - 152, wide * 2.6, 32, paint('#BAB6CC'), 6) +
    [-0.92, 0.92]
      .map(
        at =>
          rect(at * wide - 46, deck - 250, 92, 260, paint('#9A96B0'), 8) +
          rect(at * wide - 58, deck - 272, 116, 36, paint('#C4C0D4'), 8) +
          shine(at * wide, deck - 320, 130, '#FFC46A', isDark ? 0.9 : 0.3) +
          disc(at * wide, deck - 306, 26, '#FFDE9A', 36),
      )
      .join('');
  const river =
    rect(-wide * 1.3, water, wide * 2.6, high * 2, beam([paint('#4E86B0'), paint('#24487A')], 0, water, 0, high)) +
    times(16, i => {
      // The sum can't be negative, so one remainder is enough here. Ripples wrap at 1.25 times
      // `wide`, outside the middle of the picture.
      const x = ((i * 231 + now * 46) % (wide * 2.5)) - wide * 1.25;
      return line(`M${x} ${water + 24 + (i % 5) * 44}q30 -12 60 0t60 0`, paint('#A8D4EC'), 6, { opacity: 0.6 });
    });
  // The deck, and the arch below it.
  const arch = mix(deck, water, 0.36);
  // The opening isn't cut out: the dark water is painted first, and the stone drawn over it leaves
  // the arch free. That dark rect runs down past the water level, so `river` has to be drawn after
  // `before` or it would be covered.
  const before =
    // It is dark below the arch, and the river comes out of there.
    rect(-wide * 1.3, deck + 20, wide * 2.6, high * 2, beam([paint('#2E3A66'), paint('#3E6A98')], 0, arch, 0, water)) +
    times(9, i =>
      line(
        `M${-wide * 0.6 + i * wide * 0.15} ${mix(arch + 50, water, (i * 0.37 + now * 0.2) % 1)}h${50 + (i % 3) * 22}`,
        paint('#7AA4CC'),
        5,
        { opacity: 0.5 },
      ),
    ) +
    rect(-wide * 1.3, deck - 6, wide * 2.6, 62, paint('#A29EB8')) +
    many(24, 8, ({ between }, i) =>
      rect(mix(-1.2, 1.2, i / 24) * wide, deck + between(2, 14), 84, 9, paint('#7E7A98'), 5),
    ) +
    fill(
      `M${-wide * 1.3} ${deck + 50}H${wide * 1.3}V${water + 30}H${wide * 0.86}C${wide * 0.8} ${arch} ${-wide * 0.8} ${arch} ${-wide * 0.86} ${water + 30}H${-wide * 1.3}Z`,
      paint('#77738E'),
    ) +
    times(15, i => {
      // The joints fan out from left to right. The middle one, at `i` 7, has half a turn's half,
      // 90 degrees, and stands upright.
      const a = mix(0.1, 0.9, i / 14) * Math.PI;
      return line(
        `M${-Math.cos(a) * wide * 0.84} ${water - Math.sin(a) * (water - arch) * 0.74}l${-Math.cos(a) * 50} ${-Math.sin(a) * 46}`,
        paint('#5C5874'),
        6,
      );
    });
  return { behind, before, river, water };
}
