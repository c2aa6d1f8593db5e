/*
 * Paints two narrowboats crossing a valley on a row of brick arches. The boats are put together
 * once, as SVG text, when the module loads, and the scene only places and lights them. It goes
 * from back to front, valley, arches, boats, because each step paints over the one before. The
 * arches and the boats take their height from the same water level, and the cow and both boats
 * share one light, which is also handed out with the scene.
 */
import { clamp, fractalNoise, type LightCanvas, mixLinearColours, smoothstep, toLinearColour } from '../lib/light';
import { paintLitDrawing } from '../lib/lighting';
import { paintClouds, paintFog, paintRidge, paintSilhouette, paintSky } from '../places/scenery';
import type { StorySetting } from './storySetting';

/**
 * Thinner outlines are made with `ink.replace('9', …)`, which changes the first 9 in this text.
 * That has to stay the stroke width, so a colour with a 9 in it must not come before it.
 */
const ink = 'stroke="#0A0613" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"';
const part = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
const lit = { key: '#FFDCA8', shadow: '#3A6A8A', from: 'right', open: 0.85, rim: 0.8 } as const;

const WATER_LEVEL_Y = 0.46;

interface Paint {
  hull: string;
  band: string;
  cabin: string;
  panel: string;
  roof: string;
}

/**
 * The length follows from the number of windows: three give an `end` of 638 and a bow tip at 776,
 * two give 526 and 664. Heights are negative upwards, and `more` is drawn last, over everything
 * else.
 */
function boat({ hull, band, cabin, panel, roof }: Paint, count: number, more = '') {
  const end = 302 + count * 112;
  let windows = '';
  for (let i = 0; i < count; i++) {
    const x = 290 + i * 112;
    windows +=
      `<path d="M${x - 42} -158h84v66h-84Z" fill="${panel}" stroke="#0A0613" stroke-width="5"/>` +
      `<circle cx="${x}" cy="-125" r="23" fill="#FFE9A0" ${ink.replace('9', '7')}/>`;
  }
  return (
    part(`M196 -66L210 -176H${end - 20}L${end} -66Z`, cabin) +
    windows +
    part(`M190 -196H${end - 4}V-172H190Z`, roof) +
    part(
      `M0 -82C40 -62 100 -62 160 -62H${end + 18}C${end + 68} -64 ${end + 108} -84 ${end + 138} -112L${end + 124} -30C${end + 98} 8 ${end + 38} 16 ${end + 18} 16H40C14 16 4 -30 0 -82Z`,
      hull,
    ) +
    `<path d="M8 -52C60 -36 120 -34 160 -34H${end + 18}C${end + 68} -36 ${end + 103} -54 ${end + 126} -76" fill="none" stroke="${band}" stroke-width="13"/>` +
    `<path d="M34 -60C40 -120 60 -150 132 -152" fill="none" stroke="#0A0613" stroke-width="24" stroke-linecap="round"/><path d="M34 -60C40 -120 60 -150 132 -152" fill="none" stroke="#E8DCC8" stroke-width="10" stroke-linecap="round"/>` +
    more
  );
}

/**
 * The pot stands on the roof, whose top is at -196. The middle flower is 12 higher than its
 * neighbours, at -248 instead of -236.
 */
const pot = (x: number) =>
  part(`M${x - 20} -222h40l-7 28h-26Z`, '#C86A3A') +
  [-16, 0, 16]
    .map(dx => `<circle cx="${x + dx}" cy="${-236 - (dx ? 0 : 12)}" r="14" fill="#F0402E" ${ink.replace('9', '5')}/>`)
    .join('');
const teapot =
  part('M-30 0C-44 -34 -30 -58 0 -58C30 -58 44 -34 30 0Z', '#F2E2A0') +
  part('M34 -34C54 -38 52 -60 66 -62C62 -40 60 -18 34 -14Z', '#F2E2A0') +
  '<path d="M-34 -44C-66 -52 -66 -10 -34 -14" fill="none" stroke="#0A0613" stroke-width="10"/>';

/**
 * Nine lamps need steps of 1/8, so that the last hangs at x 620. The sine follows the sag of the
 * cord: in the middle the cord is at -270 and the lamp at -262, 8 below it, as at both ends.
 */
const bunting = () => {
  let lamps = '<path d="M60 -330C200 -250 460 -250 620 -330" fill="none" stroke="#0A0613" stroke-width="6"/>';
  for (let i = 0; i < 9; i++) {
    const t = i / 8;
    lamps += `<circle cx="${60 + t * 560}" cy="${-322 + 60 * Math.sin(t * Math.PI)}" r="15" fill="${['#FFF2A0', '#8AF0E0', '#FFFFFF'][i % 3]}" ${ink.replace('9', '5')}/>`;
  }
  return lamps;
};

const red = boat(
  { hull: '#1E4A3E', band: '#F2C24A', cabin: '#C8342A', panel: '#1E5A4A', roof: '#F2E6C8' },
  3,
  `${pot(310) + pot(382) + part('M236 -196v-58h34v58Z', '#2A2A34')}<g transform="translate(470 -196)">${teapot}</g>`,
);
const pink = boat(
  { hull: '#D83A8A', band: '#FFFFFF', cabin: '#FF8AC0', panel: '#FFC8E0', roof: '#FFFFFF' },
  2,
  bunting(),
);

