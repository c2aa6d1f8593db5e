/*
 * Draws places by the water: a beach, a harbour, a lake and a river, each a Maker whose make
 * builds layers of SVG shapes from the kit. In each set the sky comes first at far 1 and the
 * ground last at far 0, and within a layer later strings paint over earlier ones, so the order of
 * the sums matters. y grows downwards. The harbour and the lake share one pier, the lake and the
 * river one test for ice; a frozen river is handed over to the snowfield. What moves is worked out
 * afresh from the seconds, with no state kept between calls.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  fill,
  floor,
  heavens,
  type Kit,
  line,
  type Maker,
  mist,
  place,
  rect,
  shine,
  times,
  WIDE,
} from '../kit';
import { isDark, LAMP, lighthouse } from './buildings';
import { peaks, snowfield } from './heights';
import { fir, palm, rock, sidesOf, sunward, tree, tuft } from './plants';
import { farShip, sea, swell } from './waters';

export const beach: Maker = {
  names: 'beach|seaside|shore|coast|seashore|island|desert island|tropical island|lagoon|bay|sandcastle|paradise|cove',
  hour: 'day',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {}, low: -220 }) },
      { far: 0.9, drawing: sea(kit, -220, '#1E8AA0') },
      {
        far: 0.3,
        drawing:
          times(2, i => place(palm(kit, 900 - i * 160, 0.14, i ? -0.24 : 0.26), { x: i ? 1010 : -700, y: -30 })) +
          place(palm(kit, 660, 0.2, 0.3), { x: -560, y: -36 }),
      },
      {
        far: 0,
        drawing:
          fill(
            `M${-WIDE} -60Q-800 -110 0 -76T${WIDE} -60V${FOOT}H${-WIDE}Z`,
            beam([kit.tone('#F0D49A', 0.05), kit.tone('#D8AE70'), kit.dark], 0, -80, 0, 620),
          ) +
          along(16, 5, (_, { between }) =>
            disc(0, between(0, 220), between(60, 160), kit.tone('#C89A5E'), 6, { opacity: 0.4 }),
          ) +
          along(8, 6, (_, { between }) => disc(0, between(-20, 180), 10, kit.tone('#FFF2E0'), 6)),
      },
    ],
    // The sand comes after the two swells, so it hides whatever part of them runs up past the
    // waterline. Its upper edge is the same curve as the sand of the nearest layer; change one and
    // the other has to follow, or a second shoreline shows.
    alive: seconds =>
      times(2, i => {
        // The first swell rides between -116 and -92, the second 22 lower, between -94 and -70.
        // The 1.6 keeps them out of step, so they do not rise together.
        const y = -104 + i * 22 + 12 * Math.sin(seconds * 0.9 + i * 1.6);
        return swell(
          y,
          12,
          6,
          i * 0.3,
          -40,
        )(i ? blend(kit.tone('#BFE4E2'), kit.glow, 0.4) : kit.tone('#5AB4BC', 0.1), 0.9);
      }) + fill(`M${-WIDE} -60Q-800 -110 0 -76T${WIDE} -60V-20H${-WIDE}Z`, kit.tone('#E8C98C', 0.04)),
    light: kit.light,
  }),
};

/**
 * y is the upper edge of the deck: planks for 74 below it, then a dark front of 30. The posts are
 * drawn first, so the deck covers their heads. Each seam ends at 1.04 times the x it starts from,
 * which makes the planks fan out towards the viewer: one at 1000 ends at 1040, one at 0 runs
 * straight down.
 */
const pier = (kit: Kit, y: number) => {
  const [light, own, dark] = sidesOf(kit, '#9A6E4A');
  return (
    along(14, 3, () => rect(-16, y + 20, 32, 500, dark, 6)) +
    rect(-WIDE, y, 2 * WIDE, 74, own) +
    rect(-WIDE, y, 2 * WIDE, 8, light) +
    rect(-WIDE, y + 74, 2 * WIDE, 30, dark) +
    line(
      times(40, i => `M${-WIDE + i * 80} ${y + 8}L${(-WIDE + i * 80) * 1.04} ${y + 74}`),
      dark,
      4,
    )
  );
};

