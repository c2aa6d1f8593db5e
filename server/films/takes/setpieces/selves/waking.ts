/*
 * Draws a tree or a mountain that wakes, as SVG painted back to front. `waking` first decides
 * which of the two it is, because the land is fetched to suit, then works out one timeline and one
 * `face` that both pictures share. The order is trembling, eyes opening, a look around, then the
 * mouth, with birds leaving meanwhile. `eye` is handed the same openness on both sides, so the
 * eyes move as a pair, and it falls back to a curved line when nearly shut.
 */
import { disc, done, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { mountains } from '../lands/grounds';
import { birds, heaven } from '../lands/heavens';
import { blend, type Land, ridge, tree } from '../lands/kit';
import { landIn } from '../lands/setting';

/** Hills and trees that have only slept: their eyes open, and everything that sat on them flies off. */

export const eye = (x: number, y: number, r: number, open: number, skin: string, iris: string, look: number) =>
  disc(x, y, r * 1.12, blend(skin, '#0A0614', 0.45), r * (0.2 + 0.86 * open)) +
  (open > 0.04
    ? disc(x, y, r, '#FFF6D0', r * 0.84 * open) +
      disc(x + look * r * 0.3, y, r * 0.5 * Math.min(1, open * 1.4), iris, r * 0.56 * open) +
      disc(x + look * r * 0.3, y, r * 0.22, '#140A1A', r * 0.4 * open) +
      disc(x + look * r * 0.3 - r * 0.16, y - r * 0.2 * open, r * 0.1, '#FFFFFF', r * 0.1 * open)
    : line(`M${x - r * 0.8} ${y}Q${x} ${y + r * 0.3} ${x + r * 0.8} ${y}`, blend(skin, '#0A0614', 0.6), r * 0.14));

export function waking(scene: Scene): Shown {
  // Read straight from the beat, since the choice is needed to ask for the land that `told` is
  // later taken from.
  const isTree = /\b(?:tree|oak|willow|forest)\b/.test((scene.beat.told ?? '').toLowerCase());
  const land: Land = landIn(scene, isTree ? 'field' : 'mountains');
  const { told, wide, high, low, now, time, tones, isTall } = land;
  const speaks = /\b(?:whispers?|says?|speaks?|asks?|talks?|yawns?|smiles?|roars?)\b/.test(told);
  // The factor 0.1 is a blink between 0.66 and 0.7 of the scene, a fifth of a second if it lasts
  // five. At 0.1 the eye is still above the 0.04 at which `eye` draws a closed line, so it narrows
  // to a slit.
  const opens = done(time, 0.26, 0.5) * (time > 0.66 && time < 0.7 ? 0.1 : 1);
  // Stays 0 until half the scene is over, when the eyes are open, so they stare ahead first.
  // Afterwards it swings between -1 and 1, which moves the iris by up to 0.3 of the eye's radius.
  const look = Math.sin(now * 1.3) * done(time, 0.5, 0.6);
  // One factor fades the trembling in and the other fades it out, leaving exact stillness after
  // 0.52. It is never more than 6 units to either side.
  const shake = 6 * Math.sin(now * 50) * done(time, 0.16, 0.24) * (1 - done(time, 0.4, 0.52));
  // A speaking mouth moves between half and fully open once it has started. A silent one stays
  // ajar: its height in `face` is then r * (0.1 + 0.7 * 0.12), about 0.18 r, against 0.8 r at the
  // widest.
  const mouth = speaks ? done(time, 0.56, 0.66) * (0.5 + 0.5 * Math.abs(Math.sin(now * 6))) : 0.12 * opens;
  const iris = isTree ? '#6AC83E' : '#F09A2A';
  // Everything is measured from the point between the eyes, so the caller can place the face
  // anywhere. The brows rise with `opens`, their outer ends slightly more than the inner ones.
  const face = (r: number, gap: number, skin: string) =>
    eye(-gap, 0, r, opens, skin, iris, look) +
    eye(gap, 0, r, opens, skin, iris, look) +
    [-1, 1]
      .map(side =>
        line(
          `M${side * gap * 0.36} ${-r * (1.1 + 0.24 * opens)}L${side * gap * 1.7} ${-r * (1.5 + 0.3 * opens)}`,
          blend(skin, '#0A0614', 0.5),
          r * 0.3,
        ),
      )
      .join('') +
    disc(0, r * 2.3, r * 1.3, blend(skin, '#0A0614', 0.72), r * (0.1 + 0.7 * mouth));
  // Grit shaken loose, falling from above the middle and fading as it goes. The mountain picture
  // uses it; the tree doesn't.
  const dust = many(24, 6, ({ between }) => {
    // The random delay spreads the starts. With none, a speck falls from 0.1875 to 0.8125 of the
    // scene; with the full 0.4 it starts at 0.4375 and is still faintly visible at the end.
    const own = Math.min(1, Math.max(0, time * 1.6 - 0.3 - between(0, 0.4)));
    return own <= 0 || own >= 1
      ? ''
      : disc(between(-0.6, 0.6) * wide, mix(-high * 0.3, high * 0.6, own), between(7, 22), tones.rock[1], undefined, {
          opacity: 1 - own,
        });
  });
  // The birds get a copy of the land with a clock four times as fast, so the rest of the picture
  // keeps its own pace. The flock also climbs, by 0.21 of `high` at the end.
  const flown =
    time > 0.3
      ? place(birds({ ...land, now: now * 4 }, 12, tones.dark, 1.2, -0.6), { y: -high * 0.3 * (time - 0.3) })
      : '';
  if (isTree) {
    // The ground under the trunk. The tree is drawn around its own foot, with negative y going up,
    // and is then placed here.
    const foot = high * 0.74;
    const bark = blend('#8A5E42', tones.dark, land.hour === 'night' ? 0.5 : 0.12);
    // Taken from the height, so the trunk is equally stout on narrow and broad canvases. The eyes
    // reach 0.42 w + 0.3 w * 1.12 = 0.756 w from the middle, which stays inside the trunk's 0.86
    // w.
    const w = high * 0.27;
    // Only the group with branches, trunk, leaves and face gets `shake`; the land stands still
    // behind it. The face follows the leaves so that none can cover it.
    return {
      ...whole(
        heaven(land) +
          ridge(land, low + high * 0.3, high * 0.2, 3, tones.hills[1]) +
          ridge(land, low + high * 0.6, high * 0.2, 6, tones.grass[0]) +
          tree(-wide * 0.86, high * 0.5, high * 0.6, tones.leaf, tones.wood) +
          tree(wide * 0.92, high * 0.56, high * 0.66, tones.leaf, tones.wood) +
          rect(-wide * 1.2, high * 0.6, wide * 2.4, high, tones.grass[1]) +
          place(
            [-1, 1]
              .map(side =>
                line(
                  `M${side * w * 0.6} ${-high * 0.82}Q${side * w * 1.6} ${-high * (0.86 + 0.05 * opens)} ${side * w * 2.3} ${-high * (1 + 0.1 * opens)}`,
                  bark,
                  w * 0.3,
                ),
              )
              .join('') +
              fill(
                `M${-w * 1.7} 40Q${-w * 0.9} ${-high * 0.1} ${-w * 0.86} ${-high * 0.5}Q${-w * 0.9} ${-high} ${-w * 0.6} ${-high * 1.3}H${w * 0.6}Q${w * 0.9} ${-high} ${w * 0.86} ${-high * 0.5}Q${w * 0.9} ${-high * 0.1} ${w * 1.7} 40Q${w * 0.7} 4 0 44Q${-w * 0.7} 4 ${-w * 1.7} 40Z`,
                bark,
              ) +
              times(7, i =>
                line(
                  `M${mix(-0.7, 0.7, i / 6) * w} ${-high * 0.06}Q${mix(-0.5, 0.5, i / 6) * w} ${-high * 0.5} ${mix(-0.6, 0.6, i / 6) * w} ${-high * 1.1}`,
                  blend(bark, '#1A0E14', 0.3),
                  6,
                  { opacity: 0.5 },
                ),
              ) +
              many(30, 5, ({ between }, i) =>
                disc(
                  between(-1, 1) * wide * (isTall ? 1.1 : 0.6) + 5 * Math.sin(now + i),
                  -high * between(1.1, 1.5),
                  between(80, 130),
                  tones.leaf[i % 2]!,
                ),
              ) +
              place(face(w * 0.3, w * 0.42, bark), { y: -high * 0.62 }),
            { x: shake, y: foot },
          ) +
          flown,
        time,
        0.12,
      ),
      isLit: true,
    };
  }
  const peak = low - high * (isTall ? 0.72 : 0.7);
  const [light, dark] = [tones.rock[0], tones.rock[1]];
  const w = isTall ? wide * 1.2 : wide * 0.8;
  // Base line of the mountain. Heights are given as mix(peak, foot, t), with 0 the summit and 1
  // the base. The face sits at 0.5, where the slopes are over 0.56 w from the middle and the eyes
  // reach 0.37 w.
  const foot = high * 0.56;
  // The dark side repeats the right-hand corners of the light silhouette, so a change to one
  // outline must be made in the other. The strip of ground starts 4 above the base and doesn't
  // shake, which keeps the trembling lower edge out of sight.
  return {
    ...whole(
      heaven(land) +
        mountains({ ...land, low: low - high * 0.06 }) +
        place(
          fill(
            `M${-w} ${foot}L${-w * 0.5} ${mix(peak, foot, 0.42)}L${-w * 0.36} ${mix(peak, foot, 0.46)}L0 ${peak}L${w * 0.34} ${mix(peak, foot, 0.4)}L${w * 0.5} ${mix(peak, foot, 0.38)}L${w} ${foot}Z`,
            light,
          ) +
            fill(
              `M0 ${peak}L${w * 0.34} ${mix(peak, foot, 0.4)}L${w * 0.5} ${mix(peak, foot, 0.38)}L${w} ${foot}H${w * 0.3}L${w * 0.1} ${mix(peak, foot, 0.6)}L${w * 0.16} ${mix(peak, foot, 0.3)}Z`,
              dark,
            ) +
            fill(
              `M0 ${peak}L${-w * 0.2} ${mix(peak, foot, 0.25)}L${-w * 0.1} ${mix(peak, foot, 0.21)}L${-w * 0.02} ${mix(peak, foot, 0.29)}L${w * 0.08} ${mix(peak, foot, 0.2)}L${w * 0.19} ${mix(peak, foot, 0.23)}Z`,
              tones.cap,
            ) +
            place(face(w * 0.125, w * 0.23, blend(light, dark, 0.5)), { y: mix(peak, foot, 0.5) }),
          { x: shake },
        ) +
        rect(-wide * 1.2, foot - 4, wide * 2.4, high, blend(tones.hills[2], tones.dark, 0.4)) +
        ridge(land, foot + 40, 70, 5, blend(tones.hills[2], tones.dark, 0.4)) +
        dust +
        flown,
      time,
      0.1,
    ),
    isLit: true,
  };
}
