import { group, place, svg } from '../lib/svg';
import { type PoseName, poses } from '../world/body';
import type { Feeling } from '../world/feelings';
import { own } from '../world/keepsakes/keeping';
import type { Face } from '../world/people';
import { measured, person } from '../world/person';
import { lampFor, planes } from '../world/planes';
import type { Sign } from './signs';
import { signs } from './signs';

/** Where a hand is, from the middle of her face; one to the left of it is the other. */
export type Hand = { x: number; y: number; isFist?: boolean };

export type Mood = {
  feeling: Feeling;
  /** By how many degrees her head and body lean. */
  tilt?: number;
  /** How she stands; where hands are given, they go there instead. */
  pose?: PoseName;
  hands?: Hand[];
  signs?: Sign[];
  /** What she has in her arms. */
  held?: string;
};

const face: Face = {
  hair: 15,
  hairColour: '#7A52D8',
  skin: '#F8D8C4',
  eyes: 2,
  iris: '#E8922F',
  lashes: true,
  dress: 'coat',
  colour: '#C2507E',
  trim: '#FFF6FA',
  look: {
    shape: 'round',
    nose: 'button',
    hair: 'waves',
    eyes: 'almond',
    brows: 'soft',
    lips: 'small',
    age: 0,
    turn: 20,
    nod: 0,
    isLashed: true,
    blush: 0.3,
    neck: 0.9,
  },
};

const ink = 'stroke="#0A0613" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"';
const bow = `<g transform="scale(0.66)"><path d="M-6 4L-40 78L-16 70L4 92ZM6 4L40 78L16 70L-4 92Z" fill="#E0588E" ${ink}/><path d="M0 0C-30 -32 -66 -26 -60 4C-66 32 -28 32 0 6ZM0 0C30 -32 66 -26 60 4C66 32 28 32 0 6Z" fill="#F2789E" ${ink}/><circle cy="2" r="15" fill="#F2C85A" ${ink}/></g>`;
/** The pen of a storyteller, behind her ear. */
const quill = `<g transform="translate(-12 0) rotate(-16) scale(0.6)"><path d="M-58 -58C-128 -96 -168 -150 -166 -216C-112 -206 -66 -160 -50 -70Z" fill="#FFF6FA" ${ink}/><path d="M-48 -52C-90 -110 -124 -150 -152 -196M-92 -106L-120 -108M-110 -130L-106 -156" fill="none" stroke="#B8A8D8" stroke-width="5" stroke-linecap="round"/></g>`;

/** Where the middle of her face is, from her neck. */
const MIDDLE = -112;

/** Without its outlines, and with one shadow that has an edge: as people are printed in the places of the stories. */
function printed(drawing: string, isShaded: boolean) {
  const { flat, dark } = planes(`<g transform="translate(500 600) scale(2)">${drawing}</g>`, lampFor(), 1400);
  const shadow = `<mask id="lumari" style="mask-type:alpha" maskUnits="userSpaceOnUse" x="-500" y="-400" width="2000" height="2400">${flat}</mask><g mask="url(#lumari)" style="mix-blend-mode:multiply" opacity="0.46">${dark.replaceAll('#000000', '#3A2450')}</g>`;
  return `<g transform="scale(0.5) translate(-500 -600)">${flat}${isShaded ? shadow : ''}</g>`;
}

/** Lumari, the storyteller, from the waist up: cut from the same paper as the people of her stories. */
export function lumari({ feeling, tilt = 0, pose = 'loose', hands = [], signs: shown = [], held = '' }: Mood): string {
  const [x, y] = measured('slim').neckOf(poses[pose]);
  const grasps = [
    ...(held ? [own(held, [82, 226], { middle: [0, MIDDLE], and: [-82, 222] })] : []),
    ...hands.map(one => own('', [one.x, one.y + MIDDLE], { isOpen: !one.isFist, isFar: one.x < 0 })),
  ];
  return group(
    {},
    printed(
      `<g transform="rotate(${tilt} 0 260) translate(${-x - 8} ${-y - MIDDLE})"><g transform="translate(${x + 8} ${y + MIDDLE})">${quill}</g>${person({ ...face, mouth: feeling }, { pose, grasps, isPosing: true, pendant: bow })}</g>`,
      !held,
    ),
    ...shown.map(sign => signs[sign]()),
  );
}

export const moodPicture = (mood: Mood) => svg(560, 750, place(lumari(mood), { x: 296, y: 338, scale: 1.32 }));
