/*
 * Builds the picture of a large dragon out of SVG path strings, painted back to front, so the
 * order in which strings are added decides what hides what. One set of colours is worked out from
 * the coat and handed to body, neck and head, which keeps them matching. The head is drawn about
 * its own neck joint and then moved to wherever the caller wants it, while the neck is bent anew
 * to reach that point. The clock drives the breathing and the smoke, and nothing is remembered
 * between pictures. A player of another name skips the dragon parts and draws itself.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import type { Thing } from '../../../../../art/things/drawn';
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import type { Player } from '../../stage';

/** A dragon that fills the picture: one sees what its eyes and its breath do. It looks to the left. */

export interface Scales {
  coat: string;
  dark: string;
  light: string;
  belly: string;
  horn: string;
}
/**
 * The coat for a dragon whose thing is missing or names no colour.
 */
const PLAIN = '#3E9A5A';
/**
 * Three of the tones are worked out from the coat, so a new coat colour recolours the whole
 * animal; the horn stays the same cream whatever the coat is.
 */
export function scalesOf(one: Pick<Thing, 'colour'> | undefined): Scales {
  const coat = one?.colour ?? PLAIN;
  return {
    coat,
    dark: shade(coat, 0.34),
    light: blend(coat, '#FFF6D8', 0.24),
    belly: blend(coat, '#FFE9A8', 0.72),
    horn: '#F4E6C4',
  };
}

/**
 * Fields left out get their defaults in dragonHead, so an empty mood is a dragon awake, with its
 * mouth closed and its gaze a little ahead.
 */
export interface Mood {
  /** 0: its eye is open; 1: it is shut. */
  lid?: number;
  /** How far its mouth is open. */
  jaw?: number;
  /** It looks there: -1 ahead, 1 behind. */
  gaze?: number;
  /**
   * Picks the mouth line that curls up into the cheek, ending at -92, 0 instead of -118, 52.
   */
  isGlad?: boolean;
}

