/*
 * Works out where everybody is, and how they look, at one moment of a film from the script, the
 * start bodies and the time. worldAt has playedAt run the beats twice, one step apart, and gives
 * both results to striding for the legs. playedAt works on copies of the start bodies: it sets up
 * those whose entrance is still to come, then plays the beats that have begun, then settles ropes,
 * hearths, rocking chairs and pillion riders. A body's height counts from the ground beneath it
 * until worldAt adds the level of the ground, so the order of steps there matters.
 */
import { raised } from '../../drawing/habits';
import type { ThingName } from '../../drawing/things';
import { table } from '../../kit/table';
import { isAlive } from '../doers';
import { within } from '../grips';
import { atWindows } from './aboard';
import { DROPS } from './bodies';
import { plays } from './deeds';
import { OPENED } from './deeds/changing';
import { AIRBORNE } from './deeds/crashing';
import { isCutInAir } from './deeds/cutting';
import { COMET } from './deeds/going';
import { isOwnPicture, letGo } from './deeds/grasp';
import { roped } from './deeds/hoisting';
import { atOpposite } from './deeds/windowing';
import { handInHand } from './handInHand';
import { hasMirrorball } from './mirrorball';
import { orbited } from './orbit';
import { atMirrors } from './reflections';
import { CARRIER } from './relating';
import { partOf, roundAt } from './rounds';
import type { Deed, Region, Script } from './script';
import { STEP, striding } from './striding';
import { MOUNT, VEHICLE } from './verbs/told';
import { watching } from './watching';
import { type Body, isPerson, levelAt, type World } from './world';

/** Tells where everybody is at any moment of a film. */

/** Whoever does this first isn't there before, or is there in another way. */
const ENTERING = new Set<Deed>(
  'crash break arrive hop drop close juggle exit go fall climb emerge land leap swoop catch appear wake stand become don kindle grow work haul dangle open turn write shake shelter pass'.split(
    ' ',
  ) as Deed[],
);

/**
 * Asked only of a crash that hits nothing and hasn't begun. Names that match have that crash
 * played ahead of time, at its very start; others stay where the film put them.
 */
const isFromAbove = (name: string) => COMET.test(name) || AIRBORNE.test(name);
/**
 * Whole names only, so a longer name with one of these in it doesn't count. worldAt asks this
 * before it asks `raised`, so a name that is in both is borne and not reached out.
 */
const BLADES =
  /^(?:sword|katana|knife|dagger|machete|axe|rollingpin|fryingpan|baseballbat|warclub|hammer|staff|spear|trident|scythe|pickaxe|broom|shovel|rake)$/;
const ROUND =
  /^(?:tiara|crown|coin|egg|apple|orange|tomato|ball|football|basketball|rock|wheel|pumpkin|barrel|snowball|globe)$/;
/** Where these burn, by parts of their drawings without flames. */
const HEARTHS = table<Readonly<Record<string, Region>>>({
  campfire: [0.1, -4, 0.9, 0.5],
  fireplace: [0.32, 0.42, 0.68, 0.94],
});

/**
 * Only the sources are joined, so a flag on either pattern would not come along.
 */
const MOVING = new RegExp(`${VEHICLE.source}|${MOUNT.source}`);

/** Whoever is on a ship goes where it goes. */
function carried({ roles, bodies }: World, play: () => void) {
  // These are copies, because a deed writes to the bodies themselves. Only the difference it makes
  // is handed on, so whoever rides keeps their own distance: a vehicle that goes from 1 to 1.3
  // takes a dog at 0.9 to 1.2.
  const before = bodies.map(({ x, y }) => ({ x, y }));
  play();
  // Whatever flies takes along who sits on it.
  for (const [id, { on, name }] of roles.entries())
    if (on !== undefined && name !== 'person' && !CARRIER.test(roles[on]!.name) && MOVING.test(roles[on]!.name)) {
      bodies[id]!.x += bodies[on]!.x - before[on]!.x;
      bodies[id]!.y += bodies[on]!.y - before[on]!.y;
      bodies[id]!.side = bodies[on]!.side;
    } else if (on !== undefined && CARRIER.test(roles[on]!.name)) {
      // Of a CARRIER only the way along x is handed on; height and side stay as the deed left
      // them.
      bodies[id]!.x += bodies[on]!.x - before[on]!.x;
      // They are no nearer than that is.
      if (bodies[on]!.wide < 0.95) bodies[id]!.seen = 0;
    } else if (on !== undefined && roles[id]!.spot && isPerson(roles[on]!)) {
      // Nor does anybody leave behind what sleeps on their shoulder.
      bodies[id]!.x += bodies[on]!.x - before[on]!.x;
      bodies[id]!.y += bodies[on]!.y - before[on]!.y;
    }
}

