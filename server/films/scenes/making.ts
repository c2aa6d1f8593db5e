import type { Artist } from '../../drawing/artist';
import type { Look, Sizes } from '../../drawing/puppets';
import { isAlive } from '../doers';
import type { Camera } from '../moves';
import { type Angle, angleFor } from './angle';
import { isOwnPicture } from './deeds/grasp';
import { isDeep } from './depth';
import { earthShape, isEarthrise } from './earthrise';
import { rateOf, type SceneReel } from './filming';
import { HIGH } from './fronts';
import { isHilly, isWalled } from './grounds';
import { atPlatform } from './halting';
import { ontoHands } from './handwork';
import { isGiant } from './looks';
import { angleAcross } from './opposite';
import { roundOf } from './panorama';
import { moonShape, piecesFor, wagonShape } from './pieces';
import { setOut } from './placing';
import { darkened, snowed } from './plate';
import { isOfFaces, ontoFace } from './portrait';
import { propFor, propOf } from './props';
import { ontoMirror } from './reflections';
import { rotorOf } from './rotors';
import { inRound, isUnderway } from './rounds';
import type { Ground, Role, Script } from './script';
import { worldAt } from './staging';
import { alongStairs } from './stairway';
import { swept } from './sweeping';
import { type Body, isPerson, lookName } from './world';

/** Has everybody and the place drawn for a film. */

/** Where the ground is, by parts of the picture's height. */
const BASES: Record<Ground, number> = {
  flat: 0.88,
  bridge: 0.56,
  cliff: 0.56,
  roof: 0.56,
  roofs: 0.78,
  water: 0.72,
  bank: 0.8,
  air: 0.9,
  below: 0.9,
  gaps: 0.66,
  deck: 0.82,
  balcony: 0.82,
  stairs: 0.9,
  gorge: 0.66,
  slope: 0.9,
};
/** Rooms and stations have these already. */
const OWN = /^(?:torch|train|sofa|armchair|bed)$/;
/** A building that somebody is on the way to is that high at most, by parts of the picture. */
const FAR = 0.5;
/** Pixels that somebody is tall at most, and where only a few pictures of them are needed to show a face. */
const [TALL, FINE, FEW] = [460, 620, 14];
/** What is smaller than that outside, and alone there, is drawn so many times larger at most. */
const [SMALL, LARGER] = [0.45, 6];
/** Legs are drawn at more moments than hands. */
const [STEPS, MOMENTS] = [8, 4];
const SAMPLES = 220;
/** So much of the way to a face the camera has come where a close-up begins. */
const CLOSE = 0.94;

export interface Wanted {
  width: number;
  height: number;
  seconds: number;
  seed: number;
  camera: Camera;
  isClose: boolean;
  isOnFace?: boolean;
}

/** How far somebody would get in that time who is on the way. */
function farthest(script: Script, start: readonly Body[], seconds: number) {
  const { bodies } = worldAt({ ...script, isLoop: false }, start, seconds, seconds, 2);
  return Math.max(...bodies.map(({ x }, id) => (isUnderway(script, id) ? Math.abs(x - start[id]!.x) : 0)));
}

const scaled = ({ wide, high, ...size }: { wide: number; high: number }, scale = 1) => ({
  ...size,
  wide: wide * scale,
  high: high * scale,
});

/** Whoever sits on a dragon has their head above its back. */
const riding = ({ wide, high }: { wide: number; high: number }) => ({
  wide: Math.max(1, wide),
  high: Math.max(1, 0.62 * high + 0.62),
});

/** Who stands where, how far off the camera is, and in which ways everybody is seen by it. */
export interface Layout {
  script: Script;
  start: Body[];
  angle: Angle;
  /** Of each of them, by their name. */
  looks: Record<string, Look>[];
  props: string[];
}

