import { mix, shade } from '../../../assets/src/lib/colour';
import { changed } from '../../../assets/src/world/changed';
import type { Feeling } from '../../../assets/src/world/feelings';
import { BONE, earphone, type Face, fallsOf, headOf, type Wear } from '../../../assets/src/world/people';
import { apart, built, flat, upright } from '../../../assets/src/world/posters/heads';
import { eyeAt } from '../../../assets/src/world/posters/heads/features';
import { fromBehind } from '../../../assets/src/world/turns';
import { dot, fill } from '../../../assets/src/world/visage/lines';
import type { Mien, MienName } from './miens';

/** Heads as covers are drawn, in motion: the middle between the eyes is at 512, 462, and the neck ends at 500, 900. */

/** What is worn on the body, and drawn with it. */
const LOW: Wear[] = ['scarf', 'shawl', 'apron', 'wings', 'flowerbed', 'skirt', 'tattoo'];

const EDGED =
  / stroke="#[0-9A-Fa-f]{6}" stroke-width="[\d.]+" stroke-linejoin="round"(?: stroke-linecap="round")?(?=[^>]*>)/g;
/** A hand lies in the light, but for its edge. */
const LIT =
  /<path d="([^"]*)" fill="#000000" data-form="dark"\/><g transform="[^"]*"><path d="\1" fill="none" data-form="lit"\/><\/g>/g;

/** A drawing that was meant to be printed: without lines around what is filled, and with its shadow in it. */
export const plain = (drawing: string) =>
  drawing
    .replace(/<[^<>]*>/g, tag => (tag.includes(' fill="#') ? tag.replace(EDGED, '') : tag))
    .replace(LIT, '')
    .replaceAll('fill="#000000" data-form="dark"', 'fill="#1E0838" fill-opacity="0.2"')
    .replaceAll(/ stroke="#0A0613"(?! stroke-opacity)/g, ' stroke="#1E0838" stroke-opacity="0.45"')
    .replaceAll(/ data-form="lit"/g, '');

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
  /** How long tears have run. */
  wept?: number;
}

/** Somebody with that on their face. */
export function facedAs(face: Face, { name, mien, gaze, eyes }: Moment): Face {
  const { flush } = mien;
  const { look } = face;
  return upright({
    ...changed(face),
    // Whoever blushes has the same hair as before.
    ...(flush && !face.machine && { skin: mix(face.skin, ...flush), hairColour: apart(face.hairColour, face.skin) }),
    mouth: LIKE[name] ?? name,
    miming: { ...mien, ...(eyes && { gaze: eyes }) },
    look: { ...look, tilt: 0, nod: 0, ...(gaze !== undefined && { turn: Math.abs(gaze) > 1 ? 90 : gaze * 34 }) },
    wear: face.wear?.filter(one => !LOW.includes(one)),
  });
}

/** Down the cheeks, one after the other. */
export function tearsOf(face: Face, wept: number) {
  const { form } = built(face);
  return ([-1, 1] as const)
    .map(side => {
      const [x, y] = eyeAt(form, side);
      const [ex, ey] = [x + side * 26, y + 34];
      const long = Math.min(1, wept * 0.9) * 190;
      const track = fill(
        `M${ex - 13} ${ey}Q${ex + side * 16 - 12} ${ey + long * 0.5} ${ex + side * 8 - 12} ${ey + long}H${ex + side * 8 + 12}Q${ex + side * 16 + 12} ${ey + long * 0.5} ${ex + 13} ${ey}Z`,
        '#BFE8FF',
        0.8,
      );
      const drops = [0, 0.5].map(ahead => {
        const part = (wept * 0.8 + ahead + (side > 0 ? 0.27 : 0)) % 1;
        return part > wept ? '' : drop(ex + side * 10 * part, ey + 20 + 230 * part ** 1.4, 17 + 7 * part);
      });
      return track + drops.join('') + dot(ex - side * 14, ey - 6, 13, '#DDF4FF');
    })
    .join('');
}

const drop = (x: number, y: number, r: number) =>
  fill(
    `M${x} ${y - r * 2}C${x + r * 1.6} ${y} ${x + r} ${y + r * 1.2} ${x} ${y + r * 1.2}C${x - r} ${y + r * 1.2} ${x - r * 1.6} ${y} ${x} ${y - r * 2}Z`,
    '#7ACCFF',
  );

/** Out of their mouth, at somebody. */
export function tongueOf(face: Face) {
  const { form } = built(face);
  const { aside, chin, on } = form;
  const [x, y] = on(aside * 1.1, chin * 0.71);
  return (
    fill(
      `M${x - 34} ${y + 4}Q${x} ${y + 20} ${x + 34} ${y + 4}L${x + 30} ${y + 66}Q${x} ${y + 104} ${x - 30} ${y + 66}Z`,
      '#F0707E',
    ) + fill(`M${x - 4} ${y + 16}H${x + 4}L${x + 3} ${y + 62}H${x - 3}Z`, '#C8485A')
  );
}

/** In a film, the same head is drawn again and again. */
const MOST = 300;
const known = new Map<string, readonly [head: string, falls: string]>();
const rounded = (value: number | undefined) => (value === undefined ? undefined : Math.round(value * 12) / 12);

/** Their head, and what of their hair and beard lies before the clothes. */
export function headIn(face: Face, { wept = 0, gaze, eyes, ...moment }: Moment) {
  const calm = { ...moment, gaze: rounded(gaze), eyes: eyes && ([rounded(eyes[0])!, rounded(eyes[1])!] as const) };
  const seen = facedAs(face, calm);
  const key = JSON.stringify(seen);
  let drawn = known.get(key);
  if (!drawn) {
    drawn = [plain(headOf(seen, flat.head)), plain(fallsOf(seen, flat.falls) + earphone(seen))];
    if (known.size > MOST) known.clear();
    known.set(key, drawn);
  }
  const isWet = moment.mien.isWeeping && !face.machine && !face.isBones && !face.beast;
  return {
    head: drawn[0] + (isWet ? tearsOf(seen, wept) : '') + (moment.mien.hasTongue ? tongueOf(seen) : ''),
    falls: drawn[1],
  };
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
