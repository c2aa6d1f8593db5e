import { Euler, type Object3D, Quaternion } from 'three';
import { errorHaptic, impactHaptic, successHaptic } from '@/helpers/device/touch/haptics';

/** How one kind of die moves. */
export interface Body {
  /** How long a throw takes, in ms, and the share of it in which the die tumbles before it settles. */
  length: number;
  tumbling: number;
  /** Gets ready for a throw that ends with `target`; false when the die has no such value. */
  aim(target: number): boolean;
  /** One frame of tumbling, `share` of it done. */
  tumble(share: number): void;
  /** How the die lies when the value is read. */
  pose(): Quaternion;
  /** Where it lies between throws. */
  land(): void;
  rest(): void;
  /** A frame without a throw. */
  idle?(): void;
  /** A throw cut short ends without a touch. */
  endsQuietly?: boolean;
}

interface Options {
  faces: number;
  onRollComplete: (value: number) => void;
  now?: () => number;
  random?: () => number;
}

/** Throws a die: it tumbles, turns to the side that was asked for, and reports it once. */
export function createRoller(
  model: Object3D,
  body: Body,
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
      impactHaptic('Medium');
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
    /** Draws the die further, once a frame. */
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
  if (value === faces) successHaptic();
  else if (value === 1) errorHaptic();
  else impactHaptic('Medium');
}

/** Turned about its own three axes, one after another. */
export const turned = (x: number, y: number, z: number) => new Quaternion().setFromEuler(new Euler(x, y, z));