export const harbour: Maker = {
  names:
    'harbour|harbor|port|dock|docks|marina|wharf|quay|pier|seaport|fishing village|waterfront|boardwalk|ship yard|shipyard',
  hour: 'dusk',
  // The glow of the lighthouse is drawn apart from the tower, so its -620, -240 and 330 repeat the
  // tower's place and height and must change with them. In the nearest layer dark water starts at
  // 40, and the pier, whose front runs from 30 to 60, is laid over that edge.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {}, low: -220 }) },
      {
        far: 0.82,
        drawing:
          sea(kit, -220) +
          fill('M-1600 -216Q-1200 -330 -800 -250T-300 -216Z', kit.tone('#5A6A58', 0.66)) +
          place(lighthouse(kit, 330, 0.5), { x: -620, y: -240 }) +
          (isDark(kit) ? shine(-620, -240 - 330 * LAMP, 170, kit.glow, 0.9) : ''),
      },
      {
        far: 0.5,
        drawing: times(3, i =>
          place(farShip(kit, [420, 300, 360][i]!, 0.34, i !== 1), { x: [560, -1250, 1330][i]!, y: -120 }),
        ),
      },
      {
        far: 0,
        drawing:
          rect(-WIDE, 40, 2 * WIDE, FOOT, kit.dark) +
          pier(kit, -44) +
          along(7, 8, (_, { between }) => {
            const [light, own] = sidesOf(kit, '#5A3E34');
            // An even chance between a barrel and a crate. They end at -30 and -28, about 15 below
            // the deck's upper edge at -44, so they stand on the planks and not on the rim.
            return between(0, 1) > 0.5
              ? rect(-20, -104, 40, 74, own, 8) + rect(-24, -108, 48, 16, light, 8)
              : rect(-54, -116, 108, 88, own, 4) + line('M-50 -112L50 -32M-50 -32L50 -112', light, 6);
          }),
      },
    ],
    light: kit.light,
  }),
};

/**
 * A band of hills whose outline passes y at both sides and rises to a share of high between them:
 * with y -222 and high 120 it goes through -294, -282 and -318 at x -800, 0 and 800. The shape
 * ends in a straight cut 60 below y, so something nearer has to be painted over its foot, as the
 * water and the meadow are here.
 */
const hills = (kit: Kit, far: number, colour: string, y: number, high: number) =>
  fill(
    `M${-WIDE} ${y}Q-1200 ${y - high} -800 ${y - high * 0.6}T0 ${y - high * 0.5}T800 ${y - high * 0.8}T${WIDE} ${y}V${y + 60}H${-WIDE}Z`,
    kit.tone(colour, far),
  );

/**
 * Snow is enough by itself; otherwise one of the words must be said. The word boundaries keep
 * "nice" from counting as ice, while "skating" and "skaters" both match.
 */
const isFrozen = ({ weather, says }: Kit) => weather === 'snow' || says(/\b(?:frozen|ice|icy|skat\w+|winter)\b/i);

export const lake: Maker = {
  names: 'lake|pond|lakeside|jetty|reservoir|loch|fjord|lakeshore|lily pond|fishing pond|mountain lake',
  hour: 'dawn',
  // The water starts at -226, four above the foot of the hills and firs at -222, and comes after
  // them, so no gap shows along the far bank. When frozen, the nearest layer is one sheet of ice
  // from that same -226 down, with scratches on it, and there is neither pier nor reeds before it.
  // The tufts close to the viewer stand at -900 to -760 and 780 to 920, leaving the middle open.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { x: sunward(kit) * 330 }, low: -230 }) },
      {
        far: 0.85,
        drawing:
          peaks(kit, kit.where.seed, -222, 400, 6, 0.56) +
          hills(kit, 0.44, '#3E6A5E', -222, 120) +
          along(50, 4, (_, { between }) => place(fir(kit, between(60, 120), 0.5), { y: -222 })) +
          sea(kit, -226, '#2A6A86') +
          mist(-226, 40, kit.air, 0.7),
      },
      {
        far: 0,
        drawing: isFrozen(kit)
          ? rect(
              -WIDE,
              -226,
              2 * WIDE,
              FOOT + 226,
              beam([kit.tone('#E4F2FF', 0.3), kit.tone('#A8CCEC', 0.06), kit.tone('#5A8AC4')], 0, -226, 0, 330),
            ) +
            along(16, 5, (_, { between }) =>
              line(`M-120 ${between(-180, 160)}q110 ${between(-20, 20)} 240 ${between(-14, 14)}`, '#FFFFFF', 4, {
                opacity: 0.5,
              }),
            )
          : rect(-WIDE, 46, 2 * WIDE, FOOT, beam([kit.tone('#1E4E66'), kit.dark], 0, 40, 0, 300)) +
            pier(kit, -40) +
            along(18, 9, (_, { between }) => place(tuft(kit.tone('#3E6A4A'), between(90, 170), 6), { y: 130 })),
      },
    ],
    near: times(6, i => place(tuft(kit.dark, 420, 5), { x: i < 3 ? -900 + i * 70 : 780 + (i - 3) * 70, y: 300 })),
    light: kit.light,
  }),
};

/** Ice between two banks of snow. */
const frozenRiver: Maker['make'] = (where, kit) => {
  const set = snowfield.make(where, kit);
  // Everything but the layers is taken over from the snowfield, its light and ground included. The
  // ice has to come last, since it lies on the snow that is already drawn.
  return {
    ...set,
    layers: [
      ...set.layers,
      {
        far: 0,
        drawing:
          fill(
            `M${-WIDE} -44Q-1200 -64 -800 -46T0 -50T800 -44T${WIDE} -44V96Q1200 74 800 92T0 86T-800 96T${-WIDE} 96Z`,
            beam([kit.tone('#7AB4E4', 0.14), kit.tone('#BFE0F8', 0.04)], 0, -50, 0, 96),
          ) +
          along(22, 17, (_, { between }) =>
            line(`M-90 ${between(-24, 70)}q80 ${between(-12, 12)} 190 ${between(-8, 8)}`, '#FFFFFF', 4, {
              opacity: 0.6,
            }),
          ),
      },
    ],
  };
};

