import { shade } from '../lib/colour';
import { type Grip, gripOf } from './grip';
import { deep, tinted } from './limbs';
import { bust, type Face } from './people';
import type { Turn } from './turns';

type Place = readonly [x: number, y: number];

/** Where a hand is that belongs to a head looking to the right, and from where its arm comes. */
export interface Reach {
  grip: Grip;
  wrist: Place;
  /** Degrees by which the hand has turned from the upright. */
  turn: number;
  elbow: Place;
  isMirrored?: boolean;
  /** The wrist shows in its cuff, and the hand has as much light as the face. */
  isCuffed?: boolean;
  /** How far the head makes room for the hand. */
  aside?: number;
}

export const reaches = {
  /** The chin on a fist. */
  chin: { grip: 'fist', wrist: [560, 1010], turn: -6, elbow: [690, 1500] },
  /** The near cheek in a hand. */
  cheek: { grip: 'flat', wrist: [250, 860], turn: 6, elbow: [60, 1420], isMirrored: true, aside: 70 },
  hush: { grip: 'point', wrist: [668, 968], turn: -4, elbow: [800, 1500] },
  wave: { grip: 'open', wrist: [880, 960], turn: 16, elbow: [930, 1520], aside: -130 },
  show: { grip: 'fist', wrist: [830, 1080], turn: 8, elbow: [910, 1560], aside: -110 },
  /** Something round in the hand. */
  cup: { grip: 'cup', wrist: [840, 1130], turn: 6, elbow: [900, 1600], aside: -110 },
  /** Something that hangs from the fist. */
  hang: { grip: 'fist', wrist: [860, 830], turn: 14, elbow: [1180, 1300], aside: -130 },
  /** Something small between two fingers. */
  pinch: { grip: 'pinch', wrist: [900, 1010], turn: 4, elbow: [940, 1540], aside: -100 },
  specs: { grip: 'pinch', wrist: [930, 660], turn: -20, elbow: [1020, 1480], aside: -110 },
  brow: { grip: 'flat', wrist: [930, 380], turn: -76, elbow: [1130, 980], aside: -110 },
  brim: { grip: 'pinch', wrist: [930, 470], turn: -18, elbow: [1110, 1120], aside: -120 },
  mouth: { grip: 'flat', wrist: [800, 860], turn: -52, elbow: [940, 1460], aside: -60 },
  heart: { grip: 'flat', wrist: [820, 1190], turn: -72, elbow: [980, 1640], aside: -30 },
  crown: { grip: 'flat', wrist: [150, 420], turn: 34, elbow: [-120, 900], isMirrored: true, aside: 110 },
  raise: { grip: 'point', wrist: [890, 920], turn: 8, elbow: [950, 1500], aside: -120 },
  /** A finger at the lips of somebody small. */
  secret: { grip: 'point', wrist: [690, 990], turn: -6, elbow: [800, 1500], isCuffed: true },
  /** A hand at the brow, with the whole of its arm in the picture. */
  salute: { grip: 'flat', wrist: [900, 390], turn: -70, elbow: [1080, 920], aside: -130, isCuffed: true },
  /** Two fingers at the brim of a hat. */
  tip: { grip: 'pinch', wrist: [950, 480], turn: -12, elbow: [1070, 1060], aside: -120, isCuffed: true },
  /** Something flat before the chest, held by its edge. */
  edge: { grip: 'edge', wrist: [880, 1190], turn: -78, elbow: [1060, 1600], isMirrored: true, isCuffed: true },
  low: { grip: 'fist', wrist: [640, 1240], turn: -16, elbow: [900, 1620] },
} satisfies Record<string, Reach>;
export type ReachName = keyof typeof reaches;

/** Things are drawn for people who are 1000 high; a face is some three times as large. */
const NEAR = 2.7;
const [HIGH, LOW] = [1400, 1800];

function arm(face: Face, name: ReachName, held = '') {
  const { grip, wrist, turn, elbow, isMirrored, isCuffed }: Reach = reaches[name];
  const isBare = face.dress === 'dress';
  const thin = face.build === 'child' ? 0.74 : face.build === 'old' ? 0.9 : face.build === 'stout' ? 1.12 : 1;
  const sleeve = isBare ? face.skin : face.colour;
  const edge = deep(sleeve);
  const line = (from: Place, to: Place, colour: string, width: number, cap = 'round') =>
    `<path d="M${from.join(' ')}L${to.join(' ')}" stroke="${colour}" stroke-width="${width * thin}" stroke-linecap="${cap}"/>`;
  const at = (part: number): Place => [
    wrist[0] + (elbow[0] - wrist[0]) * part,
    wrist[1] + (elbow[1] - wrist[1]) * part,
  ];
  const wide = isBare ? 110 : 170;
  const limb = (from: Place, to: Place) => line(from, to, edge, wide + 14) + line(from, to, sleeve, wide);
  const isHanging = name === 'hang';
  const thing =
    held &&
    `<g transform="translate(0 ${name === 'cup' ? -96 : name === 'edge' ? -330 : -150}) rotate(${isMirrored ? turn : -turn}) scale(${NEAR})">${held}</g>`;
  const place = `translate(${wrist.join(' ')}) rotate(${turn}) scale(${isMirrored ? -thin : thin} ${thin})`;
  // An elbow that is held high has a shoulder; any other is below the picture.
  const isHigh = elbow[1] < HIGH;
  const far = isHigh ? 1 : (LOW - wrist[1]) / (elbow[1] - wrist[1]);
  return {
    behind: isHigh ? limb(elbow, isMirrored ? [210, 1180] : [740, 1180]) : '',
    before:
      (isCuffed ? line(wrist, at(0.2), edge, 128, 'butt') + line(wrist, at(0.2), face.skin, 106, 'butt') : '') +
      `<g transform="${place}">${gripOf(grip, face.skin, isHanging ? '' : thing)}</g>` +
      (isCuffed
        ? line(at(0.06), at(0.5), edge, wide + 14, 'butt') +
          limb(at(0.32), at(far)) +
          line(at(0.06), at(0.5), sleeve, wide, 'butt')
        : limb(at(0.12), at(far))) +
      (isBare
        ? ''
        : line(at(0.03), at(0.13), edge, wide + 34, 'butt') +
          line(at(0.05), at(0.11), face.trim ?? shade(sleeve, 0.2), wide + 20, 'butt')) +
      (isHanging && thing ? `<g transform="${place}">${thing}</g>` : ''),
  };
}

/** Somebody to the waist, about 1000 wide, looking to the right; with a hand, if they use it. */
export function sitter(face: Face, { hand, held, turn }: { hand?: ReachName; held?: string; turn?: Turn } = {}) {
  const { behind, before } = hand ? arm(face, hand, held) : { behind: '', before: '' };
  const whole = behind + bust(face, turn) + before;
  return face.isLively ? whole : tinted(whole);
}
