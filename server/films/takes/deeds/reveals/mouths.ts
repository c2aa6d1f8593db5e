/*
 * Turns an ordinary thing into a mouth. Its drawing is used twice, clipped above and below a seam,
 * and the upper copy is lifted by a gap that opens, then snaps. Teeth, throat, eyes and drool are
 * all placed from that seam and gap, so they move with the jaw. The thing is the first target or,
 * failing that, the first doer.
 */
import { shade } from '../../../../../art/lib/colour';
import { box } from '../../../../../art/lib/path';
import { group, place } from '../../../../../art/lib/svg';
import { insert, large, tabletop } from '../../insert';
import { disc, fill, line, mix, sway, times } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** A thing that has teeth, or eyes: it was one, until somebody came near. */

const teeth = (wide: number, high: number, side: number, count = 9) =>
  times(count, i => {
    const [x, step] = [-wide / 2 + (i * wide) / count, wide / count];
    // Every second tooth is shorter, at 74 percent. `side` is 1 for teeth that point down and -1
    // for those that point up.
    const own = high * (i % 2 ? 0.74 : 1);
    return fill(`M${x} 0L${x + step / 2} ${side * own}L${x + step} 0Z`, i % 2 ? '#EADFC4' : '#FFF8E6');
  });

const eye = (x: number, open: number, look: number) =>
  place(
    disc(0, 0, 50, '#FFE27A', 46 * open) +
      disc(look * 16, 4, 13, '#1A0E14', 36 * open) +
      line(`M-60 ${-50 * open}L52 ${-26 * open}`, '#1A0E14', 15),
    { x },
  );

/** Its upper part rises like a jaw; it looks at us, and snaps. */
export function toothed(scene: Scene): Shown {
  const { to, by, time, seconds, from } = scene;
  const one = to[0] ?? by[0]!;
  const now = time * seconds;
  const [wake, wide] = [from(0.08, 0.2), from(0.28, 0.5)];
  // From 0.72 on the sine drops to zero at once and again near 0.84 and 0.96, which gives three
  // bites.
  const snap = time > 0.72 ? Math.abs(Math.sin((time - 0.72) * 26)) : 1;
  // The jaw doesn't shut fully in a bite: once wide open, it moves between 0.35 and 1, a gap of 88
  // to 250.
  const jaw = (0.05 * wake + 0.95 * wide) * (0.35 + 0.65 * snap);
  const [size, floor] = [440, 330];
  const whole = large(one, 700, size);
  // Repeats the fit given to `large`, as the seam is measured from it. A thing 350 wide and 200
  // tall is drawn 700 by 400, and its seam lies at 330 - 220 = 110.
  const high = Math.min(size, (700 * one.tall) / one.wide);
  const across = (high * one.wide) / one.tall;
  const seam = floor - high * 0.55;
  const gap = 250 * jaw;
  // Both halves must be clipped at the same seam, or the closed thing would show a cut or a
  // doubled strip.
  const half = (top: boolean) =>
    group(
      { clip: top ? box(-900, -1500, 1800, 1500 + seam) : box(-900, seam, 1800, 1500) },
      place(whole, { y: floor }),
    );
  // It trembles between waking and opening; both factors bring it to rest at either end.
  const shiver = wake * (1 - wide) * 7 * sway(now, 7);
  // The throat comes first and the lower half after the upper teeth, so that long teeth slip
  // behind the lower jaw when it closes.
  return insert(
    scene,
    tabletop(scene, 210) +
      disc(0, floor, across * 0.52, '#120C1C', 22, { opacity: 0.35 }) +
      place(
        (gap > 4
          ? fill(
              `M${-across * 0.46} ${seam + 8}L${-across * 0.44} ${seam - gap}H${across * 0.44}L${across * 0.46} ${seam + 8}Z`,
              '#3A0A18',
            ) +
            fill(
              `M${-across * 0.26} ${seam + 12}C${-across * 0.3} ${seam - gap * 0.5} ${across * 0.3} ${seam - gap * 0.5} ${across * 0.26} ${seam + 12}Z`,
              '#C8405A',
            ) +
            line(`M0 ${seam}V${seam - gap * 0.3}`, shade('#C8405A', 0.3), 8)
          : '') +
          place(half(true), { y: -gap, x: 0 }) +
          (gap > 4 ? place(teeth(across * 0.86, Math.min(92, gap * 0.5), 1), { y: seam - gap }) : '') +
          half(false) +
          (gap > 4 ? place(teeth(across * 0.9, Math.min(84, gap * 0.46), -1, 8), { y: seam + 4 }) : '') +
          (wake > 0
            ? place(eye(-across * 0.2, wake, sway(now, 0.5)) + eye(across * 0.2, wake, sway(now, 0.5)), {
                y: seam - gap - high * 0.2,
              })
            : '') +
          (wide > 0.5
            ? line(`M${across * 0.16} ${seam - 4}v${70 * wide + 12 * sway(now, 0.6)}`, '#CFE6F0', 9, { opacity: 0.7 })
            : ''),
        { x: shiver },
      ),
    { zoom: mix(0.82, 1.04, time), y: -20 },
  );
}
