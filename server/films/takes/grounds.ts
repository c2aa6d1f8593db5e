/*
 * Draws the ground of a take as SVG, in a layer behind the players and sometimes one before them.
 * groundOf gathers tone, distance, time and weather from the take into one Look, then picks a
 * drawing by the kind of ground. What recurs along the way goes through repeated with the distance
 * passed, so it shifts as they get on. levelOf gives the height of the same ground as a number;
 * stairs and slope must agree with it, or feet and ground come apart.
 */
import { shade } from '../../../art/lib/colour';
import { beam } from '../../../art/lib/svg';
import { type Palette, paletteOf } from '../sets/palette';
import type { Where } from '../sets/set';
import { fill, line, many, rect, times } from './kit';
import type { Take } from './take';
import { FAR, repeated } from './ways';

/** What they stand on where that is no flat ground: it lies over the painted place. */

interface Built {
  /** Behind everybody, and before them. */
  behind: string;
  /**
   * Only the rope bridge draws something here; the others leave it empty or undefined.
   */
  front?: string;
}
interface Look {
  /** How a colour looks in that place. */
  tone: (colour: string) => string;
  isSnowy: boolean;
  /**
   * Counts only where isSnowy is false, since earth asks for snow first.
   */
  isSandy: boolean;
  isHanging: boolean;
  /** How far they have got, in units of the stage. */
  passed: number;
  time: number;
}

/** What is far below a bridge. */
const abyss = ({ tone }: Look) => rect(-FAR, 18, 2 * FAR, 900, beam([tone('#3E5A5E'), tone('#1C2A36')], 0, 18, 0, 260));

const ropeBridge = (look: Look) => {
  const { passed, tone } = look;
  // The distance passed is added to x before this is asked, so the dips belong to the bridge and
  // move with it. At 408 it is 8 lower, the deepest.
  const sag = (x: number) => 8 * Math.sin(x / 260);
  const rope = (up: number) =>
    line(
      `M-1500 ${sag(-1500 + passed) - up}${times(30, i => `L${-1400 + i * 100} ${(sag(-1400 + i * 100 + passed) - up).toFixed(1)}`)}`,
      tone('#8A6238'),
      9,
    );
  const rails = (up: number) =>
    rope(up) +
    repeated(170, passed, x => line(`M${x} ${sag(x + passed)}L${x} ${sag(x + passed) - up}`, tone('#8A6238'), 6));
  // The planks come after the far rails and cover the feet of their posts. The near rails are
  // lower, 150 against 190.
  return {
    behind:
      abyss(look) +
      rails(190) +
      repeated(58, passed, (x, i) =>
        rect(x, sag(x + passed) - 2, 50, 26, i % 3 ? tone('#A87A4A') : tone('#8F6238'), 5),
      ),
    front: rails(150),
  };
};

/**
 * Each arch is 760 wide with an opening from x + 70 to x + 690. The curve's control point is at
 * -10, but its crown only gets up to 175, halfway between that and the 360 at its ends.
 */
const stoneBridge = ({ passed, tone }: Look) => ({
  behind:
    rect(-FAR, 0, 2 * FAR, 70, tone('#9A93A0')) +
    repeated(120, passed, (x, i) => rect(x + (i % 2) * 8, 6, 108, 58, i % 2 ? tone('#8A8392') : tone('#A49DAA'), 6)) +
    repeated(760, passed, x =>
      fill(`M${x} 70H${x + 760}V900H${x + 690}V360Q${x + 380} -10 ${x + 70} 360V900H${x}Z`, tone('#7E7786')),
    ),
  front: '',
});

const earth = ({ isSnowy, isSandy, tone }: Look) =>
  (isSnowy ? ['#EEF4FF', '#A8B4CE'] : isSandy ? ['#E8C882', '#B8884E'] : ['#6FA04C', '#7A6654']).map(tone);

/** It ends to the right of the middle, and falls off there. */
const cliff = (look: Look, edge = 330) => {
  const [top, rock] = earth(look) as [string, string];
  // The edge comes nearer as they go on: with 100 passed, 330 becomes 230.
  const x = edge - look.passed;
  return {
    behind:
      fill(`M${-FAR} 0H${x}L${x + 26} 34L${x - 14} 120L${x + 18} 240L${x - 46} 380L${x - 6} 900H${-FAR}Z`, rock) +
      fill(`M${-FAR} -4H${x + 4}L${x + 26} 34Q${x - 60} 22 ${x - 130} 44T${x - 420} 36T${x - 800} 48H${-FAR}Z`, top) +
      many(9, 3, ({ between }) => {
        // Measured from the edge, so that the cracks move along with it.
        const [px, py] = [x - between(40, 1100), between(80, 420)];
        return line(`M${px} ${py}l34 46l-20 52`, shade(rock, 0.25), 6);
      }),
  };
};

/**
 * The right side is the left one mirrored, so its distance has to be negated to move the same way.
 * With 100 passed the edges go from -150 and 150 to -250 and 50, and the gap stays 300 wide.
 */
const gorge = (look: Look) => {
  const far = cliff(look, -150);
  return {
    behind: `${far.behind}<g transform="scale(-1 1)">${cliff({ ...look, passed: -look.passed }, -150).behind}</g>`,
  };
};

const roof = ({ passed, isSnowy, tone }: Look, gaps = false) => {
  const [tile, dark] = (isSnowy ? ['#E6EEFA', '#B4C2DA'] : ['#9A4A3E', '#6E3230']).map(tone);
  // With gaps, ridges end at x + 700 and begin again at x + 800, while the eaves just meet.
  // Without them one roof reaches across the whole picture.
  const wide = gaps ? 760 : 9999;
  const one = (x: number) =>
    fill(`M${x + 40} 0H${x + wide - 60}L${x + wide - 10} 230H${x - 10}Z`, tile!) +
    times(4, row => line(`M${x + 30 - row * 11} ${36 + row * 48}H${x + wide - 52 + row * 11}`, dark!, 6)) +
    rect(x + 30, -12, wide - 80, 18, dark!, 8) +
    rect(x + 8, 226, wide - 36, 700, tone('#4A4460'));
  return { behind: gaps ? repeated(wide, passed, one) : one(-4000) };
};

const deck = ({ time, tone }: Look) => ({
  behind:
    times(9, i => line(`M${-1400 + i * 350} -150V10`, tone('#6A4028'), 22)) +
    rect(-FAR, -168, 2 * FAR, 26, tone('#8A5634'), 8) +
    rect(-FAR, 0, 2 * FAR, 400, tone('#A8703E')) +
    times(16, i => line(`M${-1500 + i * 200 + 16 * Math.sin(time * 6)} 0L${-2300 + i * 306} 400`, tone('#7E4E2A'), 6)),
});

/**
 * The rail and the foot are drawn last, to hide both ends of the balusters.
 */
const balcony = ({ tone }: Look) => ({
  behind:
    rect(-FAR, 0, 2 * FAR, 300, tone('#C9C0C8')) +
    times(24, i =>
      fill(`M${-1400 + i * 120} -8q-26 -60 0 -92q-16 -30 6 -44h30q22 14 6 44q26 32 0 92Z`, tone('#E4DCE2')),
    ) +
    rect(-FAR, -170, 2 * FAR, 30, tone('#EFE8EC'), 8) +
    rect(-FAR, -12, 2 * FAR, 16, tone('#B4AAB4')),
});