const cow =
  part('M-58 0v-46h14v46ZM34 0v-46h14v46Z', '#F8F2E8') +
  part('M-66 -36C-72 -92 -50 -98 0 -98C50 -98 66 -92 62 -40C40 -28 -40 -28 -66 -36Z', '#F8F2E8') +
  '<path d="M-30 -94C-44 -70 -10 -58 4 -74C12 -86 6 -96 -4 -96ZM30 -62C24 -44 50 -38 58 -52Z" fill="#2A2230"/>' +
  part('M56 -84C60 -120 84 -132 100 -118C108 -104 92 -84 76 -76Z', '#F8F2E8');

const at = (drawing: string, x: number, y: number, long: number) =>
  `<g transform="translate(${x * 1000} ${y * 1000}) scale(${long})">${drawing}</g>`;

function valley(c: LightCanvas, h: number, u: number) {
  paintSky(c, ['#0E8AA8', '#4AC4B8', '#B8E8B0', '#FFE098'], h * 0.5);
  paintClouds(c, '#FFFFFF', { seed: 41, from: 0, to: h * 0.42, cover: 0.42, strength: 0.35, scale: 2.2 });
  paintRidge(c, h * 0.66, '#5AA890', { height: 0.16 * u, seed: 12, sharp: 0.1, mist: '#F2D8A8' });
  paintRidge(c, h * 0.78, '#2E8A5A', { height: 0.12 * u, seed: 7, sharp: 0.05 });
  c.paint(
    c.mask((x, y) => {
      // The river runs from 0 at its far end to 1 at the foot of the picture. Its half width grows
      // from about 0.025 to 0.18, and the larger edge comes first in `smoothstep` so that the
      // inside is filled.
      const t = (y - h * 0.74) / (h * 0.26);
      return t < 0 ? 0 : smoothstep(0.03 + t * 0.16, 0.02 + t * 0.15, Math.abs(x - 0.52 - 0.12 * Math.sin(t * 5)));
    }),
    toLinearColour('#BFEDE8'),
  );
  paintLitDrawing(
    c,
    `<g transform="translate(${(0.5 + 0.25 * u) * 1000} ${h * 840}) scale(${0.5 * u})">${cow}</g>`,
    { x: 0.5 + 0.25 * u, y: h * 0.83, size: 0.1 * u },
    lit,
  );
}

function arches(c: LightCanvas, h: number, u: number) {
  const top = h * WATER_LEVEL_Y * 1000;
  const [span, foot] = [250 * u, h * 1000 + 20];
  let holes = '';
  // The start is 4.5 spans left of 500, so that one arch is centred in the picture.
  for (let x = 500 - span * 4.5; x < 1000 + span; x += span) {
    const [l, r] = [x + span * 0.13, x + span * 0.87];
    const spring = top + 190 * u;
    holes += `M${l} ${foot}V${spring}C${l} ${spring - 150 * u} ${r} ${spring - 150 * u} ${r} ${spring}V${foot}Z`;
  }
  const stone = c.shape(`<path fill-rule="evenodd" d="M-20 ${top}H1020V${foot}H-20Z${holes}"/>`);
  c.paint(stone, (x, y) => {
    // Every other course is moved by half a stone. At x = 0.05 * u an even course has a joint,
    // while an odd one is in the middle of a stone.
    const course = Math.floor(y / (0.018 * u));
    const joint = Math.abs(((x / (0.05 * u) + (course % 2) * 0.5) % 1) - 0.5) > 0.46 || (y / (0.018 * u)) % 1 < 0.12;
    const tone = mixLinearColours(
      toLinearColour('#E08A5A'),
      toLinearColour('#A84A3A'),
      clamp(fractalNoise(x * 14, course * 0.7, 5, 3) + (y - h * 0.5) * 0.5),
    );
    return joint ? [tone[0] * 0.6, tone[1] * 0.6, tone[2] * 0.6] : tone;
  });
  c.shine(c.rim(stone, 1, -0.3, 0.008), toLinearColour('#FFE2B0'), 0.7);
  paintSilhouette(c, `<path d="M-20 ${top - 6}H1020v${34 * u}H-20Z"/>`, '#3A4A5A', { rim: '#FFFFFF', strength: 0.8 });
  paintFog(c, h * 0.8, h * 0.3, '#A8D8B0', { strength: 0.45 });
}

/**
 * The pink boat ends about 0.038 * u before the red one begins; another scale or window count
 * changes that gap.
 */
export const fourMilesSetting: StorySetting = {
  scene: (c, h, u) => {
    valley(c, h, u);
    arches(c, h, u);
    const y = h * WATER_LEVEL_Y - 0.008 * u;
    paintLitDrawing(
      c,
      at(pink, 0.5 - 0.5 * u, y, 0.56 * u),
      { x: 0.5 - 0.32 * u, y: y - 0.05, size: 0.4 * u, edge: 0.14 * u },
      lit,
    );
    paintLitDrawing(
      c,
      at(red, 0.5 - 0.09 * u, y, 0.76 * u),
      { x: 0.5 + 0.2 * u, y: y - 0.06, size: 0.6 * u, edge: 0.2 * u },
      lit,
    );
  },
  lit,
};