/** From its neck at 0, 0 to its nose at -400, 40. */
export function dragonHead(
  { coat, dark, light, belly, horn }: Scales,
  { lid = 0, jaw = 0, gaze = -0.4, isGlad }: Mood,
) {
  // Both shapes are drawn around the hinge of the jaw, which place then sets at -44, 74. The jaw
  // points left, so a negative turn lowers its tip: at jaw 1 it swings 24 degrees, and a point 300
  // from the hinge drops by about 122.
  const lower = place(
    fill('M10 -10C-40 24 -130 34 -210 26C-262 22 -312 4 -322 -14C-250 -26 -120 -24 10 -40Z', belly) +
      fill('M10 -10C-40 24 -130 34 -210 26C-262 22 -300 8 -318 -6C-220 12 -110 12 10 -40Z', dark, { opacity: 0.34 }),
    { x: -44, y: 74, turn: -24 * jaw },
  );
  // Fills the gap that the turning jaw opens, and so its lower edge sinks with it: at jaw 0.5 the
  // corners lie at 105 and 90. It is painted before the jaw and the head, which cover its edges.
  const throat = jaw > 0.05 ? fill(`M-60 40L-330 44L-300 ${50 + 110 * jaw}L-60 ${80 + 20 * jaw}Z`, '#5A1626') : '';
  // Six teeth, 44 apart, by turns 20 and 27 long. They go in before the upper head, which hides
  // their roots; up to jaw 0.12 two fixed fangs over the mouth line stand in for them.
  const teeth = times(6, i => fill(`M${-336 + i * 44} 42l13 ${20 + (i % 2) * 7}l13 -${20 + (i % 2) * 7}Z`, '#FFFFFF'));
  // Socket, iris, pupil and glint are set from this point, but the eyelid and the brow are paths
  // with their own numbers. Move the eye and those have to be moved as well.
  const eye: Point = [-138, -42];
  // Capped at 1, since the heights of the discs shrink with 1 - shut and would turn negative
  // beyond it. At 0.5 the iris is 13.5 high and the pupil 11.5. The eyeball is left out from 0.9
  // on and the lid is drawn above 0.02, so in between the lid slides down over a narrowing eye.
  const shut = Math.min(1, lid);
  return (
    // The ear frill, and the horn at the other side.
    place(fill('M0 0C40 -64 110 -96 190 -96C140 -62 100 -20 66 30Z', shade(horn, 0.3)), { x: -26, y: -76 }) +
    fill('M20 -30L150 -52L92 -8L156 18L84 34L112 84L30 60Z', dark) +
    fill('M20 -22L122 -42L78 -4L126 18L70 28L90 66L30 50Z', light) +
    throat +
    lower +
    (jaw > 0.12 ? teeth : '') +
    fill(
      'M56 -44C40 -104 -20 -128 -88 -116C-126 -110 -150 -92 -186 -70C-226 -52 -282 -58 -330 -48C-378 -36 -404 -8 -402 22C-400 48 -372 56 -338 54C-262 56 -190 66 -116 78C-50 88 20 90 60 64C78 30 72 -10 56 -44Z',
      coat,
    ) +
    // Its back is lighter, its cheek darker.
    fill(
      'M30 -86C-10 -128 -60 -124 -88 -116C-126 -110 -150 -92 -186 -70C-226 -52 -282 -58 -330 -48C-290 -40 -230 -32 -190 -46C-140 -74 -60 -96 30 -86Z',
      light,
    ) +
    fill(
      'M60 64C20 90 -50 88 -116 78C-190 66 -262 56 -338 54C-372 56 -392 50 -400 36C-320 42 -220 34 -130 50C-60 62 10 56 66 24Z',
      dark,
      { opacity: 0.45 },
    ) +
    times(3, i => fill(`M${-212 - i * 44} ${-60 + i * 3}l-16 -24l-18 26Z`, horn)) +
    // Nostril and mouth.
    fill('M-372 -14C-360 -28 -338 -26 -334 -12C-346 -4 -362 -4 -372 -14Z', shade(dark, 0.5)) +
    line(
      isGlad ? 'M-394 32C-330 50 -210 48 -128 34C-108 28 -94 14 -92 0' : 'M-394 32C-330 42 -210 42 -118 52',
      shade(dark, 0.45),
      7,
    ) +
    (jaw > 0.12 ? '' : fill('M-352 40l10 22l11 -20ZM-300 42l9 18l10 -17Z', '#FFFFFF')) +
    // The eye, under its brow.
    disc(eye[0], eye[1], 38, shade(dark, 0.25), 30) +
    (shut < 0.9
      ? disc(eye[0], eye[1], 32, '#FFE26A', 25 * (1 - shut) + 1) +
        disc(eye[0] + 13 * gaze, eye[1], 8, '#1E1420', 21 * (1 - shut) + 1) +
        disc(eye[0] + 13 * gaze - 5, eye[1] - 9 * (1 - shut), 5, '#FFFFFF', 5 * (1 - shut))
      : '') +
    (shut > 0.02
      ? fill(
          `M-176 -46C-168 ${-78} -108 -78 -98 -42C-108 ${mix(-66, -18, shut)} -166 ${mix(-66, -20, shut)} -176 -46Z`,
          coat,
        ) + line(`M-174 -44C-164 ${mix(-64, -20, shut)} -110 ${mix(-64, -18, shut)} -100 -42`, shade(dark, 0.5), 7)
      : '') +
    fill('M-196 -66C-172 -100 -120 -106 -76 -76C-110 -82 -156 -78 -196 -66Z', dark) +
    // The near horn.
    fill('M-20 -104C10 -170 90 -206 190 -196C130 -172 84 -130 56 -66Z', horn) +
    fill('M56 -66C84 -130 130 -172 190 -196C120 -186 50 -150 20 -90Z', shade(horn, 0.24))
  );
}

