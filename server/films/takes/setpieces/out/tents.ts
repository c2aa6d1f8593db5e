/*
 * Shows somebody putting up a tent while others watch, and either it stands or it comes down on
 * them, as the words of the beat decide. Time runs through fixed stages: the cloth goes up, its
 * builder is proud, it sways, it falls, and at last a head looks out. While it stands, the builder
 * is drawn between the two halves that tent returns, so they are seen in its door. Once the fall
 * is complete, heap and the peeking head take the place of all three.
 */
import { shade } from '../../../../../art/lib/colour';
import { clipTo } from '../../../../../art/lib/svg';
import { fill, line, mix, type Point } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, onlookers, puffs, shown } from '../kit';

/** A tent that won't stand. */

const CLOTH = '#F08A2E';

/** So high, and leaning so far; from in front, with whoever puts it up in its door. */
function tent(high: number, lean: number, clock: number) {
  // The top flutters only as far as the tent leans: not at all when upright, fully from a lean of
  // a third.
  const sag = 16 * Math.sin(clock * 7) * Math.min(1, Math.abs(lean) * 3);
  const top: Point = [lean * 300 + sag, -high];
  const wide = 430;
  return {
    behind:
      fill(`M${-wide} 0L${top[0]} ${top[1]}L${wide} 0Z`, shade(CLOTH, 0.42)) +
      line(`M${-wide} 0L${-wide - 110} 26M${wide} 0L${wide + 110} 26`, '#F4E6D0', 6),
    before:
      fill(
        `M${-wide} 0Q${(-wide + top[0]) / 2 + 34} ${top[1] / 2 + 30} ${top[0]} ${top[1]}Q${top[0] - 110} ${top[1] * 0.46} -150 0Z`,
        CLOTH,
      ) +
      fill(
        `M${wide} 0Q${(wide + top[0]) / 2 - 34} ${top[1] / 2 + 30} ${top[0]} ${top[1]}Q${top[0] + 110} ${top[1] * 0.46} 150 0Z`,
        shade(CLOTH, 0.14),
      ) +
      line(`M${top[0]} ${top[1] - 26}V${top[1]}`, '#8A5A34', 13),
  };
}

/** All of it lies on somebody, who looks for the way out. */
function heap(clock: number, one: Player, up: number) {
  // The two bulges go at different speeds, or the cloth would seem to pulse instead of being
  // pushed. The shaded half repeats numbers of the outline, so both paths must be changed
  // together.
  const push = Math.sin(clock * 4.6);
  const other = Math.sin(clock * 5.9 + 1);
  const head = -Math.min(300, one.tall * 0.56) * up;
  return (
    fill(
      `M-520 20Q-430 -40 -330 -36Q${-250 - 30 * push} ${-110 - 70 * push} -170 ${-90 + head * 0.4}Q-110 ${head - 30} -10 ${head - 36 + 12 * other}Q90 ${head - 20} 150 ${-90 + head * 0.4}Q${250 + 30 * other} ${-120 - 80 * other} 330 -40Q440 -34 520 20Q300 48 0 44T-520 20Z`,
      CLOTH,
    ) +
    fill(
      `M-10 ${head - 36 + 12 * other}Q90 ${head - 20} 150 ${-90 + head * 0.4}Q${250 + 30 * other} ${-120 - 80 * other} 330 -40Q440 -34 520 20Q300 48 60 46Q120 -60 -10 ${head - 36 + 12 * other}Z`,
      shade(CLOTH, 0.16),
    ) +
    line(
      `M-90 ${head * 0.7}Q-120 -60 -200 10M40 ${head * 0.7}Q20 -60 60 20M150 -110Q190 -50 260 6M-300 -50Q-330 -10 -390 12`,
      shade(CLOTH, 0.34),
      7,
    ) +
    line('M-440 -60L-200 24M250 34L520 -70', '#8A5A34', 13)
  );
}

