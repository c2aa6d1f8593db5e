/*
 * Loads a die model, fits it into the scene and supplies the movements that a roller calls frame
 * by frame. The sides are measured once after loading; aiming then combines them with the
 * numbering table to find the final rotation. Aiming, tumbling, landing and idling share the home
 * position, the target rotation and a flag that stops the idle spin once a value has been rolled.
 */
import d4 from '@assets/glb/dice-test/d4-bevel.glb';
import d6 from '@assets/glb/dice-test/d6-bevel-num.glb';
import d8 from '@assets/glb/dice-test/d8-bevel.glb';
import d10 from '@assets/glb/dice-test/d10-v1.glb';
import d12 from '@assets/glb/dice-test/d12-bevel.glb';
import {
  AmbientLight,
  Box3,
  DirectionalLight,
  type Mesh,
  type MeshStandardMaterial,
  type Object3D,
  Vector3,
} from 'three';
import type { DiceScene } from './diceScene';
import { DIE_FACE_NUMBERINGS, type PresetDieType } from './dieFaceNumberings';
import { computeFaceFrames, type DieFaceOrientation, findRotationShowingValue } from './dieFaceOrientation';
import { createRotationFromAngles, type DieRollAnimation } from './dieRoller';
import { loadGLB } from './loadGLB';

/**
 * Model file of each die. `size` is the length of its longest side in the scene, and `lift` moves the die up or down.
 */
const MODELS: Record<PresetDieType, { file: number; size: number; lift?: number }> = {
  d4: { file: d4, size: 1.95, lift: -0.35 },
  d6: { file: d6, size: 1.55 },
  d8: { file: d8, size: 2.4 },
  d10: { file: d10, size: 2.5 },
  d12: { file: d12, size: 2.1 },
};

export const PRESET_DIE_CAMERA_VIEW = { fieldOfView: 45, from: new Vector3(0, 0.6, 7.4), at: new Vector3(0, 0, 0) };

export function createPresetDieLights() {
  const sun = new DirectionalLight(0xffffff, 1.2);
  sun.position.set(2, 4, 3);
  const moon = new DirectionalLight(0xa7b9ff, 0.5);
  moon.position.set(-3, -1, -2);
  return [new AmbientLight(0xffffff, 0.7), sun, moon];
}

/**
 * "d12" gives 12; a name without a usable number gives 6.
 */
export const parseDieFaceCount = (die: string) => Number.parseInt(die.slice(1), 10) || 6;

const isPreset = (die: string): die is PresetDieType => Object.hasOwn(MODELS, die);

export async function addPresetDieToScene(
  stage: DiceScene,
  name: string,
): Promise<{ model: Object3D; body: DieRollAnimation }> {
  // A name outside the table gets the d6 model, slightly smaller.
  const { file, size, lift = 0 } = isPreset(name) ? MODELS[name] : { ...MODELS.d6, size: 1.5 };
  const [{ scene: die }] = await Promise.all([loadGLB(file), stage.addSurroundings()]);
  die.traverse(object => {
    // Groups have no material, hence the optional access.
    const material = (object as Mesh).material as MeshStandardMaterial | undefined;
    if (material?.envMapIntensity !== undefined) material.envMapIntensity = 0.2;
  });
  const box = new Box3().setFromObject(die);
  // A longest side of 3.1 and a size of 1.55 give a scale of 0.5. The 1 avoids dividing by zero
  // for a model without extent.
  const scale = size / (Math.max(...box.getSize(new Vector3()).toArray()) || 1);
  die.scale.setScalar(scale);
  // The centre was measured before scaling, so it is scaled too; negated, it brings the die's
  // middle to the origin.
  const home = box.getCenter(new Vector3()).multiplyScalar(-scale);
  home.y += lift;
  die.position.copy(home);
  const frames = computeFaceFrames(die, parseDieFaceCount(name));
  stage.scene.add(die);
  return { model: die, body: presetBody(die, home, frames, name) };
}

function presetBody(
  die: Object3D,
  home: Vector3,
  frames: readonly DieFaceOrientation[],
  name: string,
): DieRollAnimation {
  // Without a table, a value picks the side at position value - 1.
  const table = isPreset(name) ? DIE_FACE_NUMBERINGS[name] : undefined;
  let target = die.quaternion.clone();
  let isSettled = false;
  const turnBy = (x: number, y: number, z: number) => {
    const { x: nowX, y: nowY, z: nowZ } = die.rotation;
    die.quaternion.copy(createRotationFromAngles(nowX + x, nowY + y, nowZ + z));
  };
  return {
    length: 1400,
    tumbling: 0.55,
    aim(value) {
      const pose = findRotationShowingValue(frames, table, value, PRESET_DIE_CAMERA_VIEW.from);
      if (!pose) return false;
      target = pose;
      // Set before the roll starts, but it matters only afterwards, since idle frames don't occur
      // during a roll.
      isSettled = true;
      return true;
    },
    tumble(share) {
      const left = 1 - share;
      // The turn per frame slows from 0.31 to 0.06 radians.
      const step = 0.25 * left + 0.06;
      turnBy(step, 1.3 * step, 0.5 * step);
      die.position.copy(home);
      // Two bounces, the second lower: at a share of 0.25 the die is about 1.38 above home, at 0.5
      // it is back down.
      die.position.y += Math.abs(Math.sin(2 * Math.PI * share)) * 2 * left ** 1.3;
    },
    // Hands out the stored rotation itself, so callers must copy it rather than change it.
    pose: () => target,
    land: () => void die.position.copy(home),
    rest() {
      isSettled = false;
      die.position.copy(home);
    },
    idle() {
      if (!isSettled) turnBy(0.003, 0.008, 0);
    },
  };
}
