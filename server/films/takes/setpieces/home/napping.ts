/*
 * Somebody sleeps on their back while a second figure, if there is one, either sleeps on their
 * chest or leans over the sofa to paint a moustache on them. Words in the text decide which, and
 * to[0] fills just one of those parts. Positions are measured from SEAT and scaled by the
 * sleeper's build, and one breath value moves the chest, the small sleeper and the blanket. The
 * sleeper must be drawn first, because pen, moustache and snores start from the head it reports.
 */
import { shade } from '../../../../../art/lib/colour';
import { snores } from '../../abed';
import { bundle } from '../../deeds/people/babies';
import { disc, fill, line, mix, type Point, place, rect } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, seenAs, younger } from '../kit';
import { near } from './furnishings';

/**
 * Height of the cushions. Up is negative, so SEAT - 34 lies above them.
 */
const SEAT = -176;

/** On their back, and on their chest whoever is smaller, up and down with each breath. */
export function napping(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isPainted = /\b(?:moustaches?|mustaches?|paint\w*|draws?|drawing|make-?up|lipstick)\b/i.test(told);
  // With painting in the text there is always a painter, if need be a made-up little girl; small
  // is then left empty, so nobody lies on the chest.
  const painter = isPainted ? younger(to[0] ?? extra('a little girl')) : undefined;
  const small = isPainted ? undefined : to[0];
  // Uses the same 1.7 as the sleeper's nod, so head and chest move in one rhythm.
  const breath = 7 * Math.sin(clock * 1.7);
  const k = one.high;
  const wide = 330;
  const outside = /hammock|beach|grass|meadow|deck ?chair/i.test(told);
  const stirs = from(0.55, 0.7) * (1 - from(0.84, 0.94));
  const lies = one.act({
    x: 190 * k,
    y: SEAT - 34,
    turn: -86,
    isAloft: true,
    pose: {
      isAloft: true,
      face: 'asleep',
      nod: 4 + 2 * Math.sin(clock * 1.7),
      legs: [
        [12, 4],
        [-4, -2],
      ],
      arms: [
        [6, 14],
        [34, small ? 106 : 150],
      ],
    },
  });
  const isBaby = small?.isPerson && /\b(?:baby|newborn|infant)\b/i.test(small.told);
  // Whoever lies on top is placed from this point and so rides up and down with the breath. For k
  // = 1 at the height of a breath, y is -176 - 96 - 7 = -279.
  const chest: Point = [66 * k, SEAT - 96 * k - breath];
  // A baby comes as a bundle that wriggles for a while, another person is laid flat by turning
  // them, and an animal takes its own sleeping gait at a limited size.
  const on = !small
    ? ''
    : isBaby
      ? place(bundle(small, clock, false), {
          x: chest[0],
          y: chest[1] - 22,
          scale: 1.05,
          flip: true,
          turn: 6 + 3 * stirs * Math.sin(clock * 6),
        })
      : small.isPerson
        ? small.draw({
            x: chest[0] + 150 * small.high,
            y: chest[1] - 26,
            scale: 0.9,
            flip: true,
            turn: -84,
            isAloft: true,
            pose: { isAloft: true, face: 'asleep' },
          })
        : small.draw({
            x: chest[0],
            y: chest[1] + 24,
            scale: seenAs(small, 130, 240),
            isAloft: true,
            as: { gait: 'sleep' },
          });
  const [behind, body, before] = lies.layers!();
  // Behind the sofa, with a thick pen and without a breath.
  const [fx, fy] = lies.head;
  const drawnOn = from(0.2, 0.56);
  // The pen swings 30 to either side while it draws, settles by 0.62 and is 130 higher by 0.66, as
  // the laughing starts. The moustache is complete at 0.56, before the pen leaves it.
  const pen: Point = [fx + 14 + 30 * Math.sin(clock * 7) * (1 - from(0.58, 0.62)), fy - 20 - 130 * from(0.58, 0.66)];
  const laughs = from(0.6, 0.68);
  // Height beyond 330 is pushed down behind the sofa: somebody 400 tall stands at -120 instead of
  // -190, so the head still peers over at about the same level.
  const painting = painter
    ? painter.draw({
        x: fx + 150,
        y: -190 + Math.max(0, painter.tall - 330),
        flip: true,
        pose: {
          face: laughs > 0.4 ? 'laugh' : 'sly',
          nod: 14 - 10 * laughs + 4 * Math.sin(clock * 8) * laughs,
          gaze: 0.7,
          lean: 12,
        },
      })
    : '';
  // Over the back of it comes an arm.
  const skin = painter?.look?.described;
  // The painter is behind the sofa, so this arm is drawn separately to lie in front of it. Its
  // curve ends at the pen, and it falls back on plain colours when the painter has no described
  // look.
  const arm = painter
    ? line(
        `M${fx + 128} -392Q${fx + 96} ${mix(-392, pen[1], 0.5) - 20} ${pen[0] + 22} ${pen[1] - 62}`,
        skin?.colour ?? '#E8B04A',
        40,
      ) +
      disc(pen[0] + 14, pen[1] - 60, 23, skin?.skin ?? '#E0A882') +
      place(rect(-9, -10, 18, 62, '#E8483C', 5) + rect(-7, 46, 14, 20, '#1C1820', 4), {
        x: pen[0] + 8,
        y: pen[1] - 52,
        turn: 18,
      })
    : '';
  // Grows with drawnOn and is turned to fit the lying face. The lower limit keeps the scale above
  // zero, so before 0.2 it is a speck too small to notice.
  const moustache = painter
    ? place(
        fill(
          'M0 0Q-16 -20 -40 -10Q-62 -4 -70 -24Q-66 14 -34 14Q-12 14 0 2Q12 14 34 14Q66 14 70 -24Q62 -4 40 -10Q16 -20 0 0Z',
          '#1C1820',
        ),
        { x: fx + 26, y: fy + 18, scale: 0.62 * Math.max(0.001, drawnOn), turn: -78 },
      )
    : '';
  const tone = '#4E7A78';
  const bed = outside
    ? line(`M-420 -420Q0 ${SEAT + 120} 420 -420`, '#E8D2A0', 22)
    : rect(-wide - 80, -400, 2 * wide + 160, 300, tone, 46) +
      rect(-wide - 60, SEAT + 4, 2 * wide + 120, 120, shade(tone, -0.07), 26) +
      rect(-wide - 104, -300, 96, 330, shade(tone, 0.13), 38) +
      rect(wide + 8, -300, 96, 330, shade(tone, 0.13), 38) +
      rect(-wide - 30, SEAT - 46, 150, 70, '#F0C060', 28);
  // The edge over the chest rises by 0.4 of the breath, at most 2.8, less than the body beneath
  // it.
  const cover = fill(
    `M${70 * k} ${SEAT - 92 * k - breath * 0.4}Q${190 * k} ${SEAT - 110 * k} ${wide} ${SEAT - 50}L${wide + 4} ${SEAT + 56}Q${150 * k} ${SEAT + 84} ${50 * k} ${SEAT + 50}Z`,
    '#E0A050',
  );
  // The sofa covers the painter's lower half, and the small one goes between body and before,
  // under the sleeper's front layer. Indoors the blanket comes after them all. The second snore
  // runs 0.8 ahead, so the two do not sound as one.
  return near(
    scene,
    painting +
      bed +
      behind! +
      body! +
      on +
      before! +
      moustache +
      arm +
      (outside
        ? ''
        : cover +
          line(
            `M${110 * k} ${SEAT - 90 * k}Q${140 * k} ${SEAT} ${104 * k} ${SEAT + 60}M${210 * k} ${SEAT - 84 * k}Q${236 * k} ${SEAT} ${200 * k} ${SEAT + 64}`,
            shade('#E0A050', 0.14),
            7,
          )) +
      place(snores(clock, 0, 0), { x: lies.head[0] + 10, y: lies.head[1] - 70, scale: 0.55 }) +
      (small ? place(snores(clock + 0.8, 0, 0), { x: chest[0] + 30, y: chest[1] - 90, scale: 0.34 }) : ''),
    {
      left: isUpright(scene) ? (painter ? -300 : -170) : -330,
      right: isUpright(scene) ? (painter ? 200 : 330) : 400,
      top: -500,
      low: 30,
    },
  );
}
