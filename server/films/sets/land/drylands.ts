/*
 * Draws three hot, open landscapes: a desert, a volcano and a savannah. Each make function
 * prepares small drawings from the kit's colours, then sets them into layers that run from far 1,
 * the sky, to far 0, the ground in front. The desert chooses between pyramids, mesas, salt and
 * cactus by the words it finds. The volcano also returns alive, which draws smoke and sparks from
 * the number of seconds it is given and keeps nothing from one call to the next.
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
  line,
  type Maker,
  many,
  mist,
  place,
  plume,
  rect,
  ridge,
  shine,
  times,
  WIDE,
} from '../kit';
import { cactus, rock, sidesOf, sunward, tuft } from './plants';

export const desert: Maker = {
  names:
    'desert|sand|salt flat|salt flats|salt lake|dune|dunes|sahara|sand dunes|wasteland|badlands|wild west|west|death valley|arizona|quicksand|pyramid|pyramids|egypt|sphinx|gold mine',
  hour: 'dusk',
  make: (_, kit) => {
    // The word salt rules Egypt out, so a Sahara salt flat gets mesas. A white desert does not:
    // with dunes in the wording it has pyramids at the back and pale salt ground in front of them.
    const isEgypt =
      !kit.says(/\bsalt\b/i) && kit.says(/\b(?:pyramids?|egypt\w*|sphinx|pharaoh|sahara|camel\w*|dunes?)\b/i);
    const way = sunward(kit);
    const isSalt = kit.says(/\b(?:salt|white desert)\b/i);
    const [light, own, dark] = sidesOf(kit, isSalt ? '#F6F0E8' : '#E0A860', 0.12);
    // A band of sand with five hills on its upper edge. Each hill is filled in the lit colour
    // first and then shaded on the side away from the sun. With way 1 and wide 500, the shadow's
    // foot runs from x -170 to -500 and its outer edge follows the hill's own slope; with way -1
    // it runs just inside the straighter right slope, so it does not spill into the sky.
    const dune = (y: number, far: number, seed: number) => {
      const [lit, , shaded] = sidesOf(kit, '#E0A860', far);
      return (
        rect(-WIDE, y - 4, 2 * WIDE, FOOT - y, lit) +
        along(
          5,
          seed,
          (_, { between }) => {
            const [high, wide] = [between(80, 170), between(420, 640)];
            return (
              fill(
                `M${-wide} ${y}Q${-wide * 0.3} ${y - high * 0.4} 0 ${y - high}Q${wide * 0.5} ${y - high * 0.5} ${wide} ${y}Z`,
                lit,
              ) +
              fill(
                `M0 ${y - high}Q${-way * wide * 0.1} ${y - high * 0.5} ${-way * wide * 0.34} ${y}H${-way * wide}Q${-way * wide * 0.3} ${y - high * 0.4} 0 ${y - high}Z`,
                shaded,
              )
            );
          },
          640,
        )
      );
    };
    // The whole triangle is painted in shade and the lit face laid over it. That face reaches past
    // the middle by 0.24 of size, which puts the corner off centre: a size of 420 gives a base of
    // 840, of which about 521 is lit, and a height of 336.
    const pyramid = (x: number, size: number, far: number) => {
      const [lit, , shaded] = sidesOf(kit, '#D89A54', far);
      return place(
        fill(`M${-size} 0L0 ${-size * 0.8}L${size} 0Z`, shaded) +
          fill(`M${way * size} 0L0 ${-size * 0.8}L${-way * size * 0.24} 0Z`, lit),
        { x, y: -196 },
      );
    };
    // The outline narrows in two steps and is slightly uneven, 0.7 of wide at half height on the
    // left and 0.72 on the right. The lit face uses 0.71 because it may fall on either side.
    const mesa = (x: number, wide: number, high: number) => {
      const [lit, plain] = sidesOf(kit, '#B85A3E', 0.5);
      return place(
        fill(
          `M${-wide} 0L${-wide * 0.7} ${-high * 0.5}L${-wide * 0.6} ${-high}H${wide * 0.6}L${wide * 0.72} ${-high * 0.5}L${wide} 0Z`,
          plain,
        ) +
          fill(
            `M${way * wide} 0L${way * wide * 0.71} ${-high * 0.5}L${way * wide * 0.6} ${-high}H${way * wide * 0.2}L${way * wide * 0.36} 0Z`,
            lit,
          ),
        { x, y: -190 },
      );
    };
    // Salt is tested before Egypt in the middle layer, since both can hold at once. The ripples
    // are seven copies of one wave, 34 units apart.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 130, y: -400 }, clouds: 3 }) },
        {
          far: 0.8,
          drawing: isEgypt
            ? pyramid(-620, 420, 0.56) + pyramid(-60, 260, 0.62) + pyramid(760, 360, 0.58)
            : mesa(-700, 300, 380) + mesa(-250, 130, 250) + mesa(620, 240, 420) + mesa(1180, 320, 300),
        },
        { far: 0.55, drawing: dune(-170, 0.36, 4) },
        {
          far: 0.2,
          drawing: isSalt
            ? rect(-WIDE, -150, 2 * WIDE, FOOT, kit.tone('#FBF4EC', 0.24))
            : isEgypt
              ? dune(-90, 0.2, 9)
              : rect(-WIDE, -110, 2 * WIDE, FOOT, kit.tone('#D8985A', 0.24)) +
                along(5, 7, (_, { between }) => place(cactus(kit, between(220, 380), 0.12), { y: -84 })),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -50Q-1200 -84 -800 -56T0 -50T800 -60T${WIDE} -50V${FOOT}H${-WIDE}Z`,
              beam([light, own, dark, kit.dark], 0, -60, 0, 560),
            ) +
            line(
              times(
                7,
                i =>
                  `M${-WIDE} ${-10 + i * 34}Q-1200 ${-24 + i * 34} -800 ${-10 + i * 34}T0 ${-10 + i * 34}T800 ${-10 + i * 34}T${WIDE} ${-10 + i * 34}`,
              ),
              dark,
              4,
              { opacity: 0.22 },
            ) +
            along(6, 8, (_, { between }) => place(rock(kit, between(50, 110), 0, '#B87A54'), { y: -34 })),
        },
      ],
      light: kit.light,
    };
  },
};

export const volcano: Maker = {
  names: 'volcano|lava|lava field|lava lake|hell|underworld|mordor|crater rim|inferno|volcanic island',
  hour: 'night',
  make: (_, kit) => {
    const [hot, warm] = ['#FFD45E', '#FF6A1E'];
    const smoke = (seconds: number) =>
      plume(0, -660, seconds, blend(warm, kit.dark, 0.6), { size: 110, rise: 700, drift: 420 });
    // The crater's glow repeats the five rim points of the cone, from (-170, -690) to (160, -690),
    // so the two shapes must be changed together. Lava is drawn twice, a stroke of 17 in the warm
    // colour and then a core of 6 in the hot one; the third stream has no core.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { clouds: 4 }) + shine(0, -640, 760, warm, 0.7) },
        {
          far: 0.75,
          drawing:
            fill(
              'M-900 -150Q-420 -260 -170 -690L-90 -660L-20 -680L60 -650L160 -690Q420 -260 940 -150Z',
              kit.tone('#4A2A38', 0.24),
            ) +
            fill('M-170 -690L-90 -660L-20 -680L60 -650L160 -690L130 -640H-140Z', hot) +
            line(
              'M-20 -650Q-60 -520 10 -430T-40 -160M70 -640Q130 -520 110 -420T260 -160M-100 -640Q-160 -480 -210 -400T-420 -170',
              warm,
              17,
            ) +
            line('M-20 -650Q-60 -520 10 -430T-40 -160M70 -640Q130 -520 110 -420T260 -160', hot, 6),
        },
        { far: 0.4, drawing: ridge(5, -110, 90, kit.tone('#3A2430', 0.1), { points: 50 }) + mist(-130, 70, warm, 0.3) },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -70,
              2 * WIDE,
              FOOT,
              beam([blend(kit.tone('#4A2A30'), kit.dark, 0.3), kit.dark], 0, -70, 0, 260),
            ) +
            along(
              14,
              6,
              (_, { between }) =>
                line(`M-90 ${between(-40, 160)}l50 16l30 -12l60 22l40 -8`, warm, 7, { opacity: 0.9 }) +
                shine(0, 30, 150, warm, 0.25),
            ) +
            along(10, 7, (_, { between }) => place(rock(kit, between(70, 170), 0, '#4A3440'), { y: -54 })),
        },
      ],
      // The smoke rises from (0, -660), the crater's mouth. The sparks rely on seed 5 giving each
      // of them the same start, size and column at every call; otherwise they would jump about
      // instead of drifting.
      alive: seconds =>
        smoke(seconds) +
        many(30, 5, ({ between }, i) => {
          const [x, y, r] = [between(-900, 900), between(0, 900), between(2, 6)];
          // Sparks climb 130 units a second and start again after 900, about every 7 seconds. One
          // that starts at 700 has 960 after two seconds, wraps to 60 and is drawn at y 0. The
          // index in the sine keeps them from swaying in step.
          return disc(x + 30 * Math.sin(seconds * 2 + i), 60 - ((y + seconds * 130) % 900), r, i % 3 ? warm : hot);
        }),
      aliveFar: 0.7,
      light: { ...kit.light, rim: { colour: '#FFB45E', side: kit.side } },
    };
  },
};

export const savannah: Maker = {
  names: 'savannah|savanna|africa|serengeti|safari|grassland|prairie|steppe|plain|plains|outback|wild',
  hour: 'dusk',
  make: (_, kit) => {
    // All measures are shares of high, so one shape serves each distance. The crown is three very
    // flat ellipses: at a height of 200 the main one is centred at -176 and reaches 112 to each
    // side but 20 up and down. The lighter one is drawn last and stays on the right, whatever the
    // sun's side.
    const acacia = (high: number, far: number) => {
      const own = kit.tone('#5E5A34', far);
      return (
        line(
          `M0 4Q${high * 0.04} ${-high * 0.4} ${-high * 0.04} ${-high * 0.62}M0 ${-high * 0.36}L${high * 0.26} ${-high * 0.8}M${-high * 0.02} ${-high * 0.5}L${-high * 0.26} ${-high * 0.82}`,
          kit.tone('#4A3430', far),
          high * 0.045,
        ) +
        disc(0, -high * 0.88, high * 0.56, own, high * 0.1) +
        disc(-high * 0.22, -high * 0.96, high * 0.3, own, high * 0.09) +
        disc(high * 0.2, -high * 0.98, high * 0.28, sidesOf(kit, '#7A7440', far)[0], high * 0.07)
      );
    };
    // Trees grow from 150 to 240 in the back to 430 to 560 in the middle layer, which gives the
    // plain its depth. The ridge has a fixed seed, so it does not change with the place.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 190, y: -330 }, clouds: 3 }) },
        {
          far: 0.8,
          drawing:
            ridge(4, -190, 90, kit.tone('#8A6A5A', 0.62)) +
            along(9, 5, (_, { between }) => place(acacia(between(150, 240), 0.5), { y: -186 }), 200),
        },
        {
          far: 0.45,
          drawing:
            floor(kit, '#D8A854', -188, 0.5) +
            along(4, 9, (_, { between }) => place(acacia(between(430, 560), 0.2), { y: -140 }), 400),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#C8984A', -80, 0.16) +
            along(60, 7, (_, { between }) =>
              place(tuft(kit.tone('#E0B45E', 0.04), between(40, 90), 6, 0.8), { y: between(-70, 60) }),
            ),
        },
      ],
      near: along(16, 8, (_, { between }) => place(tuft(kit.dark, between(200, 300), 7, 0.8), { y: 250 })),
      light: kit.light,
    };
  },
};
