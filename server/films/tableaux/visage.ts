/*
 * Draws one large face as a string of SVG from a person's colours and a mood. The numbers of the
 * mood become offsets and curve points, so looks can blend smoothly from one to another, except
 * where eyelashes and mouth swap shape at a threshold. Both eyes come from one drawing, mirrored
 * for the left side, and the layers run from the hair behind the head to the fringe in front.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { disc, fill, line, mix } from './kit';
import type { One } from './pair';

/** A face that is so near that each of its looks tells something: 0, 0 is between its eyes, and it is 300 high. */
export interface Mood {
  /** How far the head hangs, from 0 to 1. */
  down?: number;
  /** Where the eyes look: across and down, from -1 to 1. */
  gaze?: readonly [number, number];
  /** How far the eyes are open. */
  lids?: number;
  /** From -1, sad, to 1. */
  smile?: number;
  /** From -1, where the brows are those of somebody sad, to 1, where they are angry. */
  brow?: number;
  /** With all of the teeth. */
  grin?: number;
  /**
   * Adds creases and gives the brows the colour of the hair; the hair itself keeps the colour that
   * it was given.
   */
  isOld?: boolean;
  iris?: string;
}

/**
 * The opening of the right-hand eye, around its own 0, 0. The lash lines in `eye` repeat its upper
 * and lower curve, so they have to change along with it.
 */
const EYE = 'M-36 2Q-4 -28 35 2Q4 24 -36 2Z';

/**
 * Without a mood the face is neutral, with open eyes and a level gaze.
 */
