/*
 * Lists the dice files and produces each one on demand: glTF binaries, the separate pictures for
 * the twenty-sided die, and an environment picture for reflections. A die is created by name,
 * turned into a mesh and packed with its material; the smaller dice carry their pictures inside
 * the file, while the twenty-sided one has cameras instead. The material, the accessors and the
 * nodes refer to each other by position, so the order in which data is stored is part of the
 * format here.
 */
import sharp from 'sharp';
import { brandColours, mix, tintColour } from '../../../art/lib/colour';
import { renderDrawingAsImageFile } from '../../../art/lib/render';
import { linearGradientFill, path, radialGradientFill, wrapInSvg } from '../../../art/lib/svg';
import type { PresetDieType } from '../../../src/components/dice/three/dieFaceNumberings';
import { buildGlb } from '../../../src/components/dice/three/glb';
import { createDie, type Die, type DieName } from './die';
import { type DieTextures, drawDieTextures } from './dieTextures';
import { createDieMesh } from './mesh';
import { crossProduct, scale, type Vector3D } from './solid';

/**
 * Nothing is drawn until make is called, so the list itself is cheap to import.
 */
interface DiceFile {
  file: string;
  make: () => Promise<Buffer>;
}

/**
 * Share of the colour picture that the material emits, so that the numbers stay visible in the
 * dark.
 */
const EMITTED_COLOUR_SHARE = 0.2;

const CAMERA_DISTANCE = 5;

const folder = 'glb/dice20/';
const picture = (name: string) => `${folder}uv_checker_material_uv_grid_2048x2048_${name}.1001.xpng`;

/**
 * Holds the promise and not the result, so that several pictures requested at the same time wait
 * for one drawing.
 */
let skin: Promise<DieTextures> | undefined;
const d20Picture = (name: string, part: keyof DieTextures): DiceFile => ({
  file: picture(name),
  async make() {
    skin ??= drawDieTextures(createDie('d20'), 2048);
    // Each file works on a clone, because the output settings would otherwise change the shared
    // pipeline.
    return (await skin)[part].clone().png({ compressionLevel: 9, effort: 10 }).toBuffer();
  },
});

export const DIE_PRESET_FILE_NAMES: Record<PresetDieType, string> = {
  d4: 'd4-bevel',
  d6: 'd6-bevel-num',
  d8: 'd8-bevel',
  d10: 'd10-v1',
  d12: 'd12-bevel',
};

export const diceFiles: DiceFile[] = [
  { file: `${folder}dice_camera.glb`, make: async () => createGltfFile(createDie('d20')) },
  d20Picture('BaseColor', 'colour'),
  d20Picture('Normal', 'normal'),
  d20Picture('Roughness', 'roughness'),
  d20Picture('Metallic', 'metal'),
  d20Picture('Opacity', 'opacity'),
  { file: `${folder}studio.xjpg`, make: () => renderDrawingAsImageFile(createEnvironmentMap(), 512, 'studio.jpg', 90) },
  ...Object.entries(DIE_PRESET_FILE_NAMES).map(([name, file]) => ({
    file: `glb/dice-test/${file}.glb`,
    async make() {
      const die = createDie(name as DieName);
      return createGltfFile(die, await picturesOf(die));
    },
  })),
];

function createEnvironmentMap() {
  // Each lamp is painted over the whole picture and fades to transparent at its radius, so what
  // lies below stays visible around it.
  const lampAt = (x: number, y: number, r: number, colour: string) =>
    path('M0 0H512V256H0Z', {
      fill: radialGradientFill(
        [
          { offset: 0, colour },
          { offset: 0.45, colour, opacity: 0.75 },
          { offset: 1, colour, opacity: 0 },
        ],
        x,
        y,
        r,
      ),
    });
  return wrapInSvg(
    512,
    256,
    path('M0 0H512V256H0Z', {
      fill: linearGradientFill([
        tintColour(brandColours.iris, 0.35),
        mix(brandColours.violet, brandColours.night, 0.35),
        brandColours.night,
      ]),
    }),
    lampAt(120, 56, 74, '#FFFFFF'),
    lampAt(300, 84, 60, tintColour(brandColours.rose, 0.4)),
    lampAt(430, 60, 70, tintColour(brandColours.iris, 0.6)),
    lampAt(220, 190, 60, brandColours.magenta),
  );
}

