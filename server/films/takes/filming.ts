import sharp from 'sharp';
import { place, svg } from '../../../art/lib/svg';
import type { Layer } from '../lens';
import { type Camera, nearness } from '../sets/laying';
import { finished, putInto, putOver, shineOver } from '../sets/lighting';
import { behind, type Focus, layBefore, movingIn, placeFor } from '../sets/places';
import { plateOf } from '../sets/plate';
import type { Where } from '../sets/set';
import { aimedAt } from './aiming';
import { stagingFor } from './deeds';
import { groundOf } from './grounds';
import { introduced } from './introduced';
import { done, mix } from './kit';
import { between, type Scene, type Shown, sceneOf, type View } from './stage';
import type { Take } from './take';
import { inWater } from './waterline';
import { adrift, alarmIn, lightning, weatherOf } from './weather';
import { playedWhole } from './whole';
import { movedBy } from './whole/onlooking';

/** A take of which is known where it is. */
export interface Filmed extends Take {
  where: Where;
  /** It is where the given picture is, and that is its place. */
  isGiven?: boolean;
  /** That picture stays as it is, and those who come are seen before all of it. */
  isKept?: boolean;
}

/** Its shorter side, in the units of the stage. */
const SIDE = 900;
/** What needs so much room to each side is seen whole in a narrow picture, too. */
const NEEDED = 620;

/** How a picture of that shape shows the stage. */
function frameOf(width: number, height: number) {
  const scale = SIDE / Math.min(width, height);
  const [wide, high] = [(width * scale) / 2, (height * scale) / 2];
  const size = Math.min(1, wide / NEEDED);
  // In a tall picture the ground isn't at its foot.
  const ground = high * (high > wide ? 0.62 : 0.8);
  return { wide, high, size, ground, side: wide / size, top: (high + ground) / size, unit: size / scale };
}

/** The camera slowly comes closer to whoever is there, and goes along where nobody is. */
const pushed = (view: View, time: number, isEmpty = false): View => ({
  ...view,
  x: view.x + (isEmpty ? 180 * (time - 0.5) : 0),
  zoom: view.zoom * (1 + 0.05 * time),
});

/** In a tall picture a place without anybody is seen from nearer by, or most of it would be sky and floor. */
const OPEN: View = { x: 0, y: -345, zoom: 1.5 };

/** Where the camera would be, and whether whoever plays it wants to be as near for a moment: then it stays theirs. */
interface Aim {
  view: View;
  isTheirs: boolean;
}
/** A view that shows much more than there is to see gives way. */
const nearer = ({ view: asked, isNear, isWhole }: Shown, { view, isTheirs }: Aim, time: number, isEmpty: boolean) =>
  asked && (asked.isExact || isTheirs || isNear || isWhole) ? asked : pushed(view, time, isEmpty);

/** Whatever is larger than the picture is drawn smaller, and stands where it stood. */
const wholly = (view: View, middle: number): View =>
  view.zoom < 1 && !view.isExact ? { ...view, y: middle / view.zoom } : view;

/** Everybody else who is there stands farther away, at both sides of those who act. */
function aroundOf({ others, before, players, beat, time }: Scene, { x, zoom }: View, side: number) {
  // What somebody has had in their hands lies nowhere by itself.
  const handled = new Set(before.map(({ what }) => what));
  const seen = others.filter(
    one =>
      !one.part.isHidden && !one.part.isTool && one.part.heldBy === undefined && !handled.has(players.indexOf(one)),
  );
  return seen
    .map((one, i) => {
      const left = i % 2 === 0;
      const at = (left ? -1 : 1) * ((side / zoom) * 0.76 - Math.floor(i / 2) * 190);
      const face = time > 0.3 ? movedBy(beat) : undefined;
      return one.draw({ x: x + at, y: -46, scale: 0.86, flip: !left, pose: { face, felt: done(time, 0.3, 0.42) } });
    })
    .join('');
}