/** Smoke that it breathes out, with small rings. */
export const snorts = (clock: number, [x, y]: Point, part = 1, colour = '#E8E4EE') =>
  part <= 0
    ? ''
    : times(5, i => {
        // Where this puff is in its life, from 0 to 1, a fifth apart from its neighbour. The clock
        // must not be negative: the remainder could be negative too, and its broken powers below
        // would give NaN.
        const own = (clock * 0.42 + i / 5) % 1;
        // Halfway through, a puff is 75 to the left, about 60 up and 32 in radius. Its opacity is
        // zero at both ends of its life, which hides the jump back to the nostril; it is thickest
        // at about 0.37.
        return disc(x - 150 * own, y - 170 * own ** 1.5, 12 + 40 * own, colour, undefined, {
          opacity: 0.62 * part * Math.sin(Math.PI * own ** 0.7),
        });
      });

/** Asleep or awake, it lies there like a hill: its neck comes down at the left, its tail goes round. 0, 0 is below its middle. */
function dragonBody({ coat, dark, light, belly, horn }: Scales, breath: number) {
  // The breath is a sine from -1 to 1, so the back rises and sinks by 12. Coat, light patch, wing
  // and spines use the same number; one that left it out would come loose from the others.
  const up = 12 * breath;
  // Nine spines along half an ellipse over the back, from about 169 degrees at the left down to 25
  // at the right. The coat is painted after them and covers their feet.
  const spines = times(9, i => {
    const a = Math.PI * (0.94 - i * 0.1);
    const [x, y] = [60 + 400 * Math.cos(a), -70 - (290 + up) * Math.sin(a)];
    // Turned so that it points outward: upright at 90 degrees, leaning 79 to the left at the first
    // spine and 65 to the right at the last.
    return place(fill('M-24 16L4 -50L26 16Z', horn), { x, y, turn: 90 - (a * 180) / Math.PI });
  });
  return (
    // The tail, round to the front.
    fill('M380 -120C560 -100 640 10 520 70C400 120 160 110 40 96C160 84 330 84 420 40C480 0 430 -40 360 -40Z', dark) +
    place(fill('M0 -30L-92 -4L0 34C16 20 16 -10 0 -30Z', horn), { x: 44, y: 92 }) +
    spines +
    fill(`M-340 60C-400 -120 -250 ${-330 - up} 40 ${-370 - up}C330 ${-380 - up} 500 -200 470 60Z`, coat) +
    fill(`M-230 -190C-120 ${-330 - up} 40 ${-372 - up} 190 ${-350 - up}C60 ${-330 - up} -110 -250 -190 -130Z`, light) +
    // Its belly, and the legs that lie before it.
    fill('M-190 66C-180 0 -120 -30 -60 -20C-20 0 -30 60 -40 76H-230C-250 60 -220 44 -190 40Z', dark) +
    fill('M-330 60C-350 -30 -280 -90 -190 -96C-220 -40 -210 20 -180 60Z', belly) +
    fill('M-270 72C-250 10 -200 -40 -130 -36C-90 -20 -96 50 -110 82H-330C-356 64 -320 44 -270 44Z', coat) +
    times(3, i => fill(`M${-326 + i * 36} 84q-24 -6 -20 -26q24 0 32 24Z`, horn)) +
    fill('M150 60C130 -80 210 -170 330 -160C440 -140 480 -40 470 60Z', dark, { opacity: 0.5 }) +
    fill('M170 70C150 -60 220 -140 320 -130C410 -110 440 -30 430 70Z', coat) +
    fill('M80 70C90 24 150 12 230 20V72Z', coat) +
    times(3, i => fill(`M${84 + i * 34} 72q-22 -6 -18 -24q22 0 30 22Z`, horn)) +
    // A wing, folded.
    fill(
      `M-130 ${-250 - up}C0 ${-430 - up} 260 ${-400 - up} 420 -250C330 -260 290 -210 262 -120C220 -170 160 -160 120 -70C90 -140 30 -150 -20 -90C-30 -170 -70 -220 -130 ${-250 - up}Z`,
      dark,
    ) +
    line(`M-130 ${-250 - up}C0 ${-420 - up} 260 ${-400 - up} 420 -250`, light, 22) +
    line(`M-60 ${-310 - up}C20 -250 90 -170 120 -76`, light, 10) +
    line(`M60 ${-362 - up}C150 -300 230 -210 262 -124`, light, 10)
  );
}