async function picturesOf(die: Die) {
  const { colour, normal, roughness, metal } = await drawDieTextures(die, 1024);
  // Reduces each picture to one byte per pixel, so that the same index addresses both in the loop
  // below.
  const [rough, shiny] = await Promise.all([roughness, metal].map(part => part.extractChannel(0).raw().toBuffer()));
  const surface = Buffer.alloc(rough!.length * 3);
  // glTF reads roughness from green and metal from blue. A roughness of 120 and a metal value of
  // 60 become (0, 120, 60).
  for (let at = 0; at < rough!.length; at++) surface.set([0, rough![at]!, shiny![at]!], at * 3);
  const surfaces = sharp(surface, { raw: { width: 1024, height: 1024, channels: 3 } });
  // The material refers to this order: 0 is colour, 1 roughness and metal, 2 normals.
  return Promise.all([colour, surfaces, normal].map(part => part.webp({ quality: 92, effort: 6 }).toBuffer()));
}

function createGltfFile(die: Die, pictures: Buffer[] = []): Buffer {
  const { positions: places, normals, uvs, indices } = createDieMesh(die);
  // The origin is at half the height, so that a die lands where it was thrown.
  const heights = places.filter((_, i) => i % 3 === 1);
  // Only every third value is a height. Heights from -1 to 3 have the middle 1 and become -2 to 2.
  const middle = (Math.min(...heights) + Math.max(...heights)) / 2;
  const positions = places.map((value, i) => (i % 3 === 1 ? value - middle : value));
  const parts: Buffer[] = [];
  const bufferViews: { buffer: 0; byteOffset: number; byteLength: number; target?: number }[] = [];
  let byteOffset = 0;
  // Appends data to the binary part and returns the index of its view. Offsets are a running sum,
  // so the parts have to stay in the order of the calls.
  const store = (data: Buffer, target?: number) => {
    // Rounds up to a multiple of 4, because glTF requires aligned data: 6 bytes take 8, and the
    // next view starts 8 later. The view itself still states 6.
    const room = Buffer.alloc((data.length + 3) & ~3);
    data.copy(room);
    parts.push(room);
    bufferViews.push({ buffer: 0, byteOffset, byteLength: data.length, ...(target && { target }) });
    byteOffset += room.length;
    return bufferViews.length - 1;
  };
  const floats = (values: number[]) => store(Buffer.from(Float32Array.from(values).buffer), 34962);
  // Rounds to 32-bit floats first, so that the limits equal the stored values exactly.
  const extent = (pick: (...values: number[]) => number) =>
    [0, 1, 2].map(axis => pick(...positions.filter((_, i) => i % 3 === axis).map(Math.fround)));
  // The entries are evaluated from top to bottom, so views 0 to 3 are positions, normals, texture
  // coordinates and indices. The mesh below refers to these positions.
  const accessors = [
    {
      bufferView: floats(positions),
      componentType: 5126,
      count: positions.length / 3,
      type: 'VEC3',
      min: extent(Math.min),
      max: extent(Math.max),
    },
    { bufferView: floats(normals), componentType: 5126, count: normals.length / 3, type: 'VEC3' },
    { bufferView: floats(uvs), componentType: 5126, count: uvs.length / 2, type: 'VEC2' },
    {
      bufferView: store(Buffer.from(Uint16Array.from(indices).buffer), 34963),
      componentType: 5123,
      count: indices.length,
      type: 'SCALAR',
    },
  ];
  // Stored after the geometry, so that the views above keep their numbers.
  const images = pictures.map(data => ({ bufferView: store(data), mimeType: 'image/webp' }));
  const cameras = die.name === 'd20' ? die.sides.map(cameraOf) : [];
  // Node 0 is the die. With cameras, node 1 is their group and the cameras follow from node 2,
  // hence i + 2 for the children.
  const document = {
    asset: { version: '2.0' },
    scene: 0,
    scenes: [{ nodes: cameras.length ? [0, 1] : [0] }],
    nodes: [
      { name: die.name, mesh: 0 },
      ...(cameras.length ? [{ name: 'Camera_Group', children: cameras.map((_, i) => i + 2) }, ...cameras] : []),
    ],
    meshes: [{ primitives: [{ attributes: { POSITION: 0, NORMAL: 1, TEXCOORD_0: 2 }, indices: 3, material: 0 }] }],
    materials: [
      {
        pbrMetallicRoughness: {
          metallicFactor: 0.7,
          roughnessFactor: 0.5,
          ...(images.length
            ? { baseColorTexture: { index: 0 }, metallicRoughnessTexture: { index: 1 } }
            : { baseColorFactor: [0.12, 0.04, 0.42, 1] }),
        },
        ...(images.length && {
          normalTexture: { index: 2 },
          emissiveTexture: { index: 0 },
          emissiveFactor: [EMITTED_COLOUR_SHARE, EMITTED_COLOUR_SHARE, EMITTED_COLOUR_SHARE],
        }),
      },
    ],
    ...(images.length && {
      images,
      samplers: [{ magFilter: 9729, minFilter: 9987 }],
      textures: images.map((_, source) => ({ sampler: 0, extensions: { EXT_texture_webp: { source } } })),
      extensionsUsed: ['EXT_texture_webp'],
      extensionsRequired: ['EXT_texture_webp'],
    }),
    accessors,
    bufferViews,
    buffers: [{ byteLength: byteOffset }],
  };
  // The parts are joined in the order in which store counted them, so the offsets and the total
  // length are correct.
  return Buffer.from(buildGlb(document, Buffer.concat(parts)));
}

