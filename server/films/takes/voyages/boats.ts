/*
 * Draws boats in two layers, behind and before, so that whoever is aboard can be put between them.
 * Each function takes a look, with half the length, a colouring function and, where something
 * sways, the clock, and returns a hull with its layers and the numbers for seating people. Lengths
 * mostly follow half while heights are fixed, so a longer boat doesn't get taller. Colours are
 * lightened or darkened first and go through tone last. Planked and inside do the plain hulls; the
 * others draw their own sides.
 */
import { light, shade } from '../../../../art/lib/colour';
import { disc, fill, line, place, rect, times } from '../kit';
import type { Hull, Look } from './hull';

/** In these one sits, or stands, with the water close by. */

const planked = ({ half, tone }: Look, colour: string, rim: number, rise = 26) => {
  const own = tone(colour);
  const [dark, bright] = [tone(shade(colour, 0.36)), tone(light(colour, 0.24))];
  // The upper edge, sagging in the middle and higher at the right. With a rim of -92 and a rise of
  // 26 it runs from -107.6 through -80 to -118. Here y shifts the whole curve down, and d draws
  // both ends in, as the hull narrows below.
  const edge = (y: number, d = 0) =>
    `M${-half + d} ${rim - rise * 0.6 + y}Q${-half * 0.4} ${rim + 12 + y} 0 ${rim + 12 + y}T${half - d} ${rim - rise + y}`;
  // The outline closes the same curve that the bright rim follows. The rim comes last and covers
  // the edge of the fill.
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

/**
 * The same colour goes to both layers, and the same rim of -92 to both and to the hull, so that
 * the inside meets the side in front of it. Change all three together.
 */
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

/**
 * Both ends stand up to -146, far above the rim of -72, so planked wouldn't do. The light line at
 * the end repeats the upper edge of the fill and has to follow it.
 */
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
  // Its black doesn't give way to the look's colour. The iron at the bow is a single path: a blade
  // with five teeth, 8 high and 15 apart, from -198 down to -138. The red back of the seat is
  // behind the passengers, painted over the inside.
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

/**
 * There are no sides to sit behind, so the floor is only 4 below the rim. The logs are 34 high but
 * 30 apart, and the overlap of 4 leaves no gaps. The middle one is shifted by 16, so their ends
 * don't line up. Only the free corner of the sail sways; the edge at the mast stays put.
 */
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
  // These four are pieces of one outline and make sense only in this order: the stern begins it,
  // the neck and the head go on from wherever the last piece ended, and the keel returns along the
  // bottom to the start. The end of each is the beginning of the next.
  const stern = `M${-half} -120Q${-half * 1.18} -210 ${-half * 1.1} -330Q${-half * 1.02} -386 ${-half * 0.97} -330Q${-half * 1.05} -318 ${-half * 1.03} -280Q${-half * 0.98} -160 ${-half * 0.7} -104`;
  const neck = `H${half * 0.7}Q${half * 0.98} -170 ${half} -330`;
  const head = `Q${half * 1.0} -404 ${half * 1.08} -420L${half * 1.05} -452L${half * 1.13} -424L${half * 1.3} -388L${half * 1.285} -356L${half * 1.13} -352`;
  const keel = `Q${half * 1.16} -150 ${half * 0.86} 60H${-half * 0.84}Q${-half * 1.05} 20 ${-half} -120Z`;
  return {
    behind:
      line(`M0 -60V${top - 60}`, tone('#5A3824'), 24) +
      times(8, i => {
        // Eight stripes share the sail, each a quarter of wide. With a half of 500 that is 72.5,
        // from -290 to 290. Both edges of a stripe bend by the same amount, so neighbours fit
        // together however far the sail swells.
        const [a, b] = [-wide + (i * wide) / 4, -wide + ((i + 1) * wide) / 4];
        return fill(
          `M${a} ${top}H${b}Q${b + 34 + belly} ${(top + low) / 2} ${b} ${low}Q${(a + b) / 2} ${low + 20} ${a} ${low}Q${a + 34 + belly} ${(top + low) / 2} ${a} ${top}Z`,
          tone(i % 2 ? '#F2E4C8' : '#B8322C'),
        );
      }) +
      line(`M${-wide - 20} ${top}H${wide + 20}`, tone('#5A3824'), 18) +
      inside(look, wood, -104),
    before:
      fill(stern + neck + head + keel, own) +
      disc(half * 1.13, -394, 8, tone('#FFE07A')) +
      line(`M${half * 1.16} -364H${half * 1.27}`, tone('#F4E8D0'), 6) +
      line(`M${-half * 0.8} -104H${half * 0.8}`, edge, 14) +
      times(Math.round(half / 62), i => {
        // Spread from end to end, first and last included: a half of 620 gives ten shields from
        // -446 to 446, about 99 apart and 92 wide. The division needs at least two of them, that
        // is, a half of 93 or more.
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
  // The posts reach from the roof at -760 down to -60, below the rim of -110, so the hull hides
  // their feet. The fringe has nine discs, half / 8 apart with a radius of half / 16, so they just
  // touch: 60 and 30 for a half of 480. The flowers at both ends lean outwards, and their heights
  // are fitted by hand to the ends of the hull.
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
  // One swell for both sails: it is taken away on the left and added on the right, so they fill
  // and slacken together.
  const belly = 20 * Math.sin(now * 1.1);
  // Only the planks take the look's colour; the inside keeps its wood.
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
  // The middle of the wheelhouse, nearly, from which its walls, roof, windows and the mast are
  // measured. With a half of 500 it is -310, and the roof reaches from -460 to -150.
  const x = -half * 0.62;
  // The mast comes first, and its foot at -300 disappears behind the wall that begins at -470. The
  // inner disc of the lifebuoy has the colour of the hull, and so looks like a hole.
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

/**
 * Functions and not finished drawings, as size, colours and sway come with each look. The keys are
 * the functions' own names, so renaming one changes the name it is found by.
 */
export const boats = { rowboat, canoe, gondola, raft, longship, barge, sailboat, trawler };
