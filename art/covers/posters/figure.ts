/*
 * Turns a face, with an optional outfit name and mood, into a finished figure. Both exported
 * functions first let halfOf settle the posture, face and garments, and then let drawn build the
 * arms and the bust from that result. renderPosterFigure fits the whole figure into a picture and
 * stands it on the lower edge. drawPlacedPortrait instead puts the face at a given place and
 * width, applies a running movement and returns SVG. Coordinates are thousandths of the picture's
 * width, with the middle at 500.
 */
import { applyHeadTurnAndExpression } from '../../bodies/personMovement';
import { portraitSettings } from '../../bodies/portraitSettings';
import type { BodyBuild } from '../../bodies/pose';
import type { Face } from '../../heads/face';
import { findFeeling } from '../../heads/feelings';
import { faceMoods, type MoodName } from '../../heads/moods';
import type { PersonMovement } from '../../heads/personMovementTypes';
import type { FaceLook } from '../../heads/visage/look';
import { renderFlatPrintAsSharpImage } from '../../lib/flatPrint';
import { recolourThingForStory } from '../palettes';
import { type CastOutfitName, castMemberOfOutfit, findCastFace, findCastPortraitLayout } from '.';
import { choosePortraitGarments, computeHeadHeightOffset, drawBust, SHOULDER_SIZES } from './bust';
import { type BustMeasurements, PORTRAIT_HEM_Y } from './clothDrawing';
import type { PortraitGarmentName } from './cloths';
import { withUprightHead } from './heads';
import type { PortraitLayout } from './portraitLayout';
import { moveRaisedHands } from './portraitWithHands';
import { findPosturesByMood, type PortraitPosture, type PostureByMood } from './posturesByMood';
import { computeOuterEdgesOfArms, createPortraitArms } from './sleeves';
import type { PortraitStance } from './stance';
import { findCastStance } from './stances';

/** A head with size 1 is half as wide as the picture. */
const HEAD_SIZES: Record<BodyBuild, number> = {
  slim: 0.7,
  strong: 0.7,
  stout: 0.64,
  old: 0.62,
  child: 0.54,
  thin: 0.73,
  dwarf: 0.56,
  small: 0.5,
  imp: 0.46,
  hulk: 0.64,
};

/**
 * Arms and bust must get the same factor to fit together; drawPlacedPortrait divides by it to keep
 * the requested face width.
 */
const LARGE = 1.14;

/**
 * Leaves 12 units free on either side of the 1000 wide picture.
 */
const MAX_DISTANCE_FROM_MIDDLE = 488;

/**
 * Moods that suit a lasting portrait: a usual 'grin' is shown as 'smile'. A mood missing here
 * gives no answer, and the FLEETING check decides.
 */
const LASTING: Record<string, MoodName> = {
  calm: 'calm',
  smile: 'smile',
  smirk: 'smirk',
  thinking: 'thinking',
  laugh: 'smile',
  grin: 'smile',
  wink: 'smirk',
  asleep: 'calm',
};

const FLEETING: readonly string[] = ['surprise', 'laugh'];

interface Posed {
  mood?: MoodName;
  changed?: Partial<Face>;
  look?: Partial<FaceLook>;
  isStill?: boolean;
  now?: PersonMovement;
}

/**
 * Without a name there is no person, layout or stance, and the face is used with its own look and
 * clothes.
 */