export const river: Maker = {
  names: 'river|riverbank|stream|creek|brook|canal|waterfall|riverside|rapids|river bank|nile|watermill|ford|spring',
  hour: 'day',
  make: (where, kit) => {
    // This is settled before anything else is read, so a waterfall in the snow becomes the same
    // frozen river as any other.
    if (isFrozen(kit)) return frozenRiver(where, kit);
    const isFall = kit.says(/\b(?:waterfalls?|cascades?)\b/i);
    const [, bank] = sidesOf(kit, '#6E9A54', 0.1);
    // The cliff is one solid shape, and its lines of rock leave out x -200 to 240, where the
    // falling water goes, from -190 to 230. That water reaches down to -144 and the river begins
    // at -156, so the two overlap by 12. Without a fall, hills and two rows of trees take the
    // place of the cliff.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.75,
          drawing: isFall
            ? fill(
                `M${-WIDE} ${FOOT}V-700L-1000 -780L-420 -720L-200 -760H240L460 -730L1000 -800L${WIDE} -700V${FOOT}Z`,
                kit.tone('#4E6A62', 0.45),
              ) +
              line(
                times(
                  9,
                  i =>
                    `M${-WIDE} ${-620 + i * 60}L-1200 ${-660 + i * 64}L-760 ${-610 + i * 60}L-200 ${-650 + i * 62}M240 ${-640 + i * 62}L700 ${-600 + i * 58}L1100 ${-660 + i * 64}L${WIDE} ${-620 + i * 60}`,
                ),
                kit.tone('#35504A', 0.4),
                9,
                { opacity: 0.5 },
              ) +
              rect(-190, -764, 420, 620, beam([kit.tone('#F2FAFC', 0.2), kit.tone('#BFE0EA', 0.3)], 0, -764, 0, -140)) +
              mist(-150, 100, kit.air, 0.9)
            : hills(kit, 0.7, '#5E8A6A', -196, 240) +
              along(24, 5, (_, random) =>
                place(tree(kit, random.between(180, 300), 0.6, undefined, random), { y: -190 }),
              ),
        },
        {
          far: 0.4,
          drawing: isFall
            ? along(6, 5, (_, { between }) => place(fir(kit, between(420, 640), 0.3), { y: -150 }), 300)
            : floor(kit, '#7AA45C', -194, 0.5) +
              along(
                9,
                6,
                (_, random) => place(tree(kit, random.between(440, 600), 0.3, undefined, random), { y: -168 }),
                400,
              ),
        },
        {
          far: 0.12,
          drawing: rect(
            -WIDE,
            -156,
            2 * WIDE,
            220,
            beam([kit.tone('#8AD0DC', 0.3), kit.tone('#2A7E9E', 0.08)], 0, -156, 0, -30),
          ),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -40Q-1400 -62 -1200 -44T-800 -40T-400 -44T0 -40T400 -46T800 -40T1200 -44T${WIDE} -40V${FOOT}H${-WIDE}Z`,
              beam([bank, kit.tone('#4E7A44'), kit.dark], 0, -50, 0, 600),
            ) +
            along(40, 7, (_, { between }) =>
              place(tuft(kit.tone('#86B45E', 0.05), between(26, 54), 5), { y: between(-34, 100) }),
            ) +
            along(7, 8, (_, { between }) => place(rock(kit, between(60, 130)), { y: between(-36, -20) })),
        },
      ],
      alive: seconds =>
        line(
          times(26, i => {
            // Streaks drift right at 150, 190 or 230 a second and start again at the left edge
            // after 2 * WIDE. Steps of 397 scatter their starts. The remainder keeps its sign in
            // JavaScript, so this counts on seconds not being negative.
            const x = ((i * 397 + seconds * (150 + (i % 3) * 40)) % (2 * WIDE)) - WIDE;
            // Five lanes, from -146 to -62, all below the water's upper edge at -156. They move at
            // the far of the river's own layer, so they stay on it when the view shifts.
            return `M${x.toFixed(0)} ${-146 + (i % 5) * 21}q40 ${i % 2 ? 6 : -6} ${70 + (i % 4) * 24} 0`;
          }),
          blend(kit.tone('#E4F6FA'), kit.glow, 0.3),
          5,
          { opacity: 0.7 },
        ) +
        (isFall
          ? line(
              times(16, i => {
                // A streak's upper end falls from -740 to just short of -180, then starts over.
                // For i 1 after one second: 173 + 620 is 793, less 560 leaves 233, so y is -507.
                const y = ((i * 173 + seconds * 620) % 560) - 740;
                // The remainder is at most 399, which keeps x between -176 and 223, inside the
                // width of the falling water.
                return `M${-176 + ((i * 71) % 400)} ${y.toFixed(0)}v70`;
              }),
              '#FFFFFF',
              9,
              { opacity: 0.5 },
            )
          : ''),
      aliveFar: 0.12,
      light: kit.light,
    };
  },
};
