/*
 * Loads the d20 model and its textures, puts a copy on a stage and animates its rolls. One
 * module-level promise shares the loaded data between stages, while each stage gets its own clone,
 * materials and turntable. The cameras inside the model tell how each number has to be viewed. For
 * a roll, `aim` first turns the turntable to the number, and `tumble` then moves the die by the
 * share of the tumbling time that has passed.
 */
import model from '@assets/glb/dice20/dice_camera.glb';
import colour from '@assets/glb/dice20/uv_checker_material_uv_grid_2048x2048_BaseColor.1001.xpng';
import metal from '@assets/glb/dice20/uv_checker_material_uv_grid_2048x2048_Metallic.1001.xpng';
import relief from '@assets/glb/dice20/uv_checker_material_uv_grid_2048x2048_Normal.1001.xpng';
import opacity from '@assets/glb/dice20/uv_checker_material_uv_grid_2048x2048_Opacity.1001.xpng';
import roughness from '@assets/glb/dice20/uv_checker_material_uv_grid_2048x2048_Roughness.1001.xpng';
import {
  AmbientLight,
  DirectionalLight,
  Group,
  type Material,
  type Mesh,
  MeshStandardMaterial,
  type Object3D,
  Quaternion,
  SRGBColorSpace,
  type Texture,
  Vector2,
  Vector3,
} from 'three';
import { playImpactHaptic } from '@/helpers/device/touch/haptics';
import type { DiceScene } from './diceScene';
import { createRotationFromAngles, type DieRollAnimation } from './dieRoller';
import { getDevicePerformanceTier } from './getDevicePerformanceTier';
import { loadGLB } from './loadGLB';
import { loadPictureTexture } from './pictureTextures';

const SCALE = 1.5;
export const D20_CAMERA_VIEW = { fieldOfView: 60, from: new Vector3(0, 5, 5), at: new Vector3(0, 0, 0) };

export function createD20Lights() {
  const sun = new DirectionalLight(0xffffff, 1);
  sun.position.set(2, 4, 2);
  return [new AmbientLight(0xffffff, 0.6), sun];
}

const PICTURES = { map: colour, normalMap: relief, roughnessMap: roughness, metalnessMap: metal, alphaMap: opacity };
const FEW: readonly string[] = ['map', 'normalMap', 'roughnessMap'];

type Cameras = ReadonlyMap<number, Quaternion>;

interface Loaded {
  scene: Object3D;
  pictures: [name: string, texture: Texture][];
  cameras: Cameras;
}

/** Loaded once; after an error, the next roll loads it again. */
let loading: Promise<Loaded> | null = null;

async function read(): Promise<Loaded> {
  // A low-tier device loads three of the five textures. `materialOf` then uses a metalness of 0.2
  // and leaves the material opaque.
  const wanted = Object.entries(PICTURES).filter(
    ([name]) => getDevicePerformanceTier() !== 'low' || FEW.includes(name),
  );
  // Each texture gives a list of one entry or none, so an optional one that failed disappears in
  // `flat()` and the die still loads.
  const [{ scene }, ...pictures] = await Promise.all([
    loadGLB(model),
    ...wanted.map(async ([name, file]): Promise<[string, Texture][]> => {
      try {
        const texture = await loadPictureTexture(file);
        // Only the colours are sRGB; the other textures hold plain data that must not be
        // converted.
        if (name === 'map') texture.colorSpace = SRGBColorSpace;
        texture.flipY = false;
        return [[name, texture]];
      } catch (error) {
        // The colour texture contains the numbers, so the die is useless without it.
        if (name === 'map') throw error;
        console.warn('[Texture Error]', name, error);
        return [];
      }
    }),
  ]);
  return { scene, pictures: pictures.flat(), cameras: findD20CameraRotations(scene) };
}

/** The model contains one camera for each number, named `Camera_` and the number. Returns their rotations. */
export function findD20CameraRotations(scene: Object3D): Cameras {
  const cameras = new Map<number, Quaternion>();
  scene.traverse(({ name, quaternion }) => {
    // `Camera_14_x` gives 14, because the match stops at the next underscore. Other names give
    // NaN, which fails both comparisons below.
    const value = Number.parseInt(/^Camera_([^_]*)/.exec(name)?.[1] ?? '', 10);
    if (value >= 1 && value <= 20) cameras.set(value, quaternion.clone());
  });
  return cameras;
}

