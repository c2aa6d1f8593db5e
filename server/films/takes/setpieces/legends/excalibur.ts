/*
 * Draws one player pulling a sword from a stone, in which it gives way and is lifted overhead, or
 * stays stuck. The words of the beat choose the ending, and also whether the stone comes along and
 * whether a crowd looks on. A few shares of time, for gripping, giving way and lifting, steer the
 * hilt, and hands, sword, stone, rays and glow follow it. The player has to be posed before the
 * sword is placed, because the raised sword hangs on the hand that the pose returns.
 */
import { magicOf } from '../../deeds/matter/magic';
import { disc, fill, mix, type Point, place, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, onlookers, shown } from '../kit';
import { boulder, greatsword } from './blades';

/** Whoever takes a sword out of its stone. */

const STAYS =
  /\b(?:can(?:'t|not| not)|couldn't|fails?|won't|doesn't|does not|stays? (?:in|stuck)|in vain|not move|nothing happens|gives up|too heavy)\b/i;

/**
 * One word may stand between the stone and its verb, as in "the stone still sticks".
 */
const STICKS = /\b(?:stone|rock|boulder) (?:\w+ )?(?:comes?|goes|sticks?|follows?)\b/i;
/** They strain, it gives way, and shines over their head; or it doesn't. */
export function unsheathing(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // At least one player has to be in by; its height is read at once.
  const one = by[0]!;
  const stays = STAYS.test(beat.told ?? '');
  const colour = magicOf(scene);
  // The three follow one another. If the sword stays, the last two are held at 0, which also keeps
  // hilt, stone, rays and glow at rest.
  const [grips, gives, up] = [from(0.04, 0.16), stays ? 0 : from(0.34, 0.5), stays ? 0 : from(0.54, 0.7)];
  // How hard they pull. It rises with the grip and fades by 0.4 if the sword gives way, or by 0.84
  // if it was in vain.
  const tries = grips * (stays ? 1 - from(0.72, 0.84) : 1 - from(0.3, 0.4));
  const shake = tries * 5 * Math.sin(clock * 31);
  // Somebody under 330 isn't blown up to full size: at 280 tall the scale is 1.7 and they stand
  // 475 high.
  const size = 560 / Math.max(one.tall, 330);
  const tall = one.tall * size;
  const x = isUp ? -150 : -190;
  // The hilt is where both hands reach it, and goes up over their head.
  const low: Point = [40 + shake, -250];
  // Giving way raises the hilt by 190, and lifting then takes it from there to just above their
  // height. The last term is the tugging, gone once nobody pulls.
  const hilt: Point = [
    mix(low[0], x + 60, up),
    mix(low[1] - 190 * gives, -tall * 1.04, up) - 8 * tries * Math.sin(clock * 5),
  ];
  const blade = 0.62;
  const tip = mix(0, 180, up);
  const given = stays && tries < 0.3;
  // The sword turns over on its way up, so the grip changes to the other side of the hilt at half
  // the lift.
  const hands: readonly [Point, Point] = [
    [hilt[0] - 10, hilt[1] - (up > 0.5 ? -16 : 34)],
    [hilt[0] + 4, hilt[1] - (up > 0.5 ? -44 : 6)],
  ];
  const seen = one.act({
    x,
    y: 50,
    scale: size,
    hands: grips < 0.2 || given ? undefined : up > 0.6 ? [undefined, hands[1]] : hands,
    pose: {
      gaze: 0.85,
      lean: mix(10, -6, Math.max(gives, up)) * (given ? 0 : 1) + shake * 0.5,
      nod: given ? 18 : up > 0.5 ? -12 : 6,
      face: given ? 'sorrow' : up > 0.4 ? 'cheer' : gives > 0.3 ? 'surprise' : grips > 0.5 ? 'squeeze' : 'stern',
      legs: [
        [24, 4],
        [-20, -14],
      ],
      wind: 0.2 + 0.6 * gives,
      wave: clock * 0.6,
    },
  });
  // Hands hold it below its guard, whichever way it points.
  const sword = place(place(greatsword(colour, 0.3 + 0.7 * Math.max(gives, up)), { y: 480 }), {
    x: up > 0.6 ? seen.near[0] : hilt[0],
    y: up > 0.6 ? seen.near[1] : hilt[1],
    scale: blade,
    turn: tip,
  });
  // "And the whole stone comes with it."
  const comes = STICKS.test(beat.told ?? '') ? Math.max(gives * 0.4, up) : 0;
  // Unless the words bring it along, comes is 0 and the stone rests at 40, 40. Otherwise it rises
  // with the hilt: once the sword has given way but isn't lifted yet, comes is 0.4 and the stone
  // is at about -204.
  const stone = place(boulder, {
    x: mix(40, hilt[0] + 6, comes),
    y: mix(40, hilt[1] - 130, comes),
    scale: 0.62,
    turn: 178 * up * (comes > 0 ? 1 : 0) + 4 * Math.sin(clock * 14) * comes,
  });
  const rays = times(12, i =>
    place(fill('M0 0L1300 -60V60Z', colour, { opacity: 0.3 * Math.max(up, gives * 0.6) }), {
      x: hilt[0],
      y: hilt[1] - 120 * up,
      turn: i * 30 + clock * 8,
    }),
  );
  const guests = to.map((guest, i) =>
    guest.draw({
      x: (isUp ? 230 : 330) + i * 120,
      y: -20,
      flip: true,
      scale: 0.9,
      pose: { face: up > 0.4 ? 'cheer' : given ? 'laugh' : 'calm', gaze: 0.8, nod: up > 0.4 ? -10 : 0 },
    }),
  );
  // A kneeling crowd overrides the cheering one because its fields are spread last.
  const crowd = /\b(?:crowd|knights|everyone|everybody|people|villagers|court|town)\b/i.test(beat.told ?? '')
    ? onlookers(scene, {
        xs: isUp ? [-330, 210, 330] : [-520, -390, 300, 430, 560],
        how: 'cheer',
        part: up,
        to: 0,
        ...(/\b(?:kneel\w*|bows?|bowing)\b/i.test(beat.told ?? '') && { how: 'kneel' as const, part: from(0.62, 0.8) }),
      })
    : '';
  // Until the lift begins the stone is painted over the blade, which makes the sword look stuck in
  // it; after that the sword is in front.
  return shown(
    scene,
    rays + crowd + guests.join('') + (up > 0 ? stone + sword + seen.drawing : sword + stone + seen.drawing),
    isUp
      ? { left: -330, right: 330, top: -tall - 300 * up - 90, low: 110 }
      : { left: -560, right: 560, top: -tall - 330, low: 110 },
    {
      glow:
        shine(hilt[0], hilt[1] - 130 * up, 300 + 160 * up, colour, 0.6 * Math.max(gives, up)) +
        times(16, i => {
          // Sixteen sparks fly outward and fade to nothing before they start again. Steps of 2.4
          // radians, about 137 degrees, scatter them around the hilt instead of lining them up.
          const own = (clock * 0.5 + i / 16) % 1;
          return disc(
            hilt[0] + 260 * Math.sin(i * 2.4) * own,
            hilt[1] - 130 * up + 240 * Math.cos(i * 2.4) * own,
            6,
            '#FFF6D0',
            undefined,
            {
              opacity: up * (1 - own),
            },
          );
        }),
    },
  );
}
