/*
 * Stages two kinds of close view: up to three faces that slide out past the edge of a tree, door,
 * curtain, rock or wall, and a single face that a coloured light brightens. The words told in the
 * beat drive nearly everything here: they decide whether a scene qualifies, which cover is drawn
 * and what colour the light has. The exported table pairs each test with its player, and the
 * players lean on those tests, so a scene that has not passed one may lack the person they read.
 * Both hand their sitters to portraits() and add only the cover or the glow.
 */
import { shade } from '../../../../../art/lib/colour';
import { fill, line, mix, rect, shine, sway, times } from '../../kit';
import { faceIn } from '../../moods';
import { portraits, type Sitter } from '../../portrait';
import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Faces that look out from behind something, and a face on which light falls. */

type What = 'tree' | 'door' | 'curtain' | 'rock' | 'wall';
/**
 * The first pattern that matches wins, so order matters: "behind the oak by the gate" gives a
 * tree, not a door. The patterns are lower case and have no i flag, so a capitalised word does not
 * match.
 */
const KINDS: readonly (readonly [RegExp, What])[] = [
  [/\b(?:tree|oak|trunk|pine|bush\w*|hedge|branch\w*)\b/, 'tree'],
  [/\b(?:door|wardrobe|closet|cupboard|gate)\b/, 'door'],
  [/\b(?:curtains?|drapes|stage|veil)\b/, 'curtain'],
  [/\b(?:rocks?|boulder|stone|dune|hill)\b/, 'rock'],
];
/**
 * The told words and the names of the targets are searched together. Only when neither names a
 * cover does the setting decide: a door indoors, a tree in green places, otherwise a wall.
 */
const kindOf = ({ beat, to, isIndoors, place }: Scene): What =>
  KINDS.find(([word]) => word.test(`${beat.told ?? ''} ${to.map(({ name }) => name).join(' ')}`))?.[1] ??
  (isIndoors ? 'door' : /wood|forest|garden|meadow|farm|jungle/.test(place) ? 'tree' : 'wall');

/** Its edge is at x; it goes on to the left. */
function cover(kind: What, x: number) {
  // The first shape fills everything out to the far left, the strokes are bark, and the last shape
  // lays a lighter strip along the edge, so it has to come after the others.
  if (kind === 'tree')
    return (
      fill(`M${x - 10} -1300Q${x + 26} -500 ${x - 6} 100Q${x - 20} 500 ${x + 70} 1500H-2400V-1300Z`, '#3E2E2A') +
      times(9, i => line(`M${x - 90 - (i % 3) * 120} ${-900 + i * 190}q26 80 -10 170`, '#2A1E1E', 13)) +
      fill(
        `M${x - 10} -1300Q${x + 26} -500 ${x - 6} 100Q${x - 20} 500 ${x + 70} 1500H${x - 10}Q${x - 70} 500 ${x - 56} 100Q${x - 30} -500 ${x - 66} -1300Z`,
        '#54403A',
      )
    );
  if (kind === 'curtain')
    return times(6, i => {
      // Strips are counted leftwards from the edge and are 192 wide at a spacing of 190, so
      // neighbours overlap by 2 and no gap shows at the top. The first one spans x - 190 to x + 2.
      const left = x - 190 * (i + 1);
      return fill(
        `M${left} -1300H${left + 192}Q${left + 176 + 10 * (i % 2)} 0 ${left + 196} 1500H${left}Z`,
        i % 2 ? '#7A2434' : '#92303E',
      );
    });
  if (kind === 'rock')
    return (
      fill(
        `M-2400 -60Q-900 -420 ${x - 320} -300Q${x - 40} -250 ${x} -40Q${x + 40} 240 ${x + 150} 1500H-2400Z`,
        '#544E58',
      ) +
      fill(
        `M${x - 320} -300Q${x - 40} -250 ${x} -40Q${x + 40} 240 ${x + 150} 1500H${x}Q${x - 90} 200 ${x - 320} -300Z`,
        '#6A6470',
      )
    );
  const tone = kind === 'door' ? '#4E352C' : '#5A545E';
  // The width is 2400 + x because the rectangle starts at -2400; that puts its right side exactly
  // at x. The darker strip marks the edge, and only a door gets the lighter panel.
  return (
    rect(-2400, -1300, 2400 + x, 2900, tone) +
    rect(x - 30, -1300, 30, 2900, shade(tone, -0.16)) +
    (kind === 'door' ? rect(x - 520, -420, 380, 560, shade(tone, 0.14), 10) : '')
  );
}

