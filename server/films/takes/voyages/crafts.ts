import { light, shade } from '../../../../assets/src/lib/colour';
import { disc, fill, flame, line, place, rect, times } from '../kit';
import { cabin } from './inside';
import type { Craft } from './voyage';
import { wheels } from './wheels';

/** Boats from the side, their bow at the right and the water at 0: as long as those need who are in them. */

export interface Hull {
  /** Behind those who are in it, and before them. */
  behind: string;
  before: string;
  /** How high its edge is, and how high the floor on which they stand. */
  rim: number;
  floor: number;
  /** They sit in it unless they do something else. */
  isSeated: boolean;
  hasOars?: boolean;
  /** It lies before the water, and all that is in it. */
  isLand?: boolean;
  /** Without it she is on the water, or in the air. */
  ground?: 'road' | 'land' | 'inside';
  /** Where somebody comes out, and where they are on the ground then. */
  door?: readonly [x: number, y: number, foot: number];
  /** Where the first and the last of them are, by parts of its half. */
  room: readonly [stern: number, bow: number];
}
export interface Look {
  half: number;
  tone: (colour: string, far?: number) => string;
  /** In seconds. */
  now: number;
  colour?: string;
  isTaxi?: boolean;
  /** How far its door is open, and how high above the ground it is. */
  open?: number;
  up?: number;
  /** How fast its wheels turn. */
  pace?: number;
}

const planked = ({ half, tone }: Look, colour: string, rim: number, rise = 26) => {
  const own = tone(colour);
  const [dark, bright] = [tone(shade(colour, 0.36)), tone(light(colour, 0.24))];
  const edge = (y: number, d = 0) =>
    `M${-half + d} ${rim - rise * 0.6 + y}Q${-half * 0.4} ${rim + 12 + y} 0 ${rim + 12 + y}T${half - d} ${rim - rise + y}`;
  return (
    fill(
      `${edge(0)}Q${half * 0.94} 40 ${half * 0.72} 70H${-half * 0.78}Q${-half * 0.96} 30 ${-half} ${rim - rise * 0.6}Z`,
      own,
    ) +
    line(edge(34, 14), dark, 5, { opacity: 0.7 }) +
    line(edge(66, 34), dark, 5, { opacity: 0.7 }) +
    line(edge(4), bright, 15)
  );
};
/** What one sees of its inside behind whoever sits there. */
const inside = ({ half, tone }: Look, colour: string, rim: number) =>
  fill(
    `M${-half * 0.97} ${rim - 14}Q0 ${rim - 34} ${half * 0.97} ${rim - 22}L${half * 0.8} ${rim + 40}H${-half * 0.8}Z`,
    tone(shade(colour, 0.5)),
  );

const rowboat = (look: Look): Hull => {
  const colour = look.colour ?? '#A8643A';
  return {
    behind: inside(look, colour, -92),
    before: planked(look, colour, -92),
    rim: -92,
    floor: -26,
    isSeated: true,
    hasOars: true,
    room: [-0.52, 0.5],
  };
};

const canoe = (look: Look): Hull => {
  const { half, tone } = look;
  const colour = look.colour ?? '#C0492E';
  const own = tone(colour);
  return {
    behind: inside(look, colour, -76),
    before:
      fill(
        `M${-half} -146Q${-half * 0.9} -84 ${-half * 0.66} -72H${half * 0.66}Q${half * 0.9} -84 ${half} -146Q${half * 1.04} 10 ${half * 0.78} 60H${-half * 0.78}Q${-half * 1.04} 10 ${-half} -146Z`,
        own,
      ) +
      line(`M${-half * 0.95} -40Q${-half * 0.6} -26 0 -26T${half * 0.95} -40`, tone('#F6E6C4'), 13) +
      line(
        `M${-half} -146Q${-half * 0.9} -84 ${-half * 0.66} -72H${half * 0.66}Q${half * 0.9} -84 ${half} -146`,
        tone(light(colour, 0.24)),
        11,
      ),
    rim: -72,
    floor: -16,
    isSeated: true,
    hasOars: true,
    room: [-0.5, 0.46],
  };
};

