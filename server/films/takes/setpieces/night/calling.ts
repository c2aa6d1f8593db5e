/*
 * Draws a telephone that rings with nobody to answer, in a desk drawer or on the floor of an empty
 * room, by a word in the told text. One opening value leads both pictures: it pulls the drawer out
 * or swings the door, and past its halfway point the ringing may start. The ring is an on-off
 * number handed to the telephone, to its sound arcs and to the glow, so they start and stop
 * together. Each picture is a string of shapes in which later ones cover earlier ones, handed to
 * composed with its camera settings.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { composed, squareOf } from './square';
import { study } from './study';

/** A telephone rings where nobody can be called. */

/** With a dial, and heavier than any phone of today. */
const telephone = (now: number, rings: number) => {
  // With rings at 0 this and the handset's lift and turn below become 0, so one drawing serves for
  // the silent phone too. The handset's lift uses the absolute sine, so it hops up from its rest
  // and never sinks into the body.
  const shake = rings * 4 * Math.sin(now * 70);
  return place(
    fill('M-92 0Q-96 -30 -64 -64L-44 -96H44L64 -64Q96 -30 92 0Z', '#24202E') +
      fill('M-82 -8Q-84 -32 -56 -60L-40 -84H0L-30 -8Z', '#3E384C') +
      disc(0, -42, 37, '#E8DCC0', 34) +
      times(10, i => disc(25 * Math.cos(i * 0.56 + 0.6), -42 + 23 * Math.sin(i * 0.56 + 0.6), 5, '#24202E')) +
      disc(0, -42, 11, '#B8342A') +
      place(
        fill(
          'M-104 -8Q-112 -46 -74 -48H74Q112 -46 104 -8Q100 4 76 2Q58 -2 56 -20H-56Q-58 -2 -76 2Q-100 4 -104 -8Z',
          '#2E283C',
        ) + line('M-74 -40H74', '#5A5270', 6),
        { y: -86 - 7 * rings * Math.abs(Math.sin(now * 35)), turn: 4 * rings * Math.sin(now * 52) },
      ),
    { x: shake },
  );
};

const ringing = (now: number, part: number) =>
  part <= 0
    ? ''
    : [-1, 1]
        .map(side =>
          times(3, i => {
            // Three arcs a third of a cycle apart grow from radius 130 to 220. Opacity falls to 0
            // as own nears 1, which hides the jump back to the small radius.
            const own = (now * 2.4 + i / 3) % 1;
            const r = 130 + 90 * own;
            return line(
              `M${side * r * 0.86} ${-70 - r * 0.5}Q${side * r * 1.1} -70 ${side * r * 0.86} ${-70 + r * 0.5}`,
              '#FFE08A',
              9,
              {
                opacity: part * (1 - own),
              },
            );
          }),
        )
        .join('');

