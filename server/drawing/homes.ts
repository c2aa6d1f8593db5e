import { drawings } from '../../assets/src/world/things';
import { belongings, furniture } from './kinds/household';
import { INK, times } from './kinds/strokes';
import type { Room } from './rooms';
import { edged, flat, pane, put, shell } from './walls';

const { lantern } = drawings;

/** Between two numbers, nearer to the first one far away. */
const near = (from: number, to: number, part: number) => from + (to - from) * part ** 1.5;

/** Wide stairs that come down to us from a landing with a high window. */
const staircase: Room = ({ p }, { h, k }) => {
  const steps = 11;
  const [top, low] = [h * 0.44, h * 1.02];
  const y = (i: number) => near(top, low, i / steps);
  const half = (i: number) => near(165, 470, i / steps);
  const flight = times(steps, i => {
    const [upper, lower, wide, next] = [y(i), y(i + 1), half(i), half(i + 1)];
    const rise = (lower - upper) * 0.46;
    const carpet = 0.5;
    return (
      edged(
        `M${500 - wide} ${upper}H${500 + wide}L${500 + next} ${lower - rise}H${500 - next}Z`,
        i % 2 ? '#C89A68' : '#C09260',
      ) +
      edged(`M${500 - next} ${lower - rise}H${500 + next}V${lower}H${500 - next}Z`, '#7A4E34') +
      flat(
        `M${500 - wide * carpet} ${upper + 2}H${500 + wide * carpet}L${500 + next * carpet} ${lower - rise}V${lower - 2}H${500 - next * carpet}V${lower - rise}Z`,
        '#A82A3A',
      ) +
      flat(
        `M${500 - next * carpet} ${lower - rise}H${500 + next * carpet}V${lower - 2}H${500 - next * carpet}Z`,
        '#7E1E30',
      )
    );
  });
  const rail = (side: 1 | -1) =>
    times(steps + 1, i => {
      const [x, foot, tall] = [500 + side * (half(i) + 8), y(i), near(h * 0.1, h * 0.24, i / steps)];
      return edged(`M${x - 6} ${foot}v${-tall}h12v${tall}Z`, '#8A5A3A', 2);
    }) +
    `<path d="M${500 + side * 172} ${top - h * 0.1}Q${500 + side * 250} ${h * 0.5} ${500 + side * 490} ${h * 0.78}" fill="none" stroke="${INK}" stroke-width="26" stroke-linecap="round"/><path d="M${500 + side * 172} ${top - h * 0.1}Q${500 + side * 250} ${h * 0.5} ${500 + side * 490} ${h * 0.78}" fill="none" stroke="#9A6440" stroke-width="17" stroke-linecap="round"/>`;
  const candles = (x: number) =>
    edged(`M${x - 22} ${h * 0.3}h44l-8 14h-28Z`, '#D8A84A', 3) +
    edged(`M${x - 7} ${h * 0.3}v-30h14v30Z`, '#FFF4DC', 2) +
    flat(`M${x} ${h * 0.3 - 62}c14 18 10 30 0 32c-10 -2 -14 -14 0 -32Z`, '#FFC04A');
  return {
    drawing:
      shell(h / 1000, { wall: '#6A4A5E', floor: '#4A3238', ceiling: '#3A2838', boards: true }) +
      pane(420, h * 0.17, 160, h * 0.21, p, '#C8A06A') +
      edged(`M210 ${h * 0.19}h130v${h * 0.16}h-130Z`, '#D8A84A', 5) +
      flat(`M222 ${h * 0.19 + 12}h106v${h * 0.16 - 24}h-106Z`, '#3E4A5E') +
      flat(`M275 ${h * 0.23}a22 26 0 1 1 0.1 0ZM240 ${h * 0.335}c4 -50 66 -50 70 0Z`, '#E0C0A0') +
      candles(380) +
      candles(620) +
      edged(`M300 ${h * 0.41}H700V${h * 0.445}H300Z`, '#7A4E34') +
      rail(-1) +
      rail(1) +
      flight +
      put(furniture.mirror(), 725, h * 0.4, 0.34 * k),
    lamp: { x: 0.5, y: (h * 0.3) / 1000 },
    glow: '#FFC88A',
  };
};

