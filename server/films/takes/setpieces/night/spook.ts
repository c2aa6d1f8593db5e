/*
 * Turns a pose and a clock into one floating ghost, as a string of SVG. All parts are laid out
 * around the ghost's own origin at the hem and joined in the order they are painted; only then are
 * they placed, scaled, tilted and faded as one. The shadow stays outside that group, so it neither
 * floats, shakes nor tilts. Motion comes from sines of the clock alone, so nothing has to be
 * remembered from one frame to the next.
 */
import { beam } from '../../../../../assets/src/lib/svg';
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { faded } from '../../stage';

/** A ghost as everybody draws one: a sheet with two holes, that floats. It is 430 tall, and its hem is on 0, 0. */
export interface Spook {
  x: number;
  y: number;
  scale?: number;
  now: number;
  /** What it feels, and where it looks: -1 to 1. */
  mood?: 'glad' | 'sad' | 'scared' | 'boo' | 'moved';
  /**
   * Moves the whole face and not just the eyes, by up to 22 sideways and 12 up or down.
   */
  eyes?: Point;
  /** Where its hands are, from its own 0, 0: the left one first. */
  hands?: readonly [Point | undefined, Point | undefined];
  lean?: number;
  opacity?: number;
}

const SHEET = ['#FFFFFF', '#D4E2FA', '#A8BEEC'];

export function spook({ x, y, scale = 1, now, mood = 'glad', eyes = [0, 0], hands, lean = 0, opacity = 0.9 }: Spook) {
  // Four scallops of 60 lead from 120 back to -120. Their ends go up and down by 4 in turn, which
  // adds up to 0, so the sheet closes without a step.
  const hem = times(4, i => {
    const step = 60;
    const own = 10 * Math.sin(now * 3 + i * 1.4);
    return `q${-step / 2} ${44 + own} ${-step} ${i % 2 ? 4 : -4}`;
  });
  const body = fill(
    `M120 -20${hem}Q-152 -170 -122 -290Q-96 -430 0 -430Q96 -430 122 -290Q152 -170 120 -20Z`,
    beam(SHEET, 0, -430, 0, 20),
  );
  const arm = (side: number, to: Point | undefined, i: number) => {
    // A hand that is not given hangs beside the sheet and sways; i only shifts its phase, so that
    // both do not move in step.
    const [hx, hy] = to ?? [side * 150, -150 + 12 * Math.sin(now * 2 + i)];
    const shoulder: Point = [side * 96, -236];
    // The middle of the sleeve is pushed 10 outwards and 26 down, so that it sags: from 96, -236
    // to a hand at 150, -150 it bends at 133, -167.
    const bend: Point = [(shoulder[0] + hx) / 2 + side * 10, (shoulder[1] + hy) / 2 + 26];
    return (
      line(`M${shoulder[0]} ${shoulder[1]}Q${bend[0]} ${bend[1]} ${hx} ${hy}`, '#D8E5FB', 46) +
      disc(hx, hy, 27, '#EEF4FF')
    );
  };
  const [ex, ey] = [eyes[0] * 22, eyes[1] * 12];
  const shaking = mood === 'scared' ? 3 * Math.sin(now * 60) : 0;
  const wide = mood === 'scared' ? 1.3 : mood === 'boo' ? 1.16 : 1;
  // The eyes close for about a quarter of a second every 3.3 seconds, to a tenth of their height.
  const blink = Math.sin(now * 1.9) > 0.97 ? 0.1 : 1;
  const eye = (side: number) =>
    mood === 'moved'
      ? line(`M${side * 42 + ex - 20} ${-306 + ey}q20 -26 40 0`, '#1E2244', 9)
      : disc(side * 42 + ex, -306 + ey, 17 * wide, '#1E2244', 25 * wide * blink) +
        disc(side * 42 + ex + 6, -316 + ey, 6 * wide, '#FFFFFF', 7 * blink);
  // Every mouth is built and the mood picks one. The tear of the sad one falls by 50 and starts
  // again after 1.25 seconds.
  const mouth = {
    glad: line(`M${ex - 18} ${-256 + ey}q18 18 36 0`, '#1E2244', 8),
    moved: line(`M${ex - 22} ${-258 + ey}q22 24 44 0`, '#1E2244', 8),
    sad:
      line(`M${ex - 18} ${-244 + ey}q18 -18 36 0`, '#1E2244', 8) +
      disc(ex + 54, -276 + ey + ((now * 40) % 50), 7, '#6AB0F0', 10),
    scared: disc(ex, -244 + ey, 22, '#1E2244', 30),
    boo: disc(ex, -244 + ey, 30, '#1E2244', 36) + disc(ex, -226 + ey, 18, '#E8688A', 14),
  }[mood];
  const cheeks =
    mood === 'glad' || mood === 'moved'
      ? disc(ex - 74, -268 + ey, 17, '#F8A8C0', 11, { opacity: 0.8 }) +
        disc(ex + 74, -268 + ey, 17, '#F8A8C0', 11, { opacity: 0.8 })
      : '';
  // Is added to y after scaling, so a small ghost bobs by the same 8 as a large one.
  const float = mix(-8, 8, (Math.sin(now * 2.1) + 1) / 2);
  return (
    disc(x, y + 46 * scale, 110 * scale, '#0C0A20', 15 * scale, { opacity: 0.3 }) +
    faded(
      place(body + arm(-1, hands?.[0], 0) + arm(1, hands?.[1], 1) + eye(-1) + eye(1) + mouth + cheeks, {
        x: x + shaking,
        y: y + float,
        scale,
        turn: lean,
      }),
      opacity,
    )
  );
}
