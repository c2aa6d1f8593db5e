/*
 * Checks drawn people both as SVG text and as measured poses: valid numbers, stable faces, varied
 * poses, and hands and feet in plausible places. A shared face is copied with small changes, so
 * each test states just what matters to it. Most position checks compare coordinates directly, and
 * y grows downwards, so a larger y is lower. One test renders the picture and reads a pixel,
 * because what covers what can't be seen from the coordinates.
 */
import { Resvg } from '@resvg/resvg-js';
import { clothesCutByGarment } from '../clothes/cuts';
import type { GarmentName } from '../clothes/wear';
import type { Face } from '../heads/face';
import { turnGazeTo } from '../heads/gaze';
import { drawHangingHair } from '../heads/people';
import { findFaceLook } from '../heads/visage/findFaceLook';
import { createGrasp } from '../things/holding';
import { computePoseDuringMovement, type PoseName } from './body';
import { measurePersonInPose } from './measurePersonInPose';
import { person } from './person';
import { applyMovementToStance } from './personMovement';
import { drawPersonToWaist } from './personToWaist';
import { distanceOfTwoSteps } from './steps';

const face: Face = {
  hair: 16,
  hairColour: '#3A2018',
  skin: '#C98F64',
  eyes: 6,
  brows: 3,
  isLively: true,
  lashes: true,
  dress: 'gown',
  colour: '#3A5A7A',
};

test('every garment is drawn without invalid numbers, in full and in a close-up', () => {
  // Builds repeat after four garments and poses after three, so twelve garments in a row meet each
  // pairing once. The names of failing garments are collected, so a failure lists them together.
  const faults = (Object.keys(clothesCutByGarment) as GarmentName[]).flatMap((dress, i) => {
    // The test uses robots, because they render fastest.
    const worn = { ...face, machine: true, dress, build: (['slim', 'child', 'old', 'stout'] as const)[i % 4] };
    const pose = (['stand', 'kneel', 'sit'] as const)[i % 3]!;
    // A failed calculation ends up as text such as NaN in the SVG, which is why a search of the
    // string finds it.
    return [person(worn, { pose }), drawPersonToWaist(worn)].some(one => /NaN|undefined|Infinity|SKIN/.test(one))
      ? [dress]
      : [];
  });
  expect(faults).toEqual([]);
});

test('a change of hair does not change the face', () => {
  const { hair: _, ...before } = findFaceLook(face);
  const { hair: __, ...after } = findFaceLook({ ...face, hair: 1, hairColour: '#F2C23A' });
  expect(after).toEqual(before);
});

test('only long hair and long beards are drawn in front of the clothes', () => {
  expect(drawHangingHair(face)).not.toBe('');
  expect(drawHangingHair({ ...face, hair: 1 })).toBe('');
  // The shared face has lashes, so they are taken away before the beard is added.
  expect(drawHangingHair({ ...face, hair: 1, lashes: undefined, beard: 1 })).not.toBe('');
});

test('a person’s head turns towards the point that the person looks at', () => {
  const at = (x: number, y: number) => turnGazeTo(face, [0, -900], [x, y], 0).look!;
  // The point lies below the head, and a positive nod lowers the face.
  expect(at(200, -500).nod).toBeGreaterThan(4);
  expect(at(200, -1200).nod).toBeLessThan(-4);
  expect(at(300, -900).turn).toBeGreaterThan(at(60, -900).turn!);
});

test('people who stand in a group all have different poses', () => {
  const ways = [0, 1, 2, 3, 4].map(among => person({ ...face, machine: true, among }, { pose: 'ease' }));
  // A Set drops equal strings, so two people drawn alike would make it smaller than the list.
  expect(new Set(ways).size).toBe(ways.length);
});

test.each([
  ['happy01', false],
  ['sorrow', false],
  ['fear', false],
  ['proud', true],
])('only bold people put a hand on the hip: %s', (mouth, isOnHip) => {
  // Empty and full hands take different branches in the choice of the pose, so both are tried.
  for (const grasps of [[], [createGrasp({ name: 'lantern' })]]) {
    const { frame } = measurePersonInPose({ ...face, among: 2, mouth }, { pose: 'ease', grasps });
    const [[elbow, hand]] = frame.pose.arms;
    // A hand on the hip lies more than 80 units to the right of its elbow and less than 520 above
    // the ground.
    expect(hand[0] - elbow[0] > 80 && hand[1] > -520).toBe(isOnHip);
  }
});

