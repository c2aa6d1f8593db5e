/*
 * Draws land vehicles and a saucer as two layers, `behind` and `before`, and gives the measures
 * that belong to them, such as `rim`, `floor` and `room`. The ground is at y 0 and heights above
 * it are negative; lengths along the vehicle mostly follow `look.half`. The road vehicles share
 * `wheelsOf`, which needs the body's dark colour for the arches. The table at the end joins names
 * to builders and fills in colours where the look has none.
 */
import { light, shade } from '../../../../art/lib/colour';
import { disc, fill, line, place, rect, times } from '../kit';
import type { Hull, Look } from './hull';

/** What carries people over land, and what comes down from the sky: seen from the side, on its way to the right. */

const TYRE = '#24222C';

/**
 * Drawn around its hub and lifted by its radius, so that it stands on y 0. Five bars through the
 * hub, 36 degrees apart, make ten spokes. At pace 1 it turns two and a half times while `now`
 * grows by 1; at pace 0 it stands still.
 */
function wheel(x: number, r: number, { now, tone, pace = 1 }: Look) {
  return place(
    disc(0, 0, r, tone(TYRE)) +
      disc(0, 0, r * 0.58, tone('#C8CCD6')) +
      times(5, i => place(rect(-r * 0.06, -r * 0.52, r * 0.12, r * 1.04, tone('#7A7E8C')), { turn: i * 36 })) +
      disc(0, 0, r * 0.16, tone(TYRE)),
    { x, y: -r, turn: (now * pace * 900) % 360 },
  );
}

/** Both of them, each under its arch. */
const wheelsOf = (look: Look, r: number, arch: string) =>
  [-0.62, 0.62].map(x => disc(look.half * x, -r, r * 1.2, arch) + wheel(look.half * x, r, look)).join('');

/** A road car without its roof. */
const open = (look: Look, colour: string, isRough: boolean): Hull => {
  const { half, tone } = look;
  const r = isRough ? 112 : 92;
  const [own, dark, edge] = [tone(colour), tone(shade(colour, 0.3)), tone(light(colour, 0.3))];
  // Up is negative: -96 leaves more room under the body than -66, and a rim at -262 is higher than
  // one at -226.
  const low = isRough ? -96 : -66;
  const rim = isRough ? -262 : -226;
  const nose = isRough ? half : half * 1.04;
  // Inside `before` the order matters: the arches are dark discs a fifth larger than the wheels,
  // painted over the body, and the wheels go on top of them.
  return {
    behind:
      rect(-half * 0.56, rim - 76, half * 0.2, 200, tone('#7A4A34'), 24) +
      rect(half * 0.02, rim - 76, half * 0.18, 200, tone('#7A4A34'), 24) +
      (isRough
        ? line(`M${-half * 0.74} ${rim}V${rim - 270}H${half * 0.28}L${half * 0.42} ${rim}`, tone('#2E3230'), 20)
        : '') +
      fill(
        `M${half * 0.28} ${rim + 6}L${half * 0.18} ${rim - 170}H${half * 0.24}L${half * 0.42} ${rim + 6}Z`,
        tone('#BFE0EA'),
        { opacity: 0.75 },
      ) +
      line(`M${half * 0.34} ${rim + 4}L${half * 0.2} ${rim - 174}`, dark, 13),
    before:
      fill(
        isRough
          ? `M${-half} ${rim}H${half * 0.36}L${nose * 0.96} ${rim + 24}V${low}H${-half}Z`
          : `M${-half * 1.02} ${rim + 36}Q${-half * 0.9} ${rim - 4} ${-half * 0.7} ${rim}H${half * 0.36}Q${half * 0.86} ${rim + 14} ${nose} ${rim + 78}V${low}H${-half * 1.02}Z`,
        own,
      ) +
      line(`M${-half * 0.92} ${rim + 62}H${nose * 0.92}`, edge, 9) +
      line(`M${-half * 0.28} ${rim + 22}V${low - 12}M${half * 0.26} ${rim + 22}V${low - 12}`, dark, 6) +
      rect(-half * 0.2, rim + 84, 54, 11, edge, 5) +
      disc(nose * 0.95, rim + 96, 25, tone('#FFF0B8'), 29) +
      rect(-half * 1.06, low - 20, half * 2.14, 26, tone(isRough ? '#2E3230' : '#D4D8E0'), 12) +
      wheelsOf(look, r, dark) +
      (isRough ? disc(-half * 1.04, rim + 90, 84, tone(TYRE)) + disc(-half * 1.04, rim + 90, 40, tone('#7A7E8C')) : ''),
    rim,
    floor: -120,
    isSeated: true,
    ground: 'road',
    room: [-0.36, 0.1],
  };
};

