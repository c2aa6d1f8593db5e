/*
 * Draws animals with the bearing of people, as strings of SVG. The prompt is first read into a
 * kind and three colours, and those go unchanged into whatever is painted afterwards: a head, a
 * paw or a whole figure that walks towards us. Expression is kept apart from looks, so the same
 * animal can blink, glance and smile from frame to frame. Later shapes cover earlier ones, which
 * is why ears, legs and head have their fixed turns.
 */
import { place } from '../../../assets/src/lib/svg';
import { disc, fill, line, rect, times } from './kit';

/** Animals who look at us from near by and are taken seriously: 0, 0 is between their eyes, and their head is 260 wide. */

export type Beast = 'cat' | 'dog' | 'bird';
/**
 * `tone` is the coat itself, and `deep` its darker parts, such as stripes, hanging ears and wings.
 */
export interface Looks {
  kind: Beast;
  tone: string;
  deep: string;
  /** Of a cat's muzzle, or a bird's beak. */
  pale: string;
}
/**
 * Whatever is left out gives open eyes that look straight ahead, and a mouth that isn't glad.
 */
export interface Air {
  /** How far the eyes are open. */
  lids?: number;
  /**
   * To the right and down, as shares: 1 moves the pupil by 9 sideways or 8 down, which keeps it
   * within the iris.
   */
  gaze?: readonly [number, number];
  isGlad?: boolean;
}

/**
 * The first row that matches wins, so the coloured coats must stay above the plain ones, or a
 * black cat would turn orange. One word may stand between, as in "black fluffy cat". The last row
 * takes anything, provided `told` has at least one character.
 */
const COATS: readonly (readonly [RegExp, string, string, string])[] = [
  [/\bblack (?:\w+ )?(?:cat|kitten|dog)/, '#34303E', '#221E2A', '#5A5462'],
  [/\bwhite (?:\w+ )?(?:cat|kitten|dog)/, '#F2EEE8', '#D4CCC4', '#FFFFFF'],
  [/\bgr[ea]y (?:\w+ )?(?:cat|kitten|dog)/, '#8E93A2', '#6A6E80', '#D8DAE0'],
  [/\b(?:cat|kitten|kitty)\b/, '#E8923E', '#C46C24', '#FBE6CC'],
  [/\bdogs?\b|\bpuppy/, '#C08A56', '#7E5230', '#F0DCC0'],
  [/\b(?:goose|duck|swan|seagull|gull|penguin)\b/, '#F4F2EE', '#C8CCD4', '#F29A2E'],
  [/\b(?:chicken|hen|rooster)\b/, '#E8D4B8', '#C07A4A', '#F2B03A'],
  [/./, '#7E8CA4', '#4E5A74', '#D8A070'],
];
/**
 * Kind and colours are found separately. A cat goes before a dog, and whatever is neither becomes
 * a bird: an owl gets the last row's colours and a beak.
 */
export function beastIn(told: string): Looks {
  const [, tone, deep, pale] = COATS.find(([word]) => word.test(told))!;
  return {
    kind: /\b(?:cat|kitten|kitty)\b/.test(told) ? 'cat' : /\bdogs?\b|\bpuppy/.test(told) ? 'dog' : 'bird',
    tone,
    deep,
    pale,
  };
}

/**
 * Under 0.2 the eye is just a curved line. Above that, `lids` flattens iris and pupil alike: at
 * 0.5 the iris is 14 high instead of 28, and a slit 12 instead of 24. The upper lid comes last and
 * covers the edge.
 */
const eye = (x: number, { lids = 1, gaze = [0, 0] }: Air, iris: string, isSlit: boolean) =>
  lids < 0.2
    ? line(`M${x - 26} 0Q${x} 16 ${x + 26} 0`, '#221C28', 7)
    : disc(x, 0, 29, iris, 28 * lids) +
      disc(x + 9 * gaze[0], 8 * gaze[1] * lids, isSlit ? 9 : 15, '#16121C', (isSlit ? 24 : 17) * lids) +
      disc(x + 9 * gaze[0] + 6, 8 * gaze[1] * lids - 8 * lids, 5, '#FFFFFF') +
      line(`M${x - 31} ${-27 * lids + 10}Q${x} ${-38 * lids} ${x + 31} ${-27 * lids + 10}`, '#221C28', 7);