/** One after the other, the smallest below. */
function peeking(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  const kind = kindOf(scene);
  const clock = time * seconds;
  const some = by.slice(0, 3);
  const edge = some.length > 1 ? -120 : -70;
  const sitters = some.map((one, i): Sitter => {
    // Each face starts 0.16 later than the one before. Near the end the second factor falls from 1
    // to 0.7, so a face that was fully out draws back by about a third.
    const out = from(0.08 + i * 0.16, 0.36 + i * 0.16) * (1 - 0.3 * from(0.86, 0.96));
    // Centres the column on the group: three faces get ranks -1, 0 and 1, hence low values of
    // -270, 60 and 390. One face alone has rank 0.
    const rank = i - (some.length - 1) / 2;
    return {
      one,
      x: mix(edge - 330, edge + 62 + 20 * i, out) + 4 * Math.sin(clock * 2 + i),
      low: rank * 330 + (some.length > 1 ? 60 : 60),
      size: some.length > 1 ? 0.74 : 1.05,
      lean: 7 * out,
      gaze: 0.55,
      eyes: [Math.sin(clock * 1.5 + i) > -0.3 ? 0.9 : -0.2, 0],
      face: faceIn(scene, i ? 'surprise' : 'worry'),
    };
  });
  // The cover gets the same edge that the sitters are placed from, plus a sway of a few units.
  // Change one without the other and the faces no longer come out from behind it.
  return portraits(scene, sitters, cover(kind, edge + 5 * sway(time, 1)), mix(1, 1.1, time));
}

const WARM = '#FFD88A';
/** Gold, or whatever colour it has, comes up on their face. */
function lit(scene: Scene): Shown {
  const { by, time, from, beat } = scene;
  const one = by[0]!;
  const up = from(0.08, 0.5);
  // Blue is tried before green and green before red, so a beat that names two colours takes the
  // earlier one in this chain, not the earlier one in the sentence.
  const tone = /\bblue\b/.test(beat.told ?? '')
    ? '#9AD0FF'
    : /\bgreen\b/.test(beat.told ?? '')
      ? '#A6F0B0'
      : /\bred\b/.test(beat.told ?? '')
        ? '#FF9A7A'
        : WARM;
  const shown = portraits(
    scene,
    [
      {
        one,
        x: -60,
        gaze: 0.6,
        eyes: [0.7, 0.1],
        face: up > 0.5 ? faceIn(scene, 'surprise') : 'calm',
        tilt: mix(5, -3, up),
      },
    ],
    '',
    mix(1, 1.16, time),
  );
  // The glow is set after the spread, so it replaces any that portraits() returned. Both lights
  // scale with up and are therefore absent at the start.
  return {
    ...shown,
    glow: `<g transform="translate(0 -150) scale(.42)">${shine(420, 60, 900, tone, 0.85 * up)}${shine(60, -90, 420, tone, 0.5 * up)}</g>`,
  };
}

/**
 * The length is tested because every() is true for an empty list, and lit() reads by[0] without a
 * check.
 */
const arePeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.look?.described !== undefined);
/**
 * A verb of hiding or looking counts only if "behind", "round" or "around" follows it somewhere; a
 * word that starts with "peek" is enough alone.
 */
const PEEK = /\b(?:peek\w*|peer\w*|hid(?:e|es|ing)|look\w*|watch\w*)\b.*\b(?:behind|round|around)\b|\bpeek\w*\b/;
const isPeeking = (scene: Scene) => arePeople(scene) && PEEK.test(scene.beat.told ?? '');
const isLit = (scene: Scene) =>
  arePeople(scene) &&
  scene.by.length === 1 &&
  /\b(?:light|glow)\b.*\bface\b|\bface\b.*\b(?:lit|lights? up|glows?)\b/.test(scene.beat.told ?? '');

/**
 * Looking at another person is kept out of the peeking entry, and staying needs an actual "peek"
 * word, so "stays hiding behind the door" does not qualify there.
 */
export const behinds: Deeds = {
  hide: [{ when: isPeeking, play: peeking }],
  lurk: [{ when: isPeeking, play: peeking }],
  look: [
    { when: scene => isPeeking(scene) && !scene.to.some(one => one.isPerson), play: peeking },
    { when: isLit, play: lit },
  ],
  stay: [{ when: scene => isPeeking(scene) && /\bpeek/.test(scene.beat.told ?? ''), play: peeking }],
  feel: [{ when: isLit, play: lit }],
};
