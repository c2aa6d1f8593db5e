/*
 * Draws stone strongholds, ruins and a shrine under open sky as strings of SVG shapes. Each
 * maker's make takes the kit and returns a scene whose layers run from the sky at far 1 down to
 * the ground at far 0. Inside a drawing the shapes are joined with +, and what is joined later
 * paints over what came before, so the order of the terms matters. The sign of sunward decides
 * which side big things stand on and which edge is lit, so a scene mirrors itself with the sun.
 * Nothing is kept between calls.
 */
import {
  along,
  disc,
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
  rect,
  ridge,
  shine,
  times,
  WIDE,
} from '../kit';
import { battlements, castle, flag, isDark, pane, tower } from './buildings';
import { peaks } from './heights';
import { cobbles } from './old';
import { bush, fir, rock, sidesOf, sunward, tree, tuft } from './plants';

/** A torch on a wall. */
const torch = (kit: Kit, x: number, y: number) =>
  shine(x, y - 30, 210, '#FFB050', 0.6) +
  line(`M${x} ${y + 50}V${y}`, kit.dark, 12) +
  fill(`M${x - 16} ${y + 4}Q${x - 22} ${y - 30} ${x} ${y - 62}Q${x + 22} ${y - 30} ${x + 16} ${y + 4}Z`, '#FF9A3A') +
  fill(`M${x - 8} ${y + 4}Q${x - 10} ${y - 14} ${x} ${y - 34}Q${x + 10} ${y - 14} ${x + 8} ${y + 4}Z`, '#FFE48A');

export const castleOutside: Maker = {
  names:
    'castle|outside a castle|palace|fortress|fort|citadel|kingdom|castle gate|castle courtyard|courtyard|palace garden|drawbridge|fairy tale castle|medieval kingdom|chateau|stronghold|castle grounds',
  hour: 'dusk',
  // The castle takes the side away from the sun and the near trees take the sun's side, which
  // leaves the view to the castle free. With sunward at 1 the castle is at x -330 and the six
  // trees start at 280, 495 and so on to 1355, each moved by up to 40. The hill's crest is about
  // -283 near x -315 and -270 near x 315, so a castle at -266 stands on it either way. The tufts
  // fall into two rows, -30 and 96, along the edges of the path.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { x: sunward(kit) * 420 } }) },
      { far: 0.88, drawing: peaks(kit, 7, -190, 380, 7, 0.66) + mist(-200, 120, kit.air, 0.8) },
      {
        far: 0.6,
        drawing:
          fill(
            `M${-WIDE} -150Q-900 -190 -620 -240Q-320 -300 0 -290T620 -230T${WIDE} -150V0H${-WIDE}Z`,
            kit.tone('#5A7A62', 0.44),
          ) +
          place(castle(kit, 420, 0.2), { x: -sunward(kit) * 330, y: -266 }) +
          along(18, 5, (_, { between }) => place(fir(kit, between(90, 170), 0.34), { y: -170 })) +
          mist(-180, 60, kit.air, 0.5),
      },
      {
        far: 0.25,
        drawing:
          floor(kit, '#6E9458', -130, 0.32) +
          // Nothing stands before it.
          many(6, 6, (random, i) =>
            place(tree(kit, random.between(280, 420), 0.14, undefined, random), {
              x: sunward(kit) * (280 + i * 215 + random.between(-40, 40)),
              y: -84,
            }),
          ),
      },
      {
        far: 0,
        drawing:
          floor(kit, '#7A9A58', -84, 0.14) +
          rect(-WIDE, -30, 2 * WIDE, 110, kit.tone('#C8AE84', 0.06)) +
          along(46, 7, (_, { between }) =>
            place(tuft(kit.tone('#9AB85E', 0.05), between(20, 46), 5), { y: between(0, 1) > 0.5 ? -30 : 96 }),
          ),
      },
    ],
    light: kit.light,
  }),
};

