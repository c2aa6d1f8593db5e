/*
 * Draws a head seen from the side, with the nose towards positive x. Coordinates are written for
 * one standard head and pass through sideOf, which fits them to the actual form, so face, hair and
 * beard stay aligned. The result comes in two parts, because the caller puts the neck between
 * them. Hair length is judged in one place, profileHairLength, which also decides whether the ear
 * shows and whether hair falls below the chin.
 */
import type { FacialExpression } from '../../../heads/expressions';
import type { Face } from '../../../heads/face';
import type { NoseShapeName } from '../../../heads/visage/faceProportions';
import {
  clipToPath,
  dimSkinColour,
  drawDot,
  fill,
  skinLineColour,
  skinShadowColour,
  strokedPath,
} from '../../../heads/visage/lines';
import { browKinds } from '../../../heads/visage/look';
import { strandLineColour } from '../../../heads/visage/strands';
import { type Point, parsePathPoints, smooth } from '../../../lib/path';
import { drawEarring, drawGlassesFromSide } from './accessories';
import { beardColour } from './beard';
import { browColour, irisColour } from './features';
import type { FlatHeadForm, FlatHeadPoint } from './form';
import { outlineHair } from './hair';
import type { FlatHaircut, FlatHairKnotName } from './haircuts';

/**
 * Only positive turns count. withUprightHead uses the same limit of 64 when it snaps a turn to 90,
 * so the two must change together.
 */
export const isProfileView = ({ look }: FlatHeadForm) => look.turn > 64;

/**
 * Out is how far the tip stands from the face and tip its height, with larger values lower. Hump
 * moves the bridge, and round softens the tip, from 0 for a sharp point.
 */
const NOSES: Record<NoseShapeName, readonly [out: number, tip: number, hump: number, round: number]> = {
  straight: [0.26, 0.38, 0, 0.2],
  fine: [0.22, 0.34, -0.02, 0.3],
  button: [0.18, 0.28, -0.05, 0.9],
  snub: [0.22, 0.26, -0.06, 0.5],
  broad: [0.24, 0.38, 0, 0.8],
  flat: [0.15, 0.36, -0.02, 0.9],
  hooked: [0.34, 0.44, 0.08, 0.3],
  roman: [0.29, 0.4, 0.06, 0.3],
  long: [0.34, 0.46, 0.02, 0.2],
  pointed: [0.4, 0.36, 0, 0],
  bulb: [0.3, 0.36, -0.04, 1],
  potato: [0.38, 0.36, -0.04, 1],
  beak: [0.5, 0.48, 0.14, 0.1],
};

function sideOf(form: FlatHeadForm) {
  // Heights below the eye line are written for a chin at 1.16 and scaled to the real one: with a
  // chin of 0.87, 1.16 becomes 0.87. Heights at or above 0 stay the same, so the skull doesn't
  // stretch with the chin.
  const at = (x: number, y: number): FlatHeadPoint => form.at(x - 0.06, y > 0 ? (y * form.chin) / 1.16 : y);
  // Accepts points as text or as numbers, and a point without a third value counts as fully round.
  const on: Place = text =>
    (typeof text === 'string' ? parsePathPoints(text) : text).map(([x, y, round]): Point => [...at(x, y), round ?? 1]);
  return { at, on };
}

/**
 * Lets the falling layer redraw exactly the hair that profile draws, so the clipped strands
 * continue without a seam.
 */
export const drawProfileHair = (form: FlatHeadForm, cut: FlatHaircut, colour: string) =>
  hair(cut, sideOf(form).on, colour);

export function profile(
  form: FlatHeadForm,
  cut: FlatHaircut,
  face: Face,
  mien: FacialExpression,
  colour: string,
): { behind: string; before: string } {
  const { look } = form;
  const { skin } = face;
  const { at, on } = sideOf(form);
  const [out, tip, hump, round] = NOSES[look.nose];
  // Runs from the nape over the skull to the brow, through two nose points, then down lips and
  // chin to the neck. For the hooked nose the bridge lies at 0.99 and the tip at 1.08.
  const outline = smooth(
    on([
      ...parsePathPoints(
        '-0.8 0.46, -0.98 0.14, -1.04 -0.3, -0.86 -0.86, -0.4 -1.18, 0.16 -1.18, 0.6 -0.86, 0.76 -0.4, 0.72 -0.06 0.5',
      ),
      [0.74 + out * 0.5 + hump, tip * 0.52, 0.8],
      [0.74 + out, tip, round],
      ...parsePathPoints(
        '0.76 0.5 0.2, 0.8 0.6 0.7, 0.72 0.68 0.1, 0.78 0.77 0.7, 0.68 0.86 0.5, 0.74 1.02, 0.5 1.17, 0.04 1.02, -0.4 0.72',
      ),
    ]),
  );
  const ink = skinLineColour(skin);
  // Within the front part, order is depth: the mouth must follow the beard to stay visible, and
  // the hair follows the eye. Skin shifted right and up leaves shadow along the back and
  // underside. Hair longer than 0.5 hides the ear, but the earring is drawn regardless.
  return {
    behind: behind(cut, on, at, { colour, trim: face.trim ?? '#D8342E' }),
    before:
      fill(outline, skinShadowColour(skin, 1.3)) +
      clipToPath(outline, `<g transform="translate(34 -26)">${fill(outline, skin)}</g>`) +
      beard(form, on, colour, skin) +
      mouth(at(0.72, 0.68), mien, ink, look.paint ?? face.lipstick) +
      eye(at(0.5, 0.04), form, face, mien, ink) +
      hair(cut, on, colour) +
      drawGlassesFromSide(form, at(0.6, 0.04), at(-0.1, 0)) +
      (profileHairLength(cut) > 0.5 ? '' : ear(at(-0.16, 0.16), skin)) +
      (face.earrings ? drawEarring(at(-0.16, 0.48), face) : ''),
  };
}

