/*
 * Turns a head form, a face and an expression into SVG strings for the facial features, in two
 * layers: one for cheeks and age creases, one for mouth, eyes, nose, brows and drops. Positions
 * come from the form, which converts face units to drawing coordinates; the eye position also
 * anchors the brows, the tears and the clip that cuts the nose under glasses. The drawing style
 * picks the variant for eyes, brows, nose and mouth, while the look and the expression supply
 * measurements. Within a layer the joining order is the painting order, so later strings cover
 * earlier ones.
 */
import type { FacialExpression } from '../../../heads/expressions';
import type { Face } from '../../../heads/face';
import type { NoseShapeName } from '../../../heads/visage/faceProportions';
import { HALF as HALF_HEAD_WIDTH } from '../../../heads/visage/headModel';
import { clipToPath, dimSkinColour, drawDot, fill, skinLineColour, strokedPath } from '../../../heads/visage/lines';
import type { FaceDrawingStyle } from '../../../heads/visage/look';
import { browKinds, eyeKinds, lipKinds } from '../../../heads/visage/look';
import { colourDifference, deepenColour, mix, parseHexColour } from '../../../lib/colour';
import { beardColour } from './beard';
import { browStyles } from './brows';
import { eyeStyles } from './eyes';
import type { FlatHeadForm } from './form';
import { nosePosition } from './light';
import { drawStyledMouth } from './mouths';
import { noseStyles } from './noses';

const ROUND: readonly NoseShapeName[] = ['bulb', 'potato', 'beak'];
const sides = [-1, 1] as const;

export function eyePosition({ look, edge, aside, on }: FlatHeadForm, side: 1 | -1): [x: number, y: number] {
  // The form's own scaling multiplies x by the face width here, so dividing by it leaves an offset
  // in half head widths. The power 0.6 makes the eyes move less than the face does: with apart 1
  // and no turn, a width of 0.9 puts them at about 0.385 instead of 0.369.
  const wide = edge(0);
  return on((side * 0.41 * eyeKinds[look.eyes].apart * wide ** 0.6 + aside) / wide, 0.02);
}

const eyeSize = ({ look, edge }: FlatHeadForm) =>
  0.2 * HALF_HEAD_WIDTH * (0.4 + 0.6 * eyeKinds[look.eyes].size) * Math.min(1.05, edge(0)) * 1.12;

const LIDS = { open: [1, 1, 0], wide: [1.3, 1.2, 0], half: [0.56, 0.95, 0], slit: [0.6, 0.8, 0.5] } as const;

const MIN_EYE_OPENING = 0.2;

export const irisColour = (face: Face) => {
  // Three channels of up to 255 add up to 765, so brightness runs from 0 to 1. Hair at 0.5 and
  // skin at 0.7 give 0.35 + 0.56 - 0.6 = 0.31 as the mixing weight; the clamp keeps dark pairs
  // from going below 0.
  const bright = (colour: string) => parseHexColour(colour).reduce((sum, one) => sum + one) / 765;
  return mix(
    '#3A1C10',
    '#8A5A2A',
    Math.max(0, Math.min(1, bright(face.hairColour) * 0.7 + bright(face.skin) * 0.8 - 0.6)),
  );
};