/** So much of the picture's height is taken by whoever is small in a wide land. */
const SMALL = 0.46;
/** The place is what one looks at first: then the camera comes to those who are there. */
function widely({ by, players, isIndoors }: Scene, { top, ground, size }: Frame, near: View): View {
  const tallest = Math.max(...(by.length ? by : players).map(one => Math.max(one.tall, one.wide * 0.5)), 0) || 520;
  const all = Math.min(2.6, Math.max(isIndoors ? 0.86 : 0.56, (SMALL * top) / tallest));
  // Nobody is cut off only because somebody small goes first.
  const zoom = Math.min(all, near.zoom);
  return { x: 0, y: -ground / size / zoom, zoom, isExact: true };
}

type Frame = ReturnType<typeof frameOf>;

/** What is played at a time from 0 to 1. */
function playedAt(take: Filmed, time: number, seconds: number, frame: Frame) {
  const { side, top } = frame;
  const scene = sceneOf(take, time, seconds, side, top);
  if (take.acts) return { scene, shown: inWater(scene, playedWhole(scene)), isMeasured: true };
  const staging = stagingFor(scene)!;
  const shown = introduced(take, scene, own => {
    const played = staging.play(own);
    return typeof played === 'string' ? { drawing: played } : played;
  });
  return { scene, shown: inWater(scene, shown), isMeasured: staging.isMeasured };
}

/** One looks at their feet, too. */
const FEET = /^(?:dance|kick|jump|hop)$/;

/** Where the camera is as long as nobody asks for another place. */
async function aimOf(take: Filmed, seconds: number, frame: Frame): Promise<Aim> {
  const all = [0.05, 0.35, 0.65, 0.95].map(time => playedAt(take, time, seconds, frame));
  // What is seen from near by has a measure of its own.
  const far = all.filter(({ shown }) => !shown.isNear && !shown.isWhole);
  const played = far.length ? far : all;
  const { by, to, others } = played[0]!.scene;
  const isStanding =
    !FEET.test(take.beat?.deed ?? '') && [...by, ...to, ...(by.length ? [] : others)].some(({ isPerson }) => isPerson);
  const { side, top, high, size, ground } = frame;
  const view = await aimedAt(
    played.map(({ shown }) => shown.drawing),
    { side, top, foot: (high - ground) / size },
    isStanding,
  );
  return { view, isTheirs: played.some(({ shown }) => (shown.view?.zoom ?? 0) * 1.12 > view.zoom) };
}

/** Whatever is behind somebody who is near is flatter, the nearer the more. */
function focusOf(camera: Camera, height: number, isNear = false): Focus {
  if (isNear && camera.zoom < NEAR) return { near: 1, flat: 1 };
  const near = nearness(camera, height);
  return { near, flat: Math.max(near, Math.min(1, Math.max(0, (camera.zoom - NEAR) / 0.8))) };
}
const NEAR = 1.7;
/** So far outside the picture nobody is seen any more. */
const BEYOND = 260;

/** In a tall picture there is little room beside people: where the camera comes near to them, their place stays behind. */
const BACK = 0.62;