/** From its shoulders to wherever its head is. */
function dragonNeck({ coat, dark, belly, horn }: Scales, [x, y]: Point, [sx, sy]: Point = [-170, -150]) {
  // The point that pulls the neck into an arch: halfway across, and 90 above the higher of its two
  // ends. The curve bends towards it without touching it.
  const bow: Point = [mix(x, sx, 0.5), Math.min(y, sy) - 90];
  // A quadratic curve with t = 0 at the head and t = 1 at the shoulders. It also works slightly
  // beyond 1, which the look ahead of 0.01 below relies on.
  const at = (t: number): Point => [
    (1 - t) ** 2 * x + 2 * t * (1 - t) * bow[0] + t * t * sx,
    (1 - t) ** 2 * y + 2 * t * (1 - t) * bow[1] + t * t * sy,
  ];
  // One long edge of the neck as 13 points, set off at right angles from the curve. With the head
  // at the left, a positive side is the top. The second edge of a shape is asked for from 1 back
  // to 0, so that both join into one ring instead of crossing.
  const edge = (side: number, from: number, to: number) =>
    times(13, i => {
      const t = mix(from, to, i / 12);
      const [[px, py], [qx, qy]] = [at(t), at(t + 0.01)];
      // Two equal points would give a length of 0; the 1 keeps the division from yielding NaN in
      // the path.
      const long = Math.hypot(qx - px, qy - py) || 1;
      // Half the width, 66 at the head and 128 at the shoulders. A side of -0.42 lies within the
      // lower half, which is how the belly strip and its shadow stay inside the coat.
      const wide = mix(66, 128, t) * side;
      return `${i ? 'L' : ''}${px + ((qy - py) / long) * wide} ${py - ((qx - px) / long) * wide}`;
    });
  return (
    times(5, i => {
      // Five spines at 0.08 to 0.88 of the way, clear of both ends.
      const t = 0.08 + i * 0.2;
      const [[px, py], [qx, qy]] = [at(t), at(t + 0.01)];
      const long = Math.hypot(qx - px, qy - py) || 1;
      // Slightly less than the half width of the edge, so the coat painted afterwards covers the
      // roots.
      const wide = mix(64, 124, t);
      return place(fill('M-22 14L6 -44L24 14Z', horn), {
        x: px + ((qy - py) / long) * wide,
        y: py - ((qx - px) / long) * wide,
        turn: (Math.atan2(qy - py, qx - px) * 180) / Math.PI,
      });
    }) +
    fill(`M${edge(1, 0, 1)}L${edge(-1, 1, 0)}Z`, coat) +
    fill(`M${edge(-0.42, 0, 1)}L${edge(-1, 1, 0)}Z`, belly) +
    fill(`M${edge(-0.42, 0, 1)}L${edge(-0.62, 1, 0)}Z`, dark, { opacity: 0.25 })
  );
}

/** All of it, with its head there; whatever is no dragon is drawn as it is. */
export function dragonAt(one: Player, clock: number, head: Point, mood: Mood, turn = 0) {
  // Here head, mood and turn have no effect. A wide player counts with 0.6 of its width: 300 tall
  // and 1000 wide is measured as 600, and gets the scale 0.93.
  if (one.name !== 'dragon')
    return one.draw({ x: 40, y: 60, scale: 560 / Math.max(one.tall, one.wide * 0.6), flip: true });
  const scales = scalesOf(one.thing);
  // The neck hides the front of the body, and the head, coming last, hides the open end of the
  // neck.
  return (
    dragonBody(scales, Math.sin(clock * 2)) +
    dragonNeck(scales, head) +
    place(dragonHead(scales, mood), { x: head[0], y: head[1], turn })
  );
}
/** "A baby dragon", "a little dragon". */
export const isYoung = ({ name, told, part }: Player) =>
  name === 'dragon' && /\b(?:baby|little|small|tiny|young|newborn|cute)\b/i.test(`${told} ${part.told}`);
