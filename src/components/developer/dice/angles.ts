const WHOLE_TURN = 2 * Math.PI;

/** The same angle between -π and π. */
export function normalizeAngle(angle: number) {
  if (!Number.isFinite(angle) || Math.abs(angle) <= Math.PI) return angle;
  const turns = Math.ceil((Math.abs(angle) - Math.PI) / WHOLE_TURN);
  return angle - Math.sign(angle) * turns * WHOLE_TURN;
}

/** Returns undefined if the text doesn't begin with a valid number. */
export function parseAngle(text: string) {
  const value = Number.parseFloat(text);
  return Number.isFinite(value) ? value : undefined;
}

export const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
export const toDegrees = (radians: number) => (radians * 180) / Math.PI;
