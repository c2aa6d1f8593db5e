/*
 * Composes the wide and tall background pictures as SVG text from shared scenery such as skies,
 * mountains and pines. Each function fixes a canvas, passes its size to the scenery as `frame` and
 * lists the layers from far to near, because later ones are painted over earlier ones. Most
 * colours come from one hour of the day or are tuned to it. `painting` differs in that it returns
 * a fragment to be placed inside another picture.
 */
import { brandColours, colourWithOpacity, mix, shade } from '../../art/lib/colour';
import { box, brushStrokePath, parseBrushPath, sparkPath } from '../../art/lib/path';
import {
  drawClouds,
  drawFloatingDust,
  drawHills,
  drawMist,
  drawMountains,
  drawPines,
  drawRays,
  drawSky,
  drawStars,
  drawSunOrMoon,
  drawVignette,
  drawWater,
  hours,
} from '../../art/lib/scene';
import { group, linearGradientFill, path, place, radialGradientFill, wrapInSvg } from '../../art/lib/svg';
import { book, drawFloatingIsland } from './props';

const night = hours.midnight;

/**
 * The land gets darker towards the viewer, from #3B2287 for the far mountains to #0D0724 for the
 * nearest pines. The mist stands between mountains and pines, so it pales only what lies behind
 * the trees.
 */
export function defaultCover(): string {
  const frame = { width: 600, height: 1000 };
  return wrapInSvg(
    600,
    1000,
    drawSky(frame, night),
    drawStars(frame, { seed: 4, count: 130 }),
    drawSunOrMoon(300, 470, 74, { colour: night.sun, glow: '#B58CFF' }),
    drawClouds(frame, { seed: 9, y: 560, colour: '#A77BEA', opacity: 0.55 }),
    drawMountains(frame, { seed: 12, y: 720, rise: 230, colour: '#3B2287', haze: '#9468E0' }),
    drawMountains(frame, { seed: 31, y: 800, rise: 170, colour: '#26155F', haze: '#6B45BE' }),
    drawMist(frame, { y: 800, colour: '#A57AEE', opacity: 0.4 }),
    drawPines(frame, { seed: 3, y: 880, size: 150, colour: '#180D3C', haze: '#3A2180' }),
    drawPines(frame, { seed: 8, y: 990, size: 250, colour: '#0D0724', haze: '#150B33', count: 9 }),
    drawFloatingDust(frame, { seed: 2, colour: '#FFC9E0', from: 0.5, count: 34 }),
  );
}

/**
 * Two glows lie over the base, violet at the top right and magenta at the bottom left. Each fades
 * to its own colour at opacity 0, not to another colour, so the edge does not turn grey.
 */
export function drawCheckInBackground(): string {
  const frame = { width: 900, height: 480 };
  return wrapInSvg(
    900,
    480,
    path(box(0, 0, 900, 480), { fill: linearGradientFill(['#2E1A6B', '#1B1134', '#241250'], 20) }),
    path(box(0, 0, 900, 480), {
      fill: radialGradientFill(['#9A55F0', colourWithOpacity('#9A55F0', 0)], 820, 20, 460),
      opacity: 0.55,
    }),
    path(box(0, 0, 900, 480), {
      fill: radialGradientFill([brandColours.magenta, colourWithOpacity(brandColours.magenta, 0)], 40, 480, 380),
      opacity: 0.35,
    }),
    drawStars(frame, { seed: 6, count: 60, below: 1 }),
    drawHills(frame, { seed: 3, y: 440, rise: 60, colour: '#2A1660' }),
  );
}

/**
 * Several numbers belong together here. The horizon at 0.62 * 1200 = 744 meets the mountains and
 * the water at y = 745, and the sun, its rays and the glint on the water share x = 620. Moving one
 * of them alone would break the scene.
 */
export function drawHelpBackground(): string {
  const frame = { width: 900, height: 1200 };
  const hour = hours.dusk;
  return wrapInSvg(
    900,
    1200,
    drawSky(frame, hour, { horizon: 0.62 }),
    drawStars(frame, { seed: 5, count: 120, below: 0.4 }),
    drawSunOrMoon(620, 640, 80, { colour: hour.sun, glow: '#FFB3B8' }),
    drawRays(620, 640, 900, { seed: 3, from: 200, to: 350, colour: '#FFC9D6' }),
    drawClouds(frame, { seed: 2, y: 470, colour: '#E79AC9', opacity: 0.7 }),
    drawMountains(frame, { seed: 5, y: 745, rise: 190, colour: mix(hour.sky[1]!, hour.land, 0.2), haze: hour.haze }),
    drawWater(frame, { y: 745, x: 620, colour: '#5A2E8C', glint: '#FFD3DC' }),
    drawHills(frame, { seed: 11, y: 1080, rise: 130, colour: hour.land }),
    drawPines(frame, { seed: 21, y: 1130, size: 260, colour: shade(hour.land, 0.4), count: 8 }),
    drawVignette(frame, { foot: 0.3, edge: 0.2 }),
  );
}

