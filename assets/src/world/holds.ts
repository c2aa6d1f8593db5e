import { type Row as Grip, gripOf, type WayName } from '../../../server/drawing/grips';
import { atMouth, graspOf } from '../../../server/drawing/holding';
import type { ThingName } from '../../../server/drawing/things';
import { builds, type PoseName, posed } from './body';
import type { Grasp } from './grasp';
import { ink } from './keepsakes/strokes';
import type { Build } from './people';

/** Things that only people of the stories have, around 0, 0. */
export const own = {
  pint: `<g transform="scale(0.7)"><path d="M-40 96V-30C-40 -62 -18 -72 -18 -104V-120H18V-104C18 -72 40 -62 40 -30V96Q0 108 -40 96Z" fill="#FFFDF4" ${ink} stroke-width="7"/><path d="M-40 -4H40V50H-40Z" fill="#3A7AD0" ${ink} stroke-width="5"/><path d="M-25 -138H25V-112H-25Z" fill="#E0402E" ${ink} stroke-width="6"/></g>`,
  clipboard: `<g transform="rotate(-8)"><path d="M-74 -96H74V92H-74Z" fill="#8A5A34" ${ink} stroke-width="7"/><path d="M-60 -78H60V78H-60Z" fill="#FFFDF4" ${ink} stroke-width="4"/><path d="M-30 -112H30V-82H-30Z" fill="#B8C0CC" ${ink} stroke-width="6"/><path d="M-42 -46H40M-42 -18H30M-42 10H40M-42 38H8" stroke="#5A6A8A" stroke-width="6"/></g>`,
};
type Own = keyof typeof own;

export type Held = ThingName | Own;

/** What somebody does with their hands, and what is in them. */
export interface Holding {
  pose: PoseName;
  held?: string;
  grasps?: readonly Grasp[];
}

/** How long things are beside a hand of 70, and how they are held where it is not as in a picture of many people. */
const beside: Partial<Record<ThingName, number | readonly [WayName, Grip]>> = {
  apple: 92,
  orange: 92,
  bell: 140,
  broom: ['pole', [700, 0.62, 0.38, -40]],
  candle: 150,
  compass: 104,
  cup: 112,
  cupcake: 110,
  chessking: ['fist', [150, 0.5, 0.8]],
  hourglass: ['fist', [150, 0.5, 0.5]],
  dove: ['palm', [170, 0.5, 0.96]],
  feather: 190,
  flashlight: 200,
  hammer: 230,
  horseshoe: ['fist', [130, 0.14, 0.6]],
  key: 116,
  lantern: 240,
  letter: 170,
  magnifier: 170,
  pen: 124,
  pencil: 134,
  phone: 116,
  pillow: ['arms', [300, 0.97, 0.7]],
  pocketwatch: ['lamp', [124, 0.5, 0.04]],
  radio: ['arms', [230, 0.97, 0.8]],
  rose: 200,
  sandwich: ['palm', [116, 0.5, 0.94]],
  sprout: ['palm', [190, 0.5, 0.96]],
  suitcase: 250,
  sunflower: 240,
  sword: 340,
  telescope: ['fist', [230, 0.4, 0.5]],
  teddybear: 240,
  toast: ['fist', [104, 0.5, 0.86, 8]],
  violin: ['bag', [400, 0.5, 0.2]],
  wheel: ['fist', [180, 0.5, 0.86]],
};

/** A blade that somebody leans on points down. */
const leantOn: typeof beside = { sword: ['pole', [500, 0.5, 0.95, 180]] };

/** Whoever holds something out, or leans on it, has it where their hand is then. */
const OUT: PoseName[] = ['reach', 'offer', 'show', 'present', 'lean'];
const HELD_OUT: WayName[] = ['fist', 'palm', 'pole'];
/** What hangs from the hand is raised only to be seen, if the arm does not hide it. */
const HANGING: WayName[] = ['lamp', 'bag'];

/** Before the body, where one hand is enough for most things. */
const KEPT: PoseName[] = ['hold', 'keep', 'cradle'];

/** What one reads or writes on: around its middle, and where the hands have it. */
const sheets: Partial<Record<Own, Pick<Grasp, 'at' | 'other'>>> = {
  clipboard: { at: [110, 214], other: [-136, 12] },
};

/** Somebody who holds a thing: in its true size, with their fingers over it. */
export function holdingOf(thing: Held, pose: PoseName, build: Build = 'slim'): Holding {
  // The hand that has nothing to hold hangs down.
  const atEase = KEPT.includes(pose) ? 'keep' : pose;
  if (Object.hasOwn(own, thing)) {
    const drawing = own[thing as Own];
    if (!KEPT.includes(pose)) return { pose, held: drawing };
    const { at, other } = sheets[thing as Own] ?? { at: [172, 170] };
    const [x, y] = other ? [other[0] / 2, -34] : sheets[thing as Own] ? [0, -52] : [0, 0];
    const span = { left: x - 80, right: x + 80, top: y - 120 };
    return {
      pose: atEase,
      grasps: [{ drawing: `<g transform="translate(${x} ${y})">${drawing}</g>`, at, other, span }],
    };
  }
  const name = thing as ThingName;
  if (pose === 'eat') return { pose, grasps: [atMouth({ name })] };
  const usual = gripOf(name);
  const given = (pose === 'lean' ? leantOn[name] : undefined) ?? beside[name] ?? usual.row[0];
  const [way, row] = typeof given === 'number' ? [usual.way, [given, ...usual.row.slice(1)] as unknown as Grip] : given;
  const grasp = graspOf({ name }, false, { way, row });
  const isOut =
    OUT.includes(pose) && (HELD_OUT.includes(way) || (pose === 'show' && HANGING.includes(way) && row[0] > 200));
  if (!isOut) {
    // Beside a broad body the hand is farther out.
    const out = grasp.other ? 0 : (builds[build].wide - 1) * 110;
    return { pose: atEase, grasps: [{ ...grasp, at: [grasp.at[0] + Math.max(0, out), grasp.at[1]] }] };
  }
  const { neck, arms } = posed(pose, undefined);
  const [x, y] = arms[1][1];
  return { pose, grasps: [{ ...grasp, at: [x - neck[0], y - neck[1]] }] };
}
