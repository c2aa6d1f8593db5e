/*
 * Turns a script and its drawn puppets into a function that paints the picture for a given time.
 * What stays the same is prepared once; then each frame asks worldAt where everybody is and
 * angleAt where the camera looks, and paints from back to front into one buffer: backdrop, sky and
 * land, pieces and bodies by depth, firelight, fog, effects. Later layers cover earlier ones, so
 * the order of the calls is the order of depth. Bodies, roles, puppets and rotors share one index,
 * the id.
 */
import type { Puppet, Shape } from '../../drawing/puppets';
import { table } from '../../kit/table';
import { glow } from '../effects';
import { flames as burning } from '../fire';
import { eased, within } from '../grips';
import { type Layer, shade } from '../lens';
import { whole } from '../moment';
import { lidOf, openUp } from '../opening';
import { ablaze } from '../scenery';
import { type Angle, angleAt } from './angle';
import { blackout } from './blackout';
import { fallenAt } from './crumbling';
import { isOwnPicture } from './deeds/grasp';
import { byDepth, type Scale, scaledBy, vanishingAt } from './depth';
import { earthIn } from './earthrise';
import { eclipsed } from './eclipse';
import { drawEffect } from './effects';
import { firelit, flamesIn } from './firelight';
import { handLight } from './handLights';
import { altered, crack } from './landslips';
import { limbOf, turnedAbout } from './limbs';
import { roundOf } from './panorama';
import { isTree } from './parts';
import { backdropOf, type Plate } from './plate';
import { arePremises, FLUE } from './premises';
import { glassOf } from './reflections';
import { rotorAt } from './rotors';
import { isUnderway } from './rounds';
import type { Script } from './script';
import { cracked, shatter } from './shards';
import { smoke } from './sparks';
import { worldAt } from './staging';
import { type Spot, stamp } from './stamp';
import { matterOf } from './upheavals';
import { swayOf, waggedBy } from './wind';
import {
  type Body,
  handOf,
  isAnimal,
  isPerson,
  isSteep,
  levelAt,
  lookName,
  mouthOf,
  palmOf,
  type World,
} from './world';

/** Draws a film of a stage, one frame after the other. */

export interface SceneReel {
  script: Script;
  /**
   * In the same order as the roles of the script, since an id is used for both.
   */
  start: readonly Body[];
  /** By their place in the cast; whoever is never seen alone has none. */
  puppets: readonly (Puppet | null)[];
  plate: Plate;
  angle: Angle;
}

/** In slow motion less happens in the same time. */
export const rateOf = ({ isSlow }: Script) => (isSlow ? 0.5 : 1);

/**
 * The time given to the function that comes back and this total are in the same measure, since
 * their quotient is the part of the film that has passed.
 */