/** What goes its own way leaves whoever had it. */
function lost(world: World, id: number) {
  // What nobody holds is left alone, and so is whoever is alive. The owner is read before letGo
  // undoes the hold, as the thing then starts on the ground at the owner's place and faces the
  // same way.
  const body = world.bodies[id]!;
  const owner = body.held;
  if (owner === undefined || isAlive(world.roles[id]!.name)) return;
  letGo(world, id);
  Object.assign(body, { x: world.bodies[owner]!.x, y: 0, z: 1, side: world.bodies[owner]!.side, seen: 1 });
}

/** Where everybody is then; whoever is on the way by then moves their legs, whatever their hands do. */
export function worldAt(script: Script, start: readonly Body[], time: number, total: number, half: number): World {
  const world = playedAt(script, start, time, total, half);
  // There is nothing before the first step of a film that doesn't loop, so the moment after it is
  // compared instead, and the step is negative to say so. A loop looks back even at time 0, which
  // means that playedAt is then asked for a time below zero.
  const isFirst = time < STEP && !script.isLoop;
  striding(world, playedAt(script, start, isFirst ? time + STEP : time - STEP, total, half), isFirst ? -STEP : STEP);
  const part = partOf(script, time / total);
  if (!script.isOpposite) watching(world, script.beats, part);
  handInHand(world, script.beats);
  atMirrors(world, script, part);
  if (script.isOrbited) orbited(world, part);
  if (hasMirrorball(script.setting)) world.effects.push({ kind: 'mirrorball', x: 0, y: 0, size: 1, part: 1 });
  // What is laid over a hand needs one that is held out.
  for (const [id, { held, seen }] of world.bodies.entries()) {
    // This is the pose of the holder, not of what is held. Only a standing pose or none gives way
    // to 'offer', so a pose that a deed chose stays. It is set before the loop below, which then
    // finds neither and leaves the hand held out.
    const pose = held === undefined ? undefined : world.bodies[held]!.look.pose;
    const isShown = held !== undefined && seen > 0 && isOwnPicture(world, id) && world.roles[id]!.wornBy !== held;
    if (isShown && isPerson(world.roles[held]!) && (pose === 'stand' || pose === undefined))
      world.bodies[held]!.look = { ...world.bodies[held]!.look, pose: 'offer' };
  }
  // Whole words of the setting count: "storm" does, "stormy" doesn't.
  const isStormy = /\b(?:storm|thunderstorm|waves|hurricane)\b/.test(script.setting);
  for (const [id, body] of world.bodies.entries()) {
    // What is round rolls as far as it gets.
    const { name, high } = script.roles[id]!;
    // Rolling without slipping: the way from the start, divided by the radius, is the turn in
    // radians. A ball 0.5 high that has gone 0.5 has a radius of 0.25, so it turns by 2 radians,
    // about 115 degrees. A turn that is already set stays. This must come before the ground's
    // level is added, because 0.2 is meant as a height above the ground.
    if (ROUND.test(name) && body.held === undefined && body.y < 0.2 && !body.turn)
      body.turn = (180 / Math.PI) * ((body.x - start[id]!.x) / (0.5 * high));
    // From here on the height is no longer counted from the ground under the body.
    body.y += levelAt(script.ground, body.x);
    // Whatever floats is never still.
    if (script.ground === 'water' && body.under === 0 && !isAlive(script.roles[id]!.name)) {
      // A whole number of swings fits into the film, so its end meets its beginning: 6 seconds
      // give round(2.3) = 2 swings, and a very short film still gets one. Adding the id keeps two
      // things from swaying in step.
      const swell = (2 * Math.PI * Math.max(1, Math.round(total / 2.6)) * time) / total + id;
      body.turn += (isStormy ? 7 : 1.6) * Math.sin(swell);
      body.y += (isStormy ? 0.05 : 0.012) * script.roles[id]!.high * Math.sin(swell + 1.2);
    }
    // Again whole swings, at least one, so that there is no jump where the film starts over.
    // Whatever is held is left out, since it would bob away from the hand.
    if (script.roles[id]!.isFloating && body.held === undefined)
      body.y += 0.05 * Math.sin((2 * Math.PI * Math.max(1, Math.round(total / 3)) * time) / total + id);
    // Whoever has something in their hand shows it.
    const { holds, pose } = body.look;
    // A rider keeps their pose, and so does anybody whose deed gave them another one than
    // standing.
    if (holds && (pose === 'stand' || pose === undefined) && !body.look.mount)
      body.look = {
        ...body.look,
        // Nobody has a blade before their face.
        pose: BLADES.test(holds)
          ? 'bear'
          : raised.has(holds as ThingName) || /^(?:lantern|torch|candle|flashlight)!?$/.test(holds)
            ? 'reach'
            : 'hold',
      };
  }
  return world;
}

