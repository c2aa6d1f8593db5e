import { fromBehind } from '../../../art/bodies/turns';
import { apart, flat, upright } from '../../../art/covers/posters/heads';
import { beastHead, kindOf } from '../../../art/creatures/beasts';
import { changed } from '../../../art/heads/changed';
import type { Feeling } from '../../../art/heads/feelings';
import { BONE, earphone, type Face, fallsOf, headOf, type Wear } from '../../../art/heads/people';
import { mix, shade } from '../../../art/lib/colour';
import type { Mien, MienName } from './miens';
import { plain } from './plain';

/** Heads of animals in clothes, robots and the like: the middle between the eyes is at 512, 462, and the neck ends at 500, 900. */

/** What is worn on the body, and drawn with it. */
const LOW: Wear[] = ['scarf', 'shawl', 'apron', 'wings', 'flowerbed', 'skirt', 'tattoo'];

/** What whoever has no face of flesh can show. */
const LIKE: Partial<Record<MienName, Feeling>> = {
  glad: 'smile',
  tender: 'smile',
  love: 'smile',
  blush: 'smile',
  sly: 'smirk',
  wicked: 'smirk',
  tongue: 'wink',
  cheer: 'laugh',
  shut: 'asleep',
  kiss: 'asleep',
  yawn: 'tired',
  puzzled: 'thinking',
  guilty: 'worry',
  sobbing: 'crying',
  shocked: 'surprise',
  scream: 'fear',
  pain: 'worry',
  squeeze: 'worry',
  disgust: 'anger',
  angry: 'anger',
  furious: 'shout',
  stern: 'anger',
};

export interface Moment {
  name: MienName;
  mien: Mien;
  /** Where the head is turned, from -1, to the left, to 1; and beyond that from the side. */
  gaze?: number;
  /** Where the eyes look, across and down. */
  eyes?: readonly [number, number];
}

/** Somebody with that on their face. */
function facedAs(face: Face, { name, mien, gaze, eyes }: Moment): Face {
  const { flush } = mien;
  const { look } = face;
  return upright({
    ...changed(face),
    // Whoever blushes has the same hair as before.
    ...(flush && !face.machine && { skin: mix(face.skin, ...flush), hairColour: apart(face.hairColour, face.skin) }),
    mouth: LIKE[name] ?? name,
    miming: { ...mien, ...(eyes && { gaze: eyes }) },
    isNeckless: Boolean(face.beast),
    look: { ...look, tilt: 0, nod: 0, ...(gaze !== undefined && { turn: Math.abs(gaze) > 1 ? 90 : gaze * 34 }) },
    wear: face.wear?.filter(one => !LOW.includes(one)),
  });
}

/** In a film, the same head is drawn again and again. */
const MOST = 300;
const known = new Map<string, readonly [head: string, falls: string]>();
const rounded = (value: number | undefined) => (value === undefined ? undefined : Math.round(value * 12) / 12);

/** Their head, and what of their hair and beard lies before the clothes. */
export function headIn(face: Face, { gaze, eyes, ...moment }: Moment) {
  const calm = { ...moment, gaze: rounded(gaze), eyes: eyes && ([rounded(eyes[0])!, rounded(eyes[1])!] as const) };
  const seen = facedAs(face, calm);
  const key = JSON.stringify(seen);
  let drawn = known.get(key);
  if (!drawn) {
    drawn = [plain(headOf(seen, flat.head)), plain(fallsOf(seen, flat.falls) + earphone(seen))];
    if (known.size > MOST) known.clear();
    known.set(key, drawn);
  }
  return { head: drawn[0], falls: drawn[1] };
}

/** Cloth that is all one sees of a head from behind. */
const CLOTHS: readonly (readonly [Wear, (face: Face) => string])[] = [
  ['coif', ({ colour }) => colour],
  ['wimple', ({ colour }) => colour],
  ['hood', ({ colour }) => colour],
  ['headscarf', ({ trim = '#D8342E' }) => trim],
  ['nemes', () => '#F2C23A'],
  ['keffiyeh', () => '#F6F2EA'],
  ['veil', () => '#F4F2FA'],
];
/** What is worn on top of it looks the same from all sides. */
const ROUND =
  /^(?:hood|coif|wimple|headscarf|nemes|keffiyeh|veil|mask|scar|eyepatch|bandage|stethoscope|flower|scarf|collar)$/;

/** The same head from behind. */
export function napeIn(face: Face, foot = 900) {
  const { wear = [] } = face;
  // Ears, and fur where a face would be.
  if (face.beast && !wear.length) {
    const { beast, skin } = face;
    const { spines } = kindOf(beast);
    return plain(
      `${beastHead(beast, skin, true)}<ellipse cx="505" cy="446" rx="284" ry="266" fill="${spines ?? skin}"/><path d="M505 200v150M440 214l18 120M570 214l-18 120" fill="none" stroke="${shade(spines ?? skin, 0.16)}" stroke-width="20" stroke-linecap="round"/>`,
    );
  }
  const cloth = CLOTHS.find(([name]) => wear.includes(name))?.[1](face);
  const hats = { ...face, wear: wear.filter(one => !LOW.includes(one) && !ROUND.test(one)) };
  const seen = face.isBones ? { ...face, hair: 25, skin: BONE, wear: [] } : face;
  const isSolid = face.machine || face.beast || face.dragon || face.isBones || wear.includes('crown');
  const bare = isSolid ? fromBehind(seen, foot) : '';
  const shape =
    'M490 96C270 96 196 250 190 440C186 620 170 760 96 900Q300 1000 490 1000Q690 1000 884 900C810 760 794 620 790 440C784 250 710 96 490 96Z';
  return plain(
    bare ||
      (cloth
        ? `<path d="${shape}" fill="${cloth}"/><path d="M490 120Q470 520 486 980M330 200Q270 560 236 920M650 200Q710 560 744 920" fill="none" stroke="${shade(cloth, 0.25)}" stroke-width="12" stroke-linecap="round"/>`
        : headOf(hats, own => fromBehind({ ...own, wear: [] }, foot))),
  );
}