/** Black, with iron at its bow; whoever steers it stands behind. */
const gondola = (look: Look): Hull => {
  const { half, tone } = look;
  const black = tone('#22202C');
  return {
    behind: inside(look, '#8A2A34', -84) + rect(-half * 0.2, -150, half * 0.36, 80, tone('#A8303C'), 20),
    before:
      fill(
        `M${-half * 1.12} -214Q${-half} -112 ${-half * 0.6} -84H${half * 0.6}Q${half * 0.92} -104 ${half * 1.02} -232L${half * 1.1} -226Q${half * 1.06} 0 ${half * 0.7} 56H${-half * 0.74}Q${-half * 1.05} 6 ${-half * 1.12} -214Z`,
        black,
      ) +
      fill(
        `M${half * 1.0} -250h40q14 26 -6 44v70h-22Z${times(5, i => `M${half * 1.06} ${-198 + i * 15}h32v8h-32Z`)}`,
        tone('#D8DCE6'),
      ) +
      line(`M${-half * 0.94} -96Q${-half * 0.7} -62 0 -60T${half * 0.92} -96`, tone('#E0B04A'), 7),
    rim: -84,
    floor: -50,
    isSeated: true,
    room: [-0.78, 0.34],
  };
};

const raft = (look: Look): Hull => {
  const { half, tone, now } = look;
  return {
    behind:
      line(`M${-half * 0.2} -30V-560`, tone('#8A5E3A'), 16) +
      fill(
        `M${-half * 0.2 + 8} -550Q${half * 0.2} -520 ${half * 0.34 + 10 * Math.sin(now * 2)} -250Q${half * 0.1} -230 ${-half * 0.2 + 8} -240Z`,
        tone('#F2E6CC'),
      ) +
      fill(`M${-half * 0.2 + 30} -440l70 12l-6 62l-66 -8Z`, tone('#D8503A')),
    before:
      times(3, i =>
        rect(-half + (i % 2) * 16, -44 + i * 30, half * 2 - 32, 34, tone(i % 2 ? '#9A6A40' : '#B07E4E'), 17),
      ) + [-0.7, 0.66].map(x => rect(half * x, -52, 20, 104, tone('#E8D2A4'), 6)).join(''),
    rim: -44,
    floor: -40,
    isSeated: false,
    room: [-0.66, 0.66],
  };
};

/** Shields along its side, a striped sail, and the head of a dragon. */
const longship = (look: Look): Hull => {
  const { half, tone, now } = look;
  const wood = '#7E4A2C';
  const [own, edge] = [tone(wood), tone(light(wood, 0.24))];
  const [top, low, wide] = [-880, -400, half * 0.58];
  const belly = 16 * Math.sin(now * 1.3);
  return {
    behind:
      line(`M0 -60V${top - 60}`, tone('#5A3824'), 24) +
      times(8, i => {
        const [a, b] = [-wide + (i * wide) / 4, -wide + ((i + 1) * wide) / 4];
        return fill(
          `M${a} ${top}H${b}Q${b + 34 + belly} ${(top + low) / 2} ${b} ${low}Q${(a + b) / 2} ${low + 20} ${a} ${low}Q${a + 34 + belly} ${(top + low) / 2} ${a} ${top}Z`,
          tone(i % 2 ? '#F2E4C8' : '#B8322C'),
        );
      }) +
      line(`M${-wide - 20} ${top}H${wide + 20}`, tone('#5A3824'), 18) +
      inside(look, wood, -104),
    before:
      fill(
        `M${-half} -120Q${-half * 1.18} -210 ${-half * 1.1} -330Q${-half * 1.02} -386 ${-half * 0.97} -330Q${-half * 1.05} -318 ${-half * 1.03} -280Q${-half * 0.98} -160 ${-half * 0.7} -104H${half * 0.7}Q${half * 0.98} -170 ${half} -330Q${half * 1.0} -404 ${half * 1.08} -420L${half * 1.05} -452L${half * 1.13} -424L${half * 1.3} -388L${half * 1.285} -356L${half * 1.13} -352Q${half * 1.16} -150 ${half * 0.86} 60H${-half * 0.84}Q${-half * 1.05} 20 ${-half} -120Z`,
        own,
      ) +
      disc(half * 1.13, -394, 8, tone('#FFE07A')) +
      line(`M${half * 1.16} -364H${half * 1.27}`, tone('#F4E8D0'), 6) +
      line(`M${-half * 0.8} -104H${half * 0.8}`, edge, 14) +
      times(Math.round(half / 62), i => {
        const x = -half * 0.72 + (i * half * 1.44) / (Math.round(half / 62) - 1);
        const colour = ['#C8342E', '#E8C25A', '#2E5A86'][i % 3]!;
        return (
          disc(x, -62, 46, tone(shade(colour, 0.35))) +
          disc(x, -62, 38, tone(colour)) +
          disc(x, -62, 12, tone('#D8DCE6'))
        );
      }),
    rim: -104,
    floor: -54,
    isSeated: true,
    hasOars: true,
    room: [-0.62, 0.6],
  };
};