export async function filmed(
  { script, start, puppets, plate, angle }: SceneReel,
  width: number,
  height: number,
  total: number,
) {
  const backdrop = await backdropOf(plate, width, height);
  const isWindy = /\b(?:wind|windy|storm|breeze|gale|hurricane)\b/.test(script.setting);
  // In a dark house nobody has left a lamp behind a door.
  const isDark = /\b(?:night|dark|darkness|midnight)\b/.test(script.setting);
  // Sorted on a copy, so the plate stays as it was. layPieces goes through them once per frame and
  // relies on this order.
  const pieces = plate.pieces.toSorted((a, b) => a.z - b.z);
  return (time: number): Buffer => {
    // Three bytes for each pixel, new for each frame, so a picture handed out earlier isn't
    // painted over.
    const frame: Layer = { data: Buffer.alloc(width * height * 3), width, height, left: 0, top: 0 };
    const rate = rateOf(script);
    // Time and total are slowed alike, so shares of the film stay the same: halfway through a slow
    // film of 10 seconds the world is at 2.5 of 5.
    const world = worldAt(script, start, time * rate, total * rate, angle.half);
    // A loop looks at what comes after its end as at its beginning.
    const view = angleAt(angle, world.isLoop ? time / total - Math.floor(time / total) : time / total);
    // The ground trembles, and whoever films it stands there as well.
    const quake = Math.max(0, ...world.effects.map(({ kind, size }) => (kind === 'quake' ? size : 0)));
    // Both shakes have rhythms of their own, so the picture doesn't just swing along one line.
    // They change the view before anything is measured by it, and so the whole picture trembles
    // together.
    if (quake) {
      view.x += 0.035 * quake * Math.sin(time * 41);
      view.row += 0.006 * quake * Math.sin(time * 53);
    }
    // So many pixels make one unit of the stage.
    const unit = angle.unit * view.zoom * height;
    const acrossAt = (x: number) => width / 2 + (x - view.x) * unit;
    // Rows count downwards and heights upwards, hence view.y - y. What stands further back has its
    // feet higher in the picture, by 0.045 of its height for z = -1 at a zoom of 1; a z above 0
    // changes nothing.
    const downAt = (y: number, z = 0) =>
      height * (0.5 + (angle.base + Math.min(0, z) * 0.045 - view.row) * view.zoom) + (view.y - y) * unit;
    const shore = height * (0.5 + (SHORE - view.row) * view.zoom) + view.y * unit;
    const lands = plate.others ? roundOf(1 + plate.others.length) : 2;
    // One width of the picture is width / height / angle.unit in units of the stage. The backdrop
    // is moved by as many of these as there are lands by the end, and so a share of the film is a
    // share of the round.
    const around = script.isOrbited ? (lands * (time / total) * width) / height / angle.unit : 0;
    backdrop(frame, { ...view, x: view.x + around, unit: angle.unit, from: angle.from, time, total });
    if (plate.earth) earthIn(frame, plate.earth, { ...view, unit: angle.unit, from: angle.from, part: time / total });
    const out = world.effects.find(({ kind }) => kind === 'blackout');
    if (out) blackout(frame, out.part);
    const hidden = world.effects.find(({ kind }) => kind === 'eclipse');
    if (hidden) eclipsed(frame, hidden.part);
    for (const { kind, size, part, matter } of world.effects)
      if (kind === 'altered') {
        const [, hue, how] = matterOf(matter)!;
        altered(frame, part, time, { hue, how, isWater: size > 0 });
      }
    // An effect that has just begun has a part of 0 and still counts before the plate, as only a
    // missing one is passed over. Without an effect, a burning plate burns more the longer the
    // film lasts.
    const fire = world.effects.find(({ kind }) => kind === 'ablaze')?.part ?? (plate.isAblaze ? time / total : 0);
    if (fire) {
      // Roofs stand before everything else.
      const below = script.ground === 'roofs' ? Math.round(height * 0.2) : 0;
      // The copy shares its pixels with the frame, so the fire lands in the picture though its top
      // is another.
      ablaze({ ...frame, top: below }, width, height, { part: fire, time, total, isLoop: world.isLoop });
    }
    // Sorting loses the places of the bodies, so each takes its id along.
    const order = world.bodies.map((body, id) => ({ body, id })).toSorted((a, b) => byDepth(a.body, b.body));
    // Whoever stands right before us in the dark is seen all the same.
    const isDarkened = world.effects.some(({ kind, part }) => /^dark/.test(kind) && part > 0.3);
    const late: (() => void)[] = [];
    // How many pieces are done. It outlives the calls of layPieces, which therefore have to come
    // with a growing depth; no piece is drawn twice.
    let laid = 0;
    const layPieces = (till: number) => {
      for (; laid < pieces.length && pieces[laid]!.z < till; laid++) {
        const { shape, x: own, y, every } = pieces[laid]!;
        const size = unit / shape.unit;
        // As many of them as fit where a loop begins anew.
        const stretch = every && script.stride ? script.stride / Math.round(script.stride / every) / every : 1;
        // With a stride of 10 and a piece every 3, three of them fit, and the stretch of 1.11 puts
        // them 3.33 apart, so that the next round begins without a gap.
        const x = own * stretch;
        // A bridge breaks into small parts.
        const parts = world.gap ? 6 : 1;
        const wide = shape.width / shape.unit;
        // Each strip falls as far as the ground does at its right edge. It reaches 0.02 into the
        // next one, so no seam shows between them while they are still level.
        for (let i = 0; i < parts; i++)
          stamp(frame, shape, {
            x: acrossAt(x),
            y: downAt(y - fallenAt(world, x + wide * ((i + 1) / parts - 0.5))),
            wide: size * stretch,
            high: size,
            turn: 0,
            isMirrored: false,
            seen: 1,
            ...(parts > 1 && { part: [i / parts, Math.min(1, (i + 1) / parts + 0.02)] as [number, number] }),
          });
      }
    };
    // The point towards which things shrink or from which they grow. It is tied to where the
    // camera began, so it moves through the picture when the camera travels.
    const middle = {
      x: acrossAt(angle.from),
      y: height * (0.5 + (vanishingAt(script.isIndoors ?? false) - view.row) * view.zoom) + view.y * unit,
    };
    const scaleFor = <S extends Scale>(scale: S, far?: number) =>
      far === undefined ? scale : scaledBy(scale, far, middle);
    /** In the road on which they stand, and below their feet. */
    let cracks = world.effects.filter(({ kind }) => kind === 'crack');
    // Pieces behind -0.5 are laid first, then split, and whatever comes later covers the cracks.
    // Emptying the list keeps them from being drawn again.
    const splitGround = () => {
      layPieces(-0.5);
      for (const { x, part, size } of cracks) crack(frame, { unit, acrossAt, downAt }, x, part, size);
      cracks = [];
    };
    for (const { body: one, id } of order) {
      if (one.z > -0.5 && cracks.length) splitGround();
      layPieces(one.z);
      // Whoever they pass in a loop is passed again.
      const far = script.stride && !isUnderway(script, id) ? script.stride : 0;
      // Moved by whole strides to where the camera is nearest: with a stride of 10 and the camera
      // at 23, somebody at 2 is drawn at 22. The copy leaves the world itself alone.
      const body = far ? { ...one, x: one.x + far * Math.round((view.x - one.x) / far) } : one;
      const isLit = isDarkened && (body.far ?? 1) > 1.8;
      // Put into a function because it may have to wait until the darkness has been painted.
      const draw = () =>
        drawBody(
          frame,
          world,
          id,
          body,
          puppets[id],
          scaleFor({ unit, acrossAt, downAt, shore, isWindy, isDark }, body.far),
          script.roles[id]!.name === 'train' ? plate.wagon : undefined,
        );
      if (isLit) late.push(draw);
      else draw();
      const rotor = plate.rotors?.[id];
      if (!rotor || body.seen < 0.5 || body.broken) continue;
      // A rotor is drawn right after its own body, and so whoever stands nearer can still cover
      // it. Its height on the body is a share of that body's height.
      const { shape, up } = rotorAt(script.roles[id]!, rotor, body.isWhirling ? 1.6 * time : time);
      const size = unit / shape.unit;
      stamp(frame, shape, {
        x: acrossAt(body.x),
        y: downAt(body.y + up * body.high, body.z),
        wide: size * body.wide,
        high: size * body.high,
        turn: 0,
        isMirrored: false,
        seen: body.seen,
      });
    }
    // If nobody stood in front of the cracks, they haven't been drawn yet.
    if (cracks.length) splitGround();
    // The rest of the pieces, up to a depth of 9, stands before everybody.
    layPieces(9);
    const flames = flamesIn(script, world);
    // Firelight comes after the bodies, so that it falls on them, and needs places and reach in
    // pixels.
    if (flames.length)
      firelit(
        frame,
        script,
        flames.map(one => ({ ...one, across: acrossAt(one.x), down: downAt(one.y), wide: one.reach * unit })),
        time,
      );
    if (plate.isFoggy && !plate.isIndoors) veil(frame, height * (0.5 + (0.55 - view.row) * view.zoom));
    for (const effect of world.effects)
      drawEffect(frame, effect, scaleFor({ unit, acrossAt, downAt, time }, effect.far));
    // After the effects, or the darkness would cover them as well.
    for (const draw of late) draw();
    return frame.data;
  };
}

