import { times } from '../../../art/creatures/kinds/strokes';
import type { Prop } from '.';

/** The house on the other side of a courtyard, as it is seen from a window: its own, and those who live there. */

/** In grown people: how high its sill and its upper edge are, and half of its width. */
export const PANE = { sill: 0.5, top: 1.5, half: 0.66 } as const;
/** So far from the middle two windows are, and so far below the ground the wall goes on. */
export const [APART, BELOW] = [0.97, 1.5] as const;

const [WIDE, HIGH] = [9.6, 4.5];
const downOf = (up: number) => 100 * (HIGH - BELOW - up) - 2;
const [TOP, SILL, HALF] = [downOf(PANE.top), downOf(PANE.sill), 100 * PANE.half];

const BOOKS = ['#C8503E', '#3E7A8A', '#E8C25A', '#6A5A9A', '#4A8A5A', '#B87A4A', '#E8E0D0'];

/** A warm room with a lamp, books and curtains. */
const room = (x: number, i: number) => {
  const side = i % 2 ? -1 : 1;
  const shelf = x - side * 34;
  const lamp = x + side * 38;
  return (
    `<g stroke-width="1.400"><path d="M${x - HALF} ${TOP}H${x + HALF}V${SILL}H${x - HALF}Z" fill="#F6CE86"/>` +
    `<circle cx="${lamp}" cy="${TOP + 34}" r="34" fill="#FFE9B4" stroke="none" opacity="0.7"/>` +
    times(
      7,
      k =>
        `<path d="M${shelf - 20 + k * 5.6} ${TOP + 42}v-${12 + ((k * 5 + i) % 4) * 2}h5v${12 + ((k * 5 + i) % 4) * 2}Z" fill="${BOOKS[(k + i * 3) % BOOKS.length]}" stroke-width="0.800"/>`,
    ) +
    `<path d="M${shelf - 24} ${TOP + 42}h48v4h-48Z" fill="#9A6236"/>` +
    `<path d="M${lamp - 1} ${TOP + 42}h2v58h-2Z" fill="#6A4A2E"/><path d="M${lamp - 9} ${TOP + 24}h18l6 19h-30Z" fill="#FFF4D0"/>` +
    `<path d="M${x - HALF} ${TOP}h17q2 56 -7 100h-10ZM${x + HALF} ${TOP}h-17q-2 56 7 100h10Z" fill="${i % 2 ? '#7A8AC0' : '#C8604E'}"/></g>`
  );
};

/** Nobody is at home there, or everybody is asleep. */
const unlit = (x: number, from: number) =>
  `<path d="M${x - HALF - 5} ${from - 5}h${2 * HALF + 10}v110h-${2 * HALF + 10}Z" fill="#8C96B4"/><path d="M${x - HALF} ${from}h${2 * HALF}v100h-${2 * HALF}Z" fill="#2E3A5E"/><path d="M${x} ${from}v100M${x - HALF} ${from + 34}h${2 * HALF}" stroke="#8C96B4" stroke-width="5"/><path d="M${x - HALF - 11} ${from + 103}h${2 * HALF + 22}v9h-${2 * HALF + 22}Z" fill="#A8B2CC"/>`;

/** Its windows are 2.24 apart; those in which the lights are on have somebody behind them. */
const wall = (lit: readonly number[]) => {
  const step = 200 * APART;
  const first = 480 + 100 * lit[0]!;
  const columns = [-2, -1, 0, 1, 2, 3].map(i => first + i * step);
  const isLit = (x: number) => lit.some(one => Math.abs(480 + 100 * one - x) < 1);
  const bricks = times(90, i => {
    const [x, y] = [(i * 137) % 950, ((i * 61) % 42) * 10.6 + 4];
    return `<path d="M${x} ${y}h26v7h-26Z" fill="${i % 3 ? '#6E7CA6' : '#5A6892'}" stroke="none"/>`;
  });
  return `<path d="M-4 -4H964V460H-4Z" fill="#64729C"/>${bricks}${columns
    .flatMap(x => [unlit(x, TOP - 178), ...(isLit(x) ? [] : [unlit(x, TOP)]), unlit(x, TOP + 178)])
    .join(
      '',
    )}<path d="M${first + step * 0.5 + 2} -4h9V460h-9Z" fill="#8C96B4"/><path d="M-4 ${TOP + 144}H964v8H-4Z" fill="#7886AE" stroke-width="1.400"/>`;
};
const rooms = (lit: readonly number[]) => lit.map((x, i) => room(480 + 100 * x, i)).join('');