/** Gilded, with a canopy, as queens travel. */
const barge = (look: Look): Hull => {
  const { half, tone, now } = look;
  const gold = '#E2AE3C';
  const roof = -760;
  return {
    behind:
      [-0.46, 0.46].map(x => rect(half * x - 11, roof, 22, -roof - 60, tone('#C8902E'), 6)).join('') +
      fill(`M${-half * 0.56} ${roof}H${half * 0.56}L${half * 0.5} ${roof - 76}H${-half * 0.5}Z`, tone('#8A2A5A')) +
      times(9, i => disc(-half * 0.5 + (i * half) / 8, roof + 6, half / 16, tone(i % 2 ? gold : '#B83A6A'), 26)) +
      fill(
        `M${-half * 0.46} ${roof}Q${-half * 0.3 + 12 * Math.sin(now * 1.4)} ${roof * 0.6} ${-half * 0.44} ${roof * 0.3}L${-half * 0.46} -80Z`,
        tone('#F2E6D8'),
      ) +
      inside(look, gold, -110),
    before:
      fill(
        `M${-half * 1.1} -300Q${-half * 0.98} -130 ${-half * 0.6} -110H${half * 0.6}Q${half * 0.98} -130 ${half * 1.08} -330Q${half * 1.16} -100 ${half * 0.8} 60H${-half * 0.8}Q${-half * 1.16} -60 ${-half * 1.1} -300Z`,
        tone(gold),
      ) +
      [-1, 1]
        .map(side =>
          place(
            fill('M0 0Q-50 -40 -30 -96Q-8 -70 0 -110Q8 -70 30 -96Q50 -40 0 0Z', tone('#F6D878')) +
              disc(0, 0, 14, tone('#8A2A5A')),
            { x: side * half * 1.085, y: side > 0 ? -322 : -292, turn: side * 14 },
          ),
        )
        .join('') +
      line(`M${-half * 0.92} -66Q0 -34 ${half * 0.92} -66`, tone('#2E7A8A'), 18) +
      times(9, i => disc(-half * 0.72 + i * half * 0.18, -10, 13, tone('#C8342E'))),
    rim: -110,
    floor: -92,
    isSeated: false,
    room: [-0.34, 0.34],
  };
};

const sailboat = (look: Look): Hull => {
  const { half, tone, now } = look;
  const colour = look.colour ?? '#E8EAF0';
  const belly = 20 * Math.sin(now * 1.1);
  return {
    behind:
      line(`M${-half * 0.06} -60V-980`, tone('#7A5236'), 16) +
      fill(`M${-half * 0.1} -940Q${-half * 0.5 - belly} -560 ${-half * 0.84} -250H${-half * 0.1}Z`, tone('#F8F2E2')) +
      fill(
        `M${half * 0.0} -900Q${half * 0.5 + belly} -540 ${half * 0.84} -190Q${half * 0.4} -220 ${half * 0.0} -216Z`,
        tone('#E05A3E'),
      ) +
      inside(look, '#B8865A', -92),
    before: planked(look, colour, -92, 34) + line(`M${-half * 0.9} -20Q0 12 ${half * 0.88} -24`, tone('#C8402E'), 13),
    rim: -92,
    floor: -40,
    isSeated: true,
    room: [-0.5, 0.56],
  };
};

/** With its little house behind, a mast and nets. */
const trawler = (look: Look): Hull => {
  const { half, tone } = look;
  const colour = look.colour ?? '#2E6A8A';
  const x = -half * 0.62;
  return {
    behind:
      line(`M${x + 60} -300V-760M${x + 60} -740L${half * 0.3} -420`, tone('#6A4A34'), 13) +
      rect(x - 130, -470, 270, 400, tone('#F2EADA'), 10) +
      rect(x - 150, -500, 310, 44, tone('#C8402E'), 8) +
      rect(x - 92, -410, 84, 100, tone('#7AB8CC'), 8) +
      rect(x + 20, -410, 84, 100, tone('#7AB8CC'), 8) +
      inside(look, colour, -116),
    before:
      planked(look, colour, -116, 60) +
      line(`M${-half * 0.94} -30Q0 0 ${half * 0.9} -34`, tone('#F2EADA'), 14) +
      place(disc(0, 0, 40, tone('#E86A3A')) + disc(0, 0, 20, tone(colour)), { x: half * 0.1, y: -58 }),
    rim: -116,
    floor: -84,
    isSeated: false,
    room: [-0.12, 0.72],
  };
};