/** Fog lies over everybody, thickest where the land ends. */
function veil({ data, width, height }: Layer, horizon: number) {
  // The share of fog is 0.29 at the horizon, about 0.15 at 0.22 of the height away from it, and
  // never falls below 0.07. Mixing towards 198, 204 and 210 can't leave the range of a byte.
  for (let row = 0, at = 0; row < height; row++) {
    const share = 0.07 + 0.22 * Math.exp(-(((row - horizon) / (height * 0.22)) ** 2));
    for (let i = 0; i < width * 3; i++, at++) data[at] = data[at]! + (198 + 6 * (i % 3) - data[at]!) * share;
  }
}

const paneOf = ({ roles, bodies }: World, id: number, { unit, acrossAt, downAt }: Scale) =>
  glassOf(roles[id]!, { x: acrossAt(bodies[id]!.x), y: downAt(bodies[id]!.y, bodies[id]!.z) }, unit);

/** So much of a flower is its head. */
const HEAD = 0.56;
/** So many times as large as what else is carried. */
const PARACHUTE = 2.4;
/** As far down that is drawn which isn't there before they are opened. */
const UP = table<Readonly<Record<string, number>>>({ musicbox: 0.56, carton: 0.4 });
/**
 * Being open means something else for other things: spectacles and masks are then held in the
 * hand. So the name is asked for before a lid is drawn.
 */