/** "He opens the drawer, and there is a telephone in it, and it rings", "… on the floor of an empty flat". */
export function calling(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  // Somebody must be in scene.by, as both pictures draw this one without a check.
  const one = scene.by[0]!;
  const isDrawer = /\bdrawer\b/i.test(told);
  // Ringing waits until this passes 0.5, so a shut drawer or door keeps the phone still. After
  // that the sine test holds for about 63 percent of each cycle.
  const opens = from(0.14, 0.38);
  // It rings, and is still, and rings again.
  const rings = opens > 0.5 ? (Math.sin(now * 3.6) > -0.4 ? 1 : 0) : 0;
  const sees = from(0.4, 0.48);
  if (isDrawer) {
    // The drawer's floor, its front and the phone all move by this one distance. Fully open, the
    // floor ends at y 240 with a half width of 260, and the front, starting at y 222 with a half
    // width of 272, covers that edge.
    const out = 130 * opens;
    const person = one.draw({
      x: -40,
      y: 330,
      scale: one.isPerson ? 1.3 : Math.min(3, 460 / one.tall),
      isAloft: true,
      hands: one.isPerson
        ? sees > 0.4
          ? [
              [120, -110],
              [-170, -90],
            ]
          : [
              [60, 40 + out * 0.3],
              [-140, 30],
            ]
        : undefined,
      pose: { face: sees > 0.4 ? 'shocked' : 'stern', nod: 14, lean: mix(8, 2, sees), gaze: 0.3 },
    });
    const inside =
      rect(-216, 92, 432, 96, '#1A1014') +
      fill(
        `M-216 92H216L${216 + out * 0.34} ${110 + out}H${-216 - out * 0.34}Z`,
        beam(['#2A1A1A', '#5A3A2E'], 0, 92, 0, 110 + out),
      );
    const phone =
      opens > 0.1
        ? place(ringing(now, rings) + telephone(now, rings), {
            x: 0,
            y: 104 + out * 0.86,
            scale: mix(0.7, 1.42, opens),
          })
        : '';
    const front = place(
      rect(-226, 0, 452, 130, '#9A6444', 10) +
        rect(-204, 20, 408, 90, '#AE7450', 8) +
        rect(-46, 56, 92, 16, '#E0B860', 8),
      { y: 92 + out, scale: 1 + out / 640 },
    );
    const desk =
      fill('M-330 20H330L376 82H-376Z', '#8A5A3E') +
      rect(-376, 80, 752, 20, '#A06A4A', 6) +
      rect(-346, 98, 692, 900, beam(['#6E4430', '#3E2420'], 0, 98, 0, 700)) +
      rect(-230, 250, 460, 130, '#7E5038', 10) +
      rect(-40, 306, 80, 14, '#D8B060', 7);
    // The person comes before the desk, so the desk top hides the lower body, and the drawer front
    // comes last because it is nearest.
    return composed(square, study(now) + person + desk + inside + phone + front, {
      push: 0.05,
      near: 1 + 0.2 * from(0.46, 0.7),
      at: [0, 120],
      up: -30,
      glow: shine(0, 150, 380, '#FFD080', 0.3 + 0.3 * opens * rings) + shine(0, -500, 460, '#8AA0E0', 0.2),
    });
  }
  const room =
    rect(-1400, -1400, 2800, 1540, beam(['#2A3048', '#56586E', '#3E4258'], 0, -700, 0, 100)) +
    rect(-1400, 100, 2800, 26, '#23263A') +
    rect(-1400, 124, 2800, 1400, beam(['#5E4E4E', '#2A2230'], 0, 124, 0, 700)) +
    times(15, i => line(`M${-1000 + i * 143} 126L${-2500 + i * 357} 1400`, '#3A2E38', 6)) +
    // Where pictures hung.
    rect(190, -260, 140, 180, '#6A6C84', 0, { opacity: 0.5 }) +
    rect(-410, -230, 110, 130, '#6A6C84', 0, { opacity: 0.5 }) +
    line('M-190 -1400V-520', '#1E2234', 5) +
    disc(-190, -506, 20, '#8A8CA0', 26);
  // The leaf hinges at x 112. Its free edge travels from -92, where it fills the doorway, to 190,
  // beyond the hinge, and the knob travels along just inside that edge.
  const door =
    rect(-110, -330, 240, 434, '#1E1A26') +
    rect(-92, -312, 204, 416, beam(['#FFE9B0', '#F8C878'], 0, -312, 0, 104)) +
    fill(`M112 -312L${mix(-92, 190, opens)} ${-312 - 26 * opens}V${104 + 40 * opens}L112 104Z`, '#4A5E6A') +
    disc(mix(-66, 178, opens), -90, 9, '#E0B860');
  // Coming in means growing from 0.68 to 0.86 while the feet go from the sill at y 104 down to
  // 190. The legs swing only strictly between the two ends, so the person stands still before and
  // after.
  const steps = from(0.34, 0.56);
  const size = mix(0.68, 0.86, steps);
  const [px, py] = [mix(0, -20, steps), mix(104, 190, steps)];
  const person =
    opens > 0.3
      ? one.draw({
          x: px,
          y: py,
          scale: size * (one.isPerson ? 1 : Math.min(3, 400 / one.tall)),
          pose: {
            face: sees > 0.4 ? 'surprise' : 'stern',
            nod: 12 * sees,
            gaze: 0.2,
            legs:
              steps > 0 && steps < 1
                ? [
                    [12 * Math.sin(now * 9), 0],
                    [-12 * Math.sin(now * 9), -10],
                  ]
                : undefined,
          },
        })
      : '';
  const beamOut = fill(`M-92 106H112L${mix(112, 330, opens)} 900H${mix(-92, -310, opens)}Z`, '#FFE0A0', {
    opacity: 0.42 * opens,
  });
  const cord = line('M70 404Q250 430 300 380T600 410', '#1A1624', 8);
  // Until the door is half open, the arcs show at a steady 0.7 although the phone itself does not
  // shake. Later they follow rings alone and vanish in its pauses.
  return composed(
    square,
    room +
      door +
      beamOut +
      person +
      cord +
      disc(10, 420, 150, '#140F1C', 20, { opacity: 0.6 }) +
      place(ringing(now, rings || (opens <= 0.5 ? 0.7 : 0)) + telephone(now, rings), { x: 10, y: 420, scale: 1.36 }),
    {
      push: 0.05,
      near: 1 + 0.24 * from(0.52, 0.8),
      at: [0, 350],
      up: -40,
      glow: shine(10, -100, 420, '#FFD890', 0.45 * opens) + shine(10, 340, 260, '#FFE08A', 0.34 * rings),
    },
  );
}
