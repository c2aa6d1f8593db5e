/*
 * Draws one moment of a present being opened. Ribbon, lid and contents move in stretches that
 * follow one another, and the opener's hands and face go by the latest stage reached. An animal in
 * the scene is what comes out of the box; people there stand by and clap. The layers are joined so
 * that the creature seems to rise from inside, with confetti and hearts at the end unless the box
 * was a disappointment.
 */
import type { MienName } from '../../../people/miens';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { answering, clockOf, confetti, isUpright, loveHeart, seenAs } from '../kit';
import { boards, casement, near, TOP } from './furnishings';

/** The ribbon, the lid, and whatever looks out of it; and whose face is then worth seeing. */
export function unwrapping(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const guests = to.filter(each => each.isPerson).slice(0, 2);
  // An animal among to goes before the scene's object. With neither, the box counts as empty.
  const inside = to.find(each => !each.isPerson) ?? what;
  // Each stretch starts when the one before is done, so nothing comes out while the lid is still
  // on.
  const [pulls, opens, out] = [from(0.1, 0.34), from(0.36, 0.46), from(0.46, 0.6)];
  const end = from(0.62, 0.7);
  const cries = /\b(?:cr(?:y|ies|ying)|tears?)\b/i.test(told);
  const empty = /\b(?:empty|nothing|disappoint\w*)\b/i.test(told) || !inside;
  const size = one.isPerson ? Math.max(1, 0.84 / one.high) : seenAs(one, 380, 540);
  const tall = one.tall * size;
  const x = isUpright(scene) ? -92 : -130;
  const y = -24 - Math.max(0, 440 - tall);
  const box: Point = [isUpright(scene) ? 78 : 100, TOP - 16];
  // Asked from the latest stage back, so a later one overrides the earlier: sorrow, emotion or
  // laughter, then shock, then the grin over the ribbon.
  const face: MienName =
    end > 0.4 ? (empty ? 'sorrow' : cries ? 'moved' : 'laugh') : out > 0.2 ? 'shocked' : pulls > 0.3 ? 'grin' : 'glad';
  // The right hand draws the ribbon from 10 to 70 past the box's middle, and both go up 40 with
  // the lid. Then the arms fly up, and they come down around the contents at the end, unless the
  // box is empty.
  const seen = one.act({
    x,
    y,
    scale: size,
    isAloft: true,
    hands: !one.isPerson
      ? undefined
      : out > 0.3
        ? end > 0.5 && !empty
          ? [
              [box[0] + 30, TOP - 150],
              [box[0] - 70, TOP - 130],
            ]
          : [
              [x + 110, y - tall * 0.84],
              [x - 80, y - tall * 0.84],
            ]
        : [
            [box[0] + mix(10, 70, pulls), TOP - 130 - 40 * opens],
            [box[0] - 60, TOP - 100 - 40 * opens],
          ],
    pose: { face, gaze: 0.8, nod: out > 0.3 ? 2 : 12, lean: 5, wept: cries ? end * 4 : 0 },
  });
  // Climbs from below the table's edge to 96 above it. The hop is multiplied by out, so it grows
  // with the climb and doesn't shake the creature while it is still inside.
  const creature =
    inside && out > 0.04
      ? inside.isPerson
        ? ''
        : inside.draw({
            x: box[0],
            y: mix(TOP + 40, TOP - 96, out) - 16 * Math.abs(Math.sin(clock * 5)) * out,
            scale: seenAs(inside, 150, 210),
            flip: true,
            isAloft: true,
            as: { gait: 'sit' },
          })
      : '';
  // Thrown up and to the right: halfway it is about 119 above its place, at the end 150 to the
  // side, turned by 120 and about 54 above. The bow shrinks to 0.7 as the ribbon is pulled.
  const lid = place(
    rect(-104, -34, 208, 38, '#E8485E', 6) +
      rect(-15, -34, 30, 38, '#FFD34A') +
      place(fill('M0 0Q-60 -60 -74 -14Q-60 14 0 0Q60 14 74 -14Q60 -60 0 0Z', '#FFD34A') + disc(0, -4, 13, '#F0B83A'), {
        y: -34,
        scale: 1 - 0.3 * pulls,
      }),
    {
      x: box[0] + 150 * opens,
      y: box[1] - 122 - 190 * Math.sin(opens * Math.PI * 0.7) + 100 * opens,
      turn: 120 * opens,
    },
  );
  const wide = isUpright(scene) ? 235 : 350;
  // The creature comes after the boards but before the front of the box, which hides its lower
  // part. The glow's radius is 260 * opens, so no light escapes from a closed box, and it weakens
  // from 0.5 to 0.2 at the end.
  return near(
    scene,
    (scene.isIndoors ? casement(isUpright(scene) ? 150 : 250, -420, scene.isNight) : '') +
      guests
        .map((each, i) =>
          each.draw({
            x: (isUpright(scene) ? 172 : 250) + i * 90,
            y: -30 - Math.max(0, 430 - each.tall),
            flip: true,
            isAloft: true,
            pose: { gaze: 0.9, ...answering('clap', clock, out, i) },
          }),
        )
        .join('') +
      seen.drawing +
      boards(wide + 60, '#B87C48') +
      creature +
      rect(box[0] - 96, box[1] - 122, 192, 122, '#D8344E', 6) +
      rect(box[0] - 15, box[1] - 122, 30, 122, '#FFD34A') +
      lid +
      line(`M${box[0] - 130} ${TOP - 8}q30 -22 60 0t60 -4`, '#FFD34A', 8) +
      (empty ? '' : confetti(clock, end, { wide: 300, high: 760, count: 26 })) +
      times(end > 0.4 && !empty ? 3 : 0, i => {
        const own = (clock * 0.42 + i / 3) % 1;
        return loveHeart(own, {
          x: box[0] - 60 + i * 60,
          y: TOP - 300 - 150 * own,
        });
      }),
    { left: -wide, right: wide, top: Math.min(-600, seen.head[1] - 150), low: TOP + 110 },
    { glow: shine(box[0], TOP - 160, 260 * opens, '#FFF0B0', 0.5 * (1 - end * 0.6)) },
  );
}
