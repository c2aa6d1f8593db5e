import { path, svg } from '../../../../art/lib/svg';

/** A square poster, 1000 wide, on one flat colour. */
export const poster = (ground: string, ...drawing: string[]) =>
  svg(1000, 1000, fill('M0 0H1000V1000H0Z', ground), ...drawing);

export const fill = (d: string, colour: string) => path(d, { fill: colour });

export const line = (d: string, width: number, colour: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });
