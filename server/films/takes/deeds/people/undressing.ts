/*
 * Shows one person taking off shoes, a coat or a pinned ornament, or putting a coat on. Clothing
 * can't be moved off a figure, so each picture pairs a changed copy of the person with a
 * separately drawn garment or object, and swaps between them as time passes. `wears` guards all of
 * it: it demands a lone, described person, which the copies are built from.
 */
import { lookOf } from '../../../people/casting';
import { shoesOf } from '../../../people/garments';
import { shot } from '../../camera';
import { held } from '../../holding';
import { standing } from '../../idle';
import { fill, mix, type Point, place } from '../../kit';
import { faceIn } from '../../moods';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import type { Deeds } from '..';

/** Shoes that fly into a corner, and coats that are taken off or put on. */

const SHOES = /^(?:shoes?|boots?|sneakers?|heels?|slippers?|sandals?|trainers?|highheels?|wellingtons?)$/;
/**
 * Anchored at both ends, so a whole name has to match: "coat" does, "red coat" does not.
 */
const COATS = /^(?:coat|jacket|cloak|cape|trench|hoodie|raincoat|robe|labcoat|suit)$/;

/**
 * Builds a new player from the old description plus the change and leaves the original as it was.
 * It fails for somebody without `look.described`, so check that before calling.
 */
export const as = (one: Player, change: object): Player =>
  playerOf({ ...one, look: lookOf({ ...one.look!.described!, ...change }) });

/** As it was on their foot. */
const shoeOf = (one: Player) =>
  fill('M-8 -9H8Q20 -3 23 12H-10Z', one.look?.described ? shoesOf(one.look.described) : '#2E2A38');

/** One after the other, with a sigh. */
function kicking(scene: Scene): Shown {
  const { by, time, from } = scene;
  const one = by[0]!;
  const k = one.high;
  const shoe = shoeOf(one);
  const second = time > 0.5;
  // A rising ramp times a falling one makes a single swing: the first leg goes out from 0.14 to
  // 0.24 and is back by 0.4, the second from 0.5 to 0.6 and back by 0.74.
  const kick = second ? from(0.5, 0.6) * (1 - from(0.62, 0.74)) : from(0.14, 0.24) * (1 - from(0.26, 0.4));
  // Nothing is drawn before `at`; after 0.3 of the scene the shoe lies still at `far`. With `far`
  // 330 and k 1, halfway it is at x 210 and y -57 - 212.5, about -270.
  const flown = (at: number, far: number) => {
    const part = Math.max(0, Math.min(1, (time - at) / 0.3));
    if (part <= 0) return '';
    const [x, y]: Point = [
      mix(90, far, part) * k,
      mix(-100, -14, part) - 250 * Math.sin(part * Math.PI) * (1 - 0.3 * part),
    ];
    return place(shoe, { x, y, scale: 1.31 * k, turn: part * 400 });
  };
  const seen = standing(scene, time > 0.2 ? as(one, { isBarefoot: true }) : one, {
    pose: {
      legs: second
        ? [
            [7, 3],
            [-7 + 62 * kick, -3 + 50 * kick],
          ]
        : [
            [7 + 62 * kick, 3 + 50 * kick],
            [-7, -3],
          ],
      lean: -8 * kick,
      gaze: 0.5,
      face: time > 0.66 ? faceIn(scene, 'tender') : faceIn(scene, 'tired'),
      miming: time > 0.76 ? { lids: 'shut' } : undefined,
      nod: time > 0.7 ? -6 : 6,
    },
  });
  return shot(scene, seen.drawing + flown(0.2, 330) + flown(0.56, 430), [one], { x: 90, size: 'whole', nearer: 1.06 });
}

