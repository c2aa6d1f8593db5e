/*
 * A sword is raised, out of a stone if the sentence names one, before rays of light and perhaps an
 * army. The steps set a grip, the person is posed with a hand on it, and the blade is then hung on
 * the hand as it came out, so it follows the arm and not the plan. Until it is half free the blade
 * is drawn behind the stone, and afterwards over the person.
 */
import { magicOf } from '../../deeds/matter/magic';
import { framed } from '../../framing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** A sword in the air, and whoever follows it. */

const sword = (glow: string) =>
  fill('M-11 -30V-250L0 -284L11 -250V-30Z', '#EAF2FF') +
  fill('M0 -284L11 -250V-30H0Z', '#B4C6E4') +
  rect(-44, -34, 88, 15, '#E0B04A', 6) +
  rect(-8, -22, 16, 56, '#6A3E2A', 5) +
  disc(0, 40, 13, '#E0B04A') +
  disc(0, -26, 6, glow);

/** Rows of helmets and spears against the light; they shout when it goes up. */
const army = (side: number, now: number, up: number) =>
  times(3, row =>
    times(15 - row * 2, i => {
      const step = (side * 2.5) / (14 - row * 2);
      // A row of 15 has 14 gaps, so dividing by the gaps makes it reach exactly from -1.25 to 1.25
      // of the side. The middle row is moved by half a gap, to stand between the others.
      const x = -side * 1.25 + i * step + (row % 2) * step * 0.5;
      const s = 0.62 + row * 0.2;
      // Without the raised sword this is 0 and the spears are still. The shifts by place and row
      // keep them from going up all at once.
      const lift = 26 * up * Math.abs(Math.sin(now * 5 + i * 1.7 + row));
      const tone = ['#4A3A5E', '#3A2C4E', '#2A1E3C'][row]!;
      return place(
        line(`M34 -80V${-330 - lift}`, tone, 8) +
          fill(`M34 ${-380 - lift}L46 ${-326 - lift}H22Z`, '#C8C4DA') +
          fill('M-62 40Q-60 -120 -26 -134H26Q60 -120 62 40Z', tone) +
          disc(0, -166, 34, tone, 38) +
          fill('M-36 -166Q-34 -214 0 -216Q34 -214 36 -166Z', ['#6A5C80', '#5A4C70', '#46385C'][row]!) +
          (i % 4 === 0
            ? fill(
                `M34 ${-320 - lift}q50 ${10 * Math.sin(now * 4 + i)} 92 6v62q-50 ${10 * Math.sin(now * 4 + i)} -92 -4Z`,
                '#C8384A',
              )
            : ''),
        { x, y: -90 + row * 64, scale: s },
      );
    }),
  );

/**
 * The flat foot is at 60 and the top near -120; the second shape is the shaded side.
 */
const boulder =
  fill('M-150 60L-120 -60L-50 -116L40 -120L112 -70L150 60Z', '#7E7A8E') +
  fill('M20 -119L40 -120L112 -70L150 60H40Z', '#5E5A70') +
  line('M0 -112l-14 40l22 30', '#4A465C', 5);

