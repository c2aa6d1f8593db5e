/*
 * Turns a finished friendly drawing into a fierce one by editing its SVG string. It looks up the
 * parts marked as eyes and mouth, reads the coordinates back out of their markup and puts the
 * changed content between the same markers. A part that lacks the expected shapes comes back
 * unchanged.
 */
import { INK_COLOUR, markNamedPart, namedPartPattern } from './drawingKit';

const IRIS = /<ellipse data-iris="1" cx="([-\d.]{1,9})" cy="([-\d.]{1,9})" rx="([-\d.]{1,9})" ry="([-\d.]{1,9})"/g;
const START = /M(-?[\d.]{1,9}) (-?[\d.]{1,9})/;

/**
 * Keeps the old eyes and paints new irises, pupils and brows over them, sized from each iris
 * found.
 */
function glare(eyes: string): string {
  const all = [...eyes.matchAll(IRIS)].map(found => found.slice(1).map(Number) as [number, number, number, number]);
  if (!all.length) return eyes;
  const middle = all.reduce((sum, [x]) => sum + x, 0) / all.length;
  const brows = all.map(([x, y, rx, ry]) => {
    // Eyes right of the average x are mirrored, so each brow drops towards the middle. For eyes at
    // -40 and 40 the middle is 0 and the values are 1 and -1; a lone eye keeps 1.
    const way = all.length > 1 && x > middle ? -1 : 1;
    const at = (u: number, v: number) => `${(x + way * u * rx).toFixed(1)} ${(y + v * ry).toFixed(1)}`;
    return (
      `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#FFB81E"/><ellipse cx="${x + way * rx * 0.1}" cy="${y}" rx="${rx * 0.36}" ry="${ry * 0.6}" fill="${INK_COLOUR}"/>` +
      `<path d="M${at(-1.9, -1.75)}Q${at(0.1, -1.5)} ${at(1.75, 0.05)}L${at(1.95, -0.95)}Q${at(0.3, -2.5)} ${at(-1.9, -1.75)}Z" fill="${INK_COLOUR}"/>`
    );
  });
  return eyes + brows.join('');
}

/**
 * Meant to run once per drawing: the original irises stay in the string, so a second pass would
 * stack another set of brows on top.
 */
export const drawFierceEyes = (drawing: string) =>
  drawing
    .replace(namedPartPattern('eyes'), (_, eyes: string) => markNamedPart('eyes', glare(eyes)))
    .replace(namedPartPattern('mouth'), (_, smile: string) => {
      // The first move command of the mouth supplies its corner. Without one, x is undefined and
      // the smile is kept.
      const [, x, y] = START.exec(smile) ?? [];
      return markNamedPart('mouth', x ? snarl(Number(x), Number(y)) : smile);
    });

function snarl(x: number, y: number) {
  // Assumes a mouth centred on x 0, so the corner's distance gives the half width. A corner at -20
  // gives 38, and each tooth is then 11.4 wide and 13.68 deep.
  const wide = Math.abs(x) * 1.9;
  const teeth = [-0.7, -0.35, 0, 0.35, 0.7].map(
    at => `M${at * wide - wide * 0.15} ${y + 3}h${wide * 0.3}l${-wide * 0.15} ${wide * 0.36}Z`,
  );
  return `<path d="M${-wide} ${y - 2}Q0 ${y + 8} ${wide} ${y - 2}Q${wide * 0.9} ${y + wide} 0 ${y + wide}Q${-wide * 0.9} ${y + wide} ${-wide} ${y - 2}Z" fill="#4A0A1E" stroke="${INK_COLOUR}" stroke-width="4"/><path d="${teeth.join('')}" fill="#FFF8E8"/>`;
}