export function visage(
  { skin, hair, isLong, isMan }: One,
  { down = 0, gaze = [0, 0], lids = 1, smile = 0, brow = 0, grin = 0, isOld = false, iris = '#5A7A9A' }: Mood = {},
) {
  // The outline of the face stays put and the features slide down it by different shares: the eyes
  // by all of this, the nose by 0.9, the mouth by 0.7, the ears by 0.4. That difference is what
  // makes the head seem to bow.
  const drop = 46 * down;
  // A hanging head lowers the lids as well: fully down, 1 becomes 0.75.
  const open = lids * (1 - 0.25 * down);
  // The lid is skin painted over the eyeball, and its lower edge sinks as `open` falls; the clip
  // keeps it within the eye. `side` cancels the mirroring for the gaze: looking to 1, the left eye
  // is drawn at -13 and flipped to 13, so both look the same way. The brow's tilt isn't corrected,
  // so the two brows mirror each other.
  const eye = (side: number) =>
    place(
      group(
        { clip: EYE },
        disc(0, 0, 50, '#FBF8F4') +
          disc(side * gaze[0] * 13, gaze[1] * 9 - 1, 15, iris) +
          disc(side * gaze[0] * 13, gaze[1] * 9 - 1, 8, '#140E18') +
          disc(side * gaze[0] * 13 - 5, gaze[1] * 9 - 7, 4, '#FFFFFF') +
          fill(`M-50 -50H50V${mix(20, -26, open)}Q0 ${mix(26, -40, open)} -50 ${mix(20, -16, open)}Z`, skin) +
          fill(`M-50 -50H50V${mix(20, -26, open)}Q0 ${mix(26, -40, open)} -50 ${mix(20, -16, open)}Z`, '#5A2E4A', {
            opacity: 0.16,
          }),
      ) +
        line(open > 0.35 ? 'M-38 3Q-4 -29 37 3' : 'M-36 2Q4 24 35 2', '#2A1C28', isMan ? 6 : 8) +
        place(line('M-34 0Q0 -16 36 2', isMan || isOld ? hair : '#3A2630', isMan ? 13 : 9), {
          y: -40 + 6 * Math.abs(brow),
          turn: -17 * brow,
        }),
      { x: side * 52, y: drop, flip: side < 0 },
    );
  // Shared by the grin and the closed mouth, so one replaces the other on the same spot. Fully
  // down, y is 88 + 32.2 = 120.2.
  const mouth = { x: 0, y: 88 + drop * 0.7 };
  // Above 0.05 the grin takes over and `smile` no longer counts. Otherwise a smile of 1 lifts the
  // corners to -9 and pulls the middle towards 19, -1 does the reverse, and 0 is a straight line.
  // The front hair comes nearly last because it has to cover the top of the forehead, and its
  // fringe sinks with `drop`.
  return (
    (isLong ? fill('M-128 -30Q-136 -176 0 -178Q136 -176 128 -30Q166 170 132 330H-132Q-166 170 -128 -30Z', hair) : '') +
    fill('M-48 90H48L60 236H-60Z', skin) +
    fill('M-48 110Q0 160 48 110V150Q0 206 -52 160Z', '#5A2E4A', { opacity: 0.26 }) +
    disc(-114, 14 + drop * 0.4, 18, skin, 30) +
    disc(114, 14 + drop * 0.4, 18, skin, 30) +
    fill(
      'M-114 -40Q-118 -156 0 -158Q118 -156 114 -40Q114 52 62 112Q30 146 0 148Q-30 146 -62 112Q-114 52 -114 -40Z',
      skin,
    ) +
    fill('M60 -148Q118 -126 114 -40Q114 52 62 112Q30 146 0 148Q92 60 60 -148Z', '#5A2E4A', { opacity: 0.15 }) +
    disc(-70, 48 + drop, 24, '#E8707A', 15, { opacity: 0.28 }) +
    disc(70, 48 + drop, 24, '#E8707A', 15, { opacity: 0.28 }) +
    eye(-1) +
    eye(1) +
    place(line('M4 6Q22 46 4 52Q-6 54 -12 48', '#8A4A44', 6, { opacity: 0.7 }), { y: drop * 0.9 }) +
    (grin > 0.05
      ? place(
          fill(
            `M${-64 * grin} -16Q0 ${6 + 10 * grin} ${64 * grin} -16Q${40 * grin} ${46 * grin} 0 ${46 * grin}Q${-40 * grin} ${46 * grin} ${-64 * grin} -16Z`,
            '#4A1420',
          ) +
            fill(
              `M${-58 * grin} -12Q0 ${8 + 10 * grin} ${58 * grin} -12Q${40 * grin} ${24 * grin} 0 ${26 * grin}Q${-40 * grin} ${24 * grin} ${-58 * grin} -12Z`,
              '#FFFDF4',
            ),
          mouth,
        )
      : place(
          line(
            `M${-32 - 6 * smile} ${-9 * smile}Q0 ${19 * smile} ${32 + 6 * smile} ${-9 * smile}`,
            isMan ? '#8E4A44' : '#B03E4E',
            9,
          ) + line('M-12 22Q0 27 12 22', '#5A2E4A', 5, { opacity: 0.25 }),
          mouth,
        )) +
    (isOld
      ? line('M-86 76Q-70 96 -66 112M86 76Q70 96 66 112M-40 -92Q0 -100 40 -92', '#8A5A54', 5, { opacity: 0.5 })
      : '') +
    fill(
      isLong
        ? `M-130 60Q-146 -182 0 -186Q146 -182 130 60Q112 -40 84 ${-74 + drop}Q40 ${-84 + drop} 6 ${-128 + drop}Q-40 ${-80 + drop} -88 ${-66 + drop}Q-112 -40 -130 60Z`
        : `M-122 -6Q-138 -184 -20 -186Q138 -192 122 -6L106 ${-56 + drop * 0.6}Q84 ${-70 + drop} 70 ${-108 + drop}Q20 ${-74 + drop} -46 ${-92 + drop}L-62 ${-70 + drop}Q-96 ${-74 + drop} -104 ${-50 + drop * 0.6}Z`,
      hair,
    ) +
    line('M-70 -150Q-30 -172 20 -170', '#FFFFFF', 9, { opacity: 0.2 })
  );
}

/** Behind whoever has such shoulders, their hair is seen only above them. */
export const MANE = 'M-600 -900H600V304L190 290Q80 244 54 210H-54Q-80 244 -190 290L-600 304Z';
