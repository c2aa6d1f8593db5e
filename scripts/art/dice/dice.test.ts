/*
 * Checks the finished dice files by looking at them: the model is loaded from disk, turned as for
 * a throw or as seen by one of its cameras, and rendered, and the engraved number is read from the
 * pixels. Reading means comparing the rendered shape with drawings of all possible numbers in four
 * rotations, so a wrong number and a wrong rotation are both found. The files have to be generated
 * before these tests run. Failures are collected per value, so one run reports all wrong sides.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { BufferAttribute, BufferGeometry, Mesh, Quaternion, Vector3 } from 'three';
import { render } from '../../../art/lib/render';
import { wrapInSvg } from '../../../art/lib/svg';
import {
  DIE_FACE_NUMBERINGS,
  PRESET_DIE_TYPES,
  type PresetDieType,
} from '../../../src/components/dice/three/dieFaceNumberings';
import { computeFaceFrames, findRotationShowingValue } from '../../../src/components/dice/three/dieFaceOrientation';
import { splitGlb } from '../../../src/components/dice/three/glb';
import { drawNumeral } from './dieTextures';
import { DIE_PRESET_FILE_NAMES } from './files';
import {
  type EngravingPixels,
  findConnectedAreas,
  getBoundingBoxOfPixels,
  measureShapeSimilarity,
  renderEngraving,
  scaleShapeToCells,
} from './renderedNumbers';

const folder = join(__dirname, '..', '..', '..', 'assets', 'glb');

/**
 * Relies on the accessor order of the generator: 0 to 2 are position, normal and uv, 3 is the
 * index. Without a picture path, the first embedded image is used, which has to be the colour
 * picture.
 */
async function load(file: string, picture?: string) {
  const { document, binary } = splitGlb(new Uint8Array(readFileSync(join(folder, file))))!;
  const { accessors, bufferViews, nodes, images } = document as unknown as {
    accessors: { bufferView: number; count: number }[];
    bufferViews: { byteOffset: number; byteLength: number }[];
    nodes: { name: string; translation?: number[]; rotation?: number[] }[];
    images?: { bufferView: number }[];
  };
  // The typed arrays below use the whole underlying buffer, so this slice has to be a copy that
  // holds only the one view, as with Uint8Array. A view on shared memory would give them the bytes
  // of the entire file.
  const bytes = (view: number) => {
    const { byteOffset, byteLength } = bufferViews[view]!;
    return binary!.slice(byteOffset, byteOffset + byteLength);
  };
  const geometry = new BufferGeometry();
  ['position', 'normal', 'uv'].forEach((name, at) => {
    const values = new Float32Array(bytes(accessors[at]!.bufferView).buffer);
    geometry.setAttribute(name, new BufferAttribute(values, name === 'uv' ? 2 : 3));
  });
  geometry.setIndex(new BufferAttribute(new Uint16Array(bytes(accessors[3]!.bufferView).buffer), 1));
  const source = picture ? join(folder, picture) : Buffer.from(bytes(images![0]!.bufferView));
  const { data, info } = await sharp(source).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  return { mesh: new Mesh(geometry), nodes, texture: { data, width: info.width, channels: info.channels } };
}

/**
 * Returns four shapes for each number, one per quarter turn, as patterns for the comparison.
 */
async function shapesUpTo(faces: number) {
  const shapes: { value: number; turn: number; shape: number[] }[] = [];
  for (let value = 1; value <= faces; value++) {
    const { drawing, width } = drawNumeral(value, faces, '#fff');
    const drawn = wrapInSvg(width + 20, 66, `<g transform="translate(10 10)">${drawing}</g>`);
    const { data, info } = await (await render(drawn, Math.round((width + 20) * 2)))
      .raw()
      .toBuffer({ resolveWithObject: true });
    // Keeps the positions of the pixels that are more than half opaque. The background of the
    // drawing is transparent, so these are the digits and the line below them.
    const pixels = Array.from({ length: info.width * info.height }, (_, at) => at)
      .filter(at => data[at * info.channels + 3]! > 128)
      .map((at): [number, number] => [at % info.width, Math.floor(at / info.width)]);
    // The index is the number of quarter turns. Since y grows downwards, turn 1 is clockwise: (1,
    // 0), to the right, becomes (0, 1), downwards. The results can be negative, so only their
    // relative positions count.
    const turns: ((pixel: [number, number]) => [number, number])[] = [
      pixel => pixel,
      ([x, y]) => [-y, x],
      ([x, y]) => [-x, -y],
      ([x, y]) => [y, -x],
    ];
    turns.forEach((turned, turn) => {
      shapes.push({ value, turn, shape: scaleShapeToCells(pixels.map(turned)) });
    });
  }
  return shapes;
}

type Shapes = Awaited<ReturnType<typeof shapesUpTo>>;

