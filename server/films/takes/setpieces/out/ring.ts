/*
 * Draws a boxer who rests in the corner and, if the text says so, gets up again, and exports the
 * gloves, guard and ropes for it. gloved has the player drawn by act and lays gloves on the hands
 * that come back; the rest of that result is passed on, so cornering can still place the bruise
 * and the sweat by the head. The words in beat.told decide whether the boxer rises and whether
 * they look hurt.
 */
import { shade } from '../../../../../art/lib/colour';
import type { Posture } from '../../../people/figure';
import { disc, fill, line, type Point, place, rect, times } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';
import { answering, clockOf, extra, isUpright, onlookers, shown } from '../kit';

/** Boxers: in their corner, on their feet again, and at the bag. */

export const RED = '#D8343A';

export const glove = ([x, y]: Point, size: number, tone = RED) =>
  place(
    disc(0, 0, 44, tone, 41) +
      disc(-30, 12, 18, shade(tone, 0.12), 22) +
      fill('M-26 30H28L24 60H-22Z', '#F4EEE4') +
      disc(12, -14, 13, '#FFFFFF', 9, { opacity: 0.35 }),
    { x, y, scale: size },
  );

/** With gloves on, which hide their hands. */
export function gloved(one: Player, put: Put, tone = RED) {
  // The far glove, a little darker, goes under the body and the near one over it. Their size
  // follows one.high and the scale in put, so they fit a player drawn smaller. Whoever isn't a
  // person gets none.
  const seen = one.act(put);
  const size = 0.92 * one.high * (put.scale ?? 1);
  return {
    ...seen,
    drawing: one.isPerson
      ? glove(seen.far, size, shade(tone, 0.12)) + seen.drawing + glove(seen.near, size, tone)
      : seen.drawing,
  };
}

/**
 * The arms swing against each other: when one angle is at 157 the other is at 141.
 */
export const GUARD = (clock: number): Posture['arms'] => [
  [52, 152 + 5 * Math.sin(clock * 7)],
  [24, 146 - 5 * Math.sin(clock * 7)],
];

/**
 * y is the floor, and the ropes hang 120, 212 and 304 above it. far is the width of the line, not
 * a distance.
 */
export const ropes = (y: number, far: number) =>
  [0, 1, 2].map(i => line(`M-1600 ${y - 120 - i * 92}H1600`, ['#F4F0F4', '#D8343A', '#3E6AC8'][i]!, far)).join('');

const post = (x: number) =>
  rect(x - 34, -420, 68, 440, '#D8343A', 10) +
  times(3, i => rect(x - 44, -404 + i * 100, 88, 62, '#F4F0F4', 12)) +
  disc(x, -432, 34, '#B8262E', 16);

/** On their stool they get their breath back; then the bell rings. */
export function cornering(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // Without one of these words up and won stay at 0, and the boxer sits on the stool to the end.
  const rises = /\b(?:stands?|gets? up|gets? back up|up again|rises?|comes? out|nods?)\b/.test(told);
  const up = rises ? from(0.54, 0.66) : 0;
  const won = rises ? from(0.7, 0.78) : 0;
  const pant = Math.sin(clock * 7.6);
  const x = isUpright(scene) ? 20 : 40;
  const hurt = /\b(?:swollen|black|bruis\w*|hurt|bleed\w*|blood\w*|beaten)\b/.test(told);
  // Flips at once when up gets to 0.5. The seat, the pose, the sweat, the towel and the coach's
  // hands all depend on it, so they change in the same frame.
  const sits = up < 0.5;
  const seen = gloved(one, {
    x: x + 40 * up,
    y: sits ? -150 + 10 * pant : 40,
    isAloft: sits,
    hands: undefined,
    pose: sits
      ? {
          isAloft: true,
          legs: [
            [80, 2],
            [66, -10],
          ],
          arms: [
            [38, 62],
            [20, 50],
          ],
          lean: 15 + 4 * pant - 8 * from(0.44, 0.54),
          nod: 12 - 16 * from(0.4, 0.5),
          face: time > 0.44 && rises ? 'stern' : 'tired',
          miming: time > 0.44 ? undefined : { lips: pant > 0 ? 'round' : 'small' },
          gaze: 0.4,
        }
      : {
          arms:
            won > 0.3
              ? [
                  [150 + 8 * pant, 168],
                  [-150 + 8 * pant, -168],
                ]
              : GUARD(clock),
          legs: [
            [22, -4],
            [-22, -12],
          ],
          lean: 6,
          face: won > 0.3 ? 'shout' : 'stern',
          gaze: 0.7,
        },
  });
  const bruise = hurt
    ? disc(seen.head[0] + 24, seen.head[1] - 4, 21, '#7A3A78', 15, { opacity: 0.7 }) +
      disc(seen.head[0] + 24, seen.head[1] - 2, 13, '#3A1A3A', 3)
    : '';
  const drops = sits
    ? times(4, i => {
        // own squared makes a drop fall faster and faster: after half its time it has come 47.5 of
        // the 190.
        const own = (clock * 1.1 + i / 4) % 1;
        return disc(seen.head[0] + (i % 2 ? 60 : -50), seen.head[1] - 30 + 190 * own ** 2, 7, '#BFE6FA', 11, {
          opacity: 1 - own,
        });
      })
    : '';
  // The first person in to, past anything that isn't one; with none there an extra steps in, so
  // the corner has its coach either way.
  const [friend] = to.filter(each => each.isPerson);
  const coach = friend ?? extra('an old coach in a grey tracksuit');
  const at = x - (isUpright(scene) ? 190 : 230);
  const fan = Math.sin(clock * 9);
  const helper = coach.draw({
    x: at,
    y: 10,
    scale: 0.98,
    hands: sits
      ? [
          [at + 130, -330 + 40 * fan],
          [at + 60, -250],
        ]
      : undefined,
    pose: sits
      ? { lean: 14, nod: 8, gaze: 0.9, face: 'shout', miming: { lips: Math.floor(clock * 7) % 2 ? 'shout' : 'small' } }
      : { ...answering('cheer', clock, won || 0.6), gaze: 0.8 },
  });
  // Moves with the same fan as the coach's raised hand and lies within a few units of it, so it
  // seems held. Change both together.
  const towel = sits
    ? place(fill('M-8 -10H100Q110 50 84 110H-20Q10 50 -8 -10Z', '#FFFFFF') + line('M6 84H82', '#8AB4E8', 8), {
        x: at + 126,
        y: -336 + 40 * fan,
        turn: -16 + 24 * fan,
      })
    : '';
  const stool =
    disc(x, -128, 96, '#8A2A30', 24) + line(`M${x - 66} -116L${x - 84} 40M${x + 66} -116L${x + 84} 40`, '#4A5060', 15);
  // The bruise has to come after seen.drawing, or the face would cover it; the stool comes before
  // it, to be sat on.
  return shown(
    { ...scene, others: [] },
    ropes(0, 13) +
      post(isUpright(scene) ? -330 : -440) +
      onlookers(scene, {
        xs: isUpright(scene) ? [-250, 250, 370] : [-600, 330, 470, 610],
        y: -110,
        scale: 0.66,
        to: x,
        how: 'cheer',
        part: rises ? from(0.6, 0.7) : 0,
      }) +
      stool +
      helper +
      seen.drawing +
      bruise +
      drops +
      towel,
    { left: isUpright(scene) ? -390 : -560, right: isUpright(scene) ? 390 : 560, top: -650, low: 90 },
  );
}