const OPENS =
  /^(?:door|locker|cryopod|safe|wardrobe|fridge|window|phonebox|mailbox|treasure|chest|drawer|coffin|box|suitcase|barrel|egg|gift|oven|logbook|closedbook|letter)$/;

/** Where the one light of something large is, by parts of its drawing. */
const BULBS = table<Readonly<Record<string, readonly [across: number, down: number]>>>({ switchboard: [0.82, 0.17] });

/** Where the water is behind a beach or a pier, by parts of the picture's height. */
const SHORE = 0.68;

/**
 * What drawBody needs beyond the scale. Through scaleFor these go along when somebody is drawn
 * nearer or further away.
 */
interface Stage extends Scale {
  /** The row on which ships float that are seen from the land. */
  shore: number;
  isWindy: boolean;
  isDark: boolean;
}

/**
 * Draws one body with all that belongs to it. What is held is placed by its holder and ends there,
 * without a shadow or flames of its own. Anybody else gets a picture for this moment, a shadow
 * below it, and then exactly one way of being drawn: broken, cracked, shedding, moving a limb,
 * furled, being written or whole. Wagons, an open inside, fire, light and smoke follow on top,
 * measured by the same spot and box.
 */
function drawBody(
  frame: Layer,
  world: World,
  id: number,
  body: Body,
  puppet: Puppet | null | undefined,
  { unit, acrossAt, downAt, shore, isWindy, isDark }: Stage,
  wagon?: Shape,
) {
  const role = world.roles[id]!;
  // A book that shines does so in somebody's hands, too.
  if (body.held !== undefined && body.shine > 0 && isPerson(world.roles[body.held]!) && !isOwnPicture(world, id)) {
    // This has to come before the test for a puppet, so that the glow is there even if the book
    // has no picture of its own.
    const hand = handOf(world, body.held);
    const [x, y] = [acrossAt(hand.x + 0.08 * world.bodies[body.held]!.side), downAt(hand.y)];
    glow(frame, x, y - 0.2 * unit, 0.5 * unit * body.shine, [255, 214, 130], 0.38 * body.shine);
    glow(frame, x, y, 0.2 * unit * body.shine, [255, 250, 224], 0.75 * body.shine);
  }
  if (!puppet || body.seen <= 0) return;
  if (body.held !== undefined) {
    const [owner, holder] = [world.bodies[body.held]!, world.roles[body.held]!];
    // A carried thing is still, so the first picture of its first look will do.
    const [shape] = Object.values(puppet.looks)[0] ?? [];
    if (isPerson(holder) && shape && isOwnPicture(world, id) && owner.seen > 0.5) {
      const isWorn = role.wornBy === body.held;
      const hand = palmOf(world, body.held);
      const isAbove = role.name === 'parachute';
      // A parachute hangs above its holder, at 0.9 of the height. Spectacles and masks sit at 0.84
      // of it until they are taken off, other worn things at 0.7, and the rest is in the palm.
      const at = isAbove
        ? { x: owner.x, y: owner.y + 0.9 * holder.high }
        : isWorn
          ? /^(?:spectacles|mask)$/.test(role.name)
            ? body.open
              ? hand
              : { x: owner.x + 0.035 * owner.side, y: owner.y + 0.84 * holder.high }
            : { x: owner.x + 0.02 * owner.side, y: owner.y + 0.7 * holder.high }
          : hand;
      const own = ((isAbove ? PARACHUTE : isWorn ? 0.62 : 1) * unit) / shape.unit;
      // What is in a hand has its middle there.
      const [out, low] = isAbove || isWorn ? [0, 0] : [0.04 * owner.side, 0.4 * Math.min(0.5, role.high)];
      // In the hand a thing is let down by 0.4 of its height, but by 0.2 at most: one that is 0.3
      // high by 0.12.
      stamp(frame, shape, {
        x: acrossAt(at.x + out),
        y: downAt(at.y - low, owner.z),
        wide: own,
        high: own,
        turn: 0,
        isMirrored: false,
        seen: owner.seen,
      });
      if (body.shine > 0)
        glow(frame, acrossAt(at.x), downAt(at.y + 0.1, owner.z), 0.4 * unit, [255, 220, 130], 0.6 * body.shine);
      return;
    }
    // A person whose thing isn't its own picture, or who is hardly seen, gets nothing drawn here.
    if (isPerson(holder) || !shape) return;
    // Animals have it in their mouth, and a hand between its fingers.
    const mouth =
      holder.name === 'reachinghand' ? { x: owner.x, y: owner.y + 0.62 * holder.high } : mouthOf(holder, owner);
    const size = (0.8 * unit) / shape.unit;
    const spot = { x: acrossAt(mouth.x), y: downAt(mouth.y), wide: size, high: size, turn: 0 };
    stamp(frame, shape, { ...spot, isMirrored: owner.side < 0, seen: owner.seen });
    return;
  }
  const moments = puppet.looks[lookName(body.look, body.pace)] ?? Object.values(puppet.looks)[0];
  if (!moments?.length) return;
  const { time, total } = world;
  // Without a pace this is 0, and the picture stays the one that the id picks. The id also keeps
  // two with the same look from moving in step.
  const pace = body.pace && whole(body.pace, world);
  // A loop looks back to before its beginning.
  const turn = Math.floor(time * pace * moments.length + id * 1.7 + 0.001) % moments.length;
  // A negative time gives a negative remainder: with four pictures, -1 has to become 3.
  const shape = moments[(turn + moments.length) % moments.length]!;
  const size = (unit / shape.unit) * (role.scale ?? 1);
  // It stands behind the land.
  const isSky = role.name === 'rainbow' && body.isGone;
  const isOffshore = isSky || (role.isAdrift && world.ground === 'flat');
  const [x, y] = [acrossAt(body.x), isOffshore ? shore : downAt(body.y, body.z)];
  // Somebody 3 high is let down by 0.44 when lying, and nobody up to 1 high is.
  const isLying = body.look.pose === 'lie';
  // A giant lies as flat on the ground as others do.
  const sunk = isLying ? 0.22 * Math.max(0, role.high - 1) : 0;
  // Nobody stands quite still, and no fire does.
  const beat = Math.sin((2 * Math.PI * Math.max(1, Math.round(total / 3)) * time) / total + id);
  // A person grows and shrinks by 0.008, a flame by 0.05. The beats are a whole number for the
  // film, three in 10 seconds, so the end meets the beginning.
  const breath =
    1 + (/^(?:candle|torch)$/.test(role.name) ? 0.05 : isPerson(role) || isAnimal(role) ? 0.008 : 0) * beat;
  const level = levelAt(world.ground, body.x);
  // Where there is no ground to fall on, nobody has a shadow. Elsewhere it fades with the height:
  // 0.42 on the ground, 0.21 at 0.45 above it, and none from 0.7 on.
  const isGrounded = !isOffshore && !/^(?:air|roofs|below)$/.test(world.ground);
  // On the step on which they are.
  if (
    isGrounded &&
    role.name !== 'writing' &&
    body.under === undefined &&
    body.y - level < 0.7 &&
    body.seen > 0.5 &&
    body.glass === undefined
  )
    shade(
      frame,
      x,
      // Whatever lies on its side has its feet elsewhere.
      downAt(isSteep(world.ground) || Math.abs(body.turn) > 45 ? level : Math.min(body.y, level), body.z),
      Math.max(0.12, role.wide * 0.42 * Math.min(1, body.wide)) * unit * (isLying ? 1.8 : 1),
      0.42 * (1 - Math.min(1, (body.y - level) / 0.9)),
    );
  // All ways of drawing below start from this and change what they need. A later entry wins, so
  // wagging replaces the sway of the wind. A condition that isn't met spreads to nothing and
  // leaves its field out.
  const spot = {
    x,
    y: y + sunk * unit,
    wide: size * body.wide,
    high: size * body.high * breath,
    turn: body.turn,
    // These are drawn looking to the left.
    isMirrored: body.side < 0 !== /^(?:fish|car)$/.test(role.name),
    seen: body.seen,
    ...((!world.isIndoors || isWindy) && {
      sway: swayOf(role, shape.height, isWindy, whole(0.35, world) * 2 * Math.PI * time + id),
    }),
    ...(body.glass !== undefined && { within: paneOf(world, body.glass, { unit, acrossAt, downAt }) }),
    ...(body.wag && { sway: waggedBy(shape.width, whole(0.8, world) * 2 * Math.PI * time) }),
    ...(body.under !== undefined && { lowest: Math.round(downAt(body.under, role.aboard === undefined ? 0 : body.z)) }),
  };
  // The rectangle of the drawing in pixels, as if it weren't turned. Lids, fire, light and smoke
  // are placed by shares of it.
  const box = {
    x: x - (shape.width / 2) * spot.wide,
    y: y - shape.y * spot.high,
    width: shape.width * spot.wide,
    height: shape.height * spot.high,
  };
  const isOpen = body.open > 0 && OPENS.test(role.name);
  // A music box that is fully shut lacks the upper 0.56 of its drawing, and half shut 0.28.
  // Whatever has shut needs an entry in UP, or the product is no number.
  const without = isOpen ? lidOf(role.name) : body.shut ? ([0, 0, 1, UP[role.name]! * body.shut] as const) : undefined;
  if (body.isHalved && body.broken > 0) {
    // Asked for before shattering, since a halved body is broken as well. Completely broken, each
    // half is 0.65 of the width away from the middle and tilted by 37.5 degrees; those of a sawbox
    // move 0.15 and stay upright.
    for (const side of [-0.5, 0.5])
      stamp(frame, shape, {
        ...spot,
        x: x + side * (role.name === 'sawbox' ? 0.3 : 1.3) * box.width * body.broken,
        // Both of its halves stand on legs.
        turn: body.turn + (role.name === 'sawbox' ? 0 : side * 75 * body.broken),
        part: side < 0 ? [0, 0.5] : [0.5, 1],
      });
  } else if (body.broken > 0 && !isPerson(role)) {
    shatter(frame, shape, spot, body.broken);
  } else if (body.cracks) {
    stamp(frame, shape, spot);
    cracked(frame, box, body.cracks);
  } else if (body.shed?.part) {
    stamp(frame, shape, { ...spot, without: body.shed.at });
    stamp(frame, shape, fallingOff(spot, shape, body.shed, unit));
  } else if (body.limb && limbOf(role.name)) {
    // The limb is left out of the body and drawn again on its own, turned about the shoulder.
    // Mirroring reverses the direction of the turn.
    const { at, shoulder } = limbOf(role.name)!;
    stamp(frame, shape, { ...spot, without: at });
    stamp(frame, shape, {
      ...turnedAbout(spot, shape, shoulder, body.limb * (spot.isMirrored ? 1 : -1)),
      only: at,
    });
  } else if (body.furled) {
    stamp(frame, shape, { ...spot, only: [0, HEAD, 1, 1] });
    // It opens from where it sits on its stem.
    const open = 0.45 + 0.55 * body.furled;
    // From the foot up to the lower edge of the head, in pixels. Shrinking pulls that edge down,
    // and the shift below brings it back: with a stem of 100 and furled at 0.5, open is 0.725, so
    // the edge comes to 72.5 and is raised by 27.5.
    const stem = (shape.y - HEAD * shape.height) * spot.high;
    stamp(frame, shape, {
      ...spot,
      y: spot.y - stem * (1 - open),
      wide: spot.wide * body.furled,
      high: spot.high * open,
      only: [0, 0, 1, HEAD],
    });
  } else if (body.written !== undefined && puppet.looks.blank) {
    // The empty sheet lies below, and the written one is uncovered from the left: 0.3 shows its
    // first 30 percent. At 0 the sheet is still blank.
    stamp(frame, puppet.looks.blank[0]!, spot);
    stamp(frame, shape, { ...spot, only: [0, 0, body.written, 1] });
  } else stamp(frame, shape, { ...spot, ...(without && { without }) });
  if (body.leaf) {
    // Half of it stands up, and comes down on the other half.
    const across = Math.cos(body.leaf * Math.PI);
    // At a quarter of the way the page is 0.71 as wide and 1.08 as high. Past the middle the
    // cosine is negative, and mirroring lays the right half on the left.
    stamp(frame, shape, {
      ...spot,
      wide: spot.wide * Math.abs(across),
      high: spot.high * (1 + 0.12 * Math.sin(body.leaf * Math.PI)),
      isMirrored: across < 0,
      only: [0.5, 0, 1, 1],
    });
  }
  if (wagon)
    for (let i = 0; i < 4; i++) {
      const [size, side] = [unit / wagon.unit, body.side];
      // Behind an engine 200 pixels wide, wagons of 100 have their middles 150, 250, 350 and 450
      // away, on the side to which it doesn't look.
      const behind = (shape.width * spot.wide) / 2 + (i + 0.5) * wagon.width * size;
      stamp(frame, wagon, { ...spot, x: x - side * behind, wide: size, high: size, isMirrored: side < 0 });
    }
  if (isOpen) {
    // Whole numbers, as a buffer is made of them, and at least 2 so that something is left when it
    // is tiny.
    const [w, h] = [Math.max(2, Math.round(box.width)), Math.max(2, Math.round(box.height))];
    const standing = { picture: resized(shape, w, h), x: box.x, y: box.y, width: w, height: h };
    openUp(frame, role.name, standing, body.open, isDark || /^(?:locker|wardrobe)$/.test(role.name));
  }
  // Leaves burn, and hardly the trunk.
  const [l, t, r, b] = body.aflame ?? (isTree(role.name) ? [0.04, 0.06, 0.96, 0.78] : [0, 0, 1, 1]);
  // Mirrored, the edges change places: a fire from 0.1 to 0.4 of the width then begins at 0.6.
  const fire = {
    x: box.x + box.width * (spot.isMirrored ? 1 - r : l),
    y: box.y + box.height * t,
    width: box.width * (r - l),
    height: box.height * (b - t),
  };
  if (body.flames > 0) burning(frame, fire, body.flames * body.seen, time);
  // Two glows for each lamp, a wide one and a small one, which don't depend on shine.
  if (role.name === 'headlights')
    for (const side of [0.25, 0.75])
      for (const reach of [0.6, 0.22])
        glow(
          frame,
          box.x + side * box.width,
          box.y + 0.62 * box.height,
          reach * box.width,
          [255, 246, 200],
          0.5 * body.seen,
        );
  const bulb = BULBS[role.name];
  // A lamp of its own takes the light, and the rest of the thing stays as it is.
  if (body.shine > 0 && bulb) {
    const [px, py, across] = [box.x + bulb[0] * box.width, box.y + bulb[1] * box.height, 0.2 * box.width];
    glow(frame, px, py, across * body.shine, [255, 206, 120], 0.8 * body.shine);
    glow(frame, px, py, across * 0.4 * body.shine, [255, 246, 210], body.shine);
  } else if (body.shine > 0) {
    // A face stays one in the light.
    const [across, shine] = [Math.max(box.width, box.height, 0.5 * unit), body.shine * (isPerson(role) ? 0.45 : 1)];
    glow(frame, x, box.y + box.height * 0.35, across * 0.95 * shine, [255, 206, 120], 0.5 * shine);
    glow(frame, x, box.y + box.height * 0.3, across * 0.35 * shine, [255, 246, 210], 0.55 * shine);
  }
  const light = /^(?:candle|lantern|torch|flashlight|paperlantern)$/.test(body.look.holds ?? '');
  if (light) {
    const hand = handOf(world, id, true);
    // It flickers between 0.22 and 0.3, about twice a second.
    glow(frame, acrossAt(hand.x), downAt(hand.y), 0.7 * unit, [255, 200, 110], 0.26 + 0.04 * Math.sin(time * 13));
  }
  handLight(frame, world, id, { unit, acrossAt, downAt });
  if (body.smoke <= 0) return;
  // More than one is as much as fills a room.
  const cloud = Math.max(1, body.smoke);
  const from = arePremises(role.name) ? FLUE : CHIMNEYS[role.name];
  // Out of the nose of a beast, and not out of all of it.
  const nose = [0.72, role.isAsleep ? 0.6 : 0.2, 1, role.isAsleep ? 0.9 : 0.5] as const;
  // Without a chimney, smoke of up to 1 rises from the whole drawing and only gets thicker. At 4
  // it reaches over four times the width and twice the height, at full strength.
  const [left, top, right, low] = from ?? (isAnimal(role) ? nose : [0.5 - cloud / 2, 0, 0.5 + cloud / 2, cloud ** 0.5]);
  const over = {
    x: box.x + box.width * (spot.isMirrored ? 1 - right : left),
    y: box.y + box.height * top,
    width: box.width * (right - left),
    height: box.height * (low - top),
  };
  // Smoke from a chimney trails behind whatever moves, and rises straight where there is no pace.
  const drift = from && body.pace ? -3.4 * body.side : 0;
  smoke(frame, over, role.name, Math.min(1, body.smoke), time, { hue: body.hue, drift });
}

