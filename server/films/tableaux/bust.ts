/*
 * Draws a head and chest from near, facing the viewer or turned away, as one SVG string. Small
 * shifts of the eyes, nose, mouth and ears suggest a turned head, while the outline of the skull
 * stays the same. The order of the layers does much of the work, since hair, skull, face, fringe
 * and hat hide parts of one another.
 */
import { place } from '../../../assets/src/lib/svg';
import { disc, fill, line, rect } from './kit';

/** Somebody who is seen from very near, down to their chest. Their chin is on 0, 0, and their head is 260 high. */
export interface Bust {
  skin: string;
  hair: string;
  coat: string;
  /**
   * Chooses the longer hair behind the shoulders, the fringe and the tone of the mouth.
   */
  isWoman?: boolean;
  /**
   * The hat's colour, not its kind. Without one no hat is drawn.
   */
  hat?: string;
  /** From -1, where they look to the left, to 1. */
  turn?: number;
  /** Where their eyes are: across and down. */
  gaze?: readonly [number, number];
  /** How wide their eyes are open. */
  lids?: number;
  /** A mouth that smiles is above 0. */
  mouth?: number;
  /**
   * Leaves out the face, shirt and fringe, and paints the skull in the colour of the hair.
   */
  isBehind?: boolean;
}

export function bust({
  skin,
  hair,
  coat,
  isWoman = false,
  hat,
  turn = 0,
  gaze = [0, 0],
  lids = 1,
  mouth = -0.4,
  isBehind = false,
}: Bust) {
  const x = turn * 44;
  // Turning moves both eyes by x and draws them closer: at a turn of 1 they sit at 12 and 76
  // instead of -40 and 40. Lids scale only the heights, so at 0 the eye is shut while its brow
  // remains. A gaze within -1 to 1 keeps the pupil inside the white, as 9 + 8 is less than 19.
  const eye = (side: number) =>
    place(
      disc(0, 0, 19, '#F8F2EC', 12 * lids) +
        disc(gaze[0] * 9, gaze[1] * 4, 8, '#1A1018', Math.min(9, 11 * lids)) +
        line('M-24 -26Q0 -38 24 -28', hair, 9),
      { x: side * 40 * (1 - 0.2 * Math.abs(turn)) + x, y: -118 },
    );
  const face = isBehind
    ? ''
    : eye(-1) +
      eye(1) +
      line(`M${x * 1.2} -108q${turn < 0 ? -20 : 20} 34 ${turn < 0 ? -2 : 2} 42`, '#000000', 7, { opacity: 0.28 }) +
      line(
        `M${x * 1.15 - 28} -38Q${x * 1.15} ${-38 + 22 * mouth} ${x * 1.15 + 28} -38`,
        isWoman ? '#A83A46' : '#6E3430',
        9,
      );
  const fringe = isWoman
    ? 'M-108 -96Q-116 -238 0 -242Q116 -238 108 -96Q92 -176 10 -186Q-70 -176 -108 -96Z'
    : 'M-106 -122Q-112 -238 0 -242Q112 -238 106 -122Q88 -180 34 -182Q-50 -176 -84 -166Q-100 -150 -106 -122Z';
  // Ears are painted before the skull. On a full turn to the left, the left ear moves from -100 to
  // about -69 and disappears behind it.
  return (
    (isWoman ? fill('M-112 -120Q-136 40 -86 66H86Q136 40 112 -120Z', hair) : '') +
    fill('M-270 620Q-262 130 -84 72H84Q262 130 270 620Z', coat) +
    fill('M60 72H84Q262 130 270 620H120Q150 240 60 72Z', '#000000', { opacity: 0.2 }) +
    rect(-46, -30, 92, 124, skin, 24) +
    rect(-46, -6, 92, 44, '#000000', 16, { opacity: 0.2 }) +
    (isBehind
      ? fill('M-92 62Q0 30 92 62L70 120H-70Z', coat)
      : fill('M-46 74L0 210L46 74Z', '#E4DCD2') +
        fill('M-86 62L-46 66L0 210L-52 270L-120 110ZM86 62L46 66L0 210L52 270L120 110Z', '#000000', { opacity: 0.3 })) +
    disc(-100 + Math.max(0, -x) * 0.7, -104, 18, skin, 26) +
    disc(100 - Math.max(0, x) * 0.7, -104, 18, skin, 26) +
    fill(
      'M-98 -140Q-98 -232 0 -232Q98 -232 98 -140Q102 -36 50 -8Q0 14 -50 -8Q-102 -36 -98 -140Z',
      isBehind ? hair : skin,
    ) +
    (isBehind
      ? ''
      : fill('M42 -222Q98 -210 98 -140Q102 -36 50 -8Q30 2 16 4Q88 -90 42 -222Z', '#000000', { opacity: 0.16 })) +
    face +
    (isBehind ? '' : fill(fringe, hair)) +
    (hat
      ? fill(`M-190 -158Q0 -212 190 -158Q150 -122 0 -134Q-150 -122 -190 -158Z`, hat) +
        fill('M-106 -166Q-110 -294 -40 -300Q0 -280 40 -300Q110 -294 106 -166Q0 -196 -106 -166Z', hat) +
        fill('M-107 -176Q0 -208 107 -176V-200Q0 -232 -107 -200Z', '#000000', { opacity: 0.45 })
      : '')
  );
}