/** A river that flows past behind them. */
const bank = (look: Look) => {
  // The water shifts by only 0.6 of the distance, as something farther off does, and flows with
  // time even if nobody moves. The grass before it shifts by all of it.
  const { time, passed, tone } = look;
  const [top] = earth(look);
  return {
    behind:
      rect(-FAR, -150, 2 * FAR, 104, beam([tone('#7CC0DC'), tone('#2E7EB0')], 0, -150, 0, -46)) +
      repeated(230, passed * 0.6 + time * 160, (x, i) =>
        line(`M${x} ${-130 + (i % 4) * 22}q40 ${i % 2 ? 7 : -7} ${70 + (i % 3) * 30} 0`, tone('#D8F0FA'), 5, {
          opacity: 0.7,
        }),
      ) +
      fill(
        `M${-FAR} -36${repeated(260, passed, x => `L${x} -44Q${x + 65} -60 ${x + 130} -46T${x + 260} -44`)}L${FAR} -36V-20H${-FAR}Z`,
        top!,
      ),
  };
};

/** How high a step is, and how deep: they lead up to the right. */
export const STEP = { high: 62, deep: 130 } as const;
const stairs = ({ passed, tone }: Look) => ({
  behind: repeated(STEP.deep, passed, (x, i) => {
    const y = levelOf('stairs', x + STEP.deep / 2);
    return (
      rect(x, y, STEP.deep + 2, 1400, i % 2 ? tone('#A49AA8') : tone('#ADA3B0')) +
      rect(x - 6, y, STEP.deep + 10, 16, tone('#D0C6D2'), 4)
    );
  }),
});

/**
 * Turned by 14 degrees about 0, 0, downwards to the right. levelOf uses the same angle, so change
 * both together.
 */
const slope = (look: Look) => {
  const [top, rock] = earth(look) as [string, string];
  return {
    behind: `<g transform="rotate(14)">${rect(-FAR, 0, 2 * FAR, 1600, top)}${repeated(240, look.passed, (x, i) =>
      line(`M${x} ${60 + (i % 3) * 70}h90`, rock, 8, { opacity: 0.5 }),
    )}</g>`,
  };
};

/** How high the ground is there. */
export function levelOf(ground: Take['ground'], x: number) {
  // Steps change halfway between multiples of the depth: from -65 to just under 65 it is 0, from
  // 65 on -62, which is up.
  if (ground === 'stairs') return -Math.floor(x / STEP.deep + 0.5) * STEP.high;
  if (ground === 'slope') return x * Math.tan((14 * Math.PI) / 180);
  return 0;
}

/**
 * Keyed by the object itself, so a palette is kept no longer than its place, and an equal copy
 * gets its own.
 */
const palettes = new WeakMap<Where, Palette>();
function toneIn(where: Where | undefined) {
  if (!where) return (colour: string) => colour;
  const { tone } = palettes.get(where) ?? paletteOf(where);
  if (!palettes.has(where)) palettes.set(where, paletteOf(where));
  return (colour: string) => tone(colour);
}

export function groundOf({ ground, setting, where, isHanging = false }: Take, passed: number, time: number): Built {
  // The words are sought in lower case and may begin a longer one, as in "snowy".
  const look: Look = {
    tone: toneIn(where),
    passed,
    time,
    isHanging,
    isSnowy: /\b(?:snow|ice|icy|glacier|winter)/.test(setting),
    isSandy: /\b(?:beach|desert|dune|mars|canyon)/.test(setting),
  };
  // A ground without a drawing of its own gets an empty layer, and the painted place shows as it
  // is.
  switch (ground) {
    case 'bridge':
      return isHanging ? ropeBridge(look) : stoneBridge(look);
    case 'bank':
      return bank(look);
    case 'cliff':
      return cliff(look);
    case 'gorge':
      return gorge(look);
    case 'roof':
      return roof(look);
    case 'roofs':
    case 'gaps':
      return roof(look, true);
    case 'deck':
      return deck(look);
    case 'balcony':
      return balcony(look);
    case 'stairs':
      return stairs(look);
    case 'slope':
      return slope(look);
    default:
      return { behind: '' };
  }
}
