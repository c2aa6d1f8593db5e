/*
 * Paints two people in a shared action, with their seat, table, stools, tools and the things
 * between them, and returns the masks of what it painted. poseTwoPeople supplies the placements,
 * which are adjusted for a walk towards each other or for a shared load before the bodies are
 * painted. The inner functions paint at the moment they are called, so the order of calls in the
 * final list decides what covers what. measurePairOfPeople estimates the space for such a picture
 * from the action alone, without painting.
 */
import type { PoseName } from '../../art/bodies/body';
import type { person } from '../../art/bodies/person';
import { INK_COLOUR } from '../../art/creatures/kinds/drawingKit';
import type { Face } from '../../art/heads/face';
import { type FullBodyPlacement, paintFullBody } from '../../art/heads/portrait';
import type { LightCanvas, PixelMask } from '../../art/lib/light';
import { type Lighting, paintLitDrawing } from '../../art/lib/lighting';
import { type DrawnThing, measureThing, paintThing, placeThingOnGround } from '../../art/things/drawThing';
import { findAnimalHeadArea } from '../../art/things/dressing';
import { cast, type Material } from '../../art/things/materials';
import { thingsHeldAloft } from '../../art/things/thingProperties';
import { paintPersonInBed } from './acts/acting';
import { CHILD_SCALE } from './acts/actObjects';
import { chooseBodyDrawingFunction } from './arranging/centaur';
import { drawHandTool } from './handTools';
import { type PairAction, type PairActionName, pairActions } from './pairActions';
import { isSeatedPair, type PersonInPair, type PoseInPair, poseTwoPeople, SITTING_POSTURES } from './pairPose';
import { drawLoadCarriedByTwoPeople } from './sharedLoad';
import { thingLengthBesidePerson } from './thingSizes';

function drawTable(canvas: LightCanvas, x: number, foot: number, wide: number, high: number, lit: Lighting) {
  // The table is drawn around its own foot in thousandths, upwards into negative values, and only
  // then moved into place.
  const [w, h] = [wide * 1000, high * 1000];
  const t = h * 0.09;
  // Each leg narrows from 1.1 to 0.8 times the thickness of the top, evenly on both sides.
  const leg = (at: number) => `M${at - t * 0.55} ${-h + t}h${t * 1.1}L${at + t * 0.4} 0h${-t * 0.8}Z`;
  const drawing =
    `<g stroke="${INK_COLOUR}" stroke-width="${Math.max(2, h * 0.018)}" stroke-linejoin="round">` +
    `<path d="${leg(-w * 0.42)}${leg(w * 0.42)}" fill="#8A5A34"/>` +
    `<path d="M${-w / 2} ${-h}H${w / 2}V${-h + t}H${-w / 2}Z" fill="#B47C48"/>` +
    `<path d="M${-w * 0.44} ${-h + t}H${w * 0.44}V${-h + t * 2.1}H${-w * 0.44}Z" fill="#8A5A34"/></g>`;
  return paintLitDrawing(
    canvas,
    `<g transform="translate(${x * 1000} ${foot * 1000})">${drawing}</g>`,
    { x, y: foot - high / 2, size: wide },
    lit,
  );
}

/**
 * `faces`, `held` and `sizes` share one order: index 0 is the person who acts first in the
 * action's own lists, such as its hands and tools.
 */
interface Pair {
  name: PairActionName;
  faces: readonly [PersonInPair, PersonInPair];
  held: readonly Pick<FullBodyPlacement, 'held' | 'grasps'>[];
  toolOf?: Material;
  things: DrawnThing[];
  seat?: DrawnThing;
  sizes?: readonly number[];
}

/**
 * Used for both the child's feet and the stool under them, so the two must change together.
 */
const CHILD_SEAT_RAISE = 0.24;
const MEETING_HEAD_DEGREES = { turn: 62, nod: 4 };

/**
 * These postures can't turn into walking, so such a person stays in place while the other
 * approaches.
 */
