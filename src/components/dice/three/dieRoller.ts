import { Euler, type Object3D, Quaternion } from 'three';
import { playErrorHaptic, playImpactHaptic, playSuccessHaptic } from '@/helpers/device/touch/haptics';

export interface DieRollAnimation {
  /** Duration of a roll in milliseconds. */
  length: number;
  /** Share of the duration (0 to 1) in which the die tumbles. */
  tumbling: number;
  /** Prepares a roll that ends with `target`; returns false if the die doesn't have that value. */
  aim(target: number): boolean;
  /** Draws one frame of tumbling; `share` is the progress from 0 to 1. */
  tumble(share: number): void;
  /** The die's rotation when the rolled value can be read. */
  pose(): Quaternion;
  /** Puts the die back onto the table at the end of the tumbling. */
  land(): void;
  rest(): void;
  /** Called for each frame while no roll is running. */
  idle?(): void;
  /** A roll that is finished early ends without vibration. */
  endsQuietly?: boolean;
}

interface Options {
  faces: number;
  onRollComplete: (value: number) => void;
  now?: () => number;
  random?: () => number;
}

export function createDieRoller(
  model: Object3D,
  body: DieRollAnimation,
  { faces, onRollComplete, now = () => performance.now(), random = Math.random }: Options,
) {
  let thrown: { target: number; start: number; settleFrom?: Quaternion } | null = null;

  function finish(isQuiet = false) {
    const { target } = thrown!;
    thrown = null;
    body.land();
    model.quaternion.copy(body.pose());
    if (!isQuiet) touchOf(target, faces);
    onRollComplete(target);
  }

  return {
    roll(target: number | null = null) {
      const value = target || 1 + Math.floor(random() * faces);
      thrown = null;
      if (!body.aim(value)) return;
      thrown = { target: value, start: now() };
      playImpactHaptic('Medium');
    },
    reset() {
      thrown = null;
      body.rest();
    },
    forceComplete() {
      if (!thrown) return false;
      finish(body.endsQuietly);
      return true;
    },
    /** Must be called once per frame. */
    frame() {
      if (!thrown) return body.idle?.();
      const elapsed = now() - thrown.start;
      const share = Math.min(1, elapsed / body.length);
      if (share === 1) return finish();
      if (share < body.tumbling) return body.tumble(share / body.tumbling);
      if (!thrown.settleFrom) {
        thrown.settleFrom = model.quaternion.clone();
        body.land();
      }
      const left = 1 - (share - body.tumbling) / (1 - body.tumbling);
      model.quaternion.slerpQuaternions(thrown.settleFrom, body.pose(), 1 - left ** 3);
    },
  };
}

function touchOf(value: number, faces: number) {
  if (value === faces) playSuccessHaptic();
  else if (value === 1) playErrorHaptic();
  else playImpactHaptic('Medium');
}

export const createRotationFromAngles = (x: number, y: number, z: number) =>
  new Quaternion().setFromEuler(new Euler(x, y, z));
