/*
 * Checks bounds and distances of movement, not drawings: where a thing ends up and how large it is
 * at chosen stages of its way. The picture is one wide and x marks a thing's middle, so half its
 * scaled width on either side must still fit. The first tests place single units with
 * `moveOnJourney`; the last compares the begin and end of a plan from `planWalk`.
 */
import type { PlacedUnit } from './arranging/unit';
import { moveOnJourney } from './journeys';
import { planWalk } from './walking';

const placed = (x: number, wide: number, high: number): PlacedUnit => ({
  unit: { name: 'wolf', wide, high, where: 'ground', loose: [], draw: () => [] },
  x,
  foot: 0.6,
  scale: 0.3,
});

test.each<[string, PlacedUnit[]]>([
  ['one that fills the picture', [placed(0.5, 3.2, 1.8)]],
  ['several side by side', [placed(0.2, 1.2, 0.5), placed(0.8, 1.2, 0.5)]],
])('animals that cross the picture stay within it and get far: %s', (_, group) => {
  const at = (across: number, up?: number) =>
    group.map(one => moveOnJourney(one, { across, up }, { group, ground: 0.5, depth: 0.56 }));
  for (const { x, foot, scale, unit } of [at(-1), at(1), at(0, 1)].flat()) {
    expect(x - (unit.wide * scale) / 2).toBeGreaterThan(0);
    expect(x + (unit.wide * scale) / 2).toBeLessThan(1);
    expect(foot - unit.high * scale).toBeGreaterThan(0);
  }
  // The wide one is 0.96 across and shrinks to 0.44, which leaves a reach of 0.21 each way, so it
  // travels 0.42. The pair shrinks to 0.58 and travels 0.28.
  expect(at(1)[0]!.x - at(-1)[0]!.x).toBeGreaterThan(0.2);
});

test.each([0.03, 0.97])('a thing at %d, near the edge, stays visible while it tips over', x => {
  const one = placed(x, 0.4, 0.8);
  expect(moveOnJourney(one, { tipped: 80 }, { group: [one], ground: 0.5, depth: 0.56 }).scale).toBeGreaterThan(0.05);
});

test.each([0.2, 0.8])('an animal that runs into a thing stops before it, from %d', from => {
  const obstacle = placed(0.5, 0.5, 1);
  const at = (way: number, after = 0) => {
    const one = placed(from, 0.4, 0.8);
    const into = { name: 'wolf', way, after };
    return moveOnJourney(one, { into }, { group: [one], ground: 0.5, depth: 0.56, obstacle }).x;
  };
  // From the left, the distances are 0.37 at the start, 0.108 at the hit and 0.148 after bouncing
  // back.
  const distances = [at(0), at(1), at(1, 1)].map(x => Math.abs(x - 0.5)) as [number, number, number];
  expect(distances[0]).toBeGreaterThan(distances[1] + 0.1);
  expect(distances[2]).toBeGreaterThan(distances[1]);
  expect(distances[1]).toBeGreaterThan(0.09);
});

const person = (x: number, gait?: 'walk' | 'run'): PlacedUnit => {
  const one = placed(x, 0.4, 1);
  return { ...one, unit: { ...one.unit, name: 'person', gait } };
};

const broom = placed(0.5, 1, 1);
const flying: PlacedUnit = { ...broom, unit: { ...broom.unit, name: 'broom', where: 'sky', isTaken: true } };

test.each<[string, PlacedUnit[], string]>([
  ['a person who walks past another one', [person(0.2, 'walk'), person(0.8)], ''],
  ['two people who run', [person(0.4, 'run'), person(0.6, 'run')], ''],
  ['a witch on a flying broom', [flying], ''],
  ['a wolf that follows a person', [person(0.3, 'walk'), placed(0.6, 1, 0.5)], 'wolf'],
])('walkers go forward, keep their distance and stay in the picture: %s', (_, there, follower) => {
  const journeyOf = ({ unit }: PlacedUnit) => (unit.name === follower ? { across: 0 } : undefined);
  const at = (part: number) => {
    const { walkerAt, passed = 0 } = planWalk(there, { part, steps: 5, isRoom: false, follower, journeyOf })!;
    return { passed, walkers: there.flatMap(one => walkerAt(one) ?? []) };
  };
  const [begin, end] = [at(0), at(1)];
  const way = end.walkers[0]!.x - begin.walkers[0]!.x;
  expect(way + end.passed).toBeGreaterThan(0.2);
  end.walkers.forEach(({ x, unit, scale }, i) => {
    expect(x - begin.walkers[i]!.x).toBeCloseTo(way);
    expect(x + (unit.wide * scale) / 2).toBeLessThan(1);
  });
  // The wolf begins to the right of the person, so the plan itself has to put it behind.
  if (follower) expect(end.walkers[1]!.x).toBeLessThan(end.walkers[0]!.x);
});