/**
 * A bird has a shape of its own, neck included, and returns early; `isGlad` changes nothing on its
 * beak.
 */
export function head({ kind, tone, deep, pale }: Looks, air: Air = {}) {
  if (kind === 'bird')
    return (
      fill('M-74 20Q-96 -112 0 -116Q96 -112 74 20Q92 130 100 210H-100Q-92 130 -74 20Z', tone) +
      fill('M-88 96Q0 134 88 96L100 210H-100Z', deep) +
      fill('M-92 128Q0 166 92 128L96 166Q0 204 -96 166Z', '#5E9A86', { opacity: 0.7 }) +
      eye(-44, air, '#F2A03A', false) +
      eye(44, air, '#F2A03A', false) +
      fill('M-26 22Q0 4 26 22Q20 74 0 88Q-20 74 -26 22Z', pale) +
      fill('M0 14Q24 16 26 22Q20 74 0 88Z', '#000000', { opacity: 0.16 }) +
      disc(-11, 30, 4, '#4A3030') +
      disc(11, 30, 4, '#4A3030')
    );
  const isCat = kind === 'cat';
  // Drawn for the right side and flipped for the left, so there is one path to change.
  const ear = (side: number) =>
    place(
      isCat
        ? fill('M28 -88L124 -170Q140 -90 118 -26Z', tone) + fill('M58 -92L112 -142Q122 -90 106 -48Z', '#E8A09A')
        : fill('M70 -96Q150 -120 168 -10Q172 90 128 104Q96 60 100 -30Z', deep),
      { flip: side < 0 },
    );
  // A cat's ears come before the skull, which hides their roots, and a dog's after it, because
  // they hang over its cheeks. The corners of a glad mouth are at 62, above its middle at 66;
  // otherwise they droop to 78.
  return (
    (isCat ? ear(-1) + ear(1) : '') +
    fill('M-130 12Q-136 -112 0 -112Q136 -112 130 12Q124 94 60 110Q0 122 -60 110Q-124 94 -130 12Z', tone) +
    fill('M56 -106Q134 -92 130 12Q124 94 60 110Q30 116 10 116Q110 40 56 -106Z', '#000000', { opacity: 0.1 }) +
    (isCat
      ? line(
          'M0 -106V-66M-34 -102L-26 -68M34 -102L26 -68M-126 20L-92 26M-120 52L-88 50M126 20L92 26M120 52L88 50',
          deep,
          12,
        )
      : ear(-1) + ear(1) + fill('M-22 -108Q0 -40 -12 20H12Q0 -40 22 -108Z', pale)) +
    disc(-28, 62, 40, pale, 32) +
    disc(28, 62, 40, pale, 32) +
    eye(-58, air, isCat ? '#A8D86A' : '#F4EEE4', isCat) +
    eye(58, air, isCat ? '#A8D86A' : '#F4EEE4', isCat) +
    fill(
      isCat ? 'M-17 34H17Q10 54 0 54Q-10 54 -17 34Z' : 'M-28 24Q0 14 28 24Q24 54 0 54Q-24 54 -28 24Z',
      isCat ? '#D8707A' : '#2A2028',
    ) +
    line(
      `M0 54V66M${air.isGlad ? '-38 62' : '-28 78'}Q-16 ${air.isGlad ? 92 : 86} 0 66Q16 ${air.isGlad ? 92 : 86} ${air.isGlad ? '38 62' : '28 78'}`,
      '#4A2A30',
      6,
    ) +
    (isCat ? line('M-64 56L-168 40M-64 68L-166 78M64 56L168 40M64 68L166 78', '#FFFFFF', 4, { opacity: 0.85 }) : '')
  );
}