/** Goes through the whole film, before anything is drawn. */
export function layOut(told: Script, { sizes, isIndoors }: Sizes, wanted: Wanted): Layout {
  const { width, height, camera } = wanted;
  const isClose = wanted.isClose || Boolean(told.isClose) || isDressedUp(told);
  const seconds = wanted.seconds * rateOf(told);
  const script = inRound({
    ...told,
    // A picture that was given ends at its edges, too.
    isIndoors: isIndoors || isWalled(told.setting) || told.picture !== undefined,
    roles: told.roles.map((role, id) =>
      propFor(role.told)
        ? role
        : { ...role, ...scaled(sizes[id]!, role.scale), ...(role.mount && riding(sizes[id + told.roles.length]!)) },
    ),
  });
  // A paper boat alone is seen from as near as a ship.
  const seen = script.roles.filter(({ isHidden }) => !isHidden);
  const tallest = Math.max(...seen.map(({ high }) => high));
  if (!script.isIndoors && !script.isDistant && seen.length && tallest < SMALL)
    script.roles = script.roles.map(role => {
      const size = Math.min(LARGER, SMALL / tallest);
      return { ...role, ...scaled(role, size), scale: (role.scale ?? 1) * size };
    });
  const props = script.roles.flatMap(role => (role.name !== 'person' && role.high < 0.76 ? role.told : []));
  let start = setOut(script, seconds);
  if (script.hasPlatform)
    for (const [id, { name }] of script.roles.entries()) if (name === 'train') start[id]!.z = -1.5;
  // Whoever goes along with somebody pans by that.
  const isPan = /^(?:left|right)$/.test(camera) && script.beats.some(({ deed }) => /^(?:go|chase)$/.test(deed));
  const isUp = script.followed !== undefined && script.beats.some(({ deed }) => deed === 'soar') && camera !== 'still';
  const way = isUp ? 'up' : isPan ? 'drift' : camera;
  // Nobody falls: there is nothing to see below them.
  const isLevel = /^(?:cliff|roof)$/.test(script.ground) && !script.hasEdge;
  // Above whoever is in a given picture.
  const isAbove = script.isPeopled && script.ground === 'air';
  const base = isAbove ? 0.5 : isLevel ? 0.8 : isOnHill(script) ? 0.76 : BASES[script.ground];
  const angled = () => angleFor(script, start, width / height, base, seconds, way, isClose);
  let angle = angled();
  // A building that somebody is on the way to is seen as a whole, from afar.
  const sizeOf = ({ high, name, isBackdrop }: Role) =>
    script.followed === undefined || high < 1.6 || isAlive(name) || isBackdrop
      ? 1
      : Math.min(1, Math.min(FAR, base - 0.08) / angle.unit / high);
  if (script.roles.some(role => sizeOf(role) < 1)) {
    script.roles = script.roles.map(role => {
      const size = sizeOf(role);
      return size < 1 ? { ...role, ...scaled(role, size), scale: (role.scale ?? 1) * size } : role;
    });
    start = setOut(script, seconds);
    angle = angled();
  }
  if (script.isTreading) {
    // Whole lands pass, so that the last one is the first.
    const land = (roundOf(2) * width) / height / angle.unit;
    const own = farthest(script, start, seconds);
    script.stride = land * Math.max(1, Math.round(own / land));
    angle = angled();
  }
  const isFree = !script.isOrbited && !script.stride && script.followed === undefined;
  // Where nothing happens, the place is what is to be seen, and so it is where eyes are in the dark.
  const isWatched = script.beats.some(({ deed }) => deed === 'lurk');
  const isShown = !isWatched && (script.beats.length > 0 || !script.lands.length);
  const isSomebody = script.roles.some(({ name }) => isAlive(name));
  if (script.isClose && isSomebody) angle = ontoFace(angle, script, start, seconds, CLOSE);
  else if (script.sweep && isFree) angle = swept(angle, script, start, seconds, width / height);
  else if (wanted.isOnFace && way === 'in') angle = ontoFace(angle, script, start, seconds);
  else if (isFree && isClose && isOfFaces(script)) angle = ontoFace(angle, script, start, seconds, 0.8);
  else if (way === 'drift' && isFree && script.roles.some(({ mirror }) => mirror !== undefined))
    angle = ontoMirror(angle, script, start, width / height) ?? angle;
  else if (way === 'drift' && !isClose && isFree && isShown && !isDeep(script))
    angle = alongStairs(
      ontoHands(angle, script, start, seconds, width / height),
      script,
      start,
      seconds,
      width / height,
    );
  if (script.isOpposite) angle = angleAcross(script, width / height);
  const looks = script.roles.map((): Record<string, Look> => ({}));
  for (let i = 0; i <= SAMPLES; i++) {
    const { bodies } = worldAt(script, start, (i / SAMPLES) * seconds, seconds, angle.half);
    for (const [id, { look, pace, held, seen }] of bodies.entries())
      if ((held === undefined || isOwnPicture(script, id) || script.roles[held]!.name !== 'person') && seen > 0)
        looks[id]![lookName(look, pace)] = {
          ...look,
          count: pace ? (/^(?:walk|run)$/.test(look.pose ?? look.gait ?? '') ? STEPS : MOMENTS) : 1,
        };
  }
  return { script, start, angle, looks, props };
}

