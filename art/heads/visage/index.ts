/*
 * Turns a Face into the SVG markup of a head, as plain strings. The shared first step, `built`,
 * settles the look, the head model and the hairstyle; `draw` then paints the whole head with its
 * neck, while `strandsOf` returns the near and far hair locks, the lower part of a long beard and
 * the scarf knot as a separate drawing. Both are exported through a cache keyed by the face. SVG
 * paints later elements over earlier ones, so the order in which the strings are joined is the
 * stacking order and can't be changed freely.
 */
import type { AccessoryName } from '../../clothes/wear';
import { mix } from '../../lib/colour';
import { expressionByFeeling, type FacialExpression } from '../expressions';
import type { Face } from '../face';
import { chooseLipsShowingTeeth, findFeeling } from '../feelings';
import { headdresses, headdressNames } from '../headdresses';
import { drawBeard } from './beard';
import { drawBoundHair } from './boundHair';
import { drawBrow, eye } from './eye';
import { drawFaceAccessories, drawGlasses, GLASSES_RIM_COLOUR } from './faceAccessories';
import { faceShapes, noseShapes } from './faceProportions';
import { drawFaceShading, drawWrinkles } from './faceShading';
import { drawEar, type FaceFeatures } from './features';
import { findFaceLook } from './findFaceLook';
import { back, computeHairVolume, drawHairLocksOnHead, front } from './hair';
import { flyingHairLocks, frontHairLocks } from './hairLocks';
import { type HairKnotName, type HairstyleShape, styles } from './hairstyles';
import { closed, createHeadModel, EYES as EYE_LEVEL_Y, HALF as HALF_HEAD_WIDTH } from './headModel';
import { drawHairKnots } from './knots';
import { clipOutsidePaths, clipToPath, fill, skinShadowColour } from './lines';
import { browKinds, eyeKinds, type FaceLook, lipKinds } from './look';
import { drawFaceMarksOverFeatures, drawFaceMarksUnderFeatures } from './marks';
import { drawMouth } from './mouth';
import { drawNose } from './nose';
import { drawHeadscarf, drawScarfKnot } from './scarf';

/**
 * Being in this list makes `built` flatten the hairstyle through `pressed`. A headdress joins it
 * when its own entry sets `isHat`.
 */
export const HATS: AccessoryName[] = [
  'cap',
  'beanie',
  'brimmed',
  'helmet',
  'tophat',
  'tricorn',
  'pointedHat',
  'cook',
  'hood',
  'glassHelmet',
  'cloud',
  'visor',
  'galea',
  'turban',
  ...headdressNames.filter(name => headdresses[name].isHat),
];

export const isWearingHat = ({ wear }: Face) => Boolean(wear?.some(one => HATS.includes(one)));

/**
 * Beards that `strandsOf` draws again below the chin. With another beard it adds no beard hair.
 */
const HUNG = new Set<FaceLook['beard']>(['long', 'full', 'braided']);

/**
 * Knots that stay under a hat; `pressed` filters out the others.
 */
const PLAIN = new Set<HairKnotName>(['plait', 'plaits', 'tail', 'tails', 'ropes']);

/**
 * Works on a copy, because the entries of `styles` are shared by all faces. Sides are capped and
 * never widened: 0.3 becomes 0.1, while 0.06 stays. The edge texture survives only when `fall` is
 * above 0.9, and `strands` and `flying` are set to undefined so that they override the values from
 * the spread.
 */
const pressed = (style: HairstyleShape, isHatted: boolean): HairstyleShape =>
  isHatted
    ? {
        ...style,
        crown: 0.02,
        sides: Math.min(0.1, style.sides),
        edge: style.fall > 0.9 ? style.edge : 'smooth',
        knots: style.knots?.filter(one => PLAIN.has(one)),
        strands: undefined,
        flying: undefined,
      }
    : style;

/**
 * How far the head is moved down so that a short face still meets the neck. A `long` of 1 gives 0,
 * 0.9 gives about 27 down, and a value above 1 gives a negative offset, which moves the head up.
 */
export function headHeightOffset(face: Face) {
  const { build, shape } = findFaceLook(face);
  return 270 * (1 - (build?.long ?? faceShapes[shape].long));
}

/**
 * Both edges drift left as the head turns right, the left one faster. With neck 1, turn 0 gives
 * 370 and 604, and turn 20 gives 360 and 598.
 */