/** Films a take: its place is drawn once, or is a `picture`, and each frame is asked for by its time from 0 to 1. */
export function takeFilmed(take: Filmed, width: number, height: number, picture?: Layer) {
  const frame = frameOf(width, height);
  const { wide, high, size } = frame;
  const pixelsOf = (drawing: string) =>
    sharp(Buffer.from(svg(2 * wide, 2 * high, place(drawing, { x: wide, y: high }))), {
      density: (72 * width) / (2 * wide),
      limitInputPixels: false,
    })
      .resize(width, height, { fit: 'fill' })
      .toColourspace('srgb')
      .raw()
      .toBuffer();
  const middle = -frame.ground / size;
  const plate = picture && plateOf({ picture, unit: frame.unit, top: frame.top, isIndoors: take.isIndoors });
  let aim: Promise<Aim> | undefined;
  let crossing: number | undefined;
  return async (time: number, seconds: number) => {
    const there = plate ?? (await placeFor(take.where, frame.unit, frame.top));
    const lit = there.set.light.rim?.side;
    const { scene, shown, isMeasured } = playedAt({ ...take, lit }, time, seconds, frame);
    aim ??= aimOf(take, seconds, frame);
    const isOpen = !take.cast.length && !take.beat && !shown.isWhole && high > wide;
    const near = isOpen ? pushed(OPEN, time, true) : wholly(nearer(shown, await aim, time, !take.cast.length), middle);
    const isComing = take.isWide && !isMeasured && !shown.isNear && !shown.isWhole;
    const isKept = Boolean(take.isKept && plate);
    const view = isKept
      ? { x: 0, y: Math.min(middle, near.y + frame.top / 4), zoom: 1 }
      : isComing
        ? between(widely(scene, frame, near), near, mix(0.42, 1, done(time, 0.08, 0.7)))
        : near;
    const { x, y, zoom } = view;
    const passed = isKept ? 0 : (shown.passed ?? 0);
    // Where the place would pass by, they cross it instead.
    crossing ??= isKept ? Math.sign(playedAt(take, 0.5, seconds, frame).shown.passed ?? 0) : 0;
    const across = crossing * (2 * time - 1) * (frame.side + BEYOND);
    const isDeep = !plate && frame.top > 1000 && there.set.ground === 'flat';
    const back = isDeep ? mix(1, BACK, done(zoom, 0.85, 1.5)) : 1;
    const camera: Camera = { x, y: isKept ? middle : y, zoom, passed, unit: frame.unit, middle, back };
    const focus = focusOf(camera, height, shown.isNear);
    const staged = (drawing: string) => place(place(drawing, { x: across - x, y: -y }), { scale: size * zoom });
    // A place draws by itself what people stand on there.
    const isThere = Boolean(plate) || shown.isWhole || shown.hasGround || take.ground === there.set.ground;
    const stood = isThere ? { behind: '' } : groundOf(take, passed, time);
    const around = shown.isAlone || shown.isNear ? '' : aroundOf(scene, view, frame.side);
    const light = shown.isLit ? { air: '#FFFFFF', edges: there.set.light.edges * 0.6 } : there.set.light;
    const fallen = time * seconds;
    const shade = light.rim?.colour ?? '#FFFFFF';
    // A given picture stays as it is, unless somebody wants rain there.
    const air = plate ? '' : adrift(fallen, wide, high, shade, take.where.hour === 'night');
    const weather = (!there.set.isIndoors && weatherOf(take.where, fallen, wide, high, shade)) || air;
    const lights = (shown.glow ? staged(shown.glow) : '') + alarmIn(take.where, fallen);
    const [people, alive, over, glow] = await Promise.all([
      pixelsOf(staged(stood.behind + around + shown.drawing + (stood.front ?? '')) + weather),
      there.set.alive && !shown.isWhole ? pixelsOf(movingIn(there, fallen, camera, size, focus)) : undefined,
      shown.over ? pixelsOf(shown.over) : undefined,
      lights ? pixelsOf(lights) : undefined,
    ]);
    const picture = shown.isWhole
      ? new Int32Array(width * height)
      : behind(there, camera, { width, height }, focus, alive);
    putInto(picture, people, { width, height, light, unit: frame.unit * Math.min(2, zoom) });
    // Where the land passes, it would have to pass, too.
    if (!shown.isWhole && !shown.isNear && !passed) layBefore(picture, there, camera, { width, height });
    if (over) putOver(picture, over);
    if (glow) shineOver(picture, glow);
    return finished(picture, width, height, light.edges, there.set.isIndoors ? 0 : lightning(take.where, fallen));
  };
}
