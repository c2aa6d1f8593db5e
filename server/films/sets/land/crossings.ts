/*
 * Draws outdoor sets where people travel or work: a railway platform, a fuel forecourt, a bridge,
 * and a building site or airfield. Each maker's make turns a kit into a set whose layers run from
 * far 1, the sky, to far 0, the ground in front. Drawings are strings of shapes joined with +, so
 * a later piece covers an earlier one, and y grows downwards, which makes heights negative. Words
 * tested through kit.says choose between variants, and isDark decides whether windows and lamps
 * glow. For some wordings the bridge maker hands the whole job to ropeBridge.
 */
import {
  along,
  beam,
  blend,
  disc,
  type FilmSet,
  FOOT,
  fill,
  floor,
  heavens,
  type Kit,
  line,
  type Maker,
  many,
  mist,
  place,
  pool,
  rect,
  ridge,
  shine,
  times,
  WIDE,
} from '../kit';
import { fence, isDark, lantern } from './buildings';
import { blocks } from './city';
import { bush, rock, sidesOf, sunward } from './plants';

/**
 * Track and platform interlock by height. The ballast reaches from -170 down to 30, but the
 * platform starts at -78, so just the strip with the two rails stays in view. The lower rail ends
 * at -99; raising the platform edge by more than 21 units would start to hide it.
 */
export const station: Maker = {
  names: 'platform|railway platform|train platform|train station|railway station|station|train|tram stop',
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#4A4A66', 0.16);
    // Affects the front layer alone: cracks and bushes are added to the platform, while roof,
    // clock and tracks stay as they are.
    const isAbandoned = kit.says(/\b(?:abandoned|derelict|ruined|old|cracked|overgrown)\b/i);
    // Built around a centre at (0, -600). The pale disc of radius 44 over the dark one of 54
    // leaves a rim of 10, so their order matters. The long hand points straight up and the short
    // one ends 20 right and 12 down, which reads as four o'clock. The rod starts at -1500, well
    // inside the roof that ends at -874, so no gap shows above it.
    const clock =
      line('M0 -1500V-640', dark, 10) +
      disc(0, -600, 54, dark) +
      disc(0, -600, 44, isDark(kit) ? kit.glow : '#FFF8E8') +
      line('M0 -600V-630M0 -600L20 -588', kit.dark, 6);
    // The roof's 40 teeth are 80 wide and start at -878, four units above the roof's lower edge,
    // so no seam opens between them. Each column has its bright strip on the sun's side, at x 6 to
    // 17 or at -17 to -6.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { x: sunward(kit) * 240, y: -400, r: 110 }, clouds: 3 }) },
        { far: 0.85, drawing: blocks(kit, 0.66, 20, -170, [130, 380]) + mist(-200, 130, kit.air, 0.7) },
        {
          far: 0.45,
          drawing:
            rect(
              -WIDE,
              -170,
              2 * WIDE,
              200,
              beam([kit.tone('#6A5E66', 0.34), kit.tone('#4A424E', 0.1)], 0, -170, 0, 20),
            ) +
            along(40, 3, () => rect(-34, -130, 60, 12, kit.tone('#3E3038', 0.14), 3)) +
            rect(-WIDE, -140, 2 * WIDE, 8, light) +
            rect(-WIDE, -108, 2 * WIDE, 9, light) +
            along(4, 4, () => line('M0 -160V-900M-110 -860H0', kit.tone('#3A3A50', 0.3), 10)) +
            line(`M${-WIDE} -840H${WIDE}`, kit.tone('#3A3A50', 0.3), 4),
        },
        {
          far: 0.1,
          drawing:
            along(
              5,
              6,
              () =>
                rect(-17, -880, 34, 840, own) +
                rect(sunward(kit) > 0 ? 6 : -17, -880, 11, 840, light) +
                fill('M-150 -880Q-30 -860 -17 -720H17Q30 -860 150 -880Z', own),
            ) +
            rect(-WIDE, -1990, 2 * WIDE, 1116, dark) +
            fill(Array.from({ length: 40 }, (_, i) => `M${-WIDE + i * 80} -878h80l-40 50Z`).join(''), dark) +
            place(clock, { x: -300 }) +
            (isDark(kit)
              ? along(5, 9, () => shine(0, -800, 200, kit.glow, 0.7) + rect(-50, -826, 100, 14, kit.glow, 7))
              : ''),
        },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -78,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#A49AA4', 0.12), kit.tone('#6E6474'), kit.dark], 0, -78, 0, 420),
            ) +
            rect(-WIDE, -66, 2 * WIDE, 16, kit.tone('#F2C23E', 0.1)) +
            along(18, 3, () => line('M0 -50L-8 400', kit.dark, 3, { opacity: 0.24 })) +
            (isAbandoned
              ? along(12, 8, (_, { between }) =>
                  line(`M0 ${between(-30, 40)}l34 18l-12 26l40 30l-8 30`, kit.dark, 5, { opacity: 0.6 }),
                ) + along(9, 4, (_, { between }) => place(bush(kit, between(40, 90), 0.04), { y: -44 }))
              : ''),
        },
      ],
      light: kit.light,
    };
  },
};