export async function addD20ToScene(stage: DiceScene): Promise<{ model: Object3D; body: DieRollAnimation }> {
  loading ??= read().catch(error => {
    loading = null;
    throw error;
  });
  const [{ scene, pictures, cameras }] = await Promise.all([loading, stage.addSurroundings()]);
  // The clone has its own nodes but shares the geometry with the cached scene, so scaling and
  // rotating it leaves the cache unchanged.
  const die = scene.clone();
  die.scale.setScalar(SCALE);
  die.traverse(object => {
    const mesh = object as Mesh;
    if (mesh.isMesh && pictures.length) mesh.material = materialOf(pictures);
  });
  const turntable = new Group().add(die);
  stage.scene.add(turntable);
  return { model: die, body: createD20RollAnimation(die, turntable, stage.camera, cameras) };
}

function materialOf(pictures: Loaded['pictures']): Material {
  const maps: Partial<Record<string, Texture>> = Object.fromEntries(pictures);
  const material = new MeshStandardMaterial({
    metalness: maps.metalnessMap ? 0.7 : 0.2,
    roughness: 0.5,
    ...maps,
    emissiveMap: maps.map,
    emissive: maps.map ? 0x7c7c7c : 0,
  });
  // The texture's rows start at the top, so its y axis is inverted.
  material.normalScale = new Vector2(1, -1);
  material.transparent = Boolean(material.alphaMap);
  return material;
}

/**
 * Rolls the d20. The die always returns to its initial rotation; the turntable below it turns the rolled number to the
 * camera, so that the light is the same for all numbers.
 */
export function createD20RollAnimation(
  die: Object3D,
  turntable: Object3D,
  eye: Object3D,
  cameras: Cameras,
): DieRollAnimation {
  const spin = new Vector3();
  const atRest = new Quaternion();
  let lastTick = 0;
  return {
    length: 2000,
    tumbling: 0.7,
    endsQuietly: true,
    aim(target) {
      // Called through `this`, so `aim` has to be invoked as a method of this object.
      this.rest();
      const camera = cameras.get(target);
      turntable.quaternion.identity();
      // With the eye's rotation E and the number's camera rotation C, the turntable gets E·C⁻¹. A
      // camera standing on it would then have the rotation E·C⁻¹·C = E, so the eye sees the number
      // as the model's camera does. A number without a camera leaves the turntable unrotated.
      if (camera) turntable.quaternion.copy(eye.quaternion).multiply(camera.clone().invert());
      // Between 2 and 6 full turns for each axis, drawn separately.
      const turns = () => (2 + 4 * Math.random()) * 2 * Math.PI;
      spin.set(turns(), turns(), turns());
      lastTick = 0;
      return true;
    },
    tumble(share) {
      die.quaternion.copy(createRotationFromAngles(spin.x * share, spin.y * share, spin.z * share));
      // Three bounces that get lower: the height is 0 at the shares 0, 1/3, 2/3 and 1, and about
      // 4.2, 2.5 and 0.8 halfway between them.
      const height = Math.abs(Math.sin(3 * Math.PI * share)) * 5 * (1 - share);
      // The die is a child of the turntable, so the eye's upward direction is converted to the
      // turntable's space. Otherwise the direction of the bounce would depend on the rolled
      // number.
      const up = new Vector3(0, 1, 0).applyQuaternion(eye.quaternion);
      die.position.copy(up.applyQuaternion(turntable.quaternion.clone().invert())).multiplyScalar(height);
      // Counts the impacts so far: at share 0.5 it is 1, since 0.43 has passed and 0.71 has not.
      // The phone vibrates when the count rises, thus once even if a slow frame skips both.
      const tick = TICKS.findLastIndex(at => share >= at) + 1;
      if (tick > lastTick) playImpactHaptic('Light');
      lastTick = tick;
    },
    pose: () => atRest,
    land: () => void die.position.set(0, 0, 0),
    rest() {
      die.position.set(0, 0, 0);
      die.quaternion.copy(atRest);
    },
  };
}

/**
 * When the die touches the table, as shares of the tumbling time of 1400 ms (after 600 and 1000 ms). The phone vibrates
 * then.
 */
const TICKS = [600 / 1400, 1000 / 1400];