/** So much of a large ship as one sees with people at its railing; it goes on to the left. */
const decked = (look: Look, colour: string, rail: string, above: string): Hull => {
  const { half, tone } = look;
  const left = -half - 1500;
  const deck = -300;
  return {
    behind: above,
    before:
      fill(
        `M${left} ${deck}H${half * 1.02}L${half * 1.26} ${deck - 40}Q${half * 1.12} -80 ${half * 0.86} 60H${left}Z`,
        tone(colour),
      ) +
      rect(left, deck, half * 1.02 - left, 20, tone(light(colour, 0.24)), 4) +
      times(
        12,
        i =>
          disc(half * 0.66 - i * 210, deck + 140, 30, tone('#F6E2A0')) +
          disc(half * 0.66 - i * 210, deck + 140, 20, tone('#5A8AA4')),
      ) +
      times(22, i => rect(half * 1.0 - i * 104, deck - 142, 10, 146, tone(rail), 4)) +
      [-146, -96, -48].map(y => rect(left, deck + y, half * 1.02 - left, y === -146 ? 15 : 8, tone(rail), 4)).join(''),
    rim: deck - 60,
    floor: deck,
    isSeated: false,
    room: [-0.86, 0.82],
  };
};
const ferry = (look: Look): Hull => {
  const { half, tone } = look;
  return decked(
    look,
    '#F0F2F6',
    '#F8FAFF',
    rect(-half - 1500, -900, half + 1500 - half * 0.1, 620, tone('#DCE4EC'), 20) +
      times(9, i => rect(-half * 0.3 - i * 190, -790, 130, 120, tone('#5A92AE'), 14)) +
      rect(-half * 0.9, -1180, 240, 300, tone('#D8462E'), 10) +
      rect(-half * 0.9, -1180, 240, 56, tone('#23304E'), 10),
  );
};
const galleon = (look: Look): Hull => {
  const { half, tone, now } = look;
  const sail = (x: number, y: number, wide: number, high: number) =>
    fill(
      `M${x - wide} ${y}H${x + wide}Q${x + wide + 50 + 12 * Math.sin(now)} ${y + high / 2} ${x + wide} ${y + high}Q${x} ${y + high - 40} ${x - wide} ${y + high}Q${x - wide + 50} ${y + high / 2} ${x - wide} ${y}Z`,
      tone('#EFE2C6'),
    );
  return decked(
    look,
    '#6A4028',
    '#9A6840',
    [-half * 0.5, half * 0.42]
      .map(
        x =>
          line(`M${x} -300V-1500`, tone('#4E3020'), 30) +
          sail(x, -1180, half * 0.38, 380) +
          sail(x, -1500, half * 0.3, 260),
      )
      .join(''),
  );
};

/** Planks on posts, which end to the right of whoever stands there. */
const pier = ({ half, tone }: Look): Hull => ({
  behind: times(9, i => rect(half * 0.86 - 60 - i * 260, -80, 34, 400, tone('#5E4230'), 6)),
  before:
    rect(-2600, -104, 2600 + half, 34, tone('#A87A50'), 6) +
    rect(-2600, -74, 2600 + half, 18, tone('#6E4C34')) +
    times(26, i => line(`M${half - 20 - i * 96} -102v28`, tone('#7E5A3C'), 5)) +
    times(9, i => rect(half - 70 - i * 260, -70, 40, 400, tone('#7A5640'), 6)),
  rim: -104,
  floor: -104,
  isSeated: false,
  room: [-0.8, 0.62],
});