/**
 * By day the windows are plain glass; in the dark the same shapes take the kit's glow, and lamps,
 * cones of light and a halo around the sign are added. The shop stands 330 towards the sun and the
 * sign 660 the other way, so they stay apart whichever side the light comes from.
 */
export const petrol: Maker = {
  names:
    'petrol station|gas station|service station|filling station|rest stop|truck stop|diner parking lot|parking lot|car park|motel|drive-in|roadside diner|garage forecourt|car wash',
  hour: 'night',
  make: (_, kit) => {
    const red = kit.tone(kit.accent, 0.06);
    const white = kit.tone('#F6F0E6', 0.08);
    // Drawn once and placed twice, so both pumps are alike. The foot plate covers y -4 to 8 and
    // comes last to hide the lower edge of the body, which ends at 6. The hose swings out past x
    // 70, so the pump needs more room on its right than the body suggests.
    const pump =
      rect(-40, -190, 80, 196, red, 10) +
      rect(-28, -172, 56, 48, isDark(kit) ? kit.glow : kit.tone('#2E3A4E', 0.1), 5) +
      line('M40 -150Q84 -140 70 -70T44 -40', kit.dark, 8) +
      rect(-46, -4, 92, 12, kit.dark, 4);
    // Three strip lamps hang under the canopy at x -460, -70 and 320. Each cone starts 10 units
    // inside its lamp, 130 wide, and spreads 170 to either side over a drop of 560: the first runs
    // from -450 to -320 at the top and from -620 to -150 at the bottom. Its gradient ends at -66,
    // where the shape ends too, so a new drop has to be set in both places.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {}, clouds: 4 }) },
        { far: 0.85, drawing: ridge(kit.where.seed, -180, 150, kit.tone('#5A6A7A', 0.62), { waves: 3 }) },
        {
          far: 0.35,
          drawing:
            floor(kit, '#7A7480', -170, 0.4) +
            place(
              rect(-260, -240, 520, 246, white) +
                rect(-260, -240, 520, 44, red) +
                rect(-230, -176, 300, 130, isDark(kit) ? kit.glow : kit.tone('#5A7A94', 0.2), 5) +
                rect(110, -176, 90, 182, isDark(kit) ? blend(kit.glow, kit.accent, 0.2) : kit.tone('#3E5A74', 0.2), 4),
              { x: sunward(kit) * 330, y: -120 },
            ) +
            place(
              rect(-22, -560, 26, 566, kit.tone('#5A5A70', 0.2)) +
                rect(-96, -700, 176, 150, red, 16) +
                fill('M-10 -680Q40 -610 28 -586A40 40 0 1 1 -46 -586Q-50 -620 -10 -680Z', white) +
                (isDark(kit) ? shine(-8, -620, 230, kit.accent, 0.4) : ''),
              { x: sunward(kit) * -660, y: -110 },
            ),
        },
        {
          far: 0.12,
          drawing:
            times(2, i => rect(-520 + i * 1000, -640, 30, 570, white) + place(pump, { x: -400 + i * 780, y: -74 })) +
            rect(-760, -720, 1520, 90, white) +
            rect(-760, -690, 1520, 28, red) +
            (isDark(kit)
              ? times(
                  3,
                  i =>
                    rect(-460 + i * 390, -632, 150, 9, '#FFFDF0', 4) +
                    fill(
                      `M${-450 + i * 390} -626h130l170 560h-470Z`,
                      beam(['#FFF6DC', blend('#FFF6DC', kit.air, 0.6)], 0, -626, 0, -66),
                      { opacity: 0.15 },
                    ),
                )
              : ''),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#6A6676', -84, 0.16) +
            pool(0, 10, 900, 90, kit.glow, isDark(kit) ? 0.4 : 0.1) +
            line(`M${-WIDE} 120H${WIDE}`, kit.tone('#FFF2CC'), 9, { opacity: 0.5 }),
        },
      ],
      light: kit.light,
    };
  },
};

