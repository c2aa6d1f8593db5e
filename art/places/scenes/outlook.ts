/*
 * Finds which landscape a text places outside a window or near a room, and draws that landscape
 * inside a given rectangle. The two parsers pull a phrase out of the text and look it up in the
 * same ordered word table, giving undefined when nothing fits. The drawing function works in
 * fractions of the rectangle, tints most colours by the palette's distance, night and snow
 * settings, and stacks small helper shapes from far to near.
 */
import { flatShape, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import type { ScenePalette, WindowOutlook } from './sceneSky';

/**
 * The first row that matches wins, wherever its word stands in the phrase: "the city by the sea"
 * gives sea, because that row comes before city. Put narrower meanings first when adding rows.
 * Words match whole, so "lake" does not match "lakes" unless the plural is listed.
 */
const LANDS: [RegExp, WindowOutlook][] = [
  [/\b(?:harbou?r|port|docks?|marina|boats|ships)\b/, 'harbour'],
  [/\b(?:sea|ocean|coast|waves|beach|bay)\b/, 'sea'],
  [/\b(?:lake|river|pond)\b/, 'lake'],
  [/\b(?:mountains?|alps|peaks?|hills?|valley)\b/, 'mountains'],
  [/\b(?:cit(?:y|ies)|skyline|skyscrapers?|street|town|lights)\b/, 'city'],
  [/\b(?:villages?|houses|rooftops|roofs)\b/, 'village'],
  [/\b(?:forest|woods|trees)\b/, 'forest'],
  [/\b(?:desert|dunes)\b/, 'desert'],
  [/\b(?:space|stars|planets?|earth|galaxy)\b/, 'space'],
];
/**
 * Three wordings are covered, each with its own capture group: a window followed by a view, a view
 * seen through a window, and something outside or through the window. Excluding full stops and
 * semicolons keeps a match within one clause. There is no g flag, so repeated exec calls carry no
 * position over.
 */
const OUT =
  /\bwindows?\b[^.;]{0,30}\b(?:overlooking|looking (?:out )?(?:at|over|on|onto|to|towards?|upon)|gazing (?:out )?(?:at|over)|staring (?:out )?(?:at|over)|look(?:s|ing)? (?:out )?(?:at|over|on|to)|watching|watches|with an? (?:[\w-]{2,12} )?view (?:of|over|on|to)|facing|onto|and behind it|outside(?: of)? (?:it|which)|to the|on the) ([^.;]{2,50})|\b(?:overlooking|looking (?:out )?(?:at|over)|gazing (?:out )?(?:at|over)|watching) ([^.;]{2,40}?) (?:through|from|out of) (?:an?|the|his|her|their) (?:[\w-]{2,12} )?window\b|\b(?:outside (?:the|his|her) window|through the window),? ([^.;]{2,40})/;

export function parseWindowOutlook(said: string): WindowOutlook | undefined {
  const found = OUT.exec(said.toLowerCase());
  // Groups from the branches that did not match are undefined, so this picks the one that did. "A
  // window overlooking the harbour lights" yields "the harbour lights", which the harbour row
  // claims before city can.
  const text = found && (found[1] ?? found[2] ?? found[3] ?? '');
  return text ? LANDS.find(([words]) => words.test(text))?.[1] : undefined;
}

export function parseNearbyLandscape(said: string): WindowOutlook | undefined {
  // The text is not lowered here as it is in parseWindowOutlook, so callers need to pass lower
  // case. A failed match becomes an empty array, which lets the destructuring fall back to its
  // default instead of throwing on null.
  const [, beside = ''] =
    /\b(?:by|near|beside|overlooking|at|on|in) the (sea(?:side)?|ocean|coast|harbou?r|docks?|lake|river|mountains?|forest|woods|desert|city)\b/.exec(
      said,
    ) ?? [];
  return beside ? LANDS.find(([words]) => words.test(beside))?.[1] : undefined;
}

export function drawWindowOutlook(
  kind: WindowOutlook,
  [x, y, wide, high]: readonly [number, number, number, number],
  p: ScenePalette,
): string {
  // By day, part says how far a tone fades towards the distance colour, so far ridges pass more
  // than near ground. Under stars part is ignored and the mix is 0.62 with the near colour.
  const air = (tone: string, part = 0.25) => mix(tone, p.hasStars ? p.near : p.far, p.hasStars ? 0.62 : part);
  // Turns fractions of the rectangle into coordinates, with 0 0 at the top left. Values outside 0
  // to 1 are allowed, and the first forest fir starts at -0.06; nothing in this function clips
  // them.
  const at = (a: number, b: number) => `${(x + a * wide).toFixed(1)} ${(y + b * high).toFixed(1)}`;
  const band = (from: number, tone: string, to = 1) =>
    flatShape(`M${at(0, from)}L${at(1, from)}L${at(1, to)}L${at(0, to)}Z`, tone);
  const snow = p.isSnowy ? '#F0F5FF' : '';
  // The three summits stand at 0.16, 0.5 and 0.84 across. The cap repeats those summit points, so
  // move them together or the snow leaves the peaks. The base reaches 0.1 below from, and the
  // ground or water painted next has to cover it.
  const ridge = (from: number, tall: number, tone: string, cap = '') =>
    flatShape(
      `M${at(0, from - tall * 0.3)}L${at(0.16, from - tall * 0.8)}L${at(0.3, from - tall * 0.35)}L${at(0.5, from - tall)}L${at(0.68, from - tall * 0.4)}L${at(0.84, from - tall * 0.74)}L${at(1, from - tall * 0.25)}L${at(1, from + 0.1)}L${at(0, from + 0.1)}Z`,
      tone,
    ) +
    (cap
      ? flatShape(
          `M${at(0.5, from - tall)}L${at(0.61, from - tall * 0.62)}L${at(0.53, from - tall * 0.7)}L${at(0.47, from - tall * 0.58)}L${at(0.4, from - tall * 0.68)}ZM${at(0.16, from - tall * 0.8)}L${at(0.23, from - tall * 0.55)}L${at(0.15, from - tall * 0.6)}L${at(0.09, from - tall * 0.58)}ZM${at(0.84, from - tall * 0.74)}L${at(0.91, from - tall * 0.5)}L${at(0.83, from - tall * 0.56)}L${at(0.77, from - tall * 0.56)}Z`,
          cap,
        )
      : '');
  // The remainder scatters nine glints without leaving the sides. The lowest ends about 0.35 below
  // from, so a starting height above roughly 0.65 would push it past the bottom edge.
  const water = (from: number) =>
    band(from, air('#2E7E9E')) +
    repeatDrawing(9, i =>
      flatShape(
        `M${at(0.08 + ((i * 0.37) % 0.8), from + 0.04 + i * 0.038)}h${wide * 0.14}v${high * 0.008}h${-wide * 0.14}Z`,
        mix(p.sky.at(-1)!, '#FFFFFF', 0.3),
      ),
    );
  const boat = (a: number, b: number, s: number, sail: string) =>
    flatShape(
      `M${at(a, b)}h${wide * s}l${-wide * s * 0.2} ${high * s * 0.22}h${-wide * s * 0.6}Z`,
      air('#8A4A34', 0.1),
    ) +
    flatShape(
      `M${at(a + s * 0.48, b - 0.01)}v${-high * s * 1.1}l${wide * s * 0.46} ${high * s * 1.04}ZM${at(a + s * 0.42, b - 0.01)}v${-high * s * 0.9}l${-wide * s * 0.32} ${high * s * 0.86}Z`,
      air(sail, 0.05),
    );
  // The point a, b is the lower left corner of the wall, and s scales width and height separately
  // by the rectangle. Walls cycle by 3 and roofs by 2, so a pairing repeats after six houses.
  const house = (a: number, b: number, s: number, i: number) =>
    flatShape(
      `M${at(a, b)}v${-high * s}h${wide * s * 1.1}v${high * s}Z`,
      air(['#F0E0C4', '#E0BC94', '#F4E8DC'][i % 3]!, 0.12),
    ) +
    flatShape(
      `M${at(a - s * 0.1, b - s)}l${wide * s * 0.65} ${-high * s * 0.6}l${wide * s * 0.65} ${high * s * 0.6}Z`,
      snow || air(['#B8503A', '#96483E'][i % 2]!, 0.12),
    ) +
    flatShape(
      `M${at(a + s * 0.36, b - s * 0.3)}v${-high * s * 0.34}h${wide * s * 0.26}v${high * s * 0.34}Z`,
      p.hasStars ? '#FFD070' : '#6A7E8A',
    );
  const fir = (a: number, b: number, s: number) =>
    flatShape(
      `M${at(a, b)}l${wide * s * 0.34} ${-high * s}l${wide * s * 0.34} ${high * s}Z`,
      snow ? mix(snow, air('#2E6A48'), 0.5) : air('#2E6A48', 0.1),
    );
  // The entries are functions, so just the chosen view is built. The Record type makes the
  // compiler demand an entry for each WindowOutlook; garden adds nothing over what is already
  // painted.
  const ways: Record<WindowOutlook, () => string> = {
    garden: () => '',
    sea: () => ridge(0.56, 0.08, air('#7A9AB0', 0.6)) + water(0.56) + boat(0.62, 0.7, 0.16, '#FBF6EA'),
    lake: () => ridge(0.58, 0.24, air('#6E94A0', 0.5)) + water(0.6) + band(0.92, snow || air('#6EA04E')),
    harbour: () =>
      ridge(0.52, 0.1, air('#7A9AB0', 0.6)) +
      water(0.52) +
      repeatDrawing(4, i => house(0.02 + i * 0.1, 0.56, 0.1, i)) +
      boat(0.5, 0.66, 0.2, '#FBF6EA') +
      boat(0.12, 0.78, 0.26, '#D8543E') +
      boat(0.7, 0.84, 0.24, '#F2E2C0') +
      band(0.94, air('#8A6444')),
    mountains: () =>
      ridge(0.72, 0.5, air('#7E8EA8', 0.3), '#F8FBFF') +
      ridge(0.84, 0.2, snow || air('#5E8A5A', 0.2)) +
      band(0.86, snow || air('#6EA04E')) +
      fir(0.08, 0.92, 0.2) +
      fir(0.72, 0.94, 0.24),
    city: () =>
      repeatDrawing(8, i => {
        // Heights cycle through 0.3, 0.41, 0.52 and 0.63. The five window rows take up 0.3 from
        // the roof down, so they just fit the shortest tower; lowering 0.3 would push windows
        // below the rectangle.
        const [a, tall] = [i * 0.13 - 0.02, 0.3 + ((i * 5) % 4) * 0.11];
        return (
          flatShape(
            `M${at(a, 1)}L${at(a, 1 - tall)}h${wide * 0.12}L${at(a + 0.12, 1)}Z`,
            air(i % 2 ? '#5E7090' : '#77879E', 0.2),
          ) +
          repeatDrawing(10, k =>
            (k + i) % 3
              ? flatShape(
                  `M${at(a + 0.02 + (k % 2) * 0.05, 1 - tall + 0.03 + Math.floor(k / 2) * 0.06)}h${wide * 0.03}v${high * 0.03}h${-wide * 0.03}Z`,
                  p.hasStars || k % 4 === 0 ? '#FFD88A' : '#B8CCDC',
                )
              : '',
          )
        );
      }),
    village: () =>
      ridge(0.66, 0.24, air('#7E9AA0', 0.5)) +
      band(0.72, snow || air('#6EA04E')) +
      repeatDrawing(5, i => house(0.02 + i * 0.2, 0.8 + (i % 2) * 0.08, 0.15, i)),
    forest: () =>
      band(0.82, snow || air('#5E8A48')) +
      repeatDrawing(9, i => fir(i * 0.12 - 0.06, 0.8 + (i % 3) * 0.07, 0.4 + (i % 3) * 0.12)),
    // The dune's control point is 0.2 up, but a quadratic curve reaches half of that, so the crest
    // is at 0.68 and breaks the skyline at 0.7.
    desert: () =>
      band(0.7, air('#E8BC7A', 0.1)) +
      flatShape(
        `M${at(0, 0.78)}q${wide * 0.3} ${-high * 0.2} ${wide * 0.6} 0t${wide * 0.4} ${-high * 0.04}L${at(1, 1)}L${at(0, 1)}Z`,
        air('#D09A58', 0.1),
      ),
    // The dark band starts at 0 and covers the whole rectangle, and its colours skip air, so this
    // view looks the same by day and by night.
    space: () =>
      band(0, '#0A0E2A') +
      repeatDrawing(
        26,
        i =>
          `<circle cx="${x + ((i * 0.618) % 1) * wide}" cy="${y + ((i * 0.377) % 1) * high}" r="${1.4 + (i % 3)}" fill="#FFFFFF"/>`,
      ) +
      `<circle cx="${x + wide * 0.7}" cy="${y + high * 0.34}" r="${Math.min(wide, high) * 0.2}" fill="#4A8AD8"/>`,
  };
  return ways[kind]();
}