/** A jacket, a shirt and a tie, which begin under such a head. */
export const suited = (coat: string, tie: string) =>
  fill('M-70 96Q-196 116 -214 280L-232 700H232L214 280Q196 116 70 96Z', coat) +
  fill('M-62 92L0 270L62 92Q0 130 -62 92Z', '#F6F4F0') +
  fill('M-17 128H17L25 154L16 176L26 270L0 300L-26 270L-16 176L-25 154Z', tie) +
  fill('M-74 92L-40 106L0 290L-60 200L-112 130ZM74 92L40 106L0 290L60 200L112 130Z', '#000000', { opacity: 0.25 }) +
  disc(0, 350, 9, '#000000', 9, { opacity: 0.4 });

/** The paw of a cat or a dog in its sleeve, which lies on 0, 0 and points down. */
export const paw = ({ kind, tone, deep }: Looks) =>
  kind === 'bird'
    ? fill('M-44 -60Q-60 20 -20 40Q30 44 44 -50Z', deep) + line('M-20 0L-14 34M6 -4L8 34', tone, 7)
    : disc(0, 0, 48, tone, 34) + line('M-18 8V26M2 10V30M22 8V26', deep, 7);

/** It comes towards us, with a step that is from 0 to 1: its feet are on 0, 0, and it is 420 tall. */
export function approaching(looks: Looks, step: number, air: Air, tie = '#C8343E') {
  const { kind, tone, deep, pale } = looks;
  // Two feet in opposite phase. 6.283 is a full turn, so step 1 looks like step 0 and the walk can
  // repeat without a jerk.
  const [a, b] = [16 * Math.sin(step * 6.283), -16 * Math.sin(step * 6.283)];
  // `Math.max` lets a foot leave the ground but not sink into it: at step 0.25 one foot is raised
  // by 16 while the other stays down.
  const leg = (x: number, up: number, wide: number, colour: string) =>
    line(`M${x} -130V${-16 - Math.max(0, up)}`, colour, wide) +
    disc(x, -12 - Math.max(0, up), wide * 0.66, colour, wide * 0.4);
  // Hind legs go before the body and front legs after it. They move crosswise, a front leg with
  // the hind leg of the other side, and the tail swings along.
  const body =
    kind === 'bird'
      ? line(`M-34 -80V${-6 - Math.max(0, a)}M34 -80V${-6 - Math.max(0, b)}`, '#D8605A', 12) +
        times(2, i =>
          place(line('M-24 0H24M0 0V8', '#D8605A', 10), { x: i ? 34 : -34, y: -4 - Math.max(0, i ? b : a) }),
        ) +
        fill('M-104 -190Q-108 -60 0 -52Q108 -60 104 -190Q90 -280 0 -284Q-90 -280 -104 -190Z', tone) +
        fill('M-104 -190Q-118 -90 -66 -66Q-70 -150 -80 -240ZM104 -190Q118 -90 66 -66Q70 -150 80 -240Z', deep)
      : line(`M70 -170Q190 -190 ${150 + a} -320`, tone, 30) +
        leg(-48, b, 40, deep) +
        leg(48, a, 40, deep) +
        fill('M-92 -190Q-96 -80 0 -72Q96 -80 92 -190Q80 -260 0 -262Q-80 -260 -92 -190Z', tone) +
        leg(-34, a, 44, tone) +
        leg(34, b, 44, tone) +
        disc(0, -150, 44, pale, 60);
  // The head nods twice in a step, once for either foot. It follows the body to cover the neck,
  // and the tie follows the head so that no chin hides it.
  return (
    body +
    place(head(looks, air), { y: -296 + 4 * Math.sin(step * 12.57), scale: kind === 'bird' ? 0.72 : 0.84 }) +
    // Whoever wears one is taken seriously.
    fill('M-13 -214H13L19 -196L12 -180L21 -112L0 -88L-21 -112L-12 -180L-19 -196Z', tie) +
    rect(-44, -220, 88, 14, '#F6F4F0', 6)
  );
}