/** Planks on ropes, with nothing below. */
function ropeBridge(kit: Kit): FilmSet {
  const [light, own, dark] = sidesOf(kit, '#A87A4A', 0.04);
  // A cliff for one side of the gap: way is -1 for the left and 1 for the right, and mirrors each
  // x. The cliff on the sun's side turns its inner face away from the light, so its edge strip is
  // shaded, while the opposite cliff gets the lit one. Inside this function the name hides the
  // rock imported from the plants file.
  const rock = (way: number, x: number, far: number) => {
    const [lit, plain, shaded] = sidesOf(kit, '#7A5E6A', far);
    return place(
      fill(
        `M0 ${FOOT}L${way * 60} 0L${way * 20} -240L${way * 110} -420L${way * 70} -900H${way * 1400}V${FOOT}Z`,
        plain,
      ) +
        fill(
          `M0 ${FOOT}L${way * 60} 0L${way * 20} -240L${way * 110} -420L${way * 70} -900H${way * 160}L${way * 200} -400L${way * 120} -200L${way * 170} 60L${way * 120} ${FOOT}Z`,
          way === sunward(kit) ? shaded : lit,
        ),
      { x },
    );
  };
  // One unbroken path of nine spans, each 400 wide. Just the first item moves the pen; the others
  // carry on from where the last curve ended. A quadratic curve gets half way to its control
  // point, so a sag of 16 dips 8 units at mid-span.
  const rope = (y: number, sag: number) =>
    line(
      times(9, i => `${i ? '' : `M${-WIDE} ${y}`}Q${-WIDE + 200 + i * 400} ${y + sag} ${-WIDE + 400 + i * 400} ${y}`),
      dark,
      9,
    );
  // The farther cliffs stand at -330 and 380, the nearer ones at -560 and 600, so the gorge opens
  // towards the viewer. Planks are 56 wide at a pitch of 64, which leaves gaps of 8, and one in
  // three is dark. The last rope runs at 16, exactly where the planks end (-14 + 30), and is drawn
  // over their edge.
  return {
    isIndoors: false,
    ground: 'bridge',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { r: 110, y: -520 }, low: 300 }) },
      { far: 0.85, drawing: rock(-1, -330, 0.62) + rock(1, 380, 0.62) + mist(120, 330, kit.air, 0.8) },
      { far: 0.6, drawing: rock(-1, -560, 0.3) + rock(1, 600, 0.3) + mist(260, 260, kit.air, 0.6) },
      {
        far: 0,
        drawing:
          rope(-200, 16) +
          along(20, 3, () => line('M0 -194V8', dark, 6)) +
          times(
            50,
            i =>
              rect(-WIDE + i * 64 + 3, -14, 56, 30, i % 3 ? own : dark, 5) +
              rect(-WIDE + i * 64 + 3, -14, 56, 6, light, 3),
          ) +
          rope(16, 8),
      },
    ],
    light: kit.light,
  };
}