function halfOf(own: Face, name: CastOutfitName | undefined, { mood, changed, look: turned, isStill, now }: Posed) {
  const person = name && castMemberOfOutfit(name);
  const poster: Partial<PortraitLayout> = name ? findCastPortraitLayout(name) : {};
  const { tall = 1, ...stance }: PortraitStance = person ? findCastStance(person) : {};
  const usual = poster.mood ?? (person && portraitSettings[person][1]) ?? '';
  const lasting = LASTING[usual] ?? (FLEETING.includes(findFeeling(own)) ? 'smile' : undefined);
  // A changed mouth wins over any mood, because the mood's features are spread over the face later
  // and would replace it.
  const felt = changed?.mouth ? undefined : (mood ?? (person && lasting));
  // Later entries win: the face's own look, then the poster's, the stance's and finally the
  // caller's.
  const look = { ...own.look, ...poster.look, ...stance.look, ...turned };
  const feelings: Partial<PostureByMood> = stance.arms?.includes('none') ? {} : findPosturesByMood(person, own);
  // Falls back to the stance object itself, which drawn recognises by identity.
  const moved: PortraitPosture = (mood && feelings[mood]) ?? stance;
  // Explicit undefined values are needed, as they also blot out the stance's arms when drawn
  // spreads this over it. Tilt, lean and shoulders stay.
  const still: PortraitPosture = isStill ? { ...moved, arms: undefined, acts: undefined, pose: undefined } : moved;
  const bearing: PortraitPosture = now?.act
    ? { ...still, pose: undefined, acts: [now.isBoth ? now.act : undefined, now.act] }
    : still;
  // Tilts add up: a look tilted by 5 in a posture tilted by 3 gives 8.
  const bent = { ...look, tilt: (look.tilt ?? 0) + (bearing.tilt ?? 0) };
  const face = withUprightHead({ ...own, ...(felt && faceMoods[felt]), look: bent });
  // Special garments belong to the usual dress, so another dress drops them. The stance's garments
  // also need the outfit name to be the person's own.
  const isChanged = name && own.dress !== findCastFace(name).dress;
  const cloth = dressOf(own, isChanged ? undefined : (name === person && stance.cloth) || poster.cloth);
  return { person, stance, tall, feelings, bearing, face, cloth };
}

function drawn(
  { person, stance, bearing, face, cloth }: ReturnType<typeof halfOf>,
  room: number,
  now?: PersonMovement,
) {
  const painted = (drawing?: string) => drawing && person && recolourThingForStory(drawing, person, face.colour);
  const { holds, pendant, perched } = stance;
  // Pose and acts are cleared first, so a posture that names neither doesn't inherit the stance's
  // gestures. What is held and other settings still carry over.
  const stood = bearing === stance ? stance : { ...stance, pose: undefined, acts: undefined, ...bearing };
  const has = { ...stood, holds: painted(holds), pendant: painted(pendant), perched: painted(perched) };
  const sleeves = createPortraitArms(face, cloth, has, { room: [room, room], large: LARGE });
  const lower = now?.act
    ? {
        ...sleeves,
        // Only the layer drawn by before is moved; the other layers of the sleeves stay as they
        // are.
        before: (worn: BustMeasurements) => moveRaisedHands(sleeves.before(worn), { ...now, acts: bearing.acts }),
      }
    : sleeves;
  return drawBust(face, { cloth }, { atop: stance.atop, lower, shoulders: bearing.shoulders, large: LARGE });
}

export function renderPosterFigure(
  name: CastOutfitName,
  width: number,
  height: number,
  { mood, changed, isLeft }: { mood?: MoodName; changed?: Partial<Face>; isLeft?: boolean } = {},
) {
  const looksLeft = isLeft ?? findCastPortraitLayout(name).isLeft;
  const half = halfOf({ ...findCastFace(name), ...changed }, name, { mood, changed });
  const { stance, tall, feelings, bearing, face, cloth } = half;
  const build = face.build ?? 'slim';
  const [broad] = SHOULDER_SIZES[build];
  // Measures the stance and all mood postures together, so the figure keeps one size whichever
  // mood is shown.
  const ways = [stance, ...Object.values(feelings)];
  const reaches = ways.map(way => computeOuterEdgesOfArms(broad + (way.shoulders?.[0] ?? 0), cloth, way));
  const [far, near] = [0, 1].map(side => Math.max(...reaches.map(reach => reach[side]!))) as [number, number];
  // Shrinks the figure until both reaches fit. With far 800, near 700 and a head size of 0.7, the
  // limit 976 / 1500 = 0.65 wins.
  const size = Math.min(HEAD_SIZES[build] * tall, (2 * MAX_DISTANCE_FROM_MIDDLE) / (far + near));
  // Shifts the figure away from the side that still sticks out. In that example far takes 520.5,
  // so aside is 32.5 and the figure spans 12 to 988.
  const aside =
    Math.max(0, far * size - MAX_DISTANCE_FROM_MIDDLE) - Math.max(0, near * size - MAX_DISTANCE_FROM_MIDDLE);
  const x = 500 + (looksLeft ? -aside : aside);
  const foot = (height / width) * 1000;
  // Read from the right: the hem's middle goes to the origin first, so leaning, mirroring and
  // scaling leave it in place. The extra 10 sinks the hem just below the lower edge.
  const place = `translate(${x} ${foot + 10}) scale(${looksLeft ? -size : size} ${size}) skewX(${bearing.lean ?? 0}) translate(-500 ${computeHeadHeightOffset(face) - PORTRAIT_HEM_Y})`;
  // Converts the free width back to drawing units, less an allowance for the lean. The example
  // gives 455.5 / 0.65, about 700, and a lean of 2 takes off 30.
  const room = (MAX_DISTANCE_FROM_MIDDLE - Math.abs(aside)) / size - Math.abs(bearing.lean ?? 0) * 15;
  return renderFlatPrintAsSharpImage(`<g transform="${place}">${drawn(half, room)}</g>`, width, height, { looksLeft });
}

