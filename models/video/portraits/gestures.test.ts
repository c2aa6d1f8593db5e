/*
 * Parses prompts, plans gestures for given people and samples the resulting movements at moments
 * between 0 and 1. The first test measures the arms of a posed figure; the others compare who
 * acts, who is watched, which mood shows and who leaves.
 */
import type { PoseName } from '../../../art/bodies/body';
import { measurePersonInPose } from '../../../art/bodies/measurePersonInPose';
import { applyMovementToStance } from '../../../art/bodies/personMovement';
import type { Point } from '../../../art/bodies/pose';
import type { Face } from '../../../art/heads/face';
import { parseEnglishText } from '../../language/grammar';
import { planGestures } from './gestures';

const face: Face = { hair: 16, hairColour: '#3A2018', skin: '#C98F64', eyes: 6, dress: 'suit', colour: '#3A5A7A' };
const FRAMES = 60;
const planFor = (prompt: string, ...people: { she: boolean }[]) =>
  planGestures(prompt, parseEnglishText(prompt), people);
const [HE, SHE] = [{ she: false }, { she: true }];

/**
 * The hyphen keeps "stands-up" in one piece when the list is split at spaces; the test turns it
 * back into a space.
 */
const gestures = 'argues talks waves claps throws cries bows cheers screams stands-up';
test.each(gestures.split(' '))('arms move visibly, but neither jump nor come apart: a man %s', verb => {
  const distance = ([ax, ay]: Point, [bx, by]: Point) => Math.hypot(ax - bx, ay - by);
  const [man] = planFor(`a man ${verb.replace('-', ' ')}`, HE);
  for (const pose of ['ease', 'sit', 'wave'] satisfies PoseName[]) {
    const frames = Array.from({ length: FRAMES }, (_, i) => {
      const stance = applyMovementToStance({ pose, phase: 0 }, man!.at(i / FRAMES));
      return measurePersonInPose(face, stance).frame.pose.arms;
    });
    // Each arm is an elbow and a hand; only the hands are kept, always far before near.
    const hands = frames.map(([[, far], [, near]]) => [far, near] as const);
    // Because the first frame is cut off, `hands[i]` is the frame before `now`. A large step would
    // be a visible jump.
    const steps = hands.slice(1).flatMap((now, i) => now.map((hand, k) => distance(hand, hands[i]![k]!)));
    const forearms = frames.flatMap(arms => arms.map(([elbow, hand]) => distance(elbow, hand)));
    expect(Math.max(...steps)).toBeLessThan(100);
    expect(Math.min(...forearms)).toBeGreaterThan(28);
    expect(Math.max(...forearms)).toBeLessThan(200);
    // The flat list alternates between far and near, so `i % 2` compares each hand with its own
    // place in the first frame.
    expect(Math.max(...hands.flat().map((hand, i) => distance(hand, hands[0]![i % 2]!)))).toBeGreaterThan(60);
  }
});

test.each([
  ['a girl stands in a dark corridor', [SHE]],
  ['a sad man waits for the bus', [HE]],
  ['four friends round a campfire, one is telling a ghost story and the others are scared', [HE, SHE, HE, HE]],
  ['three witches argue', [SHE, SHE, SHE]],
])('people without an action keep their hands still and move at different moments: %s', (prompt, people) => {
  const idle = planFor(prompt, ...people).filter(({ isAsked }) => !isAsked);
  const courses = idle.map(({ at }) => Array.from({ length: FRAMES }, (_, i) => at(i / FRAMES)));
  expect(courses.length).toBeGreaterThan(0);
  expect(courses.flat().filter(({ hands }) => hands)).toEqual([]);
  // Equal courses would merge in the set, so the same size means that no two people move
  // identically.
  expect(new Set(courses.map(course => JSON.stringify(course))).size).toBe(courses.length);
});

test.each([
  ['a man and a woman in a garden', [1, 0]],
  ['a man laughs and a woman leaves', [1, undefined]],
  ['a man and a woman look into the camera', [undefined, undefined]],
])('people look at each other all the time, unless they look elsewhere: %s', (prompt, watched) => {
  const all = planFor(prompt, HE, SHE);
  for (const part of [0, 0.5, 0.95]) expect(all.map(({ at }) => at(part).watched)).toEqual(watched);
});

test('a person’s own mood shows, before that of the text', () => {
  const prompt = 'a man and a terrified woman';
  // The first face already shows sorrow, so no feeling is added, but the posture bends forward.
  // The second is happy, which names no mood, so "terrified" in the text decides.
  const [sad, other] = planGestures(prompt, parseEnglishText(prompt), [{ mouth: 'sorrow' }, { mouth: 'happy01' }]);
  expect([sad!.at(0.4).feel, other!.at(0.4).feel]).toEqual([undefined, 'fear']);
  // Fear bends a person backwards, below 0, so a positive value proves that the own mood was
  // chosen.
  expect(sad!.at(0.4).bow).toBeGreaterThan(10);
});

test.each([
  ['two brothers argue by the fire, one gets up and walks away', [HE, HE], [true, true], [0, 1]],
  ['the knight bows and the queen leaves', [HE, SHE], [true, true], [0, 1]],
  ['a bride and a groom stand before a church, guests clap', [SHE, HE], [false, false], [0, 0]],
  ['a bride and a groom cut the cake while the guests cheer', [SHE, HE, HE], [false, false, true], [0, 0, 0]],
  ['a couple argues in a kitchen, she is by the door', [HE, SHE], [true, true], [0, 0]],
  ['the boy waves, then the girl claps', [SHE, HE], [true, true], [0, 0]],
  ['a man walks through the rain', [HE], [false], [0]],
  ['a boy leaves milk for a hedgehog', [HE], [false], [0]],
])('each person does what the prompt says: %s', (prompt, people, areAsked, leaving) => {
  const all = planFor(prompt, ...people);
  expect(all.map(({ isAsked }) => isAsked)).toEqual(areAsked);
  // Rounded because the second person starts 0.05 late and hasn't quite reached 1 at the end.
  expect(all.map(({ at }) => Math.round(at(1).leaving!))).toEqual(leaving);
});
