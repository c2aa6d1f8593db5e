/*
 * Plays wishes as five-second films and samples them. Each wish is read into a script, `setOut`
 * gives the bodies to start with, and `worldAt` is asked for the world at many moments. A role's
 * place in `script.roles` is also its body's place in `bodies`, and the tests rely on that to tell
 * whose position they compare. They look for feet that slide, effects that miss their target,
 * things that don't sink and loops that don't close.
 */
import { formsOf } from '../clauses';
import { scenesIn } from '.';
import { unplayedIn } from './account';
import { setOut } from './placing';
import { inRound } from './rounds';
import type { Script } from './script';
import { worldAt } from './staging';
import { verbs } from './verbs';
import { isPerson } from './world';

const SECONDS = 5;
const sceneOf = (wish: string): Script => {
  const [script] = scenesIn(wish, 1) ?? [];
  if (!script) throw new Error(`No scene: ${wish}`);
  return script;
};

/** Those who get on while their legs stand still. */
function glidersIn(script: Script): string[] {
  const start = setOut(script, SECONDS);
  const gliders = new Set<string>();
  let last = worldAt(script, start, 0, SECONDS, 2);
  for (let i = 1; i <= 15; i++) {
    const world = worldAt(script, start, (i / 15) * SECONDS, SECONDS, 2);
    for (const [id, { x, y, look, held, seen, turn, under, isSeated }] of world.bodies.entries()) {
      const before = last.bodies[id]!;
      // Speed per second: samples are a third of a second apart, so a shift of 0.2 gives 0.6,
      // which is over the 0.4 allowed below.
      const far = Math.abs(x - before.x) / (SECONDS / 15);
      // Whoever rides, is held, sits or turns may move without taking steps, so they don't count.
      const isOnFoot =
        isPerson(script.roles[id]!) && !look.mount && held === undefined && under === undefined && !isSeated && !turn;
      // Both samples need the same pose, near the ground and more than half visible. Otherwise a
      // landing or a change of pose between them would look like a slide.
      const isSame = look.pose === before.look.pose && seen > 0.5 && before.seen > 0.5 && y < 0.05 && before.y < 0.05;
      if (
        isOnFoot &&
        isSame &&
        far > 0.4 &&
        far < 5 &&
        /^(?:stand|ponder|offer|hold|reach|eat|ease)$/.test(look.pose ?? 'stand')
      )
        gliders.add(`${script.roles[id]!.noun}: ${look.pose} at ${(i / 15).toFixed(2)}`);
    }
    last = world;
  }
  return [...gliders];
}

test('whatever is done, nobody glides, and something of it is seen', () => {
  const faults: string[] = [];
  const unseen: string[] = [];
  for (const [form, { verb, kind }] of formsOf(verbs) as Iterable<[string, { verb: string; kind: string }]>) {
    if (kind !== 'one') continue;
    const wishes = ['', ' a ball to a wolf', ' fire at a door'].map(rest => `a knight ${form}${rest}`);
    // Stays undefined while no wish gives any beats, so such a verb isn't reported. One wish with
    // nothing left unplayed is enough to count as seen.
    let isSeen: boolean | undefined;
    for (const wish of wishes) {
      const [script] = scenesIn(wish, 1) ?? [];
      if (!script?.beats.length) continue;
      faults.push(...glidersIn(script).map(one => `${wish} (${one})`));
      isSeen = isSeen || !unplayedIn(script).length;
    }
    if (isSeen === false) unseen.push(verb);
  }
  expect({ faults, unseen }).toEqual({ faults: [], unseen: [] });
});

test.each([
  ['a dragon lands on a tower and breathes fire on the soldiers', 'fire', 'soldier'],
  ['a dragon breathes fire at a knight', 'fire', 'knight'],
  ['an archer shoots an arrow at a wolf', 'shot', 'wolf'],
  ['a wizard throws a fireball at a troll', 'ball', 'troll'],
  ['a witch casts a spell on a frog', 'magic', 'frog'],
])('what is aimed meets whoever it is meant for: %s', (wish, kind, noun) => {
  const script = sceneOf(wish);
  const start = setOut(script, SECONDS);
  // One sample every 0.1 seconds. Each matching effect with a target gives one boolean: whether it
  // ends on a role of that noun at that same moment.
  const hits = Array.from({ length: 50 }, (_, i) => worldAt(script, start, (i / 50) * SECONDS, SECONDS, 2)).flatMap(
    ({ effects, bodies }) =>
      effects
        .filter(one => one.kind === kind && one.to)
        .map(({ to }) =>
          script.roles.some((role, id) => {
            const { x, y } = bodies[id]!;
            // For a role 1 wide the end may be just under 0.5 from its middle.
            return (
              role.noun === noun && Math.abs(to!.x - x) < 0.4 * role.wide + 0.1 && to!.y >= y && to!.y <= y + role.high
            );
          }),
        ),
  );
  // `every` is true for an empty list, so an effect that never shows has to fail by the count.
  expect([hits.length > 0, hits.every(Boolean)]).toEqual([true, true]);
});

test.each([
  ['a queen throws her crown into the river', 'crown'],
  ['a boy throws a stone into the lake', 'stone'],
])('what is thrown into the water falls into it, and is seen as it does: %s', (wish, noun) => {
  const script = sceneOf(wish);
  const start = setOut(script, SECONDS);
  const id = script.roles.findIndex(role => role.noun === noun);
  const worlds = Array.from({ length: 60 }, (_, i) => worldAt(script, start, (i / 60) * SECONDS, SECONDS, 2));
  const splash = worlds.flatMap(({ effects }) => effects.filter(({ kind }) => kind === 'splash'))[0]!;
  // The first moment at which it has left the hand and is lower than the splash. If there is none,
  // the next line throws.
  const below = worlds.find(({ bodies }) => bodies[id]!.held === undefined && bodies[id]!.y < splash.y)!;
  expect(below.bodies[id]!.x).toBeCloseTo(splash.x, 1);
});

test.each([
  'a girl dances, seamless loop',
  'a fox runs through the snow',
  'a boy throws a ball to a dog',
  'a king raises his sword and laughs',
  'a witch stirs her cauldron while bats fly',
])('a loop ends where it began: %s', wish => {
  const script = inRound({ ...sceneOf(wish), isLoop: true, stride: 7 });
  const start = setOut(script, SECONDS);
  const [first, last] = [0, SECONDS - 0.001].map(time => worldAt(script, start, time, SECONDS, 2).bodies);
  for (const [id, body] of last!.entries()) {
    // Whoever only passes is out of the picture then.
    if (Math.abs(body.x) > 2.1 && Math.abs(first![id]!.x) > 2.1) continue;
    // Places count modulo the stride of 7: 1 and -6 are the same. Being 6.98 apart is only 0.02
    // the other way round, hence the smaller of the two.
    const apart = Math.abs(body.x - first![id]!.x) % 7;
    expect(Math.min(apart, 7 - apart)).toBeLessThan(0.05);
    expect(body.y).toBeCloseTo(first![id]!.y, 1);
  }
});