/** High above the water, which begins below it at the right. */
const cliff = ({ half, tone }: Look): Hull => ({
  behind: '',
  before:
    fill(
      `M-3200 -232H${half * 0.8}Q${half + 10} -226 ${half - 10} -170L${half - 60} -60L${half - 20} 60L${half - 90} 200L${half - 50} 420L${half - 130} 1800H-3200Z`,
      tone('#6E5E58'),
    ) +
    fill(
      `M${half - 10} -170L${half - 60} -60L${half - 20} 60L${half - 90} 200L${half - 50} 420L${half - 130} 1800H${half - 330}L${half - 190} 200L${half - 230} -40L${half - 130} -190Z`,
      tone('#4E424C'),
    ) +
    fill(
      `M-3200 -252H${half * 0.76}Q${half + 16} -246 ${half - 6} -196Q${half - 90} -176 ${half - 200} -204T${half - 520} -196T${half - 900} -206H-3200Z`,
      tone('#6E9A4E'),
    ),
  rim: -238,
  floor: -236,
  isSeated: false,
  isLand: true,
  room: [-0.5, 0.5],
});

/** Sand, with the last of the waves on it. */
const beach = ({ half, tone, now }: Look): Hull => {
  const tide = 20 * Math.sin(now * 1.3);
  const edge = (y: number) => `M-3200 ${y}Q${-half} ${y - 40} 0 ${y}T${half * 2} ${y - 10}T3200 ${y}`;
  return {
    behind:
      fill(`${edge(-96 + tide)}V1800H-3200Z`, tone('#F4FCFF', 0.1)) +
      fill(`${edge(-78 + tide)}V1800H-3200Z`, tone('#C8A468')) +
      fill(`${edge(-52)}V1800H-3200Z`, tone('#E6C88A')),
    before: '',
    rim: 0,
    floor: 0,
    isSeated: false,
    isLand: true,
    room: [-0.5, 0.5],
  };
};

/** A piece of ice, flat enough to stand on. */
const floe = ({ half, tone }: Look): Hull => ({
  behind: fill(
    `M${-half - 900} -130L${-half - 560} -470L${-half - 380} -400L${-half - 180} -560L${-half * 0.7} -130Z`,
    tone('#CFE6F4', 0.2),
  ),
  before:
    fill(`M-3200 -130H${half * 0.9}L${half} -96L${half - 70} 90H-3200Z`, tone('#BCDCEE')) +
    fill(`M-3200 -150H${half * 0.86}L${half} -96L${half * 0.4} -84L${-half * 0.5} -100L-3200 -90Z`, tone('#F2FAFF')) +
    times(5, i => line(`M${half * 0.6 - i * 230} -70l-30 60l34 50`, tone('#92BEDA'), 7)),
  rim: -140,
  floor: -136,
  isSeated: false,
  room: [-0.86, 0.6],
});

/** In the hollow of a wave. */
const surfboard = (look: Look): Hull => {
  const { half, tone, now } = look;
  return {
    behind:
      fill(
        `M-3200 40V-260Q${-half * 1.6} -330 ${-half} -560Q${-half * 0.6} -660 ${-half * 0.1} -560Q${-half * 0.56} -520 ${-half * 0.5} -260Q${-half * 0.3} -60 ${half * 1.4} -40V60Z`,
        tone('#2E8AA6'),
      ) +
      line(
        `M${-half * 1.9} -330Q${-half * 1.3} -400 ${-half} -560Q${-half * 0.6} -660 ${-half * 0.1} -560`,
        tone('#F4FCFF'),
        30,
      ) +
      times(6, i => disc(-half * 0.1 - i * 44, -552 - (i % 3) * 22 + 8 * Math.sin(now * 6 + i), 30, tone('#F4FCFF'))),
    before: fill(
      `M${-half * 0.8} -40Q${-half * 0.7} -62 0 -58Q${half * 0.66} -62 ${half * 0.92} -104Q${half * 0.86} -18 0 -14Q${-half * 0.7} -14 ${-half * 0.8} -40Z`,
      tone(look.colour ?? '#F2C23A'),
    ),
    rim: -56,
    floor: -54,
    isSeated: false,
    room: [-0.3, 0.3],
  };
};