test('a runner has a foot on the ground in every frame', () => {
  // Takes the height of the lower foot in each of eight phases; it has to stay under 70.
  const heights = [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875].map(phase =>
    Math.min(...computePoseDuringMovement('run', phase).legs.map(([, foot]) => -foot[1])),
  );
  expect(Math.max(...heights)).toBeLessThan(70);
});

test('a kneeling person’s shin is visible below a coat and covered by a gown', () => {
  const shinOf = (dress: GarmentName) => {
    const worn = { ...face, machine: true, dress, colour: '#E02020' };
    const text = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="300" viewBox="-400 -1150 800 1200">${person(worn, { pose: 'kneel' })}</svg>`;
    const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
    // The view of 800 by 1200 is drawn at 200 by 300, so a pixel covers 4 units. The point (180,
    // -90) falls in column 145 and row 265, and each pixel takes 4 bytes.
    const at = (Math.round((1150 - 90) / 4) * 200 + Math.round((400 + 180) / 4)) * 4;
    // The cloth is red, #E02020, where red exceeds blue by 192, so a difference above 60 means
    // that the gown or coat covers the shin.
    return pixels[at]! - pixels[at + 2]! > 60 && pixels[at + 3] === 255 ? 'cloth' : 'leg';
  };
  expect([shinOf('trench'), shinOf('coat'), shinOf('robe'), shinOf('gown')]).toEqual(['leg', 'leg', 'cloth', 'cloth']);
});

test.each(['newspaper', 'letter', 'chart'] as const)('a raised %s leaves the face free', name => {
  const grasp = createGrasp({ name });
  const { swings } = applyMovementToStance({ pose: 'stand', grasps: [grasp] }, { thing: { held: 1, x: -70, y: -210 } });
  const [, down] = swings![1]!.by!;
  // The upper edge of the paper after the gesture must stay lower than 30 units above the origin
  // of the grasp.
  expect(grasp.at[1] + grasp.span.top + down).toBeGreaterThan(-30);
  expect(swings![0]).toMatchObject({ isFollowing: true });
});

test.each(['walk', 'run'] as const)('a foot on the ground stays in place while the person moves on: %s', gait => {
  const steps = 60;
  const soleAt = (i: number) => {
    // The gait is computed on the spot, so the distance covered up to this phase is added to the
    // position of the foot.
    const [x, y] = computePoseDuringMovement(gait, i / steps).legs[1][1];
    return { x: x + (i / steps) * 1000 * distanceOfTwoSteps(gait), isDown: y > -2 };
  };
  const onGround = Array.from({ length: steps }, (_, i) => [soleAt(i), soleAt(i + 1)] as const).filter(both =>
    both.every(one => one.isDown),
  );
  // Without this check the loop below would also pass if no foot ever touched the ground.
  expect(onGround.length).toBeGreaterThan(8);
  for (const [before, after] of onGround) expect(Math.abs(after.x - before.x)).toBeLessThan(2);
});

test.each(['box', 'violin'] as const)('a gesture does not raise a %s before the shoulders or face', name => {
  const grasp = createGrasp({ name });
  const { swings } = applyMovementToStance({ pose: 'stand', grasps: [grasp] }, { thing: { y: -210 } });
  const top = grasp.at[1] + grasp.span.top;
  // The top may rise to 60 at most: from 100 it can move up by 40, while a top that starts at 20
  // mustn't rise at all.
  expect(top + swings![1]!.by![1]).toBeGreaterThanOrEqual(Math.min(top, 60));
});

test('a gesture does not lift a shovel out of the ground', () => {
  const stance = { pose: 'dig' as PoseName, grasps: [createGrasp({ name: 'shovel' })] };
  expect(applyMovementToStance(stance, { thing: { y: -90 } }).swings).toEqual([undefined, undefined]);
});
