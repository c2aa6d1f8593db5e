/**
 * Builds SVG path strings that share one dark outline colour and round joins, for filled shapes,
 * plain lines and outlined cords.
 */
export const outlineAttributes = 'stroke="#0A0613" stroke-linejoin="round" stroke-linecap="round"';
export const fillWithOutline = (d: string, fill: string, edge = 5) =>
  `<path d="${d}" fill="${fill}" ${outlineAttributes} stroke-width="${edge}"/>`;
export const strokeLine = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * The wider dark line must come first: the coloured one covers its middle and leaves 4.5 of
 * outline on either side.
 */
export const drawCord = (d: string, colour: string, width: number) =>
  strokeLine(d, '#0A0613', width + 9) + strokeLine(d, colour, width);