export function tenting(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Somebody has to be in by: nobody is put in for a missing builder, as is done for the
  // onlookers.
  const one = by[0]!;
  // A beat without any of these words, even an empty one, gives a tent that stands.
  const stands =
    !/\b(?:tr(?:y|ies|ied|ying)|attempt\w*|struggl\w*|fail\w*|collaps\w*|falls?|folds?|crash\w*|can['’]?t|blows?|fight\w*)\b/.test(
      told,
    );
  const up = from(0.02, 0.24);
  const proud = from(0.26, 0.34);
  const sways = stands ? 0 : Math.max(0, time - 0.36) * 3.4;
  // Squared, so it starts slowly: 0 at 0.47 of the time, 0.25 at 0.515 and 1 at 0.56. The dust and
  // the laughing are timed to that end, so they must move with it.
  const falls = stands ? 0 : Math.min(1, Math.max(0, (time - 0.47) / 0.09)) ** 2;
  // At the end of the fall 30 percent of the height is left, so a tent of 620 is 186 high when the
  // heap replaces it.
  const high = mix(330, Math.max(620, one.tall * 1.16), up) * (1 - 0.7 * falls);
  const lean = (0.14 * Math.sin(clock * 6) * Math.min(1, sways * 3) + 0.3 * falls) * (stands ? 0 : 1);
  const { behind, before } = tent(high, lean, clock);
  const under = falls >= 1;
  // The head comes up through a clip at the ground: the body starts a full height below it and
  // stops with 62 percent still hidden.
  const out = from(0.78, 0.88);
  // The hands hold the cloth near its top and rise with high until proud passes 0.5. The order of
  // the poses matters: proud stays up during the fall, so falling is asked first, then swaying.
  const body = one.draw({
    y: 24,
    hands:
      proud < 0.5 && one.isPerson
        ? [
            [70, -high + 60],
            [-50, -high + 90],
          ]
        : undefined,
    pose:
      falls > 0
        ? {
            face: 'scream',
            arms: [
              [150, 170],
              [-150, -170],
            ],
          }
        : sways > 0.2
          ? {
              face: 'shocked',
              nod: -12,
              arms: [
                [120, 160],
                [-120, -160],
              ],
            }
          : proud > 0.4
            ? { ...postures.hips(), face: 'smirk', gaze: 0.4 }
            : { face: 'squeeze', nod: -8, lean: 4 * Math.sin(clock * 5) },
  });
  // In the end their head comes out of it.
  const peeks =
    under && out > 0.02
      ? `<g clip-path="${clipTo('M-600 -900H600V6H-600Z')}">${one.draw({
          x: 40,
          y: one.tall * mix(1, 0.62, out),
          isAloft: true,
          pose: { face: stands ? 'glad' : 'guilty', gaze: 0.7 * Math.sin(clock * 2), nod: 4 },
        })}</g>` +
        fill('M-160 -40Q-60 10 40 4Q150 6 250 -44Q330 -30 380 30Q60 70 -260 34Q-220 -30 -160 -40Z', shade(CLOTH, -0.05))
      : '';
  const family = to.length ? to : [extra('a little girl'), extra('a boy')];
  const xs = isUpright(scene) ? [-380, 380] : [-620, 610, -760, 750];
  return shown(
    { ...scene, others: [] },
    onlookers(
      { ...scene, others: [...family] },
      {
        xs: xs.slice(0, Math.max(2, Math.min(4, family.length))),
        y: -40,
        scale: 0.92,
        // At least two places are kept, and the remainder holds the index inside the family.
        who: i => family[i % family.length]!,
        how: stands ? 'cheer' : 'laugh',
        part: stands ? from(0.4, 0.5) : from(0.5, 0.6),
      },
    ) +
      (under ? heap(clock, one, 1 - 0.75 * out) + peeks : behind + body + before) +
      puffs(clock, 300, 10, under ? 1 - from(0.56, 0.72) : 0, { far: 260, size: 46 }) +
      puffs(clock + 0.4, -100, 10, under ? 1 - from(0.56, 0.72) : 0, { far: 300, size: 46 }),
    { left: isUpright(scene) ? -470 : -700, right: isUpright(scene) ? 470 : 700, top: -740, low: 110 },
  );
}