const facade = (name: string, lit: readonly number[]): Prop => ({
  told: new RegExp(`^${name}$`),
  wide: WIDE,
  high: HIGH,
  drawing: wall(lit),
  lights: rooms(lit),
});

/** Around a pane as it is drawn, with its sill. */
const [FRAME, EDGE] = [100 * (PANE.top - PANE.sill), 9];
const SKINS = '#E8B48C';

export const facades = {
  onewindow: facade('onewindow', [0]),
  twowindows: facade('twowindows', [-APART, APART]),
  paneframe: {
    told: /^paneframe$/,
    wide: 1.64,
    high: 1.22,
    drawing: '',
    lights: `<path d="M24 ${EDGE + 4}L66 ${EDGE + 4}L36 ${EDGE + 78}H16V${EDGE + 20}ZM84 ${EDGE + 4}h12l-34 96h-12Z" fill="#FFFFFF" fill-opacity="0.14" stroke="none"/><path d="M${EDGE} ${EDGE}H${164 - EDGE}V${EDGE + FRAME}H${EDGE}Z" fill="none" stroke="#1A1020" stroke-width="12.500"/><path d="M${EDGE} ${EDGE}H${164 - EDGE}V${EDGE + FRAME}H${EDGE}Z" fill="none" stroke="#F4EEE2" stroke-width="8.500"/><path d="M1 ${EDGE + FRAME}H163V${EDGE + FRAME + 11}H1Z" fill="#FFF8EC"/>`,
  },
  panedark: {
    told: /^panedark$/,
    wide: 1.34,
    high: 1.02,
    drawing: '',
    lights: '<path d="M0 0H134V102H0Z" fill="#1C2440" stroke="none"/>',
  },
  panecurtain: {
    told: /^panecurtain$/,
    wide: 1.34,
    high: 1.02,
    drawing: '',
    lights: `<path d="M0 0H134V102H0Z" fill="#C8604E" stroke="none"/>${times(8, i => `<path d="M${8 + i * 17} 0V102" stroke="#A0483A" stroke-width="3" fill="none"/>`)}`,
  },
  /** Somebody has written it by hand. */
  windowletter: {
    told: /^windowletter$/,
    wide: 0.46,
    high: 0.54,
    drawing: '',
    lights: `<path d="M2 4L44 2L45 50L3 52Z" fill="#FFFDF4" stroke-width="1.300"/><path d="M9 13q4 -4 7 0t7 0t7 0t6 0M9 21q4 -4 7 0t7 0t7 0M9 29q4 -4 7 0t7 0" stroke="#3A3A6A" stroke-width="1.900" fill="none"/><path d="M31 45C22 38 23 31 28 31Q31 32 31.500 35Q33 31 36 31C41 32 40 39 31 45Z" fill="#E0323E" stroke-width="0.900"/><path d="M14 0h16v6h-16Z" fill="#F2DC9A" stroke="none" opacity="0.850"/>`,
  },
  /** Of whoever looks across, from behind. */
  ownhand: {
    told: /^ownhand$/,
    wide: 0.42,
    high: 0.86,
    drawing: '',
    lights: `<path d="M13 46Q11 30 9 14Q9 9 12 9Q15 9 15.500 14L17 27L17 6Q18 1 21 1Q24 2 24 6L24 26L26.500 7Q28 3 30.500 4Q33 5 32.500 9L30.500 29L33.500 17Q35 13 37.500 14.500Q39.500 16 38.500 20L34 42Q33 47 31 50L31 58H14L14 54Q5 44 2 37Q2 33 5 33.500Q9 35 13 42Z" fill="${SKINS}" stroke-width="1.800"/><path d="M9 56H36L40 88H5Z" fill="#5A7A9A" stroke-width="1.800"/><path d="M9 62H36" stroke="#3E5A78" fill="none"/>`,
  },
} satisfies Readonly<Record<string, Prop>>;