const BENT = /^(?:pray|tend|kneel|knee|crouch|stoop|sit)$/;

const SWAY_DEGREES = { dancing: 2, standing: 0.8 };

/** In a video, people who hold each other sway as one; heads that tilt on their own would run into each other. */
const swayTogether = ({ stir }: Face, isMirrored: boolean, phase: number, degrees: number): Face['stir'] => ({
  ...stir,
  // `lean` is in half degrees.
  now: { ...stir?.now, tilt: 0, lean: (isMirrored ? -2 : 2) * degrees * Math.sin(phase * 2 * Math.PI) },
});

/**
 * `x` is the middle between the people, `foot` the ground and `scale` the height of a person of
 * size 1. `phase` and `part` are given for videos only; `phase` runs through one sway from 0 to 1.
 */
export function drawPairOfPeople(
  canvas: LightCanvas,
  { name, faces: [one, other], held, things, seat: asked, sizes, toolOf }: Pair,
  { x, foot, scale, phase, part }: Record<'x' | 'foot' | 'scale', number> & { phase?: number; part?: number },
  lit: Lighting,
  stool: (x: number, high?: number) => PixelMask,
): PixelMask[] {
  const action: PairAction = pairActions[name];
  const { table: board, at = 0.5, size = 0.2, feel, isOver } = action;
  // A seat that was asked for replaces the action's own couch.
  const seat = asked ?? (action.couch && { name: action.couch });
  const isShared = isSeatedPair(name, seat);
  const met = poseTwoPeople(name, [one, other], seat, [sizes?.[0] ?? 1, sizes?.[1] ?? 1]);
  // In a video, people walk towards each other before they hug or kiss; a person who kneels waits for a child.
  const way = /^(?:hug|kiss)$/.test(name) && !seat && part !== undefined ? Math.max(0, 0.36 - part) : 0;
  // The approach ends without a jump: at `part` 0 the distance is 3.88 times the final one, at
  // 0.26 it is 1.8 times, and from 0.36 on it is 1. Hands have no target meanwhile, since the
  // partner is still out of reach.
  const coming = (one: PoseInPair): PoseInPair => ({
    ...one,
    touch: undefined,
    ...(!BENT.test(one.pose) && { pose: 'walk', x: one.x * (1 + 8 * way) }),
  });
  const both = way ? ([coming(met[0]), coming(met[1])] as const) : met;
  // The action's expression replaces only a happy or unset mouth of a lively face, so a mood such
  // as sadness survives. The lean is reversed for a mirrored person, so both sway to the same side
  // of the picture.
  const felt = (face: Face, i: 0 | 1): Face => ({
    ...face,
    ...(face.isLively &&
      feel &&
      /^happy/.test(face.mouth ?? 'happy') &&
      face.mouth !== 'happy05' && { mouth: feel[i] }),
    ...((action.isClasped || action.carried) &&
      phase !== undefined && {
        stir: swayTogether(face, both[i].flip, phase, SWAY_DEGREES[name === 'waltz' ? 'dancing' : 'standing']),
      }),
    ...(action.areClose && !seat && { look: { ...face.look, ...MEETING_HEAD_DEGREES } }),
  });
  const isCoat = name === 'drape';
  const second: PersonInPair = isCoat ? { ...other, dress: 'cloak', colour: one.colour } : other;
  const load =
    name === 'haul' && things[0]
      ? drawLoadCarriedByTwoPeople(things[0], [one, other], both[0].pose, both[1].x - both[0].x)
      : undefined;
  const closer = load?.closer ?? 0;
  // Both people move inwards to reach the load: with `closer` at 0.05, a gap of 0.6 shrinks to
  // 0.5.
  const [a, b] = [x + (both[0].x + closer) * scale, x + (both[1].x - closer) * scale];
  // Keeps only what lies below a line that rises and falls with the second person's height. In
  // 'shoulder' this part is painted again over the first person, so the legs hang in front.
  const legsOf: typeof person = (face, stance) =>
    `<clipPath id="astride"><path d="M-900 ${both[1].up * 1000 - 806}H900V400H-900Z"/></clipPath><g clip-path="url(#astride)">${chooseBodyDrawingFunction(face)(face, stance)}</g>`;
  const stand = (i: 0 | 1, arms?: FullBodyPlacement['arms'], isLow = false) => {
    const { pose, up, flip, touch, eyed } = both[i];
    const face = i ? second : one;
    // What remains after the action's own raise is the height that the search in poseTwoPeople
    // added for a small person, and it needs a stool to stand on.
    const step = up - (i ? (action.up ?? 0) : 0);
    // Stools come before the body so that it covers them. The 'over' pass repeats a person, so it
    // leaves out the step. On someone's shoulders, the feet also follow the size of the person
    // below: at 1.1 they rise by a further 0.079 of `scale`.
    return [
      ...(step > 0 && arms !== 'over' && !action.carried && !isShared ? [stool(i ? b : a, step)] : []),
      ...(board?.[2] && face.build === 'child' ? [stool(i ? b : a, CHILD_SEAT_RAISE + 0.015)] : []),
      ...(SITTING_POSTURES.has(pose) && !seat && !up ? [stool(i ? b : a)] : []),
      paintFullBody(
        canvas,
        {
          face: felt(face, i),
          by: isLow ? legsOf : chooseBodyDrawingFunction(face),
          pose: pose as PoseName,
          x: i ? b : a,
          foot:
            foot -
            (!i && action.isAbed ? 0.09 * scale : 0) -
            (i && name === 'shoulder' ? 0.79 * ((sizes?.[0] ?? 1) - 1) * scale : 0) -
            (board?.[2] && face.build === 'child' ? CHILD_SEAT_RAISE * scale : 0) -
            up * scale * (name === 'bear' ? (sizes?.[0] ?? 1) ** 1.4 : 1),
          tall: scale * (sizes?.[i] ?? 1),
          flip,
          ...(face.isAway && { turn: 'behind' as const }),
          held:
            held[i]?.held ||
            (action.tools?.[i] &&
              (toolOf ? cast(drawHandTool(action.tools[i]), toolOf) : drawHandTool(action.tools[i]))),
          grasps: held[i]?.grasps,
          touch,
          eyed,
          company: name === 'play' ? 'atBoard' : touch?.some(Boolean) ? 'touching' : undefined,
          arms,
          phase,
        },
        lit,
      ),
    ];
  };
  const areSmall =
    (one.build === 'child' && (other.build === 'child' || name === 'give')) ||
    (name === 'give' && other.build === 'child');
  // Without a table, small people hold things lower: 0.5 becomes 0.31.
  const top = (board ? board[1] : at) * (areSmall && !board ? 0.62 : 1);
  const desk = () => (board ? [drawTable(canvas, x, foot, board[0] * scale, board[1] * scale, lit)] : []);
  const lying = () =>
    load
      ? [paintThing(canvas, load.given, load.at(x, foot, scale), lit)]
      : things.slice(0, 3).map((thing, i, { length }) => {
          const box = measureThing(thing);
          // A given thing keeps its relative size within limits: a length of 0.1 is raised to
          // 0.19, and 0.9 is cut to 0.52, or to 0.32 if it has an animal's head.
          const own =
            name === 'give'
              ? Math.min(
                  findAnimalHeadArea(thing.name) ? 0.32 : 0.52,
                  Math.max(0.19, thingLengthBesidePerson(thing.name)),
                ) * (areSmall ? CHILD_SCALE : 1)
              : size;
          const wide = own * (length > 1 ? 0.8 : 1) * scale * 1000;
          // Tall things are fitted by height, so a box of 100 by 300 is scaled as if it were 270
          // wide.
          const each = wide / Math.max(box.width, box.height * 0.9);
          // The row stays centred: two things lie 0.575 widths to either side, three at -1.15, 0
          // and 1.15.
          const middle = x * 1000 + (i - (length - 1) / 2) * wide * 1.15;
          // On a table the thing stands on its base; in the hands, half of it hangs below the
          // grip, or a tenth if it is held aloft.
          const below = board ? 0 : thingsHeldAloft.has(thing.name) ? 0.1 : 0.5;
          const low = (foot - top * scale) * 1000 + box.height * each * below;
          return paintThing(canvas, thing, placeThingOnGround(thing, middle, low, each), lit);
        });
  const sparks = () => {
    if (name !== 'mend' || !other.machine) return [];
    const [sx, sy] = [(x + 0.02 * scale) * 1000, (foot - 0.6 * scale) * 1000];
    const rays = Array.from({ length: 11 }, (_, i) => {
      // The lengths vary by a fixed rule rather than by chance (70, 107, 84 and so on), so every
      // frame of a video shows the same star.
      const [turn, from, to] = [i * 0.571, 34 * scale, (70 + ((i * 37) % 60)) * scale];
      return `M${sx + Math.cos(turn) * from} ${sy + Math.sin(turn) * from}L${sx + Math.cos(turn) * to} ${sy + Math.sin(turn) * to}`;
    });
    const mask = canvas.shape(
      `<path d="${rays.join('')}" stroke="#fff" stroke-width="${9 * scale}" stroke-linecap="round"/>`,
    );
    canvas.shine(canvas.blur(mask, 0.02), [2.4, 1, 0.2], 1.6);
    canvas.paint(mask, [3, 1.9, 0.5]);
    return [];
  };
  const isBefore = Boolean(board?.[2]);
  const bench = () => {
    if (!seat) return [];
    const box = measureThing(seat);
    // A shared seat must be at least 0.5 high and reach 0.5 beyond the gap between the people; one
    // for the second person alone is simply 0.52 high.
    const each =
      (isShared ? Math.max(0.5 / box.height, ((b - a) / scale + 0.5) / box.width) : 0.52 / box.height) * scale * 1000;
    const middle = isShared ? x : b;
    return [paintThing(canvas, seat, placeThingOnGround(seat, middle * 1000, foot * 1000, each), lit)];
  };
  if (action.isAbed) return [...stand(0), ...paintPersonInBed(canvas, felt(second, 1), { x: b, foot, scale }, lit)];
  // In an embrace the first person is painted before and after the second, so that the arms close
  // around the partner. Pieces of a game are painted before the people, other things after them.
  return [
    ...bench(),
    ...(isBefore ? [] : desk()),
    ...(name === 'play' ? lying() : []),
    ...(action.isClasped
      ? [...stand(0, 'none'), ...stand(1, 'near'), ...stand(0, 'over')]
      : action.carried
        ? [...stand(0, 'far'), ...stand(1), ...stand(0, 'over')]
        : isOver
          ? [...stand(0), ...stand(1)]
          : [...stand(1), ...stand(0), ...(name === 'shoulder' ? stand(1, undefined, true) : [])]),
    ...(isBefore ? desk() : []),
    ...(name === 'play' ? [] : lying()),
    ...sparks(),
  ];
}

/** Width and height are in heights of a person. */
export const measurePairOfPeople = (name: PairActionName, smallCount: number) => {
  const { apart, poses, table: board, up = 0, wide = 0, carried, isLevel }: PairAction = pairActions[name];
  const areSeated = SITTING_POSTURES.has(poses[0]);
  // An adult kneels down to a child if their heads must be level.
  const part = smallCount === 2 ? 0.64 : smallCount && isLevel ? 0.8 : 1;
  // Two small people with a raised action need (1.04 + 0.34) * 0.64, about 0.88. Seated pairs take
  // 0.86 whatever their size.
  return {
    wide: Math.max(apart + (areSeated ? 0.3 : 0.44), board?.[0] ?? 0, wide),
    high: areSeated ? 0.86 : (1.04 + (up && !carried ? 0.34 : 0)) * part,
  };
};