/** One sees those who are in it through its windows. */
const closed = (look: Look, colour: string): Hull => {
  const { half, tone } = look;
  const r = 94;
  const [own, dark] = [tone(colour), tone(shade(colour, 0.3))];
  const roof = -500;
  // The outline is made of three pieces: `top` goes on where `trunk` ends, and `bonnet` closes it.
  const trunk = `M${-half * 1.02} -216Q${-half * 0.98} -258 ${-half * 0.76} -262`;
  const top = `L${-half * 0.54} ${roof}Q${-half * 0.5} ${roof - 26} ${-half * 0.4} ${roof - 26}H${half * 0.18}Q${half * 0.28} ${roof - 26} ${half * 0.34} ${roof}`;
  const bonnet = `L${half * 0.6} -262Q${half * 0.98} -250 ${half * 1.04} -170V-70H${-half * 1.02}Z`;
  // Two closed shapes inside that outline. Filled with `evenodd` they become holes, and the post
  // between them stays. The glass in `behind` reaches a little past them, so no gap shows at their
  // edges.
  const panes = `M${-half * 0.62} -262H${-half * 0.14}V${roof + 26}H${-half * 0.44}ZM${-half * 0.08} -262H${half * 0.48}L${half * 0.24} ${roof + 26}H${-half * 0.08}Z`;
  return {
    behind: fill(
      `M${-half * 0.66} -240L${-half * 0.46} ${roof + 20}H${half * 0.26}L${half * 0.52} -240Z`,
      tone('#9CC8D8'),
    ),
    before:
      fill(trunk + top + bonnet + panes, own, { fillRule: 'evenodd' }) +
      line(`M${-half * 0.11} -258V-84M${half * 0.46} -240V-84`, dark, 6) +
      rect(-half * 0.04, -212, 52, 11, tone('#E8ECF2'), 5) +
      disc(half * 0.96, -158, 24, tone('#FFF0B8'), 28) +
      rect(-half * 1.05, -92, half * 2.12, 26, tone('#D4D8E0'), 12) +
      wheelsOf(look, r, dark),
    rim: -256,
    floor: -130,
    isSeated: true,
    ground: 'road',
    room: [-0.34, 0.14],
  };
};

const bus = (look: Look): Hull => {
  const { half, tone } = look;
  const colour = look.colour ?? '#F2B92E';
  const [own, dark] = [tone(colour), tone(shade(colour, 0.3))];
  // At least four windows, else about one for each 130 of `half`: 780 gives 6. Each then has a
  // share of 223.6, of which 28 is left as posts.
  const count = Math.max(4, Math.round(half / 130));
  const wide = (half * 1.72) / count;
  const panes = times(count, i => {
    // The row runs from -0.94 to 0.78 of `half`, so it ends before the separate opening that
    // begins at 0.82.
    const x = -half * 0.94 + i * wide;
    return `M${x + 14} -610H${x + wide - 14}V-360H${x + 14}Z`;
  });
  return {
    behind: rect(-half * 0.98, -640, half * 1.96, 320, tone('#A8D0DC'), 10),
    before:
      fill(
        `M${-half} -680Q${-half} -720 ${-half + 40} -720H${half * 0.9}Q${half} -720 ${half} -620V-84H${-half}Z${panes}M${half * 0.82} -640H${half * 0.96}V-330H${half * 0.82}Z`,
        own,
        { fillRule: 'evenodd' },
      ) +
      rect(-half, -312, half * 2, 20, tone('#2A2834')) +
      disc(half * 0.97, -170, 26, tone('#FFF0B8'), 30) +
      rect(-half * 1.02, -104, half * 2.05, 26, tone('#2A2834'), 10) +
      wheelsOf(look, 98, dark),
    rim: -360,
    floor: -240,
    isSeated: true,
    ground: 'road',
    room: [-0.76, 0.66],
  };
};

