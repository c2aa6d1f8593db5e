/*
 * Renders simple shapes on a small canvas and compares the tones of single pixels, to check
 * shading, the missing outline, mirroring and cast shadows.
 */
import { LightCanvas } from '../lib/light';
import { renderWithShadows } from './renderWithShadows';

const shadow = [0.1, 0.2, 0.6] as [number, number, number];
/**
 * On 100 pixels the ball spans 20 to 80, and its outline covers 78 to 82, so pixel 79 would show a
 * drawn outline.
 */
const ball = '<circle cx="500" cy="500" r="300" fill="#D04030" stroke="#0A0613" stroke-width="40"/>';
/**
 * Pixels are stored row by row with three floats each; row 50 crosses the middle of the ball.
 */
const toneAt = ({ colour }: { colour: Float32Array }, x: number, y = 50) =>
  Array.from(colour.subarray((y * 100 + x) * 3, (y * 100 + x) * 3 + 3)) as [number, number, number];

test('a shape is drawn without its outline, with a dark side tinted in the colour of the shadow', () => {
  const canvas = new LightCanvas(100, 100);
  const form = renderWithShadows(canvas, `<g transform="scale(1 1)">${ball}</g>`, shadow);
  const [lit, dark, edge] = [toneAt(form, 70), toneAt(form, 24), toneAt(form, 79)];
  expect(lit[0]).toBeGreaterThan(dark[0] * 2);
  expect(toneAt(form, 60)).toEqual(lit);
  expect(edge[0]).toBeGreaterThan(dark[0]);
  expect(dark[2] / dark[0]).toBeGreaterThan(lit[2] / lit[0]);
  // Mirroring maps the ball onto itself, so only the light direction can swap the bright side.
  const other = renderWithShadows(canvas, `<g transform="translate(1000 0) scale(-1 1)">${ball}</g>`, shadow);
  expect(toneAt(other, 24)[0]).toBeGreaterThan(toneAt(other, 76)[0] * 2);
});

test('a person in front of an object casts a shadow on it, even if the drawing exceeds the canvas', () => {
  const canvas = new LightCanvas(100, 100);
  const behind = '<path d="M0 0H1000V1000H0Z" fill="#80A0C0" stroke="#0A0613" stroke-width="9"/>';
  const form = renderWithShadows(
    canvas,
    `${behind}${ball}<path d="M400 1300H600V1500H400Z" fill="#FFFFFF" stroke="#0A0613" stroke-width="9"/>`,
    shadow,
  );
  // Both pixels show the same background just outside the ball, so only its shadow can make them
  // differ.
  expect(toneAt(form, 95)[2]).toBeGreaterThan(toneAt(form, 19)[2] * 1.5);
});