export const bridge: Maker = {
  names:
    'bridge|stone bridge|footbridge|suspension bridge|golden gate bridge|brooklyn bridge|river bridge|viaduct|aqueduct|old bridge|rope bridge|rainbow bridge',
  hour: 'dusk',
  make: (_, kit) => {
    // Tested before the words for old bridges, so an old rope bridge gets planks and not masonry.
    if (kit.says(/\b(?:ropes?|hanging|planks?|gorge|ravine|jungle)\b/i)) return ropeBridge(kit);
    const steel = kit.tone(kit.accent, 0.2);
    const [light, own, dark] = sidesOf(kit, '#8A8294', 0.05);
    const isOld = kit.says(/\b(?:stone|old|medieval|village|forest|troll|castle)\b/i);
    // The 24 glints step down 5 units each from -128 on the sun's side, so they form a column of
    // light on the water. The joints of the deck fan out from the middle: one that starts at x
    // -500 ends at -650, because the lower end is 1.3 times the upper, while one at 0 would stay
    // upright.
    return {
      isIndoors: false,
      ground: 'bridge',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 120 }, low: -140 }) },
        {
          far: 0.9,
          drawing:
            (isOld
              ? ridge(kit.where.seed, -130, 260, kit.tone('#5E7A7A', 0.62), { waves: 4 })
              : blocks(kit, 0.66, 24, -130, [160, 520])) +
            rect(
              -WIDE,
              -132,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#5EA0B4', 0.5), kit.tone('#1E4E6A', 0.1)], 0, -132, 0, 200),
            ) +
            many(24, 4, ({ between }, i) =>
              rect(sunward(kit) * 330 + between(-60, 60) - 40, -128 + i * 5, between(40, 110), 3, kit.glow, 2, {
                opacity: 0.6,
              }),
            ) +
            mist(-140, 60, kit.air, 0.6),
        },
        {
          far: 0.2,
          drawing: isOld
            ? times(3, i => place(lantern(kit, 420, 0.08), { x: -1260 + i * 1070, y: -110 }))
            : times(2, i => {
                // Tower centres. They have to match the high points of the cable path below, and
                // their distance of 1600 is the divisor used for the hangers.
                const x = i ? 980 : -620;
                return (
                  rect(x - 62, -1300, 34, 1250, steel) +
                  rect(x + 28, -1300, 34, 1250, steel) +
                  times(4, n => rect(x - 40, -1180 + n * 270, 80, 30, steel))
                );
              }) +
              line('M-2220 -1240Q-1420 -60 -620 -1240Q180 -60 980 -1240Q1780 -60 2580 -1240', steel, 17) +
              times(32, i => {
                const x = -WIDE + i * 100;
                // Position within a span, from 0 at one tower up to 1 at the next. The remainder
                // keeps the sign of its left side, so 1 is added and the remainder taken again for
                // points left of the first tower: x -1000 gives -0.2375, then 0.7625.
                const part = ((((x + 620) / 1600) % 1) + 1) % 1;
                // Ends the hanger on the cable by repeating the formula of its curve: the ends lie
                // at -1240 and the control point 1180 lower, at -60. Half way, part 0.5 gives
                // -1240 + 2360 * 0.25 = -650. This fits exactly because each control point sits in
                // the middle of its span, so a changed cable path needs new numbers here.
                return line(`M${x} -90V${(-1240 + 1180 * 2 * part * (1 - part)).toFixed(0)}`, steel, 4, {
                  opacity: 0.7,
                });
              }),
        },
        {
          far: 0,
          drawing:
            (isOld
              ? rect(-WIDE, -150, 2 * WIDE, 124, own) +
                rect(-WIDE, -162, 2 * WIDE, 22, light, 4) +
                along(70, 3, (_, { between }) =>
                  rect(0, between(-130, -56), between(40, 70), 22, between(0, 1) > 0.5 ? light : dark, 3, {
                    opacity: 0.3,
                  }),
                )
              : along(46, 2, () => rect(-4, -150, 8, 130, kit.tone('#3A3A50', 0.06))) +
                rect(-WIDE, -160, 2 * WIDE, 18, kit.tone('#4E4E66', 0.05), 6)) +
            rect(
              -WIDE,
              -32,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#8A8090', 0.1), kit.tone('#5A5064'), kit.dark], 0, -32, 0, 380),
            ) +
            line(
              times(20, i => `M${-WIDE + i * 160} -30L${(-WIDE + i * 160) * 1.3} ${FOOT}`),
              kit.dark,
              4,
              { opacity: 0.3 },
            ) +
            pool(0, 10, 640, 50, kit.glow, 0.25),
        },
      ],
      light: kit.light,
    };
  },
};