export const castleWall: Maker = {
  names:
    'castle wall|battlements|city wall|rampart|ramparts|tower|wall|watchtower|castle tower|parapet|great wall|turret|castle balcony|castle roof',
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#8A8294');
    // Faint stones, lighter or darker than the wall by an even chance. A stone can start as low as
    // -30 and is 22 high, so it may reach -8, past the wall's foot at -28. That is why the cobbles
    // are joined after them.
    const blocks = along(90, 5, (_, { between }) =>
      rect(0, between(-110, -30), between(40, 76), 22, between(0, 1) > 0.5 ? light : dark, 3, { opacity: 0.3 }),
    );
    // The far tower and its flag are two separate shapes that share the x of sunward times -560,
    // so they have to be moved together. In the near layer the light strip at -156 goes over the
    // seam where the battlements meet the wall at -150. Torches are added only in the dark, at x
    // -520 and 480.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 120, y: -460 }, low: -120 }) },
        { far: 0.9, drawing: peaks(kit, 5, -130, 380, 7, 0.66) + mist(-140, 130, kit.air, 0.8) },
        {
          far: 0.55,
          drawing:
            ridge(kit.where.seed, -60, 90, kit.tone('#5A6A6A', 0.4), { waves: 3 }) +
            place(tower(kit, 190, 560, 0.2, { n: 3 }), { x: sunward(kit) * -560, y: -30 }) +
            flag(kit, sunward(kit) * -560, -890, 130, 0.2),
        },
        {
          far: 0,
          drawing:
            battlements(own, -WIDE, 2 * WIDE, -150, 62) +
            rect(-WIDE, -150, 2 * WIDE, 122, own) +
            blocks +
            rect(-WIDE, -156, 2 * WIDE, 9, light, 0, { opacity: 0.7 }) +
            cobbles(kit, -34, '#7A7284') +
            (isDark(kit) ? times(2, i => torch(kit, i ? 480 : -520, -120)) : ''),
        },
      ],
      light: kit.light,
    };
  },
};

export const ruins: Maker = {
  names:
    'ruins|ruin|ancient ruins|ancient city|ancient temple|greece|lost city|stonehenge|monument|acropolis|ancient greece|remains|memorial',
  hour: 'dusk',
  make: (_, kit) => {
    // A column stands on y 0 and grows upwards into negative y, with 6 units below zero so that
    // its foot sinks into the ground. The lit strip is 28 wide and flush with the shaft's edge:
    // from 16 to 44 with the sun on the right, from -44 to -16 otherwise. A broken column ends in
    // a jagged top up to 54 above its height, a whole one in a slab that adds 36.
    const column = (high: number, far: number, isBroken: boolean) => {
      const [light, own, dark] = sidesOf(kit, '#D8C8B0', far);
      const way = sunward(kit);
      return (
        rect(-44, -high, 88, high + 6, own) +
        rect(way > 0 ? 16 : -44, -high, 28, high + 6, light, 0, { opacity: 0.8 }) +
        line(`M-20 0V${-high}M4 0V${-high}`, dark, 5, { opacity: 0.5 }) +
        rect(-60, -22, 120, 28, own, 4) +
        (isBroken
          ? fill(`M-46 ${-high + 2}L-20 ${-high - 40}L8 ${-high - 14}L46 ${-high - 54}V${-high + 2}Z`, own)
          : rect(-64, -high - 36, 128, 38, light, 5))
      );
    };
    // The far temple's numbers hang together: a column of 230 with its slab of 36, at scale 0.6,
    // is 159.6 high, so the gable based at -160 rests on it and the beam from -168 hides the
    // joint. A new height or scale needs new values for both. In the middle layer, columns 0 and 3
    // are whole and the others broken.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 120 } }) },
        {
          far: 0.8,
          drawing:
            ridge(kit.where.seed, -180, 170, kit.tone('#7A8A8A', 0.64), { waves: 3 }) +
            place(
              times(6, i => place(column(230, 0.5, false), { x: -200 + i * 80, scale: 0.6 })) +
                fill('M-250 -160H250L0 -270Z', kit.tone('#D8C8B0', 0.5)) +
                rect(-250, -168, 500, 22, kit.tone('#B8A890', 0.5)),
              { x: sunward(kit) * -420, y: -190 },
            ) +
            mist(-190, 90, kit.air, 0.6),
        },
        {
          far: 0.4,
          drawing:
            floor(kit, '#8E9A64', -160, 0.4) +
            along(6, 3, (_, { between }, i) => place(column(between(300, 660), 0.2, i % 3 !== 0), { y: -120 }), 100) +
            along(5, 8, (_, { between }) => place(bush(kit, between(120, 200), 0.2), { y: -116 })),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#A89A70', -88, 0.16) +
            along(9, 5, (_, { between }) => place(rock(kit, between(70, 160), 0, '#C4B49C'), { y: -46 })) +
            along(40, 6, (_, { between }) =>
              place(tuft(kit.tone('#8EA45E', 0.05), between(24, 50), 5), { y: between(-50, 100) }),
            ),
        },
      ],
      light: kit.light,
    };
  },
};

