import type { Point } from './body';
import { along, flat, solid } from './limbs';
import { type Frame, girthsOf, skullOf } from './stature';
import { neckOf } from './visage';

/** The body from the neck to the belt, in what it wears. */
export function trunkOf({ face, build, pose: { sway = 0 }, neck, hip, l, r, tall, k, low, waist, seat }: Frame) {
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const { out } = girthsOf(face, build);
  const middle: Point = along(neck, hip, out ? 0.7 : 0.62);
  const tone = dress === 'bare' ? skin : dress === 'dungarees' ? trim : colour;
  // The shoulders fall from the neck.
  const { left: nearSide, right: farSide } = neckOf(face);
  const [throat, rise] = [((farSide - nearSide) / 2) * skullOf({ ...face, build }).size - 3, 15 * k];
  // The hem goes with the hips.
  const [farLow, nearLow] = [low + sway * k, low - sway * k];
  // A belly is round.
  const [above, below] = out > 20 ? [86, 60] : [50, 34];
  const trunk =
    `M${neck[0] - throat} ${neck[1] - rise}C${neck[0] - throat - 4 * k} ${neck[1] + 4 * k} ${l[0] + 34 * k} ${l[1] - 22 * k} ${l[0] + 6 * k} ${l[1] - 6 * k}C${l[0] - 10 * k} ${l[1] + 6 * k} ${l[0] - 8 * k} ${l[1] + 40 * tall} ${l[0] + 4 * k} ${l[1] + 72 * tall}` +
    `C${l[0] + 12 * k} ${l[1] + 112 * tall} ${middle[0] - waist} ${middle[1] - above * tall} ${middle[0] - waist} ${middle[1]}C${middle[0] - waist} ${middle[1] + below * tall} ${hip[0] - seat} ${hip[1] - 44 * tall} ${hip[0] - seat} ${farLow}` +
    `Q${hip[0]} ${low + 15 * k} ${hip[0] + seat} ${nearLow}` +
    `C${hip[0] + seat} ${hip[1] - 44 * tall} ${middle[0] + waist + out} ${middle[1] + below * tall} ${middle[0] + waist + out} ${middle[1]}C${middle[0] + waist + out} ${middle[1] - above * tall} ${r[0] - 10 * k} ${r[1] + 112 * tall} ${r[0] - 2} ${r[1] + 72 * tall}` +
    `C${r[0] + 8 * k} ${r[1] + 40 * tall} ${r[0] + 10 * k} ${r[1] + 6 * k} ${r[0] - 6 * k} ${r[1] - 6 * k}C${r[0] - 34 * k} ${r[1] - 22 * k} ${neck[0] + throat + 10 * k} ${neck[1] + 4 * k} ${neck[0] + throat + 6} ${neck[1] - rise}Q${neck[0] + 3} ${neck[1] + 30 * k} ${neck[0] - throat} ${neck[1] - rise}Z`;
  const torso = solid(trunk, tone);
  // The neck goes on below the collar.
  const nape =
    face.machine || face.dragon || face.beast
      ? ''
      : flat(
          `M${neck[0] - throat} ${neck[1] - rise - 6}L${neck[0] - throat - 8 * k} ${neck[1] + 46 * k}H${neck[0] + throat + 12 * k}L${neck[0] + throat + 5} ${neck[1] - rise - 6}Z`,
          skin,
        );
  /** Seen from behind, the collar lies on the neck. */
  const collar = flat(
    `M${neck[0] - throat - 3} ${neck[1] - rise}Q${neck[0] + 3} ${neck[1] - rise - 10 * k} ${neck[0] + throat + 8} ${neck[1] - rise}Q${neck[0]} ${neck[1] + 60 * k} ${neck[0] - throat - 3} ${neck[1] - rise}Z`,
    tone,
  );
  /** The same as it stands, for whoever looks round: their whole neck is seen. */
  const ring = solid(
    `M${neck[0] - throat - 10} ${neck[1] - rise - 8}Q${neck[0]} ${neck[1] + 4 * k} ${neck[0] + throat + 14} ${neck[1] - rise - 8}L${neck[0] + throat + 22} ${neck[1] + 34 * k}Q${neck[0]} ${neck[1] + 60 * k} ${neck[0] - throat - 18} ${neck[1] + 34 * k}Z`,
    trim,
    4,
  );
  return { torso, trunk, nape, collar, ring };
}
