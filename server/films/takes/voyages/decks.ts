/*
 * Draws the places where people stand: large ships, shore, ice and a surfboard. Each function
 * turns a Look into a Hull whose behind is for what lies at the back of the crew and whose before
 * is for what covers them, while rim, floor and room tell begun where to put them. Widths follow
 * from half, so a larger crew gets a longer deck, but heights are fixed. Upwards is negative, so a
 * floor of -300 is high above one of 0. None of them is seated.
 */
import { light } from '../../../../art/lib/colour';
import { disc, fill, line, rect, times } from '../kit';
import type { Hull, Look } from './hull';

/** So much of a large ship as one sees with people at its railing; it goes on to the left. */
const decked = (look: Look, colour: string, rail: string, above: string): Hull => {
  // The ferry and the galleon share this hull and differ in colours and in what rises above the
  // deck. That goes into behind, while the railing goes into before, so the crew stand between the
  // two. The left end lies 1500 beyond -half, and the rows of portholes and posts run that way
  // from the bow.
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
  // The cabin ends at -0.1 of half, which leaves the bow open to the sky behind whoever stands
  // there. Its lower edge is at -280, 20 below the deck, so the hull hides the seam; the funnel
  // likewise reaches 20 into the cabin.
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
  // Here x is the middle of the sail and wide is half its width. Only the right edge swells with
  // now, by 12 either way. The upper sails end at -1240 and the lower begin at -1180, so 60 of the
  // mast shows between them, and the lower pair stay 0.16 of half apart before they bulge.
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
  // Foam, wet sand and dry sand are laid over each other in this order, each hiding the lower part
  // of the one before. The first two move by 20 with the tide, and the dry edge stays at -52. At
  // its lowest the wet edge is at -58, so a strip of 6 still shows; a stronger tide would slip
  // under the dry sand.
  const tide = 20 * Math.sin(now * 1.3);
  // An open line across the whole width; each fill closes it far below with V1800H-3200Z.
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
  // The wave is behind the rider and the board before them, with its upper edge about level with
  // the floor. The room is narrow, so that nobody stands off the board: with a half of 260 they
  // keep within 78 of the middle.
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

/**
 * The keys are the names of the crafts, as the table in crafts.ts takes them over unchanged.
 */
export const decks = { ferry, galleon, pier, cliff, beach, floe, surfboard };