function eye(form: FlatHeadForm, side: 1 | -1, face: Face, mien: FacialExpression, by: FaceDrawingStyle): string {
  const { look } = form;
  const [x, y] = eyePosition(form, side);
  const kind = eyeKinds[look.eyes];
  const { open = 1 } = mien;
  // A wink closes only side -1 and leaves the other eye open. An opening under the minimum then
  // overrides this and any other lid setting.
  const own = mien.lids === 'wink' ? (side < 0 ? 'glad' : 'open') : mien.lids;
  const lids = open < MIN_EYE_OPENING ? 'shut' : own;
  // LIDS has no entry for glad or shut, so both borrow the open numbers and are told apart by the
  // closed field below.
  const [up, down, slant] = lids === 'glad' || lids === 'shut' ? LIDS.open : LIDS[lids];
  const [gx, gy] = mien.gaze ?? [0, 0];
  const hand = by.eyes === 'glint' && !look.glasses ? 'dot' : by.eyes;
  return eyeStyles[hand]({
    x,
    y,
    side,
    wide: eyeSize(form),
    up: up * Math.min(1.2, 0.3 + 0.7 * kind.tall) * (1 - Math.max(kind.lid, look.age > 0.7 ? 0.3 : 0) * 0.3) * open,
    down: down * (0.4 + 0.6 * open),
    slant,
    closed: lids === 'glad' || lids === 'shut' ? lids : undefined,
    tilt: kind.tilt,
    gaze: [gx - form.aside * 1.6, gy],
    iris: (side > 0 && face.otherIris) || face.iris || look.iris || irisColour(face),
    ink: skinLineColour(face.skin),
    skin: face.skin,
    isLashed: Boolean(look.isLashed ?? face.lashes),
    shadow: look.shadow ?? face.trim,
  });
}

/**
 * Hair close to the skin colour is deepened three times as much, because brows in nearly the
 * skin's tone would hardly show.
 */
export const browColour = ({ hairColour, skin }: Face) =>
  deepenColour(hairColour, colourDifference(hairColour, skin) < 0.2 ? 0.36 : 0.12);

function brow(
  form: FlatHeadForm,
  side: 1 | -1,
  face: Face,
  { brow: [tilt, lift], lids, lips }: FacialExpression,
  by: FaceDrawingStyle,
): string {
  const [x, y] = eyePosition(form, side);
  const { thick, arch, long, high } = browKinds[form.look.brows];
  // Drawing y grows downwards, so 14 lowers the brow over the winking eye and -16 lifts it for a
  // smirk. The wink wins when both apply.
  const raised = side < 0 ? (lids === 'wink' ? 14 : lips === 'smirk' ? -16 : 0) : 0;
  return browStyles[by.brows]({
    x,
    y: y - 62 - high * 10 - lift * 0.8 + raised,
    side,
    wide: eyeSize(form) * 1.14 * long,
    tilt,
    arch,
    thick: 10 + 9 * thick,
    colour: browColour(face),
  });
}

function nose(form: FlatHeadForm, skin: string, by: FaceDrawingStyle): string {
  const { look, aside } = form;
  const isLow = look.glasses === 'half';
  const [x, y] = nosePosition(form);
  const size = look.shape === 'small' ? 0.8 : 1;
  // A negative x scale mirrors the nose when aside is negative, so one drawing serves both
  // directions of turn.
  const at = `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${aside < 0 ? -size : size} ${size})`;
  const kind = by.light === 'half' && !ROUND.includes(look.nose) ? 'under' : by.nose;
  const drawn = `<g transform="${at}">${noseStyles[kind](isLow ? 'snub' : look.nose, skin)}</g>`;
  const [, bridge] = eyePosition(form, 1);
  // With glasses other than the half kind, the clip keeps only what lies more than 20 units below
  // the eye position. It goes outside the transformed group, so its numbers are drawing
  // coordinates and not the nose's own.
  return look.glasses && !isLow ? clipToPath(`M-500 ${(bridge + 20).toFixed(1)}H1500V1500H-500Z`, drawn) : drawn;
}

