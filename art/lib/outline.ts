/**
 * Builds SVG path elements in one line style: a thick dark outline around filled shapes, and a
 * half-transparent line for folds.
 */
export const thickOutlineAttributes =
  'stroke="#0A0613" stroke-width="11" stroke-linejoin="round" stroke-linecap="round"';
export const outlinedShape = (d: string, fill: string, line = true) =>
  `<path d="${d}" fill="${fill}" ${line ? thickOutlineAttributes : ''}/>`;
export const drawFoldLine = (d: string, width = 9) =>
  `<path d="${d}" fill="none" stroke="#0A0613" stroke-opacity="0.55" stroke-width="${width}" stroke-linecap="round"/>`;
