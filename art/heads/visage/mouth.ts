/*
 * Draws the mouth for the lip shape of the current expression. Curves are functions of `u`,
 * running from -1 at one corner to 1 at the other, and return a height in head coordinates where
 * larger is lower. They are sampled, projected onto the head and joined into filled outlines.
 * Shapes listed in OPEN get lips around a dark cavity, and the rest end as a closed line.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import { deepenColour, mix } from '../../lib/colour';
import { blushColour } from './faceShading';
import type { FaceFeatures } from './features';
import { createEvenSteps, type HeadModel, path } from './headModel';
import { clipToPath, fill, skinLineColour } from './lines';

const TEETH = '#FFFBF2';
/**
 * Positive values lift the corners. For a smile of 0.14 the centre lies 0.07 lower and the corners
 * 0.07 higher. Shapes not listed count as 0.
 */
const RISE: Record<string, number> = {
  smile: 0.14,
  grin: 0.1,
  laugh: 0.115,
  smirk: 0.05,
  small: -0.008,
  frown: -0.125,
  wave: -0.03,
  pout: -0.025,
};
/**
 * Height of the opening. A missing entry selects the closed mouth.
 */
const OPEN: Record<string, number> = { grin: 0.13, laugh: 0.27, shout: 0.3, wail: 0.24, round: 0.2, gum: 0.06 };

export function drawMouth(head: HeadModel, { skin, lips, eyes, mien, paint, age, mouth: y }: FaceFeatures): string {
  const shape = mien.lips;
  const isNarrow = shape === 'small' || shape === 'pout';
  const half = 0.31 * lips.wide * (isNarrow ? 0.68 : 1);
  const ink = mix(skinLineColour(skin), '#4A0A1C', 0.4);
  // Lips thin with age: at age 1 half the fullness is left.
  const full = lips.full * (1 - age * 0.5);
  const tone = paint ?? blushColour(skin, (eyes.lashes ? 0.14 : 0.05) + Math.min(0.2, full * 0.16));
  const dark = deepenColour(tone, paint ? 0.24 : 0.2);
  const sag = RISE[shape] ?? 0;
  // The extra smirk term starts at u -0.1 and grows towards 1, so only that corner is pulled up.
  const bow = (u: number) =>
    sag * (0.5 - Math.abs(u) ** 1.8) + (shape === 'smirk' ? -0.095 * Math.max(0, u + 0.1) ** 1.3 : 0);
  // Adds a small dip in the middle, or ripples for the wave shape.
  const wave = (u: number) =>
    bow(u) +
    (shape === 'wave' ? Math.sin(u * 9) * 0.018 : 0.012 * Math.exp(-((u / 0.2) ** 2)) - 0.006 * Math.cos(u * 6));
  const at = (u: number, v: number) => head.on(u * half, y + v);
  const way = (v: (u: number) => number, from = -1, to = 1) => createEvenSteps(from, to, 18).map(u => at(u, v(u)));
  // Runs along the top and back along the foot, so the points close without crossing.
  const area = (top: (u: number) => number, foot: (u: number) => number, from = -1, to = 1) =>
    `${path([...way(top, from, to), ...way(foot, to, from)])}Z`;
  const drawn = (v: (u: number) => number, thick: readonly number[], from = -1, to = 1) =>
    tubePath(...createEvenSteps(from, to, thick.length - 1).map((u, i): Joint => [...at(u, v(u)), thick[i]!]));
  // Upper lip thickness, reduced to 0.7 in the middle for the notch. Math.max matters because a
  // negative base with a fractional exponent gives NaN.
  const peak = (u: number) => Math.max(0, 1 - Math.abs(u) ** 1.8) ** 0.9 * (1 - 0.3 * Math.exp(-((u / 0.17) ** 2)));
  const round = (u: number) => Math.max(0, 1 - Math.abs(u / 0.94) ** 2.2) ** 0.8;
  const [thin, thick] = [0.022 + full * 0.062, 0.026 + full * 0.088];
  const open = OPEN[shape];
  if (open) {
    const isRound = shape === 'round' || shape === 'gum';
    const narrow = isRound ? 0.42 : 1.08;
    const top = (u: number) =>
      isRound ? -open * 0.5 * Math.sqrt(1 - u * u) : shape === 'wail' ? 0.03 - 0.08 * (1 - u * u) : bow(u) - 0.02;
    // The opening is deepest in the middle and closes at the corners: a laugh reaches 0.27 below
    // its top line there, a round mouth 1.1 times its height.
    const foot = (u: number) => top(u) + open * (isRound ? Math.sqrt(1 - u * u) * 1.1 : (1 - Math.abs(u) ** 3) ** 0.8);
    const spots = (v: (u: number) => number, from = -1, to = 1) =>
      createEvenSteps(from, to, 20).map(u => head.on(u * half * narrow, y + v(u)));
    const between = (a: (u: number) => number, b: (u: number) => number) =>
      `${path([...spots(a), ...spots(b, 1, -1)])}Z`;
    // Used both as the dark cavity and as the clip for teeth and tongue, whose outlines reach
    // beyond it on purpose.
    const all = between(top, foot);
    return (
      fill(
        between(u => top(u) - (0.02 + thin * 0.9) * peak(u), top),
        dark,
      ) +
      fill(
        between(foot, u => foot(u) + (0.03 + thick * 0.8) * round(u)),
        tone,
      ) +
      fill(all, '#4A0E20') +
      clipToPath(
        all,
        (isRound || shape === 'wail'
          ? ''
          : fill(
              between(
                u => top(u) - 0.02,
                u => top(u) + (shape === 'grin' ? open * 0.72 : 0.1) * (1 - 0.3 * u * u),
              ),
              TEETH,
            )) +
          (shape === 'laugh' || shape === 'shout'
            ? fill(
                between(
                  u => foot(u) - 0.1 * (1 - u * u),
                  u => foot(u) + 0.05,
                ),
                '#D86470',
              )
            : ''),
      )
    );
  }
  // Unpainted lips are filled only above a fullness of 0.3. Plain lips start at 0.5, but at age
  // 0.9 they are down to 0.275 and just the line remains.
  return (
    (full > 0.3 || paint
      ? fill(
          area(
            u => wave(u) - thin * peak(u),
            u => wave(u) + thick * round(u),
          ),
          tone,
        )
      : '') + fill(drawn(wave, [3, 4.6, 6, 7, 6, 4.6, 3]), paint ? dark : ink)
  );
}