/** One room for everything: a hearth, jars on a shelf, herbs under the beams. */
const hut: Room = ({ p }, { h, k }) => {
  const jars = times(7, i =>
    edged(
      `M${214 + i * 34} ${h * 0.45}v${-24 - ((i * 13) % 22)}h24v${24 + ((i * 13) % 22)}Z`,
      ['#7A9A5A', '#B8683A', '#5A7A9A', '#C8A04A'][i % 4]!,
      3,
    ),
  );
  const herbs = times(
    5,
    i =>
      `<path d="M${230 + i * 62} ${h * 0.14}v26" stroke="#C8A878" stroke-width="4"/>` +
      flat(
        `M${230 + i * 62} ${h * 0.14 + 22}c-26 24 -22 58 0 70c22 -12 26 -46 0 -70Z`,
        ['#5E8A4A', '#8A7A3A', '#7A5A8A'][i % 3]!,
      ),
  );
  const stones = times(24, i => {
    const [row, at] = [Math.floor(i / 4), i % 4];
    return edged(
      `M${560 + at * 62 + (row % 2) * 14} ${h * (0.645 - row * 0.052)}h54v${-h * 0.046}h-54Z`,
      ['#9A8E88', '#8A7E7A', '#A89A90'][(i * 5) % 3]!,
      3,
    );
  });
  return {
    drawing:
      shell(h / 1000, { wall: '#9A6E48', floor: '#7A5236', ceiling: '#4A3020', boards: true }) +
      times(7, i => `<path d="M160 ${h * (0.2 + i * 0.064)}H840" stroke="#6A4628" stroke-width="4"/>`) +
      times(5, i => flat(`M${60 + i * 200} -10h46L${(60 + i * 200 - 500) * 0.68 + 534} ${h * 0.14}h-32Z`, '#38220E')) +
      pane(226, h * 0.25, 140, h * 0.12, p, '#5A3A22') +
      jars +
      edged(`M200 ${h * 0.45}H460v10H200Z`, '#5A3A22') +
      herbs +
      edged(`M610 ${h * 0.34}L640 ${h * 0.13}H740L780 ${h * 0.34}Z`, '#8A7E78', 4) +
      stones +
      edged(`M548 ${h * 0.33}H832v${h * 0.022}H548Z`, '#6A4428', 4) +
      edged(`M606 ${h * 0.645}v${-h * 0.13}q80 ${-h * 0.07} 160 0v${h * 0.13}Z`, '#1E1418', 4) +
      flat(
        `M640 ${h * 0.645}c-30 -60 20 -70 14 -110c40 20 30 50 46 40c4 -20 0 -30 6 -50c40 30 44 90 14 120Z`,
        '#FF8A2E',
      ) +
      flat(`M664 ${h * 0.645}c-14 -34 12 -40 10 -64c30 20 34 46 18 64Z`, '#FFE06A') +
      put(belongings.barrel(), 236, h * 0.66, 0.46 * k) +
      `<g transform="translate(480 ${h * 0.24}) scale(${0.26 * k})">${lantern}</g>`,
    lamp: { x: 0.6, y: (h * 0.5) / 1000 },
    glow: '#FFB060',
    isLamplit: true,
  };
};

/** Cloth in stripes that comes together above, a lantern, and a carpet. */
const tentroom: Room = (_, { h, k }) => {
  const folds = 26;
  const cloth = times(folds, i => {
    const at = (part: number) => -1300 + part * 3600;
    return edged(
      `M500 ${-h * 0.06}L${at(i / folds)} ${h * 0.7}H${at((i + 1) / folds)}Z`,
      i % 2 ? '#8A2A4A' : '#D8A04A',
      2,
    );
  });
  return {
    drawing:
      cloth +
      times(9, i => flat(`M${i * 125 - 10} ${h * 0.68}q62 ${h * 0.05} 125 0v14h-125Z`, '#5A1A3A')) +
      flat(`M-10 ${h * 0.7}H1010V${h + 10}H-10Z`, '#5A3A4A') +
      `<ellipse cx="500" cy="${h * 0.87}" rx="430" ry="${h * 0.1}" fill="#3E4E8A" stroke="${INK}" stroke-width="4"/>` +
      `<ellipse cx="500" cy="${h * 0.87}" rx="370" ry="${h * 0.08}" fill="none" stroke="#E8C25A" stroke-width="10"/>` +
      times(
        8,
        i =>
          `<circle cx="${90 + i * 117}" cy="${h * (0.3 + (i % 2) * 0.05)}" r="10" fill="#FFE9A0" stroke="${INK}" stroke-width="2"/>`,
      ) +
      `<path d="M500 -10V${h * 0.13}" stroke="${INK}" stroke-width="5"/><g transform="translate(500 ${h * 0.17}) scale(${0.34 * k})">${lantern}</g>` +
      edged(`M90 ${h * 0.75}q-10 -70 70 -70t80 70Z`, '#4A8A8A', 4) +
      edged(`M770 ${h * 0.76}q0 -80 80 -80t70 80Z`, '#B8503A', 4),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
    glow: '#FFB46A',
  };
};

/** Where people of other times live, and whoever is on the way. */
export const homes = { staircase, hut, tentroom } satisfies Record<string, Room>;