/** A saucer on three legs: its hatch opens, and whoever is in it comes down. */
const saucer = (look: Look): Hull => {
  // `open` is already the name of a builder here, so the look's number for the hatch is called
  // `way`. At 0 there is only a shut panel, without ramp or light.
  const { half, tone, now, open: way = 0, up = 0 } = look;
  const x = half * 0.12;
  // The legs draw in over the first 200 of `up`: at 50 a quarter is gone and the feet are at
  // -62.5; from 200 on they stay in.
  const legs = 1 - Math.min(1, up / 200);
  // The end of the ramp goes from -232 down to 4 and 210 to the right as `way` goes from 0 to 1,
  // so it meets the ground only when the hatch is almost fully open.
  return {
    behind:
      [-0.56, 0.62]
        .map(
          at =>
            line(`M${half * at} -250L${half * at * 1.2} ${-250 + 250 * legs}`, tone('#7E8898'), 24) +
            disc(half * at * 1.2, -250 + 250 * legs, 34, tone('#5E6878'), 13),
        )
        .join('') +
      (way > 0 ? fill(`M${x - 86} -240H${x + 86}L${x + 190} 10H${x - 40}Z`, '#FFF6C0', { opacity: 0.55 * way }) : ''),
    before:
      fill(`M${-half * 0.42} -400Q${-half * 0.36} -640 0 -640T${half * 0.42} -400Z`, tone('#8ADCE8'), {
        opacity: 0.85,
      }) +
      fill(`M${-half * 0.28} -440Q${-half * 0.24} -590 ${-half * 0.04} -606`, 'none', {
        stroke: '#E8FCFF',
        strokeWidth: 13,
        strokeLinecap: 'round',
      }) +
      fill(
        `M${-half} -306Q${-half * 0.6} -424 0 -424T${half} -306Q${half * 0.5} -206 0 -206T${-half} -306Z`,
        tone('#B4BECC'),
      ) +
      fill(`M${-half} -306Q0 -262 ${half} -306Q${half * 0.5} -206 0 -206T${-half} -306Z`, tone('#7E8898')) +
      times(7, i => {
        const at = -half * 0.78 + (i * half * 1.56) / 6;
        // Each lamp is one radian behind its left neighbour, so the light runs to the right.
        const lit = Math.sin(now * 6 - i) > 0;
        // The middle lamp hangs at -280 and the outer ones at about -295, along the curve of the
        // belly. A lit lamp does not go through `tone` and keeps its yellow.
        return disc(at, -304 + 24 * (1 - (at / half) ** 2), 22, lit ? '#FFF08A' : tone('#E0704A'));
      }) +
      (way > 0
        ? rect(x - 92, -352, 184, 124, '#FFF6C8', 14) +
          fill(
            `M${x - 84} -232H${x + 84}L${x + 84 + 210 * way} ${-232 + 236 * way}H${x - 84 + 210 * way}Z`,
            tone('#98A2B2'),
          )
        : rect(x - 92, -352, 184, 124, tone('#98A2B2'), 14)),
    rim: -352,
    floor: -240,
    isSeated: false,
    ground: 'land',
    door: [x, -232, x + 300],
    room: [-0.1, 0.1],
  };
};

export const wheels = {
  convertible: (look: Look) => open(look, look.colour ?? '#C8342E', false),
  jeep: (look: Look) => open(look, look.colour ?? '#7E8A4E', true),
  // A colour given in the look comes before the taxi's yellow.
  car: (look: Look) => closed(look, look.colour ?? (look.isTaxi ? '#F2C22E' : '#3A7AA8')),
  bus,
  saucer,
};
