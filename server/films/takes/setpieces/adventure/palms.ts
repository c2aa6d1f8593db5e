/*
 * Two figures run in from both sides, leap, slap hands in mid-air and come down rejoicing. The
 * timing hangs on one instant, MEET, where the approach and the rise end and the fall and the
 * burst of rays begin. The hands and the burst share one height, reach, so they have to change
 * together. Where isElsewhere holds, the leap is higher and lasts longer, and a moonscape is drawn
 * behind.
 */
import { within } from '../../../easing';
import { framed } from '../../framing';
import { fill, mix, place, shine, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, puffs } from '../kit';
import { isElsewhere, moonscape, soilOf } from '../legends/feats';

/** "Me and my friend as astronauts": both of them are. */
function suited(one: Player): Player {
  const face = one.look?.described;
  const { dress, colour, trim, wear } = extra('an astronaut').look!.described!;
  // A figure without a description, or already in this dress, comes back as it is; otherwise four
  // clothing fields are replaced and the rest of the description stays.
  return !face || face.dress === dress
    ? one
    : playerOf({ ...one, look: { ...one.look!, described: { ...face, dress, colour, trim, wear } } });
}

/** They run towards each other, leap, and their hands meet high above the ground: higher on the moon. */
export function highfive(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isFar = isElsewhere(scene);
  // The friend fills the second place when by and to hold only one figure.
  const all = [...by, ...to, extra('a friend')].slice(0, 2);
  const pair = /\bastronauts\b/i.test(scene.beat.told ?? '') ? all.map(suited) : all;
  const MEET = 0.46;
  const comes = within(time, 0, MEET);
  const lands = within(time, MEET, MEET + (isFar ? 0.3 : 0.16));
  const peak = isFar ? 190 : 80;
  // 1.57 is about a quarter turn, so the sine ends at 1 where the cosine starts at 1, and the leap
  // has no jump at MEET.
  const up = time < MEET ? Math.sin(within(time, MEET - (isFar ? 0.22 : 0.12), MEET) * 1.57) : Math.cos(lands * 1.57);
  const joy = from(0.66, 0.74);
  // One 400 tall is capped at 1.2 and drawn 480 high; one 1000 tall gets 0.5 and is drawn 500
  // high.
  const sizes = pair.map(one => Math.min(1.2, 500 / one.tall));
  const reach = Math.min(...pair.map((one, i) => one.tall * sizes[i]!)) * 1.1 + peak * up;
  const gap = isUpright(scene) ? 124 : 140;
  const players = pair.map((one, i) => {
    const way = i ? -1 : 1;
    const x = -way * mix(isUpright(scene) ? 380 : 620, gap, Math.min(1, comes * 1.05));
    const runs = comes < 0.76 ? Math.sin(clock * (isFar ? 6 : 11) + i) : 0;
    const touches = time > MEET - 0.08 && time < MEET + 0.1;
    return one.draw({
      x,
      y: 36 - peak * up - (joy > 0 ? 18 * Math.abs(Math.sin(clock * (isFar ? 3 : 5) + i)) * joy : 0),
      scale: sizes[i],
      flip: i === 1,
      isAloft: up > 0.2,
      hands: one.isPerson ? (touches ? [[way * -4, -reach], undefined] : undefined) : undefined,
      pose: {
        gaze: joy > 0.4 ? 0.4 : 0.9,
        face: time > MEET - 0.06 ? 'cheer' : 'laugh',
        legs:
          up > 0.2
            ? [
                [44, -30],
                [-20, -64],
              ]
            : [
                [36 * runs + 6, 8],
                [-36 * runs - 6, -34 * Math.abs(runs)],
              ],
        arms: [
          [
            mix(30 - 40 * runs, 150, Math.max(joy, within(time, 0.3, MEET))),
            mix(50, 172, Math.max(joy, within(time, 0.3, MEET))),
          ],
          [mix(-30 + 40 * runs, -146, joy), mix(-10, -170 + 14 * Math.sin(clock * 9), joy)],
        ],
        lean: comes < 1 ? 8 : 0,
        wind: 0.2,
        wave: clock,
      },
    });
  });
  // Before MEET the ramp would still be 0 and give a full burst, hence the test on time.
  const clap = time > MEET ? 1 - within(time, MEET, MEET + 0.16) : 0;
  const rays = times(10, i =>
    place(fill('M-7 -52L0 -128L7 -52Z', i % 2 ? '#FFD34A' : '#FFFFFF', { opacity: clap }), {
      y: -reach,
      turn: i * 36,
      scale: 1.6 - clap * 0.7,
    }),
  );
  return {
    drawing:
      (isFar ? moonscape(scene) : '') +
      players.join('') +
      (clap > 0 ? rays : '') +
      puffs(clock, 0, 40, lands >= 1 ? 1 - within(time, 0.76, 0.96) : 0, {
        colour: isFar ? soilOf(scene)[0] : '#E8E0D4',
      }),
    glow: shine(0, -reach, 420, '#FFF4C0', clap),
    view: framed(scene, { left: -310, right: 310, high: 760, fill: 0.98, push: 0.08 }),
    hasGround: isFar,
    isAlone: true,
  };
}
