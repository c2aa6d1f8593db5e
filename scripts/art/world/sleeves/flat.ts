/*
 * Paints the ground first, so every drawing passed in lies above it.
 */
import { fill, wrapInSvg } from '../../../../art/lib/svg';

export const poster = (ground: string, ...drawing: string[]) =>
  wrapInSvg(1000, 1000, fill('M0 0H1000V1000H0Z', ground), ...drawing);