export const temple: Maker = {
  names:
    'temple|temple roof|shrine|pagoda|monastery|dojo yard|japan|japanese garden|japanese village|zen garden|kyoto|tokyo temple|buddhist temple|chinese village|china|torii|bamboo forest|feudal japan|place of worship',
  hour: 'dusk',
  make: (_, kit) => {
    const red = kit.tone('#D8432E', 0.18);
    // One curved roof with its eaves at y and its flat top 90 above. All widths are shares of
    // wide: for 400 the eaves reach 264 to each side and the top 120. The light line follows the
    // left slope wherever the sun is.
    const roofed = (wide: number, y: number, far: number) => {
      const [light, own] = sidesOf(kit, '#3A4A5E', far);
      return (
        fill(
          `M${-wide * 0.66} ${y}Q${-wide * 0.4} ${y - 20} ${-wide * 0.3} ${y - 90}H${wide * 0.3}Q${wide * 0.4} ${y - 20} ${wide * 0.66} ${y}L${wide * 0.62} ${y + 14}H${-wide * 0.62}Z`,
          own,
        ) +
        line(`M${-wide * 0.66} ${y}Q${-wide * 0.4} ${y - 20} ${-wide * 0.3} ${y - 90}`, light, 5) +
        rect(-wide * 0.64, y + 4, wide * 1.28, 8, light, 4)
      );
    };
    const pagoda = (size: number, far: number) =>
      place(
        times(4, n => {
          // Counts down from the top storey, 3, to the ground storey, 0, so that each lower roof
          // is painted over the foot of the storey above it.
          const i = 3 - n;
          // Storeys narrow by 62 and rise by 170: storey 0 is 400 wide at y 0, storey 3 is 214
          // wide at -510. The top roof then spans -660 to -750, and the spire starts inside it at
          // -700.
          const [wide, y] = [400 - i * 62, -i * 170];
          return (
            rect(-wide * 0.36, y - 170, wide * 0.72, 174, kit.tone('#C8503A', far)) +
            times(3, p => pane(kit, -wide * 0.26 + p * wide * 0.19, y - 110, wide * 0.13, 80, i * 3 + p, far)) +
            roofed(wide, y - 150, far)
          );
        }) + line('M0 -700V-830', kit.tone('#3A4A5E', far), 9),
        { scale: size },
      );
    // The butt caps end the posts exactly at 6 and -470. The curved lintel comes later and covers
    // their upper ends.
    const torii =
      line('M-230 6V-470M230 6V-470', red, 40, { strokeLinecap: 'butt' }) +
      rect(-270, -390, 540, 30, red) +
      fill('M-350 -530Q0 -480 350 -530L340 -468Q0 -430 -340 -468Z', red) +
      fill('M-360 -548Q0 -496 360 -548L354 -522Q0 -474 -354 -522Z', kit.tone('#2E2E40', 0.14));
    // One blossom colour for the trees, the fallen petals and the drifting ones, so they match at
    // night as well.
    const bloom = kit.hour === 'night' ? '#D88AB4' : '#F7A8B8';
    // The sun sits at x 0 behind the mountain: a radius of 190 around -470 reaches -660, above the
    // summit at -560. The snow repeats the summit's points from the mountain's path, so the two
    // outlines must be changed together.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 190, x: 0, y: -470 } }) },
        {
          far: 0.85,
          drawing:
            fill(`M-900 -180L-160 -560H-60L0 -530L60 -560H150L900 -180V${FOOT}H-900Z`, kit.tone('#6A7AA0', 0.62)) +
            fill(
              'M-160 -560H-60L0 -530L60 -560H150L260 -500L150 -470L70 -500L0 -450L-90 -500L-170 -460L-270 -500Z',
              kit.tone('#F4F8FF', 0.5),
            ) +
            ridge(kit.where.seed, -170, 80, kit.tone('#5A7A6A', 0.5)) +
            mist(-180, 100, kit.air, 0.7),
        },
        {
          far: 0.55,
          drawing:
            floor(kit, '#7A9A62', -160, 0.5) +
            place(pagoda(0.84, 0.24), { x: sunward(kit) * -520, y: -150 }) +
            along(8, 5, (_, random) => place(tree(kit, random.between(260, 400), 0.3, bloom, random), { y: -140 })),
        },
        { far: 0.3, drawing: place(torii, { x: sunward(kit) * 190, y: -84 }) },
        {
          far: 0,
          drawing:
            cobbles(kit, -90, '#A8A094') +
            along(16, 7, (_, { between }) => disc(0, between(-60, 180), 9, kit.tone(bloom, 0.04), 5)),
        },
      ],
      alive: seconds =>
        times(14, i => {
          // Each petal's place follows from seconds alone, so any moment can be drawn without the
          // one before. The remainders wrap x into -1600 to 1600 and y into -820 to 80. Petal 1 at
          // 10 seconds has 331 + 900 = 1231, hence x -369, and 217 + 700 = 917, which wraps to 17,
          // hence y -803.
          const [x, y] = [((i * 331 + seconds * 90) % 3200) - 1600, ((i * 217 + seconds * 70) % 900) - 820];
          return place(disc(0, 0, 9, kit.tone(bloom, 0.05), 5), { x, y, turn: seconds * 80 + i * 40 });
        }),
      light: kit.light,
    };
  },
};
