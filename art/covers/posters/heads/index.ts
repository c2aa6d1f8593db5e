/*
 * Draws a head as flat SVG markup, in two layers: the head itself, and the hair and beard that
 * fall below the chin. Both layers take their form, haircut and colours from buildFlatHead, so
 * they agree on shape and tone. A head turned far to the side leaves early through the profile
 * drawing, while other heads are stacked from back to front by string order. Faces with certain
 * traits go to the three-dimensional drawing instead, for both layers alike.
 */
import { expressionByFeeling, type FacialExpression } from '../../../heads/expressions';
import type { Face } from '../../../heads/face';
import { findFeeling } from '../../../heads/feelings';
import { drawHairStrands, drawThreeDimensionalHead, isWearingHat, neckEdges } from '../../../heads/visage';
import { findFaceLook } from '../../../heads/visage/findFaceLook';
import { clipToPath, fill, skinShadowColour, strokedPath } from '../../../heads/visage/lines';
import { colourDifference, mix } from '../../../lib/colour';
import { drawFlatHeadAccessories, drawGlasses } from './accessories';
import { drawBeard } from './beard';
import { chooseDrawingStyle } from './drawingStyle';
import { features } from './features';
import { createHeadForm, type FlatHeadForm, flatHeadForms } from './form';
import { behind, drawHairInFrontOfHead, drawHairKnots, drawLongHairAndPlaits, type FlatHairColours } from './hair';
import { type FlatHaircut, flatHaircuts } from './haircuts';
import { faceShadowsByLighting } from './light';
import { drawProfileHair, isProfileView, profile, profileHairLength } from './profile';

/**
 * Both entries of headDrawingFunctions ask this same test, so a face can't get a three-dimensional
 * head with flat falling hair or the reverse.
 */
const isSolid = ({ isCyclops, isClown, isDead, warts, teeth }: Face) =>
  Boolean(isCyclops || isClown || isDead || warts || teeth);

export const headDrawingFunctions = {
  head: (face: Face) => (isSolid(face) ? drawThreeDimensionalHead : flatHead)(face),
  falls: (face: Face) => (isSolid(face) ? drawHairStrands : flatFalls)(face),
};

/**
 * Returns a copy of the face and leaves the one passed in unchanged. Nod is set to 0 and turn is
 * limited to what the flat drawing handles: a turn of 50 becomes 34, -80 becomes -34, and 70 jumps
 * to 90, which isProfileView accepts.
 */
export const withUprightHead = (face: Face): Face => {
  const { turn, shape, build } = findFaceLook(face);
  // The face's own build is spread last, so it overrides the defaults of its head shape. Skull is
  // taken out because it alone has a lower limit, 0.84.
  const { skull, ...rest } = { ...flatHeadForms[shape], ...build };
  const own = { ...rest, skull: Math.max(0.84, skull) };
  return {
    ...face,
    look: { ...face.look, turn: turn > 64 ? 90 : Math.max(-34, Math.min(34, turn)), nod: 0, build: own },
  };
};

function flatHead(face: Face): string {
  const { form, cut, tones } = buildFlatHead(face);
  const { skin } = face;
  const felt: FacialExpression = expressionByFeeling[findFeeling(face)];
  // Later spreads win: the gaze set in the look replaces the gaze of the feeling, and whatever the
  // face is miming replaces both.
  const mien: FacialExpression = { ...felt, ...(form.look.gaze && { gaze: form.look.gaze }), ...face.miming };
  const isPointed = Boolean(face.wear?.includes('ears'));
  // Pointed ears show on both sides whatever the hair or turn. Others need hair that ends above
  // 0.5 and a side not turned away: with aside at 0.1, side -1 keeps its ear and side 1 loses it.
  // The accessories get this same test.
  const hasEar = (side: 1 | -1) => isPointed || (cut.low < 0.5 && (side < 0 ? form.aside > -0.07 : form.aside < 0.07));
  const ears = ([-1, 1] as const)
    .filter(hasEar)
    .map(side => ear(form, side, skin, isPointed))
    .join('');
  const { left, right } = neckEdges(face);
  const neck = `M${left - 6} 600C${left + 6} 740 ${left + 8} 830 ${left - 30} 960H${right + 30}C${right - 8} 830 ${right - 6} 740 ${right + 6} 600Z`;
  if (isProfileView(form)) {
    const seen = profile(form, cut, face, mien, tones.colour);
    return seen.behind + fill(neck, skinShadowColour(skin, 1.7)) + seen.before;
  }
  const by = chooseDrawingStyle(face, Boolean(form.look.isLashed));
  // The last argument tells features whether to draw the eye on a side. An eyepatch removes side 1
  // when markSide is 'left' and side -1 otherwise.
  const { below, above } = features(
    form,
    face,
    mien,
    by,
    side => !(face.wear?.includes('eyepatch') && side === (face.markSide === 'left' ? 1 : -1)),
  );
  const { mass, lip } = drawBeard(form, face.hairColour, skin);
  // Order is depth here. Back hair, knots and ears come before the neck and face, the beard mass
  // lies between the two feature layers, and the front hair covers the forehead before accessories
  // and glasses go on top.
  return (
    behind(form, cut, tones) +
    drawHairKnots(form, cut, tones) +
    ears +
    fill(neck, skinShadowColour(skin, 1.7)) +
    clipToPath(
      neck,
      fill(`M${right - 30} 600C${right - 46} 800 ${right - 60} 880 ${right - 90} 980H${right + 90}V600Z`, skin),
    ) +
    faceShadowsByLighting[by.light](form, skin) +
    below +
    mass +
    above +
    lip +
    drawHairInFrontOfHead(form, cut, tones) +
    drawFlatHeadAccessories(form, face, hasEar) +
    slid(
      form,
      drawGlasses(form, Boolean(form.look.isShaded || (face.isLively && face.glasses === 2)), by.eyes === 'glint'),
    )
  );
}