/**
 * Plays the script up to one moment, without what worldAt adds. It is called twice for each
 * moment, so nothing may be written to `start`: each body and its look are copied. That copy is
 * shallow, which is why looks are replaced below and not changed in place.
 */
function playedAt(script: Script, start: readonly Body[], time: number, total: number, half: number): World {
  const { roles, beats, ground, isLoop = false, isIndoors = false } = script;
  const world: World = {
    roles,
    ground,
    time,
    total,
    half,
    isLoop,
    stride: script.stride,
    isIndoors,
    drop: DROPS[ground] ?? 0,
    effects: [],
    bodies: start.map(body => ({ ...body, look: { ...body.look } })),
  };
  // Comes before the beats, so that deeds start out from the places it gives.
  if (script.isOpposite) atOpposite(world);
  const part = partOf(script, time / total);
  const begun = new Set<number>();
  const played: (() => void)[] = [];
  for (const beat of beats) {
    // A loop asks roundAt with the plain share of the film's time, and may be told that somebody
    // is on the way back. Otherwise `own` is how far the beat has got between its own beginning
    // and end.
    const { own, isReturning } = isLoop
      ? roundAt(beat, time / total)
      : { own: within(part, beat.from, beat.till), isReturning: false };
    // What was in something is seen as soon as it does anything.
    if (own > 0)
      for (const id of beat.by) if (roles[id]!.inside !== undefined) world.bodies[id]!.seen = Math.min(1, own * 7);
    // These deeds change what they are done to, so whether it is the first time is asked of that
    // and not of the doer. Somebody who has walked already can still open an umbrella that nobody
    // has touched.
    const isToThing = /^(?:become|kindle|work|close|open|break)$/.test(beat.deed);
    // What is passed on to somebody isn't theirs before.
    const isPassedOn =
      beat.what !== undefined && beats.some(one => one !== beat && one.what === beat.what && one.from < beat.from);
    // `begun` holds whoever had a part in a beat further up the list, whether or not its time has
    // come. So at most the first beat of somebody can set up how they are before it; a later one
    // would overrule where the earlier beat has to begin.
    const isFirst =
      !isPassedOn &&
      !(isToThing ? (beat.to ?? []) : beat.deed === 'haul' ? [...beat.by, ...(beat.to ?? [])] : beat.by).some(id =>
        begun.has(id),
      );
    // Kept as a function because beats that have begun are played only after all of them were
    // looked at. The flag for returning is therefore set within it; set outside, each deed would
    // see the value of the last beat.
    const play = () => {
      world.isReturning = isReturning;
      // "His crown rolls down the stairs": it is on his head until then.
      if (own > 0 && /^(?:climb|go|approach|leave)$/.test(beat.deed)) for (const id of beat.by) lost(world, id);
      const before = world.effects.length;
      carried(world, () => plays[beat.deed]?.(world, beat, own));
      // The effects that this beat has added get the distance of its first doer. A beat without a
      // doer looks up -1, finds no body and leaves them as they are.
      const far = world.bodies[beat.by[0] ?? -1]?.far;
      if (far !== undefined) for (const effect of world.effects.slice(before)) effect.far = far;
    };
    // Beats that have begun wait for the end of the loop. One that hasn't is played right here, at
    // its very start, if it is an entrance by the tests below: somebody who climbs down is set up
    // at once, somebody who climbs up just stands where they were put. As these run first,
    // whatever has begun is laid over them.
    if (own > 0) played.push(play);
    // How it is before that has no say in what is done by then.
    else if (
      isFirst &&
      ENTERING.has(beat.deed) &&
      (beat.deed !== 'work' || beat.way === 'up') &&
      (beat.deed !== 'shake' || beat.pose === 'tail') &&
      (beat.deed !== 'turn' || !beat.pose) &&
      (beat.deed !== 'open' || ['umbrella', ...OPENED].includes(roles[beat.to?.[0] ?? -1]?.name ?? '')) &&
      (beat.deed !== 'break' || isCutInAir(beat, roles)) &&
      (beat.deed !== 'crash' || (!beat.to?.length && isFromAbove(roles[beat.by[0] ?? -1]?.name ?? ''))) &&
      (beat.deed !== 'haul' || beat.what !== undefined || /^(?:back|shoulders)$/.test(beat.pose ?? '')) &&
      (beat.deed !== 'climb' || beat.way === 'down') &&
      (beat.deed !== 'go' || /^(?:past|air|water)$/.test(beat.way ?? '')) &&
      (beat.deed !== 'hop' || (!beat.to?.length && (beat.way === 'up' || beat.way === 'over'))) &&
      (beat.deed !== 'fall' || beat.way === 'air' || beat.way === 'onto')
    )
      play();
    // Whoever is chased is on the way as well.
    for (const id of [...beat.by, ...((beat.deed === 'chase' && beat.to) || [])]) begun.add(id);
  }
  for (const play of played) play();
  for (const effect of world.effects) {
    const other = effect.whom === undefined ? undefined : world.bodies[effect.whom]!;
    // The aim lies a quarter of the way beyond the other one: from 0 towards somebody at 2 it goes
    // to 2.5.
    if (other) effect.to = { x: other.x + 0.25 * (other.x - effect.x), y: other.y - 0.1 };
  }
  for (const [id, { tether }] of roles.entries()) {
    if (tether === undefined) continue;
    const body = world.bodies[id]!;
    // Once such a beat has begun the rope stays off, also after the beat is over, as only its
    // beginning is compared.
    const isGone = beats.some(
      ({ deed, by, from }) => part > from && by.includes(id) && /^(?:leave|soar|vanish|go)$/.test(deed),
    );
    if (body.held === undefined && !body.isLoose && !isGone && body.seen > 0.5)
      roped(world, tether, { x: body.x, y: body.y + 0.1 * roles[id]!.high });
  }
  // Its flames are the film's own, as long as it burns.
  for (const [id, { name }] of roles.entries()) {
    const body = world.bodies[id]!;
    const hearth = HEARTHS[name];
    // A fire whose drawing has lost its flames already is skipped, so a deed that put it out isn't
    // undone here.
    if (!hearth || body.look.less?.includes('flame')) continue;
    Object.assign(body, { flames: 1, aflame: hearth, shine: Math.max(0.3, body.shine) });
    body.look = { ...body.look, less: ['flame'] };
    world.effects.push({ kind: 'embers', x: body.x, y: body.y + 0.5 * roles[id]!.high, size: 0.8, part: 1 });
  }
  for (const [id, { isAdrift }] of roles.entries())
    if (isAdrift) {
      // Over the film it drifts from a quarter of a unit left of its place to a quarter right of
      // it, and is exactly there halfway.
      const body = world.bodies[id]!;
      body.x += 0.5 * (part - 0.5);
      body.y += 0.02 * Math.sin((2 * Math.PI * Math.round(total / 2) * time) / total + id);
    }
  // A turn that a deed has given stays; only people without one are shown from behind.
  for (const [id, { isTurned }] of roles.entries())
    if (isTurned && isPerson(roles[id]!) && !world.bodies[id]!.look.turn)
      world.bodies[id]!.look = { ...world.bodies[id]!.look, turn: 'behind' };
  atWindows(world);
  for (const [id, { on }] of roles.entries())
    if (on !== undefined && roles[on]!.name === 'rockingchair') {
      // Chair and sitter get the same turn, at most 5 degrees either way, in a whole number of
      // swings. The sitter also shifts by up to 0.02 with it.
      const turn = 5 * Math.sin((2 * Math.PI * Math.max(1, Math.round(total / 2.4)) * time) / total);
      for (const one of [id, on]) world.bodies[one]!.turn += turn;
      world.bodies[id]!.x += 0.004 * turn;
    }
  for (const [id, { pillion }] of roles.entries())
    if (pillion !== undefined) {
      // Behind the other, and a little higher; on a slope they lean as one.
      const front = world.bodies[pillion]!;
      // A lantern stands at the front of the boat.
      if (!isPerson(roles[id]!)) {
        // It stands ahead on the side that the boat faces. The hold is cleared, or worldAt would
        // take it for something in a hand.
        const prow = { x: front.x + 0.62 * front.side, y: front.y + 0.3, z: front.z + 0.1, turn: front.turn };
        Object.assign(world.bodies[id]!, prow, { side: front.side, held: undefined });
        continue;
      }
      // The seat behind is turned along with the front one. Facing right on level ground it is 0.3
      // back and 0.24 up; with a turn of -30 the lean is 30 degrees, and the same seat is about
      // 0.38 back and 0.06 up.
      const lean = (-front.turn * Math.PI) / 180;
      const isIn = /(?:boat|canoe|convertible)$/.test(roles[pillion]!.mount ?? '');
      const [back, up] = isIn ? [-0.36 * front.side, 0.16] : [-0.3 * front.side, 0.24];
      const x = front.x + back * Math.cos(lean) - up * Math.sin(lean);
      // worldAt will add the ground's level at each one's own x. This takes out the difference
      // beforehand, so both are measured from the ground under the front one; without it the rider
      // would sink or rise on a slope.
      const drop = levelAt(world.ground, front.x) - levelAt(world.ground, x);
      Object.assign(world.bodies[id]!, {
        x,
        y: front.y + drop + back * Math.sin(lean) + up * Math.cos(lean),
        turn: front.turn,
        z: front.z - 0.1,
        side: front.side,
        look: { ...world.bodies[id]!.look, pose: isIn ? 'sit' : 'ride' },
        pace: 0,
      });
    }
  return world;
}
