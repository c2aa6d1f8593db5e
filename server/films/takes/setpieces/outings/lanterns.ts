/*
 * Draws a street at nightfall that narrows towards its far end, with windows and strings of
 * lanterns that light up one by one while children run towards the viewer. Depth is a single
 * number, 0 at the far end and 1 where the viewer stands, and `at` turns it into the street's half
 * width, top and bottom at that place. Walls, windows and strings are placed through `at`, and the
 * children by a similar blend of their own. Nearer things are painted later, so the order of the
 * lists and of the joined strings matters.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { extra, going, seenAs } from '../kit';

/** In an old street one lantern after another is lit, and the children run below them. */
export function lightening(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  // At most five run; if the scene names nobody, three children are made up.
  const kids = by.length ? by.slice(0, 5) : ['a boy', 'a little girl', 'a little boy'].map(extra);
  const [gx, gy] = [0, high * 0.08];
  /** From the end of the street to where we stand. */
  const at = (part: number) => ({
    half: mix(wide * 0.14, wide * 1.15, part),
    top: mix(gy - high * 0.36, -high * 1.3, part),
    low: mix(gy + high * 0.1, high * 1.25, part),
  });
  const [far, near] = [at(0), at(1)];
  // `side` is -1 for the left wall and 1 for the right, and mirrors the x values.
  const wall = (side: number) =>
    fill(
      `M${gx + side * far.half} ${far.top}L${side * near.half * 1.5} ${near.top}V${near.low * 1.2}L${gx + side * far.half} ${far.low}Z`,
      side < 0 ? '#6A4058' : '#7E4C5E',
    ) +
    [0.12, 0.3, 0.56]
      .map((part, i) => {
        const [a, b] = [at(part), at(part + 0.11)];
        // A window turns yellow above 0.5, so the three pairs follow each other from far to near
        // at times 0.125, 0.275 and 0.425.
        const lit = Math.min(1, Math.max(0, time * 4 - i * 0.6));
        return [0.2, 0.52]
          .map(row => {
            const y = (one: typeof a, k: number) => mix(one.top, one.low, k);
            return fill(
              `M${side * a.half * 1.12} ${y(a, row)}L${side * b.half * 1.14} ${y(b, row)}V${y(b, row + 0.17)}L${side * a.half * 1.12} ${y(a, row + 0.17)}Z`,
              lit > 0.5 ? '#FFCF7A' : '#3A2A48',
            );
          })
          .join('');
      })
      .join('');
  const rows = [0.04, 0.14, 0.28, 0.46, 0.7];
  const strings = rows
    .map((part, i) => {
      const { half, top, low } = at(part);
      const y = mix(top, low, 0.2);
      const size = mix(0.26, 1.5, part);
      return (
        line(`M${-half} ${y}Q0 ${y + 90 * size} ${half} ${y}`, '#2A1C34', 3 + 3 * size) +
        times(3, k => {
          // The strings are listed from far to near for painting but lit the other way round: the
          // nearest has numbers 0 to 2, the farthest 12 to 14. The first lantern begins to glow at
          // 0.06, the last at 0.06 + 14 × 0.042 = 0.648.
          const nth = (rows.length - 1 - i) * 3 + k;
          const on = Math.min(1, Math.max(0, (time - 0.06 - nth * 0.042) / 0.05));
          const x = (k - 1) * half * 0.56;
          // The string sags by 45 sizes in the middle but only by about 31 where the outer
          // lanterns hang, hence the 14 more for the middle one.
          const ly = y + 46 * size + (k === 1 ? 14 * size : 0);
          const tone = ['#FFB84A', '#F2647A', '#5AD0C8', '#B88AF0'][(i + k) % 4]!;
          return (
            shine(x, ly + 50 * size, 190 * size, tone, 0.75 * on) +
            place(
              line('M0 -30V0', '#2A1C34', 5) +
                fill('M-24 0H24L14 -16H-14Z', '#D8A44A') +
                fill('M-24 0H24L40 50L24 100H-24L-40 50Z', on > 0.5 ? tone : '#4A3A54') +
                fill('M-9 0H9L15 50L9 100H-9L-15 50Z', on > 0.5 ? '#FFF3C8' : '#5E4C66') +
                fill('M-24 100H24L10 118H-10Z', '#D8A44A') +
                line('M0 118V140', '#D8A44A', 5),
              { x, y: ly, scale: size, turn: 4 * Math.sin(now * 1.6 + i + k) },
            )
          );
        })
      );
    })
    .join('');
  const runners = kids
    .map((one, i) => {
      // Whoever passes 1.1 starts again at the far end. The third child begins at 0.42 and so
      // comes round at about 0.76 of the time.
      const part = (time * 0.9 + 0.1 + i * 0.16) % 1.1;
      // The power keeps them small for long and lets them grow quickly close by. The sort below
      // needs `part` for the same reason: nearer children must cover those behind.
      const size = (mix(0.16, 1, part ** 1.5) * high) / 520;
      const x = mix((i - 2) * 30, (i % 2 ? 1 : -1) * wide * (0.2 + 0.12 * i), part);
      return {
        part,
        drawing: going(
          one,
          {
            x,
            y: mix(gy + high * 0.1, high * 0.98, part ** 1.4),
            scale: one.isPerson ? size : seenAs(one, 200, 400) * size,
            flip: i % 2 === 0,
          },
          now * 480 + i * 90,
          true,
          { face: i % 2 ? 'cheer' : 'laugh' },
        ).drawing,
      };
    })
    .sort((a, b) => a.part - b.part)
    .map(({ drawing }) => drawing)
    .join('');
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, beam(['#0E1238', '#3A2A66', '#B8607A'], 0, -high, 0, gy)) +
        starlight(90, -high * 0.1, { time, top: -high, wide }) +
        fill(`M-50 -18A54 54 0 1 0 18 36A44 44 0 0 1 -50 -18Z`, '#FFF4D0', {
          transform: `translate(${wide * 0.06} ${-high * (isTall ? 0.74 : 0.7)})`,
        }) +
        rect(-far.half, gy - high * 0.2, far.half * 2, high * 0.32, '#4A2E54') +
        disc(0, gy - high * 0.2, far.half * 0.7, '#5E3A62', far.half * 0.7) +
        fill(
          `M${-far.half} ${far.low}H${far.half}L${near.half * 1.6} ${near.low * 1.2}H${-near.half * 1.6}Z`,
          '#A8745E',
        ) +
        times(9, i => {
          // The gaps between the lines in the paving widen towards the viewer, as the depth asks
          // for.
          const y = mix(far.low, high, (i / 9) ** 1.6);
          return line(`M${-wide * 1.3} ${y}H${wide * 1.3}`, '#8A5A50', 2 + i * 0.7, { opacity: 0.6 });
        }) +
        wall(-1) +
        wall(1) +
        runners +
        strings,
      time,
      0.06,
    ),
    isLit: true,
  };
}