export function neckEdges(face: Face) {
  const { neck = 1, turn } = findFaceLook(face);
  return { left: Math.round(482 - 112 * neck - turn * 0.5), right: Math.round(500 + 104 * neck - turn * 0.3) };
}

/**
 * Compared before a new drawing is added, so a cache can reach 201 entries before it is emptied as
 * a whole.
 */
const MOST = 200;
const TRIM = '#D9C8F2';

/**
 * The key is the face's JSON, so `draw` must depend on nothing but the face's serialisable fields.
 * Faces with equal values but another property order get separate entries.
 */
function cacheDrawings(draw: (face: Face) => string) {
  const drawn = new Map<string, string>();
  return (face: Face): string => {
    const key = JSON.stringify(face);
    const known = drawn.get(key);
    // Compared with undefined because an empty string is a valid cached result: `strandsOf`
    // returns it when nothing hangs down.
    if (known !== undefined) return known;
    if (drawn.size > MOST) drawn.clear();
    const drawing = draw(face);
    drawn.set(key, drawing);
    return drawing;
  };
}

/**
 * `draw` and `strandsOf` are function declarations and therefore hoisted, which is why they can be
 * passed here above their bodies.
 */
export const drawThreeDimensionalHead = cacheDrawings(draw);

export const drawHairStrands = cacheDrawings(strandsOf);

/**
 * Pulls the brows along when the eyes look down: a `down` of 0.5 turns a brow of [0, 0] into [5,
 * 7]. Looking up changes nothing, and a tilt below -10 is kept as it is.
 */
const lowered = (
  { brow: [tilt, lift] }: FacialExpression,
  [, down]: readonly [number, number],
): FacialExpression['brow'] =>
  tilt < -10 ? [tilt, lift] : [tilt + Math.max(0, down) * 10, lift + Math.max(0, down) * 14];

/**
 * The order of the spreads matters. `look.build` may override the shape's proportions and the jowl
 * from age, but `brow`, `nose`, `turn` and `nod` come after it and win. The jowl starts above age
 * 0.3, so age 0.8 gives 0.5.
 */
function built(face: Face) {
  const look = findFaceLook(face);
  const kind = noseShapes[look.nose];
  const bulk = 1 + look.age * 0.12;
  const head = createHeadModel({
    ...faceShapes[look.shape],
    jowl: Math.max(0, look.age - 0.3),
    ...look.build,
    brow: look.ledge ?? 0.05,
    nose: { ...kind, out: kind.out * bulk },
    turn: look.turn,
    nod: look.nod,
  });
  // A headscarf replaces the chosen hairstyle altogether and skips the hat flattening. Otherwise
  // the look's own locks take precedence over those listed for its hairstyle.
  return {
    look,
    kind,
    bulk,
    head,
    style: face.wear?.includes('headscarf')
      ? styles.scarf
      : pressed(
          {
            ...styles[look.hair],
            strands: look.strands ?? frontHairLocks[look.hair],
            flying: look.flying ?? flyingHairLocks[look.hair],
          },
          isWearingHat(face),
        ),
  };
}

function strandsOf(face: Face): string {
  const { look, head, style } = built(face);
  const tones = { colour: face.hairColour, skin: face.skin };
  // `edge` is in the head's own coordinates, before the shift by `sunk`. The group returned below
  // applies that shift to the clip and its contents together.
  const [edge, sunk] = [EYE_LEVEL_Y + HALF_HEAD_WIDTH * 0.98, headHeightOffset(face)];
  const long = HUNG.has(look.beard) ? drawBeard(head, look.beard!, tones, look.turn).mass : '';
  const isScarfed = face.wear?.includes('headscarf');
  const tied = isScarfed ? drawScarfKnot(head, face.trim ?? TRIM, look.turn, neckEdges(face)) : '';
  const fallen =
    isScarfed || face.wear?.includes('hood')
      ? []
      : [drawHairLocksOnHead(head, style, tones), drawBoundHair(head, style, tones, face.trim ?? '#D8342E')];
  const [near, far] = [fallen.map(one => one.near).join(''), fallen.map(one => one.far).join('')];
  if (!long && !near && !tied) return '';
  // Far locks belong behind the head, but this drawing is separate from it, so they are cut out of
  // the face outline and the hair volume and show only beside them.
  const beside =
    far && clipOutsidePaths([closed(head.outline()), closed(head.outline(computeHairVolume(head, style), 0.5))], far);
  // The rectangle starts at `edge` and keeps just the part of the beard below it; the full beard
  // is already in `draw`.
  const before = `${beside}${near}${long && clipToPath(`M-500 ${edge}H1500V2400H-500Z`, long)}${tied}`;
  // Marks paths whose hex `fill` directly follows `d`, the attribute order written by `fill`.
  // Stroked paths have fill "none" and clip shapes have no fill, so neither is marked. Reordering
  // attributes in `fill` would break this match.
  return `<g transform="translate(0 ${sunk.toFixed(1)})">${before.replaceAll(/<path (?=d="[^"]*" fill="#)/g, '<path data-form="lit" ')}</g>`;
}

