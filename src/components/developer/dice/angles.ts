const WHOLE_TURN = 2 * Math.PI;

/** The same direction by an angle from -π to π. */
export function normalized(angle: number) {
  if (!Number.isFinite(angle) || Math.abs(angle) <= Math.PI) return angle;
  const turns = Math.ceil((Math.abs(angle) - Math.PI) / WHOLE_TURN);
  return angle - Math.sign(angle) * turns * WHOLE_TURN;
}

/** The number that a text begins with; nothing where it begins with none, or with one that no angle can be. */
export function readAngle(text: string) {
  const value = Number.parseFloat(text);
  return Number.isFinite(value) ? value : undefined;
}

export const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
export const toDegrees = (radians: number) => (radians * 180) / Math.PI;
