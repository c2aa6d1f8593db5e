/*
 * Draws a visit to the dentist as one picture for one moment of the scene: the drill goes in,
 * comes out again, and then one of two endings follows. Either the dentist holds up a tooth, or
 * the dentist jumps back and drops the drill. Roles are settled first, and the patient is drawn
 * before the doctor, because the mouth found there steers the drill, the sparks, the lamplight and
 * the close view. Nothing is kept between calls; scene time picks the phase and the clock drives
 * the small movements.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { between, type Player, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, puffs, seenAll, shown } from '../kit';
import { facedOf, sat } from './sitter';

/**
 * The word boundaries keep "bear" from matching inside "beard". There is no g flag, so test()
 * keeps no position and the shared pattern can be used twice in a row.
 */
const FANGED =
  /\b(?:vampires?|dracula|crocodile|alligator|shark|lion|tiger|wolf|werewol\w+|dragon|dinosaur|t-?rex|monster|orc|ogre|demon|devil|bear|panther)\b/i;

const SEAT = '#3FA79A';
/** The chair goes back, with a lamp on an arm above it. */
const chair = (clock: number) =>
  rect(-54, -70, 60, 96, '#B8C2CC', 8) +
  rect(-170, 14, 300, 26, '#98A4B0', 12) +
  fill('M-330 -470Q-350 -500 -318 -512L-276 -520Q-248 -516 -240 -490L-160 -190L-250 -150Z', SEAT) +
  fill('M-256 -206H120Q150 -204 150 -176Q150 -150 120 -148H-220Q-262 -150 -256 -206Z', shade(SEAT, 0.12)) +
  fill('M96 -190L196 -60Q200 -30 170 -36L70 -150Z', shade(SEAT, 0.2)) +
  line(`M-420 -860L-200 -800L${-60 + 3 * Math.sin(clock)} -750`, '#B8C2CC', 18) +
  place(fill('M-84 0Q-70 -62 0 -66Q70 -62 84 0Z', '#E8EEF2') + disc(0, 2, 76, '#FFF8D8', 14), {
    x: -60,
    y: -752,
    turn: 10,
  });