function draw(face: Face): string {
  const { look, kind, bulk, head, style } = built(face);
  const { skin, hairColour, trim = TRIM } = face;
  const { turn, age } = look;
  const felt: FacialExpression = expressionByFeeling[findFeeling(face)];
  // Later entries win: default gaze, felt expression, the look's gaze with its lowered brows,
  // miming, and finally the lips. The default gaze counters the turn, so turn 30 gives -0.4
  // across, and it drops to 0 past 52 degrees either way.
  const mien: FacialExpression = {
    gaze: [Math.abs(turn) > 52 ? 0 : -0.8 * Math.sin((turn * Math.PI) / 180), -look.nod / 50],
    ...felt,
    ...(look.gaze && { gaze: look.gaze, brow: lowered(felt, look.gaze) }),
    ...face.miming,
    lips: chooseLipsShowingTeeth(face, face.miming?.lips ?? felt.lips),
  };
  const { apart: usual } = eyeKinds[look.eyes];
  const apart = face.isCyclops ? 0 : usual;
  // Age lowers the lids only past 0.5 and never raises them: at age 0.9 the lid is at least 0.48,
  // while a hooded eye keeps its 0.6.
  const features: FaceFeatures = {
    skin,
    hair: hairColour,
    eyes: {
      ...eyeKinds[look.eyes],
      ...(face.isCyclops && { apart, size: 1.5 }),
      lid: Math.max(eyeKinds[look.eyes].lid, (age - 0.5) * 1.2),
      iris: face.iris ?? look.iris,
      lashes: look.isLashed ?? face.lashes,
    },
    brows: browKinds[look.brows],
    lips: lipKinds[look.lips],
    wings: kind.wings * bulk,
    tip: kind.tip,
    age,
    mien,
    paint: look.paint ?? face.lipstick,
    shadow: look.shadow,
    mouth: 0.765 + (look.mouth ?? 0),
  };
  const outline = closed(head.outline());
  const tones = { colour: hairColour, skin };
  const scarf = face.wear?.includes('headscarf') ? drawHeadscarf(head, style, trim, turn, neckEdges(face)) : undefined;
  const tied = drawHairKnots(head, style, tones, turn, trim);
  // The hairline counts as covering an ear when all its points within 16 of that side lie below
  // 0.2. With no point there, Math.min returns Infinity, which also counts as covered.
  const isCovered = (side: number) =>
    Math.min(...style.line.filter(([a]) => Math.abs(a - side * 88) < 16).map(([, y]) => y)) > 0.2;
  // Unlike the ear test, a single low point of the hairline near the brow is enough to leave that
  // brow out.
  const isHidden = (side: number) => style.line.some(([a, y]) => Math.abs(a - side * 26) < 12 && y > 0.2);
  const isPointed = Boolean(face.wear?.includes('ears'));
  const nearEar = isCovered(-1) && !isPointed ? '' : drawEar(head, -1, skin, { age, isPointed });
  // Pointed ears are drawn whatever the hair or the turn. An ordinary far ear disappears when
  // covered or when the turn exceeds 24.
  const farEar = (isCovered(1) || turn > 24) && !isPointed ? '' : drawEar(head, 1, skin, { age, isPointed });
  const sunk = headHeightOffset(face);
  // Includes `sunk` because the neck is drawn outside `on` and has to reach the shifted head by
  // itself.
  const low = head.low(1.1) * HALF_HEAD_WIDTH + EYE_LEVEL_Y + sunk;
  const on = (drawing: string) => (sunk ? `<g transform="translate(0 ${sunk.toFixed(1)})">${drawing}</g>` : drawing);
  const { left: l, right: r } = neckEdges(face);
  const neck = `M${l - 6} ${low - 300}C${l + 8} ${low - 40} ${l + 10} ${low} ${l - 4} 850L${l - 26} 930H${r + 26}L${r + 4} 850C${r - 8} ${low} ${r - 8} ${low - 40} ${r + 6} ${low - 300}Z`;
  // The head's outline again, 96 lower and pushed sideways against the turn (turn 20 gives -42),
  // later clipped to the neck as the shadow of the chin.
  const shadow = `<g transform="translate(${-turn * 0.4 - 34} ${sunk + 96})">${fill(outline, skinShadowColour(skin, 1.5))}</g>`;
  const { mass, lip } = look.beard ? drawBeard(head, look.beard, tones, turn) : { mass: '', lip: '' };
  // Style 1 is skipped when hair covers the near ear; the other styles are drawn regardless. From
  // a turn of 20 the earring on the side turned away is dropped.
  const stones =
    face.earrings && !scarf && !(face.earrings === 1 && isCovered(-1))
      ? ([-1, 1] as const)
          .filter(side => (side < 0 ? turn > -20 : turn < 20))
          .map(side => {
            const [x, y] = head.seen(side * head.own(0.3).wide * 1.05, head.low(0.1) + 0.38, -0.14);
            return face.earrings === 2
              ? `<circle cx="${x}" cy="${y + 34}" r="32" fill="none" stroke="${trim}" stroke-width="11"/>`
              : face.earrings === 3
                ? `<path d="M${x} ${y}l20 44l-20 40l-20 -40Z" fill="${trim}"/>`
                : `<circle cx="${x}" cy="${y + 6}" r="16" fill="${trim}"/>`;
          })
          .join('')
      : '';
  const glasses = drawGlasses(head, look, look.rim ?? GLASSES_RIM_COLOUR, Boolean(face.isLively) && face.glasses === 2);
  // The heights come from the index, not from a random source, so the same face gives the same
  // freckles: 0.28, 0.37, 0.46 and so on. Hidden ones are filtered out first, so the index counts
  // visible freckles.
  const spots = face.freckles
    ? [-0.62, -0.5, -0.4, -0.54, -0.3, 0.3, 0.42, 0.52, 0.6, 0.46]
        .filter(x => head.isSeen(x, 0.3))
        .map((x, i) => {
          const [cx, cy] = head.on(x, 0.28 + ((i * 7) % 5) * 0.045);
          return `<circle cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" r="6.5" fill="${mix(skin, '#A04A1E', 0.62)}"/>`;
        })
        .join('')
    : '';
  // Back hair, rear knots and the far ear go first so that the neck and face cover them. The near
  // ear is painted here below a turn of 10 and over the front hair from 10 on; the two conditions
  // must stay complementary or it would appear twice or not at all. A cyclops gets its eye after
  // the nose, other faces the nose after both eyes. Glasses go under a headscarf but otherwise on
  // top of everything.
  return (
    on(
      (scarf?.behind ?? back(head, style, tones, turn)) + tied.behind + farEar + (Math.abs(turn) < 10 ? nearEar : ''),
    ) +
    fill(neck, skin) +
    clipToPath(neck, shadow) +
    on(
      fill(outline, skin) +
        drawFaceShading(head, outline, features, {
          hollow: look.build?.hollow ?? faceShapes[look.shape].hollow,
          shade: look.shade,
          blush: look.blush ?? (face.build === 'child' ? 1 : 0),
        }) +
        spots +
        drawFaceMarksUnderFeatures(head, face, mien, apart) +
        drawWrinkles(head, outline, features) +
        mass +
        drawMouth(head, features) +
        lip +
        (face.isCyclops
          ? drawNose(head, features, turn) + eye(head, -1, features)
          : eye(head, 1, { ...features, eyes: { ...features.eyes, iris: face.otherIris ?? features.eyes.iris } }) +
            eye(head, -1, features) +
            drawNose(head, features, turn)) +
        drawFaceMarksOverFeatures(head, face, mien, apart, kind.tip) +
        (scarf ? glasses + scarf.before(skin) : front(head, style, tones, turn)) +
        (Math.abs(turn) >= 10 ? nearEar : '') +
        (face.hasNoBrows
          ? ''
          : (face.isCyclops || isHidden(1) ? '' : drawBrow(head, 1, features)) +
            (isHidden(-1) ? '' : drawBrow(head, -1, features))) +
        tied.before +
        stones +
        drawFaceAccessories(head, outline, face) +
        (scarf ? '' : glasses),
    )
  );
}