/** Where smoke leaves them, by parts of their drawings. */
const CHIMNEYS = table<Readonly<Record<string, readonly [number, number, number, number]>>>({
  train: [0.62, -0.14, 0.8, 0.6],
  cabin: [0.5, 0.12, 0.92, 0.7],
  cottage: [0.56, 0.12, 0.96, 0.7],
  house: [0.56, -0.1, 0.96, 0.5],
});

/** It tips over at its lower end, and then falls down beside the rest. */
function fallingOff(spot: Spot, shape: Shape, { at, part, isUp }: NonNullable<Body['shed']>, unit: number): Spot {
  // Mirrored, the piece tips over and drifts to the other side.
  const side = spot.isMirrored ? -1 : 1;
  // The wind has it.
  if (isUp)
    return {
      ...spot,
      x: spot.x + side * 3 * unit * part ** 2,
      y: spot.y - 1.6 * unit * part,
      turn: 60 * part * side,
      only: at,
    };
  // Tipping takes the first 0.55 and falling begins at 0.35, so the two overlap. The square makes
  // the fall faster and faster.
  const [tip, down] = [eased(within(part, 0, 0.55)), within(part, 0.35, 1) ** 2];
  const turn = 100 * tip * side;
  // On the ground, or in the water.
  const lies = spot.lowest === undefined ? ((at[2] - at[0]) / 2) * shape.width * spot.wide : 0;
  // Around the middle of its lower edge.
  const tipped = turnedAbout(spot, shape, [(at[0] + at[2]) / 2, at[3]], turn);
  // The row where the lower edge of the piece was. From there it falls to the foot of the body,
  // less half of its own width, since it comes to rest on its side. Where a lowest row is set,
  // nothing is taken off and it sinks further.
  const foot = spot.y - (shape.y - at[3] * shape.height) * spot.high;
  return { ...tipped, x: tipped.x + side * 0.35 * unit * down, y: tipped.y + (spot.y - foot - lies) * down, only: at };
}

/**
 * One size is kept for each shape, and it goes when the shape does. A change of zoom or breath
 * makes a new copy in place of the old one.
 */
const copies = new WeakMap<object, { w: number; h: number; picture: Buffer }>();
/** The same in another size, for what is drawn over it pixel by pixel. */
function resized(shape: Puppet['looks'][string][number], w: number, h: number) {
  const known = copies.get(shape);
  // The kept buffer itself is handed out, so whoever writes into it changes it for later frames.
  if (known && known.w === w && known.h === h) return known.picture;
  const picture = Buffer.alloc(w * h * 4);
  for (let row = 0; row < h; row++)
    for (let column = 0; column < w; column++) {
      // The nearest pixel above and to the left is taken: row 3 of 10 comes from row 60 of 200. As
      // row stays below h, this never leaves the drawing.
      const from = (Math.floor((row / h) * shape.height) * shape.width + Math.floor((column / w) * shape.width)) * 4;
      for (let c = 0; c < 4; c++) picture[(row * w + column) * 4 + c] = shape.data[from + c]!;
    }
  copies.set(shape, { w, h, picture });
  return picture;
}