/** Out of the stone, if it is in one; and then as high as an arm reaches. */
export function upheld(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, side, beat } = scene;
  const now = time * seconds;
  const one = by[0]!;
  const told = beat.told ?? '';
  // The one pale blue is exchanged for gold; other colours of magic stay as they are.
  const colour = magicOf(scene) === '#8AD4FF' ? '#FFE6A0' : magicOf(scene);
  const isStuck = /\b(?:stone|rock|anvil|ground|lake)\b/i.test(told);
  // It has been in there for so long.
  const comesAlong =
    isStuck &&
    /\b(?:whole|entire) (?:stone|rock|anvil)|\b(?:stone|rock) (?:comes?|sticks?|stays?) (?:with|along|out|on)\b/i.test(
      told,
    );
  const hasArmy =
    to.length > 0 || /\b(?:army|armies|soldiers|warriors|knights|legion|horde|rebels|crowd)\b/i.test(told);
  // Three tugs, each a peak with 0.06 to either side, so one ends where the next begins. At 0.13
  // the first is worth 1 - 0.03 / 0.06 = 0.5. The single 0 is there because the largest of an
  // empty list would be minus infinity.
  const pulls = isStuck ? [0.1, 0.22, 0.34].map(at => Math.max(0, 1 - Math.abs(time - at) / 0.06)) : [0];
  // Coming free follows the last tug, and the raising starts when it is free. A sword in no stone
  // counts as free from the beginning.
  const free = isStuck ? from(0.4, 0.5) : 1;
  const up = isStuck ? from(0.5, 0.66) : from(0.14, 0.36);
  const size = 540 / one.tall;
  const tug = 14 * Math.max(...pulls);
  const x = isStuck ? mix(-70, 0, up) : 0;
  const stone = 96;
  // Two mixes, one inside the other: from the stone to free, and from there up to -640. A tug adds
  // at most 14 while the sword is still held.
  const grip = isStuck
    ? ([mix(mix(stone, 60, free), 70, up), mix(mix(-236 - tug, -330, free), -640, up)] as const)
    : ([mix(60, 84, up), mix(-250, -640, up)] as const);
  const person = one.act({
    x,
    y: 40,
    scale: size,
    hands:
      up < 0.3
        ? [
            [grip[0] + 4, grip[1] + 16],
            [grip[0], grip[1]],
          ]
        : [[grip[0], grip[1]], undefined],
    pose: {
      lean: isStuck && free < 0.5 ? -7 * Math.max(...pulls) : -3 * up,
      face: up > 0.5 ? (comesAlong ? 'shocked' : 'shout') : Math.max(...pulls) > 0.3 ? 'squeeze' : 'stern',
      nod: -9 * up,
      gaze: 0.5,
      arms: [
        [150, 168],
        [-24, -10],
      ],
      wind: 0.3 + 0.4 * up,
      wave: now,
    },
  });
  // Both hands hold it at first and one raises it. This 0.3 is the same as for the hands above; if
  // they differed, the sword would hang on the wrong hand.
  const at = up < 0.3 ? person.near : person.far;
  // Point down at 180, it is loosened to 150 and then swings on to 362, which is 2 past upright.
  // Written as 2 it would turn back the other way. A stone that comes along is part of the blade's
  // picture, upside down near the point.
  const blade = place(
    sword(colour) + (comesAlong && free > 0 ? place(boulder, { y: -316, turn: 180, scale: 0.9 }) : ''),
    {
      x: at[0],
      y: at[1],
      turn: isStuck ? mix(mix(180, 150, free), 362, up) : mix(28, 4, up),
      scale: 1.12,
    },
  );
  // The stone on the ground is left out once it hangs on the sword, so there are not two. Its
  // white light shows between coming free and going up, as the one factor has risen and the other
  // not yet fallen.
  return {
    drawing:
      (hasArmy ? army(side, now, up) : '') +
      times(12, i =>
        place(fill('M0 0L1500 -70V70Z', colour, { opacity: 0.2 * up }), {
          x: at[0],
          y: at[1] - 180,
          turn: i * 30 + now * 7,
        }),
      ) +
      (isStuck && free < 0.5 ? blade : '') +
      (isStuck && !(comesAlong && free > 0) ? place(boulder, { x: stone }) : '') +
      person.drawing +
      (isStuck && free < 0.5 ? '' : blade),
    glow:
      shine(at[0], at[1] - 170 * up, 520 * up, colour, 0.75) +
      shine(stone, -110, 260 * (isStuck ? free * (1 - up) : 0), '#FFFFFF', 0.9) +
      many(36, 6, ({ between }) => {
        // Sparks rise 900 and fade on the way, so their return to the ground is not seen; before
        // the sword goes up they have no opacity.
        const own = (now * between(0.2, 0.5) + between(0, 1)) % 1;
        return disc(between(-400, 400), 40 - 900 * own, between(3, 7), colour, undefined, { opacity: up * (1 - own) });
      }),
    view:
      top > 1000
        ? framed(scene, { left: -330, right: 370, high: comesAlong ? 1330 : 1010, fill: 1, push: 0.06 })
        : framed(scene, { left: -400, right: 420, high: comesAlong ? 1250 : 980, fill: 1, push: 0.05 }),
    isAlone: true,
  };
}