/**
 * Draws a framed landscape with a brush in front, centred on the origin so that the caller can
 * move and turn it as one piece.
 */
function painting(): string {
  const hour = hours.dusk;
  const frame = { width: 232, height: 156 };
  // The scene uses coordinates from 0 to 232 and 0 to 156, since the scenery counts from the
  // corner of its frame; it is centred only when it is placed.
  const canvas = [
    drawSky(frame, hour, { horizon: 0.7 }),
    drawSunOrMoon(150, 78, 20, { colour: hour.sun, glow: '#FFB3B8' }),
    drawClouds(frame, { seed: 4, y: 66, colour: '#F0A6CE', opacity: 0.7 }),
    drawMountains(frame, { seed: 7, y: 118, rise: 52, colour: mix(hour.sky[1]!, hour.land, 0.3), haze: hour.haze }),
    drawHills(frame, { seed: 5, y: 146, rise: 26, colour: hour.land }),
  ];
  // The brush stands upright here, with the handle going up to y = -96 and the bristles down to y
  // = 42. The metal band comes after the handle to cover its lower end, and the bristles then
  // overlap the band by 2 units.
  const brush = [
    path(brushStrokePath(parseBrushPath('0 0 3, 0 -34 9, 0 -96 5')), {
      fill: linearGradientFill(['#FFE9B0', '#D98A4B'], 0),
    }),
    path(box(-6, -4, 12, 16, 2), { fill: linearGradientFill(['#FFFFFF', '#8FA0D8'], 0) }),
    path(brushStrokePath(parseBrushPath('0 10 12, 0 22 14, 3 42 1')), {
      fill: linearGradientFill(['#FF9BC8', '#E0479E']),
    }),
  ];
  // The golden box is 248 by 172 and the canvas 232 by 156, which leaves an edge of 8 on every
  // side. The clip cuts off scenery that runs past the canvas, and moving by -116 and -78, half
  // its size, centres it.
  return [
    path(box(-124, -86, 248, 172, 10), {
      fill: linearGradientFill(['#FFE3A0', '#C77B3C'], 40),
      halo: '#7CC4FF',
      haloSize: 14,
    }),
    place(group({ clip: box(0, 0, 232, 156, 5) }, ...canvas), { x: -116, y: -78 }),
    place(brush.join(''), { x: 84, y: 30, turn: 38 }),
  ].join('');
}

/** The subject is right of the centre, beside the text. */
export function drawCreateButtonBackground(kind: 'storyline' | 'character' | 'image'): string {
  const frame = { width: 720, height: 240 };
  // Start and end colour of the ground, then the colour of the glow, which the sparks use for
  // their halos too.
  const [from, to, glow] = {
    storyline: ['#4A2BC4', '#1A0F4A', '#9B7BFF'],
    character: ['#9A2A92', '#2B1050', '#FF86C4'],
    image: ['#1F5FB8', '#1B1250', '#7CC4FF'],
  }[kind] as [string, string, string];
  // These are functions so that only the picture for `kind` gets drawn. A character has none and
  // keeps just the ground, stars and sparks.
  const shown = {
    // The book comes first, so the island covers it where they overlap.
    storyline: () =>
      place(book(), { x: 500, y: 176, scale: 0.62 }) +
      place(drawFloatingIsland(hours.dusk), { x: 500, y: 112, scale: 0.98 }),
    character: () => '',
    image: () => place(painting(), { x: 500, y: 122, turn: -5 }),
  }[kind];
  // The glow is centred at x = 500 like the subjects. With a radius of 260 it ends at x = 240, so
  // the left third stays plain.
  return wrapInSvg(
    720,
    240,
    path(box(0, 0, 720, 240), { fill: linearGradientFill([from, to], 25) }),
    path(box(0, 0, 720, 240), {
      fill: radialGradientFill([colourWithOpacity(glow, 0.85), colourWithOpacity(glow, 0)], 500, 110, 260),
    }),
    drawStars(frame, { seed: kind === 'storyline' ? 3 : 8, count: 46, below: 1 }),
    shown(),
    ...[
      [396, 60, 12],
      [614, 52, 16],
      [634, 132, 8],
      [372, 140, 7],
    ].map(([x, y, size]) => path(sparkPath(x!, y!, size!, 0.2, 0.72), { fill: '#FFFFFF', halo: glow, haloSize: 5 })),
  );
}