/** A mouth that is wide open, the one with the drill, and what both of them didn't expect. */
export function dentist(scene: Scene): Shown {
  const { by, to, from, beat, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isTall = isUpright(scene);
  // A dentist counts as the doctor only if nobody is in to; then a patient is made up. Otherwise
  // by[0] is the patient, even if the noun is dentist, and to[0] or a made-up dentist does the
  // work.
  const isDoctor = !to.length && /dentist/.test(by[0]!.noun);
  const patient: Player = isDoctor ? extra('a young man') : by[0]!;
  const doctor = isDoctor ? by[0]! : (to[0] ?? extra('a dentist'));
  const hasFangs = FANGED.test(patient.told) || FANGED.test(patient.noun);
  const isRotten = /zombie|skeleton|mummy/.test(patient.noun);
  // Who is afraid of whom is told, or seen by their teeth.
  const isScared =
    hasFangs || /\bdentist\b[^.!?]{0,30}\b(?:afraid|scared|faints?|runs?|screams?|terrified)\b/i.test(told);
  // Rises from 0.06 to 0.3, holds, and is back at nothing by 0.56. Being a product of two ramps,
  // it lets one number drive the approach, the open mouth, the sparks and the retreat.
  const near = from(0.06, 0.3) * (1 - from(0.5, 0.56));
  const turn = from(0.52, 0.6);
  // The shaking waits until the drill is nearly in the mouth. It also goes into the patient's nod,
  // so hand and head tremble together.
  const shake = near > 0.8 ? 5 * Math.sin(clock * 44) : 0;
  const animal = facedOf(patient)?.beast && !patient.isPerson;
  const open = time < 0.54 ? (near > 0.5 ? 'scream' : 'shout') : isScared ? 'grin' : isRotten ? 'shocked' : 'cheer';
  const seat: Point = [-130, -196];
  // Both branches must give a drawing and a head point, since the mouth is measured from the head.
  // The sitting beast comes back as a drawing only, so its head is reckoned from the seat: -130 +
  // 60 and -196 - 330 give (-70, -526), and the mouth then lies at (-36, -482).
  const body = animal
    ? (() => {
        // The exclamation mark relies on sat() having a drawing for whoever passed the animal test
        // above; there is no fallback here as there is in the other scenes.
        const drawing = sat(patient, {
          x: seat[0] + 16,
          y: seat[1] + 24,
          high: 500,
          clock,
          face: time < 0.54 ? (near > 0.5 ? 'fear' : 'surprise') : isScared ? 'laugh' : 'cheer',
          lean: -10,
        })!;
        return { drawing, head: [seat[0] + 60, seat[1] - 330] as Point };
      })()
    : patient.act({
        x: seat[0],
        y: -72,
        scale: 1.06,
        isAloft: true,
        pose: {
          legs: [
            [88, 38],
            [80, 26],
          ],
          lean: -24,
          arms:
            near > 0.5
              ? [
                  [40, 80],
                  [34, 96],
                ]
              : [
                  [26, 70],
                  [10, 70],
                ],
          nod: -6 + shake * 0.3,
          gaze: 0.55,
          face: open,
          eyes: time < 0.54 ? [0.9, 0] : [0.6, 0],
        },
      });
  const mouth: Point = [body.head[0] + 34, body.head[1] + 44];
  // Stays 0 in the happy ending, so the doctor's step back, the raised hands and the falling drill
  // all hang on this one value.
  const back = isScared ? turn : 0;
  const x = mix(isTall ? 170 : 210, isTall ? 214 : 380, back);
  // At near 0 the drill waits 150 left of the doctor, at near 1 it is 70 right of the mouth.
  // Moving the doctor's x therefore moves the resting place but not the goal.
  const tool: Point = [mix(x - 150, mouth[0] + 70, near) + shake, mix(-380, mouth[1] + 10, near)];
  const drill =
    rect(-8, -70, 16, 70, '#DDE6EC', 7) +
    fill('M-5 -70L0 -112L5 -70Z', '#8A98A6') +
    line('M0 0Q30 60 90 90', '#8A98A6', 7);
  const tooth = fill('M-26 -40Q0 -54 26 -40Q34 -10 18 34Q8 40 4 8H-4Q-8 40 -18 34Q-34 -10 -26 -40Z', '#FFFDF4');
  const holdsTooth = !isScared && turn > 0.2;
  const up: Point = [x - 90, -620 - 20 * Math.sin(clock * 5)];
  // One hop while stepping back, as the sine is 0 at both ends: halfway it is 0.5 * 60 * 1 = 30
  // high. Past 0.9 a small quick tremble is added.
  const jump =
    back * 60 * Math.abs(Math.sin(Math.min(1, back) * Math.PI)) + (back > 0.9 ? 6 * Math.abs(Math.sin(clock * 22)) : 0);
  const other = doctor.act({
    x,
    y: 20 - jump,
    flip: true,
    scale: 1.04,
    hands:
      back > 0.2
        ? [
            [x - 70, -560],
            [x + (isTall ? 70 : 120), -560],
          ]
        : holdsTooth
          ? [up, undefined]
          : [tool, [x - 60, -330]],
    pose: {
      lean: back > 0.2 ? -12 : 9 * near,
      face: back > 0.2 ? 'scream' : holdsTooth ? 'cheer' : 'glad',
      gaze: 0.8,
    },
  });
  // At part 0 or below there is nothing to draw, so callers can hand over a ramp that hasn't
  // begun.
  const sparkle = (at: Point, part: number) =>
    part <= 0
      ? ''
      : place(fill('M0 -60L9 -9L60 0L9 9L0 60L-9 9L-60 0L-9 -9Z', '#FFFFFF'), {
          x: at[0],
          y: at[1],
          scale: part * (0.7 + 0.25 * Math.sin(clock * 9)),
          turn: 20 * Math.sin(clock * 3),
        });
  // So long that one sees them from the door.
  const fangs = ([fx, fy]: Point, part: number) =>
    patient.isPerson && part > 0.1
      ? [-8, 8]
          .map(side =>
            fill(`M${fx + side - 5} ${fy}h10l-5 ${18 * part}Z`, '#FFFFFF', { stroke: '#B8A8B0', strokeWidth: 1.5 }),
          )
          .join('')
      : '';
  const box = { left: isTall ? -300 : -440, right: isTall ? 330 : 470, top: isTall ? -760 : -800, low: 50 };
  // The whole view is needed first, because the close one borrows its zoom, and in an upright
  // frame its middle too.
  const all = seenAll(scene, box);
  // In the end one sees what is in that mouth.
  const close = isTall
    ? { x: all.x - 4, y: all.y - 30, zoom: all.zoom * 1.1 }
    : { x: mouth[0] + 210, y: mouth[1] + 90, zoom: all.zoom * 1.34 };
  // Later parts cover earlier ones, so the tool lies over both bodies. Tooth and held drill are
  // pinned to other.far, which comes from the drawn doctor, and not to the point that was asked
  // for. Without a scare the view's share is 0 and the camera stays on the whole.
  return shown(
    scene,
    chair(clock) +
      fill(`M-130 -696L${mouth[0] - 170} ${mouth[1] + 230}H${mouth[0] + 190}L10 -688Z`, '#FFF8D8', { opacity: 0.24 }) +
      body.drawing +
      other.drawing +
      (back > 0.2
        ? place(drill, { x: x - 130 + 60 * back, y: mix(-420, 20, from(0.54, 0.66)), turn: 200 * from(0.54, 0.66) })
        : holdsTooth
          ? place(tooth, { x: other.far[0], y: other.far[1] - 46, scale: 1.25 }) +
            sparkle([other.far[0] + 34, other.far[1] - 84], turn)
          : place(drill, { x: other.far[0], y: other.far[1], turn: -64 })) +
      (near > 0.7
        ? times(6, i => {
            // Six strokes 1.05 apart make 6.3 radians, about a full circle. The floor turns the
            // star in whole jumps, so it flickers instead of spinning.
            const a = i * 1.05 + Math.floor(clock * 14);
            return line(
              `M${mouth[0] + 20 * Math.cos(a)} ${mouth[1] + 20 * Math.sin(a)}l${30 * Math.cos(a)} ${30 * Math.sin(a)}`,
              '#FFE27A',
              6,
            );
          }) + puffs(clock, mouth[0], mouth[1], near, { far: -70, size: 12, colour: '#FFFFFF' })
        : '') +
      (isScared
        ? fangs([mouth[0] - (patient.isPerson ? 14 : 0), mouth[1] - 8], turn) +
          sparkle([mouth[0] + 26, mouth[1] + 14], turn * 0.42)
        : ''),
    box,
    {
      glow: shine(mouth[0], mouth[1], 330, '#FFF4C8', 0.35),
      view: between(all, close, isScared ? from(0.64, 0.82) : 0),
    },
  );
}
