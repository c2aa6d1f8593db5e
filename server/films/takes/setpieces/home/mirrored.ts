/*
 * One person is drawn twice, in the room and inside a tall mirror, by the same pose function with
 * its sideways offsets reversed. Both take their movement from the same stroke, spin and clock,
 * which keeps them in step. When the text makes the reflection odd, a ramp halts the person alone,
 * and the image carries on by itself. Otherwise others may come in from the left to applaud, and
 * the frame moves to make room for them.
 */
import type { MienName } from '../../../people/miens';
import { held } from '../../holding';
import { cut, disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Put, propOf, type Scene, type Seen, type Shown } from '../../stage';
import { answering, clockOf, isUpright } from '../kit';
import { near } from './furnishings';

/** Somebody before a tall mirror; and whoever is in it does the same, or not any more. */

const OUTLINE = 'M-135 10V-500Q-135 -640 0 -640Q135 -640 135 -500V10Z';
/**
 * Clips the figure to the glass, with the darkening beneath it and the pale streaks above, so that
 * it seems to stand behind the surface. isOdd is a strength from 0 to 1.
 */
const glass = (inner: string, isOdd: number) =>
  fill('M-168 40V-500Q-168 -676 0 -676Q168 -676 168 -500V40Z', '#C89A3A') +
  fill('M-152 26V-500Q-152 -658 0 -658Q152 -658 152 -500V26Z', '#8A6420') +
  fill(OUTLINE, '#BFD8E4') +
  cut(
    OUTLINE,
    fill('M-200 -110H200V60H-200Z', '#9AB4C0') +
      (isOdd > 0 ? rect(-200, -700, 400, 800, '#1A1E48', 0, { opacity: 0.5 * isOdd }) : '') +
      inner +
      fill('M-135 -300L60 -660H130L-135 -170Z', '#FFFFFF', { opacity: 0.2 }) +
      fill('M-135 -120L135 -600V-540L-135 -60Z', '#FFFFFF', { opacity: 0.13 }),
  ) +
  disc(0, -676, 26, '#E8C05A') +
  line('M-120 40L-150 70M120 40L150 70', '#8A6420', 18);

/**
 * The verb has to follow the reflection within the same sentence: "her reflection winks" counts,
 * "she winks at her reflection" does not. Asking the mirror something is enough by itself.
 */
