import { readFileSync } from 'node:fs';
import { convertLottiePropertyToSvg, convertLottieShapeToSvgPath } from './lottieFormat';
import { readDotLottie } from './readDotLottie';

it('reads the animation from a .lottie file', async () => {
  const { buffer } = new Uint8Array(readFileSync('assets/lotties/pobbin-spin.lottie'));
  expect(await readDotLottie(buffer as ArrayBuffer)).toMatchObject({ op: 20, fr: 30, w: 400 });
});

it('converts keyframes to SVG animation values from the first frame to the last', () => {
  const keys = [
    { t: 0, s: [10, 20, 0], o: { x: [0.3], y: [0] }, i: { x: [0.7], y: [1] } },
    { t: 5, s: [30, 40, 0] },
  ];
  expect(convertLottiePropertyToSvg({ a: 1, k: keys }, 20, 10)).toEqual({
    first: '1 2',
    way: { values: '1 2;3 4;3 4', keyTimes: '0;0.25;1', keySplines: '0.3 0 0.7 1;0 0 1 1' },
  });
  expect(convertLottiePropertyToSvg({ a: 0, k: 50 }, 20, 100)).toEqual({ first: '0.5' });
});

it('converts the vertices and tangents of a shape to an SVG path', () => {
  const k = { v: [[0, 0], [10, 0]], o: [[1, 2], [3, 4]], i: [[5, 6], [-1, -2]], c: true }; // biome-ignore format: one corner a pair
  expect(convertLottieShapeToSvgPath([{ ty: 'sh', ks: { k } } as never])).toBe('M0 0C1 2 9 -2 10 0C13 4 5 6 0 0Z');
});
