/*
 * Draws somebody running to a person who lies hurt, and kneeling beside them. The words of the
 * beat and the setting decide whether a battlefield with blasts, wire and smoke is drawn around
 * the two, and whether a hush with a shaft of light follows. The run fills the first half of the
 * time, the kneeling starts where it ends, and the camera closes in from 0.4 on.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { middleFor } from '../canvas';

/** Who comes for those who lie there. */

/** Through mud and fire to whoever lies there; and then one hears nothing any more. */
export function succour(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, side, beat, setting } = scene;
  const now = time * seconds;
  const [one, hurt] = [by[0]!, to[0]!];
  // Either text is enough. An absent one turns into the word "undefined", which matches nothing
  // here, so no check is needed before the test.
  const isWar = /\b(?:war|guns?|battle\w*|trench\w*|191\d|194\d|soldiers?|shells?|bomb\w*)\b/i.test(
    `${beat.told} ${setting}`,
  );
  // Without such a word hush stays 0, and then there is no light and the smoke keeps its full
  // strength.
  const hush = /\b(?:quiet|silent|silence|still|stops?|hush)\b/i.test(beat.told ?? '') ? from(0.52, 0.62) : 0;
  const run = from(0, 0.5);
  const kneels = from(0.5, 0.6);
  // Six full strides. Because the number is whole, the sine of the last step is 0, and the runner
  // ends with limbs level and no leftover bounce.
  const step = run * 6;
  const size = 540 / one.tall;
  const x = mix(-side * 1.15, -230, run);
  const blasts = [
    [0.06, -0.5],
    [0.2, 0.62],
    [0.33, -0.1],
    [0.44, 0.4],
  ].map(([at, dx]) => {
    // The age of a blast, from 0 to 1 over 0.13 of the running time; the one at 0.2 is over at
    // 0.33. The square root below makes it burst fast and then slow down: at a quarter of its age
    // it already has half its radius.
    const own = (time - at!) / 0.13;
    if (!isWar || own < 0 || own > 1) return '';
    const r = 210 * Math.sqrt(own);
    return (
      many(13, 5, ({ between }, i) =>
        disc(
          dx! * side + Math.cos(i * 0.48) * r * 0.7,
          -150 - Math.abs(Math.sin(i * 0.48)) * r * 1.3,
          r * between(0.3, 0.5) * (1 - own * 0.4),
          i % 3 ? '#5A4A44' : '#8A7060',
        ),
      ) +
      disc(dx! * side, -180, 150 * (1 - own), '#FFB04A') +
      disc(dx! * side, -180, 84 * (1 - own), '#FFF0C0')
    );
  });
  const ground = isWar
    ? rect(-3000, -3000, 6000, 2850, '#2E2A3A', 0, { opacity: 0.4 * (1 - hush * 0.8) }) +
      fill(
        `M-3000 -150${times(20, i => `L${-1500 + i * 150} ${-150 - ((i * 41) % 46)}`)}L3000 -150V1200H-3000Z`,
        '#5A4A40',
      ) +
      [-0.82, -0.2, 0.72]
        .map(at =>
          place(line('M0 0L-12 -230M-8 -140L-66 -196M-10 -180L40 -236M-66 -196l-20 -40', '#2A2228', 15), {
            x: at * side,
            y: -120,
          }),
        )
        .join('') +
      rect(-3000, -100, 6000, 1300, beam(['#7A6450', '#54443A', '#2E2628'], 0, -100, 0, 420)) +
      many(18, 8, ({ between }) => {
        // Lower on the screen counts as nearer: at -60 a puddle has half its size, at 240 one and
        // a half times.
        const y = between(-60, 240);
        return disc(between(-1.1, 1.1) * side, y, 90 * (0.5 + (y + 60) / 300), '#8E8A92', 13 * (0.5 + (y + 60) / 300), {
          opacity: 0.5,
        });
      }) +
      line(
        times(20, i => `M${-1500 + i * 150} -30l26 -60M${-1474 + i * 150} -30l-26 -60`),
        '#2A2228',
        7,
      ) +
      line(`M-1600 -62${times(40, i => `q20 ${i % 2 ? 22 : -22} 40 0`)}`, '#2A2228', 5)
    : '';
  const lies = hurt.draw({
    x: 480,
    y: 70,
    scale: Math.min(1, 500 / hurt.tall),
    turn: mix(-84, -66, kneels),
    isAloft: true,
    pose: {
      face: kneels > 0.7 ? 'tender' : 'pain',
      arms: [
        [20, 10],
        [-30 - 26 * kneels, -90],
      ],
      legs: [
        [8, 3],
        [-22, -60],
      ],
      gaze: -0.5,
    },
  });
  // The body bounces twice per stride, since the sine is taken without its sign. From kneels 0.2
  // the running pose gives way to the kneeling one, and the hands reach for the hurt one only
  // after 0.5.
  const comes = one.draw({
    x: mix(x, -190, kneels),
    y: 84 - (run < 1 ? Math.abs(Math.sin(step * 6.283)) * 20 : 0),
    scale: size,
    hands:
      kneels > 0.5
        ? [
            [20, -90],
            [-30, -70],
          ]
        : undefined,
    pose:
      kneels > 0.2
        ? {
            legs: [
              [80 * kneels, 4],
              [6, -84 * kneels],
            ],
            lean: 20 * kneels,
            nod: 12,
            gaze: 0.9,
            face: hush > 0.4 ? 'surprise' : 'worry',
            wind: 0.1,
            wave: now,
          }
        : {
            legs: [
              [46 * Math.sin(step * 6.283), 20],
              [-46 * Math.sin(step * 6.283), -50],
            ],
            arms: [
              [60 * Math.sin(step * 6.283), 100],
              [-60 * Math.sin(step * 6.283), -12],
            ],
            lean: 15,
            gaze: 0.9,
            face: 'worry',
            wind: 0.7,
            wave: now,
          },
  });
  // Smoke drifts right and comes back on the left: a cloud starting at 2500 is at 2800 after five
  // seconds, which wraps to 200 and lands at -1100. The camera shakes only in war, and this fades
  // out between 0.5 and 0.56, as the kneeling begins. Outside war no ground is drawn here, and
  // hasGround says so.
  return {
    drawing:
      ground +
      blasts.join('') +
      lies +
      comes +
      (isWar
        ? many(16, 3, ({ between }, i) =>
            disc(
              ((between(0, 2600) + now * 60) % 2600) - 1300,
              between(-top * 0.6, -60),
              between(120, 260),
              i % 2 ? '#8A8490' : '#A49CA4',
              between(30, 70),
              { opacity: 0.3 * (1 - 0.7 * hush) },
            ),
          )
        : ''),
    glow:
      hush > 0
        ? place(fill('M-90 0L-420 1500H420L90 0Z', '#FFE9B8', { opacity: 0.34 * hush }), { x: 210, y: -top }) +
          shine(180, -160, 460, '#FFE9B8', 0.42 * hush)
        : undefined,
    view: {
      x: 40 + (isWar ? 5 * Math.sin(now * 60) * (1 - from(0.5, 0.56)) : 0),
      y: middleFor(top, 1.08),
      zoom: mix(1.08, top > 1000 ? 1.34 : 1.24, from(0.4, 1)),
      isExact: true,
    },
    hasGround: isWar,
    isAlone: true,
  };
}
