/*
 * Seats two animals face to face while one holds out a gift and the other is won over, or gives
 * back undefined unless neither is a person and facedOf finds a beast for both. Three stretches of
 * the scene follow one another: offers lifts the gift, answer brings the other's joy and the
 * hearts, near draws the two together. The raised hand is shared by the giver's paw, the gift and
 * the glow, so these move as one.
 */
import { place, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { facedOf, sat } from '../beasts/sitter';
import { clockOf, isUpright, loveHeart, shown } from '../kit';
import { box, ring } from './rings';

/** Hedgehogs have no knees to go down on: one sees it by what is between their paws, and by their faces. */
export function courting(scene: Scene, one: Player, other: Player): Shown | undefined {
  if (one.isPerson || other.isPerson || !facedOf(one)?.beast || !facedOf(other)?.beast) return undefined;
  const { what, from } = scene;
  const clock = clockOf(scene);
  const [offers, answer] = [from(0.12, 0.26), from(0.44, 0.54)];
  const near = from(0.6, 0.74);
  const hand = [-2, -92 + 30 * (1 - offers)] as const;
  // Side is -1 for one and 1 for other, and mirrors place, flip and lean. Only the right one hops,
  // up to 16 high, and 1 - near brings it to rest as each closes in from 152 to 136.
  const sit = (each: Player, side: 1 | -1) =>
    sat(each, {
      x: side * (152 - 16 * near),
      y: 40 - (side > 0 ? 16 * Math.abs(Math.sin(clock * 6)) * answer * (1 - near) : 0),
      high: 430,
      flip: side > 0,
      clock: clock + side,
      face:
        near > 0.5
          ? 'love'
          : side < 0
            ? answer > 0.4
              ? 'laugh'
              : 'tender'
            : answer > 0.4
              ? 'laugh'
              : offers > 0.4
                ? 'surprise'
                : 'glad',
      gaze: 0.9,
      nod: side < 0 ? -4 * offers : 6 * offers,
      lean: -side * 5 * near,
      paws: side < 0 ? [undefined, offers > 0.1 ? [hand[0] - 12, hand[1] + 14] : undefined] : undefined,
    }) ?? '';
  const gift =
    offers > 0.1
      ? what?.thing
        ? place(propOf(what.thing, 56), { x: hand[0] + 6, y: hand[1] + 10 })
        : box([hand[0] + 6, hand[1]], true) + ring([hand[0] + 6, hand[1] - 28], clock, 1.3)
      : '';
  const hearts = times(4, i => {
    const own = (clock * 0.42 + i / 4) % 1;
    return loveHeart(own, { x: (i - 1.5) * 90, y: -460 - 190 * own, scale: 1 + own * 0.5 }, answer);
  });
  const side = isUpright(scene) ? 300 : 440;
  return shown(
    scene,
    sit(other, 1) + sit(one, -1) + gift + hearts,
    { left: -side, right: side, top: -600, low: 70 },
    { glow: shine(hand[0], hand[1] - 20, 130, '#FFF4C8', 0.45 * offers) },
  );
}
