export const ink = 'stroke="#0A0613" stroke-linejoin="round" stroke-linecap="round"';
export const solid = (d: string, fill: string, edge = 5) =>
  `<path d="${d}" fill="${fill}" ${ink} stroke-width="${edge}"/>`;
export const line = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const cord = (d: string, colour: string, width: number) =>
  line(d, '#0A0613', width + 9) + line(d, colour, width);