/** Under its balloon, of which one sees more the farther one is away. */
const basket = (look: Look): Hull => {
  const { half, tone, now } = look;
  const [top, r] = [-940, 420];
  const gores = ['#E2452F', '#F4C64A', '#E2452F', '#F4C64A', '#E2452F', '#F4C64A'];
  return {
    behind:
      gores
        .map((colour, i) => {
          const [a, b] = [-r + (i * r) / 3, -r + ((i + 1) * r) / 3];
          return fill(
            `M0 ${top - r}Q${a * 1.36} ${top - r * 0.96} ${a * 1.1} ${top}Q${a * 0.9} ${top + r * 0.66} ${a * 0.24} -510H${b * 0.24}Q${b * 0.9} ${top + r * 0.66} ${b * 1.1} ${top}Q${b * 1.36} ${top - r * 0.96} 0 ${top - r}Z`,
            tone(look.colour && i % 2 === 0 ? look.colour : colour),
          );
        })
        .join('') +
      line(`M${-half * 0.9} -200L${-r * 0.24} -510M${half * 0.9} -200L${r * 0.24} -510`, tone('#4A3428'), 9) +
      place(flame(now), { y: -470, scale: 0.3 + 0.08 * Math.sin(now * 5) }) +
      rect(-40, -474, 80, 18, tone('#5A5E6A'), 6) +
      rect(-half * 0.92, -190, half * 1.84, 150, tone('#4E3020'), 8),
    before:
      fill(`M${-half} -196H${half}L${half * 0.88} 40H${-half * 0.88}Z`, tone('#B07A44')) +
      times(4, i =>
        line(`M${-half * (0.98 - i * 0.03)} ${-140 + i * 46}H${half * (0.98 - i * 0.03)}`, tone('#8A5C32'), 7),
      ) +
      rect(-half - 14, -214, half * 2 + 28, 32, tone('#7A4A28'), 14),
    rim: -196,
    floor: 60,
    isSeated: false,
    room: [-0.5, 0.5],
  };
};

/** Blown up, pink, and with a long neck. */
const float = ({ half, tone }: Look): Hull => ({
  behind:
    line(
      `M${half * 0.74} -40Q${half * 1.16} -180 ${half * 0.86} -300Q${half * 0.74} -400 ${half * 1.02} -404`,
      tone('#F27AA4'),
      62,
    ) +
    disc(half * 1.04, -402, 46, tone('#F27AA4')) +
    fill(
      `M${half * 1.16} -424Q${half * 1.5} -410 ${half * 1.36} -330Q${half * 1.3} -368 ${half * 1.14} -380Z`,
      tone('#2A2430'),
    ) +
    disc(half * 1.1, -414, 9, tone('#2A2430')) +
    fill(`M${-half} -70Q0 -130 ${half} -70V0H${-half}Z`, tone('#D85A88')),
  before:
    rect(-half * 1.08, -78, half * 2.16, 116, tone('#F27AA4'), 58) +
    rect(-half * 0.96, -64, half * 1.92, 22, tone('#FBB6CC'), 11) +
    fill(
      `M${-half * 1.0} -50Q${-half * 1.5} -150 ${-half * 1.3} -210Q${-half * 1.0} -170 ${-half * 0.8} -70Z`,
      tone('#F27AA4'),
    ),
  rim: -74,
  floor: -50,
  isSeated: true,
  room: [-0.36, 0.36],
});

const none = (): Hull => ({ behind: '', before: '', rim: 0, floor: 0, isSeated: false, room: [-0.5, 0.5] });

const CRAFTS: Readonly<Record<Craft, (look: Look) => Hull>> = {
  rowboat,
  canoe,
  gondola,
  raft,
  longship,
  barge,
  sailboat,
  trawler,
  ferry,
  galleon,
  pier,
  cliff,
  beach,
  basket,
  float,
  floe,
  surfboard,
  ...wheels,
  cabin,
  none,
};
export const hullOf = (craft: Craft, look: Look) => CRAFTS[craft](look);

/** So much room one needs in it, and the least half of its length. */
const NEEDS: Partial<Record<Craft, readonly [each: number, least: number]>> = {
  rowboat: [150, 300],
  canoe: [150, 330],
  gondola: [170, 400],
  raft: [130, 290],
  longship: [120, 560],
  barge: [130, 470],
  sailboat: [140, 360],
  trawler: [150, 480],
  ferry: [110, 420],
  galleon: [110, 420],
  pier: [150, 300],
  cliff: [150, 260],
  beach: [150, 260],
  basket: [96, 170],
  float: [120, 210],
  floe: [130, 300],
  cabin: [60, 420],
  surfboard: [100, 260],
  convertible: [110, 430],
  jeep: [110, 400],
  car: [110, 430],
  bus: [130, 620],
  saucer: [10, 560],
};
export function halfOf(craft: Craft, crew: number) {
  const [each, least] = NEEDS[craft] ?? [150, 260];
  return Math.max(least, each * crew + 60);
}
