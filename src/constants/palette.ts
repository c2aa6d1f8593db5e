/*
 * Joins colours and gradients into one module, with named exports and a default object.
 */
import { palette } from './colours';
import { gradients } from './gradients';

export type { GradientName } from './gradients';
export { gradients, palette };
export default { palette, gradients };
