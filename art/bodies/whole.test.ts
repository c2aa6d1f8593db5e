/*
 * Renders a seated portrait of each face to pixels and looks for missing hands and gaps in the
 * body. seen measures the figure again, carries its joints through the drawing's group transforms
 * and returns them with a pixel reader. stumpsOf then counts dyed pixels around the wrists, while
 * the test itself samples the line from neck to hip and the bottom row.
 */
import { applyBodyMaterial } from '../heads/bodyMaterials';
import type { Face } from '../heads/face';
import { type FaceName, faces } from '../heads/faces';
import { drawSeatedPerson, portraitArmPose, withSittingExpression } from '../heads/portraits';
import { renderPixels } from '../lib/light';
import { measurePersonInPose } from './measurePersonInPose';
import { fitNeckWidthToBody } from './personMeasurements';
import { portraitStance as sittingAs } from './personToWaist';
import type { Point } from './pose';
import { createRestingHand } from './resting';
import type { PersonStance } from './stance';
import { at, IDENTITY_MATRIX, multiplyMatrices, parseTransform } from './svgTransforms';

/** Clothes are dyed in this colour, which no drawing uses, so that the test can find them in the picture. */
const DYE = '#FF00FF';
const [WIDTH, HEIGHT] = [150, 250];
const scale = WIDTH / 1000;
const FOOT = HEIGHT / scale;
const names = Object.keys(faces) as FaceName[];

function seen(drawing: string, groups: number, face: Face, stance: PersonStance) {
  const { frame, rest, hands } = measurePersonInPose(fitNeckWidthToBody(applyBodyMaterial(face), stance.skull), stance);
  // Multiplies the first group transforms in document order, so these groups must be nested,
  // outermost first, for joints to land where they are drawn.
  const onSheet = [...drawing.matchAll(/<g transform="([^"]*)"/g)]
    .slice(0, groups)
    .reduce((matrix, [, text]) => multiplyMatrices(matrix, parseTransform(text)), IDENTITY_MATRIX);
  const { capelet, cape, poncho } = face.figure?.pieces ?? {};
  const isCloaked = [capelet, cape, poncho].some(one => one !== undefined);
  const wrists = frame.pose.arms.flatMap(([, end], i) => {
    const grip = rest && createRestingHand(rest, i ? 1 : 0).grip;
    // A hand that is explicitly held counts as visible even under a cloak or from behind.
    const isHidden = !hands[i] && (isCloaked || frame.pose.isBack || grip === 'hidden');
    return isHidden ? [] : [at(onSheet, frame.at(end))];
  });
  const pixels = renderPixels(drawing, WIDTH, HEIGHT);
  const pixel = (x: number, y: number) => [...pixels.subarray((y * WIDTH + x) * 4, (y * WIDTH + x) * 4 + 4)];
  return { wrists, neck: at(onSheet, frame.neck), hip: at(onSheet, frame.hip), pixel };
}
type Seen = ReturnType<typeof seen>;

function handAt([x, y]: Point, pixel: Seen['pixel']) {
  let found = 0;
  for (let dy = -12; dy <= 12; dy++)
    for (let dx = -12; dx <= 12; dx++) {
      const [px, py] = [Math.round(x * scale) + dx, Math.round(y * scale) + dy];
      // Without this check an x past the edge would read a pixel of the neighbouring row.
      if (px < 0 || px >= WIDTH || py < 0 || py >= HEIGHT) continue;
      const [r, g, b] = pixel(px, py);
      // Accepts a range around the dye, since shading and smoothed edges change it.
      if (r! > 130 && b! > 130 && g! < 90) found++;
    }
  return found;
}

const stumpsOf = ({ wrists, pixel }: Seen, least: number) =>
  wrists
    .filter(one => one[0] > 40 && one[0] < 960 && one[1] < FOOT + 40 && handAt(one, pixel) < least)
    .map(one => `no hand at ${one.map(Math.round).join(' ')}`);

test('portraits show bodies without holes, and a hand on every visible arm', () => {
  const faults = names.flatMap(name => {
    const face = withSittingExpression(name, { ...faces[name], gloves: DYE });
    const found = seen(drawSeatedPerson(name, face), 2, face, sittingAs(face, portraitArmPose(name, face)));
    const { neck, hip, pixel } = found;
    const foot = Array.from({ length: WIDTH }, (_, x) => pixel(x, HEIGHT - 1)[3]!).filter(alpha => alpha > 200);
    // Samples five places between neck and hip; alpha below 200 counts as a hole, and places off
    // the sheet are ignored.
    const holes = [0.1, 0.3, 0.5, 0.7, 0.9].filter(part => {
      const [x, y] = [0, 1].map(k => Math.round((neck[k]! + (hip[k]! - neck[k]!) * part) * scale)) as [number, number];
      return x >= 0 && x < WIDTH && y < HEIGHT && pixel(x, y)[3]! < 200;
    });
    // The body must also reach the bottom edge: at least 30 of its 150 pixels have to be nearly
    // opaque.
    const isCut = holes.length || foot.length < WIDTH / 5;
    return [...stumpsOf(found, 40), ...(isCut ? ['cut off'] : [])].map(fault => `${name}: ${fault}`);
  });
  expect(faults).toEqual([]);
}, 240_000);
