/*
 * Draws somebody holding a newborn, with or without a second person who sees it for the first
 * time. The baby's place is worked out first, and the holder's hands, the notes and the glow all
 * follow it. The holder comes back in layers, so the bundle can lie between body and foremost arm.
 * What is told decides who cries, whether the baby is lifted and whether the onlooker's legs give
 * way.
 */
import type { MienName } from '../../../people/miens';
import { bundle } from '../../deeds/people/babies';
import { mix, type Point, place, rect, shine } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { casement, near, notes } from './furnishings';

/** Some days old, in somebody's arms: it cries, and then it doesn't any more. Or it has only just come, and whoever waited sees it. */

export function cradling(scene: Scene): Shown {
  const { by, to, what, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // With no baby named, the bundle is made from the holder.
  const baby = what ?? one;
  const [friend] = to;
  const isUp = /\b(?:holds? up|lifts?|raises?|up high)\b/i.test(told) ? from(0.12, 0.36) : 0;
  // "My husband crying when he sees our baby": that is he.
  const isMoved =
    /\b(?:husband|father|dad|man|he|wife|mother|mum|mom|she|grand\w+) (?:is |starts? |starting |begins? )?(?:to )?cr(?:y|ies|ying)\b|\btears?\b/i.test(
      told,
    );
  // Crying that belongs to a grown-up is taken out first, or the baby would cry along with its
  // father.
  const isLoud = !isMoved && /\b(?:cr(?:y|ies|ying)|scream\w*)\b/i.test(told);
  const isNew = /\b(?:midwife|born|hospital|it['’]?s a (?:girl|boy)|first time|nurse|delivery)\b/i.test(told);
  // Stays 0 for a birth, so a baby told to be crying goes on to the end; otherwise it stops
  // halfway through this share.
  const calms = isNew ? 0 : from(0.5, 0.64);
  // One swing for bundle, head and back, so they move as one.
  const rock = Math.sin(clock * 2.1);
  const x = friend ? (isUpright(scene) ? -120 : -160) : 0;
  // For somebody 500 tall the baby goes from y -270 in the arms to -490 above the head, give or
  // take 5 for the rocking.
  const at: Point = [x + mix(34, 96, isUp), 30 - one.tall * mix(0.6, 1.04, isUp) + 5 * rock];
  const sings = /\b(?:sings?|singing|lullaby|hums?)\b/i.test(told);
  const face: MienName = isUp > 0.6 ? 'laugh' : sings ? (calms > 0.6 ? 'tender' : 'sing') : 'tender';
  const seen = one.act({
    x,
    y: 30,
    hands: [
      [at[0] + 56, at[1] + 26],
      [at[0] - 42, at[1] + 30],
    ],
    pose: {
      face: isMoved && from(0.3, 0.4) > 0.5 ? 'moved' : face,
      nod: mix(15 + 2 * rock, -4, isUp),
      gaze: 0.6,
      lean: 2.4 * rock * (1 - isUp),
      wept: isMoved ? Math.max(0, clock - 1.6) : 0,
    },
  });
  const [behind, body, before] = seen.layers!();
  // Relief takes the strength out of one's legs.
  const slides = /\b(?:slides?|sinks?|faints?|collapses?|sits? down)\b/i.test(told) ? from(0.5, 0.74) : 0;
  const moved = from(0.32, 0.42);
  const fx = isUpright(scene) ? 150 : 200;
  // Once the slide begins, `y` no longer means the floor but a point 0.48 of the height above it:
  // for 500 tall it runs from -210 to -30 while the legs stretch out. The hands leave the face at
  // the same moment.
  const father = friend
    ? friend.draw({
        x: fx,
        y: slides > 0 ? mix(30 - 0.48 * friend.tall, -30, slides) : 30,
        flip: true,
        isAloft: slides > 0,
        hands:
          moved > 0.4 && slides === 0
            ? [
                [fx - 40, -friend.tall * 0.78],
                [fx + 10, -friend.tall * 0.76],
              ]
            : undefined,
        pose: {
          ...(slides > 0 && {
            isAloft: true,
            legs: [
              [mix(7, 118, slides), mix(3, -30, slides)],
              [mix(-7, 104, slides), mix(-3, -40, slides)],
            ] as const,
            arms: postures.sit().arms,
          }),
          face: moved > 0.4 ? 'moved' : 'worry',
          gaze: 0.9,
          nod: slides > 0.5 ? -12 : 0,
          wept: Math.max(0, scene.time - 0.36) * 6,
        },
      })
    : '';
  // Takes whichever is higher, since a lifted baby passes the holder's head.
  const top = Math.min(seen.head[1], at[1] - 40);
  const dark = /\b(?:dark|night|lullaby)\b/i.test(told) || isNight;
  const wide = isUpright(scene) ? (friend ? 270 : 190) : friend ? 400 : 320;
  // Bundle and turn go between `body` and `before`, or the arms would lie behind the baby. Alone,
  // the frame ends 360 below `top` and comes close; with a friend it reaches down to 80, to show
  // the floor.
  return near(
    scene,
    (dark ? rect(-3000, -3000, 6000, 6000, '#0E1434', 0, { opacity: 0.45 }) : '') +
      (dark && !friend ? casement(isUpright(scene) ? -150 : -260, -330, true) : '') +
      father +
      behind! +
      body! +
      place(bundle(baby, clock, isLoud && calms < 0.5), {
        x: at[0],
        y: at[1],
        scale: 0.98,
        turn: mix(-8 + 3 * rock, -24, isUp),
      }) +
      before! +
      (sings ? notes(clock, [at[0] + 90, at[1] - 60], 4) : ''),
    { left: -wide, right: wide, top: top - 170, low: friend ? 80 : top + 360 },
    { glow: shine(at[0], at[1], 300, '#FFE2A8', 0.3) },
  );
}