const ear = ([x, y]: FlatHeadPoint, skin: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="46" ry="66" fill="${skin}"/>${strokedPath(`M${x - 10} ${y - 34}Q${x + 22} ${y - 30} ${x + 4} ${y + 30}`, dimSkinColour(skin, 0.34), 11)}`;

type Place = (text: string | readonly Point[]) => Point[];

function behind(
  cut: FlatHaircut,
  on: Place,
  at: (x: number, y: number) => FlatHeadPoint,
  { colour, trim }: { colour: string; trim: string },
) {
  // Gives undefined for a haircut without knots, which the conditions below treat as no match.
  const has = (...knots: FlatHairKnotName[]) => cut.knots?.some(one => knots.includes(one));
  return (
    (has('bun', 'topknot', 'buns', 'puffs') ? drawDot(...at(-0.82, -1), 118, colour) : '') +
    (has('tail', 'tails', 'plait', 'plaits')
      ? fill(smooth(on('-0.7 -0.8, -1.16 -0.86, -1.44 -0.3, -1.36 0.5, -1.16 1.3 0.1, -1.1 0.4, -0.94 -0.2')), colour) +
        drawDot(...at(-0.98, -0.62), 36, trim)
      : '')
  );
}

const LONGEST = 1.95;
/** Larger curls are waves, which a head seen from the side shows as smooth hair. */
const MAX_CURL = 130;

/**
 * Takes the longer of the hair's own end and its first fall, up to 1.95: a low of 0.3 with a fall
 * of 2.4 gives 1.95.
 */
export const profileHairLength = ({ low, falls: [fall] = [0, 0] }: FlatHaircut) =>
  Math.min(LONGEST, Math.max(low, fall));

/**
 * Two limits shape the outline. Above 0.5 the hair covers the ear, and above 1.2 it also narrows
 * into a long fall. The scale in sideOf applies here too, so a shorter chin shortens the hair.
 */
function hair(cut: FlatHaircut, on: Place, colour: string) {
  if (cut.isBald) return '';
  const [h, w] = [cut.high * 0.9, cut.wide * 0.7 + 0.03];
  const low = profileHairLength(cut);
  const curl = cut.curl && cut.curl <= MAX_CURL ? cut.curl : undefined;
  // Keeps only the points above -0.7, the top of the front-view outline, then narrows them and
  // moves them back: an x of 0.5 becomes 0.28.
  const spikes = parsePathPoints(cut.outer ?? '').flatMap(([x, y, round]): Point[] =>
    y < -0.7 ? [[x * 0.8 - 0.12, y, round]] : [],
  );
  const isLong = low > 1.2;
  const crown = `${-1.05 - w} -0.3, ${-0.88 - w} ${-0.9 - h * 0.5}, -0.4 ${-1.22 - h}, 0.2 ${-1.22 - h}, ${0.64 + h * 0.3} ${-0.94 - h * 0.4}`;
  const fall = isLong ? `${-0.86 - w} ${low} 0.4, ${-1.06 - w} 0.9` : `${-0.98 - w} ${low} 0.3`;
  const side = isLong ? `-0.02 0.7, -0.1 ${low} 0.4` : `0.04 ${low} 0.3`;
  const all =
    low > 0.5
      ? `${fall}, ${crown}, 0.78 -0.46 0.2, 0.3 -0.34 0.2, 0.08 0.3, ${side}`
      : `-0.56 0.6 0.2, ${-0.96 - w * 0.6} 0.26, ${crown}, 0.68 -0.7 0.2, 0.34 -0.56, 0.16 -0.2, 0.08 0.12 0, -0.06 0.1 0, -0.12 -0.1, -0.4 0.1`;
  const combed = low > 0.5 ? '0.1 -0.36, 0 -0.8, -0.2 -1.06' : '0.3 -0.7, -0.2 -0.84, -0.7 -0.7';
  // The comb line is left out for shorn and curly hair. Hair whose curl exceeds MAX_CURL counts as
  // smooth here, so it does get the line.
  return (
    fill(outlineHair(on(all), curl), colour) +
    (spikes.length ? fill(smooth(on(spikes)), colour) : '') +
    (cut.isShorn || curl ? '' : strokedPath(smooth(on(combed), { closed: false }), strandLineColour(colour), 9))
  );
}

function beard({ look }: FlatHeadForm, on: Place, colour: string, skin: string) {
  // How low the beard's tip hangs. A kind not listed gives undefined, and unless it is a goatee no
  // beard is drawn.
  const end = { full: 1.4, braided: 1.9, long: 2.3 }[look.beard as string];
  if (!end && look.beard !== 'goatee') return '';
  const tone = beardColour(colour, skin);
  return end
    ? fill(
        smooth(
          on(
            `0.06 0 0, 0.12 0.4, 0.44 0.5, 0.78 0.5 0.3, 0.84 0.62, 0.7 0.69 0.2, 0.82 0.78, 0.88 1.04, 0.62 ${end}, 0.1 1.24, -0.14 0.8, -0.06 0.1 0`,
          ),
        ),
        tone,
      )
    : fill(smooth(on('0.58 0.9 0.4, 0.76 0.86 0.3, 0.82 1.04, 0.72 1.36 0.3, 0.5 1.22, 0.4 1.06 0.3')), tone);
}

/**
 * The point is the front of the lips, and the mouth runs back from it towards smaller x. Rise
 * moves the back corner: -26 lifts it for a smile, 24 drops it for a frown.
 */
function mouth([x, y]: FlatHeadPoint, { lips }: FacialExpression, ink: string, paint?: string) {
  if (lips === 'round' || lips === 'wail') return `<ellipse cx="${x - 8}" cy="${y}" rx="24" ry="32" fill="#6A1428"/>`;
  const isOpen = ['grin', 'laugh', 'shout'].includes(lips);
  const rise = ['smile', 'smirk', 'grin', 'laugh'].includes(lips) ? -26 : lips === 'frown' ? 24 : -2;
  const painted = paint
    ? fill(
        `M${x + 16} ${y - 22}Q${x - 20} ${y - 20} ${x - 50} ${y + rise * 0.5}Q${x - 16} ${y + 26} ${x + 10} ${y + 26}Z`,
        paint,
      )
    : '';
  return isOpen
    ? fill(
        `M${x + 8} ${y - 12}Q${x - 40} ${y - 4} ${x - 84} ${y + rise}Q${x - 60} ${y + 44} ${x + 4} ${y + 22}Z`,
        '#FFFDF6',
      )
    : painted + strokedPath(`M${x} ${y}Q${x - 40} ${y + 8} ${x - 74} ${y + rise}`, ink, 12);
}

function eye(
  [x, y]: FlatHeadPoint,
  { look }: FlatHeadForm,
  face: Face,
  { lids, brow: [tilt, lift] }: FacialExpression,
  ink: string,
) {
  const isLashed = look.isLashed ?? face.lashes;
  // Lift raises the whole brow by 0.7 of its value, so 20 moves it up by 14. A positive tilt
  // raises the front end and lowers the back one: 10 gives 6 up and 3 down.
  const top = y - 74 - lift * 0.7;
  const brow = strokedPath(
    `M${x + 44} ${top + 10 - tilt * 0.6}Q${x} ${top - 12} ${x - 56} ${top + 12 + tilt * 0.3}`,
    browColour(face),
    10 + 8 * browKinds[look.brows].thick,
  );
  const lash = (up: number) => (isLashed ? strokedPath(`M${x + 18} ${y + (up < 0 ? -20 : 12)}l26 ${up}`, ink, 9) : '');
  // Closed lids are a single curve without an eyeball, arched upwards when glad and sagging when
  // shut.
  if (lids === 'glad' || lids === 'shut')
    return (
      brow +
      strokedPath(`M${x - 50} ${y}Q${x - 10} ${y + (lids === 'glad' ? -44 : 34)} ${x + 24} ${y}`, ink, 12) +
      lash(lids === 'glad' ? -6 : 10)
    );
  // Height of the upper lid above the eye's centre. The same curve begins the eye's outline and is
  // stroked last, so the lid covers the top of the iris.
  const high = lids === 'half' || lids === 'slit' ? 14 : lids === 'wide' ? 42 : 30;
  const upper = `M${x - 54} ${y + 4}Q${x - 16} ${y - high - 10} ${x + 22} ${y - high}`;
  const shape = `${upper}Q${x + 34} ${y} ${x + 16} ${y + 26}Q${x - 20} ${y + 26} ${x - 54} ${y + 4}Z`;
  // A colour set on the face wins over the look's, and irisColour only fills in when neither is
  // given.
  const iris = face.iris ?? look.iris ?? irisColour(face);
  return (
    brow +
    fill(shape, '#FFFDF6') +
    clipToPath(
      shape,
      `<ellipse cx="${x + 8}" cy="${y - 2}" rx="19" ry="29" fill="${iris}"/><ellipse cx="${x + 13}" cy="${y - 2}" rx="10" ry="17" fill="#140C16"/>`,
    ) +
    strokedPath(upper, ink, 12) +
    lash(-16)
  );
}