export const site: Maker = {
  names:
    'construction site|building site|power plant|oil rig|refinery|industrial area|factory yard|crash site|crime scene|prison yard|airport runway|runway|airfield|tarmac|launch pad|rocket launch|airport apron|military base|nuclear plant|dam|excavation',
  hour: 'dusk',
  make: (_, kit) => {
    // Decides the whole look: one of these words gives tarmac, lights and painted dashes, and
    // without them the set has a crane, a steel frame, a fence and rocks. A dam or a prison yard
    // therefore gets the crane.
    const isField = kit.says(/\b(?:airport|runway|airfield|tarmac|launch|rocket|base)\b/i);
    const steel = kit.tone('#F2A83E', 0.3);
    // The bracing zigzags between the mast's legs: step 0 goes from x 40 at the ground to x 0 at
    // -60, step 1 from there to x 40 at -120. Twelve steps of 60 end at -720, the height of the
    // mast, so the two change together.
    const crane =
      line('M0 0V-720M40 0V-720M0 -720H40M-200 -700H620M20 -800L-200 -700M20 -800L620 -700M20 -800V-700', steel, 10) +
      times(12, i => line(`M${i % 2 ? 0 : 40} ${-i * 60}L${i % 2 ? 40 : 0} ${-(i + 1) * 60}`, steel, 5)) +
      line('M470 -700V-420', kit.tone('#3A3A4E', 0.3), 4) +
      rect(430, -420, 80, 44, kit.tone('#8A4A3A', 0.3));
    const tower =
      fill('M-40 0L-28 -400H28L40 0Z', kit.tone('#C8CCD8', 0.3)) +
      fill('M-90 -400L-110 -500H110L90 -400Z', isDark(kit) ? kit.glow : kit.tone('#4A6A84', 0.3)) +
      rect(-116, -520, 232, 24, kit.tone('#E4E6EE', 0.3), 6);
    // Fins and nose cap lie over the body and must follow it. The gantry's two arms end at x 50,
    // the body's right side.
    const rocket =
      fill('M-50 0V-430Q-46 -560 0 -640Q46 -560 50 -430V0Z', kit.tone('#F4F0EA', 0.2)) +
      fill('M-50 -70L-110 20H-50ZM50 -70L110 20H50Z', kit.tone(kit.accent, 0.16)) +
      fill('M-30 -560Q-16 -610 0 -640Q16 -610 30 -560Z', kit.tone(kit.accent, 0.16)) +
      disc(0, -420, 20, kit.tone('#3E5A7A', 0.2)) +
      line('M130 0V-560M190 0V-560M130 -140H50M130 -330H50', kit.tone('#5A4A5E', 0.24), 13);
    // The test for launch or rocket sits inside the airfield case, so a word added to it has an
    // effect just when the first pattern knows that word too. The frame's last upright ends at 300
    // + 3 * 130 + 14 = 704, which is also where its beams of 404 end.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.85,
          drawing:
            (isField
              ? ridge(kit.where.seed, -180, 90, kit.tone('#5A6A7A', 0.62), { waves: 3 })
              : blocks(kit, 0.66, 18, -170, [160, 460])) + mist(-190, 90, kit.air, 0.6),
        },
        {
          far: 0.6,
          drawing:
            place(isField ? (kit.says(/\b(?:launch|rocket)\b/i) ? rocket : tower) : crane, {
              x: sunward(kit) * -430,
              y: -170,
            }) +
            (isField
              ? ''
              : times(
                  4,
                  i =>
                    rect(300 + i * 130, -560, 14, 400, kit.tone('#7A5A5A', 0.36)) +
                    rect(300, -560 + i * 120, 404, 16, kit.tone('#7A5A5A', 0.36)),
                )),
        },
        {
          far: 0.24,
          drawing:
            floor(kit, isField ? '#6E727E' : '#B08A64', -150, 0.36) +
            (isField
              ? along(
                  16,
                  3,
                  (_x, _r, i) => shine(0, -90, 40, i % 2 ? kit.glow : kit.accent, 0.8) + disc(0, -90, 6, '#FFFFFF'),
                )
              : place(fence(kit, 0.16, '#E8A23E', 70, 80), { y: -84 })),
        },
        {
          far: 0,
          drawing:
            floor(kit, isField ? '#5E626E' : '#A07A58', -80, 0.14) +
            (isField
              ? times(8, i => rect(-WIDE + 60 + i * 400, 10, 200, 15, kit.tone('#FFF6E0', 0.04)))
              : along(9, 5, (_, { between }) => place(rock(kit, between(50, 120), 0, '#A88468'), { y: -30 }))),
        },
      ],
      light: kit.light,
    };
  },
};
