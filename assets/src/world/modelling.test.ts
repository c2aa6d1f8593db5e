import { Canvas } from './light';
import { modelled } from './modelling';

test('a flat disc gets a bright and a dark side, and a line of its own colour', () => {
  const canvas = new Canvas(100, 100);
  const flat = canvas.drawing('<circle cx="500" cy="500" r="300" fill="#D04030" stroke="#0A0613" stroke-width="40"/>');
  modelled(canvas, flat, { side: [-1, 0], shadow: [0.1, 0.2, 0.6], reach: 0.03, line: 0.015 });
  const at = (x: number) => Array.from(flat.colour.subarray((50 * 100 + x) * 3, (50 * 100 + x) * 3 + 3));
  const [lit, dark, line] = [at(24), at(76), at(20)] as [number[], number[], number[]];
  expect(lit[0]).toBeGreaterThan(dark[0]! * 1.3);
  // What lies in the shadow keeps more of the shadow's blue.
  expect(dark[2]! / dark[0]!).toBeGreaterThan(lit[2]! / lit[0]!);
  expect(line[0]).toBeGreaterThan(line[2]! * 3);
  expect(line[0]).toBeLessThan(lit[0]! / 4);
});