/**
 * The camera is straight above its side, and its z axis points away from the die, because glTF
 * cameras look along negative z. The up direction of the side becomes the top of the view, so the
 * number is upright.
 */
const cameraOf = ({ value, normal, up }: Die['sides'][number]) => ({
  name: `Camera_${value}`,
  translation: scale(normal, CAMERA_DISTANCE),
  rotation: rotationTo(crossProduct(up, normal), up, normal),
});

/** Quaternion (x, y, z, w) that rotates the coordinate axes to these three. */
function rotationTo(right: Vector3D, up: Vector3D, back: Vector3D) {
  // The three vectors are the columns of the rotation matrix; a, e and i are its diagonal. They
  // have to be perpendicular unit vectors.
  const [[a, d, g], [b, e, h], [c, f, i]] = [right, up, back];
  // Rounding errors can make the sum slightly negative, and the root would then be NaN.
  const size = (x: number, y: number, z: number) => Math.sqrt(Math.max(0, 1 + x + y + z)) / 2;
  // Without rotation, a, e and i are 1, so w = sqrt(4) / 2 = 1 and the other components are 0.
  const w = size(a, e, i);
  // If w is close to 0, the signs have to be derived from the other components.
  if (w > 1e-4) return [(h - f) / (4 * w), (c - g) / (4 * w), (d - b) / (4 * w), w];
  const [x, y, z] = [size(a, -e, -i), size(-a, e, -i), size(-a, -e, i)];
  // Divides by the largest component, which cannot be close to 0 here. Half a turn around x has
  // the diagonal (1, -1, -1), which gives x = 1 and the result (1, 0, 0, 0).
  if (x >= y && x >= z) return [x, (b + d) / (4 * x), (c + g) / (4 * x), 0];
  return y >= z ? [(b + d) / (4 * y), y, (f + h) / (4 * y), 0] : [(c + g) / (4 * z), (f + h) / (4 * z), z, 0];
}