/** Off the shoulders, and over an arm; or the other way round. */
const coated =
  (isOn: boolean) =>
  (scene: Scene): Shown => {
    const { by, from } = scene;
    const one = by[0]!;
    const k = one.high;
    const face = one.look!.described!;
    const hasCoat = /^(?:coat|trench|jacket|cloak|suit|hoodie)$/.test(face.dress);
    // The colour named in the scene wins, then that of a coat already worn, then a plain default.
    // Coat and loose cloth share it, so the swap doesn't change colour.
    const tone = scene.what?.thing?.colour ?? (hasCoat ? face.colour : '#55677A');
    const coat = hasCoat ? one : as(one, { dress: 'coat', colour: tone });
    // One of the two versions is the person as given and the other is derived: somebody dressed in
    // a coat gets an invented jumper beneath, somebody without one gets a coat added.
    const bare = hasCoat ? as(one, { dress: 'jumper', colour: face.trim ?? '#CFC4B0', cape: undefined }) : one;
    // 0 is fully worn and 1 fully off. Putting on runs the same path in reverse, so the rest needs
    // no second case.
    const part = isOn ? 1 - from(0.2, 0.6) : from(0.2, 0.6);
    // The swap comes at 0.5, exactly where `shrug` peaks, so that the sudden change falls in the
    // largest movement.
    const isWorn = part < 0.5;
    const shrug = Math.sin(part * Math.PI);
    const x = mix(0, 74, part) * k;
    const cloth = isWorn
      ? ''
      : place(
          fill('M-30 -10Q0 -30 34 -8Q46 60 40 150Q4 168 -34 150Q-46 60 -30 -10Z', tone) +
            fill('M6 -20Q30 -16 34 -8Q46 60 40 150Q26 158 14 160Q26 60 6 -20Z', '#1E0838', { opacity: 0.18 }),
          { x, y: -262 * k, scale: 1.1 * k, turn: 14 * shrug },
        );
    const seen = standing(scene, isWorn ? coat : bare, {
      hands: isWorn
        ? [
            [mix(44, 62, shrug) * k, mix(-230, -330, shrug) * k],
            [mix(-46, -70, shrug) * k, mix(-230, -320, shrug) * k],
          ]
        : [[x + 6, -266 * k], undefined],
      pose: { lean: 4 * shrug, nod: 6 * shrug, gaze: 0.4, face: faceIn(scene) },
    });
    return shot(scene, seen.drawing + cloth, [one], { x: 20, size: 'waist', nearer: 1.14 });
  };

/** Off the chest or the neck, and a last look at it. */
function unpinning(scene: Scene): Shown {
  const { by, what, from } = scene;
  const own = by[0]!;
  // It is the star that they have worn until then.
  const wear = own.look!.described!.wear?.filter(name => !/^(?:star|medals|crest)$/.test(name));
  // The ornament is taken from the person for the whole shot, because it is drawn separately below
  // and would otherwise show twice.
  const one = as(own, { wear });
  const k = one.high;
  const [reach, off] = [from(0.04, 0.26), from(0.36, 0.62)];
  const chest: Point = [10 * k, -352 * k];
  // Two legs of one path: `reach` brings the hand to the chest by 0.26, it rests there, and from
  // 0.36 `off` carries it out to the side.
  const hand: Point = [mix(mix(-40, chest[0], reach), 78 * k, off), mix(mix(-230 * k, chest[1], reach), -322 * k, off)];
  const thing = held(what!, { size: 0.62, turn: 6 * off });
  const seen = standing(scene, one, {
    hands: [undefined, hand],
    holds: [undefined, off > 0 ? thing : undefined],
    pose: { nod: mix(10, 14, off), gaze: 0.5, eyes: [0.4, 0.9], face: faceIn(scene, off > 0.5 ? 'sorrow' : 'calm') },
  });
  // Pinned while `off` is 0, held afterwards; the same condition decides `holds`, so there is one
  // ornament at a time.
  const worn = off > 0 ? '' : place(thing.drawing, { x: chest[0], y: chest[1] + 12, scale: 1.31 * k });
  const [behind, body, before] = seen.layers!();
  // The ornament goes between the body and the front layer, which leaves whatever is in front free
  // to cover it.
  return shot(scene, behind! + body! + worn + before!, [one], { x: 16, size: 'chest', nearer: 1.14 });
}
const PINNED =
  /\b(?:badge|brooch|medal|star|pin|necklace|locket|amulet|pendant|tie|name ?tag|chain|lanyard|earrings?|bracelet|watch|wristwatch)\b/;

const wears =
  (name: RegExp) =>
  ({ by, what, to }: Scene) =>
    by.length === 1 &&
    by[0]!.look?.described !== undefined &&
    !to.some(one => one.isPerson && one !== by[0]) &&
    (name.test(what?.name ?? '') || name.test(what?.noun ?? ''));

/**
 * The pattern `/./` accepts any named object and so keeps only the checks on people; `PINNED` then
 * looks at noun and wording together, since an ornament may be named in either.
 */
export const undressing: Deeds = {
  doff: [
    { when: wears(SHOES), play: kicking },
    { when: wears(COATS), play: coated(false) },
    { when: scene => wears(/./)(scene) && PINNED.test(`${scene.what?.noun} ${scene.what?.told}`), play: unpinning },
  ],
  don: [{ when: wears(COATS), play: coated(true) }],
};
