/*
 * Tests the roll logic and the conversion of GLB models without a graphics context. The roll tests
 * drive a real roller with a clock that only `pass` moves, a fixed random number and a model whose
 * single camera belongs to the number 14. The conversion tests send a small model built in memory
 * through `prepareGlbForNative`, with a map in place of the file system.
 */
import { Object3D, PerspectiveCamera, Quaternion, Vector3 } from 'three';
import { createD20RollAnimation, findD20CameraRotations } from './d20';
import { createDieRoller } from './dieRoller';
import { buildGlb, splitGlb } from './glb';
import { prepareGlbForNative } from './prepareGlb';
import type { TextureStorage } from './textureStorage';

// An empty class is enough, because none of these tests loads a model through it.
jest.mock('three/examples/jsm/loaders/GLTFLoader.js', () => ({ GLTFLoader: class {} }));

function setUp() {
  const scene = new Object3D();
  const camera = new Object3D();
  camera.name = 'Camera_14';
  camera.quaternion.setFromAxisAngle(new Vector3(1, 0, 0), 1);
  scene.add(camera);
  const eye = new PerspectiveCamera();
  const [die, table] = [new Object3D(), new Object3D()];
  const landed: number[] = [];
  let time = 0;
  const roller = createDieRoller(die, createD20RollAnimation(die, table, eye, findD20CameraRotations(scene)), {
    faces: 20,
    onRollComplete: value => landed.push(value),
    now: () => time,
    // A roll without a target must then give the highest number, 20, which the second test
    // expects.
    random: () => 0.999,
  });
  // Runs exactly one frame after the jump in time, so the roller sees no steps in between.
  const pass = (ms: number) => {
    time += ms;
    roller.frame();
  };
  return { roller, die, table, camera, landed, pass };
}

test('a rolled die comes to rest with its number facing the camera, and reports it once', () => {
  const { roller, die, table, camera, landed, pass } = setUp();
  roller.roll(14);
  pass(300);
  expect(die.position.length()).toBeGreaterThan(0.5);
  // The clock is now at 1500 ms, past the 1400 ms of tumbling (0.7 of 2000 ms), so the die must
  // lie on the table.
  pass(1200);
  expect(die.position.length()).toBe(0);
  pass(600);
  // The clock passed the full 2000 ms in the previous step; this further frame shows that the
  // value is not reported again.
  pass(600);
  expect(landed).toEqual([14]);
  expect(die.quaternion.angleTo(new Quaternion())).toBeCloseTo(0);
  // The camera must see the number in the same way as the number's own camera in the model.
  expect(table.quaternion.clone().multiply(camera.quaternion).angleTo(new Quaternion())).toBeCloseTo(0);
});

test('a reset roll reports nothing, and a roll that is cut short reports its value', () => {
  const { roller, landed, pass } = setUp();
  expect(roller.forceComplete()).toBe(false);
  roller.roll(3);
  pass(100);
  roller.roll();
  pass(100);
  expect(roller.forceComplete()).toBe(true);
  roller.roll(5);
  roller.reset();
  pass(5000);
  // The 3 was replaced by a new roll and the 5 was reset, so only the roll that was forced to
  // finish is reported.
  expect(landed).toEqual([20]);
});

/** File system in memory. Pictures that were converted begin with "png of", so that the tests recognize them. */
function memoryFiles() {
  const files = new Map<string, string>();
  const store: TextureStorage = {
    size: name => files.get(name)?.length ?? 0,
    write: (name, data) => files.set(name, Buffer.from(data).toString()),
    async convertToPng(from, to) {
      files.set(to, `png of ${files.get(from)}`);
    },
    remove: name => void files.delete(name),
    address: name => `file:///${name}`,
  };
  return { files, store };
}

const binary = new TextEncoder().encode('onetwothree');
/**
 * Covers a WebP, a JPEG, an image without a type and one that is already outside the model. The
 * buffer views cut the 11 bytes into "one", "two" and "three".
 */
const model = () =>
  buildGlb(
    {
      images: [
        { bufferView: 0, mimeType: 'image/webp' },
        { bufferView: 1, mimeType: 'image/jpeg' },
        { bufferView: 2 },
        { uri: 'outside.png' },
      ],
      textures: [{ source: 3, extensions: { EXT_texture_webp: { source: 0 } } }, { source: 1 }],
      bufferViews: [{ byteLength: 3 }, { byteOffset: 3, byteLength: 3 }, { byteOffset: 6, byteLength: 5 }],
      extensionsUsed: ['EXT_texture_webp', 'OTHER'],
    },
    binary,
  );

test('extracts the textures of a model into files once, and references them in the model', async () => {
  const { files, store } = memoryFiles();
  // Both calls run at the same time for the same name and must agree on the files.
  const [first, second] = await Promise.all([1, 2].map(() => prepareGlbForNative(model(), 'dice/d6.glb', store)));
  const names = ['dice_d6_glb-0.png', 'dice_d6_glb-1.jpg', 'dice_d6_glb-2.bin'];
  expect(Object.fromEntries(files)).toEqual({ [names[0]!]: 'png of one', [names[1]!]: 'two', [names[2]!]: 'three' });
  expect(second).toEqual(first);
  const { document, binary: kept } = splitGlb(first!)!;
  // The WebP source 0 replaces the fallback 3, and only the WebP extension leaves the list.
  expect(document).toMatchObject({ textures: [{ source: 0 }, { source: 1 }], extensionsUsed: ['OTHER'] });
  expect(document.images).toEqual([
    { uri: `file:///${names[0]}`, mimeType: 'image/png' },
    { uri: `file:///${names[1]}`, mimeType: 'image/jpeg' },
    { uri: `file:///${names[2]}` },
    { uri: 'outside.png' },
  ]);
  // GLB chunks are aligned to four bytes, so the 11 bytes get one zero byte as padding.
  expect(Buffer.from(kept!).toString()).toBe('onetwothree\0');
});

test('returns a model without embedded textures unchanged, and rejects a truncated one', async () => {
  const { files, store } = memoryFiles();
  const plain = buildGlb({ images: [{ uri: 'outside.png' }] });
  const other = new TextEncoder().encode('no model');
  expect(await prepareGlbForNative(plain, 'a', store)).toBe(plain);
  expect(await prepareGlbForNative(other, 'a', store)).toBe(other);
  // The model is cut at 60 bytes. It must be rejected before anything is written, so the map stays
  // empty.
  await expect(prepareGlbForNative(model().subarray(0, 60), 'a', store)).rejects.toThrow('cut off');
  expect(files.size).toBe(0);
});
