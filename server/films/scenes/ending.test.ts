/*
 * Plays whole wishes through to their end and collects complaints as text, so that a failing test
 * says what went wrong. Each scene is set out once, and worldAt is then asked for the moment just
 * before a beat is over and for the last moment of the film. ENDS judges the beats, hangingIn
 * judges the final picture, and faultsOf joins both into one list that has to be empty.
 */
import { isAlive } from '../doers';
import { scenesIn } from '.';
import { setOut } from './placing';
import type { Beat, Deed, Script } from './script';
import { worldAt } from './staging';
import { canFly, levelAt, reach, right, topOf, type World } from './world';

/** Looks at finished films from outside: what was to be done has been done, and nobody hangs in the air. */

const SECONDS = 5;

/**
 * Distance counts sideways only, with 0.75 to spare beyond the reach of the two, so one who stands
 * above the other is still near.
 */
const nearTo = (world: World, id: number, other: number) =>
  Math.abs(right(world, id).x - right(world, other).x) < reach(world, id, other) + 0.75;
/** How each of these has to have ended, a moment before the next thing is done. */
const ENDS: Partial<Record<Deed, (world: World, beat: Beat) => boolean>> = {
  // Without anybody to approach, each is compared with itself, at a distance of 0.
  approach: (world, { by, to = [] }) => by.every(id => nearTo(world, id, to[0] ?? id)),
  hug: (world, { by, to = [] }) => nearTo(world, by[0]!, to[0] ?? by[1] ?? by[0]!),
  give: (world, { what, to = [] }) => right(world, what!).held === to[0],
  take: (world, { by, what }) => right(world, what!).held === by[0],
  enter: (world, { by }) => by.every(id => right(world, id).seen < 0.2),
  sink: (world, { by }) => by.every(id => right(world, id).y < -0.2),
  burst: (world, { by }) => by.every(id => right(world, id).seen === 0),
  vanish: (world, { by }) => by.every(id => right(world, id).seen < 0.2),
  appear: (world, { by }) => by.every(id => right(world, id).seen > 0.8),
  become: (world, { by, to = [] }) => right(world, by[0]!).seen < 0.2 && right(world, to[0]!).seen > 0.8,
  leave: (world, { by }) => by.every(id => Math.abs(right(world, id).x) > 1.5),
};
/** They are meant to be up there. */
const ALOFT = new Set<Deed>('hover dangle soar beam hop climb leap juggle leave cast cradle'.split(' ') as Deed[]);

function hangingIn(script: Script, world: World): string[] {
  return world.bodies.flatMap((body, id) => {
    const role = script.roles[id]!;
    // One of these reasons is enough to be excused, and being the target of an ALOFT deed counts
    // as much as doing it.
    const isMeant =
      !isAlive(role.name) ||
      canFly(role) ||
      body.held !== undefined ||
      body.under !== undefined ||
      body.seen < 0.5 ||
      role.isFloating ||
      role.pillion !== undefined ||
      script.beats.some(({ deed, by, to = [] }) => ALOFT.has(deed) && [...by, ...to].includes(id));
    const high = body.y - levelAt(script.ground, body.x);
    // Standing on somebody is no hanging. On a body 1.5 wide the middle may be up to 1.1 away (0.6
    // * 1.5 + 0.2), and the feet less than 0.4 from its top.
    const isBorne = world.bodies.some(
      (other, one) =>
        one !== id &&
        Math.abs(other.x - body.x) < 0.6 * script.roles[one]!.wide + 0.2 &&
        Math.abs(topOf(world, one) - body.y) < 0.4,
    );
    return isMeant || high < 0.15 || isBorne ? [] : `${role.noun} hangs ${high.toFixed(1)} above the ground`;
  });
}

function faultsOf(wish: string): string[] {
  // A wish without scenes gets one empty script, so that it is reported as "no stage" and doesn't
  // pass with no faults at all.
  return (scenesIn(wish, 2) ?? [{} as Script]).flatMap(script => {
    if (!script.roles) return `${wish}: no stage`;
    const start = setOut(script, SECONDS);
    const faults = script.beats.flatMap(beat => {
      // A beat that lasts until 0.5 of the film is looked at after 2.495 seconds, a little before
      // the next one can undo it. Deeds that ENDS doesn't know give undefined, which isn't false,
      // and so they pass.
      const world = worldAt(script, start, beat.till * SECONDS * 0.998, SECONDS, 2);
      return ENDS[beat.deed]?.(world, beat) === false ? `${beat.told ?? ''} (${beat.deed}) doesn't end` : [];
    });
    const last = worldAt(script, start, SECONDS, SECONDS, 2);
    // The sum is finite only if both numbers are, so one test finds NaN or Infinity in either.
    const lost = last.bodies.flatMap(({ x, y }, id) =>
      Number.isFinite(x + y) ? [] : `${script.roles[id]!.noun} is nowhere`,
    );
    const isOnGround = !/^(?:air|below|water|roofs|gaps)$/.test(script.ground);
    return [...faults, ...lost, ...(isOnGround ? hangingIn(script, last) : [])].map(fault => `${wish}: ${fault}`);
  });
}

test.each([
  ['a woman walks up to a man and gives him a letter'],
  ['a thief takes a crown from the table and runs away'],
  ['a boy hugs a robot, then it explodes'],
  ['a ship sinks in a storm'],
  ['a witch turns a prince into a frog'],
  ['a man sits down on a bench, then he walks to a dog'],
  ['a train leaves the station, a man runs after it waving his hat'],
  ['two detectives chase a thief across the rooftops, he drops a bag of money'],
  ['a vampire turns into a bat and flies out of the window'],
  ['a cowboy rides into town, gets off his horse and walks into the saloon'],
  ['a man climbs up and waves'],
  ['a wolf pack surrounds a girl, a hunter shoots'],
  ['a pirate jumps onto a ship and fights another pirate'],
  ['a genie comes out of a lamp and disappears'],
])('everything is done in the end, and nobody hangs in the air: %s', wish => {
  expect(faultsOf(wish)).toEqual([]);
});
