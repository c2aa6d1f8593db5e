/*
 * Draws somebody at a table who cuts one wire of a bomb, and then either the clock stops or it all
 * goes up. The story hangs on `time`: the hand reaches out until 0.32, the cut comes just after
 * 0.38, and a bang, if there is one, starts after 0.48. `now` drives what repeats, such as the
 * tremble, the blinking and the smoke. Person and pliers share one hand position, and the soot and
 * the sweat are placed by the head that `standing` gives back, so the person has to be worked out
 * before them.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { blast, flare, framedAs, frameOf, signed, standing } from './frame';

/** Three seconds, two wires, and one pair of pliers. */

const WIRES = ['#E0403E', '#3E8AE0', '#4AB06A'];

export function defusing(scene: Scene): Shown {
  const { by, from, time } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const one = by[0] ?? extra('a woman in a blue uniform');
  // The words of the telling pick the ending: "oops" or "explodes" sends the cut to the second
  // wire and sets it off, and without such a word the first wire is cut and the clock stops at 1.
  const isWrong = /\b(?:wrong|explo\w+|blows? up|boom|oops|bang)\b/i.test(told);
  const [reaches, cuts] = [from(0.1, 0.32), time > 0.38 ? 1 : 0];
  // Time since the cut. After the wrong wire the clock falls from 1 to 0 once this reaches 0.05,
  // well before the bang. Before the cut it steps by 0.15 of `time`: 3 at the start, 2 from 0.15,
  // 1 from 0.3.
  const after = Math.max(0, time - 0.38);
  const bang = isWrong ? Math.max(0, time - 0.48) : 0;
  // Soot waits until 0.1 after the bang starts, while the blast is still on the screen, so that
  // the blast covers the swap from whole bomb to scraps.
  const sooty = bang > 0.1;
  // After the wrong one it goes much faster.
  const left = cuts
    ? isWrong
      ? Math.max(0, 1 - Math.floor(after / 0.05))
      : 1
    : Math.max(1, 3 - Math.floor(time / 0.15));
  const isOn = !cuts || isWrong;
  const table = high * 0.36;
  const tall = high * (isTall ? 1.3 : 1.6);
  const size = (wide / (isTall ? 450 : 800)) * (isTall ? 1.12 : 1.3);
  const [bx, by2] = [0, high * 0.66];
  // The first and second wires cross very near this point, so one and the same reach fits both
  // endings.
  const spot = [bx + 40 * size, by2 - 196 * size] as const;
  // The hand stops to the right of the spot and a little above it, which leaves room for the
  // pliers between the two. The tremble grows with the reach and ends with the cut.
  const hand = [
    mix(wide * 0.5, spot[0] + 60 * size, reaches),
    mix(high * 0.2, spot[1] - 20 * size, reaches) + 3 * Math.sin(now * 31) * reaches * (1 - cuts),
  ] as const;
  // From the bang on the hands are left undefined, so that nothing holds them to the bomb any
  // longer. The table is painted later and covers the lower body.
  const person = standing(one, tall, {
    x: -wide * 0.06,
    y: table + tall * 0.5,
    isAloft: true,
    hands: bang > 0 ? undefined : [hand, [bx - 190 * size, by2 - 150 * size]],
    pose: {
      gaze: sooty ? 0 : 0.3,
      nod: sooty ? 0 : 14,
      face: sooty ? 'shut' : cuts ? (isWrong ? 'shocked' : 'moved') : 'worry',
      eyes: cuts ? undefined : [0.3, 0.8],
    },
  });
  // Drawn about its own pivot at 0, 0. With `open` at 1 the jaw tips are 14 to each side, with 0
  // only 5.
  const pliers = (open: number) =>
    place(
      line(`M0 0L${-26 - 16 * open} 70M0 0L${26 + 16 * open} 70`, '#D8403E', 20) +
        line(`M0 0L${-9 * open - 5} -46M0 0L${9 * open + 5} -46`, '#B8C0CC', 15) +
        disc(0, 0, 11, '#6A7288'),
      { x: hand[0], y: hand[1] + 10, turn: -120, scale: 1.1 * size },
    );
  const wires = WIRES.map((tone, i) => {
    const x = bx + (i * 80 - 60) * size;
    // The third wire stays whole in both endings.
    const isCut = cuts > 0 && i === (isWrong ? 1 : 0);
    // A cut wire becomes two loose ends that start from the same two points as the whole one, 120
    // apart before scaling, so nothing jumps at its roots.
    return isCut
      ? line(
          `M${x} ${by2 - 110 * size}q${-10 * size} ${-70 * size} ${-34 * size} ${-84 * size}M${x + 120 * size} ${by2 - 130 * size}q${-20 * size} ${-90 * size} ${-50 * size} ${-92 * size}`,
          tone,
          15 * size,
        )
      : line(
          `M${x} ${by2 - 110 * size}Q${x + 20 * size} ${by2 - 270 * size} ${x + 70 * size} ${by2 - 230 * size}T${x + 120 * size} ${by2 - 120 * size}`,
          tone,
          15 * size,
        );
  });
  const clockText = `0:0${left}`;
  // Five sticks, 84 wide and 94 apart, run from -230 to 230 and so lie evenly about `bx`. The
  // figures flicker only when the light is still on after the cut, which means the wrong wire.
  const bomb =
    times(5, i =>
      rect(
        bx + (-230 + i * 94) * size,
        by2 - 130 * size,
        84 * size,
        190 * size,
        i % 2 ? '#D8484A' : '#C03A3E',
        18 * size,
      ),
    ) +
    rect(bx - 240 * size, by2 - 70 * size, 480 * size, 34 * size, '#2A2E3E', 6) +
    rect(bx - 150 * size, by2 - 60 * size, 300 * size, 110 * size, '#1A1E2C', 16) +
    rect(bx - 132 * size, by2 - 44 * size, 264 * size, 78 * size, isOn ? '#3A0E14' : '#0E3A22', 8) +
    (isOn && cuts && (now * 9) % 1 < 0.3
      ? ''
      : signed(clockText, bx, by2 - 5 * size, 54 * size, isOn ? '#FF4A3A' : '#6AF08A'));
  // The dark disc hides the face underneath, so fresh eyes go on top of it; their pupils shrink
  // for 0.14 out of each 1.3 of `now`, as a blink.
  const soot = sooty
    ? disc(person.head[0], person.head[1], tall * 0.13, '#1E181E', tall * 0.15, { opacity: 0.7 }) +
      [-1, 1]
        .map(
          s =>
            disc(person.head[0] + s * tall * 0.034, person.head[1] + tall * 0.005, tall * 0.022, '#FFFFFF') +
            disc(
              person.head[0] + s * tall * 0.034,
              person.head[1] + tall * 0.005,
              tall * (now % 1.3 < 0.14 ? 0.002 : 0.01),
              '#1A1420',
            ),
        )
        .join('') +
      times(9, i =>
        line(
          `M${person.head[0] + (i - 4) * tall * 0.024} ${person.head[1] - tall * 0.1}l${(i - 4) * 13} ${-60 - 20 * (i % 2)}`,
          '#1E181E',
          13,
        ),
      ) +
      times(8, i => {
        // The eight puffs are an eighth of a cycle apart. Each has faded to nothing when it wraps
        // round to the head, so the jump back is not seen.
        const own = (now * 0.5 + i / 8) % 1;
        return disc(
          person.head[0] + 70 * Math.sin(i * 2 + own * 4),
          person.head[1] - tall * 0.12 - own * high * 0.7,
          26 + 80 * own,
          '#6A6470',
          undefined,
          { opacity: 0.6 * (1 - own) },
        );
      })
    : '';
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#12182E', '#26304E', '#3A4668'], 0, -high, 0, table),
    ) +
    times(8, i => rect(-wide * 1.1 + i * wide * 0.3, -high * 1.1, wide * 0.26, high * 1.3, '#1E2740', 10)) +
    person.drawing +
    soot +
    rect(-wide * 1.3, table + high * 0.04, wide * 2.6, high * 2, beam(['#6A5446', '#2E2430'], 0, table, 0, high)) +
    rect(-wide * 1.3, table + high * 0.04, wide * 2.6, 14, '#9A7E66') +
    (sooty
      ? disc(bx, by2, 260 * size, '#120E14', 40 * size) +
        times(9, i =>
          place(rect(-14, -9, 28, 18, ['#C03A3E', '#2A2E3E', '#8A94A8'][i % 3]!, 3), {
            x: bx + (i - 4) * 74 * size,
            y: by2 + (i % 3) * 26 - 20,
            turn: i * 47,
          }),
        )
      : bomb + wires.join('') + (bang > 0 ? '' : pliers(cuts ? 0 : 1))) +
    (cuts && !isWrong
      ? many(18, 5, ({ between }, i) => {
          // Confetti falls from the top edge to the bottom one and starts again. It fades in with
          // `after`, and is at full strength 0.5 after the cut.
          const own = (now * 0.5 + between(0, 1)) % 1;
          return disc(between(-1, 1) * wide, -high + own * high * 2, 9, i % 2 ? '#FFD34A' : '#8AF0A8', undefined, {
            opacity: after * 2,
          });
        })
      : '') +
    (bang > 0 && bang < 0.22 ? blast(bx, by2 - 60, high * 0.9, bang / 0.24, 5) : '') +
    // A drop runs down.
    (cuts
      ? ''
      : disc(person.head[0] + tall * 0.07, person.head[1] - tall * 0.03 + ((now * 40) % 60), 8, '#A8E0FF', 12));
  // The white flash is part of the glow and lasts for 0.08 of `time`, going from 0.8 down to 0.16.
  // The red light beats at 2 before the cut and at 9 after the wrong one.
  return framedAs(frame, drawing, {
    push: 0.14,
    at: [0, high * 0.1],
    shake: bang > 0 && bang < 0.2 ? 24 : 0,
    glow:
      (isOn && !sooty ? flare(bx, by2, 460 * size, '#FF3A3A', (now * (cuts ? 9 : 2)) % 1 < 0.5 ? 0.5 : 0.15) : '') +
      (cuts && !isWrong ? flare(bx, by2, 460 * size, '#6AF08A', 0.4) : '') +
      (bang > 0 && bang < 0.08 ? rect(-2000, -2000, 4000, 4000, '#FFF4D8', 0, { opacity: 0.8 - bang * 8 }) : ''),
  });
}