const ODD =
  /\b(?:reflections?|mirror image)\b[^.!?]{0,60}\b(?:keeps?|still|does ?n['’]?t|not|smiles?|winks?|waves?|moves?|blinks?|turns?|stays?|late|laughs?|steps?|reaches|looks|grins?|different|gone|missing)\b|\bno reflection\b|\bask\w*\b|\bisn['’]?t (?:hers|his|her own|his own)\b/i;

export function mirrored(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isOdd = ODD.test(told);
  const isGone =
    /\b(?:no reflection|can['’]?t see (?:him|her|it)self|cannot see (?:him|her|it)self|(?:is|are) ?n['’]?t (?:in it|there)|(?:nobody|no one) (?:in|there)|gone|missing|empty)\b/i.test(
      told,
    );
  const asks = /\bask\w*\b/i.test(told);
  const speaks = /\b(?:speech|ask\w*|practi[cs]\w*|rehears\w*|talks?|says?|sings?)\b/i.test(told);
  const turns = /\b(?:turns? (?:in front|before|around in)|twirl\w*|spins?|dress|gown|suit)\b/i.test(told) && !isOdd;
  const brushes = /\bbrush\w*|\bcombs?\b/i.test(told);
  const flexes = /\b(?:flex\w*|muscles?|poses?|posing)\b/i.test(told);
  // stops and comes exclude each other: an odd reflection keeps the guests away, so the two
  // surprises do not compete for the person's face.
  const stops = isOdd ? from(0.4, 0.46) : 0;
  const comes = to.length && !isOdd ? from(0.46, 0.56) : 0;
  const x = isUpright(scene) ? -128 : -170;
  const at = isUpright(scene) ? 128 : 170;
  const size = 1;
  const stroke = Math.sin(clock * 3.6);
  const spin = turns ? (clock * 0.42) % 1 : 0;
  const head = one.tall * 0.88;
  // The image is posed around 0, since the glass is moved to its place afterwards, while the
  // person is posed around x. still stays 0 for the image, and that is what lets it go on after
  // the person freezes.
  const pose = (isSelf: boolean): Put => {
    const still = isSelf ? stops : 0;
    const face: MienName = isSelf
      ? still > 0.4
        ? asks
          ? 'furious'
          : 'shocked'
        : comes > 0.4
          ? 'shocked'
          : turns
            ? 'laugh'
            : 'calm'
      : isOdd && stops > 0.6
        ? 'wicked'
        : turns
          ? 'laugh'
          : 'calm';
    const px = isSelf ? x : 0;
    const way = isSelf ? 1 : -1;
    const moving = still > 0.3 ? 0 : stroke;
    // Hands go to the first case that applies: fright, brushing, speaking, then flexing. Somebody
    // who is not a person gets none of them.
    return {
      hands: one.isPerson
        ? still > 0.4
          ? [
              [px + way * 54, -head + 70],
              [px + way * 10, -head + 84],
            ]
          : brushes
            ? [undefined, [px + way * 46, -head + 20 + 44 * moving]]
            : speaks && comes < 0.3
              ? [
                  [px + way * (90 + 20 * moving), -head * 0.74 - 20 * moving],
                  [px + way * 30, -head * 0.6],
                ]
              : flexes
                ? [
                    [px + 84, -head * 1.02],
                    [px - 84, -head * 1.02],
                  ]
                : undefined
        : undefined,
      holds: brushes && still < 0.9 ? [undefined, held({ name: 'hairbrush' }, { size: 1.2 })] : undefined,
      pose: {
        face,
        gaze: spin > 0.55 && isSelf ? 0.4 : 0.9,
        lean: still > 0.3 ? -5 : 1.5 * Math.sin(clock * 1.4),
        miming: speaks && comes < 0.3 && Math.floor(clock * 6) % 2 ? { lips: 'small' } : undefined,
        isBehind: turns && spin > 0.25 && spin < 0.5,
        wind: turns ? 0.3 : 0,
        wave: clock,
        ...(isOdd && !isSelf && stops > 0.8 && !brushes ? postures.wave(clock, 1) : {}),
      },
    };
  };
  // A twirl shows the back from 0.25 to 0.5 of a turn and faces the other way from 0.35 to 0.75.
  // Without a twirl spin is 0, and neither applies.
  const flips = turns && spin > 0.35 && spin < 0.75;
  // Needs the head of the finished figure, so it runs after act. Hats sink the last 60 onto the
  // head: halfway through the ramp they are 64 above its point, and at the end 34. Glasses and
  // masks appear in place at once.
  const worn = ({ drawing, head: [hx, hy] }: Seen, part: number) => {
    if (!what?.thing || part <= 0) return drawing;
    const isOnNose = /^(?:spectacles|sunglasses|goggles|mask|monocle)$/.test(what.name);
    return (
      drawing +
      place(propOf(what.thing, isOnNose ? 44 : 92), {
        x: hx + (isOnNose ? 8 : 0),
        y: isOnNose ? hy + 24 : hy - 34 - 60 * (1 - part),
      })
    );
  };
  const tries = from(0.24, 0.36);
  const self = worn(one.act({ ...pose(true), x, y: 40, scale: size, flip: comes > 0.5 || flips }), tries);
  // Slightly smaller and higher than the person, as if further off, and flipped the opposite way.
  // It tries things on with the same ramp, so both put on the hat together.
  const image = isGone
    ? ''
    : worn(one.act({ ...pose(false), x: 0, y: 10, scale: 0.94, flip: !flips, isAloft: true }), tries);
  const wide = isUpright(scene) ? 300 : 470;
  // At most four, sliding in over 500 from the left. Reversing the list paints the first one last,
  // in front of those further back.
  const guests = to
    .filter(each => each.isPerson)
    .slice(0, 4)
    .map((each, i) =>
      each.draw({
        x: x - 130 - i * (isUpright(scene) ? 74 : 96) - 500 * (1 - comes),
        y: -40 - (i % 2) * 40,
        scale: 0.9,
        pose: { gaze: 0.9, ...answering('clap', clock, comes, i) },
      }),
    )
    .reverse()
    .join('');
  const lamp: Point = [at, -380];
  return near(
    scene,
    (isOdd ? rect(-3000, -3000, 6000, 6000, '#10102E', 0, { opacity: 0.35 + 0.2 * stops }) : '') +
      place(glass(image, stops), { x: at, y: 0 }) +
      guests +
      self +
      (turns
        ? times(6, i => {
            // The sine is 0 at both ends of the rise, so the jump back to the bottom is not seen.
            const own = (clock * 0.5 + i / 6) % 1;
            return disc(x - 120 + i * 48, -60 - 440 * own, 6, '#FFF2B0', undefined, {
              opacity: Math.sin(own * Math.PI),
            });
          })
        : ''),
    { left: -wide - 190 * comes, right: wide - 190 * comes, top: -700, low: 90 },
    { glow: shine(lamp[0], lamp[1], 380, isOdd ? '#8A9AFF' : '#FFF2D0', mix(0.2, 0.34, stops)) },
  );
}