export interface PlacedPortrait extends Posed {
  face: Face;
  name?: CastOutfitName;
  /** Centre and width of the face, in thousandths of the picture's width. */
  at: readonly [x: number, y: number, wide: number];
  looksLeft?: boolean;
}

/**
 * Width and centre of the face in drawing units, before LARGE is applied.
 */
const [FACE, FACE_X, FACE_Y] = [520, 500, 480];

export function drawPlacedPortrait({ face: { stir, ...still }, name, at, looksLeft, ...posed }: PlacedPortrait) {
  const now = stir?.now;
  const face = now ? applyHeadTurnAndExpression(still, now) : still;
  // The moved face's look is passed separately, or the poster's and stance's looks would override
  // the head turn.
  const half = halfOf({ ...face, ...posed.changed }, name, { ...posed, ...(now && { now, look: face.look }) });
  const [x, y, wide] = now ? goneTo(at, now, looksLeft) : at;
  const size = wide / FACE / LARGE;
  // Writes the final place back into the caller's object, after the movement has been applied.
  if (stir) stir.face = { at: [x, y], wide, isLeft: Boolean(looksLeft) };
  const lean = (half.bearing.lean ?? 0) + (now?.lean ?? 0) * 0.5;
  const place = `translate(${x} ${y}) scale(${looksLeft ? -size : size} ${size}) skewX(${lean}) translate(${-FACE_X} ${-FACE_Y})`;
  // A gesture in motion is kept inside the picture: at x 700 and size 0.5 it has (488 - 200) / 0.5
  // = 576 units. Otherwise FREE applies.
  return `<g transform="${place}" opacity="${now?.opacity ?? 1}">${drawn(half, now?.act ? Math.min(FREE, (MAX_DISTANCE_FROM_MIDDLE - Math.abs(x - 500)) / size) : FREE, now)}</g>`;
}

export const PORTRAIT_SIZE = 720;
const goneTo = (
  [x, y, wide]: PlacedPortrait['at'],
  { across = 0, up = 0, near = 1 }: PersonMovement,
  looksLeft = false,
) => {
  // Steps scale with the face, but long ways sideways grow faster. For a face 360 wide, across 100
  // moves 50, while across 1000 uses 0.8 and moves 800.
  const unit = Math.max(wide / PORTRAIT_SIZE, Math.abs(across) / 1250);
  return [x + (looksLeft ? -1 : 1) * across * unit, y - up * (wide / PORTRAIT_SIZE), wide * near] as const;
};

const FREE = 760;

/**
 * A leading muffler is added on top of the garments chosen for the face without its wear; other
 * lists are handed to the chooser.
 */
const dressOf = (face: Face, cloth?: readonly PortraitGarmentName[]) =>
  cloth?.[0] === 'muffler'
    ? [...choosePortraitGarments({ ...face, wear: [] }, {}), ...cloth]
    : choosePortraitGarments(face, { cloth });
