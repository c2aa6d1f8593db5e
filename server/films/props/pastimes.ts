import { times } from '../../../art/creatures/kinds/strokes';
import type { Prop } from '.';

/** What is around people who have time for each other, as it is drawn for the stage. */

/** The windows of a bus from within, with hills behind them. */
const pane = (x: number) =>
  `<path d="M${x} 60q0 -12 12 -12h116q12 0 12 12v72q0 12 -12 12h-116q-12 0 -12 -12Z" fill="#A8D8F0"/><path d="M${x + 3} 126q30 -26 66 -10t68 -8V132q0 10 -10 10H${x + 13}q-10 0 -10 -10Z" fill="#7CB87A" stroke="none"/><path d="M${x + 24} 62L${x + 52} 62L${x + 26} 108L${x + 10} 108Z" fill="#FFFFFF" fill-opacity="0.35" stroke="none"/>`;

export const pastimes = {
  swingframe: {
    told: /^(?:[\w-]+ )*swingframes?$/,
    wide: 3.3,
    high: 1.62,
    drawing:
      '<path d="M34 8L2 160H14L42 14ZM34 8L66 160H54L30 14ZM296 8L264 160H276L304 14ZM296 8L328 160H316L292 14Z" fill="#B8443E"/><path d="M22 4H308V15H22Z" fill="#D8574A"/>',
  },
  /** Behind it there is light, and no colour that anybody has seen. */
  skycrack: {
    told: /^(?:[\w-]+ )*skycracks?$/,
    wide: 3.4,
    high: 1.7,
    drawing:
      '<path d="M4 70L46 58L74 78L112 46L138 66L176 30L206 62L248 40L268 68L336 50L282 84L254 78L230 104L200 86L180 122L150 92L116 110L92 92L60 100L44 78Z" fill="#FFE9A8" stroke="#FFF8E0" stroke-width="5"/><path d="M50 70L74 84L112 60L138 78L176 48L204 76L246 58L262 74L232 92L200 76L180 104L150 82L116 98L92 84L62 90Z" fill="#5A2E8A" stroke="#FFD25A" stroke-width="2.500"/><path d="M112 46L98 20L104 2M206 62L222 24L214 4M180 122L188 146L178 168M92 92L78 124L88 150M248 40L282 16M230 104L256 134" fill="none" stroke="#FFF2C4" stroke-width="4"/>',
  },
  buswall: {
    told: /^(?:[\w-]+ )*buswall$/,
    wide: 7.8,
    high: 2.2,
    isBackdrop: true,
    drawing: `<path d="M0 0H780V220H0Z" fill="#F2C64A"/><path d="M0 160H780V220H0Z" fill="#4A5A78"/><path d="M0 14H780" stroke="#8A93A4" stroke-width="5" fill="none"/>${times(5, i => pane(10 + i * 154))}${times(9, i => `<path d="M${50 + i * 84} 15v9q-7 2 -7 9h14q0 -7 -7 -9" fill="none" stroke="#5A6478" stroke-width="2.500"/>`)}`,
  },
} satisfies Readonly<Record<string, Prop>>;