function recognizeNumber(sight: EngravingPixels, shapes: Shapes, isAtTop: boolean) {
  // Drops large pieces, such as the engraved outline of a side, and thin or tiny ones. In a
  // picture of 200 pixels, a piece of 30 x 40 has a diagonal of 50: that is below 100, and it
  // needs more than 120 pixels to count as a figure.
  const figures = findConnectedAreas(sight).filter(piece => {
    const { width, height } = getBoundingBoxOfPixels(piece);
    const length = Math.hypot(width, height);
    return length < sight.length * 0.5 && piece.length > 2.4 * length;
  });
  const middle = (piece: [number, number][]) => {
    const { left, top, width, height } = getBoundingBoxOfPixels(piece);
    return { x: left + width / 2, y: top + height / 2 };
  };
  const distance = (piece: [number, number][], { x, y }: { x: number; y: number }) =>
    Math.hypot(middle(piece).x - x, middle(piece).y - y);
  // The four-sided die has its result at the upper corner of the visible side, so there the search
  // starts at the middle of the upper edge, otherwise at the centre of the picture.
  const wanted = { x: sight.length / 2, y: isAtTop ? 0 : sight.length / 2 };
  // Without any figure, reduce throws and the test fails.
  const first = figures.reduce((best, piece) => (distance(piece, wanted) < distance(best, wanted) ? piece : best));
  // Parts within this distance belong to the number: a second digit, and the line below a six.
  const reach = isAtTop ? 1 : getBoundingBoxOfPixels(first).height * 0.85;
  // The first piece has distance 0 and is always included. With a height of 40, other pieces count
  // up to a distance of 34. At the top, a reach of 1 leaves practically only the first piece,
  // because other numbers are on the same side.
  const chosen = figures.filter(piece => distance(piece, middle(first)) < reach);
  const shape = scaleShapeToCells(chosen.flat());
  // Sorts a copy, because the patterns are used again for the next value. The best match is
  // returned however weak it is.
  return [...shapes].sort(
    (a, b) => measureShapeSimilarity(shape, b.shape) - measureShapeSimilarity(shape, a.shape),
  )[0]!;
}

/**
 * Rotation that brings the given direction to the positive z axis, where the viewer is.
 */
const facing = (direction: Vector3) =>
  new Quaternion().setFromUnitVectors(direction.clone().normalize(), new Vector3(0, 0, 1));

/**
 * These look the same after half a turn, so the comparison may report turn 2 for them although
 * they are upright.
 */
const SAME_UPSIDE_DOWN = [8, 1, 11];

test.each(PRESET_DIE_TYPES)('%s shows the number that was thrown, upright', async name => {
  const faces = Number(name.slice(1));
  const { mesh, texture } = await load(`dice-test/${DIE_PRESET_FILE_NAMES[name as PresetDieType]}.glb`);
  const shapes = await shapesUpTo(faces);
  const frames = computeFaceFrames(mesh, faces);
  const camera = new Vector3(0, 0.6, 7.4);
  const wrong = DIE_FACE_NUMBERINGS[name].numbers.flatMap(value => {
    const pose = findRotationShowingValue(frames, DIE_FACE_NUMBERINGS[name], value, camera)!;
    // The right-hand rotation applies first: the pose turns the die to its result, then the whole
    // scene turns towards the camera.
    const seen = recognizeNumber(renderEngraving(mesh, facing(camera).multiply(pose), texture), shapes, name === 'd4');
    const isUpright = seen.turn === 0 || (seen.turn === 2 && SAME_UPSIDE_DOWN.includes(value));
    return seen.value === value && isUpright ? [] : [{ value, seen: seen.value, turn: seen.turn }];
  });
  expect(wrong).toEqual([]);
});

test('d20 has a camera before each number, and the number stands upright there', async () => {
  const picture = 'dice20/uv_checker_material_uv_grid_2048x2048_BaseColor.1001.xpng';
  // The twenty-sided model has no embedded images, so its colour picture comes from a separate
  // file.
  const { mesh, nodes, texture } = await load('dice20/dice_camera.glb', picture);
  const shapes = await shapesUpTo(20);
  const wrong = Array.from({ length: 20 }, (_, i) => i + 1).flatMap(value => {
    const { rotation, translation } = nodes.find(({ name }) => name === `Camera_${value}`)!;
    const [x, y, z, w] = rotation as [number, number, number, number];
    const camera = new Quaternion(x, y, z, w);
    const viewingDirection = new Vector3(0, 0, 1).applyQuaternion(camera);
    // A glTF camera looks along its negative z axis. If its positive z axis has the direction of
    // its position, it looks exactly at the origin.
    expect(viewingDirection.angleTo(new Vector3(...(translation as [number, number, number])))).toBeLessThan(0.001);
    // The inverse of the camera rotation brings the die into the view of the camera. The call
    // changes camera itself, so the viewing direction has to be calculated before it.
    const seen = recognizeNumber(renderEngraving(mesh, camera.invert(), texture), shapes, false);
    const isUpright = seen.turn === 0 || (seen.turn === 2 && SAME_UPSIDE_DOWN.includes(value));
    return seen.value === value && isUpright ? [] : [{ value, seen: seen.value, turn: seen.turn }];
  });
  expect(wrong).toEqual([]);
});