function mouth(form: FlatHeadForm, face: Face, mien: FacialExpression, by: FaceDrawingStyle): string {
  const { look, aside, chin, on } = form;
  const { wide } = lipKinds[look.lips];
  const isBelow = look.beard === 'moustache' || look.beard === 'handlebar';
  // A moustache or handlebar moves the mouth down from 0.71 to 0.79 of the chin height.
  const [x, y] = on(aside * 1.1, chin * (isBelow ? 0.79 : 0.71) + (look.mouth ?? 0));
  // With wide 1 and a face width of 0.9 at this height, half is 78 * 1 * 1 = 78, and dividing by
  // 74 below stretches the mouth by 1.054. Only x is scaled, so wide faces do not get thicker
  // lips.
  const half = 78 * (0.62 + 0.38 * wide) * Math.min(1.1, form.edge(0.5) + 0.1);
  const isBearded = look.beard === 'full' || look.beard === 'long' || look.beard === 'braided';
  const paint = look.paint ?? face.lipstick;
  const drawn = drawStyledMouth(by.mouth, mien.lips, {
    ink: isBearded ? mix(face.skin, '#D8483E', 0.34) : skinLineColour(face.skin),
    skin: isBearded ? beardColour(face.hairColour, face.skin) : face.skin,
    red: paint ?? mix(face.skin, '#B02A3C', 0.5),
    isPainted: Boolean(paint),
  });
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(half / 74).toFixed(3)} 1)">${drawn}</g>`;
}

function cheeks(form: FlatHeadForm, face: Face, mien: FacialExpression, { eyes }: FaceDrawingStyle): string {
  const isDotted = eyes === 'dot' || eyes === 'bean' || eyes === 'round';
  const { look, aside, on } = form;
  // A blush set in the look wins even at 0, which turns the glow off for children too. The
  // expression's blush counts only with dot, bean or round eyes.
  const glow = look.blush ?? (face.build === 'child' ? 0.8 : mien.blush && isDotted ? 0.6 : 0);
  const at = (side: number, x: number, y: number) => on(side * x + aside, 0.42 + y);
  const spots = face.freckles
    ? sides
        .flatMap(side =>
          [
            [0.5, 0],
            [0.66, -0.03],
            [0.58, 0.09],
          ].map(([x, y]) => drawDot(...at(side, x!, y! - 0.06), 7, mix(face.skin, '#A8481E', 0.6))),
        )
        .join('')
    : '';
  if (glow < 0.3) return spots;
  return (
    sides.map(side => drawDot(...at(side, 0.6, 0), 44, mix(face.skin, '#F0483E', 0.2 + glow * 0.08))).join('') + spots
  );
}

const years = ({ look, aside, chin, on }: FlatHeadForm, skin: string) =>
  look.age < 0.5 || look.beard
    ? ''
    : sides
        .map(side => {
          const [x, y] = on(aside + side * 0.5, chin * 0.52);
          return strokedPath(`M${x} ${y}q${side * 22} 26 ${side * 12} 60`, dimSkinColour(skin, 0.34), 8);
        })
        .join('');

const TEAR = '#8AD4FF';
function drops(form: FlatHeadForm, { tears, sweat }: FacialExpression): string {
  // A drop reaches 2r above its centre and 1.2r below it, so a tear of radius 20 placed 84 under
  // the eye has its tip 44 under it.
  const drop = ([x, y]: [number, number], r: number) =>
    fill(
      `M${x} ${y - r * 2}C${x + r * 1.6} ${y} ${x + r} ${y + r * 1.2} ${x} ${y + r * 1.2}C${x - r} ${y + r * 1.2} ${x - r * 1.6} ${y} ${x} ${y - r * 2}Z`,
      TEAR,
    );
  return (
    (tears
      ? sides
          .map(side => {
            const [x, y] = eyePosition(form, side);
            return drop([x + side * 20, y + 84], 20);
          })
          .join('')
      : '') + (sweat ? drop(form.on(-0.74, -0.34), 19) : '')
  );
}

export const features = (
  form: FlatHeadForm,
  face: Face,
  mien: FacialExpression,
  by: FaceDrawingStyle,
  isOpen: (side: 1 | -1) => boolean,
) => {
  // The predicate hides eyes and brows only; tears, cheeks and age creases are drawn without
  // asking it.
  const shown = sides.filter(isOpen);
  return {
    below: cheeks(form, face, mien, by) + years(form, face.skin),
    above:
      mouth(form, face, mien, by) +
      shown.map(side => eye(form, side, face, mien, by)).join('') +
      nose(form, face.skin, by) +
      (face.hasNoBrows ? '' : shown.map(side => brow(form, side, face, mien, by)).join('')) +
      drops(form, mien),
  };
};