const isOnHill = (script: Script) => isHilly(script) && !script.isIndoors;

interface Tools {
  artist: Pick<Artist, 'puppet' | 'plate' | 'sizes'>;
  /** `layOut`, in a thread of its own. */
  lay: (told: Script, sizes: Sizes, wanted: Wanted) => Promise<Layout>;
}

/** "My cat as a king": what there is to be seen is its head, and what is on that. */
const isDressedUp = ({ roles, beats }: Script) =>
  roles.length === 1 &&
  /\b[a-z]{3,}folk [a-z]/.test(roles[0]!.told) &&
  beats.every(({ deed, pose, to }) => deed === 'pose' && pose === 'wave' && !to?.length);

export async function sceneFor({ artist, lay }: Tools, wish: Script, wanted: Wanted): Promise<SceneReel> {
  const told = atPlatform(wish);
  const { width, height, seed } = wanted;
  // Whoever rides is as large as what they ride.
  const all = [...told.roles.map(role => role.told), ...told.roles.map(({ mount, told }) => mount ?? told)];
  const drawn = { told: all, setting: told.setting, seed, likes: told.roles.map(({ like }) => like) };
  const { script, start, angle, looks, props } = await lay(told, await artist.sizes(drawn), wanted);
  // Whoever comes at us is seen from as near.
  const nearest = Math.max(...angle.path.map(({ zoom }) => zoom), isDeep(script) ? 2.2 : 1);
  const isNight = script.isNight ?? /\b(?:night|midnight|moon|dark|stars)\b/.test(script.setting);
  const isGoing = Math.abs(angle.path[0]!.x - angle.path.at(-1)!.x) > 1;
  const hasMoon = /\bmoon\b/.test(script.setting) && !/\b(?:moonscape|on the moon)\b/.test(script.setting);
  // A street leads into the depth: whoever runs along passes its houses.
  const isAlley = /\balley/.test(script.setting) && script.ground === 'flat';
  // Those houses are whole.
  const isWhole = !/\b(?:burning|blazing|destroyed|ruined|ruins|abandoned|bombed|post-?apocalyptic)\b/.test(
    script.setting,
  );
  // Its walls stand on both sides of each picture: they are passed as they come, and never cut.
  const isFramed = /\bcanyon/.test(script.setting);
  const isInTown = isAlley || (isGoing && isWhole && /\b(?:city|town|street)\b/.test(script.setting));
  const isStoodOn = (script.ground === 'flat' || script.ground === 'bank') && !isInTown;
  const setting = isInTown ? script.setting.replace(/\b(?:streets?|alley)\b/g, 'city') : script.setting;
  const plateFor = (further: number) =>
    artist.plate({
      picture: script.picture,
      isPeopled: script.isPeopled,
      setting,
      width,
      height,
      seed,
      further,
      isStoodOn,
      isMoonless: isGoing || hasMoon || script.roles.some(({ name }) => name === 'planet'),
      isAfloat: /^(?:water|cliff|bridge|deck)$/.test(script.ground),
      things: script.roles.flatMap(({ name, isHidden }) => (OWN.test(name) && !isHidden ? name : [])),
    });
  // A horse is the same with its rider and without.
  const isNear = (id: number) =>
    nearest * angle.unit * Math.max(1, script.roles[id]!.high) > 1.2 &&
    isAlive(script.roles[id]!.name) &&
    Object.values(looks[id]!).reduce((sum, { count = 1 }) => sum + count, 0) <= FEW;
  const riderOf = (told: string) => {
    const rider = script.roles.findIndex(({ mount }) => mount === told);
    return rider < 0 ? undefined : rider;
  };
  const isPassed = (isGoing || script.isOrbited) && !script.isIndoors && !(isFramed && !script.stride);
  const [drawing, more, puppets, moon] = await Promise.all([
    plateFor(0),
    isPassed ? plateFor(1) : undefined,
    Promise.all(
      script.roles.map(async (role, id) => {
        const { told, nth } = role;
        // An army has one uniform.
        const isUniform = role.isCrowd && /^(?:soldier|knight|warrior)$/.test(role.noun);
        return Object.keys(looks[id]!).length
          ? ((await propOf(
              role,
              Object.keys(looks[id]!),
              isNight && !(script.isOpposite && role.name === 'writing'),
            )) ??
              artist.puppet({
                like: role.like,
                told,
                setting: script.setting,
                isNear: isNear(id),
                unit: Math.min(
                  isNear(id) ? FINE : TALL,
                  angle.unit * height * Math.max(1.1, nearest) * (role.scale ?? 1),
                ),
                seed: seed + (nth ?? 0) * 17 + (role.before ?? riderOf(told) ?? id),
                nth: isUniform ? undefined : nth,
                looks: looks[id]!,
                props,
              }))
          : null;
      }),
    ),
    hasMoon ? moonShape() : undefined,
  ]);
  const standing = start.filter(({ held, seen }, id) => {
    const { isHidden, isBackdrop } = script.roles[id]!;
    return held === undefined && seen > 0 && !isHidden && !isBackdrop;
  });
  const pieces = await piecesFor(script.ground, {
    isNight,
    hasEdge: script.hasEdge ?? false,
    isHanging: script.isHanging,
    stride: script.stride,
    isAlley,
    houses: Math.min(
      1,
      ...script.roles.flatMap(({ told, high }, id) =>
        isGiant(told) && script.beats.some(({ by }) => by.includes(id)) ? (0.55 * high) / HIGH : [],
      ),
    ),
    hill: isOnHill(script)
      ? {
          from: Math.min(...standing.map(({ x }) => x)) - 0.6,
          to: Math.max(...standing.map(({ x }) => x)) + 0.6,
        }
      : undefined,
    isDusk: /\b(?:dusk|dawn|sunset|sunrise|evening)\b/.test(script.setting),
    hasPlatform: script.hasPlatform,
    hasTowpath: script.roles.some(({ isAshore }) => isAshore),
    isSandy: /\b(?:beach|desert)\b/.test(script.setting),
    isSnowy: /\b(?:snow|ice|icy|glacier)/.test(script.setting),
    isPaved: /\b(?:city|town|street|road|highway|motorway)\b/.test(script.setting),
    hasRails:
      script.roles.some(({ name }) => name === 'train') &&
      script.ground === 'flat' &&
      !isInTown &&
      !/\b(?:station|platform)\b/.test(script.setting),
    isRoad: isInTown && script.ground === 'flat' && !/\bsnow/.test(script.setting),
  });
  // What the land has already isn't there twice, unless somebody does something with it.
  const isIdle = (id: number) =>
    !script.beats.some(({ by, to = [], what }) => [...by, ...to, what].includes(id)) &&
    !script.roles.some(
      ({ on, inside, tether, beside, isLeaning }) => [on, inside, tether].includes(id) || (isLeaning && beside === id),
    );
  // Lands are drawn without a planet where the film has one.
  for (const [id, { name, isAflame, high }] of script.roles.entries())
    if (drawing.shows.includes(name) && name !== 'planet' && high > 1 && !isAflame && script.beats.length && isIdle(id))
      start[id]!.seen = 0;
  // Legs are hidden below a long dress, and its hem is near the ground.
  for (const [id, puppet] of puppets.entries())
    for (const moments of isPerson(script.roles[id]!) ? Object.values(puppet?.looks ?? {}) : []) {
      // Both feet are off the ground only for a moment.
      if (moments.length > 1) for (const moment of moments) moment.y -= 0.7 * Math.max(0, moment.y - moment.height);
    }
  // By night a room is lit, unless it is said to be dark.
  const isDark =
    script.isIndoors &&
    !script.picture &&
    /\b(?:dark|darkness|unlit)\b/.test(script.setting) &&
    // Where the lights go out, they were lit before.
    !script.beats.some(({ deed }) => deed === 'snuff');
  const isSnowy = drawing.place === 'street' && /\bsnow/.test(script.setting);
  return {
    script,
    start,
    puppets,
    plate: {
      ...drawing,
      ...(isSnowy && { picture: await snowed(drawing.picture) }),
      ...(isDark && { picture: await darkened(drawing.picture) }),
      ...(script.isOpposite && { isIndoors: false }),
      ...(more && { others: [isSnowy ? await snowed(more.picture) : more.picture] }),
      pieces,
      moon,
      earth: isEarthrise(script.setting) ? await earthShape() : undefined,
      isMoonHuge: /\b(?:huge|giant|enormous|big|massive) (?:[\w-]{2,10} )?moon\b/.test(script.setting),
      hasSun: isGoing && drawing.isWet && /\bsun(?:set|rise)\b/.test(script.setting),
      rotors: await Promise.all(script.roles.map(role => rotorOf(role, isNight))),
      wagon: script.roles.some(({ name }) => name === 'train') ? await wagonShape(isNight) : undefined,
      isAblaze: /\b(?:burning|blazing|flames|on fire)\b/.test(script.setting),
      isFoggy: /\b(?:fog|foggy|mist|misty|haze)\b/.test(script.setting),
    },
    angle,
  };
}