const slid = ({ look }: FlatHeadForm, drawing: string) =>
  look.slid ? `<g transform="translate(0 ${look.slid.toFixed(1)})">${drawing}</g>` : drawing;

/**
 * The cut at 94% of the chin height keeps only what hangs below it, so this layer doesn't repeat
 * the hair already drawn around the face. In profile, hair must be longer than 1.2 and free of a
 * hood to appear.
 */
function flatFalls(face: Face): string {
  const { form, cut, tones } = buildFlatHead(face);
  if (isProfileView(form)) {
    const [, y] = form.at(0, form.chin * 0.94);
    const isFree = profileHairLength(cut) > 1.2 && !face.wear?.includes('hood');
    return isFree
      ? laid(clipToPath(`M-500 ${y.toFixed(1)}H1500V2400H-500Z`, drawProfileHair(form, cut, tones.colour)))
      : '';
  }
  const { beard: kind } = form.look;
  // Other beard kinds give an empty string, and the later "mass &&" then stays an empty string
  // instead of clipping nothing.
  const mass =
    kind === 'long' || kind === 'braided' || kind === 'full' ? drawBeard(form, face.hairColour, face.skin).mass : '';
  const [, y] = form.at(0, form.chin * 0.94);
  const below = `M-500 ${y.toFixed(1)}H1500V2400H-500Z`;
  const drawn =
    (mass && clipToPath(below, mass)) +
    (face.wear?.includes('hood')
      ? ''
      : (cut.isLong ? clipToPath(below, drawHairInFrontOfHead(form, cut, tones, true)) : '') +
        drawLongHairAndPlaits(form, cut, tones));
  return laid(drawn);
}

/**
 * Marks paths and ellipses filled with a hex colour. The pattern consumes the space after the tag
 * name and needs another one before fill, so an element with fill as its first attribute stays
 * unmarked, as do strokes without a hex fill.
 */
const laid = (hair: string) => hair.replaceAll(/<(path|ellipse) (?=[^<>]* fill="#)/g, '<$1 data-form="lit" ');

/**
 * Hair too close to the skin colour would melt into the face, so it is shifted 34% towards blue.
 */
const apart = (hair: string, skin: string) => (colourDifference(hair, skin) < 0.06 ? mix(hair, '#6A90D0', 0.34) : hair);

export function buildFlatHead(face: Face): { form: FlatHeadForm; cut: FlatHaircut; tones: FlatHairColours } {
  const form = createHeadForm(face);
  const isScarfed = face.wear?.includes('headscarf');
  const own = flatHaircuts[isScarfed ? 'scarf' : form.look.hair];
  const trim = face.trim ?? '#D8342E';
  // A hat flattens and narrows the hair and drops the knots that sit high on the head, so nothing
  // pokes through. The spread makes a new object, which keeps the shared flatHaircuts entry
  // intact.
  return {
    form,
    tones: { colour: isScarfed ? trim : apart(face.hairColour, face.skin), skin: face.skin, trim },
    cut: isWearingHat(face)
      ? {
          ...own,
          high: -0.04,
          wide: Math.min(0.08, own.wide),
          outer: undefined,
          combed: undefined,
          knots: own.knots?.filter(one => !['bun', 'topknot', 'buns', 'puffs', 'mohawk'].includes(one)),
        }
      : own,
  };
}

function ear({ at, edge }: FlatHeadForm, side: 1 | -1, skin: string, isPointed: boolean): string {
  // The ear is set 0.02 inside the head's edge so that no gap shows. It is drawn once for side 1
  // and mirrored by the scale for side -1.
  const [x, y] = at(side * (edge(0.16) - 0.02), 0.16);
  const inner = skinShadowColour(skin, 2);
  const drawing = isPointed
    ? fill('M-20 -50C40 -90 120 -130 190 -180C170 -90 110 20 20 66L-20 60Z', skin) +
      fill('M10 -30C50 -60 100 -94 140 -124C120 -70 70 0 14 34Z', inner)
    : `<ellipse cx="14" cy="0" rx="44" ry="66" fill="${skin}"/>${strokedPath('M22 -32Q44 0 18 30', inner, 12)}`;
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${side} 1)">${drawing}</g>`;
}
